import { captureException } from '@/platform/crashReporting';
import { readToken, writeToken } from '@/core/storage/tokenVault';

/**
 * The app's own cookie jar: one JSON object, cookie name to record, in the order they were first added. It lies in the
 * vault, since tokens can come by cookie alone.
 */
type CookieRecord = {
  name: string;
  value: string;
  path?: string;
  domain?: string;
  expires?: string;
  maxAge?: number;
  secure?: boolean;
  httpOnly?: boolean;
  sameSite?: string;
};
type Jar = Record<string, CookieRecord>;
export type TokenPair = { accessToken?: string; refreshToken?: string };

const JAR_KEY = 'cookies';
/** Cookies are dropped a little early, so that none expires on its way. */
const EARLY_SECONDS = 5;
/** A comma parts two cookies only when a new `name=` follows; the one inside an `Expires` date doesn't. */
const BETWEEN_COOKIES = /,(?=\s*[^\s;,="]+=)/;

function parseEntry(text: string): CookieRecord {
  const [pair, ...attributes] = text.split(';');
  const cut = pair.indexOf('=');
  const record: CookieRecord = { name: pair.slice(0, cut).trim(), value: pair.slice(cut + 1).trim() };
  for (const attribute of attributes) {
    const [name, ...rest] = attribute.trim().split('=');
    const value = rest.join('=');
    switch (name.toLowerCase()) {
      case 'path':
        record.path = value;
        break;
      case 'domain':
        record.domain = value;
        break;
      case 'max-age':
        record.maxAge = Number(value);
        break;
      case 'expires':
        if (!Number.isNaN(Date.parse(value))) record.expires = new Date(value).toISOString();
        break;
      case 'secure':
        record.secure = true;
        break;
      case 'httponly':
        record.httpOnly = true;
        break;
      case 'samesite':
        record.sameSite = value;
    }
  }
  if (record.maxAge) {
    record.expires = new Date(Date.now() + (record.maxAge - EARLY_SECONDS) * 1000).toISOString();
  }
  return record;
}

function parseSetCookie(text: string): CookieRecord[] {
  return text
    .replace(/"/g, '')
    .split(BETWEEN_COOKIES)
    .filter((entry) => entry.indexOf('=') > 0)
    .map(parseEntry);
}

async function readJar(): Promise<Jar> {
  const text = await readToken(JAR_KEY);
  try {
    return text ? { ...(JSON.parse(text) as Jar) } : {};
  } catch {
    // Every request reads the jar: a damaged one counts as empty. The parser's own error would quote its tokens.
    captureException(new Error('The cookie jar is damaged'));
    return {};
  }
}

let lastChange: Promise<unknown> = Promise.resolve();

/** Changes wait for each other: two answers at once must not lose each other's cookies. */
function changeJar(change: (jar: Jar) => void): Promise<void> {
  const done = lastChange.then(async () => {
    const jar = await readJar();
    change(jar);
    await writeToken(JAR_KEY, JSON.stringify(jar));
  });
  lastChange = done.catch(() => undefined);
  return done;
}

function removeCookies(names: string[]): Promise<void> {
  return changeJar((jar) => names.forEach((name) => delete jar[name]));
}

export const Cookie = {
  async setCookies(text: string): Promise<void> {
    if (!text) return;
    const records = parseSetCookie(text);
    await changeJar((jar) => {
      for (const record of records) {
        if (record.value) jar[record.name] = record;
        else delete jar[record.name];
      }
    });
  },

  async getCookies(): Promise<string> {
    const now = Date.now();
    return Object.values(await readJar())
      .filter(({ expires }) => !expires || Date.parse(expires) > now)
      .map(({ name, value }) => `${name}=${value};`)
      .join('');
  },

  clearAuthTokenCookies: () => removeCookies(['access_token', 'refresh_token']),

  async getOauthCookie(): Promise<string> {
    return (await readJar()).oauth_token?.value ?? '';
  },

  clearOauthCookies: () => removeCookies(['oauth_token', '__oauth_cover', '__vpl_email']),

  /** For the end of a session: waits for changes under way, which would otherwise write the old jar back. */
  clearAll: () => changeJar((jar) => Object.keys(jar).forEach((name) => delete jar[name])),

  async getCMCookies(): Promise<CookieRecord[]> {
    return Object.values(await readJar());
  },
};

export function splitCookiesFromString(text: string): string[] {
  return text.split(';').filter((part) => part.trim());
}

function tokensOf(records: CookieRecord[]): TokenPair {
  const valueOf = (name: string) => records.find((record) => record.name === name)?.value || undefined;
  return { accessToken: valueOf('access_token'), refreshToken: valueOf('refresh_token') };
}

export function getTokensFromCookie(cookies: string): TokenPair {
  return tokensOf(splitCookiesFromString(cookies).map(parseEntry));
}

export function parseCookie(setCookieText: string): TokenPair {
  return setCookieText ? tokensOf(parseSetCookie(setCookieText)) : {};
}
