import { findMatch } from './extractionHelpers';

const page = (name: string, urlRegex: string) => ({ name, urlRegex, selectors: {} });
const configs = [
  { merchantName: 'Shoes', pages: [page('cart', '/cart'), page('pdp', '/p/'), page('about', '/about')] },
  { merchantName: 'Hats', pages: [page('broken', '('), page('Mini basket', '/cart/mini')] },
];

test.each([
  ['https://shoes.example/cart', undefined, 'cart'],
  ['https://shoes.example/cart/mini', undefined, 'Mini basket'],
  ['https://shoes.example/p/1', 7, 'pdp'],
  ['https://shoes.example/p/1', undefined, undefined],
  ['https://shoes.example/about', 7, undefined],
])('of %s, opened for the product %s, %s is copied', (url, productStoreId, name) => {
  expect(findMatch(url, configs, productStoreId)?.page.name).toBe(name);
});
