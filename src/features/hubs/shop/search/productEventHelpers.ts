/*
 * Builds the analytics fields and the extra event data for products in marketplace lists. The
 * product supplies most values, while the place says where it was shown and may override the store
 * and the collection. Both types are loose, with nearly everything optional, so each builder has
 * to cope with gaps.
 */
import type { Fields } from '@/analytics/events/fields';
import type { EventData } from '@/analytics/tracker/types';
import { isProductInValidOfferWindow } from '@/features/stores/storeDirectory/model/storeHelpers';

interface TrackedStore {
  id: number;
  merchant_uuid?: string;
  doing_business_as?: string;
  product_url?: string;
  shopper_price_in_cents?: number;
  discount_percent?: number;
  hide_price?: boolean;
  coupons?: unknown[];
}

/** What events tell of a marketplace product. */
interface TrackedProduct {
  id: number;
  title?: string;
  brand?: string;
  video_url?: string;
  ampProductId?: number;
  min_shopper_price_in_cents?: number;
  discount_percent?: number;
  product_timer?: { timer_start?: string; timer_end?: string };
  collections?: { id: number; name?: string; slug?: string }[];
  product_stores?: TrackedStore[];
}

/**
 * What the surrounding list knows about itself. The send flags decide whether a store's id and
 * name are told at all; storeId and storeName replace those of the product's first store.
 */
interface ProductPlace {
  location?: string;
  searchTerm?: string | null;
  selectedCollectionId?: number | null;
  collectionName?: string | null;
  collectionSlug?: string | null;
  sendStoreId?: boolean;
  sendStoreName?: boolean;
  storeId?: number | null;
  storeName?: string | null;
  hasFilters?: boolean;
}

/**
 * Prefers the selected collection when the product belongs to it, and otherwise takes the names
 * given by the place. The two sources aren't mixed: a selected collection without a name gives
 * undefined, even if the place has one.
 */
const nameAndSlug = (product: TrackedProduct, place: ProductPlace) => {
  const selected = place.selectedCollectionId
    ? product.collections?.find(({ id }) => id === place.selectedCollectionId)
    : undefined;
  return selected
    ? { name: selected.name || undefined, slug: selected.slug || undefined }
    : { name: place.collectionName ?? undefined, slug: place.collectionSlug ?? undefined };
};

function getEventFields(product: TrackedProduct, place: ProductPlace): Fields {
  const stores = product.product_stores ?? [];
  const store = stores[0];
  // The event is built around the first store, so a product without stores gives no fields at all.
  if (!store) return {};
  // By default the store's id is told only if it is the sole store. A product with three stores
  // then gets no store_id, and its store price fields hold the text 'null'. The name is told
  // unless the place says otherwise.
  const { sendStoreId = stores.length === 1, sendStoreName = true } = place;
  const collection = nameAndSlug(product, place);
  return {
    int_value: product.id,
    uuid: store.merchant_uuid,
    store_id: sendStoreId ? place.storeId || store.id : undefined,
    store_name: sendStoreName ? place.storeName || store.doing_business_as : undefined,
    cpm_tag: collection.name,
    category: collection.slug,
    item: product.title?.slice(0, 100),
    website: store.product_url?.slice(0, 100),
    checkoutAmount: String(product.min_shopper_price_in_cents),
    ...(place.searchTerm ? { term: place.searchTerm } : {}),
    location: place.location,
    filter_categories: {
      productMinShopperPrice: String(product.min_shopper_price_in_cents),
      productDiscount: String(product.discount_percent),
      productPriceIsHidden: String(stores.length === 1 && store.hide_price === true),
      productStoreShopperPrice: sendStoreId ? String(store.shopper_price_in_cents) : 'null',
      productStoreDiscount: sendStoreId ? String(store.discount_percent) : 'null',
      productStorePriceIsHidden: sendStoreId ? String(store.hide_price) : 'null',
    },
    has_filters: place.hasFilters ?? false,
  };
}

/**
 * `extra` is spread last, so a caller can override any value here. An offer counts as available
 * once at least one store has a coupon that isn't an empty list.
 */
const getEventData = (product: TrackedProduct, extra?: EventData): EventData => ({
  product_title: product.title || '',
  product_brand: product.brand || '',
  has_video: Boolean(product.video_url),
  is_amp_product: Boolean(product.ampProductId),
  timer_on: isProductInValidOfferWindow(product),
  offer_available: Boolean(product.product_stores?.some((store) => store.coupons?.length)),
  ...extra,
});

/** Fields that lists of marketplace products give to their tracker. */
export const EventHelpers = { Products: { getEventFields, getEventData } };
