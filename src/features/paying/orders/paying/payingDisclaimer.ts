/*
 * Picks the one sentence about fees that goes with a payment, or undefined when there is nothing
 * to tell. The branches run in order: an intent without an account yields a text on the late saver
 * fee, a failed payment by anything but a bank account yields none, and what remains is the fee of
 * the account itself.
 */
import { i18n } from '@/core/i18n/i18n';
import { isBankAccount } from '@/features/shopper/paymentMethods/model/accountTypeHelpers';
import type { PaymentMethodAccount, PreferenceFee } from '@/features/shopper/paymentMethods/model/types';
import { nameCardFee } from '../model/paying/nameCardFee';

type Circumstances = {
  /** The payment goes through an intent. */
  hasIntent: boolean;
  isPaymentFailed: boolean;
  isCardFeeOn: boolean;
  /** Of the shopper's profile. */
  lateSaverFee?: Partial<PreferenceFee> | null;
};

/** What the method that pays costs, or the lack of one. */
export function payingDisclaimer(
  account: PaymentMethodAccount | undefined,
  { hasIntent, isPaymentFailed, isCardFeeOn, lateSaverFee }: Circumstances,
): string | undefined {
  if (hasIntent && !account) {
    const cents = lateSaverFee ? lateSaverFee.amount_in_cents : undefined;
    // A fee object whose amount is 0 or absent gets the no-fee text, while a missing object falls
    // through to the general text with an amount of 0.
    if (lateSaverFee && !cents) return i18n.t('orderDetailsList.orderHeaderView.lateSaverFeeDisclaimerNoFee');
    return i18n.t('orderDetailsList.orderHeaderView.lateSaverFeeDisclaimer', {
      feeName: lateSaverFee?.front_end_description || i18n.t('lateSaverFee'),
      amount: i18n.formatCents(cents ?? 0),
    });
  }
  if (hasIntent && isPaymentFailed && !isBankAccount(account)) return undefined;
  const fee = account?.preference_fee;
  if (!isCardFeeOn || isBankAccount(account) || !fee?.amount_in_cents) return undefined;
  return i18n.t('orderDetailsList.orderHeaderView.preferenceFeeDisclaimer', {
    feeName: nameCardFee(fee),
    amount: i18n.formatCents(fee.amount_in_cents),
  });
}
