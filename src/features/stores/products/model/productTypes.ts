import type { CashbackProgram } from '@/features/stores/storeDirectory/model/types';

/** A coupon for one product at one store. Told from a `StoreOffer` by its `ID`. */
export type ProductCoupon = {
  ID: number;
  title: string;
  pill_preview?: string;
  description: string;
  promo_code?: string;
  end_date: string;
  /** The service's own promotion, not the merchant's. */
  is_vorpla_promotion: boolean;
};

/** What one store asks for a product. */
export type ProductStore = {
  /** As `Store.id`. */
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
  feature_image_url?: string;
  cohorts: string[];
  logo_url?: string;
  circular_logo_url?: string;
  circular_logo_webp_url?: string;
  coupons: ProductCoupon[];
  cashback_program?: CashbackProgram;
};

export type MarketPlaceProduct = {
  id: number;
  title: string;
  brand: string;
  image_url?: string;
  video_url?: string;
  collections: { id: number; slug: string; name: string; name_es?: string; name_fr?: string }[];
  min_shopper_price_in_cents: number;
  min_original_price_in_cents: number;
  discount_percent: number;
  product_timer?: { timer_start: string; timer_end: string; message_override?: string };
  /** The first one stands for the product where one store is needed. */
  product_stores: ProductStore[];
  /** Only on a product made from an ad: the advertiser's id. */
  ampProductId?: number;
};

export type ProductCollection = {
  id: number;
  name: string;
  name_es?: string;
  name_fr?: string;
  slug: string;
  image_url?: string;
  feature_image_url?: string;
  position: number;
  Products: MarketPlaceProduct[];
};

export type ProductCategory = {
  id: number;
  category: string;
  category_es?: string;
  category_fr?: string;
  /** What the product request filters by. */
  category_path: string;
};

export type ProductPage = { rows: MarketPlaceProduct[]; page: number; total_pages: number };

/** A page with what it was asked for. */
export type ProductListing = ProductPage & { collectionID?: number | string; searchTerm?: string };

export type Buckets = { buckets?: { key: string | number; doc_count: number }[] };
export type AggregationAnswer = {
  aggregations?: {
    top_brands?: Buckets;
    force_brands?: Buckets;
    discount?: Buckets;
    gender?: Buckets;
    store_name?: Buckets;
  };
};

/** Number of products by brand, discount or store. */
export type Counts = Record<string, number>;

export type SavedItemsPage = { page: number; limit: number; total_pages: number; rows: MarketPlaceProduct[] };

export type WishlistGroup = {
  id: number | string;
  uuid: string;
  name: string;
  product_count: number;
  product_image_urls: string[];
  product_ids: number[];
};

export type WishlistsPage = {
  page: number;
  limit: number;
  total_pages: number;
  wishlist_groups: WishlistGroup[];
};

export type WishlistDetails = {
  page: number;
  total_pages: number;
  products: MarketPlaceProduct[];
  product_ids: number[];
};
