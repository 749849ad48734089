/*
 * Tests the live preview with a fake camera and a set of file names in place of the cache. Taking
 * a picture adds a name and deleting the file removes it, so the set shows what was left behind.
 * Timers are faked, so seconds pass at once.
 */
import { createRef } from 'react';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { type CameraHandle, CameraPreview } from './camera';
import { scanText } from './camera/textRecognition';

/**
 * Jest lets its hoisted mock factories use an outer variable if the name begins with "mock".
 */
const mockCache = new Set<string>();

// Makes the preview choose the live camera.
jest.mock('expo-device', () => ({ isDevice: true }));
jest.mock('./camera/textRecognition');
jest.mock('./crashReporting');
jest.mock('expo-file-system', () => ({
  File: function (uri: string) {
    return { delete: () => mockCache.delete(uri) };
  },
}));
jest.mock('expo-camera', () => {
  const { Component } = jest.requireActual<typeof import('react')>('react');
  const { View } = jest.requireActual<typeof import('react-native')>('react-native');
  // A class, so that the preview's ref receives an instance with takePictureAsync.
  class CameraView extends Component {
    async takePictureAsync() {
      const uri = `file:///cache/${mockCache.size}.jpg`;
      mockCache.add(uri);
      return { uri };
    }
    render() {
      return <View testID="preview" {...this.props} />;
    }
  }
  return { CameraView };
});

/**
 * The async form also lets promises settle between timers.
 */
const pass = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

function startScanning() {
  const camera = createRef<CameraHandle>();
  render(<CameraPreview ref={camera} torch={false} noCamera={null} onTextScanned={() => {}} />);
  fireEvent(screen.getByTestId('preview'), 'cameraReady');
  return camera;
}

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test.each([
  ['was read', async () => ({ blocks: [] })],
  ['can’t be read', () => Promise.reject(new Error('No recogniser'))],
  ['is still being read when the scanner closes', async () => (screen.unmount(), {})],
])('no picture of a card that %s stays in the cache', async (_how, read) => {
  const seen: boolean[] = [];
  jest.mocked(scanText).mockImplementation((uri) => {
    // Shows that the file still existed when it was read.
    seen.push(mockCache.has(uri));
    return read();
  });
  startScanning();
  // Long enough for the first scan at 1000 ms, too short for a second.
  await pass(1500);
  expect(seen).toEqual([true]);
  expect([...mockCache]).toEqual([]);
});

test('a press focuses once, and then the camera goes on focusing by itself', async () => {
  jest.mocked(scanText).mockResolvedValue({});
  const camera = startScanning();
  const mode = () => screen.getByTestId('preview').props.autofocus;
  expect(mode()).toBe('off');
  act(() => camera.current?.focus({ x: 0, y: 0 }));
  expect(mode()).toBe('on');
  await pass(1500);
  expect(mode()).toBe('off');
});
