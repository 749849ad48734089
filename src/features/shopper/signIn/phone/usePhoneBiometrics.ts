/*
 * Lets the phone form use a fingerprint or a face, both to sign in with kept credentials and to
 * agree to their use next time. A login reads the phone and PIN from the keychain, puts the PIN in
 * the store and submits the form with the phone. The toggle only changes enableBiometrics in the
 * form, after asking for permission and a prompt where needed.
 */
import { useState } from 'react';

import { LOGIN_BIOMETRICS_STEPS } from '@/analytics/catalogue/constants';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import type { Form } from '@/components/hooks/useForm';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  getCredentialsFromKeychain,
  simpleBiometricPrompt,
} from '@/features/shopper/auth/model/biometrics/biometrics';
import { BiometricError, BiometricErrorCode } from '@/features/shopper/auth/model/biometrics/biometricsTypes';
import {
  resetVerifyPinFromBiometrics,
  verifyPinFromBiometrics,
} from '@/features/shopper/auth/model/steps/verifyPinSlice';
import { getIntlCodeFromCountryCode } from '@/features/shopper/auth/model/countryHelpers';
import { captureException } from '@/platform/crashReporting';
import { showToast } from '@/platform/dialogs';
import { checkForFaceIDPermission, requestFaceIDPermission } from '@/platform/permissions';
import { selectBiometricType } from '@/features/shopper/auth/model/biometrics/biometricsSelectors';

import { useShopperPlace } from '../common/useShopperPlace';
import { formatTypedPhone } from './phoneHelpers';
import type { PhoneValues } from './phoneHelpers';

const { PRESSED, SUCCESS, FAILURE } = LOGIN_BIOMETRICS_STEPS;

/**
 * Marks the one failure that the shopper is told about under the button. Others are reported as
 * exceptions and leave biometricError null.
 */
const isNothingKept = (error: unknown) =>
  error instanceof BiometricError && error.errorCode === BiometricErrorCode.errorGettingCredentials;

/** What a finger or a face does on the phone form: sign in now, or be asked for the next time. */
export function usePhoneBiometrics(form: Form<PhoneValues>, countryCode: string) {
  const dispatch = useAppDispatch();
  const biometricType = useAppSelector(selectBiometricType);
  const { item, flow } = useShopperPlace();
  const [biometricError, setBiometricError] = useState<string | null>(null);
  const [isSettingsSheetOpen, setIsSettingsSheetOpen] = useState(false);
  const logLogin = GAEventCatalog.Biometrics.LoginWithBiometrics;

  const performBiometricLogin = async () => {
    setBiometricError(null);
    logLogin(PRESSED, item, flow);
    try {
      const { phone, pin } = await getCredentialsFromKeychain();
      // A number kept in international form loses its plus sign and country code. If the code is
      // 1, "+16045550123" becomes "6045550123", which the mask then formats like a typed number.
      const national = phone.startsWith('+')
        ? phone.replace(`+${getIntlCodeFromCountryCode(countryCode) ?? ''}`, '')
        : phone;
      const typed = { phone: formatTypedPhone(national, countryCode) };
      form.change(typed);
      // Must come before the submit, so that the PIN is already in the store when the number is
      // sent.
      dispatch(verifyPinFromBiometrics(pin));
      // Passes the number along directly, so the submission doesn't depend on the change above
      // having reached form.values yet.
      form.submit(typed);
      // Means that the credentials were released and the form was submitted. The submit isn't
      // awaited, so this says nothing about the server's answer.
      logLogin(SUCCESS, item, flow);
    } catch (error) {
      logLogin(FAILURE, item);
      // Takes back a PIN that may already be in the store, so that it can't be used with a number
      // typed later.
      dispatch(resetVerifyPinFromBiometrics());
      if (isNothingKept(error)) {
        setBiometricError(i18n.t('loginView.loginForm.innerForm.biometricLoginKeychainProblem'));
      } else {
        captureException(error);
      }
    }
  };

  /** Answers whether the shopper may and wants to use it. */
  const confirm = async (): Promise<boolean> => {
    // Only Face ID needs the app permission handled below. Other types go straight to the prompt.
    if (biometricType !== 'FaceID') return simpleBiometricPrompt();
    if (!(await checkForFaceIDPermission())) {
      setIsSettingsSheetOpen(true);
      return false;
    }
    const permission = await requestFaceIDPermission();
    if (permission === 'granted' || permission === 'limited') return simpleBiometricPrompt();
    showToast(i18n.t('biometricToast.permissionRejected'));
    return false;
  };

  const biometricToggleOnPress = async (status: boolean) => {
    // Moves the switch at once. When it is turned on, the answer of confirm overwrites this value,
    // so a refusal moves it back.
    form.change({ enableBiometrics: status });
    if (biometricType) {
      GAEventCatalog.Biometrics.ToggleBiometrics({ status, method: biometricType, item, flow });
    }
    // Turning it off needs neither permission nor prompt.
    if (!status) return;
    try {
      form.change({ enableBiometrics: await confirm() });
    } catch (error) {
      form.change({ enableBiometrics: false });
      captureException(error);
    }
  };

  return {
    biometricType,
    biometricError,
    isSettingsSheetOpen,
    closeSettingsSheet: () => setIsSettingsSheetOpen(false),
    performBiometricLogin,
    biometricToggleOnPress,
  };
}
