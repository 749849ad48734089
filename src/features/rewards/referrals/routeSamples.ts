/*
 * Sample parameters for the referral route that requires an amount, in cents.
 */
import type { RouteSamples } from '@/navigation/routes/types';
import type { routes } from './routes';

export const samples: RouteSamples<typeof routes> = { UserReferralModalView: { amount: 1000 } };
