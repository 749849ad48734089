/*
 * Shows AddressForm as a page, with address, isHomeAddress and onSuccess taken from the route. It
 * sets the screen's title and asks for the profile if there is none, because the form takes its
 * country from there. What follows a save goes through whenInFront.
 */
import { useEffect } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useWhenInFront } from '@/components/hooks/useWhenInFront';
import { Page } from '@/components/page/Page';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { useRouteParams } from '@/navigation/routes/hooks';
import { navigateToAddressManagement } from '@/navigation/routes/menuNavigation';
import { AddressForm } from './AddressForm';

/** The address form as a screen. */
export function AddressFormView() {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { address, isHomeAddress, onSuccess } = useRouteParams<'AddressForm'>();
  const whenInFront = useWhenInFront();
  const isGuest = useIsAGuestUser();
  const hasProfile = useAppSelector((state) => !!selectProfile(state));

  // isHomeAddress is asked first and settles the title alone; only for other addresses does a
  // given address choose between editing and adding.
  const title = i18n.t(isHomeAddress ? 'resAddrEditLabel' : address ? 'editAddressLabel' : 'addAddressLabel');
  useEffect(() => navigation.setOptions({ title }), [navigation, title]);
  useEffect(() => {
    // Guests are left out, and the request stops repeating once a profile is in the store.
    if (!hasProfile && !isGuest) dispatch(getProfile());
  }, [dispatch, hasProfile, isGuest]);

  return (
    <Page isFlush>
      <AddressForm
        address={address}
        isHomeAddress={isHomeAddress}
        onSuccess={(saved) =>
          whenInFront(() =>
            onSuccess ? onSuccess(saved) : navigateToAddressManagement({ addressUpdatedSuccess: true }),
          )
        }
      />
    </Page>
  );
}
