/*
 * Checks the reducer of storeDirectorySlice by running actions through it from its initial state
 * and looking at the state that results. Two tables cover lists that arrive in pages: product
 * listings, which either grow or start over, and saved products, where a page can also be retried.
 * The other tests cover wishlists, counts for filters, the matching of ads to stores, favorites
 * and the clearing of products. The data is made by small helpers and cast to the full types, so
 * it holds little more than an id.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import type { MarketPlaceProduct, SavedItemsPage } from '@/features/stores/products/model/productTypes';
import { setFavoriteLocally } from './storeDirectoryActions';
import * as slice from './storeDirectorySlice';
import type { Store } from './types';

/**
 * An undefined state makes the reducer supply its initial one, so no test inherits anything from
 * another. The cast only satisfies the type of the parameter.
 */
const reduce = (...actions: UnknownAction[]) =>
  actions.reduce(slice.storeDirectorySliceReducer, undefined as never);

const product = (id: number) => ({ id }) as MarketPlaceProduct;
/**
 * Missing rows give undefined and not an empty text, so a list that was never filled can't pass
 * for an empty one.
 */
const ids = (rows: { id: number | string }[] | undefined) => rows?.map(({ id }) => id).join();

/** A page of one product. */
type Page = [page: number, id: number, change?: { collectionID?: number; searchTerm?: string }];
/**
 * With 9 pages in total, none of the pages used below is the last. The change is spread at the end
 * and adds the collection or the term that sets a page apart.
 */
const listing = ([page, id, change]: Page) => ({ rows: [product(id)], page, total_pages: 9, ...change });

/**
 * An action creator with the field it fills. Thanks to as const the name keeps its literal type,
 * so the field can be read from the state with its own type.
 */
const search = [slice.getPaginatedMarketPlaceProductsSuccess, 'paginatedMarketPlaceProducts'] as const;
const power = [
  slice.getPaginatedMarketPlaceProductsSuccessForSendingPower,
  'paginatedMarketPlaceProductsForSpendingPower',
] as const;
const inStore = [
  slice.getPaginatedMarketPlaceProductsSuccessForStore,
  'paginatedMarketPlaceProductsForStore',
] as const;
const row = [slice.getMarketPlaceProductsByIDSuccess, 'marketPlaceProductsByID'] as const;

// After the pages come the expected ids and the page number that the held list reports. Adding
// leaves that number alone: pages 1, 2 and 3 give '1,2,3' and still 1. Starting over takes the new
// page whole, so a page 2 for another term gives '2' and 2.
test.each<[string, typeof search | typeof power | typeof inStore | typeof row, Page[], string, number]>([
  [
    'search: a later page goes to the end',
    search,
    [
      [1, 1],
      [2, 2],
      [3, 3],
    ],
    '1,2,3',
    1,
  ],
  [
    'search: the first page starts over',
    search,
    [
      [1, 1],
      [2, 2],
      [1, 3],
    ],
    '3',
    1,
  ],
  [
    'search: another term starts over',
    search,
    [
      [1, 1],
      [2, 2, { searchTerm: 'hat' }],
    ],
    '2',
    2,
  ],
  [
    'spending power: the first page starts over',
    power,
    [
      [1, 1],
      [1, 2],
    ],
    '2',
    1,
  ],
  [
    'spending power: another collection starts over',
    power,
    [
      [1, 1],
      [2, 2, { collectionID: 5 }],
    ],
    '2',
    2,
  ],
  [
    'store search: a later page goes to the end',
    inStore,
    [
      [1, 1],
      [2, 2],
      [3, 3],
    ],
    '1,2,3',
    1,
  ],
  [
    'store search: the first page starts over',
    inStore,
    [
      [1, 1],
      [2, 2],
      [1, 3],
    ],
    '3',
    1,
  ],
  [
    'store search: a collection makes no difference',
    inStore,
    [
      [1, 1],
      [2, 2, { collectionID: 5 }],
    ],
    '1,2',
    1,
  ],
  [
    'row: a reload doesn’t double it',
    row,
    [
      [1, 1],
      [1, 2],
    ],
    '2',
    1,
  ],
  [
    'row: another collection starts over',
    row,
    [
      [1, 1],
      [2, 2, { collectionID: 5 }],
    ],
    '2',
    2,
  ],
])('%s', (_, [done, field], pages, rows, page) => {
  // One action for each page, in the order of the table.
  const held = reduce(...pages.map((one) => done(listing(one))))[field];
  expect(ids(held?.rows)).toBe(rows);
  expect(held?.page).toBe(page);
});

/**
 * The limit is 2, so page 2 begins at index 2 of the joined rows. A page may carry fewer rows than
 * that.
 */
const saved = (page: number, ...rows: number[]): SavedItemsPage => ({
  page,
  limit: 2,
  total_pages: 3,
  rows: rows.map(product),
});

// Here the page number moves on with the rows, unlike in the table above. A retry replaces from
// where its page begins: [1, 2, 3, 4] and page 2 again with [5, 6] give [1, 2, 5, 6]. Once page 3
// is in, a page 2 that arrives afterwards changes neither the rows nor the number.
test.each<[string, SavedItemsPage[], string, number]>([
  ['pages follow one another', [saved(1, 1, 2), saved(2, 3, 4)], '1,2,3,4', 2],
  ['a retry takes the place of its page', [saved(1, 1, 2), saved(2, 3, 4), saved(2, 5, 6)], '1,2,5,6', 2],
  ['a retry of a page that has grown', [saved(1, 1, 2), saved(2, 3), saved(2, 3, 4)], '1,2,3,4', 2],
  ['the first page starts over', [saved(1, 1, 2), saved(2, 3), saved(1, 9)], '9', 1],
  ['an earlier page is too late', [saved(1, 1, 2), saved(3, 5), saved(2, 3, 4)], '1,2,5', 3],
])('saved products: %s', (_, pages, rows, page) => {
  const { savedItems, savedItemsFetchingStatus } = reduce(...pages.map(slice.getSavedItemsSuccess));
  expect(ids(savedItems.rows)).toBe(rows);
  expect(savedItems.page).toBe(page);
  // Holds for the late page as well: its rows are ignored, but the fetching still ends.
  expect(savedItemsFetchingStatus).toBe('done');
});

