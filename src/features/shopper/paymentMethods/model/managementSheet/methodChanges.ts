import type { Dispatch } from '@reduxjs/toolkit';
import {
  type RemovalRefusal,
  removeDefaultScheduledPaymentMethodRequest,
  removePaymentMethod,
  setDefaultFirstPaymentAccountRequest,
  setDefaultSchedPaymentAccountRequest,
} from '../paymentMethodActions';
import type { DefaultKind } from '../types';
import type { DefaultChanges, NamedMethod } from './sheetMachine';

/**
 * The requests for defaults and removals, as promises. A default that couldn't be set shows an alert by
 * itself; a removal that failed shows none, so the caller has to tell the shopper.
 */

const setDefault = (
  dispatch: Dispatch,
  request: typeof setDefaultFirstPaymentAccountRequest | typeof setDefaultSchedPaymentAccountRequest,
  { token }: NamedMethod,
) =>
  new Promise<boolean>((resolve) => {
    dispatch(
      request(
        token,
        () => resolve(true),
        true,
        false,
        undefined,
        () => resolve(false),
      ),
    );
  });

const clearScheduledDefault = (dispatch: Dispatch) =>
  new Promise<boolean>((resolve) => {
    dispatch(removeDefaultScheduledPaymentMethodRequest(true, resolve));
  });

/** Sends both changes at once, and answers when both have ended. Without `done` nothing has changed. */
export async function changeDefaults(
  dispatch: Dispatch,
  { down, scheduled }: DefaultChanges,
): Promise<{ done?: DefaultChanges; failed?: DefaultKind }> {
  const [isDownSet, isScheduledSet] = await Promise.all([
    down && setDefault(dispatch, setDefaultFirstPaymentAccountRequest, down),
    scheduled === null
      ? clearScheduledDefault(dispatch)
      : scheduled && setDefault(dispatch, setDefaultSchedPaymentAccountRequest, scheduled),
  ]);
  const done = { down: isDownSet ? down : undefined, scheduled: isScheduledSet ? scheduled : undefined };
  const failed = isDownSet === false ? 'first' : isScheduledSet === false ? 'scheduled' : undefined;
  return { done: isDownSet || isScheduledSet ? done : undefined, failed };
}

/** Answers why it is still there, or nothing when it is gone. */
export const deleteMethod = (dispatch: Dispatch, { token }: NamedMethod) =>
  new Promise<RemovalRefusal | undefined>((resolve) => {
    dispatch(removePaymentMethod(token, () => resolve(undefined), true, resolve));
  });
