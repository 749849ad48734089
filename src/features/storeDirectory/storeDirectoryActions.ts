import { createAction } from '@reduxjs/toolkit';
import type { RemoteFlags } from './configuration/flagTypes';
import type { AffiliateSession, CategoryStores, Store, StoreType, TopBrands, Underwriting } from './types';

const named = <P = void>(name: string) => createAction<P>(`STORE_DIRECTORY/${name}`);

// The home data: everything that the shop shows first.

export const LOAD_INITIAL_DATA_REQUEST = 'STORE_DIRECTORY/LOAD_INITIAL_DATA_REQUEST';
export const LOAD_INITIAL_DATA_SUCCESS = 'STORE_DIRECTORY/LOAD_INITIAL_DATA_SUCCESS';
export const LOAD_INITIAL_DATA_FAILURE = 'STORE_DIRECTORY/LOAD_INITIAL_DATA_FAILURE';

/** With `checkIsAddingPaymentMethodDuration` the adding of a payment method learns when the load is over. */
export const loadInitialDataRequest = (
  isGuestUser?: boolean,
  isSimpleSignupUser?: boolean,
  checkIsAddingPaymentMethodDuration?: boolean,
) =>
  ({
    type: LOAD_INITIAL_DATA_REQUEST,
    isGuestUser: !!isGuestUser,
    isSimpleSignupUser: !!isSimpleSignupUser,
    checkIsAddingPaymentMethodDuration: !!checkIsAddingPaymentMethodDuration,
  }) as const;
export const loadInitialDataRequestSuccess = createAction(LOAD_INITIAL_DATA_SUCCESS);
/** Nothing came. A load ends in this or in the success: who waits for its end takes both. */
export const loadInitialDataRequestFailure = createAction(LOAD_INITIAL_DATA_FAILURE);

// The searched list of stores.

export const GET_STORES_REQUEST = 'STORE_DIRECTORY/GET_STORES_REQUEST';

/** `offset` is the number of the page, from 1. `code` "0" means no category. */
export const getStoresRequest = (
  code?: string | number,
  search?: string,
  limit?: number,
  offset?: number,
  storeType?: string,
  favoritesOnly?: boolean,
  featuredOnly?: boolean,
  offersOnly?: boolean,
  premiumOnly?: boolean,
  lumivoOnly?: boolean,
  onlineIsVCSupported?: boolean,
  cashbackOnly?: boolean,
) =>
  ({
    type: GET_STORES_REQUEST,
    code,
    search,
    limit,
    offset,
    storeType,
    favoritesOnly,
    featuredOnly,
    offersOnly,
    premiumOnly,
    lumivoOnly,
    onlineIsVCSupported,
    cashbackOnly,
  }) as const;
export type GetStoresRequest = ReturnType<typeof getStoresRequest>;

/**
 * Makes stores known by their id, so that screens find them. With the number of the page it is also the answer to
 * `getStoresRequest`, and fills the searched list.
 */
export const getStoresSuccess = createAction(
  'STORE_DIRECTORY/GET_STORES_SUCCESS',
  (stores: Store[] | null | undefined, mode?: 'only_offers', page?: number) => ({
    payload: { stores: stores ?? [], mode, page },
  }),
);
export const getStoresFailure = named<unknown>('GET_STORES_FAILURE');
export const clearStores = named('CLEAR_STORES');
export const loadMoreStores = named('LOAD_MORE_STORES');
/** Keeps the term and goes back to the first page. The screen sends the request. */
export const searchStores = named<string>('SEARCH_STORES');
export const addStoresFromExternalSource = named<Store[]>('ADD_STORES_FROM_EXTERNAL_SOURCE');

// The lists of the home.

