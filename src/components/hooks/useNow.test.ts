/*
 * Checks that `useNow`, given NaN, answers a time already reached and starts no interval.
 */
import { renderHook } from '@testing-library/react-native';
import { useNow } from './useNow';

test('a time that can’t be read is over: nothing waits for it', () => {
  const started = jest.spyOn(globalThis, 'setInterval');
  expect(renderHook(() => useNow(NaN)).result.current).toBeLessThanOrEqual(Date.now());
  expect(started).not.toHaveBeenCalled();
});
