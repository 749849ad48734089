import { i18n, type TextKey } from '@/core/i18n/i18n';
import { nameCardFee } from '@/features/paying/orders/model/paying/nameCardFee';
import { isBankAccount } from './accountTypeHelpers';
import { MicrodepositState } from './paymentMethodEnums';
import { formattedHiddenShortCardNumber, isNotableFee } from './paymentMethodHelpers';
import type { PaymentMethodAccount, PreferenceFee } from './types';

/** A saved method in words. */

/** "Ends in 4417, expires 3/2027". */
export const describeCard = (card: PaymentMethodAccount): string =>
  i18n.t('cardDesc', {
    accountShortID: card.account_short_id,
    accountExpire: `${card.expiration_month}/${card.expiration_year}`,
  });

export const describeNumber = (account: PaymentMethodAccount): string =>
  isBankAccount(account) ? formattedHiddenShortCardNumber(account.account_short_id) : describeCard(account);

/** The back end names account types in English. */
export const typeNameOf = ({ account_type: { code, name } }: PaymentMethodAccount): string =>
  i18n.locale.startsWith('en')
    ? name
    : i18n.t(`paymentMethodsList.paymentMethods.paymentType${code}` as TextKey, { defaultValue: name });

/** "Harborline Bank Checking", "Everyday Debit". */
export const titleOf = (account: PaymentMethodAccount): string =>
  isBankAccount(account) ? `${account.institution_name} ${typeNameOf(account)}` : account.display_name;

/** "Everyday Debit Debit card". */
export const nameWithType = (account: PaymentMethodAccount): string =>
  `${account.card_name || account.institution_name} ${typeNameOf(account)}`;

const depositTexts: Record<number, TextKey> = {
  [MicrodepositState.PendingUserNotAllowedToDoAnything]: 'microdepositsPending',
  [MicrodepositState.UserAllowedToVerify]: 'microdepositsUnverified',
};

/** Where the proof of a bank account's owner stands. */
export function getMicroDepositStatusText(account: PaymentMethodAccount): string | undefined {
  const key = depositTexts[account.microdeposit_state ?? 0];
  return key && i18n.t(key);
}

/** What it costs to pay the later instalments with the card in question. */
export const CARD_FEE_KEY =
  'paymentMethodsList.paymentMethods.selectPaymentMethodsModal.scheduledPaymentAdditionalSubtitle';

type Fee = Partial<PreferenceFee> | null | undefined;

/** A text about a fee, or nothing where there is none to speak of. */
export function describeFee(key: TextKey, fee: Fee, amountName: 'amount' | 'feeAmount' = 'feeAmount') {
  if (!isNotableFee(fee)) return undefined;
  return i18n.t(key, {
    [amountName]: i18n.formatCents(fee.amount_in_cents!),
    feeName: nameCardFee(fee as PreferenceFee),
  });
}

/** The card service names networks in lower case. */
export const nameScheme = (scheme: string | undefined): string =>
  (scheme ?? '').replace(/\b[a-z]/g, (letter) => letter.toUpperCase());

export const describeUnableToRemove = (account: PaymentMethodAccount): string =>
  i18n.t(
    isBankAccount(account)
      ? 'removeAccountBottomSheet.unableToRemoveBank'
      : 'removeAccountBottomSheet.unableToRemoveCard',
  );

/** Money was loaded onto the stored balance: by card it is there, from a bank account it is on its way. */
export const describeLoad = (cents: number, method: PaymentMethodAccount | undefined): string =>
  i18n.t(
    isBankAccount(method)
      ? 'vorplaBalanceView.transactionSuccessMessage'
      : 'vorplaBalanceView.cardTransactionSuccessMessage',
    {
      amount: i18n.formatCents(cents),
      paymentMethod: method
        ? `${titleOf(method)} ${formattedHiddenShortCardNumber(method.account_short_id)}`
        : i18n.t('vorplaBalanceView.yourMethod'),
    },
  );

/** What it costs to pay instalments without a bank account. Where no fee is known, none is named. */
export function describeNoBankFee(fee: Fee, noFeeKey: TextKey): string {
  if (!fee?.amount_in_cents) return i18n.t(noFeeKey);
  return i18n.t('setNewDefaultBottomSheet.schedulePaymentDescription', {
    feeName: fee.front_end_description || i18n.t('lateSaverFee'),
    amount: i18n.formatCents(fee.amount_in_cents),
  });
}
