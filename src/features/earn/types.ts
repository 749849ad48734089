import type { Position } from '@/platform/location';

/** In dollars, not cents. */
export type MoneyAmount = { amount: number; currency: string };

/** `source` says whether the phone or the network address told where the shopper is. */
export type UserCoordinates = Position & { source: string };

/** Day 0 is Monday; times read "0600". */
export type OfferHours = { day: number; start: string; end: string };

export type OfferLocation = {
  uuid: string;
  name: string;
  /** The logo's address. */
  brand?: string;
  /** The header picture's address. */
  hubview: string;
  /** Miles. */
  distance: number;
  operation_status: number;
  address1: string;
  description: string;
  hours: OfferHours[];
  coordinates: Position;
};

/** An offer as cards, lists and the details screen work with it. */
export type EarnOffer = {
  uuid: string;
  name: string;
  logoUrl?: string;
  hubViewUrl?: string;
  distance: number;
  offerCategory: string;
  openClosedStatus: number;
  address: string;
  description?: string;
  dailyOfferHours: OfferHours[];
  locationUuid: string;
  locationCoordinates: Position;
  location: OfferLocation;
  /** When a claim runs out. */
  offerExpiresAt?: string;
  /** These two are those of regular gas. */
  discountPerGallon?: MoneyAmount;
  fuelSignPrice?: MoneyAmount;
  gasDiscountDetails?: { discountPerGallon: MoneyAmount; fuelSignPrice: MoneyAmount; grade: string }[];
  /** 0.05 is 5 %. */
  percentOff?: number;
  maxCashBack?: MoneyAmount;
  eligibleBoosts?: { boostName: string; boostAmount: number; boostCurrency: string }[];
  redemptionMethods: string[];
};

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
