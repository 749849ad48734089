/*
 * Holds the state of the shop: stores by id in shopStores, and lists that name them by id. Success
 * actions that bring stores pass them through learn, which merges them into shopStores and returns
 * the ids for a list to keep. A search needs its order: GET_STORES_REQUEST raises storesLoading,
 * and joinPage takes a page only while that mark is up. Clearing the store data empties the lists
 * but keeps the known stores, whereas logout goes back to initialState. The remaining cases record
 * answers about flags, underwriting, the affiliate session and the address of a store to open.
 */
import { createReducer, type PayloadAction } from '@reduxjs/toolkit';
import { getClientTokenUrl } from '@/core/utils/pkce';
import type { RemoteFlags } from '@/core/flags/flagTypes';
import type { RequestStatus } from '@/core/store/requestStatus';
import type { HomeField } from './home/homeData';
import * as actions from './storeDirectoryActions';
import { STORE_LIMIT_AT_ONCE } from './storeDirectoryConstants';
import type { AffiliateSession, Store, StoreCategory, StoreType, Underwriting } from './types';

type StoreId = number;

export type StoreDirectoryState = {
  /** Every store that the app has heard of. The lists below hold ids, so a heart changes in all of them at once. */
  shopStores: Record<StoreId, Store>;

  /** The searched list: what was asked for, and what came so far. */
  stores: StoreId[];
  /**
   * Also the gate for answers: once this is false, joinPage leaves the list alone, so lowering it
   * is how a search under way is given up.
   */
  storesLoading: boolean;
  haveStoresFailed: boolean;
  /**
   * Comes with the page that was joined last, not with the request, so it describes what the list
   * holds now.
   */
  storesMode?: 'only_offers';
  search: string;
  storeType?: string;
  /**
   * A page number that starts at 1, not a number of stores to skip.
   */
  offset: number;
  limit: number;
  /**
   * Judged by the size of the last page, as no total is kept.
   */
  canLoadMoreStores: boolean;

  /**
   * 'done' doesn't mean that all came: missingHomeData has to be read along with it.
   */
  initialDataStatus: RequestStatus;
  /** What the last load of the home data didn't bring, though others came. */
  missingHomeData: HomeField[];
  /**
   * Stays true through later loads and through clearAllStoreData; only logout lowers it.
   */
  firstDataRequestComplete: boolean;
  featuredStores: StoreId[];
  featuredStoresLoading: boolean;
  recentOrdersStores: StoreId[];
  recentOrdersStoresLoading: boolean;
  inAppExclusiveStores: StoreId[];
  inAppExclusiveStoresLoading: boolean;
  storeTypes: StoreType[];
  storeTypesLoading: boolean;
  categoryStores: { Category: StoreCategory; Stores: StoreId[] }[];
  favoriteStores: StoreId[];
  shopOurTopBrandsStores: { title?: string; stores: StoreId[] };
  /** The top brands that are there because of an ad. */
  ampTopBrandStores: Store[];
  popularSearchesStores: StoreId[];
  recommendedStores: StoreId[];
  dealStores: StoreId[];
  dealsOfTheWeekStores: StoreId[];
  longTermLendingStores: StoreId[];

  /** The older flags; absent until they are loaded. */
  remoteConfig?: RemoteFlags;
  /**
   * A failed request leaves the earlier answer here.
   */
  underwriting: Underwriting | null;
  /** Set once a first answer is there, or none can be had. */
  fetchUnderwritingOnceStatus: 'done' | 'error' | null;

  affiliateSession: AffiliateSession | null;
  loadingSessionID: boolean;
  /** When the visit began or was last extended. */
  affiliatesTimer: number | null;
  authorizedStoreUrl: string | null;
  merchantNavigation: string;
  /** The shopper may be asked to rate the app. */
  userRateApp: boolean;
};

/**
 * Serves both as part of the initial state and as what clearAllStoreData writes. The fields set to
 * undefined must be spelled out, because Object.assign overwrites only the keys it is given. With
 * storesLoading false, the answer to a search still under way is no longer joined.
 */
const noLists = {
  // Emptied lists are asked for again: no stores doesn't mean that the shop has failed.
  initialDataStatus: 'initial',
  stores: [],
  storesLoading: false,
  haveStoresFailed: false,
  storesMode: undefined,
  storeType: undefined,
  offset: 1,
  canLoadMoreStores: true,
  featuredStores: [],
  recentOrdersStores: [],
  inAppExclusiveStores: [],
  storeTypes: [],
  categoryStores: [],
  favoriteStores: [],
  shopOurTopBrandsStores: { stores: [] },
  ampTopBrandStores: [],
  popularSearchesStores: [],
  recommendedStores: [],
  dealStores: [],
  dealsOfTheWeekStores: [],
  longTermLendingStores: [],
} satisfies Partial<StoreDirectoryState>;

