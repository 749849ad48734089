import { isAxiosError, type AxiosResponse } from 'axios';
import { call, delay, put, race, select, take } from 'typed-redux-saga';
import { logAttributionEvent } from '@/platform/attribution';
import { captureException } from '@/platform/crashReporting';
import { selectIsSimpleSignupAsked, selectSimpleSignupAnswer } from '@/core/flags/simpleSignup';
import { causeOf } from '@/core/http/failureCause';
import { beginSession } from '@/core/http/session';
import { http } from '@/core/http/status';
import { setGuestAccessToken, setGuestShopperUUID } from '@/core/storage/appStorage';
import { endSessionInWatcher } from '@/core/store/signOut';
import { takeLatestRequest } from '@/core/store/watchRequest';
import { statusOf } from '@/core/utils/errors';
import { GOTO as SplashGoTo } from '@/core/http/goTo';
import {
  AUTH_AND_NAVIGATE,
  type authAndNavigate,
  LOGGED_IN,
  LOGGED_OUT,
  selectIsLoggedIn,
  selectLastSignOutEvent,
  setLastDateWhenLogoutRequestWasSent,
  setLoggedIn,
  type setLoggedOut,
  TIME_BETWEEN_LOGOUT_EVENT,
} from '@/core/store/splashReducer';
import { LOGOUT_REASON } from '@/core/store/logoutReason';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import {
  getDeviceInfo,
  getGuestTokenFromBackend,
  getGuestTokenFromBackendFailed,
  getGuestTokenFromBackendSuccess,
  setDeviceInfo,
  setIsFetchingPoorConnectionStatus,
  setIsGuestUser,
  setIsSimpleSignupUser,
  setPoorConnection,
  setServiceDown,
  updateRequireSSN,
} from '@/features/shopper/splash/model/splashSlice';
import {
  getRemoteConfigV2Failure,
  getRemoteConfigV2Success,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { logout } from './logoutApi';
import { triggerBiometricPromptForAppLaunch } from '../biometrics/biometricsActions';
import { triggerBiometricPromptForAppLaunchHandler } from '../biometrics/launchPrompt';
import { setPinRequiredForCompletingSignup } from '../steps/authNavSlice';
import type { AuthStepResponse } from '../types';
import { renewAppCheckToken } from './appCheck';
import { collectDeviceInfo } from './deviceInfo';
import { authenticateGuest, refreshV5 } from './sessionApi';
import { isSessionKept } from './storedSession';

const GUEST_LEVEL = 'shopper:authz:guest';
const SIMPLE_SIGNUP_LEVEL = 'shopper:authz:simple_signup';

/**
 * Start-up finds nobody signed in. The tokens stay: a line that fails for a minute mustn't cost the shopper the
 * session, and the back end may ask for one more step of signing in.
 */
function* startSignedOut(reason: LOGOUT_REASON) {
  yield* endSessionInWatcher({ reason, keepTokens: true });
}

function* admit(answer: AuthStepResponse) {
  logAttributionEvent('af_login');
  if (answer.authorization_level === GUEST_LEVEL) {
    yield* put(setIsGuestUser(true));
    yield* put(setIsSimpleSignupUser(false));
  } else if (answer.authorization_level === SIMPLE_SIGNUP_LEVEL) {
    yield* put(setPinRequiredForCompletingSignup(answer.has_pin === false && answer.has_kyc === true));
    yield* put(setIsSimpleSignupUser(true));
    yield* put(setIsGuestUser(false));
  }
  yield* put(setLoggedIn());
}

/** Any answer takes away the poor-connection screen, which may have come while it was waited for. */
function* startUp() {
  if (!(yield* call(isSessionKept))) {
    yield* put(setIsFetchingPoorConnectionStatus('done'));
    yield* startSignedOut(LOGOUT_REASON.SYSTEM);
    return;
  }
  let response: AxiosResponse<AuthStepResponse>;
  try {
    response = yield* call(refreshV5);
  } catch (error) {
    if (!isAxiosError(error)) captureException(error);
    else if (causeOf(error) === 'service') yield* put(setServiceDown());
    else if (error.response) yield* put(setPoorConnection(false));
    else if (error.message === 'Network Error') yield* put(setPoorConnection(true));
    yield* startSignedOut(LOGOUT_REASON.SPLASH_SCREEN_EXCEPTION);
    yield* put(setIsFetchingPoorConnectionStatus('done'));
    return;
  }
  yield* put(setPoorConnection(false));
  yield* put(setIsFetchingPoorConnectionStatus('done'));
  // The session can have been ended on this phone while the answer was on its way.
  if (response.status !== http.StatusOK || !(yield* call(isSessionKept))) {
    yield* startSignedOut(LOGOUT_REASON.SPLASH_SCREEN_INVALID_RESPONSE);
    return;
  }
  const answer = response.data;
  if (answer.need_ssn) yield* put(updateRequireSSN(true));
  if (answer.go_to === SplashGoTo.CONTINUE) yield* admit(answer);
  else yield* startSignedOut(LOGOUT_REASON.SPLASH_SCREEN_INVALID_GOTO);
}

/** Within the running app only the back end's word ends a session, never a bad line. */
function* checkAuthLevel() {
  const { status, data } = yield* call(refreshV5);
  const isOutgrown = data.authorization_level === SIMPLE_SIGNUP_LEVEL && data.require_logout;
  if (status !== http.StatusOK || !isOutgrown) return;
  yield* call(() => logout().catch(captureException));
  yield* endSessionInWatcher({ reason: LOGOUT_REASON.AUTH_LEVEL_CHANGED });
}

function* authAndNavigateHandler({ payload }: ReturnType<typeof authAndNavigate>) {
  yield* payload.checkAuthLevel ? checkAuthLevel() : startUp();
}

/** The one retry is for a back end that refused the phone's attestation. */
async function getGuest() {
  try {
    return await authenticateGuest();
  } catch (error) {
    if (statusOf(error) !== http.StatusForbidden) throw error;
  }
  return (await renewAppCheckToken('GetGuestTokenFromBackendSaga')) ? authenticateGuest() : undefined;
}

/** Nobody waits longer for the flag than a start does. */
const LONGEST_WAIT_MS = 6000;

function* untilFlagIsThere() {
  while (yield* select(selectIsSimpleSignupAsked))
    yield* take([getRemoteConfigV2Success, getRemoteConfigV2Failure]);
}

/** Where the service has switched guests off, one who is let in would pass for a member without tokens. */
function* hasGuests() {
  yield* race([call(untilFlagIsThere), delay(LONGEST_WAIT_MS)]);
  return (yield* select(selectSimpleSignupAnswer)) !== false;
}

function* getGuestTokenFromBackendSaga() {
  try {
    const { access_token: token, user_uuid: uuid } = (yield* call(getGuest)) ?? {};
    const isWelcome = yield* call(hasGuests);
    // Who has signed in meanwhile is no guest any more.
    if (token && uuid && isWelcome && !(yield* select(selectIsLoggedIn))) {
      yield* call(() => Promise.all([setGuestAccessToken(token), setGuestShopperUUID(uuid)]));
      yield* put(getGuestTokenFromBackendSuccess());
      yield* put(setIsGuestUser(true));
      yield* put(setIsSimpleSignupUser(false));
      yield* put(setLoggedIn());
      return;
    }
  } catch (error) {
    captureException(error);
  }
  yield* put(getGuestTokenFromBackendFailed());
}

/**
 * Begins a session at every sign-in. The interceptor does so only for a member's tokens in the body of an answer, not for
 * a guest's and not for cookies.
 */
function* setLoggedInSaga() {
  yield* call(beginSession);
}

function* setLoggedOutSaga({ source }: ReturnType<typeof setLoggedOut>) {
  const lastSent = yield* select(selectLastSignOutEvent);
  const now = Date.now();
  if (now - lastSent > TIME_BETWEEN_LOGOUT_EVENT) {
    GAEventCatalog.Logout.Logout(source);
    yield* put(setLastDateWhenLogoutRequestWasSent(now));
  }
  GAEventCatalog.Logout.DebugLogout(source);
}

function* getUserDeviceInfoSaga() {
  yield* put(setDeviceInfo(yield* call(collectDeviceInfo)));
}

export const splashAuthSagas = [
  takeLatestRequest(AUTH_AND_NAVIGATE, authAndNavigateHandler),
  takeLatestRequest(getDeviceInfo, getUserDeviceInfoSaga),
  takeLatestRequest(LOGGED_IN, setLoggedInSaga),
  takeLatestRequest(LOGGED_OUT, setLoggedOutSaga),
  takeLatestRequest(triggerBiometricPromptForAppLaunch, triggerBiometricPromptForAppLaunchHandler),
  takeLatestRequest(getGuestTokenFromBackend, getGuestTokenFromBackendSaga),
];
