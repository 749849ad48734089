type CurrencyFormat = {
  /** `%u` stands for the unit, `%n` for the number. */
  format: string;
  unit: string;
  /** Between thousands. */
  delimiter: string;
  /** Before the fraction. */
  separator: string;
  precision: number;
  /** 5.00 becomes 5, and 5.50 becomes 5.5. */
  strip_insignificant_zeros?: boolean;
};

export type CurrencyOptions = Partial<CurrencyFormat>;

export function formatCurrency(amount: number, currency: CurrencyFormat): string {
  const { format, unit, delimiter, separator, precision, strip_insignificant_zeros: strip } = currency;
  const [whole, decimals = ''] = roundHalfUp(Math.abs(amount), precision).split('.');
  const fraction = strip ? decimals.replace(/0+$/, '') : decimals;
  const number = whole.replace(/\B(?=(\d{3})+$)/g, () => delimiter) + (fraction && separator + fraction);
  const text = format.replace(/%[un]/g, (part) => (part === '%u' ? unit : number)).trim();
  return amount < 0 && /[1-9]/.test(number) ? `-${text}` : text;
}

/** `toFixed` alone makes 1.00 of 1.005, which a float holds as a little less. */
function roundHalfUp(amount: number, precision: number): string {
  const factor = 10 ** precision;
  return (Math.round(amount * factor * (1 + Number.EPSILON)) / factor).toFixed(precision);
}
