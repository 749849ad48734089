/*
 * Runs the requests that make a shopper a member: the join in the app, the checkout on the web and
 * the waitlist. A join goes through `joinOnce`, its outcome is put in the store, and an alert
 * tells it only if the page has gone. After a join that went through, the cohorts are asked for
 * again, as they decide which plan pages the shopper is sent to. `waitForCompletionSaga` then asks
 * whether the back end has finished, and reloads once more whatever the answer.
 */
import { call, cancel, delay, fork, put, select, take } from 'typed-redux-saga';
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import type { RootState } from '@/core/store/rootReducer';
import { inBackground } from '@/core/store/watchRequest';
import { AlertHelper } from '@/core/utils/alertHelper';
import { refusalOf, reportUnexpected } from '@/core/utils/errors';
import { generateCodeVerifier, getClientTokenUrl, getCodeChallenge } from '@/core/utils/pkce';
import { reloadShop } from '@/features/stores/storeDirectory/model/home/reloadShop';
import { postAuthorizationCodeRequest } from '@/features/stores/storeDirectory/model/storeDirectoryApi';
import * as directory from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import * as api from './subscriptionApi';
import type { SubscriptionCheckoutError } from './types';
import * as plans from './vorplaPremiumSlice';
import { joinOnce } from './joinOnce';

const RELOAD_AFTER_MS = 300;
const ASK_AGAIN_AFTER_MS = 500;

/** The back end's own words are for the shopper only when the card or the back end itself has failed. */
function joinErrorOf(error: unknown, isOpen = false): SubscriptionCheckoutError {
  // A 402 with a `detail` gets the payment heading and that text. A 500 gets the general heading
  // and its `detail`. A 400 gets the general heading and the app's own text, even if it brings a
  // `detail`.
  const { status, body } = refusalOf(error);
  const isCardRefused = status === http.StatusPaymentRequired;
  const hasWords = isCardRefused || status === http.StatusInternalServerError;
  const detail = hasWords && typeof body.detail === 'string' && body.detail;
  return {
    heading: i18n.t(
      isCardRefused ? 'lumivoOnboardingModalV2.paymentFailedError' : 'lumivoOnboardingModalV2.error',
    ),
    errorDescription: detail || i18n.t(isOpen ? 'joinPlan.unconfirmed' : 'unknownErrorOccured'),
    errorStatus: status,
  };
}

/** Every tab is to see the new member. */
export function* reloadForMember() {
  yield* reloadShop({
    *decide() {
      // The pause comes before both requests, so neither the cohorts nor their tags are read
      // sooner than 300 ms after `decide` begins.
      yield* delay(RELOAD_AFTER_MS);
      yield* put(directory.getCohortGroupsRequest());
      yield* put(directory.getCohortGroupTagsRequest());
    },
  });
}

function* untilPageGoes() {
  yield* take(plans.resetJoinState.type);
}

/** Where the shopper has left the page meanwhile, it can't say any more how the join ended. */
export function* joinPlanSaga(request: ReturnType<typeof plans.createSubscriptionCheckoutRequest>) {
  // This fork ends by itself when `resetJoinState` arrives, so "still running" means that the page
  // is still there.
  const page = yield* fork(untilPageGoes);
  const error = yield* call(joinPlan, request);
  // An attached fork keeps its parent from finishing. Without the cancel, this saga would hang
  // until some later page reset the state.
  if (page.isRunning()) yield* cancel(page);
  else if (error) AlertHelper.show('error', error.heading, error.errorDescription);
  else AlertHelper.show('success', i18n.t('joinPlan.started'), i18n.t('joinPlan.startedText'));
}

function* joinPlan({ payload }: ReturnType<typeof plans.createSubscriptionCheckoutRequest>) {
  const { userId, planId, productId } = payload;
  // Read before sending: if the last try for this same product was left unconfirmed, `joinOnce`
  // first looks whether it counted, so the shopper doesn't join twice.
  const wasOpen = yield* select(
    (state: RootState) => state.vorplaPremiumSlice.unconfirmedProductId === productId,
  );
  const join = () => api.createSubscriptionCheckoutV2({ user_id: userId, planId, productId });
  const sent = yield* call(joinOnce, productId, wasOpen, join);
  if (sent.kind !== 'done') {
    const isOpen = sent.kind === 'unconfirmed';
    // Remembers the product for the next try, which finds it as `wasOpen`.
    if (isOpen) yield* put(plans.setUnconfirmedJoin(productId));
    // The "unconfirmed" text is used only when `isMissing` isn't set; otherwise the shopper reads
    // the general one.
    const error = joinErrorOf(sent.error, isOpen && !sent.isMissing);
    yield* put(plans.createSubscriptionCheckoutFailure(error));
    return error;
  }
  yield* put(plans.createSubscriptionCheckoutSuccess());
  yield* put(plans.waitForSubscriptionCompletionRequest());
  yield* inBackground(reloadForMember);
  return undefined;
}

export function* waitForCompletionSaga() {
  // Stays false if either request throws, so an error ends as a failure. A "not ready" is asked
  // once more after 500 ms, but an error isn't.
  let isReady = false;
  try {
    isReady = yield* call(api.getWaitForSubscriptionCompletion);
    if (!isReady) {
      yield* delay(ASK_AGAIN_AFTER_MS);
      isReady = yield* call(api.getWaitForSubscriptionCompletion);
    }
  } catch (error) {
    reportUnexpected(error);
  }
  yield* put(
    isReady ? plans.waitForSubscriptionCompletionSuccess() : plans.waitForSubscriptionCompletionFailure(),
  );
  // A slow back end has made the shopper a member only now, after the join's own reload.
  yield* put(directory.getCohortGroupsRequest());
  // Runs after a failure too, so that a membership that came through anyway still shows.
  yield* put(plans.getUserSubscriptionsRequest());
}

/** Without a code for the hand-over the page still opens, and asks the shopper to sign in. */
async function signedInAddress(redirectUrl: string): Promise<string> {
  // The verifier and the challenge are a pair. The challenge goes out with the request for the
  // code, and the same verifier must go into the address, or the code can't be redeemed.
  const verifier = generateCodeVerifier();
  const challenge = await getCodeChallenge(verifier);
  try {
    const authorizationCode = await postAuthorizationCodeRequest(challenge);
    return getClientTokenUrl({ authorizationCode, verifier, redirectUrl, isWebView: false });
  } catch (error) {
    reportUnexpected(error);
    return redirectUrl;
  }
}

export function* webCheckoutSaga({ payload }: ReturnType<typeof plans.createPremiumCheckoutRequest>) {
  yield* put(plans.createPremiumCheckoutRequestStarted());
  try {
    // The inner call runs first: the checkout's address is made, then wrapped for signing in.
    const checkoutUrl = yield* call(signedInAddress, yield* call(api.createSubscriptionCheckout, payload));
    yield* put(plans.createPremiumCheckoutSuccess({ checkoutUrl }));
  } catch (error) {
    reportUnexpected(error);
    yield* put(plans.createPremiumCheckoutFailure());
  }
}

export function* joinWaitlistSaga({ payload }: ReturnType<typeof plans.joinSubscriptionWaitlistRequest>) {
  try {
    yield* call(api.joinSubscriptionWaitlist, payload);
  } catch (error) {
    reportUnexpected(error);
    yield* put(plans.joinSubscriptionWaitlistFailure());
    return;
  }
  yield* put(plans.joinSubscriptionWaitlistSuccess());
  // Reached only when joining worked. The new cohorts let the app tell that the shopper is on the
  // list.
  yield* put(directory.getCohortGroupsRequest());
}
