/*
 * Turns currency codes, cents and dates into the short texts of the checkout. Without cents an
 * amount is rounded down, so 1299 cents in USD read "$12".
 */
import { currentLocale } from '@/core/i18n/i18n';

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

/**
 * A code without an entry serves as its own symbol: 125000 cents in CHF become "CHF1250.00".
 */
export const getCurrencySymbol = (code: string) => currencySymbols[code] ?? code;

/** The checkout writes amounts the same way in every language: "C$1250.00". */
export const formatMoney = (currencyCode: string, cents: number, withCents = true) =>
  getCurrencySymbol(currencyCode) + (withCents ? (cents / 100).toFixed(2) : Math.floor(cents / 100));

/** For running text: "$10", but "$10.50". */
export const withoutZeroCents = (amount: string) => amount.replace(/\.00$/, '');

/** "Jan 5" */
export const getFormattedDate = (date: Date) =>
  date.toLocaleDateString(currentLocale(), { month: 'short', day: 'numeric' });
