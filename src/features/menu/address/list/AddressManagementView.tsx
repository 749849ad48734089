import { useCallback } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { getbillingAddresses } from '@/features/paymentMethodManagement/paymentMethodActions';
import { selectBillingAddresses } from '@/features/paymentMethodManagement/paymentMethodSelectors';
import { refreshHomeAddressRequest } from '../../profile/profileActions';
import { selectHomeAddress } from '../../profile/profileSelectors';
import { AddressListV2 } from './AddressListV2';

/** Everywhere that the shopper lives or gets bills. Each visit loads the addresses anew, with the held ones on screen. */
export function AddressManagementView() {
  const dispatch = useAppDispatch();
  const addresses = useAppSelector(selectBillingAddresses);
  const homeAddress = useAppSelector(selectHomeAddress);
  const addressesLoaded = useAppSelector(
    (state) => state.profileManagement.isFetchingHomeAddress === 'done' || addresses.length > 0,
  );
  useFocusEffect(
    // A new function would load everything again at every redraw.
    useCallback(() => {
      dispatch(getbillingAddresses());
      dispatch(refreshHomeAddressRequest());
    }, [dispatch]),
  );
  return (
    <StyledSafeArea edges={['left', 'right']}>
      <AddressListV2 addresses={addresses} homeAddress={homeAddress} addressesLoaded={addressesLoaded} />
    </StyledSafeArea>
  );
}
