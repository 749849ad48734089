import type { Position } from '@/platform/location';

export const OfferCategories = {
  GAS: 'GAS',
  RESTAURANT: 'RESTAURANT',
  GROCERY: 'GROCERY',
  CONVENIENCE_STORE: 'CONVENIENCE',
} as const;

export const ALL_CATEGORIES = 'ALL';

export const GasGrade = {
  REGULAR: 'REGULAR',
  MIDGRADE: 'MIDGRADE',
  PREMIUM: 'PREMIUM',
  DIESEL: 'DIESEL',
} as const;

export const OfferRedemptionMethod = { CARD: 'CARD', RECEIPT: 'RECEIPT' } as const;

/** Whether the phone or its network address told where it is. */
export enum LatLngSource {
  GEO_LOCATION = 'GEO_LOCATION',
  GEO_IP = 'GEO_IP',
}

// The search
export const INITAL_METERS_FETCH = 8000;
/** Test builds search here, wherever the phone is. It also stands for "not located yet". */
export const STAGING_LOCATION_LATITUDE = 37.7749;
export const STAGING_LOCATION_LONGITUDE = -122.4194;

export const isKnownPosition = ({ latitude, longitude }: Position) =>
  latitude !== STAGING_LOCATION_LATITUDE || longitude !== STAGING_LOCATION_LONGITUDE;

// The landing page
export const PULL_DISTANCE = 120;

export enum OfferCardType {
  SMALL = 'SMALL',
  LARGE = 'LARGE',
  CIRCULAR = 'CIRCULAR',
}

export const OfferCardWidths = { GAS: 300, OTHER: 280, CIRCULAR: 84 };

/** Behind a large card's logo when the logo has no colour of its own; six hexadecimal digits. */
export const colorMap: Record<string, string> = {
  GAS: '#F5A524',
  RESTAURANT: '#E5484D',
  GROCERY: '#30A46C',
  CONVENIENCE: '#3E63DD',
  OTHER: '#8E4EC6',
};
/** The part of a card's colour that is taken away. */
export const DARKER_COLOR = 0.25;

/** Marks the slide that carries the games partner's terms. Their acceptance is `getAdjoeTosSeen`. */
export const ADJOE_TOS = 'adjoe_tos';

// The map
export const MapOffers = 'MapOffers';
/** Degrees, of latitude and of longitude, that the map shows around a point. */
export const deltaMap = 0.1;
/** Half of the time in which one offer's card takes the place of another's. */
export const TIME_ANIMATION = 150;
export const EARTH_RADIUS_METERS = 6_378_137;
/** Degrees of longitude up to which every marker has its name. */
export const SHOWDELTANAME = 0.03;

/** Where an offer was pressed. */
export enum UpsideOfferPressedFromItem {
  GAS_CAROUSEL_OFFER = 'GAS_CAROUSEL_OFFER',
  OFFERS_NEAR_YOU_CAROUSEL_OFFER = 'OFFERS_NEAR_YOU_CAROUSEL_OFFER',
  TOP_OFFERS_CAROUSEL_OFFER = 'TOP_OFFERS_CAROUSEL_OFFER',
  EARN_TAB_LANDING_CLAIMED_OFFERS = 'EARN_TAB_LANDING_CLAIMED_OFFERS',
  ALL_OFFERS_LIST_CLAIMED_OFFERS = 'ALL_OFFERS_LIST_CLAIMED_OFFERS',
  ALL_OFFERS_LIST_OFFER = 'ALL_OFFERS_LIST_OFFER',
  GAS_OFFERS_LIST_OFFER = 'GAS_OFFERS_LIST_OFFER',
  RESTAURANT_OFFERS_LIST_OFFER = 'RESTAURANT_OFFERS_LIST_OFFER',
  GROCERY_OFFERS_LIST_OFFER = 'GROCERY_OFFERS_LIST_OFFER',
  CSTORE_OFFERS_LIST_OFFER = 'CSTORE_OFFERS_LIST_OFFER',
}

// What else was seen or pressed, as the events name it
export const GAS_OFFERS_CAROUSEL_VIEW_ALL_BUTTON = 'GAS_OFFERS_CAROUSEL_VIEW_ALL_BUTTON';
export const OFFERS_NEAR_YOU_CAROUSEL_VIEW_ALL_BUTTON = 'OFFERS_NEAR_YOU_CAROUSEL_VIEW_ALL_BUTTON';
export const TOP_OFFERS_CAROUSEL_VIEW_ALL_BUTTON = 'TOP_OFFERS_CAROUSEL_VIEW_ALL_BUTTON';
export const LOCATION_PERMISSIONS_MODAL = 'LOCATION_PERMISSIONS_MODAL';
export const AVAILABLE_SPEND_PILL_BUTTON = 'AVAILABLE_SPEND_PILL_BUTTON';
export const BOTTOM_NAV_BAR = 'BOTTOM_NAV_BAR';
export const ADDRESS_SEARCH_BUTTON = 'ADDRESS_SEARCH_BUTTON';
export const UPSIDE_FULL_MAP_VIEW = 'UPSIDE_FULL_MAP_VIEW';
export const UPSIDE_HALF_MAP_VIEW = 'UPSIDE_HALF_MAP_VIEW';
export const MAP_ADDRESS_SEARCH_BAR = 'MAP_ADDRESS_SEARCH_BAR';
export const ONBOARDING_MODAL = 'ONBOARDING_MODAL';
export const OFFER_NOT_AVAILABLE_ERROR_MODAL = 'OFFER_NOT_AVAILABLE_ERROR_MODAL';
export const DAILY_GLOBAL_LIMIT_ERROR_MODAL = 'DAILY_GLOBAL_LIMIT_ERROR_MODAL';
export const DAILY_SITE_LIMIT_ERROR_MODAL = 'DAILY_SITE_LIMIT_ERROR_MODAL';
export const OFFER_ALREADY_CLAIMED_ERROR_MODAL = 'OFFER_ALREADY_CLAIMED_ERROR_MODAL';
export const UPSIDE_NOT_RESPONDING_ERROR_MODAL = 'UPSIDE_NOT_RESPONDING_ERROR_MODAL';

// Why the service refuses a claim
export const DAILY_GLOBAL_LIMIT_REACHED = 'DAILY_GLOBAL_LIMIT_REACHED';
export const DAILY_SITE_LIMIT_REACHED = 'DAILY_SITE_LIMIT_REACHED';
export const OFFER_CATEGORY_ALREADY_ACCEPTED = 'OFFER_CATEGORY_ALREADY_ACCEPTED';
