/*
 * Mounts the signed-in steps on a test store and checks what they bring into it. Most tests follow
 * one pattern: requests are made to fail, the failure is awaited in the state, the line is mended,
 * and a return to the app or a reload has to bring the data. The others cover the identity check
 * and a shop that is emptied and filled again.
 */
import { Text } from 'react-native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { reportShortAbsence } from '@/platform/app';
import type { RootState } from '@/core/store/rootReducer';
import { appInitialized, firstContentPainted } from '@/core/store/splashReducer';
import { markPlanAsJoined } from '@/features/paying/checkout/model/checkoutActions';
import { getMissedPaymentsRequest } from '@/features/paying/orders/model/orderActions';
import { selectMissedPaymentsStatus } from '@/features/paying/orders/model/orderSelectors';
import { selectHasCardFailed } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { useReloadShop } from '@/features/stores/storeDirectory/model/home/useReloadShop';
import { selectNoticesOutcome } from '@/features/stores/storeDirectory/model/state/noticesSelectors';
import * as products from '@/features/stores/storeDirectory/model/state/productsSelectors';
import {
  loadInitialDataRequest,
  loadInitialDataRequestSuccess,
} from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { selectFeaturedStores } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { viewNotificationsRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { loseRequests } from '@/testing/brokenLine';
import { renderWithWrappers } from '@/testing/renderWithWrappers';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { useSignedInSteps } from './useSignedInSteps';

jest.mock('@/platform/network');

/**
 * With `false` for the country, the fraud check isn't initialised here. The text exists only to
 * give the tests something to press for a reload.
 */
function Steps() {
  useSignedInSteps(false);
  return <Text onPress={useReloadShop()}>Reload</Text>;
}

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
});
afterEach(() => app.stop());

/**
 * Signing in and both moments of the start come before the mount, so the hook's first render
 * already finds them in the store. A test that breaks requests has to do so before it calls this.
 */
async function open() {
  await app.signIn(phones.ava);
  [appInitialized(), firstContentPainted()].forEach(app.store.dispatch);
  renderWithWrappers(<Steps />, app);
}

const productRows = [
  products.selectCollectionProducts,
  products.selectMiddleCollectionProducts,
  products.selectProductCollections,
  products.selectRecentlyViewedProducts,
];
/**
 * A list that is undefined and one that is empty both count as missing, so `[undefined, [], [x]]`
 * gives `[false, false, true]`.
 */
const areThere = (lists: ((state: ReturnType<TestStore['store']['getState']>) => unknown[] | undefined)[]) =>
  lists.map((select) => !!select(app.store.getState())?.length);

test.each([
  ['the shopper is back', reportShortAbsence],
  ['the shop is loaded again', () => fireEvent.press(screen.getByText('Reload'))],
])('product rows that failed at the start come when %s', async (_when, tryAgain) => {
  const mend = loseRequests(/product/, 500);
  await open();
  // The failure has to be in the state before the line is mended. Otherwise a late first request
  // could succeed by itself, and the test would say nothing about the retry.
  await waitFor(() => expect(products.selectHaveProductRowsFailed(app.store.getState())).toBe(true));
  mend();
  act(tryAgain);
  await waitFor(() => expect(areThere(productRows)).toEqual(Array(4).fill(true)), { timeout: 10_000 });
});

// The last column tells how a failure shows in the state. The test uses it twice: it must become
// true, and after the return false.
test.each<[string, RegExp, (state: RootState) => boolean]>([
  ['notices', /v1\/notifications/, (state) => selectNoticesOutcome(state) === 'error'],
  ['missed payments', /missed-payments/, (state) => selectMissedPaymentsStatus(state) === 'error'],
  ['cards', /virtualcard\/cards/, selectHasCardFailed],
])(
  '%s that failed at the start are asked for again when the shopper is back',
  async (_what, call, failed) => {
    const mend = loseRequests(call, 500);
    await open();
    // In the app the shop's prompts and the first load send these.
    [viewNotificationsRequest(), getMissedPaymentsRequest(0, 0), loadInitialDataRequestSuccess([])].forEach(
      (action) => act(() => void app.store.dispatch(action)),
    );
    const hasFailed = () => failed(app.store.getState());
    await waitFor(() => expect(hasFailed()).toBe(true), { timeout: 10_000 });
    mend();
    act(reportShortAbsence);
    await waitFor(() => expect(hasFailed()).toBe(false), { timeout: 10_000 });
  },
);

test('whether the shopper has shown who they are is known, whichever tab the app opens on', async () => {
  // Cohorts are given when the store starts, so the one from `beforeEach` is stopped and replaced.
  // `afterEach` reads `app` when it runs and so stops the new one.
  await app.stop();
  app = await startTestStore({ cohorts: { plaid_identity: true } });
  await open();
  // The identity request waits for the shopper's id, which `useCardDecision` takes up only when
  // the first data is complete.
  act(() => void app.store.dispatch(loadInitialDataRequest()));
  const status = () => app.store.getState().plaidIdentitySlice.plaidIdentityStatus?.[0]?.status;
  await waitFor(() => expect(status()).toBe('verified'), { timeout: 10_000 });
});

test('a shop that is loaded anew gets back all that it was emptied of, each time', async () => {
  await open();
  const lists = () => areThere([selectFeaturedStores, ...productRows]);

  // The second round shows that a reload leaves the hook ready for the next one.
  for (let i = 0; i < 2; i += 1) {
    act(() => void app.store.dispatch(markPlanAsJoined('premium')));
    // Checked straight after the dispatch, before an answer can arrive: the featured stores and
    // the four product rows must all be empty first, or their presence later would prove nothing.
    expect(lists()).toEqual(Array(5).fill(false));
    await waitFor(() => expect(lists()).toEqual(Array(5).fill(true)), { timeout: 10_000 });
  }
});
