/*
 * Translates between the service's offer records, the flat offers that cards show and the records
 * that the map keeps. `earnOfferViewMapping` is the main path: it flattens the location and picks
 * the savings by category, and the claimed variant trims its result. The two adapters go back and
 * forth between map records and card offers, filling gaps with fallbacks. The functions are pure
 * and build new objects, so records from the store can be passed in.
 */
import type { SentEarningsBreakdown } from './earnApi';
import { GasGrade, OfferCategories } from './earnConstants';
import type { EarningsBreakdown, EarnOffer, EarnOfferMap, OfferDiscount } from './types';

type Savings = Pick<
  EarnOffer,
  'discountPerGallon' | 'fuelSignPrice' | 'gasDiscountDetails' | 'percentOff' | 'maxCashBack'
>;

/** The headline is regular gas; the other grades are in the details. */
function gasSavings(discounts: OfferDiscount[]): Savings {
  // A discount without a grade drops out, because `flatMap` flattens its empty list away. The
  // others keep their order and get the app's field names.
  const graded = discounts.flatMap(({ grade, discount_per_gallon, fuel_sign_price }) =>
    grade === undefined
      ? []
      : [{ grade, discountPerGallon: discount_per_gallon, fuelSignPrice: fuel_sign_price }],
  );
  // Undefined when the offer has no regular grade. The headline fields are then absent, though the
  // details still list the other grades.
  const regular = graded.find(({ grade }) => grade === GasGrade.REGULAR);
  // Spreading a falsy value adds nothing, so a missing or zero figure leaves its key out.
  return {
    ...(regular?.discountPerGallon && { discountPerGallon: regular.discountPerGallon }),
    ...(regular?.fuelSignPrice && { fuelSignPrice: regular.fuelSignPrice }),
    gasDiscountDetails: graded,
  };
}

/**
 * Reads the first discount alone; an empty list gives an object without either key.
 */
function percentSavings([first]: OfferDiscount[]): Savings {
  // The type check keeps a `percent_off` of 0, while a `max_cash_back` of 0 is left out.
  return {
    ...(typeof first?.percent_off === 'number' && { percentOff: first.percent_off }),
    ...(first?.max_cash_back && { maxCashBack: first.max_cash_back }),
  };
}

/**
 * Needs `location` to be there, which the `offers` reader ensures by its filter.
 */
export function earnOfferViewMapping(offer: EarnOfferMap): EarnOffer {
  const { location, offer_category, discounts } = offer;
  return {
    uuid: offer.uuid,
    name: location.name,
    logoUrl: location.brand,
    hubViewUrl: location.hubview,
    distance: location.distance,
    offerCategory: offer_category,
    openClosedStatus: location.operation_status,
    address: location.address1,
    description: location.description,
    dailyOfferHours: location.hours,
    locationUuid: location.uuid,
    locationCoordinates: location.coordinates,
    location,
    eligibleBoosts: (offer.eligible_boosts ?? []).map(({ name, amount, currency }) => ({
      boostName: name,
      boostAmount: amount,
      boostCurrency: currency,
    })),
    redemptionMethods: offer.redemption_methods,
    ...(offer_category === OfferCategories.GAS ? gasSavings(discounts) : percentSavings(discounts)),
  };
}

/** Small cards with a countdown: without picture and description. */
export function claimedOfferViewMapping(offer: EarnOfferMap): EarnOffer {
  // The two fields are named only to keep them out of `view`.
  const { hubViewUrl, description, ...view } = earnOfferViewMapping(offer);
  return { ...view, offerExpiresAt: offer.offer_accepted_expires_at };
}

/** What the map makes of an offer: the service's record with what the cards show, or with a part of it. */
type OfferWithView = EarnOfferMap & Partial<EarnOffer> & { hubview?: string };

/** The place of the marker wins: markers on one spot are moved apart. */
export function adaptOfferMapToOffer(record: OfferWithView): EarnOffer {
  // The spread comes first so that the lines after it win. `hubViewUrl` falls back with `||`
  // because `adaptOfferToOfferMap` writes an empty text for a missing address; `??` would keep
  // that text.
  const { location } = record;
  return {
    ...record,
    offerCategory: record.offerCategory ?? record.offer_category,
    redemptionMethods: record.redemptionMethods ?? record.redemption_methods,
    hubViewUrl: record.hubViewUrl || record.hubview || undefined,
    openClosedStatus: record.openClosedStatus ?? location?.operation_status,
    locationUuid: record.locationUuid ?? location?.uuid,
    locationCoordinates: location?.coordinates ?? record.locationCoordinates,
  };
}

/** For an offer that the map's list doesn't have. */
export function adaptOfferToOfferMap(offer: EarnOffer) {
  // `discounts` is left empty, so the savings can't be worked out again from this record. The
  // percentage is carried separately: a `percentOff` of 0.25 becomes 25, and a missing one 0.
  const { uuid, logoUrl, offerCategory, locationUuid, percentOff } = offer;
  return {
    uuid,
    location: {
      uuid: locationUuid,
      name: offer.name ?? '',
      distance: offer.distance ?? 0,
      google_place_id: '',
      region: '',
      post_code: '',
      address1: offer.address ?? '',
      coordinates: offer.locationCoordinates ?? {},
      operation_status: offer.openClosedStatus ?? 0,
      brand: logoUrl,
      hubview: offer.hubViewUrl ?? '',
    },
    offer_category: offerCategory,
    discounts: [],
    brand: logoUrl,
    name: offer.name,
    rank: 0,
    logoUrl,
    offerCategory,
    locationUuid,
    discountPercentage: percentOff ? percentOff * 100 : 0,
  };
}

/**
 * Missing totals become 0, so the screen gets numbers in any case.
 */
export const fromAPIToModelEarningsBreakdown = (answer: SentEarningsBreakdown): EarningsBreakdown => ({
  totalEarnings: answer.total_earnings ?? 0,
  totalEarningsLast30Days: answer.total_earnings_last_30_days ?? 0,
  categories: answer.categories.map(({ title, amount, percentage }) => ({ title, amount, percentage })),
});
