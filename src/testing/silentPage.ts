import { act } from '@testing-library/react-native';

const LONGEST_PAYMENT_MS = 180_000;

/**
 * For a checkout's page that never answers. Call it before the payment begins. The function it returns fires
 * the payment's time limit at once.
 */
export function watchPaymentTime(): () => void {
  const timers = jest.spyOn(globalThis, 'setTimeout');
  return () => {
    const timer = timers.mock.calls.findLast(([, ms]) => ms === LONGEST_PAYMENT_MS);
    timers.mockRestore();
    if (!timer) throw new Error('No time limit was set');
    act(() => timer[0]());
  };
}