test('one list of products changes in its place', () => {
  const page = { page: 1, limit: 10, total_pages: 1 };
  // Both groups share the id 1 and the name, so only the uuid can tell them apart.
  const group = { id: 1, uuid: 'a', name: 'Old', product_count: 0, product_image_urls: [], product_ids: [] };
  // Group a is renamed, the update for an unknown uuid neither changes nor adds a group, and b is
  // deleted, which leaves a single 'New'.
  const { wishlists } = reduce(
    slice.getWishlistsSuccess({ ...page, wishlist_groups: [group, { ...group, uuid: 'b' }] }),
    slice.updateWishlistsSuccess({ ...group, name: 'New' }),
    slice.updateWishlistsSuccess({ ...group, uuid: 'unknown' }),
    slice.deleteWishlistsSuccess({ uuid: 'b' }),
  );
  expect(wishlists.wishlist_groups.map(({ name }) => name)).toEqual(['New']);
});

test('counts for the filters', () => {
  // Turns the pair ['Fern', 3] into { key: 'Fern', doc_count: 3 }.
  const buckets = (...entries: [string, number][]) => ({
    buckets: entries.map(([key, doc_count]) => ({ key, doc_count })),
  });
  const state = reduce(
    slice.getProductBrandAggregationsSuccess({ aggregations: { top_brands: buckets(['Fern', 3]) } }),
    slice.getProductGenderAggregationsSuccess({ aggregations: { gender: buckets(['men', 2]) } }),
    slice.getProductDiscountAggregationsSuccess({ aggregations: { discount: buckets() } }),
    slice.getBrandsSearchAggregationsSuccess({}),
  );
  // Nothing to count looks different in each field: brands that weren't sent are an empty object,
  // a missing gender is 0, and discounts without buckets are undefined.
  expect(state.productBrandAggregations).toEqual({ topBrands: { Fern: 3 }, forceBrands: {} });
  expect(state.productGenderAggregations).toEqual({ genders: { women: 0, men: 2 } });
  expect(state.productDiscountAggregations).toEqual({ discounts: undefined });
  expect(state.brandsSearchAggregations).toEqual({ topBrands: {} });
});

/**
 * Without further arguments the store has an empty list of ad ids, which is the case of a store
 * with no ads.
 */
const store = (id: number, ...adIds: string[]) => ({ id, ad_marketplace_ids: adIds }) as Store;
const ad = (adv_id: string) => ({ adv_id, image_url: '', click_url: '', impression_url: '' });

test('ads go to the stores they were sold for', () => {
  const state = reduce(
    slice.getAMPSuggestProductAdsSuccess({
      product_ads: [ad('x'), ad('b'), ad('a')],
      stores: [store(1, 'a', 'b'), store(2, 'b'), store(3)],
    }),
    slice.setAMPSuggestProductAdImpressionTriggered(1),
  );
  // No store names 'x', so that ad is dropped; the others keep the order in which they were sent.
  expect(state.ampSuggestedProducts.map(({ adv_id }) => adv_id)).toEqual(['b', 'a']);
  // Only the mark at index 1 is raised. There are three marks although two ads were kept.
  expect(state.ampSuggestedProductImpressions).toEqual([false, true, false]);
  // Store 1 names 'a' before 'b' but gets 'b', since the order of the ads decides. Store 2 gets
  // the same ad, and store 3 none.
  expect(
    state.ampSuggestedProductAdsStores.map((one) => one.ad_marketplace_paid_product_suggestion?.adv_id),
  ).toEqual(['b', 'b', undefined]);
});

test('a heart changes in every list of its own', () => {
  // Store 2 is in both lists, as separate objects. The action comes from storeDirectoryActions, so
  // this slice has to answer it beside the directory's own reducer.
  const state = reduce(
    slice.getCashbackStoresSuccess([store(1), store(2)]),
    slice.getGiftCardStoresSuccess([store(2)]),
    setFavoriteLocally(2, true),
  );
  // Store 1 never got the field, and !! turns its undefined into false.
  expect([...state.cashbackStores, ...state.giftCardStores].map((one) => !!one.is_favorite)).toEqual([
    false,
    true,
    true,
  ]);
});

test('a changed account drops the products it was shown, but no list of the store search', () => {
  // The lists are filled before the clearing, so a null afterwards shows that it was really
  // emptied.
  const state = reduce(
    ...[search, power, inStore, row].map(([done]) => done(listing([1, 1]))),
    slice.getAMPFindStoreTilesSuccess({ tiles: [], stores: [store(1)] }),
    slice.clearAllProductData(),
  );
  expect(state.paginatedMarketPlaceProducts).toBeNull();
  expect(state.marketPlaceProductsByID).toBeNull();
  // The store's product search and the stores from the ad tiles outlast the clearing.
  expect(state.paginatedMarketPlaceProductsForStore?.rows).toHaveLength(1);
  expect(state.ampFeaturedSearchesStores).toHaveLength(1);
});
