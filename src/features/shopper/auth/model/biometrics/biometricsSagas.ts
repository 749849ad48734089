/*
 * Changes whether the kept PIN sits behind biometrics, and decides on a return to the app whether
 * the shopper was away too long. A change reads the credentials from the keychain, saves them
 * again with the new setting and only then stores the flag; the outcome reaches the state through
 * success, failure or cancel actions. The return check compares two dates in the biometrics state.
 * Both handlers move the background date to now, so that time already dealt with isn't measured as
 * an absence again.
 */
import { call, delay, put, select } from 'typed-redux-saga';
import { captureException } from '@/platform/crashReporting';
import { selectReloadsSpendingPowerOnReturn } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { selectIsStandardUser } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { selectIsInitializingApp, selectIsLoggedIn } from '@/core/store/splashReducer';
import { takeLatestRequest } from '@/core/store/watchRequest';
import { getVorplaUpStatusRequest } from '@/features/shopper/creditBuilding/model/vorplaUpActions';
import { selectVorplaUp } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import {
  getCredentialsFromKeychain,
  saveCredentialsToKeychain,
  setBiometricsEnabledStorage,
  simpleBiometricPrompt,
} from './biometrics';
import {
  setAppLocked,
  setBiometricsEnabled,
  setBiometricsEnabledFailure,
  setBiometricsEnabledSuccess,
  setLastDateAppIsActive,
  setLastDateAppWentToBackground,
  setUserCancelled,
} from './biometricsActions';
import { getBiometricText } from './biometricTexts';
import { BiometricError, BiometricErrorCode, type BiometricType } from './biometricsTypes';

/** Away for longer than this, the shopper has to prove again who they are. */
const LONGEST_ABSENCE_MS = 300_000;

/**
 * isProven means that the caller has already made sure of the owner, so switching on needs no
 * prompt of its own.
 */
type Protection = { type: BiometricType | null; isEnabled: boolean; isProven: boolean };

/** Puts the kept PIN behind the phone's recognition, or takes it out. */
async function changeProtection({ type, isEnabled, isProven }: Protection): Promise<void> {
  const promptMessage = i18n.t(isEnabled ? 'biometricPrompt.enable' : 'biometricPrompt.disable', {
    biometrics: getBiometricText(type),
  });
  // Only switching on without proof asks here; switching off goes straight to the keychain with
  // the same message. A refusal is thrown as a plain Error, which reportFailedChange tells apart
  // from a BiometricError.
  if (isEnabled && !isProven && !(await simpleBiometricPrompt(promptMessage))) {
    throw new Error('User canceled!');
  }
  const credentials = await getCredentialsFromKeychain(promptMessage);
  await saveCredentialsToKeychain({ ...credentials, useBiometrics: isEnabled, promptMessage });
  // Comes last, so that a failed read or save leaves the stored flag as it was.
  await setBiometricsEnabledStorage(isEnabled);
}

function* setBiometricsEnabledSagaHandler({ payload }: ReturnType<typeof setBiometricsEnabled>) {
  const { isEnabled, updateCredentials, skipPromptForBiometrics } = payload;
  // The old value is read before anything changes, because a failed change puts it back.
  const { biometricType: type, biometricsEnabled: wasEnabled } = yield* select(
    (state: RootState) => state.biometrics,
  );
  try {
    if (updateCredentials) {
      yield* call(changeProtection, { type, isEnabled, isProven: !!skipPromptForBiometrics });
    } else {
      // The setting that the start has read holds, also where it can't be written again.
      yield* call(() => setBiometricsEnabledStorage(isEnabled).catch(captureException));
    }
    yield* put(setBiometricsEnabledSuccess(isEnabled));
    // The prompt itself has put the app away for a moment.
    if (updateCredentials) yield* put(setLastDateAppWentToBackground(Date.now()));
  } catch (error) {
    captureException(error);
    yield* reportFailedChange(error, wasEnabled);
  }
}

function* reportFailedChange(error: unknown, wasEnabled: boolean) {
  // Without readable credentials there is nothing to protect, so the stored flag goes off instead
  // of back to its old value.
  if (error instanceof BiometricError && error.errorCode === BiometricErrorCode.errorGettingCredentials) {
    yield* call(() => setBiometricsEnabledStorage(false).catch(captureException));
    yield* put(setBiometricsEnabledFailure(false));
    // Screens see a change of the flag only if they are drawn between its two values.
    yield* delay(0);
    yield* put(setBiometricsEnabledFailure(true));
    return;
  }
  // Success with the old value ends the change and leaves the setting where it was. A
  // BiometricError stops after this; any other error, such as the refused prompt, also raises the
  // cancelled flag for a moment.
  yield* put(setBiometricsEnabledSuccess(wasEnabled));
  if (error instanceof BiometricError) return;
  yield* put(setUserCancelled(true));
  yield* delay(0);
  yield* put(setUserCancelled(false));
}

function* setLastDateAppIsActiveSagaHandler() {
  const { biometrics, isInside, isStandardUser, isLimitKnown, isReloadOn } = yield* select(
    (state: RootState) => ({
      biometrics: state.biometrics,
      // The start has a prompt of its own.
      isInside: selectIsLoggedIn(state) && !selectIsInitializingApp(state),
      isStandardUser: selectIsStandardUser(state),
      isLimitKnown: !!selectVorplaUp(state)?.credit_limit,
      isReloadOn: selectReloadsSpendingPowerOnReturn(state),
    }),
  );
  // The limit itself doesn't count as away: a gap of 300,000 ms gives false, 300,001 ms gives
  // true.
  const wasAway = biometrics.lastDateAppOpened - biometrics.lastDateAppWentToBackground > LONGEST_ABSENCE_MS;
  if (isInside && biometrics.biometricsEnabled && wasAway) yield* put(setAppLocked(true));
  // Doesn't depend on the lock: a shopper without biometrics gets the reload too, provided a
  // credit limit other than zero is already known.
  if (isStandardUser && wasAway && isReloadOn && isLimitKnown) yield* put(getVorplaUpStatusRequest());
  yield* put(setLastDateAppWentToBackground(Date.now()));
}

export const loginSagas = [
  takeLatestRequest(setBiometricsEnabled, setBiometricsEnabledSagaHandler),
  takeLatestRequest(setLastDateAppIsActive, setLastDateAppIsActiveSagaHandler),
];