/**
 * Logout returns this very object, so the known stores, the search, the flags and the session go
 * as well.
 */
const initialState: StoreDirectoryState = {
  ...noLists,
  shopStores: {},
  search: '',
  limit: STORE_LIMIT_AT_ONCE,
  missingHomeData: [],
  firstDataRequestComplete: false,
  featuredStoresLoading: false,
  recentOrdersStoresLoading: false,
  inAppExclusiveStoresLoading: false,
  storeTypesLoading: false,
  remoteConfig: undefined,
  underwriting: null,
  fetchUnderwritingOnceStatus: null,
  affiliateSession: null,
  loadingSessionID: false,
  affiliatesTimer: null,
  authorizedStoreUrl: null,
  merchantNavigation: '',
  userRateApp: false,
};

/** Makes the stores known. Some lists send less of a store than others: what is known of it stays. */
function learn(state: StoreDirectoryState, stores: Store[]): StoreId[] {
  // The later spread wins: a known { id: 7, name: 'A', is_favorite: true } that meets { id: 7,
  // name: 'B' } is then named 'B' and still a favorite. A field sent as undefined does overwrite.
  // The result is a new object even if nothing differs, so lists with this store count as changed.
  for (const store of stores) state.shopStores[store.id] = { ...state.shopStores[store.id], ...store };
  // The order of the payload is kept, and a store sent twice is listed twice.
  return stores.map(({ id }) => id);
}

/**
 * The names of the fields that hold plain lists of ids. Fields of another shape, such as
 * shopOurTopBrandsStores, become never and drop out, so fill can't be pointed at them. The -?
 * keeps undefined, which optional fields would bring, out of the union.
 */
type StoreList = {
  [Key in keyof StoreDirectoryState]-?: StoreDirectoryState[Key] extends StoreId[] ? Key : never;
}[keyof StoreDirectoryState];

/**
 * Builds the case for an action whose payload is a complete list: the old ids are replaced, not
 * added to.
 */
const fill =
  (list: StoreList) =>
  (state: StoreDirectoryState, { payload }: PayloadAction<Store[]>): void => {
    state[list] = learn(state, payload);
  };

/**
 * storesLoading is left out because the pattern wants a capital S; the search moves that mark in
 * its own cases. storeTypesLoading doesn't fit the pattern and is named by hand.
 */
type LoadingMark = {
  [Key in keyof StoreDirectoryState]-?: Key extends `${string}StoresLoading` | 'storeTypesLoading'
    ? Key
    : never;
}[keyof StoreDirectoryState];

/**
 * Touches nothing but the mark, so after a failure the list from before is still there.
 */
const mark =
  (field: LoadingMark, isLoading: boolean) =>
  (state: StoreDirectoryState): void => {
    state[field] = isLoading;
  };

/** The answer to a search. What comes after the list was left or changed is too late. */
function joinPage(state: StoreDirectoryState, ids: StoreId[], page: number, mode?: 'only_offers'): void {
  // searchStores, clearStores, clearAllStoreData and a failure all lower the mark. The stores of
  // such an answer have been learned by now; only the list ignores them.
  if (!state.storesLoading) return;
  // Page 1 replaces the list. Later pages are added without doubles, each id keeping its first
  // place: [1, 2, 3] and a page 2 of [3, 4] give [1, 2, 3, 4].
  state.stores = page > 1 ? [...new Set([...state.stores, ...ids])] : ids;
  state.storesMode = mode;
  // A full page suggests another. With a limit of 20, a page of 20 keeps this true and one of 19
  // ends the list. If the total is an exact multiple, one more request brings an empty page, and 0
  // >= 20 ends it then. The ids are counted before doubles are removed.
  state.canLoadMoreStores = ids.length >= state.limit;
  state.storesLoading = false;
}

/**
 * Cases write to an Immer draft and return nothing, except for logout, which returns a whole state
 * instead.
 */
