/*
 * Counts how often `useLoadInFront` calls `load` as its screen is covered, uncovered and returned
 * to, with and without a connection. The network module is replaced by one shared object that the
 * tests switch on and off.
 */
import { StackActions } from '@react-navigation/native';
import { act } from '@testing-library/react-native';
import { createStore } from '@/core/store/store';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { beAway } from '@/testing/absence';
import { useLoadInFront } from './useLoadInFront';

/**
 * Jest lifts `jest.mock` above the other code and lets its factory use outer variables only if
 * their names start with `mock`.
 */
const mockLine = { isConnected: true, listeners: new Set<(state: object) => void>() };
jest.mock('expo-network', () => ({
  NetworkStateType: {},
  getNetworkStateAsync: async () => mockLine,
  addNetworkStateListener: (listener: (state: object) => void) => {
    mockLine.listeners.add(listener);
    return { remove: () => mockLine.listeners.delete(listener) };
  },
}));
const setConnected = (isConnected: boolean) =>
  act(async () => {
    // The flag changes first, since the listeners are handed this same object.
    mockLine.isConnected = isConnected;
    mockLine.listeners.forEach((listener) => listener(mockLine));
  });

/**
 * One function for all renders: a new one each time would run the focus effect, and so the load,
 * again.
 */
const load = jest.fn();
function Screen() {
  useLoadInFront(load);
  return null;
}

beforeEach(() => {
  jest.clearAllMocks();
  jest.useFakeTimers();
});
afterEach(() => jest.useRealTimers());

test('a screen loads when it comes to the front, and when the shopper is back after long', async () => {
  const { navigation } = renderWithWrappers(<Screen />, { store: createStore() }, { routes: ['Next'] });
  expect(load).toHaveBeenCalledTimes(1);
  // Too short an absence to count as long; the 6 below is enough.
  await beAway(4);
  expect(load).toHaveBeenCalledTimes(1);
  await beAway(6);
  expect(load).toHaveBeenCalledTimes(2);
  act(() => navigation.dispatch(StackActions.push('Next')));
  // Under another screen the return loads nothing; going back loads once by itself.
  await beAway(6);
  expect(load).toHaveBeenCalledTimes(2);
  act(() => navigation.goBack());
  expect(load).toHaveBeenCalledTimes(3);
});

test('who is back without a line sees what was there until the line is', async () => {
  const { navigation } = renderWithWrappers(<Screen />, { store: createStore() }, { routes: ['Next'] });
  await setConnected(false);
  await beAway(6);
  // Two returns without a line still make only one load when it comes back.
  await beAway(6);
  expect(load).toHaveBeenCalledTimes(1);
  await setConnected(true);
  expect(load).toHaveBeenCalledTimes(2);

  await setConnected(false);
  await beAway(6);
  // Covering the screen drops the load that was waiting for the line.
  act(() => navigation.dispatch(StackActions.push('Next')));
  await setConnected(true);
  expect(load).toHaveBeenCalledTimes(2);
});
