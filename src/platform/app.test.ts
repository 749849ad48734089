/*
 * Drives the app-state listener that `withUpdates` registers, with the update package mocked, and
 * counts the checks and downloads that follow. Cases override the defaults of one shared mock
 * object, then hand a state straight to the captured listener.
 */
import { AppState } from 'react-native';
import { checkForUpdateAsync, fetchUpdateAsync, reloadAsync } from 'expo-updates';
import { withUpdates } from './app';

const mockService = { isEnabled: true, isAvailable: true };
jest.mock('expo-updates', () => ({
  // A getter, so a case's setting is read when the code asks for it; a plain value would stay as
  // it was when the mock was made.
  get isEnabled() {
    return mockService.isEnabled;
  },
  checkForUpdateAsync: jest.fn(async () => mockService),
  fetchUpdateAsync: jest.fn(),
  reloadAsync: jest.fn(),
}));

test.each([
  ['an update', {}, 'active', [1, 1]],
  ['nothing new', { isAvailable: false }, 'active', [1, 0]],
  ['no address to ask', { isEnabled: false }, 'active', [0, 0]],
  ['the app going away', {}, 'background', [0, 0]],
])('with %s', async (_, service, state, calls) => {
  jest.clearAllMocks();
  Object.assign(mockService, { isEnabled: true, isAvailable: true }, service);
  const listen = jest.spyOn(AppState, 'addEventListener');
  withUpdates(() => null);
  listen.mock.lastCall?.[1](state as 'active');
  // The listener returns nothing to await, so the check and the download get a moment to finish.
  await new Promise((resolve) => setTimeout(resolve, 20));
  const counts = [checkForUpdateAsync, fetchUpdateAsync].map((call) => jest.mocked(call).mock.calls.length);
  expect(counts).toEqual(calls);
  // Whoever comes back may be in the middle of something.
  expect(reloadAsync).not.toHaveBeenCalled();
});
