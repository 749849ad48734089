/*
 * Declares the card tab's screens twice over: as types for the parameters each one takes, and as a
 * table of rows that says where each screen sits and how it is loaded. A row names its parents in
 * `in`, and a row with `stack` holds other screens, so the card itself lies at VorplaCard,
 * TabStack, VirtualCard, CardRoot. The two halves are tied by the screen names alone, so a new
 * screen needs an entry in both.
 */
import type { ProgramData } from '@/features/paying/virtualCards/model/types';
import { addMethodScreens, bankScreens, ownHeader } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';

/**
 * Merges into React Navigation's global parameter list, which is what `navigate` calls are
 * type-checked against across the app.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      VorplaCard: Inside;
      /** The tab's first page: the card, and for some shoppers the map of stores beside it. */
      TabStack: Inside;
      VirtualCard: Inside;

      // In `VirtualCard`
      CardRoot:
        | { cpm_tag?: string; scrollUp?: boolean; fromShakeToFeedback?: boolean; showPaymentPlans?: boolean }
        | undefined;

      // In `VorplaCard`
      VirtualCardCHelps: undefined;
      VCSettings: undefined;
      /** `vcToken` may be empty. */
      ReportFraudStepOne: { programToken: string; vcToken: string };

      // In `Account`: joining a store's card programme
      AddStoreCode: undefined;
      ProgramIntro: { programData: ProgramData };
      HowItWorks: { programData: ProgramData };
      OnboardConfirm: { confirmedImageUrl: string; cpm_tag: string };

      // In `ProtectedMainStack`
      TargetIntroModal: { programToken: string; storeName: string };
    }
  }
}

/**
 * `satisfies` checks the rows while keeping their inferred type, which the route samples are built
 * on through `typeof routes`.
 */
export const routes = [
  {
    name: 'VorplaCard',
    in: ['Protected'],
    stack: { first: 'TabStack', borrows: ['PaymentMethods', 'Help', ...bankScreens, ...addMethodScreens] },
    tab: {
      place: 60,
      label: 'virtualCard',
      icon: 'credit-card',
      testID: 'vorplaCardTab',
      // Visitors get the tab even when `showVorplaCard` is false.
      isShown: ({ showVorplaCard, isVisitor }) => showVorplaCard || isVisitor,
      keepsToast: true,
      // Names every level down to the card, so a press leads there from any screen of the tab. It
      // asks for a scroll to the top only when the card was already the active screen: from
      // 'VCSettings', `scrollUp` is false.
      pressedAgain: (active): Inside => ({
        screen: 'TabStack',
        params: {
          screen: 'VirtualCard',
          params: {
            screen: 'CardRoot',
            params: { scrollUp: active === 'CardRoot' || active === 'VorplaCard', cpm_tag: '' },
          },
        },
      }),
    },
  },
  {
    name: 'TabStack',
    in: ['VorplaCard'],
    stack: { first: 'VirtualCard' },
    // The import runs when `load` is called, not when this table is read. It resolves to the named
    // export, so renaming the component means changing it here too.
    load: () => import('./tab/CardTabHome').then((module) => module.CardTabHome),
  },
  { name: 'VirtualCard', in: ['TabStack'], stack: { first: 'CardRoot' } },
  {
    name: 'TargetIntroModal',
    in: ['ProtectedMainStack'],
    load: () => import('./tab/TargetIntroModal').then((module) => module.TargetIntroModal),
    options: ownHeader,
  },
  {
    name: 'CardRoot',
    in: ['VirtualCard'],
    load: () => import('./tab/CardRoot').then((module) => module.CardRoot),
    title: 'virtualCard',
    path: 'virtual-card',
    options: ownHeader,
  },
  {
    name: 'VirtualCardCHelps',
    in: ['VorplaCard'],
    load: () => import('./settings/VirtualCardHelpsScreen').then((module) => module.VirtualCardHelpsScreen),
    title: 'helpPageTitle',
    path: 'virtual-card/help',
  },
  {
    name: 'VCSettings',
    in: ['VorplaCard'],
    load: () => import('./settings/VCSettingsView').then((module) => module.VCSettingsView),
    title: 'card.vcSettingsTitle',
    path: 'virtual-card/settings',
  },
  {
    name: 'ReportFraudStepOne',
    in: ['VorplaCard'],
    load: () =>
      import('./report/VirtualCardReportAProblemScreen').then(
        (module) => module.VirtualCardReportAProblemScreen,
      ),
    title: 'card.reportProblemTitle',
  },
  {
    name: 'AddStoreCode',
    in: ['Account'],
    load: () => import('./enrolment/AddStoreCodeView').then((module) => module.AddStoreCodeView),
    title: 'addStoreCodeHeader',
    path: 'account/store-code',
  },
  {
    name: 'ProgramIntro',
    in: ['Account'],
    load: () => import('./enrolment/ProgramIntroView').then((module) => module.ProgramIntroView),
  },
  {
    name: 'HowItWorks',
    in: ['Account'],
    load: () => import('./enrolment/HowItWorksView').then((module) => module.HowItWorksView),
  },
  {
    name: 'OnboardConfirm',
    in: ['Account'],
    load: () => import('./enrolment/OnboardConfirmView').then((module) => module.OnboardConfirmView),
  },
] satisfies RouteRow[];
