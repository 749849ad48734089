/*
 * Gathers from the store and the feature flags what the tile helpers need, and answers with a logo
 * and an impression address. Both come from the same sponsorship object, but only the logo depends
 * on the setting for sponsor logos; the impression address is given either way. An effect also
 * reports ads that were rendered without an index.
 */
import { useEffect } from 'react';
import { useAMPSearchAdsFeature, useAppVersionTrackingAMPUrl } from '@/core/flags/featureFlags';
import { selectShowsSponsorLogos } from '@/core/flags/questions';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectAppVersion } from '@/features/shopper/splash/model/splashSelectors';
import type { Store } from '../model/types';
import { impressionOf, sponsoredLogo } from './tileHelpers';

/** The sponsor's logo and the address that counts the view, for a store that this kind of list shows as an ad. */
export function useSponsorship(store: Store | undefined, category?: string, index?: number) {
  const topBrandAd = useAppSelector(
    (state) => state.storeDirectory.ampTopBrandStores.find(({ id }) => id === store?.id)?.ad_marketplace_tile,
  );
  const showsLogos = useAppSelector(selectShowsSponsorLogos);
  const appVersion = useAppSelector(selectAppVersion);
  const hasSearchAds = useAMPSearchAdsFeature();
  const tracksVersion = useAppVersionTrackingAMPUrl();

  const sponsorship = { store, category, topBrandAd };
  const impression = impressionOf(sponsorship, { index, hasSearchAds, appVersion, tracksVersion });
  // Holds a label only if there is an impression to count and no index came with it; index 0
  // counts as given.
  const unplaced = index === undefined ? impression?.label : undefined;
  const storeId = store?.id;
  // The dependencies are plain values and not the sponsorship object, which is new on each render
  // and would repeat the event every time.
  useEffect(() => {
    if (unplaced) GAEventCatalog.StoreDirectory.AMPIndexUndefined(storeId, category, unplaced);
  }, [unplaced, storeId, category]);

  return { logo: showsLogos ? sponsoredLogo(sponsorship) : undefined, impressionUrl: impression?.url };
}
