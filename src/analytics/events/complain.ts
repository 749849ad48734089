import { captureException } from '@/platform/crashReporting';

/** What goes wrong in analytics is for developers to see, never for the code that reports an event. */
export function complain(message: string, error?: unknown) {
  captureException(error ?? new Error(message), { extra: { message } });
}

/** The same function for screens to call: what their own callbacks throw inside it costs only the event. */
export const harmless =
  <A extends unknown[]>(report: (...args: A) => void) =>
  (...args: A) => {
    try {
      report(...args);
    } catch (error) {
      complain('Error tracking an event', error);
    }
  };
