/* global jest */
jest.mock('@react-native-async-storage/async-storage', () =>
  require('@react-native-async-storage/async-storage/jest/async-storage-mock'),
);
jest.mock('react-native-worklets', () => require('react-native-worklets/lib/module/mock'));
jest.mock('react-native-webview', () => {
  const { View } = require('react-native');
  return { __esModule: true, default: View, WebView: View };
});
// The package's own mock answers nothing, and ids must differ in tests too.
jest.mock('expo-crypto', () => {
  const crypto = require('node:crypto');
  return {
    CryptoDigestAlgorithm: { SHA256: 'sha256' },
    CryptoEncoding: { BASE64: 'base64', HEX: 'hex' },
    randomUUID: () => crypto.randomUUID(),
    getRandomValues: (array) => crypto.getRandomValues(array),
    digestStringAsync: async (algorithm, text, options) =>
      crypto
        .createHash(algorithm)
        .update(text)
        .digest(options?.encoding ?? 'hex'),
  };
});
// What a build would put in.
jest.mock('@/platform/buildSettings', () => ({
  readBuildSettings: () => ({ STAGE: 'LOCAL', LOCAL_BACK_END: 'http://localhost:10000', SKIP_LOTTIE: 'yes' }),
}));
require('react-native-gesture-handler/jestSetup');
// Icons that wait for their font would be drawn after the test has looked.
jest.mock('expo-font', () => ({ ...jest.requireActual('expo-font'), isLoaded: () => true }));
