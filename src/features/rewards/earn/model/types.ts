import type { Position } from '@/platform/location';

/** In dollars, not cents. */
export type MoneyAmount = { amount: number; currency: string };

/** `source` says whether the phone or the network address told where the shopper is: a `LatLngSource`. */
export type UserCoordinates = Position & { source: string };

/** Day 0 is Monday; times read "0600". */
export type OfferHours = { day: number; start: string; end: string };

/** Only the id is sure to come. */
export type OfferLocation = {
  uuid: string;
  name?: string;
  /** The logo's address. */
  brand?: string;
  /** The header picture's address. */
  hubview?: string;
  /** Miles. */
  distance?: number;
  /** 1 is open. */
  operation_status?: number;
  address1?: string;
  description?: string;
  hours?: OfferHours[];
  coordinates?: Position;
};

/** A fuel has a grade, a price and what is taken off it; everything else a part that comes back, and its limit. */
export type OfferDiscount = {
  grade?: string;
  discount_per_gallon?: MoneyAmount;
  fuel_sign_price?: MoneyAmount;
  /** 0.05 is 5 %. */
  percent_off?: number;
  max_cash_back?: MoneyAmount;
};

/** An offer as the service sends it. */
export type EarnOfferMap = {
  uuid: string;
  offer_category: string;
  location: OfferLocation;
  discounts: OfferDiscount[];
  eligible_boosts?: { name: string; amount: number; currency: string }[];
  redemption_methods: string[];
  /** When a claim runs out. */
  offer_accepted_expires_at?: string;
};

export type GasDiscount = { discountPerGallon?: MoneyAmount; fuelSignPrice?: MoneyAmount; grade: string };

/** An offer as cards, lists and the details screen work with it. */
export type EarnOffer = {
  uuid: string;
  name?: string;
  logoUrl?: string;
  hubViewUrl?: string;
  distance?: number;
  offerCategory: string;
  openClosedStatus?: number;
  address?: string;
  description?: string;
  dailyOfferHours?: OfferHours[];
  locationUuid: string;
  locationCoordinates?: Position;
  location?: OfferLocation;
  /** When a claim runs out. */
  offerExpiresAt?: string;
  /** These two are those of regular gas. */
  discountPerGallon?: MoneyAmount;
  fuelSignPrice?: MoneyAmount;
  gasDiscountDetails?: GasDiscount[];
  /** 0.05 is 5 %. */
  percentOff?: number;
  maxCashBack?: MoneyAmount;
  eligibleBoosts?: { boostName: string; boostAmount: number; boostCurrency: string }[];
  redemptionMethods: string[];
};

export type OffersQuery = {
  /** The centre of the search. */
  location: UserCoordinates;
  user_location: UserCoordinates;
  /** Metres. */
  radius: number;
  desiredOfferCount?: number;
  /** None means all. */
  offerCategories: string[];
};

export type OfferCategoryRecord = { code: string; title: string };

export type EarningsBreakdown = {
  totalEarnings: number;
  totalEarningsLast30Days: number;
  categories: { title: string; amount: number; percentage: number }[];
};

/** A card whose payments the offers' partner sees. */
export type LinkedCard = { last_four: string; network_logo_url?: string };

export type WaysToEarnItem = {
  /** The kind of partner. */
  source: string;
  title: string;
  body: string;
  pill: string;
  logo_url?: string;
  open_url_in_web_view: boolean;
  feature_badge_text?: string;
  shortcut_title: string;
  shortcut_pill?: string;
  android_link: string;
  ios_link: string;
};
