import { fieldError, Refusal, textOf, type Body, type Call } from './http';
import { newUuid } from './ids';
import type { AddressRecord } from '@/features/shopper/address/model/types';
import type { ShopperCountry } from './locales';
import { findShopper, type ServerState } from './state';

const canadianAreaCodes = new Set(
  (
    '204 226 236 249 250 257 263 289 306 343 354 365 367 368 382 403 416 418 428 431 437 438 450 460 468 474 ' +
    '506 514 519 537 548 568 579 581 584 587 604 613 639 647 672 683 705 709 742 753 778 780 782 807 819 825 ' +
    '851 867 873 879 902 905'
  ).split(' '),
);

export const isPhone = (phone: string) => /^\+1[2-9]\d{2}[2-9]\d{6}$/.test(phone);

export const countryOfPhone = (phone: string): ShopperCountry =>
  canadianAreaCodes.has(phone.slice(2, 5)) ? 'CA' : 'US';

export function readEmail(c: Call, value: unknown): string {
  const email = textOf(value).toLowerCase();
  if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) throw fieldError(c, 'email', 'invalidEmail');
  return email;
}

export const isEmailTaken = (state: ServerState, email: string, ownId?: string) =>
  email === 'taken@example.com' ||
  Boolean(findShopper(state, (shopper) => shopper.email === email && shopper.id !== ownId));

/** "MM/DD/YYYY" of somebody who is at least 18. */
export function isAdultDob(dob: string): boolean {
  const [, month, day, year] = /^(\d{2})\/(\d{2})\/(\d{4})$/.exec(dob)?.map(Number) ?? [];
  if (!year || year < 1900) return false;
  const date = new Date(Date.UTC(year, month - 1, day));
  if (date.getUTCMonth() !== month - 1 || date.getUTCDate() !== day) return false;
  const now = new Date();
  return (
    Date.UTC(year + 18, month - 1, day) <= Date.UTC(now.getUTCFullYear(), now.getUTCMonth(), now.getUTCDate())
  );
}

/** Last digits that stand for the ways in which a Social Security number can fail. */
export function ssnProblem(value: unknown): string | undefined {
  const ssn = textOf(value).replace(/-/g, '');
  const problems: Record<string, string> = {
    '0000': 'invalid_ssn',
    '0001': 'try_again_tomorrow',
    '0002': 'contact_support',
  };
  return /^\d{9}$/.test(ssn) ? problems[ssn.slice(-4)] : 'invalid_ssn';
}

export function checkSsn(value: unknown) {
  const problem = ssnProblem(value);
  if (problem) throw new Refusal(400, { ssn: [problem] });
}

const postalCodes: Record<string, RegExp> = { CA: /^[A-Z]\d[A-Z] ?\d[A-Z]\d$/i };
const servedCountries = ['US', 'CA', 'PR', 'VI', 'AS', 'GU', 'MP'];

/** Reads an address as any form sends it; every missing field is named at once. */
export function readAddress(c: Call, body: Body, fallbackCountry: string): AddressRecord {
  const field = (name: string) => textOf(body[name]);
  const required = ['street', 'city', 'state', 'postal_code'].filter((name) => !field(name));
  if (required.length > 0)
    throw new Refusal(
      400,
      Object.fromEntries(
        required.map((name) => [
          name,
          (fieldError(c, name, 'required').body as Record<string, string[]>)[name],
        ]),
      ),
    );
  const country_code = (field('country_code') || fallbackCountry).toUpperCase();
  if (!servedCountries.includes(country_code))
    throw new Refusal(400, { country_code: ['country_is_unavailable'] });
  if (!(postalCodes[country_code] ?? /^\d{5}(-\d{4})?$/).test(field('postal_code')))
    throw fieldError(c, 'postal_code', 'invalidPostalCode');
  const uuid = field('uuid') || newUuid();
  const firstLine = [field('street'), field('street2')].filter(Boolean).join(', ');
  return {
    uuid,
    id: uuid,
    street: field('street'),
    street2: field('street2'),
    number: field('number'),
    city: field('city'),
    state: field('state'),
    postal_code: field('postal_code'),
    country_code,
    is_default: body.is_default === true,
    formatted_address: `${firstLine}, ${field('city')}, ${field('state')} ${field('postal_code')}`,
    is_verified: true,
  };
}
