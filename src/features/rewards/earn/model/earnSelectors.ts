/*
 * Reads the flag under the store's key `earnSlice`, not the slice's name `earn`.
 */
import type { RootState } from '@/core/store/rootReducer';

export const selectIsEarnTabNew = (state: RootState) => state.earnSlice.isTabNew;
