/*
 * Checks one-time codes, asks for new ones and changes the shopper's email address. The step kept
 * in authNavSlice decides which endpoint a request goes to. After a valid code, the simple or the
 * standard continuation enters the app, sends a PIN released by biometrics, or shows the next
 * step. Outcomes go to oneTimePasswordSlice, and thrown errors to crash reporting too.
 */
import { isAxiosError, type AxiosResponse } from 'axios';
import { call, put, select } from 'typed-redux-saga';
import { captureException } from '@/platform/crashReporting';
import { getCookieFromResponse } from '@/core/http/interceptor';
import { http } from '@/core/http/status';
import { setAuthV5UserEmail } from '@/core/storage/appStorage';
import type { RootState } from '@/core/store/rootReducer';
import { takeLatestRequest } from '@/core/store/watchRequest';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import * as api from '../authApi';
import { setPinRequiredForCompletingSignup } from './authNavSlice';
import {
  resendOTPFailure,
  resendOTPRequest,
  resendOTPSuccess,
  resendVoiceOTPRequest,
  resendVoiceOTPRequestFailure,
  resendVoiceOTPRequestSuccess,
  setCanEditEmail,
  updateEmailAddressFailure,
  updateEmailAddressRequest,
  updateEmailAddressSuccess,
  validateOTPRequest,
  validateOTPRequestFailure,
  validateOTPRequestSuccess,
  type OTPChannel,
  type ValidateOTPRequest,
} from './oneTimePasswordSlice';
import { setUserPrefill } from './signupSlice';
import { ErrAPIGeneric, ErrTooManyAttempts, ErrUnknown } from '../stepErrorsConstants';
import { FLOW, GOTO, GOTO_SIMPLE_SIGNUP } from '../steps';
import type { AuthStepResponse } from '../types';
import { getOTPConfiguration } from '../otpConfiguration';
import { storeTokensEncryptedStorage } from '../tokens';
import { askSheetForHomeAddress, enterApp, goToStep, sendPinFromBiometrics } from './nextStep';
import { asFieldErrors, expectOK, readFailure, reasonOf, type Readings } from './stepFailure';

const readings: Readings = {
  [http.StatusTooManyRequests]: ErrTooManyAttempts,
  [http.StatusBadRequest]: asFieldErrors,
};

const selectStep = (state: RootState) => state.authNavSlice.goto;

function* validateOTPRequestSaga({ payload: request }: ReturnType<typeof validateOTPRequest>) {
  const { code, otpChannel, flow, isGuestSignup = false, isSimpleSignupFlowEnabled = false } = request;
  // Read before the request goes out, so the answer is handled by the step the code was entered
  // at, even if the navigation moves meanwhile.
  const step = yield* select(selectStep);
  const oauthData = yield* select((state: RootState) => state.signupSlice.oauthData);
  // The request and both loggers are picked together, so the events match the endpoint that was
  // called.
  const [check, logSuccess, logFailure] = getOTPConfiguration(
    otpChannel,
    step,
    flow,
    isGuestSignup,
    isSimpleSignupFlowEnabled,
  );
  try {
    const response = expectOK(yield* call(check, code, oauthData));
    logSuccess(response.data.go_to);
    // An answer without prefill data leaves the earlier data in place.
    if (response.data.user_prefill) yield* put(setUserPrefill(response.data.user_prefill));
    // After a restart only the answer still tells which kind of sign-in this is.
    const isSimple =
      (flow ?? response.data.flow) === FLOW.SIMPLE_SIGNUP || step === GOTO_SIMPLE_SIGNUP.SIMPLE_OTP;
    yield* isSimple ? continueSimple(response, request, step) : continueStandard(response.data, request);
    // Comes after the continuation, so isSubmitting stays true until the next step is under way.
    yield* put(validateOTPRequestSuccess());
  } catch (error) {
    logFailure(reasonOf(error));
    // An error that didn't come from axios, such as one thrown while going on, falls back to
    // ErrUnknown.
    const otherwise = isAxiosError(error) ? ErrAPIGeneric : ErrUnknown;
    yield* put(validateOTPRequestFailure(readFailure(error, readings, otherwise)));
    captureException(error);
  }
}

/**
 * The call to sendPinFromBiometrics is a test and an action in one: when it answers true, the PIN
 * is already on its way, and the PIN step must not be shown as well.
 */
function* continueStandard(answer: AuthStepResponse, request: ValidateOTPRequest) {
  const { isGuestSignup: isInSheet, onSuccess, onSuccessWithBiometricLogin } = request;
  if (answer.go_to === GOTO.CONTINUE) {
    yield* enterApp({ event: 'login', onSuccess });
  } else if (!(yield* sendPinFromBiometrics(answer, { isInSheet, onSuccessWithBiometricLogin }))) {
    yield* goToStep(answer, isInSheet);
  }
}

/**
 * Needs the whole response and not just its data, because the tokens are read from its cookies.
 * They are stored before any branch goes on.
 */
