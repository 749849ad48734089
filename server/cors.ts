import { createMiddleware } from 'hono/factory';

import type { ServerEnv } from './http';

/** Lets an app that is served from another port call us with its cookies. */
export const allowOtherOrigins = createMiddleware<ServerEnv>(async (c, next) => {
  const origin = c.req.header('Origin');
  if (origin) {
    c.header('Access-Control-Allow-Origin', origin);
    c.header('Access-Control-Allow-Credentials', 'true');
    c.header('Access-Control-Expose-Headers', 'X-Set-Cookie');
    c.header('Vary', 'Origin');
  }
  if (c.req.method !== 'OPTIONS') return next();
  c.header('Access-Control-Allow-Methods', 'GET, POST, PUT, PATCH, DELETE');
  c.header('Access-Control-Allow-Headers', c.req.header('Access-Control-Request-Headers') ?? '');
  c.header('Access-Control-Max-Age', '600');
  return c.body(null, 204);
});
