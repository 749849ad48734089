import { useEffect } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import { selectIsFirstContentPainted } from '@/core/store/splashReducer';
import { preloadRoute } from '../routes/RouteStack';
import type { RouteName } from '../routes/types';

/** Where most visits go from the first tab. */
const OPENED_MOST: RouteName[] = ['Orders', 'WebBrowser'];

/** So that the rest of the first screen comes first. */
const PAUSE_MS = 1000;

/** Loads the code of some screens ahead, so that their first opening is as quick as the next ones. */
export function useScreensAhead(): void {
  const isPainted = useAppSelector(selectIsFirstContentPainted);
  useEffect(() => {
    if (!isPainted) return undefined;
    const timer = setTimeout(async () => {
      // Should one fail, opening it asks again.
      for (const name of OPENED_MOST) await preloadRoute(name).catch(() => undefined);
    }, PAUSE_MS);
    return () => clearTimeout(timer);
  }, [isPainted]);
}
