/*
 * Collects the digits and, at the last one, signs in with the stored phone number and country to
 * see whether the PIN is right. A due captcha interrupts the check, which then runs again with the
 * same PIN and the answer.
 */
import { useRef, useState } from 'react';
import type { RecaptchaHandle } from '@/platform/recaptcha';
import { i18n } from '@/core/i18n/i18n';
import { getDefaultCountry, getUsername } from '@/core/storage/appStorage';
import { useAppDispatch } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { ENTER_PIN_BIOMETRICS_STEPS } from '@/analytics/catalogue/constants';
import { PIN_LENGTH } from '@/features/shopper/signIn/model/pinHelpers';
import { useOneAtATime } from '@/components/hooks/useOneAtATime';
import { handleLogin, isCaptchaDue } from '../model/olderSignIn/handleLogin';
import { stringToCountry } from '../model/countryHelpers';

const { ENTERED, SUCCESS, FAILURE } = ENTER_PIN_BIOMETRICS_STEPS;
const log = GAEventCatalog.Biometrics.EnterPIN;

/** The PIN as it is typed, and what the back end says of it once it is complete. */
export function usePinCheck() {
  const dispatch = useAppDispatch();
  const captcha = useRef<RecaptchaHandle>(null);
  const { isBusy, run } = useOneAtATime();
  const [pin, setPin] = useState('');
  const [error, setError] = useState('');
  const [isAccepted, setIsAccepted] = useState(false);

  const check = async (typed: string, solvedCaptcha?: string): Promise<void> => {
    const [phone, country] = await Promise.all([getUsername(), getDefaultCountry()]);
    // Both come from storage, not from the screen. If both are missing, the error is about the
    // phone number.
    if (!phone || !country) {
      log(FAILURE);
      setError(i18n.t(phone ? 'enterPINView.countryError' : 'enterPINView.phoneNumberError'));
      return;
    }
    // The PIN stays typed here, because onCaptchaSolved sends it again. Coming with an answer
    // skips this question, or the captcha would open over and over.
    if (!solvedCaptcha && (await isCaptchaDue())) {
      setError(i18n.t('enterPINView.captcha'));
      captcha.current?.open();
      return;
    }
    const credentials = { phone, pin: typed, recaptcha_token: solvedCaptcha };
    if (await handleLogin(dispatch, credentials, stringToCountry(country), false)) {
      log(SUCCESS);
      setIsAccepted(true);
      return;
    }
    // Emptied so that the next key starts a new PIN; a full one would ignore further digits.
    log(FAILURE);
    setError(i18n.t('enterPINView.pinError'));
    setPin('');
  };

  const pressKey = (key: string): void => {
    if (isBusy) return;
    // The only corner handled: any other value is appended as a digit, so the keypad's left corner
    // must stay empty.
    if (key === 'bottomRight') {
      setPin(pin.slice(0, -1));
      return;
    }
    if (pin.length === PIN_LENGTH) return;
    // Handed to check directly, as pin still holds the old state in this call: "123" and key "4"
    // make "1234".
    const typed = pin + key;
    setPin(typed);
    if (typed.length < PIN_LENGTH) return;
    log(ENTERED);
    run(() => check(typed));
  };

  return {
    pin,
    error,
    isChecking: isBusy,
    isAccepted,
    pressKey,
    captcha,
    /** An answer serves once, so it goes out right away and is kept nowhere. */
    onCaptchaSolved: (token: string) => run(() => check(pin, token)),
  };
}
