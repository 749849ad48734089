/*
 * Runs the product search, the store search and the price comparison as whole screens against a
 * test store. Each test signs in through `start`, draws a screen, then types, presses or reaches a
 * list's end through the small helpers below. Lists are judged by the data they are given as well
 * as by the text on screen. `loseRequests` makes matching requests fail until the function it
 * returns is called, which is how failure and retry are played through. The app and the query
 * cache are shared, so they are cleared after each test.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { httpClient } from '@/core/http/client';
import { queryClient } from '@/core/store/queryClient';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { getProduct } from '@/features/stores/products/model/productsApi';
import type { MarketPlaceProduct, ProductStore } from '@/features/stores/products/model/productTypes';
import { getCohortGroupsRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { carouselFields, storeRowFields } from './priceComparison/priceEventHelpers';
import { ProductMultiStoresScreen } from './priceComparison/ProductMultiStoresScreen';
import { ProductsSearchScreen } from './products/ProductsSearchScreen';
import type { StoresSearchParams } from './routes';
import { StoresSearch } from './stores/StoresSearch';

let app: TestStore;

/**
 * The order counts: the cohorts are asked for after signing in, and the wait ends when they have
 * been fetched. A screen drawn afterwards knows from its first drawing whether the shopper is a
 * member.
 */
async function start(options?: Parameters<typeof startTestStore>[0]) {
  app = await startTestStore(options);
  await app.signIn(phones.ava);
  app.store.dispatch(getCohortGroupsRequest());
  await waitForState(app, (state) => state.storeDirectorySlice.fetchedUserCohortsOnce);
}
afterEach(async () => {
  // The query client is one object for the whole file. Answers left in it could serve the next
  // test without a request, and a failure meant for that test would never happen.
  queryClient.clear();
  jest.restoreAllMocks();
  await app.stop();
});

/**
 * The pattern fits the placeholders of both search screens. It throws if two fields match at the
 * same time.
 */
const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText(/^Search/), text);
const press = async (name: string | RegExp) => fireEvent.press(await screen.findByRole('button', { name }));
/**
 * Finds a list by component type, because the tests read its props. A list may draw just part of
 * its rows, while `data` holds them all. A list that isn't there yet makes the next property
 * access throw, which `waitFor` takes as a reason to try again.
 */
const list = (testID: string) =>
  screen.UNSAFE_getAllByType(FlatList).find((one) => one.props.testID === testID)!;
const products = (): MarketPlaceProduct[] => list('products-list').props.data;
/**
 * No real scrolling happens in a test, so the list's handler is called directly, inside `act` to
 * let the state settle.
 */
const reachEnd = (testID: string) => act(() => list(testID).props.onEndReached());

