/*
 * Holds the rules for the SSN form: how typed digits are cleaned, which values may be sent and
 * which text answers a refusal. These are plain functions without state, used before sending and
 * again when the server says no.
 */
import { i18n, type TextKey } from '@/core/i18n/i18n';

export const SSNVerificationInvalidSSN = 'invalid_ssn';
export const SSNVerificationTryAgainTomorrow = 'try_again_tomorrow';
export const SSNVerificationTooManyAttempts = 'contact_support';

export type SsnValues = Record<'first_name' | 'last_name' | 'dob' | 'ssn' | 'confirm_ssn', string>;

/** People group the digits as they like. */
export const bareSsn = (typed: string): string => typed.replace(/[-\s]/g, '');

/** Attempts are few: only a number of full length is worth one. */
export const isFullSsn = (typed: string): boolean => /^\d{9}$/.test(bareSsn(typed));

/**
 * Digits are refused, but apostrophes and hyphens pass. The result may be a string, so it is only
 * good for a truth test.
 */
const isName = (typed: string) => typed.trim() && !/\d/.test(typed);

/**
 * Undefined marks a field as right. Both numbers are compared without separators, so '123-45-6789'
 * matches '123 45 6789'. For the second number, `??` reaches the mismatch check only when
 * something was typed.
 */
export function validateSsnForm(values: SsnValues): Partial<SsnValues> {
  const ssn = bareSsn(values.ssn);
  const again = bareSsn(values.confirm_ssn);
  const unless = (isRight: unknown, key: TextKey) => (isRight ? undefined : i18n.t(key));
  return {
    first_name: unless(isName(values.first_name), 'firstNameFormError'),
    last_name: unless(isName(values.last_name), 'lastNameFormError'),
    dob: unless(values.dob.trim(), 'dobFormError'),
    ssn: unless(isFullSsn(ssn), 'ssnCodeFormError'),
    confirm_ssn: unless(again, 'confirmSSNError') ?? unless(again === ssn, 'ssnMismatchError'),
  };
}

export function refusalTextOf(code: unknown) {
  if (code === SSNVerificationTooManyAttempts) return 'modalContent.maximumAttemptsExceededPermanently';
  if (code === SSNVerificationTryAgainTomorrow) return 'modalContent.maximumAttemptsExceededTemporarily';
  // Also the answer for 'invalid_ssn', an unknown code or none at all.
  return 'modalContent.defaultErrorMessage';
}
