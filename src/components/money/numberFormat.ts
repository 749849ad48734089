const formatters = new Map<string, Intl.NumberFormat>();

function formatterOf(locale: string, maximumFractionDigits: number): Intl.NumberFormat {
  const key = `${locale} ${maximumFractionDigits}`;
  const known = formatters.get(key);
  if (known) return known;
  const formatter = new Intl.NumberFormat(locale, { maximumFractionDigits });
  formatters.set(key, formatter);
  return formatter;
}

export const formatNumberWithCommas = (value?: number | null): string =>
  value === undefined || value === null ? '' : formatterOf('en-US', 4).format(value);

export const formatNumberWithLocale = (value: number, locale = 'en-US'): string =>
  formatterOf(locale, 2).format(value);

/** Digits of the whole part. */
export function numDigits(value: number): number {
  const size = Math.abs(value);
  // log10 itself: log(1000) / log(10) is a little less than 3.
  return size < 10 ? 1 : Math.floor(Math.log10(size)) + 1;
}

/** Cuts, never rounds: 1.239 is 1.23. */
export function truncateToTwoDecimals(value: number): number {
  // Tiny numbers are written with an exponent, which can't be cut.
  if (Math.abs(value) < 0.01) return 0;
  const text = String(value);
  const point = text.indexOf('.');
  return point < 0 ? value : Number(text.slice(0, point + 3));
}

export const fromDollarsToCents = (dollars: number): number => Math.round(dollars * 100);

export const fromCentsToDollars = (cents: number): number => Math.round(cents) / 100;
