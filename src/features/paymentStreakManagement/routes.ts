import type { Inside, RouteRow } from '@/navigation/routes/types';

declare global {
  namespace ReactNavigation {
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

export const routes = [
  {
    name: 'PaymentStreakStack',
    in: ['ProtectedMainStack'],
    stack: { first: 'PaymentStreakView', borrows: ['UserReferral'] },
  },
  {
    name: 'OrderDetailsStack',
    in: ['PaymentStreakStack'],
    load: () => import('@/features/orderManagementV2/OrderStack').then((module) => module.OrderStack),
    stack: { first: 'OrdersList', borrows: ['OrdersList', 'OrderDetails'] },
  },
] satisfies RouteRow[];
