/*
 * Checks texts, amounts, percentages, dates and the choice of a locale against the app's real text
 * tables, without mocks. The tests set `i18n.locale` directly, which announces nothing, so those
 * that format dates also call `setMomentLocale`. Both settings are shared by the whole run, so
 * each test must leave them as the next one expects.
 */
import { checkForTranslationFromObject, getUserLanguage } from './contentTexts';
import { DateTimeLib, localPattern, selectMomentLocale, setMomentLocale } from './dateTime';
import { i18n, type TextKey } from './i18n';
import { getDefaultLocaleForCountryFromLocale, getLocale } from './locales';
import { createNestedJson, findText } from './nestedTexts';

afterEach(() => {
  i18n.locale = 'en';
});

test('flat texts become groups, and the later of two that collide wins', () => {
  // `a.b` can't be both a text and a group. The later `a.b.c` turns it into a group, while the
  // later `d` replaces the group that held `d.e`.
  const nested = createNestedJson({ 'a.b': 'text', 'a.b.c': 'deeper', 'd.e': 'gone', d: 'plain', z: 'top' });
  expect(findText(nested, 'a.b')).toBeUndefined();
  expect(findText(nested, 'a.b.c')).toBe('deeper');
  expect(findText(nested, 'd.e')).toBeUndefined();
  expect(findText(nested, 'd')).toBe('plain');
  // Every plain object inherits `constructor`, whose `name` is a string, so a lookup that followed
  // inherited properties would answer "Object".
  expect(findText(nested, 'constructor.name')).toBeUndefined();
});

test('a text comes from the current language, else from English', () => {
  i18n.locale = 'fr-CA';
  expect(i18n.t('cancel')).toBe('Annuler');
  expect(i18n.t('cancel', { locale: 'es-US' })).toBe('Cancelar');
  i18n.locale = 'en-CA';
  expect(i18n.t('cancel')).toBe('Cancel');
  // No table has de-AT or de, so the lookup ends at its last tag, "en".
  i18n.locale = 'de-AT';
  expect(i18n.t('cancel')).toBe('Cancel');
});

test('an unknown key gives its fallbacks in order', () => {
  const unknown = 'no.such.key' as TextKey;
  // As a replacement string, `$&` would insert the matched placeholder. `t` replaces through a
  // function, so the value stays as written.
  expect(i18n.t(unknown, { defaultValue: 'Hello {{name}}', name: '$& Ana' })).toBe('Hello $& Ana');
  expect(i18n.t(unknown, { defaults: [{ scope: unknown }, { scope: 'yes' }], defaultValue: 'x' })).toBe(
    'Yes',
  );
  expect(i18n.t(unknown)).toBe('no.such.key');
});

const nbsp = '\u00a0';
// The rows hold the edge cases of `formatCurrency`: -0.001 rounds to 0.00 and loses its minus,
// 1.005 rounds up although its float is slightly less, and 999.5 gains a delimiter only after
// rounding to 1000. In the last row the empty unit leaves a trailing space, which is trimmed.
test.each([
  ['en', 1234.5, {}, '$1,234.50'],
  ['en-CA', 12.5, {}, '$12.50'],
  ['es-US', 12.5, {}, '$12.50'],
  ['fr-CA', 1234567.5, {}, `1${nbsp}234${nbsp}567,50${nbsp}$`],
  ['en-DE', 12.5, {}, '€12.50'],
  ['en', -5, {}, '-$5.00'],
  ['en', -0.001, {}, '$0.00'],
  ['en', 1.005, {}, '$1.01'],
  ['en', 999.5, { precision: 0 }, '$1,000'],
  ['en', 25, { strip_insignificant_zeros: true }, '$25'],
  ['en', 10.5, { strip_insignificant_zeros: true }, '$10.5'],
  ['fr-CA', 1234.5, { unit: '', delimiter: '' }, '1234,50'],
])('in %s, %d with %o is %s', (locale, amount, options, text) => {
  i18n.locale = locale;
  expect(i18n.toCurrency(amount, options)).toBe(text);
});

