import { addAmpIndexToUrl } from '@/features/stores/storeDirectory/model/adClickHelpers';
import type { AffiliateSession, Store } from '@/features/stores/storeDirectory/model/types';
import type { StoreVisit, WebBrowserParams } from '../routes';

type AdLists = Record<
  | 'ampSuggestedSearchesTextAdsStores'
  | 'ampFeaturedSearchesStores'
  | 'ampFeaturedSearchesStoresV2'
  | 'ampSuggestedSearchesTextAdsStoresV2'
  | 'ampSuggestedProductAdsStores',
  Store[]
>;

export type KnownStores = AdLists & {
  shopStores: Record<number, Store>;
  ampTopBrandStores: Store[];
  /** Set while the store was pressed among the top brands. */
  topBrandStoreId: Store['id'] | null;
};

/** The sponsored list that a press came from: its copy of the store carries the ad. */
function adListOf(params: StoreVisit, stores: KnownStores, hasNewAds: boolean): Store[] {
  if (params.isAMPSuggestedTextAdsStore) return stores.ampSuggestedSearchesTextAdsStores;
  if (params.isAMPFeaturedSearchesStore) return stores.ampFeaturedSearchesStores;
  if (!hasNewAds) return [];
  if (params.isAMPFeaturedSearchesStoreV2) return stores.ampFeaturedSearchesStoresV2;
  if (params.isAMPSuggestedTextAdsStoreV2) return stores.ampSuggestedSearchesTextAdsStoresV2;
  if (params.isAMPSuggestedProductAdsStore) return stores.ampSuggestedProductAdsStores;
  return stores.topBrandStoreId === params.storeId ? stores.ampTopBrandStores : [];
}

/** The store that is visited. A page of no store, such as a legal text, has none. */
export function storeOfVisit(params: StoreVisit, stores: KnownStores, hasNewAds: boolean): Store | undefined {
  const { storeId } = params;
  if (storeId === undefined) return undefined;
  return adListOf(params, stores, hasNewAds).find(({ id }) => id === storeId) ?? stores.shopStores[storeId];
}

type Visitor = {
  store: Store | undefined;
  /** The partner pays for this shopper's clicks. */
  countsForAds: boolean;
  hasNewAds: boolean;
  affiliateSession: AffiliateSession | null;
  /** Told to the ad partner, if it wants to know. */
  appVersion?: string;
};

function adClickOf(params: WebBrowserParams, visitor: Visitor): string | undefined {
  const { store, hasNewAds } = visitor;
  if (!store || !visitor.countsForAds) return undefined;
  const url =
    (hasNewAds &&
      (store.ad_marketplace_tile_v2?.click_url ||
        store.ad_marketplace_paid_suggestion_v2?.click_url ||
        store.ad_marketplace_paid_product_suggestion?.click_url)) ||
    store.ad_marketplace_paid_suggestion?.click_url ||
    store.ad_marketplace_tile?.click_url;
  if (!url || !hasNewAds || params.ampIndex === undefined) return url;
  return addAmpIndexToUrl(url, params.ampIndex, visitor.appVersion, true);
}

/** Where a visit begins. */
export function startAddressOf(params: WebBrowserParams, visitor: Visitor): string {
  return (
    params.productUrl ||
    adClickOf(params, visitor) ||
    (params.affiliate && visitor.affiliateSession?.affiliate_link) ||
    params.website
  );
}

/** There may be a cart, which closing would lose. */
export const isShopping = (params: WebBrowserParams): boolean =>
  params.storeId !== undefined || !!params.displayCardButton || !!params.affiliate;

/** What a tab keeps of the parameters that it was opened with. */
export function visitOf(
  {
    website: _website,
    affiliateSession: _session,
    navigateToLastScreen: _goesBack,
    navigateToStoresAfterClose: _goesToStores,
    ...visit
  }: WebBrowserParams,
  merchantUuid: string | null,
): StoreVisit {
  return { ...visit, merchantUuid: merchantUuid ?? undefined };
}

export type Exit = 'stores' | 'lastScreen' | 'top';

/** Where closing leads. */
export function exitOf(params: WebBrowserParams, goesBackFromBrowser: boolean): Exit {
  if (params.navigateToStoresAfterClose) return 'stores';
  return params.navigateToLastScreen || goesBackFromBrowser ? 'lastScreen' : 'top';
}
