/*
 * Draws the whole app against a test store and reads the outcome from three places: the requests
 * that pass through the shared HTTP client, the state in the store, and what is on the screen.
 * Each test gets a new store in the setup and draws the app itself, directly or through
 * comeBackLate. Order matters: a session, a lock or a stored id has to be there before the app is
 * drawn, and recordCalls and holdPrompt have to come before the calls and the prompt that they are
 * meant to catch.
 */
import '@/testing/playedPhone';
import { act, render, screen, waitFor } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import * as biometrics from '@/platform/biometrics';
import * as locales from '@/platform/locales';
import { checkForFaceIDPermission, checkPermission } from '@/platform/permissions';
import * as storage from '@/platform/storage';
import { ConfigMap } from '@/core/config/configMap';
import { Stage } from '@/core/config/stage';
import { httpClient } from '@/core/http/client';
import { getAccessToken, setNotificationModalShown, setUserID } from '@/core/storage/appStorage';
import { setBiometricsEnabledStorage } from '@/features/shopper/auth/model/biometrics/biometrics';
import {
  setLastDateAppIsActive,
  setLastDateAppWentToBackground,
} from '@/features/shopper/auth/model/biometrics/biometricsActions';
import { getShopperProfile } from '@/features/shopper/profile/model/profileApi';
import { getGuestTokenFromBackend, setIsGuestUser } from '@/features/shopper/splash/model/splashSlice';
import { phones, startTestStore, type TestStore } from '@/testing/testStore';
import { DecisionScreenContainer } from '../decision/DecisionScreenContainer';
import { setDeepLinkUrl } from '../routes/deepLinkSlice';
import { getActiveRouteName, getCurrentState, NavigationService } from '../routes/service';

// The whole app as a phone runs it, for what no browser has: a back end for each country, and the lock by
// finger or face.

const phone = jest.mocked(biometrics);
/**
 * The real adapter is kept here because the last test puts one in its place that always fails.
 */
const { adapter } = httpClient.defaults;
/**
 * Up to twenty seconds for waits that span a whole start.
 */
const patiently = { timeout: 20_000 };

let app: TestStore;
beforeEach(async () => {
  // Forgets the calls counted so far, so that the numbers of prompts below belong to one test.
  // Mocked answers stay as they are.
  jest.clearAllMocks();
  app = await startTestStore({ hasTierAlerts: false });
  await setNotificationModalShown('yes');
});
// The HTTP client is shared by all the tests: a recorder left on it would go on noting calls, and
// a failing adapter would break the next start.
afterEach(async () => {
  httpClient.defaults.adapter = adapter;
  httpClient.interceptors.request.clear();
  await app.stop();
});

const start = () =>
  render(
    <Provider store={app.store}>
      <DecisionScreenContainer />
    </Provider>,
  );
const page = () => getActiveRouteName(getCurrentState());
/**
 * Hidden elements count too, so null means that the tabs aren't mounted, and not merely that
 * something covers them.
 */
const tabs = () => screen.queryByTestId('ordersTab', { includeHiddenElements: true });
const lock = () => screen.queryByTestId('app-lock');

/** The paths that the app asks for from now on, in order; a call for the shopper's own flags as "own flags". */
function recordCalls(): string[] {
  const calls: string[] = [];
  // The body decides, not the path: user_id_base followed later by prodmarket_2279_cb makes a call
  // "own flags". A call without a body is tested as an empty text and keeps its path.
  httpClient.interceptors.request.use((config) => {
    // The card asks for a few flags of its own, later.
    const isOwnFlags = /user_id_base.*prodmarket_2279_cb/.test(JSON.stringify(config.data ?? ''));
    // The query is cut off, so "/v4/stores?page=2" is noted as "/v4/stores".
    calls.push(isOwnFlags ? 'own flags' : (config.url ?? '').split('?')[0]);
    return config;
  });
  // The array is live: it goes on growing after it is returned, and whoever needs a moment's view
  // has to copy it.
  return calls;
}

const isLoaded = () =>
  waitFor(() => expect(app.store.getState().storeDirectory.firstDataRequestComplete).toBe(true), patiently);

/** The next prompt stays open. Answers the way to end it. */
function holdPrompt(): (isOwner: boolean) => Promise<void> {
  // A promise runs its function at once, so this already holds the real resolver when holdPrompt
  // returns. Prompts after the next one get the mock's usual answer.
  let answer = (_isOwner: boolean) => {};
  phone.showBiometricPrompt.mockReturnValueOnce(new Promise((resolve) => (answer = resolve)));
  return (isOwner) => act(async () => answer(isOwner));
}

