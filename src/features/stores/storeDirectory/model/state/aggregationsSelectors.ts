/*
 * Reads the filter counts, and the fetching statuses of the two brand requests, from the store
 * directory slice. The brand selectors hand out the whole held object or null, not the bare
 * counts.
 */
import type { RootState } from '@/core/store/rootReducer';

export const selectStoreBrandCounts = (state: RootState) =>
  state.storeDirectorySlice.brandsSearchAggregations;
export const selectStoreBrandCountsStatus = (state: RootState) =>
  state.storeDirectorySlice.brandsSearchAggregationsFetchingStatus;
export const selectProductBrandCounts = (state: RootState) =>
  state.storeDirectorySlice.productBrandAggregations;
export const selectProductBrandCountsStatus = (state: RootState) =>
  state.storeDirectorySlice.productBrandAggregationsFetchingStatus;
/**
 * Undefined both before a first answer and after one without discount buckets, so it can't tell
 * the two apart.
 */
export const selectDiscountCounts = (state: RootState) =>
  state.storeDirectorySlice.productDiscountAggregations?.discounts;
export const selectGenderCounts = (state: RootState) =>
  state.storeDirectorySlice.productGenderAggregations?.genders;
