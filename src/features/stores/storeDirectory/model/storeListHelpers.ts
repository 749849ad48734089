/*
 * Prepares two kinds of content for store and product lists. Content cards are picked by place and
 * category, sorted, and reduced to one size; product ads are reshaped so that product lists can
 * show them beside ordinary products. Both functions work only from their arguments and leave the
 * given arrays unchanged.
 */
import type { ContentCardInput } from '@/platform/engagement';
import {
  type ContentCard,
  mapBrazeContentCard,
} from '@/features/shopper/contentCards/model/contentCardHelpers';
import type { MarketPlaceProduct, ProductStore } from '@/features/stores/products/model/productTypes';
import type { AdMarketplaceAd, Store } from './types';

/** A category shows medium cards or small ones, never both. */
export function splitCategoryContentCardData(
  all: readonly ContentCardInput[],
  categoryCode: string,
): [small: ContentCard[], medium: ContentCard[], smallScrolls: boolean, mediumScrolls: boolean] {
  // The card's own texts are lowercased before comparing, but location and categoryCode are taken
  // as they come, so callers must pass them in lower case.
  const at = (location: string) => {
    const placed = all.filter(
      ({ extras }) =>
        extras?.location?.toLowerCase() === location &&
        (extras.categorycode ?? '').toLowerCase() === categoryCode,
    );
    // map makes a new array, so sorting doesn't disturb the caller's. One card with autoscroll set
    // is enough to make the whole row scroll.
    return {
      cards: placed.map(mapBrazeContentCard).sort((a, b) => a.priority - b.priority),
      scrolls: placed.some(({ extras }) => extras.autoscroll?.toLowerCase() === 'true'),
    };
  };
  const [small, medium] = [at('shop_category_small'), at('shop_category_medium')];
  // A single medium card empties the small list, yet smallScrolls still tells what the small cards
  // asked for.
  return [medium.cards.length ? [] : small.cards, medium.cards, small.scrolls, medium.scrolls];
}

/** An ad for a product, as lists of products take it. Its one store is the advertiser, if the directory knows them. */
export function mapToMarketPlaceProduct(ad: AdMarketplaceAd, stores: Store[]): MarketPlaceProduct {
  // Rounded to whole cents: 19.999 becomes 2000. A missing price becomes 0.
  const cents = Math.round((ad.price ?? 0) * 100);
  const id = Number(ad.adv_id ?? 0);
  // Ids may be numbers or texts, so both sides are compared as text. Stores without ids never
  // match, and the first match wins.
  const seller = stores.find((store) => store.ad_marketplace_ids?.map(String).includes(String(ad.adv_id)));
  const offerOf = (store: Store): ProductStore => ({
    id: store.id,
    product_id: id,
    merchant_uuid: store.merchant_uuid,
    doing_business_as: store.name,
    product_url: ad.click_url,
    shopper_price_in_cents: cents,
    original_price_in_cents: cents,
    discount_percent: 0,
    hide_price: false,
    inventory_quantity: 0,
    availability: 'in_stock',
    feature_image_url: ad.image_url,
    cohorts: [],
    logo_url: store.logo_url,
    circular_logo_url: store.circular_logo_url,
    circular_logo_webp_url: store.circular_logo_webp_url,
    coupons: [],
    cashback_program: store.cashback_program,
  });
  return {
    id,
    ampProductId: id,
    title: ad.term ?? '',
    brand: ad.adv_name ?? '',
    image_url: ad.image_url,
    video_url: '',
    collections: [],
    min_shopper_price_in_cents: cents,
    min_original_price_in_cents: cents,
    discount_percent: 0,
    product_stores: seller ? [offerOf(seller)] : [],
  };
}
