/*
 * Works out the first address of a visit from the route's params, the store, flags and the
 * affiliate session. It is derived anew on each render, and stays undefined while the session or a
 * needed app version is still to come.
 */
import { useEffect, useState } from 'react';
import { captureException } from '@/platform/crashReporting';
import { getVersion } from '@/platform/device';
import { isCurrentStage, Stage } from '@/core/config/stage';
import {
  useAMPSearchAdsFeature,
  useAppVersionTrackingAMPUrl,
  useOnDemandFeature,
} from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsInVorplaLumivo, checkIfUserIsPremium } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import type { AffiliateSession, Store } from '@/features/stores/storeDirectory/model/types';
import type { WebBrowserParams } from '../routes';
import { startAddressOf } from './visitRules';
import { toWebAddress } from '../model/addressHelpers';

/** Where the visit begins. Undefined until it is known, null where there is no page of the web to open. */
export function useStartAddress(
  params: WebBrowserParams,
  store: Store | null,
  affiliate: { session: AffiliateSession | null; isAwaited: boolean },
): string | null | undefined {
  const hasNewAds = useAMPSearchAdsFeature();
  const isOnDemand = useOnDemandFeature();
  const isMember = useAppSelector((state) =>
    [checkIfUserIsPremium(selectCohorts(state)), checkIfUserIsInVorplaLumivo(selectCohorts(state))].some(
      ([is]) => is,
    ),
  );
  // The flag's hook stands before `&&` so that it runs on each render, as React requires. The
  // index is compared with undefined because 0 is a valid place.
  const tellsVersion = useAppVersionTrackingAMPUrl() && params.ampIndex !== undefined;
  const [version, setVersion] = useState<string>();
  useEffect(() => {
    if (!tellsVersion) return;
    getVersion()
      .catch((error: unknown) => {
        // A failed read ends in an empty version. If it stayed undefined, the visit would never
        // begin.
        captureException(error);
        return '';
      })
      .then(setVersion);
  }, [tellsVersion]);

  if (affiliate.isAwaited || (tellsVersion && version === undefined)) return undefined;
  const address = startAddressOf(params, {
    store: store ?? undefined,
    countsForAds: isMember || isOnDemand,
    hasNewAds,
    affiliateSession: affiliate.session,
    appVersion: version,
  });
  // Phones refuse to load pages over plain HTTP. Only the local back end's are reached no other way.
  const page = toWebAddress(address);
  // The pattern is tied to the start, so an "http:" further on in the address, as in a query,
  // stays as it is. A missing page becomes null here, since undefined would mean that the answer
  // is still to come.
  return isCurrentStage(Stage.LOCAL) ? page : (page?.replace(/^http:/i, 'https:') ?? null);
}
