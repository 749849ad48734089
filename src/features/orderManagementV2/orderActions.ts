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

/** An action that carries its arguments as fields of its own. */
function action<Name extends string, Args extends unknown[], Fields extends object>(
  name: Name,
  fields: (...args: Args) => Fields,
) {
  const type = `ORDER_MANAGEMENT/${name}` as const;
  return Object.assign((...args: Args) => ({ type, ...fields(...args) }), { type });
}
const nothing = () => ({});

// The list of orders. A changed filter, a changed date and a refresh empty it, and drop the page that is on its way.

export const getUserOrders = action('GET_USER_ORDERS_REQUEST', (queryset: OrdersQuery) => ({ queryset }));
export const receiveOrders = action('GET_USER_ORDERS_SUCCESS', (orders: Order[]) => ({ orders }));
export const receiveOrdersFailure = action('GET_USER_ORDERS_FAILURE', nothing);
export const refreshOrderRequest = action('REFRESH_USER_ORDERS_REQUEST', nothing);
/** Turns to the next page; who sends it asks for that page. */
export const loadMoreOrders = action('LOAD_MORE_ORDERS', nothing);
export const onStatusChange = action('ON_STATUS_CHANGE', (status: OrdersFilter) => ({ status }));
export const onStartDateChange = action('ON_START_DATE_CHANGE', (startDate: string) => ({ startDate }));
export const onEndDateChange = action('ON_END_DATE_CHANGE', (endDate: string) => ({ endDate }));

// One order

/** With a payment method or chosen instalments the order comes priced for them. */
const orderQuery = (orderUUID: string, bundledPaymentMethod?: string, bundledPayments?: string[]) => ({
  orderUUID,
  bundledPaymentMethod,
  bundledPayments,
});
export const getOrderDetails = action('GET_ORDER_DETAILS_REQUEST', orderQuery);
/** `isPriced`: it holds fees of a payment that hasn't been made. */
export const getOrderDetailsSuccess = action(
  'GET_ORDER_DETAILS_SUCCESS',
  (orderDetails: Order, isPriced = false) => ({ orderDetails, isPriced }),
);
/** `isMissing`: there is no such order, or it is somebody else's. */
export const getOrderDetailsFailure = action('GET_ORDER_DETAILS_FAILURE', (isMissing = false) => ({
  isMissing,
}));
/** After a change to an order. The shopper may have gone on to another one meanwhile, and that one stays. */
export const reloadOrder = action('RELOAD_ORDER', orderQuery);
/** For the screen of an order when it goes: drops the order, also one that is on its way. */
export const clearOrders = action('CLEAR_ORDER_DETAILS', nothing);
export const changeOrderPaymentMethod = action(
  'CHANGE_ORDER_PAYMENT_METHOD_REQUEST',
  (orderId: string, data: { vault_account_token: string }, payments?: string[]) => ({
    orderId,
    data,
    payments,
  }),
);
export const changeOrderPaymentMethodSuccess = action('CHANGE_ORDER_PAYMENT_METHOD_SUCCESS', nothing);
export const changeOrderPaymentMethodFailure = action('CHANGE_ORDER_PAYMENT_METHOD_FAILURE', nothing);

// The one-time card that paid an order

export const getVirtualCardDetails = action(
  'GET_VIRTUAL_CARD_DETAILS_REQUEST',
  (programToken: string, virtualCardToken: string) => ({ programToken, virtualCardToken }),
);
export const getVirtualCardDetailsSuccess = action(
  'GET_VIRTUAL_CARD_DETAILS_SUCCESS',
  (virtualCardDetails: VirtualCardDetails) => ({ virtualCardDetails }),
);
export const getVirtualCardDetailsFailure = action('GET_VIRTUAL_CARD_DETAILS_FAILURE', nothing);
/** Drops the card's number, also one that is on its way. */
export const clearVirtualCardDetails = action('CLEAR_VIRTUAL_CARD_DETAILS', nothing);

// Instalments

export const getNextPayments = action('GET_NEXT_PAYMENTS_REQUEST', (paymentsCount: number) => ({
  paymentsCount,
}));
export const getNextPaymentsSuccess = action(
  'GET_NEXT_PAYMENTS_SUCCESS',
  (nextPayments: PaymentDetail[]) => ({
    nextPayments,
  }),
);
export const getNextPaymentsFailure = action('GET_NEXT_PAYMENTS_FAILURE', nothing);

export const getNextPaymentsByDayRange = action('GET_NEXT_PAYMENTS_BY_DAY_RANGE_REQUEST', nothing);
export const getNextPaymentsByDayRangeSuccess = action(
  'GET_NEXT_PAYMENTS_BY_DAY_RANGE_SUCCESS',
  (nextPaymentsByDayRange: NextPaymentsByDayRange) => ({ nextPaymentsByDayRange }),
);
export const getNextPaymentsByDayRangeFailure = action('GET_NEXT_PAYMENTS_BY_DAY_RANGE_FAILURE', nothing);

/** With 0 and 0 only their number comes. */
export const getMissedPaymentsRequest = action(
  'GET_MISSED_PAYMENTS_REQUEST',
  (offset: number, limit: number) => ({ offset, limit }),
);
export const getMissedPaymentsSuccess = action(
  'GET_MISSED_PAYMENTS_SUCCESS',
  (missedPayments: MissedPayments | undefined) => ({ missedPayments }),
);
export const getMissedPaymentsFailure = action('GET_MISSED_PAYMENTS_FAILURE', nothing);

export const getPaymentRescheduleStatus = action(
  'PAYMENT_RESCHEDULE_STATUS_REQUEST',
  (paymentUUID: string) => ({ paymentUUID }),
);
export const getPaymentRescheduleStatusSuccess = action(
  'PAYMENT_RESCHEDULE_STATUS_SUCCESS',
  (rescheduleStatus: RescheduleStatus) => ({ rescheduleStatus }),
);
/** `isRefused`: the back end doesn't let this instalment be moved. */
export const getPaymentRescheduleStatusFailure = action(
  'PAYMENT_RESCHEDULE_STATUS_FAILURE',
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
export const makeBundledPaymentRequest = action(
  'BUNDLED_PAYMENT_MAKE_PAYMENT_REQUEST',
  (payment: BundledPayment) => payment,
);
export const makeBundledPaymentSuccess = action('BUNDLED_PAYMENT_MAKE_PAYMENT_SUCCESS', nothing);
export const makeBundledPaymentFailure = action('BUNDLED_PAYMENT_MAKE_PAYMENT_FAILURE', (error: string) => ({
  error,
}));
export const clearBundledPaymentSuccessFlag = action('BUNDLED_PAYMENT_CLEAR_SUCCESS_FLAG', nothing);
export const clearBundledPaymentsError = action('BUNDLED_PAYMENT_CLEAR_ERRORS', nothing);
