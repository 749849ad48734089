import * as Leaflet from 'leaflet';
import { readBuildSettings } from '../buildSettings';
import { captureException } from '../crashReporting';
import { onConnectionChange } from '../network';
import type { Remove } from '../remove';
import type { Coordinate, MapBoundaries, MapLineProps, Region } from './types';

type MapEvents = {
  onSettled(region: Region, isGesture: boolean): void;
  onPress(): void;
};

/** `picture` and `callout` are elements that the app draws into. */
export type BrowserMarker = { picture: HTMLElement; callout: HTMLElement };

type MarkerLook = { coordinate: Coordinate; label?: string; zIndex?: number; hasCallout: boolean };

export type BrowserMap = ReturnType<typeof createMap>;

const NORTH_AMERICA: Region = { latitude: 42, longitude: -97, latitudeDelta: 30, longitudeDelta: 50 };
/** A wheel's turn or a double press moves the map a moment after it happened. */
const GESTURE_LASTS = 600;

const toPoint = ({ latitude, longitude }: Coordinate) => Leaflet.latLng(latitude, longitude);
const toCoordinate = ({ lat, lng }: Leaflet.LatLng): Coordinate => ({ latitude: lat, longitude: lng });
const isPressKey = ({ key }: KeyboardEvent) => key === 'Enter' || key === ' ';

function regionOf(map: Leaflet.Map): Region {
  const bounds = map.getBounds();
  return {
    ...toCoordinate(map.getCenter().wrap()),
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
  };
}

function zoomFor(map: Leaflet.Map, { latitude, longitude, latitudeDelta, longitudeDelta }: Region): number {
  return map.getBoundsZoom([
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  ]);
}

/**
 * Leaflet moves its markers by transforms, which the browser keeps account of one by one: with hundreds of them that
 * takes longer than drawing them.
 */
const FlatMarker = Leaflet.Marker.extend({
  _setPos(
    this: Leaflet.Marker & { _icon: HTMLElement; _zIndex: number; _resetZIndex(): void },
    { x, y }: Leaflet.Point,
  ) {
    Object.assign(this._icon.style, { left: `${x}px`, top: `${y}px` });
    this._zIndex = y + (this.options.zIndexOffset ?? 0);
    this._resetZIndex();
  },
}) as unknown as typeof Leaflet.Marker;

/** Markers closer than this look like one. */
const SAME_PLACE = 14;

/** Of markers that lie on each other only the topmost is drawn: the browser would paint them all, hundreds at a time. */
function watchCovered(map: Leaflet.Map) {
  const markers = new Set<Leaflet.Marker>();
  let isDue = false;

  function look(): void {
    isDue = false;
    const uncovered: Leaflet.Point[] = [];
    const placed = [...markers].map((marker) => ({
      marker,
      point: map.latLngToLayerPoint(marker.getLatLng()),
    }));
    const height = ({ marker, point }: (typeof placed)[number]) =>
      (marker.options.zIndexOffset ?? 0) + point.y;
    for (const { marker, point } of placed.sort((one, other) => height(other) - height(one))) {
      const isCovered = uncovered.some((other) => other.distanceTo(point) < SAME_PLACE);
      if (!isCovered) uncovered.push(point);
      const element = marker.getElement();
      if (element) element.style.display = isCovered ? 'none' : 'flex';
    }
  }
  // At once: a moment later the browser has laid them all out.
  map.on('zoomend', look);
  const lookSoon = () => {
    if (!isDue) queueMicrotask(look);
    isDue = true;
  };
  return {
    note(marker: Leaflet.Marker) {
      markers.add(marker);
      lookSoon();
    },
    forget(marker: Leaflet.Marker) {
      markers.delete(marker);
      lookSoon();
    },
  };
}

/** The picture has a size of its own, and stands on its point. */
const standing = {
  justifyContent: 'center',
  alignItems: 'flex-end',
  width: '0',
  height: '0',
};

