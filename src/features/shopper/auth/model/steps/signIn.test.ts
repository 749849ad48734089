/*
 * Runs the sign-in and sign-up steps through a test store. A test dispatches the request of one
 * step, waits until the state shows the answer, and then dispatches the next. The order matters,
 * because the code and PIN helpers read the current flow from `authNavSlice` when they are called.
 * Request interceptors and the helpers from `brokenLine` change what single requests get back. The
 * helpers share the module variable `app`, which is set anew before each test.
 */
import { waitFor } from '@testing-library/react-native';
import { AxiosError, type AxiosRequestConfig } from 'axios';
import {
  deleteCredentials,
  getBiometryType,
  hasEnrolledBiometrics,
  readCredentials,
} from '@/platform/biometrics';
import { clearCookies } from '@/platform/cookieJar';
import { removeItem } from '@/platform/storage';
import { ConfigMap } from '@/core/config/configMap';
import { httpClient, post } from '@/core/http/client';
import {
  getGuestAccessToken,
  getStoredPaymentStreaksSummary,
  getUsername,
  setSimpleSignupFlagCachedValue,
  setStoredPaymentStreaksSummary,
  setUsername,
} from '@/core/storage/appStorage';
import { queryClient } from '@/core/store/queryClient';
import type { RootState } from '@/core/store/rootReducer';
import { endSession } from '@/core/store/signOut';
import { getGuestTokenFromBackend } from '@/features/shopper/splash/model/splashSlice';
import { answerWith, loseBodies, loseRequests } from '@/testing/brokenLine';
import { phones, startTestStore, waitForState, type TestStore } from '@/testing/testStore';
import { getBiometricsEnabled, saveCredentialsToKeychain } from '../biometrics/biometrics';
import { setBiometricsEnabledSuccess } from '../biometrics/biometricsActions';
import { LOGOUT_REASON } from '@/core/store/logoutReason';
import { navActivate } from './authNavSlice';
import { setCurrentBottomsheetLoginView } from './loginWithBottomsheetSlice';
import { resendOTPRequest, updateEmailAddressRequest, validateOTPRequest } from './oneTimePasswordSlice';
import { postBillingAddressRequest } from './postBillingAddressSlice';
import { postHomeAddressRequest } from './postHomeAddressSlice';
import { getOauthDataRequest, signupRequest, signUpProviderUserRequest } from './signupSlice';
import { selectCodeCheck } from './stepSelectors';
import { verifyEmailRequest } from './verifyEmailSlice';
import { verifyPhoneRequest, type VerifyPhoneRequest } from './verifyPhoneSlice';
import {
  setPlaidLinkToken,
  setPrefilledHomeAddress,
  verifyPinFromBiometrics,
  verifyPinRequest,
} from './verifyPinSlice';
import { LoginWithBottomSheetViews } from '../steps';

jest.mock('@/platform/biometrics');
// Everything but `clearCookies` stays real. That one is a mock so that a test below can count how
// often a sign-in empties the cookie jar.
jest.mock('@/platform/cookieJar', () => ({
  ...jest.requireActual('@/platform/cookieJar'),
  clearCookies: jest.fn(async () => undefined),
}));

jest.mock('@/platform/appCheck', () => ({ requestAppCheckToken: async () => 'attested' }));

let app: TestStore;
beforeEach(async () => {
  // Comes before the store starts, so that credentials saved by an earlier test can't be found by
  // it.
  await deleteCredentials();
  app = await startTestStore();
  await setSimpleSignupFlagCachedValue('true');
});
afterEach(() => app.stop());

/**
 * A function rather than a constant: the store replaces its state with each change, and `app`
 * itself is replaced between tests, so a kept snapshot would go stale.
 */
const state = () => app.store.getState();
const until = (isReached: (state: RootState) => boolean) => waitForState(app, isReached);
const isAt = (step: string) => until(({ authNavSlice }) => authNavSlice.goto === step);
const isIn = () => until(({ splash }) => splash.isLoggedIn);
const NEW_PHONE = '+12125550123';

/**
 * `more` is spread last and replaces `values` as a whole. Whoever adds `enableBiometrics`
 * therefore has to repeat the phone number, as `signIn` does.
 */
const enterPhone = (phone: string, more: Partial<VerifyPhoneRequest> = {}) =>
  app.store.dispatch(verifyPhoneRequest({ values: { phone }, countryCode: 'US', ...more }));
/**
 * The flow is read at the moment of the call. Called before the phone step has been answered, this
 * would send the flow of whatever came before.
 */
