/*
 * Picks the sentence about fees that goes with an order's payment method, or undefined when there
 * is nothing to say. With an account, only a debit or credit card with a nameable fee gets one.
 * Without an account, the late saver fee is described, provided its switch is on.
 */
import { i18n } from '@/core/i18n/i18n';
import { isDebitOrCreditCard } from '@/features/shopper/paymentMethods/model/accountTypeHelpers';
import { hasLateSaverFeeDisclaimer } from '@/features/shopper/paymentMethods/model/paymentMethodUtils';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import { getFeeDescriptionHelper, getPreferenceFeeFromOrder } from '../model/feeHelpers';
import { nameCardFee } from '../model/paying/nameCardFee';
import type { Order } from '../model/types';

type Switches = { isLateSaverFeeOn: boolean; isCardFeeOn: boolean };

/** What an order's payment method costs, or the lack of one. Most cost nothing, and need no words. */
export function methodDisclaimer(
  order: Order,
  account: PaymentMethodAccount | undefined,
  { isLateSaverFeeOn, isCardFeeOn }: Switches,
): string | undefined {
  if (account || !isLateSaverFeeOn) {
    // Reached with an account, or without one while the late saver switch is off; the second case
    // ends here.
    if (!account || !isCardFeeOn || !isDebitOrCreditCard(account)) return undefined;
    const fee = account.preference_fee;
    // A fee already on the order gives the name first, and the account's own fee is the fallback.
    // With 150 cents and "Convenience fee" the sentence reads "Paying with a card adds $1.50
    // (Convenience fee)."
    const feeName = getFeeDescriptionHelper(getPreferenceFeeFromOrder(order)) || (fee && nameCardFee(fee));
    if (!feeName) return undefined;
    const amount = i18n.formatCents(fee?.amount_in_cents ?? 0);
    return i18n.t('orderDetailsList.orderHeaderView.preferenceFeeDisclaimer', { feeName, amount });
  }
  // From here on there is no account and the late saver switch is on.
  if (!hasLateSaverFeeDisclaimer(order))
    return i18n.t('orderDetailsList.orderHeaderView.lateSaverFeeDisclaimerNoFee');
  // An empty description also falls back to the translated name, because of `||`.
  return i18n.t('orderDetailsList.orderHeaderView.lateSaverFeeDisclaimer', {
    feeName: order.late_saver_fee?.front_end_description || i18n.t('lateSaverFee'),
    amount: i18n.formatCents(order.late_saver_fee?.amount_in_cents ?? 0),
  });
}
