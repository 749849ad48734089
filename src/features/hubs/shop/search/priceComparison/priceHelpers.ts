import { compareShownPrices, shownPriceOf } from '@/features/stores/products/model/productHelpers';
import type { ProductStore } from '@/features/stores/products/model/productTypes';

/** With the keys of their names. "recommended" is the directory's own order. */
export const productStoreSortOptions = [
  { key: 'recommended', name: 'productMultiStores.recommended' },
  { key: 'lowest-price', name: 'productMultiStores.lowestPrice' },
] as const;

export type StoreSort = (typeof productStoreSortOptions)[number]['key'];

export const hasPriceDropped = (store: ProductStore): boolean =>
  shownPriceOf(store) !== undefined && store.original_price_in_cents > store.shopper_price_in_cents;

export const sortStores = (stores: ProductStore[], sort: StoreSort): ProductStore[] =>
  sort === 'lowest-price' ? [...stores].sort(compareShownPrices) : stores;

/** The lowest of the prices that are shown, and whether any store asks more. */
export function lowestPriceOf(stores: ProductStore[]): { cents: number; isBelowOthers: boolean } | undefined {
  const prices = stores.flatMap((store) => shownPriceOf(store) ?? []);
  if (prices.length === 0) return undefined;
  const cents = Math.min(...prices);
  return { cents, isBelowOthers: prices.some((price) => price > cents) };
}

export const canBeOpened = (store: ProductStore): boolean => !!store.merchant_uuid && !!store.product_url;
