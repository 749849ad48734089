/*
 * Checks what a lazily loaded sheet and a lazily loaded page show when their code fails to load at
 * first. Both tests use a loader that rejects once and resolves afterwards, so the second attempt
 * is the one that succeeds. The sheet is retried by a button, the page by a change of connection.
 */
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import * as network from '@/platform/network';
import { lazyScreen } from '../containers/lazyScreen';
import { snackBarSlice } from '../snackBar/snackBarSlice';
import { lazySheet } from './lazySheet';

jest.mock('@/platform/crashReporting');

test('a sheet whose code doesn’t come can be left, and tried again', async () => {
  const store = configureStore({
    reducer: { snackBarSlice: snackBarSlice.reducer, storeDirectorySlice: () => ({}) },
  });
  // The single rejection is used up by the first call; later calls fall through to the resolved
  // value set next.
  const load = jest.fn().mockRejectedValueOnce(new Error('no line'));
  load.mockResolvedValue(() => <Text>Add a card</Text>);
  const SomeSheet = lazySheet<{ onClose: () => void }>(load, (sheet) => sheet.onClose());
  const onClose = jest.fn();
  render(
    <Provider store={store}>
      <SomeSheet onClose={onClose} />
    </Provider>,
  );
  // Closing only calls `onClose`: the test keeps the sheet mounted, so its retry button is still
  // there to press afterwards.
  fireEvent.press(await screen.findByRole('button', { name: 'Close' }));
  expect(onClose).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('Add a card')).toBeTruthy();
});

test('a page that is opened without a line says so, and comes up with the line', async () => {
  jest.spyOn(network, 'getConnection').mockResolvedValue({ type: 'none', isConnected: false });
  const onChange = jest.spyOn(network, 'onConnectionChange');
  const load = jest.fn().mockRejectedValueOnce(new Error('no line'));
  load.mockResolvedValue(() => <Text>Your plan</Text>);
  const SomePage = lazyScreen(load);
  render(<SomePage />);
  expect(await screen.findByText(/Check your connection/)).toBeTruthy();
  // The spy still calls the real function and records its arguments, so the listener registered
  // last can be called by hand to play the line's return.
  act(() => onChange.mock.lastCall?.[0]({ type: 'wifi', isConnected: true }));
  expect(await screen.findByText('Your plan')).toBeTruthy();
});
