/*
 * Keeps the Redux state behind the upcoming payments, the order totals, the count of orders with a
 * service fee, the split-order checkout and the ad flag. The reducers load nothing themselves: a
 * request action marks a load as running, and the matching success or failure action ends it. For
 * upcoming payments, the full load and the load of a further page share one list, one page number
 * and one failure flag. A further page must be announced by its request action before its success
 * arrives, since the request raises the page number that the success may lower again.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import type { SplitOrder } from './ordersApi';
import { UPCOMING_PAYMENTS_PER_PAGE } from './orderConstants';
import type { OrderSummary, OrderTotals, PaymentDetail, SplitOrderCheckoutResponse } from './types';

/**
 * 'done' means ended, not succeeded: the failure reducers set it, too.
 */
type Progress = 'initial' | 'inProgress' | 'done';

export type OrderManagementSliceState = {
  /** Offers of the advertising partner should be shown after a payment. */
  showRoktAd: boolean;
  isFetchingOrderTotals: Progress;
  orderTotals: OrderTotals | null;
  isFetchingUpcomingPayments: Progress;
  /** The last page asked for didn't come. */
  hasFetchingUpcomingPaymentsFailed: boolean;
  /** All pages together. */
  upcomingPayments: PaymentDetail[];
  isFetchingUpcomingPaymentsLoadMore: Progress;
  /** The page that was asked for last. */
  upcomingPaymentsPage: number;
  canLoadMoreUpcomingPayments: boolean;
  orderCountWithServiceFee: number;
  /**
   * Has its own 'error', so a count of 0 after a failed load can be told from a real 0.
   */
  fetchingOrderCountWithServiceFee: Progress | 'error';
  splitOrderCheckoutResponse: SplitOrderCheckoutResponse | null;
  splitOrderCheckoutUrlStatus: 'initial' | 'inProgress' | 'success' | 'failure';
};

const initialState: OrderManagementSliceState = {
  showRoktAd: false,
  isFetchingOrderTotals: 'initial',
  orderTotals: null,
  isFetchingUpcomingPayments: 'initial',
  hasFetchingUpcomingPaymentsFailed: false,
  upcomingPayments: [],
  isFetchingUpcomingPaymentsLoadMore: 'initial',
  upcomingPaymentsPage: 1,
  canLoadMoreUpcomingPayments: false,
  orderCountWithServiceFee: 0,
  fetchingOrderCountWithServiceFee: 'initial',
  splitOrderCheckoutResponse: null,
  splitOrderCheckoutUrlStatus: 'initial',
};

const PAGE_SIZE = Number(UPCOMING_PAYMENTS_PER_PAGE);

