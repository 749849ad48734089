/*
 * Checks hearts and saved items against a test back end, with the real store and product cards in
 * between. Each test starts with a fresh store and a signed-in shopper, then dispatches or
 * presses, waits for the state to settle, and compares what the shopper sees with what the back
 * end holds. Requests or answers are lost on purpose to tell a refusal from an unknown outcome.
 * Those faults and the interceptors have to be undone within the test that sets them.
 */
import { Profiler, useState } from 'react';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { httpClient } from '@/core/http/client';
import { ProductCard } from '@/features/stores/products/cards/ProductCard';
import * as api from '@/features/stores/products/model/productsApi';
import type { WishlistGroup } from '@/features/stores/products/model/productTypes';
import {
  selectIsProductChanging,
  selectIsProductSaved,
} from '@/features/stores/storeDirectory/model/state/savedItemsSelectors';
import {
  getSavedItemsRequest,
  getWishlistsRequest,
  updateSavedItemsRequest,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { NavigationService } from '@/navigation/routes/service';
import { loseAnswers, loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore, waitForState } from '@/testing/testStore';
import { nextPageOf } from './model/wishlistHelpers';

/**
 * A product that the shopper has not saved at the start.
 */
const NEW = 3;
/**
 * Saved from the start, and also a member of “Camping trip”.
 */
const SAVED = 41;
/**
 * Matches removals as well as saves: both are sent as a POST that differs in `is_delete`.
 */
const SAVING = /POST \/v1\/wishlists\/items/;

const wait = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

let app: TestStore;
const held = () => app.store.getState().storeDirectorySlice;
const isShownSaved = (id: number) => selectIsProductSaved(app.store.getState(), id);
const toast = () => app.store.getState().snackBarGlobalSlice.props.text;
/**
 * Waiting inside `act` lets React apply the store's changes before the test looks at the screen.
 */
const until = (isReached: () => boolean) => act(() => waitForState(app, isReached));
/**
 * Ends after a failure as well as after a success; it says only that no change is under way for
 * the product.
 */
const settled = (id: number) => until(() => !selectIsProductChanging(app.store.getState(), id));
const listNamed = async (name: string) =>
  (await api.getPaginatedWishlists()).wishlist_groups.find((list) => list.name === name);

beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
});
afterEach(() => app.stop());

/** The product's card and a neighbour's. Answers how often the neighbour is drawn from now on. */
async function showCard(id: number, wishlist?: WishlistGroup) {
  // Product 4 is the bystander whose card should not be redrawn when the other heart changes.
  const [product, neighbour] = await Promise.all([api.getProduct(id), api.getProduct(4)]);
  const size = { containerWidth: 170, containerHeight: 260 };
  const onRender = jest.fn();
  renderWithWrappers(
    <>
      <ProductCard product={product} wishlist={wishlist} {...size} />
      <Profiler id="neighbour" onRender={onRender}>
        <ProductCard product={neighbour} {...size} />
      </Profiler>
    </>,
    app,
  );
  // Loading the saved ids may redraw both cards. The count is cleared after that, so it covers
  // only what the test does itself.
  await until(() => held().savedItemIdsFetchingStatus === 'done');
  onRender.mockClear();
  const heart = screen.getByLabelText(new RegExp(product.title));
  return { pressHeart: () => fireEvent.press(heart), onRender };
}

