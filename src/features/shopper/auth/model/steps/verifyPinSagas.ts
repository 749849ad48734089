/*
 * Checks a PIN with the back end, for a login as well as for a sign-up that has just chosen one,
 * and then either enters the app or shows the next step. After an accepted PIN, keepPin may store
 * it for biometric sign-in. That part has its own error handling, so trouble with the keychain
 * doesn't undo the sign-in. The phone number, the outside account and the wish to save the PIN
 * come from the store, the rest from the request.
 */
import { call, put, select } from 'typed-redux-saga';
import { hasEnrolledBiometrics } from '@/platform/biometrics';
import { captureException } from '@/platform/crashReporting';
import { http } from '@/core/http/status';
import type { RootState } from '@/core/store/rootReducer';
import { takeLatestRequest } from '@/core/store/watchRequest';
import { reportUnexpected } from '@/core/utils/errors';
import { selectIsSimpleSignupOn } from '@/core/flags/simpleSignup';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { updateRequireSSN } from '@/features/shopper/splash/model/splashSlice';
import { verifyPin, verifySimpleSignupPin } from '../authApi';
import {
  forgetBiometrics,
  getSupportedBiometrics,
  saveCredentialsToKeychain,
} from '../biometrics/biometrics';
import { setBiometricsEnabled, setBiometricsEnabledSuccess } from '../biometrics/biometricsActions';
import {
  setPrefilledHomeAddress,
  setSavePinInKeychain,
  verifyPinRequest,
  verifyPinRequestFailure,
  verifyPinRequestSuccess,
  type VerifyPinRequest,
} from './verifyPinSlice';
import { ErrAPIGeneric, ErrTooManyAttempts, ErrUnknown } from '../stepErrorsConstants';
import { bottomsheetAuthDestinations, FLOW, GOTO } from '../steps';
import type { AuthStepResponse } from '../types';
import { simpleSignupPlace } from '../simpleSignupPlace';
import { storeTokensOf } from '../tokens';
import { askSheetForHomeAddress, enterApp, forgetOthers, goOnOutsideApp, goToStep } from './nextStep';
import { asFieldErrors, expectOK, readFailure, reasonOf, type Readings } from './stepFailure';

const readings: Readings = {
  [http.StatusUnauthorized]: ErrAPIGeneric,
  [http.StatusTooManyRequests]: ErrTooManyAttempts,
  // A body is passed on whole as field errors, without a status, so the error of the form becomes
  // null. Only an empty answer shows ErrAPIGeneric.
  [http.StatusBadRequest]: (body) => (body ? asFieldErrors(body) : { status: ErrAPIGeneric }),
};

/**
 * Chooses the pair of analytics events by flow. A null flow, or one that is neither LOGIN nor
 * SIMPLE_SIGNUP, counts as the full sign-up.
 */
function eventsOf({ values, isGuestSignup }: VerifyPinRequest) {
  const { Auth, SimpleSignup } = GAEventCatalog;
  if (values.flow === FLOW.LOGIN) {
    const { PinLoginVerified, PinLoginVerifiedFailure } = Auth.ShopperLoginV5;
    return { logSuccess: PinLoginVerified, logFailure: PinLoginVerifiedFailure };
  }
  if (values.flow === FLOW.SIMPLE_SIGNUP) {
    const place = simpleSignupPlace(!!isGuestSignup);
    // Wrapped because the saga passes the next step or the reason to each logger, while these
    // events take the place instead.
    return {
      logSuccess: () => SimpleSignup.CreatedPin(...place),
      logFailure: () => SimpleSignup.CreatedPinFailure(...place),
    };
  }
  return {
    logSuccess: Auth.ShopperSignupV5.CreatedPIN,
    logFailure: Auth.ShopperSignupV5.CreatedPINStartFailure,
  };
}

