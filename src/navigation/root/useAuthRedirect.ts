import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  selectIsBillingDueAfterSplash,
  selectIsCodeDueAfterSplash,
  setGoToBillingAfterSplash,
  setGoToOTPAfterSplash,
} from '@/core/store/splashReducer';
import { NavigationService } from '../routes/service';

/**
 * A 401 can ask for one more step of signing in. The shopper is taken there once the signed-out stack is on screen:
 * sent any earlier, the request to navigate would be lost.
 */
export function useAuthRedirect(isSignedOutStackOn: boolean): void {
  const dispatch = useAppDispatch();
  const goToOTP = useAppSelector(selectIsCodeDueAfterSplash);
  const goToBilling = useAppSelector(selectIsBillingDueAfterSplash);

  useEffect(() => {
    if (!isSignedOutStackOn || (!goToOTP && !goToBilling)) return;
    NavigationService.navigate({
      routeName: 'AuthNav',
      params: { screen: goToBilling ? 'BillingAddress' : 'PhoneOTP', initial: false },
    });
    dispatch(setGoToBillingAfterSplash(false));
    dispatch(setGoToOTPAfterSplash(false));
  }, [dispatch, goToBilling, goToOTP, isSignedOutStackOn]);
}
