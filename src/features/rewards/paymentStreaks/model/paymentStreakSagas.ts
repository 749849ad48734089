/*
 * Ties each request action to its call and to the actions that carry the outcome. A watchRequest
 * takes the action to wait for, the call, what to dispatch on success and what on failure. The two
 * activity lists add a fifth argument that ends their requests on clearActivity. The summary is
 * also copied to storage on its way to the store, and the last two watchers serve the slice of
 * another feature.
 */
import { captureException } from '@/platform/crashReporting';
import { setStoredPaymentStreaksSummary } from '@/core/storage/appStorage';
import { takeUntilReset, watchRequest, type Watcher } from '@/core/store/watchRequest';
import {
  getSubscriptionAlertId,
  postSubscriptionAlertSeen,
} from '@/features/stores/storeDirectory/model/storeDirectoryApi';
import {
  getSubscriptionAlertRequest,
  getSubscriptionAlertSuccess,
  getSubscriptionAlertFailure,
  postSubscriptionAlertSeenRequest,
  postSubscriptionAlertSeenSuccess,
  postSubscriptionAlertSeenFailure,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import * as api from './paymentStreakApi';
import * as slice from './paymentStreakSlice';
import type { PaymentStreakSummary } from './types';

/** So that the next start can show the count before its answer comes. */
function remember({ user_details, current_tier, tier_expiration }: PaymentStreakSummary): void {
  // A summary without one of these parts isn't stored, so an earlier complete copy stays. Only the
  // objects are checked: current_points may still be undefined, and JSON.stringify then leaves it
  // out.
  if (!user_details || !current_tier || !tier_expiration) return;
  // The rest of user_details and the whole tier_list stay out of the copy.
  const copy = {
    user_details: { current_points: user_details.current_points },
    current_tier,
    tier_expiration,
  };
  // Not awaited, so the store gets the summary without waiting for the write. The catch reports a
  // failed write, which would otherwise be an unhandled rejection.
  setStoredPaymentStreaksSummary(JSON.stringify(copy)).catch(captureException);
}

/** Nobody sees the lists any more: a late answer would be doubled by the next visit's. */
const takeWhileShown = takeUntilReset(slice.clearActivity);

/**
 * The arrows without parameters keep whatever the watcher passes out of the action, because a
 * creator from createSlice puts its first argument into the payload even if the reducer reads
 * none. The success creators that are passed bare do need the answer there.
 */
export const paymentStreakSagas: Watcher[] = [
  watchRequest(
    slice.getPaymentStreakSummaryRequest,
    api.getPaymentStreakSummary,
    (summary) => {
      // Done here and not in the reducer, which has to stay free of side effects.
      remember(summary);
      return slice.getPaymentStreakSummarySuccess(summary);
    },
    () => slice.getPaymentStreakSummaryFailure(),
  ),
  watchRequest(
    slice.getPaymentStreakPendingsRequest,
    api.getPaymentStreakPendings,
    slice.getPaymentStreakPendingsSuccess,
    () => slice.getPaymentStreakPendingsFailure(),
  ),
  watchRequest(
    slice.getPaymentStreakLoginRequest,
    api.paymentStreakLogin,
    () => slice.getPaymentStreakLoginSuccess(),
    () => slice.getPaymentStreakLoginFailure(),
  ),
  watchRequest(
    slice.getPaymentStreakPendingActivityRequest,
    api.getPaymentStreakPendingActivity,
    slice.getPaymentStreakPendingActivitySuccess,
    () => slice.getPaymentStreakPendingActivityFailure(),
    takeWhileShown,
  ),
  watchRequest(
    slice.getPaymentStreakCompletedActivityRequest,
    ({ limit, cursor }) => api.getPaymentStreakCompletedActivity(limit, cursor),
    slice.getPaymentStreakCompletedActivitySuccess,
    () => slice.getPaymentStreakCompletedActivityFailure(),
    takeWhileShown,
  ),
  // The tier has changed, and the shopper hasn't been told yet.
  watchRequest(getSubscriptionAlertRequest, getSubscriptionAlertId, getSubscriptionAlertSuccess, () =>
    getSubscriptionAlertFailure(),
  ),
  watchRequest(
    postSubscriptionAlertSeenRequest,
    postSubscriptionAlertSeen,
    () => postSubscriptionAlertSeenSuccess(),
    () => postSubscriptionAlertSeenFailure(),
  ),
];
