/*
 * Ties the stored-balance requests to their API calls and puts each answer back into the store as
 * a success or a failure. Plain requests are described to `watchRequest` by a call and two action
 * creators. The two that need more, a second action or the back end's own message, have generators
 * of their own.
 */
import { call, put } from 'typed-redux-saga';
import { takeLatestRequest, takeOneRequest, watchRequest } from '@/core/store/watchRequest';
import { describeFailure, refusalOf, reportUnexpected } from '@/core/utils/errors';
import { setSbPaymentMethodToken } from '@/features/menu/menuSlice';
import * as actions from './paymentMethodActions';
import * as api from './paymentMethodsApi';

function* getVorplaBalanceConfigurationSaga() {
  try {
    const { data } = yield* call(api.getVorplaBalanceConfiguration);
    yield* put(actions.getVorplaBalanceConfigurationSuccess(data));
    // The default method's token also goes to the menu slice. Without a default nothing is put, so
    // an earlier token there is not cleared from here.
    const token = data.default_payment_method?.token;
    if (token) yield* put(setSbPaymentMethodToken(token));
  } catch (error) {
    reportUnexpected(error);
    yield* put(actions.getVorplaBalanceConfigurationFailure(describeFailure(error)));
  }
}

/**
 * Confirms a load with the chosen method and fee. Its failure carries a text or null, not the
 * `RequestFailure` that the other requests here use.
 */
function* confirmVorplaBalanceLoadIntentSaga({
  payload,
}: ReturnType<typeof actions.confirmVorplaBalanceLoadIntentRequest>) {
  const { balance_load_intent_uuid, payment_method_token, fee_amount_in_cents } = payload;
  try {
    const { data } = yield* call(
      api.confirmVorplaBalanceLoadIntent,
      balance_load_intent_uuid,
      payment_method_token,
      fee_amount_in_cents,
    );
    // An empty answer becomes `{}`, so the payload is an object as the action's type demands.
    yield* put(actions.confirmVorplaBalanceLoadIntentSuccess(data || {}));
  } catch (error) {
    reportUnexpected(error);
    // The body is unchecked data: a message such as "Limit reached" is passed on, while an empty
    // string or a number becomes null.
    const { message } = refusalOf(error).body;
    yield* put(
      actions.confirmVorplaBalanceLoadIntentFailure(typeof message === 'string' && message ? message : null),
    );
  }
}

/**
 * In the transactions request a `pageSize` of 0 is sent as undefined, whereas a `page` of 0 is
 * passed on unchanged.
 */
export const storedBalanceSagas = [
  watchRequest(
    actions.getVorplaBalanceRequest,
    async () => (await api.getVorplaBalance()).data,
    actions.getVorplaBalanceSuccess,
    (error: unknown) => actions.getVorplaBalanceFailure(describeFailure(error)),
  ),
  takeLatestRequest(actions.getVorplaBalanceConfigurationRequest, getVorplaBalanceConfigurationSaga),
  watchRequest(
    actions.createVorplaBalanceLoadIntentRequest,
    async ({ amount_in_cents }) => (await api.createVorplaBalanceLoadIntent(amount_in_cents)).data,
    actions.createVorplaBalanceLoadIntentSuccess,
    (error: unknown) => actions.createVorplaBalanceLoadIntentFailure(describeFailure(error)),
  ),
  // Money moves once: a press while one runs is dropped.
  takeOneRequest(actions.confirmVorplaBalanceLoadIntentRequest, confirmVorplaBalanceLoadIntentSaga),
  watchRequest(
    actions.getVorplaBalanceTransactionsRequest,
    async ({ page, pageSize }) => (await api.getVorplaBalanceTransactions(page, pageSize || undefined)).data,
    actions.getVorplaBalanceTransactionsSuccess,
    (error: unknown) => actions.getVorplaBalanceTransactionsFailure(describeFailure(error)),
  ),
];
