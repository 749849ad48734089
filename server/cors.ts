import { createMiddleware } from 'hono/factory';

import type { ServerEnv } from './http';

/** This machine and its network: there an app in development is served from another port, or from another machine. */
const nearby =
  /^(localhost|\[::1\]|(127|10)(\.\d+){3}|192\.168(\.\d+){2}|172\.(1[6-9]|2\d|3[01])(\.\d+){2})$/;

function mayCall(origin: string, ownHost: string): boolean {
  const host = /^https?:\/\/(.+?)(:\d+)?$/.exec(origin)?.[1];
  return host !== undefined && (host === ownHost || nearby.test(host));
}

/** Lets an app that is served from another port call us with its cookies. */
export const allowOtherOrigins = createMiddleware<ServerEnv>(async (c, next) => {
  const origin = c.req.header('Origin');
  if (origin && mayCall(origin, new URL(c.req.url).hostname)) {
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
