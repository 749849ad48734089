import {
  getCountries,
  getCountryCallingCode,
  parsePhoneNumberFromString,
  type CountryCode as PhoneCountry,
  type MetadataJson,
  type PhoneNumber,
} from 'libphonenumber-js/core';

/** Loaded with the first number: it is large, and start-up doesn't need it. Only this edition tells landlines apart. */
const metadata = (): MetadataJson => require('libphonenumber-js/metadata.max.json');

function parse(number: string, country: string): PhoneNumber | undefined {
  return parsePhoneNumberFromString(number, country as PhoneCountry, metadata());
}

/** "+1 415 555 0123", or with `national` "(415) 555-0123". Empty when it is no phone number. */
export function formatPhoneNumber(number: string, country = 'US', national = false): string {
  const parsed = parse(number, country);
  if (!parsed) return '';
  return national ? parsed.formatNational() : parsed.formatInternational();
}

export const isValidPhoneNumberV2 = (number: string, country: string): boolean =>
  !!parse(number, country)?.isValid();

export function isNumberValidAndNotFixedLine(number: string, country: string): boolean {
  const parsed = parse(number, country);
  const type = parsed?.isValid() ? parsed.getType() : undefined;
  return type !== undefined && type !== 'FIXED_LINE';
}

/** The form in which sign-in sends a number: "+14155550123", however it was typed. */
export function formatPhoneNumberForOTPVerification(number: string, country: string): string {
  return parse(number, country)?.number ?? number.replace(/[^\d+]/g, '');
}

/** The digits after the dial code; also of a number that is still being typed. */
export function parseNationalNumber(number: string, country: string): string {
  return parse(number, country)?.nationalNumber ?? '';
}

/** Of every country in the world, without "+". */
export function getDialCodes(): string[] {
  return getCountries(metadata()).map((country) => getCountryCallingCode(country, metadata()));
}
