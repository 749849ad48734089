/*
 * Runs the loading of the home data against a test back end and checks the state it leaves and the
 * requests it makes. Each test starts a fresh store, signs somebody in or not, dispatches a load
 * and waits for its end before it reads anything. An interceptor records the paths asked for, and
 * others change answers or break requests. Covered are the kinds of shopper, the order at a start,
 * partial and total failure, retries and a sign-out in the middle.
 */
import { waitFor } from '@testing-library/react-native';
import { selectRemoteConfig } from '@/core/flags/questions';
import { httpClient } from '@/core/http/client';
import { shopperLeft } from '@/core/store/shopperLeft';
import { setGuestShopperUUID } from '@/core/storage/appStorage';
import { changeUser } from '@/platform/engagement';
import { firstContentPainted } from '@/core/store/splashReducer';
import { selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { loseRequests } from '@/testing/brokenLine';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import * as actions from '../storeDirectoryActions';
import * as selectors from '../storeDirectorySelectors';
import * as slice from '../storeDirectorySlice';

// Only `changeUser` is replaced, so that its calls can be counted; the rest of the module stays
// real.
jest.mock('@/platform/engagement', () => ({
  ...jest.requireActual('@/platform/engagement'),
  changeUser: jest.fn(),
}));

let app: TestStore;
/** Paths asked for, in order. */
let asked: string[];

beforeEach(async () => {
  jest.mocked(changeUser).mockClear();
  app = await startTestStore();
  asked = [];
  // `httpClient` is shared by all the tests. Without this, an interceptor that an earlier test
  // added to throw "no line" would go on failing requests here.
  httpClient.interceptors.request.clear();
  httpClient.interceptors.request.use((config) => {
    asked.push(config.url ?? '');
    return config;
  });
});
afterEach(() => app.stop());

const state = () => app.store.getState();
/**
 * Waits for the first load as a whole, whether it went well or not; that is why the test without a
 * server can use it too.
 */
const isOver = () => waitForState(app, ({ storeDirectory }) => storeDirectory.firstDataRequestComplete);
/**
 * Compares whole addresses, so a request whose `url` has a query added isn't counted.
 */
const timesAsked = (path: string) => asked.filter((url) => url === path).length;

/** Changes what the back end answers on one path. */
function answerOtherwise(path: string, change: (data: never) => unknown) {
  // The answer still comes from the test back end; `change` gets its body, and what it returns
  // takes the place of that body.
  httpClient.interceptors.response.use((response) => {
    if (response.config.url === path) response.data = change(response.data as never);
    return response;
  });
}

test('a shopper gets their stores, cohorts and flags in one load', async () => {
  await app.signIn(phones.ava);
  app.store.dispatch(actions.loadInitialDataRequest(false, false, true));
  await isOver();

  expect(selectors.selectFavoriteStores(state()).map(({ id }) => id)).toEqual([1, 4, 9, 13]);
  expect(selectors.selectFeaturedStores(state()).length).toBeGreaterThan(0);
  expect(selectors.selectCategoryStores(state())[0].Stores[0].name).toBeTruthy();
  expect(state().storeDirectorySlice.userCohorts).toContain('vorpla_premium_preview');
  expect(state().storeDirectorySlice.userCohortTags).toContain('spending_power_shown');
  expect(state().storeDirectorySlice.adminDashRemoteConfig.forceUpdateVals.foreground).toBe(600000);
  expect(selectRemoteConfig(state())?.mobile_show_inappexclusive).toBe(true);
  // These two follow the load but aren't part of what `isOver` waits for, so each has its own
  // wait.
  await waitForState(app, (now) => now.paymentMethodManagementSlice.isAddingPaymentMethod === 'done');
  await waitFor(() => expect(changeUser).toHaveBeenCalledTimes(1));
});

test('a guest loads the shop and nothing that belongs to an account', async () => {
  await setGuestShopperUUID('guest-1');
  app.store.dispatch(actions.loadInitialDataRequest(true));
  await isOver();

  expect(selectors.selectFeaturedStores(state()).length).toBeGreaterThan(0);
  // The exact number is meant to catch a request for account data that slips into a guest's load.
  // A new request for guests has to raise it.
  expect(asked).toHaveLength(16);
  await waitFor(() => expect(changeUser).toHaveBeenCalledWith('guest-1'));
});

test('a simple account has a profile but no cohorts', async () => {
  await app.signIn(phones.ava);
  app.store.dispatch(actions.loadInitialDataRequest(false, true));
  await isOver();

  expect(timesAsked('/v2/shopper/profile')).toBe(1);
  // The profile is still loaded, but the request for this shopper's membership is left out, and
  // the cohorts stay empty.
  expect(timesAsked('/v1/shopper/vorpla-up')).toBe(0);
  expect(state().storeDirectorySlice.userCohorts).toEqual([]);
});

test('a marked shopper sees only what they can use', async () => {
  await app.signIn(phones.ava);
  answerOtherwise('/v2/shopper/profile', (profile: object) => ({ ...profile, is_bof: true }));
  app.store.dispatch(actions.loadInitialDataRequest());
  await isOver();

  // The featured stores are asked for twice in this load, and the list that stays must be the one
  // without online stores.
  expect(timesAsked('/v4/stores/featured')).toBe(2);
  expect(selectors.selectFeaturedStores(state()).some((store) => store.store_type === 'online')).toBe(false);
});

test.each([false, true])(
  'at a start only the first tab’s lists go ahead of its paint (marked: %s)',
  async (is_bof) => {
    await app.signIn(phones.ava);
    answerOtherwise('/v2/shopper/profile', (profile: object) => ({ ...profile, is_bof }));
    const hasOnlineStores = (stores: { store_type?: string }[]) =>
      stores.some((store) => store.store_type === 'online');
    // Signing in has made requests of its own; they mustn't count below.
    asked = [];
    app.store.dispatch(actions.loadFirstHomeData(state().splashSlice, ['featuredStores']));
    await waitForState(app, (now) => selectors.selectFeaturedStores(now).length > 0);
    // A set compares which paths were asked for and not how often, since a marked shopper's list
    // may be asked for more than once.
    expect(new Set(asked)).toEqual(
      new Set(['/v1/remote-config', '/v2/shopper/profile', '/v4/stores/featured']),
    );
    expect(hasOnlineStores(selectors.selectFeaturedStores(state()))).toBe(!is_bof);

    // The paint releases the remaining lists. The profile from before it is used again, hence the
    // single request below.
    app.store.dispatch(firstContentPainted());
    await isOver();
    expect(hasOnlineStores(selectors.selectFavoriteStores(state()))).toBe(!is_bof);
    expect(state().storeDirectorySlice.userCohorts).toContain('vorpla_premium_preview');
    expect(timesAsked('/v2/shopper/profile')).toBe(1);
  },
);

test('a broken list leaves the others, and a reload keeps what the app had', async () => {
  await app.signIn(phones.ava);
  app.store.dispatch(actions.loadInitialDataRequest());
  await isOver();
  const favorites = selectors.selectFavoriteStores(state());

  httpClient.interceptors.request.use((config) => {
    // Throwing here fails the request before it is sent, and only on these paths; the other lists
    // load as usual.
    if (/favorites|cohorts|remote-config/.test(config.url ?? '')) throw new Error('no line');
    return config;
  });
  // Emptied by hand, so that stores found here afterwards prove that the reload brought this list
  // anew.
  app.store.dispatch(slice.getGiftCardStoresSuccess([]));
  app.store.dispatch(actions.loadInitialDataRequest());
  await waitForState(app, (now) => now.storeDirectory.initialDataStatus === 'done');

  expect(state().storeDirectorySlice.giftCardStores.length).toBeGreaterThan(0);
  expect(selectors.selectFavoriteStores(state())).toEqual(favorites);
  expect(state().storeDirectorySlice.userCohorts).toContain('vorpla_premium_preview');
  expect(selectRemoteConfig(state())?.mobile_show_inappexclusive).toBe(true);
});

// The number is how often the retry may ask for the featured stores. Missing cohorts concern no
// other list, so it is 0; a missing profile makes the lists load again, so it is 1.
test.each([
  ['only a list', /v1\/cohorts$/, 0],
  ['the profile, which decides about all lists', /shopper\/profile/, 1],
])('what a load lacked is asked for again: %s', async (_what, call, otherLists) => {
  await app.signIn(phones.ava);
  const mend = loseRequests(call);
  app.store.dispatch(actions.loadInitialDataRequest());
  await isOver();
  expect(selectors.selectIsHomeDataIncomplete(state())).toBe(true);

  mend();
  // Cleared between the first load and the retry, so that only the retry's requests are counted.
  asked = [];
  app.store.dispatch(actions.retryHomeData(state().splashSlice));
  await waitForState(app, (now) => now.storeDirectory.initialDataStatus === 'done');
  expect(selectors.selectIsHomeDataIncomplete(state())).toBe(false);
  expect(selectProfile(state())?.id).toBeTruthy();
  expect(state().storeDirectorySlice.userCohorts).toContain('vorpla_premium_preview');
  expect(timesAsked('/v4/stores/featured')).toBe(otherLists);
});

test('an emptied shop counts as loading, not as failed', async () => {
  await app.signIn(phones.ava);
  app.store.dispatch(actions.loadInitialDataRequest());
  await waitForState(app, (now) => now.storeDirectory.initialDataStatus === 'done');
  expect(selectors.selectHasStores(state())).toBe(true);
  // Clearing takes the status back from "done" to "initial", so a screen without stores can tell
  // this from an error.
  app.store.dispatch(actions.clearAllStoreData());
  expect([selectors.selectHasStores(state()), selectors.selectInitialDataStatus(state())]).toEqual([
    false,
    'initial',
  ]);
});

test('without any answer the load still ends, and says so', async () => {
  await app.server.stop();
  app.store.dispatch(actions.loadInitialDataRequest(false, false, true));
  await isOver();

  expect(state().storeDirectory.initialDataStatus).toBe('error');
  // The tab bar waits for these.
  expect(selectRemoteConfig(state())).toEqual({});
  await waitForState(app, (now) => now.paymentMethodManagementSlice.isAddingPaymentMethod === 'error');
  // The server is down already, so a further stop during the clean-up must do nothing.
  app.server.stop = async () => undefined;
});

test('what the last shopper asked for never reaches the next one', async () => {
  await app.signIn(phones.ava);
  asked = [];
  let answers = 0;
  // Counts the answers that arrive, to be held against the requests in `asked`.
  httpClient.interceptors.response.use((response) => {
    answers += 1;
    return response;
  });
  app.store.dispatch(actions.loadInitialDataRequest());
  app.store.dispatch(slice.getCohortGroupsRequest());
  // Dispatched with no wait, while the requests of the load are still under way.
  app.store.dispatch(shopperLeft());
  // The check is worth something only once every request has its answer; before that, an empty
  // state would prove nothing.
  await waitFor(() => {
    expect(answers).toBeGreaterThan(0);
    expect(answers).toBe(asked.length);
  });
  // The last answer has arrived, but whatever handles it may still have to run; the pause gives it
  // time to reach the store if it wrongly could.
  await new Promise((resolve) => setTimeout(resolve, 50));

  expect(state().storeDirectorySlice.userCohorts).toEqual([]);
  expect(state().storeDirectory.shopStores).toEqual({});
});
