/*
 * Checks when the bar leaves and whether its host is told, on fake timers moved by hand. A bar's
 * time has two parts, the entry and then its duration, and only after both may `onDismiss` be
 * called.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import { DURATION_SHORT } from './durations';
import { SnackBar } from './SnackBar';

/**
 * Has to equal the constant of the same name in `SnackBar.tsx`, which isn't exported.
 */
const ENTRY = 200;
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('goes by itself after its time, however often the host is drawn anew', () => {
  const onDismiss = jest.fn();
  // Each render passes a new arrow function. If the timer depended on it, every one of the four
  // renders would start the time anew.
  const bar = () => <SnackBar visible text="Copied" onDismiss={() => onDismiss()} />;
  render(bar());
  for (let part = 0; part < 4; part += 1) {
    pass(DURATION_SHORT / 4);
    screen.rerender(bar());
  }
  // 4000 ms have passed, but the call is due at 200 + 4000 = 4200.
  expect(onDismiss).not.toHaveBeenCalled();
  pass(ENTRY);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

it('starts its time anew for a new text', () => {
  const onDismiss = jest.fn();
  render(<SnackBar visible text="Copied" duration={1000} onDismiss={onDismiss} />);
  pass(1000);
  screen.rerender(<SnackBar visible text="Saved" duration={1000} onDismiss={onDismiss} />);
  pass(1000);
  // The new text restarted the time at 1000, so the call is due at 2200, and only 2000 have
  // passed.
  expect(onDismiss).not.toHaveBeenCalled();
  pass(ENTRY);
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

it('keeps its words while it fades out, and then is gone', () => {
  const onDismiss = jest.fn();
  render(<SnackBar visible text="Copied" onDismiss={onDismiss} />);
  screen.rerender(<SnackBar visible={false} text="" onDismiss={onDismiss} />);
  expect(screen.getByText('Copied')).toBeOnTheScreen();
  pass(100);
  expect(screen.queryByText('Copied')).toBeNull();
  // Hiding the bar cancels its timer, so no late call may follow.
  pass(DURATION_SHORT * 2);
  expect(onDismiss).not.toHaveBeenCalled();
});

it('stays for ever when told so, until its action or close button is pressed', () => {
  const onDismiss = jest.fn();
  const onPress = jest.fn();
  render(<SnackBar visible text="Removed" duration={Infinity} onDismiss={onDismiss} />);
  pass(600_000);
  expect(onDismiss).not.toHaveBeenCalled();
  fireEvent.press(screen.getByRole('button', { name: 'Close' }));
  expect(onDismiss).toHaveBeenCalledTimes(1);

  screen.rerender(
    <SnackBar
      visible
      text="Removed"
      duration={Infinity}
      action={{ label: 'Undo', onPress }}
      onDismiss={onDismiss}
    />,
  );
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull();
  fireEvent.press(screen.getByText('Undo'));
  expect(onPress).toHaveBeenCalledTimes(1);
  // One call came from the close button, the second from the action.
  expect(onDismiss).toHaveBeenCalledTimes(2);
});
