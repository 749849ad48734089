/*
 * Declares the routes for the rewards screen and for joining, each with its navigator, title and
 * path. The global declaration lets `navigate` accept both names, without parameters.
 */
import { ownHeader } from '@/navigation/routes/routeConstants';
import type { RouteRow } from '@/navigation/routes/types';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      // In `Account`
      Rewards: undefined;

      // In `ProtectedMainStack`
      LoyaltyOnboarding: undefined;
    }
  }
}

export const routes = [
  {
    name: 'Rewards',
    in: ['Account'],
    // Imported on demand, so the screen's code isn't loaded along with the route table.
    load: () => import('./RewardsScreen').then((m) => m.RewardsScreen),
    title: 'vorplaRewards.title',
    path: 'account/rewards',
  },
  {
    name: 'LoyaltyOnboarding',
    in: ['ProtectedMainStack'],
    load: () => import('./LoyaltyOnboardingModal').then((m) => m.LoyaltyOnboardingModal),
    title: 'loyalty.onBoardingTitle',
    path: 'join-rewards',
    options: ownHeader,
  },
] satisfies RouteRow[];
