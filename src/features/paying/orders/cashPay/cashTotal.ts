import type { CashPayEligibility } from '@/features/paying/virtualCards/model/types';

/** Of the payment itself: the store's own fee comes on top, at the till. */
export const cashTotal = (data: CashPayEligibility): number =>
  data.amount_in_cents + (data.preference_fee_amount_in_cents ?? 0) + (data.fee_amount_in_cents ?? 0);
