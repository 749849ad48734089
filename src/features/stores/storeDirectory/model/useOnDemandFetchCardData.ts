/*
 * Dispatches the request for on-demand purchases from an effect, as soon as the cohorts have been
 * fetched and one of two card features is on, unless the cohorts put the shopper in Lumivo.
 */
import { useEffect, useEffectEvent } from 'react';
import { useOnDemandFeature, useVCCanadaFeature } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsInVorplaLumivo } from '@/core/flags/cohortRules';
import { getOnDemandPurchaseRequestsRequest } from '@/features/paying/virtualCards/model/inStoreSlice';

/** Loads the approved amounts of shoppers who buy with single-use cards, once it is known that they do. */
export function useOnDemandFetchCardData(): void {
  const dispatch = useAppDispatch();
  const areCohortsKnown = useAppSelector((state) => state.storeDirectorySlice.fetchedUserCohortsOnce);
  const hasLumivo = useAppSelector(
    (state) => checkIfUserIsInVorplaLumivo(state.storeDirectorySlice.userCohorts)[0],
  );
  const isOnDemand = useOnDemandFeature();
  const hasCanadianCard = useVCCanadaFeature();

  // Reads the newest `hasLumivo` without making it a dependency, so a change of it alone doesn't
  // ask again.
  const load = useEffectEvent(() => {
    if (!hasLumivo) dispatch(getOnDemandPurchaseRequestsRequest());
  });
  useEffect(() => {
    // Until the cohorts are fetched, `hasLumivo` can't be relied on, so nothing is asked for.
    if (areCohortsKnown && (isOnDemand || hasCanadianCard)) load();
  }, [areCohortsKnown, isOnDemand, hasCanadianCard]);
}
