import { currentLocale } from '@/core/i18n/i18n';
import type { ProductRowInfo } from '@/features/stores/storeDirectory/model/configuration/adminDashTypes';
import type { AdMarketplaceAd, CashbackProgram } from '@/features/stores/storeDirectory/model/types';
import type { MarketPlaceProduct, ProductCategory, ProductStore } from './productTypes';

export const CollectionTilesDesign = { BANNERS: 'BANNERS', PRODUCT_CARDS: 'PRODUCT_CARDS' } as const;

function inLanguage(english: string, spanish?: string, french?: string): string {
  const own = { 'es-US': spanish, 'fr-CA': french }[currentLocale()];
  return own || english;
}

export const collectionName = (collection: { name: string; name_es?: string; name_fr?: string }): string =>
  inLanguage(collection.name, collection.name_es, collection.name_fr);

export const productCategoryName = (category: ProductCategory): string =>
  inLanguage(category.category, category.category_es, category.category_fr);

export const getProductCollectionNameByCollectionID = (
  product: MarketPlaceProduct | undefined,
  id?: number,
) => product?.collections.find((collection) => collection.id === id);

/** What analytics call a configured row. */
export const configuredRowTitle = ({ title }: Partial<ProductRowInfo> = {}): string =>
  (typeof title === 'string' ? title : title?.[currentLocale()]) ?? '';

export const calculatePercentageOff = (original: number, price: number): number =>
  ((original - price) * 100) / original;

/** Nothing where the store hides its price or has named none. */
export const shownPriceOf = (store: ProductStore): number | undefined =>
  (!store.hide_price && store.shopper_price_in_cents) || undefined;

/** A price that isn't shown comes last: its place would give it away. */
export function compareShownPrices(one: ProductStore, other: ProductStore): number {
  const placeOf = (store: ProductStore) => shownPriceOf(store) ?? Number.MAX_SAFE_INTEGER;
  return placeOf(one) - placeOf(other);
}

/** The prices of the page behind a card: the lowest that is shown there, or, without its stores, what the first asks. */
export function pricesOfCard(showProductStores: boolean, product: MarketPlaceProduct) {
  const stores = product.product_stores;
  const [store] = showProductStores ? [...stores].sort(compareShownPrices) : stores;
  return {
    original: store?.original_price_in_cents ?? product.min_original_price_in_cents,
    price: store?.shopper_price_in_cents ?? product.min_shopper_price_in_cents,
  };
}

/** With its stores shown a card speaks for all of them; without, for the first, where its press leads. */
export function checkIfPriceShouldBeHidden(showProductStores: boolean, product: MarketPlaceProduct): boolean {
  const stores = product.product_stores.slice(0, showProductStores ? undefined : 1);
  return stores.length > 0 && stores.every((store) => store.hide_price);
}

/** Of equal rates, the earliest store's. */
export function bestCashbackProgram(stores: ProductStore[]): CashbackProgram | undefined {
  let best: CashbackProgram | undefined;
  for (const { cashback_program: program } of stores)
    if (program && (!best || program.cashback_rate > best.cashback_rate)) best = program;
  return best;
}

export const getMpProductStoreLogo = ({
  store,
  showStandardizedCircularLogo,
}: {
  store: ProductStore;
  showStandardizedCircularLogo: boolean;
}): string | undefined =>
  (showStandardizedCircularLogo && (store.circular_logo_webp_url || store.circular_logo_url)) ||
  store.logo_url ||
  undefined;

/** "07:05:09". Hours go on beyond a day. */
export function formatTimeLeft(milliseconds: number): string {
  const seconds = Math.floor(milliseconds / 1000);
  return [Math.floor(seconds / 3600), Math.floor(seconds / 60) % 60, seconds % 60]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
}

/** The feed sends ids as numbers or as texts. */
export const adOfEntry = (ads: AdMarketplaceAd[], { ampProductId }: MarketPlaceProduct) =>
  ampProductId === undefined ? undefined : ads.find((ad) => String(ad.adv_id) === String(ampProductId));

export const productKey = (product: MarketPlaceProduct, index: number): string =>
  `${product.id}${product.brand}${product.product_stores[0]?.merchant_uuid ?? ''}${index}`;
