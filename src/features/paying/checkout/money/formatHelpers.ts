import { DateTimeLib, localPattern } from '@/core/i18n/dateTime';
import { currentLocale, i18n } from '@/core/i18n/i18n';

export const currencySymbols: Partial<Record<string, string>> = {
  USD: '$',
  AUD: 'A$',
  CAD: 'C$',
  EUR: '€',
  CRC: '₡',
  UAH: '₴',
  GBP: '£',
  ILS: '₪',
  INR: '₹',
  JPY: '¥',
  KRW: '₩',
  VND: '₫',
  NGN: '₦',
  PHP: '₱',
  PLN: 'zł',
  PYG: '₲',
  THB: '฿',
  IDR: 'Rp',
};

export const getCurrencySymbol = (code: string) => currencySymbols[code] ?? code;

/** "C$1250.00". French puts the sign last and a comma before the cents, as everywhere in the app. */
export function formatMoney(currencyCode: string, cents: number, withCents = true): string {
  const units = withCents ? cents / 100 : Math.floor(cents / 100);
  const precision = withCents ? 2 : 0;
  if (currentLocale().startsWith('fr')) return i18n.toCurrency(units, { precision });
  return getCurrencySymbol(currencyCode) + units.toFixed(precision);
}

/** For running text: "$10", but "$10.50". */
export const withoutZeroCents = (amount: string) => amount.replace(/[.,]00(?=\D*$)/, '');

/** "Jan 5", the day as the back end wrote it, whatever the phone's time zone. */
export const getFormattedDate = (time: string) => DateTimeLib.parseZone(time).format(localPattern('MMM D'));
