import { useSyncExternalStore } from 'react';
import { currentLocale } from './i18n';
import { onLocaleChange } from './localeChange';

export const currentLanguage = () => currentLocale().split('-')[0];

/**
 * "en", "es" or "fr". Components keep the texts that they drew first, because the compiler takes a text for a
 * constant: whoever is on screen while the language changes is drawn anew by `key={useAppLanguage()}` further up.
 */
export function useAppLanguage(): string {
  return useSyncExternalStore(onLocaleChange, currentLanguage);
}
