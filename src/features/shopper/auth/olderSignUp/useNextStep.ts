/*
 * Carries the shopper from one step of the older sign-up to the next, or into the app once the
 * account is complete. Entering waits for the fraud check, drops the guest account and only then
 * changes the store.
 */
import { useNavigation } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { selectHasAccertifyCheck } from '@/core/flags/questions';
import { removeGuestAccount } from '@/core/storage/appStorage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GOTO as SplashGoTo } from '@/core/http/goTo';
import { setLoggedIn } from '@/core/store/splashReducer';
import { setIsGuestUser } from '@/features/shopper/splash/model/splashSlice';
import { parseToken } from '../model/fraudCheck';

/** Where the shopper goes from a step of the older sign-up. */
export function useNextStep() {
  const dispatch = useAppDispatch();
  const { navigate } = useNavigation();
  const isAccertifyOn = useAppSelector(selectHasAccertifyCheck);

  /** The account is complete. `onReady` runs before the app takes the form's place. */
  const enter = async (onReady: () => void): Promise<void> => {
    await parseToken(isAccertifyOn, 'signup');
    // A failure here is reported and passed over, so a leftover guest account can't keep the
    // shopper out.
    await removeGuestAccount().catch(captureException);
    onReady();
    dispatch(setIsGuestUser(false));
    dispatch(setLoggedIn());
  };

  return {
    enter,
    // Only CONTINUE runs `onReady`. An undefined or unknown step does nothing, and the form stays.
    async goTo(step: string | undefined, onReady: () => void): Promise<void> {
      if (step === SplashGoTo.OTP) navigate('OTP');
      if (step === SplashGoTo.BILLING) navigate('BillingAddress');
      if (step === SplashGoTo.CONTINUE) await enter(onReady);
    },
  };
}
