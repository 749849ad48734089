/*
 * Exercises the HTTP client against a real local server, together with the store, the token
 * storage and the cookies. Each test sets `answer` to decide what the server replies, then checks
 * the call's result and what is left of the session. Several tests hold a reply back until a
 * sign-in or sign-out has happened, to prove that late answers don't touch the newer session.
 * Every test starts signed in, with the tokens old and old-refresh.
 */
import { createServer, type RequestListener, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { clearCookies } from '@/platform/cookieJar';
import * as storage from '@/platform/storage';
import { ConfigMap } from '@/core/config/configMap';
import {
  getAccessToken,
  getOrSetTrackingID,
  setAccessToken,
  setRefreshToken,
} from '@/core/storage/appStorage';
import { createStore } from '@/core/store/store';
import { endSession } from '@/core/store/signOut';
import { isNetworkError } from '@/core/utils/errors';
import { LOGOUT_REASON } from '@/core/store/logoutReason';
import { setLoggedIn, setLoggedOut } from '@/core/store/splashReducer';
import { setPhoneNumber } from '@/features/shopper/auth/model/steps/verifyPhoneSlice';
import { get, httpClient, injectStore, post } from './client';
import { Cookie } from './cookie';

jest.mock('@/platform/cookieJar', () => ({ getCookies: async () => ({}), clearCookies: jest.fn() }));

let server: Server;
let answer: RequestListener;
let store: ReturnType<typeof createStore>;

beforeAll(async () => {
  // The wrapper looks up `answer` at each request, so a test can swap it while the server runs.
  // Port 0 lets the system choose a free port, which is known only once the server listens.
  server = createServer((request, response) => answer(request, response)).listen(0);
  await new Promise((resolve) => server.once('listening', resolve));
  ConfigMap.getCurrent().urls.vorplaPayAPI = `http://localhost:${(server.address() as AddressInfo).port}`;
});
afterAll(() => {
  // close() alone would wait for connections that are still open.
  server.closeAllConnections();
  server.close();
});

beforeEach(async () => {
  // The client outlives each test, so its response interceptors are cleared before a new store is
  // injected.
  httpClient.interceptors.response.clear();
  store = createStore();
  injectStore(store);
  store.dispatch(setLoggedIn());
  await Promise.all([setAccessToken('old'), setRefreshToken('old-refresh')]);
});

const json =
  (status: number, body: object): RequestListener =>
  (_request, response) => {
    response.writeHead(status, { 'content-type': 'application/json' }).end(JSON.stringify(body));
  };
const isLoggedIn = () => store.getState().splash.isLoggedIn;

test('a 401 ends the session and remembers the step that the back end asks for', async () => {
  answer = json(401, { go_to: 'billing_address' });
  await expect(get('/v2/shopper/profile')).rejects.toThrow('401');
  expect(store.getState().splash).toMatchObject({ isLoggedIn: false, goToBillingAfterSplash: true });
});

test.each([
  ['with tokens in its answer', () => post('/v5/shopper/auth/pin'), 'new'],
  ['without, as a guest’s', async () => store.dispatch(setLoggedIn()), 'old'],
])('a 401 to a request from before the newest sign-in (%s) leaves it alone', async (_how, signIn, token) => {
  // Resolves once the server has the slow request, with a function that sends its 401. That
  // guarantees the order: request out, sign-in, then the refusal.
  const arrived = new Promise<() => void>((resolve) => {
    answer = (request, response) => {
      if (request.url === '/slow') resolve(() => json(401, {})(request, response));
      else json(200, { access_token: 'new', refresh_token: 'new-refresh' })(request, response);
    };
  });
  const slow = get('/slow');
  const finishOld = await arrived;
  await signIn();
  finishOld();
  await expect(slow).rejects.toThrow('401');
  expect(isLoggedIn()).toBe(true);
  expect(await getAccessToken()).toBe(token);
});

// Here the user is already signed out and has typed a phone number. The otp step in the answer
// must be ignored, unlike the billing step in the first test, and the number must survive.
test('a 401 in the middle of a sign-in leaves its steps alone', async () => {
  store.dispatch(setLoggedOut(LOGOUT_REASON.USER));
  store.dispatch(setPhoneNumber('+14155550132'));
  answer = json(401, { go_to: 'otp' });
  await expect(get('/v2/shopper/notices')).rejects.toThrow('401');
  expect(store.getState().verifyPhoneSlice.phoneNumber).toBe('+14155550132');
  expect(store.getState().splash.goToOTPAfterSplash).toBe(false);
});

test('tokens that arrive after the sign-out are not kept', async () => {
  const arrived = new Promise<() => void>((resolve) => {
    answer = (request, response) =>
      resolve(() => json(200, { access_token: 'late', refresh_token: 'late' })(request, response));
  });
  // The answer is held until endSession is through. The call itself still succeeds; only its
  // tokens are dropped.
  const late = post('/v5/shopper/auth/status');
  const finish = await arrived;
  await endSession(store.dispatch, { reason: LOGOUT_REASON.USER });
  finish();
  await late;
  expect(await getAccessToken()).toBeNull();
});

test('tokens that come only by cookie stay out of the plain storage, and go with the sign-out', async () => {
  await endSession(store.dispatch, { reason: LOGOUT_REASON.USER });
  answer = (request, response) => {
    // Both cookies come in one header, parted by a comma, so they have to be split before the
    // access token can be used.
    response.setHeader('set-cookie', 'access_token=secret;Path=/,refresh_token=secret;Path=/');
    json(200, { sent: request.headers.authorization })(request, response);
  };
  await post('/v4/users/login');
  // The server echoes the authorization header, which shows that the token from the cookie was
  // sent as the bearer.
  expect((await get('/')).data).toEqual({ sent: 'Bearer secret' });
  expect(String(await storage.multiGet(['cookies', 'access_token', 'refresh_token']))).not.toContain(
    'secret',
  );

  // Forgets the calls made by earlier sign-outs, or the last expectation could pass without this
  // one.
  jest.mocked(clearCookies).mockClear();
  await endSession(store.dispatch, { reason: LOGOUT_REASON.USER });
  expect(await Cookie.getCookies()).toBe('');
  expect(clearCookies).toHaveBeenCalled();
});

// A 400 rejects the call, so its cookies take the error path and not the one for successful
// answers.
test('nor does a refusal that arrives after the sign-out leave its cookies', async () => {
  const arrived = new Promise<() => void>((resolve) => {
    answer = (_request, response) =>
      resolve(() => response.writeHead(400, { 'set-cookie': 'refresh_token=late' }).end());
  });
  const late = get('/');
  const finish = await arrived;
  await endSession(store.dispatch, { reason: LOGOUT_REASON.USER });
  finish();
  await expect(late).rejects.toThrow('400');
  expect(await Cookie.getCookies()).toBe('');
});

test.each([
  ['a page in place of data', (_request, response) => response.end('<html>Sorry</html>')],
  ['a broken line', (request) => request.socket.destroy()],
  ['no answer in time', () => {}],
] as [string, RequestListener][])('%s is no answer, and signs nobody out', async (_name, listener) => {
  answer = listener;
  // A call that succeeded would yield its response and not true, so this also proves that the call
  // was rejected. The short timeout serves the listener that never replies.
  expect(await get('/v2/shopper/profile', { timeout: 200 }).catch(isNetworkError)).toBe(true);
  expect(isLoggedIn()).toBe(true);
  expect(await getAccessToken()).toBe('old');
});

test('a gateway’s error page keeps its status, and has no words for a form to show', async () => {
  // The line break before the tag checks that a page is recognised even when it doesn't start with
  // its first character.
  answer = (_request, response) => response.writeHead(502).end('\n<html>Bad gateway</html>');
  await expect(get('/')).rejects.toMatchObject({ response: { status: 502, data: undefined } });
});

test('storage that fails to read rejects the request, and the next one works', async () => {
  answer = json(200, { ok: true });
  // Fails a single read only, so the second call shows that the failure isn't remembered.
  jest.spyOn(storage, 'getItem').mockRejectedValueOnce(new Error('unreadable'));
  await expect(get('/')).rejects.toThrow('unreadable');
  await expect(get('/')).resolves.toMatchObject({ data: { ok: true } });
});

test('two first requests agree on one id', async () => {
  // With no id stored, both calls start before either has saved one. Separate ids would differ,
  // and the third call checks that the shared one was kept.
  await storage.removeItem('tracking_id');
  const [first, second] = await Promise.all([getOrSetTrackingID(), getOrSetTrackingID()]);
  expect(first).toBe(second);
  expect(await getOrSetTrackingID()).toBe(first);
});

test("the caller's own headers win over the default ones", async () => {
  const seen: (string | undefined)[] = [];
  answer = (request, response) => {
    seen.push(request.headers.authorization);
    json(200, {})(request, response);
  };
  await get('/');
  // The token old is still stored, so without precedence for the caller's header both entries
  // would read Bearer old.
  await get('/', { headers: { Authorization: 'Bearer reset' } });
  expect(seen).toEqual(['Bearer old', 'Bearer reset']);
});
