/*
 * Reports presses on stores, offers and products to the analytics catalogue, and presses on stores
 * and visits to offers to the engagement platform as well. Both store paths share
 * tellEngagementOfPress, which sends the event and then updates the shopper's attributes. Only
 * dispatchStorePressEvents catches errors; from the other functions they reach the caller.
 */
import { captureException } from '@/platform/crashReporting';
import { addToCustomUserAttributeArray, logCustomEvent, setCustomUserAttribute } from '@/platform/engagement';
import { ConfigMap } from '@/core/config/configMap';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BRAZE_CUSTOM_EVENTS } from '@/analytics/events/brazeEvents';
import type { MarketPlaceProduct } from '@/features/stores/products/model/productTypes';
import { isProductInValidOfferWindow } from './storeHelpers';
import type { Store } from './types';

/**
 * The caller's properties are spread last, so one with the same key, such as tag, replaces the
 * value set here.
 */
export function tellEngagementOfPress(store: Store, properties: Record<string, unknown>): void {
  logCustomEvent(BRAZE_CUSTOM_EVENTS.STORE_PRESSED, {
    store_id: store.id,
    store_name: store.name,
    merchant_uuid: store.merchant_uuid,
    tag: ConfigMap.getCurrent().meta.region,
    ...properties,
  });
  // The attributes take the id as text, while the event above carries it as the store has it.
  setCustomUserAttribute('most_recent_clicked_store', String(store.id));
  addToCustomUserAttributeArray('stores_clicked', String(store.id));
}

/** What every event of a press says of its store. */
export const describeStore = (store: Store) => ({
  storeID: store.id,
  source: store._meta?.source,
  merchantUUID: store.merchant_uuid,
  storeType: store.store_type === 'giftcard' ? 'giftcard_store' : store.store_type,
});

type StorePressEvent = {
  store: Store;
  location?: string;
  category?: string;
  /** From 0. */
  storeIndex?: number;
  /**
   * Leaves under another name, shopOurTopBrandsStoresCategoryCode, and is therefore taken out of
   * the press before the rest is spread.
   */
  topBrandsStoresCategoryCode?: string | number;
  version?: string;
  flow?: string;
};

/** Never throws: a press goes on without its events. */
export function dispatchStorePressEvents({
  store,
  topBrandsStoresCategoryCode,
  ...press
}: StorePressEvent): void {
  // One try covers both receivers: if the catalogue throws, the engagement platform isn't told
  // either.
  try {
    GAEventCatalog.StoreDirectory.StorePressedV2({
      ...describeStore(store),
      ...press,
      shopOurTopBrandsStoresCategoryCode: topBrandsStoresCategoryCode,
    });
    // The index, the flow and the category code go to the catalogue alone. The store type is sent
    // unchanged here, so a gift-card store is 'giftcard' and not 'giftcard_store' as in
    // describeStore.
    tellEngagementOfPress(store, {
      location: press.location,
      category: press.category,
      version: press.version,
      source: store._meta?.source,
      store_type: store.store_type,
      storeType: store.store_type,
    });
  } catch (error) {
    captureException(error);
  }
}

export function logOfferVisit(store: Store, location?: string): void {
  const source = store._meta?.source;
  GAEventCatalog.StoreDirectory.StorePressed(store.id, location, source, store.merchant_uuid);
  tellEngagementOfPress(store, { location, source, store_type: store.store_type });
}

export function logOfferPress(store: Store, currentPage: string, location?: string): void {
  // Offers with a missing or blank uuid are dropped: 'a', ' ' and 'b' give 'a,b'. A store without
  // offers gives an empty text.
  const ids = (store.offers ?? []).map(({ uuid }) => uuid).filter((uuid) => uuid?.trim());
  GAEventCatalog.StoreDirectory.OfferPressed({
    storeID: store.id,
    currentPage,
    offerUUID: ids.join(','),
    location,
  });
}

export type ProductPressEvent = {
  product: MarketPlaceProduct;
  location?: string;
  searchTerm?: string;
  collectionName?: string;
  collectionSlug?: string;
  /** By default when the product has one store only. */
  sendStoreId?: boolean;
  storeId?: number;
  sendStoreName?: boolean;
  storeName?: string;
  hasFilters?: boolean;
  flow?: string;
};

export function dispatchMarketPlaceProductClickEvent({ product, ...press }: ProductPressEvent): void {
  // An empty list of stores leaves first undefined, hence the optional reads below.
  const [first, ...others] = product.product_stores;
  const isOnlyStore = !!first && others.length === 0;
  // The defaults stand in only for undefined, so an explicit false is kept. With one store its id
  // is sent; with three, storeID is null unless the caller sets sendStoreId.
  const { sendStoreId = isOnlyStore, sendStoreName = true, hasFilters = false } = press;
  // Without a store id the event carries no price, discount or hidden-price flag of a single store
  // either: all three become null.
  const named = sendStoreId ? first : undefined;
  GAEventCatalog.Products.ProductPressed({
    location: press.location,
    flow: press.flow,
    hasFilters,
    productID: product.id,
    productTitle: product.title,
    collectionName: press.collectionName || null,
    collectionSlug: press.collectionSlug || null,
    searchTerm: press.searchTerm || null,
    checkoutAmount: String(product.min_shopper_price_in_cents),
    productMinShopperPrice: product.min_shopper_price_in_cents,
    productDiscount: product.discount_percent,
    storeID: sendStoreId ? (press.storeId ?? first?.id) : null,
    storeName: sendStoreName ? (press.storeName ?? first?.doing_business_as) : null,
    merchantUUID: first?.merchant_uuid,
    website: first?.product_url,
    productPriceIsHidden: isOnlyStore && first.hide_price,
    productStoreShopperPrice: named?.shopper_price_in_cents ?? null,
    productStoreDiscount: named?.discount_percent ?? null,
    productStorePriceIsHidden: named?.hide_price ?? null,
    timerOn: isProductInValidOfferWindow(product),
  });
}
