/*
 * Sends the payment, then refreshes what it may have changed. A failed call ends the saga with a
 * reason in the failure action; a successful one reports success first, then asks anew for the
 * order and the totals. Shoppers who were late or had rescheduled payments also get their standing
 * reloaded, and an ad follows after a pause.
 */
import { call, delay, put, select, spawn } from 'typed-redux-saga';
import { onDemandFeatureEnabled } from '@/core/flags/featureFlags';
import type { RootState } from '@/core/store/rootReducer';
import { whileSignedIn } from '@/core/store/watchRequest';
import { isHttpClientError } from '@/core/utils/errors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getProfile } from '@/features/menu/profile/profileActions';
import { getUnderwriting } from '@/features/storeDirectory/storeDirectoryActions';
import * as actions from './orderActions';
import { getOrderTotalsRequest, showRoktAd } from './orderManagementSlice';
import { makeBundledPayment } from './ordersApi';

const AD_DELAY_MS = 1000;

/** The back end's own words, where it has some. */
function reasonOf(error: unknown): string {
  // A list or object in `detail`, or an error without a response, ends as 'unknown_error'; only a
  // non-empty string is passed on.
  const detail = isHttpClientError<{ detail?: unknown }>(error) ? error.response?.data?.detail : undefined;
  return typeof detail === 'string' && detail ? detail : 'unknown_error';
}

function* offerAfterwards() {
  yield* delay(AD_DELAY_MS);
  yield* put(showRoktAd());
}

/** Paying what was late may give the shopper back what they could spend. */
function* reloadStanding({ profileManagement: { profile }, storeDirectory, storeDirectorySlice }: RootState) {
  // Either flag is enough to go on. Without a profile both tests hold and nothing is reloaded.
  if (!profile?.is_delinquent && !profile?.has_active_rescheduled_payments) return;
  yield* put(getProfile());
  yield* put(actions.getMissedPaymentsRequest(0, 0));
  const isOnDemand = onDemandFeatureEnabled(storeDirectorySlice.userCohorts, storeDirectory.remoteConfig);
  if (profile.program_token && !isOnDemand) yield* put(getUnderwriting());
}

/** Pays the chosen instalments of one order now. */
export function* bundledPaymentSaga(payment: ReturnType<typeof actions.makeBundledPaymentRequest>) {
  const { order_id, user_id, installment_uuids, payment_method_token } = payment;
  try {
    yield* call(makeBundledPayment, order_id, user_id, installment_uuids, payment_method_token);
  } catch (error) {
    // Only the payment call sits in the `try`, so trouble in a later step is never reported as a
    // failed payment.
    yield* put(actions.makeBundledPaymentFailure(reasonOf(error)));
    return;
  }
  yield* put(actions.makeBundledPaymentSuccess());
  yield* put(actions.getOrderDetails(order_id));
  yield* put(getOrderTotalsRequest());
  GAEventCatalog.OrderMangement.PaymentSuccessfulOrderTab();
  yield* call(reloadStanding, yield* select((state: RootState) => state));
  // Spawned, so this saga ends without waiting out the delay.
  yield* spawn(whileSignedIn(offerAfterwards) as typeof offerAfterwards);
}