const enterCode = (code = '123456', more = {}) =>
  app.store.dispatch(
    validateOTPRequest({ code, otpChannel: 'phone', flow: state().authNavSlice.flow, ...more }),
  );
const enterPin = (pin = '2580', more = {}) =>
  app.store.dispatch(verifyPinRequest({ values: { pin, flow: state().authNavSlice.flow }, ...more }));

/**
 * The waits between the steps are needed, since each helper reads the flow that the previous
 * answer left. It returns as soon as the shopper is logged in; saving the PIN for the finger may
 * still be going on then, so tests that look at it wait for it themselves.
 */
async function signIn(phone: string, enableBiometrics = false) {
  enterPhone(phone, { values: { phone, enableBiometrics } });
  await isAt('otp');
  enterCode();
  await isAt('pin');
  enterPin();
  await isIn();
}

const address = {
  street: '12 Main Street',
  street2: '',
  city: 'New York',
  state: 'NY',
  postal_code: '10001',
  country_code: 'US',
  country: 'US',
};
const person = { first_name: 'Robin', last_name: 'Lake', dob: '05/21/1990', tos: true, locale: 'en-US' };
const signupForm = { ...person, email: 'robin@example.com', mkt_sms: false, is_in_bottom_sheet: false };

/**
 * Stops before the e-mail code is typed, so that one test can change the address first and another
 * can enter the code at once.
 */
async function signUpToEmailCode() {
  enterPhone(NEW_PHONE);
  await isAt('otp');
  enterCode();
  await isAt('signup_form');
  app.store.dispatch(signupRequest({ payload: signupForm }));
  await isAt('email_otp');
}

const showView = (view: LoginWithBottomSheetViews) =>
  app.store.dispatch(setCurrentBottomsheetLoginView(view));

/** Ends in the open sheet. */
async function continueAsGuest() {
  app.store.dispatch(getGuestTokenFromBackend());
  // The sheet is opened after the guest session exists. The guest counts as logged in from here
  // on, so `isIn` can't tell later whether a real sign-in has happened.
  await until(({ splashSlice }) => splashSlice.isGuestUser);
  showView(LoginWithBottomSheetViews.PHONE_VERIFY_VIEW);
}

/**
 * Checks three places that could disagree: the store, the stored guest token and the back end. The
 * last one shows which tokens are really in use: `shopper:authz:simple_signup` for a simple
 * account, `shopper:authz:full` otherwise.
 */
const expectMember = async (isSimple = false) => {
  expect(state().splash.isLoggedIn).toBe(true);
  expect(state().splashSlice).toMatchObject({ isGuestUser: false, isSimpleSignupUser: isSimple });
  expect(await getGuestAccessToken()).toBeNull();
  const { data } = await post<{ authorization_level: string }>('/v5/shopper/auth/status', {});
  expect(data.authorization_level).toBe(`shopper:authz:${isSimple ? 'simple_signup' : 'full'}`);
};

/** Sends another request in one step's place. */
function replaceStep(path: string, other: Omit<AxiosRequestConfig, 'headers'>) {
  const script = httpClient.interceptors.request.use((request) => {
    if (!request.url?.includes(`/auth/${path}`)) return request;
    // Removes itself at the first match, so one request is replaced and a repeated one goes out as
    // it was. The match is by substring: `otp` also fits a request to `otp/resend`.
    httpClient.interceptors.request.eject(script);
    // `other` comes last and wins over the request, while the headers stay those of the step that
    // was replaced.
    return { ...request, ...other };
  });
}

/** The older sign-in answers "continue" at once, with tokens that hold. */
const letInAt = (path: string) =>
  replaceStep(path, { url: '/v4/users/login', data: { phone: phones.ava, pin: '2580' } });

test('a sign-in needs no bodies: statuses and tokens are enough', async () => {
  // Without bodies no answer can name a next step, so the waits below look at `isSubmitting` and
  // not at `goto`.
  const mend = loseBodies(/auth/);
  enterPhone(phones.ava);
  await until(({ verifyPhoneSlice }) => !verifyPhoneSlice.isSubmitting);
  enterCode();
  await until(({ oneTimePasswordSlice }) => !oneTimePasswordSlice.isSubmitting);
  // The `values` given here replace the default ones, so the flow is written out instead of being
  // read from `authNavSlice`.
  enterPin('2580', { values: { pin: '2580', flow: 'login' } });
  await until(({ verifyPinSlice }) => !verifyPinSlice.isSubmitting);
  // Has to come before the status request, whose path matches `/auth/` as well and whose body is
  // read.
  mend();
  const { verifyPhoneSlice, oneTimePasswordSlice, verifyPinSlice } = state();
  expect([
    verifyPhoneSlice.verifyPhoneError,
    oneTimePasswordSlice.validateOTPError,
    verifyPinSlice.verifyPinError,
  ]).toEqual([null, null, null]);
  const { data } = await post<{ authorization_level: string }>('/v5/shopper/auth/status', {});
  expect(data.authorization_level).toBe('shopper:authz:full');
});

