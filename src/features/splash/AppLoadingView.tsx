/*
 * Shows the splash while start-up runs, then declares the app initialised or asks for finger or
 * face. The hooks work side by side and meet mostly in the store: one starts the sign-in check,
 * one settles biometrics, one times a slow line. `useInitialisation` waits for biometrics, the
 * sign-in status and the animation before it decides. On a poor line with nobody known to be
 * signed in, it holds back if there is a retry screen.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { VectorAnimation } from '@/platform/animation';
import { hideBootSplash } from '@/platform/app';
import { captureException } from '@/platform/crashReporting';
import { checkForFaceIDPermission } from '@/platform/permissions';
import { buildSettings } from '@/core/config/buildSettings';
import { getShowPoorConnectionModalFFValue } from '@/core/storage/appStorage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import {
  setBiometricsEnabled,
  setBiometricType,
  triggerBiometricPromptForAppLaunch,
} from '@/features/auth/biometrics/biometricsActions';
import { getBiometricsEnabled, getSupportedBiometrics } from '@/features/auth/biometrics/biometrics';
import { isFrontDoorOpen } from '@/features/auth/landing/frontDoor';
import { LOGOUT_REASON } from '@/features/auth/logoutReason';
import { endSessionAnyway } from '@/features/auth/session/endSessionAnyway';
import { appInitialized, authAndNavigate } from './splashReducer';
import {
  getDeviceInfo,
  setIsFetchingPoorConnectionStatus,
  setLottieFinished,
  setPoorConnection,
} from './splashSlice';

const POOR_CONNECTION_AFTER_MS = 6000;

/** Nobody would see it behind the front door. */
const isAnimationSkipped = () =>
  isFrontDoorOpen() || (!!buildSettings.SKIP_LOTTIE && buildSettings.STAGE?.toLowerCase() !== 'production');

/** The first thing on screen: plays the splash while it finds out who is here. */
export function AppLoadingView() {
  const dispatch = useAppDispatch();
  // The initialiser runs for the first render only, so the animation can't appear or vanish midway
  // if the front door's state changes.
  const [hasAnimation] = useState(() => !isAnimationSkipped());
  useStartUp();
  useInitialisation(useBiometricsSetUp());
  usePoorConnectionScreen();

  // Reached when the animation ends by itself or fails, not when it is cancelled. Without the
  // failure path, `lottieFinished` would stay unset and `useInitialisation` would go on waiting.
  const finish = () => dispatch(setLottieFinished());
  return (
    <StyledSafeArea fsClass="fs-unmask">
      <View style={styles.page}>
        {hasAnimation && (
          <VectorAnimation
            source={require('@/assets/animations/splash.json')}
            autoPlay
            loop={false}
            style={styles.animation}
            onFinish={(isCancelled) => !isCancelled && finish()}
            onFailure={finish}
          />
        )}
      </View>
    </StyledSafeArea>
  );
}

function useStartUp(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    dispatch(getDeviceInfo());
    // Effects run after the first commit, so this view is already mounted when the native splash
    // is told to go.
    hideBootSplash();
    dispatch(authAndNavigate());
    // With no animation there is nothing to call `finish`, so the flag that `useInitialisation`
    // waits for is set here.
    if (isAnimationSkipped()) dispatch(setLottieFinished());
  }, [dispatch]);
}

/** Where the phone can't tell, the prompt will: the lock stays. */
const isFaceIDAllowed = () =>
  checkForFaceIDPermission().catch((error: unknown) => {
    captureException(error);
    return true;
  });

/** True once the phone's finger or face recognition and the shopper's choice are known, or can't be. */
function useBiometricsSetUp(): boolean {
  const dispatch = useAppDispatch();
  // Stays false until the lookups, a possible permission check and a possible sign-out have
  // settled, by success or failure. This keeps `useInitialisation` from deciding halfway through.
  const [isSetUp, setIsSetUp] = useState(false);

  useEffect(() => {
    const setUpBiometrics = async () => {
      // The two lookups don't depend on each other, so they run together; if either rejects, the
      // `catch` below takes over.
      const [type, isEnabled] = await Promise.all([getSupportedBiometrics(), getBiometricsEnabled()]);
      dispatch(setBiometricType(type));
      // `||` stops early for types other than 'FaceID': their stored choice is used as it is, and
      // no permission is checked.
      if (type !== 'FaceID' || (await isFaceIDAllowed())) {
        dispatch(setBiometricsEnabled({ isEnabled }));
        return;
      }
      // The permission was taken back in the phone's settings: what it guarded must not stay open.
      if (isEnabled) await endSessionAnyway(dispatch, LOGOUT_REASON.BIOMETRIC_DISABLED_BY_USER_FROM_SETTINGS);
      // Runs whether or not a session was ended: without the permission, recognition is off also
      // for a shopper who hadn't chosen it.
      dispatch(setBiometricsEnabled({ isEnabled: false }));
      if (isEnabled) dispatch(appInitialized());
    };
    setUpBiometrics()
      .catch((error) => {
        captureException(error);
        dispatch(setBiometricsEnabled({ isEnabled: false }));
      })
      .finally(() => setIsSetUp(true));
  }, [dispatch]);

  return isSetUp;
}

