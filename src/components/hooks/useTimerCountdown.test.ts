/*
 * Runs the countdown on fake timers from several starts, and checks which value `usePrevious`
 * answers after each render.
 */
import { act, renderHook } from '@testing-library/react-native';

import { usePrevious } from './usePrevious';
import { useTimerCountdown } from './useTimerCountdown';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

// In the last row five ticks use up the seconds and the sixth borrows a minute: 75:05 becomes
// 74:59. The 30 hours aren't turned into days.
it.each([
  [{ days: 1, hours: 0, minutes: 0 }, 1, [0, 23, 59, 59]],
  [{ hours: 0, minutes: 1 }, 1, [0, 0, 0, 59]],
  [{ hours: 0, minutes: 1 }, 60, [0, 0, 0, 0]],
  [{ hours: 0, minutes: 1 }, 90, [0, 0, 0, 0]],
  [{ hours: 30, minutes: 75, seconds: 5 }, 6, [0, 30, 74, 59]],
])('counts %j down for %i seconds', (start, seconds, expected) => {
  const { result } = renderHook(() => useTimerCountdown(start));
  // One second per `act` lets React render between ticks, as the interval starts anew when a
  // minute turns.
  for (let second = 0; second < seconds; second += 1) act(() => jest.advanceTimersByTime(1000));
  const { daysTimer, hoursTimer, minutesTimer, secondsTimer } = result.current;
  expect([daysTimer, hoursTimer, minutesTimer, secondsTimer]).toEqual(expected);
});

it('remembers the value of the render before, not the last different one', () => {
  const { result, rerender } = renderHook(({ value }: { value: string }) => usePrevious(value), {
    initialProps: { value: 'a' },
  });
  const seen = [result.current];
  // The repeated 'b' tells the two meanings apart: the last different value would be 'a'.
  for (const value of ['b', 'b', 'c']) {
    rerender({ value });
    seen.push(result.current);
  }
  expect(seen).toEqual([undefined, 'a', 'b', 'b']);
});