describe('the products', () => {
  beforeEach(async () => {
    // With 45 products and 20 to a page, the pages end at 20, 40 and 45, so the third is a short
    // one.
    await start({ products: 45 });
    renderWithWrappers(<ProductsSearchScreen />, app);
    await waitFor(() => expect(products()).toHaveLength(20));
  });

  test('come page by page, none twice; a failed page keeps the rows and is asked for again', async () => {
    const mend = loseRequests(/v1\/products\?/, 500);
    reachEnd('products-list');
    await screen.findByText(/couldn’t load more products/);
    expect(products()).toHaveLength(20);
    mend();
    await press('Try again');
    await waitFor(() => expect(products()).toHaveLength(40));
    // The end is reached twice in a row, as quick scrolling may do. The ids must then be exactly 1
    // to 45 in order, so a page added twice or skipped would show.
    reachEnd('products-list');
    reachEnd('products-list');
    await waitFor(() =>
      expect(products().map(({ id }) => id)).toEqual([...Array(45).keys()].map((i) => i + 1)),
    );
  });

  test('answer the last term, though the one before it is answered later', async () => {
    let release: (() => void) | undefined;
    // Holds back the answer for "jacket" until `release` is called, while other answers pass
    // straight through. `release` is set when that answer arrives, so waiting for it proves that
    // the request was made.
    httpClient.interceptors.response.use(async (answer) => {
      if (answer.config.url?.includes('jacket')) await new Promise<void>((resolve) => (release = resolve));
      return answer;
    });
    type('jacket');
    await waitFor(() => expect(release).toBeDefined());
    // The rows of the search before must be gone while the new term waits.
    expect(products()).toEqual([]);
    // The spaces around the term mustn't keep it from finding the guitar.
    type(' guitar ');
    await screen.findByText(/Acoustic Guitar/);
    release?.();
    // The late answer has to be dealt with before the last check, or the test would pass without
    // having tried the case.
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    expect(products().map(({ title }) => title)).toEqual([expect.stringContaining('Guitar')]);
  });

  test('tell a failed search from one that found nothing', async () => {
    const mend = loseRequests(/v1\/products\?/, 500);
    type('zzz');
    await screen.findByText(/couldn’t load the products/);
    expect(screen.queryByText(/found nothing/)).toBeNull();
    mend();
    await press('Try again');
    await screen.findByText('We found nothing for "zzz"');
  });

  test('are narrowed by a price, and a reset empties its field and keeps the sheet', async () => {
    await press('Sort and filter');
    fireEvent.changeText(await screen.findByLabelText(/^Maximum/), '100');
    await screen.findByText('No products match these filters');
    // The sheet isn't opened again after this. Finding the field below therefore proves that the
    // sheet stayed open.
    await press('Reset');
    await waitFor(() => expect(products()).toHaveLength(20));
    expect(screen.getByLabelText(/^Maximum/)).toHaveDisplayValue('');
  });

  test('are narrowed by a store that was searched for in the sheet', async () => {
    await press('Sort and filter');
    await press('Search for more: Stores');
    // Capitals on purpose: the search has to find "Cinder" whatever the case.
    fireEvent.changeText(screen.getByPlaceholderText('Search'), 'CINDER');
    // Waits until one store is left, because `getByRole` throws when several checkboxes match.
    await waitFor(() => expect(screen.getAllByRole('checkbox').length).toBe(1));
    fireEvent.press(screen.getByRole('checkbox'));
    await waitFor(() => expect(products().map(({ brand }) => brand)).toEqual(['Cinder']));
  });

  test('of a category start without the term', async () => {
    type('jacket');
    await waitFor(() => expect(products()).toHaveLength(2));
    await press('Pets');
    await screen.findByText(/Pet Bowl/);
    expect(screen.getByPlaceholderText('Search products')).toHaveDisplayValue('');
  });
});

describe('the stores', () => {
  // `StoreOffers` is registered as a route so that pressing an offer has somewhere to go.
  const open = (params: StoresSearchParams) =>
    renderWithWrappers(<StoresSearch />, app, { params, routes: ['StoreOffers'] }).navigation;

  test('come page by page, and a failed page keeps the rows', async () => {
    await start();
    open({ code: '1' });
    const stores = () => list('stores-list').props.data;
    await waitFor(() => expect(stores().length).toBe(20));
    const mend = loseRequests(/v4\/stores$/, 500);
    reachEnd('stores-list');
    await screen.findByText(/couldn’t load more stores/);
    mend();
    await press('Try again');
    await waitFor(() => expect(stores().length).toBe(40));
  });

  test('that failed aren’t “nothing found”, even when no product matches', async () => {
    await start();
    const mend = loseRequests(/v4\/stores$/, 500);
    open({ code: '1', isSearching: true });
    await screen.findByText(/couldn’t load the stores/);
    // The stores have failed and the products come back empty. That mix must still read as a
    // failure, since nobody knows yet whether a store matches.
    type('amazonzz');
    await waitFor(() => expect(products()).toEqual([]));
    // A wrong "found nothing" could appear once the last request ends, so the check waits for
    // that.
    await waitFor(() => expect(queryClient.isFetching()).toBe(0));
    await screen.findByText(/couldn’t load the stores/);
    expect(screen.queryByText(/found nothing/)).toBeNull();
    mend();
    await press('Try again');
    await screen.findByText('We found nothing for "amazonzz"');
  });

  test('offer Lumivo to who may join, before a search and after one without results', async () => {
    await start();
    open({ code: '1', isSearching: true });
    await screen.findByText('Shop almost anywhere');
    type('pixel');
    await screen.findByTestId('matching-stores');
    expect(screen.queryByText(/With Lumivo/)).toBeNull();
    // "pixel" found stores and hid the offer; "zzz" finds none and brings it back. This shopper
    // isn't a member, so the web search stays away.
    type('zzz');
    await screen.findByText('Can’t find your store?');
    expect(screen.queryByText(/Search Google/)).toBeNull();
  });

  test('offer a member the web, once a term', async () => {
    await start({ cohorts: { vorpla_lumivo_member: true, vorpla_lumivo_preview: false } });
    const shown = jest.spyOn(GAEventCatalog.GoogleSearchBanner, 'BannerShown');
    open({ code: '4' });
    for (const term of ['pixel', 'zzz']) {
      type(term);
      await screen.findByText(`Search Google for “${term}”`);
    }
    // The whole list of calls is compared, so an event sent again by a later drawing of the same
    // term would fail here.
    expect(shown.mock.calls).toEqual([
      ['pixel', 'store_search'],
      ['zzz', 'store_search'],
    ]);
    expect(screen.queryByText(/With Lumivo/)).toBeNull();
  });

  test('are all shown for a kind of list that only a link knows', async () => {
    await start();
    // A plain lookup of this key on an object finds its prototype, which is truthy but no text
    // key. The title has to fall back instead.
    open({ code: '1', storeType: '__proto__' as StoresSearchParams['storeType'] });
    expect(await screen.findByText('All stores')).toBeVisible();
  });

  test('open a tile’s offer on its page', async () => {
    await start();
    const navigation = open({ code: '3' });
    await screen.findByText('Petal Press');
    // The id and the offer's text are taken from the loaded row, so the test depends on the
    // store's name alone.
    const { id, offer } = list('stores-list').props.data.find(
      (one: { name: string }) => one.name === 'Petal Press',
    );
    fireEvent.press(screen.getAllByText(offer)[0]);
    expect(navigation.getCurrentRoute()).toMatchObject({ name: 'StoreOffers', params: { storeId: id } });
  });
});

