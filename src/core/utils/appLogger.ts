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

/** A line in the crash log, with its context. */
export function AppLogger({ message, filePath, functionName = '', attributes, error }: LogEntry): void {
  logCrashLine(message);
  setCrashAttributes({ filePath, functionName, ...attributes });
  if (error) recordError(error);
}
