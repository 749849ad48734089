import { logCrashLine, recordError, setCrashAttributes } from '@/platform/crashReporting';

type LogEntry = {
  message: string;
  /** Source path of the calling code. */
  filePath: string;
  functionName?: string;
  attributes?: Record<string, string>;
  /** Recorded as a non-fatal error. */
  error?: unknown;
};

/** A line in the crash log, with its context. Never throws: callers log in the middle of handling a failure. */
export function AppLogger({ message, filePath, functionName = '', attributes, error }: LogEntry): void {
  attempt(() => logCrashLine(message));
  attempt(() => setCrashAttributes({ filePath, functionName, ...attributes }));
  if (error) attempt(() => recordError(error));
}

function attempt(step: () => void): void {
  try {
    step();
  } catch (failure) {
    try {
      recordError(failure);
    } catch {
      // Crash reporting itself is broken: there is nobody left to tell.
    }
  }
}
