import { useEffect, useState } from 'react';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { startAddress } from '@/platform/startAddress';
import { selectAreOlderFlagsThere, selectInitialTabTestStatus } from '@/core/flags/fetching';
import { selectVisitId } from '@/core/store/appStateSlice';
import { selectIsCountryKnown, useAppSelector } from '@/core/store/hooks';
import {
  selectIsInitializingApp,
  selectIsLoggedIn,
  selectIsStatusAnswered,
} from '@/core/store/splashReducer';
import { selectIsLaunchPromptOpen } from '@/features/shopper/auth/model/biometrics/biometricsSelectors';
import { useInitialTabDetermination } from '@/features/shopper/splash/model/useInitialTabDetermination';
import { closeFrontDoor } from '@/features/shopper/auth/model/frontDoor';
import { selectIsInCollections } from '@/features/shopper/profile/model/profileSelectors';
import { SplashNavStack } from '@/features/shopper/splash/SplashNavStack';
import { selectHasSplashPlayed } from '@/features/shopper/splash/model/splashSelectors';
import { useBehindFrontDoor } from '../frontDoor/useBehindFrontDoor';
import { screenOf } from '../routes/RouteStack';
import { stackNamed } from '../routes/routeTree';
import { ModalStack } from '../stacks/ModalStack';
import { useAuthRedirect } from './useAuthRedirect';
import { useEndOfStart, useFallbackElapsed } from './useStartUpConditions';
import { useSignedInSteps } from './useSignedInSteps';
import { useShowVorplaCard } from './useShowVorplaCard';

const LONGEST_HAND_OVER = 500;

const Stack = createNativeStackNavigator();

const AuthNav = screenOf(stackNamed('AuthNav').row);
const AccountLockedNav = screenOf(stackNamed('AccountLockedNav').row);

/** What the app still has to find out before the shopper may see anything but the splash. */
function useIsSplashOn(isCountryLoaded: boolean, isTabKnown: boolean, fallbackElapsed: boolean): boolean {
  return useAppSelector((state) => {
    const isStatusAwaited =
      !selectIsStatusAnswered(state) && (!fallbackElapsed || selectIsLaunchPromptOpen(state));
    return (
      !isCountryLoaded ||
      selectIsInitializingApp(state) ||
      !selectHasSplashPlayed(state) ||
      isStatusAwaited ||
      (selectIsLoggedIn(state) && !isTabKnown && !fallbackElapsed)
    );
  });
}

/** An address names its own tab: the test has nothing to choose then, and its flag holds nobody up. */
const isTabTested = !startAddress || startAddress === '/';

/**
 * Only a shopper whom the app recognises at its start has flags on their way by now. After a sign-in they come later,
 * and must not bring the splash back over the tabs.
 */
function useIsTabAwaited(isDetermined: boolean): boolean {
  const isAsked = useAppSelector((state) => selectInitialTabTestStatus(state) === 'inProgress');
  const isInitialising = useAppSelector(selectIsInitializingApp);
  const [isAwaited, setIsAwaited] = useState(isTabTested);
  if (isAwaited && !isInitialising && (isDetermined || !isAsked)) setIsAwaited(false);
  return isAwaited;
}

/** The first screen takes the front door's place by itself. Should another one come first, it mustn't stay behind it. */
function useOpenedDoor(isScreenOn: boolean): void {
  useEffect(() => {
    if (!isScreenOn) return undefined;
    const timer = setTimeout(closeFrontDoor, LONGEST_HAND_OVER);
    return () => clearTimeout(timer);
  }, [isScreenOn]);
}

/** Signing in and out only changes the state; this navigator follows it into the right stack. */
export function AppNavigator() {
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const isLocked = useAppSelector(selectIsInCollections);
  const showTab = useAppSelector(selectAreOlderFlagsThere);
  const shortTermSessionId = useAppSelector(selectVisitId);
  const isCountryLoaded = useAppSelector(selectIsCountryKnown);
  const fallbackElapsed = useFallbackElapsed();
  const { initialTab, hasDeterminedInitialTab } = useInitialTabDetermination(
    shortTermSessionId,
    fallbackElapsed,
  );
  const isTabAwaited = useIsTabAwaited(hasDeterminedInitialTab);
  const isSplashOn = useBehindFrontDoor(useIsSplashOn(isCountryLoaded, !isTabAwaited, fallbackElapsed));
  const showVorplaCard = useShowVorplaCard();
  useSignedInSteps(isCountryLoaded);
  useAuthRedirect(!isSplashOn && !isLoggedIn);
  useOpenedDoor(!isSplashOn);
  useEndOfStart(!isSplashOn, isLoggedIn);

  return (
    <Stack.Navigator
      screenOptions={{ headerShown: false, headerTitleStyle: { fontWeight: '600' } }}
      // The address that the browser was opened with waits until its stack is there: after the splash, or the sign-in.
      UNSTABLE_routeNamesChangeBehavior="lastUnhandled"
    >
      {isSplashOn ? (
        <Stack.Screen name="SplashNav" component={SplashNavStack} options={{ animation: 'none' }} />
      ) : isLoggedIn && isLocked ? (
        <Stack.Screen name="AccountLockedNav" component={AccountLockedNav} />
      ) : isLoggedIn ? (
        <Stack.Screen name="ProtectedMainStack">
          {() => <ModalStack showTab={showTab} showVorplaCard={showVorplaCard} initialTab={initialTab} />}
        </Stack.Screen>
      ) : (
        <Stack.Screen name="AuthNav" component={AuthNav} options={{ animationTypeForReplace: 'pop' }} />
      )}
    </Stack.Navigator>
  );
}
