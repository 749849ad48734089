/*
 * Drives the session sagas through a test store and the app's HTTP client, with replies scripted
 * at the client's adapter where a case needs a certain answer. Most tests dispatch an action, wait
 * until the state shows that the saga has decided, and then compare store, storage or the number
 * of requests. Each test starts its own store, but the HTTP client is shared, so the adapter is
 * put back afterwards. The last cases check the throttling of sign-out events and the two helpers
 * for device details and error texts.
 */
import axios, { type AxiosAdapter } from 'axios';
import { requestAppCheckToken } from '@/platform/appCheck';
import * as storage from '@/platform/storage';
import { httpClient, injectStore, post } from '@/core/http/client';
import {
  getAccessToken,
  getGuestAccessToken,
  getGuestShopperUUID,
  setAccessToken,
  setSimpleSignupFlagCachedValue,
} from '@/core/storage/appStorage';
import { createStore } from '@/core/store/store';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { authAndNavigate, setLoggedOut } from '@/core/store/splashReducer';
import { getGuestTokenFromBackend } from '@/features/shopper/splash/model/splashSlice';
import { getRemoteConfigV2Request } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { answerWith } from '@/testing/brokenLine';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import { LOGOUT_REASON } from '@/core/store/logoutReason';
import { collectDeviceInfo } from './deviceInfo';
import { getErrorAsString } from './errorText';

// Attestation succeeds by default, so a guest's retry after a 403 goes ahead unless a test makes
// this mock reject.
jest.mock('@/platform/appCheck', () => ({ requestAppCheckToken: jest.fn(async () => 'attested') }));

let app: TestStore;
/**
 * Read once, before a test can replace it. It serves both for cleaning up and for passing on the
 * calls that a script doesn't cover.
 */
const realAdapter = httpClient.defaults.adapter;
beforeEach(async () => {
  app = await startTestStore();
});
afterEach(async () => {
  // The client outlives the test; a script left in place would answer the requests of the next
  // one.
  httpClient.defaults.adapter = realAdapter;
  jest.restoreAllMocks();
  await app.stop();
});

/**
 * 'Network Error' becomes an axios error without a response, 'broken' a plain TypeError. The start
 * tells them apart: the first raises the poor-connection flag, the second is reported and leaves
 * the flag alone.
 */
type Scripted = { status: number; data?: object } | 'Network Error' | 'broken';

/** Answers calls to `path` from a script, one after the other, and passes the others on. Counts them. */
function answer(path: string, ...script: Scripted[]) {
  const calls = jest.fn();
  const send = axios.getAdapter(realAdapter);
  const adapter: AxiosAdapter = async (config) => {
    if (!config.url?.startsWith(path)) return send(config);
    // Counted before the reply is chosen, so refused and failing requests count too.
    calls();
    // A script that has run out turns into 'broken': a surplus request fails instead of getting
    // the last reply again.
    const next = script.shift() ?? 'broken';
    if (next === 'broken') throw new TypeError('a fault within the app');
    if (next === 'Network Error') throw new axios.AxiosError('Network Error', 'ERR_NETWORK', config);
    const response = { data: next.data ?? {}, status: next.status, statusText: '', headers: {}, config };
    // With axios the adapter itself rejects a bad status. This one goes by 300 and doesn't look at
    // the statuses that a request accepts, so 204 arrives as an answer and 401 as an error.
    if (next.status < 300) return response;
    throw new axios.AxiosError('refused', 'ERR_BAD_REQUEST', config, null, response);
  };
  httpClient.defaults.adapter = adapter;
  return calls;
}

const STATUS = '/v5/shopper/auth/status';
const GUEST = '/v5/shopper/auth/authenticate-guest';
const GUEST_LEVEL = 'shopper:authz:guest';
const SIMPLE_LEVEL = 'shopper:authz:simple_signup';

/**
 * Turns true for signed in and signed out alike, so a test can wait for the decision without
 * knowing its outcome.
 */
const decided = (state: ReturnType<TestStore['store']['getState']>) =>
  state.splash.authStatusCallState === 'done';

