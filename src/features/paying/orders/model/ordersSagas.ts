/*
 * Connects the order actions to the API: the watchers at the end start a request or one of the
 * sagas above them, and the outcome goes back to the store as a success or failure action. Reads
 * mostly need no saga of their own. Changes are followed by a reload, because the store's copy of
 * the order is out of date by then. Two slices are involved, orderManagement and
 * orderManagementSlice, and several sagas read loading flags or page numbers from them before they
 * decide what to ask for.
 */
import { call, put, select, take } from 'typed-redux-saga';
import { sendOnce } from '@/core/http/sendOnce';
import type { RootState } from '@/core/store/rootReducer';
import {
  takeChanges,
  takeLatestRequest,
  takeOneRequest,
  takeUntilReset,
  watchRequest,
  type Watcher,
} from '@/core/store/watchRequest';
import { i18n } from '@/core/i18n/i18n';
import { AlertHelper, showError, showSuccess } from '@/core/utils/alertHelper';
import { reportUnexpected, statusOf } from '@/core/utils/errors';
import { explainFailure } from '@/core/utils/failureAdvice';
import { confirmCashPaymentSuccess } from '@/features/paying/virtualCards/model/inStoreSlice';
import { signedInCheckoutUrl } from '@/features/stores/storeDirectory/model/signedInCheckoutUrl';
import * as actions from './orderActions';
import { UPCOMING_PAYMENTS_PER_PAGE } from './orderConstants';
import { nextPaymentOf } from './orderHelpers';
import * as slice from './orderManagementSlice';
import * as api from './ordersApi';
import { afterTillAnswered } from './paying/afterPayment';
import { bundledPaymentSaga } from './paying/bundledPaymentSaga';
import { modifyPayments } from './paymentMarkHelpers';
import type { RescheduleStatus, SplitOrderCheckoutResponse } from './types';

/**
 * Picks the smallest reload that still ends with fresh data. Open order and idle list: only the
 * details. Order not open: only the list. Open order while a list is loading: both.
 */
function* reloadOrderSaga({ orderUUID }: ReturnType<typeof actions.reloadOrder>) {
  // Both slices are read once, before anything is dispatched, so the flags below describe the
  // lists as they were when the reload was asked for.
  const { orderManagement: list, orderManagementSlice: payments } = yield* select(
    (state: RootState) => state,
  );
  const isOpen = list.openOrderUUID === orderUUID;
  if (isOpen) yield* put(actions.getOrderDetails(orderUUID));
  // Loading the open order also updates its row in the list. But a list that is still loading was asked for before the
  // change and may bring old data, so it is loaded again.
  const isListOnItsWay = list.isLoadingOrders || payments.isFetchingUpcomingPayments === 'inProgress';
  if (!isOpen || isListOnItsWay) yield* put(actions.refreshOrderRequest());
}

/**
 * Ends in one of three ways: success with the status, a plain failure when the request itself
 * failed, or a failure flagged true when the answer is that the payment can't be moved. Only the
 * last shows a toast here.
 */
function* getPaymentRescheduleStatusSaga({
  paymentUUID,
}: ReturnType<typeof actions.getPaymentRescheduleStatus>) {
  let status: RescheduleStatus;
  try {
    status = yield* call(api.getPaymentRescheduleStatus, paymentUUID);
  } catch (error) {
    reportUnexpected(error);
    yield* put(actions.getPaymentRescheduleStatusFailure());
    return;
  }
  // Without a day to go to it can't be moved either.
  if (status.can_be_rescheduled && status.possible_reschedule_dates.length > 0) {
    yield* put(actions.getPaymentRescheduleStatusSuccess(status));
    return;
  }
  AlertHelper.show('error', i18n.t('errorToastTitle'), i18n.t('toastNoReschedule'));
  // Whoever asked goes away: a screen goes back, a sheet closes.
  yield* put(actions.getPaymentRescheduleStatusFailure(true));
}

