import { useMemo, useSyncExternalStore } from 'react';
import { captureException } from '@/platform/crashReporting';
import { getRemoteValue, onRemoteValues } from '@/platform/remoteValues';

/** A value that the service's staff write as JSON. One that is missing or broken is `undefined`; trust no shape. */
export function useRemoteJson(key: string): unknown {
  const text = useSyncExternalStore(onRemoteValues, () => getRemoteValue(key));
  // Kept, so that a broken value is reported once.
  return useMemo(() => parse(text), [text]);
}

function parse(text: string): unknown {
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch (error) {
    captureException(error);
    return undefined;
  }
}
