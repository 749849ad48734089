const { defineConfig } = require('eslint/config');
const expo = require('eslint-config-expo/flat');
const globals = require('globals');
const foreignState = require('./scripts/foreignState');

/** Facilities of the phone and partners come through src/platform only, so that they can be replaced in one place. */
const platformOnly = {
  paths: [
    {
      name: 'react-native',
      importNames: [
        'AccessibilityInfo',
        'Alert',
        'AppState',
        'InteractionManager',
        'Keyboard',
        'Linking',
        'NativeModules',
        'PermissionsAndroid',
        'Share',
        'Vibration',
      ],
      message: 'Use the module of src/platform.',
    },
    ...[
      '@preeternal/react-native-cookie-manager',
      '@react-native-async-storage/async-storage',
      '@react-native-ml-kit/text-recognition',
      '@sentry/react-native',
      'bwip-js',
      'bwip-js/generic',
      'htmlparser2',
      'leaflet',
      'lottie-react-native',
      'lottie-web',
      'react-native-maps',
      'react-native-view-shot',
      'react-native-webview',
    ].map((name) => ({ name, message: 'Use the module of src/platform.' })),
  ],
  patterns: [
    {
      regex:
        '^expo-(application|auth-session|battery|camera|cellular|clipboard|constants|crypto|device|file-system|haptics|image|linking|local-authentication|localization|location|network|notifications|secure-store|sensors|splash-screen|task-manager|tracking-transparency|updates|video|web-browser)',
      message: 'Use the module of src/platform.',
    },
  ],
};

/** What the core has a safe form of; docs/architecture.md has the reasons. */
const safeFormsOnly = {
  paths: [
    { name: '@tanstack/react-query', importNames: ['useMutation'], message: 'Use useChange of core/store.' },
    { name: '@reduxjs/toolkit', importNames: ['createAction'], message: 'Use defineAction of core/utils.' },
    { name: '@/platform/storage', message: 'Use storedText of core/storage.' },
    { name: 'redux-saga/effects', message: 'Use typed-redux-saga.' },
    {
      name: 'typed-redux-saga',
      importNames: ['debounce', 'spawn', 'takeEvery', 'takeLatest', 'takeLeading', 'throttle'],
      message: 'Use core/store/watchRequest, whose watchers stop at sign-out.',
    },
  ],
};

const reportedCatches = {
  selector:
    'TryStatement:has(YieldExpression) > CatchClause:not(:has(CallExpression[callee.name=/^(reportUnexpected|captureException)$/]))',
  message: 'Begin with reportUnexpected(error): what is no HTTP answer is a fault of ours.',
};

const readAnswers = {
  selector: 'CallExpression[callee.name=/^(get|post|put|patch|del|makeRequest)$/][typeArguments]',
  message: 'What the service sends is read, not believed: answerOf of core/http.',
};

/** A flag is asked by a question that says what it means. Only funnels tell analytics the ticket itself. */
const askFlagsByName = [
  'MemberExpression[property.name=/^remoteConfig(sV2(FetchingStatus|Owners)?)?$/]',
  'ObjectPattern > Property[key.name=/^remoteConfig(sV2(FetchingStatus|Owners)?)?$/]',
  'Identifier[name=/^[a-z_]+_\\d{3,}(_|$)/]',
  ':not(CallExpression[callee.property.name="addToGroup"] > ArrayExpression) > Literal[value=/^[a-z_]+_\\d{3,}(_|$)/]',
].map((selector) => ({ selector, message: 'Ask by name: core/flags/questions.ts, or fetching.ts.' }));

