import { useState } from 'react';

import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getAppCheckToken } from '@/core/storage/appStorage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { renewAppCheckToken } from '@/features/shopper/auth/model/session/appCheck';
import { simpleSignupPlace } from '@/features/shopper/auth/model/simpleSignupPlace';
import { getGuestTokenFromBackend } from '@/features/shopper/splash/model/splashSlice';
import { captureException } from '@/platform/crashReporting';
import { selectGuestStartStatus } from '@/features/shopper/splash/model/splashSelectors';

/** Lets a shopper into the app without an account. */
export function useGuestStart(isInBottomSheet: boolean) {
  const dispatch = useAppDispatch();
  const request = useAppSelector(selectGuestStartStatus);
  const [isAttesting, setIsAttesting] = useState(false);
  const [hasFailed, setHasFailed] = useState(false);
  // The welcome page shares the request's status, and shows the failures of its own requests itself.
  const [isSent, setIsSent] = useState(false);

  const ask = async () => {
    // Only the real app on a real phone gets a guest session.
    const isAttested = !!(await getAppCheckToken()) || (await renewAppCheckToken('VerifyPhoneView'));
    if (!isAttested) return setHasFailed(true);
    dispatch(getGuestTokenFromBackend());
    setIsSent(true);
  };

  return {
    isLoading: isAttesting || request === 'inprogress',
    hasFailed: hasFailed || (isSent && request === 'failed'),
    continueAsGuest() {
      GAEventCatalog.SimpleSignup.ContinueAsGuestPressed(...simpleSignupPlace(isInBottomSheet));
      setHasFailed(false);
      setIsAttesting(true);
      ask()
        .catch((error: unknown) => {
          captureException(error);
          setHasFailed(true);
        })
        .finally(() => setIsAttesting(false));
    },
  };
}
