/*
 * Defines the action that carries a whole checkout object as its payload.
 */
import { defineAction } from '@/core/utils/defineAction';
import type { CheckoutObject } from './types';

export const SET_CHECKOUT_OBJECT = 'PURCHASE_REQUEST_CHECKOUT/SET_CHECKOUT_OBJECT';

export const setCheckout = defineAction(SET_CHECKOUT_OBJECT, (checkout: CheckoutObject) => ({
  payload: checkout,
}));
