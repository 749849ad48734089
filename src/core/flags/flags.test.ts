/*
 * Runs the store directory slice in a test store and checks what it keeps of flags, of the version
 * check and of the dashboard's texts. Some tests dispatch a request and wait until the state shows
 * its end; others dispatch the success actions themselves, to fix the order in which answers
 * arrive. The store is new for each test, while the HTTP client is shared between them.
 */
import { httpClient } from '@/core/http/client';
import { getSimpleSignupFlagCachedValue } from '@/core/storage/appStorage';
import { shopperLeft } from '@/core/store/shopperLeft';
import { startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import type { FlagName } from './flagNames';
import type { RemoteConfigFlagRequest } from './flagTypes';
import * as slice from '@/features/stores/storeDirectory/model/storeDirectorySlice';

const general = (name: FlagName): RemoteConfigFlagRequest => ({ type: 'general', name });
const ofShopper = (name: FlagName, id: string): RemoteConfigFlagRequest => ({
  type: 'user_id_base',
  name,
  id,
});

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
});
afterEach(() => app.stop());

/**
 * Reads the state anew at each call, since a reducer replaces the state and a copy kept from
 * before a dispatch would be stale.
 */
const state = () => app.store.getState().storeDirectorySlice;
const ask = (...featureFlags: RemoteConfigFlagRequest[]) =>
  app.store.dispatch(slice.getRemoteConfigV2Request({ featureFlags }));
const isSettled = (name: string) =>
  waitForState(app, ({ storeDirectorySlice }) =>
    ['done', 'error'].includes(storeDirectorySlice.remoteConfigsV2FetchingStatus[name] ?? ''),
  );

test('requests for flags run side by side, and one that fails takes nothing away', async () => {
  // Throws before the request leaves, and only for the request whose body names this flag.
  // String() covers requests without a body, for which JSON.stringify gives undefined.
  httpClient.interceptors.request.use((config) => {
    if (String(JSON.stringify(config.data)).includes('mobile_5497_rc_v3')) throw new Error('no line');
    return config;
  });
  ask(general('mobile_2672_nc'), general('google_banner_for_every_product'));
  ask(ofShopper('prodmarket_2279_cb', 'ava'));
  ask(general('mobile_5497_rc_v3'));
  expect(state().remoteConfigsV2FetchingStatus.mobile_2672_nc).toBe('inProgress');
  // The banner flag travels in the same request as mobile_2672_nc, so waiting for three names
  // covers all four.
  await Promise.all(['mobile_2672_nc', 'prodmarket_2279_cb', 'mobile_5497_rc_v3'].map(isSettled));

  expect(state().remoteConfigsV2FetchingStatus).toEqual({
    mobile_2672_nc: 'done',
    google_banner_for_every_product: 'done',
    prodmarket_2279_cb: 'done',
    mobile_5497_rc_v3: 'error',
  });
  expect(state().remoteConfigsV2).toMatchObject({ mobile_2672_nc: true, prodmarket_2279_cb: true });
  // The cache holds text, hence 'true' in quotes.
  expect(await getSimpleSignupFlagCachedValue()).toBe('true');
  // Without this the throwing interceptor would stay on the shared client for the tests that
  // follow.
  httpClient.interceptors.request.clear();
});

test('the next shopper keeps the flags of everybody and gets none of the last one', () => {
  const { dispatch } = app.store;
  const answer = (reqfeatureFlags: RemoteConfigFlagRequest[], response: Record<string, boolean>) =>
    dispatch(slice.getRemoteConfigV2Success({ response, reqfeatureFlags }));
  const [first, second] = [ofShopper('shopx_5584_urs', 'ava'), ofShopper('shopx_5584_urs', 'ben')];
  dispatch(slice.getRemoteConfigV2Request({ featureFlags: [general('mobile_2672_nc'), first] }));
  // Nothing is awaited in this test, so no answer from the network can slip in between the
  // dispatches.
  answer([general('mobile_2672_nc'), first], { mobile_2672_nc: true, shopx_5584_urs: true });

  dispatch(shopperLeft());
  expect(state().remoteConfigsV2).toEqual({ mobile_2672_nc: true });
  // The status has to go along with the value: a leftover done would make the next shopper's flag
  // look answered.
  expect(state().remoteConfigsV2FetchingStatus).toEqual({ mobile_2672_nc: 'done' });

  dispatch(slice.getRemoteConfigV2Request({ featureFlags: [second] }));
  // A late answer to the first shopper's request, arriving while the second one's is open. Only
  // the id in the request tells the two apart, so the status must stay inProgress and the value
  // true must not be taken over.
  answer([first], { shopx_5584_urs: true });
  expect(state().remoteConfigsV2FetchingStatus.shopx_5584_urs).toBe('inProgress');
  answer([second], { shopx_5584_urs: false });
  expect(state().remoteConfigsV2).toEqual({ mobile_2672_nc: true, shopx_5584_urs: false });
});

test.each([
  ['1.2.3', false],
  ['0.0.0', true],
])('version %s must be updated: %s', async (version, isRequired) => {
  app.store.dispatch(slice.shouldForceUpdateRequest({ version, platform: 'ios' }));
  // Waits for the time of the check and not for the verdict, as a verdict of false wouldn't show
  // that the check has run.
  await waitForState(app, (now) => now.storeDirectorySlice.lastTimeForceUpdateChecked !== null);
  expect(state().shouldForceUpdate).toBe(isRequired);
});

test('the verdict on the version comes although the session ends meanwhile', async () => {
  app.store.dispatch(slice.shouldForceUpdateRequest({ version: '0.0.0', platform: 'ios' }));
  // Comes right after the request, before its answer can arrive, so the check must outlive the
  // reset for the shopper who left.
  app.store.dispatch(shopperLeft());
  await waitForState(app, (now) => now.storeDirectorySlice.lastTimeForceUpdateChecked !== null);
  expect(state().shouldForceUpdate).toBe(true);
});

test('texts that were not asked for again stay', () => {
  const { dispatch } = app.store;
  dispatch(slice.adminDashRemoteConfigSuccess({ viewAllCollectionImageURL: '/all' }));
  dispatch(slice.adminDashRemoteConfigSuccess({ vanillaDirectPayUrl: '/cash' }));
  // A failure must leave both texts in place. forceUpdateVals is in neither answer, so it shows
  // that each success is merged into what was there and doesn't replace it.
  dispatch(slice.adminDashRemoteConfigFailure());
  expect(state().adminDashRemoteConfig).toMatchObject({
    viewAllCollectionImageURL: '/all',
    vanillaDirectPayUrl: '/cash',
    forceUpdateVals: { foreground: 600000 },
  });
});
