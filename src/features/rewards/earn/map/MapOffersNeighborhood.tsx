/*
 * Shows a small still map of the first offers in the store, centred on the given position, with a
 * transparent button laid over it. The offers come from the store and the centre from the props,
 * so this component requests nothing itself. A press anywhere on the picture lands on the button
 * and goes to the map screen.
 */
import type { Ref } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { MapView } from '@/platform/map';
import type { Position } from '@/platform/location';
import type { MapHandle } from '@/platform/map/types';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { deltaMap } from '../model/earnConstants';
import { toMapOffers } from './mapHelpers';
import { OffersMarkers } from './OffersMarkers';
import { useMapOffersNeighborhood } from './useMapOffersNeighborhood';

const MAP_HEIGHT = 108;

type Props = {
  mapRef?: Ref<MapHandle>;
  /** Where the shopper is. */
  region: Position;
};

/** A picture of the offers around the shopper; a press opens the map. */
export function MapOffersNeighborhood({ mapRef, region: { latitude, longitude } }: Props) {
  const { navigateToMapScreen } = useMapOffersNeighborhood();
  const mapOffers = useAppSelector((state) => state.earnSlice.mapOffers);
  // Each side spans a quarter of `deltaMap`: a value of 0.2 would give 0.05 degrees. The map and
  // the markers get the same region, so that both work with the same extent.
  const region = { latitude, longitude, latitudeDelta: deltaMap / 4, longitudeDelta: deltaMap / 4 };
  return (
    <View>
      <MapView
        ref={mapRef}
        isStill
        region={region}
        accessibilityLabel={i18n.t('offersMap.label')}
        style={styles.map}
      >
        <OffersMarkers offers={toMapOffers(mapOffers.slice(0, MOST_MARKERS))} region={region} />
      </MapView>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={i18n.t('offersMap.open')}
        onPress={() => navigateToMapScreen()}
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
}

/** The nearest, which are more than the picture has room for. */
const MOST_MARKERS = 20;

const styles = StyleSheet.create({ map: { height: MAP_HEIGHT, borderRadius: 10 } });
