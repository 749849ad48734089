/*
 * Holds the storeDirectorySlice part of the Redux state, joined from eight smaller parts that live
 * under ./state, each bringing a type, initial values and reducers. The parts share one flat
 * object, so a reducer from one part can reach the fields of another, and field and reducer names
 * have to be distinct across them. An action made by the slice goes straight to its part's
 * reducer. A few actions defined elsewhere, for a departing shopper, the status bar, the safe area
 * and favourites, arrive through extraReducers. Reducers write to an Immer draft, so the
 * assignments below still yield a new state.
 */
import { createSlice } from '@reduxjs/toolkit';
import { shopperLeft } from '@/core/store/shopperLeft';
import { setSafeAreaEnabled, setStatusBarColor } from '@/core/store/statusBar';
import { adsReducers, initialAds, type AdsState } from './state/adsState';
import { aggregationsReducers, initialAggregations, type AggregationsState } from './state/aggregationsState';
import {
  configurationReducers,
  forgetShoppersFlags,
  initialConfiguration,
  type ConfigurationState,
} from './state/configurationState';
import { initialInterface, interfaceReducers, type InterfaceState } from './state/interfaceState';
import { initialNotices, noticesReducers, type NoticesState } from './state/noticesState';
import {
  clearedProducts,
  initialProducts,
  productsReducers,
  type ProductsState,
} from './state/productsState';
import { initialSavedItems, savedItemsReducers, type SavedItemsState } from './state/savedItemsState';
import { initialStores, markFavorite, storesReducers, type StoresState } from './state/storesState';
import { SET_FAVORITE_LOCALLY, type setFavoriteLocally } from './storeDirectoryActions';

/**
 * An intersection, not a union: the state has the fields of every part at once. That is what lets
 * a reducer typed for its own part alone accept the whole state. If two parts declared one field
 * with types that clash, the field could hold no value at all.
 */
type StoreDirectorySliceState = ConfigurationState &
  InterfaceState &
  NoticesState &
  StoresState &
  ProductsState &
  AggregationsState &
  AdsState &
  SavedItemsState;

/**
 * The annotation makes the compiler complain when a part of the type is left out here. It doesn't
 * notice two parts that use the same key: the later spread would silently win, so the order
 * matters as soon as names collide.
 */
const initialState: StoreDirectorySliceState = {
  ...initialConfiguration,
  ...initialInterface,
  ...initialNotices,
  ...initialStores,
  ...initialProducts,
  ...initialAggregations,
  ...initialAds,
  ...initialSavedItems,
};

/**
 * The name is put before each reducer's key to form the action type, so clearAllProductData is
 * dispatched as "storeDirectorySlice/clearAllProductData". Changing the name or a key changes the
 * type, and code that listens for the old text no longer reacts. As with the initial state, a key
 * that comes twice keeps only its last reducer.
 */
const slice = createSlice({
  name: 'storeDirectorySlice',
  initialState,
  reducers: {
    ...configurationReducers,
    ...interfaceReducers,
    ...noticesReducers,
    ...storesReducers,
    ...productsReducers,
    ...aggregationsReducers,
    ...adsReducers,
    ...savedItemsReducers,
    /** Before the shop is loaded again for a changed account. */
    clearAllProductData(state) {
      // Object.assign writes field by field into the draft, so whatever isn't named in these two
      // objects stays, such as configuration and notices. The suggested product ads are listed
      // here because they belong to the ads part, while clearedProducts comes from the products
      // part. Object.assign would accept a misspelt field; satisfies makes the compiler check the
      // names and values against AdsState.
      Object.assign(state, clearedProducts, {
        ampSuggestedProducts: [],
        ampSuggestedProductAdsStores: [],
        ampSuggestedProductImpressions: [],
        ampSuggestedProductsStatus: 'initial',
      } satisfies Partial<AdsState>);
    },
  },
  // These cases answer actions that the slice doesn't create, so they add nothing to
  // slice.actions. Other reducers may answer the same actions, each for its own state.
  extraReducers: (builder) =>
    builder
      .addCase(shopperLeft, forgetShoppersFlags)
      .addCase(setStatusBarColor, (state, { payload }) => {
        // Only the colour is copied out of the payload; the status bar's other state fields are
        // left as they are.
        state.statusBarColor = payload.color;
      })
      .addCase(setSafeAreaEnabled, (state, { payload }) => {
        // The flag takes the given value instead of being toggled, so the same action sent twice
        // has the same effect as once.
        state.isSafeAreaEnabled = payload.enabled;
      })
      .addCase(SET_FAVORITE_LOCALLY, (state, action: ReturnType<typeof setFavoriteLocally>) => {
        // This action carries store_id and is_favorite at its top level instead of in a payload,
        // hence the explicit type. A store can be in both lists, so both are marked; with one call
        // left out, the same store could show a full heart in one list and an empty one in the
        // other. The results are dropped, so markFavorite has to change the draft itself.
        markFavorite(state.cashbackStores, action.store_id, action.is_favorite);
        markFavorite(state.giftCardStores, action.store_id, action.is_favorite);
      }),
});

