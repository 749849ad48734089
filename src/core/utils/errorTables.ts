/*
 * Holds two lookup tables from back-end codes to text keys, one for an alert's message and one for
 * its title. The titles are derived from the messages, so a code added to the first table has a
 * title at once.
 */
import type { TextKey } from '@/core/i18n/i18n';

/** What the back end calls a failure (a code, or one of its English texts in lower case), and what the app says. */
type ErrorTable = Readonly<Record<string, TextKey>>;

/**
 * Keys must be lower case: a body that is plain text is lowered before the lookup, so
 * 'INVALID_PHONE' finds `invalid_phone`. Codes inside lists or records are looked up as they come.
 */
export const errorMessages: ErrorTable = {
  bad_request: 'badRequest',
  generic_api_error: 'defaultError',
  unknown_error: 'unknownErrorOccured',
  too_many_attempts: 'errorMessages.tooManyAttempts',
  missing_recaptcha: 'errorMessages.missingRecaptcha',
  invalid_recaptcha: 'errorMessages.invalidRecaptcha',
  phone_or_pin_incorrect: 'errorMessages.phoneOrPinIncorrect',
  invalid_phone: 'errorMessages.invalidPhone',
  invalid_phone_voip: 'errorMessages.invalidPhoneVoip',
  phone_already_in_use: 'errorMessages.phoneAlreadyInUse',
  invalid_email: 'errorMessages.invalidEmail',
  email_already_in_use: 'errorMessages.emailAlreadyInUse',
  invalid_address: 'errorMessages.invalidAddress',
  invalid_ssn: 'signupViewAuthV5.ssnError.invalidSsn',
  try_again_tomorrow: 'signupViewAuthV5.ssnError.tryAgainTomorrow',
  contact_support: 'signupViewAuthV5.ssnError.contactSupport',
  country_is_unavailable: 'errorMessages.countryIsUnavailable',
  card_as_downpayment_error: 'errorMessages.cardAsDownpayment',
  card_is_first_installment_in_active_order: 'errorMessages.cardInActiveOrder',
  bank_not_supported: 'errorMessages.bankNotSupported',
  plaid_identity_required: 'errorMessages.plaidIdentityRequired',
  not_approved_error: 'errorMessages.notApproved',
  store_code_not_found: 'errorMessages.storeCodeNotFound',
};

/**
 * The spread must stay first, since later entries replace earlier ones: `invalid_email` keeps
 * 'error', while `too_many_attempts` gets its own title.
 */
export const errorTitles: ErrorTable = {
  ...Object.fromEntries(Object.keys(errorMessages).map((key) => [key, 'error' as const])),
  too_many_attempts: 'errorTitles.tooManyAttempts',
  phone_or_pin_incorrect: 'errorTitles.couldNotSignIn',
  card_as_downpayment_error: 'errorTitles.cardInUse',
  card_is_first_installment_in_active_order: 'errorTitles.cardInUse',
  bank_not_supported: 'errorTitles.bankNotSupported',
  plaid_identity_required: 'errorTitles.verifyIdentity',
  not_approved_error: 'errorTitles.notApproved',
};
