import { useEffect, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import {
  useIsAGuestUser,
  useIsSimpleSignupUser,
  useOnDemandFeature,
  useVCCanadaFeature,
} from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { getShowVCTab, setShowVCTab } from '@/features/inStore/showVCTab';
import { selectCards, selectUnderwriting, selectUserCPMs } from '@/features/inStore/inStoreSelectors';
import { shouldShowVirtualCardTab } from '@/features/virtualCardManagement/cardTabRules';

/** Whether this shopper gets the card tab. The last answer is kept, so that the tab doesn't come late at each start. */
export function useShowVorplaCard(): boolean {
  const isForEverybody = [
    useOnDemandFeature(),
    useVCCanadaFeature(),
    useIsAGuestUser(),
    useIsSimpleSignupUser(),
  ].some(Boolean);
  const isComputed = useAppSelector((state) =>
    shouldShowVirtualCardTab(
      selectUnderwriting(state),
      selectUserCPMs(state),
      selectCards(state),
      state.storeDirectory.remoteConfig,
      state.profileManagement.profile,
    ),
  );
  const isSettled = useAppSelector(
    ({ storeDirectory }) =>
      storeDirectory.firstDataRequestComplete && !!storeDirectory.fetchUnderwritingOnceStatus,
  );
  const [isCached, setIsCached] = useState(false);

  useEffect(() => {
    getShowVCTab().then(setIsCached, captureException);
  }, []);

  useEffect(() => {
    if (!isForEverybody && !isSettled) return;
    const isShown = isForEverybody || isComputed;
    setIsCached(isShown);
    setShowVCTab(isShown).catch(captureException);
  }, [isComputed, isForEverybody, isSettled]);

  return isCached || isForEverybody || isComputed;
}
