/*
 * Sends the billing or the home address of a sign-up to the back end and moves the shopper on to
 * whatever its answer names. Both sagas take the same path: the answer is checked, logged and told
 * to the fraud checks, success is put, and continueAfterAddress picks the way on. That last step
 * runs inside the try as well, so an error thrown while going on also ends in the failure action
 * and a crash report.
 */
import { call, put, select } from 'typed-redux-saga';
import { captureException } from '@/platform/crashReporting';
import { http } from '@/core/http/status';
import type { RootState } from '@/core/store/rootReducer';
import { selectIsLoggedIn } from '@/core/store/splashReducer';
import { takeLatestRequest } from '@/core/store/watchRequest';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectLaunchLink } from '@/features/shopper/splash/model/splashSelectors';
import { resetDeepLinkLaunchedApp } from '@/features/shopper/splash/model/splashSlice';
import { postBillingAddress, postHomeAddress } from '../authApi';
import {
  postBillingAddressRequest,
  postBillingAddressRequestFailure,
  postBillingAddressRequestSuccess,
} from './postBillingAddressSlice';
import {
  postHomeAddressRequest,
  postHomeAddressRequestFailure,
  postHomeAddressRequestSuccess,
} from './postHomeAddressSlice';
import { ErrAPIGeneric, ErrTooManyAttempts } from '../stepErrorsConstants';
import { GOTO } from '../steps';
import type { AuthStepResponse } from '../types';
import { enterApp, goOnOutsideApp, goToStep, tellFraudChecks } from './nextStep';
import { asFieldErrors, expectOK, readFailure, reasonOf, type Readings } from './stepFailure';

/**
 * A 429 gets a fixed error, and a 400 is read from its body into errors by field. ErrAPIGeneric is
 * handed to readFailure beside this table for what it doesn't cover.
 */
const readings: Readings = {
  [http.StatusTooManyRequests]: ErrTooManyAttempts,
  [http.StatusBadRequest]: asFieldErrors,
};

function* postBillingAddressRequestSaga({ payload }: ReturnType<typeof postBillingAddressRequest>) {
  const { BillingAddressSubmitted, BillingAddressSubmittedFailure } = GAEventCatalog.Auth.ShopperSignupV5;
  try {
    const { data } = expectOK(yield* call(postBillingAddress, payload.values));
    BillingAddressSubmitted(data.go_to);
    yield* tellFraudChecks('signup');
    yield* put(postBillingAddressRequestSuccess());
    yield* continueAfterAddress(data);
  } catch (error) {
    BillingAddressSubmittedFailure(reasonOf(error));
    yield* put(postBillingAddressRequestFailure(readFailure(error, readings, ErrAPIGeneric)));
    captureException(error);
  }
}

function* postHomeAddressRequestSaga({ payload }: ReturnType<typeof postHomeAddressRequest>) {
  const { HomeAddressSubmitted, HomeAddressSubmittedFailure } = GAEventCatalog.Auth.ShopperSignupV5;
  try {
    // Taken from the store when the request goes out, because the payload carries only the form's
    // values.
    const oauthData = yield* select((state: RootState) => state.signupSlice.oauthData);
    const { data } = expectOK(yield* call(postHomeAddress, payload.values, oauthData));
    HomeAddressSubmitted(data.go_to);
    yield* tellFraudChecks('signup');
    yield* put(postHomeAddressRequestSuccess());
    yield* continueAfterAddress(data);
  } catch (error) {
    HomeAddressSubmittedFailure(reasonOf(error));
    yield* put(postHomeAddressRequestFailure(readFailure(error, readings, ErrAPIGeneric)));
    captureException(error);
  }
}

/**
 * CONTINUE is tested first, so a guest whose sign-up is finished enters the app with the session
 * intact. Only for another step does being logged in matter: goOnOutsideApp then ends the guest's
 * session before it shows the page, while goToStep just activates the navigation.
 */
function* continueAfterAddress(answer: AuthStepResponse) {
  yield* creditDeepLink();
  if (answer.go_to === GOTO.CONTINUE) yield* enterApp({});
  // The page was open in place of a guest's sheet.
  else if (yield* select(selectIsLoggedIn)) yield* goOnOutsideApp(answer);
  else yield* goToStep(answer);
}

/** A sign-up is credited once to the link that opened the app. */
function* creditDeepLink() {
  const launchLink = yield* select(selectLaunchLink);
  // Leaves this generator only; continueAfterAddress still goes on to the next step.
  if (launchLink === null) return;
  GAEventCatalog.Signup.SignupWithDeepLink(launchLink);
  yield* put(resetDeepLinkLaunchedApp());
}

export const postBillingAddressSagas = [
  takeLatestRequest(postBillingAddressRequest, postBillingAddressRequestSaga),
];
export const postHomeAddressSagas = [takeLatestRequest(postHomeAddressRequest, postHomeAddressRequestSaga)];
