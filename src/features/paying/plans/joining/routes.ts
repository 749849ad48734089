/*
 * Declares the screens around joining a plan, once as types and once as data. The global
 * `RootParamList` says which params each screen takes, and the `routes` table says where it sits,
 * how it loads and what its title is. The two meet only in the screen's name, so a rename has to
 * be made in both. The join and success screens sit in the `VorplaPremium` stack, the waitlists
 * directly in `ProtectedMainStack`.
 */
import type { Funnel } from '@/analytics/catalogue/event';
import { addMethodScreens, ownHeader } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';
import type { PlanKey } from '../model/types';

/** Each opener passes the one callback that takes the new member on from there. */
export type JoinParams = {
  /** Gets the plan where the shopper had a choice. */
  onJoiningSubscriptionSuccess?: (plan?: PlanKey) => void;
  /** Opens the purchase of the pressed store's gift card, paid in full. */
  handleGiftCardPIFPress?: () => void;
  /**
   * On a screen where the shopper chooses, this one is called in place of
   * `onJoiningSubscriptionSuccess`. On the screen of a single plan it is called only if that one
   * is absent.
   */
  onJoiningSuccessFromAppToAppFlow?: () => void;
  /** The flow that the events of the join name. */
  eventFlow?: string;
  /** Cents. With `onJoiningSubscriptionSuccess`, a new member of Lumivo goes on to ask for this amount. */
  purchaseRequestAmount?: number;
};

/**
 * `useLeaveJoin` turns to this callback only when `onJoiningSuccessFromAppToAppFlow` is absent.
 */
export type JoinEitherParams = JoinParams & { onJoiningSuccessFromOrbix?: () => void };

type WaitlistParams = Pick<JoinParams, 'handleGiftCardPIFPress'> & { toggle: PlanKey };

/**
 * Merging into React Navigation's global `RootParamList` types `useNavigation()` without a type
 * argument. These are types only: nothing checks the params at run time.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Every screen of the paid plans, those of their members too. */
      VorplaPremium: Inside;

      // In `VorplaPremium`
      VorplaPremiumOnboardingModalV2: JoinParams | undefined;
      /**
       * `onContinueWithoutSubscription` goes before `handleGiftCardPIFPress` as the way on without
       * a plan. With neither, `canContinueWithout` is false.
       */
      VorplaLumivoOnboardingPageV2: (JoinParams & { onContinueWithoutSubscription?: () => void }) | undefined;
      PremiumAndLumivoOnboardingPageV2: JoinEitherParams | undefined;
      SubscriptionsOnboardingPage: JoinEitherParams | undefined;
      /**
       * Required, as the invitation's title and its events are built from the store's name.
       */
      PremiumJoinSubscriptionBottomSheet: { merchant: { name: string } };
      VorplaPremiumOnboardingSuccessModal: { funnel?: Funnel } | undefined;
      VorplaLumivoOnboardingSuccessPage: undefined;

      // In `ProtectedMainStack`
      SubscriptionWaitlist: WaitlistParams;
      SubscriptionWaitlistV2: WaitlistParams;
    }
  }
}

/**
 * `satisfies` checks the rows but keeps the array's own inferred type, on which
 * `RouteSamples<typeof routes>` builds.
 */
export const routes = [
  {
    name: 'VorplaPremium',
    in: ['ProtectedMainStack'],
    stack: { borrows: ['Notifications', 'AppIcon', ...addMethodScreens] },
  },
  {
    name: 'PremiumAndLumivoOnboardingPageV2',
    in: ['VorplaPremium'],
    // The import runs when the loader is called, so reading this table doesn't pull in the
    // screens. `then` picks the named export that is the screen's component.
    load: () =>
      import('./PremiumAndLumivoOnboardingPageV2').then((module) => module.PremiumAndLumivoOnboardingPageV2),
    title: 'joinPlan.title',
    path: 'plans/join',
    options: ownHeader,
  },
  {
    name: 'SubscriptionsOnboardingPage',
    in: ['VorplaPremium'],
    load: () => import('./SubscriptionsOnboardingView').then((module) => module.SubscriptionsOnboardingView),
    title: 'joinPlan.title',
    path: 'plans/compare',
    options: ownHeader,
  },
  {
    name: 'VorplaPremiumOnboardingModalV2',
    in: ['VorplaPremium'],
    load: () => import('./JoinViews').then((module) => module.PremiumOnboardingModalViewV2),
    title: 'vorplaPremiumLabel',
    path: 'plans/premium/join',
    options: ownHeader,
  },
  {
    name: 'VorplaLumivoOnboardingPageV2',
    in: ['VorplaPremium'],
    load: () => import('./JoinViews').then((module) => module.VorplaLumivoOnboardingViewV2),
    title: 'vorplaLumivoScreenTitle',
    path: 'plans/lumivo/join',
    options: ownHeader,
  },
  {
    name: 'VorplaPremiumOnboardingSuccessModal',
    in: ['VorplaPremium'],
    // The success screens have no `path`, unlike the join screens, so openers reach them by route
    // name.
    load: () =>
      import('./results/JoinSuccessViews').then((module) => module.PremiumOnboardingSuccessViewModal),
    title: 'vorplaPremiumLabel',
    options: ownHeader,
  },
  {
    name: 'VorplaLumivoOnboardingSuccessPage',
    in: ['VorplaPremium'],
    load: () =>
      import('./results/JoinSuccessViews').then((module) => module.VorplaLumivoOnboardingSuccessModalView),
    title: 'vorplaLumivoScreenTitle',
    options: ownHeader,
  },
  {
    name: 'PremiumJoinSubscriptionBottomSheet',
    in: ['VorplaPremium'],
    load: () =>
      import('./storeSheets/PremiumInvitationScreen').then((module) => module.PremiumInvitationScreen),
    title: 'vorplaPremiumLabel',
    options: ownHeader,
  },
  {
    name: 'SubscriptionWaitlist',
    in: ['ProtectedMainStack'],
    load: () => import('./SubscriptionWaitlistViews').then((module) => module.SubscriptionWaitlistView),
    title: 'planWaitlist.title',
    options: ownHeader,
  },
  {
    name: 'SubscriptionWaitlistV2',
    in: ['ProtectedMainStack'],
    // `:toggle` stands for the param of that name: `plans/waitlist/lumivo` means `toggle:
    // 'lumivo'`. The gift card callback is a function, so a path can't carry it.
    load: () => import('./SubscriptionWaitlistViews').then((module) => module.SubscriptionWaitlistViewV2),
    title: 'planWaitlist.title',
    path: 'plans/waitlist/:toggle',
    options: ownHeader,
  },
] satisfies RouteRow[];
