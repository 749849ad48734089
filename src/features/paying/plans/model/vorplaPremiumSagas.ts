/*
 * Ties each request action of the plans' slice to the work that answers it. Plain loads are
 * described in place by `watchRequest`: the request, the API call, and the actions for success and
 * failure. Joins, cancellations and other changes have sagas of their own. The results return to
 * the slice as actions, so screens only dispatch requests and read state.
 */
import { put } from 'typed-redux-saga';
import { askAgainLater } from '@/core/store/lateLooks';
import { takeLatestRequest, takeOneRequest, type Watcher, watchRequest } from '@/core/store/watchRequest';
import { joinPlanSaga, joinWaitlistSaga, waitForCompletionSaga, webCheckoutSaga } from './joinSagas';
import {
  cancelSubscriptionSaga,
  claimRenewOfferSaga,
  reactivatePlanSaga,
  updatePerkSaga,
} from './membershipSagas';
import * as api from './subscriptionApi';
import * as plans from './vorplaPremiumSlice';

/**
 * A new request action in the slice does nothing beyond its reducer until it has an entry here.
 * The failure creators are wrapped in functions without parameters because those actions carry no
 * payload.
 */
export const vorplaPremiumSagas: Watcher[] = [
  watchRequest(plans.getPremiumPlansRequest, api.getSubscriptionProducts, plans.getPremiumPlansSuccess, () =>
    plans.getPremiumPlansFailure(),
  ),
  takeOneRequest(plans.createPremiumCheckoutRequest, webCheckoutSaga),
  takeOneRequest(plans.cancelSubscriptionRequest, cancelSubscriptionSaga),
  watchRequest(
    plans.getUserSubscriptionsRequest,
    () => api.getUserSubscriptions('me'),
    plans.getUserSubscriptionSuccess,
    () => plans.getUserSubscriptionFailure(),
  ),
  takeLatestRequest(plans.subscriptionChangeUnconfirmed, () =>
    askAgainLater(function* () {
      // Reloads through the ordinary request, so the watcher above fetches the list and the slice
      // replaces what the unconfirmed change may have made stale.
      yield* put(plans.getUserSubscriptionsRequest());
    }),
  ),
  takeOneRequest(plans.reactivatePlanRequest, reactivatePlanSaga),
  watchRequest(
    plans.getCancelSubscriptionReasonRequest,
    ({ productId }) => api.getCancelSubscriptionReason({ productID: productId }),
    plans.getCancelSubscriptionReasonSuccess,
    () => plans.getCancelSubscriptionReasonFailure(),
  ),
  takeLatestRequest(plans.waitForSubscriptionCompletionRequest, waitForCompletionSaga),
  takeOneRequest(plans.createSubscriptionCheckoutRequest, joinPlanSaga),
  takeOneRequest(plans.joinSubscriptionWaitlistRequest, joinWaitlistSaga),
  watchRequest(
    plans.getSubscriptionRenewOfferRequest,
    ({ userId }) => api.getSubscriptionRenewOffer(userId),
    plans.getSubscriptionRenewOfferSuccess,
    () => plans.getSubscriptionRenewOfferFailure(),
  ),
  takeOneRequest(plans.claimSubscriptionRenewOfferRequest, claimRenewOfferSaga),
  watchRequest(
    plans.getPerksRequest,
    ({ userId, type }) => api.getPerks(userId, type),
    plans.getPerksSuccess,
    () => plans.getPerksFailure(),
  ),
  takeOneRequest(plans.updatePerkRequest, updatePerkSaga),
  watchRequest(
    plans.getAvibraJoinBenefitsURLRequest,
    ({ userId }) => api.getAvibraJoinBenefitsURL(userId),
    plans.getAvibraJoinBenefitsURLSuccess,
    () => plans.getAvibraJoinBenefitsURLFailure(),
  ),
];
