/*
 * Plays taps by hand through a mocked notifications package that holds one starting tap and a list
 * of listeners. The starting tap is taken first, then further taps go to both subscribers to see
 * which one hears them. The steps share the module's state, so their order matters.
 */
import type { NotificationResponse } from 'expo-notifications';
import { getInitialNotification, onLocalNotificationTapped, onNotificationOpenedApp } from './notifications';

/**
 * The trigger decides the kind: type `push` makes a push, null a notification of the app itself.
 */
const tap = (identifier: string, trigger: object | null, data = {}) =>
  ({
    notification: { request: { identifier, trigger, content: { title: 'Hi', body: null, data } } },
  }) as never;

const mockStartingTap = tap('start', {
  type: 'push',
  payload: { aps: { badge: 1 }, link: 'orders', count: 2 },
});
let mockKeptTap: NotificationResponse | null = mockStartingTap;
const mockListeners: ((response: NotificationResponse) => void)[] = [];

jest.mock('expo-task-manager', () => ({ defineTask: jest.fn() }));
jest.mock('expo-notifications', () => ({
  setNotificationHandler: jest.fn(),
  getLastNotificationResponse: () => mockKeptTap,
  clearLastNotificationResponse: () => (mockKeptTap = null),
  addNotificationResponseReceivedListener: (listener: (response: NotificationResponse) => void) => {
    mockListeners.push(listener);
    return { remove: () => mockListeners.splice(mockListeners.indexOf(listener), 1) };
  },
}));

test('each tap is told once: the one that started the app, pushes, and notifications of the app itself', async () => {
  const pushes = jest.fn();
  const locals = jest.fn();
  // Both subscribe only once the package has loaded, which the first await below brings about.
  const removePushes = onNotificationOpenedApp(pushes);
  onLocalNotificationTapped(locals);

  expect(await getInitialNotification()).toEqual({
    data: { link: 'orders', count: '2' },
    notification: { title: 'Hi', body: undefined },
  });
  expect(await getInitialNotification()).toBeNull();
  // Nor to the app that is restarted within the same process.
  expect(mockKeptTap).toBeNull();

  const send = (response: never) => [...mockListeners].forEach((listener) => listener(response));
  // Its identifier `start` is the remembered one, so the listeners skip it.
  send(mockStartingTap);
  expect(pushes).not.toHaveBeenCalled();

  send(tap('second', { type: 'push', remoteMessage: { data: { link: 'card' } } }));
  expect(pushes).toHaveBeenCalledWith(expect.objectContaining({ data: { link: 'card' } }));
  send(tap('third', null, { order: '7' }));
  expect(locals).toHaveBeenCalledWith({ order: '7' });

  removePushes();
  // Being a push, it wouldn't reach `locals` either, so both counts stay at 1.
  send(tap('fourth', { type: 'push' }));
  expect(pushes).toHaveBeenCalledTimes(1);
  expect(locals).toHaveBeenCalledTimes(1);
});
