/*
 * Runs the product cards, the product requests and the store slice against a test store that is
 * started and signed in anew before each test and stopped after it. Product 3 is fetched in the
 * same set-up and is the base that tests spread and override, so a case states only the fields it
 * is about. Requests are either dispatched to the slice or called directly; after a dispatch the
 * tests wait on a status field before they read what the slice holds.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { FlatList, Pressable } from 'react-native';
import { loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import * as slice from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { ProductCard } from '../cards/ProductCard';
import { VerticalProductsList } from '../cards/VerticalProductsList';
import { bestCashbackProgram, formatTimeLeft } from './productHelpers';
import { getPaginatedMarketPlaceProducts, getProduct } from './productsApi';
import type { MarketPlaceProduct, ProductStore } from './productTypes';
import { useHandleMarketPlaceProductNavigation } from './useHandleMarketPlaceProductNavigation';

let app: TestStore;
let plain: MarketPlaceProduct;
/**
 * Reads the state again at each call, so a condition given to `waitForState` sees the current
 * slice and not an old snapshot.
 */
const held = () => app.store.getState().storeDirectorySlice;

beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
  plain = await getProduct(3);
});
afterEach(() => app.stop());

/**
 * The list price comes first and the price paid second, both in cents: `priced(3000, 1990)` is
 * $30.00 lowered to $19.90.
 */
const priced = (original: number, price: number) => ({
  min_original_price_in_cents: original,
  min_shopper_price_in_cents: price,
});
/**
 * A negative number gives a time in the past. The table below calls this while the tests are being
 * defined, so a little time has already gone when a card is drawn; 25.5 hours may therefore read
 * 25:29 as well as 25:30.
 */
const inHours = (hours: number) => new Date(Date.now() + hours * 3_600_000).toISOString();
/**
 * Start and end are hours from now. The prices would give 33% off, so a case that expects no "off"
 * shows that the timer changes what the badge says.
 */
const timer = (from: number, to: number, message_override = '') => ({
  ...priced(3000, 2000),
  product_timer: { timer_start: inHours(from), timer_end: inHours(to), message_override },
});

// Each row holds the change to the product, the change to its one store, the texts that must be
// there and those that must not. A string has to match a whole text, so "Only today" passes only
// if the longer message is cut. Percentages are rounded to the nearest: 1010 of 3000 is 33.67,
// shown as 34, and 1000 of 3000 is shown as 33.
test.each<
  [string, Partial<MarketPlaceProduct>, Partial<ProductStore>, (string | RegExp)[], (string | RegExp)[]]
>([
  ['a lowered price', priced(3000, 1990), {}, ['$19.90', '$30.00', '34% off'], []],
  ['equal prices', priced(3000, 3000), {}, ['$30.00'], [/off/]],
  ['no list price', priced(0, 2500), {}, ['$25.00'], ['$0.00', /off/]],
  ['a list price below what is paid', priced(2000, 2500), {}, ['$25.00'], ['$20.00']],
  ['a hidden price', priced(3000, 2000), { hide_price: true }, ['See price at store', '33% off'], [/\$/]],
  ['low stock', {}, { inventory_quantity: 14 }, ['14 left'], []],
  ['enough stock', {}, { inventory_quantity: 15 }, [], [/left/]],
  ['a timer of more than a day', timer(-1, 25.5), {}, [/^25:(29|30):\d\d$/], [/off/]],
  ['a timer with a message', timer(-1, 1, 'Only today, really'), {}, ['Only today'], []],
  ['a timer that has ended', timer(-2, -1), {}, ['$20.00'], [/off/, /:/]],
])('a card with %s', (_, change, storeChange, shown, absent) => {
  const product = { ...plain, ...change };
  // The store repeats the changed product's prices, so the two agree whichever of them the card
  // reads. `storeChange` is spread last below and wins over both.
  const prices = {
    shopper_price_in_cents: product.min_shopper_price_in_cents,
    original_price_in_cents: product.min_original_price_in_cents,
  };
  product.product_stores = [{ ...plain.product_stores[0], ...prices, ...storeChange }];
  renderWithWrappers(<ProductCard product={product} containerWidth={170} containerHeight={260} />, app);
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy();
  for (const text of absent) expect(screen.queryByText(text)).toBeNull();
});

