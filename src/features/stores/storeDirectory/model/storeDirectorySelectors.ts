/*
 * Reads the shop's state from two slices: storeDirectory, which keeps lists of ids beside the
 * stores, and storeDirectorySlice, which keeps further lists, flags and statuses. Ids become
 * stores again in resolve, reached through selectList or selectCategoryStores. Selectors that
 * build arrays of stores or categories are memoized, since a new array on each call would make
 * useSelector render again. Others join several fields into one answer, as selectHomeStatus does
 * with the status and the missing fields.
 */
import { createSelector, lruMemoize } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { ConfigMap } from '@/core/config/configMap';
import { selectIsStandardUser } from '@/core/store/hooks';
import type { RequestStatus } from '@/core/store/requestStatus';
import type { RootState } from '@/core/store/rootReducer';
import { selectShopperId } from '@/core/store/shopperSelectors';
import type { HomeField } from './home/homeData';
import type { StoreDirectoryState } from './storeDirectoryReducer';
import type { CategoryStores, Store } from './types';

type Directory = StoreDirectoryState;

/**
 * The order is that of the ids. An id without a known store drops out, so ids [3, 8, 5] with only
 * 3 and 5 known give two stores, and the result can be shorter than the list.
 */
const resolve = (ids: number[], stores: Directory['shopStores']): Store[] =>
  ids.map((id) => stores[id]).filter(Boolean);

/** The list changes only when one of its own stores does. */
const selectList = (idsOf: (directory: Directory) => number[]) =>
  createSelector(
    [
      (state: RootState) => idsOf(state.storeDirectory),
      (state: RootState) => state.storeDirectory.shopStores,
    ],
    resolve,
    { memoize: lruMemoize, memoizeOptions: { resultEqualityCheck: shallowEqual } },
  );

/**
 * A new object whenever a store is learned or its heart changes, so a component that needs one
 * list renders less often with the selector of that list.
 */
export const selectShopStores = (state: RootState) => state.storeDirectory.shopStores;
/**
 * True after a failed first load as well.
 */
export const selectFirstDataRequestComplete = (state: RootState) =>
  state.storeDirectory.firstDataRequestComplete;
/**
 * 'done' also covers a load that brought only a part; selectHomeStatus tells it for a single list.
 */
export const selectInitialDataStatus = (state: RootState) => state.storeDirectory.initialDataStatus;
/** The last load failed, or one of its requests did. */
export const selectIsHomeDataIncomplete = ({
  storeDirectory: { initialDataStatus, missingHomeData },
}: RootState): boolean =>
  initialDataStatus === 'error' || (initialDataStatus === 'done' && missingHomeData.length > 0);
/** Of one list of the home data. */
export const selectHomeStatus = (
  { storeDirectory: { initialDataStatus, missingHomeData } }: RootState,
  field: HomeField,
): RequestStatus =>
  initialDataStatus === 'done' && missingHomeData.includes(field) ? 'error' : initialDataStatus;

/**
 * As in the other lists made by selectList, a change to some unrelated store runs resolve again,
 * because shopStores is an input. The new array then holds the same objects, shallowEqual accepts
 * it, and the former array is returned.
 */
export const selectStores = selectList((directory) => directory.stores);
export const selectStoresLoading = (state: RootState) => state.storeDirectory.storesLoading;
/**
 * Lowered again as soon as the next request starts, though the list may still be the old one.
 */
export const selectStoresFailed = (state: RootState) => state.storeDirectory.haveStoresFailed;
/**
 * The size of page that the last request asked for, against which a page is judged to be full.
 */
export const selectLimit = (state: RootState) => state.storeDirectory.limit;
export const selectOffset = (state: RootState) => state.storeDirectory.offset;
export const selectSearch = (state: RootState) => state.storeDirectory.search;
export const selectStoreType = (state: RootState) => state.storeDirectory.storeType;
/**
 * True before anything was asked for, too, so it doesn't show that a first page has come.
 */
export const selectCanLoadMoreStores = (state: RootState) => state.storeDirectory.canLoadMoreStores;

export const selectFeaturedStores = selectList((directory) => directory.featuredStores);
/**
 * Success and failure both lower these marks, so false doesn't say which of them it was.
 */
