/*
 * Pins down which links lead into the app: by a mark in the host or path, and by a path that the
 * navigator has a screen for.
 */
import { canDeepLink, canHandleUniversalLink } from './linkRules';

const main = 'https://www.vorpla.example';

test.each([
  [`${main}/go/Customer/Orders?a=1`, true],
  ['vrpl://rewards', true],
  ['/customer/payment-methods', true],
  [`${main}/app?type=inappexclusive`, true],
  ['https://shop.vorpla.example/women', true],
  [`${main}/blog?utm_campaign=customer/orders#rewards`, false],
  [`${main}/blog/learn-to-save`, false],
  ['https://www.partner.example/rewards', false],
  ['https://vorpla.example.partner.example/rewards', false],
  ['https://partner.example/research/?clickid=1', false],
])('a mark counts in the path of the service’s own links: %s, %s', (url, answer) => {
  expect(canHandleUniversalLink(url)).toBe(answer);
});

// `/?utm_source=mail` does match `Splash`, but its path without the query is just `/`, one
// character long, so the answer is false. With `/customer/orders/42` more than that is left.
test.each([
  [`${main}/customer/orders/42`, true],
  ['vrpl://customer/orders/42', true],
  ['https://x.example/customer/orders/42', false],
  [`${main}/blog`, false],
  [`${main}/?utm_source=mail`, false],
  ['not a link', false],
])('the navigator knows %s: %s', (url, answer) => {
  expect(
    canDeepLink(url, { config: { screens: { Splash: '', OrderDetails: 'customer/orders/:uuid' } } }),
  ).toBe(answer);
});
