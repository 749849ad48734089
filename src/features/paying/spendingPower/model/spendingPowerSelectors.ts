/*
 * Reads the counter offer and the merchant limit from `spendingPowerSlice`; the offer is undefined
 * until a request for it succeeds.
 */
import type { RootState } from '@/core/store/rootReducer';

export const selectCounterOffer = (state: RootState) => state.spendingPowerSlice.counterOffer;

export const selectMerchantLimit = (state: RootState) => state.spendingPowerSlice.merchantSpendingPowerLimit;
export const selectMerchantLimitStatus = (state: RootState) =>
  state.spendingPowerSlice.merchantSpendingPowerLimitStatus;
