/**
 * Shapes for a store with its offers and cashback, followed by those for marketplace products.
 * `Store` and `ProductStore` both point to the `CashbackProgram` declared here, so changing it
 * affects the two alike.
 */
export interface StoreOffer {
  uuid: string;
  title: string;
  pill_preview?: string;
  content: string;
  promo_code?: string;
  is_vorpla_promotion: boolean;
  is_show_offer: boolean;
  priority?: number;
  ended_at: string;
}

export interface CashbackProgram {
  cashback_rate: number;
  is_up_to: boolean;
  eligibility_and_exclusion_note: string;
  commission_confirmation_delta: number;
}

export interface Store {
  id: number;
  name: string;
  merchant_uuid: string;
  store_type: 'online' | 'affiliate' | 'giftcard';
  is_vc: boolean;
  website: string;
  affiliate_link: string;
  /**
   * A type that isn't in the record reads as undefined at run time, so check the result before
   * using it as a link.
   */
  affiliate_link_by_type: Record<string, string>;
  is_favorite: boolean;
  is_deeplink_store: boolean;
  is_lumivo: boolean;
  is_lumivo_preview: boolean;
  is_premium: boolean;
  is_premium_preview: boolean;
  supported_in_store: boolean;
  supported_online: boolean;
  supported_sharing: boolean;
  min_value_in_cents: number;
  max_value_in_cents: number;
  /**
   * Optional, like `currency_code`, so a reader needs a fallback for stores that leave it out.
   */
  minor_unit?: number;
  gift_card_image_url: string;
  gift_card_image_webp_url: string;
  logo_url: string;
  logo_webp_url: string;
  circular_logo_url: string;
  circular_logo_webp_url: string;
  background_url: string;
  background_webp_url: string;
  locales: { locale: string; store_name: string; website: string; currency_code: string }[];
  country_codes: { country_code: string }[];
  currency_code?: string;
  offer: string;
  has_offers: boolean;
  offers: StoreOffer[];
  cashback_program: CashbackProgram | null;
  ad_marketplace_ids: string[];
  _meta: { source: string };
}

/**
 * `records/products.ts` declares this and the two interfaces below under the same names.
 * TypeScript compares shapes, so the pairs are interchangeable only while their fields agree; a
 * field changed in one must be changed in the other.
 */
export interface ProductCoupon {
  ID: number;
  title: string;
  pill_preview?: string;
  description: string;
  promo_code?: string;
  end_date: string;
  is_vorpla_promotion: boolean;
}

export interface ProductStore {
  id: number;
  product_id: number;
  merchant_uuid: string;
  doing_business_as: string;
  product_url: string;
  shopper_price_in_cents: number;
  original_price_in_cents: number;
  discount_percent: number;
  hide_price: boolean;
  inventory_quantity: number;
  availability: string;
  feature_image_url: string;
  cohorts: string[];
  logo_url: string;
  circular_logo_url: string;
  circular_logo_webp_url: string;
  coupons: ProductCoupon[];
  /**
   * Uses the `CashbackProgram` of this module, while the twin in `records/products.ts` takes the
   * app's type.
   */
  cashback_program: CashbackProgram | null;
}

export interface MarketPlaceProduct {
  id: number;
  title: string;
  brand: string;
  image_url: string;
  video_url?: string;
  collections: { id: number; slug: string; name: string; name_es: string }[];
  min_shopper_price_in_cents: number;
  min_original_price_in_cents: number;
  discount_percent: number;
  /**
   * Null when the product has no timer, so test for that before reading its start and end.
   */
  product_timer: { timer_start: string; timer_end: string; message_override: string } | null;
  product_stores: ProductStore[];
}
