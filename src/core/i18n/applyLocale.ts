import { captureException } from '@/platform/crashReporting';
import { getLocales } from '@/platform/device';
import { setPageLanguage } from '@/platform/page';
import { setPlatformTexts } from '@/platform/platformTexts';
import { ConfigMap } from '@/core/config/configMap';
import {
  deleteAppLanguage,
  getAppLanguage,
  getIsSystemLocale,
  saveAppLanguage,
  setIsSystemLocale,
} from '@/core/storage/appStorage';
import { currentLocale, i18n } from './i18n';
import { announceLocale } from './localeChange';
import { getLocale } from './locales';
import { loadLanguage } from './otherLanguages';

/** The phone's first language when the app started. */
const deviceLocale = getLocales()[0]?.languageTag ?? 'en-US';

/** Before the country is known: the stored language, else the phone's own. */
export async function setAppLocale(): Promise<void> {
  await applyTexts((await getAppLanguage()) || deviceLocale);
}

/** Applies the shopper's language in `country`. Any failure applies the country's default. */
export async function setLocale(country: string, save = true): Promise<void> {
  try {
    if (ConfigMap.getCurrent().toggles.showAppLanguage) {
      await applyPreferredLocale(country, save);
    } else {
      await applyTexts(getLocale(country, deviceLocale));
      await deleteAppLanguage();
    }
  } catch (error) {
    await applyTexts(getLocale(country, ''));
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
  await applyTexts(locale);
}

/** Applies a language that the shopper or the back end chose. `isSystemLocale` left out keeps that setting. */
export async function updateLocaleManually(
  country: string,
  locale: string,
  isSystemLocale?: boolean,
  save = true,
): Promise<void> {
  await applyTexts(getLocale(country, locale));
  if (save) await saveAppLanguage(locale);
  if (isSystemLocale !== undefined) await setIsSystemLocale(isSystemLocale);
}

/** Help pages exist in one English for both countries. */
export function addLocaleToUrl(url: string): string {
  const locale = currentLocale().toLowerCase();
  return url.replace('{locale}', locale.startsWith('en') ? 'en-us' : locale);
}

let wanted = i18n.locale;

/** Its texts come first. Of two languages that are wanted one after the other, the later one stays. */
async function applyTexts(locale: string): Promise<void> {
  wanted = locale;
  await loadLanguage(locale);
  if (wanted !== locale || locale === i18n.locale) return;
  i18n.locale = locale;
  setPageLanguage(locale);
  setPlatformTexts({
    ok: i18n.t('ok'),
    open: i18n.t('platform.open'),
    copied: i18n.t('platform.copied'),
    browserSettings: i18n.t('platform.browserSettings'),
    noGifts: i18n.t('platform.noGifts'),
  });
  announceLocale();
}
