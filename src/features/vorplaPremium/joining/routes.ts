import { addMethodScreens } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';
import type { PlanKey } from '../types';

/** Each opener passes the one callback that takes the new member on from there. */
export type JoinParams = {
  /** Gets the plan where the shopper had a choice. */
  onJoiningSubscriptionSuccess?: (plan?: PlanKey) => void;
  /** Opens the purchase of the pressed store's gift card, paid in full. */
  handleGiftCardPIFPress?: () => void;
  onJoiningSuccessFromAppToAppFlow?: () => void;
  /** The flow that the events of the join name. */
  eventFlow?: string;
};

export type JoinEitherParams = JoinParams & { onJoiningSuccessFromOrbix?: () => void };

type WaitlistParams = Pick<JoinParams, 'handleGiftCardPIFPress'> & { toggle: PlanKey };

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      /** Every screen of the paid plans, those of their members too. */
      VorplaPremium: Inside;

      // In `VorplaPremium`
      VorplaPremiumOnboardingModalV2: JoinParams | undefined;
      VorplaLumivoOnboardingPageV2: (JoinParams & { onContinueWithoutSubscription?: () => void }) | undefined;
      PremiumAndLumivoOnboardingPageV2: JoinEitherParams | undefined;
      SubscriptionsOnboardingPage: JoinEitherParams | undefined;
      PremiumJoinSubscriptionBottomSheet: undefined;
      VorplaPremiumOnboardingSuccessModal: undefined;
      VorplaLumivoOnboardingSuccessPage: undefined;

      // In `ProtectedMainStack`
      SubscriptionWaitlist: WaitlistParams;
      SubscriptionWaitlistV2: WaitlistParams;
    }
  }
}

export const routes = [
  {
    name: 'VorplaPremium',
    in: ['ProtectedMainStack'],
    stack: { borrows: ['Notifications', 'AppIcon', ...addMethodScreens] },
  },
] satisfies RouteRow[];
