/*
 * Builds a press handler that gathers the possible links to a store and passes them to
 * openStoreAppUrl, which picks one. The ad link is worked out from the store's state at the time
 * of the press and from the placements that came with the route.
 */
import { useStore } from 'react-redux';
import { captureException } from '@/platform/crashReporting';
import { getVersion } from '@/platform/device';
import { useAppVersionTrackingAMPUrl, useOnDemandFeature } from '@/core/flags/featureFlags';
import type { RootState } from '@/core/store/rootReducer';
import { checkIfUserIsInVorplaLumivo, checkIfUserIsPremium } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { getAmpClickUrl } from '@/features/stores/storeDirectory/model/adClickHelpers';
import { selectAds, selectTopBrandAds } from '@/features/stores/storeDirectory/model/state/adsSelectors';
import type { AppToAppParams } from '../routes';
import { openStoreAppUrl } from './openStoreAppUrl';

/** Opens the store's app, by the link of its ad if the shopper came by one. */
export function useOpenStore({ store, storeProductUrl, ...placements }: AppToAppParams): () => void {
  // The whole store is taken instead of selectors, so the ads and cohorts are read when pressed
  // and their changes don't re-render the component.
  const appStore = useStore<RootState>();
  const isOnDemand = useOnDemandFeature();
  const useVersionTracking = useAppVersionTrackingAMPUrl();

  const open = async () => {
    const state = appStore.getState();
    const ads = selectAds(state);
    const cohorts = selectCohorts(state);
    const ampUrl = getAmpClickUrl({
      ...placements,
      storeId: store.id,
      isUserInPremium: checkIfUserIsPremium(cohorts)[0],
      isUserInLumivo: checkIfUserIsInVorplaLumivo(cohorts)[0],
      isAMPForOnDemandEnabled: isOnDemand,
      ampTopBrandStores: selectTopBrandAds(state),
      ampFeaturedSearchesStores: ads.ampFeaturedSearchesStores,
      featuredSearchesStoresV2: ads.ampFeaturedSearchesStoresV2,
      ampSuggestedSearchesTextAdsStoresV2: ads.ampSuggestedSearchesTextAdsStoresV2,
      ampSuggestedProductAdsStores: ads.ampSuggestedProductAdsStores,
      appVersion: await getVersion(),
      useVersionTracking,
    });
    // Without a top-brand placement this stays undefined, and openStoreAppUrl falls back to the
    // store's general affiliate link. The product and ad links come before either.
    const affiliateLink = placements.isTopBrandStore
      ? store.affiliate_link_by_type?.only_top_brands
      : undefined;
    await openStoreAppUrl({ store, storeProductUrl, ampUrl, affiliateLink });
  };
  // The handler returns nothing to wait for, so the catch reports failures that happen before
  // openStoreAppUrl, such as a rejected `getVersion`.
  return () => void open().catch(captureException);
}
