/*
 * Runs the store directory as a whole: actions go into a real test store, requests pass through
 * the shared HTTP client, and results are read back through selectors. Each test starts with a
 * fresh store and a signed-in shopper. Failures and slow answers are made with request
 * interceptors on that client. Since requests finish later, a test dispatches first and then waits
 * for the state to change.
 */
import { httpClient } from '@/core/http/client';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import { fetchStores } from './storeDirectoryApi';
import * as actions from './storeDirectoryActions';
import * as selectors from './storeDirectorySelectors';
import * as slice from './storeDirectorySlice';
import type { Store } from './types';

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
  await app.signIn(phones.ava);
});
afterEach(async () => {
  // The client outlives the test's store, so an interceptor that throws or hangs would also spoil
  // the sign-in before the next test.
  httpClient.interceptors.request.clear();
  await app.stop();
});

const state = () => app.store.getState();
/**
 * app is replaced before each test, so this looks it up on every call instead of holding on to the
 * first store's dispatch.
 */
const dispatch: TestStore['store']['dispatch'] = (action) => app.store.dispatch(action);
/**
 * True whenever nothing is loading, so it only means something after a request has been
 * dispatched.
 */
const isLoaded = () => waitForState(app, (now) => !now.storeDirectory.storesLoading);
const names = () => selectors.selectStores(state()).map(({ name }) => name);

test('pages of a search follow one another until the last one', async () => {
  dispatch(actions.getStoresRequest('0', '', 8, 1));
  await isLoaded();
  const first = names();
  expect(first).toHaveLength(8);
  // A page filled to its size of 8 means that more may follow.
  expect(selectors.selectCanLoadMoreStores(state())).toBe(true);

  dispatch(actions.loadMoreStores());
  expect(selectors.selectOffset(state())).toBe(2);
  // With 100 stores to a page, the second page lies beyond the end of the data. It adds nothing,
  // leaves the first eight in place and ends the paging.
  dispatch(actions.getStoresRequest('0', '', 100, 2));
  await isLoaded();
  expect(names()).toEqual(first);
  expect(selectors.selectCanLoadMoreStores(state())).toBe(false);
});

test('only the newest term fills the list, and a looked-up store never does', async () => {
  dispatch(actions.getStoresRequest('0', 'amazon', 20, 1));
  // Sent while the first search is still under way, so the answer for "amazon" must not reach the
  // list, whichever comes back first. The accent in "pixél" also has to be ignored to find the
  // store.
  dispatch(actions.getStoresRequest('0', 'pixél', 20, 1));
  // A success with only stores is a lookup: store 9000 becomes known by its id but doesn't join
  // the list.
  dispatch(actions.getStoresSuccess([{ id: 9000, name: 'Looked up' } as Store]));
  await isLoaded();
  expect(names()).toEqual(['Pixel & Pine']);
  expect(selectors.selectShopStores(state())[9000].name).toBe('Looked up');

  dispatch(actions.getStoresRequest('0', 'amazon', 20, 1));
  dispatch(actions.clearStores());
  // This success has the extra argument that the lookup lacked, yet the list stays empty because
  // clearStores has ended the search it would belong to.
  dispatch(actions.getStoresSuccess([{ id: 9001 } as Store], undefined, 1));
  expect(names()).toEqual([]);
});

test('a search that fails is empty and can be tried again', async () => {
  // Throwing here rejects the request before it is sent, as a lost connection would.
  httpClient.interceptors.request.use(() => {
    throw new Error('no line');
  });
  dispatch(actions.getStoresRequest('0', 'amazon', 20, 1));
  await waitForState(app, selectors.selectStoresFailed);
  expect(names()).toEqual([]);
  httpClient.interceptors.request.clear();
  // The very same search is repeated, which shows that a failed one isn't taken as already done.
  // Its success also has to clear the failure flag.
  dispatch(actions.getStoresRequest('0', 'amazon', 20, 1));
  await isLoaded();
  expect(names()).toEqual(['Amazon']);
  expect(selectors.selectStoresFailed(state())).toBe(false);
});

// The number 0 and an empty term are left out of the query, while the text "0" goes through as a
// real code. "deal" is not sent as a store type but turned into only-offers.
test('no category is no filter, but the text "0" is sent as it is', async () => {
  const queries: unknown[] = [];
  httpClient.interceptors.request.use((config) => {
    queries.push(config.params);
    return config;
  });
  await fetchStores('', 0, 10, 1, false, 'deal', undefined, undefined, true);
  await fetchStores('hat', '0', 10, 1, true);
  expect(queries).toEqual([
    expect.objectContaining({
      'search-term': undefined,
      'type-code': undefined,
      'store-type': undefined,
      'only-offers': true,
      'only-cashback': false,
    }),
    expect.objectContaining({ 'search-term': 'hat', 'type-code': '0', 'is-fraud-or-blocklisted': true }),
  ]);
});

