/*
 * Shows the splash animation and decides when the start may go on. The view marks the animation as
 * finished in the splash slice, and one hook waits for that together with the answers about the
 * lock and the sign-in status. It then dispatches either the biometric prompt or the end of
 * initialisation. A second hook runs beside it: it declares the connection poor after a time limit
 * and opens the retry screen where there is one. The two hooks share no local state and meet
 * through the store.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { VectorAnimation } from '@/platform/animation';
import { captureException } from '@/platform/crashReporting';
import { getShowPoorConnectionModalFFValue } from '@/core/storage/appStorage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  appInitialized,
  selectIsGuarded,
  selectIsLockKnown,
  selectIsLoggedIn,
  selectIsStatusAnswered,
} from '@/core/store/splashReducer';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { triggerBiometricPromptForAppLaunch } from '@/features/shopper/auth/model/biometrics/biometricsActions';
import { setIsFetchingPoorConnectionStatus, setLottieFinished, setPoorConnection } from './model/splashSlice';

const POOR_CONNECTION_AFTER_MS = 6000;

/** The first thing on screen: plays the splash while the app finds out who is here (`startUp.ts`). */
export function AppLoadingView() {
  const dispatch = useAppDispatch();
  // Kept from the first render: when `lottieFinished` turns true later, the animation stays
  // mounted and its last frame doesn't vanish. A mount that finds it true already draws no
  // animation.
  const [hasAnimation] = useState(!useAppSelector((state) => state.splashSlice.lottieFinished));
  useInitialisation();
  usePoorConnectionScreen();

  // Serves a failed animation as well as a completed one, since `isReady` would otherwise stay
  // false and hold up the start. A cancelled run doesn't count as finished.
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

/** For a poor line a flag decides. A back end that is down always gets it: nobody could sign in anew. */
const hasRetryScreen = async (isServiceDown: boolean): Promise<boolean> =>
  isServiceDown || (await getShowPoorConnectionModalFFValue().catch(() => null)) === 'yes';

/** Declares the app initialised, or asks for finger or face first. */
function useInitialisation(): void {
  const dispatch = useAppDispatch();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const isGuarded = useAppSelector(selectIsGuarded);
  const isReady = useAppSelector(
    (state) => selectIsLockKnown(state) && selectIsStatusAnswered(state) && state.splashSlice.lottieFinished,
  );
  const isPoorConnection = useAppSelector((state) => state.splashSlice.isPoorConnection);
  const isServiceDown = useAppSelector((state) => state.splashSlice.isServiceDown);

  // Runs again whenever one of these values changes. When `isPoorConnection` falls back to false,
  // a start that was held below gets to the last dispatch.
  useEffect(() => {
    if (!isReady) return;
    if (isPoorConnection && !isLoggedIn) {
      // Nobody has said that the shopper is signed out: the poor-connection screen stays, where there is one.
      hasRetryScreen(isServiceDown).then((hasScreen) => !hasScreen && dispatch(appInitialized()));
      return;
    }
    // A guarded session goes to the prompt instead of being declared initialised here. Without a
    // session there is nothing to unlock, so `isGuarded` alone doesn't lead to the prompt.
    dispatch(isLoggedIn && isGuarded ? triggerBiometricPromptForAppLaunch() : appInitialized());
  }, [dispatch, isGuarded, isLoggedIn, isPoorConnection, isReady, isServiceDown]);
}

function usePoorConnectionScreen(): void {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const status = useAppSelector((state) => state.splashSlice.isFetchingPoorConnectionStatus);
  const isPoorConnection = useAppSelector((state) => state.splashSlice.isPoorConnection);
  const isServiceDown = useAppSelector((state) => state.splashSlice.isServiceDown);

  useEffect(() => {
    // The time limit applies while the status is still "initial". If it turns to "done" after 2000
    // ms, the cleanup cancels the remaining 4000 ms and the line isn't called poor.
    if (status !== 'initial') return undefined;
    const timer = setTimeout(() => {
      dispatch(setPoorConnection(true));
      dispatch(setIsFetchingPoorConnectionStatus('done'));
    }, POOR_CONNECTION_AFTER_MS);
    return () => clearTimeout(timer);
  }, [dispatch, status]);

  useEffect(() => {
    // Both are needed: "done" alone also describes a start that got its answer in time.
    if (status !== 'done' || !isPoorConnection) return;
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
