/*
 * Judges a PIN and its repetition and gives a message for each, or undefined where nothing is
 * wrong. The caller says through the rules whether the PIN is new, which isPinCreated can tell,
 * and which PINs are too easy to guess for this shopper.
 */
import { i18n } from '@/core/i18n/i18n';
import { isPINVulnerable } from '@/features/shopper/auth/model/pinRules';
import { FLOW } from '@/features/shopper/auth/model/steps';

import type { FormErrors } from '@/components/hooks/useForm';

export type PinValues = { pin: string; confirmPin: string };

export const PIN_LENGTH = 4;

/**
 * A shorter text comes back whole, and null gives undefined.
 */
export const lastFourCharacters = (text: string | null | undefined) => text?.slice(-4);

/** Of a date such as "05/21/1990". */
export const dobYear = (dob: string) => dob.slice(-4);

/** A new PIN has more rules to keep than one that the shopper only types again. */
export const isPinCreated = (flow: string | null, isSimpleSignupUser: boolean) =>
  isSimpleSignupUser || flow === FLOW.SIGNUP || flow === FLOW.SIMPLE_SIGNUP;

type Rules = {
  isCreated: boolean;
  isConfirmed: boolean;
  /** What others could know of the shopper. */
  disallowed: string[];
};

/**
 * The first problem found is the one shown: an empty PIN asks for input, "123" gets the length
 * message, and the test for weak PINs sees only input of full length.
 */
function checkPin(pin: string, { isCreated, disallowed }: Rules): string | undefined {
  if (!pin.trim()) return `${i18n.t('verifyPinView.pinInputText')} ${i18n.t('required')}`;
  if (pin.trim().length !== PIN_LENGTH) return i18n.t('verifyPinView.errors.pinLength');
  if (isCreated && isPINVulnerable(pin, disallowed)) return i18n.t('verifyPinView.errors.pinWeak');
  return undefined;
}

function checkConfirmation({ pin, confirmPin }: PinValues): string | undefined {
  // Goes before the comparison, or an empty field would be called a mismatch.
  if (!confirmPin.trim()) return i18n.t('verifyPinView.errors.reenterPin');
  return confirmPin === pin ? undefined : i18n.t('verifyPinView.errors.pinMismatch');
}

/**
 * The repetition counts only when both flags are set, so a form without a second field can leave
 * confirmPin empty.
 */
export function validatePin(values: PinValues, rules: Rules): FormErrors<PinValues> {
  return {
    pin: checkPin(values.pin, rules),
    confirmPin: rules.isCreated && rules.isConfirmed ? checkConfirmation(values) : undefined,
  };
}
