/*
 * Runs `SnackBarGlobal` against a real store with just its slice, so a message goes the whole way
 * from dispatch to bar and back to the reset. `openHost` renders the host and returns the function
 * that sends messages.
 */
import { combineReducers, configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';

import { SnackBarGlobal } from './SnackBarGlobal';
import { setGlobalSnackBar, snackBarGlobalSlice } from './snackBarGlobalSlice';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function openHost() {
  const store = configureStore({
    reducer: combineReducers({ snackBarGlobalSlice: snackBarGlobalSlice.reducer }),
    // Messages carry functions, which the default serializability check would warn about.
    middleware: (getDefaultMiddleware) =>
      getDefaultMiddleware({ serializableCheck: false, immutableCheck: false }),
  });
  render(
    <Provider store={store}>
      <SnackBarGlobal />
    </Provider>,
  );
  // `act` lets the renders and effects of the dispatch finish before the test goes on.
  return (message: Parameters<typeof setGlobalSnackBar>[0]) =>
    act(() => {
      store.dispatch(setGlobalSnackBar(message));
    });
}

it('gives a second message its full time, even with the same words', () => {
  const show = openHost();
  const [first, second] = [jest.fn(), jest.fn()];
  show({ text: 'Saved', duration: 2000, onDismiss: first });
  act(() => jest.advanceTimersByTime(1000));
  show({ text: 'Saved', duration: 2000, onDismiss: second });
  act(() => jest.advanceTimersByTime(2000));
  // 3000 ms have passed. The first message would have ended at 2200; the second, sent at 1000, is
  // due at 3200.
  expect(screen.getByText('Saved')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(300));
  expect(screen.queryByText('Saved')).toBeNull();
  expect([first.mock.calls.length, second.mock.calls.length]).toEqual([0, 1]);
});

it('runs the action, then goes, then tells its sender', () => {
  const show = openHost();
  const order: string[] = [];
  show({
    text: 'Removed',
    action: { label: 'Undo', onPress: () => order.push('undo') },
    onDismiss: () => order.push('dismissed'),
  });
  fireEvent.press(screen.getByText('Undo'));
  // No time has to pass: after the reset the host stops drawing the bar, without a fade.
  expect(screen.queryByText('Removed')).toBeNull();
  expect(order).toEqual(['undo', 'dismissed']);
});
