/*
 * Runs the stored balance's requests and puts their outcome into the store. Loading money takes
 * two steps: an intent is created for an amount, then confirmed with a payment method. Before the
 * confirmation is sent, the newest movements are noted, so that a load whose answer got lost can
 * be looked up in the list. An attempt that stays unclear is handed to the store, and an
 * `openBalanceLoad` found there makes the next attempt continue with the same intent.
 */
import { call, put, select } from 'typed-redux-saga';
import { isConflict, sendOnce } from '@/core/http/sendOnce';
import { i18n } from '@/core/i18n/i18n';
import type { RootState } from '@/core/store/rootReducer';
import { takeLatestRequest, takeOneRequest, watchRequest } from '@/core/store/watchRequest';
import { AlertHelper } from '@/core/utils/alertHelper';
import { describeFailure, refusalOf, reportUnexpected } from '@/core/utils/errors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectIsBalanceLoadAsked } from '@/features/shopper/profile/model/menuSelectors';
import { setSbPaymentMethodToken } from '@/features/shopper/profile/model/menuSlice';
import { hasArrived, type OpenBalanceLoad } from './balanceHelpers';
import * as actions from './paymentMethodActions';
import { allMethodsOf } from './paymentMethodHelpers';
import * as api from './paymentMethodsApi';
import { describeLoad } from './paymentMethodTexts';

/**
 * The default method becomes the selected one only if the configuration names it; otherwise the
 * earlier selection stays.
 */
function* getVorplaBalanceConfigurationSaga() {
  try {
    const config = yield* call(api.getVorplaBalanceConfiguration);
    yield* put(actions.getVorplaBalanceConfigurationSuccess(config));
    const token = config.default_payment_method?.token;
    if (token) yield* put(setSbPaymentMethodToken(token));
  } catch (error) {
    reportUnexpected(error);
    yield* put(actions.getVorplaBalanceConfigurationFailure(describeFailure(error)));
  }
}

const loadsOf = (state: RootState) => state.paymentMethodManagement;
/**
 * The first page only, ten movements by default. It is read before sending and again when an
 * answer has to be looked up.
 */
const newestMovements = async () => (await api.getVorplaBalanceTransactions()).updates;

/**
 * An open load of the same amount keeps its intent. With 2500 open, asking for 2500 sends nothing,
 * while 5000 creates a new intent. A fresh uuid for the same amount would cut the link to the
 * earlier attempt, which the confirmation finds by uuid.
 */
function* createVorplaBalanceLoadIntentSaga({
  payload: { amount_in_cents },
}: ReturnType<typeof actions.createVorplaBalanceLoadIntentRequest>) {
  const open = (yield* select(loadsOf)).openBalanceLoad?.intent;
  try {
    const intent =
      open?.amount_in_cents === amount_in_cents
        ? open
        : yield* call(api.createVorplaBalanceLoadIntent, amount_in_cents);
    // Stops an intent from being offered for confirmation with a sum the shopper didn't ask for.
    // The throw ends in the catch below, as a failed request does.
    if (intent.amount_in_cents !== amount_in_cents) throw new Error('The load intent is for another amount');
    yield* put(actions.createVorplaBalanceLoadIntentSuccess(intent));
  } catch (error) {
    reportUnexpected(error);
    yield* put(actions.createVorplaBalanceLoadIntentFailure(describeFailure(error)));
  }
}

/** Who has left the page of a load can't read there how it ended. */
function* tellWhoLeft(kind: 'success' | 'error', text: string) {
  // Selected at the moment of telling, so it also counts if the shopper left while the request was
  // running.
  const isThere = yield* select(selectIsBalanceLoadAsked);
  if (!isThere) AlertHelper.show(kind, i18n.t('vorplaBalanceView.title'), text);
}

