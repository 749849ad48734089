import { defineAction, withPayload } from '@/core/utils/defineAction';
import type { RemoteFlags } from '@/core/flags/flagTypes';
import type { HomeField } from './home/homeData';
import type { AffiliateSession, CategoryStores, Store, StoreType, TopBrands, Underwriting } from './types';

// The home data: everything that the shop shows first.

export const LOAD_INITIAL_DATA_REQUEST = 'STORE_DIRECTORY/LOAD_INITIAL_DATA_REQUEST';
export const LOAD_INITIAL_DATA_SUCCESS = 'STORE_DIRECTORY/LOAD_INITIAL_DATA_SUCCESS';
export const LOAD_INITIAL_DATA_FAILURE = 'STORE_DIRECTORY/LOAD_INITIAL_DATA_FAILURE';

/** With `checkIsAddingPaymentMethodDuration` the adding of a payment method learns when the load is over. */
export const loadInitialDataRequest = defineAction(
  LOAD_INITIAL_DATA_REQUEST,
  (isGuestUser?: boolean, isSimpleSignupUser?: boolean, checkIsAddingPaymentMethodDuration?: boolean) => ({
    isGuestUser: !!isGuestUser,
    isSimpleSignupUser: !!isSimpleSignupUser,
    checkIsAddingPaymentMethodDuration: !!checkIsAddingPaymentMethodDuration,
  }),
);
/** The load of a start: the lists that aren't named wait until the first tab has painted its content. */
export const loadFirstHomeData = (
  shopper: { isGuestUser: boolean; isSimpleSignupUser: boolean },
  firstLists: HomeField[],
) => ({ ...loadInitialDataRequest(shopper.isGuestUser, shopper.isSimpleSignupUser), firstLists });
/** After a load that lacked something: asks for that alone, where it is known which lists this shopper gets. */
export const retryHomeData = (shopper: { isGuestUser: boolean; isSimpleSignupUser: boolean }) => ({
  ...loadInitialDataRequest(shopper.isGuestUser, shopper.isSimpleSignupUser),
  isRetry: true,
});
/** `missing`: the lists whose own requests failed. */
export const loadInitialDataRequestSuccess = defineAction(
  LOAD_INITIAL_DATA_SUCCESS,
  (missing: HomeField[] = []) => ({ payload: missing }),
);
/** Nothing came. A load ends in this or in the success: who waits for its end takes both. */
export const loadInitialDataRequestFailure = defineAction(LOAD_INITIAL_DATA_FAILURE);

// The searched list of stores.

export const GET_STORES_REQUEST = 'STORE_DIRECTORY/GET_STORES_REQUEST';

/** `offset` is the number of the page, from 1. `code` "0" means no category. */
export const getStoresRequest = defineAction(
  GET_STORES_REQUEST,
  (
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
  ) => ({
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
  }),
);
export type GetStoresRequest = ReturnType<typeof getStoresRequest>;

/**
 * Makes stores known by their id, so that screens find them. With the number of the page it is also the answer to
 * `getStoresRequest`, and fills the searched list.
 */
export const getStoresSuccess = defineAction(
  'STORE_DIRECTORY/GET_STORES_SUCCESS',
  (stores: Store[], mode?: 'only_offers', page?: number) => ({
    payload: { stores, mode, page },
  }),
);
export const getStoresFailure = defineAction('STORE_DIRECTORY/GET_STORES_FAILURE', withPayload<unknown>());
export const clearStores = defineAction('STORE_DIRECTORY/CLEAR_STORES');
export const loadMoreStores = defineAction('STORE_DIRECTORY/LOAD_MORE_STORES');
/** Keeps the term and goes back to the first page. The screen sends the request. */
export const searchStores = defineAction('STORE_DIRECTORY/SEARCH_STORES', withPayload<string>());
export const addStoresFromExternalSource = defineAction(
  'STORE_DIRECTORY/ADD_STORES_FROM_EXTERNAL_SOURCE',
  withPayload<Store[]>(),
);

// The lists of the home.

