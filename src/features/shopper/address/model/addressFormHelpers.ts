import { causeOf } from '@/core/http/failureCause';
import { i18n } from '@/core/i18n/i18n';
import { isUnanswered, showRefusal } from '@/core/utils/errors';
import { adviceFor } from '@/core/utils/failureAdvice';
import type { Form, FormErrors } from '@/components/hooks/useForm';
import { toAddressBody } from './addressHelpers';
import {
  getCountryCode,
  getStatesAbbr,
  isStateRequired,
  stateInputLabel,
  stateOfTerritory,
} from './regionHelpers';
import type { AddressRecord } from './types';

const blank: AddressRecord = {
  uuid: '',
  id: '',
  street: '',
  street2: '',
  number: '',
  city: '',
  state: '',
  postal_code: '',
  country_code: '',
  is_default: false,
  formatted_address: '',
  is_verified: false,
  isHomeAddress: false,
  is_default_initial: false,
};

/** What a form starts with: the address to edit, or an empty one in `country`. */
export function startValues(
  address: Partial<AddressRecord> | null | undefined,
  country: string,
): AddressRecord {
  const known = Object.fromEntries(Object.entries(address ?? {}).filter(([, value]) => value != null));
  const values = { ...blank, ...known };
  const country_code = getCountryCode(values.country_code) || getCountryCode(country);
  return {
    ...values,
    country_code,
    state: getStatesAbbr(country_code, values.state) || stateOfTerritory(country_code),
    is_default_initial: values.is_default,
  };
}

/** The address as the back end takes it. Without a country it is in `region`. */
export const prepareAddressFields = (values: AddressRecord, region = ''): AddressRecord => ({
  ...values,
  ...toAddressBody({ ...values, country_code: getCountryCode(values.country_code) || region }),
});

/** Objects to empty fields only: these addresses may be anywhere. */
export function findMissingFields(values: AddressRecord): FormErrors<AddressRecord> {
  return {
    country_code: values.country_code.trim()
      ? undefined
      : i18n.t('countryFormError', { country: i18n.t('countryInputText') }),
    street: values.street.trim() ? undefined : i18n.t('errors.streetRequired'),
    city: values.city.trim() ? undefined : i18n.t('cityFormError', { city: i18n.t('cityInputText') }),
    state:
      values.state.trim() || !isStateRequired(values.country_code)
        ? undefined
        : i18n.t('stateFormError', { state: stateInputLabel(values.country_code) }),
    postal_code: values.postal_code.trim()
      ? undefined
      : i18n.t('postalCodeFormError', { postalCode: i18n.t('postalCodeInputText') }),
  };
}

/** Only a refusal is about what was typed. */
export function showNotSaved(error: unknown, form: Form<AddressRecord>): void {
  const text = isUnanswered(error)
    ? `${i18n.t('addressNotSaved')} ${adviceFor(causeOf(error))}`
    : i18n.t('errorAddress');
  showRefusal(error, form, ['street2', ...Object.keys(findMissingFields(form.values))], text);
}

/** Street, city and country as a reader expects them, line by line. */
export const addressLines = (address: AddressRecord, countryName: string): string[] =>
  [
    address.street,
    address.street2,
    `${address.city}, ${address.state} ${address.postal_code}`,
    countryName,
  ].filter(Boolean);
