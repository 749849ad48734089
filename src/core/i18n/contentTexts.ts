import { currentLocale } from './i18n';
import { getDefaultLocaleForCountryFromLocale } from './locales';

const CONTENT_LOCALES = ['en-US', 'en-CA', 'fr-CA', 'es-US'] as const;

/** Content of the back end by locale tag: texts, or records of them. */
export type LocaleKeyed<T = string> = Partial<Record<(typeof CONTENT_LOCALES)[number], T>>;

/** The content in the shopper's language, else in English. */
export function checkForTranslationFromObject<T>(content: LocaleKeyed<T>): T | null {
  const locale = currentLocale();
  for (const tag of [locale, getDefaultLocaleForCountryFromLocale(locale), 'en-US']) {
    const known = CONTENT_LOCALES.find((candidate) => candidate === tag);
    if (known && content[known]) return content[known];
  }
  return null;
}

/** The content of one locale-keyed entry of the dashboard's configuration. */
export function getTranslationsFromRemoteConfig<Key extends string, T>(
  configuration: Partial<Record<Key, LocaleKeyed<T>>> | null | undefined,
  key: Key,
): T | undefined {
  const entry = configuration?.[key];
  return (entry && checkForTranslationFromObject(entry)) ?? undefined;
}

/** "EN", "ES" or "FR". */
export function getUserLanguage(): string {
  return (currentLocale() || 'en').split('-')[0].toUpperCase();
}