/** Globals of a browser that phones have as well. */
const ON_PHONES = new Set([
  ...['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'queueMicrotask', 'structuredClone'],
  ...['requestAnimationFrame', 'cancelAnimationFrame', 'requestIdleCallback', 'cancelIdleCallback'],
  ...['fetch', 'Headers', 'Request', 'Response', 'FormData', 'URL', 'URLSearchParams', 'XMLHttpRequest'],
  ...['AbortController', 'AbortSignal', 'Blob', 'File', 'FileReader', 'WebSocket', 'DOMException'],
  ...['console', 'performance', 'atob', 'btoa', 'TextDecoder', 'TextEncoder'],
  // Nobody writes these by mistake. Who does asks first whether they are there.
  ...['document', 'navigator', 'window'],
]);
/** The compiler knows them all, so a forgotten variable that is called like one would only show on a phone. */
const browserOnly = Object.keys(globals.browser)
  .filter((name) => !ON_PHONES.has(name))
  .map((name) => ({ name, message: `It is the browser's own. If you mean that one: window.${name}.` }));

/** A wait tries again and again, and each failed try would print the elements with all that is below them. */
const cheapWaits = {
  selector:
    'CallExpression[callee.name="waitFor"] CallExpression[callee.property.name=/^(toBeNull|toEqual|toHaveLength)$/] > .callee > CallExpression[callee.name="expect"] > CallExpression[callee.object.name="screen"]',
  message: 'It prints the whole tree at each try: expect(….length).toBe(…), or not.toBeOnTheScreen().',
};

module.exports = defineConfig([
  expo,
  { ignores: ['dist/', 'dist-*/', 'android/', 'ios/', 'node_modules/'] },
  {
    files: ['**/*.{ts,tsx}'],
    rules: {
      'no-console': 'error',
      'no-restricted-imports': ['error', platformOnly],
      '@typescript-eslint/no-explicit-any': 'error',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', ignoreRestSiblings: true }],
      eqeqeq: ['error', 'smart'],
      'import/no-named-as-default-member': 'off',
    },
  },
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: [
      '**/*.test.{ts,tsx}',
      'src/platform/**',
      'src/core/storage/**',
      'src/core/http/cookie.ts',
      'src/core/store/{useChange,watchRequest}.ts',
    ],
    rules: {
      '@typescript-eslint/no-restricted-imports': ['error', safeFormsOnly],
      'no-restricted-syntax': ['error', reportedCatches, readAnswers, ...askFlagsByName],
    },
  },
  // Where the flags are kept and asked.
  {
    files: ['src/{core/flags,features/stores/storeDirectory/model,testing}/**/*.{ts,tsx}'],
    ignores: ['**/*.test.{ts,tsx}'],
    rules: { 'no-restricted-syntax': ['error', reportedCatches, readAnswers] },
  },
  {
    files: ['src/{catalogue,features,navigation}/**/*.{ts,tsx}'],
    ignores: ['**/*.test.{ts,tsx}'],
    plugins: { local: { rules: { 'foreign-state': foreignState } } },
    rules: { 'local/foreign-state': 'error' },
  },
  { files: ['**/*.test.{ts,tsx}'], rules: { 'no-restricted-syntax': ['error', cheapWaits] } },
  // Tests, the browser and the types have it all, so nothing else would notice.
  {
    files: ['src/**/*.{ts,tsx}'],
    ignores: ['**/*.web.{ts,tsx}', '**/*.page.ts'],
    rules: {
      'no-restricted-globals': ['error', ...browserOnly],
      'no-restricted-properties': [
        'error',
        { property: 'formatToParts', message: 'The engine on iOS lacks it: read what `format` writes.' },
        { property: 'toSorted', message: 'The engine on phones lacks it: sort a copy.' },
        ...['DisplayNames', 'ListFormat', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'].map(
          (property) => ({
            object: 'Intl',
            property,
            message: 'The engine on phones lacks it: write it as a text, in each language.',
          }),
        ),
      ],
    },
  },
  // Passes its caller's dependencies on, which the rule can't follow.
  { files: ['src/core/store/hooks.ts'], rules: { 'react-hooks/exhaustive-deps': 'off' } },
  // Presses in a story are lines in the developer console.
  { files: ['src/catalogue/log.ts'], rules: { 'no-console': 'off' } },
  // What is needed late is loaded late, and a build holds only its own entry.
  {
    files: ['index.ts', 'src/core/i18n/otherLanguages.ts', 'src/platform/**'],
    rules: { '@typescript-eslint/no-require-imports': 'off' },
  },
  {
    files: ['src/platform/**', 'server/**', 'scripts/**', 'e2e/**'],
    rules: { 'no-restricted-imports': 'off', 'no-console': 'off' },
  },
]);
