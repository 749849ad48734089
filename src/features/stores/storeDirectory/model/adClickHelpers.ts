/*
 * Finds the tracking link for a visit to a sponsored store and the plan that the click counts for.
 * The flags from adMarksOf fit into the click that getAmpClickUrl takes; it goes through the ad
 * lists in a fixed order and lets addAmpIndexToUrl add the store's place in the list that matched.
 * The functions keep no state and depend on their arguments alone.
 */
import type { AdPlacementFlags, Store, StoreAds } from './types';

export const AMP_ONDEMAND = 'ondemand';
export const AMP_PREMIUM = 'premium';
export const AMP_LUMIVO = 'lumivo';

/** Tells the ad partner the ad's place in its list, counted from 1, and if wanted the app's version. */
export function addAmpIndexToUrl(
  url: string,
  index: number,
  appVersion?: string,
  useVersionTracking?: boolean,
) {
  const version = useVersionTracking && appVersion ? `_${appVersion}` : '';
  // Index 2 with version 5.1 and tracking on adds "custom-data=3_5.1", and without tracking
  // "custom-data=3". A link that already has a query is continued with "&".
  return `${url}${url.includes('?') ? '&' : '?'}custom-data=${index + 1}${version}`;
}

/** The ads that a store carries. */
export const adMarksOf = (store: Store): AdPlacementFlags => ({
  isAMPFeaturedSearchesStore: !!store.ad_marketplace_tile,
  isAMPFeaturedSearchesStoreV2: !!store.ad_marketplace_tile_v2,
  isAMPSuggestedTextAdsStore: !!store.ad_marketplace_paid_suggestion,
  isAMPSuggestedTextAdsStoreV2: !!store.ad_marketplace_paid_suggestion_v2,
  isAMPSuggestedProductAdsStore: !!store.ad_marketplace_paid_product_suggestion,
});

type Lists = Partial<
  Record<
    | 'ampFeaturedSearchesStores'
    | 'ampSuggestedSearchesTextAdsStoresV2'
    | 'ampSuggestedProductAdsStores'
    | 'ampTopBrandStores'
    | 'featuredSearchesStoresV2',
    Store[] | null
  >
>;

type AmpClick = Lists &
  AdPlacementFlags & {
    storeId: Store['id'];
    isTopBrandStore?: boolean;
    isUserInPremium?: boolean;
    isUserInLumivo?: boolean;
    isAMPForOnDemandEnabled?: boolean;
    appVersion?: string;
    useVersionTracking?: boolean;
  };

/** The link that credits a sponsored store's visit to its ad, or "" when the visit isn't one. */
export function getAmpClickUrl(click: AmpClick): string {
  // Needs at least one of the three; otherwise the lists aren't looked at.
  if (!click.isUserInPremium && !click.isUserInLumivo && !click.isAMPForOnDemandEnabled) return '';
  // The order is the priority, as the first placement that fits wins. The last one asks for no
  // flag, so it catches a store that is in its list with a link but fitted none of the placements
  // before. Two placements read the same ad, but each counts the place in its own list.
  const placements: [keyof Lists, wasPressedThere: boolean | undefined, keyof StoreAds][] = [
    ['ampFeaturedSearchesStores', click.isAMPFeaturedSearchesStore, 'ad_marketplace_tile'],
    [
      'ampSuggestedSearchesTextAdsStoresV2',
      click.isAMPSuggestedTextAdsStoreV2,
      'ad_marketplace_paid_suggestion_v2',
    ],
    [
      'ampSuggestedProductAdsStores',
      click.isAMPSuggestedProductAdsStore,
      'ad_marketplace_paid_product_suggestion',
    ],
    ['ampTopBrandStores', click.isTopBrandStore, 'ad_marketplace_tile'],
    ['featuredSearchesStoresV2', true, 'ad_marketplace_tile_v2'],
  ];
  for (const [list, wasPressedThere, ad] of placements) {
    const stores = click[list] ?? [];
    // Gives -1 for a store that isn't in the list. The lookup below then yields undefined, and the
    // loop moves on to the next placement.
    const index = stores.findIndex(({ id }) => id === click.storeId);
    const url = stores[index]?.[ad]?.click_url;
    if (wasPressedThere && url)
      return addAmpIndexToUrl(url, index, click.appVersion, click.useVersionTracking);
  }
  return '';
}

/** The plan that a click on an ad is counted for. */
export function getSubcriptionTypeForAMP(
  isPremiumMember: boolean,
  isLumivoMember: boolean,
  isPremiumPreview: boolean,
  isLumivoPreview: boolean,
  isOnDemand: boolean,
): string {
  // A preview isn't counted as its plan here. A premium preview gives "ondemand" before
  // memberships are looked at, and a Lumivo member counts as such only outside a preview; full
  // premium members come before both.
  if (isOnDemand) {
    if (isPremiumPreview) return AMP_ONDEMAND;
    if (isPremiumMember) return AMP_PREMIUM;
    return isLumivoMember && !isLumivoPreview ? AMP_LUMIVO : AMP_ONDEMAND;
  }
  // Without on demand the answer is one of the two plans. A Lumivo preview counts as "lumivo"
  // unless the user is a premium member outside a preview.
  if (isLumivoPreview) return isPremiumMember && !isPremiumPreview ? AMP_PREMIUM : AMP_LUMIVO;
  // Lumivo wins for a member of both, and a user with neither plan is counted as "premium".
  return isLumivoMember ? AMP_LUMIVO : AMP_PREMIUM;
}
