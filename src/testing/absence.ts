import { act } from '@testing-library/react-native';
import { reportShortAbsence } from '@/platform/app';

/** The shopper puts the app away for so many minutes. For tests with fake timers. */
export async function beAway(minutes: number): Promise<void> {
  act(reportShortAbsence);
  jest.setSystemTime(Date.now() + minutes * 60_000);
  await act(() => jest.advanceTimersByTimeAsync(1000));
}