function addMarker(
  map: Leaflet.Map,
  covered: ReturnType<typeof watchCovered>,
  isStill: boolean,
  { picture, callout }: BrowserMarker,
  events: { onPress(): void; onCalloutPress(): void },
) {
  picture.style.cssText = 'width: max-content; flex-shrink: 0';
  callout.style.cssText = 'width: max-content; max-width: 260px';
  const icon = Leaflet.divIcon({ html: picture, className: '', iconSize: undefined });
  const marker = new FlatMarker([0, 0], { icon, keyboard: false, interactive: !isStill });
  const popup = Leaflet.popup({ closeButton: false, content: callout });
  let hasCallout = false;

  const press = () => {
    events.onPress();
    if (!hasCallout) return;
    popup.options.offset = [0, -picture.offsetHeight + 4];
    popup.setLatLng(marker.getLatLng()).openOn(map);
  };
  marker.on('click', press);
  marker.on('keypress', ({ originalEvent }) => {
    if (!isPressKey(originalEvent)) return;
    originalEvent.preventDefault();
    press();
    // The callout lies behind all markers in the keyboard's order.
    if (hasCallout) callout.focus({ preventScroll: true });
  });
  picture.onfocus = () => {
    if (picture.matches(':focus-visible')) map.panInside(marker.getLatLng(), { padding: [48, 48] });
  };
  callout.onclick = events.onCalloutPress;
  callout.onkeydown = (event) => {
    if (isPressKey(event)) {
      event.preventDefault();
      events.onCalloutPress();
    } else if (event.key === 'Escape') {
      popup.close();
      picture.focus({ preventScroll: true });
    }
  };
  for (const element of isStill ? [] : [picture, callout]) {
    element.role = 'button';
    element.tabIndex = 0;
    element.style.cursor = 'pointer';
  }

  return {
    show(look: MarkerLook) {
      hasCallout = look.hasCallout;
      picture.ariaLabel = look.label ?? null;
      // Leaflet adds the marker's distance from the top to its order.
      marker.setLatLng(toPoint(look.coordinate)).setZIndexOffset((look.zIndex ?? 0) * 10_000);
      marker.addTo(map);
      Object.assign(marker.getElement()?.style ?? {}, standing);
      covered.note(marker);
    },
    remove() {
      popup.close();
      marker.remove();
      covered.forget(marker);
    },
  };
}

/** Only while the browser allows it already: a map doesn't ask by itself. */
function followShopper(map: Leaflet.Map, onFound: (coordinate: Coordinate) => void): Remove {
  const look = { radius: 7, color: '#FFFFFF', weight: 3, fillColor: '#1A6BE0', fillOpacity: 1 };
  const dot = Leaflet.circleMarker([0, 0], { ...look, interactive: false });
  const ending = new AbortController();
  let watch: number | undefined;

  const stop = () => {
    if (watch !== undefined) navigator.geolocation.clearWatch(watch);
    watch = undefined;
    dot.remove();
  };
  const follow = ({ state }: PermissionStatus) => {
    stop();
    if (state !== 'granted' || ending.signal.aborted) return;
    watch = navigator.geolocation.watchPosition(({ coords: { latitude, longitude } }) => {
      dot.setLatLng([latitude, longitude]).addTo(map);
      onFound({ latitude, longitude });
    });
  };
  navigator.permissions
    ?.query({ name: 'geolocation' })
    .then((permission) => {
      follow(permission);
      permission.addEventListener('change', () => follow(permission), { signal: ending.signal });
    })
    .catch(captureException);

  return () => {
    ending.abort();
    stop();
  };
}

/** Tiles that failed for want of a line come once that is back. */
function addTiles(map: Leaflet.Map, address: string): Remove {
  const tiles = Leaflet.tileLayer(address, { maxZoom: 19 }).addTo(map);
  let hasGaps = false;
  tiles.on('tileerror', () => (hasGaps = true));
  return onConnectionChange(({ isConnected }) => {
    if (!isConnected || !hasGaps) return;
    hasGaps = false;
    // `redraw` asks for tiles between two zoom levels, which there aren't.
    tiles.remove().addTo(map);
  });
}

