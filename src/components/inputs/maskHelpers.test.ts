/*
 * Runs `applyMask` over a table of typed text, mask type and options, and compares the text shown.
 */
import { applyMask, type MaskOptions, type MaskType } from './maskHelpers';

const phone = { mask: '(999) 999-9999' };
const promotion = {
  mask: '*****-*****-*****',
  translation: { '*': (character: string) => character.toUpperCase() },
};

// '(415) ' reads '(415' because fixed characters wait for a digit after them, which lets the user
// delete backwards. '$0.051' keeps the digits 51 once leading zeros go, hence '$0.51'.
it.each<[typed: string, type: MaskType, options: MaskOptions, shown: string]>([
  ['4', 'custom', phone, '(4'],
  ['4155550123', 'custom', phone, '(415) 555-0123'],
  ['(415) 555-01234', 'custom', phone, '(415) 555-0123'],
  ['(415) ', 'custom', phone, '(415'],
  ['abc', 'custom', phone, ''],
  ['abcde', 'custom', promotion, 'ABCDE'],
  ['ABCDEf', 'custom', promotion, 'ABCDE-F'],
  ['ABCDE-FGHIJ-k', 'custom', promotion, 'ABCDE-FGHIJ-K'],
  ['02141990', 'datetime', { format: 'MM/DD/YYYY' }, '02/14/1990'],
  ['5', 'money', { unit: '$' }, '$0.05'],
  ['$0.051', 'money', { unit: '$' }, '$0.51'],
  ['123456789', 'money', { unit: '$', separator: '.', delimiter: ',' }, '$1,234,567.89'],
  ['', 'money', { unit: '$' }, ''],
])('"%s" as %s %o reads "%s"', (typed, type, options, shown) => {
  expect(applyMask(typed, type, options)).toBe(shown);
});