// Each row holds a path, the action to send, a view of the state and the value that view must
// reach. For the billing address the view is `false` while the request runs, `null` once it has
// ended without an error, and the error text otherwise. A failed step thus never equals `null`,
// and the wait doesn't end.
test.each<[string, () => void, (state: RootState) => unknown, unknown]>([
  [
    'billing-address',
    () => app.store.dispatch(postBillingAddressRequest({ values: address })),
    ({ postBillingAddressSlice: step }) => !step.isSubmitting && step.PostBillingAddressError,
    null,
  ],
  [
    'home-address',
    () => app.store.dispatch(postHomeAddressRequest({ values: address })),
    ({ postHomeAddressSlice: step }) => step.postHomeAddressStatus,
    'success',
  ],
  [
    'simple/email',
    () => app.store.dispatch(verifyEmailRequest({ email: 'robin@example.com', mkt_sms: false })),
    ({ verifyEmailSlice: step }) => !step.isSubmitting && step.verifyEmailError,
    null,
  ],
  [
    'otp/resend',
    () => app.store.dispatch(resendOTPRequest({ type: 'phone' })),
    ({ oneTimePasswordSlice: step }) => (step.resendOTPLoading ? 'sending' : step.displayFailureToast),
    false,
  ],
])('the step %s has worked without a word', async (path, send, outcome, expected) => {
  const mend = answerWith(new RegExp(`auth/${path}`));
  send();
  await until((now) => outcome(now) === expected);
  mend();
});

describe('a guest whom any step lets in', () => {
  // The two steps report a finished sign-in through callbacks of different names, so each row
  // wires `done` to its own.
  it.each([
    [
      'phone',
      (done: () => void) =>
        enterPhone(phones.ava, { isGuestSignup: true, onSuccessWithBiometricLogin: done }),
    ],
    ['otp', (done: () => void) => enterCode('123456', { isGuestSignup: true, onSuccess: done })],
  ])('is no guest any more, and the sheet is told: %s', async (path, send) => {
    await continueAsGuest();
    letInAt(path);
    // The promise's `resolve` is handed over as the callback. The test goes on when the step calls
    // it, and times out if the sheet is never told.
    await new Promise<void>(send);
    await expectMember();
  });

  it('isn’t kept in the sheet until every list has come anew', async () => {
    // This promise never settles. If the step waited for the reloaded lists before calling
    // `onSuccess`, the test would hang at the callback below.
    const load = jest.spyOn(queryClient, 'invalidateQueries').mockReturnValue(new Promise(() => undefined));
    await continueAsGuest();
    letInAt('otp');
    await new Promise<void>((done) => enterCode('123456', { isGuestSignup: true, onSuccess: done }));
    // Makes sure that a reload was begun at all; otherwise a step that skips it would pass as
    // well.
    expect(load).toHaveBeenCalled();
    load.mockRestore();
  });

  it('sees the sheet end after a Google account that is known', async () => {
    await continueAsGuest();
    letInAt('oauth');
    const account = { client_id: 'app', credential: 'token', provider_id: 1 } as const;
    app.store.dispatch(getOauthDataRequest({ ...account, isGuestUser: true, isSimpleSignupUser: false }));
    // This request carries no callback, so the view of the sheet is the sign that the sign-in is
    // through.
    await until(
      ({ loginWithBottomsheetSlice: sheet }) => sheet.currentBottomsheetLoginView === 'successView',
    );
    await expectMember();
  });
});