export function createMap(box: HTMLElement, start: Region | undefined, events: MapEvents, isStill: boolean) {
  const { MAP_TILES, MAP_CREDIT } = readBuildSettings();
  const map = Leaflet.map(box, {
    // A map that is removed while it zooms would throw.
    zoomAnimation: false,
    zoomSnap: 0,
    zoomControl: false,
    attributionControl: false,
    trackResize: false,
    keyboard: !isStill,
    worldCopyJump: true,
    minZoom: 2,
    maxZoom: 19,
  });
  const leaveTiles = addTiles(map, MAP_TILES);
  if (MAP_CREDIT) Leaflet.control.attribution({ prefix: MAP_CREDIT }).addTo(map);

  let isDragged = false;
  let lastInputAt = -Infinity;
  let settled: Region | undefined;
  /** A map without a size, as on a hidden tab, can't tell its zoom yet. */
  let waiting: Region | undefined;

  const hasSize = () => box.clientWidth > 0 && box.clientHeight > 0;

  function moveTo(region: Region, milliseconds: number) {
    isDragged = false;
    lastInputAt = -Infinity;
    waiting = hasSize() ? undefined : region;
    if (waiting) return;
    const animate = milliseconds > 0 && !window.matchMedia('(prefers-reduced-motion: reduce)').matches;
    if (animate) map.flyTo(toPoint(region), zoomFor(map, region), { duration: milliseconds / 1000 });
    else map.setView(toPoint(region), zoomFor(map, region), { animate });
  }

  const ending = new AbortController();
  const noteInput = (event: Event) => {
    const isPinch = event.type === 'touchmove' && (event as TouchEvent).touches.length > 1;
    if (isPinch) isDragged = true;
    else if (event.type !== 'keydown' || event.target === box) lastInputAt = performance.now();
  };
  for (const type of ['wheel', 'dblclick', 'keydown', 'touchmove']) {
    box.addEventListener(type, noteInput, { capture: true, passive: true, signal: ending.signal });
  }
  map.on('dragstart', () => {
    isDragged = true;
  });
  map.on('click', events.onPress);

  map.setView(toPoint(start ?? NORTH_AMERICA), 3);
  map.on('moveend', () => {
    const isGesture = isDragged || performance.now() - lastInputAt < GESTURE_LASTS;
    isDragged = false;
    if (waiting || !hasSize()) return;
    settled = regionOf(map);
    events.onSettled(settled, isGesture);
  });
  moveTo(start ?? NORTH_AMERICA, 0);

  const sizes = new window.ResizeObserver(() => {
    if (!hasSize()) return;
    map.invalidateSize();
    if (waiting) moveTo(waiting, 0);
  });
  sizes.observe(box);

  return {
    moveTo,
    /** Leaves the map alone when a screen only hands back what the map has just told it. */
    follow(region: Region) {
      const sides = ['latitude', 'longitude', 'latitudeDelta', 'longitudeDelta'] as const;
      if (sides.some((side) => region[side] !== settled?.[side])) moveTo(region, 0);
    },
    boundaries(): MapBoundaries {
      const bounds = map.getBounds();
      return {
        northEast: toCoordinate(bounds.getNorthEast().wrap()),
        southWest: toCoordinate(bounds.getSouthWest().wrap()),
      };
    },
    zoom: () => map.getZoom(),
    addMarker: addMarker.bind(null, map, watchCovered(map), isStill),
    addLine({ coordinates, color, width }: MapLineProps): Remove {
      const line = Leaflet.polyline(coordinates.map(toPoint), { color, weight: width, interactive: false });
      line.addTo(map);
      return () => line.remove();
    },
    followShopper: followShopper.bind(null, map),
    remove() {
      ending.abort();
      leaveTiles();
      sizes.disconnect();
      map.off('moveend');
      map.remove();
    },
  };
}