export const selectFeaturedStoresLoading = (state: RootState) => state.storeDirectory.featuredStoresLoading;
export const selectRecentOrdersStores = selectList((directory) => directory.recentOrdersStores);
export const selectRecentOrdersStoresLoading = (state: RootState) =>
  state.storeDirectory.recentOrdersStoresLoading;
export const selectInAppExclusiveStores = selectList((directory) => directory.inAppExclusiveStores);
export const selectInAppExclusiveStoresLoading = (state: RootState) =>
  state.storeDirectory.inAppExclusiveStoresLoading;
/**
 * Types are kept whole in the state, so there is nothing to resolve.
 */
export const selectStoreTypes = (state: RootState) => state.storeDirectory.storeTypes;
export const selectStoreTypesLoading = (state: RootState) => state.storeDirectory.storeTypesLoading;
/**
 * A store whose heart was taken away stays in here until removeUnfavoriteStoresFromFavoriteList is
 * dispatched; is_favorite on the store tells its present state.
 */
export const selectFavoriteStores = selectList((directory) => directory.favoriteStores);
export const selectRecommendedStores = selectList((directory) => directory.recommendedStores);
export const selectDealStores = selectList((directory) => directory.dealStores);
export const selectDealsOfTheWeekStores = selectList((directory) => directory.dealsOfTheWeekStores);
export const selectLongTermLendingStores = selectList((directory) => directory.longTermLendingStores);
/**
 * Only the stores, those with an ad among them; the title stays behind in the state.
 */
export const selectShopOurTopBrandsToDisplay = selectList(
  (directory) => directory.shopOurTopBrandsStores.stores,
);
export const selectPopularSearchesStoresToDisplay = selectList(
  (directory) => directory.popularSearchesStores,
);

/**
 * There is no check of the result here, unlike in selectList: a change to shopStores gives new
 * categories with new arrays. A category whose stores are all unknown stays, with an empty list.
 */
export const selectCategoryStores = createSelector(
  [(state: RootState) => state.storeDirectory.categoryStores, selectShopStores],
  (categories, stores): CategoryStores[] =>
    categories.map(({ Category, Stores }) => ({ Category, Stores: resolve(Stores, stores) })),
);

/**
 * Depends on categoryStores alone, so learned stores and changed hearts leave this array as it
 * was.
 */
export const selectCategories = createSelector(
  (state: RootState) => state.storeDirectory.categoryStores,
  (categories) => categories.map(({ Category }) => Category),
);

/** Without a single store there is no shop: it is still loading, or has failed. */
export const selectHasStores = ({ storeDirectory: lists }: RootState): boolean =>
  [lists.featuredStores, lists.dealStores, lists.recommendedStores, lists.categoryStores].some(
    ({ length }) => length > 0,
  );

export const selectAdminDashRemoteConfig = (state: RootState) =>
  state.storeDirectorySlice.adminDashRemoteConfig;
/**
 * Null doesn't tell waiting from failure; selectUnderwritingStatus does.
 */
export const selectUnderwriting = (state: RootState) => state.storeDirectory.underwriting;
/** The shopper has a card of a programme. */
export const selectIsOnboarded = (state: RootState) =>
  !!state.storeDirectory.underwriting?.program_statuses?.length;

/**
 * Null while a session is being fetched and also after a failure; selectLoadingSessionID tells the
 * two apart.
 */
export const selectAffiliateSession = (state: RootState) => state.storeDirectory.affiliateSession;
export const selectLoadingSessionID = (state: RootState) => state.storeDirectory.loadingSessionID;
/**
 * Null while the authorization runs. If it fails, this is the plain address of the store's
 * website.
 */
export const selectAuthorizedStoreUrl = (state: RootState) => state.storeDirectory.authorizedStoreUrl;
export const selectUserRateApp = (state: RootState) => state.storeDirectory.userRateApp;

/**
 * A status such as 'initial' or 'inProgress' in spite of the field's name, so testing it for truth
 * would be wrong.
 */
export const selectOnDemandStatus = (state: RootState) => state.storeDirectorySlice.isFetchingOnDemandFlag;
/**
 * Whether the flag for on-demand (single-use) cards has been answered, has failed, or isn't asked for this
 * shopper. The app requests it after the first load.
 */
