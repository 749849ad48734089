import type { Coordinate, Region } from '@/platform/map/types';

const middle = (a: number, b: number) => (a + b) / 2;

/** How much wider than the way itself the picture is: the store's marker needs the room. */
const WIDER = 1.6;

/** Both points, with room around them. */
export const regionAround = (shopper: Coordinate, store: Coordinate): Region => ({
  latitude: middle(shopper.latitude, store.latitude),
  longitude: middle(shopper.longitude, store.longitude),
  latitudeDelta: WIDER * Math.abs(shopper.latitude - store.latitude) + 0.009,
  longitudeDelta: WIDER * Math.abs(shopper.longitude - store.longitude) + 0.011,
});

/** A part of the straight way between two points, as fractions of it. */
export function getPartialLine(from: Coordinate, to: Coordinate, start = 0.01, end = 1): Coordinate[] {
  const at = (fraction: number) => ({
    latitude: from.latitude + (to.latitude - from.latitude) * fraction,
    longitude: from.longitude + (to.longitude - from.longitude) * fraction,
  });
  return [at(start), at(end)];
}
