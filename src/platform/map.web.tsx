/*
 * Draws the browser's map by joining React to a Leaflet map that is loaded on demand. Once loaded,
 * the map is kept twice: in a ref for the handle and the effects that move it, and in state, which
 * passes it through context to markers and lines. These render before there is a map and attach
 * themselves when it arrives. Callbacks go through effect events, so a new function from a parent
 * reaches the map without building it again.
 */
import { createContext, use, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { StyleSheet, Text, View } from 'react-native';
import { captureException } from './crashReporting';
import type { BrowserMap, BrowserMarker } from './map/leafletMap';
import type { Coordinate, MapLineProps, MapMarkerProps, MapViewProps, Region } from './map/types';

export type { Coordinate, MapHandle, MapStyleRule, Region } from './map/types';

const MOVE_MILLISECONDS = 500;

const ShownMap = createContext<BrowserMap | null>(null);

/** A shell: the map's own script and styles are fetched when the first map is drawn. */
export function MapView({
  ref,
  region,
  showsUserLocation,
  onRegionChangeComplete,
  onUserLocationChange,
  onPress,
  isStill = false,
  accessibilityLabel,
  testID,
  style,
  children,
}: MapViewProps) {
  const box = useRef<HTMLDivElement>(null);
  const [map, setMap] = useState<BrowserMap | null>(null);
  const shown = useRef<BrowserMap | null>(null);
  const loading = useRef<Promise<void> | null>(null);
  /** Where a map that is still loading will open. */
  const start = useRef<Region | undefined>(undefined);

  const settle = useEffectEvent((seen: Region, isGesture: boolean) =>
    onRegionChangeComplete?.(seen, { isGesture }),
  );
  const press = useEffectEvent(() => onPress?.());
  const locate = useEffectEvent((coordinate: Coordinate) => onUserLocationChange?.({ coordinate }));

  // `createMap` takes `isStill` only once, so a change of it builds a new map. `start` is read
  // when the script has arrived, by which time the effect below has stored the region; a later
  // `animateToRegion` replaces it.
  useEffect(() => {
    let isGone = false;
    loading.current = import('./map/leafletMap')
      .then(({ createMap }) => {
        // The view can be unmounted, or `isStill` change, while the script loads; a map created
        // then would escape the cleanup.
        if (isGone || !box.current) return;
        const events = {
          onSettled: (seen: Region, isGesture: boolean) => settle(seen, isGesture),
          onPress: () => press(),
        };
        shown.current = createMap(box.current, start.current, events, isStill);
        setMap(shown.current);
      })
      .catch(captureException);
    return () => {
      isGone = true;
      shown.current?.remove();
      shown.current = null;
    };
  }, [isStill]);

  const followRegion = useEffectEvent(() => {
    if (!region) return;
    start.current = region;
    shown.current?.follow(region);
  });
  // The four numbers are compared, not the object, so an equal region in a new object moves
  // nothing.
  useEffect(
    () => followRegion(),
    [region?.latitude, region?.longitude, region?.latitudeDelta, region?.longitudeDelta],
  );

  // `followShopper` returns its own stop function, which serves as the cleanup.
  useEffect(
    () => (showsUserLocation ? map?.followShopper((coordinate) => locate(coordinate)) : undefined),
    [map, showsUserLocation],
  );

  useImperativeHandle(ref, () => {
    const loadedMap = async () => {
      // A failed load was caught above, so this wait ends either way and the missing map is what
      // rejects.
      await loading.current;
      if (!shown.current) throw new Error('There is no map');
      return shown.current;
    };
    return {
      animateToRegion(wanted, milliseconds = MOVE_MILLISECONDS) {
        // Also stored when a map is shown, since a rebuilt one opens there. Before loading ends,
        // this is all that happens.
        start.current = wanted;
        shown.current?.moveTo(wanted, milliseconds);
      },
      getMapBoundaries: async () => (await loadedMap()).boundaries(),
      getCamera: async () => ({ zoom: (await loadedMap()).zoom() }),
    };
  }, []);

  return (
    <View style={[styles.frame, isStill && styles.still, style]} testID={testID}>
      {/* Imported, these styles would hold up the first paint of every start. See metro.config.js. */}
      <link rel="stylesheet" href="/leaflet.css" precedence="map" />
      <div ref={box} role={isStill ? 'img' : 'group'} aria-label={accessibilityLabel} style={filling} />
      <ShownMap value={map}>{children}</ShownMap>
    </View>
  );
}

export function MapMarker({
  coordinate: { latitude, longitude },
  title,
  description,
  accessibilityLabel,
  zIndex,
  onPress,
  onCalloutPress,
  callout,
  children,
}: MapMarkerProps) {
  const map = use(ShownMap);
  // Made once and kept: Leaflet and the portals below must hold the same two elements.
  const [elements] = useState<BrowserMarker>(() => ({
    picture: document.createElement('div'),
    callout: document.createElement('div'),
  }));
  const marker = useRef<ReturnType<BrowserMap['addMarker']>>(undefined);
  const press = useEffectEvent(() => onPress?.());
  const pressCallout = useEffectEvent(() => onCalloutPress?.());
  const hasCallout = !!(callout || title);
  const label = accessibilityLabel ?? title;

  // Must stay ahead of the next effect, as effects run in order: this one creates the marker, and
  // `show` then gives it a place and puts it on the map. Both depend on `map`, so a new map gets
  // both steps.
  useEffect(() => {
    marker.current = map?.addMarker(elements, {
      onPress: () => press(),
      onCalloutPress: () => pressCallout(),
    });
    return marker.current?.remove;
  }, [map, elements]);

  useEffect(
    () => marker.current?.show({ coordinate: { latitude, longitude }, label, zIndex, hasCallout }),
    [map, latitude, longitude, label, zIndex, hasCallout],
  );

  const plainCallout = (
    <View>
      <Text style={styles.title}>{title}</Text>
      {description ? <Text>{description}</Text> : null}
    </View>
  );
  return (
    <>
      {createPortal(children ?? <View style={styles.pin} />, elements.picture)}
      {hasCallout ? createPortal(callout || plainCallout, elements.callout) : null}
    </>
  );
}

export function MapLine({ coordinates, color, width }: MapLineProps) {
  const map = use(ShownMap);
  // Any change removes the line and draws another. `coordinates` is compared by identity, so a
  // fresh array is enough to cause that.
  useEffect(() => map?.addLine({ coordinates, color, width }), [map, coordinates, color, width]);
  return null;
}

const filling = { position: 'absolute', inset: 0, background: 'none' } as const;

/**
 * Turned by 45 degrees, the pin's one square corner points down. It reaches about 18.4 (13 × √2)
 * below the centre, which lies 13 + 5 = 18 above the picture's lower edge, so the tip meets the
 * coordinate.
 */
const styles = StyleSheet.create({
  frame: { overflow: 'hidden', backgroundColor: '#F1F0EC' },
  still: { pointerEvents: 'none' },
  title: { fontWeight: 'bold' },
  pin: {
    width: 26,
    height: 26,
    margin: 9,
    marginBottom: 5,
    borderRadius: 13,
    borderBottomRightRadius: 0,
    borderWidth: 8,
    borderColor: '#8333D4',
    backgroundColor: '#FFFFFF',
    transform: [{ rotate: '45deg' }],
  },
});
