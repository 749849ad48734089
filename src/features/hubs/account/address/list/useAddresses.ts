import { useCallback } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { phaseOf } from '@/core/store/requestStatus';
import { getbillingAddresses } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import {
  selectBillingAddresses,
  selectBillingAddressesStatus,
} from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import { refreshHomeAddressRequest } from '@/features/shopper/profile/model/profileActions';
import {
  selectHomeAddress,
  selectHomeAddressStatus,
} from '@/features/shopper/profile/model/profileSelectors';

/** All addresses of the shopper. Each visit of the screen loads them anew, with the held ones on screen. */
export function useAddresses() {
  const dispatch = useAppDispatch();
  const addresses = useAppSelector(selectBillingAddresses);
  const homeAddress = useAppSelector(selectHomeAddress);
  const billing = useAppSelector((state) => phaseOf(selectBillingAddressesStatus(state), addresses));
  const home = useAppSelector((state) => phaseOf(selectHomeAddressStatus(state), homeAddress));
  // A new function would load everything again at every redraw.
  const reload = useCallback(() => {
    dispatch(getbillingAddresses());
    dispatch(refreshHomeAddressRequest());
  }, [dispatch]);
  useFocusEffect(reload);

  return {
    addresses,
    homeAddress,
    homePhase: home,
    addressesLoaded: billing !== 'loading',
    isIncomplete: billing === 'failed' || home === 'failed',
    reload,
  };
}