it.each([
  ['phone', 'verifyPhoneSlice', () => enterPhone(phones.ava)],
  ['otp', 'oneTimePasswordSlice', () => enterCode()],
  ['pin', 'verifyPinSlice', () => enterPin()],
  ['signup', 'signupSlice', () => app.store.dispatch(signupRequest({ payload: signupForm }))],
  [
    'simple/email',
    'verifyEmailSlice',
    () => app.store.dispatch(verifyEmailRequest({ email: signupForm.email, mkt_sms: false })),
  ],
  [
    'billing-address',
    'postBillingAddressSlice',
    () => app.store.dispatch(postBillingAddressRequest({ values: address })),
  ],
  [
    'home-address',
    'postHomeAddressSlice',
    () => app.store.dispatch(postHomeAddressRequest({ values: address })),
  ],
] as const)('the step "%s" ends as a failure when its answer says nothing', async (path, slice, send) => {
  // The adapter answers in place of the network. Since it resolves, Axios itself sees no error,
  // and the failure has to come from the app's own handling of the empty 204.
  replaceStep(path, {
    adapter: async (config) => ({ status: 204, statusText: '', data: '', headers: {}, config }),
  });
  send();
  await until((now) => !now[slice].isSubmitting);
  // The error field has another name in each slice, so all values are searched. The matcher
  // accepts strings ending in `error`, such as `unknown_error`, and passes over `null` and
  // booleans.
  expect(Object.values(state()[slice])).toContainEqual(expect.stringMatching(/error$/));
  expect(state().splash.isLoggedIn).toBe(false);
});

