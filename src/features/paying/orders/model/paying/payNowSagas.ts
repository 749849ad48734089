/*
 * Pays instalments in two steps: an intent is created for them, then captured to charge it. The
 * open charge in the store links the steps, since it remembers which order and instalments an
 * intent belongs to. Both steps use arePaid to find out whether an earlier charge arrived after
 * all.
 */
import { call, fork, put, select } from 'typed-redux-saga';
import { sendOnce } from '@/core/http/sendOnce';
import type { RootState } from '@/core/store/rootReducer';
import { takeOneRequest, takeUntilReset } from '@/core/store/watchRequest';
import { describeFailure, reportUnexpected, type RequestFailure } from '@/core/utils/errors';
import * as actions from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { selectOpenPayNowCharge } from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import * as api from '@/features/shopper/paymentMethods/model/paymentMethodsApi';
import { reloadOrder } from '../orderActions';
import { afterPayment } from './afterPayment';
import { arePaid } from './arePaid';
import type { FailureKind } from './failureTexts';
import { tellWhileAway, untilPageGoes } from './tellWhileAway';

/** What the back end calls a charge that didn't go through, though its answer is a success. */
const FAILED = ['failed', 'failure', 'declined', 'error', 'canceled', 'cancelled'];
/**
 * Also dispatched by createPayNowIntentSaga itself when the look-up finds the instalments paid.
 */
const CONFLICT = 409;

const selectOpenCharge = (state: RootState) => selectOpenPayNowCharge(state);

/**
 * Ignores order: a, b equals b, a, but a alone doesn't equal a, b. It relies on lists without
 * repeats.
 */
const areSame = (some: string[], others: string[]) =>
  some.length === others.length && some.every((uuid) => others.includes(uuid));

/**
 * An intent is charged once at most. So instalments whose last charge may have arrived are looked up first, and keep
 * their intent if they are still to be paid.
 */
function* createPayNowIntentSaga({ payload }: ReturnType<typeof actions.createPayNowIntentRequest>) {
  const { installment_uuids, orderUUID } = payload;
  const open = yield* select(selectOpenCharge);
  try {
    if (!open || !areSame(open.installment_uuids, installment_uuids)) {
      yield* put(actions.createPayNowIntentSuccess(yield* call(api.createPayNowIntent, installment_uuids)));
    } else if (yield* call(arePaid, orderUUID, installment_uuids)) {
      yield* put(actions.createPayNowIntentFailure({ status: CONFLICT }));
    } else {
      // Reusing the intent keeps a second try on the same charge; a new intent could be charged
      // beside the first.
      yield* put(actions.createPayNowIntentSuccess(open.intent));
    }
  } catch (error) {
    reportUnexpected(error);
    yield* put(actions.createPayNowIntentFailure(describeFailure(error)));
  }
}

type Charge = ReturnType<typeof actions.capturePayNowIntentRequest>['payload'];

async function charge(
  { payNowIntentUUID, payNowAmountData }: Charge,
  open: ReturnType<typeof selectOpenCharge>,
) {
  const sent = await sendOnce({
    send: () => api.capturePayNowIntent(payNowIntentUUID, payNowAmountData),
    // Without an open charge there is nothing to look up, so this gives false without a request.
    lookUp: async () => !!open && arePaid(open.orderUUID, open.installment_uuids),
  });
  // An answer means the capture itself replied. An empty reply counts as "success", while
  // "Declined" is lowercased, found in FAILED and passed on as the code in its own spelling.
  if ('answer' in sent) {
    const status = sent.answer || 'success';
    return FAILED.includes(status.toLowerCase())
      ? actions.capturePayNowIntentFailure({ code: status })
      : actions.capturePayNowIntentSuccess(status);
  }
  // Done without an answer: the look-up found the instalments paid, so this is a success with its
  // own marker.
  if (sent.kind === 'done') return actions.capturePayNowIntentSuccess(actions.ALREADY_PAID);
  const failure = describeFailure(sent.error);
  // UNCONFIRMED is set after the spread, so it replaces a code the error may have brought.
  return actions.capturePayNowIntentFailure(
    sent.kind === 'refused' ? failure : { ...failure, code: actions.UNCONFIRMED },
  );
}

const failureKindOf = ({ code, status }: RequestFailure): FailureKind => {
  // Checked before the status, because an unconfirmed failure keeps the status of its error.
  if (code === actions.UNCONFIRMED) return 'unconfirmed';
  return status === CONFLICT ? 'changed' : 'refused';
};

function* capturePayNowIntentSaga(request: ReturnType<typeof actions.capturePayNowIntentRequest>) {
  const page = yield* fork(untilPageGoes);
  // Read before the outcome is dispatched, since the reload and the message still need its order
  // afterwards.
  const open = yield* select(selectOpenCharge);
  const outcome = yield* call(charge, request.payload, open);
  yield* put(outcome);
  // A success carries text and a failure an object, so the payload's type tells them apart.
  const failure = typeof outcome.payload === 'string' ? undefined : failureKindOf(outcome.payload);
  // While the receipt is read: behind it the order still shows the payment as open.
  if (!failure && open && page.isRunning()) yield* put(reloadOrder(open.orderUUID));
  yield* call(tellWhileAway, page, open?.orderUUID, failure);
  if (outcome.type === actions.capturePayNowIntentSuccess.type) yield* call(afterPayment);
}

export const payNowSagas = [
  takeUntilReset(actions.clearPayNow)(actions.createPayNowIntentRequest, createPayNowIntentSaga),
  // Nothing is charged twice: a press while one runs is dropped.
  takeOneRequest(actions.capturePayNowIntentRequest, capturePayNowIntentSaga),
];
