/*
 * Handles the course of a session: where a sign-in stands, guest tokens, login by phone and PIN, a
 * new PIN, logout, and handing a session over to a web page. Sessions, shoppers, reset tokens and
 * hand-off codes are found through the state that each call carries. The hand-over takes two
 * requests in order: authorization-code stores a code with the session and a challenge, then
 * client-token uses up the code, checks the verifier and redirects with a cookie.
 */
import { createHash } from 'crypto';

import { Hono } from 'hono';

import { plainPage } from '../pages/html';
import { languageOf, pageText } from '../pages/texts';
import {
  done,
  fieldError,
  localeOf,
  originOf,
  readBody,
  Refusal,
  send,
  sendWithTokens,
  textOf,
  type Call,
  type ServerEnv,
} from '../http';
import { newToken } from '../ids';
import {
  endOtherSessions,
  endSession,
  findSession,
  issueGuestToken,
  issueTokens,
  type Session,
} from '../sessions';
import { accountStatus, checkPin, readNewPin, signedIn } from '../signIn';
import { findShopper } from '../state';
import { MINUTE } from '../time';

export const sessionRoutes = new Hono<ServerEnv>();

/** Steps that the app can take up again after a restart. */
const resumable: Record<string, string> = {
  otp: 'otp',
  simple_otp: 'otp',
  web_simple_otp: 'otp',
  billing_address_form: 'billing_address',
  residency_address_form: 'billing_address',
};

/** The caller's session; a good refresh token brings back one whose access token has run out. */
function currentOrRenewable(c: Call): Session | null {
  // The refresh token is looked up only when the caller has no session already.
  const refresh = c.req.header('X-VorplaInc-Refresh-Token');
  return c.get('caller').session ?? (refresh ? findSession(c.get('state'), refresh, 'refresh') : null);
}

sessionRoutes.post('/v5/shopper/auth/status', (c) => {
  const session = currentOrRenewable(c);
  if (!session) throw new Refusal(401, {});
  // A sign-in under way isn't a signed-in shopper yet, so it gets a 401 as well. The step
  // "simple_otp" adds `go_to: 'otp'`; a step that can't be taken up again leaves the answer empty.
  if (session.kind === 'signing-in') {
    const go_to = resumable[session.signIn?.step ?? ''];
    throw new Refusal(401, go_to ? { go_to } : {});
  }
  // A session without a shopper, or with one that is no longer in the state, is answered as a
  // guest below.
  const shopper = session.shopperId ? c.get('state').shoppers.get(session.shopperId) : undefined;
  if (!shopper)
    return send(c, {
      go_to: 'continue',
      authorization_level: 'shopper:authz:guest',
      need_ssn: false,
      has_pin: false,
      has_kyc: false,
      require_logout: false,
    });
  // Tokens of a simple account end once the account was completed elsewhere.
  const isOutgrown = session.level === 'simple' && shopper.level === 'full';
  // The order of the spreads matters, as a later key replaces an earlier one: the level for an
  // outgrown session has to come after accountStatus. Spreading `false` adds nothing.
  return sendWithTokens(c, session, {
    go_to: 'continue',
    ...accountStatus(shopper),
    ...(isOutgrown && { authorization_level: 'shopper:authz:simple_signup' }),
    require_logout: isOutgrown,
  });
});

sessionRoutes.post('/v5/shopper/auth/authenticate-guest', (c) => send(c, issueGuestToken(c.get('state'))));

sessionRoutes.post('/v4/users/logout', async (c) => {
  const { logout_all_other } = await readBody(c);
  const session = currentOrRenewable(c);
  // Only an exact `true` ends the other sessions, and the current one then stays. Without any
  // session the answer is still a success, so logging out twice does no harm.
  if (session?.shopperId && logout_all_other === true)
    endOtherSessions(c.get('state'), session.shopperId, session);
  else if (session) endSession(c.get('state'), session);
  return done(c);
});

sessionRoutes.post('/v4/users/login', async (c) => {
  const { phone, pin } = await readBody(c);
  // Prepared in advance because an unknown phone, an account without a PIN and a wrong PIN all get
  // this same answer, which doesn't tell them apart.
  const refusal = new Refusal(400, { code: 'phone_or_pin_incorrect', description: '1' });
  const shopper = findShopper(c.get('state'), (one) => one.phone === textOf(phone) && one.pin !== null);
  if (!shopper) throw refusal;
  try {
    checkPin(c, shopper, textOf(pin));
  } catch (error) {
    // Only a 400 from checkPin is replaced by the common refusal; anything else is passed on
    // unchanged.
    throw error instanceof Refusal && error.status === 400 ? refusal : error;
  }
  return signedIn(c, shopper);
});

