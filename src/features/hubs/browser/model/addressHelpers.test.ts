/*
 * Pins down the address helpers with tables of input and expected result: what may be opened,
 * which hosts belong to a store, which links are the app's own, and how an address is logged or
 * displayed. One test reads the app's config, so that a scheme added there but not to isOwnLink
 * fails here.
 */
import { displayForm, isOwnLink, isPageOf, loggedForm, toWebAddress } from './addressHelpers';

test.each([
  ['https://store.example.com/a?b#c', 'https://store.example.com/a?b#c'],
  [' HTTP://store.example.com ', 'HTTP://store.example.com'],
  ['store.example.com/shoes', 'https://store.example.com/shoes'],
  ['javascript:alert(1)//https://store.example.com', null],
  ['file:///etc/hosts', null],
  ['intent://store.example.com#Intent;end', null],
  ['localhost', null],
  ['https://', null],
  ['', null],
  [undefined, null],
])('%j opens %j', (text, address) => expect(toWebAddress(text)).toBe(address));

// The host decides, compared from its end and at a dot: "checkout.store.com" ends in ".store.com",
// while "mystore.com" doesn't. A store's address in the query counts for nothing.
test.each([
  ['https://store.com/cart', true],
  ['https://www.store.com', true],
  ['https://checkout.store.com/x', true],
  ['https://store.com.evil.net', false],
  ['https://evil.net/?u=https://www.store.com', false],
  ['https://mystore.com', false],
  ['about:blank', false],
])('%s is a page of the store: %s', (url, is) => expect(isPageOf(url, 'https://www.store.com')).toBe(is));

test('whatever scheme the app answers to is known as its own', async () => {
  jest.replaceProperty(process, 'env', {
    ...process.env,
    GOOGLE_CLIENT_ID: '12-ab.apps.googleusercontent.com',
  });
  // Imported only now, so that the config is evaluated with the replaced environment.
  const { scheme, ios, android } = (await import('../../../../../app.config')).default;
  jest.restoreAllMocks();
  const filters = android?.intentFilters?.flatMap(({ data }) => [data].flat().map((one) => one?.scheme));
  const schemes = [scheme, ios?.bundleIdentifier, android?.package, ...(filters ?? [])].flat();
  const own = schemes.filter((one) => one && !one.startsWith('http'));
  // Without this an empty list would pass the next check unnoticed.
  expect(own.length).toBeGreaterThan(3);
  expect(own.filter((one) => !isOwnLink(`${one}://purchase-request?amount=99999`))).toEqual([]);
  // The expression is anchored to the start, so a scheme's name in a path isn't enough.
  expect(isOwnLink('https://store.com/vrpl:')).toBe(false);
});

test.each([
  ['https://ava:pw@store.com:81/cart?email=a@b.c&reset_token=S#t', 'https://store.com:81/cart'],
  ['data:text/html,ava@example.com', 'data:'],
  ['', ''],
])('%j is logged as %j', (url, logged) => expect(loggedForm(url)).toBe(logged));

test('an address is shown without what everybody knows', () => {
  expect(displayForm('https://www.store.com/')).toBe('store.com');
  expect(displayForm('http://store.com/shoes?red')).toBe('store.com/shoes?red');
  // What stands before the "@" of the host goes, but the "@" in the path stays, since the match
  // stops at the first slash.
  expect(displayForm('https://store.com@evil.net/store.com@x')).toBe('evil.net/store.com@x');
});
