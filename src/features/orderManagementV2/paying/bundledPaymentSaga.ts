/*
 * Pays chosen instalments of one order and turns whatever happens into one outcome action. `pay`
 * sends the request and catches its errors; an unclear error is checked against the order through
 * `arePaid` before it is named. `bundledPaymentSaga` puts that outcome, then reloads the order,
 * informs the shopper and runs the follow-up of a success.
 */
import { call, fork, put } from 'typed-redux-saga';
import { isHttpClientError } from '@/core/utils/errors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import * as actions from '../orderActions';
import { BundledPaymentError } from '../orderConstants';
import { makeBundledPayment } from '../ordersApi';
import { afterPayment } from './afterPayment';
import { arePaid } from './arePaid';
import { bundledFailureOf } from './outcome';
import { tellWhileAway, untilPageGoes } from './tellWhileAway';

type Refusal = { detail?: unknown };

/** The back end's own words, where it has some. */
function reasonOf(error: unknown): string {
  const detail = isHttpClientError<Refusal>(error) ? error.response?.data?.detail : undefined;
  // An empty or non-string `detail` counts as no reason.
  return typeof detail === 'string' && detail ? detail : 'unknown_error';
}

/** "lost": money may have been taken. "conflict": something is paid already, perhaps by this payment. */
function kindOf(error: unknown): 'refused' | 'conflict' | 'lost' {
  const status = isHttpClientError(error) ? error.response?.status : undefined;
  // No status means no answer arrived, so it is treated like a 500: the payment may have gone
  // through.
  if (!status || status >= 500) return 'lost';
  return status === 409 ? 'conflict' : 'refused';
}

type Outcome = ReturnType<
  typeof actions.makeBundledPaymentSuccess | typeof actions.makeBundledPaymentFailure
>;

function* pay(payment: ReturnType<typeof actions.makeBundledPaymentRequest>) {
  const { order_id, user_id, installment_uuids, payment_method_token } = payment;
  const fail = (reason: string): Outcome => actions.makeBundledPaymentFailure(reason);
  try {
    yield* call(makeBundledPayment, order_id, user_id, installment_uuids, payment_method_token);
    return actions.makeBundledPaymentSuccess() as Outcome;
  } catch (error) {
    const kind = kindOf(error);
    if (kind === 'refused') return fail(reasonOf(error));
    const isPaid = yield* call(arePaid, order_id, installment_uuids);
    if (isPaid) return fail(BundledPaymentError.AlreadyPaid);
    // After a lost answer, even "not paid" stays unconfirmed, as the payment may still come
    // through. Only a 409 with a clear "not paid" becomes `Changed`.
    const isUnknown = kind === 'lost' || isPaid === undefined;
    return fail(isUnknown ? BundledPaymentError.Unconfirmed : BundledPaymentError.Changed);
  }
}

/** Pays the chosen instalments of one order now. */
export function* bundledPaymentSaga(payment: ReturnType<typeof actions.makeBundledPaymentRequest>) {
  const { order_id } = payment;
  // Forked before the request, so that a page left during the payment is noticed.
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
