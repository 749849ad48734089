import { newToken, newUuid } from './ids';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import type { Locale, ShopperCountry } from './locales';
import type { ServerState, Shopper } from './state';
import { MINUTE } from './time';

/** What an unfinished sign-in has collected so far. Each step works on a copy, so a repeated call finds its own step again. */
export interface SignIn {
  step: string;
  flow: 'login' | 'signup' | 'simple_signup';
  phone: string;
  country: ShopperCountry;
  locale?: Locale;
  usesLayer?: boolean;
  email?: string;
  firstName?: string;
  lastName?: string;
  dob?: string;
  ssnGiven?: boolean;
  pin?: string;
  billingAddress?: AddressRecord;
  /** The account that this sign-up has opened. */
  openedId?: string;
}

export interface Session {
  /** All sessions that grew out of one sign-in; signing out ends them together. */
  family: string;
  kind: 'guest' | 'signing-in' | 'member';
  guestId?: string;
  /** A guest's choice; a shopper's is kept with the account. */
  trackingConsent?: boolean;
  signIn?: SignIn;
  shopperId?: string;
  /** Level of the account when these tokens were handed out. */
  level?: Shopper['level'];
}

export interface TokenRecord {
  session: Session;
  use: 'access' | 'refresh';
  expiresAt: number;
}

export interface TokenPair {
  access_token: string;
  refresh_token: string;
}

const REFRESH_DAYS = 30;

export function issueTokens(state: ServerState, session: Session): TokenPair {
  const pair = { access_token: newToken(), refresh_token: newToken() };
  const now = Date.now();
  state.tokens.set(pair.access_token, {
    session,
    use: 'access',
    expiresAt: now + state.options.sessionMinutes * MINUTE,
  });
  state.tokens.set(pair.refresh_token, {
    session,
    use: 'refresh',
    expiresAt: now + REFRESH_DAYS * 24 * 60 * MINUTE,
  });
  return pair;
}

/** A guest has no refresh token, so the one token lasts as long as a refresh token does. */
export function issueGuestToken(state: ServerState): { access_token: string; user_uuid: string } {
  const guestId = newUuid();
  const access_token = newToken();
  state.tokens.set(access_token, {
    session: { family: newUuid(), kind: 'guest', guestId },
    use: 'access',
    expiresAt: Date.now() + REFRESH_DAYS * 24 * 60 * MINUTE,
  });
  return { access_token, user_uuid: guestId };
}

export function findSession(state: ServerState, token: string, use: TokenRecord['use']): Session | null {
  const record = state.tokens.get(token);
  if (!record || record.use !== use || record.expiresAt <= Date.now()) return null;
  if (state.endedFamilies.has(record.session.family)) return null;
  const { shopperId } = record.session;
  return shopperId && !state.shoppers.has(shopperId) ? null : record.session;
}

export const endSession = (state: ServerState, session: Session) => state.endedFamilies.add(session.family);

export function endOtherSessions(state: ServerState, shopperId: string, kept: Session) {
  for (const { session } of state.tokens.values())
    if (session.shopperId === shopperId && session.family !== kept.family) endSession(state, session);
}

/**
 * Both cookies travel in one line, as the app's own cookie jar reads them. Scripts can reach them: a browser's sign-out
 * removes them also when it can't tell us.
 */
export function cookieLine(state: ServerState, tokens: TokenPair): string {
  const accessAge = state.options.sessionMinutes * 60;
  const refreshAge = REFRESH_DAYS * 24 * 60 * 60;
  return (
    `access_token=${tokens.access_token};Path=/;SameSite=Lax;Max-Age=${accessAge},` +
    `refresh_token=${tokens.refresh_token};Path=/;SameSite=Lax;Max-Age=${refreshAge}`
  );
}
