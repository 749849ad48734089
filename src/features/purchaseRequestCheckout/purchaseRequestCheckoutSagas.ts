/*
 * Reloads the member's data after a plan was joined in the checkout. A join made on the page also
 * requests the premium plans.
 */
import { put } from 'typed-redux-saga';
import { takeLatestRequest } from '@/core/store/watchRequest';
import { reloadForMember } from '@/features/vorplaPremium/joining/joinSagas';
import { getPremiumPlansRequest } from '@/features/vorplaPremium/vorplaPremiumSlice';
import { markPlanAsJoined, planJoinedOnPage } from './checkoutActions';

/**
 * `put` only sends the plans request; the member's reload starts without waiting for the plans to
 * arrive.
 */
function* reloadWithPlans() {
  yield* put(getPremiumPlansRequest());
  yield* reloadForMember();
}

export const purchaseRequestCheckoutSagas = [
  takeLatestRequest(markPlanAsJoined, reloadForMember),
  takeLatestRequest(planJoinedOnPage, reloadWithPlans),
];
