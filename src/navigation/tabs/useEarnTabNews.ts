/*
 * Keeps the dot in step with what the phone has stored. Once the first content is painted and the
 * tab is shown, the stored mark is read into the store. The returned function belongs to a press:
 * it reports the press, and if the dot is there, removes it and stores that it was seen.
 */
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { captureException } from '@/platform/crashReporting';
import { getEarnTabNewPill, setEarnTabNewPill } from '@/core/storage/appStorage';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectIsFirstContentPainted } from '@/core/store/splashReducer';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BOTTOM_NAV_BAR } from '@/features/rewards/earn/model/earnConstants';
import { selectIsEarnTabNew } from '@/features/rewards/earn/model/earnSelectors';
import { setTabNew } from '@/features/rewards/earn/model/earnSlice';

/** The dot on the earn tab, until somebody presses it on this phone. Answers what a press does. */
export function useEarnTabNews(isShown: boolean) {
  const store = useStore<RootState>();
  const isDue = useAppSelector(selectIsFirstContentPainted) && isShown;
  useEffect(() => {
    if (!isDue) return;
    // Anything but 'true' counts as not yet seen, a missing entry included.
    getEarnTabNewPill()
      .then((seen) => store.dispatch(setTabNew(seen !== 'true')))
      .catch(captureException);
  }, [isDue, store]);

  return (activeRoute: string | undefined, lastTab: string) => {
    GAEventCatalog.EarnTab.EarnTabPressed(BOTTOM_NAV_BAR, activeRoute, lastTab);
    // Read at the moment of the press, without a subscription. Later presses are still reported
    // above, but write nothing.
    if (!selectIsEarnTabNew(store.getState())) return;
    store.dispatch(setTabNew(false));
    setEarnTabNewPill('true').catch(captureException);
  };
}
