/**
 * Spreads three languages over four locales; both English ones share one value.
 */
export const inEveryLocale = <T>(en: T, es: T, fr: T) => ({
  'en-US': en,
  'en-CA': en,
  'es-US': es,
  'fr-CA': fr,
});
