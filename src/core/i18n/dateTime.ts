import moment from 'moment';
import 'moment/locale/es';
import 'moment/locale/fr-ca';
import { withFirstOfMonth } from './firstOfMonth';
import { currentLocale } from './i18n';
import { onLocaleChange } from './localeChange';

/**
 * The date library of the whole app. Times of the back end keep the offset they were written with:
 * `DateTimeLib.parseZone(text)`, or a payment due on the 5th shows as the 4th further west.
 */
export const DateTimeLib = moment;

// "22 dic. 2026", as everywhere else in the app, not "22 de dic. de 2026"; and "Pago 2", not "Pago 2º".
moment.updateLocale('es', {
  longDateFormat: { ll: 'D MMM YYYY' } as moment.LongDateFormatSpec,
  ordinal: String,
});
moment.updateLocale('fr-ca', { postformat: withFirstOfMonth });

// This module first runs when a date is formatted (`inlineRequires` in metro.config.js). The app's language
// has been chosen by then, so it is applied here.
setMomentLocale(currentLocale());
onLocaleChange(() => setMomentLocale(currentLocale()));

export function setMomentLocale(locale: string): void {
  moment.locale(selectMomentLocale(locale));
}

export function selectMomentLocale(locale: string): string {
  const tag = locale.toLowerCase();
  return [tag, tag.slice(0, 2)].find((name) => moment.locales().includes(name)) ?? 'en';
}

/** Date patterns are written the American way. Where the day comes first, so it does in the answer. */
export const localPattern = (pattern: string): string =>
  DateTimeLib.localeData().longDateFormat('ll').startsWith('M')
    ? pattern
    : pattern
        .replace('dddd,', 'dddd')
        // "5 de enero de 2027", but "5 ene. 2027".
        .replace(/(MMMM?) DD?(,(?= Y))?/, (_, month, beforeYear) =>
          DateTimeLib.locale() === 'es' && month === 'MMMM'
            ? `D [de] MMMM${beforeYear ? ' [de]' : ''}`
            : `D ${month}`,
        );
