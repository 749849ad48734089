import { call, put, select } from 'typed-redux-saga';
import { captureException } from '@/platform/crashReporting';
import { removeGuestAccount } from '@/core/storage/appStorage';
import { queryClient } from '@/core/store/queryClient';
import type { RootState } from '@/core/store/rootReducer';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getProfile } from '@/features/menu/profile/profileActions';
import { selectIsLoggedIn, setLoggedIn } from '@/features/splash/splashReducer';
import { setIsGuestUser, setIsSimpleSignupUser } from '@/features/splash/splashSlice';
import { clearAllStoreData, loadInitialDataRequest } from '@/features/storeDirectory/storeDirectoryActions';
import {
  clearAllProductData,
  forceRefetchProductCarouselData,
} from '@/features/storeDirectory/storeDirectorySlice';
import { forgetBiometricsOfOthers } from '../biometrics/biometrics';
import { setBiometricsEnabledSuccess } from '../biometrics/biometricsActions';
import { navActivate, navReset, setFlow, setGoto } from '../state/authNavSlice';
import { setCurrentBottomsheetLoginView } from '../state/loginWithBottomsheetSlice';
import { resetVerifyPinFromBiometrics, verifyPinRequest } from '../state/verifyPinSlice';
import { bottomsheetAuthDestinations, FLOW, GOTO } from '../steps';
import type { AuthStepResponse } from '../types';
import { sendFraudData, type FraudEvent } from '../utils/fraudCheck';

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
  yield* call(() => queryClient.invalidateQueries().catch(captureException));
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
  yield* call(sendFraudData, yield* select(selectFlags), event);
}

/** The PIN behind a finger or a face belongs to one shopper. */
function* forgetOthers() {
  const phone = yield* select((state: RootState) => state.verifyPhoneSlice.phoneNumber);
  if (!phone) return;
  const isForgotten = yield* call(() =>
    forgetBiometricsOfOthers(phone).catch((error: unknown) => {
      captureException(error);
      return false;
    }),
  );
  if (isForgotten) yield* put(setBiometricsEnabledSuccess(false));
}

/** An account sees other stores, offers and products than a guest. */
function* reloadShop() {
  yield* put(clearAllStoreData());
  yield* put(clearAllProductData());
  yield* put(loadInitialDataRequest());
  yield* put(forceRefetchProductCarouselData());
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
  if (!view) return;
  yield* put(setCurrentBottomsheetLoginView(view));
  yield* put(setFlow({ flow: flow ?? null }));
  yield* put(setGoto({ goto }));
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
      onSuccessWithBiometricLogin: whereabouts.onSuccessWithBiometricLogin,
    }),
  );
  yield* put(resetVerifyPinFromBiometrics());
  return true;
}

export const selectFlags = (state: RootState) => state.storeDirectorySlice.remoteConfigsV2;
