/*
 * Wraps the navigation in the providers it needs and sets the app's overlays beside it. The
 * platform's app state is read in one place, useAppState, and goes from there to the services as
 * an argument and to everything below through AppStateContext. The overlays stand outside the
 * error boundary, so they stay when a screen fails to draw. The order of the siblings counts:
 * later ones are drawn over earlier ones, and the lock comes last.
 */
import { useEffect, useState } from 'react';
import { StatusBar, StyleSheet } from 'react-native';
import { QueryClientProvider } from '@tanstack/react-query';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { EventInspector } from '@/catalogue/inspector/EventInspector';
import { getAppState, onAppStateChange } from '@/platform/app';
import { DialogHost } from '@/platform/dialogs';
import { isCurrentStage, Stage } from '@/core/config/stage';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { queryClient } from '@/core/store/queryClient';
import {
  AppStateContext,
  setAppBackgroundTimeForSessionSpecific,
  setLastTimeAppClosed,
  setLastTimeAppOpened,
} from '@/core/store/appStateSlice';
import { AnalyticsProvider } from '@/analytics/tracker/AnalyticsProvider';
import { DropdownAlert } from '@/components/messages/DropdownAlert';
import { PressShield } from '@/components/modals/PressShield';
import { SnackBarGlobal } from '@/components/snackBar/SnackBarGlobal';
import { BiometricsVerificationView } from '@/features/shopper/auth/biometrics/BiometricsVerificationView';
import { selectIsAppLocked } from '@/features/shopper/auth/model/biometrics/biometricsSelectors';
import { useUpdateBrazeContentCards } from '@/features/shopper/contentCards/model/useUpdateBrazeContentCards';
import { ShakeToFeedback } from '@/features/shopper/support/feedback/ShakeToFeedback';
import { linking } from '../linking';
import { ErrorBoundary } from './ErrorBoundary';
import { NavWrapper } from './NavWrapper';
import { useAppServices } from './useAppServices';

/** Where the app's global pieces come together. Stays for the whole life of the process. */
export function AppRoot() {
  const appState = useAppState();
  // The lock hangs on the store and not on a route, so no navigation can remove it. The screens
  // stay mounted beneath it and keep their place.
  const isLocked = useAppSelector(selectIsAppLocked);
  useAppServices(appState);
  useUpdateBrazeContentCards();
  return (
    <GestureHandlerRootView style={styles.root}>
      {/* The app is light in every theme of the phone, and Android's clock and battery are white unless told. */}
      <StatusBar barStyle="dark-content" />
      <SafeAreaProvider>
        <QueryClientProvider client={queryClient}>
          <AppStateContext value={appState}>
            <ErrorBoundary>
              <AnalyticsProvider>
                <NavWrapper linking={linking} />
              </AnalyticsProvider>
            </ErrorBoundary>
            <ShakeToFeedback />
            <SnackBarGlobal />
            <DropdownAlert />
            {!isCurrentStage(Stage.PRODUCTION) && <EventInspector />}
            <DialogHost />
            <PressShield />
            {isLocked && <BiometricsVerificationView />}
          </AppStateContext>
        </QueryClientProvider>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

/** The platform's word for whether the app is in front, with the times that sessions and countdowns go by. */
function useAppState(): string {
  // Keeps the state for drawing and writes the times to the store. Both come from the same
  // listener, so there is a single subscription to keep.
  const dispatch = useAppDispatch();
  // The function itself is handed over, so the platform is asked on the first drawing only.
  const [appState, setAppState] = useState<string>(getAppState);
  useEffect(() => {
    // Being mounted counts as an opening, without waiting for a change to be reported.
    dispatch(setLastTimeAppOpened(Date.now()));
    // What the subscription returns is handed to React as the clean-up.
    return onAppStateChange((state) => {
      setAppState(state);
      // Read once, so that the two times written for the background are equal.
      const now = Date.now();
      // Any other state, such as iOS's "inactive", reaches the context but leaves the times alone.
      if (state === 'active') {
        dispatch(setLastTimeAppOpened(now));
      } else if (state === 'background') {
        dispatch(setLastTimeAppClosed(now));
        dispatch(setAppBackgroundTimeForSessionSpecific(now));
      }
    });
  }, [dispatch]);
  return appState;
}

/**
 * Without this the root would have no height of its own to give to the screens.
 */
const styles = StyleSheet.create({ root: { flex: 1 } });
