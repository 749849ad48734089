/*
 * Chooses the landing tab for a signed-in shopper. The hook waits for the test's status, and for a
 * shopper in the test it takes the tab stored for this visit or draws and stores a new one.
 * Outside the test, on an error or once the caller's time limit has passed, the tab is "Shop".
 */
import { useEffect, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import { useProductsTabInitialRouteABTesting } from '@/core/flags/featureFlags';
import { selectInitialTabTestStatus } from '@/core/flags/fetching';
import { getLandingLocation, setLandingLocation } from '@/core/storage/appStorage';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { checkAndUpdateSessionForLandingLocation } from '@/features/stores/storeDirectory/model/home/sessionMarks';

export type InitialTab = 'Shop' | 'ProductsTab';

/**
 * An even draw: 0.49 gives "Shop", 0.5 gives "ProductsTab".
 */
const getRandomTab = (): InitialTab => (Math.random() < 0.5 ? 'Shop' : 'ProductsTab');

/** One choice a visit; later starts of the same visit land on the same tab. */
async function determineInitialTab(shortTermSessionId: string | null): Promise<InitialTab> {
  const isNewVisit = await checkAndUpdateSessionForLandingLocation(shortTermSessionId ?? '');
  // A new visit ignores the tab of the last one and draws again.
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
  const [pickedTab, setPickedTab] = useState<InitialTab | null>(null);
  const isTested = useProductsTabInitialRouteABTesting();
  const status = useAppSelector(selectInitialTabTestStatus);
  const isTestDue = status === 'done' && isTested;
  const isOutOfTest = status === 'error' || (status === 'done' && !isTested);
  // Once this is true the effect below picks nothing more, so a tab already shown isn't swapped.
  const hasDeterminedInitialTab = pickedTab !== null || isOutOfTest || fallbackElapsed;
  const initialTab = pickedTab ?? 'Shop';

  useEffect(() => {
    if (!isTestDue || hasDeterminedInitialTab) return undefined;
    // Cleared when the time limit passes during the reading of storage: a late "ProductsTab" is
    // then dropped and "Shop" stays.
    let isCurrent = true;
    const pick = (tab: InitialTab) => isCurrent && setPickedTab(tab);
    determineInitialTab(shortTermSessionId).then(pick, (error) => {
      captureException(error);
      pick('Shop');
    });
    return () => {
      isCurrent = false;
    };
  }, [hasDeterminedInitialTab, isTestDue, shortTermSessionId]);

  // Reports the tab in use, which is "Shop" if the time limit came before the pick.
  useEffect(() => {
    if (hasDeterminedInitialTab && status === 'done' && isTested) {
      GAEventCatalog.LandingPage.OnLoad.InitialRoute(initialTab);
    }
  }, [hasDeterminedInitialTab, initialTab, isTested, status]);

  return { initialTab, hasDeterminedInitialTab };
}