describe('the ways in', () => {
  it('a known shopper: phone, code, PIN', async () => {
    // Typed with brackets and spaces; it must still lead to the account whose number is
    // `phones.ava`, which is what gets stored as the username.
    await signIn('(415) 555-0132');
    await expectMember();
    expect(await getUsername()).toBe(phones.ava);
    expect(state().authNavSlice).toMatchObject({ goto: null, navIsActive: false });
  });

  it('a new shopper: every step of the full sign-up', async () => {
    await signUpToEmailCode();
    app.store.dispatch(updateEmailAddressRequest('robin.lake@example.com'));
    // The new address must be accepted before the code goes out, or the two requests would run
    // side by side.
    await until(({ oneTimePasswordSlice }) => oneTimePasswordSlice.updateEmailAddressState === 'success');
    enterCode('123456', { otpChannel: 'email' });
    await isAt('pin');
    enterPin('7391');
    await isAt('billing_address_form');
    const values = { ...address, name: 'Robin Lake', phone: NEW_PHONE };
    app.store.dispatch(postBillingAddressRequest({ values }));
    await isAt('residency_address_form');
    app.store.dispatch(postHomeAddressRequest({ values: { ...address, set_as_billing_address: true } }));
    await isIn();
    await expectMember();
  });

  it('a new number ending in 99: the short sign-up', async () => {
    enterPhone('+12125550199', { isSimpleSignupFlowEnabled: true });
    await isAt('simple_otp');
    enterCode('123456', { isSimpleSignupFlowEnabled: true });
    await isAt('simple_email');
    app.store.dispatch(verifyEmailRequest({ email: 'kim@example.com', mkt_sms: true }));
    await isAt('simple_email_otp');
    // The last step of the short way: login follows directly on the e-mail code, with no PIN and
    // no address, and the account ends at the simple level.
    enterCode('123456', { otpChannel: 'email', isSimpleSignupFlowEnabled: true });
    await isIn();
    await expectMember(true);
  });

  it('a guest in the sheet, with an account of their own', async () => {
    await continueAsGuest();
    const isInSheet = { isGuestSignup: true, isSimpleSignupFlowEnabled: true };
    const onSuccess = jest.fn();
    enterPhone(phones.ava, isInSheet);
    const view = ({ loginWithBottomsheetSlice }: RootState) =>
      loginWithBottomsheetSlice.currentBottomsheetLoginView;
    await until((now) => view(now) === LoginWithBottomSheetViews.PHONE_OTP_VIEW);
    enterCode('123456', isInSheet);
    await until((now) => view(now) === LoginWithBottomSheetViews.PIN_VIEW);
    enterPin('2580', { isGuestSignup: true, onSuccess });
    // A guest already counts as logged in, so `isIn` would be true before the PIN is even checked.
    // The end of the guest state is what shows the change.
    await until(({ splashSlice }) => !splashSlice.isGuestUser);
    await until(() => onSuccess.mock.calls.length === 1);
    await expectMember();
  });

  it('a guest in the sheet, who signs up there and completes the account', async () => {
    await continueAsGuest();
    const isInSheet = { isGuestSignup: true, isSimpleSignupFlowEnabled: true };
    enterPhone(NEW_PHONE, isInSheet);
    await isAt('simple_otp');
    enterCode('123456', isInSheet);
    await isAt('simple_email');
    app.store.dispatch(verifyEmailRequest({ email: 'sam@example.com', mkt_sms: true, isGuestSignup: true }));
    await isAt('simple_email_otp');
    enterCode('123456', { ...isInSheet, otpChannel: 'email' });
    // The account is simple at this point. The second half of the test turns it into a full one
    // without leaving the session.
    await until(({ splashSlice }) => splashSlice.isSimpleSignupUser);
    await expectMember(true);

    showView(LoginWithBottomSheetViews.SIGNUP_VIEW);
    const payload = { user: { ...person, province: 'NY' }, address, is_in_bottom_sheet: true };
    app.store.dispatch(signupRequest({ payload }));
    // Inside the sheet this flag announces the PIN step, where the sign-up outside it moves `goto`
    // to `pin`.
    await until(({ authNavSlice }) => authNavSlice.pinRequiredForCompletingSignup);
    enterPin('7391', { isGuestSignup: true, isSimpleSignupUser: true });
    await until(({ splashSlice }) => !splashSlice.isSimpleSignupUser);
    await expectMember();
  });

  it('an answer that comes after the sheet was closed leaves it at its first view', async () => {
    await continueAsGuest();
    enterPhone(phones.ava, { isGuestSignup: true });
    // Dispatched right after the request, with no wait between, so the answer can't have arrived
    // yet. The number is still taken over afterwards; just the view must not move.
    showView(LoginWithBottomSheetViews.LOGIN_INFO);
    await until(({ verifyPhoneSlice }) => !verifyPhoneSlice.isSubmitting);
    expect(state().verifyPhoneSlice.phoneNumber).toBe(phones.ava);
    expect(state().loginWithBottomsheetSlice.currentBottomsheetLoginView).toBe('loginInfo');
  });

  it('a simple account stays one when its code is typed after a restart', async () => {
    // Sent past the store on purpose: the back end expects a code, while the app has no memory of
    // the phone step, as after a restart.
    await post('/v5/shopper/auth/phone', { phone: phones.finn });
    enterCode();
    await isIn();
    await expectMember(true);
    expect(state().authNavSlice.pinRequiredForCompletingSignup).toBe(true);
  });

  it('a simple account whose session is over is signed out, not left in the sheet', async () => {
    enterPhone(phones.finn);
    await isAt('simple_otp');
    enterCode();
    await isIn();
    // Ends the session at the back end alone. The store still believes in it until the PIN request
    // is refused, and then has to log out instead of showing an error in the sheet.
    await post('/v4/users/logout', {});
    enterPin('7391', { isGuestSignup: true, isSimpleSignupUser: true });
    await until(({ verifyPinSlice }) => !!verifyPinSlice.verifyPinError);
    expect(state().splash.isLoggedIn).toBe(false);
  });

  it.each([
    ['+14165550145', 'CA'],
    ['+1416', 'US'],
  ])('%s, sent for Canada, asks that country’s back end and leaves the app in %s', async (phone, country) => {
    const asked: string[] = [];
    const watch = httpClient.interceptors.request.use((request) => {
      // The region is noted while the request leaves, because it can change again by the time the
      // answer is handled. For `+1416` it is `CA` here but `US` at the end, whereas the full
      // Canadian number leaves the app in `CA`.
      if (request.url?.includes('/phone')) asked.push(ConfigMap.getCurrent().meta.region);
      return request;
    });
    enterPhone(phone, { countryCode: 'CA' });
    await until(({ verifyPhoneSlice }) => !verifyPhoneSlice.isSubmitting);
    httpClient.interceptors.request.eject(watch);
    expect(asked).toEqual(['CA']);
    expect(ConfigMap.getCurrent().meta.region).toBe(country);
  });

  it('a PIN that a finger released goes out by itself', async () => {
    // The PIN is put into the store before the phone step and has to last until the code is
    // accepted. No `enterPin` follows, so the login itself proves that it was sent; afterwards it
    // must be gone.
    app.store.dispatch(verifyPinFromBiometrics('2580'));
    enterPhone(phones.ava);
    await isAt('otp');
    enterCode();
    await isIn();
    expect(state().verifyPinSlice.pinFromBiometrics).toBeNull();
  });
});

