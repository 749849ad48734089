/*
 * Turns a product, and where it applies one of its stores, into the flat fields of an analytics
 * event. Rows of stores and the two carousels share fieldsOf and differ in location, int_value and
 * the price they report.
 */
import type { MarketPlaceProduct, ProductStore } from '@/features/stores/products/model/productTypes';

/**
 * Missing text becomes an empty string, and longer text keeps its first 100 characters.
 */
const cut = (text?: string) => text?.slice(0, 100) ?? '';

/** `named` is the one store that the event is about, if there is one; `first` stands for the product otherwise. */
function fieldsOf(product: MarketPlaceProduct, named?: ProductStore, first = named) {
  const isHidden = String(named?.hide_price ?? false);
  return {
    category: product.collections[0]?.slug ?? '',
    storeID: named?.id ?? null,
    storeName: named?.doing_business_as ?? null,
    item: cut(product.title),
    uuid: first?.merchant_uuid ?? '',
    website: cut(first?.product_url),
    term: null,
    has_filters: false,
    filter_categories: {
      productMinShopperPrice: String(product.min_shopper_price_in_cents ?? ''),
      productDiscount: String(product.discount_percent ?? ''),
      productPriceIsHidden: isHidden,
      productStoreShopperPrice: named ? String(named.shopper_price_in_cents) : 'null',
      productStoreDiscount: named ? String(named.discount_percent ?? '') : 'null',
      productStorePriceIsHidden: named ? isHidden : 'null',
    },
  };
}

export const storeRowFields = (product: MarketPlaceProduct, store: ProductStore) => ({
  ...fieldsOf(product, store),
  location: 'price_comparison',
  int_value: store.product_id,
  checkoutAmount: String(store.shopper_price_in_cents),
});

/**
 * With one store the event names it. With three, storeID and storeName are null and the store's
 * price fields are the text 'null', while uuid and website still come from the first store.
 */
export function carouselFields(product: MarketPlaceProduct, carousel: 'brand' | 'similars') {
  const stores = product.product_stores;
  return {
    ...fieldsOf(product, stores.length === 1 ? stores[0] : undefined, stores[0]),
    location: `price_comparison_${carousel}_carousel`,
    int_value: product.id,
    checkoutAmount: String(product.min_shopper_price_in_cents),
  };
}
