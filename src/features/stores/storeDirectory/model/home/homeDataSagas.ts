/*
 * Loads the shop's home data when it is requested and turns the answers into the actions that fill
 * the state. The saga at the end hands each request to loadShop, which picks the lists, has them
 * loaded in one step or two, and stores which fields are still missing; a retry reads that report
 * to choose its lists. Both ways of loading begin with loadFirst, which shows the urgent fields
 * before any list. All answers reach the state through showHomeData. An error of the load itself
 * ends in the failure action, while errors of the side jobs run by attempt are only captured.
 */
import { call, fork, put, select, take } from 'typed-redux-saga';
import type { UnknownAction } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import { ConfigMap } from '@/core/config/configMap';
import { currentLocale } from '@/core/i18n/i18n';
import { getGuestShopperUUID } from '@/core/storage/appStorage';
import type { RootState } from '@/core/store/rootReducer';
import { takeLatestRequest } from '@/core/store/watchRequest';
import { FIRST_CONTENT_PAINTED, selectIsFirstContentPainted } from '@/core/store/splashReducer';
import { receiveProfile } from '@/features/shopper/profile/model/profileActions';
import { getPaymentMethodsRequest } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { isAddingPaymentMethod } from '@/features/shopper/paymentMethods/model/paymentMethodManagementSlice';
import { getVorplaUpStatusSuccess } from '@/features/shopper/creditBuilding/model/vorplaUpActions';
import { startContentCards } from '@/features/shopper/contentCards/model/contentCards';
import { getCMSContent } from '../cms/cmsContentActions';
import { askForHomeData, gather, loadHomeData, type HomeData, type HomeField } from './homeData';
import { initializeAnalytics } from './initializeAnalytics';
import * as actions from '../storeDirectoryActions';
import { loadNonEUAdditionalFeaturesData } from '../storeDirectoryApi';
import * as slice from '../storeDirectorySlice';

type Shopper = { isGuestUser: boolean; isSimpleSignupUser: boolean };

const isFullUser = ({ isGuestUser, isSimpleSignupUser }: Shopper): boolean =>
  !isGuestUser && !isSimpleSignupUser;

/** What fills the state from one field of the home data. */
const outcomes: { [Field in keyof HomeData]-?: (value: NonNullable<HomeData[Field]>) => UnknownAction[] } = {
  featuredStores: (stores) => [actions.getFeaturedStoresSuccess(stores)],
  recentOrdersStores: (stores) => [actions.getRecentOrdersSuccess(stores)],
  inAppExclusiveStores: (stores) => [actions.getInAppExclusiveStoresSuccess(stores)],
  // Gift-card screens look stores up by name among all that are known.
  giftCardStores: (stores) => [slice.getGiftCardStoresSuccess(stores), actions.getStoresSuccess(stores)],
  // One answer may need several actions; showHomeData puts them in the order of this array.
  cashbackStores: (stores) => [slice.getCashbackStoresSuccess(stores), actions.getStoresSuccess(stores)],
  storeTypes: (types) => [actions.getStoreTypesSuccess(types)],
  categoryStores: (categories) => [actions.getCategoryStoresSuccess(categories)],
  favoriteStores: (stores) => [actions.getFavoriteStoreSuccess(stores)],
  shopOurTopBrandsStores: (brands) => [actions.getShopOurBrandsStoreSuccess(brands)],
  popularSearchesStores: (stores) => [actions.getPopularSearchesStoresSuccess(stores)],
  recommendedStores: (stores) => [actions.getRecommendedStoreSuccess(stores)],
  dealStores: (stores) => [actions.getDealStoreSuccess(stores)],
  dealsofTheWeekStores: (stores) => [actions.getDealsofTheWeekStoresSuccess(stores)],
  longTermLendingStores: (stores) => [actions.getLongTermLendingStoresSuccess(stores)],
  remoteConfigs: (flags) => [actions.getRemoteConfigSuccess(flags)],
  profile: (profile) => [receiveProfile(profile)],
  cohortGroups: (cohorts) => [slice.getCohortGroupsSuccess(cohorts)],
  cohortGroupTags: (tags) => [slice.getCohortGroupTagsSuccess(tags)],
  adminDashRemoteConfig: (config) => [slice.adminDashRemoteConfigSuccess(config)],
};

