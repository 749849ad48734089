import type { CheckoutObject } from './types';

export const SET_CHECKOUT_OBJECT = 'PURCHASE_REQUEST_CHECKOUT/SET_CHECKOUT_OBJECT';

export const setCheckout = (checkout: CheckoutObject) =>
  ({ type: SET_CHECKOUT_OBJECT, payload: checkout }) as const;
