/*
 * Reads the checkout's total in cents, undefined while none is held.
 */
import type { RootState } from '@/core/store/rootReducer';

export const selectCheckoutTotal = (state: RootState) =>
  state.purchaseRequestCheckout.checkout?.total_user_currency_amount_in_cents;