export const getFeaturedStoresRequest = defineAction('STORE_DIRECTORY/GET_FEATURED_STORES_REQUEST');
export const getFeaturedStoresSuccess = defineAction(
  'STORE_DIRECTORY/GET_FEATURED_STORES_SUCCESS',
  withPayload<Store[]>(),
);
export const getFeaturedStoresFailure = defineAction(
  'STORE_DIRECTORY/GET_FEATURED_STORES_FAILURE',
  withPayload<unknown>(),
);
export const getRecentOrdersStoresRequest = defineAction('STORE_DIRECTORY/GET_RECENT_ORDERS_STORES_REQUEST');
export const getRecentOrdersSuccess = defineAction(
  'STORE_DIRECTORY/GET_RECENT_ORDERS_STORES_SUCCESS',
  withPayload<Store[]>(),
);
export const getRecentOrdersFailure = defineAction(
  'STORE_DIRECTORY/GET_RECENT_ORDERS_STORES_FAILURE',
  withPayload<unknown>(),
);
export const getInAppExclusiveStoresRequest = defineAction(
  'STORE_DIRECTORY/GET_IN_APP_EXCLUSIVE_STORES_REQUEST',
);
export const getInAppExclusiveStoresSuccess = defineAction(
  'STORE_DIRECTORY/GET_IN_APP_EXCLUSIVE_STORES_SUCCESS',
  withPayload<Store[]>(),
);
export const getInAppExclusiveStoresFailure = defineAction(
  'STORE_DIRECTORY/GET_IN_APP_EXCLUSIVE_STORES_FAILURE',
  withPayload<unknown>(),
);
export const getStoreTypesRequest = defineAction('STORE_DIRECTORY/GET_STORE_TYPES_REQUEST');
export const getStoreTypesSuccess = defineAction(
  'STORE_DIRECTORY/GET_STORE_TYPES_SUCCESS',
  withPayload<StoreType[]>(),
);
export const getStoreTypesFailure = defineAction(
  'STORE_DIRECTORY/GET_STORE_TYPES_FAILURE',
  withPayload<unknown>(),
);
export const getDealStoreRequest = defineAction('STORE_DIRECTORY/GET_DEAL_STORES_REQUEST');
export const getDealStoreSuccess = defineAction(
  'STORE_DIRECTORY/GET_DEAL_STORES_SUCCESS',
  withPayload<Store[]>(),
);
export const getDealStoreFailure = defineAction(
  'STORE_DIRECTORY/GET_DEAL_STORES_FAILURE',
  withPayload<unknown>(),
);
export const getCategoryStoresSuccess = defineAction(
  'STORE_DIRECTORY/GET_CATEGORY_STORES_SUCCESS',
  withPayload<CategoryStores[]>(),
);
export const getCategoryStoresFailure = defineAction(
  'STORE_DIRECTORY/GET_CATEGORY_STORES_FAILURE',
  withPayload<unknown>(),
);
export const getFavoriteStoreSuccess = defineAction(
  'STORE_DIRECTORY/GET_FAVORITE_STORES_SUCCESS',
  withPayload<Store[]>(),
);
export const getShopOurBrandsStoreSuccess = defineAction(
  'STORE_DIRECTORY/GET_TOP_BRANDS_SUCCESS',
  withPayload<TopBrands>(),
);
export const getPopularSearchesStoresSuccess = defineAction(
  'STORE_DIRECTORY/GET_POPULAR_SEARCHES_STORES_SUCCESS',
  withPayload<Store[]>(),
);
export const getRecommendedStoreSuccess = defineAction(
  'STORE_DIRECTORY/GET_RECOMMENDED_STORES_SUCCESS',
  withPayload<Store[]>(),
);
export const getDealsofTheWeekStoresSuccess = defineAction(
  'STORE_DIRECTORY/GET_DEALS_OF_THE_WEEK_STORES_SUCCESS',
  withPayload<Store[]>(),
);
export const getLongTermLendingStoresSuccess = defineAction(
  'STORE_DIRECTORY/GET_LONG_TERM_LENDING_STORES_SUCCESS',
  withPayload<Store[]>(),
);
/** The gift-card shop shows the categories too: loads them again. */
export const getGiftCardMallCategoryStoresRequest = defineAction(
  'STORE_DIRECTORY/GET_GIFT_CARD_MALL_CATEGORY_STORES_REQUEST',
);
/** Before the shop is loaded again for a changed account. */
export const clearAllStoreData = defineAction('STORE_DIRECTORY/CLEAR_ALL_STORE_DATA');
export const resetStoreDirectoryStateOnLogout = defineAction('STORE_DIRECTORY/RESET_STATE_ON_LOGOUT');

// Favourites: the heart changes at once, the back end learns of it a little later.

