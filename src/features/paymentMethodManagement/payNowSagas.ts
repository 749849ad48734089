/*
 * Creates a payment intent for the chosen instalments and captures it, asking the order whenever
 * the fate of a charge is in doubt. The open charge in the store joins the two steps: creation
 * finds an earlier intent through it, and capture learns from it which order to ask. charge and
 * lookUpCharge return an action instead of putting it, so the outcome is stored in one place and
 * reported after that.
 */
import { call, fork, put, select } from 'typed-redux-saga';
import type { RootState } from '@/core/store/rootReducer';
import { takeOneRequest, takeUntilReset } from '@/core/store/watchRequest';
import { describeFailure, type RequestFailure } from '@/core/utils/errors';
import { afterPayment } from '@/features/orderManagementV2/paying/afterPayment';
import { arePaid } from '@/features/orderManagementV2/paying/arePaid';
import type { FailureKind } from '@/features/orderManagementV2/paying/failureTexts';
import { tellWhileAway, untilPageGoes } from '@/features/orderManagementV2/paying/tellWhileAway';
import * as actions from './paymentMethodActions';
import * as api from './paymentMethodsApi';

/** What the back end calls a charge that didn't go through, though its answer is a success. */
const FAILED = ['failed', 'failure', 'declined', 'error', 'canceled', 'cancelled'];
const CONFLICT = 409;

const selectOpenCharge = (state: RootState) => state.paymentMethodManagement.openPayNowCharge;

/**
 * Order doesn't matter: ['a', 'b'] and ['b', 'a'] are the same. This holds for lists without
 * repeats, as only the length and the membership are compared.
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
  if (open && areSame(open.installment_uuids, installment_uuids)) {
    // There are three answers. False hands out the open intent again, true fails with 409, and
    // undefined fails without a status, so no second intent is created while the first is in
    // doubt.
    const isPaid = yield* call(arePaid, orderUUID, installment_uuids);
    if (isPaid === false) yield* put(actions.createPayNowIntentSuccess(open.intent));
    else yield* put(actions.createPayNowIntentFailure(isPaid ? { status: CONFLICT } : {}));
    return;
  }
  try {
    const { data } = yield* call(api.createPayNowIntent, installment_uuids);
    yield* put(actions.createPayNowIntentSuccess(data));
  } catch (error) {
    yield* put(actions.createPayNowIntentFailure(describeFailure(error)));
  }
}

/** No answer, or none that tells: the money may be gone all the same. The order knows. */
function* lookUpCharge(failure: RequestFailure) {
  const isConflict = failure.status === CONFLICT;
  // A 402, for instance, is a clear refusal and is passed on at once. A 409, a 503 or a missing
  // status leads to the look-up.
  const isClear = failure.status && failure.status < 500 && !isConflict;
  const open = yield* select(selectOpenCharge);
  if (isClear || !open) return actions.capturePayNowIntentFailure(failure);
  const isPaid = yield* call(arePaid, open.orderUUID, open.installment_uuids);
  // With no answer from the order, a 409 counts as paid but a 503 becomes unconfirmed. If the
  // order says unpaid, a 409 stays as it is and a 503 is unconfirmed again.
  if (isPaid || (isConflict && isPaid === undefined))
    return actions.capturePayNowIntentSuccess(actions.ALREADY_PAID);
  return actions.capturePayNowIntentFailure(isConflict ? failure : { ...failure, code: actions.UNCONFIRMED });
}

function* charge({ payload }: ReturnType<typeof actions.capturePayNowIntentRequest>) {
  try {
    const { data } = yield* call(api.capturePayNowIntent, payload.payNowIntentUUID, payload.payNowAmountData);
    // A missing status counts as success. 'Declined' is found in FAILED after lowercasing, and the
    // failure carries the original spelling as its code.
    const status = data?.payment_status || 'success';
    return FAILED.includes(status.toLowerCase())
      ? actions.capturePayNowIntentFailure({ code: status })
      : actions.capturePayNowIntentSuccess(status);
  } catch (error) {
    return yield* lookUpCharge(describeFailure(error));
  }
}

const failureKindOf = ({ code, status }: RequestFailure): FailureKind => {
  if (code === actions.UNCONFIRMED) return 'unconfirmed';
  return status === CONFLICT ? 'changed' : 'refused';
};

function* capturePayNowIntentSaga(request: ReturnType<typeof actions.capturePayNowIntentRequest>) {
  // Forked before the charge, so that the page is watched while the request runs.
  const page = yield* fork(untilPageGoes);
  const outcome = yield* charge(request);
  // Read before the outcome is put, because a reducer may change the open charge in response.
  const orderUuid = (yield* select(selectOpenCharge))?.orderUUID;
  yield* put(outcome);
  // A success carries its status as a string and a failure an object, so the payload's type tells
  // them apart.
  const failure = typeof outcome.payload === 'string' ? undefined : failureKindOf(outcome.payload);
  yield* call(tellWhileAway, page, orderUuid, failure);
  if (outcome.type === actions.capturePayNowIntentSuccess.type) yield* call(afterPayment);
}

export const payNowSagas = [
  takeUntilReset(actions.clearPayNow)(actions.createPayNowIntentRequest, createPayNowIntentSaga),
  // Nothing is charged twice: a press while one runs is dropped.
  takeOneRequest(actions.capturePayNowIntentRequest, capturePayNowIntentSaga),
];