// The country limits the choice: Spanish is given only for US, French for CA. With no country yet,
// fr-CA is kept but es-US becomes en-US.
test.each([
  ['US', 'es-MX', 'es-US'],
  ['US', 'es', 'es-US'],
  ['US', 'fr-CA', 'en-US'],
  ['US', 'en-DE', 'en-US'],
  ['CA', 'fr-FR', 'fr-CA'],
  ['CA', 'de-DE', 'en-CA'],
  ['', 'fr-CA', 'fr-CA'],
  ['', 'es-US', 'en-US'],
  ['PR', 'es-US', 'en-US'],
  ['CA', '', 'en-CA'],
])('country "%s" and a phone in "%s" give %s', (country, preferred, locale) => {
  expect(getLocale(country, preferred)).toBe(locale);
});

test.each([
  ['en-US', '5.5%', 'Jan 05, 2027', 'January 5, 2027'],
  ['es-US', '5.5%', '5 ene. 2027', '5 de enero de 2027'],
  ['fr-CA', '5,5\u00a0%', '5 janv. 2027', '5 janvier 2027'],
])('percentages and dates in %s', (locale, percent, day, longDay) => {
  i18n.locale = locale;
  setMomentLocale(locale);
  // Only a number with an optional sign is rewritten; a rate per gallon and an empty text come
  // back unchanged.
  expect([5.5, '5.5%', '25¢/gal', ''].map(i18n.formatPercent)).toEqual([percent, percent, '25¢/gal', '']);
  // English keeps the pattern and its padded "05". Elsewhere `localPattern` swaps it to `D MMM
  // YYYY`, which drops the zero and the comma.
  expect(DateTimeLib('2027-01-05').format(localPattern('MMM DD, YYYY'))).toBe(day);
  expect(DateTimeLib('2027-01-05').format(localPattern('MMMM D, YYYY'))).toBe(longDay);
  setMomentLocale('en-US');
});

test('French counts the first day of a month, and no other', () => {
  setMomentLocale('fr-CA');
  // The 11th and 21st also end in "1 " before the month, but no word starts at that 1.
  const days = ['2027-01-01', '2027-08-01', '2027-08-02', '2027-12-11', '2027-12-21'];
  expect(days.map((day) => DateTimeLib(day).format(localPattern('MMM D, YYYY')))).toEqual([
    '1er janv. 2027',
    '1er août 2027',
    '2 août 2027',
    '11 déc. 2027',
    '21 déc. 2027',
  ]);
  setMomentLocale('en-US');
});

test('no product is several, but one in French', () => {
  const forms = ['en-US', 'es-US', 'fr-CA'].map((locale) => {
    i18n.locale = locale;
    return [0, 1, 2].map(i18n.formOf);
  });
  i18n.locale = 'en-US';
  expect(forms).toEqual([
    ['other', 'one', 'other'],
    ['other', 'one', 'other'],
    ['one', 'one', 'other'],
  ]);
});

test('the default locale of a tag is that of its region', () => {
  expect(['fr-CA', 'es-US', 'en'].map(getDefaultLocaleForCountryFromLocale)).toEqual([
    'en-CA',
    'en-US',
    'en-US',
  ]);
});

test('dates know the languages of the app, and start in English', () => {
  expect(['es-US', 'fr-CA', 'en-CA', 'de-DE'].map(selectMomentLocale)).toEqual(['es', 'fr-ca', 'en', 'en']);
  // In UTC this moment is already March 6; `parseZone` keeps the written offset.
  expect(DateTimeLib.parseZone('2025-03-05T23:30:00-05:00').format('MMMM D')).toBe('March 5');
  expect(['en', 'es', 'fr-ca'].map((name) => DateTimeLib.localeData(name).ordinal(2))).toEqual([
    '2nd',
    '2',
    '2e',
  ]);
});

test('content of the back end falls back within the country, then to US English', () => {
  i18n.locale = 'fr-CA';
  // For fr-CA the tags tried are fr-CA, en-CA and en-US, so the Canadian English wins over the US
  // one.
  expect(checkForTranslationFromObject({ 'en-CA': 'ca', 'en-US': 'us' })).toBe('ca');
  i18n.locale = 'es-US';
  expect(checkForTranslationFromObject({ 'en-US': 'us', 'en-CA': 'ca' })).toBe('us');
  expect(checkForTranslationFromObject({ 'fr-CA': 'fr' })).toBeNull();
  expect(getUserLanguage()).toBe('ES');
});