export const SET_FAVORITE_LOCALLY = 'STORE_DIRECTORY/SET_FAVORITE_LOCALLY';
export const setFavoriteLocally = defineAction(
  SET_FAVORITE_LOCALLY,
  (storeId: number, isFavorite: boolean) => ({ store_id: storeId, is_favorite: isFavorite }),
);

export const SET_FAVORITE_STORE_REQUEST = 'STORE_DIRECTORY/SET_FAVORITE_STORE_REQUEST';
export const setFavoriteStoreRequest = defineAction(
  SET_FAVORITE_STORE_REQUEST,
  (storeId: number | string, isFavorite: boolean) => ({ store_id: storeId, is_favorite: isFavorite }),
);
export const setFavoriteStoreFailure = defineAction(
  'STORE_DIRECTORY/SET_FAVORITE_STORE_FAILURE',
  withPayload<unknown>(),
);
export const removeUnfavoriteStoresFromFavoriteList = defineAction(
  'STORE_DIRECTORY/REMOVE_UNFAVORITE_STORES',
);

// The older flags, and the decision on the shopper's card programme.

export const getRemoteConfigRequest = defineAction('STORE_DIRECTORY/GET_REMOTE_CONFIG_REQUEST');
export const getRemoteConfigSuccess = defineAction(
  'STORE_DIRECTORY/GET_REMOTE_CONFIG_SUCCESS',
  withPayload<RemoteFlags>(),
);
export const getRemoteConfigFailure = defineAction(
  'STORE_DIRECTORY/GET_REMOTE_CONFIG_FAILURE',
  withPayload<unknown>(),
);
export const getUnderwriting = defineAction('STORE_DIRECTORY/GET_UNDERWRITING');
export const getUnderwritingSuccess = defineAction(
  'STORE_DIRECTORY/GET_UNDERWRITING_SUCCESS',
  withPayload<Underwriting>(),
);
export const getUnderwritingFailure = defineAction(
  'STORE_DIRECTORY/GET_UNDERWRITING_FAILURE',
  withPayload<unknown>(),
);

// Visits of stores.

/** A tracked visit, for which the store pays a commission. */
export const getAffiliateSessionRequest = defineAction(
  'STORE_DIRECTORY/GET_AFFILIATE_SESSION_REQUEST',
  withPayload<{ merchantUUID: string; affiliateCategory?: string }>(),
);
export const getAffiliateSessionSuccess = defineAction(
  'STORE_DIRECTORY/GET_AFFILIATE_SESSION_SUCCESS',
  withPayload<AffiliateSession>(),
);
export const getAffiliateSessionFailure = defineAction(
  'STORE_DIRECTORY/GET_AFFILIATE_SESSION_FAILURE',
  withPayload<unknown>(),
);
/** The visit goes on: its time counts from now. */
export const extendAffiliatesTimerRequest = defineAction('STORE_DIRECTORY/EXTEND_AFFILIATES_TIMER', () => ({
  payload: Date.now(),
}));

/** Opens the store's site with the shopper signed in. */
export const authorizeStoreNavigationRequest = defineAction(
  'STORE_DIRECTORY/AUTHORIZE_STORE_NAVIGATION_REQUEST',
  (storeWebsite: string) => ({ payload: { storeWebsite } }),
);
export const authorizeStoreNavigationSuccess = defineAction(
  'STORE_DIRECTORY/AUTHORIZE_STORE_NAVIGATION_SUCCESS',
  (storeWebsite: string, verifier: string, authorizationCode: string) => ({
    payload: { storeWebsite, verifier, authorizationCode },
  }),
);
/** The address serves once. */
export const clearAuthorizedStoreUrl = defineAction('STORE_DIRECTORY/CLEAR_AUTHORIZED_STORE_URL');
export const authorizeStoreNavigationFailure = defineAction(
  'STORE_DIRECTORY/AUTHORIZE_STORE_NAVIGATION_FAILURE',
  (storeWebsite: string, error: unknown) => ({ payload: { storeWebsite, error } }),
);

/** The shop opens this merchant's store when it comes up next. An empty name forgets it. */
export const updateMerchantNavigation = defineAction(
  'STORE_DIRECTORY/UPDATE_MERCHANT_NAVIGATION',
  withPayload<string>(),
);

// The question whether the shopper likes the app.

export const checkUserRateAppRequest = defineAction('STORE_DIRECTORY/CHECK_USER_RATE_APP_REQUEST');
export const checkUserRateAppSuccess = defineAction(
  'STORE_DIRECTORY/CHECK_USER_RATE_APP_SUCCESS',
  withPayload<boolean>(),
);
