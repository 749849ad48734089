/*
 * Connects the system's notifications with the app: it registers the phone's push token, shows
 * messages that arrive in front as local notifications, and turns taps into links or store visits
 * in deepLinkSlice. Nothing here navigates; the targets wait in the state until something follows
 * them. Taps on local notifications need injectStoreForNotifications first, while the remaining
 * listeners start and stop together through the initiate and kill functions.
 */
import type { Dispatch } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import {
  getInitialNotification,
  getPushToken,
  onLocalNotificationTapped,
  onNotificationOpenedApp,
  onPushMessage,
  onPushTokenRefresh,
  showLocalNotification,
  type PushMessage,
} from '@/platform/notifications';
import type { Remove } from '@/platform/remove';
import { getAccessAndRefreshToken } from '@/core/storage/appStorage';
import type { RootState } from '@/core/store/rootReducer';
import { sendTokenToVorpla } from '@/features/hubs/notifications/model/pushDevice';
import { setZendeskNotificationToken } from '@/features/shopper/support/model/supportChat';
import { selectFaqLink, setDeepLinkUrl, setFAQLinkUrl, setStoreVisit } from './routes/deepLinkSlice';
import { dispatchFromOutside } from './dispatchFromOutside';
import { aimOfOpenedMessage } from './openedMessageRules';

export const NOTIFICATION_CHANNEL = {
  id: 'vorpla-notifications',
  name: 'Vorpla',
  importance: 'high',
} as const;

type Store = { dispatch: Dispatch; getState: () => Pick<RootState, 'deepLinkSlice'> };
type OpenMessage = (message: PushMessage) => void;

/**
 * The removers of the active listeners. The tap listener for local notifications isn't among them
 * and so outlives killNotificationHandlers.
 */
let listeners: Remove[] = [];

/**
 * An article is stored at once, whereas a link or a store visit goes through dispatchFromOutside,
 * which holds it back while something is being sent.
 */
export function followMessage(store: Store, message: PushMessage): void {
  const aim = aimOfOpenedMessage(message, !!selectFaqLink(store.getState()));
  if (aim?.kind === 'faqLink') store.dispatch(setFAQLinkUrl(aim.link));
  else if (aim?.kind === 'link') dispatchFromOutside(store.dispatch, setDeepLinkUrl(aim.link));
  else if (aim) dispatchFromOutside(store.dispatch, setStoreVisit(aim.visit));
}

/** From now on a tap on a notification of our own leads where its message says. */
export function injectStoreForNotifications(store: Store): void {
  // Unlike followMessage, which picks a single target, this stores both the link and the article
  // if the data has both.
  onLocalNotificationTapped((data) => {
    const { link, faq_link } = data;
    if (link) dispatchFromOutside(store.dispatch, setDeepLinkUrl(link));
    if (faq_link) store.dispatch(setFAQLinkUrl(faq_link));
    // A reminder that arrived while the app was open names its order only.
    if (!link && !faq_link) followMessage(store, { data });
  });
}

export function notify(title: string, message: string, data?: Record<string, string>): void {
  showLocalNotification({
    channelId: NOTIFICATION_CHANNEL.id,
    title,
    message,
    ...(data && { data: { ...data } }),
  });
}

/** The system shows no message that arrives while the app is in front, nor one that holds only data. */
export function showMessage({ data, notification }: PushMessage): void {
  if (data?.title && data.message) notify(data.title, data.message, data);
  else if (notification?.title && notification.body) notify(notification.title, notification.body, data);
}

/**
 * Our back end and the support chat both need the token to reach this phone.
 */
function register(token: string): void {
  sendTokenToVorpla(token);
  setZendeskNotificationToken(token);
}

/** A guest's or nobody's phone is registered at the next start or sign-in. */
async function registerIfSignedIn(token: string): Promise<void> {
  const tokens = await getAccessAndRefreshToken();
  // Both the access and the refresh token must have a value; with one of them missing, nothing is
  // registered.
  if (tokens.every(([, value]) => value)) register(token);
}

export function initiateNotificationHandlers({
  onNotificationOpened,
}: {
  onNotificationOpened: OpenMessage;
}): void {
  // Removes the listeners of an earlier call first, or a message would be handled twice.
  killNotificationHandlers();
  getPushToken().then(register).catch(captureException);
  listeners = [
    onPushTokenRefresh((token) => {
      registerIfSignedIn(token).catch(captureException);
    }),
    onPushMessage(showMessage),
    onNotificationOpenedApp(onNotificationOpened),
  ];
  // The tap that started the app came before any listener existed, so it has to be fetched;
  // without such a tap there is no message and nothing happens.
  getInitialNotification()
    .then((message) => message && onNotificationOpened(message))
    .catch(captureException);
}

/**
 * Emptying the list keeps a second call from running the same removers again.
 */
export function killNotificationHandlers(): void {
  listeners.forEach((stop) => stop());
  listeners = [];
}
