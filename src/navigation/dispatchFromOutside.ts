import type { Dispatch, UnknownAction } from '@reduxjs/toolkit';
import { afterSending, isSending } from '@/core/http/sending';
import { noteShopper } from '@/core/store/queryClient';

/**
 * For links and messages that reach the app from outside. What they open would take away a sheet or page that is sending,
 * and nobody would hear how that ended. So they wait until then, and are dropped if the shopper signs out meanwhile.
 */
export function dispatchFromOutside(dispatch: Dispatch, action: UnknownAction): void {
  if (!isSending()) {
    dispatch(action);
    return;
  }
  const isStillHere = noteShopper();
  afterSending(() => {
    if (isStillHere()) dispatch(action);
  });
}
