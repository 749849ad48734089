import { createReducer, original } from '@reduxjs/toolkit';
import type { RequestStatus } from '@/core/store/requestStatus';
import { emptyVirtualCardDetails, makeEmptyOrder } from './emptyOrderConstants';
import { doesOrderHaveWaivableFee } from './feeHelpers';
import * as actions from './orderActions';
import { LIMIT_ORDERS_PER_PAGE } from './orderConstants';
import { getUpcomingPaymentsRequest } from './orderManagementSlice';
import {
  customizePossibleRescheduleDates,
  groupOrders,
  isOrderActive,
  type DateChoice,
} from './orderHelpers';
import { markNextPaymentForPayNow, modifyPayments } from './paymentMarkHelpers';
import type {
  GroupedOrders,
  MissedPayments,
  NextPaymentsByDayRange,
  Order,
  OrdersFilter,
  PaymentDetail,
  VirtualCardDetails,
} from './types';

export type OrderManagementState = {
  /** All pages together. */
  orders: GroupedOrders;
  nextPayments: PaymentDetail[];
  perPage: number;
  /** The page that was asked for last. */
  page: number;
  searchTerm: string;
  /** The last page was full, so there may be another. */
  canLoadMoreOrders: boolean;
  status: OrdersFilter;
  /** The list is to be loaded anew, from page 1. */
  forceRefresh: boolean;
  startDate: string;
  endDate: string;
  isLoadingOrders: boolean;
  /** The last page asked for didn't come. */
  hasLoadingOrdersFailed: boolean;
  /** The first page since the last reset has come, or failed. */
  firstLoadingDone: boolean;
  disableOrderListAutoScroll: boolean;
  /** The order whose screen is open, also before it has come. */
  openOrderUUID: string;
  orderDetails: Order;
  isLoadingOrderDetails: boolean;
  /** Why the last load of the open order brought nothing. */
  orderDetailsFailure: '' | 'failed' | 'missing';
  /** The instalment whose reschedule status was asked for last. The next five are about it, and no other. */
  reschedulePaymentUUID: string;
  /** Why there is no status: it can't be moved, or the answer didn't come. */
  rescheduleStatusFailure: '' | 'refused' | 'failed';
  possibleRescheduleDates: DateChoice[];
  canBeRescheduledPastDueDateForFree: boolean;
  availablePostDueDateReschedulesForPayment: number;
  rescheduleFeeInCents: number;
  nextPaymentsByDayRange: NextPaymentsByDayRange | null;
  isLoadingNextPaymentsByDayRange: boolean;
  missedPayments: MissedPayments;
  /** Unless it is done, nobody knows that none is missed. It stays done when a later answer doesn't come. */
  missedPaymentsStatus: RequestStatus;
  isLoadingVirtualCardDetails: boolean;
  virtualCardDetails: VirtualCardDetails;
  isProcessingBundledPayment: boolean;
  isBundledPaymentSuccess: boolean;
  /** What the last payment was for: its outcome is no other's. */
  bundledPaymentInstallments: string[];
  bundledPaymentMakePaymentError: string;
};

const noOrders: GroupedOrders = { requiresAttention: [], ok: [], number_of_orders: 0 };
const noRescheduleStatus = {
  rescheduleStatusFailure: '' as const,
  possibleRescheduleDates: [] as DateChoice[],
  canBeRescheduledPastDueDateForFree: false,
  availablePostDueDateReschedulesForPayment: 0,
  rescheduleFeeInCents: 0,
};

/** Without the date library: every start makes this state, and most first screens show no date. */
function yearsAgo(years: number): string {
  const date = new Date();
  date.setFullYear(date.getFullYear() - years);
  return date.toISOString();
}

const initialState: OrderManagementState = {
  orders: noOrders,
  nextPayments: [],
  perPage: LIMIT_ORDERS_PER_PAGE,
  page: 1,
  searchTerm: '',
  canLoadMoreOrders: true,
  status: 'upcoming-payments',
  forceRefresh: false,
  startDate: yearsAgo(3),
  endDate: yearsAgo(0),
  isLoadingOrders: false,
  hasLoadingOrdersFailed: false,
  firstLoadingDone: false,
  disableOrderListAutoScroll: true,
  openOrderUUID: '',
  orderDetails: makeEmptyOrder(),
  isLoadingOrderDetails: false,
  orderDetailsFailure: '',
  reschedulePaymentUUID: '',
  ...noRescheduleStatus,
  nextPaymentsByDayRange: null,
  isLoadingNextPaymentsByDayRange: false,
  missedPayments: { payment_details: [], total_record: 0 },
  missedPaymentsStatus: 'initial',
  isLoadingVirtualCardDetails: false,
  virtualCardDetails: emptyVirtualCardDetails,
  isProcessingBundledPayment: false,
  isBundledPaymentSuccess: false,
  bundledPaymentInstallments: [],
  bundledPaymentMakePaymentError: '',
};

