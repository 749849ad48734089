import { call, put, select } from 'typed-redux-saga';
import { captureException } from '@/platform/crashReporting';
import { selectHasAccertifyCheck, selectHasOscilarCheck } from '@/core/flags/questions';
import { getUsername, removeGuestAccount } from '@/core/storage/appStorage';
import { queryClient } from '@/core/store/queryClient';
import { LOGOUT_REASON } from '@/core/store/logoutReason';
import type { RootState } from '@/core/store/rootReducer';
import { endSessionInWatcher } from '@/core/store/signOut';
import { selectIsLoggedIn, setLoggedIn } from '@/core/store/splashReducer';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { setIsGuestUser, setIsSimpleSignupUser } from '@/features/shopper/splash/model/splashSlice';
import { reloadShop } from '@/features/stores/storeDirectory/model/home/reloadShop';
import { forgetBiometricsOfOthers } from '../biometrics/biometrics';
import { setBiometricsEnabledSuccess } from '../biometrics/biometricsActions';
import { navActivate, navReset, setFlow, setGoto } from './authNavSlice';
import { setCurrentBottomsheetLoginView } from './loginWithBottomsheetSlice';
import { setNeedsResidencyAddress } from './oneTimePasswordSlice';
import { setPhoneNumber } from './verifyPhoneSlice';
import {
  resetVerifyPinFromBiometrics,
  setPrefilledHomeAddress,
  setSavePinInKeychain,
  verifyPinRequest,
} from './verifyPinSlice';
import {
  authDestinations,
  bottomsheetAuthDestinations,
  FLOW,
  GOTO,
  LoginWithBottomSheetViews,
} from '../steps';
import type { AuthStepResponse } from '../types';
import { sendFraudData, type FraudEvent } from '../fraudCheck';

type Arrival = {
  /** Left out where the step has told the fraud checks already. */
  event?: FraudEvent;
  /** The short sign-up leads to an account that is still to be completed. */
  isSimpleAccount?: boolean;
  onSuccess?: () => void;
};

/** The last step of every way in, whichever step it was: a guest's session ends here, and the account's own begins. */
export function* enterApp({ event, isSimpleAccount = false, onSuccess }: Arrival) {
  // As a guest, or with an account that was still to be completed.
  const isInApp = yield* select(selectIsLoggedIn);
  if (event) yield* tellFraudChecks(event);
  yield* forgetOthers();
  yield* call(() => removeGuestAccount().catch(captureException));
  yield* put(setIsGuestUser(false));
  yield* put(setIsSimpleSignupUser(isSimpleAccount));
  yield* put(setLoggedIn());
  if (!isInApp) {
    yield* endSteps();
    return;
  }
  yield* put(getProfile());
  if (!isSimpleAccount) yield* reloadShop();
  // Nobody waits in the sheet until every list has come anew.
  queryClient.invalidateQueries().catch(captureException);
  if (onSuccess) yield* call(callBack, onSuccess);
}

/** The full-screen steps are over. */
function* endSteps() {
  const { flow, token } = yield* select((state: RootState) => ({
    flow: state.authNavSlice.flow,
    token: state.verifyPinSlice.plaidLinkToken,
  }));
  const { ShopperLoginV5, ShopperSignupV5 } = GAEventCatalog.Auth;
  if (flow === FLOW.LOGIN) ShopperLoginV5.PINLoginComplete();
  if (flow === FLOW.SIGNUP) ShopperSignupV5.SignupComplete(token ? 'plaid_layer' : 'vorpla');
  yield* put(navReset());
}

/** Every finished sign-in, and every address of a sign-up. */
export function* tellFraudChecks(event: FraudEvent) {
  const accertify = yield* select(selectHasAccertifyCheck);
  const oscilar = yield* select(selectHasOscilarCheck);
  yield* call(sendFraudData, { accertify, oscilar }, event);
}

