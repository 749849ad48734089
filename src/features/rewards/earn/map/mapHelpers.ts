import type { Coordinate, MapHandle, Region } from '@/platform/map/types';
import { centsPerGallon, percentText } from '../cards/savingsHelpers';
import { EARTH_RADIUS_METERS, GasGrade, OfferCategories, SHOWDELTANAME } from '../model/earnConstants';
import { earnOfferViewMapping } from '../model/earnHelpers';
import type { EarnOffer, EarnOfferMap, OfferLocation } from '../model/types';

/** An offer on the map: the service's record together with what cards show of it. */
export type MapOffer = EarnOfferMap &
  EarnOffer & {
    location: OfferLocation;
    logoIcon: string;
    discountPercentage: number;
    hideMerchantName?: boolean;
  };

/** The service searches no further. */
const FARTHEST_METERS = 16_000;
const WORLD_WIDTH_AT_ZOOM_0 = 256;
const METERS_IN_DEGREE = 111_320;

const within = (meters: number) => Math.min(Math.floor(meters), FARTHEST_METERS);

/** Half of what a map of this width shows, as on the equator. */
export const getRadiusMetersFromZoom = (zoom: number, width: number): number =>
  within((Math.PI * EARTH_RADIUS_METERS * width) / (WORLD_WIDTH_AT_ZOOM_0 * 2 ** zoom));

/** The same before the map has moved there. */
export const radiusOfSpan = (degrees: number): number => within((degrees * METERS_IN_DEGREE) / 2);

/** 0 without a map. */
export async function onDetectChangeRegionUtil(width: number, map: MapHandle | null): Promise<number> {
  const zoom = await map?.getCamera().then(
    (camera) => camera.zoom,
    () => 0,
  );
  return zoom ? getRadiusMetersFromZoom(zoom, width) : 0;
}

/** The degrees that a distance covers at a latitude. */
export function metersToDegrees(meters: number, latitude: number) {
  const latDelta = meters / METERS_IN_DEGREE;
  return { latDelta, lonDelta: latDelta / Math.cos((latitude * Math.PI) / 180) };
}

const APART = 0.00015;

function percentOnMap({ discounts }: EarnOfferMap): number {
  if (discounts[0]?.percent_off !== undefined) return 0;
  const regular = discounts.find(({ grade }) => grade === GasGrade.REGULAR);
  return (regular?.discount_per_gallon?.amount ?? 0) * 100;
}

/** Offers on one spot are moved apart, along a diagonal, so that each can be pressed. */
export function toMapOffers(offers: EarnOfferMap[]): MapOffer[] {
  const seen = new Map<string, number>();
  return offers.map((offer) => {
    const { coordinates } = offer.location;
    const spot = coordinates && `${coordinates.latitude},${coordinates.longitude}`;
    const shift = APART * (seen.get(spot ?? '') ?? 0);
    if (spot) seen.set(spot, (seen.get(spot) ?? 0) + 1);
    const place = coordinates && {
      latitude: coordinates.latitude + shift,
      longitude: coordinates.longitude + shift,
    };
    return {
      ...offer,
      ...earnOfferViewMapping(offer),
      location: { ...offer.location, coordinates: place },
      locationCoordinates: place,
      logoIcon: offer.location.brand ?? '',
      discountPercentage: percentOnMap(offer),
    };
  });
}

/** What a marker says beside its logo. */
export function markerLabel(offer: MapOffer): string {
  const { discounts, discountPercentage, percentOff } = offer;
  const isGas = offer.offer_category === OfferCategories.GAS;
  const regular = isGas && discounts.find(({ grade }) => grade === GasGrade.REGULAR);
  if (regular) {
    const dollars = regular.discount_per_gallon?.amount;
    return dollars === undefined ? '' : centsPerGallon(dollars);
  }
  if (discountPercentage) return percentText(discountPercentage / 100);
  const isPercent = !isGas && discounts.some(({ percent_off }) => percent_off !== undefined);
  return isPercent ? percentText(percentOff) : '';
}

const CROWDED_METERS = 650;

/** Leaves out the names of markers that stand close together, and the more of them the wider the map is. */
export function handleShowTextByDeltaZoom(offers: MapOffer[], region: Region | undefined): MapOffer[] {
  const show = (offer: MapOffer, hideMerchantName: boolean) => ({ ...offer, hideMerchantName });
  if (!region || region.longitudeDelta <= SHOWDELTANAME) return offers.map((offer) => show(offer, false));
  const { latDelta, lonDelta } = metersToDegrees(CROWDED_METERS, region.latitude);
  const wider = Math.min(10, Math.max(1, region.longitudeDelta * 10));
  const [height, width] = [latDelta * wider, lonDelta * wider];
  const areClose = (one: Coordinate, other: Coordinate) =>
    Math.abs(one.latitude - other.latitude) < height && Math.abs(one.longitude - other.longitude) < width;
  const places = offers.map(({ location }) => location.coordinates);
  return offers.map((offer, index) => {
    const own = places[index];
    return show(
      offer,
      !!own && places.some((place, other) => !!place && other !== index && areClose(own, place)),
    );
  });
}
