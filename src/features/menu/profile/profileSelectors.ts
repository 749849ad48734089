/*
 * Reads the profile from the store, giving null when there is none, and derives its `is_bof` flag
 * as a boolean.
 */
import type { RootState } from '@/core/store/rootReducer';
import type { ShopperProfile } from './types';

export const selectProfile = (state: RootState) =>
  (state.profileManagement as { profile?: ShopperProfile | null }).profile ?? null;

export const selectIsBof = (state: RootState): boolean => !!selectProfile(state)?.is_bof;
