/*
 * Checks the map's arithmetic on small made-up records: search radius, spreading of stacked
 * offers, marker labels and hidden names. Records go through toMapOffers first, so the labels and
 * names are tested on the shape that the map really draws.
 */
import type { EarnOfferMap } from '../model/types';
import {
  getRadiusMetersFromZoom,
  handleShowTextByDeltaZoom,
  markerLabel,
  onDetectChangeRegionUtil,
  toMapOffers,
} from './mapHelpers';

const offer = (latitude: number, more: Partial<EarnOfferMap> = {}): EarnOfferMap => ({
  uuid: 'one',
  offer_category: 'RESTAURANT',
  location: { uuid: 'place', name: 'Tansy', coordinates: { latitude, longitude: -122 } },
  discounts: [],
  redemption_methods: [],
  ...more,
});

const gas = (amount: number, grade = 'REGULAR') =>
  offer(1, {
    offer_category: 'GAS',
    discounts: [{ grade, discount_per_gallon: { amount, currency: 'USD' } }],
  });

// Zoom 2 shows 4096 times the width of zoom 14, about 7600 km by the second row, so the cap of 16
// 000 applies. Results are rounded down.
test.each([
  [2, 390, 16_000],
  [14, 390, 1863],
  [14, 0, 0],
])('a map at zoom %s of %s points searches %s metres', (zoom, width, meters) => {
  expect(getRadiusMetersFromZoom(zoom, width)).toBe(meters);
});

test('a map that is gone searches nothing', async () => {
  expect(await onDetectChangeRegionUtil(390, null)).toBe(0);
});

// The shift is 0.00015 times the earlier offers on the same original spot, so the third on
// latitude 1 lands at 1.0003.
test('offers on one spot are moved apart, and those elsewhere stay', () => {
  const places = toMapOffers([offer(1), offer(1), offer(2), offer(1)]).map(
    ({ location }) => location.coordinates,
  );
  expect(places.map((place) => place?.latitude)).toEqual([1, 1.00015, 2, 1.0003]);
  expect(places.map((place) => place?.longitude)).toEqual([-122, -121.99985, -122, -121.9997]);
});

test.each([
  ['a fuel', gas(0.25), '25¢/gal'],
  ['a fuel with tenths', gas(0.099), '9.9¢/gal'],
  ['another grade only', gas(0.25, 'DIESEL'), ''],
  ['a part of the price', offer(1, { discounts: [{ percent_off: 0.145 }] }), '15%'],
  ['nothing', offer(1, { discounts: [{ percent_off: 0 }] }), ''],
  ['no discount', offer(1), ''],
])('a marker for %s says so', (_what, record, label) => {
  expect(markerLabel(toMapOffers([record])[0])).toBe(label);
});

// Longitudes are equal, so latitude decides. 650 m is about 0.0058 degrees: at width 0.1 that
// hides the pair 0.001 apart, and at width 1 it grows tenfold to 0.058 and reaches the third,
// 0.039 away. At 0.03 the map is narrow enough to skip the comparison.
test.each([
  [0.03, [false, false, false]],
  [0.1, [true, true, false]],
  [1, [true, true, true]],
])('a map %s degrees wide leaves out crowded names', (longitudeDelta, hidden) => {
  const offers = toMapOffers([offer(37.77), offer(37.771), offer(37.81)]);
  const region = { latitude: 37.77, longitude: -122, latitudeDelta: longitudeDelta, longitudeDelta };
  expect(handleShowTextByDeltaZoom(offers, region).map((one) => one.hideMerchantName)).toEqual(hidden);
});
