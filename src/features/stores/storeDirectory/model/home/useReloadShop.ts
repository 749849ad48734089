import { useIsAGuestUser, useIsSimpleSignupUser } from '@/core/flags/featureFlags';
import { useAppDispatch } from '@/core/store/hooks';
import { loadInitialDataRequest } from '../storeDirectoryActions';
import { forceRefetchProductCarouselData } from '../storeDirectorySlice';

/** Loads the home data and its products again, as this shopper gets them. */
export function useReloadShop(): () => void {
  const dispatch = useAppDispatch();
  const isGuest = useIsAGuestUser();
  const isSimpleSignup = useIsSimpleSignupUser();
  return () => {
    dispatch(loadInitialDataRequest(isGuest, isSimpleSignup));
    dispatch(forceRefetchProductCarouselData());
  };
}
