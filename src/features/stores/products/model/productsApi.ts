import type { AxiosRequestConfig } from 'axios';
import { ConfigMap } from '@/core/config/configMap';
import { del, get, post, put } from '@/core/http/client';
import { http } from '@/core/http/status';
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
  SavedItemsPage,
  WishlistDetails,
  WishlistGroup,
  WishlistsPage,
} from './productTypes';

const onProducts = (config: AxiosRequestConfig = {}): AxiosRequestConfig => ({
  baseURL: ConfigMap.getCurrent().urls.productDirectoryAPI,
  ...config,
});

const ask = async <T>(path: string, config?: AxiosRequestConfig): Promise<T> =>
  (await get<T>(path, onProducts(config))).data;

const inLocale = () => ({ headers: { 'X-VorplaInc-Mobile-Locale': currentLocale() } });

// Products

export const getPaginatedMarketPlaceProducts = async (
  params: MarketPlaceProductsParams,
): Promise<ProductPage> =>
  ask(`/v1/products?${await buildPaginatedMPProductsQueryParams(params)}`, inLocale());

export async function getProductRecommendations(
  { page, limit }: PageParams,
  sessionId?: string | null,
): Promise<ProductPage> {
  const isNewSessionForRecommendations = await checkAndUpdateSessionForRecommendations(sessionId ?? '');
  const query = await buildPaginatedMPProductsQueryParams({ page, limit, isNewSessionForRecommendations });
  return ask(`/v1/products/recommendations?${query}`, inLocale());
}

export const getProduct = (id: number | string) =>
  ask<MarketPlaceProduct>(`/v1/products/${encodeURIComponent(id)}`, inLocale());

export const getMarketPlaceSimilarProducts = ({ productId }: SimilarProductsRequest) =>
  ask<ProductPage>('/v1/products/similar', { params: { 'product-id': productId } });

export const getRecentlyViewedProducts = (isBof: boolean, hasZeroSpendingPower: boolean) =>
  ask<ProductPage>('/v1/products/recently-viewed', {
    params: { 'is-fraud-or-blocklisted': isBof, 'has-zero-spending-power': hasZeroSpendingPower },
  });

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
  await post('/v1/products/scrape', record, onProducts());
}

// Collections and categories

export async function getMarketPlaceProductCollectionBySlug(
  slug: string,
  ignoreProductLimit = true,
): Promise<ProductCollection> {
  const query = new URLSearchParams({ slug });
  if (ignoreProductLimit) query.append('ignore-product-limit', 'true');
  return ask(`/v1/collections?${query}`, { headers: { 'Ignore-Cache': 'true' } });
}

export const getMarketPlaceProductCollections = (request: CollectionsRequest) =>
  ask<ProductCollection[] | null>(
    `/v1/collections/list?${buildCollectionsListParams(
      request.collectionLimit,
      request.productLimit,
      request.collectionListConfig,
      request.remoteConfigCollectionKey,
      request.ignoreProductLimit,
    )}`,
  );

export const getProductCategories = () => ask<ProductCategory[] | null>('/v1/categories');

// Counts for the filters

const askAggregation = (kind: 'brand' | 'discount' | 'gender') => (request: AggregationRequest) =>
  ask<AggregationAnswer>(`/v1/aggregates/${kind}?${buildAggregationsQueryParams(request)}`, {
    validateStatus: (status) => status === http.StatusOK,
  });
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
  const query = new URLSearchParams();
  for (const brand of brands) query.append('brands', brand);
  for (const gender of genders) query.append('genders', gender);
  const discount = parseInt(discounts[0], 10);
  if (!Number.isNaN(discount)) query.append('discount', String(discount));
  for (const name of storeNames) query.append('store-names', name);
  if (searchTerm) query.append('search-term', searchTerm);
  if (collection) query.append('collection', String(collection));
  if (category) query.append('category-paths', category);
  if (aggregationSize) query.append('aggregation-size', String(aggregationSize));
  return (await get<AggregationAnswer>(`/product-directory/v1/aggregates/store_name?${query}`)).data;
}

// Saved products and lists of them

export const getPaginatedSavedItems = (page: PageParams = {}) =>
  ask<SavedItemsPage>(`/v1/wishlists/items?${buildPageQueryParams(page)}`);

/** By product id. */
export async function getSavedItemIds(): Promise<Record<string, boolean>> {
  const { data } = await ask<{ data?: Record<string, boolean> | null }>('/v1/wishlists/items/ids', {
    validateStatus: (status) => status === http.StatusOK,
  });
  if (!data) throw new Error('The answer has no saved products');
  return data;
}

/** Products that are no longer saved leave every list too. */
export const updateSavedItems = async (request: { is_delete: boolean; product_id: number }) =>
  (await post<unknown>('/v1/wishlists/items', request, onProducts())).data;

export const getPaginatedWishlists = (page: PageParams = {}) =>
  ask<WishlistsPage>(`/v1/wishlists/groups?${buildPageQueryParams(page)}`);

const groupPath = (id: number | string) => `/v1/wishlists/group/${encodeURIComponent(id)}`;

export const getWishlistDetails = ({ uuid, ...page }: PageParams & { uuid: string }) =>
  ask<WishlistDetails>(`${groupPath(uuid)}?${buildPageQueryParams(page)}`);

type GroupAnswer = { data: WishlistGroup };

/** Rejects with "DUPLICATE_NAME" as the body's `message` when the shopper has a list of that name. */
export const createWishlist = async (name: string) =>
  (await post<GroupAnswer>('/v1/wishlists/groups', { name }, onProducts())).data.data;

export const updateWishlist = async ({ name, uuid }: { name: string; uuid: string }) =>
  (await put<GroupAnswer>(groupPath(uuid), { name }, onProducts())).data.data;

export async function deleteWishlist(uuid: string): Promise<void> {
  await del(groupPath(uuid), onProducts({ validateStatus: (status) => status === http.StatusOK }));
}

/** `wishlistId` is the list's `id`, not its `uuid`; so it is in the next one. */
type GroupProducts = { productIds: number[]; wishlistId: number | string };

export const addProductsToWishlist = async ({ productIds, wishlistId }: GroupProducts) =>
  (await post<GroupAnswer>(`${groupPath(wishlistId)}/products`, { product_ids: productIds }, onProducts()))
    .data.data;

export const deleteProductsFromWishlist = async ({ productIds, wishlistId }: GroupProducts) =>
  (
    await del<GroupAnswer>(
      `${groupPath(wishlistId)}/products`,
      onProducts({ data: { product_ids: productIds } }),
    )
  ).data.data;
