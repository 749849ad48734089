import { captureException } from '@/platform/crashReporting';
import { getLocales } from '@/platform/device';
import { setPlatformTexts } from '@/platform/dialogs';
import { ConfigMap } from '@/core/config/configMap';
import {
  deleteAppLanguage,
  getAppLanguage,
  getIsSystemLocale,
  saveAppLanguage,
  setIsSystemLocale,
} from '@/core/storage/appStorage';
import { setMomentLocale } from './dateTime';
import { currentLocale, i18n } from './i18n';
import { getLocale } from './locales';

/** The phone's first language when the app started. */
const deviceLocale = getLocales()[0]?.languageTag ?? 'en-US';

/** Before the country is known: the stored language, else the phone's own. */
export async function setAppLocale(): Promise<void> {
  setI18nAndMomentLocale((await getAppLanguage()) || deviceLocale);
}

/** Applies the shopper's language in `country`. Any failure applies the country's default. */
export async function setLocale(country: string, save = true): Promise<void> {
  try {
    if (ConfigMap.getCurrent().toggles.showAppLanguage) {
      await applyPreferredLocale(country, save);
    } else {
      setI18nAndMomentLocale(getLocale(country, deviceLocale));
      await deleteAppLanguage();
    }
  } catch (error) {
    setI18nAndMomentLocale(getLocale(country, ''));
    captureException(error);
    await deleteAppLanguage().catch(captureException);
  }
}

async function applyPreferredLocale(country: string, save: boolean): Promise<void> {
  const [followsSystem, stored] = await Promise.all([getIsSystemLocale(), getAppLanguage()]);
  const usesStored = !followsSystem && !!stored;
  const locale = getLocale(country, usesStored ? stored : deviceLocale);
  if (!usesStored) await setIsSystemLocale(true);
  if (save) await saveAppLanguage(locale);
  setI18nAndMomentLocale(locale);
}

/** Applies a language that the shopper or the back end chose. `isSystemLocale` left out keeps that setting. */
export async function updateLocaleManually(
  country: string,
  locale: string,
  isSystemLocale?: boolean,
  save = true,
): Promise<void> {
  setI18nAndMomentLocale(getLocale(country, locale));
  if (save) await saveAppLanguage(locale);
  if (isSystemLocale !== undefined) await setIsSystemLocale(isSystemLocale);
}

/** Help pages exist in one English for both countries. */
export function addLocaleToUrl(url: string): string {
  const locale = currentLocale().toLowerCase();
  return url.replace('{locale}', locale.startsWith('en') ? 'en-us' : locale);
}

const listeners = new Set<() => void>();

/** Answers the function that ends it. */
export function onLocaleChange(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

function setI18nAndMomentLocale(locale: string): void {
  if (locale === i18n.locale) return;
  i18n.locale = locale;
  setMomentLocale(locale);
  setPlatformTexts({
    ok: i18n.t('ok'),
    open: i18n.t('platform.open'),
    copied: i18n.t('platform.copied'),
    browserSettings: i18n.t('platform.browserSettings'),
    noGifts: i18n.t('platform.noGifts'),
  });
  listeners.forEach((listener) => listener());
}
