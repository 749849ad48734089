/*
 * Connects the request actions of the directory's slice to the functions that fetch products,
 * collections, categories, filter counts and stores. Each entry pairs a request with its worker
 * and with the actions for success and failure. Several requests share a worker but have their own
 * actions, so that the results of one list don't land in another. Some entries also take a reset
 * action that ends what is under way. The product workers build on each other: the carousel fixes
 * the length, the shopper's listing adds flags from the state, and `getListing` makes the call.
 */
import { call, put, select } from 'typed-redux-saga';
import { takeUntilReset, watchRequest } from '@/core/store/watchRequest';
import { convertASCIICharacter } from '@/core/utils/general';
import { selectIsBof } from '@/features/shopper/profile/model/profileSelectors';
import { selectHasZeroSpendingPower } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import type {
  ProductsRequest,
  ProductStoreRequest,
} from '@/features/stores/storeDirectory/model/state/productsState';
import { getStoresSuccess } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { getMerchant } from '@/features/stores/storeDirectory/model/storeDirectoryApi';
import { PRODUCT_LIMIT_AT_ONCE } from '@/features/stores/storeDirectory/model/storeDirectoryConstants';
import * as slice from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import type { MarketPlaceProductsParams } from './productQueries';
import * as api from './productsApi';
import type { ProductListing } from './productTypes';

const CAROUSEL_LENGTH = 10;

/** The listing keeps the term as it was typed: the next page is compared with that. */
async function getListing(asked: MarketPlaceProductsParams): Promise<ProductListing> {
  // Fills in page and limit, which the query builder turns into strings without checking. Only the
  // term that is sent goes through `convertASCIICharacter`.
  const page = await api.getPaginatedMarketPlaceProducts({
    ...asked,
    page: asked.page ?? 1,
    limit: asked.limit ?? PRODUCT_LIMIT_AT_ONCE,
    searchTerm: convertASCIICharacter(asked.searchTerm ?? ''),
  });
  // Takes the collection and the term from `asked`, not from the answer, so that a listing can be
  // matched to its request.
  return { ...page, collectionID: asked.collection, searchTerm: asked.searchTerm };
}

/** Marked shoppers, and those with nothing to spend, are shown other products. */
function* getShoppersListing(asked: ProductsRequest) {
  // The flags come after the spread, so the values in the state win over any that the request
  // brought along. They are read anew for each request.
  return yield* call(getListing, {
    ...asked,
    isFraudOrBlockListed: yield* select(selectIsBof),
    hasZeroSpendingPower: yield* select(selectHasZeroSpendingPower),
  });
}

/**
 * The limit comes last and overrides one in the request. This only creates the generator: nothing
 * is fetched until the watcher runs it.
 */
const getCarousel = (asked: ProductsRequest) => getShoppersListing({ ...asked, limit: CAROUSEL_LENGTH });

/** Puts the store into the directory's state before the request counts as done: callers look it up there. */
function* getProductStore({ merchantUUID }: ProductStoreRequest) {
  // If this throws, the `put` below is never reached and the directory's state stays as it was.
  const store = yield* call(getMerchant, merchantUUID);
  // The action takes a list, so the single store is wrapped in one.
  yield* put(getStoresSuccess([store]));
  return store;
}

/** What was asked for the account as it was before must not fill the cleared lists. */
const untilCleared = takeUntilReset(slice.clearAllProductData);

/**
 * The order within an entry is request, worker, success, failure and, where needed, the reset. A
 * list that depends on the account needs `untilCleared`, or a late answer could refill it after
 * `clearAllProductData`. The listing for a single store calls `getListing` directly, so the
 * shopper's flags aren't added to it. The brand search empties `brands`, so that brands already
 * chosen don't go out with the request. The store lookup in search ends with its own reset,
 * `resetProductStoreInSearch`, and not with the clearing of the product data.
 */
