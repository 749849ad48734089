import { currentLocale } from '@/core/i18n/i18n';
import type { Store, StoreLocale, StoreOffer } from './types';

/** A store as the gift-card flows take it: name, site and currency in the shopper's locale. */
export type GiftCardMerchant = Store & { currency_code: string; isGCMerchant: true };

/** A store as the in-app browser's affiliate flow takes it. */
export type Affiliate = ReturnType<typeof convertStoreToAffiliate>;

/** `currencyFix`: the currency is that of the store’s country. */
export function convertStoreToGiftCardMerchant(store: Store, currencyFix = false): GiftCardMerchant {
  const entries = (store.locales ?? []).filter(({ locale }) => locale === currentLocale());
  return {
    ...store,
    name: entries[0]?.store_name || store.name,
    website: entries[0]?.website || store.website,
    affiliate_link: store.affiliate_link || store.website,
    currency_code: getGiftCardMerchantCurrencyCode(store, entries, currencyFix),
    isGCMerchant: true,
  };
}

/** `entries`: the merchant's entries for the current locale. */
export function getGiftCardMerchantCurrencyCode(
  merchant: Pick<Store, 'locales' | 'country_codes'>,
  entries: StoreLocale[],
  currencyFix = false,
): string {
  if (!currencyFix) return entries[0]?.currency_code || 'USD';
  const country = merchant.country_codes?.[0]?.country_code;
  if (country === 'US') return 'USD';
  if (country === 'CA') return 'CAD';
  return merchant.locales?.[0]?.currency_code || 'USD';
}

export function convertStoreToAffiliate(store: Store) {
  return {
    legal_name: store.name,
    doing_business_as: store.name,
    storefront_image: store.logo_url,
    storefront_webp_image: store.logo_webp_url,
    background_image: store.background_url,
    background_webp_image: store.background_webp_url,
    website: store.affiliate_link,
    affiliate_uuid: store.merchant_uuid,
    store_id: store.id,
    is_favorite: store.is_favorite,
    is_deeplink_store: store.is_deeplink_store,
    is_premium_preview: store.is_premium_preview,
    is_premium: store.is_premium,
  };
}

type TimedProduct = { product_timer?: { timer_start?: string; timer_end?: string } };

/** Both ends of the window count. */
export function isProductInValidOfferWindow({ product_timer: timer }: TimedProduct): boolean {
  if (!timer?.timer_start || !timer.timer_end) return false;
  const now = Date.now();
  return Date.parse(timer.timer_start) <= now && now <= Date.parse(timer.timer_end);
}

export const storeIsStoreV2 = (record: Store | GiftCardMerchant): boolean =>
  !('isGCMerchant' in record && record.isGCMerchant);

/** Whether a visit goes through the store's tracked link. */
export const checkAffiliateLinkForStore = (store: Pick<Store, 'affiliate_link'>): boolean =>
  !!store.affiliate_link;

/** The tracked link for the kind of list that the store was pressed in, else its general one, else its site. */
export function storeAddress(store: Store, affiliateType?: string): string {
  const { affiliate_link_by_type: links } = store;
  return (affiliateType && links ? links[affiliateType] : store.affiliate_link) || store.website;
}

type Logos = Partial<
  Pick<Store, 'circular_logo_webp_url' | 'circular_logo_url' | 'logo_webp_url' | 'logo_url'>
>;

export const roundLogoOf = (store: Logos | undefined): string | undefined =>
  store?.circular_logo_webp_url ||
  store?.circular_logo_url ||
  store?.logo_webp_url ||
  store?.logo_url ||
  undefined;

/** A store as every list may show it: an ad belongs to the sponsored list that it came with. */
export const withoutAds = (store: Store): Store =>
  Object.fromEntries(
    Object.entries(store).filter(([key]) => !/^ad_marketplace_(tile|paid)/.test(key)),
  ) as Store;

export const shownOffers = (store: Store | undefined): StoreOffer[] =>
  (store?.offers ?? [])
    .filter((offer) => offer.is_show_offer)
    .sort((a, b) => (a.priority ?? 0) - (b.priority ?? 0));

/** The first in the back end's order, whatever its priority. */
export const activeOfferOf = (store: Store): StoreOffer | undefined =>
  store.offers?.find((offer) => offer.is_show_offer);

const plain = (name: string) =>
  name
    .normalize('NFD')
    .toLowerCase()
    .replace(/[^a-z0-9]/g, '');

/** A link names a store by its merchant's id, its own, or its name written as in an address: "wren-willow". */
export const findLinkedStore = (stores: Record<number, Store>, name: string): Store | undefined =>
  Object.values(stores).find(
    (store) => store.merchant_uuid === name || String(store.id) === name || plain(store.name) === plain(name),
  );