test('a heart that the back end did not take goes back', async () => {
  // Fetched before the interceptor is set, so the heart starts from what the back end really
  // holds.
  const [store] = await fetchStores('amazon', 0, 1, 1, false);
  dispatch(actions.getStoresSuccess([store]));
  const isFavorite = () => selectors.selectShopStores(state())[store.id].is_favorite;
  const wasFavorite = isFavorite();

  // The heart changes at once, before any request. The request that follows fails, and the wait
  // below ends only when the old value is back.
  dispatch(actions.setFavoriteLocally(store.id, !wasFavorite));
  expect(isFavorite()).toBe(!wasFavorite);
  httpClient.interceptors.request.use(() => {
    throw new Error('no line');
  });
  dispatch(actions.setFavoriteStoreRequest(store.id, !wasFavorite));
  await waitForState(app, (now) => selectors.selectShopStores(now)[store.id].is_favorite === wasFavorite);
});

test('a favourite leaves its list only when the list is tidied', () => {
  dispatch(actions.getFavoriteStoreSuccess([{ id: 1, is_favorite: true } as Store]));
  dispatch(actions.getStoresSuccess([{ id: 2, is_favorite: false } as Store]));
  const favorites = () => selectors.selectFavoriteStores(state()).map(({ id }) => id);
  // Store 2 joins the favourites as soon as it is marked, while store 1 stays although it is
  // unmarked, so a row doesn't vanish under the shopper's finger. Only the tidying drops it.
  dispatch(actions.setFavoriteLocally(2, true));
  dispatch(actions.setFavoriteLocally(1, false));
  expect(favorites()).toEqual([1, 2]);
  dispatch(actions.removeUnfavoriteStoresFromFavoriteList());
  expect(favorites()).toEqual([2]);
});

test('lists stay the same object while their own stores do', () => {
  dispatch(actions.getFavoriteStoreSuccess([{ id: 1 } as Store]));
  const before = selectors.selectFavoriteStores(state());
  dispatch(actions.getStoresSuccess([{ id: 2 } as Store]));
  // toBe compares identity, not content. A selector that built a new array each time would make
  // React redraw the favourites whenever some other store arrived.
  expect(selectors.selectFavoriteStores(state())).toBe(before);
});

// Both requests end in an error. Only the one that asked for the eligibility check may report the
// shopper as refused.
test.each([
  ['checked', true, true],
  ['not checked', false, false],
])('a store that the shopper may not use, %s', async (_, checkUserEligibility, isRefused) => {
  dispatch(slice.getStoreDataByMerchantUUIDRequest({ merchant_uuid: 'no/such', checkUserEligibility }));
  await waitForState(app, (now) => now.storeDirectorySlice.fetchingMerchantData === 'error');
  expect(state().storeDirectorySlice.userNotEligibleForThisStore).toBe(isRefused);
});

test('a visit is tracked only where the store pays for it', async () => {
  const all = await fetchStores('', 0, 100, 1, false);
  // One store with a tracked link and one without; the test needs the data to hold both.
  const [paying, other] = [true, false].map((pays) => all.find((store) => !!store.affiliate_link === pays)!);
  const visit = async (store: Store) => {
    dispatch(actions.getAffiliateSessionRequest({ merchantUUID: store.merchant_uuid }));
    await waitForState(app, (now) => !selectors.selectLoadingSessionID(now));
    return selectors.selectAffiliateSession(state());
  };
  expect((await visit(paying))?.sid).toBeTruthy();
  // Visited second on purpose: null shows that the session of the paying store isn't carried over
  // to this one.
  expect(await visit(other)).toBeNull();
});

test('a store opens signed in', async () => {
  dispatch(actions.authorizeStoreNavigationRequest('https://shop.example/?a=1&b=2'));
  await waitForState(app, (now) => !!selectors.selectAuthorizedStoreUrl(now));
  // The codes differ on each run, so any text without & will do. The shop's address appears as
  // given, its own & included, and isWebView=true has to come last.
  expect(selectors.selectAuthorizedStoreUrl(state())).toMatch(
    /client-token\?authorization_code=[^&]+&code_verifier=[^&]+&redirect_uri=https:\/\/shop.example\/\?a=1&b=2&isWebView=true$/,
  );
});

test('and without the sign-in when that takes too long', async () => {
  // A promise that never settles keeps the request open forever, so only a time limit can end the
  // wait. The store then opens at its plain address.
  httpClient.interceptors.request.use(() => new Promise(() => {}));
  dispatch(actions.authorizeStoreNavigationRequest('https://shop.example/'));
  await waitForState(app, (now) => selectors.selectAuthorizedStoreUrl(now) === 'https://shop.example/');
});
