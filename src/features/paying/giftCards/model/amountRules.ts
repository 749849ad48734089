/*
 * Decides which amounts a gift card may be bought for and what the shopper is told about them.
 * Stores with fixed values on sale are judged by the chosen value, the others by a typed amount
 * within the limits of both store and shopper. One function words the error, another switches the
 * button off, and a third gives the hint for an amount without an error. They hold no state, so
 * the same input gives the same verdict.
 */
import { i18n } from '@/core/i18n/i18n';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import type { Denomination, GiftCardMerchantDetails } from './types';

/** Everything here is in cents. */
export type MerchantLimits = Pick<Store, 'min_value_in_cents' | 'max_value_in_cents' | 'minor_unit'>;
type Details = GiftCardMerchantDetails;

/** The fixed values that are really on sale, lowest first, each once. */
export const denominationsOnSale = (denominations: Denomination[]): Denomination[] =>
  [...new Map(denominations.map((one) => [one.value_in_cents, one])).values()]
    .filter((one) => one.value_in_cents > 0)
    .sort((a, b) => a.value_in_cents - b.value_in_cents);

/** What may be typed: the store's range within the shopper's. */
const typedAmountBounds = (
  merchant: MerchantLimits,
  { max_order = Infinity, pif_available, minimum_pay_in_2 = 0, maximum_pay_in_2 = Infinity }: Details,
) => ({
  minimum: Math.max(minimum_pay_in_2, merchant.min_value_in_cents),
  maximum: Math.min(max_order, merchant.max_value_in_cents, pif_available ? Infinity : maximum_pay_in_2),
});

/** Why an amount can't be asked for, or "". Fixed values aren't tested. */
export function amountProblem(amount: number, merchant: MerchantLimits, details: Details): string {
  if (denominationsOnSale(details.denominations).length > 0) return '';
  const { minimum, maximum } = typedAmountBounds(merchant, details);
  // The two ranges may not overlap. If the store sells from 1000 and the shopper's minimum is 2000
  // but max_order is 1500, the bounds become 2000 to 1500 and no amount could pass.
  if (maximum === 0 || maximum < minimum) return i18n.t('checkoutGC.errorMessages.limitReached');
  if (!minimum || !maximum) return '';
  if (amount < minimum)
    return i18n.t('checkoutGC.errorMessages.minAmount', { minValue: i18n.formatCents(minimum) });
  if (amount > maximum)
    return i18n.t('checkoutGC.errorMessages.maxAmount', { maxValue: i18n.formatCents(maximum) });
  // With a minor_unit of 500, an amount of 2750 leaves 250 and is an error, while 2500 passes. A
  // step of 0 or none skips the test, which also avoids a remainder by zero.
  const step = merchant.minor_unit;
  return step && amount % step !== 0
    ? i18n.t('checkoutGC.errorMessages.fullAmountOnly', { step: i18n.formatCents(step) })
    : '';
}

type Choice = { amount: number; errorMessage?: string; denomination?: Denomination };

/** While this holds, the button that goes on is off. */
export function isAmountUnbuyable(
  { amount, errorMessage, denomination }: Choice,
  merchant: MerchantLimits,
  { denominations, pif_available, minimum_pay_in_2 = 0, maximum_pay_in_2 = Infinity }: Details,
): boolean {
  // Where fixed values are on sale, having chosen one is all that counts and the amount isn't
  // looked at.
  if (errorMessage || denominationsOnSale(denominations).length > 0) return !denomination;
  // Written as a negation so that NaN, which fails every comparison, is refused as well.
  if (!(amount > 0) || amount < merchant.min_value_in_cents || amount > merchant.max_value_in_cents)
    return true;
  return !pif_available && (amount < minimum_pay_in_2 || amount > maximum_pay_in_2);
}

/** The store sells it, but not in four payments. */
export const isNotEligibleForPI4 = (
  amount: number,
  minimum: number,
  maximum: number,
  merchant: MerchantLimits,
): boolean =>
  (amount >= merchant.min_value_in_cents && amount < minimum) ||
  (amount > maximum && amount <= merchant.max_value_in_cents);

/** What stands under the field when nothing is wrong. */
export function amountHint(
  amount: number,
  merchant: MerchantLimits & { name: string },
  { minimum_pay_in_4: minimum = 0, maximum_pay_in_4: maximum = 0 }: Details,
): string {
  const { min_value_in_cents: least, max_value_in_cents: most, name: merchantLegalName } = merchant;
  // The store sells a single value, so a range would make no sense in the hint.
  if (least === most) {
    const key = least < minimum ? 'fixedAmountNotEligiblePayIn4' : 'fixedAmountGiftCards';
    return amount ? i18n.t(`checkoutGC.warningMessage.${key}`, { merchantLegalName }) : '';
  }
  if (!amount)
    return i18n.t('checkoutGC.warningMessage.enterAmountBetween', {
      minValue: i18n.formatCents(least),
      maxValue: i18n.formatCents(most),
    });
  // With a store range of 1000 to 50000 and pay-in-4 limits of 3500 to 20000, an amount of 2500
  // brings the hint "3500 to 20000" and 5000 brings none. Limits that are missing count as 0,
  // which puts "to" below "from" and keeps the hint away.
  const [from, to] = [Math.max(minimum, least), Math.min(maximum, most)];
  return from <= to && isNotEligibleForPI4(amount, minimum, maximum, merchant)
    ? i18n.t('checkoutGC.warningMessage.eligiblePayin4', {
        minPayIn4: i18n.formatCents(from),
        maxPayIn4: i18n.formatCents(to),
      })
    : '';
}
