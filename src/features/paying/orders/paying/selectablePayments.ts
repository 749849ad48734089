import { isDebitOrCreditCard } from '@/features/shopper/paymentMethods/model/accountTypeHelpers';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import type { TextKey } from '@/core/i18n/i18n';
import { calculateStatus } from '../details/calculateStatus';
import { isWaived } from '../model/feeHelpers';
import { FeeCodes } from '../model/orderConstants';
import type { Order } from '../model/types';
import { calculateTotalFeeAmount } from '../model/paying/paymentSelectionCalculators';

/** One instalment, as the shopper chooses what to pay. Amounts are cents. */
export type SelectablePayment = {
  paymentStatus: TextKey | '';
  /** With everything that the next two tell. */
  amount: number;
  /** For paying by card. It is charged once, however many instalments are paid together. */
  preferenceFee?: number;
  /** Fees that are dropped when the instalment is paid now. */
  waivableFeeAmountInCents?: number;
  date: string;
  installmentNumber: number;
  totalNumberOfInstallments: number;
  canBePaidOffEarly: boolean;
};

export function toSelectablePayments(
  { payment_details: payments }: Order,
  account: PaymentMethodAccount | undefined,
): SelectablePayment[] {
  const cardFee = isDebitOrCreditCard(account) ? (account?.preference_fee?.amount_in_cents ?? 0) : 0;
  return payments.map((payment) => {
    const fees = payment.fees.filter((fee) => fee.code !== FeeCodes.PreferenceFee);
    return {
      paymentStatus: calculateStatus(payment, false),
      amount: payment.payment_amount_in_cents + calculateTotalFeeAmount(fees) + cardFee,
      preferenceFee: cardFee,
      waivableFeeAmountInCents: calculateTotalFeeAmount(fees.filter(isWaived)),
      date: payment.due_date,
      installmentNumber: payment.installment_number,
      totalNumberOfInstallments: payments.length,
      canBePaidOffEarly: payment.can_be_paid_off_early,
    };
  });
}

/** What each row shows, and what it adds to the total when it is selected. The last selected row bears the card's fee. */
export function amountsOf(payments: SelectablePayment[], selected: boolean[]): number[] {
  const last = selected.lastIndexOf(true);
  return payments.map(({ amount, preferenceFee = 0, waivableFeeAmountInCents: waivable = 0 }, i) => {
    const hasNoFee = selected[i] && i !== last;
    return amount - waivable - (hasNoFee ? preferenceFee : 0);
  });
}

export const totalOf = (amounts: number[], selected: boolean[]): number =>
  amounts.reduce((sum, amount, i) => sum + (selected[i] ? amount : 0), 0);

/** A press takes everything up to that row. The last selected row is let go by itself. */
export function selectUpTo(
  selected: boolean[],
  pressed: number,
  isLocked: (row: number) => boolean,
): boolean[] {
  const wasLast = selected[pressed] && pressed === selected.lastIndexOf(true);
  return selected.map((isSelected, i) => {
    if (isLocked(i)) return isSelected;
    return i === pressed && wasLast ? false : i <= pressed;
  });
}
