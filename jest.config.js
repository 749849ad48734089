const expoPreset = require('jest-expo/jest-preset');

const shared = {
  setupFiles: [...(expoPreset.setupFiles ?? []), '<rootDir>/jest.setup.js'],
  setupFilesAfterEnv: ['<rootDir>/jest.afterEnv.js'],
  moduleNameMapper: {
    ...(expoPreset.moduleNameMapper ?? {}),
    '^@/(.*)$': '<rootDir>/src/$1',
    // The node build makes real HTTP calls, and lets tests see "set-cookie".
    '^axios$': 'axios/dist/node/axios.cjs',
  },
  transformIgnorePatterns: [
    'node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|react-navigation|@react-navigation/.*|react-native-svg|@sentry/react-native|immer|@reduxjs|react-redux|redux|redux-saga|@redux-saga|typed-redux-saga|hono|@hono)/?)',
  ],
};

module.exports = {
  projects: [
    {
      ...shared,
      displayName: 'iOS',
      preset: 'jest-expo',
      testMatch: ['<rootDir>/{src,server,scripts}/**/*.test.{ts,tsx}'],
    },
    // Android has branches and files of its own: every screen is opened there too.
    {
      ...shared,
      displayName: 'Android',
      preset: 'jest-expo/android',
      testMatch: ['<rootDir>/src/navigation/routes/every*.test.tsx'],
    },
  ],
  testTimeout: 60_000,
  testSequencer: '<rootDir>/scripts/testSequencer.js',
};
