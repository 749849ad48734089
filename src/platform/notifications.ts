import type { Notification, NotificationResponse, NotificationTaskPayload } from 'expo-notifications';
import { defineTask } from 'expo-task-manager';
import { Platform } from 'react-native';
import { captureException } from './crashReporting';
import type { Remove } from './remove';

export type PushMessage = { data?: Record<string, string>; notification?: { title?: string; body?: string } };

type Notifications = typeof import('expo-notifications');

const BACKGROUND_TASK = 'background-push-message';

/** The tap that started the app, until somebody takes it. */
let startingTap: NotificationResponse | null = null;
let startingTapId: string | undefined;
let loaded: Promise<Notifications> | undefined;

/** The package registers for pushes as soon as it is loaded, so it is loaded when first needed. */
function load(): Promise<Notifications> {
  loaded ??= import('expo-notifications').then((notifications) => {
    notifications.setNotificationHandler({
      // The app shows a message that arrives in front by itself; the system would show it a second time.
      handleNotification: async (notification) => ({
        shouldShowBanner: isLocal(notification),
        shouldShowList: isLocal(notification),
        shouldPlaySound: isLocal(notification),
        shouldSetBadge: false,
      }),
    });
    startingTap = notifications.getLastNotificationResponse();
    startingTapId = startingTap?.notification.request.identifier;
    // The system keeps it for as long as the process lives: a restart of the app would follow it again.
    if (startingTap) notifications.clearLastNotificationResponse();
    return notifications;
  });
  return loaded;
}

function subscribe(begin: (notifications: Notifications) => { remove(): void }): Remove {
  let isOver = false;
  let subscription: { remove(): void } | undefined;
  load()
    .then((notifications) => {
      if (!isOver) subscription = begin(notifications);
    })
    .catch(captureException);
  return () => {
    isOver = true;
    subscription?.remove();
  };
}

function getPush({ request: { trigger } }: Notification) {
  return trigger && 'type' in trigger && trigger.type === 'push' ? trigger : null;
}

const isLocal = (notification: Notification) => getPush(notification) === null;

/** Data travels as texts; what a sender nested anyway arrives as JSON. */
function toTexts(data: Record<string, unknown> | null | undefined): Record<string, string> {
  const entries = Object.entries(data ?? {}).filter(([key, value]) => key !== 'aps' && value != null);
  return Object.fromEntries(
    entries.map(([key, value]) => [key, typeof value === 'object' ? JSON.stringify(value) : String(value)]),
  );
}

function toMessage(notification: Notification): PushMessage {
  const { content } = notification.request;
  const push = getPush(notification);
  return {
    data: toTexts(push?.remoteMessage?.data ?? push?.payload ?? content.data),
    notification: { title: content.title ?? undefined, body: content.body ?? undefined },
  };
}

export async function getPushAuthorization(): Promise<
  'authorized' | 'provisional' | 'denied' | 'notDetermined'
> {
  const { getPermissionsAsync, IosAuthorizationStatus } = await load();
  const { granted, status, ios } = await getPermissionsAsync();
  if (ios?.status === IosAuthorizationStatus.PROVISIONAL) return 'provisional';
  if (granted) return 'authorized';
  return status === 'undetermined' ? 'notDetermined' : 'denied';
}

/** Apple's own token on iOS, the messaging service's on Android. */
export async function getPushToken(): Promise<string> {
  const { getDevicePushTokenAsync } = await load();
  return String((await getDevicePushTokenAsync()).data);
}

export function onPushTokenRefresh(callback: (token: string) => void): Remove {
  return subscribe((notifications) =>
    notifications.addPushTokenListener(({ data }) => callback(String(data))),
  );
}

/** Messages that arrive while the app is in front. */
export function onPushMessage(callback: (message: PushMessage) => void): Remove {
  return subscribe((notifications) =>
    notifications.addNotificationReceivedListener((notification) => {
      if (!isLocal(notification)) callback(toMessage(notification));
    }),
  );
}

/** Taps on a message that brought the app back to the front. */
export function onNotificationOpenedApp(callback: (message: PushMessage) => void): Remove {
  return subscribe((notifications) =>
    notifications.addNotificationResponseReceivedListener(({ notification }) => {
      const startedApp = notification.request.identifier === startingTapId;
      if (!startedApp && !isLocal(notification)) callback(toMessage(notification));
    }),
  );
}

function takeStartingTap(ofLocal: boolean): Notification | null {
  const notification = startingTap?.notification;
  if (!notification || isLocal(notification) !== ofLocal) return null;
  startingTap = null;
  return notification;
}

/** The message whose tap started the app; answered once. */
export async function getInitialNotification(): Promise<PushMessage | null> {
  try {
    await load();
    const notification = takeStartingTap(false);
    return notification && toMessage(notification);
  } catch (error) {
    captureException(error);
    return null;
  }
}

/** Called by the entry point, since the system runs it without any screen. */
export function setBackgroundMessageHandler(handler: (message: PushMessage) => void): void {
  defineTask<NotificationTaskPayload>(BACKGROUND_TASK, async ({ data: payload }) => {
    if (!payload || 'actionIdentifier' in payload) return;
    const { dataString: _json, ...data } = payload.data ?? {};
    const alert = payload.notification ?? (payload.aps?.alert as Record<string, unknown> | undefined);
    handler({
      data: toTexts(data),
      ...(alert && { notification: { title: textOf(alert.title), body: textOf(alert.body) } }),
    });
  });
  load()
    .then(({ registerTaskAsync }) => registerTaskAsync(BACKGROUND_TASK))
    .catch(captureException);
}

const textOf = (value: unknown) => (typeof value === 'string' ? value : undefined);

/** Android sorts notifications into channels that the shopper can switch off one by one. */
export function createChannel(channel: { id: string; name: string; importance: 'high' }): void {
  if (Platform.OS !== 'android') return;
  load()
    .then(({ AndroidImportance, setNotificationChannelAsync }) =>
      setNotificationChannelAsync(channel.id, { name: channel.name, importance: AndroidImportance.HIGH }),
    )
    .catch(captureException);
}

export function showLocalNotification(note: {
  channelId: string;
  title: string;
  message: string;
  data?: Record<string, string>;
}): void {
  const { channelId, title, message, data } = note;
  load()
    .then(({ scheduleNotificationAsync }) =>
      scheduleNotificationAsync({
        content: { title, body: message, data, sound: true },
        trigger: Platform.OS === 'android' ? { channelId } : null,
      }),
    )
    .catch(captureException);
}

export function onLocalNotificationTapped(callback: (data: Record<string, string>) => void): Remove {
  const report = (notification: Notification) => callback(toTexts(notification.request.content.data));
  return subscribe((notifications) => {
    const started = takeStartingTap(true);
    if (started) report(started);
    return notifications.addNotificationResponseReceivedListener(({ notification }) => {
      const startedApp = notification.request.identifier === startingTapId;
      if (!startedApp && isLocal(notification)) report(notification);
    });
  });
}

export function setBadgeNumber(count: number): void {
  load()
    .then(({ setBadgeCountAsync }) => setBadgeCountAsync(count))
    .catch(captureException);
}
