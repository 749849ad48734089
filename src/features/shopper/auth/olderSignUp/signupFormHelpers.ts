/*
 * Holds the starting values, the rules and the request body of the older sign-up form. `validate`
 * runs on the raw text of the fields, and `toNewShopper` then cleans the same values for sending.
 * Each rule gives the first message that applies or undefined, so an empty field is called
 * required and not invalid. `ifEmpty` also serves the billing form.
 */
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { isValidPhoneNumberV2 } from '@/core/utils/phone';
import { checkEmail } from '@/features/shopper/signIn/model/emailHelpers';
import {
  emptySignup,
  type SignupNeeds,
  type SignupValues,
} from '@/features/shopper/signIn/model/signupHelpers';
import type { FormErrors } from '@/components/hooks/useForm';
import { getIntlCodeFromCountryCode } from '../model/countryHelpers';
import { withPlainApostrophes } from '../model/formRules';
import type { NewShopper } from '../model/olderSignUpApi';

/**
 * The shared sign-up fields plus the two that only this form has.
 */
export type OlderSignupValues = SignupValues & { phone_number: string; pin: string };

/**
 * Address, SSN and province stay off; the address has its own step after the code.
 */
export const needs: SignupNeeds = { email: true, address: false, ssn: false, province: false };

/**
 * Consent to marketing starts switched on and is sent as `accept_marketing`, while `tos` must be
 * true to pass.
 */
export const blank: OlderSignupValues = { ...emptySignup(''), mkt_sms: true, phone_number: '', pin: '' };

/** The message for a field that is empty, by its label. */
export const ifEmpty = (text: string, label: TextKey): string | undefined =>
  text.trim() ? undefined : `${i18n.t(label)} ${i18n.t('required')}`;

/** Names and the date of birth only have to be there: this sign-up leaves the rest to the back end. */
export const validate = (values: OlderSignupValues, country: string): FormErrors<OlderSignupValues> => ({
  phone_number:
    ifEmpty(values.phone_number, 'mobilePhoneInputText') ??
    (isValidPhoneNumberV2(values.phone_number.trim(), country) ? undefined : i18n.t('invalidPhoneNumber')),
  first_name: ifEmpty(values.first_name, 'firstNameInputText'),
  last_name: ifEmpty(values.last_name, 'lastNameInputText'),
  email:
    ifEmpty(values.email, 'emailInputText') ??
    (checkEmail(values.email.trim()) && i18n.t('signupView.signupForm.invalidEmailAddress')),
  pin: ifEmpty(values.pin, 'passwordInputText'),
  dob: ifEmpty(values.dob, 'dateOfBirthInputText'),
  tos: values.tos ? undefined : i18n.t('signupViewAuthV5.tosRequired'),
});

/**
 * A number that starts with a plus goes out as typed. Otherwise the dial code of the country is
 * put before the bare digits: (206) 555-0177 in the US becomes +12065550177.
 */
export const toNewShopper = (values: OlderSignupValues, country: string): NewShopper => ({
  first_name: withPlainApostrophes(values.first_name.trim()),
  last_name: withPlainApostrophes(values.last_name.trim()),
  email: values.email.trim(),
  phone_number: values.phone_number.startsWith('+')
    ? values.phone_number
    : `+${getIntlCodeFromCountryCode(country) ?? ''}${values.phone_number.replace(/\D/g, '')}`,
  dob: values.dob,
  pin: values.pin,
  country_code: country,
  locale: i18n.locale,
  accept_marketing: values.mkt_sms,
  tos: values.tos,
  recaptcha_token: '',
});
