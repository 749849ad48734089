/*
 * Drives the store map through its ref and keeps the store list in step with it. On mount it looks
 * for the shopper, moves there and searches; after that, each time the map settles, the visible
 * area is searched. Results aren't returned by a search but arrive through the Redux selectors.
 * Refs hold the last position and the last search, because changing them needs no new render. A
 * zip code is searched directly, and the map follows once the place is known.
 */
import { useRef, useState } from 'react';
import type { RefObject } from 'react';
import { captureException } from '@/platform/crashReporting';
import { geocode, getCurrentPosition } from '@/platform/location';
import type { Coordinate, MapHandle, Region } from '@/platform/map/types';
import { requestPermission } from '@/platform/permissions';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { useOnMount, useWhenTrue } from '@/components/hooks/useOnMount';
import { getStoreLocationsRequest } from '@/features/paying/virtualCards/model/inStoreActions';
import {
  selectLoadingStoreLocations,
  selectStoreLocations,
} from '@/features/paying/virtualCards/model/inStoreSelectors';
import type { StoreLocation } from '@/features/paying/virtualCards/model/types';
import { milesBetween } from './storeMapHelpers';

/**
 * Spans are in degrees, the same for latitude and longitude: the wide one shows an area, the small
 * one a single store.
 */
const WIDE_SPAN = 0.4;
const STORE_SPAN = 0.01;
const ZIP_MILES = 50;
const spanOf = (degrees: number) => ({ latitudeDelta: degrees, longitudeDelta: degrees });

/** Moves the map, and searches for stores wherever it comes to rest. */
export function useStoreMap(map: RefObject<MapHandle | null>) {
  const dispatch = useAppDispatch();
  const stores = useAppSelector(selectStoreLocations);
  const isSearching = useAppSelector(selectLoadingStoreLocations);
  const [isLocating, setLocating] = useState(false);
  const [isLocated, setLocated] = useState(false);
  const lastPosition = useRef<Coordinate>(undefined);
  const lastSearch = useRef<() => void>(undefined);
  /** The list from before a zip code that has no known place. */
  const [listBeforeZip, setListBeforeZip] = useState<StoreLocation[]>();

  const search = (lat: number, lng: number, miles: number, zip: string) => {
    // Kept as a closure so that `searchAgain` can repeat exactly this request after a failure,
    // whether it was for an area or a zip code.
    lastSearch.current = () => dispatch(getStoreLocationsRequest('', lat, lng, miles, zip));
    lastSearch.current();
  };
  const moveTo = ({ lat, lng }: { lat: number; lng: number }, span: number) =>
    map.current?.animateToRegion({ latitude: lat, longitude: lng, ...spanOf(span) });

  const searchAround = async (centre: Coordinate) => {
    // A map that has gone meanwhile has no edges, and needs no stores.
    const edges = await map.current?.getMapBoundaries().catch(() => undefined);
    // The radius runs from the centre to the north-east corner, so the search reaches the corner
    // of the view and not just its nearest edge. The empty zip marks a search by coordinates.
    if (edges) search(centre.latitude, centre.longitude, milesBetween(centre, edges.northEast), '');
  };

  /** Answers whether the shopper was found. */
  const moveToUserLocation = async (span = spanOf(WIDE_SPAN)): Promise<Coordinate | undefined> => {
    // Goes to the last known place at once, so the map responds before permission and a new
    // reading are in.
    if (lastPosition.current) map.current?.animateToRegion({ ...lastPosition.current, ...span });
    // Asked before `setLocating`, so the button shows no progress while the permission prompt is
    // open.
    if (!['granted', 'limited'].includes(await requestPermission('locationWhenInUse'))) return undefined;
    setLocating(true);
    // Accepts a reading up to 10 seconds old and gives up after 15. A failure becomes `undefined`,
    // so the line after it runs in both cases and the busy state always ends.
    const position = await getCurrentPosition({
      highAccuracy: true,
      timeout: 15_000,
      maximumAge: 10_000,
    }).catch(() => undefined);
    setLocating(false);
    if (!position) return undefined;
    setLocated(true);
    lastPosition.current = position;
    map.current?.animateToRegion({ ...position, ...span });
    return position;
  };

  useOnMount(() => {
    // The opening view is closer than `WIDE_SPAN`. If the shopper isn't found, no search is
    // started here and no message appears, unlike in `locateMe`.
    moveToUserLocation({ latitudeDelta: 0.0922, longitudeDelta: 0.0421 })
      .then((position) => position && searchAround(position))
      .catch(captureException);
  });

  // A browser can't place a zip code: there the stores that were found show where it is.
  useWhenTrue(!!listBeforeZip && stores !== listBeforeZip, () => {
    // Cleared first, so that later searches don't move the map again. With no stores found, the
    // map stays where it is.
    setListBeforeZip(undefined);
    if (stores[0]) moveTo(stores[0], WIDE_SPAN);
  });

  return {
    stores,
    isSearching,
    isLocating,
    isLocated,
    refreshMap: (region: Region) => void searchAround(region),
    // Does nothing if there hasn't been a search yet.
    searchAgain: () => lastSearch.current?.(),
    moveMapToLocation: (store: StoreLocation) => moveTo(store, STORE_SPAN),
    async locateMe() {
      // Refused permission, a timeout and a failed reading all end in this one message.
      if (!(await moveToUserLocation())) dispatch(setGlobalSnackBar({ text: i18n.t('storeMap.notLocated') }));
    },
    async searchZip(zip: string) {
      // The coordinates are -1 because the zip code says where to search. It starts before
      // geocoding, so results don't wait for the place.
      search(-1, -1, ZIP_MILES, zip);
      const [place] = await geocode(zip).catch(() => []);
      // `stores` is the list from the render in which the search was started. If the results came
      // in during geocoding, it already differs from the current list, and the map still moves to
      // them.
      if (place) moveTo(place, WIDE_SPAN);
      else setListBeforeZip(stores);
    },
  };
}
