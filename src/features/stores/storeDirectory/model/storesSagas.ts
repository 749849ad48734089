/*
 * Answers the directory's request actions: a saga calls the back end or the device's storage and
 * puts the outcome back as an action. Plain lists need no saga of their own, as `watchRequest` is
 * handed the sender with its success and failure actions, and `byMark` adds the shopper's mark to
 * such a sender. The longer sagas that call the back end catch and report their own errors and
 * choose what the failure carries. They share no variables and meet through the store: a saved
 * product click, for one, puts the request that another saga here answers.
 */
import { isAxiosError } from 'axios';
import { call, delay, put, race, select } from 'typed-redux-saga';
import { selectKeepsStoresLookedUp } from '@/core/flags/questions';
import { http } from '@/core/http/status';
import { getUserSelectedRateApp } from '@/core/storage/appStorage';
import { takeEveryRequest, takeLatestRequest, watchRequest } from '@/core/store/watchRequest';
import { reportUnexpected } from '@/core/utils/errors';
import { convertASCIICharacter } from '@/core/utils/general';
import { generateCodeVerifier, getCodeChallenge } from '@/core/utils/pkce';
import { selectIsBof } from '@/features/shopper/profile/model/profileSelectors';
import { selectHasZeroSpendingPower } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import { getRecentlyViewedProducts, postProductClick } from '@/features/stores/products/model/productsApi';
import * as actions from './storeDirectoryActions';
import * as api from './storeDirectoryApi';
import * as slice from './storeDirectorySlice';
import type { Store } from './types';
import { favoriteSagas } from './favoriteSagas';

function* getStores(request: actions.GetStoresRequest) {
  const isFraudOrBlockListed = yield* select(selectIsBof);
  // A missing offset becomes page 1, but an offset of 0 stays 0. Page and mode go out with the
  // found stores and with the empty list alike, so the reducers are told which list either belongs
  // to.
  const page = request.offset ?? 1;
  const mode = request.offersOnly ? 'only_offers' : undefined;
  try {
    // `fetchStores` takes these by position, and several neighbours are flags of the same kind, so
    // two of them swapped could pass the type check.
    const stores = yield* call(
      api.fetchStores,
      convertASCIICharacter(request.search ?? ''),
      request.code,
      request.limit,
      page,
      isFraudOrBlockListed,
      request.storeType,
      request.favoritesOnly,
      request.featuredOnly,
      request.offersOnly,
      request.premiumOnly,
      request.lumivoOnly,
      request.onlineIsVCSupported,
      request.cashbackOnly,
    );
    yield* put(actions.getStoresSuccess(stores, mode, page));
  } catch (error) {
    reportUnexpected(error);
    // A failed search shows nothing, rather than what the term before it found.
    yield* put(actions.getStoresSuccess([], mode, page));
    // Put after the empty list, so the failure is the last that the reducers hear of this search.
    yield* put(actions.getStoresFailure(error));
  }
}

/** Lists that differ for marked shoppers. */
const byMark = (send: (isFraudOrBlockListed: boolean) => Promise<Store[]>) =>
  function* () {
    // The inner `select` runs first, and anew for each request, so a changed mark counts from the
    // next load on. Nothing is caught here: an error goes up to whoever runs the saga.
    return yield* call(send, yield* select(selectIsBof));
  };

/**
 * Also runs after a saved click, through the request that `postProductClickSaga` puts. The failure
 * action carries no error; that goes to the report alone.
 */
function* getRecentlyViewedSaga() {
  const isFraudOrBlockListed = yield* select(selectIsBof);
  const hasNothingToSpend = yield* select(selectHasZeroSpendingPower);
  try {
    const page = yield* call(getRecentlyViewedProducts, isFraudOrBlockListed, hasNothingToSpend);
    yield* put(slice.getRecentlyViewedProductsSuccess(page));
  } catch (error) {
    reportUnexpected(error);
    yield* put(slice.getRecentlyViewedProductsFailure());
  }
}

function* postProductClickSaga({ payload }: ReturnType<typeof slice.postProductClickRequest>) {
  try {
    yield* call(postProductClick, payload);
  } catch (error) {
    reportUnexpected(error);
    yield* put(slice.postProductClickFailure());
    // Without this a failed click would be followed by the success action and a reload.
    return;
  }
  yield* put(slice.postProductClickSuccess());
  // Asked for once the post has come back, so that the new list can include the product just
  // clicked.
  yield* put(slice.getRecentlyViewedProductsRequest());
}

function* fetchAffiliateSessionSaga({ payload }: ReturnType<typeof actions.getAffiliateSessionRequest>) {
  try {
    const session = yield* call(api.fetchAffiliateSession, payload.merchantUUID, payload.affiliateCategory);
    // No session is a failure too, with an empty object in place of an error and no report, as
    // nothing was thrown.
    yield* put(
      session
        ? actions.getAffiliateSessionSuccess({ affiliate_link: session.affiliate_link, sid: session.sid })
        : actions.getAffiliateSessionFailure({}),
    );
  } catch (error) {
    reportUnexpected(error);
    yield* put(actions.getAffiliateSessionFailure(error));
  }
}

/** Nobody waits longer for a site only to be signed in there. */
const LONGEST_SIGN_IN_MS = 3000;

