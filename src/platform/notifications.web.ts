/*
 * Stands in for the phone's notifications within one browser page. Callbacks wait in sets in
 * memory: played messages go to those for the front or for opened ones, and a press on a banner
 * goes to those for local taps. Nothing is kept for later, so a message played before anybody
 * listens is lost.
 */
import { openBanner } from './dialogs/queue';
import { getUniqueId } from './device';
import type { PushMessage } from './notifications';
import { checkPermission } from './permissions';
import type { Remove } from './remove';
import { isDemo } from './standIn';

// Pushes don't reach a browser. Outside production `window.pushMessage(message, 'front' | 'opened')` plays one.

const inFront = new Set<(message: PushMessage) => void>();
const opened = new Set<(message: PushMessage) => void>();
const localTaps = new Set<(data: Record<string, string>) => void>();

/**
 * A set holds the same function once: added twice, it is called once, and the first removal ends
 * both.
 */
function add<T>(callbacks: Set<T>, callback: T): Remove {
  callbacks.add(callback);
  return () => {
    callbacks.delete(callback);
  };
}

function playMessages(): void {
  if (!isDemo()) return;
  const pushMessage = (message: PushMessage, how: 'front' | 'opened') =>
    [...(how === 'front' ? inFront : opened)].forEach((callback) => callback(message));
  Object.assign(window, { pushMessage });
}

export async function getPushAuthorization(): Promise<
  'authorized' | 'provisional' | 'denied' | 'notDetermined'
> {
  // A browser's refusal isn't told apart: whatever isn't granted counts as not yet determined.
  return (await checkPermission('notifications')) === 'granted' ? 'authorized' : 'notDetermined';
}

export async function getPushToken(): Promise<string> {
  return `browser-${await getUniqueId()}`;
}

export function onPushTokenRefresh(_callback: (token: string) => void): Remove {
  return () => undefined;
}

export function onPushMessage(callback: (message: PushMessage) => void): Remove {
  playMessages();
  return add(inFront, callback);
}

export function onNotificationOpenedApp(callback: (message: PushMessage) => void): Remove {
  playMessages();
  return add(opened, callback);
}

export async function getInitialNotification(): Promise<PushMessage | null> {
  return null;
}

export function setBackgroundMessageHandler(_handler: (message: PushMessage) => void): void {}

export function createChannel(_channel: { id: string; name: string; importance: 'high' }): void {}

export function showLocalNotification(note: {
  channelId: string;
  title: string;
  message: string;
  data?: Record<string, string>;
}): void {
  const { title, message, data = {} } = note;
  // The listeners are looked up at the press, so one added while the banner is showing hears it
  // too. Without data they get an empty object.
  openBanner({ title, message, onPress: () => [...localTaps].forEach((callback) => callback(data)) });
}

export function onLocalNotificationTapped(callback: (data: Record<string, string>) => void): Remove {
  return add(localTaps, callback);
}

export function setBadgeNumber(_count: number): void {}
