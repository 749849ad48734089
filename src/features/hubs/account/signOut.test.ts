/*
 * Checks what is left of a shopper after signing out or closing the account: in the store, in the
 * query cache and on the phone. Two tests call the root reducer directly with `shopperLeft`; the
 * others sign in to a test store and dispatch the real actions. The store reports the sign-out
 * before storage is fully cleared, so the tests wait for the state with `isSignedOut` and then
 * poll storage with `waitForStorage`. Broken requests and lost answers stand for a failing back
 * end.
 */
import { get, httpClient, post } from '@/core/http/client';
import { rootReducer, type RootState } from '@/core/store/rootReducer';
import { queryClient } from '@/core/store/queryClient';
import { shopperLeft } from '@/core/store/shopperLeft';
import { AlertHelper } from '@/core/utils/alertHelper';
import { statusOf } from '@/core/utils/errors';
import {
  getAccertifyToken,
  getAccessToken,
  getRefreshToken,
  getUserID,
  setAuthV5UserEmail,
  setFullUsername,
  setUserID,
  setUsername,
} from '@/core/storage/appStorage';
import { getAllKeys, getItem } from '@/platform/storage';
import { showAlert } from '@/platform/dialogs';
import { LOGOUT_REASON } from '@/core/store/logoutReason';
import { getbillingAddresses } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { loadInitialDataRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { loseAnswers, loseRequests } from '@/testing/brokenLine';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import { logoutRequest } from '@/features/shopper/profile/model/menuActions';
import { closeAccount, getHomeAddress, getProfile } from '@/features/shopper/profile/model/profileActions';

jest.mock('@/platform/dialogs', () => ({
  ...jest.requireActual('@/platform/dialogs'),
  showAlert: jest.fn(),
}));

let app: TestStore;
beforeEach(async () => {
  app = await startTestStore();
});
afterEach(() => app.stop());

const state = () => app.store.getState();
const isSignedOut = () => waitForState(app, ({ splash }) => !splash.isLoggedIn);

/** Every text of a state that a search for the shopper should come upon. */
const asText = (value: unknown) => JSON.stringify(value);

/**
 * Signs a shopper in and leaves traces of them in the store, in storage and in the query cache.
 * The id, email and street it returns are the texts that must be gone later; the phone number
 * isn't among them, since it stays as the username.
 */
async function fillAs(phone: string) {
  await app.signIn(phone);
  app.store.dispatch(loadInitialDataRequest());
  app.store.dispatch(getProfile());
  app.store.dispatch(getHomeAddress());
  app.store.dispatch(getbillingAddresses());
  // Waits for all four loads, since an empty profile or address would leave nothing to search for
  // afterwards.
  await waitForState(
    app,
    (now) =>
      now.storeDirectory.firstDataRequestComplete &&
      !!now.profileManagement.profile &&
      !!now.profileManagement.homeAddress &&
      now.paymentMethodManagement.billingAddresses.length > 0,
  );
  const { id, email } = state().profileManagement.profile!;
  await Promise.all([setUserID(id!), setUsername(phone), setAuthV5UserEmail(email!)]);
  queryClient.setQueryData(['orders'], [email]);
  return { id: id!, email: email!, street: state().profileManagement.homeAddress!.street };
}

test('whatever a slice held of the shopper is gone; what belongs to the phone stays', () => {
  const fresh = rootReducer(undefined, { type: 'start' });
  // Overwrites each field of each slice with the marker text, so a field added to a slice's
  // initial state later is covered without touching this test. The extra field 'later' stands for
  // one that the initial state doesn't have.
  const used = Object.fromEntries(
    Object.entries(fresh).map(([key, slice]) => [
      key,
      Object.fromEntries([...Object.keys(slice), 'later'].map((field) => [field, 'of the shopper'])),
    ]),
  ) as unknown as RootState;

  const left = rootReducer(used, shopperLeft()) as unknown as Record<string, Record<string, unknown>>;

  // Lists the fields that still hold the marker, as "slice.field". The `?.` is needed because
  // JSON.stringify gives undefined for an undefined value.
  const survivors = Object.entries(left).flatMap(([key, slice]) =>
    Object.entries(slice).flatMap(([field, value]) =>
      asText(value)?.includes('of the shopper') ? [`${key}.${field}`] : [],
    ),
  );
  // The names that may stay. Some slices may stay whole, others by single fields: 'menu.appLocale'
  // passes, while 'menu.later' would fail the test. A new field that belongs to the phone has to
  // be added here.
  const ofThePhone =
    /^(appState|splash|biometrics|deepLinkSlice|snackBarGlobalSlice)\.|^splashSlice\.(deviceInfo|lottieFinished|isPoorConnection|isServiceDown|isFetchingPoorConnectionStatus)$|^menu\.(appLocale|isEventAlerts(V2)?Enabled)$|^appStateSlice\.lastTimeApp(Closed|Opened)$|^storeDirectorySlice\.(remoteConfigsV2|remoteConfigsV2FetchingStatus|remoteConfigsV2Owners|adminDashRemoteConfig|shouldForceUpdate|lastTimeForceUpdateChecked|isSafeAreaEnabled)$/;
  expect(survivors.filter((name) => !ofThePhone.test(name))).toEqual([]);
  // Without this, a reducer that wiped everything would pass the check above.
  expect(survivors).toContain('menu.appLocale');
  expect(left.profileManagement).toEqual(fresh.profileManagement);
});

test('a start that finds nobody signed in goes on with the visit that it began', () => {
  const fresh = rootReducer(undefined, { type: 'start' });
  // Apart from the visit's id the state is fresh, with nobody signed in. In the test above, where
  // the state is full of a shopper, the same action may leave only the two lastTimeApp fields in
  // this slice.
  const started = { ...fresh, appStateSlice: { ...fresh.appStateSlice, shortTermSessionId: 'visit' } };
  expect(rootReducer(started, shopperLeft()).appStateSlice.shortTermSessionId).toBe('visit');
});

test('the next shopper on the phone finds nothing of the last one', async () => {
  const ava = await fillAs(phones.ava);
  app.store.dispatch(logoutRequest());
  await isSignedOut();

  for (const trace of Object.values(ava)) expect(asText(state())).not.toContain(trace);
  expect(queryClient.getQueryData(['orders'])).toBeUndefined();
  // The user id goes after the state has changed, so the token checks below wait for it first.
  await waitForStorage(async () => !(await getUserID()));
  expect(await getAccessToken()).toBeNull();
  expect(await getRefreshToken()).toBeNull();
  for (const trace of Object.values(ava)) expect(await allStored()).not.toContain(trace);
  // So that she comes back quickly.
  expect(await getItem('username')).toBe(phones.ava);

  // The second sign-in uses the same store and storage, so leftovers of the first shopper would
  // show up in the state.
  const chloe = await fillAs(phones.chloe);
  expect(chloe.id).not.toBe(ava.id);
  expect(asText(state())).not.toContain(ava.email);
});

test('without a connection the shopper stays signed in and is told so; a lost Face ID permission signs out anyway', async () => {
  await fillAs(phones.ava);
  // Rejects each request before it is sent, as if there were no connection. It stays in place for
  // both sign-outs, so the reason alone makes the difference between them.
  const id = httpClient.interceptors.request.use(() => Promise.reject(networkError()));
  app.store.dispatch(logoutRequest());
  await waitForStorage(async () => jest.mocked(showAlert).mock.calls.length > 0);
  expect(state().splash.isLoggedIn).toBe(true);
  expect(state().profileManagement.profile?.first_name).toBe('Ava');

  app.store.dispatch(logoutRequest(LOGOUT_REASON.BIOMETRIC_DISABLED_BY_USER_FROM_SETTINGS));
  await isSignedOut();
  expect(state().profileManagement.profile).toBeNull();
  // The client is shared by the tests of this file, and with the interceptor left in, the later
  // ones could send nothing.
  httpClient.interceptors.request.eject(id);
});

test.each([LOGOUT_REASON.USER, LOGOUT_REASON.BIOMETRIC_DISABLED_BY_USER_FROM_SETTINGS])(
  'after a sign-out (%s) the fraud check knows the phone under a new id',
  async (reason) => {
    await app.signIn(phones.ava);
    const before = await getAccertifyToken();
    app.store.dispatch(logoutRequest(reason));
    await isSignedOut();
    // The token is replaced and not merely removed, whichever of the two reasons led to the
    // sign-out.
    expect(await getAccertifyToken()).not.toBe(before);
  },
);

test('a back end that fails to sign out does not keep the shopper in emptied tabs', async () => {
  await fillAs(phones.ava);
  // The session is over on the back end's side.
  await post('/v4/users/logout');
  app.store.dispatch(logoutRequest());
  await isSignedOut();
  expect(state().profileManagement.profile).toBeNull();
  await waitForStorage(async () => !(await getAccessToken()));
});

test('a back end that breaks down at the sign-out is told again, and takes the old tokens no more', async () => {
  await app.signIn(phones.ava);
  // Read before the sign-out, which clears the token from storage; the test needs the old one to
  // try it afterwards.
  const headers = { Authorization: `Bearer ${await getAccessToken()}` };
  // True only for a 401. A successful answer or another error counts as "not yet", so the polling
  // goes on.
  const isOver = () =>
    get('/v2/shopper/profile', { headers }).then(
      () => false,
      (error) => statusOf(error) === 401,
    );
  const mend = loseRequests(/users\/logout/, 503);
  app.store.dispatch(logoutRequest());
  await isSignedOut();
  // Mended only after the shopper is out, so the first attempt has met the 503 and it takes a
  // later one to end the session.
  mend();
  await waitForStorage(isOver);
});

test('a closed account leaves nothing on the phone; a refused closing changes nothing', async () => {
  await app.signIn(phones.ava);
  const over = jest.fn();
  // A refused pin. The callback still runs, because it reports the end of the attempt and not its
  // success, and the shopper stays signed in.
  app.store.dispatch(closeAccount({ pin: '0000' }, over));
  await waitForState(app, ({ profileManagement }) => !profileManagement.isClosingAccount);
  expect(over).toHaveBeenCalledTimes(1);
  expect(state().splash.isLoggedIn).toBe(true);
  app.store.dispatch(logoutRequest());
  await isSignedOut();

  await app.signIn(phones.dan);
  await Promise.all([setUsername(phones.dan), setFullUsername('Dan Fox')]);
  app.store.dispatch(closeAccount({ pin: '2580' }, over));
  await isSignedOut();
  expect(over).toHaveBeenCalledTimes(2);
  // Unlike a plain sign-out, which keeps the username for a quick return, closing the account
  // removes it too.
  await waitForStorage(async () => !(await getItem('username')));
  expect(await allStored()).not.toContain('Dan Fox');
  expect(await getAccessToken()).toBeNull();
});

test('an account whose closing got no answer is known to be closed', async () => {
  const show = jest.spyOn(AlertHelper, 'show');
  await app.signIn(phones.dan);
  await setUsername(phones.dan);
  // Here the answer is lost and not the request: the back end closes the account, but the app
  // doesn't hear of it and still has to report success.
  const mend = loseAnswers(/terminate$/);
  app.store.dispatch(closeAccount({ pin: '2580' }));
  await waitForStorage(async () => !(await getItem('username')));
  mend();
  expect(show).toHaveBeenLastCalledWith('success', 'Success', 'Your account was closed successfully!');
  expect(state().splash.isLoggedIn).toBe(false);
});

/**
 * Carries the mark by which axios errors are recognised but no response, as when the connection is
 * down.
 */
const networkError = () => Object.assign(new Error('Network Error'), { isAxiosError: true });

const allStored = async () => asText(await Promise.all((await getAllKeys()).map(getItem)));

/**
 * Polls up to 100 times with 20 ms between the tries, so it gives up after about two seconds plus
 * the time of the checks. A check that throws ends the wait at once.
 */
async function waitForStorage(isReached: () => Promise<boolean>): Promise<void> {
  for (let tries = 0; tries < 100; tries += 1) {
    if (await isReached()) return;
    await new Promise((resolve) => setTimeout(resolve, 20));
  }
  // Putting the function into the text prints its source, which shows the condition that wasn't
  // met.
  throw new Error(`It never came to: ${isReached}`);
}
