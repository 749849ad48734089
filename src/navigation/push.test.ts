/*
 * Drives the notification code from outside: the platform modules are mocked, and a test takes the
 * listener that the code registered from the mock's calls and invokes it as the system would. The
 * store is real where links matter, so the tests look at what ends up in deepLinkSlice. The token
 * tests look at what is posted to the back end instead.
 */
import * as notifications from '@/platform/notifications';
import type { PushMessage } from '@/platform/notifications';
import { requestPermission } from '@/platform/permissions';
import { sendUserPushnotificationToken } from '@/core/http/client';
import { beginSending, READING_MS } from '@/core/http/sending';
import { setAccessToken, setRefreshToken } from '@/core/storage/appStorage';
import { forgetServerData } from '@/core/store/queryClient';
import { createStore } from '@/core/store/store';
import { registerDevice } from '@/features/hubs/notifications/model/pushDevice';
import { initiateNotificationHandlers, injectStoreForNotifications } from './push';

jest.mock('@/platform/notifications');
jest.mock('@/platform/permissions');
// The rest of the client stays real; only the request that would post a token is replaced.
jest.mock('@/core/http/client', () => ({
  ...jest.requireActual('@/core/http/client'),
  sendUserPushnotificationToken: jest.fn(async () => undefined),
}));

const platform = jest.mocked(notifications);
const permissions = jest.requireMock('@/platform/permissions');
const post = jest.mocked(sendUserPushnotificationToken);
/**
 * Gives the promise chains that nobody awaits, such as reading the stored tokens, 20 ms to finish.
 */
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

beforeEach(() => {
  // Forgets earlier calls, so that calls[0] is the first one of the current test.
  jest.clearAllMocks();
  platform.getPushToken.mockResolvedValue('first');
  platform.getInitialNotification.mockResolvedValue(null);
  // Each registration has to return a function, because killNotificationHandlers calls what it got
  // back.
  for (const listen of [
    platform.onPushTokenRefresh,
    platform.onPushMessage,
    platform.onNotificationOpenedApp,
  ]) {
    listen.mockReturnValue(() => undefined);
  }
});

test('a tap on the app’s own notification stores both of its links', () => {
  const store = createStore();
  injectStoreForNotifications(store);
  platform.onLocalNotificationTapped.mock.calls[0][0]({ link: 'a-link', faq_link: 'an-article' });
  expect(store.getState().deepLinkSlice).toMatchObject({ deepLinkUrl: 'a-link', faqLinkUrl: 'an-article' });
});

test('a reminder that came while the app was open leads to its order', () => {
  const store = createStore();
  injectStoreForNotifications(store);
  platform.onLocalNotificationTapped.mock.calls[0][0]({ type: 'payment-reminder', order_uuid: 'o-1' });
  expect(store.getState().deepLinkSlice.deepLinkUrl).toContain('customer/orders/o-1');
});

// Two shoppers tap while something is being sent. The taps of the first are dropped because the
// server data is forgotten before the sending ends; those of the second are held and arrive
// afterwards.
test('what a message opens waits for the outcome of what is being sent, and not for another shopper', () => {
  jest.useFakeTimers();
  const tap = (store: ReturnType<typeof createStore>) => {
    injectStoreForNotifications(store);
    // The last call, as the store is injected twice and each time adds a listener.
    platform.onLocalNotificationTapped.mock.lastCall![0]({ link: 'a-link' });
    platform.onLocalNotificationTapped.mock.lastCall![0]({ type: 'affiliate-denied', website: 'a-store' });
  };
  const stays = createStore();
  const leaves = createStore();
  const end = beginSending();
  tap(leaves);
  forgetServerData();
  tap(stays);
  // Even a whole minute doesn't release the taps as long as the sending hasn't ended.
  jest.advanceTimersByTime(60_000);
  expect(stays.getState().deepLinkSlice).toEqual({});
  end();
  // After the end there is still a pause of READING_MS before the taps take effect, with 20 ms to
  // spare.
  jest.advanceTimersByTime(READING_MS + 20);
  expect(stays.getState().deepLinkSlice).toMatchObject({
    deepLinkUrl: 'a-link',
    storeVisit: { website: 'a-store' },
  });
  expect(leaves.getState().deepLinkSlice).toEqual({});
  jest.useRealTimers();
});

// Title and text must come from the same source: a title in the data without a text gives way to
// the notification, and if that is incomplete as well nothing is shown.
test.each<[string, PushMessage, string | undefined]>([
  ['data', { data: { title: 'A', message: 'B' }, notification: { title: 'C', body: 'D' } }, 'A'],
  ['half a data message', { data: { title: 'A' }, notification: { title: 'C', body: 'D' } }, 'C'],
  ['nothing to read', { data: { title: 'A' }, notification: { title: 'C' } }, undefined],
])('a message in front with %s', (_name, message, title) => {
  initiateNotificationHandlers({ onNotificationOpened: jest.fn() });
  platform.onPushMessage.mock.calls[0][0](message);
  expect(platform.showLocalNotification.mock.calls[0]?.[0].title).toBe(title);
  // The data goes along with the shown notification, so that a later tap on it still knows its
  // target.
  if (title) expect(platform.showLocalNotification.mock.calls[0][0].data).toEqual(message.data);
});

test('a new token is only registered for somebody who is signed in', async () => {
  initiateNotificationHandlers({ onNotificationOpened: jest.fn() });
  const refresh = platform.onPushTokenRefresh.mock.calls[0][0];
  await settle();
  refresh('second');
  await settle();
  // The token fetched at the start is posted without a look at the sign-in, but the refreshed one
  // isn't, as no access and refresh tokens are stored yet.
  expect(post.mock.calls).toEqual([['first']]);

  await Promise.all([setAccessToken('access'), setRefreshToken('refresh')]);
  refresh('third');
  await settle();
  expect(post.mock.lastCall).toEqual(['third']);
});

// Only a denied permission may be asked for, and only if the caller allows it. A blocked one is
// neither asked for nor registered, and a token is posted only when the permission ends up
// granted.
test.each([
  ['granted', true, 'granted', 0, 1],
  ['denied', false, 'granted', 0, 0],
  ['denied', true, 'granted', 1, 1],
  ['denied', true, 'blocked', 1, 0],
  ['blocked', true, 'granted', 0, 0],
])('registering with pushes %s (asking: %s, answer: %s)', async (status, mayAsk, answer, asked, posted) => {
  permissions.checkPermission.mockResolvedValue(status);
  permissions.requestPermission.mockResolvedValue(answer);
  await registerDevice(mayAsk);
  expect(requestPermission).toHaveBeenCalledTimes(asked);
  expect(post).toHaveBeenCalledTimes(posted);
});

test('nobody waits for a token that never comes', async () => {
  permissions.checkPermission.mockResolvedValue('denied');
  permissions.requestPermission.mockResolvedValue('granted');
  // This promise never settles, so the test would time out if registerDevice waited for it without
  // a limit.
  platform.getPushToken.mockReturnValueOnce(new Promise(() => undefined));
  await registerDevice();
  expect(requestPermission).toHaveBeenCalledTimes(1);
  expect(post).not.toHaveBeenCalled();
});
