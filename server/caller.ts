import { deleteCookie, getCookie } from 'hono/cookie';
import { createMiddleware } from 'hono/factory';

import { Refusal, type Caller, type ServerEnv } from './http';
import { endOldAmounts } from './lender/loans';
import { findSession } from './sessions';

/** These begin or end a session, or are sent whatever became of it: an old token must not stop them. */
const openPaths = [
  /^\/v5\/shopper\/auth\/(simple\/)?phone$/,
  /^\/v5\/shopper\/auth\/(status|authenticate-guest|oauth|link-token|oscilar)$/,
  /^\/v4\/users\/(login|logout|signup|client-token)$/,
  /^\/v3\/users\/pin-reset\//,
  /^\/v2\/shopper\/report-locked-account$/,
  /^\/v1\/decline\//,
  /^\/v1\/customer\/customer-dashboard\/notifications\/push\/token$/,
  /^\/event-service\//,
  /^\/ad-feed\//,
  /^\/partners\//,
  /^\/pages\//,
  /^\/customer(\/|$)/,
  /^\/contact-us\//,
];

/**
 * Finds out who calls: the app by its bearer token, a page by its cookie. The app always says who it is, if only
 * with an empty header: a cookie that the browser still keeps must not sign a signed-out app in again.
 */
export const knowCaller = createMiddleware<ServerEnv>(async (c, next) => {
  const state = c.get('state');
  const authorization = c.req.header('Authorization');
  const isApp = authorization !== undefined || c.req.header('X-VorplaInc-Auth-Resource') !== undefined;
  const bearer = /^Bearer\s+(\S+)$/i.exec(authorization ?? '')?.[1];
  const token = isApp ? bearer : getCookie(c, 'access_token');
  const session = token ? findSession(state, token, 'access') : null;
  const caller: Caller = {
    session,
    shopper: (session?.shopperId && state.shoppers.get(session.shopperId)) || null,
    hasDeadToken: Boolean(token) && !session,
  };
  c.set('caller', caller);
  if (caller.shopper) endOldAmounts(caller.shopper);
  // A browser keeps sending its cookie long after the session; alone it doesn't turn a guest away.
  if (bearer && !session && !openPaths.some((path) => path.test(c.req.path))) throw new Refusal(401, {});
  await next();
  // No script can remove the cookie that a page was given: it goes when the app says that nobody is signed in.
  const isLeftOver = isApp && !bearer && getCookie(c, 'access_token') && !c.res.headers.has('Set-Cookie');
  if (isLeftOver) deleteCookie(c, 'access_token', { path: '/' });
});