/** Fields that others wait for: without an answer they have to hear of the failure. */
const failures: { [Field in keyof HomeData]?: () => UnknownAction } = {
  remoteConfigs: () => actions.getRemoteConfigFailure(undefined),
  cohortGroups: () => slice.getCohortGroupsFailure(),
  cohortGroupTags: () => slice.getCohortGroupTagsFailure(),
  adminDashRemoteConfig: () => slice.adminDashRemoteConfigFailure(),
};

/** A simple account has a profile, but none of the groups that a full one belongs to. */
function isShown(field: keyof HomeData, shopper: Shopper): boolean {
  if (field === 'profile') return !shopper.isGuestUser;
  // For a simple account both cohort fields are skipped: neither success nor failure is put for
  // them, and loadShop doesn't count them as missing.
  return !['cohortGroups', 'cohortGroupTags'].includes(field) || isFullUser(shopper);
}

/** The tab bar and the lock of an account in collections go by these: no list of stores may hold them up. */
const urgentFields: (keyof HomeData)[] = ['remoteConfigs', 'profile'];
/**
 * Taken from the keys of outcomes, whose type demands an entry for every field of the home data. A
 * new request therefore joins these lists as soon as it compiles, unless it is named as urgent.
 */
const otherFields = (Object.keys(outcomes) as (keyof HomeData)[]).filter(
  (field) => !urgentFields.includes(field),
);

/**
 * Puts the actions field by field, in the order given. A field without an answer and without an
 * entry in failures passes silently, so the state keeps what it had.
 */
function* showHomeData(home: HomeData, fields: (keyof HomeData)[], shopper: Shopper) {
  for (const field of fields) {
    if (!isShown(field, shopper)) continue;
    const value = home[field];
    // The compiler can't pair a field with the type of its value inside the loop. The cast holds
    // because value and outcome are read with the same key.
    const outcome = outcomes[field] as (value: unknown) => UnknownAction[];
    // Only undefined means that no answer came. An empty list is an answer and replaces the old
    // one: dealStores with [] puts its success action, dealStores without an answer puts nothing,
    // remoteConfigs without an answer puts its failure.
    const results = value === undefined ? [failures[field]?.()] : outcome(value);
    for (const action of results) if (action) yield* put(action);
  }
}

/** What comes beside the lists. None of it may keep the shop from opening. */
function* attempt(step: () => Generator) {
  // The step runs inside this saga, not as a task of its own, so that its error arrives here.
  try {
    yield* step();
  } catch (error) {
    captureException(error);
  }
}

function* loadCreditBuilding() {
  const { vorplaUpStatus } = yield* call(loadNonEUAdditionalFeaturesData);
  yield* put(getVorplaUpStatusSuccess(vorplaUpStatus));
}

function* identify(home: HomeData, { isGuestUser }: Shopper) {
  // Guests are never asked for a profile, so the stored id is read for them alone. A signed-in
  // shopper whose profile didn't come has neither id, and nothing is identified.
  const guestId = isGuestUser ? yield* call(getGuestShopperUUID) : null;
  const id = home.profile?.id ?? guestId;
  if (!id) return;
  yield* call(initializeAnalytics, id);
  if (ConfigMap.getCurrent().toggles.notificationSettingsEnabled) yield* call(startContentCards, id);
}

function* loadExtras(shopper: Shopper) {
  if (!isFullUser(shopper)) return;
  yield* put(getCMSContent('shop-view', currentLocale()));
  // An uncaught error in a fork aborts the saga that forked it, and so the whole load. That is why
  // this runs within attempt.
  yield* fork(attempt, loadCreditBuilding);
}

/** Marked shoppers get other lists, and only the profile tells who is marked. */
const isMarked = (home: HomeData, shopper: Shopper) => isFullUser(shopper) && !!home.profile?.is_bof;

function* loadFirst(lists: HomeField[], shopper: Shopper) {
  // Asked as for an unmarked shopper, because the profile that tells otherwise is only now on its
  // way.
  const pending = askForHomeData(false, shopper.isGuestUser, [...urgentFields, ...lists]);
  yield* showHomeData(yield* call(gather, pending, urgentFields), urgentFields, shopper);
  // Waits for the same promises again, which sends nothing twice; the urgent ones have already
  // settled.
  const answers = yield* call(gather, pending);
  const { profile, remoteConfigs } = answers;
  // For a marked shopper the first answers to the lists are dropped and the lists are asked for
  // again with the flag set. Profile and settings are carried over, since the second round doesn't
  // ask for them. A list that fails in that round counts as missing; the dropped answer doesn't
  // stand in for it.
  const home = isMarked(answers, shopper)
    ? { profile, remoteConfigs, ...(yield* call(loadHomeData, true, false, lists)) }
    : answers;
  yield* showHomeData(home, lists, shopper);
  return home;
}

