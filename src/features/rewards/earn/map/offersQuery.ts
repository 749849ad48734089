/*
 * Builds the body of an offers search from the store. The permission decides whether the shopper's
 * position is labelled as the phone's or the network's, and that label goes into both places of
 * the query.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { Position } from '@/platform/location';
import type { RootState } from '@/core/store/rootReducer';
import { isKnownPosition, LatLngSource } from '../model/earnConstants';
import type { OffersQuery, UserCoordinates } from '../model/types';

const isLocated = ({ earnSlice }: RootState) =>
  earnSlice.statusPermission === 'granted' || earnSlice.statusPermission === 'limited';

export const selectLocationSource = (state: RootState): LatLngSource =>
  isLocated(state) ? LatLngSource.GEO_LOCATION : LatLngSource.GEO_IP;

/**
 * Memoised, so the same object comes back until the region or the source changes.
 */
export const selectUserCoordinates = createSelector(
  [(state: RootState) => state.earnSlice.region, selectLocationSource],
  (region, source): UserCoordinates => ({ ...region, source }),
);

/** Only then is anything "so many miles away". */
export const selectIsPositionExact = (state: RootState): boolean =>
  isLocated(state) && isKnownPosition(state.earnSlice.region);

/**
 * The centre may be far from the shopper: it sets where to search, while user_location stays with
 * the shopper.
 */
export function selectOffersQuery(state: RootState, centre: Position, radius: number): OffersQuery {
  const { latitude, longitude } = centre;
  const user_location = selectUserCoordinates(state);
  return {
    location: { latitude, longitude, source: user_location.source },
    user_location,
    radius,
    offerCategories: [],
  };
}
