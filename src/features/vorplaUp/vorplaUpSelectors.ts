import type { RootState } from '@/core/store/rootReducer';
import type { VorplaUpStatus } from './types';

export const selectVorplaUp = (state: RootState) =>
  (state.vorplaUp as { vorplaUp?: VorplaUpStatus | null }).vorplaUp ?? null;

/** Nothing is left to spend. An unknown limit isn't zero. */
export const selectHasZeroSpendingPower = (state: RootState): boolean =>
  selectVorplaUp(state)?.credit_limit?.available_credit_limit_in_cents === 0;
