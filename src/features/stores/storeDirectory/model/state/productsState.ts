/*
 * Keeps the products that several screens show, and the store behind a pressed product. A success
 * reducer writes the answer and the status 'done' in one step, so a reader never sees one without
 * the other. Long lists grow page by page through joinPage, where a test given by the caller
 * decides whether a page replaces the list or is added to it. Lists and stores of different
 * screens have fields of their own, so one screen's search doesn't overwrite another's. The
 * reducers change the state in place, which relies on the Immer drafts of Redux Toolkit.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { RequestStatus } from '@/core/store/requestStatus';
import type {
  ProductCategory,
  ProductCollection,
  ProductListing,
  ProductPage,
} from '@/features/stores/products/model/productTypes';
import { PRODUCT_LIMIT_AT_ONCE } from '../storeDirectoryConstants';
import type { Store } from '../types';
import { requestMarks } from './requestMarks';

type Listing = ProductListing | null;

export type ProductsState = {
  /** The home's rows of one collection each. */
  marketPlaceProductsByID: Listing;
  marketPlaceProductsByIDFetchingStatus: RequestStatus;
  marketPlaceProductsByIDForMiddleCarousel: Listing;
  marketPlaceProductsByIDFetchingStatusForMiddleCarousel: RequestStatus;
  marketplaceProductCollections: ProductCollection[];
  marketPlaceProductCollectionFetchingStatus: RequestStatus;
  /**
   * Not named in clearedProducts, unlike the collections, so a clearing with those values leaves
   * the categories as they are.
   */
  marketPlaceProductCategories: ProductCategory[];
  productCategoriesFetchingStatus: RequestStatus;

  /** What was found so far: by the product search, on the spending-power screens, inside the store search. */
  paginatedMarketPlaceProducts: Listing;
  paginatedMarketPlaceProductsFetchingStatus: RequestStatus;
  paginatedMarketPlaceProductsForSpendingPower: Listing;
  paginatedMarketPlaceProductsFetchingStatusForSpendingPower: RequestStatus;
  paginatedMarketPlaceProductsForStore: Listing;
  paginatedMarketPlaceProductsFetchingStatusForStore: RequestStatus;
  /**
   * One page, which each answer replaces. Only the fields of type Listing grow through joinPage.
   */
  paginatedMarketPlaceProductsSuggested: ProductPage | null;
  paginatedMarketPlaceProductsStatus: RequestStatus;
  paginatedRecentlyViewedProducts: ProductPage | null;
  paginatedRecentlyViewedProductsFetchingStatus: RequestStatus;
  /**
   * Follows the posting of a pressed product. No answer is kept beside it.
   */
  productRecentlyViewedFetchingStatus: RequestStatus;

  collectionName: string;
  searchProducts: string;
  canLoadMoreProducts: boolean;
  productOffset: number;
  productLimit: number;

  /** The directory's store of a pressed product, and the product's page there; by the screen it was pressed on. */
  productStore: Store | null;
  isFetchingProductStore: RequestStatus;
  /**
   * Null when the press brought no URL, where the matching fields of the other three screens hold
   * an empty string.
   */
  productUrl: string | null;
  productStoreInSearch: Store | null;
  isFetchingProductStoreInSearch: RequestStatus;
  productUrlInSearch: string;
  productStoreInStoreSearch: Store | null;
  isFetchingProductStoreInStoreSearch: RequestStatus;
  productUrlInStoreSearch: string;
  productMultiStore: Store | null;
  fetchingProductMultiStoreStatus: RequestStatus;
  multiStoreProductUrl: string;
};

/** What the shop shows of products. A changed account sees other ones. */
export const clearedProducts = {
  marketPlaceProductsByID: null,
  marketPlaceProductsByIDFetchingStatus: 'initial',
  marketPlaceProductsByIDForMiddleCarousel: null,
  marketPlaceProductsByIDFetchingStatusForMiddleCarousel: 'initial',
  marketplaceProductCollections: [],
  marketPlaceProductCollectionFetchingStatus: 'initial',
  paginatedMarketPlaceProducts: null,
  paginatedMarketPlaceProductsFetchingStatus: 'initial',
  paginatedMarketPlaceProductsForSpendingPower: null,
  paginatedMarketPlaceProductsFetchingStatusForSpendingPower: 'initial',
  paginatedRecentlyViewedProducts: null,
  collectionName: '',
  searchProducts: '',
  productOffset: 1,
  productLimit: PRODUCT_LIMIT_AT_ONCE,
  productStore: null,
  isFetchingProductStore: 'initial',
  productUrl: null,
  productStoreInSearch: null,
  isFetchingProductStoreInSearch: 'initial',
  productUrlInSearch: '',
} satisfies Partial<ProductsState>;

