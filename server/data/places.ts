/*
 * Turns a short table of streets into address records with named fields, once at load. The rows
 * are read by position, so a new row must keep the order of the tuple, with latitude before
 * longitude. Postal codes are strings, which keeps the leading zeros of '00901' and the space in
 * 'M5V 2T6'.
 */
import { seedUuid } from '../ids';

/** Streets that the address search finds, with the numbers that the shopper typed. */
const seeds: [
  street: string,
  city: string,
  state: string,
  postal: string,
  country: string,
  lat: number,
  lng: number,
][] = [
  ['Larkspur Avenue', 'San Francisco', 'CA', '94110', 'US', 37.7486, -122.4158],
  ['Foundry Square', 'Oakland', 'CA', '94607', 'US', 37.8044, -122.2712],
  ['Rookery Street', 'Brooklyn', 'NY', '11201', 'US', 40.6937, -73.9897],
  ['Main Street', 'Denver', 'CO', '80202', 'US', 39.7508, -104.9966],
  ['Main Street', 'Austin', 'TX', '78701', 'US', 30.2711, -97.7437],
  ['Wharf Road', 'Chicago', 'IL', '60607', 'US', 41.8757, -87.6512],
  ['Orchard Lane', 'Portland', 'OR', '97205', 'US', 45.5206, -122.6862],
  ['Calle del Sol', 'San Juan', 'PR', '00901', 'PR', 18.4655, -66.1057],
  ['Rue des Érables', 'Toronto', 'ON', 'M5V 2T6', 'CA', 43.6426, -79.3957],
  ['Main Street', 'Vancouver', 'BC', 'V6A 2S5', 'CA', 49.2796, -123.0994],
  ['Rue Principale', 'Québec', 'QC', 'G1R 4S9', 'CA', 46.8131, -71.2075],
  ['Orchard Lane', 'Ottawa', 'ON', 'K1P 5M7', 'CA', 45.4215, -75.6972],
];

/**
 * The id is seeded with street and city together, since a street name can repeat: 'Main Street'
 * stands in Denver, Austin and Vancouver. Two rows with the same street and city would seed the
 * same id.
 */
export const places = seeds.map(([street, city, state, postal_code, country_code, lat, lng]) => ({
  id: seedUuid(`place ${street} ${city}`),
  street,
  city,
  state,
  postal_code,
  country_code,
  lat,
  lng,
}));
