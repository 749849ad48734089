export const GET_ORDER_DETAILS_REQUEST = 'ORDER_MANAGEMENT/GET_ORDER_DETAILS_REQUEST';

/** With a payment method or chosen instalments the order comes priced for them. */
export const getOrderDetails = (
  orderUUID: string,
  bundledPaymentMethod?: string,
  bundledPayments?: string[],
) => ({ type: GET_ORDER_DETAILS_REQUEST, orderUUID, bundledPaymentMethod, bundledPayments }) as const;

export const ON_STATUS_CHANGE = 'ORDER_MANAGEMENT/ON_STATUS_CHANGE';
/** The filter of the orders list. */
export const onStatusChange = (status: string) => ({ type: ON_STATUS_CHANGE, status }) as const;