describe('a comparison', () => {
  beforeEach(() => start());
  const open = (params: object) => renderWithWrappers(<ProductMultiStoresScreen />, app, { params });
  // Equal prices mean no reduction. `more` is spread last, so a test can raise the original price
  // or hide the price.
  const priced = (cents: number, more?: Partial<ProductStore>) => ({
    shopper_price_in_cents: cents,
    original_price_in_cents: cents,
    ...more,
  });

  test('puts the lowest price first, and gives no hidden price away', async () => {
    const product = await getProduct(2);
    // The hidden price of $10.00 is the lowest of the three, yet it must come last. The expected
    // order is $20.00, $30.00, then the hidden one.
    const changes = [
      priced(1000, { hide_price: true, original_price_in_cents: 5000 }),
      priced(3000),
      priced(2000, { original_price_in_cents: 2500 }),
    ];
    product.product_stores = changes.map((change, i) => ({ ...product.product_stores[i], ...change }));
    open({ product, productId: '2' });
    const [first, second, third] = screen.getAllByTestId('store-price');
    expect(first).toHaveTextContent(/Best price\$20\.00\$25\.00/);
    // The pattern allows a single dollar sign: a store without a reduction shows no second price.
    expect(second).toHaveTextContent(/^[^$]*\$30\.00[^$]*$/);
    expect(third).toHaveTextContent(/See price/);
    expect(screen.getByText('From $20.00')).toBeOnTheScreen();
    // Neither the hidden price nor its original may appear anywhere, including in the "From" line.
    expect(screen.queryByText(/\$(10|50)\.00/)).toBeNull();
  });

  test('shows the product of a link, not the one that was open before', async () => {
    // The product handed over and the id disagree on purpose: the id has to win.
    open({ product: await getProduct(2), productId: '3' });
    await screen.findByText(/Lounge Chair/);
    expect(screen.queryByText(/Headphones/)).toBeNull();
  });

  test('tells a product that is gone from one that didn’t load', async () => {
    // The same id first fails with a 500 and then gets a real answer, so the two messages can't be
    // confused.
    const mend = loseRequests(/products\/9999/, 500);
    open({ productId: '9999' });
    await screen.findByText(/couldn’t load this product/);
    mend();
    await press('Try again');
    await screen.findByText('This product is no longer available');
  });

  test('names a store in its events only where there is one', async () => {
    const product = await getProduct(2);
    const [first, second] = product.product_stores;
    expect(storeRowFields(product, second)).toMatchObject({
      storeID: second.id,
      checkoutAmount: String(second.shopper_price_in_cents),
    });
    // The carousel's event belongs to no single store: its id is null, while the merchant is taken
    // from the first store. The filter values are text, so a missing price is sent as "null".
    expect(carouselFields(product, 'brand')).toMatchObject({
      storeID: null,
      uuid: first.merchant_uuid,
      filter_categories: { productStoreShopperPrice: 'null', productPriceIsHidden: 'false' },
    });
  });
});
