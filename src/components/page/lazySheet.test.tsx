import { configureStore } from '@reduxjs/toolkit';
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { snackBarSlice } from '../snackBar/snackBarSlice';
import { lazySheet } from './lazySheet';

jest.mock('@/platform/crashReporting');

test('a sheet whose code doesn’t come can be left, and tried again', async () => {
  const store = configureStore({
    reducer: { snackBarSlice: snackBarSlice.reducer, storeDirectorySlice: () => ({}) },
  });
  const load = jest.fn().mockRejectedValueOnce(new Error('no line'));
  load.mockResolvedValue(() => <Text>Add a card</Text>);
  const SomeSheet = lazySheet<{ onClose: () => void }>(load, (sheet) => sheet.onClose());
  const onClose = jest.fn();
  render(
    <Provider store={store}>
      <SomeSheet onClose={onClose} />
    </Provider>,
  );
  fireEvent.press(await screen.findByRole('button', { name: 'Close' }));
  expect(onClose).toHaveBeenCalledTimes(1);
  fireEvent.press(screen.getByRole('button', { name: 'Try again' }));
  expect(await screen.findByText('Add a card')).toBeTruthy();
});
