import { useEffect, useEffectEvent } from 'react';

/** Runs once, with the values of the first drawing. */
export function useOnMount(act: () => void): void {
  const run = useEffectEvent(act);
  useEffect(() => {
    run();
  }, []);
}

/** Runs each time that `isSo` turns true, also at the start. */
export function useWhenTrue(isSo: boolean, act: () => void): void {
  const run = useEffectEvent(act);
  useEffect(() => {
    if (isSo) run();
  }, [isSo]);
}
