import { canDeepLink, canHandleUniversalLink } from './linkRules';

test('a mark counts anywhere in a link and in any letter case', () => {
  expect(canHandleUniversalLink('https://x.example/go/Customer/Orders?a=1')).toBe(true);
  expect(canHandleUniversalLink('https://x.example/blog')).toBe(false);
});

test.each([
  ['https://x.example/customer/orders/42', true],
  ['https://x.example/blog', false],
  ['https://x.example/?utm_source=mail', false],
  ['not a link', false],
])('the navigator knows %s: %s', (url, answer) => {
  expect(
    canDeepLink(url, { config: { screens: { Splash: '', OrderDetails: 'customer/orders/:uuid' } } }),
  ).toBe(answer);
});
