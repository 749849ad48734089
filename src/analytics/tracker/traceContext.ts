/*
 * Gives components the trace ids of the nearest provider, or fixed stub values when the flag is
 * off or no provider stands above them.
 */
import { createContext, use } from 'react';
import { useEventTrackerHookV2 } from '@/core/flags/featureFlags';

/** The id that links the events of one way through the app. */
export interface TraceContextValue {
  getTraceId: () => string;
  getParentTraceId: () => string | undefined;
  refreshTraceId: () => string;
  getTraceIdStack: () => string[];
}

const DISABLED = 'feature-disabled';

export const stubContextValue: TraceContextValue = {
  getTraceId: () => DISABLED,
  getParentTraceId: () => undefined,
  refreshTraceId: () => DISABLED,
  getTraceIdStack: () => [DISABLED],
};

export const TraceContext = createContext<TraceContextValue | null>(null);

export function useTraceID(): TraceContextValue {
  const context = use(TraceContext);
  // Read on a line of its own: inside the condition below, the hook could be skipped in some
  // renders.
  const isOn = useEventTrackerHookV2();
  return (isOn && context) || stubContextValue;
}
