import { act, renderHook } from '@testing-library/react-native';
import { onConnectionChange } from '@/platform/network';
import { useRetryWhenBack } from './useRetryWhenBack';

jest.mock('@/platform/network', () => ({ onConnectionChange: jest.fn(() => () => undefined) }));
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

function start() {
  const load = jest.fn();
  const { rerender } = renderHook((hasFailed: boolean) => useRetryWhenBack(hasFailed, load), {
    initialProps: false,
  });
  const setConnected = (isConnected: boolean) =>
    act(() => jest.mocked(onConnectionChange).mock.lastCall![0]({ type: 'wifi', isConnected }));
  return { load, setConnected, setFailed: rerender };
}

test('what failed is loaded again when the line is back', () => {
  const { load, setConnected, setFailed } = start();
  setFailed(true);
  setConnected(false);
  expect(load).not.toHaveBeenCalled();
  setConnected(true);
  expect(load).toHaveBeenCalledTimes(1);
});

test('so is what is noted as failed just after, but only once', () => {
  const { load, setConnected, setFailed } = start();
  setConnected(true);
  jest.advanceTimersByTime(5000);
  setFailed(true);
  expect(load).toHaveBeenCalledTimes(1);
  setFailed(false);
  setFailed(true);
  expect(load).toHaveBeenCalledTimes(1);
});

test('a failure long after is the service’s', () => {
  const { load, setConnected, setFailed } = start();
  setConnected(true);
  jest.advanceTimersByTime(60_000);
  setFailed(true);
  expect(load).not.toHaveBeenCalled();
});
