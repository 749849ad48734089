/*
 * Builds the first sign-in page around VerifyPhoneForm and fetches what it starts from. After
 * mounting, two reads from storage run independently: one gives the last phone number to the form,
 * the other brings the country in the store in line with the stored one. Both answers come after
 * the first render, so the form begins empty and takes the number over later.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';

import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BaseButton } from '@/components/buttons/BaseButton';
import { VorplaWordmark } from '@/components/logos/VorplaWordmark';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import {
  useAutoScrollLogin,
  useIsAGuestUser,
  useIsSimpleSignupUser,
  useSimpleSignupFlowEnabled,
} from '@/core/flags/featureFlags';
import { setUserCountry } from '@/core/i18n/appStateReducer';
import { getDefaultCountry, getUsername } from '@/core/storage/appStorage';
import { selectUserCountry, useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { stringToCountry, stripPhoneNumberDialCode } from '@/features/shopper/auth/model/countryHelpers';
import { captureException } from '@/platform/crashReporting';

import { formatTypedPhone } from './phoneHelpers';
import { VerifyPhoneForm } from './VerifyPhoneForm';
import { SignupProgress } from '../common/SignupProgress';
import { StepPage } from '../common/StepPage';

/** How far the form moves up for the keyboard: past the logo. */
const FORM_TOP = 136;

/** The first page of signing in and up. */
export function VerifyPhone() {
  const { colors } = useAppTheme();
  const navigation = useNavigation();
  const phone = useLastPhone();
  useStoredCountry();

  const scroll = useRef<ScrollView>(null);
  // The array calls both hooks before their values are combined. With `&&` between the calls the
  // second hook would be skipped whenever the first gave false, and React needs the same hooks in
  // each render.
  const isScrolledByItself = [useAutoScrollLogin(), useSimpleSignupFlowEnabled()].every(Boolean);
  const showForm = () => scroll.current?.scrollTo({ y: FORM_TOP });

  const isGuest = useIsAGuestUser();
  const isSimpleSignupUser = useIsSimpleSignupUser();
  // As an effect event it can read both flags without being a dependency, so the start is logged
  // at most once per mount. Guests and simple sign-up users aren't logged.
  const logStart = useEffectEvent(() => {
    if (!isGuest && !isSimpleSignupUser) GAEventCatalog.Auth.ShopperPhoneV5.VerifyPhoneStart();
  });
  useEffect(() => logStart(), []);

  // initialValues is a new object in each render, which does no harm because the form's effect
  // depends on the phone string inside it.
  return (
    <StepPage
      hasTopEdge
      fsClass="fs-unmask"
      scrollRef={scroll}
      onKeyboardShown={isScrolledByItself ? showForm : undefined}
    >
      <View style={styles.top}>
        <BaseButton
          type="icon"
          icon="arrow-back-ios"
          iconSize={24}
          color={colors.action}
          onPress={navigation.goBack}
          style={styles.back}
        />
        <VorplaWordmark width={94} height={30} />
      </View>
      <SignupProgress fill={0.14} />
      <VerifyPhoneForm initialValues={{ phone, enableBiometrics: false }} isInBottomSheet={false} />
    </StepPage>
  );
}

/** The number of the last sign-in on this phone. */
function useLastPhone(): string {
  // Stays empty when no user name is stored or the read fails; a failure is only reported.
  const [phone, setPhone] = useState('');
  useEffect(() => {
    // The dial code is taken off before formatting, because the field shows the national number
    // alone.
    getUsername()
      .then((username) => username && setPhone(formatTypedPhone(stripPhoneNumberDialCode(username), '')))
      .catch(captureException);
  }, []);
  return phone;
}

/** The app may have run for another country than the one that was chosen on this phone. */
function useStoredCountry(): void {
  const dispatch = useAppDispatch();
  const appCountry = useAppSelector(selectUserCountry);
  // Runs when the storage has answered and, as an effect event, compares with the country of the
  // latest render, not with that of the mount.
  const follow = useEffectEvent((stored: string | null) => {
    const country = stringToCountry(stored ?? '');
    // Both sides go through stringToCountry, so two spellings of one country don't count as a
    // change. If they are equal, nothing is dispatched or logged.
    if (country === stringToCountry(appCountry)) return;
    dispatch(setUserCountry(country));
    GAEventCatalog.MPEUtils.SetCountryCode(country);
  });
  useEffect(() => {
    getDefaultCountry().then(follow).catch(captureException);
  }, []);
}

/**
 * The back button is positioned absolutely, so it takes no room in the row and the wordmark stays
 * centred.
 */
const styles = StyleSheet.create({
  top: {
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    marginBottom: Spacing.TWENTYFOUR,
  },
  back: { position: 'absolute', left: 0, top: 0, bottom: 0, minWidth: 44, alignItems: 'flex-start' },
});
