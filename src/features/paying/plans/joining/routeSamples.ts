/*
 * Holds example params for three of the join routes, typed against the `routes` table.
 */
import type { RouteSamples } from '@/navigation/routes/types';
import type { routes } from './routes';

export const samples: RouteSamples<typeof routes> = {
  PremiumJoinSubscriptionBottomSheet: { merchant: { name: 'Tidewater Audio' } },
  SubscriptionWaitlist: { toggle: 'premium' },
  SubscriptionWaitlistV2: { toggle: 'lumivo' },
};
