/*
 * Reads the product parts of the store directory slice. For listings and pages only the rows are
 * handed out; they are undefined while nothing is held, which a caller has to tell apart from an
 * empty array. The failure check folds four statuses into one boolean, so it doesn't say which row
 * failed.
 */
import type { RootState } from '@/core/store/rootReducer';

export const selectCollectionProducts = (state: RootState) =>
  state.storeDirectorySlice.marketPlaceProductsByID?.rows;
export const selectMiddleCollectionProducts = (state: RootState) =>
  state.storeDirectorySlice.marketPlaceProductsByIDForMiddleCarousel?.rows;
export const selectRecentlyViewedProducts = (state: RootState) =>
  state.storeDirectorySlice.paginatedRecentlyViewedProducts?.rows;
export const selectProductCollections = (state: RootState) =>
  state.storeDirectorySlice.marketplaceProductCollections;
export const selectProductCollectionsStatus = (state: RootState) =>
  state.storeDirectorySlice.marketPlaceProductCollectionFetchingStatus;
export const selectProductCategories = (state: RootState) =>
  state.storeDirectorySlice.marketPlaceProductCategories;
export const selectProductCategoriesStatus = (state: RootState) =>
  state.storeDirectorySlice.productCategoriesFetchingStatus;
export const selectProductsWithinPower = (state: RootState) =>
  state.storeDirectorySlice.paginatedMarketPlaceProductsForSpendingPower?.rows;
export const selectProductStoreStatus = (state: RootState) =>
  state.storeDirectorySlice.isFetchingProductStore;
/** At least one of the home's rows. */
export const selectHaveProductRowsFailed = ({ storeDirectorySlice: held }: RootState): boolean =>
  [
    held.marketPlaceProductsByIDFetchingStatus,
    held.marketPlaceProductsByIDFetchingStatusForMiddleCarousel,
    held.marketPlaceProductCollectionFetchingStatus,
    held.paginatedRecentlyViewedProductsFetchingStatus,
  ].includes('error');
/**
 * The mark is raised and lowered by the reducers of the interface state, not by a product request:
 * it stays true until resetForceRefetchProductCarouselData is dispatched.
 */
export const selectIsProductReloadDue = (state: RootState) =>
  state.storeDirectorySlice.refetchProductCarouselData;
