import type { Position } from '@/platform/location';
import { OfferCategories } from '@/features/rewards/earn/model/earnConstants';
import type { EarnOfferMap, OfferDiscount, OfferHours } from '@/features/rewards/earn/model/types';
import { seedUuid } from '../ids';
import type { Motif } from '../pages/stores/motifs';
import type { Palette } from '../pages/stores/storePictures';
import { perShopper } from '../perShopper';
import type { ServerState, Shopper } from '../state';
import { minutesFromNow } from '../time';
import { phones } from './phones';
import { places } from './places';

type Category = (typeof OfferCategories)[keyof typeof OfferCategories];

export interface Brand {
  slug: string;
  name: string;
  category: Category;
  look: { motif: Motif; palette: Palette };
  /** Cents a gallon, or percent. */
  saving: number;
  /** Dollars. */
  cap?: number;
  /** Nothing is drawn for it, as the service has no picture of some places. */
  isBare?: boolean;
}

const { GAS, RESTAURANT, GROCERY, CONVENIENCE_STORE } = OfferCategories;

const brand = (
  name: string,
  category: Category,
  look: [Motif, Palette],
  saving: number,
  more: Partial<Brand> = {},
): Brand => ({
  slug: name.toLowerCase().replaceAll(/[^a-z]+/g, '-'),
  name,
  category,
  look: { motif: look[0], palette: look[1] },
  saving,
  ...more,
});

/**
 * A claim at "Gone Gas" finds the offer gone, one at "Busy Diner" the place's daily limit reached. "Fern & Basket" comes
 * first in Ava's list, because the app searches around its test location: so it is of a kind that she can still claim.
 */
export const brands: Brand[] = [
  brand('Juniper Fuel', GAS, ['drop', 'forest'], 25),
  brand('Fern & Basket', GROCERY, ['leaf', 'sage'], 4, { cap: 6 }),
  brand('Copper Pot Kitchen', RESTAURANT, ['pot', 'cocoa'], 12, { cap: 8 }),
  brand('Gone Gas', GAS, ['kite', 'slate'], 18),
  brand('Lantern Noodles', RESTAURANT, ['bowl', 'brick'], 10, { cap: 5 }),
  brand('Busy Diner', RESTAURANT, ['coffee', 'rose'], 15, { cap: 10 }),
  brand('Night Owl Corner', CONVENIENCE_STORE, ['bird', 'violet'], 6, { cap: 3 }),
  brand('Halfway Pumps', GAS, ['sunrise', 'navy'], 9.9, { isBare: true }),
  brand('Acorn Bakehouse', RESTAURANT, ['bread', 'plum'], 8, { cap: 4 }),
  brand('Sprout Market', GROCERY, ['sprout', 'teal'], 5, { cap: 7.5 }),
  brand('Tidewater Gas', GAS, ['wave', 'ocean'], 12),
  brand('Pinecone Coffee', RESTAURANT, ['pine', 'ink'], 20, { cap: 2 }),
];

export type Offer = Omit<EarnOfferMap, 'location'> & {
  brand: Brand;
  position: Position;
  locationUuid: string;
  address: string;
  hours: OfferHours[];
};

const dollars = (amount: number) => ({ amount: Math.round(amount * 1000) / 1000, currency: 'USD' });

function discountsOf({ category, saving, cap }: Brand, i: number): OfferDiscount[] {
  if (category !== GAS)
    return [{ percent_off: saving / 100, ...(cap !== undefined && { max_cash_back: dollars(cap) }) }];
  const price = 4.39 + (i % 6) * 0.08;
  return [
    ['REGULAR', saving, 0],
    ['MIDGRADE', saving + 2, 0.24],
    ['PREMIUM', saving + 5, 0.45],
  ].map(([grade, cents, more]) => ({
    grade: String(grade),
    discount_per_gallon: dollars(Number(cents) / 100),
    fuel_sign_price: dollars(price + Number(more)),
  }));
}

const week = [0, 1, 2, 3, 4, 5, 6];
const hoursOf = ({ category }: Brand): OfferHours[] =>
  category === GAS
    ? week.map((day) => ({ day, start: '0000', end: '2400' }))
    : week.map((day) => ({ day, start: day === 6 ? '0800' : '0600', end: '2200' }));

const streets = [
  'Market Street',
  'Alder Avenue',
  'Mission Road',
  'Harbor Way',
  'Second Street',
  'Hill Drive',
];

/** About a degree of latitude. */
const METERS_A_DEGREE = 111_320;

/** Points that spread evenly from the centre, like the seeds of a sunflower. */
function pointAround({ latitude, longitude }: Position, n: number): Position {
  const distance = (450 * Math.sqrt(n + 0.5)) / METERS_A_DEGREE;
  const angle = n * 2.39996;
  return {
    latitude: latitude + distance * Math.cos(angle),
    longitude: longitude + (distance * Math.sin(angle)) / Math.cos((latitude * Math.PI) / 180),
  };
}

