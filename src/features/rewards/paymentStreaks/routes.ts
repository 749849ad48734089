/*
 * Lists the streak screens for navigation and declares the parameters each of them takes. Every
 * row says which stack it belongs to, and those with a load function import their screen only when
 * it is called. The names in the rows and in the declared types have to agree.
 */
import { ownHeader } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';

declare global {
  namespace ReactNavigation {
    // Merges into the app-wide list of screens, which is what lets navigate accept these names.
    // With undefined a screen takes no parameters.
    interface RootParamList {
      PaymentStreakStack: Inside;

      // In `PaymentStreakStack`
      PaymentStreakView: undefined;
      PaymentStreakCompareView: undefined;
      OnBoardingView: undefined;
      PaymentStreakActivityView: undefined;
      /** The orders' stack once more, so that an activity's order leads back to the activity. */
      OrderDetailsStack: Inside;

      // In `ProtectedMainStack`
      /** For whoever has no full account yet. */
      PaymentStreaksWelcome: undefined;
    }
  }
}

/**
 * The satisfies at the end checks each row against RouteRow but keeps the exact names in the type
 * of the array.
 */
export const routes = [
  {
    name: 'PaymentStreakStack',
    in: ['ProtectedMainStack'],
    stack: { first: 'PaymentStreakView', borrows: ['UserReferral'] },
  },
  {
    name: 'OrderDetailsStack',
    in: ['PaymentStreakStack'],
    load: () => import('@/features/paying/orders/OrderStack').then((module) => module.OrderStack),
    stack: { first: 'OrdersList', borrows: ['OrdersList', 'OrderDetails'] },
  },
  {
    name: 'PaymentStreakView',
    in: ['PaymentStreakStack'],
    load: () => import('./tier/PaymentStreakView').then((m) => m.PaymentStreakView),
    title: 'paymentStreak',
    path: 'payment-streak',
    options: ownHeader,
  },
  {
    name: 'PaymentStreakCompareView',
    in: ['PaymentStreakStack'],
    load: () => import('./compare/PaymentStreakCompareView').then((m) => m.PaymentStreakCompareView),
    title: 'tiers',
    path: 'payment-streak/tiers',
    options: ownHeader,
  },
  {
    name: 'PaymentStreakActivityView',
    in: ['PaymentStreakStack'],
    load: () => import('./activity/PaymentStreakActivityView').then((m) => m.PaymentStreakActivityView),
    title: 'viewActivityBtn',
    path: 'payment-streak/activity',
  },
  {
    name: 'OnBoardingView',
    in: ['PaymentStreakStack'],
    // The route's name and the component's differ: navigating to OnBoardingView opens the
    // PaymentStreakOnboardingModal component.
    load: () =>
      import('./onboarding/PaymentStreakOnboardingModal').then((m) => m.PaymentStreakOnboardingModal),
    title: 'paymentStreakView.howItWorks',
    path: 'payment-streak/how-it-works',
    next: 'PaymentStreakView',
    options: ownHeader,
  },
  {
    name: 'PaymentStreaksWelcome',
    in: ['ProtectedMainStack'],
    // PaymentStreakView draws this same component in its own place for a shopper who isn't a
    // standard user.
    load: () => import('./onboarding/PaymentStreaksWelcome').then((m) => m.PaymentStreaksWelcome),
    title: 'paymentStreaksWelcome.title',
    path: 'payment-streak/welcome',
    options: ownHeader,
  },
] satisfies RouteRow[];
