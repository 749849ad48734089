/*
 * Shapes for a marketplace product and the stores that sell it. A product lists its stores, and
 * each store brings its own price, stock, coupons and cashback. The cashback type comes from the
 * app's store directory, so a change there also changes what these records must hold.
 */
import type { CashbackProgram } from '@/features/storeDirectory/types';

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
   * Required but nullable: a store without cashback has to say null and can't leave the field out.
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
  product_timer: { timer_start: string; timer_end: string; message_override: string } | null;
  product_stores: ProductStore[];
}
