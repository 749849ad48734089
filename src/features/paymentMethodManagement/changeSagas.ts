/*
 * Carries out changes to saved payment methods: new defaults, disabled bank accounts and removals.
 * The sagas make their requests through send, which turns an exception into a status, so success
 * is a plain comparison and needs no try block. A failure ends the saga before any reload is asked
 * for. Where a request carries callbacks, they run last, after the outcome has been put into the
 * store.
 */
import { call, put, type SagaGenerator } from 'typed-redux-saga';
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { takeChanges } from '@/core/store/watchRequest';
import { showError, showSuccess } from '@/core/utils/alertHelper';
import { describeFailure, refusalOf, reportUnexpected } from '@/core/utils/errors';
import { tell } from '@/core/utils/tell';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { reloadOrder } from '@/features/orderManagementV2/orderActions';
import * as actions from './paymentMethodActions';
import type { RemovalRefusal } from './paymentMethodActions';
import * as api from './paymentMethodsApi';

/** Defaults and removals. The answer to the change alone decides what the shopper is told; reloads come after it. */

const events = () => GAEventCatalog.PaymentMethodManagement;
/**
 * Both 200 and 204 count as done. The 0 that send gives for a missing answer does not.
 */
const isDone = (status: number) => status === http.StatusOK || status === http.StatusNoContent;

type Outcome = { status: number; error?: unknown };

/** The answer's status; 0 when no answer came. */
function* send<Args extends unknown[]>(
  request: (...args: Args) => Promise<{ status: number }>,
  ...args: Args
): SagaGenerator<Outcome> {
  // A refusal keeps its status, say 400, and comes with the error; a failure without a status
  // becomes 0, which matches no success code. A status that the caller didn't expect, such as 202,
  // comes back without an error, which is why callers test error before they describe it.
  try {
    return { status: (yield* call(request, ...args)).status };
  } catch (error) {
    reportUnexpected(error);
    return { status: refusalOf(error).status ?? 0, error };
  }
}

function* setDefaultAccountSaga(request: ReturnType<typeof actions.setDefaultAccountRequest>) {
  const { accountToken, onSuccess, onFailure } = request;
  const { status, error } = yield* send(api.setDefaultAccount, accountToken);
  const isChanged = status === http.StatusNoContent;
  // Goes out for success and failure alike, so it has to stand before the early return; isChanged
  // tells the two apart.
  yield* put(actions.defaultChangeEnded({ kind: 'scheduled', token: accountToken, isChanged }));
  if (!isChanged) {
    showError(i18n.t('errorChangingDefaultPaymentMethod'));
    yield* put(actions.setDefaultAccountFailure(error ? describeFailure(error) : undefined));
    tell(onFailure);
    return;
  }
  yield* put(actions.setDefaultAccountSuccess());
  yield* put(actions.getPaymentMethodsRequest());
  events().PaymentMethodPrimary(accountToken);
  showSuccess('defaultPaymentMethodChanged');
  tell(onSuccess);
}

function* setDefaultSchedPaymentAccountSaga(
  request: ReturnType<typeof actions.setDefaultSchedPaymentAccountRequest>,
) {
  const { accountToken, onSuccess, hideDropdownAlert, onFailure } = request;
  const { status, error } = yield* send(api.setDefaultAccount, accountToken);
  const isChanged = isDone(status);
  yield* put(actions.defaultChangeEnded({ kind: 'scheduled', token: accountToken, isChanged }));
  if (!isChanged) {
    // An answer with an unexpected status has no error. It isn't logged as a failed change, but
    // the shopper still sees the alert.
    if (error) events().DownPayment.SchedSetFailed(accountToken);
    showError(i18n.t('errorSchedDefaultPaymentMethod'));
    tell(onFailure);
    return;
  }
  yield* put(actions.getPaymentMethodsRequest());
  events().DownPayment.SchedSet(accountToken);
  if (!hideDropdownAlert) showSuccess('schedDefaultPaymentMethodChanged');
  tell(onSuccess);
}

