import type { ProductCoupon, ProductStore } from '@/features/stores/products/model/productTypes';
import type { Store, StoreOffer } from '../model/types';
import { shownOffers } from '../model/storeHelpers';

export const INTIAL_OFFER_COLLAPSE_ITEM_COUNT = 2;
export const STORE_OFFER_DESCRIPTION_TRUNCATION_LENGTH = 140;

export type Promotion = StoreOffer | ProductCoupon;

export const isCoupon = (promotion: Promotion): promotion is ProductCoupon => 'ID' in promotion;
export const promotionId = (promotion: Promotion) =>
  isCoupon(promotion) ? String(promotion.ID) : promotion.uuid;

/** The service's own promotions, or the merchant's: a product's coupons where it has such, else the store's offers. */
export function promotionsOf(isOwn: boolean, store?: Store, productStore?: ProductStore): Promotion[] {
  const belongs = (promotion: Promotion) => !!promotion.is_vorpla_promotion === isOwn;
  const coupons = productStore?.coupons?.filter(belongs) ?? [];
  return coupons.length ? coupons : shownOffers(store).filter(belongs);
}

/** The back end writes a day of the year 1 for "no end". */
export const hasEnd = (date: string | undefined): date is string =>
  !!date && !date.startsWith('0001') && !Number.isNaN(Date.parse(date));
