import { i18n, type TextKey } from '@/core/i18n/i18n';

/** As it was typed: digits, and perhaps one point with at most two digits after it. */
export type AmountKeys = string[];
export type KeyValue = `${number}` | 'period' | 'back';

const MOST = 10_000;

export function pressKey(keys: AmountKeys, key: KeyValue): AmountKeys {
  if (key === 'back') return keys.slice(0, -1);
  const point = keys.indexOf('.');
  if (point >= 0 && (key === 'period' || keys.length - point > 2)) return keys;
  return [...keys, key === 'period' ? '.' : key];
}

export function amountToNumber(keys: AmountKeys): number | undefined {
  if (keys.length === 0) return undefined;
  return Number(keys.join('')) || 0;
}

/** With cents once there is a point. Thousands aren't parted. */
export function amountToCurrency(keys: AmountKeys): string {
  const amount = amountToNumber(keys);
  if (amount === undefined) return '';
  return i18n.toCurrency(amount, { delimiter: '', ...(!keys.includes('.') && { precision: 0 }) });
}

/** What is wrong with the amount, if anything. */
export function amountError(keys: AmountKeys): TextKey | undefined {
  const amount = amountToNumber(keys);
  if (amount === undefined) return 'p2pView.enterAnAmount';
  if (amount === 0) return 'p2pView.notAValidNumber';
  return amount > MOST ? 'p2pView.enterLessThan' : undefined;
}
