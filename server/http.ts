import type { Context } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

import { cookieLine, issueTokens, type Session } from './sessions';
import type { ServerState, Shopper } from './state';
import { textIn, type TextKey } from './texts';
import { jsonIn } from './translations';

export interface Caller {
  session: Session | null;
  shopper: Shopper | null;
  /** A token came along that is unknown, ended or expired. */
  hasDeadToken: boolean;
}

export type ServerEnv = { Variables: { state: ServerState; caller: Caller } };
export type Call = Context<ServerEnv>;
export type Body = Record<string, unknown>;

/** An answer other than success; thrown anywhere below a route. */
export class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    readonly body: unknown,
  ) {
    super(`refused with ${status}`);
  }
}

export const notFound = (what: string) => new Refusal(404, { error: `${what}_not_found` });

/** Seeded records name our own pages by path only; the answer names them by the address that the caller used. */
function sendJson(c: Call, json: string, status: ContentfulStatusCode) {
  const text = json.replaceAll('"/pages/', `"${originOf(c)}/pages/`);
  return c.body(text, status, { 'Content-Type': 'application/json; charset=UTF-8' });
}

export const send = (c: Call, data: unknown, status: ContentfulStatusCode = 200) =>
  sendJson(c, jsonIn(localeOf(c), data), status);

/** For what shoppers wrote themselves: the words may be those of a seed, and still aren't translated. */
export const sendAsWritten = (c: Call, data: unknown, status: ContentfulStatusCode = 200) =>
  sendJson(c, JSON.stringify(data), status);

export const done = (c: Call) => c.body(null, 204);

export const originOf = (c: Call) => new URL(c.req.url).origin;

/** The JSON record of the request; a missing body counts as an empty record. */
export async function readBody(c: Call): Promise<Body> {
  const value = await readJson(c);
  if (value === null || typeof value !== 'object' || Array.isArray(value))
    throw new Refusal(400, { error: 'body_must_be_a_record' });
  return value as Body;
}

export async function readJson(c: Call): Promise<unknown> {
  const text = await c.req.text();
  if (text.trim() === '') return {};
  try {
    return JSON.parse(text);
  } catch {
    throw new Refusal(400, { error: 'body_is_not_json' });
  }
}

export const textOf = (value: unknown) => (typeof value === 'string' ? value.trim() : '');

/** An id that comes as a number or as a text. */
export const idOf = (value: unknown) => (typeof value === 'number' ? String(value) : textOf(value));

export const recordsOf = (value: unknown): Body[] =>
  Array.isArray(value) ? value.filter((item): item is Body => typeof item === 'object' && item !== null) : [];

export const textsOf = (value: unknown): string[] =>
  Array.isArray(value) ? value.filter((item): item is string => typeof item === 'string') : [];

/** A page number or size from the query, never below `least`. */
export function numberInQuery(c: Call, name: string, fallback: number, least = 1): number {
  const value = Number(c.req.query(name) ?? fallback);
  return Number.isInteger(value) && value >= least ? value : fallback;
}

export function pageOf<T>(rows: T[], page: number, limit: number) {
  return {
    rows: rows.slice((page - 1) * limit, page * limit),
    page,
    total_pages: Math.ceil(rows.length / limit),
  };
}

/** The shopper whose data is asked for. Guests and calls without a token have none to ask for. */
export function member(c: Call): Shopper {
  const { shopper, hasDeadToken } = c.get('caller');
  if (shopper) return shopper;
  if (hasDeadToken) throw new Refusal(401, {});
  throw new Refusal(403, { error: 'sign_in_required' });
}

/** A path that names a user may only name the caller. */
export function memberNamed(c: Call, id: string): Shopper {
  const shopper = member(c);
  if (id !== 'me' && id !== shopper.id) throw new Refusal(403, { error: 'not_your_account' });
  return shopper;
}

export function localeOf(c: Call): string {
  const { shopper, session } = c.get('caller');
  return (
    c.req.query('locale') ??
    shopper?.locale ??
    session?.signIn?.locale ??
    c.req.header('X-VorplaInc-Mobile-Locale') ??
    c.req.header('Accept-Language') ??
    'en-US'
  );
}

export const say = (c: Call, key: TextKey) => textIn(localeOf(c), key);

export const fieldError = (c: Call, field: string, key: TextKey) =>
  new Refusal(400, { [field]: [say(c, key)] });

/** Answers a step with fresh tokens, in the body and in the cookie line. */
export function sendWithTokens(c: Call, session: Session, body: Body) {
  const state = c.get('state');
  const tokens = issueTokens(state, session);
  const cookies = cookieLine(state, tokens);
  c.header('Set-Cookie', cookies);
  // Scripts in a browser can't read the header above.
  c.header('X-Set-Cookie', cookies);
  return send(c, { ...body, ...tokens });
}
