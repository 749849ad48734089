/*
 * Guards the start of the app with a biometric prompt when the state has both a biometric type and
 * the setting switched on. The prompt's result becomes either nothing or a logout reason; a reason
 * ends the session before the start is reported as finished. Without biometrics the prompt is
 * skipped and only the two closing actions run.
 */
import { call, getContext, put, select } from 'typed-redux-saga';
import type { Dispatch } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import type { RootState } from '@/core/store/rootReducer';
import { appInitialized } from '@/core/store/splashReducer';
import { LOGOUT_REASON } from '@/core/store/logoutReason';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { LOGIN_BIOMETRICS_STEPS } from '@/analytics/catalogue/constants';
import { endSessionAnyway } from '../session/endSessionAnyway';
import { simpleBiometricPrompt } from './biometrics';
import {
  resetTriggerBiometricPromptForAppLaunch,
  setAppLaunched,
  setLastDateAppWentToBackground,
} from './biometricsActions';
import { BiometricError, BiometricErrorCode } from './biometricsTypes';

/** Undefined: the phone's owner was recognised. */
async function askWhoIsThere(): Promise<LOGOUT_REASON | undefined> {
  try {
    // A prompt that answers false and one that throws both end in a reason, so the caller needs no
    // error handling for the prompt.
    return (await simpleBiometricPrompt()) ? undefined : LOGOUT_REASON.BIOMETRIC_FAILURE_IN_SPLASH;
  } catch (error) {
    captureException(error);
    return error instanceof BiometricError && error.errorCode === BiometricErrorCode.tooManyAttempts
      ? LOGOUT_REASON.BIOMETRIC_FAILURE_IN_SPLASH_TOO_MANY_ATTEMPTS
      : LOGOUT_REASON.BIOMETRIC_FAILURE_IN_SPLASH;
  }
}

/** Asks for finger or face before a stored session opens. However it ends, the start goes on. */
export function* triggerBiometricPromptForAppLaunchHandler() {
  const { biometricType, biometricsEnabled } = yield* select((state: RootState) => state.biometrics);
  if (biometricType && biometricsEnabled) {
    GAEventCatalog.Biometrics.LoginWithBiometrics(LOGIN_BIOMETRICS_STEPS.ATTEMPTED);
    const refusal = yield* call(askWhoIsThere);
    // The session has to end before appInitialized below, so that the app doesn't finish its start
    // with a session the prompt has refused.
    if (refusal) yield* call(endSessionAnyway, yield* getContext<Dispatch>('dispatch'), refusal);
    GAEventCatalog.Biometrics.LoginWithBiometrics(
      refusal ? LOGIN_BIOMETRICS_STEPS.FAILURE : LOGIN_BIOMETRICS_STEPS.SUCCESS,
    );
    yield* put(setAppLaunched());
    // Time spent at the prompt would otherwise count towards the absence that is measured when the
    // app becomes active.
    yield* put(setLastDateAppWentToBackground(Date.now()));
  }
  // Outside the condition, since a start without a prompt has to be finished as well.
  yield* put(appInitialized());
  yield* put(resetTriggerBiometricPromptForAppLaunch());
}
