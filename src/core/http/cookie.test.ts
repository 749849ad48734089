/*
 * Drives the cookie jar through its text interface: Set-Cookie text goes in, and the string that
 * requests would carry comes out. The jar's stored entry is reset to an empty object before a
 * test, and tests about expiry move a faked clock instead of waiting.
 */
import { setItem } from '@/platform/storage';
import { Cookie, getTokensFromCookie, parseCookie } from './cookie';

beforeEach(() => setItem('cookies', '{}'));
afterEach(() => jest.useRealTimers());

// The three changes start together, so they overlap unless `changeJar` queues them. Without the
// queue they could read the same empty jar, and the last write would win.
test('cookies of two answers at once are both kept', async () => {
  await Promise.all([
    Cookie.setCookies('"a=1;Path=/,b=2;Path=/"'),
    Cookie.setCookies('"c=3;Path=/"'),
    Cookie.clearOauthCookies(),
  ]);
  expect(await Cookie.getCookies()).toBe('a=1;b=2;c=3;');
});

test('a date with a comma ends a cookie when it says, and what follows it is the next cookie', async () => {
  jest.useFakeTimers({ now: new Date('2026-03-01T12:00:00Z'), doNotFake: ['nextTick', 'setImmediate'] });
  // The comma after "Wed" is followed by a space and "04", with no `=` directly behind it, so it
  // doesn't split; `,b=` does.
  await Cookie.setCookies('a=1;Expires=Wed, 04 Mar 2026 10:00:00 GMT;Path=/,b=2');
  expect(await Cookie.getCookies()).toBe('a=1;b=2;');
  jest.setSystemTime(new Date('2026-03-04T10:00:01Z'));
  expect(await Cookie.getCookies()).toBe('b=2;');
});

test('a cookie stops being sent five seconds before its age is over', async () => {
  jest.useFakeTimers({ now: new Date('2026-03-01T12:00:00Z'), doNotFake: ['nextTick', 'setImmediate'] });
  await Cookie.setCookies('a=1;Max-Age=3600');
  jest.setSystemTime(new Date('2026-03-01T12:59:54Z'));
  expect(await Cookie.getCookies()).toBe('a=1;');
  // 3600 less the 5 early seconds gives 12:59:55, and a cookie whose expiry equals the present
  // moment is already left out.
  jest.setSystemTime(new Date('2026-03-01T12:59:55Z'));
  expect(await Cookie.getCookies()).toBe('');
});

test('an empty value takes the cookie away', async () => {
  await Cookie.setCookies('access_token=abc;Path=/,refresh_token=def');
  await Cookie.setCookies('access_token=;Path=/');
  expect(getTokensFromCookie(await Cookie.getCookies())).toEqual({
    accessToken: undefined,
    refreshToken: 'def',
  });
});

test('tokens are read out of one header with several cookies', () => {
  // The value is cut at the first `=`, so the one that ends `a.b=` survives.
  expect(parseCookie('"access_token=a.b=;Path=/;Max-Age=3600,refresh_token=r;Path=/"')).toEqual({
    accessToken: 'a.b=',
    refreshToken: 'r',
  });
  expect(parseCookie('nonsense')).toEqual({ accessToken: undefined, refreshToken: undefined });
});
