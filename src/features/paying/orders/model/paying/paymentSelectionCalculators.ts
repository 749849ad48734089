import { FeeCodes } from '../orderConstants';
import type { PaymentFee } from '../types';

type Fee = { amount_in_cents: number };

type PaymentSummary = {
  amount_in_cents: number;
  /** All fees but the preference fee. */
  fee_amount_in_cents: number;
  preference_fee_amount_in_cents: number;
};

export const calculateTotalFeeAmount = (fees: Fee[]): number =>
  fees.reduce((sum, fee) => sum + fee.amount_in_cents, 0);

/** By ascending code. */
export function groupItemsByCodeWithoutPreferenceFee(
  fees: (PaymentFee | undefined)[],
): Record<number, PaymentFee[]> {
  const groups: Record<number, PaymentFee[]> = {};
  for (const fee of fees) {
    if (fee?.code && fee.code !== FeeCodes.PreferenceFee) (groups[fee.code] ??= []).push(fee);
  }
  return groups;
}

export function calculateTotalPaidAmount(
  summary: PaymentSummary | null,
  includesPreferenceFee: boolean,
): number | null {
  if (!summary) return null;
  const { amount_in_cents: amount, fee_amount_in_cents: fees } = summary;
  return amount + fees + (includesPreferenceFee ? summary.preference_fee_amount_in_cents : 0);
}

/** What the methods have to share out: the back end adds the preference fee to a card's part by itself. */
export const calculateTotalPaidAmountForPayNow = (summary: PaymentSummary | null): number | null =>
  calculateTotalPaidAmount(summary, false);