describe('a refused step ends, says why, and signs nobody out', () => {
  type Fields = Record<string, string[]>;
  const voip = ['+12125550190', { verifyPhoneError: 'invalid_phone_voip' }] as const;
  // The first three refusals concern the whole step and end in `verifyPhoneError`. The number `12`
  // is refused as input and ends in the errors of the field `phone`.
  it.each([
    voip,
    ['+12125550191', { verifyPhoneError: 'error_user_blocked' }] as const,
    ['+12125550192', { verifyPhoneError: 'too_many_attempts' }] as const,
    ['12', { verifyPhoneFieldErrors: { phone: ['invalid_phone'] } as Fields }] as const,
  ])('phone %s', async (phone, expected) => {
    await continueAsGuest();
    enterPhone(phone, { isGuestSignup: true });
    // The reducer runs within the dispatch, so the flag is already up. Without this check the wait
    // below could be met by a request that never started.
    expect(state().verifyPhoneSlice.isSubmitting).toBe(true);
    await until(({ verifyPhoneSlice }) => !verifyPhoneSlice.isSubmitting);
    expect(state().verifyPhoneSlice).toMatchObject(expected);
    expect(state().splash.isLoggedIn).toBe(true);
  });

  it('a refused attestation is renewed once', async () => {
    enterPhone('+12125550193');
    // Arriving here is the proof: a refusal that wasn't followed by a second try would have ended
    // the step at the phone number.
    await isAt('otp');
    expect(state().verifyPhoneSlice.isSubmitting).toBe(false);
  });

  it('a wrong code, and the fifth one', async () => {
    enterPhone(phones.ava);
    await isAt('otp');
    // Four wrong codes count as a mistake in the field; the fifth turns into an error of the whole
    // step.
    for (let attempt = 1; attempt <= 4; attempt += 1) await refusedCode();
    expect(state().oneTimePasswordSlice.validateOTPFieldErrors).toHaveProperty('code');
    await refusedCode();
    expect(state().oneTimePasswordSlice.validateOTPError).toBe('too_many_attempts');
    expect(state().splash.isLoggedIn).toBe(false);
  });

  async function refusedCode() {
    // Kept to compare by reference. Two wrong codes in a row give the same text, but a newly
    // stored object differs from this one. The fifth refusal is recognised by `validateOTPError`
    // instead.
    const before = state().oneTimePasswordSlice.validateOTPFieldErrors;
    enterCode('000000');
    await until(
      ({ oneTimePasswordSlice: now }) => now.validateOTPFieldErrors !== before || !!now.validateOTPError,
    );
  }

  it('a wrong PIN, and the fifth one', async () => {
    enterPhone(phones.ava);
    await isAt('otp');
    enterCode();
    await isAt('pin');
    for (let attempt = 1; attempt <= 5; attempt += 1) {
      enterPin('1111');
      await until(({ verifyPinSlice }) => !verifyPinSlice.isSubmitting);
      // Checked within the loop, since the fifth attempt ends in an error of the whole step.
      if (attempt === 4) expect(state().verifyPinSlice.verifyPinFieldErrors).toHaveProperty('pin');
    }
    expect(state().verifyPinSlice.verifyPinError).toBe('too_many_attempts');
    expect(await readCredentials('')).toBeNull();
  });

  it('an account that exists already, and an e-mail address that is taken', async () => {
    enterPhone('+12125550197');
    await isAt('otp');
    enterCode();
    await isAt('signup_form');
    const form = { ...person, email: 'robin@example.com', mkt_sms: false, is_in_bottom_sheet: false };
    app.store.dispatch(signupRequest({ payload: form }));
    await until(({ signupSlice }) => !signupSlice.isSubmitting);
    expect(state().signupSlice.signupDuplicateError).toMatchObject({ phone_last_two_digits: '32' });

    // Begins again with another number in the same store, so the phone step has to lead away from
    // the unfinished sign-up form.
    enterPhone('+12125550199');
    await isAt('simple_otp');
    enterCode();
    await isAt('simple_email');
    app.store.dispatch(verifyEmailRequest({ email: 'taken@example.com', mkt_sms: false }));
    await until(({ verifyEmailSlice }) => !verifyEmailSlice.isSubmitting);
    expect(state().verifyEmailSlice.verifyEmailError).toBe('duplicate_email');
  });

  it('no back end at all', async () => {
    enterPhone(phones.ava);
    await isAt('otp');
    const { adapter } = httpClient.defaults;
    // Rejects the way Axios does when there is no connection: with an error that holds no
    // response, so there is no status to go by.
    httpClient.defaults.adapter = (config) =>
      Promise.reject(new AxiosError('Network Error', 'ERR_NETWORK', config));
    app.store.dispatch(resendOTPRequest({ type: 'phone' }));
    enterPin();
    await until((now) => !now.oneTimePasswordSlice.resendOTPLoading && !now.verifyPinSlice.isSubmitting);
    // `httpClient` is shared by the whole module, so the adapter has to be put back for the tests
    // that follow.
    httpClient.defaults.adapter = adapter;
    expect(state().oneTimePasswordSlice.displayFailureToast).toBe(true);
    expect(state().verifyPinSlice.verifyPinError).toBe('unknown_error');
  });
});

