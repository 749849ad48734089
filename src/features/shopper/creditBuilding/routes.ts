/*
 * Describes the credit-building screens twice: as types, which give each screen its parameters,
 * and as rows that say where a screen sits and how it is loaded. `VorplaUp` and
 * `PlaidIdentityStack` are containers inside `ProtectedMainStack`, and the other rows name one of
 * the two as their place. Components come through dynamic imports, so a module is loaded when its
 * `load` is called and not with this list. A new screen needs an entry in both halves under the
 * same name.
 */
import { addMethodScreens, bankScreens, ownHeader } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';

/**
 * Merges into React Navigation's global parameter list. It exists for the type checker only and
 * adds nothing at run time.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Credit building. */
      VorplaUp: Inside;
      PlaidIdentityStack: Inside;

      // In `VorplaUp`
      IntroducingVorplaUp: undefined;
      /**
       * `undefined` means that the screen takes no parameters.
       */
      VorplaUpAccount: undefined;
      VorplaUpMembershipPage: undefined;
      VorplaUpIntro: undefined;
      WelcomeToVorplaUp: undefined;
      ConfirmUpgrade: undefined;
      CreditIncreased: undefined;
      UploadSSN: undefined;
      SelectDefaultPaymentType: undefined;
      SelectDebitCard: undefined;
      SelectAddress: undefined;
      /**
       * The whole object may be absent, and so may each field, so the screen has to work without
       * any of them.
       */
      VerifySSN:
        | {
            /** The number is sent to join the programme, not only for the account. */
            isVorplaUp?: boolean;
            /**
             * Decides when `onSuccess` runs: with it, after the result sheet has gone and the page
             * has closed; without it, as soon as the number is accepted, and the shopper then goes
             * to the shop.
             */
            isRequired?: boolean;
            onSuccess?: () => void;
            /** Takes the place of closing. */
            onClose?: () => void;
            /** Swiping back is allowed, and there is no close button. */
            gestureEnabled?: boolean;
            /**
             * Passed on to the store directory as `showAppTourAfterSsn`. It also makes the default
             * closing lead to the shop instead of one page back.
             */
            showAppTourAfterThis?: boolean;
          }
        | undefined;

      // In `PlaidIdentityStack`
      IdentityVerificationSuccess: undefined;
      IdentityVerificationFailure: undefined;
    }
  }
}

/**
 * Shared by two rows: `VorplaUpIntro` has a path, while `IntroducingVorplaUp` shows the same
 * component without one.
 */
const intro = () => import('./intro/VorplaUpIntro').then((m) => m.VorplaUpIntro);

/**
 * `satisfies` checks each row against `RouteRow` but keeps the narrower type inferred from the
 * list.
 */
export const routes = [
  { name: 'VorplaUp', in: ['ProtectedMainStack'], stack: { borrows: [...bankScreens, ...addMethodScreens] } },
  { name: 'PlaidIdentityStack', in: ['ProtectedMainStack'], stack: {} },
  { name: 'VorplaUpIntro', in: ['VorplaUp'], load: intro, path: 'credit-building', options: ownHeader },
  { name: 'IntroducingVorplaUp', in: ['VorplaUp'], load: intro, options: ownHeader },
  {
    name: 'SelectDefaultPaymentType',
    in: ['VorplaUp'],
    // The route and the component differ in name. Navigation goes by the route's name, so renaming
    // the component needs a change here only.
    load: () =>
      import('./defaultMethod/SelectDefaultPaymentMethodType').then((m) => m.SelectDefaultPaymentMethodType),
    options: ownHeader,
  },
  {
    name: 'SelectDebitCard',
    in: ['VorplaUp'],
    load: () => import('./defaultMethod/SelectDebitCard').then((m) => m.SelectDebitCard),
    path: 'credit-building/debit-card',
    options: ownHeader,
  },
  {
    name: 'ConfirmUpgrade',
    in: ['VorplaUp'],
    // `next` links the joining screens: this one names `UploadSSN`, which in turn names
    // `WelcomeToVorplaUp`. Renaming one of them means changing the row before it too.
    load: () => import('./joining/ConfirmUpgradeView').then((m) => m.ConfirmUpgradeView),
    path: 'credit-building/identity',
    next: 'UploadSSN',
    options: ownHeader,
  },
  {
    name: 'UploadSSN',
    in: ['VorplaUp'],
    load: () => import('./joining/UploadSSNView').then((m) => m.UploadSSNView),
    next: 'WelcomeToVorplaUp',
    options: ownHeader,
  },
  {
    name: 'SelectAddress',
    in: ['VorplaUp'],
    load: () => import('./joining/SelectAddress').then((m) => m.SelectAddress),
    options: ownHeader,
  },
  {
    name: 'WelcomeToVorplaUp',
    in: ['VorplaUp'],
    load: () => import('./welcome/WelcomeToVorplaUp').then((m) => m.WelcomeToVorplaUpContainer),
    options: ownHeader,
  },
  {
    name: 'CreditIncreased',
    in: ['VorplaUp'],
    load: () => import('./welcome/CreditIncreasedView').then((m) => m.CreditIncreasedViewContainer),
    options: ownHeader,
  },
  {
    name: 'VorplaUpMembershipPage',
    in: ['VorplaUp'],
    // This title is a translation key and stands on the row itself, unlike the literal 'Account'
    // in the options of the next row.
    load: () => import('./membership/VorplaUpMembershipView').then((m) => m.VorplaUpMembershipView),
    title: 'vorplaUpMembershipView.creditReport',
    path: 'credit-building/history',
    options: ownHeader,
  },
  {
    name: 'VorplaUpAccount',
    in: ['VorplaUp'],
    // The one screen in `VorplaUp` without `ownHeader`: it gives a title in its options instead.
    load: () => import('./membership/VorplaUpAccountView').then((m) => m.VorplaUpAccountView),
    options: { title: 'Account' },
  },
  {
    name: 'VerifySSN',
    in: ['VorplaUp'],
    // Having a path, the screen can be opened with nothing behind it. `VerifySSN` checks for that
    // before it goes back.
    load: () => import('./ssn/VerifySSN').then((m) => m.VerifySSN),
    path: 'verify-ssn',
    options: ownHeader,
  },
  {
    name: 'IdentityVerificationSuccess',
    in: ['PlaidIdentityStack'],
    // Both result screens come from one module, so loading either brings in the other.
    load: () => import('./identityCheck/resultScreens').then((m) => m.IdentityVerificationSuccess),
    options: ownHeader,
  },
  {
    name: 'IdentityVerificationFailure',
    in: ['PlaidIdentityStack'],
    load: () => import('./identityCheck/resultScreens').then((m) => m.IdentityVerificationFailure),
    options: ownHeader,
  },
] satisfies RouteRow[];
