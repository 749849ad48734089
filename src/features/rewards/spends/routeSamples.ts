/*
 * Gives example parameters for two of the spend routes, typed against the route table.
 */
import type { RouteSamples } from '@/navigation/routes/types';
import type { routes } from './routes';
import type { Spend } from './model/types';

/**
 * Used inside the group below, whose amount and expiry agree with it: one spend of 1000 cents
 * makes a group of 1000.
 */
const spend: Spend = {
  token: 'sample',
  remaining_amount_in_cents: 1000,
  created_at: '2026-11-01T18:00:00Z',
  expires_at: '2027-03-01T18:00:00Z',
  merchants: null,
  source_type_id: 2,
  source_display_string: 'Promo code',
};

export const samples: RouteSamples<typeof routes> = {
  VorplaSpendAnywhereView: {
    spendSummary: {
      type: 'spendAnywhere',
      remaining_amount_in_cents: 1000,
      merchants: [],
      expires_at: spend.expires_at,
      associatedSpends: [spend],
    },
  },
  VorplaSpendRedeemCodeSuccessModal: { amount: 1000, expirationDate: '2027-03-01' },
};