export const storeDirectoryReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.LOAD_INITIAL_DATA_REQUEST, (state) => {
      // missingHomeData still tells of the load before until this one ends, so it counts only when
      // the status is 'done'.
      state.initialDataStatus = 'inProgress';
    })
    .addCase(actions.loadInitialDataRequestSuccess, (state, { payload }) => {
      state.initialDataStatus = 'done';
      // The names of the fields that didn't come; an empty array stands for a full load.
      state.missingHomeData = payload;
      state.firstDataRequestComplete = true;
    })
    // The tabs, links and the profile wait for the end of the first load, not for its success.
    .addCase(actions.loadInitialDataRequestFailure, (state) => {
      state.initialDataStatus = 'error';
      // No field is named when the whole load failed: selectHomeStatus reads 'error' from the
      // status for whichever list is asked about.
      state.missingHomeData = [];
      state.firstDataRequestComplete = true;
    })

    .addCase(actions.GET_STORES_REQUEST, (state, action: actions.GetStoresRequest) => {
      state.storesLoading = true;
      state.haveStoresFailed = false;
      // The search is described by this request alone: what it leaves out gets the default, not
      // the value of the request before.
      state.search = action.search ?? '';
      state.storeType = action.storeType;
      state.offset = action.offset ?? 1;
      state.limit = action.limit ?? STORE_LIMIT_AT_ONCE;
    })
    .addCase(actions.getStoresSuccess, (state, { payload }) => {
      // Comes before the check of the page, so that stores from a late answer become known too.
      const ids = learn(state, payload.stores);
      // An answer without a page only makes stores known and leaves the search as it is.
      if (payload.page !== undefined) joinPage(state, ids, payload.page, payload.mode);
    })
    .addCase(actions.getStoresFailure, (state) => {
      // The pages that came before stay in the list.
      state.storesLoading = false;
      state.haveStoresFailed = true;
    })
    .addCase(actions.clearStores, (state) => {
      // Known stores and the limit stay. Lowering the mark here keeps a page under way from
      // filling the emptied list.
      Object.assign(state, {
        stores: [],
        storesLoading: false,
        haveStoresFailed: false,
        storesMode: undefined,
        search: '',
        storeType: undefined,
        offset: 1,
        canLoadMoreStores: true,
      } satisfies Partial<StoreDirectoryState>);
    })
    .addCase(actions.loadMoreStores, (state) => {
      // Only moves the number on, from 1 to 2 for instance; a page can join only after
      // GET_STORES_REQUEST has raised the mark.
      state.offset += 1;
    })
    .addCase(actions.searchStores, (state, { payload }) => {
      state.search = payload;
      state.offset = 1;
      // The old results stay in place for now, but an answer to the former term finds the mark
      // lowered and isn't joined.
      state.storesLoading = false;
    })
    .addCase(actions.addStoresFromExternalSource, (state, { payload }) => {
      learn(state, payload);
    })

    .addCase(actions.getFeaturedStoresRequest, mark('featuredStoresLoading', true))
    .addCase(actions.getFeaturedStoresSuccess, (state, action) => {
      // addCase accepts an action type only once, so filling the list and lowering the mark have
      // to share a case.
      fill('featuredStores')(state, action);
      state.featuredStoresLoading = false;
    })
    .addCase(actions.getFeaturedStoresFailure, mark('featuredStoresLoading', false))
    .addCase(actions.getRecentOrdersStoresRequest, mark('recentOrdersStoresLoading', true))
    .addCase(actions.getRecentOrdersSuccess, (state, action) => {
      fill('recentOrdersStores')(state, action);
      state.recentOrdersStoresLoading = false;
    })
    .addCase(actions.getRecentOrdersFailure, mark('recentOrdersStoresLoading', false))
    .addCase(actions.getInAppExclusiveStoresRequest, mark('inAppExclusiveStoresLoading', true))
    .addCase(actions.getInAppExclusiveStoresSuccess, (state, action) => {
      fill('inAppExclusiveStores')(state, action);
      state.inAppExclusiveStoresLoading = false;
    })
    .addCase(actions.getInAppExclusiveStoresFailure, mark('inAppExclusiveStoresLoading', false))
    .addCase(actions.getStoreTypesRequest, mark('storeTypesLoading', true))
    .addCase(actions.getStoreTypesSuccess, (state, { payload }) => {
      state.storeTypes = payload;
      state.storeTypesLoading = false;
    })
    .addCase(actions.getStoreTypesFailure, mark('storeTypesLoading', false))
    .addCase(actions.getDealStoreSuccess, fill('dealStores'))
    .addCase(actions.getFavoriteStoreSuccess, fill('favoriteStores'))
    .addCase(actions.getPopularSearchesStoresSuccess, fill('popularSearchesStores'))
    .addCase(actions.getRecommendedStoreSuccess, fill('recommendedStores'))
    .addCase(actions.getDealsofTheWeekStoresSuccess, fill('dealsOfTheWeekStores'))
    .addCase(actions.getLongTermLendingStoresSuccess, fill('longTermLendingStores'))
    .addCase(actions.getCategoryStoresSuccess, (state, { payload }) => {
      // A store that is in two categories is still one entry in shopStores, so a change to it
      // shows in both.
      state.categoryStores = payload.map(({ Category, Stores }) => ({
        Category,
        Stores: learn(state, Stores),
      }));
    })
    .addCase(actions.getShopOurBrandsStoreSuccess, (state, { payload }) => {
      state.shopOurTopBrandsStores = { title: payload.title, stores: learn(state, payload.stores) };
      // These are the stores as this payload sent them, without what shopStores knew before. They
      // are copies, which is why a favorite has to be set on them separately.
      state.ampTopBrandStores = payload.stores.filter((store) => store.ad_marketplace_tile);
    })
    .addCase(actions.clearAllStoreData, (state) => {
      // What noLists doesn't name survives: shopStores, the search term, the limit, the loading
      // marks of the home lists and firstDataRequestComplete.
      Object.assign(state, noLists);
    })
    .addCase(actions.resetStoreDirectoryStateOnLogout, () => initialState)

    .addCase(actions.SET_FAVORITE_LOCALLY, (state, action: ReturnType<typeof actions.setFavoriteLocally>) => {
      const { store_id: id, is_favorite: isFavorite } = action;
      // Either may be undefined: the store may be unknown, or not among the advertised brands.
      const copies = [state.shopStores[id], state.ampTopBrandStores.find((store) => store.id === id)];
      for (const store of copies) if (store) store.is_favorite = isFavorite;
      // An id without a store would be dropped by the selectors, so it isn't added. The check for
      // includes matters when a heart is taken away and given back before the list is tidied: the
      // id is still there and mustn't be doubled.
      if (isFavorite && state.shopStores[id] && !state.favoriteStores.includes(id)) {
        state.favoriteStores.push(id);
      }
    })
    // Until now the store kept its place, so that a slip of the finger can be undone there.
    .addCase(actions.removeUnfavoriteStoresFromFavoriteList, (state) => {
      // With [4, 7, 9] and the heart of 7 taken away, [4, 9] remains. An id without a known store
      // goes too.
      const kept = state.favoriteStores.filter((id) => state.shopStores[id]?.is_favorite);
      // Usually nothing has changed, and then nothing is drawn anew.
      if (kept.length < state.favoriteStores.length) state.favoriteStores = kept;
    })

    .addCase(actions.getRemoteConfigSuccess, (state, { payload }) => {
      state.remoteConfig = payload;
    })
    // "No flags" is an answer too: whoever waits for them goes on with everything off.
    .addCase(actions.getRemoteConfigFailure, (state) => {
      // Flags from an earlier answer are kept; only absent ones become an empty object.
      state.remoteConfig ??= {};
    })
    .addCase(actions.getUnderwritingSuccess, (state, { payload }) => {
      state.underwriting = payload;
      state.fetchUnderwritingOnceStatus = 'done';
    })
    .addCase(actions.getUnderwritingFailure, (state) => {
      // A failure after a first answer leaves 'done' in place, while a later success does turn
      // 'error' into 'done'.
      state.fetchUnderwritingOnceStatus ??= 'error';
    })

    .addCase(actions.getAffiliateSessionRequest, (state) => {
      // The former session goes at once, and after a failure it stays null.
      state.affiliateSession = null;
      state.loadingSessionID = true;
    })
    .addCase(actions.getAffiliateSessionSuccess, (state, { payload }) => {
      state.affiliateSession = payload;
      state.loadingSessionID = false;
    })
    .addCase(actions.getAffiliateSessionFailure, (state) => {
      state.loadingSessionID = false;
    })
    .addCase(actions.extendAffiliatesTimerRequest, (state, { payload }) => {
      state.affiliatesTimer = payload;
    })
    .addCase(actions.authorizeStoreNavigationRequest, (state) => {
      // Removed first, so that the address of the former store isn't taken for that of the new
      // one.
      state.authorizedStoreUrl = null;
    })
    .addCase(actions.authorizeStoreNavigationSuccess, (state, { payload }) => {
      const { storeWebsite, verifier, authorizationCode } = payload;
      // In PKCE a code is redeemed with the verifier that its request was made with, so both have
      // to come from the same payload.
      state.authorizedStoreUrl = getClientTokenUrl({
        authorizationCode,
        verifier,
        redirectUrl: storeWebsite,
        isWebView: true,
      });
    })
    // Not signed in is still better than not opened.
    .addCase(actions.authorizeStoreNavigationFailure, (state, { payload }) => {
      state.authorizedStoreUrl = payload.storeWebsite;
    })
    .addCase(actions.clearAuthorizedStoreUrl, (state) => {
      state.authorizedStoreUrl = null;
    })
    .addCase(actions.updateMerchantNavigation, (state, { payload }) => {
      state.merchantNavigation = payload;
    })
    .addCase(actions.checkUserRateAppSuccess, (state, { payload }) => {
      state.userRateApp = payload;
    }),
);
