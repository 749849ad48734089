import { useIsAGuestUser, useIsStandardUser } from '@/core/flags/featureFlags';
import { useAppDispatch } from '@/core/store/hooks';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { getVorplaUpStatusRequest } from '@/features/shopper/creditBuilding/model/vorplaUpActions';

/** An approved amount lowers what is left to spend. Guests have no profile, and a simple sign-up no credit status. */
export function useReloadSpendingPower(): () => void {
  const dispatch = useAppDispatch();
  const isGuest = useIsAGuestUser();
  const isStandard = useIsStandardUser();
  return () => {
    if (!isGuest) dispatch(getProfile());
    if (isStandard) dispatch(getVorplaUpStatusRequest());
  };
}
