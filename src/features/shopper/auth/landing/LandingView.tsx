import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { captureException } from '@/platform/crashReporting';
import { useGoogleOAuthFeature, useWebBankFeature } from '@/core/flags/featureFlags';
import { selectSimpleSignupAnswer } from '@/core/flags/simpleSignup';
import { Cookie } from '@/core/http/cookie';
import { selectUserCountry, useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectAppCampaign } from '@/navigation/routes/deepLinkSlice';
import { clearOauthData } from '../model/steps/signupSlice';
import { closeFrontDoor, takePress, type LandingPress } from '../model/frontDoor';
import { LandingPage } from './LandingPage';
import { useLandingActions } from '../model/useLandingActions';

/** The first screen of whoever isn't signed in. */
export function LandingView() {
  const country = useAppSelector(selectUserCountry);
  const campaign = useAppSelector(selectAppCampaign);
  const isBankNamed = useWebBankFeature();
  // Nobody is turned away until the service has said so.
  const hasGuests = useAppSelector(selectSimpleSignupAnswer) !== false;
  const { onPress, isGuestLoading, hasGuestFailed } = useLandingActions(country);
  useForgottenOauth();
  useEarlyPress(onPress);
  return (
    <LandingPage
      country={country}
      campaign={campaign}
      isBankNamed={isBankNamed}
      hasGuests={hasGuests}
      waitingFor={isGuestLoading ? 'guest' : undefined}
      failed={hasGuests && hasGuestFailed ? 'guest' : undefined}
      onPress={onPress}
    />
  );
}

/** Takes the front door's place, and does what was pressed there. */
function useEarlyPress(onPress: (press: LandingPress) => void): void {
  const carryOut = useEffectEvent(onPress);
  useLayoutEffect(() => {
    const press = takePress();
    if (!press) {
      closeFrontDoor();
      return;
    }
    // The navigators around this screen take no orders before their own effects have run.
    setTimeout(() => {
      carryOut(press);
      requestAnimationFrame(closeFrontDoor);
    });
  }, []);
}

/** An outside account that an earlier try left behind mustn't join the next one. */
function useForgottenOauth(): void {
  const dispatch = useAppDispatch();
  const isOn = useGoogleOAuthFeature();
  useEffect(() => {
    if (!isOn) return;
    Cookie.clearOauthCookies().catch(captureException);
    dispatch(clearOauthData());
  }, [dispatch, isOn]);
}