it('a sign-up isn’t held up by a bank-link partner whom an earlier one couldn’t use', async () => {
  const awaitPartner = () => app.store.dispatch(navActivate({ goto: 'layer', flow: 'signup' }));
  app.store.dispatch(setPlaidLinkToken('link'));
  awaitPartner();
  // No code was sent here. Being at `layer` in the sign-up with a link token set is enough to make
  // the code check look busy.
  expect(selectCodeCheck(state()).isSubmitting).toBe(true);
  const mend = loseRequests(/signup\/provider/, 503);
  app.store.dispatch(signUpProviderUserRequest({ public_token: '', reason: 'exit' }));
  await isAt('signup_form');
  mend();
  // The same navigation as before. After the failed partner request it must no longer count as
  // waiting, or the next sign-up would seem stuck.
  awaitPartner();
  expect(selectCodeCheck(state()).isSubmitting).toBe(false);
});

it('a guest whose home address leads to a step outside the sheet goes on there, with what is known', async () => {
  await continueAsGuest();
  enterPhone(phones.ava, { isGuestSignup: true, values: { phone: phones.ava, enableBiometrics: true } });
  await until(({ verifyPhoneSlice }) => !verifyPhoneSlice.isSubmitting);
  app.store.dispatch(setPrefilledHomeAddress({ city: 'Denver' }));
  // The answer names a step that the sheet can't show, so the sign-up has to go on in the full
  // screens.
  const mend = answerWith(/home-address/, { go_to: 'billing_address_form', flow: 'signup' });
  app.store.dispatch(postHomeAddressRequest({ values: address }));
  await isAt('billing_address_form');
  mend();
  // The guest session is over, yet the number, the prefilled address and the wish to save the PIN
  // must survive its end, because the next steps build on them.
  expect(state().splash.isLoggedIn).toBe(false);
  expect(state().verifyPhoneSlice.phoneNumber).toBe(phones.ava);
  expect(state().verifyPinSlice).toMatchObject({
    prefilledHomeAddress: { city: 'Denver' },
    savePinInKeychain: true,
  });
});

