/*
 * Builds the strings and advert choices that store tiles need: analytics names for pressed hearts,
 * marked website addresses, and the logo and view-counting address of a sponsored store. The
 * advert part runs through one ordered list of candidates per category, which the logo and the
 * impression each search separately. They can therefore settle on different entries, since one
 * looks for a picture and the other for an impression address. Nothing here keeps state.
 */
import { addAmpIndexToUrl } from '../model/adClickHelpers';
import type { AdMarketplaceAd, Store } from '../model/types';

type Origin = { pressedFrom?: string; search?: string; storeType?: string; category?: string };

const SEARCH_RESULTS = ['search-stores-list', 'search-gift-card-stores-list'];

/** Where a heart was pressed, as analytics name it. */
export function favoriteLocation({ pressedFrom, search, storeType, category }: Origin): string | undefined {
  if (!SEARCH_RESULTS.includes(pressedFrom ?? '')) return pressedFrom;
  // A search for "shoe" with no store type and category "top_brands" gives
  // `search=shoe-top_brands`; an empty store type falls through to the category as well.
  return `search=${search ?? ''}-${storeType || category || pressedFrom}`;
}

/** A gift-card store's own site, marked as opened from the app. */
export function markedWebsite(website: string, category: string): string {
  const [address, anchor] = (/^https?:\/\//i.test(website) ? website : `https://${website}`).split('#');
  const marks = `vorpla_source=app&vorpla_category=${encodeURIComponent(category)}`;
  return `${address}${address.includes('?') ? '&' : '?'}${marks}${anchor ? `#${anchor}` : ''}`;
}

type Sponsorship = {
  store: Store | undefined;
  category: string | undefined;
  /** The store's ad among the top brands, if it has one. */
  topBrandAd: AdMarketplaceAd | undefined;
};

/** The ads that a list may show a store with, the preferred one first. `label` names it in analytics. */
function adsOf({ store, category, topBrandAd }: Sponsorship) {
  switch (category) {
    case 'amp_featured_searches':
      return [
        { ad: store?.ad_marketplace_tile_v2, label: 'amp_featured_searches_v2' },
        { ad: store?.ad_marketplace_tile, label: 'amp_featured_searches_v1' },
      ];
    case 'amp_suggested_textAds_searches':
      return [
        { ad: store?.ad_marketplace_paid_suggestion_v2, label: `${category}_v2`, hasNoLogo: true },
        { ad: store?.ad_marketplace_paid_suggestion, label: `${category}_v1` },
      ];
    case 'top_brands':
    case 'stores_category':
      return [{ ad: topBrandAd, label: category }];
    default:
      return [];
  }
}

/**
 * An entry with `hasNoLogo` is passed over even if its ad has a picture, so a suggested text ad
 * takes its logo from the v1 entry or has none.
 */
export const sponsoredLogo = (sponsorship: Sponsorship): string | undefined =>
  adsOf(sponsorship).find(({ ad, hasNoLogo }) => !hasNoLogo && ad?.image_url)?.ad?.image_url;

type Tracking = { index?: number; hasSearchAds: boolean; appVersion?: string; tracksVersion: boolean };

export function impressionOf(sponsorship: Sponsorship, { index, hasSearchAds, ...version }: Tracking) {
  const { ad, label } = adsOf(sponsorship).find((entry) => entry.ad?.impression_url) ?? {};
  if (!ad) return undefined;
  // Compared with `undefined` because 0 is a valid index. Top brands get their index even while
  // search ads are off.
  const hasPlace = index !== undefined && (hasSearchAds || label === 'top_brands');
  const url = hasPlace
    ? addAmpIndexToUrl(ad.impression_url, index, version.appVersion, version.tracksVersion)
    : ad.impression_url;
  return { url, label };
}