/** Which account is charged next must never be guessed: after a lost answer the order is asked. */
const changeMethodOf = (orderId: string, token: string) =>
  sendOnce({
    // Sent through sendOnce because the answer can get lost after the change has been made.
    send: () => api.changeOrderPaymentMethod(orderId, { vault_account_token: token }),
    // The change counts as made when the next payment due already carries the new token. With no
    // next payment the comparison is undefined against the token, which gives false.
    lookUp: async () => {
      const payments = modifyPayments((await api.getOrderDetails(orderId)).payment_details);
      return nextPaymentOf(payments)?.payment_method_token === token;
    },
  });

/**
 * Shows the result of changeMethodOf and brings the store up to date. A refusal changes nothing,
 * so only a confirmed or an unconfirmed change reloads the order.
 */
function* changeOrderPaymentMethodSaga({
  orderId,
  data,
}: ReturnType<typeof actions.changeOrderPaymentMethod>) {
  const sent = yield* call(changeMethodOf, orderId, data.vault_account_token);
  if (sent.kind !== 'done') {
    showError(
      explainFailure(sent, {
        refused: 'paymentDetails.errorScheduledOrderDefaultPaymentMethod',
        unconfirmed: 'paymentDetails.methodUnconfirmed',
      }),
    );
    // Dispatched before the reload, so the change is marked as ended before new data is asked for.
    yield* put(actions.changeOrderPaymentMethodFailure());
    // It may arrive yet.
    if (sent.kind === 'unconfirmed') yield* put(actions.reloadOrder(orderId));
    return;
  }
  yield* put(actions.changeOrderPaymentMethodSuccess());
  yield* put(actions.reloadOrder(orderId));
  showSuccess('paymentDetails.scheduledOrderDefaultPaymentMethodChanged');
}

/**
 * Identifies a change by order and account together: "o1 t1" and "o1 t2" are different changes,
 * though they concern the same order.
 */
const methodOfOrder = ({ orderId, data }: ReturnType<typeof actions.changeOrderPaymentMethod>) =>
  `${orderId} ${data.vault_account_token}`;

const selectUpcomingPaymentsPage = (state: RootState) => state.orderManagementSlice.upcomingPaymentsPage;

/**
 * Loads anew everything the shopper has paged through, as one large first page. With a page size
 * of 10 and three pages turned, it asks for 30 payments on page 1, so the list doesn't shrink on a
 * refresh. It returns the payments and lets watchRequest dispatch the outcome.
 */
function* getUpcomingPaymentsSaga() {
  const pages = yield* select(selectUpcomingPaymentsPage);
  return yield* call(api.getUpcomingPayments, String(pages * Number(UPCOMING_PAYMENTS_PER_PAGE)), '1');
}

function* getUpcomingPaymentsLoadMoreSaga() {
  // The request has turned the page already.
  const page = yield* select(selectUpcomingPaymentsPage);
  // A list tells of its end only once, also while it is loaded anew. Then the next page follows that load.
  const { isFetchingUpcomingPayments } = yield* select((state: RootState) => state.orderManagementSlice);
  // Either outcome ends the wait. Listening for success alone would leave this saga hanging after
  // a failed reload.
  if (isFetchingUpcomingPayments === 'inProgress')
    yield* take([slice.getUpcomingPaymentsSuccess.type, slice.getUpcomingPaymentsFailure.type]);
  // Chosen inside the try but dispatched after it, so an error thrown while dispatching isn't
  // mistaken for a failed load.
  let outcome;
  try {
    // Asks for one page at the normal size: for page 3 just the third page, where the full reload
    // would ask for all three at once.
    const payments = yield* call(api.getUpcomingPayments, UPCOMING_PAYMENTS_PER_PAGE, String(page));
    outcome = slice.getUpcomingPaymentsLoadMoreSuccess(payments);
  } catch (error) {
    reportUnexpected(error);
    outcome = slice.getUpcomingPaymentsLoadMoreFailure();
  }
  yield* put(outcome);
}

/**
 * Creates the checkout for a split order and dispatches it with an address that has been through
 * signedInCheckoutUrl. A failed creation ends here, so no address is prepared without a checkout.
 */
