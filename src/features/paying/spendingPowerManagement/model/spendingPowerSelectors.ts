/*
 * Gives components the counteroffer held in the spending power slice.
 */
import type { RootState } from '@/core/store/rootReducer';

export const selectCounterOffer = (state: RootState) => state.spendingPowerSlice.counterOffer;
