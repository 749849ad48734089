/*
 * Holds the older form's starting values, its checks and the step that turns its entries into the
 * request body. It builds on the shared sign-up helpers and adds the phone number and the PIN.
 */
import { i18n } from '@/core/i18n/i18n';
import { isValidPhoneNumberV2 } from '@/core/utils/phone';
import {
  emptySignup,
  type SignupNeeds,
  type SignupValues,
  validateSignup,
} from '@/features/login/components/signup/signupHelpers';
import type { FormErrors } from '@/components/hooks/useForm';
import { getIntlCodeFromCountryCode } from '../utils/countryHelpers';
import type { NewShopper } from './olderSignUpApi';

export type OlderSignupValues = SignupValues & { phone_number: string; pin: string };

export const needs: SignupNeeds = { email: true, address: false, ssn: false, province: false };

export const blank: OlderSignupValues = { ...emptySignup(''), phone_number: '', pin: '' };

function checkPhoneNumber(phone: string, country: string): string | undefined {
  if (!phone.trim()) return i18n.t('errors.phoneRequired');
  return isValidPhoneNumberV2(phone, country) ? undefined : i18n.t('errors.invalidPhone');
}

/**
 * The country is passed in because it isn't among the form's values, yet decides which numbers are
 * valid. An undefined entry means that the field is fine.
 */
export const validate = (values: OlderSignupValues, country: string): FormErrors<OlderSignupValues> => ({
  phone_number: checkPhoneNumber(values.phone_number, country),
  ...validateSignup(values, needs),
  pin: values.pin.trim() ? undefined : `${i18n.t('pinInputText')} ${i18n.t('required')}`,
});

/**
 * A number that starts with + is sent as typed. Others lose all but their digits and get the
 * country's prefix: (206) 555-0177 in the US becomes +12065550177.
 */
export const toNewShopper = (values: OlderSignupValues, country: string): NewShopper => ({
  first_name: values.first_name.trim(),
  last_name: values.last_name.trim(),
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