const slice = createSlice({
  name: 'orderManagement',
  initialState,
  reducers: {
    showRoktAd(state) {
      state.showRoktAd = true;
    },
    hideRoktAd(state) {
      state.showRoktAd = false;
    },

    getOrderTotalsRequest(state) {
      state.isFetchingOrderTotals = 'inProgress';
    },
    getOrdersTotalSuccess(state, { payload }: PayloadAction<OrderTotals>) {
      state.orderTotals = payload;
      state.isFetchingOrderTotals = 'done';
    },
    // Totals from an earlier load stay; after a failed first load they are still null.
    getOrdersTotalFailure(state) {
      state.isFetchingOrderTotals = 'done';
    },

    /** Loads the list anew, as many pages as were asked for so far. */
    getUpcomingPaymentsRequest(state) {
      // Neither the page number nor the old list is reset, so the list stays filled until the
      // answer replaces it. The order reducer handles this action as well and drops its
      // `forceRefresh` while its status is 'upcoming-payments'.
      state.isFetchingUpcomingPayments = 'inProgress';
      state.isFetchingUpcomingPaymentsLoadMore = 'initial';
      state.hasFetchingUpcomingPaymentsFailed = false;
    },
    getUpcomingPaymentsSuccess(state, { payload }: PayloadAction<PaymentDetail[]>) {
      state.upcomingPayments = payload;
      state.isFetchingUpcomingPayments = 'done';
      // The payload covers all pages so far, so it is measured against all of them. With pages of
      // 10 and page 3 reached, 30 payments mean there may be more, 29 mean there are none.
      state.canLoadMoreUpcomingPayments = payload.length >= state.upcomingPaymentsPage * PAGE_SIZE;
    },
    getUpcomingPaymentsFailure(state) {
      state.isFetchingUpcomingPayments = 'done';
      state.hasFetchingUpcomingPaymentsFailed = true;
    },
    getUpcomingPaymentsLoadMoreRequest(state) {
      state.upcomingPaymentsPage += 1;
      state.isFetchingUpcomingPaymentsLoadMore = 'inProgress';
      state.hasFetchingUpcomingPaymentsFailed = false;
    },
    getUpcomingPaymentsLoadMoreSuccess(state, { payload }: PayloadAction<PaymentDetail[]>) {
      // A payment that arrives again replaces its old record and moves to the end: A, B, C
      // followed by a page of B, D gives A, C, B, D.
      const arrived = new Set(payload.map((payment) => payment.payment_uuid));
      // An empty page doesn't count: the request raised 2 to 3, and this puts it back to 2.
      // Otherwise the next full load would be measured against a page that holds nothing.
      if (payload.length === 0) state.upcomingPaymentsPage -= 1;
      else
        state.upcomingPayments = [
          ...state.upcomingPayments.filter((payment) => !arrived.has(payment.payment_uuid)),
          ...payload,
        ];
      state.isFetchingUpcomingPaymentsLoadMore = 'done';
      // Here the payload is a single page, so it is compared with one page size and not with the
      // whole list.
      state.canLoadMoreUpcomingPayments = payload.length >= PAGE_SIZE;
    },
    /** The page still counts: the next load brings it along. */
    getUpcomingPaymentsLoadMoreFailure(state) {
      state.isFetchingUpcomingPaymentsLoadMore = 'done';
      state.hasFetchingUpcomingPaymentsFailed = true;
    },

    getOrderCountWithServiceFeeRequest(state) {
      state.fetchingOrderCountWithServiceFee = 'inProgress';
    },
    getOrderCountWithServiceFeeSuccess(state, { payload }: PayloadAction<OrderSummary>) {
      state.fetchingOrderCountWithServiceFee = 'done';
      state.orderCountWithServiceFee = payload.orders_with_service_fee_count;
    },
    // The last known count is kept.
    getOrderCountWithServiceFeeFailure(state) {
      state.fetchingOrderCountWithServiceFee = 'error';
    },

    /** The checkout page in which an order is split and paid later. */
    createPayLaterCheckoutRequest(state, _: PayloadAction<SplitOrder>) {
      // Clears the previous order's answer, so that its address can't be taken for the new one
      // while this request runs. The payload isn't stored; its type makes callers pass a
      // `SplitOrder`.
      state.splitOrderCheckoutResponse = null;
      state.splitOrderCheckoutUrlStatus = 'inProgress';
    },
    createPayLaterCheckoutSuccess(state, { payload }: PayloadAction<SplitOrderCheckoutResponse>) {
      state.splitOrderCheckoutResponse = payload;
      state.splitOrderCheckoutUrlStatus = 'success';
    },
    createPayLaterCheckoutFailure(state) {
      state.splitOrderCheckoutResponse = null;
      state.splitOrderCheckoutUrlStatus = 'failure';
    },
    /** The outcome was acted on, or nobody waits for it any more. The page still reads its address. */
    setPayLaterCheckoutSeen(state) {
      // The response stays until the next request or a failure clears it.
      state.splitOrderCheckoutUrlStatus = 'initial';
    },
  },
});

export const {
  showRoktAd,
  hideRoktAd,
  getOrderTotalsRequest,
  getOrdersTotalSuccess,
  getOrdersTotalFailure,
  getUpcomingPaymentsRequest,
  getUpcomingPaymentsSuccess,
  getUpcomingPaymentsFailure,
  getUpcomingPaymentsLoadMoreRequest,
  getUpcomingPaymentsLoadMoreSuccess,
  getUpcomingPaymentsLoadMoreFailure,
  getOrderCountWithServiceFeeRequest,
  getOrderCountWithServiceFeeSuccess,
  getOrderCountWithServiceFeeFailure,
  createPayLaterCheckoutRequest,
  createPayLaterCheckoutSuccess,
  createPayLaterCheckoutFailure,
  setPayLaterCheckoutSeen,
} = slice.actions;
export const orderManagementSliceReducer = slice.reducer;