test.each([[[true, false]], [[true, false, true]], [[true, true, false, true, false]]])(
  'quick changes %j end in the last one, on screen all the way and at the back end',
  async (wishes) => {
    // Dispatched in one go without waiting, so later wishes arrive while the first is still being
    // handled.
    for (const wish of wishes)
      app.store.dispatch(updateSavedItemsRequest({ product_id: NEW, is_delete: !wish }));
    // Gathers every value shown from here on. For [true, false, true] the set starts as {true} and
    // has to stay so; a single flicker to false would add a second entry.
    const shown = new Set([isShownSaved(NEW)]);
    const stop = app.store.subscribe(() => shown.add(isShownSaved(NEW)));
    // The change being over is not enough: the ids must be loaded too, or a late answer could
    // still alter the heart unseen.
    await until(
      () =>
        !selectIsProductChanging(app.store.getState(), NEW) && held().savedItemIdsFetchingStatus === 'done',
    );
    stop();
    expect([...shown]).toEqual([wishes.at(-1)]);
    // The answer is looked up by product id, and `!!` turns a missing entry into false.
    expect(!!(await api.getSavedItemIds())[NEW]).toBe(wishes.at(-1));
  },
);

test('a product that is removed and saved again at once keeps its place', async () => {
  app.store.dispatch(getSavedItemsRequest());
  await until(() => held().savedItemsFetchingStatus === 'done');
  // Looks at the rows of the list, not at the heart's state, since it is the row that must not
  // vanish.
  const isListed = () => held().savedItems.rows.some(({ id }) => id === SAVED);
  const listed = new Set([isListed()]);
  const stop = app.store.subscribe(() => listed.add(isListed()));
  // The list could be loaded anew between the two.
  const slowSave = httpClient.interceptors.request.use(async (config) => {
    // Only the save is held back, by 200 ms. The removal goes through at once, which leaves time
    // for a reload that would find the product gone.
    if ((config.data as { is_delete?: boolean } | undefined)?.is_delete === false) await wait(200);
    return config;
  });
  for (const is_delete of [true, false])
    app.store.dispatch(updateSavedItemsRequest({ product_id: SAVED, is_delete }));
  await settled(SAVED);
  await until(() => held().savedItemsFetchingStatus === 'done');
  httpClient.interceptors.request.eject(slowSave);
  stop();
  // One `true` means that the row was there after every change of the state, not just at the end.
  expect([...listed]).toEqual([true]);
});

test('a refused save goes back with a word; one whose answer was lost is found', async () => {
  // A status of 400 is a clear refusal, so the heart goes back and the shopper is told.
  let mend = loseRequests(SAVING, 400);
  app.store.dispatch(updateSavedItemsRequest({ product_id: NEW, is_delete: false }));
  await settled(NEW);
  mend();
  expect(isShownSaved(NEW)).toBe(false);
  expect(toast()).toMatch(/couldn’t save/);

  // Here the request gets through and only its answer is lost. The heart can't be settled from the
  // reply, so the test waits for the ids to be loaded and finds the product saved.
  mend = loseAnswers(SAVING);
  app.store.dispatch(updateSavedItemsRequest({ product_id: NEW, is_delete: false }));
  await until(() => held().savedItemIdsFetchingStatus === 'done');
  mend();
  expect(isShownSaved(NEW)).toBe(true);
});

test('a heart fills at once and draws no other card; two lists take the product', async () => {
  const { pressHeart, onRender } = await showCard(NEW);
  // The second press comes before the first is answered and must not undo the save.
  pressHeart();
  pressHeart();
  expect(isShownSaved(NEW)).toBe(true);
  fireEvent.press(await screen.findByText('Camping trip'));
  fireEvent.press(screen.getByText('New apartment'));
  // Both counts have to show up before the back end is asked, so the additions are through by
  // then.
  await screen.findByText('4 products');
  await screen.findByText('6 products');
  expect((await listNamed('Camping trip'))?.product_ids).toContain(NEW);
  // Saving, the sheet and two additions have passed by now without drawing the neighbour once.
  expect(onRender).not.toHaveBeenCalled();
});

