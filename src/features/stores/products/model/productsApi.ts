/*
 * Builds the requests for products, collections, filter counts and wishlists, and turns answers
 * into typed values. Most reads go through `ask`, which adds the product directory's base URL and
 * gives the answer to a reader. The readers are composed from smaller ones, so the one for a
 * product also serves pages, collections and saved items. Writes call the HTTP client themselves
 * with `onProducts`, and several resolve with nothing. No state is kept between calls and no
 * failure is caught, so a rejection reaches the caller.
 */
import type { AxiosRequestConfig } from 'axios';
import { ConfigMap } from '@/core/config/configMap';
import {
  answerOf,
  inField,
  list,
  listOf,
  optional,
  orEmpty,
  record,
  text,
  type Read,
} from '@/core/http/answer';
import { del, get, post, put } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import { currentLocale } from '@/core/i18n/i18n';
import { checkAndUpdateSessionForRecommendations } from '@/features/stores/storeDirectory/model/home/sessionMarks';
import type { AggregationRequest } from '@/features/stores/storeDirectory/model/state/aggregationsState';
import type {
  CollectionsRequest,
  SimilarProductsRequest,
} from '@/features/stores/storeDirectory/model/state/productsState';
import {
  buildAggregationsQueryParams,
  buildCollectionsListParams,
  buildPageQueryParams,
  buildPaginatedMPProductsQueryParams,
  type MarketPlaceProductsParams,
  type PageParams,
} from './productQueries';
import type {
  AggregationAnswer,
  MarketPlaceProduct,
  ProductCategory,
  ProductCollection,
  ProductPage,
  ProductStore,
  SavedItemsPage,
  WishlistDetails,
  WishlistGroup,
  WishlistsPage,
} from './productTypes';

/**
 * The base URL is looked up for each request, so a change of the current configuration counts from
 * the next one. `config` is spread last, and a `baseURL` in it would win.
 */
const onProducts = (config: AxiosRequestConfig = {}): AxiosRequestConfig => ({
  baseURL: ConfigMap.getCurrent().urls.productDirectoryAPI,
  ...config,
});

const ok = accept(http.StatusOK);

/**
 * The result type follows from the reader, so a new endpoint needs only a path and a reader that
 * fits its answer.
 */
const ask = <T>(path: string, read: Read<T>, config?: AxiosRequestConfig): Promise<T> =>
  answerOf(get(path, onProducts(config)), read);

const offer = record<ProductStore>({ doing_business_as: text, cohorts: list, coupons: list });
/**
 * Only some of the type's fields are named. Code that uses a product relies on these without a
 * guard: the list tracker takes `title.slice`, `collections[0]` and `product_stores.length`, and
 * reads `coupons.length` of an offer. A field used in that way belongs here too.
 */
const product = record<MarketPlaceProduct>({
  title: text,
  brand: text,
  collections: list,
  product_stores: listOf(offer),
});
const products = listOf(product);
const productPage = record<ProductPage>({ rows: products });
const collection = record<ProductCollection>({ name: text, Products: products });

/**
 * A function and not a constant, so the header carries the locale at the time of the request, even
 * after the language is switched.
 */
const inLocale = () => ({ headers: { 'X-VorplaInc-Mobile-Locale': currentLocale() } });

// Products

export const getPaginatedMarketPlaceProducts = async (
  params: MarketPlaceProductsParams,
): Promise<ProductPage> =>
  ask(`/v1/products?${await buildPaginatedMPProductsQueryParams(params)}`, productPage, inLocale());

/**
 * The session check has to finish before the query is built, because its result is one of the
 * query's parameters. A null or absent `sessionId` is checked as an empty string.
 */
export async function getProductRecommendations(
  { page, limit }: PageParams,
  sessionId?: string | null,
): Promise<ProductPage> {
  const isNewSessionForRecommendations = await checkAndUpdateSessionForRecommendations(sessionId ?? '');
  const query = await buildPaginatedMPProductsQueryParams({ page, limit, isNewSessionForRecommendations });
  return ask(`/v1/products/recommendations?${query}`, productPage, inLocale());
}

/**
 * Encoding keeps a text id with a slash or a question mark within one path segment.
 */