/**
 * createSlice derives these creators from the reducer keys. A reducer added to or renamed in one
 * of the parts has to be added or renamed here too before other modules can import its action by
 * name.
 */
export const {
  getRemoteConfigV2Request,
  getRemoteConfigV2Success,
  getRemoteConfigV2Failure,
  getOnDemandRemoteConfigRequest,
  getOnDemandRemoteConfigSuccess,
  getOnDemandRemoteConfigFailure,
  adminDashRemoteConfigRequest,
  adminDashRemoteConfigSuccess,
  adminDashRemoteConfigFailure,
  shouldForceUpdateRequest,
  shouldForceUpdateSuccess,
  shouldForceUpdateFailure,
  getCohortGroupsRequest,
  getCohortGroupsSuccess,
  getCohortGroupsFailure,
  getCohortGroupTagsRequest,
  getCohortGroupTagsSuccess,
  getCohortGroupTagsFailure,
  resetUserCohortsOnLogout,
  closeAllModals,
  closeAllModalsDone,
  setNavigateGoBackFromWebView,
  unsetNavigateGoBackFromWebView,
  clearStoreSearch,
  forceRefetchProductCarouselData,
  resetForceRefetchProductCarouselData,
  setMerchantSpendingPowerSeen,
  setContentCards,
  setFullStoryUrl,
  setDeeplinkStoreRedirect,
  clearDeeplinkStoreRedirect,
  setZendeskInitilized,
  viewNotificationsRequest,
  viewNotificationsSuccess,
  viewNotificationsFailure,
  clickNotificationRequest,
  clickNotificationSuccess,
  deleteNotificationRequest,
  deleteNotificationSuccess,
  deleteNotificationFailure,
  displayedNotificationDeleted,
  getGiftCardStoresRequest,
  getGiftCardStoresSuccess,
  getGiftCardStoresFailure,
  getCashbackStoresSuccess,
  getStoreDataByMerchantUUIDRequest,
  getStoreDataByMerchantUUIDSuccess,
  getStoreDataByMerchantUUIDFailure,
  getSubscriptionAlertRequest,
  getSubscriptionAlertSuccess,
  getSubscriptionAlertFailure,
  postSubscriptionAlertSeenRequest,
  postSubscriptionAlertSeenSuccess,
  postSubscriptionAlertSeenFailure,
  clearSubscriptionAlert,
  submitFeedbackRequest,
  submitFeedbackSuccess,
  submitFeedbackFailure,
  resetFeedbackState,
  getMarketPlaceProductsByIDRequest,
  getMarketPlaceProductsByIDSuccess,
  getMarketPlaceProductsByIDFailure,
  getMarketPlaceProductsByIDRequestForMiddleCarousel,
  getMarketPlaceProductsByIDSuccessForMiddleCarousel,
  getMarketPlaceProductsByIDFailureForMiddleCarousel,
  getMarketPlaceProductCollectionsRequest,
  getMarketPlaceProductCollectionsSuccess,
  getMarketPlaceProductCollectionsFailure,
  getProductCategoriesRequest,
  getProductCategoriesSuccess,
  getProductCategoriesFailure,
  getPaginatedMarketPlaceProductsRequest,
  getPaginatedMarketPlaceProductsSuccess,
  getPaginatedMarketPlaceProductsFailure,
  getPaginatedMarketPlaceProductsRequestForSendingPower,
  getPaginatedMarketPlaceProductsSuccessForSendingPower,
  getPaginatedMarketPlaceProductsFailureForSendingPower,
  getPaginatedMarketPlaceProductsRequestForStore,
  getPaginatedMarketPlaceProductsSuccessForStore,
  getPaginatedMarketPlaceProductsFailureForStore,
  getSimilarProductsRequest,
  getSimilarProductsSuccess,
  getSimilarProductsFailure,
  getRecentlyViewedProductsRequest,
  getRecentlyViewedProductsSuccess,
  getRecentlyViewedProductsFailure,
  postProductClickRequest,
  postProductClickSuccess,
  postProductClickFailure,
  getProductStoreByMerchantRequest,
  getProductStoreByMerchantSuccess,
  getProductStoreByMerchantFailure,
  getProductStoreInSearchByMerchantRequest,
  getProductStoreInSearchByMerchantSuccess,
  getProductStoreInSearchByMerchantFailure,
  resetProductStoreInSearch,
  getProductStoreInStoreSearchByMerchantRequest,
  getProductStoreInStoreSearchByMerchantSuccess,
  getProductStoreInStoreSearchByMerchantFailure,
  getProductInMultiStoreByMerchantRequest,
  getProductInMultiStoreByMerchantSuccess,
  getProductInMultiStoreByMerchantFailure,
  getBrandsSearchAggregationsRequest,
  getBrandsSearchAggregationsSuccess,
  getBrandsSearchAggregationsFailure,
  getProductBrandAggregationsRequest,
  getProductBrandAggregationsSuccess,
  getProductBrandAggregationsFailure,
  getProductDiscountAggregationsRequest,
  getProductDiscountAggregationsSuccess,
  getProductDiscountAggregationsFailure,
  getProductGenderAggregationsRequest,
  getProductGenderAggregationsSuccess,
  getProductGenderAggregationsFailure,
  getAMPFindStoreTilesRequest,
  getAMPFindStoreTilesSuccess,
  getAMPFindStoreTilesFailure,
  getAMPFindStoreTilesV2Request,
  getAMPFindStoreTilesV2Success,
  getAMPFindStoreTilesV2Failure,
  getAMPFindStoreTilesV3Request,
  getAMPFindStoreTilesV3Success,
  getAMPFindStoreTilesV3Failure,
  getAMPSuggestStoresTextAdsRequest,
  getAMPSuggestStoresTextAdsSuccess,
  getAMPSuggestStoresTextAdsFailure,
  getAMPSuggestTextAdsV2Request,
  getAMPSuggestTextAdsV2Success,
  getAMPSuggestTextAdsV2Failure,
  getAMPSuggestTextAdsV3Request,
  getAMPSuggestTextAdsV3Success,
  getAMPSuggestTextAdsV3Failure,
  getAMPSuggestProductAdsRequest,
  getAMPSuggestProductAdsSuccess,
  getAMPSuggestProductAdsFailure,
  setAMPSuggestProductAdImpressionTriggered,
  setAMPFavoriteStore,
  getSavedItemsRequest,
  getSavedItemsSuccess,
  getSavedItemsFailure,
  getSavedItemIdsRequest,
  getSavedItemIdsSuccess,
  getSavedItemIdsFailure,
  updateSavedItemsRequest,
  updateSavedItemsSuccess,
  updateSavedItemsFailure,
  getWishlistsRequest,
  getWishlistsSuccess,
  getWishlistsFailure,
  updateWishlistsSuccess,
  deleteWishlistsSuccess,
  clearAllProductData,
} = slice.actions;
/**
 * Called with an undefined state, as Redux does at the start, it returns initialState. The state
 * is read under the key storeDirectorySlice, apart from storeDirectory, which holds the main store
 * lists.
 */
export const storeDirectorySliceReducer = slice.reducer;
