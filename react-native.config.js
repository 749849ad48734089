/** Native parts of packages that a build leaves out. */
module.exports = {
  dependencies: {
    // It would send reports of its own, which nobody has cleaned.
    '@sentry/react-native': { platforms: { ios: null, android: null } },
    // The recogniser has no code for the simulators of iOS 26 and later, whose camera shows nothing to read.
    ...(process.env.SIMULATOR && {
      '@react-native-ml-kit/text-recognition': { platforms: { ios: null } },
    }),
  },
};
