/*
 * Turns presses on the first screen into analytics events, storage writes and navigation, and
 * reports how far a guest start has got. One `onPress` looks up the handler by the kind of press,
 * and two flags merge the local attestation state with the guest status from the store. A new
 * country comes back later, through the callback given to the picker.
 */
import { useState } from 'react';
import { useNavigation } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';
import { trackConversion } from '@/platform/experiments';
import { logReplayEvent } from '@/platform/sessionReplay';
import { ConfigMap } from '@/core/config/configMap';
import { setUserCountry } from '@/core/i18n/appStateReducer';
import { getAppCheckToken, getDefaultCountry, setDefaultCountry } from '@/core/storage/appStorage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LOGIN_COUNTRY_SELECT_STEPS } from '@/analytics/catalogue/constants';
import { selectGuestStartStatus } from '@/features/shopper/splash/model/splashSelectors';
import { getGuestTokenFromBackend } from '@/features/shopper/splash/model/splashSlice';
import { selectIsVisitRecorded } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { renewAppCheckToken } from './session/appCheck';
import { GOTO, navigateToPage } from './steps';
import { stringToCountry } from './countryHelpers';
import type { LandingPress } from './frontDoor';

const WELCOME = ['simple_signup_welcome', 'simple_signup'] as const;

/** What a shopper can do on the first screen. */
export function useLandingActions(userCountry: string) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const isReplayOn = useAppSelector(selectIsVisitRecorded);
  const guestStatus = useAppSelector(selectGuestStartStatus);
  const [attestation, setAttestation] = useState<'idle' | 'running' | 'failed'>('idle');

  const logReplay = (name: string) => {
    if (isReplayOn) logReplayEvent('simple_signup', { name });
  };

  /** Doesn't rely on the screen, which a new language draws anew. */
  const onCountryCodeChange = async (code: string) => {
    // Compared with storage and not with `userCountry`, which the picker's callback would hold as
    // it was when the picker opened. Picking the stored country again therefore logs and changes
    // nothing.
    if (!code || code === (await getDefaultCountry())) return;
    GAEventCatalog.Login.CountrySelect(LOGIN_COUNTRY_SELECT_STEPS.CHANGED);
    dispatch(setUserCountry(stringToCountry(code)));
    await ConfigMap.setCurrent(code);
    // Comes last, so a rejected `setCurrent` skips this write and the check at the top doesn't
    // take a second try for a repeat.
    await setDefaultCountry(code);
  };

  const onGetStartedButtonPress = () => {
    trackConversion('landingPageCtaClick');
    GAEventCatalog.SimpleSignup.GetStartedPressed(...WELCOME);
    logReplay('get_started_pressed');
    // The phone form doesn't wait for the attestation.
    getAppCheckToken()
      .then((token) => !!token || renewAppCheckToken('LandingView'))
      .catch(captureException);
    navigateToPage(navigation, GOTO.PHONE);
  };

  const onContinueAsGuest = async () => {
    GAEventCatalog.SimpleSignup.ContinueAsGuestPressed(...WELCOME);
    logReplay('continue_as_guest');
    setAttestation('running');
    // A stored token is enough; a renewal is tried only where there is none. Unlike the phone path
    // this one waits, because the guest request needs the result first.
    const isAttested = (await getAppCheckToken()) || (await renewAppCheckToken('LandingView'));
    if (isAttested) dispatch(getGuestTokenFromBackend());
    // From here the guest status in the store carries the loading flag on.
    setAttestation(isAttested ? 'idle' : 'failed');
  };

  const openCountryPicker = () =>
    navigation.navigate('CountryPicker', {
      defaultCountry: userCountry,
      onPick: (code: string) => onCountryCodeChange(code).catch(captureException),
    });

  const actions: Record<LandingPress, () => void> = {
    country: openCountryPicker,
    getStarted: onGetStartedButtonPress,
    guest: () =>
      void onContinueAsGuest().catch((error: unknown) => {
        captureException(error);
        // Without this a rejection would leave the state at "running" and the screen loading for
        // good.
        setAttestation('failed');
      }),
  };

  // A retry hides the earlier failure: with "running" here and a "failed" guest status, loading is
  // true and failed is false.
  return {
    onPress: (press: LandingPress) => actions[press](),
    // After "success" the app opens in place of this screen.
    isGuestLoading: attestation === 'running' || guestStatus === 'inprogress' || guestStatus === 'success',
    hasGuestFailed: attestation !== 'running' && (attestation === 'failed' || guestStatus === 'failed'),
  };
}