describe('two shoppers, one phone', () => {
  it('the second finds nothing of the first, neither data nor finger', async () => {
    await signIn(phones.ava, true);
    // Saving for the finger goes on after the login, so it is awaited before the credentials are
    // read.
    await until(({ biometrics }) => biometrics.biometricsEnabled);
    expect(await readCredentials('')).toMatchObject({ username: phones.ava, isProtected: true });

    endSession(app.store.dispatch, { reason: LOGOUT_REASON.USER });
    // Signing out keeps the setting, so that the same shopper can come back with a finger. It is
    // the sign-in of somebody else that has to remove it.
    expect(await getBiometricsEnabled()).toBe(true);

    await signIn(phones.ben);
    await until(({ verifyPinSlice }) => !verifyPinSlice.savePinInKeychain);
    await expectMember();
    expect(state().biometrics.biometricsEnabled).toBe(false);
    expect(await getBiometricsEnabled()).toBe(false);
    expect(await getUsername()).toBe(phones.ben);
  });

  it('nor when the second one’s sign-in went on after a restart', async () => {
    await saveCredentialsToKeychain({ phone: phones.ava, pin: '2580', useBiometrics: true });
    enterPhone(phones.ben);
    await isAt('otp');
    // Ends the session between phone and code but keeps the tokens, as a restart would. The code
    // that follows still belongs to the step begun with Ben's number, and Ava's saved PIN must be
    // gone by the end.
    await endSession(app.store.dispatch, { reason: LOGOUT_REASON.SYSTEM, keepTokens: true });
    enterCode();
    await isAt('pin');
    enterPin();
    await isIn();
    expect(await readCredentials('')).toBeNull();
  });

  it('nor when the second one signs up', async () => {
    await signIn(phones.ava, true);
    await until(({ biometrics }) => biometrics.biometricsEnabled);
    await endSession(app.store.dispatch, { reason: LOGOUT_REASON.SYSTEM });
    await signUpToEmailCode();
    enterCode('123456', { otpChannel: 'email' });
    await isAt('pin');
    enterPin('7391');
    // The PIN is saved in the background and no state is watched for it, so the store of
    // credentials is polled. The entry must be the new shopper's own and, unlike Ava's, not
    // protected by a finger.
    await waitFor(async () => expect(await readCredentials('')).toMatchObject({ username: NEW_PHONE }));
    expect(await readCredentials('')).toMatchObject({ isProtected: false });
    expect(await getBiometricsEnabled()).toBe(false);
  });

  it('the first one’s wish for the finger isn’t the second one’s', async () => {
    enterPhone(phones.ava, { values: { phone: phones.ava, enableBiometrics: true } });
    await isAt('otp');
    expect(state().verifyPinSlice.savePinInKeychain).toBe(true);
    // Sent without `enableBiometrics`, so the wish left by the number before must fall back to
    // `false`.
    enterPhone(phones.ben);
    await until(({ verifyPhoneSlice }) => !verifyPhoneSlice.isSubmitting);
    expect(state().verifyPinSlice.savePinInKeychain).toBe(false);
  });

  it('not even after a session that ended by itself', async () => {
    await signIn(phones.ava);
    await setStoredPaymentStreaksSummary('of Ava');
    endSession(app.store.dispatch, { reason: LOGOUT_REASON.SYSTEM, keepTokens: true });
    await signIn(phones.ava);
    // The counterpart to the last check: the same shopper finds the summary again after a session
    // that ended by itself, and it is gone only once Ben signs in.
    expect(await getStoredPaymentStreaksSummary()).toBe('of Ava');
    endSession(app.store.dispatch, { reason: LOGOUT_REASON.SYSTEM, keepTokens: true });
    await signIn(phones.ben);
    expect(await getStoredPaymentStreaksSummary()).toBeNull();
  });

  it('the same shopper comes back to the finger', async () => {
    await saveCredentialsToKeychain({ phone: phones.ava, pin: '2580', useBiometrics: true });
    app.store.dispatch(setBiometricsEnabledSuccess(true));
    await signIn(phones.ava);
    expect(state().biometrics.biometricsEnabled).toBe(true);
  });

  it.each([
    ['is signed in at no store of the first one', false],
    ['keeps a guest’s cart below the sheet', true],
  ])('the second %s', async (_what, isGuestSignup) => {
    await continueAsGuest();
    // Makes Ava the last known shopper, so that Ben's number counts as a change of person.
    await setUsername(phones.ava);
    // Calls made up to this point, by the guest session or an earlier test, must not be counted.
    jest.mocked(clearCookies).mockClear();
    enterPhone(phones.ben, { isGuestSignup });
    await until(({ verifyPhoneSlice }) => verifyPhoneSlice.phoneNumber === phones.ben);
    // A call that should not happen can't be awaited, so the guest's case gets a short time in
    // which it would have shown up.
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect(clearCookies).toHaveBeenCalledTimes(isGuestSignup ? 0 : 1);
  });

  it('a number without known data doesn’t show those of the number before', async () => {
    enterPhone(phones.ava);
    await isAt('otp');
    // Sent by its type string, which is made of the slice's name and the reducer's. The two must
    // match exactly, since Redux ignores an unknown type without an error.
    app.store.dispatch({ type: 'signupSlice/setUserPrefill', payload: { first_name: 'Ava' } });
    enterPhone(NEW_PHONE);
    await until(({ verifyPhoneSlice }) => verifyPhoneSlice.phoneNumber === NEW_PHONE);
    expect(state().signupSlice.userPrefill).toBeNull();
  });
});

it('a lock whose finger the phone no longer knows is off, and no PIN stays behind', async () => {
  await saveCredentialsToKeychain({ phone: phones.ava, pin: '2580', useBiometrics: true });
  app.store.dispatch(setBiometricsEnabledSuccess(true));
  // Holds for one call. The first question about enrolled fingers during the sign-in gets `false`,
  // and later ones get the mock's usual answer.
  jest.mocked(hasEnrolledBiometrics).mockResolvedValueOnce(false);
  await signIn(phones.ava);
  await until(({ biometrics }) => !biometrics.biometricsEnabled);
  expect([await readCredentials(''), await getBiometricsEnabled()]).toEqual([null, false]);
});

it('a phone without a reader keeps no PIN', async () => {
  // A type stored earlier could otherwise answer in place of `getBiometryType`, and the `null`
  // below would not be noticed.
  await removeItem('supportedBiometricType');
  jest.mocked(getBiometryType).mockResolvedValue(null);
  await signIn(phones.ava);
  // Nothing changes in the state when no PIN is saved, so there is nothing to wait for but time in
  // which a late save would appear.
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(await readCredentials('')).toBeNull();
});
