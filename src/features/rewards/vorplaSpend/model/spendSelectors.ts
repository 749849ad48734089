/*
 * Plain reads of the `vorplaSpend` slice. Each returns the held value itself, so a component
 * redraws only when that value is replaced.
 */
import type { RootState } from '@/core/store/rootReducer';

export const selectVorplaSpends = (state: RootState) => state.vorplaSpend.spends;
export const selectVorplaSpendsEarning = (state: RootState) => state.vorplaSpend.earnings;
export const selectTotalSpendsInCents = (state: RootState) => state.vorplaSpend.totalSpendsInCents;
export const selectTotalAvailableSpendsInCents = (state: RootState) =>
  state.vorplaSpend.totalAvailableSpendsInCents;