export const getProduct = (id: number | string) =>
  ask(`/v1/products/${encodeURIComponent(id)}`, product, inLocale());

/**
 * Here the client builds the query from `params`. No locale header goes with it, unlike the paged
 * listing and the single product.
 */
export const getMarketPlaceSimilarProducts = ({ productId }: SimilarProductsRequest) =>
  ask('/v1/products/similar', productPage, { params: { 'product-id': productId } });

export const getRecentlyViewedProducts = (isFraudOrBlockListed: boolean, hasZeroSpendingPower: boolean) =>
  ask('/v1/products/recently-viewed', productPage, {
    params: {
      'is-fraud-or-blocklisted': isFraudOrBlockListed,
      'has-zero-spending-power': hasZeroSpendingPower,
    },
  });

/**
 * Resolves with nothing; a caller that doesn't wait for it still has to handle a rejection.
 */
export async function postProductClick(productId: number): Promise<void> {
  await post('/v1/products/click', { product_id: productId }, onProducts());
}

export type ProductIssue = {
  product_id: number;
  product_store_id: number;
  issue_type:
    | 'product_is_out_of_stock'
    | 'error_loading_page'
    | 'incorrect_pricing'
    | 'incorrect_image'
    | 'redirected_to_wrong_product';
};

export async function reportProductIssue(issue: ProductIssue): Promise<void> {
  await post('/v1/products/issue', issue, onProducts());
}

/** What the in-app browser copied from a product's page. */
export async function submitProductScrapingEvent(record: Record<string, unknown>): Promise<void> {
  // The parameter hides the `record` reader inside this function.
  await post('/v1/products/scrape', record, onProducts());
}

// Collections and categories

export async function getMarketPlaceProductCollectionBySlug(
  slug: string,
  ignoreProductLimit = true,
): Promise<ProductCollection> {
  // `URLSearchParams` encodes the slug. When the limit is to be kept, the flag is left out
  // altogether and not sent as "false".
  const query = new URLSearchParams({ slug });
  if (ignoreProductLimit) query.append('ignore-product-limit', 'true');
  return ask(`/v1/collections?${query}`, collection, { headers: { 'Ignore-Cache': 'true' } });
}

/**
 * The builder takes its arguments by position, with the collection limit before the product limit.
 */
export const getMarketPlaceProductCollections = (request: CollectionsRequest) =>
  ask(
    `/v1/collections/list?${buildCollectionsListParams(
      request.collectionLimit,
      request.productLimit,
      request.collectionListConfig,
      request.remoteConfigCollectionKey,
      request.ignoreProductLimit,
    )}`,
    listOf(collection),
  );

/**
 * `list<ProductCategory>` hands over the reader with its type filled in and doesn't call it. The
 * fields of a category aren't named for reading.
 */
export const getProductCategories = () => ask('/v1/categories', list<ProductCategory>);

// Counts for the filters

const askAggregation = (kind: 'brand' | 'discount' | 'gender') => (request: AggregationRequest) =>
  ask(`/v1/aggregates/${kind}?${buildAggregationsQueryParams(request)}`, record<AggregationAnswer>(), ok);
/**
 * The first call fixes the last part of the path and returns the function that takes the request,
 * so this one asks `/v1/aggregates/brand`. The three differ in nothing else.
 */
export const getProductBrandAggregations = askAggregation('brand');
export const getProductDiscountAggregations = askAggregation('discount');
export const getProductGenderAggregations = askAggregation('gender');

