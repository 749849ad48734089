/* global jest */
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
jest.mock('react-native-webview', () => {
  // Required inside the factory, since Jest moves jest.mock calls above the file's other code.
  // That holds for the factories below too.
  const { View } = require('react-native');
  // Serves the default and the named import alike. The view keeps its properties, so a test can
  // call the handlers given to it.
  return { __esModule: true, default: View, WebView: View };
});
// Plain views that keep their properties, so that tests can fire a marker's press or the map's coming to rest.
jest.mock('react-native-maps', () => {
  const { Component, createElement } = require('react');
  const { View } = require('react-native');
  class MapView extends Component {
    componentDidMount() {
      // No native map will ever report that it is ready, so mounting does. Code that waits for it
      // would otherwise stand still.
      this.props.onMapReady?.();
    }
    animateToRegion() {}
    async getCamera() {
      return { zoom: 12 };
    }
    /**
     * A fixed area of 0.15 by 0.15 degrees: 37.85 - 37.7, and -122.35 - -122.5. It doesn't follow
     * the region that a test asks for.
     */
    async getMapBoundaries() {
      return {
        northEast: { latitude: 37.85, longitude: -122.35 },
        southWest: { latitude: 37.7, longitude: -122.5 },
      };
    }
    render() {
      return createElement(View, this.props);
    }
  }
  // A class, so that a ref to it has a redraw to call.
  class Marker extends Component {
    redraw() {}
    render() {
      return createElement(View, this.props);
    }
  }
  return { __esModule: true, default: MapView, Marker, Callout: View, Polyline: View };
});
jest.mock('expo-video', () => {
  const { useState } = require('react');
  const { View } = require('react-native');
  const loadedPlayer = () => ({
    status: 'readyToPlay',
    play() {},
    pause() {},
    addListener: () => ({ remove() {} }),
  });
  // useState calls loadedPlayer at the first render only, so a component keeps the same player
  // through later renders, as effects that depend on it need.
  return { VideoView: View, useVideoPlayer: () => useState(loadedPlayer)[0] };
});
jest.mock('react-native-view-shot', () => ({ captureRef: async () => 'file:///captured.jpg' }));
jest.mock('@preeternal/react-native-cookie-manager', () => ({
  __esModule: true,
  default: { clearAllStores: jest.fn(async () => true) },
}));
jest.mock('expo-network', () => ({
  ...jest.requireActual('expo-network'),
  // Always online, whatever the network of the machine that runs the tests. The listener never
  // reports a change.
  getNetworkStateAsync: async () => ({ type: 'WIFI', isConnected: true }),
  addNetworkStateListener: () => ({ remove() {} }),
}));
// The package's own mock answers nothing, and ids must differ in tests too.
jest.mock('expo-crypto', () => {
  const crypto = require('node:crypto');
  return {
    CryptoDigestAlgorithm: { SHA256: 'sha256' },
    CryptoEncoding: { BASE64: 'base64', HEX: 'hex' },
    randomUUID: () => crypto.randomUUID(),
    getRandomValues: (array) => crypto.getRandomValues(array),
    // Gives real digests. The encodings above carry Node's own names, so they pass straight
    // through, and without one the result is hex.
    digestStringAsync: async (algorithm, text, options) =>
      crypto
        .createHash(algorithm)
        .update(text)
        .digest(options?.encoding ?? 'hex'),
  };
});
// What a build would put in.
jest.mock('@/platform/buildSettings', () => ({
  readBuildSettings: () => ({
    STAGE: 'LOCAL',
    LOCAL_BACK_END: 'http://localhost:10000',
    PREMIUM_SUPPORT_PHONE: '+1 (888) 555-0142',
    SKIP_LOTTIE: 'yes',
  }),
}));
require('react-native-gesture-handler/jestSetup');
// Icons that wait for their font would be drawn after the test has looked.
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));
