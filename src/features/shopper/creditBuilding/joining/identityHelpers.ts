/*
 * Prepares names for the identity form and checks its fields, giving a text key for each one that
 * is wrong and an empty object if none is.
 */
import type { TextKey } from '@/core/i18n/i18n';
import { isDobValid, isValidName } from '@/features/shopper/auth/model/formRules';

export type IdentityValues = Record<'first_name' | 'middle_name' | 'last_name' | 'dob', string>;

const ADULT_AGE = 18;

/** The bureaus take no accents. */
export const cleanName = (name?: string | null): string =>
  (name ?? '').normalize('NFD').replace(/[\u0300-\u036f]/g, '');

/**
 * Compares the 18th birthday at local midnight with now, so the day itself counts. Born
 * 02/29/2008, the date rolls over to 1 March 2026, as that year has no 29 February.
 */
function isAdult(dob: string, today: Date): boolean {
  const [month, day, year] = dob.split('/').map(Number);
  return new Date(year + ADULT_AGE, month - 1, day) <= today;
}

/**
 * The validator returns something truthy for a bad name, hence the negation.
 */
const fitsPattern = (name: string) => !isValidName(true)(name);

/** What is wrong with each field. A date that isn't one is told alone. */
export function identityProblems(
  { first_name, middle_name, last_name, dob }: IdentityValues,
  hasMiddleName: boolean,
  today = new Date(),
): Partial<Record<keyof IdentityValues, TextKey>> {
  // isAdult splits at slashes, so 04-17-1991 would give an invalid date and be told as too young.
  // Returning here keeps such input from it.
  if (dob.includes('-') || isDobValid()(dob)) return { dob: 'confirmIdentity.enterValidDateWarning' };
  return {
    ...(!fitsPattern(first_name) && {
      first_name: first_name
        ? 'confirmIdentity.invalidFirstNameWarning'
        : 'confirmIdentity.emptyFirstNameWarning',
    }),
    ...(hasMiddleName &&
      middle_name &&
      !fitsPattern(middle_name) && { middle_name: 'confirmIdentity.invalidMiddleNameWarning' }),
    ...(!fitsPattern(last_name) && {
      last_name: last_name
        ? 'confirmIdentity.invalidLastNameWarning'
        : 'confirmIdentity.emptyLastNameWarning',
    }),
    ...(!isAdult(dob, today) && { dob: 'confirmIdentity.minimumAgeWarning' }),
  };
}
