import { useEffect, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import { startAddress } from '@/platform/startAddress';
import {
  useIsAGuestUser,
  useIsSimpleSignupUser,
  useOnDemandFeature,
  useVCCanadaFeature,
} from '@/core/flags/featureFlags';
import { selectRemoteConfig } from '@/core/flags/questions';
import { useAppSelector } from '@/core/store/hooks';
import { getShouldShowVCTab, setShouldShowVCTab } from '@/features/paying/virtualCards/model/cardStorage';
import {
  selectCards,
  selectIsCardKnown,
  selectUserCPMs,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import {
  selectInitialDataStatus,
  selectUnderwriting,
  selectUnderwritingStatus,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { shouldShowVirtualCardTab } from '@/features/paying/cardTab/model/cardDecisionRules';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';

/** An address within the tab leads nowhere unless the tab is there before the decision is. */
const isAskedFor = !!startAddress?.startsWith('/virtual-card');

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
      selectRemoteConfig(state),
      selectProfile(state),
    ),
  );
  const isSettled = useAppSelector(
    (state) =>
      selectInitialDataStatus(state) === 'done' &&
      selectUnderwritingStatus(state) === 'done' &&
      !!selectProfile(state) &&
      selectIsCardKnown(state),
  );
  const [isCached, setIsCached] = useState(false);

  useEffect(() => {
    getShouldShowVCTab().then(setIsCached, captureException);
  }, []);

  const isSure = isForEverybody || isSettled;
  const isShown = isForEverybody || isComputed;
  // A guest who signs in on the tab stays there while their own answer is on its way.
  const [lastAnswer, setLastAnswer] = useState<boolean>();
  if (isSure && lastAnswer !== isShown) setLastAnswer(isShown);
  useEffect(() => {
    if (isSure) setShouldShowVCTab(isShown).catch(captureException);
  }, [isShown, isSure]);

  return isSure ? isShown : (lastAnswer ?? (isCached || isAskedFor)) || isShown;
}
