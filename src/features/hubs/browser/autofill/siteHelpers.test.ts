/*
 * Checks which addresses count as a store's own before the shopper's data may go in, and how a
 * store's configuration is found by its website.
 */
import { ConfigMap } from '@/core/config/configMap';
import { findMerchantConfig, findTrustedSite } from './siteHelpers';

/**
 * The second site ends in a slash and covers only part of its host: `/store/1` lies in it,
 * `/storefront` doesn't.
 */
const shoes = { sites: ['https://www.shoes.example.com', 'https://pay.shoes.example.com/store/'] };
const own = new URL(ConfigMap.getCurrent().urls.checkout).origin;
/**
 * Demo stores share the checkout's origin, so only the path tells them apart. Parsing resolves
 * `hats/../hostile` to `/pages/stores/hostile`, which is outside.
 */
const shared = { sites: [`${own}/pages/stores/hats`] };

test.each([
  ['a page of the store', shoes, 'https://www.shoes.example.com/checkout?a=1#b', true],
  ['another host of the store', shoes, 'https://pay.shoes.example.com/store/1', true],
  ['a place beside the store', shoes, 'https://pay.shoes.example.com/storefront', false],
  ['the store without encryption', shoes, 'http://www.shoes.example.com/checkout', false],
  [
    'the store’s address as a query',
    shoes,
    'https://evil.net/?https://www.shoes.example.com/checkout',
    false,
  ],
  ['the store’s address as a path', shoes, 'https://evil.net/www.shoes.example.com', false],
  ['the store’s host as a beginning', shoes, 'https://www.shoes.example.com.evil.net', false],
  ['the store’s host as a name', shoes, 'https://www.shoes.example.com@evil.net', false],
  ['another port', shoes, 'https://www.shoes.example.com:8443', false],
  ['no page', shoes, 'about:blank', false],
  ['nothing', shoes, '', false],
  ['a demo store', shared, `${own}/pages/stores/hats/checkout`, true],
  ['the demo store beside it', shared, `${own}/pages/stores/hats-and-more`, false],
  ['a demo store, left by its path', shared, `${own}/pages/stores/hats/../hostile`, false],
])('%s', (_, config, page, isTrusted) => {
  // Only being found is compared, not the origin and path that come back.
  expect(findTrustedSite(config, page) !== null).toBe(isTrusted);
});

test('a store’s forms are found by its website', () => {
  // The empty configuration stands first to show that one without `sites` is passed over instead
  // of ending the search with an exception.
  const find = (website: string) => findMerchantConfig([{}, shared, shoes], { website });
  expect(find('https://www.shoes.example.com/?from=vorpla')).toBe(shoes);
  expect(find('https://shoes.example.net')).toBeNull();
  expect(find('')).toBeNull();
  expect(findMerchantConfig(undefined, { website: shoes.sites[0] })).toBeNull();
});
