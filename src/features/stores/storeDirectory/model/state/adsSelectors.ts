/*
 * Reads the sponsored lists from the state. All but the ads of the top brands lie in
 * storeDirectorySlice; those come from storeDirectory. selectAds returns the whole slice, narrowed
 * by its type only.
 */
import type { RootState } from '@/core/store/rootReducer';
import type { AdsState } from './adsState';

export const selectProductAds = (state: RootState) => state.storeDirectorySlice.ampSuggestedProducts;
export const selectProductAdStores = (state: RootState) =>
  state.storeDirectorySlice.ampSuggestedProductAdsStores;
export const selectSeenProductAds = (state: RootState) =>
  state.storeDirectorySlice.ampSuggestedProductImpressions;

/** All lists of sponsored stores and products, with how their loads went. */
export const selectAds = (state: RootState): AdsState => state.storeDirectorySlice;
export const selectTopBrandAds = (state: RootState) => state.storeDirectory.ampTopBrandStores;
