import { useIsAGuestUser, useIsSimpleSignupUser } from '@/core/flags/featureFlags';
import { useAppDispatch } from '@/core/store/hooks';
import { loadInitialDataRequest } from '../storeDirectoryActions';

/** Loads the home data again, as this shopper gets it. */
export function useReloadShop(): () => void {
  const dispatch = useAppDispatch();
  const isGuest = useIsAGuestUser();
  const isSimpleSignup = useIsSimpleSignupUser();
  return () => void dispatch(loadInitialDataRequest(isGuest, isSimpleSignup));
}