describe('the start', () => {
  // An answer that lets the shopper in, unless `data` overrides `go_to`.
  const go = (data: object) => ({ status: 200, data: { go_to: 'continue', ...data } });
  // The rows below name only what differs from this, so an empty object means signed out with no
  // complaint about the line.
  const signedOut = { isLoggedIn: false, isGuest: false, isSimple: false, isPoor: false };

  it.each<[string, Scripted, Partial<typeof signedOut>]>([
    ['a guest', go({ authorization_level: GUEST_LEVEL }), { isLoggedIn: true, isGuest: true }],
    ['a simple account', go({ authorization_level: SIMPLE_LEVEL }), { isLoggedIn: true, isSimple: true }],
    ['a full account', go({ authorization_level: 'shopper:authz:full' }), { isLoggedIn: true }],
    ['another step', { status: 200, data: { go_to: 'otp' } }, {}],
    ['no content', { status: 204 }, {}],
    ['no session', { status: 401 }, {}],
    ['a broken back end', { status: 500 }, { isPoor: true }],
    ['no line', 'Network Error', { isPoor: true }],
    ['a fault within the app', 'broken', {}],
  ])('with %s decides who is here', async (_case, reply, expected) => {
    // Without a stored token the start would decide before asking, and the scripted reply would
    // never be used.
    await setAccessToken('of the last start');
    answer(STATUS, reply);
    app.store.dispatch(authAndNavigate());
    await waitForState(app, decided);
    const { splash, splashSlice } = app.store.getState();
    expect({
      isLoggedIn: splash.isLoggedIn,
      isGuest: splashSlice.isGuestUser,
      isSimple: splashSlice.isSimpleSignupUser,
      isPoor: splashSlice.isPoorConnection,
    }).toEqual({ ...signedOut, ...expected });
  });

  it('asks nobody when the phone holds no session', async () => {
    const calls = answer(STATUS, go({}));
    // `DebugLogout` is watched because it isn't throttled as `Logout` is. Exactly one call shows
    // that the start signs out once.
    const logged = jest.spyOn(GAEventCatalog.Logout, 'DebugLogout');
    app.store.dispatch(authAndNavigate());
    await waitForState(app, decided);
    expect(calls).not.toHaveBeenCalled();
    expect(logged.mock.calls).toEqual([[LOGOUT_REASON.SYSTEM]]);
    expect(app.store.getState().splash.isLoggedIn).toBe(false);
  });

  it('goes on signed out when the storage can’t be read', async () => {
    // The rejection is caught in `isSessionKept`, which then answers false, so the start takes the
    // same way as with an empty phone.
    jest.spyOn(storage, 'getItem').mockRejectedValue(new Error('unreadable'));
    app.store.dispatch(authAndNavigate());
    await waitForState(app, decided);
    expect(app.store.getState().splash.isLoggedIn).toBe(false);
  });

  it('lets the shopper in whose cookie jar is damaged', async () => {
    await app.signIn(phones.ava);
    // The saga behind this action only logs the sign-out and deletes no tokens, so the next start
    // still finds a session.
    app.store.dispatch(setLoggedOut(LOGOUT_REASON.SYSTEM));
    // Text that can't be parsed as JSON.
    await storage.setItem('cookies', '{"half');
    app.store.dispatch(authAndNavigate());
    await expect(waitForState(app, (state) => state.splash.isLoggedIn)).resolves.toBeUndefined();
  });

  it('asks a simple account with a checked identity and no PIN for the PIN', async () => {
    await setAccessToken('of the last start');
    // The PIN is asked for when `has_kyc` is exactly true and `has_pin` exactly false; an answer
    // that leaves out `has_pin` wouldn't do.
    answer(STATUS, go({ authorization_level: SIMPLE_LEVEL, has_kyc: true, has_pin: false }));
    app.store.dispatch(authAndNavigate());
    await waitForState(app, decided);
    expect(app.store.getState().authNavSlice.pinRequiredForCompletingSignup).toBe(true);
  });

  it('without a line keeps the session for the next start', async () => {
    await app.signIn(phones.ava);
    answer(STATUS, 'Network Error');
    app.store.dispatch(authAndNavigate());
    // The shopper is signed in when this start begins, so the fall of `isLoggedIn` is what shows
    // that it has failed.
    await waitForState(app, (state) => !state.splash.isLoggedIn);
    // The line is back. The second start can succeed because the first one signed out with
    // `keepTokens`.
    httpClient.defaults.adapter = realAdapter;
    app.store.dispatch(authAndNavigate());
    await waitForState(app, (state) => state.splash.isLoggedIn);
    expect(app.store.getState().splashSlice.isPoorConnection).toBe(false);
  });

  it('takes up a sign-in that stopped at its code', async () => {
    // Sends the phone number but no code, which leaves the sign-in half done at the back end.
    await post('/v5/shopper/auth/phone', { phone: phones.ava });
    app.store.dispatch(authAndNavigate());
    await waitForState(app, decided);
    expect(app.store.getState().splash).toMatchObject({ isLoggedIn: false, goToOTPAfterSplash: true });
  });
});