/** The link for a new PIN carries a token that serves once. */
sessionRoutes.post('/v3/users/pin-reset/new-pin', async (c) => {
  const token = /^Bearer\s+(\S+)$/i.exec(c.req.header('Authorization') ?? '')?.[1] ?? '';
  const shopperId = c.get('state').pinResetTokens.get(token);
  const shopper = shopperId ? c.get('state').shoppers.get(shopperId) : undefined;
  if (!shopper) throw new Refusal(400, { error: 'reset_link_is_not_valid' });
  const { new_pin } = await readBody(c);
  shopper.pin = readNewPin(c, textOf(new_pin), undefined, 'new_pin');
  // Deleted only once the new PIN is set. If readNewPin throws, the token remains and the same
  // link can be tried again.
  c.get('state').pinResetTokens.delete(token);
  return c.body(null, 201);
});

sessionRoutes.post('/v2/shopper/report-locked-account', async (c) => {
  const body = await readBody(c);
  // The first empty field in this order is the one reported.
  for (const field of ['first_name', 'last_name', 'phone', 'email', 'issue_description'])
    if (!textOf(body[field])) throw fieldError(c, field, 'required');
  return done(c);
});

sessionRoutes.post('/v1/decline/:event', async (c) => {
  const event = c.req.param('event');
  if (event !== 'login' && event !== 'signup') throw new Refusal(404, { error: 'not_found' });
  await readBody(c);
  return done(c);
});

sessionRoutes.post('/v4/users/authorization-code', async (c) => {
  const { session, hasDeadToken } = c.get('caller');
  // Tested before the session, so a dead token gets the 401 and not the 403 for callers who
  // haven't signed in.
  if (hasDeadToken) throw new Refusal(401, {});
  if (!session?.shopperId) throw new Refusal(403, { error: 'sign_in_required' });
  const challenge = textOf((await readBody(c)).code_challenge);
  // A SHA-256 hash has 32 bytes, which make 43 base64url characters without padding. That is the
  // form client-token works out from the verifier.
  if (!/^[\w-]{43}$/.test(challenge)) throw new Refusal(400, { code_challenge: ['invalid'] });
  const authorization_code = newToken();
  c.get('state').handOffCodes.set(authorization_code, {
    challenge,
    session,
    expiresAt: Date.now() + 5 * MINUTE,
  });
  return send(c, { authorization_code });
});

/** The address to go on to comes unescaped, with a query of its own: it is read from the query's text. */
function readRedirect(queryText: string): string {
  // Everything after "redirect_uri=" belongs to the address, so any parameter placed behind it
  // becomes part of it. Only the marker is cut out: "/x?b=1&isWebView=true&c=2" gives
  // "/x?b=1&c=2".
  const from = queryText.indexOf('redirect_uri=');
  if (from < 0) return '';
  const marker = '&isWebView=true';
  const text = queryText.slice(from + 'redirect_uri='.length);
  const end = text.indexOf(marker);
  return end < 0 ? text : text.slice(0, end) + text.slice(end + marker.length);
}

/** Only pages of this server are opened signed in. */
function ownPage(c: Call, address: string): string | null {
  const origin = originOf(c);
  for (const text of [address, decodeIfEscaped(address)]) {
    if (!URL.canParse(text, origin)) continue;
    const url = new URL(text, origin);
    // A relative address takes on this server's origin and passes. The protocol needs a check of
    // its own because a blob: address reports the origin of the address inside it.
    if (url.origin === origin && /^https?:$/.test(url.protocol)) return url.href;
  }
  return null;
}

function decodeIfEscaped(text: string): string {
  return /^https?%3A/i.test(text) && !/%(?![0-9a-f]{2})/i.test(text) ? decodeURIComponent(text) : text;
}

sessionRoutes.get('/v4/users/client-token', (c) => {
  const state = c.get('state');
  const code = c.req.query('authorization_code') ?? '';
  const known = state.handOffCodes.get(code);
  // Deleted before any check, so a code serves for one attempt, even one that fails because of a
  // wrong verifier or a late call.
  state.handOffCodes.delete(code);
  // Repeats the hashing that produced the challenge. Only a caller who knows the verifier gets an
  // equal value; the code alone isn't enough.
  const challenge = createHash('sha256')
    .update(c.req.query('code_verifier') ?? '')
    .digest('base64url');
  const target = ownPage(c, readRedirect(new URL(c.req.url).search));
  // All failures end on the same page, which doesn't say which check failed, and no tokens are
  // issued before this point.
  if (!known || known.expiresAt < Date.now() || known.challenge !== challenge || !target) {
    const locale = localeOf(c);
    return plainPage(
      c,
      pageText('linkEnded', locale),
      pageText('linkEndedText', locale),
      400,
      languageOf(locale),
    );
  }
  // A browser reads one cookie a header.
  const tokens = issueTokens(state, known.session);
  // HttpOnly keeps scripts in the page from reading the token. `Path=/` sends it along to every
  // page of this server, the target of the redirect included.
  c.header('Set-Cookie', `access_token=${tokens.access_token}; Path=/; HttpOnly; SameSite=Lax`);
  return c.redirect(target, 302);
});