/**
 * The cleared values are spread in first, so a field named in clearedProducts gets its initial
 * value from there and needs no second entry. The fields written out here are the ones that
 * clearedProducts leaves alone; a new field belongs in one place or the other, depending on
 * whether a changed account may still see it.
 */
export const initialProducts: ProductsState = {
  ...clearedProducts,
  marketPlaceProductCategories: [],
  productCategoriesFetchingStatus: 'initial',
  paginatedMarketPlaceProductsForStore: null,
  paginatedMarketPlaceProductsFetchingStatusForStore: 'initial',
  paginatedMarketPlaceProductsSuggested: null,
  paginatedMarketPlaceProductsStatus: 'initial',
  paginatedRecentlyViewedProductsFetchingStatus: 'initial',
  productRecentlyViewedFetchingStatus: 'initial',
  canLoadMoreProducts: true,
  productStoreInStoreSearch: null,
  isFetchingProductStoreInStoreSearch: 'initial',
  productUrlInStoreSearch: '',
  productMultiStore: null,
  fetchingProductMultiStoreStatus: 'initial',
  multiStoreProductUrl: '',
};

type State = ProductsState;

/** The page starts the list anew, or only its rows go to the end. */
function joinPage(held: Listing, page: ProductListing, startsAnew: (held: ProductListing) => boolean) {
  // With rows [a, b] held from page 1, a page 2 with [c] gives [a, b, c]. Everything but the rows
  // stays as first held, the page number too, so held.page is not the last page loaded. The test
  // runs only when a list is held and needs no check for null.
  return !held || startsAnew(held) ? page : { ...held, rows: [...held.rows, ...page.rows] };
}

/** A first page that came again would double its rows. */
const startsOver = (held: ProductListing, page: ProductListing): boolean =>
  page.page === 1 || held.collectionID !== page.collectionID || held.searchTerm !== page.searchTerm;

type CollectionRequest = {
  collection?: number | string;
  page?: number;
  remoteConfigCollectionKey?: string;
};

/**
 * The answer, not this request, decides whether rows are added or replaced: the reducers compare
 * only what the ProductListing carries.
 */
export type ProductsRequest = CollectionRequest & {
  limit?: number;
  searchTerm?: string;
  minPrice?: number;
  maxPrice?: number;
  sortBy?: string;
  sortDirection?: string;
  genders?: string[];
  brands?: string[];
  discount?: number | string;
  categories?: string[];
};

export type CollectionsRequest = {
  collectionLimit?: number;
  productLimit?: number;
  /** Ids of the wanted collections. */
  collectionListConfig?: (number | string)[];
  remoteConfigCollectionKey?: string;
  ignoreProductLimit?: boolean;
};

export type SimilarProductsRequest = { productId: number | string };
/**
 * The reducers here keep productUrl and don't read merchantUUID.
 */
export type ProductStoreRequest = { merchantUUID: string; productUrl?: string };

/**
 * These build the handlers for which the name of a status field is enough. The four store lookups
 * write their request reducers out, as they also drop the old store and keep the URL.
 */
const { begins, fails } = requestMarks<State>();

