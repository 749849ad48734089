const { cpSync } = require('node:fs');
const http = require('node:http');
const path = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const { builtInSettings } = require('./scripts/builtInSettings');
const { apiPath } = require('./server/apiPath');

const config = getDefaultConfig(__dirname);

// A module that was built with other settings must not come out of the cache.
config.cacheVersion = JSON.stringify(builtInSettings.map((name) => process.env[name] ?? ''));

// Its 'export … from' asks for the CommonJS edition of a package that 'import' has brought already.
const ONE_EDITION = /^(axios|immer)$/;
const resolve = (context, name, platform) =>
  context.resolveRequest(
    ONE_EDITION.test(name) ? { ...context, isESMImport: true } : context,
    name,
    platform,
  );
config.resolver.resolveRequest = resolve;

// The developers' own screens are no part of a production build: there they are empty modules.
const DEVELOPERS_ONLY = [path.join(__dirname, 'src/catalogue/')];
if (process.env.STAGE === 'PRODUCTION') {
  config.resolver.resolveRequest = (context, name, platform) => {
    const found = resolve(context, name, platform);
    return DEVELOPERS_ONLY.some((folder) => found.filePath?.startsWith(folder)) ? { type: 'empty' } : found;
  };
}

// A module runs when it is first used, not when the app starts.
config.transformer.getTransformOptions = async () => ({
  transform: { experimentalImportSupport: true, inlineRequires: true },
});

// Imported styles hold up the first paint of every start, so the map links to its own as a plain file.
cpSync(require.resolve('leaflet/dist/leaflet.css'), `${__dirname}/public/leaflet.css`);

const BACK_END = { host: 'localhost', port: process.env.PORT ?? 10000 };
/** In the browser the app calls the page's own origin; while developing, that is the bundler. */
function passOn(request, response) {
  const onward = http.request(
    { ...BACK_END, path: request.url, method: request.method, headers: request.headers },
    (answer) => {
      response.writeHead(answer.statusCode, answer.headers);
      answer.pipe(response);
    },
  );
  onward.on('error', () => {
    response.writeHead(502);
    response.end();
  });
  request.pipe(onward);
}

config.server.enhanceMiddleware = (bundler) => (request, response, next) =>
  apiPath.test(request.url) ? passOn(request, response) : bundler(request, response, next);

module.exports = config;
