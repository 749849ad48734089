import { captureException } from './crashReporting';
import { record } from './standIn';

/** The service takes flat parameters only: nested records and lists travel as JSON text. */
function flatten(params: Record<string, unknown>): Record<string, unknown> {
  return Object.fromEntries(
    Object.entries(params)
      .filter(([, value]) => value !== undefined && value !== null)
      .map(([key, value]) => [key, typeof value === 'object' ? JSON.stringify(value) : value]),
  );
}

/** Whoever calls has asked for the shopper's consent before. */
export function logEvent(name: string, params: Record<string, unknown> = {}): void {
  try {
    record('analytics', 'logEvent', { name, params: flatten(params) });
  } catch (error) {
    captureException(error);
  }
}

/** "" forgets the shopper. */
export function setUserId(id: string): void {
  record('analytics', 'setUserId', { id });
}

export function setUserProperty(name: string, value: string): void {
  record('analytics', 'setUserProperty', { name, value });
}
