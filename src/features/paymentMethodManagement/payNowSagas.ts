import { call, delay, put, spawn } from 'typed-redux-saga';
import { takeOneRequest, watchRequest, whileSignedIn } from '@/core/store/watchRequest';
import { showRoktAd } from '@/features/orderManagementV2/orderManagementSlice';
import * as actions from './paymentMethodActions';
import * as api from './paymentMethodsApi';
import { describeFailure } from './requestOutcomes';

/** What the back end calls a charge that didn't go through, though its answer is a success. */
const FAILED = ['failed', 'failure', 'declined', 'error', 'canceled', 'cancelled'];
const AD_DELAY_MS = 1000;

function* offerAfterwards() {
  yield* delay(AD_DELAY_MS);
  yield* put(showRoktAd());
}

function* capturePayNowIntentSaga({ payload }: ReturnType<typeof actions.capturePayNowIntentRequest>) {
  const { payNowIntentUUID, payNowAmountData } = payload;
  try {
    const { data } = yield* call(api.capturePayNowIntent, payNowIntentUUID, payNowAmountData);
    const status = data?.payment_status || 'success';
    if (FAILED.includes(status.toLowerCase())) {
      yield* put(actions.capturePayNowIntentFailure({ code: status }));
      return;
    }
    yield* put(actions.capturePayNowIntentSuccess(status));
  } catch (error) {
    yield* put(actions.capturePayNowIntentFailure(describeFailure(error)));
    return;
  }
  yield* spawn(whileSignedIn(offerAfterwards) as typeof offerAfterwards);
}

export const payNowSagas = [
  watchRequest(
    actions.createPayNowIntentRequest,
    async ({ installment_uuids }) => (await api.createPayNowIntent(installment_uuids)).data,
    actions.createPayNowIntentSuccess,
    (error: unknown) => actions.createPayNowIntentFailure(describeFailure(error)),
  ),
  // Nothing is charged twice: a press while one runs is dropped.
  takeOneRequest(actions.capturePayNowIntentRequest, whileSignedIn(capturePayNowIntentSaga)),
];
