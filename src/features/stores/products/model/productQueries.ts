/*
 * Builds the query strings for the product, collection and aggregation requests. The builders map
 * their arguments to the directory's parameter names and leave order, encoding and omission to
 * `toQuery`. Only the products builder is asynchronous, since it first consults and updates the
 * mark of the current visit.
 */
import { checkAndUpdateSessionForProductsSorting } from '@/features/stores/storeDirectory/model/home/sessionMarks';
import type { AggregationRequest } from '@/features/stores/storeDirectory/model/state/aggregationsState';
import type { ProductsRequest } from '@/features/stores/storeDirectory/model/state/productsState';

type Value = string | number | boolean | null | undefined;

/** Alphabetical, with one key for each value of a list. What isn't set is left out. */
function toQuery(parameters: Record<string, Value | readonly Value[]>): string {
  const query = new URLSearchParams();
  // Sorted names give the same string for the same parameters, in whatever order a builder lists
  // them.
  for (const name of Object.keys(parameters).sort()) {
    const value = parameters[name];
    // Drops anything falsy, so 0, `false` and empty strings are left out along with null and
    // undefined. A zero that must be sent has to come in as the string "0".
    for (const one of Array.isArray(value) ? value : [value]) if (one) query.append(name, String(one));
  }
  return query.toString();
}

export type MarketPlaceProductsParams = ProductsRequest & {
  storeSearch?: string | number | boolean;
  storeNames?: string[];
  isFraudOrBlockListed?: boolean;
  hasZeroSpendingPower?: boolean;
  /**
   * Sets two parameters: its own and `is-new-session`, even when the visit isn't new.
   */
  isNewSessionForRecommendations?: boolean;
};

/** The first products request of a visit says so: the directory then shuffles its order. */
export async function buildPaginatedMPProductsQueryParams(
  params: MarketPlaceProductsParams,
): Promise<string> {
  // Asking uses up the mark, so build the query once for each request. An extra call would take
  // the mark from the request that should carry it.
  const isNewSession = await checkAndUpdateSessionForProductsSorting();
  // `page` and `limit` must be set by now: `String(undefined)` is a non-empty text and would be
  // sent as "undefined".
  return toQuery({
    page: String(params.page),
    limit: String(params.limit),
    collection: params.collection,
    'search-term': params.searchTerm,
    'max-price': params.maxPrice,
    'min-price': params.minPrice,
    'store-search': params.storeSearch,
    'store-names': params.storeNames,
    'sort-by': params.sortBy,
    'sort-direction': params.sortDirection,
    brands: params.brands,
    genders: params.genders,
    discount: params.discount,
    'remote-config-collection-key': params.remoteConfigCollectionKey,
    'category-paths': params.categories?.[0],
    'is-new-session': isNewSession || params.isNewSessionForRecommendations,
    'is-new-session-for-recommendations': params.isNewSessionForRecommendations,
    'is-fraud-or-blocklisted': params.isFraudOrBlockListed,
    'has-zero-spending-power': params.hasZeroSpendingPower,
  });
}

/** How many products each further choice would leave. */
export const buildAggregationsQueryParams = ({
  brands,
  genders,
  discounts,
  brandsToSearch,
  queryParams = {},
}: AggregationRequest): string =>
  toQuery({
    brands,
    genders,
    discount: discounts,
    'brand-search': brandsToSearch,
    collection: queryParams.collection,
    'search-term': queryParams.searchTerm,
    'category-paths': queryParams.category,
  });

export const buildCollectionsListParams = (
  collectionLimit?: number,
  productLimit?: number,
  collectionIds?: readonly (string | number)[],
  remoteConfigCollectionKey?: string,
  ignoreProductLimit?: boolean,
): string =>
  toQuery({
    'collection-limit': collectionLimit,
    'product-limit': productLimit,
    'collection-ids': collectionIds,
    'remote-config-collection-key': remoteConfigCollectionKey,
    'ignore-product-limit': ignoreProductLimit,
  });

export type PageParams = { page?: number; limit?: number };

/**
 * `String` keeps a zero that `toQuery` would drop: page 0 gives "limit=10&page=0". The defaults
 * only replace undefined.
 */
export const buildPageQueryParams = ({ page = 1, limit = 10 }: PageParams): string =>
  toQuery({ page: String(page), limit: String(limit) });
