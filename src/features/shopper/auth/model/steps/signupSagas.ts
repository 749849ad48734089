/*
 * Runs the sign-up requests that reach the back end: the form itself, the hand-over from the
 * bank-link partner, and the sign-in with an outside account. Each saga takes its request action,
 * makes the call through authApi, writes the outcome to the store and then moves the shopper on
 * with the helpers of nextStep. The sagas meet in signupSlice: what getOauthDataSaga stores as
 * oauthData is read again by signupRequestSaga and sent along with the form. Data that a following
 * screen may need is put into the store before that screen is asked for.
 */
import { isAxiosError, type AxiosResponse } from 'axios';
import { call, put, select } from 'typed-redux-saga';
import { captureException } from '@/platform/crashReporting';
import { http } from '@/core/http/status';
import { setAuthV5UserEmail, setFullUsername } from '@/core/storage/appStorage';
import type { RootState } from '@/core/store/rootReducer';
import { selectIsSimpleAccount } from '@/core/store/shopperSelectors';
import { takeLatestRequest } from '@/core/store/watchRequest';
import { reportUnexpected } from '@/core/utils/errors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { signup, signupSimple, signUpProviderUser, validateOauth } from '../authApi';
import { navActivate, setPinRequiredForCompletingSignup } from './authNavSlice';
import {
  getOauthDataFailure,
  getOauthDataRequest,
  getOauthDataSuccess,
  setDOB,
  setUserPrefill,
  signupRequest,
  signupRequestDupAccountFailure,
  signupRequestFailure,
  signupRequestSuccess,
  signUpProviderUserRequest,
  signUpProviderUserRequestFailure,
  signUpProviderUserRequestSuccess,
  type OauthRequest,
  type SignupRequest,
} from './signupSlice';
import { clearPlaidLinkToken } from './verifyPinSlice';
import {
  ErrCountryIsUnavailable,
  ErrInvalidPhoneNumber,
  ErrPhoneNumberAlreadyInUse,
  ErrSignUpAPIGeneric,
  ErrTimeout,
  ErrTooManySignUpAttempts,
  ErrUnknown,
} from '../stepErrorsConstants';
import { GOTO, LoginWithBottomSheetViews } from '../steps';
import type { AuthStepResponse, DuplicateAccount } from '../types';
import { simpleSignupPlace } from '../simpleSignupPlace';
import { storeTokensOf } from '../tokens';
import { enterApp, goToStep, showInSheet } from './nextStep';
import { asFieldErrors, expectOK, readFailure, reasonOf, type Readings } from './stepFailure';

/**
 * Codes that pass from the body of a 400 to the form unchanged. Any other code there is shown as
 * ErrSignUpAPIGeneric.
 */
const shownCodes = [ErrPhoneNumberAlreadyInUse, ErrCountryIsUnavailable, ErrInvalidPhoneNumber];

/**
 * A status that isn't listed ends as ErrUnknown through readFailure. A timeout and a duplicate
 * account never get this far, because failureOf picks them out first.
 */
const readings: Readings = {
  [http.StatusUnauthorized]: ErrSignUpAPIGeneric,
  [http.StatusTooManyRequests]: ErrTooManySignUpAttempts,
  [http.StatusBadRequest]: (body) => {
    // Taking code out of a null or undefined body would throw inside the saga's catch block, so no
    // failure action would follow and isSubmitting would stay true.
    if (!body) return { status: ErrUnknown };
    const { code = '' } = body as { code?: string };
    // With a body, asFieldErrors returns fieldErrors alone, so the spread can't overwrite the
    // status. A body of { code: ErrInvalidPhoneNumber } gives that code as status and the whole
    // body, code included, as fieldErrors.
    return { status: shownCodes.includes(code) ? code : ErrSignUpAPIGeneric, ...asFieldErrors(body) };
  },
};

/**
 * A view of the loosely typed form, used through a cast: nothing checks these fields at run time.
 */
type Identity = { first_name?: string; last_name?: string; dob?: string };

function* signupRequestSaga({ payload: { payload: form } }: ReturnType<typeof signupRequest>) {
  // Read outside the try, because the catch block needs the kind of account too.
  const isSimpleAccount = yield* select(selectIsSimpleAccount);
  const oauthData = yield* select((state: RootState) => state.signupSlice.oauthData);
  try {
    // A 2xx other than 200 becomes a plain Error here. It has no response to read, so the form
    // gets ErrUnknown.
    const response = expectOK(yield* call(isSimpleAccount ? signupSimple : signup, form, oauthData));
    logAccepted(form, isSimpleAccount, response.data.go_to);
    yield* call(storeTokensOf, response);

    // A simple account nests the person under user, while the full form has the same fields at its
    // top level. The email is at the top level in both.
    const person = (isSimpleAccount ? form.user : form) as Identity;
    yield* put(setDOB(person.dob ?? ''));
    yield* call(rememberPerson, person, (form.email as string | undefined) ?? '');
    // yield* takes in the whole conditional, so just the chosen generator is run, and a throw from
    // it lands in the catch below like a refused request.
    yield* isSimpleAccount ? askForPin(response.data) : continueSignup(response.data);
    // Last: until the app has gone on, the form takes no second press.
    yield* put(signupRequestSuccess());
  } catch (error) {
    reportUnexpected(error);
    logRefused(error, form, isSimpleAccount);
    yield* put(failureOf(error));
  }
}

/**
 * Both writes start together, and if either is rejected the sign-up is reported as failed, though
 * the server has accepted it by then.
 */
async function rememberPerson({ first_name, last_name }: Identity, email: string): Promise<void> {
  await Promise.all([setAuthV5UserEmail(email), setFullUsername(`${first_name} ${last_name}`)]);
}

