import { useEffect, useState } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { captureException } from '@/platform/crashReporting';

const RETRY_AFTER_MS = 5000;

/** Code that the screen can stand without, fetched once it is due. If it doesn't come, the screen goes on and asks again. */
export function useLoadedWhen<Module>(isDue: boolean, load: () => Promise<Module>): Module | undefined {
  const [module, setModule] = useState<{ loaded: Module }>();
  const [failures, setFailures] = useState(0);
  const isWanted = useIsFocused() && isDue && !module;
  useEffect(() => {
    if (!isWanted) return undefined;
    let timer: ReturnType<typeof setTimeout> | undefined;
    load().then(
      (loaded) => setModule({ loaded }),
      (error: unknown) => {
        if (failures === 0) captureException(error);
        timer = setTimeout(() => setFailures(failures + 1), RETRY_AFTER_MS);
      },
    );
    return () => clearTimeout(timer);
  }, [failures, isWanted, load]);
  return module?.loaded;
}
