import type { PhoneLocale } from './locales';

const REGION = /^([A-Z]{2}|\d{3})$/i;

/** Read from the tags themselves: the browser's own tables of languages take long to load, and the start waits. */
export function getLocales(): PhoneLocale[] {
  const tags = navigator.languages?.length ? navigator.languages : [navigator.language || 'en-US'];
  return tags.map((languageTag) => {
    const [language, ...others] = languageTag.split('-');
    return {
      languageTag,
      languageCode: language.toLowerCase(),
      countryCode: others.find((part) => REGION.test(part))?.toUpperCase() ?? '',
    };
  });
}

export function getNumberSeparators(): { decimal: string; grouping: string } {
  const parts = new Intl.NumberFormat(getLocales()[0].languageTag).formatToParts(12345.6);
  const read = (type: string) => parts.find((part) => part.type === type)?.value;
  return { decimal: read('decimal') ?? '.', grouping: read('group') ?? ',' };
}
