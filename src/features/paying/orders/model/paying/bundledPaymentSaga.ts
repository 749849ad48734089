/*
 * Pays several instalments of one order in a single request and tells the shopper how it ended.
 * The request goes through sendOnce, its result becomes one action for the store, and that action
 * decides whether a reload, a message and the follow-up of a payment come next.
 */
import { call, fork, put } from 'typed-redux-saga';
import { isConflict, sendOnce } from '@/core/http/sendOnce';
import { refusalOf } from '@/core/utils/errors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import * as actions from '../orderActions';
import { BundledPaymentError } from '../orderConstants';
import { makeBundledPayment } from '../ordersApi';
import { afterPayment } from './afterPayment';
import { arePaid } from './arePaid';
import { bundledFailureOf } from './outcome';
import { tellWhileAway, untilPageGoes } from './tellWhileAway';

/** The back end's own words, where it has some. */
function reasonOf(error: unknown): string {
  // An empty or non-text detail becomes "unknown_error", so the failure carries a reason in either
  // case.
  const { detail } = refusalOf(error).body;
  return typeof detail === 'string' && detail ? detail : 'unknown_error';
}

async function pay({ order_id, user_id, installment_uuids, payment_method_token }: actions.BundledPayment) {
  const sent = await sendOnce({
    send: () => makeBundledPayment(order_id, user_id, installment_uuids, payment_method_token),
    lookUp: () => arePaid(order_id, installment_uuids),
  });
  const fail = actions.makeBundledPaymentFailure;
  switch (sent.kind) {
    case 'done':
      // A result with "found" comes from the look-up. It travels as an error, but bundledFailureOf
      // turns it into no failure, so the saga goes on as after a success.
      return 'found' in sent ? fail(BundledPaymentError.AlreadyPaid) : actions.makeBundledPaymentSuccess();
    case 'refused':
      return fail(isConflict(sent.error) ? BundledPaymentError.Changed : reasonOf(sent.error));
    case 'unconfirmed':
      return fail(BundledPaymentError.Unconfirmed);
  }
}

/** Pays the chosen instalments of one order now. */
export function* bundledPaymentSaga(payment: ReturnType<typeof actions.makeBundledPaymentRequest>) {
  const { order_id } = payment;
  // Forked before the request, so that leaving the page while the payment runs is noticed.
  const page = yield* fork(untilPageGoes);
  const outcome = yield* call(pay, payment);
  yield* put(outcome);
  const failure = 'error' in outcome ? bundledFailureOf(outcome.error) : undefined;
  if (!failure && page.isRunning()) yield* put(actions.reloadOrder(order_id));
  yield* call(tellWhileAway, page, order_id, failure);
  if (failure) return;
  GAEventCatalog.OrderMangement.PaymentSuccessfulOrderTab();
  yield* call(afterPayment);
}
