/*
 * Carries an address through a form: empty values to start with, values taken from a found place,
 * the checks before sending and the trimmed body for the back end. Checks work with text keys,
 * which `validateAddress` translates at the end. State codes come from the region helpers, so a
 * territory gets its only state without the shopper choosing one.
 */
import { i18n, type TextKey } from '@/core/i18n/i18n';
import type { FormErrors } from '@/components/hooks/useForm';
import { getStatesAbbr, isStateRequired, stateOfTerritory } from './regionHelpers';
import type { PlaceDetails } from './types';

export type AddressValues = {
  country_code: string;
  street: string;
  street2: string;
  city: string;
  /** A code, whatever the shopper sees. */
  state: string;
  postal_code: string;
};

/**
 * 'PR' starts with the state 'PR', its only one; 'US' has many, so its state starts empty and has
 * to be chosen.
 */
export const emptyAddress = (country_code: string): AddressValues => ({
  country_code,
  street: '',
  street2: '',
  city: '',
  state: stateOfTerritory(country_code),
  postal_code: '',
});

/** What a found place says of its address; a second line is the shopper's own. */
export const fromPlace = ({ street, city, state, postal_code, country_code }: PlaceDetails) => ({
  street,
  city,
  state: getStatesAbbr(country_code, state),
  postal_code,
  country_code,
});

/**
 * Finds English, French and Spanish forms anywhere in the line, in either case: 'Unit 4, P.O. Box
 * 12' and 'C.P. 12' match, '12 Post Street' doesn't.
 */
export const isPOBoxAddress = (street: string): boolean =>
  /\b(p\.?\s*o\.?\s*box|post(al)?\s+(office\s+)?box|case\s+postale|c\.\s?p\.\s*\d|apartado\s+(postal|de\s+correos))/i.test(
    street,
  );

/**
 * Canada takes 'K1P 5M7', also in lower case, with a hyphen or unspaced. Other countries are held
 * to the ZIP pattern: '60607' or '60607-1234', but not '606071234'.
 */
export const postalCodeValid = (postalCode: string, country: string): boolean =>
  (country === 'CA' ? /^[A-Z]\d[A-Z][ -]?\d[A-Z]\d$/i : /^\d{5}(-\d{4})?$/).test(postalCode.trim());

/**
 * Without `length` a street may have any size above zero.
 */
type StreetRules = { isPOBoxRefused: boolean; length?: readonly [shortest: number, longest: number] };

function checkStreet(street: string, { isPOBoxRefused, length }: StreetRules): TextKey | undefined {
  const size = street.trim().length;
  if (!size) return 'errors.streetRequired';
  // Both bounds are allowed and outer spaces don't count: with [5, 35], ' 7 Elm ' has size 5 and
  // passes. Blank text has returned above, so it is called missing rather than too short.
  if (length && (size < length[0] || size > length[1])) return 'errors.badAddressLength';
  return isPOBoxRefused && isPOBoxAddress(street) ? 'errors.poBoxProhibited' : undefined;
}

function checkPostalCode({ postal_code, country_code }: AddressValues): TextKey | undefined {
  if (!postal_code.trim()) return 'errors.zipCodeRequired';
  return postalCodeValid(postal_code, country_code) ? undefined : 'errors.zipcodeInvalid';
}

export function validateAddress(values: AddressValues, rules: StreetRules): FormErrors<AddressValues> {
  const found: { [Field in keyof AddressValues]?: TextKey } = {
    country_code: values.country_code ? undefined : 'errors.countryRequired',
    street: checkStreet(values.street, rules),
    city: values.city.trim() ? undefined : 'errors.cityRequired',
    state: isStateRequired(values.country_code) && !values.state ? 'errors.stateRequired' : undefined,
    postal_code: checkPostalCode(values),
  };
  // Fields that pass leave no key at all, so a valid address gives `{}`.
  return Object.fromEntries(
    Object.entries(found).flatMap(([field, key]) => (key ? [[field, i18n.t(key)]] : [])),
  );
}

/** An address as the back end takes it. */
export const toAddressBody = (address: AddressValues) => ({
  street: address.street.trim(),
  street2: address.street2.trim(),
  city: address.city.trim(),
  state: getStatesAbbr(address.country_code, address.state.trim()) || stateOfTerritory(address.country_code),
  postal_code: address.postal_code.trim().toUpperCase(),
  country_code: address.country_code,
});
