/*
 * Changes and removes payment methods at the shopper's request. Most sagas hand changeMethods a
 * request and a test that recognises the change in a list of methods, then branch on whether it
 * was made. A failure goes to the store and the caller; a success also asks for a fresh list.
 * Removing an order's own method works differently: it judges the answer's status itself and
 * reloads the order. The table at the end ties each action to its saga.
 */
import { call, put } from 'typed-redux-saga';
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { takeChanges } from '@/core/store/watchRequest';
import { showError, showSuccess } from '@/core/utils/alertHelper';
import { describeFailure, isUnanswered, refusalOf, reportUnexpected } from '@/core/utils/errors';
import type { NotDone } from '@/core/utils/failureAdvice';
import { tell } from '@/core/utils/tell';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { reloadOrder } from '@/features/paying/orders/model/orderActions';
import * as actions from './paymentMethodActions';
import type { RemovalRefusal } from './paymentMethodActions';
import * as api from './paymentMethodsApi';
import { changeMethods, explainNotMade } from './methodChange';
import { allMethodsOf } from './paymentMethodHelpers';
import type { PaymentMethodsResponse } from './types';

/** Defaults and removals. The answer to the change alone decides what the shopper is told; reloads come after it. */

const events = () => GAEventCatalog.PaymentMethodManagement;

/**
 * Recognises a finished change of the scheduled default. A list without any default gives false,
 * since undefined never equals the token.
 */
const paysScheduled =
  (token: string) =>
  ({ default_payment_method: method }: PaymentMethodsResponse) =>
    method?.token === token;

/**
 * Recognises a finished removal: true once no method in the list has the token, so an account that
 * was already gone counts as removed.
 */
const lacks = (token: string) => (methods: PaymentMethodsResponse) =>
  !allMethodsOf(methods).some((method) => method.token === token);

function* setDefaultAccountSaga(request: ReturnType<typeof actions.setDefaultAccountRequest>) {
  const { accountToken, onSuccess, onFailure } = request;
  // Two results come back: whether the change was made, and what went wrong if something did. The
  // failure may be absent even when the change wasn't made, hence the guards below.
  const { isMade: isChanged, failure } = yield* changeMethods({
    send: () => api.setDefaultAccount(accountToken),
    accepts: [http.StatusNoContent],
    isMadeIn: paysScheduled(accountToken),
  });
  // Put before the branch, so that whoever follows the change hears of both outcomes.
  yield* put(actions.defaultChangeEnded({ kind: 'scheduled', token: accountToken, isChanged }));
  if (!isChanged) {
    showError(explainNotMade('errorChangingDefaultPaymentMethod', failure));
    yield* put(actions.setDefaultAccountFailure(failure && describeFailure(failure.error)));
    tell(onFailure);
    return;
  }
  yield* put(actions.setDefaultAccountSuccess());
  yield* put(actions.getPaymentMethodsRequest());
  events().PaymentMethodPrimary(accountToken);
  showSuccess('defaultPaymentMethodChanged');
  tell(onSuccess);
}

/**
 * Sends the same request as setDefaultAccountSaga but puts no success or failure action of its
 * own. The caller can silence the success message with hideDropdownAlert; the error is shown
 * regardless.
 */
function* setDefaultSchedPaymentAccountSaga(
  request: ReturnType<typeof actions.setDefaultSchedPaymentAccountRequest>,
) {
  const { accountToken, onSuccess, hideDropdownAlert, onFailure } = request;
  const { isMade: isChanged, failure } = yield* changeMethods({
    send: () => api.setDefaultAccount(accountToken),
    isMadeIn: paysScheduled(accountToken),
  });
  yield* put(actions.defaultChangeEnded({ kind: 'scheduled', token: accountToken, isChanged }));
  if (!isChanged) {
    // Without a failure to report, the event is skipped, though the error message and onFailure
    // still follow.
    if (failure) events().DownPayment.SchedSetFailed(accountToken);
    showError(explainNotMade('errorSchedDefaultPaymentMethod', failure));
    tell(onFailure);
    return;
  }
  yield* put(actions.getPaymentMethodsRequest());
  events().DownPayment.SchedSet(accountToken);
  if (!hideDropdownAlert) showSuccess('schedDefaultPaymentMethodChanged');
  tell(onSuccess);
}

function* disableBankAccountSaga({ token }: ReturnType<typeof actions.disableBankAccount>) {
  const { isMade, failure } = yield* changeMethods({
    send: () => api.disableBankAccounts(token),
    accepts: [http.StatusOK],
    isMadeIn: lacks(token),
  });
  if (!isMade) {
    // Stays false unless the back end refused. A refusal with a non-empty error text shows that
    // text; an empty one, or a value that isn't a string, falls back to the general message.
    const reason = failure?.kind === 'refused' && refusalOf(failure.error).body.error;
    yield* put(actions.disableBankAccountFailure(failure && describeFailure(failure.error)));
    showError(
      typeof reason === 'string' && reason ? reason : explainNotMade('errorDisablingBankAccount', failure),
    );
    return;
  }
  // Carries the token, so the store can act on the removal before the reload is answered.
  yield* put(actions.disableBankAccountSuccess(token));
  yield* put(actions.getPaymentMethodsRequest());
  events().DisableBankAccount(token);
  showSuccess('disableBankAccountSuccess');
}

/**
 * One refusal in three forms: the reason for the caller's onFailure, the alert for the dropdown,
 * and the text for the store.
 */
