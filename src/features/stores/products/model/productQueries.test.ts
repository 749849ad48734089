/*
 * Pins down the exact query strings: which request of a visit carries the new-session mark, and
 * which values are left out.
 */
import { MobileProductEvent } from '@/analytics/events/MobileProductEvent';
import { buildCollectionsListParams, buildPaginatedMPProductsQueryParams } from './productQueries';

test('only the first products request of a visit says that the visit is new', async () => {
  const page = { page: 1, limit: 20 };
  MobileProductEvent.shortTermSessionID = 'visit-1';
  // Three builds at once, as when several carousels load together: only the first may carry the
  // mark, even though none has finished when the others start.
  const queries = await Promise.all([1, 2, 3].map(() => buildPaginatedMPProductsQueryParams(page)));
  expect(queries).toEqual(['is-new-session=true&limit=20&page=1', 'limit=20&page=1', 'limit=20&page=1']);
  MobileProductEvent.shortTermSessionID = 'visit-2';
  expect(await buildPaginatedMPProductsQueryParams(page)).toContain('is-new-session=true');
  MobileProductEvent.shortTermSessionID = '';
  expect(await buildPaginatedMPProductsQueryParams(page)).not.toContain('is-new-session');
});

test('a query holds what is set, lists value by value', async () => {
  const query = await buildPaginatedMPProductsQueryParams({
    page: 2,
    limit: 10,
    searchTerm: 'rain & shine',
    maxPrice: 0,
    discount: 0,
    brands: ['Fern', 'Moss'],
    storeNames: [],
    categories: ['a/b', 'c'],
    isFraudOrBlockListed: true,
    hasZeroSpendingPower: false,
  });
  // The zeros, the `false` and the empty list are gone, and of the two categories only 'a/b' is
  // sent.
  expect(query).toBe(
    'brands=Fern&brands=Moss&category-paths=a%2Fb&is-fraud-or-blocklisted=true&limit=10&page=2&search-term=rain+%26+shine',
  );
  // The undefined collection limit and the `false` at the end leave no trace either.
  expect(buildCollectionsListParams(undefined, 5, [1, 2], 'KEY', false)).toBe(
    'collection-ids=1&collection-ids=2&product-limit=5&remote-config-collection-key=KEY',
  );
});
