/*
 * Works the dialogs as the browser draws them: a test asks for one through the public functions,
 * mounts `DialogHost` and answers by a button, the shade or the passing of time. The queue belongs
 * to a module and outlives a test, so each test has to close what it opened.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Platform } from 'react-native';
import { DialogHost, showActionSheet, showAlert, showToast } from './dialogs';

// The browser's road, while jest resolves files as for iOS.
jest.mock('./dialogs/DialogLayer', () => jest.requireActual('./dialogs/DialogLayer.tsx'));
jest.mock('./dialogs/TopLayer', () => jest.requireActual('./dialogs/TopLayer.tsx'));

beforeEach(() => {
  // Without this, alerts and sheets would go to the iOS system and never reach the host.
  jest.replaceProperty(Platform, 'OS', 'web');
});

test('alerts asked for before there is a host wait, come one by one, and each answers once', () => {
  const remove = jest.fn();
  showAlert('Remove card?', 'You can add it again.', [
    { text: 'Keep', style: 'cancel' },
    { text: 'Remove', style: 'destructive', onPress: remove },
  ]);
  showAlert('Card removed');
  render(<DialogHost />);

  expect(screen.getByText('You can add it again.')).toBeOnTheScreen();
  // A screen reader names the window that the alert stands in.
  expect(screen.getByLabelText('Remove card?')).toBeOnTheScreen();
  // The second alert is queued but not drawn until the first is answered.
  expect(screen.queryByText('Card removed')).toBeNull();

  const button = screen.getByRole('button', { name: 'Remove' });
  fireEvent.press(button);
  expect(remove).toHaveBeenCalledTimes(1);

  expect(screen.getByText('Card removed')).toBeOnTheScreen();
  fireEvent.press(screen.getByRole('button', { name: 'OK' }));
  expect(screen.queryByRole('button')).toBeNull();
});

// Leaving `cancelable` out counts as false. Where the press does close the alert, it answers as
// the cancel button would.
test.each([
  { cancelable: undefined, closes: false },
  { cancelable: true, closes: true },
  { cancelable: false, closes: false },
])('a press beside an alert with cancelable $cancelable', ({ cancelable, closes }) => {
  const cancel = jest.fn();
  render(<DialogHost />);
  act(() =>
    showAlert(
      'Leave?',
      undefined,
      [{ text: 'Stay', style: 'cancel', onPress: cancel }, { text: 'Leave' }],
      cancelable === undefined ? undefined : { cancelable },
    ),
  );

  fireEvent(screen.getByTestId('dialog-shade'), 'responderRelease');

  expect(cancel).toHaveBeenCalledTimes(closes ? 1 : 0);
  expect(screen.queryByText('Leave?') === null).toBe(closes);
  // An alert left open would stand first in the queue of the next test.
  if (!closes) fireEvent.press(screen.getByRole('button', { name: 'Stay' }));
});

test('an action sheet answers the option, or its cancel index when dismissed', async () => {
  render(<DialogHost />);
  const sheet = { title: 'Open in', options: ['Maps', 'Browser', 'Cancel'], cancelIndex: 2 };

  let answer: Promise<number>;
  // `void` keeps the promise from `act`, which would otherwise turn asynchronous and expect to be
  // awaited.
  act(() => void (answer = showActionSheet(sheet)));
  fireEvent.press(screen.getByRole('button', { name: 'Browser' }));
  expect(await answer!).toBe(1);

  act(() => void (answer = showActionSheet(sheet)));
  fireEvent(screen.getByTestId('dialog-shade'), 'responderRelease');
  // Index 2 is "Cancel": a dismissal can't be told from a press on it.
  expect(await answer!).toBe(2);
});

test('a toast goes by itself', () => {
  jest.useFakeTimers();
  render(<DialogHost />);
  act(() => showToast('Copied'));
  expect(screen.getByText('Copied')).toBeOnTheScreen();
  // Fake time: the toast has to be gone within four seconds.
  act(() => jest.advanceTimersByTime(4000));
  expect(screen.queryByText('Copied')).toBeNull();
  jest.useRealTimers();
});

test('what has just opened takes no presses for a moment', () => {
  jest.useFakeTimers();
  render(<DialogHost />);
  act(() => showAlert('Move it for $5.00?', undefined, [{ text: 'Move' }]));
  // The shield itself is looked for, because `fireEvent` calls a button's handler no matter what
  // lies on top of it.
  expect(screen.getByTestId('entrance-shield')).toBeOnTheScreen();
  act(() => jest.advanceTimersByTime(300));
  expect(screen.queryByTestId('entrance-shield')).toBeNull();
  fireEvent.press(screen.getByRole('button', { name: 'Move' }));
  jest.useRealTimers();
});
