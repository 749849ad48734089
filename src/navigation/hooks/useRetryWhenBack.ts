import { useEffect, useEffectEvent } from 'react';
import { onAppStateChange } from '@/platform/app';
import { onConnectionChange } from '@/platform/network';

/** For what is loaded once a start: after a failure it is asked for again when the line or the shopper is back. */
export function useRetryWhenBack(hasFailed: boolean, load: () => void): void {
  const retry = useEffectEvent(load);
  useEffect(() => {
    if (!hasFailed) return undefined;
    const stops = [
      onConnectionChange(({ isConnected }) => isConnected && retry()),
      onAppStateChange((state) => state === 'active' && retry()),
    ];
    return () => stops.forEach((stop) => stop());
  }, [hasFailed]);
}
