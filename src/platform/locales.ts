/*
 * Reads languages and number separators from the device's settings, putting an empty string or
 * English-style separators where a value is missing.
 */
import * as Localization from 'expo-localization';

export type PhoneLocale = { languageTag: string; languageCode: string; countryCode: string };

/** The shopper's languages, the preferred one first. */
export function getLocales(): PhoneLocale[] {
  return Localization.getLocales().map((locale) => ({
    languageTag: locale.languageTag,
    languageCode: locale.languageCode ?? '',
    countryCode: locale.languageRegionCode ?? locale.regionCode ?? '',
  }));
}

export function getNumberSeparators(): { decimal: string; grouping: string } {
  // Only the first locale counts; without one, separators are those of 1,234.5.
  const locale = Localization.getLocales()[0];
  return { decimal: locale?.decimalSeparator ?? '.', grouping: locale?.digitGroupingSeparator ?? ',' };
}
