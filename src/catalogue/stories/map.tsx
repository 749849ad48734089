/*
 * Draws a map with two markers and a line, and reports below it what happened last. Presses store
 * the name of their target, and a finished region change makes describe ask the map for its
 * camera. The ref serves both that query and the button, which moves the map to the store.
 */
import { useRef, useState } from 'react';
import { Button, StyleSheet, Text, View } from 'react-native';

import { captureException } from '@/platform/crashReporting';
import { type MapHandle, MapLine, MapMarker, MapView } from '@/platform/map';

import type { StoryGroup } from '../storyTypes';

const span = { latitudeDelta: 0.02, longitudeDelta: 0.02 };
/**
 * Centre of the opening view and midpoint of store and cafe: each lies 0.004 degrees of latitude
 * and 0.0045 of longitude away. A span of 0.02 reaches 0.01 each way, so both markers start in
 * view.
 */
const square = { latitude: 37.788, longitude: -122.4075 };
const store = { latitude: 37.792, longitude: -122.403 };
const cafe = { latitude: 37.784, longitude: -122.412 };

function StoresOnMap() {
  const map = useRef<MapHandle>(null);
  const [seen, setSeen] = useState('');
  const [pressed, setPressed] = useState('nothing');

  // Takes the zoom from the camera, since the region in the event is not used; a zoom of 14.26 is
  // shown as 14.3. If getCamera rejects, the caller's catch passes the error to captureException
  // and the previous text stays.
  const describe = async (isGesture: boolean) => {
    const camera = await map.current?.getCamera();
    setSeen(`Zoom ${camera?.zoom.toFixed(1)}, moved by ${isGesture ? 'hand' : 'the app'}`);
  };

  // The button asks for deltas of 0.005, a quarter of the opening 0.02, so it zooms in as well as
  // moving to the store.
  return (
    <View>
      <MapView
        ref={map}
        accessibilityLabel="Stores nearby"
        region={{ ...square, ...span }}
        showsUserLocation
        onRegionChangeComplete={(_region, { isGesture }) => describe(isGesture).catch(captureException)}
        onPress={() => setPressed('the map')}
        style={styles.map}
      >
        <MapMarker
          coordinate={store}
          title="Corner Store"
          description="12 Market Street"
          onPress={() => setPressed('the store')}
          onCalloutPress={() => setPressed('the address')}
        />
        <MapMarker coordinate={cafe} onPress={() => setPressed('the offer')}>
          <Text style={styles.offer}>5% back</Text>
        </MapMarker>
        <MapLine coordinates={[cafe, square, store]} color="#8333D4" width={3} />
      </MapView>
      <Text style={styles.line}>{seen}</Text>
      <Text style={styles.line}>Pressed {pressed}</Text>
      <Button
        title="Go to the store"
        color="#8333D4"
        onPress={() =>
          map.current?.animateToRegion({ ...store, latitudeDelta: 0.005, longitudeDelta: 0.005 })
        }
      />
    </View>
  );
}

export const mapStories: StoryGroup = {
  title: 'Map',
  stories: [{ name: 'Markers and a line', render: () => <StoresOnMap /> }],
};

const styles = StyleSheet.create({
  map: { height: 400 },
  line: { padding: 8 },
  offer: { padding: 8, borderRadius: 16, borderWidth: 1, overflow: 'hidden', backgroundColor: '#FFFFFF' },
});
