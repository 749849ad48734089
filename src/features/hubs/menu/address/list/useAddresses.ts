/*
 * Reads the shopper's billing addresses and home address from the store, and requests both again
 * when the screen gains focus. The requests are only dispatched here; their outcome reaches the
 * caller through the selectors, so `reload` has no result to wait for.
 */
import { useCallback } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getbillingAddresses } from '@/features/shopper/paymentMethodManagement/model/paymentMethodActions';
import { selectBillingAddresses } from '@/features/shopper/paymentMethodManagement/model/paymentMethodSelectors';
import { refreshHomeAddressRequest } from '@/features/shopper/profile/model/profileActions';
import { selectHomeAddress, selectProfile } from '@/features/shopper/profile/model/profileSelectors';

/** All addresses of the shopper. Each visit of the screen loads them anew, with the held ones on screen. */
export function useAddresses() {
  const dispatch = useAppDispatch();
  const addresses = useAppSelector(selectBillingAddresses);
  const homeAddress = useAppSelector(selectHomeAddress);
  const hasHomeAnswer = useAppSelector((state) => state.profileManagement.isFetchingHomeAddress === 'done');
  const haveBillingFailed = useAppSelector(
    (state) => state.paymentMethodManagement.haveBillingAddressesFailed,
  );
  const hasHome = useAppSelector((state) => !!selectProfile(state)?.has_residency_address);
  // A new function would load everything again at every redraw.
  const reload = useCallback(() => {
    dispatch(getbillingAddresses());
    dispatch(refreshHomeAddressRequest());
  }, [dispatch]);
  // Runs `reload` on focus, and again while focused if the function's identity changes, hence the
  // memoised callback above.
  useFocusEffect(reload);

  // One held billing address counts as loaded even before the home answer. A failed billing
  // request makes the list incomplete only when no billing address is held; a missing home address
  // does so only once its request is done and the profile says there is one.
  return {
    addresses,
    homeAddress,
    addressesLoaded: hasHomeAnswer || addresses.length > 0,
    isIncomplete: (haveBillingFailed && !addresses.length) || (hasHome && hasHomeAnswer && !homeAddress),
    reload,
  };
}
