import { i18n } from '@/core/i18n/i18n';

/** In cents. What isn't known bounds nothing. */
export type AmountBounds = {
  minimum?: number;
  /** Nothing left is a bound too. */
  available?: number;
  /** Of one single-use card; 0 means that there is none. */
  cardMaximum?: number;
  isSingleUse?: boolean;
};

/** What is wrong with an amount that is asked for, or an empty text. */
export function handleErrorMessage(
  cents: number,
  { minimum = 0, available, cardMaximum, isSingleUse }: AmountBounds,
): string {
  if (cents < minimum) {
    return i18n.t(
      isSingleUse ? 'preAuthVirtualCardSpending.minAmountOnDemand' : 'preAuthVirtualCardSpending.minAmount',
      { amount: i18n.formatCents(minimum) },
    );
  }
  if (available !== undefined && cents > available) return i18n.t('preAuthVirtualCardSpending.maxAmount');
  if (cardMaximum && cents > cardMaximum) {
    return i18n.t('preAuthVirtualCardSpending.maxAmountOnDemand', { amount: i18n.formatCents(cardMaximum) });
  }
  return '';
}

const TOTAL_DIGITS = 6;

/** As on a till: digits push in from the right, and the last two are cents. */
export const readOrderTotal = (text: string): number =>
  Number(text.replace(/\D/g, '').replace(/^0+/, '').slice(0, TOTAL_DIGITS));

/** Here a spending amount of 0 is one that isn't known. */
export function orderTotalError(cents: number, minimum: number, spendingAmount: number): string {
  if (cents < minimum)
    return i18n.t('payInStoreOrderTotal.errors.minAmount', { amount: i18n.formatCents(minimum) });
  return spendingAmount && cents > spendingAmount ? i18n.t('payInStoreOrderTotal.errors.maxAmount') : '';
}
