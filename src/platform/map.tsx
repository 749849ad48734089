/*
 * Draws the phone's map with react-native-maps and answers questions about it through a handle.
 * What the native events tell (width, readiness, touches) is kept in refs, so noting it causes no
 * new render, and the handle and later events read it from there. Markers and lines are thin
 * wrappers to be placed among the map's children.
 */
import { type ComponentRef, useEffect, useImperativeHandle, useRef } from 'react';
import { Platform } from 'react-native';
import NativeMap, { Callout, Marker, Polyline } from 'react-native-maps';
import type { MapBoundaries, MapLineProps, MapMarkerProps, MapViewProps, Region } from './map/types';

export type { Coordinate, MapHandle, MapStyleRule, Region } from './map/types';

const WORLD_WIDTH_AT_ZOOM_0 = 256;

function zoomOf({ northEast, southWest }: MapBoundaries, width: number): number {
  // Across the date line the eastern edge has the smaller longitude.
  const degrees = (northEast.longitude - southWest.longitude + 360) % 360 || 360;
  // 90 degrees on 512 points give 360 × 512 / (256 × 90) = 8, so zoom 3. Before the first layout
  // the width is 0, whose logarithm would be -Infinity.
  return width > 0 ? Math.log2((360 * width) / (WORLD_WIDTH_AT_ZOOM_0 * degrees)) : 0;
}

/** Apple's map knows neither its zoom nor who moved it: the first comes from its width, the second from touches. */
export function MapView({
  ref,
  onRegionChangeComplete,
  onUserLocationChange,
  onPress,
  isStill = false,
  ...drawn
}: MapViewProps) {
  const map = useRef<NativeMap>(null);
  const width = useRef(0);
  const wasTouched = useRef(false);
  const isReady = useRef(false);
  /** Android drops a move that is asked for before its map is ready. */
  const waitingRegion = useRef<Region | null>(null);

  useImperativeHandle(ref, () => {
    const shownMap = () => {
      if (!map.current) throw new Error('The map is gone');
      return map.current;
    };
    return {
      animateToRegion(region, milliseconds) {
        // A touch noted earlier would otherwise make the shopper the mover when this move comes to
        // rest.
        wasTouched.current = false;
        if (isReady.current) map.current?.animateToRegion(region, milliseconds);
        else waitingRegion.current = region;
      },
      // `async` turns the throw of `shownMap` into a rejection.
      getMapBoundaries: async () => shownMap().getMapBoundaries(),
      async getCamera() {
        // On other systems, too, a camera without a zoom falls back on the boundaries.
        const zoom = Platform.OS === 'ios' ? undefined : (await shownMap().getCamera()).zoom;
        return { zoom: zoom ?? zoomOf(await shownMap().getMapBoundaries(), width.current) };
      },
    };
  }, []);

  const noteTouch = () => {
    wasTouched.current = true;
  };

  return (
    <NativeMap
      {...drawn}
      ref={map}
      pointerEvents={isStill ? 'none' : 'auto'}
      scrollEnabled={!isStill}
      zoomEnabled={!isStill}
      showsMyLocationButton={false}
      toolbarEnabled={false}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
      }}
      onMapReady={() => {
        // From here on moves go straight to the map. Of several asked for earlier only the last is
        // left, as each replaced the one before.
        isReady.current = true;
        if (waitingRegion.current) map.current?.animateToRegion(waitingRegion.current, 1);
        waitingRegion.current = null;
      }}
      onTouchMove={noteTouch}
      onPanDrag={noteTouch}
      onDoublePress={noteTouch}
      onRegionChangeComplete={(region, details) => {
        const isGesture = Platform.OS === 'ios' ? wasTouched.current : !!details.isGesture;
        // Each settling uses up the touch, so the next one needs a touch of its own to count as a
        // gesture.
        wasTouched.current = false;
        onRegionChangeComplete?.(region, { isGesture });
      }}
      onUserLocationChange={({ nativeEvent }) =>
        onUserLocationChange?.({ coordinate: nativeEvent.coordinate })
      }
      onPress={({ nativeEvent }) => {
        if (nativeEvent.action !== 'marker-press') onPress?.();
      }}
    />
  );
}

export function MapMarker({ callout, children, onPress, onCalloutPress, ...drawn }: MapMarkerProps) {
  const marker = useRef<ComponentRef<typeof Marker>>(null);
  const isFrozen = drawn.tracksViewChanges === false;
  // Children are compared by identity: elements created in a parent's render cause a redraw each
  // time it renders.
  useEffect(() => {
    if (isFrozen) marker.current?.redraw();
  }, [isFrozen, children]);
  return (
    <Marker
      {...drawn}
      ref={marker}
      stopPropagation
      onPress={() => onPress?.()}
      onCalloutPress={() => onCalloutPress?.()}
    >
      {children}
      {callout ? <Callout>{callout}</Callout> : null}
    </Marker>
  );
}

export function MapLine({ coordinates, color, width }: MapLineProps) {
  return <Polyline coordinates={coordinates} strokeColor={color} strokeWidth={width} />;
}