function* verifyPinRequestSaga({ payload: request }: ReturnType<typeof verifyPinRequest>) {
  const { values, isSimpleSignupUser } = request;
  const { logSuccess, logFailure } = eventsOf(request);
  try {
    // Stored by the outside sign-in, if there was one, and sent with the PIN.
    const oauthData = yield* select((state: RootState) => state.signupSlice.oauthData);
    const isSimpleFlowOn = yield* select(selectIsSimpleSignupOn);
    const send = isSimpleSignupUser ? verifySimpleSignupPin : verifyPin;
    const response = expectOK(yield* call(send, values, oauthData, isSimpleFlowOn));
    const answer = response.data;

    logSuccess(answer.go_to);
    yield* call(storeTokensOf, response);
    // Put before the next step is shown, so that an address form finds its prefill when it opens.
    if (answer.address_prefill) yield* put(setPrefilledHomeAddress(answer.address_prefill));
    if (answer.go_to === GOTO.CONTINUE) yield* finish(answer, request);
    else yield* showNextStep(answer, request);
    // Last: until the app has gone on, the form takes no second press.
    yield* put(verifyPinRequestSuccess());
  } catch (error) {
    reportUnexpected(error);
    logFailure(reasonOf(error));
    yield* put(verifyPinRequestFailure(readFailure(error, readings, ErrUnknown)));
    // Without this return a refused PIN would go on to keepPin and could be saved in the keychain.
    return;
  }
  // Outside the try, and after the success action: the form doesn't wait for the keychain.
  yield* keepPin(request);
}

/**
 * Ends the sign-in once the server asks for nothing more. onSuccess comes first, and the biometric
 * callback stands in for it only when the shopper isn't a simple sign-up user. With both given,
 * just onSuccess is handed to enterApp.
 */
function* finish(answer: AuthStepResponse, request: VerifyPinRequest) {
  const { values, isSimpleSignupUser, onSuccess, onSuccessWithBiometricLogin } = request;
  yield* enterApp({
    event: values.flow === FLOW.SIMPLE_SIGNUP ? 'signup' : 'login',
    onSuccess: onSuccess ?? (isSimpleSignupUser ? undefined : onSuccessWithBiometricLogin),
  });
  if (answer.need_ssn) yield* put(updateRequireSSN(true));
}

/**
 * Outside the sheet each step is a page. Inside it there are three ways: a step that the sheet has
 * a view for is shown there, the home address is asked for by the sheet's own means, and the rest
 * goes on outside.
 */
function* showNextStep(answer: AuthStepResponse, { isGuestSignup: isInSheet }: VerifyPinRequest) {
  const step = answer.go_to ?? '';
  if (!isInSheet || bottomsheetAuthDestinations[step]) {
    yield* goToStep(answer, isInSheet);
  } else if (step === GOTO.RESIDENCY_ADDRESS_FORM) {
    yield* askSheetForHomeAddress();
  } else {
    yield* goOnOutsideApp(answer);
  }
}

/** So that a finger or a face can stand in for the PIN next time. The sign-in stands, whatever comes of it. */
function* keepPin({ values: { pin }, isKeptPin }: VerifyPinRequest) {
  try {
    // A sign-up has its PIN before its last step, and mustn't inherit the setting of the shopper before.
    yield* forgetOthers();
    // Read after forgetOthers, so that what it changes in the store is seen here. The phone number
    // is the one entered earlier, as the request has only the PIN.
    const { phone, isWanted, useBiometrics } = yield* select((state: RootState) => ({
      phone: state.verifyPhoneSlice.phoneNumber,
      isWanted: state.verifyPinSlice.savePinInKeychain,
      useBiometrics: state.biometrics.biometricsEnabled,
    }));
    // Checked before anything is saved: the setting can be on while the device no longer has a
    // finger or face enrolled.
    if (useBiometrics && !(yield* call(hasEnrolledBiometrics))) {
      // A lock that nothing opens would sign the shopper out at each start.
      yield* call(forgetBiometrics);
      // The store has to follow the keychain, or the setting would still read as on.
      yield* put(setBiometricsEnabledSuccess(false));
      return;
    }
    // Without supported biometrics or a known phone number there is nothing to save, and the wish
    // in savePinInKeychain stays for a later PIN.
    const type = yield* call(getSupportedBiometrics);
    if (!type || !phone) return;
    // Saving it again would make Android ask for the finger a second time.
    if (!isKeptPin) yield* call(saveCredentialsToKeychain, { phone, pin, useBiometrics });
    // Credentials may have been saved by now, but the setting is turned on only if the shopper
    // asked for it.
    if (!isWanted) return;
    yield* put(
      setBiometricsEnabled({ isEnabled: true, updateCredentials: true, skipPromptForBiometrics: true }),
    );
    // The wish is used up, so the next accepted PIN doesn't turn the setting on again.
    yield* put(setSavePinInKeychain(false));
  } catch (error) {
    // Caught here because the shopper is already signed in: the error is reported and goes no
    // further.
    captureException(error);
  }
}

export const verifyPinSagas = [takeLatestRequest(verifyPinRequest, verifyPinRequestSaga)];