type Refusal = { reason: RemovalRefusal; alert: string; text: string };

function readRefusal(failure?: NotDone): Refusal {
  const { status, body } = refusalOf(failure?.error);
  const general = explainNotMade('errorDeleteAccount', failure);
  // The code counts only with a 400. The same code under status 500, say, ends as 'default' with
  // the general message.
  const reason = status === http.StatusBadRequest ? body.code : undefined;
  if (reason === 'card_as_downpayment_error') {
    const text = typeof body.error === 'string' && body.error ? body.error : general;
    return { reason, alert: text, text };
  }
  if (reason === 'card_is_first_installment_in_active_order') {
    // Here the alert and the stored text differ, unlike in the other two cases.
    const alert = i18n.t('errorCannotRemoveCardUsedAsFirstInstallmentInActiveOrder');
    return { reason, alert, text: i18n.t('removeAccountBottomSheet.cardRemoveError') };
  }
  return { reason: 'default', alert: general, text: general };
}

function* removePaymentMethodSaga(request: ReturnType<typeof actions.removePaymentMethod>) {
  const { token, onSuccess, hideDropdownAlert, onFailure } = request;
  const { isMade, failure } = yield* changeMethods({
    send: () => api.deletePaymentMethod(token),
    accepts: [http.StatusOK],
    isMadeIn: lacks(token),
  });
  if (!isMade) {
    const { reason, alert, text } = readRefusal(failure);
    // Silences the dropdown alone: the store still gets the text and the caller the reason.
    if (!hideDropdownAlert) showError(alert);
    yield* put(actions.removePaymentMethodFailure(text));
    tell(() => onFailure?.(reason));
    return;
  }
  yield* put(actions.removePaymentMethodSuccess(token));
  yield* put(actions.getPaymentMethodsRequest());
  events().PaymentMethodDeleted(token);
  if (!hideDropdownAlert) showSuccess('deleteAccountSuccess');
  tell(onSuccess);
}

function* removeDefaultScheduledPaymentMethodSaga({
  hideDropdownAlert,
  onEnd,
}: ReturnType<typeof actions.removeDefaultScheduledPaymentMethodRequest>) {
  const { isMade, failure } = yield* changeMethods({
    send: api.removeDefaultScheduledPaymentMethod,
    // Needs no token, as it is enough that no scheduled default is left. A shopper who had none to
    // begin with passes as well.
    isMadeIn: (methods) => !methods.default_payment_method,
  });
  if (!isMade) {
    const text = explainNotMade('errorSchedDefaultPaymentMethod', failure);
    yield* put(actions.removeDefaultScheduledPaymentMethodFailure(text));
    // No failure means no alert, but the text still reaches the store and onEnd still gets false.
    if (failure && !hideDropdownAlert) showError(text);
    tell(() => onEnd?.(false));
    return;
  }
  yield* put(actions.removeDefaultScheduledPaymentMethodSuccess());
  yield* put(actions.getPaymentMethodsRequest());
  tell(() => onEnd?.(true));
}

/**
 * The list of methods isn't consulted here, so the outcome rests on the status of this one answer.
 */
function* removeOrderScheduledPaymentMethodSaga({
  payload: { orderUUID },
}: ReturnType<typeof actions.removeOrderScheduledPaymentMethodRequest>) {
  try {
    const { status } = yield* call(api.removeOrderScheduledPaymentMethod, orderUUID);
    // Thrown inside the try on purpose: any status but 200 and 204 takes the same path as a failed
    // call.
    if (status !== http.StatusOK && status !== http.StatusNoContent) throw new Error(`Answered ${status}`);
    yield* put(actions.removeOrderScheduledPaymentMethodSuccess());
  } catch (error) {
    reportUnexpected(error);
    // An unanswered request may have been carried out, so its message is chosen as 'unconfirmed'
    // rather than 'refused'.
    const kind = isUnanswered(error) ? 'unconfirmed' : 'refused';
    const text = explainNotMade('errorDeleteAccount', { kind, error });
    yield* put(actions.removeOrderScheduledPaymentMethodFailure(text));
    showError(text);
  }
  // Also after a failure: the answer may have got lost.
  yield* put(reloadOrder(orderUUID));
}

const ofAccount = ({ accountToken }: { accountToken: string }) => accountToken;
const ofToken = ({ token }: { token: string }) => token;

/**
 * Each entry pairs an action with a function that reads its key: the account token, the order's
 * id, or a constant where the action names no account.
 */
export const changeSagas = [
  takeChanges(actions.setDefaultAccountRequest, ofAccount, setDefaultAccountSaga),
  takeChanges(actions.setDefaultSchedPaymentAccountRequest, ofAccount, setDefaultSchedPaymentAccountSaga),
  takeChanges(actions.disableBankAccount, ofToken, disableBankAccountSaga),
  takeChanges(actions.removePaymentMethod, ofToken, removePaymentMethodSaga),
  takeChanges(
    actions.removeDefaultScheduledPaymentMethodRequest,
    () => '',
    removeDefaultScheduledPaymentMethodSaga,
  ),
  takeChanges(
    actions.removeOrderScheduledPaymentMethodRequest,
    ({ payload }: ReturnType<typeof actions.removeOrderScheduledPaymentMethodRequest>) => payload.orderUUID,
    removeOrderScheduledPaymentMethodSaga,
  ),
];
