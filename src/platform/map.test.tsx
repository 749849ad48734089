/*
 * Tests the phone map by rendering it, firing the native map's events and spying on its prototype.
 * The cases cover how zoom follows from edges and width, who is taken for the mover, and what
 * happens before the map is ready and after it is gone.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { Text } from 'react-native';
import NativeMap, { Marker } from 'react-native-maps';
import { type MapHandle, MapMarker, MapView } from './map';

const region = { latitude: 37.78, longitude: -122.4, latitudeDelta: 0.1, longitudeDelta: 0.1 };

function showMap() {
  const map = createRef<MapHandle>();
  const heard = { onRegionChangeComplete: jest.fn(), onPress: jest.fn() };
  render(<MapView ref={map} testID="map" {...heard} />);
  return { map: map.current as MapHandle, view: screen.getByTestId('map'), ...heard };
}

// The spies sit on a prototype that the tests share, so one left in place would change the next
// test's map.
afterEach(() => jest.restoreAllMocks());

describe('the map on an iPhone', () => {
  // In the first row the edges differ by 360, which wraps to 0 and counts as the whole world. In
  // the last, -157.5 - 157.5 + 360 leaves 45 degrees, and log2(360 × 512 / (256 × 45)) = log2(16)
  // = 4.
  it.each([
    { west: -180, east: 180, width: 256, zoom: 0 },
    { west: -90, east: -45, width: 512, zoom: 4 },
    { west: 157.5, east: -157.5, width: 512, zoom: 4 },
  ])('is at zoom $zoom from $west to $east on $width points', async ({ west, east, width, zoom }) => {
    jest.spyOn(NativeMap.prototype, 'getMapBoundaries').mockResolvedValue({
      northEast: { latitude: 10, longitude: east },
      southWest: { latitude: 0, longitude: west },
    });
    const { map, view } = showMap();
    fireEvent(view, 'layout', { nativeEvent: { layout: { width } } });
    expect(await map.getCamera()).toEqual({ zoom });
  });

  it('tells the shopper’s moves from the app’s', () => {
    const { map, view, onRegionChangeComplete } = showMap();
    const settle = () => fireEvent(view, 'regionChangeComplete', region, {});
    // One touch accounts for one settling, so the second counts as the app's; the later drag is
    // cancelled by `animateToRegion`.
    fireEvent(view, 'panDrag');
    settle();
    settle();
    fireEvent(view, 'panDrag');
    map.animateToRegion(region);
    settle();
    expect(onRegionChangeComplete.mock.calls.map(([, { isGesture }]) => isGesture)).toEqual([
      true,
      false,
      false,
    ]);
  });

  it('keeps a move until it is ready', () => {
    jest.spyOn(NativeMap.prototype, 'componentDidMount').mockImplementation(() => {});
    const move = jest.spyOn(NativeMap.prototype, 'animateToRegion');
    const { map, view } = showMap();
    map.animateToRegion(region);
    expect(move).not.toHaveBeenCalled();
    fireEvent(view, 'mapReady');
    // A kept move takes 1 millisecond, whatever duration was asked for.
    expect(move).toHaveBeenCalledWith(region, 1);
  });

  it('doesn’t take a marker’s press for its own', () => {
    const { view, onPress } = showMap();
    fireEvent(view, 'press', { nativeEvent: { action: 'marker-press' } });
    expect(onPress).not.toHaveBeenCalled();
    fireEvent(view, 'press', { nativeEvent: {} });
    expect(onPress).toHaveBeenCalledTimes(1);
  });

  it('rejects questions once it is gone', async () => {
    const { map } = showMap();
    screen.unmount();
    await expect(map.getMapBoundaries()).rejects.toThrow('gone');
  });
});

it('draws a frozen marker anew when its picture changes', () => {
  const redraw = jest.spyOn((Marker as unknown as { prototype: { redraw(): void } }).prototype, 'redraw');
  redraw.mockImplementation(() => {});
  const marker = (text: string) => (
    <MapView>
      <MapMarker coordinate={region} tracksViewChanges={false}>
        <Text>{text}</Text>
      </MapMarker>
    </MapView>
  );
  render(marker('12%'));
  // Mounting a frozen marker redraws it too, and that call mustn't count.
  redraw.mockClear();
  screen.rerender(marker('15%'));
  expect(redraw).toHaveBeenCalledTimes(1);
});
