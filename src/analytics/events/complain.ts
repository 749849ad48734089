import { captureException } from '@/platform/crashReporting';

/** What goes wrong in analytics is for developers to see, never for the code that reports an event. */
export function complain(message: string, error?: unknown) {
  captureException(error ?? new Error(message), { extra: { message } });
}
