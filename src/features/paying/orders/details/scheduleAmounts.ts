import type { PaymentDetail } from '../model/types';

const sumOf = (items: { amount_in_cents: number }[] | undefined): number =>
  (items ?? []).reduce((sum, item) => sum + item.amount_in_cents, 0);

/** What reduced or raised an instalment, in cents. A spend that was given back no longer counts. */
export function partsOfPayment(payment: PaymentDetail) {
  const spends = payment.vorpla_spends?.filter((spend) => !spend.is_refunded);
  return {
    balance: sumOf(payment.vorpla_balance),
    rebates: sumOf(payment.fee_rebate),
    spends: sumOf(spends),
    /** Those of the spends that were a discount. */
    promotions: sumOf(spends?.filter((spend) => spend.is_promotion)),
    /** Without those that can still be waived. */
    fees: payment.fee_amount_in_cents - (payment.waivable_fee_amount_in_cents || 0),
  };
}

/** What a card or bank account pays of an instalment. */
export const shareOfAccount = (payment: PaymentDetail): number =>
  payment.payment_amount_in_cents + partsOfPayment(payment).fees;

/** What an instalment comes to, and what it would have been where something was taken off. In cents. */
export function amountsOfPayment(payment: PaymentDetail): { due: number; before?: number } {
  const { balance, rebates, spends, fees } = partsOfPayment(payment);
  const due = balance + shareOfAccount(payment);
  const before = balance + payment.payment_amount_in_cents + rebates + spends;
  const isChanged = fees > 0 || spends !== 0 || rebates !== 0;
  return isChanged && due < before ? { due, before } : { due };
}
