/*
 * Defines the actions for reading the credit-building status, applying for the programme and
 * cancelling it. Each of the three has a request that starts the work and a success or failure
 * that reports its end. The sagas listen for the requests by their type strings and dispatch the
 * outcomes.
 */
import type { VorplaUpStatus } from './types';

/**
 * The type strings must stay unique across the store, which is what the shared prefix is for.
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

/**
 * `as const` keeps the type string literal, so a check of `type` narrows `VorplaUpAction` to one
 * action and its fields.
 */
export const getVorplaUpStatusRequest = () => ({ type: GET_VORPLA_UP_STATUS_REQUEST }) as const;
export const getVorplaUpStatusSuccess = (vorplaUp: VorplaUpStatus | null) =>
  ({ type: GET_VORPLA_UP_STATUS_SUCCESS, vorplaUp }) as const;
/**
 * Carries whatever was thrown, so a reader has to narrow it before use.
 */
export const getVorplaUpStatusFailure = (errors: unknown) =>
  ({ type: GET_VORPLA_UP_STATUS_FAILURE, errors }) as const;

/** The callback is called once the back end has taken the shopper in. */
export const applyVorplaUpRequest = (callback: () => void) =>
  ({ type: APPLY_VORPLA_UP_REQUEST, callback }) as const;
/**
 * Null fits an answer without a body. The saga follows a No Content answer with a status request.
 */
export const applyVorplaUpSuccess = (vorplaUp: VorplaUpStatus | null) =>
  ({ type: APPLY_VORPLA_UP_SUCCESS, vorplaUp }) as const;
export const applyVorplaUpFailure = (errors: unknown) => ({ type: APPLY_VORPLA_UP_FAILURE, errors }) as const;

export const cancelVorplaUpRequest = () => ({ type: CANCEL_VORPLA_UP_REQUEST }) as const;
export const cancelVorplaUpSuccess = (vorplaUp: VorplaUpStatus | null) =>
  ({ type: CANCEL_VORPLA_UP_SUCCESS, vorplaUp }) as const;
export const cancelVorplaUpFailure = (errors: unknown) =>
  ({ type: CANCEL_VORPLA_UP_FAILURE, errors }) as const;

export const resetVorplaUpStateOnLogout = () => ({ type: RESET_VORPLA_UP_STATE_ON_LOGOUT }) as const;

/**
 * Derived from the creators, so a changed payload reaches the union by itself. A new creator has
 * to be added here by hand.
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
