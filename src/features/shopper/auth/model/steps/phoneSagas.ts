import { isAxiosError, type AxiosResponse } from 'axios';
import { call, put, select } from 'typed-redux-saga';
import { clearCookies } from '@/platform/cookieJar';
import { captureException } from '@/platform/crashReporting';
import { makeCarrierRequest } from '@/platform/network';
import { ConfigMap } from '@/core/config/configMap';
import { setUserCountry } from '@/core/i18n/appStateReducer';
import { http } from '@/core/http/status';
import { forgetShopperBefore, getUsername, setDefaultCountry, setUsername } from '@/core/storage/appStorage';
import { selectUserCountry } from '@/core/store/hooks';
import { takeLatestRequest } from '@/core/store/watchRequest';
import { reportUnexpected, statusOf } from '@/core/utils/errors';
import { formatPhoneNumberForOTPVerification } from '@/core/utils/phone';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { SNAVerify, verifyPhone, verifyPhoneSimple } from '../authApi';
import { renewAppCheckToken } from '../session/appCheck';
import { setUserPrefill } from './signupSlice';
import {
  setPhoneNumber,
  verifyPhoneRequest,
  verifyPhoneRequestFailure,
  verifyPhoneRequestSuccess,
  type VerifyPhoneRequest,
} from './verifyPhoneSlice';
import {
  resetVerifyPinFromBiometrics,
  setPrefilledHomeAddress,
  setSavePinInKeychain,
} from './verifyPinSlice';
import {
  ErrAPIGeneric,
  ErrInvalidPhoneVOIP,
  ErrTooManyAttempts,
  ErrUnknown,
  ErrUserBlocked,
} from '../stepErrorsConstants';
import { GOTO } from '../steps';
import type { AuthStepResponse, FieldErrors } from '../types';
import { chooseStageFor } from '../chooseStageFor';
import { stringToCountry } from '../countryHelpers';
import { simpleSignupPlace } from '../simpleSignupPlace';
import { storeTokensOf } from '../tokens';
import { enterApp, goToStep, sendPinFromBiometrics } from './nextStep';
import { asFieldErrors, expectOK, readFailure, reasonOf, type Readings } from './stepFailure';

const readings: Readings = {
  [http.StatusUnauthorized]: ErrAPIGeneric,
  [http.StatusTooManyRequests]: ErrTooManyAttempts,
  [http.StatusUserBlocked]: ErrUserBlocked,
  [http.StatusBadRequest]: (body) => {
    if (!body) return { status: ErrAPIGeneric };
    const isInternetNumber = (body as FieldErrors).phone?.[0] === ErrInvalidPhoneVOIP;
    return isInternetNumber ? { status: ErrInvalidPhoneVOIP } : asFieldErrors(body);
  },
};

/** Nothing of the shopper who was here before may be taken for this one's. */
async function rememberPhone(phone: string, isInSheet = false): Promise<void> {
  const known = await getUsername();
  if (known && known !== phone) {
    // Nor at the stores, where a session that ran out by itself has left them signed in. Below the sheet a guest may have
    // a cart.
    if (!isInSheet) clearCookies().catch(captureException);
    await forgetShopperBefore();
  }
  await setUsername(phone);
}

function send(request: VerifyPhoneRequest, phone: string) {
  const { values, enable_plaid_layer_v3, enable_sna, isGuestSignup, isSimpleSignupFlowEnabled } = request;
  const body = { ...values, enable_plaid_layer_v3, enable_sna, phone };
  return (isSimpleSignupFlowEnabled ? verifyPhoneSimple : verifyPhone)(body, isGuestSignup);
}

/** The carrier vouches for the number. Whatever goes wrong on the way, the back end then asks for a code instead. */
async function askCarrier(
  snaInit: NonNullable<AuthStepResponse['sna_init']>,
): Promise<AxiosResponse<AuthStepResponse>> {
  try {
    const { status, body } = await makeCarrierRequest(snaInit);
    const isVouchedFor = !!body && status === snaInit.expected_response_code;
    return await SNAVerify(isVouchedFor ? (body as object) : {});
  } catch {
    return SNAVerify({});
  }
}

