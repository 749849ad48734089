import { useRef, useState } from 'react';
import { captureException } from '@/platform/crashReporting';

/** Runs what a press starts, unless the last one is still on its way. */
export function useOneAtATime() {
  const isRunning = useRef(false);
  const [isBusy, setIsBusy] = useState(false);
  return {
    isBusy,
    async run(task: () => Promise<void>): Promise<void> {
      if (isRunning.current) return;
      isRunning.current = true;
      setIsBusy(true);
      await task().catch(captureException);
      isRunning.current = false;
      setIsBusy(false);
    },
  };
}
