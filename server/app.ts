import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { matchedRoutes } from 'hono/route';

import { apiPath } from './apiPath';
import { knowCaller } from './caller';
import { allowOtherOrigins } from './cors';
import { Refusal, type ServerEnv } from './http';
import { answerMeanly } from './mean';
import { defaultOptions, type ServerOptions } from './options';
import { createState } from './state';
import { serveWebApp } from './webApp';
import { routes } from './routes/routes';

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

export function createApp(given: Partial<ServerOptions> = {}) {
  const options = { ...defaultOptions, ...given };
  const state = createState(options);
  const app = new Hono<ServerEnv>();

  app.use(async (c, next) => {
    await next();
    // The pattern, not the address: addresses hold tokens and ids.
    const patterns = matchedRoutes(c).map((route) => route.path);
    const pattern = patterns.filter((path) => !/^\/?\*$/.test(path)).pop();
    options.log(`${c.req.method} ${pattern ?? c.req.path} ${c.res.status}`);
  });
  app.use(async (c, next) => {
    c.set('state', state);
    if (options.delayMs > 0) await pause(options.delayMs);
    await next();
  });
  app.use(allowOtherOrigins);
  app.use(compress());
  if (options.isMean) app.use(answerMeanly);
  app.use(async (c, next) => {
    const call = `${c.req.method} ${c.req.path}`;
    if (options.failing.some((start) => call.startsWith(start)))
      return c.json({ error: 'out_of_order' }, 500);
    await next();
  });
  app.use(knowCaller);

  for (const part of routes) app.route('/', part);

  const webApp = serveWebApp(options.buildFolder);
  // An unknown path of the API is an error, not a page of the app.
  app.get('*', (c) => (apiPath.test(c.req.path) ? c.notFound() : webApp(c)));

  app.notFound((c) => c.json({ error: 'not_found' }, 404));
  app.onError((error, c) => {
    if (error instanceof Refusal) return c.json(error.body as object, error.status);
    options.log(`failed: ${error.stack ?? error.message}`);
    return c.json({ error: 'internal_error' }, 500);
  });
  return app;
}
