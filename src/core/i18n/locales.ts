/*
 * Chooses the locale to show from a country and a preferred tag. A country in the table narrows
 * the choice to its own locales; for another one `getLocale` keeps the two Canadian tags and turns
 * the rest into "en-US". Lookups by country go through `localesOf`, which gives undefined for an
 * unknown or missing country, and each caller brings its own fallback.
 */
import type { CountryCode } from '@/core/config/countryCode';

type Locales = { supportedLocales: readonly string[]; defaultLocale: string };

const localesByCountry: Readonly<Record<string, Locales>> = {
  US: { supportedLocales: ['en-US', 'es-US'], defaultLocale: 'en-US' },
  CA: { supportedLocales: ['en-CA', 'fr-CA'], defaultLocale: 'en-CA' },
} satisfies Partial<Record<CountryCode, Locales>>;

/**
 * Own keys only, so that a country such as "constructor" isn't found on the prototype.
 */
const localesOf = (country?: string | null): Locales | undefined =>
  country && Object.hasOwn(localesByCountry, country) ? localesByCountry[country] : undefined;

/** The locale to show in a country to somebody who prefers `preferred`, which may be any tag of a phone. */
export function getLocale(country: string | null | undefined, preferred: string): string {
  return country && localesOf(country)
    ? getLocaleConsideringPreferred(preferred, country)
    : checkForLocaleToSelectCountry(preferred);
}

export function getLocaleConsideringPreferred(preferred: string, country: string): string {
  const { supportedLocales, defaultLocale } = localesOf(country) ?? localesByCountry.US;
  // In US, "es-MX" becomes "es-US", which is supported; "de-DE" becomes "de-US", which isn't, and
  // so ends at the default "en-US".
  const inCountry = `${preferred.split('-')[0]}-${country}`;
  return [preferred, inCountry].find((tag) => supportedLocales.includes(tag)) ?? defaultLocale;
}

function checkForLocaleToSelectCountry(preferred: string): string {
  return preferred === 'en-CA' || preferred === 'fr-CA' ? preferred : 'en-US';
}

export function getLocalesForCountry(country: string): readonly string[] {
  return localesOf(country)?.supportedLocales ?? [];
}

export function getDefaultLocaleForCountry(country: string): string {
  return localesOf(country)?.defaultLocale ?? 'en-US';
}

/** "fr-CA" answers "en-CA". */
export function getDefaultLocaleForCountryFromLocale(locale: string): string {
  // A tag without a region, such as "fr", counts as one of US.
  return getDefaultLocaleForCountry(locale.split('-')[1] ?? 'US');
}