export const selectIsOnDemandSettled = (state: RootState): boolean => {
  const status = selectOnDemandStatus(state);
  // These come from the configuration and not from the Redux state, so a change to them is noticed
  // only when the selector next runs.
  const { vorplaCardEnabled, vcOnDemandEnabled } = ConfigMap.getCurrent().toggles;
  const isAsked = vorplaCardEnabled && vcOnDemandEnabled && selectIsStandardUser(state);
  // 'initial' is settled only if no request is expected: a toggle is off, the user isn't a
  // standard one, or there is no shopper id. With both toggles on, a standard user and an id, it
  // is false, because the answer is still to come. After that only 'inProgress' counts as
  // unsettled, so a failure doesn't keep anyone waiting.
  return status === 'initial' ? !isAsked || !selectShopperId(state) : status !== 'inProgress';
};
export const selectAdminDashStatus = (state: RootState) =>
  state.storeDirectorySlice.adminDashRemoteConfigLoading;
/**
 * Null until a first answer or failure; 'error' can still turn into 'done'.
 */
export const selectUnderwritingStatus = (state: RootState) =>
  state.storeDirectory.fetchUnderwritingOnceStatus;

// Cohorts

export const selectAreCohortsKnown = (state: RootState) => state.storeDirectorySlice.fetchedUserCohortsOnce;
export const selectCohortsStatus = (state: RootState) => state.storeDirectorySlice.fetchingUserCohortsStatus;
export const selectCohortTags = (state: RootState) => state.storeDirectorySlice.userCohortTags;

// Stores outside the directory's lists

export const selectGiftCardStores = (state: RootState) => state.storeDirectorySlice.giftCardStores;
export const selectGiftCardStoresStatus = (state: RootState) =>
  state.storeDirectorySlice.giftCardStoresStatus;
/**
 * Whole stores and not ids, so they don't follow shopStores: the other slice has to change their
 * hearts itself.
 */
export const selectCashbackStores = (state: RootState) => state.storeDirectorySlice.cashbackStores;
export const selectLookedUpStore = (state: RootState) => state.storeDirectorySlice.merchantDataByUuid;
export const selectLookedUpStoreStatus = (state: RootState) => state.storeDirectorySlice.fetchingMerchantData;
export const selectIsRefusedByStore = (state: RootState) =>
  state.storeDirectorySlice.userNotEligibleForThisStore;
export const selectStoreOfLink = (state: RootState) => state.storeDirectorySlice.deeplinkStoreRedirect;
export const selectIsLinkToGiftCard = (state: RootState) =>
  state.storeDirectorySlice.deeplinkStoreRedirectIsGCFlow;
/**
 * Lives in storeDirectory, unlike the other fields about links, and is set by
 * updateMerchantNavigation.
 */
export const selectStoreNamedByLink = (state: RootState) => state.storeDirectory.merchantNavigation;

// The app around the shop

export const selectIsUpdateRequired = (state: RootState) => state.storeDirectorySlice.shouldForceUpdate;
export const selectLastUpdateCheck = (state: RootState) =>
  state.storeDirectorySlice.lastTimeForceUpdateChecked;
export const selectContentCards = (state: RootState) => state.storeDirectorySlice.contentCards;
/**
 * Only the presence of the link counts; its text isn't passed on.
 */
export const selectIsVisitRecorded = (state: RootState) => !!state.storeDirectorySlice.fullStoryLink;
export const selectIsChatReady = (state: RootState) => state.storeDirectorySlice.isZendeskInitilized;
export const selectFeedbackStatus = (state: RootState) => state.storeDirectorySlice.isFeedbackSubmitting;
export const selectIsBrowserLeft = (state: RootState) => state.storeDirectorySlice.navigateGoBackFromWebView;
export const selectIsMerchantPowerSeen = (state: RootState) =>
  state.storeDirectorySlice.merchantSpendingPowerSeen;
/**
 * The first alert alone; undefined if the list is absent or empty.
 */
export const selectTierAlert = (state: RootState) => state.storeDirectorySlice.subscriptionAlerts?.[0];
export const selectTierAlertStatus = (state: RootState) =>
  state.storeDirectorySlice.isLoadingSubscriptionAlert;
