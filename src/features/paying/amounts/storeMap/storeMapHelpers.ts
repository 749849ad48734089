/*
 * Holds the pure calculations and formats for the store map: distance, zip code check, mileage
 * label and list key.
 */
import type { Coordinate } from '@/platform/map/types';
import type { StoreLocation } from '@/features/paying/virtualCards/model/types';

/**
 * In metres, as is the distance until `MILES_PER_METRE` converts it.
 */
const EARTH_RADIUS = 6_378_137;
const MILES_PER_METRE = 0.000621;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Along the earth's surface. */
export function milesBetween(from: Coordinate, to: Coordinate): number {
  const haversine =
    Math.sin(radians(to.latitude - from.latitude) / 2) ** 2 +
    Math.cos(radians(from.latitude)) *
      Math.cos(radians(to.latitude)) *
      Math.sin(radians(to.longitude - from.longitude) / 2) ** 2;
  // Rounding errors could lift the value just above 1, where `asin` gives NaN, hence the `min`.
  // One degree of latitude comes to 111,319 whole metres, or about 69.13 miles.
  return Math.round(2 * EARTH_RADIUS * Math.asin(Math.sqrt(Math.min(1, haversine)))) * MILES_PER_METRE;
}

/**
 * Accepts five digits, or five, a hyphen and four. The anchors refuse surrounding spaces.
 */
export const validateZipCode = (text: string): boolean => /^\d{5}(-\d{4})?$/.test(text);

/**
 * Keeps one decimal even for whole numbers: 2 becomes `2.0mi`, and 3.14 becomes `3.1mi`.
 */
export const formatMiles = (miles: number): string => `${(Math.round(miles * 10) / 10).toFixed(1)}mi`;

/** Two stores can share an address, and a chain has the same one in several towns. */
export const keyOfStore = ({ store, address, lat, lng }: StoreLocation): string =>
  [store, address, lat, lng].join(' ');
