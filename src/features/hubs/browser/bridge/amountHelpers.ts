const NUMBER = String.raw`(\d{1,3}(?:[.,'’\s]\d{3})+(?!\d)(?:[.,]\d{1,2}(?!\d))?|\d+(?:[.,]\d{1,2}(?!\d))?)`;
const SIGN = '(?:[$€£]|USD|CAD)';
/** An amount with its currency counts before any other number: "3 items, $45.00". */
const amounts = [`${SIGN}\\s*${NUMBER}`, `${NUMBER}\\s*${SIGN}`, NUMBER].map((source) => new RegExp(source));

/**
 * The amount in a text of a page, in the page's currency; not a number when there is none. Both "$1,049.99" and
 * "1 049,99 $" are read.
 */
export function readAmount(text: string): number {
  const start = text.slice(0, 200);
  const amount = amounts.map((pattern) => pattern.exec(start)?.[1]).find(Boolean) ?? '';
  const [, whole, cents = '0'] = /^(.*?)(?:[.,](\d{1,2}))?$/s.exec(amount) ?? [];
  return whole ? Number(`${whole.replace(/\D/g, '')}.${cents}`) : NaN;
}