/**
 * Draws the app, waits for its tabs and then plays a long absence. Returns the way to answer the
 * prompt that follows.
 */
async function comeBackLate() {
  start();
  await waitFor(() => expect(tabs()).not.toBeNull(), patiently);
  // Held only now: earlier, the start's own prompt would have used it up.
  const answer = holdPrompt();
  await act(async () => {
    // The two times lie about 301 seconds apart, just over five minutes, which is enough to bring
    // up the lock that the callers look for.
    app.store.dispatch(setLastDateAppWentToBackground(Date.now() - 301_000));
    app.store.dispatch(setLastDateAppIsActive(Date.now()));
  });
  return answer;
}

// The country is decided once a start: this comes before every other.
test('the first start in Canada never asks the back end of the US', async () => {
  jest
    .spyOn(locales, 'getLocales')
    .mockReturnValue([{ languageTag: 'en-CA', languageCode: 'en', countryCode: 'CA' }]);
  const us = ConfigMap.getFor('US', Stage.LOCAL)!;
  // The US addresses are moved to another port, so that a call to them shows up as a second
  // origin. Otherwise both countries would share the test server and look the same.
  us.urls = JSON.parse(JSON.stringify(us.urls).replaceAll(app.server.url, 'http://localhost:1'));
  const origins = new Set<string>();
  httpClient.interceptors.request.use((config) => {
    // The full address is built first, as a request may hold only a path. The set keeps each
    // origin once, however many calls go there.
    origins.add(new URL(httpClient.getUri(config)).origin);
    return config;
  });
  start();
  await screen.findByTestId('get-started-button', {}, patiently);
  // The start button alone would be too early to compare: the update check belongs to the start as
  // well.
  await waitFor(() =>
    expect(app.store.getState().storeDirectorySlice.lastTimeForceUpdateChecked).toBeTruthy(),
  );
  expect([...origins]).toEqual([app.server.url]);
  expect(app.store.getState().appState.userCountry).toBe('CA');
});

test('a signed-in start asks once for what the first tab shows, and for the other lists after its paint', async () => {
  await app.signIn(phones.ava);
  // The start asks for a shopper's own flags only with a stored id. This profile call comes before
  // the recording and so isn't counted.
  await setUserID(String((await getShopperProfile()).id));
  const calls = recordCalls();
  let early: string[] = [];
  app.store.subscribe(() => {
    // Each change of the state before the first paint replaces the copy, so the last one left
    // holds what was asked for until then. Without copying, later calls would slip in.
    if (!app.store.getState().splash.isFirstContentPainted) early = [...calls];
  });
  start();
  await isLoaded();

  expect(screen.getByTestId('carousel-featured', { includeHiddenElements: true })).toBeTruthy();
  expect(calls[0]).toBe('/v5/shopper/auth/status');
  // The second is the deals.
  expect(early.filter((path) => path.includes('/stores'))).toEqual(['/v4/stores/featured', '/v4/stores']);
  expect(calls.filter((path) => path === '/v4/categories')).toHaveLength(1);
  expect(early).not.toContain('/v4/categories');
  for (const once of ['/v2/shopper/profile', '/v4/stores/featured', 'own flags']) {
    expect(early).toContain(once);
    // Together with the line before: asked for ahead of the paint, and not a second time after it.
    expect(calls.filter((path) => path === once)).toEqual([once]);
  }
});

test('a guest who signs in gets pushes from then on', async () => {
  jest.mocked(checkPermission).mockResolvedValue('granted');
  start();
  await screen.findByTestId('get-started-button', {}, patiently);
  // With void, act gets nothing back. A returned promise would make it asynchronous, and it would
  // have to be awaited.
  act(() => void app.store.dispatch(getGuestTokenFromBackend()));
  await waitFor(() => expect(tabs()).not.toBeNull(), patiently);
  // Recording starts once the guest is inside, so the one token call that is expected can only
  // follow the sign-in.
  const calls = recordCalls();
  act(() => void app.store.dispatch(setIsGuestUser(false)));
  await waitFor(
    () => expect(calls.filter((path) => path.endsWith('/push/token'))).toHaveLength(1),
    patiently,
  );
});

