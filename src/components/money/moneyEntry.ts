import {
  formatNumberWithLocale,
  fromCentsToDollars,
  fromDollarsToCents,
  numDigits,
  truncateToTwoDecimals,
} from './numberFormat';

type MoneyFormat = { currencySymbol: string; locale: string };

type MoneyLimits = { maxValue: number; maxLength?: number };

/** The amount as the field shows it: "$8,765.4". */
export const showDollars = (dollars: number, { currencySymbol, locale }: MoneyFormat): string =>
  currencySymbol + formatNumberWithLocale(truncateToTwoDecimals(dollars), locale);

function marksOf(locale: string): { decimal: string; grouping: string } {
  // Five digits: some languages write no mark between four.
  const [, grouping = ',', decimal = '.'] =
    /12(\D)?345(\D)6/.exec(formatNumberWithLocale(12345.6, locale)) ?? [];
  return { decimal, grouping };
}

/** The text without symbol, grouping and blanks, and with a point before the fraction. */
function normalise(text: string, { currencySymbol, locale }: MoneyFormat): string {
  const { decimal, grouping } = marksOf(locale);
  // Number pads may offer a point where the language writes a comma: both then start the fraction.
  return [...text]
    .filter((char) => !currencySymbol.includes(char) && char !== grouping && !/\s/.test(char))
    .map((char) => (char === decimal ? '.' : char))
    .join('');
}

/**
 * What an edit makes of the field: its new text and the amount in cents, or nothing when the edit is refused.
 * The text is read with the marks it is shown with: "12,5" is twelve and a half in French.
 */
export function readMoneyEdit(
  typed: string,
  format: MoneyFormat,
  { maxValue, maxLength }: MoneyLimits,
): { text: string; cents: number } | undefined {
  const { currencySymbol, locale } = format;
  // A number pad has one mark only, the phone's: typed last, it starts the fraction, whatever it is in the app's language.
  const edited = typed.replace(/[.,]$/, marksOf(locale).decimal);
  const plain = normalise(edited, format);
  const isPointOnBareSymbol = edited.startsWith(currencySymbol) && plain === '.';
  if (isPointOnBareSymbol || plain.split('.').length > 2 || /\.\d{3}$/.test(plain)) return undefined;

  // Pasted texts bring words and dashes along; an amount is never negative.
  const [digits] = /\d+\.?\d*|\.\d+/.exec(plain) ?? [];
  if (digits === undefined) return { text: currencySymbol, cents: 0 };

  const dollars = truncateToTwoDecimals(Number(digits));
  if (maxLength !== undefined && numDigits(Math.trunc(dollars)) > maxLength) return undefined;

  const cents = fromDollarsToCents(dollars);
  if (cents > maxValue) return { text: showDollars(fromCentsToDollars(maxValue), format), cents: maxValue };

  // "12." and "12.0" are on their way to more decimals. Formatted, they would lose what was typed.
  const [, unfinished] = /(\.\d?0?)$/.exec(digits) ?? [];
  if (unfinished && /^\.(\d?0)?$/.test(unfinished)) {
    const text =
      digits === plain && edited.startsWith(currencySymbol)
        ? edited.replace('.', marksOf(locale).decimal)
        : showDollars(Math.trunc(dollars), format) + unfinished.replace('.', marksOf(locale).decimal);
    return { text, cents };
  }
  return { text: showDollars(dollars, format), cents };
}
