import { useEffect, useRef } from 'react';
import { getAppState, onAppStateChange } from '@/platform/app';
import { logAttributionEvent } from '@/platform/attribution';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';

/** Counts an opening of the app once for each stay in front. */
export function useAppsFlyerAppOpenLogger(enabled: boolean): void {
  const isLogged = useRef(false);
  useEffect(() => {
    const look = (state: string) => {
      if (state !== 'active') isLogged.current = false;
      else if (enabled && !isLogged.current) {
        isLogged.current = true;
        logAttributionEvent('af_user_opened_app');
        GAEventCatalog.Advertisement.AppOpened();
      }
    };
    look(getAppState());
    return onAppStateChange(look);
  }, [enabled]);
}