function makeOffer(city: string, centre: Position, i: number): Offer {
  const of = brands[i % brands.length];
  return {
    uuid: seedUuid(`offer ${city} ${i}`),
    locationUuid: seedUuid(`offer site ${city} ${i}`),
    brand: of,
    position: pointAround(centre, i),
    offer_category: of.category,
    address: `${120 + i * 37} ${streets[i % streets.length]}`,
    hours: hoursOf(of),
    discounts: discountsOf(of, i),
    // For other places the app names their whole percentage as the bonus.
    ...(of.category === GAS &&
      i % 7 === 0 && { eligible_boosts: [{ name: 'First visit', amount: 0.1, currency: 'USD' }] }),
    redemption_methods: of.category === GAS ? ['CARD', 'RECEIPT'] : i % 3 ? ['CARD'] : ['RECEIPT'],
  };
}

/** Where the demo shopper is; the list grows as far as somebody asks. */
const nearby: Offer[] = [];

function offersNearby(count: number): Offer[] {
  while (nearby.length < count)
    nearby.push(makeOffer('San Francisco', { latitude: 37.7793, longitude: -122.4193 }, nearby.length));
  return nearby.slice(0, count);
}

/** A few around every other American address that the search knows, but for Portland's. */
const elsewhere: Offer[] = places
  .filter(({ country_code, city }) => country_code === 'US' && !['San Francisco', 'Portland'].includes(city))
  .flatMap(({ city, lat, lng }) =>
    Array.from({ length: 8 }, (_, i) => makeOffer(city, { latitude: lat, longitude: lng }, i)),
  );

export const allOffers = ({ options }: ServerState): Offer[] => [
  ...offersNearby(options.offers),
  ...elsewhere,
];

export const findOffer = (uuid: string): Offer | undefined =>
  [...nearby, ...elsewhere].find((offer) => offer.uuid === uuid);

const radians = (degrees: number) => (degrees * Math.PI) / 180;

export function metersBetween(a: Position, b: Position): number {
  const half = (from: number, to: number) => Math.sin(radians(to - from) / 2) ** 2;
  const part =
    half(a.latitude, b.latitude) +
    Math.cos(radians(a.latitude)) * Math.cos(radians(b.latitude)) * half(a.longitude, b.longitude);
  return 2 * 6_371_000 * Math.asin(Math.sqrt(part));
}

function isOpenNow(hours: OfferHours[]): boolean {
  const [weekday, time] = new Date()
    .toLocaleString('en-GB', {
      timeZone: 'America/Los_Angeles',
      weekday: 'short',
      hour: '2-digit',
      minute: '2-digit',
    })
    .replace(':', '')
    .split(/,? /);
  const day = ['Mon', 'Tue', 'Wed', 'Thu', 'Fri', 'Sat', 'Sun'].indexOf(weekday);
  return hours.some((one) => one.day === day && one.start <= time && time < one.end);
}

const METERS_A_MILE = 1609.344;

/** The offer as the app gets it; the distance is the shopper's. */
export function offerAsSent(
  { brand: of, position, locationUuid, ...offer }: Offer,
  shopperAt: Position,
): EarnOfferMap {
  const { address, hours, ...sent } = offer;
  const picture = (kind: string) => `/pages/images/offers/${of.slug}-${kind}.svg`;
  return {
    ...sent,
    location: {
      uuid: locationUuid,
      name: of.name,
      brand: of.isBare ? '' : picture('logo'),
      hubview: of.isBare || of.category === GAS ? '' : picture('background'),
      distance: Math.round((metersBetween(position, shopperAt) / METERS_A_MILE) * 10) / 10,
      operation_status: isOpenNow(hours) ? 1 : 0,
      address1: address,
      description: '',
      hours,
      coordinates: position,
    },
  };
}

export interface Claim {
  offer: Offer;
  expiresAt: string;
}

/** A claim lasts this long. */
export const CLAIM_MINUTES = 4 * 60;

export const newClaim = (offer: Offer, minutes = CLAIM_MINUTES): Claim => ({
  offer,
  expiresAt: minutesFromNow(minutes),
});

interface Claims {
  isEnrolled: boolean;
  /** Neither checked in nor given back. */
  open: Claim[];
  /** How many were made since the start, for the daily limit. */
  made: number;
}

/** The first demo shopper has claimed a meal and a snack. */
export const claimsOf = perShopper(({ phone }): Claims => {
  const claimed = phone === phones.ava ? ['Copper Pot Kitchen', 'Night Owl Corner'] : [];
  const offers = offersNearby(brands.length).filter((offer) => claimed.includes(offer.brand.name));
  return { isEnrolled: false, open: offers.map((offer) => newClaim(offer)), made: offers.length };
});

/** Those that haven't run out. */
export function openClaims(shopper: Shopper): Claim[] {
  const claims = claimsOf(shopper);
  claims.open = claims.open.filter(({ expiresAt }) => Date.parse(expiresAt) > Date.now());
  return claims.open;
}