describe('with the lock switched on', () => {
  // Runs after the outer setup, so the session and the setting go to the new store's app and are
  // there before it is drawn.
  beforeEach(async () => {
    await app.signIn(phones.dan);
    await setBiometricsEnabledStorage(true);
  });

  test('a stored session opens only after its one prompt', async () => {
    const answer = holdPrompt();
    start();
    await waitFor(() => expect(phone.showBiometricPrompt).toHaveBeenCalled(), patiently);
    // The prompt is still open here, so tabs at this point would mean that the session opened
    // without an answer.
    expect(tabs()).toBeNull();
    await answer(true);
    await waitFor(() => expect(tabs()).not.toBeNull(), patiently);
    expect(phone.showBiometricPrompt).toHaveBeenCalledTimes(1);
  });

  test.each([
    ['the owner', true],
    ['a stranger', false],
  ])('nothing of the shopper is asked for until the prompt has recognised them: %s', async (_, isOwner) => {
    // With an id stored, the flags could be asked for at once; only the lock holds them back.
    await setUserID('1');
    const calls = recordCalls();
    const answer = holdPrompt();
    start();
    await waitFor(() => expect(phone.showBiometricPrompt).toHaveBeenCalled(), patiently);
    // Longer than anything that the start puts off would wait.
    await act(() => new Promise((resolve) => setTimeout(resolve, 2000)));
    // An exact match in order: one call more, whatever it is for, fails the test.
    expect(calls).toEqual(['/v5/shopper/auth/status', '/v1/feature-flags']);

    await answer(isOwner);
    if (isOwner) await isLoaded();
    else await screen.findByTestId('get-started-button', {}, patiently);
    const own = ['own flags', '/v2/shopper/profile', '/v4/stores/featured'];
    // Filtering the expected list, not the calls, leaves the order of arrival out of it. For a
    // stranger the result has to be empty.
    expect(own.filter((path) => calls.includes(path))).toEqual(isOwner ? own : []);
  });

  test('neither a full disk nor a permission that can’t be read takes it away', async () => {
    phone.getBiometryType.mockResolvedValueOnce('FaceID');
    jest.mocked(checkForFaceIDPermission).mockRejectedValueOnce(new Error('unreadable'));
    // Taken before the spy is set: the mock passes other keys on to it and would otherwise call
    // itself without end.
    const { setItem } = storage;
    const write = jest
      .spyOn(storage, 'setItem')
      .mockImplementation((key, value) =>
        /biometric/i.test(key) ? Promise.reject(new Error('full')) : setItem(key, value),
      );
    start();
    await waitFor(() => expect(tabs()).not.toBeNull(), patiently);
    write.mockRestore();
    // The tabs did open, but only by way of the prompt: neither failure counted as the lock being
    // off.
    expect(phone.showBiometricPrompt).toHaveBeenCalledTimes(1);
  });

  test('a session whose Face ID was taken back in the settings never opens', async () => {
    phone.getBiometryType.mockResolvedValueOnce('FaceID');
    jest.mocked(checkForFaceIDPermission).mockResolvedValueOnce(false);
    let wasOpen = false;
    app.store.subscribe(() => {
      const { isLoggedIn, isInitializingApp } = app.store.getState().splash;
      // Looks at each change of the state and remembers a yes, so even a session that opened for a
      // moment and closed again is caught.
      wasOpen ||= isLoggedIn && !isInitializingApp;
    });
    start();
    await screen.findByTestId('get-started-button', {}, patiently);
    expect(wasOpen).toBe(false);
    expect(await getAccessToken()).toBeNull();
  });

  test('no navigation takes the lock away, and a link waits for the owner', async () => {
    const answer = await comeBackLate();
    const link = 'https://www.vorpla.example/customer/payment-methods';
    await act(async () => {
      app.store.dispatch(setDeepLinkUrl(link));
      NavigationService.navigate({ routeName: 'Protected' });
    });
    expect(lock()).not.toBeNull();
    // The link still lies in the store, so it has been neither followed nor dropped while the lock
    // is up.
    expect(app.store.getState().deepLinkSlice.deepLinkUrl).toBe(link);

    await answer(true);
    await waitFor(() => expect(page()).toBe('PaymentMethods'), patiently);
    expect(lock()).toBeNull();
  });

  test('whoever isn’t recognised is signed out before the lock goes, without a line too', async () => {
    const answer = await comeBackLate();
    expect(lock()).not.toBeNull();
    // From here each request fails, so signing out can't depend on an answer from the back end.
    httpClient.defaults.adapter = () => Promise.reject(new Error('Network Error'));
    await answer(false);
    // Looks again every millisecond, to be there right when the lock goes. The checks below don't
    // wait: tabs still mounted at that moment fail the test.
    await waitFor(() => expect(lock()).not.toBeOnTheScreen(), { ...patiently, interval: 1 });
    expect(tabs()).toBeNull();
    expect(await getAccessToken()).toBeNull();
  });
});