export const productsReducers = {
  getMarketPlaceProductsByIDRequest: begins<CollectionRequest>('marketPlaceProductsByIDFetchingStatus'),
  getMarketPlaceProductsByIDSuccess(state: State, { payload }: PayloadAction<ProductListing>) {
    // With collection 5 held, its page 2 is added at the end, but page 2 of collection 7 replaces
    // the list, and so does any page 1. Rows are added in the order of arrival, so the pages have
    // to be asked for one after the other.
    state.marketPlaceProductsByID = joinPage(state.marketPlaceProductsByID, payload, (held) =>
      startsOver(held, payload),
    );
    state.marketPlaceProductsByIDFetchingStatus = 'done';
  },
  getMarketPlaceProductsByIDFailure: fails('marketPlaceProductsByIDFetchingStatus'),
  getMarketPlaceProductsByIDRequestForMiddleCarousel: begins<CollectionRequest>(
    'marketPlaceProductsByIDFetchingStatusForMiddleCarousel',
  ),
  getMarketPlaceProductsByIDSuccessForMiddleCarousel(
    state: State,
    { payload }: PayloadAction<ProductListing>,
  ) {
    // The same rule on a list of its own, so the two rows of the home can show different
    // collections and load further pages independently.
    state.marketPlaceProductsByIDForMiddleCarousel = joinPage(
      state.marketPlaceProductsByIDForMiddleCarousel,
      payload,
      (held) => startsOver(held, payload),
    );
    state.marketPlaceProductsByIDFetchingStatusForMiddleCarousel = 'done';
  },
  getMarketPlaceProductsByIDFailureForMiddleCarousel: fails(
    'marketPlaceProductsByIDFetchingStatusForMiddleCarousel',
  ),

  getMarketPlaceProductCollectionsRequest: begins<CollectionsRequest>(
    'marketPlaceProductCollectionFetchingStatus',
  ),
  getMarketPlaceProductCollectionsSuccess(state: State, { payload }: PayloadAction<ProductCollection[]>) {
    // Replaced whole and never joined: an empty answer leaves no collections.
    state.marketplaceProductCollections = payload;
    state.marketPlaceProductCollectionFetchingStatus = 'done';
  },
  getMarketPlaceProductCollectionsFailure: fails('marketPlaceProductCollectionFetchingStatus'),

  getProductCategoriesRequest: begins('productCategoriesFetchingStatus'),
  getProductCategoriesSuccess(state: State, { payload }: PayloadAction<ProductCategory[]>) {
    state.marketPlaceProductCategories = payload;
    state.productCategoriesFetchingStatus = 'done';
  },
  getProductCategoriesFailure: fails('productCategoriesFetchingStatus'),

  getPaginatedMarketPlaceProductsRequest: begins<ProductsRequest>(
    'paginatedMarketPlaceProductsFetchingStatus',
  ),
  getPaginatedMarketPlaceProductsSuccess(state: State, { payload }: PayloadAction<ProductListing>) {
    // The test looks at page, collection and search term only. After a change of brands, genders,
    // prices or sorting the list has to be loaded from page 1 again, or the new rows would be
    // added to those of the old filter.
    state.paginatedMarketPlaceProducts = joinPage(state.paginatedMarketPlaceProducts, payload, (held) =>
      startsOver(held, payload),
    );
    state.paginatedMarketPlaceProductsFetchingStatus = 'done';
  },
  getPaginatedMarketPlaceProductsFailure: fails('paginatedMarketPlaceProductsFetchingStatus'),

  getPaginatedMarketPlaceProductsRequestForSendingPower: begins<
    Pick<ProductsRequest, 'collection' | 'page' | 'limit' | 'searchTerm' | 'maxPrice'>
  >('paginatedMarketPlaceProductsFetchingStatusForSpendingPower'),
  getPaginatedMarketPlaceProductsSuccessForSendingPower(
    state: State,
    { payload }: PayloadAction<ProductListing>,
  ) {
    // A changed maxPrice leaves collection and search term equal, so only an answer with page 1
    // removes the rows found for the old price.
    state.paginatedMarketPlaceProductsForSpendingPower = joinPage(
      state.paginatedMarketPlaceProductsForSpendingPower,
      payload,
      (held) => startsOver(held, payload),
    );
    state.paginatedMarketPlaceProductsFetchingStatusForSpendingPower = 'done';
  },
  getPaginatedMarketPlaceProductsFailureForSendingPower: fails(
    'paginatedMarketPlaceProductsFetchingStatusForSpendingPower',
  ),

  getPaginatedMarketPlaceProductsRequestForStore: begins<
    Pick<ProductsRequest, 'page' | 'limit' | 'searchTerm' | 'brands'> & { storeSearch?: string | boolean }
  >('paginatedMarketPlaceProductsFetchingStatusForStore'),
  /** The list keeps the number of its first page: asking for that one again starts over. */
  getPaginatedMarketPlaceProductsSuccessForStore(state: State, { payload }: PayloadAction<ProductListing>) {
    // Take a list begun at page 0: page 1 is added while held.page stays 0, so a second page 0
    // replaces the rows. With startsOver, page 1 would throw away the rows of page 0. The
    // collection isn't compared here.
    state.paginatedMarketPlaceProductsForStore = joinPage(
      state.paginatedMarketPlaceProductsForStore,
      payload,
      (held) => held.searchTerm !== payload.searchTerm || held.page === payload.page,
    );
    state.paginatedMarketPlaceProductsFetchingStatusForStore = 'done';
  },
  getPaginatedMarketPlaceProductsFailureForStore: fails('paginatedMarketPlaceProductsFetchingStatusForStore'),

  getSimilarProductsRequest: begins<SimilarProductsRequest>('paginatedMarketPlaceProductsStatus'),
  getSimilarProductsSuccess(state: State, { payload }: PayloadAction<ProductPage>) {
    state.paginatedMarketPlaceProductsSuggested = payload;
    state.paginatedMarketPlaceProductsStatus = 'done';
  },
  getSimilarProductsFailure: fails('paginatedMarketPlaceProductsStatus'),

  getRecentlyViewedProductsRequest: begins('paginatedRecentlyViewedProductsFetchingStatus'),
  getRecentlyViewedProductsSuccess(state: State, { payload }: PayloadAction<ProductPage>) {
    state.paginatedRecentlyViewedProducts = payload;
    state.paginatedRecentlyViewedProductsFetchingStatus = 'done';
  },
  getRecentlyViewedProductsFailure: fails('paginatedRecentlyViewedProductsFetchingStatus'),
  /** The payload is the pressed product's id. */
  postProductClickRequest: begins<number>('productRecentlyViewedFetchingStatus'),
  // The recently viewed list isn't touched; it takes new rows only from
  // getRecentlyViewedProductsSuccess.
  postProductClickSuccess(state: State) {
    state.productRecentlyViewedFetchingStatus = 'done';
  },
  postProductClickFailure: fails('productRecentlyViewedFetchingStatus'),

  // The old store is dropped at once, so a screen can't open it while the new one is looked up.
  // The URL comes with the request and not with the answer, so it has to be kept now; a press
  // without one overwrites the URL of the press before.
  getProductStoreByMerchantRequest(state: State, { payload }: PayloadAction<ProductStoreRequest>) {
    state.isFetchingProductStore = 'inProgress';
    state.productStore = null;
    state.productUrl = payload.productUrl ?? null;
  },
  // Leaves productUrl as the request set it, so store and URL are both there once the status is
  // 'done'.
  getProductStoreByMerchantSuccess(state: State, { payload }: PayloadAction<Store>) {
    state.isFetchingProductStore = 'done';
    state.productStore = payload;
  },
  getProductStoreByMerchantFailure: fails('isFetchingProductStore'),
  // The same course in fields of its own: a press in the search leaves the store and URL of the
  // other screens alone.
  getProductStoreInSearchByMerchantRequest(state: State, { payload }: PayloadAction<ProductStoreRequest>) {
    state.isFetchingProductStoreInSearch = 'inProgress';
    state.productStoreInSearch = null;
    state.productUrlInSearch = payload.productUrl ?? '';
  },
  getProductStoreInSearchByMerchantSuccess(state: State, { payload }: PayloadAction<Store>) {
    state.isFetchingProductStoreInSearch = 'done';
    state.productStoreInSearch = payload;
  },
  getProductStoreInSearchByMerchantFailure: fails('isFetchingProductStoreInSearch'),
  // Puts all three fields back to their initial values. Without it the store and the status 'done'
  // of the last press would stay, and a reader could take them for the answer to a new one.
  resetProductStoreInSearch(state: State) {
    state.isFetchingProductStoreInSearch = 'initial';
    state.productStoreInSearch = null;
    state.productUrlInSearch = '';
  },
  // These fields aren't named in clearedProducts, so it is this reducer that sets the last store
  // back to null before a new lookup.
  getProductStoreInStoreSearchByMerchantRequest(
    state: State,
    { payload }: PayloadAction<ProductStoreRequest>,
  ) {
    state.isFetchingProductStoreInStoreSearch = 'inProgress';
    state.productStoreInStoreSearch = null;
    state.productUrlInStoreSearch = payload.productUrl ?? '';
  },
  getProductStoreInStoreSearchByMerchantSuccess(state: State, { payload }: PayloadAction<Store>) {
    state.isFetchingProductStoreInStoreSearch = 'done';
    state.productStoreInStoreSearch = payload;
  },
  getProductStoreInStoreSearchByMerchantFailure: fails('isFetchingProductStoreInStoreSearch'),
  // Status and store change together: a null store with 'inProgress' means that the lookup is
  // still running, while 'done' comes with a store.
  getProductInMultiStoreByMerchantRequest(state: State, { payload }: PayloadAction<ProductStoreRequest>) {
    state.fetchingProductMultiStoreStatus = 'inProgress';
    state.productMultiStore = null;
    state.multiStoreProductUrl = payload.productUrl ?? '';
  },
  getProductInMultiStoreByMerchantSuccess(state: State, { payload }: PayloadAction<Store>) {
    state.fetchingProductMultiStoreStatus = 'done';
    state.productMultiStore = payload;
  },
  getProductInMultiStoreByMerchantFailure: fails('fetchingProductMultiStoreStatus'),
};