/** An order as the list holds it. */
function listed(order: Order): Order {
  const marked = { ...order, payment_details: modifyPayments(order.payment_details) };
  return { ...marked, has_waivable_fees: doesOrderHaveWaivableFee(marked) };
}

/** Orders move on to the next page when a newer one comes in: what arrives again takes the place of the old record. */
function addPage(orders: GroupedOrders, page: Order[]): GroupedOrders {
  const arrived = new Set(page.map((order) => order.order_uuid));
  const isOld = (order: Order) => !arrived.has(order.order_uuid);
  const added = groupOrders(page.map(listed), true);
  const requiresAttention = [...orders.requiresAttention.filter(isOld), ...added.requiresAttention];
  const ok = [...orders.ok.filter(isOld), ...added.ok];
  return { requiresAttention, ok, number_of_orders: requiresAttention.length + ok.length };
}

/** Asks the plain state: a draft of a thousand orders takes its time. */
const listsOf = (state: OrderManagementState): GroupedOrders => original(state)!.orders;

const findListed = (state: OrderManagementState, uuid: string): Order | undefined => {
  const { requiresAttention, ok } = listsOf(state);
  return [...requiresAttention, ...ok].find((order) => order.order_uuid === uuid);
};

/** What an order's own screen learns shows in the list, too, without loading that again. */
function updateListed(state: OrderManagementState, order: Order) {
  if (!findListed(state, order.order_uuid)) return;
  const { requiresAttention, ok } = listsOf(state);
  const update = (one: Order) => (one.order_uuid === order.order_uuid ? listed(order) : one);
  state.orders.requiresAttention = requiresAttention.map(update);
  state.orders.ok = ok.map(update);
  // It leaves this list, and every later order moves up a place: the next page would skip one.
  const isActive = isOrderActive(order.current_order_status_code, Boolean(order.is_paid));
  if (state.status === 'active' && !isActive) state.forceRefresh = true;
}

/** Page 1 of an empty list; the page that was on its way is dropped by its watcher. */
function startListAgain(state: OrderManagementState) {
  state.orders = noOrders;
  state.page = 1;
  state.canLoadMoreOrders = true;
  state.firstLoadingDone = false;
  state.isLoadingOrders = false;
  state.hasLoadingOrdersFailed = false;
}

