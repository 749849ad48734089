import type { StoreLocation } from '@/features/paying/virtualCards/model/types';
import { places } from './places';
import { stores } from './stores';

type Point = { lat: number; lng: number };

const MILES_PER_DEGREE = 69;
const STREETS = ['Market Street', 'Alder Avenue', 'Union Square', 'Foundry Road', 'Park Boulevard'];
/** Spreads the branches evenly around a town's centre. */
const GOLDEN_ANGLE = 2.4;

const milesPerDegreeEast = (lat: number) => MILES_PER_DEGREE * Math.cos((lat * Math.PI) / 180);

const chains = stores.filter(({ categoryCode }) => ['2', '4', '5', '6'].includes(categoryCode)).slice(0, 12);

/** Every town of the address search has a branch of each chain, the farthest some ten miles out. */
const branches = places.flatMap(({ city, state, postal_code, lat, lng }) =>
  chains.map((chain, i) => {
    const miles = 0.3 + 0.08 * i * i;
    return {
      store: chain.name,
      dba: chain.name,
      address: `${120 + i * 37} ${STREETS[i % STREETS.length]}`,
      city,
      state,
      postal_code,
      lat: lat + (Math.cos(i * GOLDEN_ANGLE) * miles) / MILES_PER_DEGREE,
      lng: lng + (Math.sin(i * GOLDEN_ANGLE) * miles) / milesPerDegreeEast(lat),
      logo_url: chain.circular_logo_url || chain.logo_url,
    };
  }),
);

/** Nearest first. */
export const branchesAround = ({ lat, lng }: Point, miles: number): StoreLocation[] =>
  branches
    .map((branch) => ({
      ...branch,
      distance: Math.hypot(
        (branch.lat - lat) * MILES_PER_DEGREE,
        (branch.lng - lng) * milesPerDegreeEast(lat),
      ),
    }))
    .filter(({ distance }) => distance <= miles)
    .sort((one, other) => one.distance - other.distance);

/** The first three digits name the town. */
export const placeOfPostalCode = (code: string): Point | undefined =>
  places.find(({ postal_code }) => postal_code.slice(0, 3) === code.slice(0, 3));
