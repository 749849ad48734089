/*
 * Reads fields of the `vorplaSpend` slice and hands out the stored arrays themselves, so a caller
 * must copy them before sorting or changing them.
 */
import type { RootState } from '@/core/store/rootReducer';

export const selectVorplaSpends = (state: RootState) => state.vorplaSpend.spends;
export const selectVorplaSpendsEarning = (state: RootState) => state.vorplaSpend.earnings;
export const selectTotalSpendsInCents = (state: RootState) => state.vorplaSpend.totalSpendsInCents;
/** What can be spent; undefined until that is known. */
export const selectTotalAvailableSpendsInCents = ({ vorplaSpend }: RootState) =>
  vorplaSpend.isTotalAvailableKnown ? vorplaSpend.totalAvailableSpendsInCents : undefined;
