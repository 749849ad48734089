import { i18n, type TextKey } from '@/core/i18n/i18n';
import type { FormErrors } from '@/components/hooks/useForm';
import type { BillingValues } from '@/features/shopper/signIn/model/billingHelpers';
import { ifEmpty } from './signupFormHelpers';

/** `number` is that of the house or unit. */
export type OlderBillingValues = BillingValues & { number: string };

const missing = (text: string, message: TextKey, name: string, label: TextKey) =>
  text.trim() ? undefined : i18n.t(message, { [name]: i18n.t(label) }).toLowerCase();

/** The fields only have to be there: whether the address is one is the back end's to say. */
export const validateOlderBilling = (values: OlderBillingValues): FormErrors<OlderBillingValues> => ({
  name: ifEmpty(values.name, 'nameInputText'),
  phone: ifEmpty(values.phone, 'mobilePhoneInputText'),
  country_code: missing(values.country_code, 'countryFormError', 'country', 'countryInputText'),
  street: missing(values.street, 'streetFormError', 'street', 'streetInputText'),
  city: missing(values.city, 'cityFormError', 'city', 'cityInputText'),
  state: ['US', 'CA'].includes(values.country_code)
    ? missing(values.state, 'stateFormError', 'state', 'stateInputText')
    : undefined,
  postal_code: missing(values.postal_code, 'postalCodeFormError', 'postalCode', 'postalCodeInputText'),
});