function* confirmVorplaBalanceLoadIntentSaga({
  payload,
}: ReturnType<typeof actions.confirmVorplaBalanceLoadIntentRequest>) {
  const { balance_load_intent_uuid: uuid, payment_method_token: token, fee_amount_in_cents: fee } = payload;
  const { vorplaBalanceLoadIntentData: intent, openBalanceLoad } = yield* select(loadsOf);
  // Only the intent now in the store can be confirmed. One that was replaced or cleared ends here,
  // before anything is sent or counted.
  if (intent?.uuid !== uuid) {
    yield* put(actions.confirmVorplaBalanceLoadIntentFailure(null));
    return;
  }
  const events = GAEventCatalog.AddVorplaBalance;
  const amount = String(intent.amount_in_cents);
  events.ConfirmTransactionButtonPressed(amount);

  // `before` has to date from ahead of the first sending. A retry therefore keeps the old list: a
  // new one might already contain the load, which then wouldn't stand out as new.
  let load: OpenBalanceLoad;
  try {
    load =
      openBalanceLoad?.intent.uuid === uuid
        ? openBalanceLoad
        : { intent, token, before: yield* call(newestMovements) };
  } catch (error) {
    // Without them a lost answer couldn't be looked up, so nothing is sent.
    reportUnexpected(error);
    yield* put(actions.confirmVorplaBalanceLoadIntentFailure(null));
    events.ConfirmTransactionFailed(amount);
    return;
  }
  const sent = yield* call(() =>
    sendOnce({
      send: () => api.confirmVorplaBalanceLoadIntent(uuid, token, fee),
      lookUp: async () => hasArrived(load, await newestMovements()),
    }),
  );
  if (sent.kind === 'done') {
    // What was found is the first try, with the method of the first try.
    const paidBy = 'found' in sent ? load.token : token;
    // If a try with card A stayed unclear and the retry uses card B, a load that is found selects
    // and names A, whereas an answered sending selects and names B.
    yield* put(setSbPaymentMethodToken(paidBy));
    yield* put(actions.confirmVorplaBalanceLoadIntentSuccess('answer' in sent ? sent.answer : {}));
    yield* put(actions.getVorplaBalanceRequest());
    // May find nothing, and `describeLoad` then speaks of the method in general words.
    const method = allMethodsOf(yield* select(loadsOf)).find((one) => one.token === paidBy);
    yield* tellWhoLeft('success', describeLoad(intent.amount_in_cents, method));
    return;
  }
  events.ConfirmTransactionFailed(amount);
  // A conflict says that the intent was used, though the list doesn't show it yet.
  if (sent.kind === 'unconfirmed' || isConflict(sent.error)) {
    // Carries the intent, the first method and the movements from before, which is all that a
    // retry needs to recognise the first attempt.
    yield* put(actions.confirmVorplaBalanceLoadIntentUnconfirmed(load));
    yield* tellWhoLeft('error', i18n.t('vorplaBalanceView.unconfirmed'));
    return;
  }
  // The body comes from outside, so only a non-empty string is passed on as the reason; anything
  // else becomes null.
  const { message } = refusalOf(sent.error).body;
  yield* put(
    actions.confirmVorplaBalanceLoadIntentFailure(typeof message === 'string' && message ? message : null),
  );
  yield* tellWhoLeft('error', i18n.t('vorplaBalanceView.refused'));
}

/**
 * Reads and new intents follow the latest request, the confirmation doesn't. For the movements, a
 * `pageSize` of 0 becomes undefined, so the default of ten applies.
 */
export const storedBalanceSagas = [
  watchRequest(
    actions.getVorplaBalanceRequest,
    api.getVorplaBalance,
    actions.getVorplaBalanceSuccess,
    (error: unknown) => actions.getVorplaBalanceFailure(describeFailure(error)),
  ),
  takeLatestRequest(actions.getVorplaBalanceConfigurationRequest, getVorplaBalanceConfigurationSaga),
  takeLatestRequest(actions.createVorplaBalanceLoadIntentRequest, createVorplaBalanceLoadIntentSaga),
  // Money moves once: a press while one runs is dropped.
  takeOneRequest(actions.confirmVorplaBalanceLoadIntentRequest, confirmVorplaBalanceLoadIntentSaga),
  watchRequest(
    actions.getVorplaBalanceTransactionsRequest,
    ({ page, pageSize }) => api.getVorplaBalanceTransactions(page, pageSize || undefined),
    actions.getVorplaBalanceTransactionsSuccess,
    (error: unknown) => actions.getVorplaBalanceTransactionsFailure(describeFailure(error)),
  ),
];
