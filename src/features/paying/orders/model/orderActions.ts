import { defineAction } from '@/core/utils/defineAction';
import type { OrdersQuery } from './ordersApi';
import type {
  MissedPayments,
  NextPaymentsByDayRange,
  Order,
  OrdersFilter,
  PaymentDetail,
  RescheduleStatus,
  VirtualCardDetails,
} from './types';

// The list of orders. A changed filter, a changed date and a refresh empty it, and drop the page that is on its way.

export const getUserOrders = defineAction(
  'ORDER_MANAGEMENT/GET_USER_ORDERS_REQUEST',
  (queryset: OrdersQuery) => ({ queryset }),
);
export const receiveOrders = defineAction('ORDER_MANAGEMENT/GET_USER_ORDERS_SUCCESS', (orders: Order[]) => ({
  orders,
}));
export const receiveOrdersFailure = defineAction('ORDER_MANAGEMENT/GET_USER_ORDERS_FAILURE');
export const refreshOrderRequest = defineAction('ORDER_MANAGEMENT/REFRESH_USER_ORDERS_REQUEST');
/** Turns to the next page; who sends it asks for that page. */
export const loadMoreOrders = defineAction('ORDER_MANAGEMENT/LOAD_MORE_ORDERS');
export const onStatusChange = defineAction('ORDER_MANAGEMENT/ON_STATUS_CHANGE', (status: OrdersFilter) => ({
  status,
}));
export const onStartDateChange = defineAction(
  'ORDER_MANAGEMENT/ON_START_DATE_CHANGE',
  (startDate: string) => ({ startDate }),
);
export const onEndDateChange = defineAction('ORDER_MANAGEMENT/ON_END_DATE_CHANGE', (endDate: string) => ({
  endDate,
}));

// One order

export const getOrderDetails = defineAction(
  'ORDER_MANAGEMENT/GET_ORDER_DETAILS_REQUEST',
  (orderUUID: string) => ({ orderUUID }),
);
export const getOrderDetailsSuccess = defineAction(
  'ORDER_MANAGEMENT/GET_ORDER_DETAILS_SUCCESS',
  (orderDetails: Order) => ({ orderDetails }),
);
/** `isMissing`: there is no such order, or it is somebody else's. */
export const getOrderDetailsFailure = defineAction(
  'ORDER_MANAGEMENT/GET_ORDER_DETAILS_FAILURE',
  (isMissing = false) => ({
    isMissing,
  }),
);
/** After a change to an order. The shopper may have gone on to another one meanwhile, and that one stays. */
export const reloadOrder = defineAction('ORDER_MANAGEMENT/RELOAD_ORDER', (orderUUID: string) => ({
  orderUUID,
}));
/** For the screen of an order when it goes: drops the order, also one that is on its way. */
export const clearOrders = defineAction('ORDER_MANAGEMENT/CLEAR_ORDER_DETAILS');
export const changeOrderPaymentMethod = defineAction(
  'ORDER_MANAGEMENT/CHANGE_ORDER_PAYMENT_METHOD_REQUEST',
  (orderId: string, data: { vault_account_token: string }) => ({ orderId, data }),
);
export const changeOrderPaymentMethodSuccess = defineAction(
  'ORDER_MANAGEMENT/CHANGE_ORDER_PAYMENT_METHOD_SUCCESS',
);
export const changeOrderPaymentMethodFailure = defineAction(
  'ORDER_MANAGEMENT/CHANGE_ORDER_PAYMENT_METHOD_FAILURE',
);

// The one-time card that paid an order

export const getVirtualCardDetails = defineAction(
  'ORDER_MANAGEMENT/GET_VIRTUAL_CARD_DETAILS_REQUEST',
  (programToken: string, virtualCardToken: string) => ({ programToken, virtualCardToken }),
);
export const getVirtualCardDetailsSuccess = defineAction(
  'ORDER_MANAGEMENT/GET_VIRTUAL_CARD_DETAILS_SUCCESS',
  (virtualCardDetails: VirtualCardDetails) => ({ virtualCardDetails }),
);
export const getVirtualCardDetailsFailure = defineAction('ORDER_MANAGEMENT/GET_VIRTUAL_CARD_DETAILS_FAILURE');
/** Drops the card's number, also one that is on its way. */
export const clearVirtualCardDetails = defineAction('ORDER_MANAGEMENT/CLEAR_VIRTUAL_CARD_DETAILS');