export const getFeaturedStoresRequest = named('GET_FEATURED_STORES_REQUEST');
export const getFeaturedStoresSuccess = named<Store[]>('GET_FEATURED_STORES_SUCCESS');
export const getFeaturedStoresFailure = named<unknown>('GET_FEATURED_STORES_FAILURE');
export const getRecentOrdersStoresRequest = named('GET_RECENT_ORDERS_STORES_REQUEST');
export const getRecentOrdersSuccess = named<Store[]>('GET_RECENT_ORDERS_STORES_SUCCESS');
export const getRecentOrdersFailure = named<unknown>('GET_RECENT_ORDERS_STORES_FAILURE');
export const getInAppExclusiveStoresRequest = named('GET_IN_APP_EXCLUSIVE_STORES_REQUEST');
export const getInAppExclusiveStoresSuccess = named<Store[]>('GET_IN_APP_EXCLUSIVE_STORES_SUCCESS');
export const getInAppExclusiveStoresFailure = named<unknown>('GET_IN_APP_EXCLUSIVE_STORES_FAILURE');
export const getStoreTypesRequest = named('GET_STORE_TYPES_REQUEST');
export const getStoreTypesSuccess = named<StoreType[]>('GET_STORE_TYPES_SUCCESS');
export const getStoreTypesFailure = named<unknown>('GET_STORE_TYPES_FAILURE');
export const getDealStoreRequest = named('GET_DEAL_STORES_REQUEST');
export const getDealStoreSuccess = named<Store[]>('GET_DEAL_STORES_SUCCESS');
export const getDealStoreFailure = named<unknown>('GET_DEAL_STORES_FAILURE');
export const getCategoryStoresSuccess = named<CategoryStores[]>('GET_CATEGORY_STORES_SUCCESS');
export const getCategoryStoresFailure = named<unknown>('GET_CATEGORY_STORES_FAILURE');
export const getFavoriteStoreSuccess = named<Store[]>('GET_FAVORITE_STORES_SUCCESS');
export const getShopOurBrandsStoreSuccess = named<TopBrands>('GET_TOP_BRANDS_SUCCESS');
export const getPopularSearchesStoresSuccess = named<Store[]>('GET_POPULAR_SEARCHES_STORES_SUCCESS');
export const getRecommendedStoreSuccess = named<Store[]>('GET_RECOMMENDED_STORES_SUCCESS');
export const getDealsofTheWeekStoresSuccess = named<Store[]>('GET_DEALS_OF_THE_WEEK_STORES_SUCCESS');
export const getLongTermLendingStoresSuccess = named<Store[]>('GET_LONG_TERM_LENDING_STORES_SUCCESS');
/** The gift-card shop shows the categories too: loads them again. */
export const getGiftCardMallCategoryStoresRequest = named('GET_GIFT_CARD_MALL_CATEGORY_STORES_REQUEST');
/** Before the shop is loaded again for a changed account. */
export const clearAllStoreData = named('CLEAR_ALL_STORE_DATA');
export const resetStoreDirectoryStateOnLogout = named('RESET_STATE_ON_LOGOUT');

// Favourites: the heart changes at once, the back end learns of it a little later.

export const SET_FAVORITE_LOCALLY = 'STORE_DIRECTORY/SET_FAVORITE_LOCALLY';
export const setFavoriteLocally = (storeId: number, isFavorite: boolean) =>
  ({ type: SET_FAVORITE_LOCALLY, store_id: storeId, is_favorite: isFavorite }) as const;

export const SET_FAVORITE_STORE_REQUEST = 'STORE_DIRECTORY/SET_FAVORITE_STORE_REQUEST';
export const setFavoriteStoreRequest = (storeId: number | string, isFavorite: boolean) =>
  ({ type: SET_FAVORITE_STORE_REQUEST, store_id: storeId, is_favorite: isFavorite }) as const;
export const setFavoriteStoreFailure = named<unknown>('SET_FAVORITE_STORE_FAILURE');
export const removeUnfavoriteStoresFromFavoriteList = named('REMOVE_UNFAVORITE_STORES');

// The older flags, and the decision on the shopper's card programme.

export const getRemoteConfigRequest = named('GET_REMOTE_CONFIG_REQUEST');
export const getRemoteConfigSuccess = named<RemoteFlags>('GET_REMOTE_CONFIG_SUCCESS');
export const getRemoteConfigFailure = named<unknown>('GET_REMOTE_CONFIG_FAILURE');
export const getUnderwriting = named('GET_UNDERWRITING');
export const getUnderwritingSuccess = named<Underwriting>('GET_UNDERWRITING_SUCCESS');
export const getUnderwritingFailure = named<unknown>('GET_UNDERWRITING_FAILURE');

// Visits of stores.

/** A tracked visit, for which the store pays a commission. */
export const getAffiliateSessionRequest = named<{ merchantUUID: string; affiliateCategory?: string }>(
  'GET_AFFILIATE_SESSION_REQUEST',
);
export const getAffiliateSessionSuccess = named<AffiliateSession>('GET_AFFILIATE_SESSION_SUCCESS');
export const getAffiliateSessionFailure = named<unknown>('GET_AFFILIATE_SESSION_FAILURE');
/** The visit goes on: its time counts from now. */
export const extendAffiliatesTimerRequest = createAction('STORE_DIRECTORY/EXTEND_AFFILIATES_TIMER', () => ({
  payload: Date.now(),
}));

/** Opens the store's site with the shopper signed in. */
export const authorizeStoreNavigationRequest = createAction(
  'STORE_DIRECTORY/AUTHORIZE_STORE_NAVIGATION_REQUEST',
  (storeWebsite: string) => ({ payload: { storeWebsite } }),
);
export const authorizeStoreNavigationSuccess = createAction(
  'STORE_DIRECTORY/AUTHORIZE_STORE_NAVIGATION_SUCCESS',
  (storeWebsite: string, verifier: string, authorizationCode: string) => ({
    payload: { storeWebsite, verifier, authorizationCode },
  }),
);
export const authorizeStoreNavigationFailure = createAction(
  'STORE_DIRECTORY/AUTHORIZE_STORE_NAVIGATION_FAILURE',
  (storeWebsite: string, error: unknown) => ({ payload: { storeWebsite, error } }),
);

/** The shop opens this merchant's store when it comes up next. An empty name forgets it. */
export const updateMerchantNavigation = named<string>('UPDATE_MERCHANT_NAVIGATION');

// The question whether the shopper likes the app.

export const checkUserRateAppRequest = named('CHECK_USER_RATE_APP_REQUEST');
export const checkUserRateAppSuccess = named<boolean>('CHECK_USER_RATE_APP_SUCCESS');
