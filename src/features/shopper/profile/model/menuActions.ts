/*
 * Defines the actions of signing out. The request may carry a reason, and its handler takes a
 * missing one as the shopper's own wish.
 */
import { defineAction } from '@/core/utils/defineAction';
import type { LOGOUT_REASON } from '@/core/store/logoutReason';

export const LOGOUT_REQUEST = 'MENU/LOGOUT_REQUEST';
export const LOGOUT_FAILURE = 'MENU/LOGOUT_FAILURE';
export const LOGOUT_SUCCESS = 'MENU/LOGOUT_SUCCESS';

export const logoutRequest = defineAction(LOGOUT_REQUEST, (reason?: LOGOUT_REASON) => ({ payload: reason }));
export const logoutFailure = defineAction(LOGOUT_FAILURE, (error: unknown) => ({ payload: error }));
export const logoutSuccess = defineAction(LOGOUT_SUCCESS);
