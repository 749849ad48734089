import { isAxiosError, isCancel } from 'axios';
import { http } from './status';

/** "line": no answer came. "service": the back end, or what stands before it, broke down. */
export type FailureCause = 'line' | 'service' | 'other';

export function causeOf(error: unknown): FailureCause {
  if (!isAxiosError(error)) return 'other';
  if (!error.response) return 'line';
  return error.response.status >= http.StatusInternalServerError ? 'service' : 'other';
}

let latest: FailureCause = 'other';
const listeners = new Set<() => void>();

/** Of the request that failed last. For screens whose state only says that something failed. */
export const latestFailureCause = (): FailureCause => latest;

export function onFailureCauseChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

export function noteFailure(error: unknown): void {
  if (isCancel(error)) return;
  latest = causeOf(error);
  listeners.forEach((listener) => listener());
}