/** Stores that sell what is looked for, with the number of products each has of it. */
export async function getProductStoreNameAggregations({
  brands = [],
  genders = [],
  discounts = [],
  storeNames = [],
  searchTerm,
  collection,
  category,
  aggregationSize,
}: {
  brands?: string[];
  genders?: string[];
  discounts?: string[];
  storeNames?: string[];
  searchTerm?: string;
  collection?: number | string;
  category?: string;
  aggregationSize?: number;
}): Promise<AggregationAnswer> {
  // A list is sent as a repeated key: brands A and B become `brands=A&brands=B`. An empty list
  // adds nothing.
  const query = new URLSearchParams();
  for (const brand of brands) query.append('brands', brand);
  for (const gender of genders) query.append('genders', gender);
  // Only the first discount counts, and `parseInt` takes its leading digits: "20-40" is sent as
  // 20. An empty list gives NaN and no parameter. A discount of 0 is sent, because the test is for
  // NaN and not for a falsy value.
  const discount = parseInt(discounts[0], 10);
  if (!Number.isNaN(discount)) query.append('discount', String(discount));
  for (const name of storeNames) query.append('store-names', name);
  // From here on falsy values are left out, so an empty term, a collection 0 or a size of 0 isn't
  // sent.
  if (searchTerm) query.append('search-term', searchTerm);
  if (collection) query.append('collection', String(collection));
  if (category) query.append('category-paths', category);
  if (aggregationSize) query.append('aggregation-size', String(aggregationSize));
  // This goes without `onProducts`, so the client's own base URL applies and the path has to name
  // the product directory itself.
  return answerOf(get(`/product-directory/v1/aggregates/store_name?${query}`), record<AggregationAnswer>());
}

// Saved products and lists of them

export const getPaginatedSavedItems = (page: PageParams = {}) =>
  ask(`/v1/wishlists/items?${buildPageQueryParams(page)}`, record<SavedItemsPage>({ rows: products }));

/** By product id. */
export const getSavedItemIds = () =>
  ask('/v1/wishlists/items/ids', inField('data', orEmpty(record<Record<string, boolean>>())), ok);

/** Products that are no longer saved leave every list too. */
export const updateSavedItems = async (request: { is_delete: boolean; product_id: number }) =>
  (await post('/v1/wishlists/items', request, onProducts())).data;

/**
 * Shared by the page of lists and by the answers to creating, renaming and filling a list, so a
 * field added here is read in all of them.
 */
const group = record<WishlistGroup>({ name: text, product_image_urls: list, product_ids: list });

export const getPaginatedWishlists = (page: PageParams = {}) =>
  ask(
    `/v1/wishlists/groups?${buildPageQueryParams(page)}`,
    record<WishlistsPage>({ wishlist_groups: listOf(group) }),
  );

/**
 * One list is addressed under `group`, while the collection of lists is under `groups`. Renaming,
 * deleting and reading pass the `uuid`; the calls that change its products pass the `id`.
 */
const groupPath = (id: number | string) => `/v1/wishlists/group/${encodeURIComponent(id)}`;

/**
 * `uuid` is taken out first, so that only the paging values reach the query.
 */
export const getWishlistDetails = ({ uuid, ...page }: PageParams & { uuid: string }) =>
  ask(
    `${groupPath(uuid)}?${buildPageQueryParams(page)}`,
    record<WishlistDetails>({ products, product_ids: list }),
  );

/** The change is made also when the list doesn't come back. */
const changedGroup = inField('data', optional(group));

/** Rejects with "DUPLICATE_NAME" as the body's `message` when the shopper has a list of that name. */
export const createWishlist = (name: string) =>
  answerOf(post('/v1/wishlists/groups', { name }, onProducts()), inField('data', group));

/**
 * The answer may come without a list although the name was changed, so a caller can't take a
 * missing list for a failure.
 */
export const updateWishlist = ({ name, uuid }: { name: string; uuid: string }) =>
  answerOf(put(groupPath(uuid), { name }, onProducts()), changedGroup);

/**
 * The status is named here, and the body isn't read.
 */
export async function deleteWishlist(uuid: string): Promise<void> {
  await del(groupPath(uuid), onProducts(ok));
}

/** `wishlistId` is the list's `id`, not its `uuid`. */
type GroupProducts = { productIds: number[]; wishlistId: number | string };

export const addProductsToWishlist = ({ productIds, wishlistId }: GroupProducts) =>
  answerOf(
    post(`${groupPath(wishlistId)}/products`, { product_ids: productIds }, onProducts()),
    changedGroup,
  );

/**
 * A DELETE has no argument for a body as a POST has, so the ids travel in the config's `data`,
 * next to the base URL.
 */
export const deleteProductsFromWishlist = ({ productIds, wishlistId }: GroupProducts) =>
  answerOf(
    del(`${groupPath(wishlistId)}/products`, onProducts({ data: { product_ids: productIds } })),
    changedGroup,
  );
