import { ConfigMap } from '@/core/config/configMap';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { selectDisclosesFees } from '@/core/flags/questions';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getCohortGroupsRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { postFddrsRequest } from '@/features/shopper/profile/model/profileManagementSlice';

/** What the back end decides by where the shopper lives: their profile, their groups, and the fees in the US. */
export function useReloadAfterAddressChange() {
  const dispatch = useAppDispatch();
  const isGuest = useIsAGuestUser();
  const hasFees = useAppSelector(selectDisclosesFees);
  return (isHomeAddress: boolean) => {
    if (!isGuest) dispatch(getProfile());
    dispatch(getCohortGroupsRequest());
    if (isHomeAddress && hasFees && ConfigMap.isUserUS()) {
      dispatch(postFddrsRequest({ data: { context: 'mobile' } }));
    }
  };
}