test.each([
  ['with its stores', true, ['$20.00', '$25.00', '20% off']],
  ['without them', false, ['$30.00', '$40.00', '25% off']],
])('a card %s names the price that a press leads to', (_, showProductStores, shown) => {
  // Each row is the list price, the price paid and whether it is hidden. The lowest price, 1000,
  // is hidden, so with stores the card names the cheapest visible offer: 2000 of 2500, 20% off.
  // Without them it names the first offer: 3000 of 4000, 25% off.
  const offers = [
    [4000, 3000, false],
    [5000, 1000, true],
    [2500, 2000, false],
  ] as const;
  const product_stores = offers.map(([original_price_in_cents, shopper_price_in_cents, hide_price]) => ({
    ...plain.product_stores[0],
    original_price_in_cents,
    shopper_price_in_cents,
    hide_price,
  }));
  const product = { ...plain, ...priced(2500, 1000), product_stores };
  const size = { containerWidth: 170, containerHeight: 260 };
  renderWithWrappers(<ProductCard {...size} {...{ product, showProductStores }} />, app);
  for (const text of shown) expect(screen.getByText(text)).toBeTruthy();
});

test('the best cashback is the first of the highest, and a countdown drops its milliseconds', () => {
  // Two stores share the rate of 5 and differ in `is_up_to`, which tells the first of them from
  // the second.
  const stores = [
    [3, false],
    [5, true],
    [5, false],
  ].map(([cashback_rate, is_up_to]) => ({ cashback_program: { cashback_rate, is_up_to } }) as ProductStore);
  expect(bestCashbackProgram(stores)).toEqual({ cashback_rate: 5, is_up_to: true });
  expect(formatTimeLeft(1500)).toBe('00:00:01');
});

test('paging through the whole shop by price neither skips nor doubles, and no two pictures are the same', async () => {
  const rows: MarketPlaceProduct[] = [];
  // Pages count from 1 and are awaited in turn, so the rows stay in price order across page
  // borders. Six pages of 100 have room for the 576 products, with 76 on the last.
  for (let page = 1; page <= 6; page++)
    rows.push(
      ...(
        await getPaginatedMarketPlaceProducts({
          page,
          limit: 100,
          sortBy: 'min_shopper_price_in_cents',
          sortDirection: 'asc',
        })
      ).rows,
    );
  const prices = rows.map((row) => row.min_shopper_price_in_cents);
  expect(new Set(rows.map((row) => row.id)).size).toBe(576);
  expect(new Set(rows.map((row) => row.image_url)).size).toBe(576);
  // `sort` works in place, so a copy is sorted; otherwise the list would be compared with itself.
  expect(prices).toEqual([...prices].sort((a, b) => a - b));
});

test('a listing answers the last term, as it was typed; a failed next page keeps its rows', async () => {
  const ask = (searchTerm: string, page: number) =>
    app.store.dispatch(slice.getPaginatedMarketPlaceProductsRequest({ searchTerm, page, limit: 5 }));
  // Both terms are asked for without a wait between them, so the answer to the first must not end
  // up as the result.
  ask('jacket', 1);
  ask('Múg', 1);
  await waitForState(app, () => held().paginatedMarketPlaceProductsFetchingStatus === 'done');
  // Matching requests fail from here until `mend` is called, which makes the second page end in an
  // error.
  const mend = loseRequests(/GET \/v1\/products\?/);
  ask('Múg', 2);
  await waitForState(app, () => held().paginatedMarketPlaceProductsFetchingStatus === 'error');
  mend();
  expect(held().paginatedMarketPlaceProducts?.searchTerm).toBe('Múg');
  // Comparing with five `true`s checks the number of rows along with their titles; an empty list
  // would not pass.
  expect(held().paginatedMarketPlaceProducts?.rows.map((row) => /Mug/.test(row.title))).toEqual(
    Array(5).fill(true),
  );
});