describe('a check within the running app', () => {
  // The last value tells whether the shopper stays in. `checkAuthLevel` signs out by itself only
  // after a 200 with the simple level and `require_logout`; for the 401 its request throws before
  // that, so that session is ended outside the saga.
  it.each<[string, Scripted, boolean]>([
    [
      'the back end asks to',
      { status: 200, data: { authorization_level: SIMPLE_LEVEL, require_logout: true } },
      false,
    ],
    [
      'all is well',
      { status: 200, data: { authorization_level: SIMPLE_LEVEL, require_logout: false } },
      true,
    ],
    ['the line is bad', 'Network Error', true],
    ['the back end is down', { status: 500 }, true],
    ['the session is over', { status: 401 }, false],
  ])('ends the session only where it must: %s', async (_case, reply, staysIn) => {
    await app.signIn(phones.ava);
    const calls = answer(STATUS, reply);
    app.store.dispatch(authAndNavigate({ checkAuthLevel: true }));
    if (!staysIn) await waitForState(app, (state) => !state.splash.isLoggedIn);
    else await new Promise((resolve) => setTimeout(resolve, 100));
    expect(calls).toHaveBeenCalledTimes(1);
    expect(app.store.getState().splash.isLoggedIn).toBe(staysIn);
  });
});

describe('a guest', () => {
  const token = { status: 200, data: { access_token: 'guest-token', user_uuid: 'guest-1' } };
  // The saga ends in one of these two states, whether the guest got in or not.
  const ended = (state: ReturnType<TestStore['store']['getState']>) =>
    ['success', 'failed'].includes(state.splashSlice.fetchingGuestTokenStatus);

  // The number is how many guest requests may go out. Some rows keep a good token behind the last
  // permitted reply: with 403, 403, token a third request would let the guest in, and the row
  // would fail.
  it.each<[string, Scripted[], number, boolean]>([
    ['at once', [token], 1, true],
    ['after one fresh attestation', [{ status: 403 }, token], 2, true],
    ['not after two refusals', [{ status: 403 }, { status: 403 }, token], 2, false],
    ['not without an id', [{ status: 200, data: { access_token: 'guest-token' } }], 1, false],
    ['not when the back end is down', [{ status: 500 }, token], 1, false],
  ])('comes in %s', async (_case, script, requests, isLoggedIn) => {
    const calls = answer(GUEST, ...script);
    app.store.dispatch(getGuestTokenFromBackend());
    await waitForState(app, ended);
    // The saga reports success before it sets the guest and signed-in flags, so `ended` can be
    // true a little early. The pause also lets a surplus request show up.
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(calls).toHaveBeenCalledTimes(requests);
    const { splash, splashSlice } = app.store.getState();
    expect([splash.isLoggedIn, splashSlice.isGuestUser]).toEqual([isLoggedIn, isLoggedIn]);
    expect(await getGuestAccessToken()).toBe(isLoggedIn ? 'guest-token' : null);
    expect(await getGuestShopperUUID()).toBe(isLoggedIn ? 'guest-1' : null);
  });

  it.each([true, false])('waits to hear whether there are guests (%s)', async (hasGuests) => {
    const name = 'mobile_4723_sim_sig_g_v3' as const;
    // Does nothing until the flag request reaches the interceptor, which swaps in the function
    // that lets it go on.
    let release = () => {};
    const id = httpClient.interceptors.request.use(async (config) => {
      if (config.url === '/v1/feature-flags') await new Promise<void>((resolve) => (release = resolve));
      return config;
    });
    const mend = answerWith(/feature-flags/, { feature_flag_list: { [name]: hasGuests } });
    const calls = answer(GUEST, token);
    // The flags must be asked for first: the guest saga waits only while that question is open.
    app.store.dispatch(getRemoteConfigV2Request({ featureFlags: [{ type: 'general', name }] }));
    app.store.dispatch(getGuestTokenFromBackend());
    await new Promise((resolve) => setTimeout(resolve, 100));
    // The token is fetched before the saga waits for the flag, so one request is out although
    // nobody is let in yet. The 100 ms stay well below the 6 seconds after which it stops waiting.
    expect(calls).toHaveBeenCalledTimes(1);
    expect(app.store.getState().splash.isLoggedIn).toBe(false);
    release();
    await waitForState(app, ended);
    expect(app.store.getState().splash.isLoggedIn).toBe(hasGuests);
    // `afterEach` restores the adapter but not interceptors; left in, this one would hold up the
    // flag requests of later tests.
    httpClient.interceptors.request.eject(id);
    mend();
  });

  it('stays out when the phone can’t be attested', async () => {
    jest.mocked(requestAppCheckToken).mockRejectedValueOnce(new Error('no service'));
    const calls = answer(GUEST, { status: 403 }, token);
    app.store.dispatch(getGuestTokenFromBackend());
    await waitForState(app, ended);
    // The 403 asks for a fresh attestation, and that fails. The token waiting in the script must
    // therefore stay unused.
    expect(calls).toHaveBeenCalledTimes(1);
    expect(app.store.getState().splash.isLoggedIn).toBe(false);
  });

  it('is a guest again after a restart', async () => {
    // The flag that lets guests in arrived with the first start.
    await setSimpleSignupFlagCachedValue('true');
    app.store.dispatch(getGuestTokenFromBackend());
    await waitForState(app, (state) => state.splashSlice.isGuestUser);
    // A new store over the same storage stands for the restart: state is gone, the guest's token
    // remains. The HTTP client has to be pointed at the new store before the start.
    const restarted = createStore();
    injectStore(restarted);
    restarted.dispatch(authAndNavigate());
    await waitForState({ store: restarted }, decided);
    expect(restarted.getState().splash.isLoggedIn).toBe(true);
    expect(restarted.getState().splashSlice.isGuestUser).toBe(true);
  });
});

