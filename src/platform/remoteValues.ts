import { askLocalBackEnd, record } from './standIn';

let values: Record<string, unknown> = {};

/** Without an answer the values stay as they were. */
export async function fetchRemoteValues(): Promise<void> {
  record('remoteValues', 'fetchRemoteValues');
  values = (await askLocalBackEnd<Record<string, unknown>>('/partners/remote-values')) ?? values;
}

/** "" when the value isn't set. */
export function getRemoteValue(key: string): string {
  const value = Object.hasOwn(values, key) ? values[key] : '';
  return typeof value === 'string' ? value : JSON.stringify(value);
}
