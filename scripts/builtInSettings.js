const { readFileSync } = require('node:fs');

const config = readFileSync(require.resolve('../app.config.ts'), 'utf8');

/** What a build for the browser is made with. Only phones are told where the local back end is. */
exports.builtInSettings = [
  'EXPO_PUBLIC_ENTRY',
  ...new Set(Array.from(config.matchAll(/process\.env\.(\w+)/g), ([, name]) => name)),
].filter((name) => name !== 'PORT' && name !== 'LOCAL_BACK_END');