function* continueSimple(
  response: AxiosResponse<AuthStepResponse>,
  request: ValidateOTPRequest,
  step: string | null,
) {
  const answer = response.data;
  const { isGuestSignup: isInSheet, onSuccess, onSuccessWithBiometricLogin } = request;
  const tokens = getCookieFromResponse(response);
  if (tokens) yield* call(storeTokensEncryptedStorage, tokens);

  // Only a code sent by phone counts here. The email address that comes with its answer is stored
  // and then locked against editing.
  const isTextCode = step === GOTO_SIMPLE_SIGNUP.SIMPLE_OTP || step === GOTO.WEB_SIMPLE_OTP;
  if (isTextCode && answer.email) {
    yield* call(setAuthV5UserEmail, answer.email);
    yield* put(setCanEditEmail(false));
  }
  if (answer.go_to === GOTO.CONTINUE) {
    // Strict comparisons keep a missing field from deciding anything. has_kyc false gives false;
    // has_kyc true with has_pin false gives true; has_kyc true without has_pin leaves the flag as
    // it was.
    if (answer.has_kyc === false) yield* put(setPinRequiredForCompletingSignup(false));
    else if (answer.has_kyc && answer.has_pin === false) yield* put(setPinRequiredForCompletingSignup(true));
    yield* enterApp({ event: 'login', isSimpleAccount: true, onSuccess });
  } else if (isInSheet && answer.go_to === GOTO.RESIDENCY_ADDRESS_FORM) {
    yield* askSheetForHomeAddress();
  } else if (!(yield* sendPinFromBiometrics(answer, { isInSheet, onSuccessWithBiometricLogin }))) {
    yield* goToStep(answer, isInSheet);
  }
}

/**
 * Each channel has three endpoints. For 'phone', SIMPLE_OTP takes the simple one and
 * WEB_SIMPLE_OTP the web one; any other step, null included, takes the standard one.
 */
const resendCalls: Record<OTPChannel, (step: string | null) => api.StepAnswer> = {
  phone: (step) => {
    if (step === GOTO_SIMPLE_SIGNUP.SIMPLE_OTP) return api.resendSimpleSignupPhoneOTP();
    return step === GOTO.WEB_SIMPLE_OTP ? api.resendWebSimplePhoneOTP() : api.resendPhoneOTP();
  },
  email: (step) => {
    if (step === GOTO_SIMPLE_SIGNUP.SIMPLE_EMAIL_OTP) return api.resendSimpleSignupEmailOTP();
    return step === GOTO.WEB_SIMPLE_EMAIL_OTP ? api.resendWebSimpleEmailOTP() : api.resendEmailOTP();
  },
};

const isDone = (status: number) => status === http.StatusOK || status === http.StatusNoContent;

/**
 * Throws, so that an unexpected status takes the same way through the catch as a failed request. A
 * 204 passes, as nothing is read from the body.
 */
function expectDone({ status }: { status: number }): void {
  if (!isDone(status)) throw new Error(`A code was asked for and ${status} came back`);
}

function* resendOTPRequestSaga({ payload: { type } }: ReturnType<typeof resendOTPRequest>) {
  try {
    // A type outside the two channels is treated as email.
    expectDone(yield* call(resendCalls[type] ?? resendCalls.email, yield* select(selectStep)));
    GAEventCatalog.Auth.OTPTextResent();
    yield* put(resendOTPSuccess());
  } catch (error) {
    yield* put(resendOTPFailure());
    captureException(error);
  }
}

function* resendVoiceOTPRequestSaga() {
  try {
    expectDone(yield* call(api.resendPhoneVoiceOTP));
    GAEventCatalog.Auth.OTPVoiceResent();
    yield* put(resendVoiceOTPRequestSuccess());
  } catch (error) {
    yield* put(resendVoiceOTPRequestFailure());
    captureException(error);
  }
}

function* updateEmailAddressRequestSaga({ payload: typed }: ReturnType<typeof updateEmailAddressRequest>) {
  try {
    const isSimple = (yield* select(selectStep)) === GOTO_SIMPLE_SIGNUP.SIMPLE_EMAIL_OTP;
    const change = isSimple ? api.updateSimpleEmailAddress : api.updateEmailAddress;
    const { status, data } = yield* call(change, typed);
    // The simple endpoint's answer isn't read for an address, so the typed one is stored. The
    // other must send the address back: a 200 without one counts as a failure.
    const email = isSimple ? typed : data.email;
    if (isDone(status) && email) {
      yield* call(setAuthV5UserEmail, email);
      yield* put(updateEmailAddressSuccess());
    } else {
      // A refusal without a thrown error shows as a failure but isn't reported.
      yield* put(updateEmailAddressFailure());
    }
  } catch (error) {
    yield* put(updateEmailAddressFailure());
    captureException(error);
  }
}

export const oneTimePasswordSagas = [
  takeLatestRequest(resendOTPRequest, resendOTPRequestSaga),
  takeLatestRequest(resendVoiceOTPRequest, resendVoiceOTPRequestSaga),
  takeLatestRequest(validateOTPRequest, validateOTPRequestSaga),
  takeLatestRequest(updateEmailAddressRequest, updateEmailAddressRequestSaga),
];
