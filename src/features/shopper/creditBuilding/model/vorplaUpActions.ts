/*
 * Defines the actions of the credit-building programme: loading the status, joining, cancelling
 * and clearing everything at logout. The first three each come as a request, a success and a
 * failure, with a type constant and a creator built on it by `defineAction`. Success actions carry
 * the status under `vorplaUp`, and failures carry whatever was thrown under `errors`. The union at
 * the end gathers what the creators return.
 */
import { defineAction } from '@/core/utils/defineAction';
import type { VorplaUpStatus } from './types';

/**
 * These strings tell the actions apart when the app runs, so each has to stay unique in the whole
 * store; the prefix helps with that.
 */
export const GET_VORPLA_UP_STATUS_REQUEST = 'VORPLA_UP/GET_VORPLA_UP_STATUS_REQUEST';
export const GET_VORPLA_UP_STATUS_SUCCESS = 'VORPLA_UP/GET_VORPLA_UP_STATUS_SUCCESS';
export const GET_VORPLA_UP_STATUS_FAILURE = 'VORPLA_UP/GET_VORPLA_UP_STATUS_FAILURE';
export const APPLY_VORPLA_UP_REQUEST = 'VORPLA_UP/APPLY_VORPLA_UP_REQUEST';
export const APPLY_VORPLA_UP_SUCCESS = 'VORPLA_UP/APPLY_VORPLA_UP_SUCCESS';
export const APPLY_VORPLA_UP_FAILURE = 'VORPLA_UP/APPLY_VORPLA_UP_FAILURE';
export const CANCEL_VORPLA_UP_REQUEST = 'VORPLA_UP/CANCEL_VORPLA_UP_REQUEST';
export const CANCEL_VORPLA_UP_SUCCESS = 'VORPLA_UP/CANCEL_VORPLA_UP_SUCCESS';
export const CANCEL_VORPLA_UP_FAILURE = 'VORPLA_UP/CANCEL_VORPLA_UP_FAILURE';
export const RESET_VORPLA_UP_STATE_ON_LOGOUT = 'VORPLA_UP/RESET_VORPLA_UP_STATE_ON_LOGOUT';

export const getVorplaUpStatusRequest = defineAction(GET_VORPLA_UP_STATUS_REQUEST);
/**
 * Here the status is required, unlike in the successes of joining and cancelling.
 */
export const getVorplaUpStatusSuccess = defineAction(
  GET_VORPLA_UP_STATUS_SUCCESS,
  (vorplaUp: VorplaUpStatus) => ({ vorplaUp }),
);
/**
 * `unknown`, since anything can be thrown: whoever reads it has to narrow it first.
 */
export const getVorplaUpStatusFailure = defineAction(GET_VORPLA_UP_STATUS_FAILURE, (errors: unknown) => ({
  errors,
}));

/** The callback is called once the back end has taken the shopper in. */
export const applyVorplaUpRequest = defineAction(APPLY_VORPLA_UP_REQUEST, (callback: () => void) => ({
  callback,
}));
/**
 * Optional because the back end may take the shopper in without sending a status. A reader has to
 * handle undefined and not store it as the new status.
 */
export const applyVorplaUpSuccess = defineAction(APPLY_VORPLA_UP_SUCCESS, (vorplaUp?: VorplaUpStatus) => ({
  vorplaUp,
}));
export const applyVorplaUpFailure = defineAction(APPLY_VORPLA_UP_FAILURE, (errors: unknown) => ({ errors }));

export const cancelVorplaUpRequest = defineAction(CANCEL_VORPLA_UP_REQUEST);
/**
 * May lack the status for the same reason as the success of joining.
 */
export const cancelVorplaUpSuccess = defineAction(CANCEL_VORPLA_UP_SUCCESS, (vorplaUp?: VorplaUpStatus) => ({
  vorplaUp,
}));
export const cancelVorplaUpFailure = defineAction(CANCEL_VORPLA_UP_FAILURE, (errors: unknown) => ({
  errors,
}));

export const resetVorplaUpStateOnLogout = defineAction(RESET_VORPLA_UP_STATE_ON_LOGOUT);

/**
 * Built from the creators, so a changed field shows up here by itself. A new creator has to be
 * added by hand.
 */
export type VorplaUpAction = ReturnType<
  | typeof getVorplaUpStatusRequest
  | typeof getVorplaUpStatusSuccess
  | typeof getVorplaUpStatusFailure
  | typeof applyVorplaUpRequest
  | typeof applyVorplaUpSuccess
  | typeof applyVorplaUpFailure
  | typeof cancelVorplaUpRequest
  | typeof cancelVorplaUpSuccess
  | typeof cancelVorplaUpFailure
  | typeof resetVorplaUpStateOnLogout
>;
