/*
 * Puts the profile page together: guests get a sign-in banner, others their details, addresses and
 * the button to close the account. ProfileView loads the profile each time the screen gets focus
 * and hands it down to the header and the rows. Their presses come back as the name of a sheet in
 * openSheet, which decides which editor is open. The sheet about a verified e-mail is different,
 * as it follows the route parameters.
 */
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useFocusEffect } from '@react-navigation/native';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { NotLoaded } from '@/components/containers/NotLoaded';
import { ModalHost } from '@/components/modals/ModalHost';
import { PageFrame } from '@/components/page/PageFrame';
import { Spacing } from '@/components/styles/spacing';
import { LoginWithBottomSheetFrom } from '@/features/shopper/auth/model/steps';
import { SignInBanner } from '@/features/shopper/signIn/signInFirst/SignInBanner';
import { useSignInSheet } from '@/features/shopper/signIn/signInFirst/useSignInSheet';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectIsProfileMissing, selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { Addresses } from '../address/list/AddressLists';
import { useAddresses } from '../address/list/useAddresses';
import { useResidenceBanner } from '../address/residence/ConfirmResidenceAddress';
import type { CommunityName } from '../community/communityConstants';
import { EditDisplayNameModal } from '../community/EditDisplayNameModal';
import { useCommunityProfile } from '../community/useCommunityProfile';
import { SuccessContainer } from './SuccessContainer';
import { AccountCloseModal } from './AccountCloseModal';
import { EmailSheet } from './email/EmailSheet';
import { ProfileHeader } from './ProfileHeader';
import { ProfilePersonalInfo } from './ProfilePersonalInfo';

/** The shopper's personal information. A guest has none yet, and is invited to sign in. */
export function ProfileViewContainer() {
  const isGuest = useIsAGuestUser();
  const signIn = useSignInSheet({ from: LoginWithBottomSheetFrom.PROFILE });
  const residenceBanner = useResidenceBanner();
  // The banner that asks to confirm the home address is hidden while the sheet "e-mail verified" is open.
  const { emailVerifiedSuccess } = useRouteParams<'Profile'>();
  // signIn.sheet stands outside the guest branch, so it is not torn down together with the banner
  // if isGuest turns false while it is open.
  return (
    <PageFrame foot={emailVerifiedSuccess ? null : residenceBanner}>
      {isGuest ? (
        <View style={styles.guest}>
          <SignInBanner onPress={signIn.open} />
        </View>
      ) : (
        <ProfileView />
      )}
      {signIn.sheet}
    </PageFrame>
  );
}

function ProfileView() {
  const dispatch = useAppDispatch();
  const profile = useAppSelector(selectProfile);
  const isMissing = useAppSelector(selectIsProfileMissing);
  const addresses = useAddresses();
  const socialProfile = useCommunityProfile();
  // One value for all the editors means that no two of them can be open at once. Null means none.
  const [openSheet, setOpenSheet] = useState<CommunityName | 'email' | 'closeAccount' | null>(null);
  const close = () => setOpenSheet(null);
  // The braces matter: useFocusEffect takes a returned value for a cleanup function, and dispatch
  // returns something that is not one. useCallback matters as well, since the effect would
  // otherwise run again after each render and keep asking for the profile.
  const reload = useCallback(() => {
    dispatch(getProfile());
  }, [dispatch]);
  // Runs on each return to the screen and not just on mounting, so changes made on another screen
  // are picked up.
  useFocusEffect(reload);

  // The error page replaces everything only when the profile is missing and the addresses have
  // finished loading. Until then the list is shown, with the header's bar in place of the name.
  // Retrying asks for both again.
  if (isMissing && addresses.addressesLoaded) {
    return (
      <NotLoaded
        onRetry={() => {
          reload();
          addresses.reload();
        }}
      />
    );
  }

  // EmailSheet and AccountCloseModal stay mounted and are switched by isVisible.
  // EditDisplayNameModal is mounted only while it is open, so it starts each time from the current
  // name. It also needs the community profile, without which there is no name to edit.
  return (
    <>
      <Addresses
        {...addresses}
        listHeaderComponent={
          <>
            <ProfileHeader profile={profile} socialProfile={socialProfile} />
            {profile ? (
              <ProfilePersonalInfo profile={profile} socialProfile={socialProfile} onEdit={setOpenSheet} />
            ) : null}
          </>
        }
        listFooterComponent={
          <VorplaButtonsV2
            buttonType={BUTTON_TYPE.FLAT_RED}
            title={i18n.t('closeAccountButton')}
            onPress={() => setOpenSheet('closeAccount')}
            containerStyle={styles.closeAccount}
          />
        }
      />
      <EmailSheet
        isVisible={openSheet === 'email'}
        email={profile?.email ?? ''}
        onClose={close}
        onChanged={reload}
      />
      {socialProfile && (openSheet === 'displayName' || openSheet === 'username') ? (
        <EditDisplayNameModal
          name={openSheet}
          current={openSheet === 'username' ? socialProfile.username : socialProfile.display_name}
          closeModal={close}
        />
      ) : null}
      <AccountCloseModal isVisible={openSheet === 'closeAccount'} onClose={close} />
      <EmailVerifiedSheet />
    </>
  );
}

/** After the link in the e-mail was followed. */
function EmailVerifiedSheet() {
  const { setParams } = useStackNavigation<'Profile'>();
  // A parameter that is absent counts as false, so an ordinary visit to the profile does not open
  // the sheet.
  const isVerified = !!useRouteParams<'Profile'>().emailVerifiedSuccess;
  // The route is the only place that holds this state, so clearing the parameter is what closes
  // the sheet. It also brings back the residence banner, which ProfileViewContainer hides by the
  // same parameter.
  const close = () => setParams({ emailUpdatedSuccess: false, emailVerifiedSuccess: false });
  return (
    <ModalHost isVisible={isVerified} onClose={close} accessibilityLabel={i18n.t('emailVerified')}>
      <SuccessContainer
        title={i18n.t('success')}
        subtitle={i18n.t('emailVerified')}
        onDonePress={close}
        onClose={close}
      />
    </ModalHost>
  );
}

const styles = StyleSheet.create({
  guest: { paddingVertical: Spacing.SIXTEEN },
  closeAccount: { marginTop: Spacing.THIRTYTWO },
});
