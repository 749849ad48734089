import type { ReactNode, Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type Coordinate = { latitude: number; longitude: number };

/** A centre, and how many degrees are seen from edge to edge. */
export type Region = Coordinate & { latitudeDelta: number; longitudeDelta: number };

export type MapBoundaries = { northEast: Coordinate; southWest: Coordinate };

export type MapStyleRule = { featureType?: string; elementType?: string; stylers: object[] };

/** The two questions reject when there is no map to ask. */
export type MapHandle = {
  /** May be called as soon as the view is mounted: a map that isn't ready yet opens there. */
  animateToRegion(region: Region, milliseconds?: number): void;
  getMapBoundaries(): Promise<MapBoundaries>;
  /** At zoom 0 the world is 256 points wide, and each step doubles that. */
  getCamera(): Promise<{ zoom: number }>;
};

export type MapViewProps = {
  ref?: Ref<MapHandle>;
  /** The map goes here whenever the values change. */
  region?: Region;
  /** Only Android's map takes a style; the others are pale as they come. */
  customMapStyle?: MapStyleRule[];
  showsUserLocation?: boolean;
  /** Only a picture: it takes no presses, and a page scrolls on under the finger. */
  isStill?: boolean;
  /** The map has come to rest. `isGesture`: the shopper moved it, not the app. */
  onRegionChangeComplete?: (region: Region, details: { isGesture: boolean }) => void;
  onUserLocationChange?: (event: { coordinate?: Coordinate }) => void;
  /** A press beside the markers. */
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

export type MapMarkerProps = {
  coordinate: Coordinate;
  /** With `description`, what a press shows above the marker unless there is a `callout`. */
  title?: string;
  description?: string;
  /** Names a marker that has no title. */
  accessibilityLabel?: string;
  zIndex?: number;
  /** False freezes the picture on Android until the children change: a map of many markers is much quicker. */
  tracksViewChanges?: boolean;
  onPress?: () => void;
  onCalloutPress?: () => void;
  /** Only drawn: presses on it go to `onCalloutPress`. */
  callout?: ReactNode;
  /** The marker's picture; a pin without one. Only drawn: presses on it go to `onPress`. */
  children?: ReactNode;
};

export type MapLineProps = { coordinates: Coordinate[]; color: string; width: number };
