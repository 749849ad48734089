/*
 * Checks when AnalyticsProvider lets its children show, with fake timers in place of the real
 * wait. The order of the tests matters: the first never gets as far as making the product event
 * client, while the second leaves one behind, after which prepareProductEvents returns at once.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { getOrSetTrackingID, getUserID } from '@/core/storage/appStorage';
import { EventClientBase } from '@/platform/eventClient';
import { MobileProductEvent } from '../events/MobileProductEvent';
import { AnalyticsProvider } from './AnalyticsProvider';

jest.mock('@/core/storage/appStorage');

const show = () =>
  render(
    <AnalyticsProvider>
      <Text>App</Text>
    </AnalyticsProvider>,
  );

beforeEach(() => {
  jest.useFakeTimers();
  jest.spyOn(EventClientBase.prototype, 'initializeSession').mockResolvedValue(undefined);
});
afterEach(() => jest.useRealTimers());

test('a slow storage holds the app up for a moment only', async () => {
  jest.mocked(getOrSetTrackingID).mockReturnValue(new Promise(() => {}));
  show();
  // One millisecond short of the 200 that prepareProductEvents waits at most.
  await act(async () => jest.advanceTimersByTime(199));
  expect(screen.queryByText('App')).toBeNull();
  await act(async () => jest.advanceTimersByTime(1));
  expect(screen.getByText('App')).toBeTruthy();
});

test('the app appears as soon as the shopper is known to the events', async () => {
  jest.mocked(getOrSetTrackingID).mockResolvedValue('install-1');
  jest.mocked(getUserID).mockResolvedValue('shopper-1');
  show();
  expect(screen.queryByText('App')).toBeNull();
  // Lets settled promises run without moving the clock, so the app can't have appeared through the
  // timeout.
  await act(async () => {});
  expect(screen.getByText('App')).toBeTruthy();
  expect(MobileProductEvent.userID).toBe('shopper-1');
});