it('a 401 to a request of the session before leaves the new one alone', async () => {
  await app.signIn(phones.ava);
  let refuse = () => {};
  const send = axios.getAdapter(realAdapter);
  // Holds back `/slow` until `refuse` is called; the sign-ins pass through as usual.
  httpClient.defaults.adapter = async (config) => {
    if (config.url !== '/slow') return send(config);
    await new Promise<void>((resolve) => (refuse = resolve));
    const response = { data: {}, status: 401, statusText: '', headers: {}, config };
    throw new axios.AxiosError('refused', 'ERR_BAD_REQUEST', config, null, response);
  };
  const late = post('/slow').catch((error) => error.response.status);
  // Gives the request time to leave under the first session before the second shopper signs in.
  await new Promise((resolve) => setTimeout(resolve, 50));
  await app.signIn(phones.ben);
  refuse();
  expect(await late).toBe(401);
  expect(app.store.getState().splash.isLoggedIn).toBe(true);
  expect(await getAccessToken()).toBeTruthy();
});

it('tells analytics of a sign-out at most every 30 seconds, and the debug log of each', async () => {
  const now = jest.spyOn(Date, 'now');
  const { Logout } = GAEventCatalog;
  const logout = jest.spyOn(Logout, 'Logout');
  const debugLogout = jest.spyOn(Logout, 'DebugLogout');
  // A minute ahead of the real clock, so an event already noted at start-up can't swallow the
  // first one here.
  const start = Date.now() + 60_000;
  // At 0 the event is sent and noted. At 10 only 10 seconds have passed, so it is dropped, and the
  // noted time stays 0. At 31 the gap is 31 seconds, so it is sent: two events, three debug
  // entries.
  for (const seconds of [0, 10, 31]) {
    now.mockReturnValue(start + seconds * 1000);
    app.store.dispatch(setLoggedOut(LOGOUT_REASON.USER));
  }
  expect(logout).toHaveBeenCalledTimes(2);
  expect(debugLogout).toHaveBeenCalledTimes(3);
});

it('describes the phone even where it doesn’t tell everything', async () => {
  // The spies have to sit on the real module object, from which `collectDeviceInfo` takes its
  // questions.
  const device = jest.requireActual('@/platform/device');
  jest.spyOn(device, 'getCarrier').mockRejectedValue(new Error('no SIM'));
  jest.spyOn(device, 'getFontScale').mockRejectedValue(new Error('no scale'));
  jest.spyOn(device, 'getBrand').mockResolvedValue('Acme');
  expect(await collectDeviceInfo()).toMatchObject({ brand: 'Acme', carrier: '', fontScale: 1 });
});

// Covers the cut at 100 characters, a plain string, an object with a message and one without,
// which becomes JSON. `null` and 42 are neither string nor object and give an empty text.
it.each([
  [new Error('x'.repeat(150)), 'x'.repeat(100)],
  ['text', 'text'],
  [{ message: 'said' }, 'said'],
  [{ code: 7 }, '{"code":7}'],
  [null, ''],
  [42, ''],
])('puts a thrown value into words', (error, text) => {
  expect(getErrorAsString(error)).toBe(text);
});
