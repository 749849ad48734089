export const GET_PAYMENT_METHODS_REQUEST = 'PAYMENT_METHOD_MANAGEMENT/GET_PAYMENT_METHODS_REQUEST';

/** With an order's uuid: the methods that may pay that order. */
export const getPaymentMethodsRequest = (orderUUID?: string) =>
  ({ type: GET_PAYMENT_METHODS_REQUEST, orderUUID }) as const;