export const orderMangementPageReducer = createReducer(initialState, (builder) =>
  builder
    .addCase(actions.getUserOrders, (state) => {
      state.isLoadingOrders = true;
      state.hasLoadingOrdersFailed = false;
      state.forceRefresh = false;
    })
    .addCase(actions.receiveOrders, (state, { orders }) => {
      state.orders = addPage(listsOf(state), orders);
      state.canLoadMoreOrders = orders.length >= LIMIT_ORDERS_PER_PAGE;
      state.forceRefresh = false;
      state.isLoadingOrders = false;
      state.firstLoadingDone = true;
    })
    .addCase(actions.receiveOrdersFailure, (state) => {
      state.page = Math.max(1, state.page - 1);
      state.hasLoadingOrdersFailed = true;
      state.isLoadingOrders = false;
      state.firstLoadingDone = true;
    })
    .addCase(actions.refreshOrderRequest, (state) => {
      startListAgain(state);
      state.forceRefresh = true;
    })
    .addCase(getUpcomingPaymentsRequest, (state) => {
      if (state.status === 'upcoming-payments') state.forceRefresh = false;
    })
    .addCase(actions.loadMoreOrders, (state) => {
      state.page += 1;
    })
    .addCase(actions.onStatusChange, (state, { status }) => {
      startListAgain(state);
      state.status = status;
      state.forceRefresh = true;
      state.disableOrderListAutoScroll = true;
    })
    .addCase(actions.onStartDateChange, (state, { startDate }) => {
      startListAgain(state);
      state.startDate = startDate;
    })
    .addCase(actions.onEndDateChange, (state, { endDate }) => {
      startListAgain(state);
      state.endDate = endDate;
    })

    .addCase(actions.getOrderDetails, (state, { orderUUID }) => {
      state.openOrderUUID = orderUUID;
      state.isLoadingOrderDetails = true;
      state.orderDetailsFailure = '';
      if (state.orderDetails.order_uuid === orderUUID) return;
      // The list knows it already, all but what its own screen adds.
      state.orderDetails = findListed(state, orderUUID) ?? makeEmptyOrder();
    })
    .addCase(actions.getOrderDetailsSuccess, (state, { orderDetails }) => {
      state.isLoadingOrderDetails = false;
      updateListed(state, orderDetails);
      state.orderDetails = orderDetails.long_term_lending_details
        ? orderDetails
        : {
            ...orderDetails,
            payment_details: markNextPaymentForPayNow(modifyPayments(orderDetails.payment_details)),
          };
    })
    .addCase(actions.getOrderDetailsFailure, (state, { isMissing }) => {
      state.isLoadingOrderDetails = false;
      state.orderDetailsFailure = isMissing ? 'missing' : 'failed';
    })
    .addCase(actions.clearOrders, (state) => {
      state.openOrderUUID = '';
      state.orderDetails = makeEmptyOrder();
      state.isLoadingOrderDetails = false;
      state.orderDetailsFailure = '';
    })

    .addCase(actions.getVirtualCardDetails, (state) => {
      state.isLoadingVirtualCardDetails = true;
    })
    .addCase(actions.getVirtualCardDetailsSuccess, (state, { virtualCardDetails }) => {
      state.virtualCardDetails = virtualCardDetails;
      state.isLoadingVirtualCardDetails = false;
    })
    .addCase(actions.getVirtualCardDetailsFailure, (state) => {
      state.isLoadingVirtualCardDetails = false;
    })
    .addCase(actions.clearVirtualCardDetails, (state) => {
      state.virtualCardDetails = emptyVirtualCardDetails;
      state.isLoadingVirtualCardDetails = false;
    })

    .addCase(actions.getNextPaymentsSuccess, (state, { nextPayments }) => {
      state.nextPayments = nextPayments;
    })
    .addCase(actions.getNextPaymentsByDayRange, (state) => {
      state.isLoadingNextPaymentsByDayRange = true;
    })
    .addCase(actions.getNextPaymentsByDayRangeSuccess, (state, { nextPaymentsByDayRange: ranges }) => {
      state.nextPaymentsByDayRange = {
        nextSeven: modifyPayments(ranges.nextSeven),
        nextFourteen: modifyPayments(ranges.nextFourteen),
        nextThirty: modifyPayments(ranges.nextThirty),
        futurePayment: modifyPayments(ranges.futurePayment),
      };
      state.isLoadingNextPaymentsByDayRange = false;
    })
    .addCase(actions.getNextPaymentsByDayRangeFailure, (state) => {
      state.isLoadingNextPaymentsByDayRange = false;
    })
    .addCase(actions.getMissedPaymentsRequest, (state) => {
      if (state.missedPaymentsStatus !== 'done') state.missedPaymentsStatus = 'inProgress';
    })
    .addCase(actions.getMissedPaymentsSuccess, (state, { missedPayments }) => {
      state.missedPayments = {
        payment_details: modifyPayments(missedPayments?.payment_details ?? []),
        total_record: missedPayments?.total_record,
      };
      state.missedPaymentsStatus = 'done';
    })
    .addCase(actions.getMissedPaymentsFailure, (state) => {
      if (state.missedPaymentsStatus !== 'done') state.missedPaymentsStatus = 'error';
    })

    // Days that were offered for another instalment must not be taken for this one.
    .addCase(actions.getPaymentRescheduleStatus, (state, { paymentUUID }) => {
      Object.assign(state, noRescheduleStatus, { reschedulePaymentUUID: paymentUUID });
    })
    .addCase(actions.getPaymentRescheduleStatusFailure, (state, { isRefused }) => {
      state.rescheduleStatusFailure = isRefused ? 'refused' : 'failed';
    })
    .addCase(actions.getPaymentRescheduleStatusSuccess, (state, { rescheduleStatus: status }) => {
      state.possibleRescheduleDates = customizePossibleRescheduleDates(status.possible_reschedule_dates);
      state.canBeRescheduledPastDueDateForFree = status.can_be_rescheduled_past_due_date_for_free;
      state.availablePostDueDateReschedulesForPayment =
        status.available_post_due_date_reschedules_for_payment;
      state.rescheduleFeeInCents = status.reschedule_fee_in_cents;
    })

    .addCase(actions.makeBundledPaymentRequest, (state, { installment_uuids }) => {
      if (state.isProcessingBundledPayment) return; // Its watcher drops it, too.
      state.bundledPaymentInstallments = installment_uuids;
      state.isProcessingBundledPayment = true;
      state.isBundledPaymentSuccess = false;
      state.bundledPaymentMakePaymentError = '';
    })
    .addCase(actions.makeBundledPaymentSuccess, (state) => {
      state.isProcessingBundledPayment = false;
      state.isBundledPaymentSuccess = true;
    })
    .addCase(actions.makeBundledPaymentFailure, (state, { error }) => {
      state.isProcessingBundledPayment = false;
      state.bundledPaymentMakePaymentError = error;
    })
    .addCase(actions.clearBundledPaymentSuccessFlag, (state) => {
      state.isBundledPaymentSuccess = false;
    })
    .addCase(actions.clearBundledPaymentsError, (state) => {
      state.bundledPaymentMakePaymentError = '';
    }),
);