// Instalments

export const getNextPayments = defineAction(
  'ORDER_MANAGEMENT/GET_NEXT_PAYMENTS_REQUEST',
  (paymentsCount: number) => ({
    paymentsCount,
  }),
);
export const getNextPaymentsSuccess = defineAction(
  'ORDER_MANAGEMENT/GET_NEXT_PAYMENTS_SUCCESS',
  (nextPayments: PaymentDetail[]) => ({
    nextPayments,
  }),
);
export const getNextPaymentsFailure = defineAction('ORDER_MANAGEMENT/GET_NEXT_PAYMENTS_FAILURE');

export const getNextPaymentsByDayRange = defineAction(
  'ORDER_MANAGEMENT/GET_NEXT_PAYMENTS_BY_DAY_RANGE_REQUEST',
);
export const getNextPaymentsByDayRangeSuccess = defineAction(
  'ORDER_MANAGEMENT/GET_NEXT_PAYMENTS_BY_DAY_RANGE_SUCCESS',
  (nextPaymentsByDayRange: NextPaymentsByDayRange) => ({ nextPaymentsByDayRange }),
);
export const getNextPaymentsByDayRangeFailure = defineAction(
  'ORDER_MANAGEMENT/GET_NEXT_PAYMENTS_BY_DAY_RANGE_FAILURE',
);

/** With 0 and 0 only their number comes. */
export const getMissedPaymentsRequest = defineAction(
  'ORDER_MANAGEMENT/GET_MISSED_PAYMENTS_REQUEST',
  (offset: number, limit: number) => ({ offset, limit }),
);
export const getMissedPaymentsSuccess = defineAction(
  'ORDER_MANAGEMENT/GET_MISSED_PAYMENTS_SUCCESS',
  (missedPayments: MissedPayments | undefined) => ({ missedPayments }),
);
export const getMissedPaymentsFailure = defineAction('ORDER_MANAGEMENT/GET_MISSED_PAYMENTS_FAILURE');

export const getPaymentRescheduleStatus = defineAction(
  'ORDER_MANAGEMENT/PAYMENT_RESCHEDULE_STATUS_REQUEST',
  (paymentUUID: string) => ({ paymentUUID }),
);
export const getPaymentRescheduleStatusSuccess = defineAction(
  'ORDER_MANAGEMENT/PAYMENT_RESCHEDULE_STATUS_SUCCESS',
  (rescheduleStatus: RescheduleStatus) => ({ rescheduleStatus }),
);
/** `isRefused`: the back end doesn't let this instalment be moved. */
export const getPaymentRescheduleStatusFailure = defineAction(
  'ORDER_MANAGEMENT/PAYMENT_RESCHEDULE_STATUS_FAILURE',
  (isRefused = false) => ({ isRefused }),
);

// Paying chosen instalments of one order

export type BundledPayment = {
  /** The order's uuid. */
  order_id: string;
  user_id: string;
  installment_uuids: string[];
  payment_method_token: string;
};
export const makeBundledPaymentRequest = defineAction(
  'ORDER_MANAGEMENT/BUNDLED_PAYMENT_MAKE_PAYMENT_REQUEST',
  (payment: BundledPayment) => payment,
);
export const makeBundledPaymentSuccess = defineAction(
  'ORDER_MANAGEMENT/BUNDLED_PAYMENT_MAKE_PAYMENT_SUCCESS',
);
export const makeBundledPaymentFailure = defineAction(
  'ORDER_MANAGEMENT/BUNDLED_PAYMENT_MAKE_PAYMENT_FAILURE',
  (error: string) => ({
    error,
  }),
);
export const clearBundledPaymentSuccessFlag = defineAction(
  'ORDER_MANAGEMENT/BUNDLED_PAYMENT_CLEAR_SUCCESS_FLAG',
);
export const clearBundledPaymentsError = defineAction('ORDER_MANAGEMENT/BUNDLED_PAYMENT_CLEAR_ERRORS');
