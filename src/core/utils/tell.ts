import { captureException } from '@/platform/crashReporting';

/** Calls back. What a caller does with an outcome can't change the outcome. */
export function tell(callback: (() => void) | undefined): void {
  try {
    callback?.();
  } catch (error) {
    captureException(error);
  }
}
