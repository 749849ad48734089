// For tests that mount the whole app as a phone runs it. Import this before anything else: what a phone has is played.

jest.mock('@/platform/biometrics');
jest.mock('@/platform/network');
jest.mock('@/platform/secureStorage');
jest.mock('@/platform/notifications', () => jest.requireActual('@/platform/notifications.web'));
jest.mock('@/platform/tracking', () => jest.requireActual('@/platform/tracking.web'));
jest.mock('@/platform/permissions');
jest.mock('@/platform/linking', () => ({ getInitialURL: async () => null, onURL: () => () => {} }));
jest.mock(
  'react-native-safe-area-context',
  () => jest.requireActual('react-native-safe-area-context/jest/mock').default,
);

export {};
