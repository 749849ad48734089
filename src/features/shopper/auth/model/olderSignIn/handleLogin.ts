/*
 * Signs a shopper in with phone and PIN in one request. The number is first brought into one form,
 * which picks the stage and goes into the request; a refusal may change whether the next try needs
 * a CAPTCHA. After a success the username is kept, the next screen is opened and the PIN is saved
 * where the phone supports biometrics. The kept CAPTCHA answer links one try to the next.
 */
import { isAxiosError, type AxiosResponse } from 'axios';
import type { Dispatch } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import { encryptedDel, encryptedGet, encryptedStore } from '@/platform/secureStorage';
import { http } from '@/core/http/status';
import { setUsername } from '@/core/storage/appStorage';
import { GOTO as SplashGoTo } from '@/core/http/goTo';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { AUTH_STAGE_METHOD, LOGIN_METHOD } from '@/analytics/events/constants';
import { NavigationService } from '@/navigation/routes/service';
import { getSupportedBiometrics, saveCredentialsToKeychain } from '../biometrics/biometrics';
import { setBiometricsEnabled } from '../biometrics/biometricsActions';
import { chooseStageFor } from '../chooseStageFor';
import { getIntlCodeFromCountryCode } from '../countryHelpers';
import { login } from './loginApi';

/** What the back end last said about the CAPTCHA: anything but "" and "1" asks for one with the next try. */
const CAPTCHA_KEY = 'logindesc';
const CAPTCHA_DUE = '2';

export const isCaptchaDue = async () => !['', '1'].includes(await encryptedGet(CAPTCHA_KEY, ''));

type Credentials = { phone: string; pin: string; recaptcha_token?: string; enableBiometrics?: boolean };

/** Answers whether phone and PIN are right. What is kept for the next time never changes that. */
export async function handleLogin(
  dispatch: Dispatch,
  credentials: Credentials,
  countryCode: string,
  useBiometrics: boolean,
): Promise<boolean> {
  const { pin, recaptcha_token: captcha = '', enableBiometrics = false } = credentials;
  // A number that starts with "+" keeps its own dial code. "415 555 0132" with US becomes "+1415
  // 555 0132", and without its spaces "+14155550132".
  const dialCode = credentials.phone.startsWith('+') ? '' : `+${getIntlCodeFromCountryCode(countryCode)}`;
  const phone = (dialCode + credentials.phone).replace(/\s/g, '');
  // Needs the number without spaces, since it is compared whole with the test number, and must
  // come before the request, which belongs on the chosen stage.
  await chooseStageFor(phone);
  GAEventCatalog.Login.LoginPressed(LOGIN_METHOD.NORMAL);

  let response: AxiosResponse<{ go_to?: string }>;
  try {
    // A solved token is sent only when one is due; otherwise the field goes out empty.
    response = await login({ phone, pin, recaptcha_token: (await isCaptchaDue()) ? captcha : '' });
  } catch (error) {
    GAEventCatalog.Login.LoginFailure(LOGIN_METHOD.NORMAL, AUTH_STAGE_METHOD.LOGIN);
    // A failure to store this must not turn the answer false into an exception.
    await noteCaptcha(error).catch(captureException);
    return false;
  }
  // From here on the sign-in has succeeded, so each step catches its own errors: one that fails
  // neither stops the next nor changes the answer.
  await setUsername(phone).catch(captureException);
  if (response.status === http.StatusOK) await goOn(response.data.go_to).catch(captureException);
  await keepPin(dispatch, { phone, pin, useBiometrics }, enableBiometrics).catch(captureException);
  return true;
}

async function noteCaptcha(error: unknown): Promise<void> {
  // Without a response, as when the network fails, the status is undefined and the kept value
  // stays.
  if (!isAxiosError(error) || error.response?.status !== http.StatusBadRequest) return;
  const { code, description = '' } = (error.response.data ?? {}) as { code?: string; description?: string };
  // The description is kept as it came: "3" makes a CAPTCHA due, while a missing one is stored as
  // "" and asks for none.
  if (code === 'phone_or_pin_incorrect') await encryptedStore(CAPTCHA_KEY, description);
  if (code === 'missing_recaptcha' || code === 'invalid_recaptcha') {
    await encryptedStore(CAPTCHA_KEY, CAPTCHA_DUE);
  }
}

async function goOn(step: string | undefined): Promise<void> {
  if (step === SplashGoTo.OTP) NavigationService.navigate({ routeName: 'PhoneOTP' });
  if (step === SplashGoTo.BILLING) NavigationService.navigate({ routeName: 'BillingAddress' });
  // Only a finished sign-in clears the CAPTCHA answer; the code and address steps leave it in
  // place.
  if (step !== SplashGoTo.CONTINUE) return;
  GAEventCatalog.Login.LoginSuccess(LOGIN_METHOD.NORMAL, AUTH_STAGE_METHOD.LOGIN);
  await encryptedDel(CAPTCHA_KEY);
}

type Entry = Parameters<typeof saveCredentialsToKeychain>[0];

async function keepPin(dispatch: Dispatch, entry: Entry, enableBiometrics: boolean): Promise<void> {
  // On a phone without supported biometrics the PIN isn't kept at all.
  if (!(await getSupportedBiometrics())) return;
  await saveCredentialsToKeychain(entry);
  if (!enableBiometrics) return;
  // The saga behind this action reads the credentials back from the keychain, so they must be
  // saved first. The shopper has just entered the PIN, and no further prompt is asked for.
  dispatch(setBiometricsEnabled({ isEnabled: true, updateCredentials: true, skipPromptForBiometrics: true }));
}
