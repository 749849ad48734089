/*
 * Sends hostile-looking but well-formed input to the routes and expects an ordinary status instead
 * of a crash. Two further checks cover the address the server listens on and the text of times in
 * a zone.
 */
import { phones } from './data/phones';
import { optionsFromEnvironment } from './options';
import { serverForTests } from './testClient';
import { timeTextIn } from './time';

const { signIn } = serverForTests();
/**
 * Turning this object into text throws a TypeError, because its own null hides the inherited
 * toString.
 */
const noText = { toString: null };

test.each([
  ['POST', '/product-directory/v1/products/click', 404, { product_id: noText }],
  ['POST', '/product-directory/v1/products/issue', 404, { product_id: noText }],
  ['POST', '/v1/shopper/accounts/account/create', 400, { fields: [null], account_types: [null] }],
  ['POST', '/v3/vorpla-card/set-card-preference', 400, { card_preferences: [null] }],
  ['GET', '/pages/legal/constructor', 404, undefined],
  ['GET', '/store-directory/v4/stores?store-type=__proto__', 200, undefined],
  ['GET', '/cms/v2/content/app/sectionContainer/en-US?fields.slug=constructor', 200, undefined],
] as const)('%s %s answers odd input with %i', async (method, path, status, body) => {
  const shopper = await signIn(phones.ava);
  const answer = await shopper.call(method, path, body);
  expect(answer.status).toBe(status);
  // An expected 404 has to carry some other error than this one.
  expect(answer.data.error).not.toBe('not_found');
});

test('other machines reach the server only when that is asked for', () => {
  const { env } = process;
  jest.replaceProperty(process, 'env', { ...env, LISTEN_ON: '' });
  expect(optionsFromEnvironment().hostname).toBe('127.0.0.1');
  jest.replaceProperty(process, 'env', { ...env, LISTEN_ON: '0.0.0.0' });
  expect(optionsFromEnvironment().hostname).toBe('0.0.0.0');
  jest.restoreAllMocks();
});

// Winter is eight hours behind UTC and summer seven, so 18:00 becomes 10:00 or 11:00.
test.each([
  ['2026-01-14T18:00:00Z', '2026-01-14T10:00:00-08:00'],
  ['2026-07-14T18:00:00Z', '2026-07-14T11:00:00-07:00'],
])('%s is %s on the west coast', (time, text) => {
  expect(timeTextIn('America/Los_Angeles', time)).toBe(text);
});
