/*
 * Settles which tab comes first: 'Shop', unless the test applies, when a random tab is drawn and
 * stored for the visit. The hook waits until the flag's fetch has finished or failed, or until the
 * caller says that the wait is over. `hasDeterminedInitialTab` then locks the answer; before that,
 * `initialTab` is just the starting value. Analytics gets the tab after the decision.
 */
import { useEffect, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import { useProductsTabInitialRouteABTesting } from '@/core/flags/featureFlags';
import { getLandingLocation, setLandingLocation } from '@/core/storage/appStorage';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { checkAndUpdateSessionForLandingLocation } from '@/features/storeDirectory/sessionMarks';

export type InitialTab = 'Shop' | 'ProductsTab';

export const INITIAL_TAB_FLAG = 'prodmarket_1961_p_t';

/**
 * `Math.random` gives values from 0 up to but not including 1, so the halves are equal: 0.49 gives
 * 'Shop', 0.5 gives 'ProductsTab'.
 */
const getRandomTab = (): InitialTab => (Math.random() < 0.5 ? 'Shop' : 'ProductsTab');

/** One choice a visit; later starts of the same visit land on the same tab. */
async function determineInitialTab(shortTermSessionId: string | null): Promise<InitialTab> {
  const isNewVisit = await checkAndUpdateSessionForLandingLocation(shortTermSessionId ?? '');
  // A new visit ignores the stored tab and draws again. The same visit draws only if nothing is
  // stored.
  const stored = isNewVisit ? null : await getLandingLocation();
  if (stored) return stored as InitialTab;
  const tab = getRandomTab();
  await setLandingLocation(tab);
  return tab;
}

/** The tab that a signed-in shopper lands on: "Shop", or by a test that runs for some, the products. */
export function useInitialTabDetermination(
  shortTermSessionId: string | null,
  fallbackElapsed: boolean,
): { initialTab: InitialTab; hasDeterminedInitialTab: boolean } {
  const [initialTab, setInitialTab] = useState<InitialTab>('Shop');
  const [hasDeterminedInitialTab, setHasDetermined] = useState(false);
  const isTested = useProductsTabInitialRouteABTesting();
  const status = useAppSelector(
    (state) => state.storeDirectorySlice.remoteConfigsV2FetchingStatus[INITIAL_TAB_FLAG],
  );

  useEffect(() => {
    if (hasDeterminedInitialTab) return undefined;
    const isAnswered = status === 'done' || status === 'error';
    if (!isAnswered && !fallbackElapsed) return undefined;
    // Each of these cases keeps 'Shop' and stores nothing. The fallback outranks the test: once it
    // has elapsed, even a shopper in the test isn't given a draw.
    if (fallbackElapsed || status === 'error' || !isTested) {
      setHasDetermined(true);
      return undefined;
    }
    // The cleanup clears this when a dependency changes or the component goes away, so a late draw
    // can't overwrite a newer decision. If the fallback elapses while storage is being read, the
    // next run settles on 'Shop' and the pending tab is dropped.
    let isCurrent = true;
    determineInitialTab(shortTermSessionId)
      .then((tab) => isCurrent && setInitialTab(tab))
      .catch(captureException)
      .finally(() => isCurrent && setHasDetermined(true));
    return () => {
      isCurrent = false;
    };
  }, [fallbackElapsed, hasDeterminedInitialTab, isTested, shortTermSessionId, status]);

  useEffect(() => {
    // Waiting for the decision keeps the starting 'Shop' from being reported before a draw
    // replaces it.
    if (hasDeterminedInitialTab && status === 'done' && isTested) {
      GAEventCatalog.LandingPage.OnLoad.InitialRoute(initialTab);
    }
  }, [hasDeterminedInitialTab, initialTab, isTested, status]);

  return { initialTab, hasDeterminedInitialTab };
}