export const productSagas = [
  watchRequest(
    slice.getPaginatedMarketPlaceProductsRequest,
    getShoppersListing,
    slice.getPaginatedMarketPlaceProductsSuccess,
    slice.getPaginatedMarketPlaceProductsFailure,
    untilCleared,
  ),
  watchRequest(
    slice.getPaginatedMarketPlaceProductsRequestForSendingPower,
    getShoppersListing,
    slice.getPaginatedMarketPlaceProductsSuccessForSendingPower,
    slice.getPaginatedMarketPlaceProductsFailureForSendingPower,
    untilCleared,
  ),
  watchRequest(
    slice.getPaginatedMarketPlaceProductsRequestForStore,
    getListing,
    slice.getPaginatedMarketPlaceProductsSuccessForStore,
    slice.getPaginatedMarketPlaceProductsFailureForStore,
  ),
  watchRequest(
    slice.getMarketPlaceProductsByIDRequest,
    getCarousel,
    slice.getMarketPlaceProductsByIDSuccess,
    slice.getMarketPlaceProductsByIDFailure,
    untilCleared,
  ),
  watchRequest(
    slice.getMarketPlaceProductsByIDRequestForMiddleCarousel,
    getCarousel,
    slice.getMarketPlaceProductsByIDSuccessForMiddleCarousel,
    slice.getMarketPlaceProductsByIDFailureForMiddleCarousel,
    untilCleared,
  ),
  watchRequest(
    slice.getMarketPlaceProductCollectionsRequest,
    api.getMarketPlaceProductCollections,
    slice.getMarketPlaceProductCollectionsSuccess,
    slice.getMarketPlaceProductCollectionsFailure,
    untilCleared,
  ),
  watchRequest(
    slice.getProductCategoriesRequest,
    api.getProductCategories,
    slice.getProductCategoriesSuccess,
    slice.getProductCategoriesFailure,
  ),
  watchRequest(
    slice.getSimilarProductsRequest,
    api.getMarketPlaceSimilarProducts,
    slice.getSimilarProductsSuccess,
    slice.getSimilarProductsFailure,
  ),

  watchRequest(
    slice.getBrandsSearchAggregationsRequest,
    (asked) => api.getProductBrandAggregations({ ...asked, brands: [] }),
    slice.getBrandsSearchAggregationsSuccess,
    slice.getBrandsSearchAggregationsFailure,
  ),
  watchRequest(
    slice.getProductBrandAggregationsRequest,
    api.getProductBrandAggregations,
    slice.getProductBrandAggregationsSuccess,
    slice.getProductBrandAggregationsFailure,
  ),
  watchRequest(
    slice.getProductDiscountAggregationsRequest,
    api.getProductDiscountAggregations,
    slice.getProductDiscountAggregationsSuccess,
    slice.getProductDiscountAggregationsFailure,
  ),
  watchRequest(
    slice.getProductGenderAggregationsRequest,
    api.getProductGenderAggregations,
    slice.getProductGenderAggregationsSuccess,
    slice.getProductGenderAggregationsFailure,
  ),

  watchRequest(
    slice.getProductStoreByMerchantRequest,
    getProductStore,
    slice.getProductStoreByMerchantSuccess,
    slice.getProductStoreByMerchantFailure,
  ),
  watchRequest(
    slice.getProductInMultiStoreByMerchantRequest,
    getProductStore,
    slice.getProductInMultiStoreByMerchantSuccess,
    slice.getProductInMultiStoreByMerchantFailure,
  ),
  watchRequest(
    slice.getProductStoreInSearchByMerchantRequest,
    getProductStore,
    slice.getProductStoreInSearchByMerchantSuccess,
    slice.getProductStoreInSearchByMerchantFailure,
    takeUntilReset(slice.resetProductStoreInSearch),
  ),
  watchRequest(
    slice.getProductStoreInStoreSearchByMerchantRequest,
    getProductStore,
    slice.getProductStoreInStoreSearchByMerchantSuccess,
    slice.getProductStoreInStoreSearchByMerchantFailure,
  ),
];
