/*
 * Action types and creators for logging out: a request with an optional reason, then success or
 * failure. `as const` keeps each `type` literal, so reducers can narrow on it.
 */
import type { LOGOUT_REASON } from '@/features/auth/logoutReason';

export const LOGOUT_REQUEST = 'MENU/LOGOUT_REQUEST';
export const LOGOUT_FAILURE = 'MENU/LOGOUT_FAILURE';
export const LOGOUT_SUCCESS = 'MENU/LOGOUT_SUCCESS';

export const logoutRequest = (reason?: LOGOUT_REASON) => ({ type: LOGOUT_REQUEST, payload: reason }) as const;
export const logoutFailure = (error: unknown) => ({ type: LOGOUT_FAILURE, payload: error }) as const;
export const logoutSuccess = () => ({ type: LOGOUT_SUCCESS }) as const;