/** The PIN behind a finger or a face belongs to one shopper. */
export function* forgetOthers() {
  try {
    const typed = yield* select((state: RootState) => state.verifyPhoneSlice.phoneNumber);
    // A sign-in that was taken up after a restart has its number in the storage only.
    const phone = typed ?? (yield* call(getUsername));
    if (phone && (yield* call(forgetBiometricsOfOthers, phone)))
      yield* put(setBiometricsEnabledSuccess(false));
  } catch (error) {
    captureException(error);
  }
}

/** The sign-in stands, whatever its screen makes of it. */
function callBack(onSuccess: () => void): void {
  try {
    onSuccess();
  } catch (error) {
    captureException(error);
  }
}

type Whereabouts = {
  isInSheet?: boolean;
  onSuccessWithBiometricLogin?: () => void;
};

/** Shows the step that the back end names. A sheet without a view for it stays as it is. */
export function* goToStep({ go_to: goto, flow }: AuthStepResponse, isInSheet = false) {
  if (!goto) return;
  if (!isInSheet) {
    yield* put(navActivate({ goto, flow }));
    return;
  }
  const view = bottomsheetAuthDestinations[goto];
  if (view) yield* showInSheet(view, { go_to: goto, flow });
}

/**
 * For a step that the sheet has no view for: its page is one of the signed-out stack's. The guest's visit ends, and the
 * sign-in goes on there with what it knows.
 */
export function* goOnOutsideApp(answer: AuthStepResponse) {
  if (!authDestinations[answer.go_to ?? '']) return;
  const { phone, homeAddress, isPinKept } = yield* select((state: RootState) => ({
    phone: state.verifyPhoneSlice.phoneNumber,
    homeAddress: state.verifyPinSlice.prefilledHomeAddress,
    isPinKept: state.verifyPinSlice.savePinInKeychain,
  }));
  yield* endSessionInWatcher({ reason: LOGOUT_REASON.SYSTEM, keepTokens: true });
  if (phone) yield* put(setPhoneNumber(phone));
  yield* put(setPrefilledHomeAddress(homeAddress));
  yield* put(setSavePinInKeychain(isPinKept));
  yield* goToStep(answer);
}

/** No step is sent from the sheet's first view: whoever is there has closed the sheet or turned back meanwhile. */
const selectIsSheetWaiting = (state: RootState) =>
  state.loginWithBottomsheetSlice.currentBottomsheetLoginView !== LoginWithBottomSheetViews.LOGIN_INFO;

/** A late answer moves nothing: the view also decides whose token a guest's requests carry. */
export function* showInSheet(view: LoginWithBottomSheetViews, { go_to: goto, flow }: AuthStepResponse) {
  if (!(yield* select(selectIsSheetWaiting))) return;
  yield* put(setCurrentBottomsheetLoginView(view));
  yield* put(setFlow({ flow: flow ?? null }));
  yield* put(setGoto({ goto: goto ?? null }));
}

/** The sheet has no view for it, and opens the page in its own place. */
export function* askSheetForHomeAddress() {
  if (yield* select(selectIsSheetWaiting)) yield* put(setNeedsResidencyAddress(true));
}

/** A PIN that a finger or a face has released goes out as soon as the back end asks for it. Answers whether it did. */
export function* sendPinFromBiometrics(answer: AuthStepResponse, whereabouts: Whereabouts) {
  const { isBiometricLogin, pinFromBiometrics: pin } = yield* select(
    (state: RootState) => state.verifyPinSlice,
  );
  if (answer.go_to !== GOTO.PIN || !isBiometricLogin || !pin) return false;
  yield* put(
    verifyPinRequest({
      values: { pin, flow: answer.flow ?? null },
      isGuestSignup: whereabouts.isInSheet,
      isSimpleSignupUser: false,
      isKeptPin: true,
      onSuccessWithBiometricLogin: whereabouts.onSuccessWithBiometricLogin,
    }),
  );
  yield* put(resetVerifyPinFromBiometrics());
  return true;
}
