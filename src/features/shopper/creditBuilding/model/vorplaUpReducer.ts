/*
 * Keeps the shopper's credit-building record together with the flags of the three requests that
 * touch it: loading, applying and cancelling. An action is first turned into a partial change,
 * which is then spread over the old state. An action that isn't known here gives back the same
 * state object, so nothing that compares by reference sees a change.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import type { RequestStatus } from '@/core/store/requestStatus';
import type { VorplaUpStatus } from './types';
import * as actions from './vorplaUpActions';

type VorplaUpState = {
  vorplaUp: VorplaUpStatus | null;
  isFetching: boolean;
  isSubmitting: boolean;
  isCancelling: boolean;
  fetchingStatus: RequestStatus;
};

export const initialState: VorplaUpState = {
  vorplaUp: null,
  isFetching: false,
  isSubmitting: false,
  isCancelling: false,
  fetchingStatus: 'initial',
};

function changeOf(action: actions.VorplaUpAction): Partial<VorplaUpState> | undefined {
  switch (action.type) {
    case actions.GET_VORPLA_UP_STATUS_REQUEST:
      return { isFetching: true, fetchingStatus: 'inProgress' };
    case actions.GET_VORPLA_UP_STATUS_SUCCESS:
      // Flag, record and status change in one step, so no reader sees 'done' beside the old
      // record.
      return { isFetching: false, vorplaUp: action.vorplaUp, fetchingStatus: 'done' };
    case actions.GET_VORPLA_UP_STATUS_FAILURE:
      // The record isn't named here, so the last one loaded stays readable while the status is
      // 'error'.
      return { isFetching: false, fetchingStatus: 'error' };
    case actions.APPLY_VORPLA_UP_REQUEST:
      return { isSubmitting: true };
    case actions.APPLY_VORPLA_UP_SUCCESS:
      // An answer without a record clears the old one. The saga then asks for a fresh one.
      return { isSubmitting: false, vorplaUp: action.vorplaUp ?? null };
    case actions.APPLY_VORPLA_UP_FAILURE:
      return { isSubmitting: false };
    case actions.CANCEL_VORPLA_UP_REQUEST:
      return { isCancelling: true };
    case actions.CANCEL_VORPLA_UP_SUCCESS:
      return { isCancelling: false, vorplaUp: action.vorplaUp ?? null };
    case actions.CANCEL_VORPLA_UP_FAILURE:
      return { isCancelling: false };
    case actions.RESET_VORPLA_UP_STATE_ON_LOGOUT:
      return initialState;
    default:
      return undefined;
  }
}

/**
 * The cast is for the type checker only: actions of other reducers arrive here too and end in the
 * `default` case.
 */
export function vorplaUpPageReducer(state = initialState, action: UnknownAction): VorplaUpState {
  const change = changeOf(action as actions.VorplaUpAction);
  return change ? { ...state, ...change } : state;
}
