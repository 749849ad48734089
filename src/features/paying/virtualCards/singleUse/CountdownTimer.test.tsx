/*
 * Checks with fake timers that the countdown follows the clock, never goes below zero and clears
 * its interval on unmount.
 */
import { act, render, screen } from '@testing-library/react-native';
import { CountdownTimer } from './CountdownTimer';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const pass = (minutes: number) => act(() => jest.advanceTimersByTime(minutes * 60_000));

test('counts across the hour, and stops at nothing', () => {
  render(<CountdownTimer hours={1} minutes={30} />);
  // 90 minutes less 31 leaves 59, so the hour falls to 0.
  pass(31);
  expect(screen.getByText('Expires in 0 h 59 min')).toBeTruthy();
  pass(120);
  expect(screen.getByText('Expires in 0 h 0 min')).toBeTruthy();
});

test('a card that ended while the phone slept has no time left', () => {
  render(<CountdownTimer hours={25} minutes={0} />);
  // Moves the clock 26 hours without running a timer, as sleep does; the single tick after it must
  // notice.
  jest.setSystemTime(Date.now() + 26 * 3_600_000);
  act(() => jest.advanceTimersByTime(1000));
  expect(screen.getByText('Expires in 0 h 0 min')).toBeTruthy();
});

test('its timer goes with it', () => {
  const [started, stopped] = [jest.spyOn(globalThis, 'setInterval'), jest.spyOn(globalThis, 'clearInterval')];
  render(<CountdownTimer hours={2} minutes={0} />).unmount();
  expect(stopped).toHaveBeenCalledWith(started.mock.results[0].value);
});
