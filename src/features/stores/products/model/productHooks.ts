/*
 * Wraps the product requests in React Query hooks and turns a chosen sort option into request
 * parameters. Each hook builds a cache key from what it asks for, so components that ask the same
 * share one answer, and a changed parameter leads to another entry. The caller's `enabled` can
 * hold a request back, and the collection hooks also wait until they have an id or slug.
 */
import { useQuery } from '@tanstack/react-query';
import type { TextKey } from '@/core/i18n/i18n';
import type { AggregationRequest } from '@/features/stores/storeDirectory/model/state/aggregationsState';
import type { MarketPlaceProductsParams } from './productQueries';
import * as api from './productsApi';

/**
 * Wider than the list offered below: `discountAsc` has parameters but no entry for the shopper to
 * pick.
 */
export type ProductSortOption = 'priceAsc' | 'priceDesc' | 'discountAsc' | 'discountDesc' | 'featured';

/** What the shopper is offered, with the keys of the labels. "featured" is the directory's own order. */
export const SortingProductsList: { option: ProductSortOption; label: TextKey }[] = [
  { option: 'priceAsc', label: 'sortAndFilter.sorting.priceAsc' },
  { option: 'priceDesc', label: 'sortAndFilter.sorting.priceDesc' },
  { option: 'discountDesc', label: 'sortAndFilter.sorting.discountDesc' },
  { option: 'featured', label: 'stores.featured' },
];

type SortParams = Pick<MarketPlaceProductsParams, 'sortBy' | 'sortDirection'>;

const sortParams: Partial<Record<ProductSortOption, SortParams>> = {
  priceAsc: { sortBy: 'min_shopper_price_in_cents', sortDirection: 'asc' },
  priceDesc: { sortBy: 'min_shopper_price_in_cents', sortDirection: 'desc' },
  discountAsc: { sortBy: 'discount_percent', sortDirection: 'asc' },
  discountDesc: { sortBy: 'discount_percent', sortDirection: 'desc' },
};
/**
 * "featured" has no entry, so it gives an empty object and the request carries no sort parameters
 * at all.
 */
const getSortParams = (option: ProductSortOption): SortParams => sortParams[option] ?? {};

/**
 * Returns the same module-level function on each render, so it can stand in a dependency list
 * without setting off effects.
 */
export const useGetSortParams = () => getSortParams;

// prettier-ignore
const keyFields = [
  'collection', 'page', 'limit', 'searchTerm', 'maxPrice', 'minPrice', 'sortBy', 'sortDirection', 'brands', 'genders',
  'discount', 'remoteConfigCollectionKey', 'categories', 'storeSearch', 'isFraudOrBlockListed', 'hasZeroSpendingPower',
  'storeNames',
] as const;

/** Exactly the page that is named: the screen counts the pages. */
export const useGetPaginatedMarketPlaceProducts = (
  params: MarketPlaceProductsParams & { page: number; limit: number },
  enabled = true,
) =>
  useQuery({
    queryKey: ['mpProducts', ...keyFields.map((field) => params[field])],
    // The function passes on all of `params`, but only the fields in `keyFields` tell cache
    // entries apart. A new parameter that changes the answer must be added there too, or two
    // different requests would share one entry.
    queryFn: () => api.getPaginatedMarketPlaceProducts(params),
    enabled,
  });

/** Answers a list, with that collection in it if there is one. */
export const useGetMarketPlaceProductCollectionById = (collectionId: number | undefined, enabled = true) =>
  useQuery({
    queryKey: ['mpProductCollection', collectionId],
    queryFn: () =>
      api.getMarketPlaceProductCollections({
        collectionLimit: 1,
        productLimit: 10,
        collectionListConfig: collectionId === undefined ? [] : [collectionId],
      }),
    // Without an id the directory would answer its first collection.
    enabled: enabled && collectionId !== undefined,
  });

export const useGetMarketPlaceProductCollectionBySlug = (slug: string | null | undefined, enabled = true) =>
  useQuery({
    queryKey: ['marketPlaceProductCollectionBySlug', slug],
    queryFn: () => {
      // `enabled` doesn't stop a manual `refetch()`, so the slug is checked again here. The check
      // also narrows the type to a string. Null and an empty slug both count as missing.
      if (!slug) throw new Error('Collection slug is required');
      return api.getMarketPlaceProductCollectionBySlug(slug, true);
    },
    enabled: enabled && !!slug,
  });

export type StoreNameBucket = { key: string; doc_count: number };

type TopStoresOptions = Pick<AggregationRequest, 'brands' | 'genders' | 'queryParams'> & {
  enabled?: boolean;
  discounts?: number[];
};

/**
 * Sorts a copy, because `sort` would reorder the caller's own array. ['Moss', 'Fern'] and ['Fern',
 * 'Moss'] both give "Fern,Moss" and so share a cache entry.
 */
const inAnyOrder = (names: string[] = []) => [...names].sort().join(',');

/** All stores with matching products, in one answer: the filter's sheet searches it by itself. */
export const useTopStores = ({
  enabled = true,
  brands,
  genders,
  discounts = [],
  queryParams: { collection = '', searchTerm = '', category = '' } = {},
}: TopStoresOptions = {}) =>
  useQuery({
    queryKey: [
      'topStores',
      inAnyOrder(brands),
      inAnyOrder(genders),
      discounts[0] ?? '',
      String(collection),
      searchTerm,
      category,
    ],
    // A failed request is tried twice more, a second apart. The answer then counts as fresh for
    // five minutes, and is dropped ten minutes after its last use.
    queryFn: async (): Promise<StoreNameBucket[]> => {
      const answer = await api.getProductStoreNameAggregations({
        brands,
        genders,
        discounts: discounts.map(String),
        searchTerm,
        collection,
        category,
        aggregationSize: 1000,
      });
      // An answer without the store aggregation gives an empty list rather than an error. Keys may
      // arrive as numbers and become strings, as `StoreNameBucket` promises.
      const buckets = answer.aggregations?.store_name?.buckets ?? [];
      return buckets.map(({ key, doc_count }) => ({ key: String(key), doc_count }));
    },
    enabled,
    staleTime: 300_000,
    gcTime: 600_000,
    retry: 2,
    retryDelay: 1000,
  });
