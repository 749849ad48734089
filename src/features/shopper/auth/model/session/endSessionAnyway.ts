import type { Dispatch } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import { endSession } from '@/core/store/signOut';
import type { LOGOUT_REASON } from '@/core/store/logoutReason';
import { logout, repeatLogout } from './logoutApi';

const LONGEST_WAIT_MS = 3000;

/**
 * For whoever couldn't prove that the phone is theirs: the back end is told while there still are tokens to tell it
 * with, but the session on this phone ends whether it hears us or not.
 */
export async function endSessionAnyway(
  dispatch: Dispatch,
  reason: LOGOUT_REASON,
  onHeard?: () => void,
): Promise<void> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const isLate = new Promise((resolve) => {
    timer = setTimeout(resolve, LONGEST_WAIT_MS);
  });
  const telling = logout().then(
    () => void onHeard?.(),
    (error: unknown) => {
      captureException(error);
      repeatLogout(error);
    },
  );
  await Promise.race([telling, isLate]);
  clearTimeout(timer);
  await endSession(dispatch, { reason });
}