function* createPayLaterCheckoutSaga({ payload }: ReturnType<typeof slice.createPayLaterCheckoutRequest>) {
  let checkout: SplitOrderCheckoutResponse;
  try {
    checkout = yield* call(api.payLaterCreate, payload);
  } catch (error) {
    reportUnexpected(error);
    yield* put(slice.createPayLaterCheckoutFailure());
    return;
  }
  const checkout_url = yield* call(signedInCheckoutUrl, checkout.checkout_url);
  // The new address comes after the spread and so replaces the one from the answer; the other
  // fields pass unchanged.
  yield* put(slice.createPayLaterCheckoutSuccess({ ...checkout, checkout_url }));
}

/**
 * The wrapper around an entry decides what happens when requests overlap, so choose it by what a
 * second request means. The actions given to takeUntilReset are those that make a running request
 * pointless, such as clearOrders for the details. For those details the failure action also
 * receives true on a 404 alone, which tells a missing order from a failed load.
 */
export const ordersSagas: Watcher[] = [
  watchRequest(
    actions.getUserOrders,
    ({ queryset }) => api.getuserOrders(queryset),
    actions.receiveOrders,
    actions.receiveOrdersFailure,
    // Whatever empties the list also drops the page that is on its way: it belongs to the list as it was.
    takeUntilReset(
      actions.refreshOrderRequest,
      actions.onStatusChange,
      actions.onStartDateChange,
      actions.onEndDateChange,
    ),
  ),
  watchRequest(
    actions.getNextPayments,
    ({ paymentsCount }) => api.getNextPayments(paymentsCount),
    actions.getNextPaymentsSuccess,
    actions.getNextPaymentsFailure,
  ),
  watchRequest(
    actions.getOrderDetails,
    ({ orderUUID }) => api.getOrderDetails(orderUUID),
    actions.getOrderDetailsSuccess,
    (error: unknown) => actions.getOrderDetailsFailure(statusOf(error) === 404),
    takeUntilReset(actions.clearOrders),
  ),
  takeLatestRequest(actions.reloadOrder, reloadOrderSaga),
  takeLatestRequest(actions.getPaymentRescheduleStatus, getPaymentRescheduleStatusSaga),
  watchRequest(
    actions.getNextPaymentsByDayRange,
    api.getNextPaymentsByDayRange,
    actions.getNextPaymentsByDayRangeSuccess,
    actions.getNextPaymentsByDayRangeFailure,
  ),
  watchRequest(
    actions.getMissedPaymentsRequest,
    ({ offset, limit }) => api.getMissedPayments(offset, limit),
    actions.getMissedPaymentsSuccess,
    actions.getMissedPaymentsFailure,
  ),
  watchRequest(
    actions.getVirtualCardDetails,
    (request) => api.getVirtualCardDetails(request.programToken, request.virtualCardToken),
    actions.getVirtualCardDetailsSuccess,
    actions.getVirtualCardDetailsFailure,
    takeUntilReset(actions.clearVirtualCardDetails),
  ),
  takeChanges(actions.changeOrderPaymentMethod, methodOfOrder, changeOrderPaymentMethodSaga),
  // Nothing is paid for twice: a press while one payment runs is dropped.
  takeOneRequest(actions.makeBundledPaymentRequest, bundledPaymentSaga),
  takeLatestRequest(confirmCashPaymentSuccess, afterTillAnswered),
  watchRequest(
    slice.getOrderTotalsRequest,
    api.getOrderTotals,
    slice.getOrdersTotalSuccess,
    slice.getOrdersTotalFailure,
  ),
  watchRequest(
    slice.getUpcomingPaymentsRequest,
    getUpcomingPaymentsSaga,
    slice.getUpcomingPaymentsSuccess,
    slice.getUpcomingPaymentsFailure,
  ),
  takeUntilReset(slice.getUpcomingPaymentsRequest)(
    slice.getUpcomingPaymentsLoadMoreRequest,
    getUpcomingPaymentsLoadMoreSaga,
  ),
  watchRequest(
    slice.getOrderCountWithServiceFeeRequest,
    api.getOrderCountWithServiceFee,
    slice.getOrderCountWithServiceFeeSuccess,
    slice.getOrderCountWithServiceFeeFailure,
  ),
  takeUntilReset(slice.setPayLaterCheckoutSeen)(
    slice.createPayLaterCheckoutRequest,
    createPayLaterCheckoutSaga,
  ),
];
