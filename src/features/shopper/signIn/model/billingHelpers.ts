/*
 * Adds a name and a phone number to the address values, and leaves the address part of the
 * defaults, the checks and the request body to the address helpers.
 */
import type { FormErrors } from '@/components/hooks/useForm';
import { i18n } from '@/core/i18n/i18n';
import {
  type AddressValues,
  emptyAddress,
  toAddressBody,
  validateAddress,
} from '@/features/shopper/address/model/addressHelpers';

export type BillingValues = AddressValues & { name: string; phone: string };

export const emptyBilling = (country: string, phone = ''): BillingValues => ({
  name: '',
  phone,
  ...emptyAddress(country),
});

/**
 * Takes the post-office box rule first and returns the validator for the values. A name or phone
 * of spaces counts as missing; the phone's format isn't checked here.
 */
export const validateBilling =
  ({ isPOBoxRefused }: { isPOBoxRefused: boolean }) =>
  ({ name, phone, ...address }: BillingValues): FormErrors<BillingValues> => ({
    name: name.trim() ? undefined : i18n.t('errors.fullNameRequired'),
    phone: phone.trim() ? undefined : i18n.t('errors.phoneRequired'),
    ...validateAddress(address, { isPOBoxRefused }),
  });

/** Name, phone and address as both sign-ups send them. */
export function toBillingBody({ name, phone, ...address }: BillingValues) {
  const body = toAddressBody(address);
  // The country code goes out under two keys, country_code from the address body and country.
  return { name: name.trim(), phone, ...body, country: body.country_code };
}
