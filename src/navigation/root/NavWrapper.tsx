/*
 * Holds the navigation container and passes on each change of its state. A change is first kept in
 * the place, which outlives the container, then compared with the state that the navigation
 * service still holds, and only then handed to the tracking, which replaces that state. A new
 * language gives the container a new key, so it is mounted again and starts from the place. Apart
 * from this, the app state from the context sets the times that the lock goes by and may start a
 * check for a forced update.
 */
import { use, useEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import {
  NavigationContainer,
  type NavigationContainerRef,
  type InitialState,
  type LinkingOptions,
  type NavigationState,
} from '@react-navigation/native';
import { getVersion, phonePlatform } from '@/platform/device';
import { logReplayEvent } from '@/platform/sessionReplay';
import { captureException } from '@/platform/crashReporting';
import { isCurrentStage, Stage } from '@/core/config/stage';
import { useAppLanguage } from '@/core/i18n/useAppLanguage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { AppStateContext } from '@/core/store/appStateSlice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { TraceIDProvider } from '@/analytics/tracker/TraceIDProvider';
import { holdPresses } from '@/components/modals/PressShield';
import { theme } from '@/components/styles/theme';
import {
  setLastDateAppIsActive,
  setLastDateAppWentToBackground,
} from '@/features/shopper/auth/model/biometrics/biometricsActions';
import {
  selectAdminDashRemoteConfig,
  selectIsVisitRecorded,
  selectLastUpdateCheck,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { shouldForceUpdateRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { openElsewhere } from '../routes/openElsewhere';
import {
  getActiveRouteName,
  getCurrentState,
  isOtherScreen,
  NavigationService,
  type NavigationStateLike,
} from '../routes/service';
import { AppNavigator } from './AppNavigator';
import { PageOfScreen } from './PageOfScreen';

/**
 * Ten minutes, used when the remote config names no pause of its own.
 */
const FORCE_UPDATE_PAUSE_MS = 600_000;
/** A browser's screens change at once; a phone's take no presses while they move. */
const DOUBLE_PRESS_MS = Platform.OS === 'web' ? 300 : 0;

type Props = { linking?: LinkingOptions<object>; initialState?: InitialState };

/** The navigation container: tells the rest of the app where the shopper is, and reacts to the app coming and going. */
export function NavWrapper(props: Props) {
  // One object for the life of the wrapper. It is changed in place, so keeping a new state in it
  // draws nothing.
  const [place] = useState<Place>(() => ({}));
  const language = useAppLanguage();
  useAppStateReactions();
  // Texts are read while drawing: another language draws every screen anew, where it was.
  return <Container key={language} place={place} {...props} />;
}

/** Where the shopper was in the language before. */
type Place = { state?: NavigationState };

/** A start that needs no splash begins on a screen that counts as seen. */
function stateWithoutSplash(): NavigationStateLike | undefined {
  // While the first route is SplashNav the answer is undefined, which the tracking ignores: the
  // splash isn't reported as a screen from here.
  const state = getCurrentState();
  return state?.routes[0]?.name === 'SplashNav' ? undefined : state;
}

function Container({ place, linking, initialState }: Props & { place: Place }) {
  const container = useRef<NavigationContainerRef<object>>(null);
  const trackScreen = useScreenTracking();
  // Read once per mount. A kept place wins over the state from outside, so a change of language
  // doesn't send the shopper back to the beginning.
  const [startState] = useState(() => place.state ?? initialState);
  return (
    <NavigationContainer
      ref={(handle) => {
        // React passes null when the container goes, and the service is told so too.
        container.current = handle;
        NavigationService.setTopLevelNavigator(handle);
      }}
      onUnhandledAction={(action) => {
        // An action that no mounted navigator could handle gets a second chance: if openElsewhere
        // finds another action for it, that one is dispatched.
        const longWay = openElsewhere(action, container.current?.getRootState());
        if (longWay) container.current?.dispatch(longWay);
      }}
      initialState={startState}
      linking={linking}
      navigationInChildEnabled
      theme={theme as never}
      onReady={() => trackScreen(place.state ?? stateWithoutSplash())}
      onStateChange={(state) => {
        Object.assign(place, { state });
        // Has to come before trackScreen, which overwrites the service's state: afterwards old and
        // new would be the same, and presses would never be held. With 0, on phones, nothing is
        // compared.
        if (DOUBLE_PRESS_MS && isOtherScreen(getCurrentState(), state)) holdPresses(DOUBLE_PRESS_MS);
        trackScreen(state);
      }}
      documentTitle={{ enabled: false }}
    >
      <TraceIDProvider>
        <AppNavigator />
      </TraceIDProvider>
      <PageOfScreen />
    </NavigationContainer>
  );
}

/**
 * Returns a function that notes a new state and reports its screen. It is called when the
 * container is ready and after each change.
 */
function useScreenTracking(): (state: NavigationStateLike | undefined) => void {
  const previous = useRef<string | undefined>(undefined);
  const isReplayOn = useAppSelector(selectIsVisitRecorded);
  return (state) => {
    if (!state) return;
    NavigationService.setCurrentState(state);
    const screen = getActiveRouteName(state);
    // The replay is told of each change, even within one screen: a new parameter on Orders logs
    // Orders as both the previous and the current one. Analytics below counts only a change of
    // name.
    if (isReplayOn) logReplayEvent('screen_name', { previous_screen: previous.current ?? '', screen });
    if (screen !== previous.current) GAEventCatalog.Screen.trackScreen(screen);
    previous.current = screen;
  };
}

function useAppStateReactions(): void {
  const dispatch = useAppDispatch();
  const appState = use(AppStateContext);
  const lastChecked = useAppSelector(selectLastUpdateCheck);
  const pause = useAppSelector(
    (state) => selectAdminDashRemoteConfig(state).forceUpdateVals?.foreground ?? FORCE_UPDATE_PAUSE_MS,
  );
  // Keeps the newest values within reach of the effect below without making them its dependencies.
  // Otherwise each finished check would run that effect again and set the active time anew.
  const check = useRef({ lastChecked, pause });
  // Runs after each drawing, and ahead of the next effect because it stands first, so that one
  // never reads old values.
  useEffect(() => {
    check.current = { lastChecked, pause };
  });

  useEffect(() => {
    // On its way out an iOS app turns "inactive" before "background", so the time is taken at the
    // earlier step.
    if (appState === (phonePlatform === 'ios' ? 'inactive' : 'background')) {
      dispatch(setLastDateAppWentToBackground(Date.now()));
    }
    if (appState !== 'active') return;
    // Set on each return and also on a mount in front, before the update check can end the effect.
    dispatch(setLastDateAppIsActive(Date.now()));
    // A start that has never checked isn't due here. With a pause of 600,000 ms, a check 660,000
    // ms ago is due, and one exactly 600,000 ms ago isn't.
    const isDue =
      check.current.lastChecked !== null && Date.now() - check.current.lastChecked > check.current.pause;
    if (!isDue || !isCurrentStage(Stage.PRODUCTION)) return;
    // A version that can't be read is reported and the check left out; the next return to the app
    // tries again.
    getVersion()
      .then((version) => dispatch(shouldForceUpdateRequest({ version, platform: phonePlatform })))
      .catch(captureException);
  }, [appState, dispatch]);
}
