import { getLocales } from '@/platform/device';
import { currentLocale, i18n } from '@/core/i18n/i18n';
import { getLocalesForCountry } from '@/core/i18n/locales';

export const SYSTEM_DEFAULT = 'System Default';
export const SPANISH = 'es-US';

/** Each language's name for itself stands here: the texts of the other languages aren't loaded. */
const languages: Record<string, { key: 'english' | 'spanish' | 'french'; ownName: string }> = {
  en: { key: 'english', ownName: 'English' },
  es: { key: 'spanish', ownName: 'Español' },
  fr: { key: 'french', ownName: 'Français' },
};

export const phoneLocale = () => getLocales()[0]?.languageTag ?? 'en-US';

/** "Español (Spanish)": whoever looks for a language finds it, and whoever reads the app's knows what it is. */
export function labelOf(option: string): string {
  if (option === SYSTEM_DEFAULT) return i18n.t('languageSettingView.systemDefault');
  const { key, ownName } = languages[option.split('-')[0]];
  const name = i18n.t(`languageSettingView.${key}`);
  return option === currentLocale() ? name : `${ownName} (${name})`;
}

/** What following the phone comes to in this country. */
export function describeSystemDefault(country: string, phoneTag: string): string {
  const offered = getLocalesForCountry(country);
  const locale = [phoneTag, `${phoneTag.split('-')[0]}-${country}`].find((tag) => offered.includes(tag));
  return locale ? labelOf(locale) : i18n.t('languageSettingView.defaultLanguageText');
}
