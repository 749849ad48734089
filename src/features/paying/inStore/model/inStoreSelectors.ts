/*
 * Reads the in-store card state for components, so that they needn't know its shape. The two
 * limits are stored in cents and come out in units of the currency; the rest is handed over as
 * stored.
 */
import type { RootState } from '@/core/store/rootReducer';

/** A limit that the back end didn't tell is no number. */
const inUnits = (cents: number | undefined) => (cents ?? NaN) / 100;

export const selectCards = (state: RootState) => state.inStore.cards;
/**
 * 5000 cents give 50, and 0 stays 0. A missing limit gives NaN, for which both `<` and `>` are
 * false, so test it with `Number.isNaN`.
 */
export const selectUserMaxLimit = (state: RootState) => inUnits(state.inStore.user_limit_in_cents);
export const selectUserUsableMaxLimit = (state: RootState) =>
  inUnits(state.inStore.user_usable_limit_in_cents);
export const selectIsOnBoarding = (state: RootState) => state.inStore.isOnBoarding;
export const selectTokenRefereneID = (state: RootState) => state.inStore.tokenRefereneID;
export const selectLoadingCardData = (state: RootState) => state.inStore.loadingCardData;
export const selectUserCPMs = (state: RootState) => state.inStore.cpms;
export const selectStoreLocations = (state: RootState) => state.inStore.storeLocations;
export const selectCPMTag = (state: RootState) => state.inStore.selectedCPMTag;
export const selectLoadingStoreLocations = (state: RootState) => state.inStore.loadingStoreLocations;
