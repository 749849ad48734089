/*
 * Checks that `AppLogger` keeps going when crash reporting itself throws, with the platform module
 * mocked.
 */
import { logCrashLine, recordError } from '@/platform/crashReporting';
import { AppLogger } from './appLogger';

jest.mock('@/platform/crashReporting');

const failure = new Error('The log is full');
const fail = () => {
  throw failure;
};
const entry = { message: 'Saving failed', filePath: 'src/somewhere', error: new Error('Refused') };

test('a log that fails is recorded, and the caller’s error still is', () => {
  jest.mocked(logCrashLine).mockImplementation(fail);
  AppLogger(entry);
  // The log line is attempted first, so its failure is recorded before the entry's own error.
  expect(jest.mocked(recordError).mock.calls).toEqual([[failure], [entry.error]]);
});

test('nothing reaches the caller when recording fails, too', () => {
  jest.mocked(recordError).mockImplementation(fail);
  expect(() => AppLogger(entry)).not.toThrow();
});