function* disableBankAccountSaga({ token }: ReturnType<typeof actions.disableBankAccount>) {
  const { status, error } = yield* send(api.disableBankAccounts, token);
  if (status !== http.StatusOK) {
    // error is undefined when an answer came with another status than 200, so refusalOf has to
    // give a body even then. The back end's own words are shown if they are a string with content,
    // otherwise the general text.
    const { body } = refusalOf(error);
    yield* put(actions.disableBankAccountFailure(error ? describeFailure(error) : undefined));
    showError(
      typeof body.error === 'string' && body.error ? body.error : i18n.t('errorDisablingBankAccount'),
    );
    return;
  }
  yield* put(actions.disableBankAccountSuccess(token));
  yield* put(actions.getPaymentMethodsRequest());
  events().DisableBankAccount(token);
  showSuccess('disableBankAccountSuccess');
}

type Refusal = { reason: RemovalRefusal; alert: string; text: string };

/**
 * Sorts a failed removal into a reason for the caller, an alert for the shopper and a text for the
 * store. A code is read from a 400 only: card_as_downpayment_error with a 400 brings the back
 * end's words, while the same code with a 500 ends as 'default' with the general text.
 */
function readRefusal(error: unknown): Refusal {
  const { status, body } = refusalOf(error);
  const general = i18n.t('errorDeleteAccount');
  const reason = status === http.StatusBadRequest ? body.code : undefined;
  if (reason === 'card_as_downpayment_error') {
    const text = typeof body.error === 'string' && body.error ? body.error : general;
    return { reason, alert: text, text };
  }
  // Here alone the alert and the stored text come from different translations, which is why the
  // two are returned separately.
  if (reason === 'card_is_first_installment_in_active_order') {
    const alert = i18n.t('errorCannotRemoveCardUsedAsFirstInstallmentInActiveOrder');
    return { reason, alert, text: i18n.t('removeAccountBottomSheet.cardRemoveError') };
  }
  return { reason: 'default', alert: general, text: general };
}

function* removePaymentMethodSaga(request: ReturnType<typeof actions.removePaymentMethod>) {
  const { token, onSuccess, hideDropdownAlert, onFailure } = request;
  const { status, error } = yield* send(api.deletePaymentMethod, token);
  if (status !== http.StatusOK) {
    // hideDropdownAlert silences the alert only. The text still reaches the store and the reason
    // still reaches onFailure, so a caller can show the refusal in its own way.
    const { reason, alert, text } = readRefusal(error);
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
  const { status, error } = yield* send(api.removeDefaultScheduledPaymentMethod);
  if (!isDone(status)) {
    const text = i18n.t('errorDeleteAccount');
    yield* put(actions.removeDefaultScheduledPaymentMethodFailure(text));
    // The alert needs a caught error as well as a caller that hasn't hidden it. onEnd serves both
    // outcomes and gets false here, true at the end.
    if (error && !hideDropdownAlert) showError(text);
    tell(() => onEnd?.(false));
    return;
  }
  yield* put(actions.removeDefaultScheduledPaymentMethodSuccess());
  yield* put(actions.getPaymentMethodsRequest());
  tell(() => onEnd?.(true));
}

function* removeOrderScheduledPaymentMethodSaga({
  payload: { orderUUID },
}: ReturnType<typeof actions.removeOrderScheduledPaymentMethodRequest>) {
  // The error isn't taken from the outcome, since every failure stores the same text and no alert
  // is shown from here.
  const { status } = yield* send(api.removeOrderScheduledPaymentMethod, orderUUID);
  if (!isDone(status)) {
    yield* put(actions.removeOrderScheduledPaymentMethodFailure(i18n.t('errorDeleteAccount')));
    return;
  }
  yield* put(actions.removeOrderScheduledPaymentMethodSuccess());
  // The change concerns one order, so that order is loaded again and not the list of methods.
  yield* put(reloadOrder(orderUUID));
}

const ofAccount = ({ accountToken }: { accountToken: string }) => accountToken;
const ofToken = ({ token }: { token: string }) => token;

/**
 * Each change is registered with a function that reads from the request what the change is about:
 * an account, a method's token or an order. The removal of the scheduled default names no subject,
 * so its key is the same for each request.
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
