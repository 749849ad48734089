/*
 * Answers the app's permission questions in a browser. Checking and requesting share one path, on
 * which a flag says whether the shopper may be asked, and a failure is reported and becomes
 * `unavailable`. Only the location is a real question to the browser.
 */
import { captureException } from './crashReporting';
import { showAlert } from './dialogs';
import type { PermissionKind, PermissionStatus, Rationale } from './permissions';
import { platformTexts } from './platformTexts';
import { getItem, setItem } from './storage';

const NOTIFICATIONS_KEY = 'platform.notificationsAllowed';

async function checkLocation(): Promise<PermissionStatus> {
  const { state } = await navigator.permissions.query({ name: 'geolocation' });
  // `prompt` becomes `denied`, which here means that it may still be asked; a real refusal becomes
  // `blocked`.
  return state === 'granted' ? 'granted' : state === 'prompt' ? 'denied' : 'blocked';
}

async function requestLocation(): Promise<PermissionStatus> {
  // The browser asks only when somebody wants the position; whether there is one doesn't matter here.
  await new Promise<void>((resolve) => {
    // Success and failure both resolve, so a refusal or a timeout still leads to the check that
    // tells the outcome.
    navigator.geolocation.getCurrentPosition(
      () => resolve(),
      () => resolve(),
      { maximumAge: Infinity, timeout: 1000 },
    );
  });
  return checkLocation();
}

async function ask(kind: PermissionKind, mayAsk: boolean): Promise<PermissionStatus> {
  switch (kind) {
    case 'locationWhenInUse':
      return mayAsk ? requestLocation() : checkLocation();
    case 'notifications':
      // A request is itself the consent: it stores the mark that later checks find.
      if (mayAsk) await setItem(NOTIFICATIONS_KEY, 'yes');
      return (await getItem(NOTIFICATIONS_KEY)) ? 'granted' : 'denied';
    case 'camera':
    case 'photoLibrary':
    case 'contacts':
      return 'granted';
    default:
      return 'unavailable';
  }
}

async function askSafely(kind: PermissionKind, mayAsk: boolean): Promise<PermissionStatus> {
  try {
    // The await matters: without it a rejection would pass by this catch.
    return await ask(kind, mayAsk);
  } catch (error) {
    captureException(error);
    return 'unavailable';
  }
}

export function checkPermission(kind: PermissionKind): Promise<PermissionStatus> {
  return askSafely(kind, false);
}

export function requestPermission(kind: PermissionKind, _rationale?: Rationale): Promise<PermissionStatus> {
  return askSafely(kind, true);
}

export async function checkForFaceIDPermission(): Promise<boolean> {
  return false;
}

export async function requestFaceIDPermission(): Promise<PermissionStatus> {
  return 'unavailable';
}

export function openAppSettings(): void {
  showAlert(platformTexts().browserSettings);
}
