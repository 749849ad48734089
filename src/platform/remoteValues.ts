import type { Remove } from './remove';
import { askLocalBackEnd, record } from './standIn';

let values: Record<string, unknown> = {};
const listeners = new Set<() => void>();

/** Without an answer the values stay as they were. */
export async function fetchRemoteValues(): Promise<void> {
  record('remoteValues', 'fetchRemoteValues');
  values = (await askLocalBackEnd<Record<string, unknown>>('/partners/remote-values')) ?? values;
  listeners.forEach((listener) => listener());
}

/** Tells when values have arrived. */
export function onRemoteValues(listener: () => void): Remove {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** "" when the value isn't set. */
export function getRemoteValue(key: string): string {
  const value = Object.hasOwn(values, key) ? values[key] : '';
  return typeof value === 'string' ? value : JSON.stringify(value);
}