test('tiles get their stores, and of two versions that share a list the later request holds', async () => {
  app.store.dispatch(slice.getAMPFindStoreTilesRequest({ apiVersion: '1.2' }));
  app.store.dispatch(slice.getAMPSuggestTextAdsV2Request({ qt: 'north' }));
  // This answer is expected in the fields ending in V2 too, and as the later request it must leave
  // the list empty.
  app.store.dispatch(slice.getAMPSuggestTextAdsV3Request({ qt: 'nobody' }));
  await waitForState(
    app,
    () =>
      held().ampFeaturedSearchesStoresStatus === 'done' &&
      held().ampSuggestedSearchesTextAdsStoresStatusV2 === 'done',
  );
  // The result isn't used. The round trip gives a late answer to the earlier request time to
  // arrive and spoil the list, if it could.
  await getProduct(1);
  expect(
    held().ampFeaturedSearchesStores.map((store) => store.ad_marketplace_tile?.name === store.name),
  ).toEqual(Array(5).fill(true));
  expect(held().ampSuggestedSearchesTextAdsStoresV2).toEqual([]);
});

test('a sponsored entry is counted once it is seen, and is pressed with its position', async () => {
  app.store.dispatch(slice.getAMPSuggestProductAdsRequest({ qt: 'jacket' }));
  await waitForState(app, () => held().ampSuggestedProductsStatus === 'done');
  const [ad] = held().ampSuggestedProducts;
  // The entry is tied to its ad by `ampProductId`, which has to equal the ad's `adv_id` as a
  // number.
  const entry = { ...plain, id: 0, ampProductId: Number(ad.adv_id) };
  const onPress = jest.fn();
  renderWithWrappers(<VerticalProductsList products={[plain, entry]} onProductPress={onPress} />, app);
  expect(screen.queryByTestId('impression-pixel')).toBeNull();

  // Nothing is laid out in a test, so the list never reports visible rows by itself and the event
  // is fired by hand. Index 1 is the entry's place after `plain`, and the impression is stored
  // under it.
  const seen = [{ item: entry, index: 1, key: 'entry', isViewable: true }];
  fireEvent(screen.UNSAFE_getByType(FlatList), 'viewableItemsChanged', {
    viewableItems: seen,
    changed: seen,
  });
  expect(held().ampSuggestedProductImpressions[1]).toBe(true);
  expect(screen.getByTestId('impression-pixel')).toBeTruthy();

  fireEvent.press(screen.getByText('Sponsored'));
  fireEvent.press(screen.getByText(plain.title));
  expect(onPress.mock.calls).toEqual([[entry, 1], [plain]]);
  // Pressing the ordinary product also puts it first among the recently viewed. The wait is inside
  // `act` because the list is still mounted while the state changes.
  await act(() => waitForState(app, () => held().paginatedRecentlyViewedProducts?.rows[0]?.id === plain.id));
});

test('a product of a store that isn’t known yet opens after the look-up, once', async () => {
  const open = jest.fn();
  function Host() {
    const press = useHandleMarketPlaceProductNavigation(open);
    return <Pressable accessibilityRole="button" onPress={() => press(plain)} />;
  }
  renderWithWrappers(<Host />, app);
  fireEvent.press(screen.getByRole('button'));
  // The second press comes while the look-up for the first is still awaited, and must not lead to
  // a second opening.
  fireEvent.press(screen.getByRole('button'));
  await waitFor(() => expect(open).toHaveBeenCalled());
  const [offer] = plain.product_stores;
  expect(open.mock.calls).toEqual([
    [expect.objectContaining({ id: offer.id }), { productUrl: offer.product_url }],
  ]);
});
