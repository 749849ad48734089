import { type RefObject, startTransition, useEffect, useEffectEvent, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import type { Store } from '@reduxjs/toolkit';
import { getCurrentPosition, type Position } from '@/platform/location';
import type { MapHandle, Region } from '@/platform/map/types';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { deltaMap, INITAL_METERS_FETCH, isKnownPosition } from '../model/earnConstants';
import * as earn from '../model/earnSlice';
import { onDetectChangeRegionUtil, radiusOfSpan } from './mapHelpers';
import { selectOffersQuery } from './offersQuery';

/** Degrees. Much wider, and the markers of a town cover each other. */
const SPAN = deltaMap - 0.07;

const around = ({ latitude, longitude }: Position): Region => ({
  latitude,
  longitude,
  latitudeDelta: SPAN,
  longitudeDelta: SPAN,
});

/** Moves the map, and looks for offers where it goes. */
export function useOffersSearch(map: RefObject<MapHandle | null>, width: number) {
  const store = useStore<RootState>();
  const shopper = useAppSelector((state) => state.earnSlice.region);
  const [region, setRegion] = useState<Region>();
  const [isUserGesture, setUserGesture] = useState(false);
  const [isLocating, setLocating] = useState(false);
  /** Until the shopper has gone somewhere, the map follows what becomes known of their place. */
  const hasMoved = useRef(false);

  function search(centre: Position, radius: number) {
    store.dispatch(earn.setMapArea({ centre, radius }));
    setUserGesture(false);
    store.dispatch(earn.getMapOffersRequest({ data: selectOffersQuery(store.getState(), centre, radius) }));
  }

  function goTo(centre: Position, radius = radiusOfSpan(SPAN)) {
    hasMoved.current = true;
    map.current?.animateToRegion(around(centre));
    // The map tells its zoom only once it has arrived.
    search(centre, radius);
  }

  const showShopper = useEffectEvent(() => {
    if (!hasMoved.current && isKnownPosition(shopper)) map.current?.animateToRegion(around(shopper), 0);
  });
  useEffect(() => showShopper(), [shopper]);

  /** When the map closes, it loads the offers around the shopper again: the earn page shows its list as "near you". */
  const bringBack = useEffectEvent(() => {
    const state = store.getState();
    const { region: home, mapArea } = state.earnSlice;
    if (!mapArea) return;
    store.dispatch(earn.setMapArea());
    if (isKnownPosition(home)) {
      const data = selectOffersQuery(state, home, INITAL_METERS_FETCH);
      store.dispatch(earn.getMapOffersRequest({ data }));
    } else store.dispatch(earn.getMapOffersSuccess({ data: [] }));
  });
  useEffect(() => () => bringBack(), []);

  return {
    region,
    isUserGesture,
    isLocating,
    onRegionChangeComplete(seen: Region, { isGesture }: { isGesture: boolean }) {
      // Many markers may gain or lose their names: the map moves on meanwhile.
      startTransition(() => setRegion(seen));
      if (!isGesture) return;
      hasMoved.current = true;
      setUserGesture(true);
    },
    async searchInThisArea() {
      if (!region) return;
      const radius = await onDetectChangeRegionUtil(width, map.current);
      search(region, radius || radiusOfSpan(region.longitudeDelta));
    },
    searchAgain() {
      const { centre, radius } = store.getState().earnSlice.mapArea ?? {
        centre: shopper,
        radius: INITAL_METERS_FETCH,
      };
      search(centre, radius);
    },
    goToAddress(place: Position) {
      goTo(place);
      // Those are measured from the shopper, wherever the map goes.
      store.dispatch(earn.getClaimedOffersRequest({ data: { coordinates: shopper } }));
    },
    async moveToUserLocation() {
      setLocating(true);
      const position = (await askPhone(store)) ?? (await askNetwork(store));
      setLocating(false);
      if (position) goTo(position, INITAL_METERS_FETCH);
      else store.dispatch(setGlobalSnackBar({ text: i18n.t('offersMap.notLocated') }));
    },
  };
}

/**
 * Where the phone is: nothing without the permission, or where it can't tell. Without high accuracy it has to answer
 * soon, as something that the shopper has pressed waits for it.
 */
export async function askPhone(store: Store<RootState>, highAccuracy = true): Promise<Position | undefined> {
  if (store.getState().earnSlice.statusPermission !== 'granted') return undefined;
  const limits = highAccuracy
    ? { timeout: 15_000, maximumAge: 10_000 }
    : { timeout: 5000, maximumAge: 60_000 };
  const position = await getCurrentPosition({ highAccuracy, ...limits }).catch(() => undefined);
  if (position) store.dispatch(earn.setUpdateRegion(position));
  return position;
}

/** The network's address tells the neighbourhood. */
async function askNetwork(store: Store<RootState>): Promise<Position | undefined> {
  store.dispatch(earn.getIpDetailsRequest());
  await new Promise<void>((resolve) => {
    const stop = store.subscribe(() => {
      if (store.getState().earnSlice.ipDetailsRequestStatus === 'fetching') return;
      stop();
      resolve();
    });
  });
  const { latitude, longitude } = store.getState().earnSlice.ipDetails ?? {};
  return latitude === undefined || longitude === undefined ? undefined : { latitude, longitude };
}