function logAccepted(form: SignupRequest['payload'], isSimpleAccount: boolean, nextStep?: string): void {
  const { SimpleSignup, Auth } = GAEventCatalog;
  if (isSimpleAccount) SimpleSignup.SignupFormSubmitted(...simpleSignupPlace(form.is_in_bottom_sheet));
  else Auth.ShopperSignupV5.FormSubmitted(nextStep);
}

/**
 * The simple account's event covers HTTP errors. Any other error goes to the second branch, where
 * reasonOf turns it into UnknownError.
 */
function logRefused(error: unknown, form: SignupRequest['payload'], isSimpleAccount: boolean): void {
  const { SimpleSignup, Auth } = GAEventCatalog;
  if (isSimpleAccount && isAxiosError(error)) {
    SimpleSignup.SignupFormSubmittedError(...simpleSignupPlace(form.is_in_bottom_sheet));
  } else {
    Auth.ShopperSignupV5.FormSubmittedFailure(reasonOf(error));
  }
}

/**
 * Picks the action for the catch block. The timeout comes first because it has no response to look
 * at. A 409 counts as a duplicate account only when its body says so: without the flag it has no
 * reading and ends as ErrUnknown.
 */
function failureOf(error: unknown) {
  if (isAxiosError(error)) {
    const { code, response } = error;
    if (code === 'ECONNABORTED') return signupRequestFailure({ status: ErrTimeout });
    const body = response?.data as DuplicateAccount | undefined;
    if (response?.status === http.StatusConflict && body?.is_duplicate_account) {
      return signupRequestDupAccountFailure(body);
    }
  }
  return signupRequestFailure(readFailure(error, readings, ErrUnknown));
}

function* continueSignup(answer: AuthStepResponse) {
  if (answer.go_to === GOTO.CONTINUE) yield* enterApp({ event: 'signup' });
  else yield* goToStep(answer);
}

/** The account that completes itself in the sheet still needs a PIN. */
function* askForPin(answer: AuthStepResponse) {
  // For any other answer the sheet stays as it is, and the caller still ends the submission.
  if (answer.go_to !== GOTO.CONTINUE) return;
  yield* showInSheet(LoginWithBottomSheetViews.PIN_VIEW, answer);
  yield* put(setPinRequiredForCompletingSignup(true));
}

/** The bank-link partner may know who the shopper is; the back end then fills in the form. */
function* signUpProviderUserRequestSaga({ payload }: ReturnType<typeof signUpProviderUserRequest>) {
  // Declared outside so that the try covers the call alone: an error in the steps after it doesn't
  // lead to the fallback form.
  let response: AxiosResponse<AuthStepResponse>;
  try {
    response = yield* call(signUpProviderUser, payload);
  } catch (error) {
    reportUnexpected(error);
    yield* put(signUpProviderUserRequestFailure());
    // The partner was only to save some typing, and there is no screen to try again from.
    yield* put(navActivate({ goto: GOTO.SIGNUP_FORM }));
    yield* put(clearPlaidLinkToken());
    return;
  }
  const { user_prefill: prefill, go_to: goto, flow } = response.data;
  // expectOK isn't used here, so another 2xx isn't thrown but handled below as not accepted.
  const isAccepted = response.status === http.StatusOK;
  if (isAccepted && prefill) yield* put(setUserPrefill(prefill));
  // A 200 without go_to leaves the shopper where they are. A 202 without go_to opens the sign-up
  // form, and a go_to is followed whatever the status.
  if (goto || !isAccepted) yield* put(navActivate({ goto: goto ?? GOTO.SIGNUP_FORM, flow }));
  // One try a token: with a used one, the next number would wait for the partner for ever.
  yield* put(clearPlaidLinkToken());
  yield* put(isAccepted ? signUpProviderUserRequestSuccess() : signUpProviderUserRequestFailure());
}

/**
 * Where the sign-in was started, for the analytics events. Outside the guest and simple flows both
 * parts are undefined.
 */
const oauthPlace = ({ isGuestUser, isSimpleSignupUser }: OauthRequest) => {
  const [item, flow] = simpleSignupPlace(isGuestUser);
  return isGuestUser || isSimpleSignupUser ? { item, flow } : {};
};

function* getOauthDataSaga({ payload: request }: ReturnType<typeof getOauthDataRequest>) {
  const { item, flow } = oauthPlace(request);
  let answer: AuthStepResponse | undefined;
  try {
    answer = yield* call(validateOauth, request);
  } catch (error) {
    // HTTP errors, a lost connection among them, aren't sent to crash reporting from here.
    if (!isAxiosError(error)) captureException(error);
    GAEventCatalog.Auth.GoogleSignInFailed(item);
    yield* put(getOauthDataFailure());
    return;
  }
  // Stored before moving on, since the sign-up and PIN requests send it along. An empty answer is
  // kept as null.
  yield* put(getOauthDataSuccess(answer ?? null));
  GAEventCatalog.Auth.GoogleSignInSuccesful(flow, item);
  // An empty answer also takes this branch, and goToStep then gets an empty object.
  if (answer?.go_to !== GOTO.CONTINUE) {
    yield* goToStep(answer ?? {}, request.isGuestUser);
    return;
  }
  yield* enterApp({ event: 'login' });
  // A guest's sheet ends with this view.
  if (request.isGuestUser) yield* showInSheet(LoginWithBottomSheetViews.SUCCESS_VIEW, answer);
}

export const signupSagas = [
  takeLatestRequest(signupRequest, signupRequestSaga),
  takeLatestRequest(signUpProviderUserRequest, signUpProviderUserRequestSaga),
  takeLatestRequest(getOauthDataRequest, getOauthDataSaga),
];
