/*
 * Tests the text rules of money fields without drawing one: an edit goes in, and the new text with
 * its cents comes out, or undefined when it is refused. The number helpers underneath are checked
 * at the end.
 */
import { readMoneyEdit, showDollars } from './moneyEntry';
import { fromDollarsToCents, numDigits, truncateToTwoDecimals } from './numberFormat';

const english = { currencySymbol: '$', locale: 'en-US' };
const french = { currencySymbol: '$', locale: 'fr-CA' };
const noLimit = { maxValue: Number.MAX_SAFE_INTEGER };
/** Languages differ in which blank they put between thousands. */
const plainBlanks = (text?: string) => text?.replace(/\s/g, ' ');

describe('an edit of a money field', () => {
  // A mark typed last starts the fraction, so "$1,234," becomes "$1,234."; elsewhere a comma is
  // grouping, and "$1,23", left by deleting a digit, is 123 dollars.
  it.each([
    ['$12', '$12', 1200],
    ['$12.', '$12.', 1200],
    ['$1,234,', '$1,234.', 123400],
    ['$12.5', '$12.5', 1250],
    ['$12.50', '$12.50', 1250],
    ['$0.', '$0.', 0],
    ['$0.05', '$0.05', 5],
    ['$1234', '$1,234', 123400],
    ['$1,23', '$123', 12300],
    ['7', '$7', 700],
    ['$', '$', 0],
    ['', '$', 0],
    // Pasted
    ['USD 1 234.56', '$1,234.56', 123456],
    ['47.50', '$47.50', 4750],
    ['-45', '$45', 4500],
    ['$12.3456', '$12.34', 1234],
    ['0.00000015', '$0', 0],
    ['n/a', '$', 0],
  ])('in English %s is %s', (edited, text, cents) => {
    expect(readMoneyEdit(edited, english, noLimit)).toEqual({ text, cents });
  });

  // A point is no grouping mark in French, so it starts the fraction just as the comma does.
  it.each([
    ['$12,5', '$12,5', 1250],
    ['$12.5', '$12,5', 1250],
    ['$12,', '$12,', 1200],
    ['$12.', '$12,', 1200],
    ['$1234,5', '$1 234,5', 123450],
    ['$12\u00a0345,67', '$12 345,67', 1234567],
  ])('in French %s is %s', (edited, text, cents) => {
    const result = readMoneyEdit(edited, french, noLimit);
    expect([plainBlanks(result?.text), result?.cents]).toEqual([text, cents]);
  });

  it('reads back what it shows, in every language', () => {
    for (const format of [english, french, { currencySymbol: '$', locale: 'es-US' }]) {
      for (const cents of [1, 50, 1250, 98765400, 123456789]) {
        expect(readMoneyEdit(showDollars(cents / 100, format), format, noLimit)?.cents).toBe(cents);
      }
    }
  });

  // Exactly three decimals are refused as one keystroke too many. Four, as in "$12.3456" above,
  // are cut to two.
  it.each(['$.', '$1.2.3', '$12.345'])('refuses %s', (edited) => {
    expect(readMoneyEdit(edited, english, noLimit)).toBeUndefined();
  });

  // Too large an amount becomes the maximum, but too many digits refuse the edit. Decimals don't
  // count: 1234.56 has four.
  it('keeps to the limits', () => {
    expect(readMoneyEdit('$600', english, { maxValue: 50000 })).toEqual({ text: '$500', cents: 50000 });
    expect(readMoneyEdit('$12345', english, { ...noLimit, maxLength: 4 })).toBeUndefined();
    expect(readMoneyEdit('$1234.56', english, { ...noLimit, maxLength: 4 })?.cents).toBe(123456);
  });
});

// 19.99 * 100 falls just short of 1999 in floating point, so the cents must be rounded, not cut.
it('counts digits and cuts decimals without rounding errors', () => {
  expect([0, 9.99, 10, 999, 1000, -1000].map(numDigits)).toEqual([1, 1, 2, 3, 4, 4]);
  expect([1.239, 19.99, 5, 0.5].map(truncateToTwoDecimals)).toEqual([1.23, 19.99, 5, 0.5]);
  expect(fromDollarsToCents(19.99)).toBe(1999);
});