function* appCountry() {
  return stringToCountry(yield* select(selectUserCountry));
}

/** The account lives in the country that its number was sent for: now, and at the next start. */
function* moveToCountry(country: string) {
  yield* call(() => setDefaultCountry(country).catch(captureException));
  yield* put(setUserCountry(country));
}

function* handleAuthNavigation(response: AxiosResponse<AuthStepResponse>, request: VerifyPhoneRequest) {
  const answer = response.data;
  yield* call(storeTokensOf, response);
  const { isGuestSignup: isInSheet, onSuccessWithBiometricLogin } = request;
  if (answer.go_to === GOTO.CONTINUE) {
    if (request.countryCode !== (yield* appCountry())) yield* moveToCountry(request.countryCode);
    yield* enterApp({ event: 'login', onSuccess: onSuccessWithBiometricLogin });
    return;
  }
  yield* moveToCountry(request.countryCode);
  if (yield* sendPinFromBiometrics(answer, { isInSheet, onSuccessWithBiometricLogin })) {
    yield* put(setSavePinInKeychain(true));
    return;
  }
  yield* goToStep(answer, isInSheet);
}

function* verifyPhoneRequestSaga({ payload: request }: ReturnType<typeof verifyPhoneRequest>) {
  const isFullSignIn = !request.isGuestSignup && !request.isSimpleSignupFlowEnabled;
  const country = yield* appCountry();
  const isAbroad = request.countryCode !== country;
  try {
    // Each country has a back end of its own, and the code will go to the number's. The app follows once that has answered.
    if (isAbroad) yield* call(ConfigMap.setCurrent, request.countryCode);
    const phone = formatPhoneNumberForOTPVerification(request.values.phone, request.countryCode);
    yield* call(chooseStageFor, phone);
    const response = expectOK(yield* call(send, request, phone));
    const answer = response.data;

    yield* call(rememberPhone, phone, request.isGuestSignup);
    // Without data of its own, a number mustn't meet those of the one that was typed before.
    yield* put(setUserPrefill(answer.user_prefill ?? null));
    yield* put(setPrefilledHomeAddress(answer.address_prefill ?? null));
    yield* put(setPhoneNumber(phone));
    yield* put(setSavePinInKeychain(!!request.values.enableBiometrics));

    if (answer.sna_init) {
      yield* handleAuthNavigation(expectOK(yield* call(askCarrier, answer.sna_init)), request);
    } else {
      if (isFullSignIn) GAEventCatalog.Auth.ShopperPhoneV5.PhoneVerified(answer.go_to);
      yield* handleAuthNavigation(response, request);
    }
    // Last: until the app has gone on, the form takes no second press.
    yield* put(verifyPhoneRequestSuccess());
  } catch (error) {
    reportUnexpected(error);
    if (isAbroad) yield* call(ConfigMap.setCurrent, country);
    yield* put(resetVerifyPinFromBiometrics());
    logFailure(error, request, isFullSignIn);
    if (yield* retryWithAttestation(error, request)) return;
    yield* put(verifyPhoneRequestFailure(readFailure(error, readings, ErrUnknown)));
  }
}

function logFailure(error: unknown, request: VerifyPhoneRequest, isFullSignIn: boolean): void {
  const { Auth, SimpleSignup } = GAEventCatalog;
  if (isFullSignIn) Auth.ShopperPhoneV5.PhoneVerifiedFailure(reasonOf(error));
  else if (!isAxiosError(error)) SimpleSignup.PhoneOtpError(...simpleSignupPlace(!!request.isGuestSignup));
}

/** A refused attestation may only be an old one. The retry is a request of its own. */
function* retryWithAttestation(error: unknown, request: VerifyPhoneRequest) {
  const isRefused = statusOf(error) === http.StatusForbidden;
  if (!isRefused || request.isAppCheckRetry) return false;
  if (!(yield* call(renewAppCheckToken, 'VerifyPhoneRequestSaga'))) return false;
  yield* put(verifyPhoneRequest({ ...request, isAppCheckRetry: true }));
  return true;
}

export const verifyPhoneSagas = [takeLatestRequest(verifyPhoneRequest, verifyPhoneRequestSaga)];
