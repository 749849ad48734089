import { reloadAppAsync } from 'expo';
import * as SplashScreen from 'expo-splash-screen';
import type { ComponentType } from 'react';
import { AppState, Platform } from 'react-native';
import { captureException } from './crashReporting';
import { whenConnected } from './network';
import type { Remove } from './remove';

type AppStateName = 'active' | 'inactive' | 'background';

const callbacks = new Set<(state: string) => void>();
let isAbsent = false;

/** Keeps the start picture until `hideBootSplash`. Called first of all, or the system takes it away by itself. */
export function keepBootSplash(): void {
  SplashScreen.preventAutoHideAsync().catch(captureException);
}

export function hideBootSplash(): void {
  SplashScreen.hideAsync().catch(captureException);
}

export function restartApp(): void {
  if (Platform.OS === 'web') window.location.reload();
  else reloadAppAsync().catch(captureException);
}

async function fetchUpdate(): Promise<void> {
  const { checkForUpdateAsync, fetchUpdateAsync, isEnabled } = await import('expo-updates');
  if (isEnabled && (await checkForUpdateAsync()).isAvailable) await fetchUpdateAsync();
}

/**
 * Phones look for a new version of the scripts each time the app comes back. It runs from the next start on: a restart
 * could come over a payment or a form.
 */
export function withUpdates<Props>(App: ComponentType<Props>): ComponentType<Props> {
  let isFetching = false;
  if (Platform.OS !== 'web')
    onAppStateChange((state) => {
      if (state !== 'active' || isFetching) return;
      isFetching = true;
      fetchUpdate()
        .catch(captureException)
        .finally(() => {
          isFetching = false;
        });
    });
  return App;
}

export function getAppState(): AppStateName {
  if (isAbsent) return 'background';
  const state = AppState.currentState;
  // At its very start the system may not know yet: whoever asks is running.
  return state === 'background' || state === 'inactive' ? state : 'active';
}

export function onAppStateChange(callback: (state: string) => void): Remove {
  const report = (state: string) => callback(state);
  const subscription = AppState.addEventListener('change', report);
  callbacks.add(report);
  return () => {
    subscription?.remove();
    callbacks.delete(report);
  };
}

const LONG_ABSENCE_MS = 5 * 60_000;

/**
 * Calls back when the app is in front again after so long that what it shows may no longer hold, and there is a line to
 * load it by: a phone that comes out of a pocket may still be joining one.
 */
export function onLongReturn(callback: () => void): Remove {
  let leftAt = getAppState() === 'background' ? Date.now() : undefined;
  let isRemoved = false;
  let isWaiting = false;
  const stop = onAppStateChange(async (state) => {
    if (state === 'background') leftAt ??= Date.now();
    if (state !== 'active' || leftAt === undefined) return;
    const absence = Date.now() - leftAt;
    leftAt = undefined;
    if (absence <= LONG_ABSENCE_MS || isWaiting) return;
    isWaiting = true;
    await whenConnected();
    isWaiting = false;
    if (!isRemoved) callback();
  });
  return () => {
    isRemoved = true;
    stop();
  };
}

/** Resolves once the app is in front. A push can start it where nobody sees it. */
export function whenInFront(): Promise<void> {
  if (getAppState() === 'active') return Promise.resolve();
  return new Promise((resolve) => {
    const stop = onAppStateChange((state) => {
      if (state !== 'active') return;
      stop();
      resolve();
    });
  });
}

/** For stand-ins of facilities that cover the app for a moment: screens then look afresh, as after the real ones. */
export function reportShortAbsence(): void {
  if (isAbsent) return;
  isAbsent = true;
  [...callbacks].forEach((report) => report('background'));
  setTimeout(() => {
    isAbsent = false;
    [...callbacks].forEach((report) => report(getAppState()));
  }, 50);
}
