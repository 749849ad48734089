/*
 * Gives example params for two pages that can't open without any, checked against the names in
 * `routes`.
 */
import type { RouteSamples } from '@/navigation/routes/types';
import type { routes } from './routes';

export const samples: RouteSamples<typeof routes> = {
  VorplaPremiumChangeMyPlanConfirmationPage: {
    planType: 'annual',
    amount: 11999,
    date: '2030-01-15T00:00:00Z',
  },
  AvibraBenefitsWebView: (read) => read('/subscription/users/me/benefits'),
};
