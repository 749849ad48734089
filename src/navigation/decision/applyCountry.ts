import { captureException } from '@/platform/crashReporting';
import { ConfigMap } from '@/core/config/configMap';
import { setAppLocale, setLocale } from '@/core/i18n/applyLocale';
import { DECIDE } from './decideCountry';

/** The language is settled with the country: one that changed later would draw the whole app a second time. */
export async function applyCountry(country: string): Promise<void> {
  try {
    await ConfigMap.setCurrent(country.toUpperCase());
    await (country === DECIDE ? setAppLocale() : setLocale(country.toUpperCase(), false));
  } catch (error) {
    captureException(error);
  }
}