/** For a poor line a flag decides. A back end that is down always gets it: nobody could sign in anew. */
const hasRetryScreen = async (isServiceDown: boolean): Promise<boolean> =>
  isServiceDown || (await getShowPoorConnectionModalFFValue().catch(() => null)) === 'yes';

/** Declares the app initialised, or asks for finger or face first. */
function useInitialisation(isBiometricsSetUp: boolean): void {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector((state) => state.splash.isLoggedIn);
  // A guest is never guarded, even with recognition switched on.
  const isGuarded = useAppSelector(
    ({ biometrics, splashSlice }) => biometrics.biometricsEnabled && !splashSlice.isGuestUser,
  );
  // Three separate pieces of work must be finished, in whatever order. If the sign-in status is
  // known after 1 second and the animation ends after 3, this turns true at 3, provided biometrics
  // are settled by then.
  const isReady = useAppSelector(
    (state) =>
      state.biometrics.biometricsEnabledPropertyStatus === 'done' &&
      state.splash.authStatusCallState === 'done' &&
      state.splashSlice.lottieFinished,
  );
  const isPoorConnection = useAppSelector((state) => state.splashSlice.isPoorConnection);
  const isServiceDown = useAppSelector((state) => state.splashSlice.isServiceDown);

  useEffect(() => {
    if (!isBiometricsSetUp || !isReady) return;
    if (isPoorConnection && !isLoggedIn) {
      // Nobody has said that the shopper is signed out: the poor-connection screen stays, where there is one.
      hasRetryScreen(isServiceDown).then((hasScreen) => !hasScreen && dispatch(appInitialized()));
      // Nothing more is decided in this run. The effect runs again when the line or the sign-in
      // state changes, and can then go past this branch.
      return;
    }
    // The prompt needs both a signed-in shopper and the guard. Signed in with recognition off,
    // signed in as a guest, or not signed in at all: each goes straight to initialised.
    dispatch(isLoggedIn && isGuarded ? triggerBiometricPromptForAppLaunch() : appInitialized());
  }, [dispatch, isBiometricsSetUp, isGuarded, isLoggedIn, isPoorConnection, isReady, isServiceDown]);
}

function usePoorConnectionScreen(): void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const status = useAppSelector((state) => state.splashSlice.isFetchingPoorConnectionStatus);
  const isPoorConnection = useAppSelector((state) => state.splashSlice.isPoorConnection);
  const isServiceDown = useAppSelector((state) => state.splashSlice.isServiceDown);

  useEffect(() => {
    // The timer exists only while the status is 'initial'. If the status moves on after 2000 ms,
    // the cleanup cancels the timer and the line isn't marked poor; if it is still 'initial' at
    // 6000 ms, both dispatches run.
    if (status !== 'initial') return undefined;
    const timer = setTimeout(() => {
      dispatch(setPoorConnection(true));
      dispatch(setIsFetchingPoorConnectionStatus('done'));
    }, POOR_CONNECTION_AFTER_MS);
    return () => clearTimeout(timer);
  }, [dispatch, status]);

  useEffect(() => {
    // A status of 'done' alone isn't enough, since it may also come with a good line.
    if (status !== 'done' || !isPoorConnection) return;
    // Asks the same question as `useInitialisation`, which holds the app back because it counts on
    // this screen. If the two rules differed, the app could wait on the splash with no screen to
    // retry from.
    hasRetryScreen(isServiceDown)
      .then((hasScreen) => {
        if (hasScreen) navigation.navigate('PoorConnectionModal');
      })
      .catch(captureException);
  }, [isPoorConnection, isServiceDown, navigation, status]);
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  animation: { width: 240, aspectRatio: 1 },
});
