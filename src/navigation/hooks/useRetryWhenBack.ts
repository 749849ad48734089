import { useEffect, useEffectEvent, useRef } from 'react';
import { onAppStateChange } from '@/platform/app';
import { onConnectionChange } from '@/platform/network';

/** A request that was cut off may hear of it only after the line is back. */
const LATE_MS = 15_000;

/** For what is loaded once a start: after a failure it is asked for again when the line or the shopper is back. */
export function useRetryWhenBack(hasFailed: boolean, load: () => void): void {
  const backAt = useRef(-Infinity);
  const retry = useEffectEvent(load);
  const comeBack = useEffectEvent(() => {
    if (hasFailed) load();
    else backAt.current = Date.now();
  });
  useEffect(() => {
    const stops = [
      onConnectionChange(({ isConnected }) => isConnected && comeBack()),
      onAppStateChange((state) => state === 'active' && comeBack()),
    ];
    return () => stops.forEach((stop) => stop());
  }, []);
  useEffect(() => {
    if (!hasFailed || Date.now() - backAt.current > LATE_MS) return;
    backAt.current = -Infinity; // Once: the service may be down.
    retry();
  }, [hasFailed]);
}