function* authorizeStoreNavigationSaga({
  payload: { storeWebsite },
}: ReturnType<typeof actions.authorizeStoreNavigationRequest>) {
  try {
    // The back end gets just the challenge here, while the verifier goes out with the code in the
    // success action. In PKCE a code is redeemed with the verifier that its challenge was made
    // from, so the two must come from the same run.
    const verifier = generateCodeVerifier();
    const challenge = yield* call(getCodeChallenge, verifier);
    // The first to finish wins, and the other key stays undefined. A code that would take 3500 ms
    // loses to the delay of 3000: `code` is undefined and the failure goes out without an error. A
    // request that fails sooner ends the race and lands in the catch below.
    const { code } = yield* race({
      code: call(api.postAuthorizationCodeRequest, challenge),
      isLate: delay(LONGEST_SIGN_IN_MS),
    });
    // Either way the website goes along, so the receiver still knows which site was meant.
    yield* put(
      code
        ? actions.authorizeStoreNavigationSuccess(storeWebsite, verifier, code)
        : actions.authorizeStoreNavigationFailure(storeWebsite, undefined),
    );
  } catch (error) {
    reportUnexpected(error);
    yield* put(actions.authorizeStoreNavigationFailure(storeWebsite, error));
  }
}

/**
 * An error without a response, such as a lost connection, compares undefined with the status and
 * gives false.
 */
const isNotFound = (error: unknown): boolean =>
  isAxiosError(error) && error.response?.status === http.StatusNotFound;

function* getStoreDataByMerchantUUIDSaga({
  payload,
}: ReturnType<typeof slice.getStoreDataByMerchantUUIDRequest>) {
  let store: Store;
  try {
    store = yield* call(api.getMerchant, payload.merchant_uuid);
  } catch (error) {
    reportUnexpected(error);
    // A 404 counts as a refusal just for callers that asked for the eligibility check. With the
    // flag set, 404 gives 'UserNotEligible' and 500 gives undefined; without it, 404 gives
    // undefined too.
    const isRefused = payload.checkUserEligibility && isNotFound(error);
    yield* put(slice.getStoreDataByMerchantUUIDFailure(isRefused ? 'UserNotEligible' : undefined));
    return;
  }
  // Known first: who waits for the look-up may open the store by its id.
  if (yield* select(selectKeepsStoresLookedUp)) yield* put(actions.getStoresSuccess([store]));
  yield* put(slice.getStoreDataByMerchantUUIDSuccess(store));
}

function* checkUserRateAppSaga() {
  const answer = yield* call(getUserSelectedRateApp);
  // The two named answers give false. Anything else gives true, a missing answer included.
  yield* put(actions.checkUserRateAppSuccess(answer !== 'stop' && answer !== 'rated'));
}

/**
 * Clicks go through `takeEveryRequest`, unlike the other single sagas listed here: each click has
 * to be posted, whereas for a list or a look-up the newest request is the one that matters.
 */
export const storesSagas = [
  takeLatestRequest(actions.GET_STORES_REQUEST, getStores),
  watchRequest(
    actions.getFeaturedStoresRequest,
    byMark(api.fetchFeaturedStoresV4),
    actions.getFeaturedStoresSuccess,
    actions.getFeaturedStoresFailure,
  ),
  watchRequest(
    actions.getRecentOrdersStoresRequest,
    byMark(api.fetchRecentOrdersStores),
    actions.getRecentOrdersSuccess,
    actions.getRecentOrdersFailure,
  ),
  watchRequest(
    actions.getInAppExclusiveStoresRequest,
    byMark(api.getInAppExclusiveStores),
    actions.getInAppExclusiveStoresSuccess,
    actions.getInAppExclusiveStoresFailure,
  ),
  watchRequest(
    actions.getDealStoreRequest,
    byMark(api.getDealStores),
    actions.getDealStoreSuccess,
    actions.getDealStoreFailure,
  ),
  watchRequest(
    slice.getGiftCardStoresRequest,
    byMark(api.getGiftCardStores),
    slice.getGiftCardStoresSuccess,
    slice.getGiftCardStoresFailure,
  ),
  watchRequest(
    actions.getStoreTypesRequest,
    api.getStoreTypes,
    actions.getStoreTypesSuccess,
    actions.getStoreTypesFailure,
  ),
  watchRequest(
    actions.getGiftCardMallCategoryStoresRequest,
    api.getCategoryStores,
    actions.getCategoryStoresSuccess,
    actions.getCategoryStoresFailure,
  ),
  takeLatestRequest(slice.getRecentlyViewedProductsRequest, getRecentlyViewedSaga),
  takeEveryRequest(slice.postProductClickRequest, postProductClickSaga),
  takeLatestRequest(actions.getAffiliateSessionRequest, fetchAffiliateSessionSaga),
  ...favoriteSagas,
  takeLatestRequest(actions.authorizeStoreNavigationRequest, authorizeStoreNavigationSaga),
  takeLatestRequest(slice.getStoreDataByMerchantUUIDRequest, getStoreDataByMerchantUUIDSaga),
  takeLatestRequest(actions.checkUserRateAppRequest, checkUserRateAppSaga),
];