test('“removed” comes only once the back end has said so, and the lists lose the product', async () => {
  // The heart of a saved product doesn't remove it straight away; it opens a sheet that offers
  // this.
  (await showCard(SAVED)).pressHeart();
  const mend = loseRequests(SAVING, 400);
  fireEvent.press(await screen.findByText('Remove'));
  await settled(SAVED);
  mend();
  expect(toast()).toMatch(/couldn’t remove/);

  // The sheet is still open after the refusal, so the same button serves for the second try.
  fireEvent.press(await screen.findByText('Remove'));
  // The lists are loaded anew after a removal, and only then can their product ids be compared.
  await until(() => held().wishlistsFetchingStatus === 'done');
  expect(toast()).toBe('Removed from your saved products');
  expect(held().wishlists.wishlist_groups.flatMap((list) => list.product_ids)).not.toContain(SAVED);
});

test('inside a list a heart is about that list', async () => {
  // The card is given a list, so the lists are held first as they would be on that list's screen.
  app.store.dispatch(getWishlistsRequest());
  await until(() => held().wishlistsFetchingStatus === 'done');
  const { pressHeart } = await showCard(SAVED, await listNamed('Camping trip'));
  pressHeart();
  fireEvent.press(await screen.findByText('Remove from list'));
  await until(() => toast() === 'Removed from “Camping trip”');
  // Leaving the list does not unsave the product: it stays saved while the list no longer has it.
  expect((await api.getSavedItemIds())[SAVED]).toBe(true);
  expect((await listNamed('Camping trip'))?.product_ids).not.toContain(SAVED);

  // The old sheet has to be gone first, or the next press could be answered by what it still
  // shows.
  await waitFor(() => expect(screen.queryByText('Remove from list')).not.toBeOnTheScreen());
  // The press is part of the retry, because a heart may not react until the sheet has closed
  // completely.
  await waitFor(() => {
    pressHeart();
    expect(screen.getByText('3 products')).toBeTruthy();
  });
});

// Columns are held page, total pages, status and expected page. After page 1 of 3 comes 2, also
// when the last try failed, so that it is repeated. A running load or the last page asks for
// nothing. With 0 of 0 and an error the first page never came, so 1 is asked for.
test.each([
  [1, 3, 'done', 2],
  [1, 3, 'error', 2],
  [1, 3, 'inProgress', undefined],
  [3, 3, 'done', undefined],
  [0, 0, 'error', 1],
] as const)(
  'with page %i of %i held and “%s”, the end of a list asks for page %s',
  (page, total_pages, status, next) => {
    expect(nextPageOf({ page, total_pages }, status)).toBe(next);
  },
);

test('while nobody can say what is saved, hearts that scroll into view don’t ask again; those of another visit do', async () => {
  const mend = loseRequests(/items\/ids/, 500);
  let times = 0;
  // Counts the requests for saved ids, since the state alone would not show a repeat that failed
  // again.
  const counter = httpClient.interceptors.request.use((config) => {
    if (config.url?.endsWith('items/ids')) times += 1;
    return config;
  });
  const hasFailed = () => held().savedItemIdsFetchingStatus === 'error';
  const product = await api.getProduct(NEW);
  const cards = (count: number) =>
    Array.from({ length: count }, (_, i) => (
      <ProductCard key={i} product={product} containerWidth={170} containerHeight={260} />
    ));
  const scroll = { to: (_count: number) => {} };
  function Cards() {
    const [count, setCount] = useState(1);
    scroll.to = setCount;
    return cards(count);
  }
  renderWithWrappers(<Cards />, app);
  await until(hasFailed);
  act(() => scroll.to(5));
  // Four more cards have mounted, and the status is still the old error: none of them started a
  // new load.
  expect(hasFailed()).toBe(true);

  // A different navigation state stands for another visit, after which a newly mounted card may
  // ask once more.
  NavigationService.setCurrentState({ routes: [{ name: 'Shop' }] });
  act(() => scroll.to(6));
  await until(hasFailed);
  // One request for the first visit and one for the second, though six cards were mounted in all.
  expect(times).toBe(2);
  // The navigation service is shared beyond this test's store, so its state is put back by hand.
  NavigationService.setCurrentState(undefined);
  httpClient.interceptors.request.eject(counter);
  mend();
});
