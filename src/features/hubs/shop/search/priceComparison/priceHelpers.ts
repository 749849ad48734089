import type { ProductStore } from '@/features/stores/products/model/productTypes';

/** With the keys of their names. "recommended" is the directory's own order. */
export const productStoreSortOptions = [
  { key: 'recommended', name: 'productMultiStores.recommended' },
  { key: 'lowest-price', name: 'productMultiStores.lowestPrice' },
] as const;

export type StoreSort = (typeof productStoreSortOptions)[number]['key'];

/** Nothing where the store hides its price or has named none. */
export const shownPriceOf = (store: ProductStore): number | undefined =>
  (!store.hide_price && store.shopper_price_in_cents) || undefined;

export const hasPriceDropped = (store: ProductStore): boolean =>
  shownPriceOf(store) !== undefined && store.original_price_in_cents > store.shopper_price_in_cents;

/** A price that isn't shown comes last: its place would give it away. */
export function sortStores(stores: ProductStore[], sort: StoreSort): ProductStore[] {
  const placeOf = (store: ProductStore) => shownPriceOf(store) ?? Number.MAX_SAFE_INTEGER;
  return sort === 'lowest-price' ? [...stores].sort((a, b) => placeOf(a) - placeOf(b)) : stores;
}

/** The lowest of the prices that are shown, and whether any store asks more. */
export function lowestPriceOf(stores: ProductStore[]): { cents: number; isBelowOthers: boolean } | undefined {
  const prices = stores.flatMap((store) => shownPriceOf(store) ?? []);
  if (prices.length === 0) return undefined;
  const cents = Math.min(...prices);
  return { cents, isBelowOthers: prices.some((price) => price > cents) };
}

export const canBeOpened = (store: ProductStore): boolean => !!store.merchant_uuid && !!store.product_url;