/**
 * The extras are forked first, so that they run beside the lists instead of after them.
 */
function* loadAtOnce(lists: HomeField[], shopper: Shopper) {
  yield* fork(loadExtras, shopper);
  return yield* loadFirst(lists, shopper);
}

function* loadInTwoSteps(firstLists: HomeField[], shopper: Shopper) {
  const first = yield* loadFirst(firstLists, shopper);
  // The first content may have been painted while the first step was loading. Taking the action
  // without this check would then wait for one that has already passed.
  if (!(yield* select(selectIsFirstContentPainted))) yield* take(FIRST_CONTENT_PAINTED);
  yield* fork(loadExtras, shopper);
  // With what the first step didn't bring: the load is about to count as done, and nobody would ask for it again.
  const lists = [...urgentFields, ...otherFields].filter((field) => first[field] === undefined);
  // The first step's profile is used here, so a shopper known as marked gets the right lists in
  // one round.
  const rest = yield* call(loadHomeData, isMarked(first, shopper), shopper.isGuestUser, lists);
  yield* showHomeData(rest, lists, shopper);
  // The second step asked only for what the first lacked, so nothing that came earlier is
  // overwritten.
  return { ...first, ...rest };
}

/** Without the profile all lists may have been the wrong ones. */
function* listsToRetry() {
  // Examples: ['dealStores'] asks for that list alone, ['profile', 'dealStores'] for all lists,
  // and an empty report also for all. With ['remoteConfigs'] no list is due, but loadFirst asks
  // for the urgent fields anyway.
  const missing = yield* select((state: RootState) => state.storeDirectory.missingHomeData);
  const isAllDue = !missing.length || missing.includes('profile');
  return isAllDue ? otherFields : otherFields.filter((field) => missing.includes(field));
}

function* loadShop(shopper: Shopper, { firstLists, isRetry }: Pick<LoadRequest, 'firstLists' | 'isRetry'>) {
  const lists = isRetry ? yield* listsToRetry() : otherFields;
  const home = yield* firstLists ? loadInTwoSteps(firstLists, shopper) : loadAtOnce(lists, shopper);
  // Failed fields are left out of the result, so an object without keys means that every request
  // failed. Throwing leads to the failure action instead of a success with everything missing.
  if (!Object.keys(home).length) throw new Error('No request for the home data was answered');

  if (isFullUser(shopper)) yield* put(getPaymentMethodsRequest());
  // What this shopper isn't shown can't be missing: a guest without a profile is complete.
  const missing = [...urgentFields, ...lists].filter(
    (field) => isShown(field, shopper) && home[field] === undefined,
  );
  yield* put(actions.loadInitialDataRequestSuccess(missing));
  // Comes after the success action and within attempt, so trouble with analytics can't turn a
  // finished load into a failed one.
  yield* attempt(() => identify(home, shopper));
}

type LoadRequest = ReturnType<typeof actions.loadInitialDataRequest> & {
  firstLists?: HomeField[];
  isRetry?: boolean;
};

/**
 * What is left of the action after the named fields serves as the shopper; the action's type comes
 * along, but only the two account flags are read.
 */
function* loadInitialDataRequestSaga({
  checkIsAddingPaymentMethodDuration,
  firstLists,
  isRetry,
  ...shopper
}: LoadRequest) {
  // Cancelling a saga skips the catch and goes straight to the finally block, so a load that was
  // replaced reports 'done'.
  let outcome: 'done' | 'error' = 'done';
  try {
    yield* loadShop(shopper, { firstLists, isRetry });
  } catch (error) {
    outcome = 'error';
    captureException(error);
    yield* put(actions.loadInitialDataRequestFailure());
  } finally {
    // Also when a newer load took over: the screen that waits for the payment method must not wait for ever.
    if (checkIsAddingPaymentMethodDuration) yield* put(isAddingPaymentMethod(outcome));
  }
}

export const homeDataSagas = [
  takeLatestRequest(actions.LOAD_INITIAL_DATA_REQUEST, loadInitialDataRequestSaga),
];
