/*
 * Works out in cents what several instalments cost when one account pays them together. The fees
 * of all instalments are pooled, grouped by code and summed, and the account adds its own card
 * fee. The result holds both the single rows and the total, so a summary can show them without
 * calculating again.
 */
import { isDebitOrCreditCard } from '@/features/shopper/paymentMethods/model/accountTypeHelpers';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import { getFeeDescriptionHelper, isWaived } from '../model/feeHelpers';
import { FeeCodes } from '../model/orderConstants';
import type { PaymentDetail, PaymentFee } from '../model/types';
import { nameCardFee } from '../model/paying/nameCardFee';
import {
  calculateTotalFeeAmount,
  groupItemsByCodeWithoutPreferenceFee,
} from '../model/paying/paymentSelectionCalculators';

export type BundledFigures = {
  subTotal: number;
  convenienceFee: number;
  convenienceFeeName: string;
  /** One for each kind, by code. */
  otherFees: { name: string; cents: number }[];
  otherFeesTotal: number;
  /** Part of the other fees, and taken off again. */
  waivableFees: number;
  /**
   * Instalments of 5000, other fees of 700, a card fee of 150 and 200 waived give 5000 + 700 + 150
   * - 200 = 5650.
   */
  total: number;
};

/** What the chosen instalments of an order cost when they are paid together with this account. */
export function calculateBundle(
  payments: PaymentDetail[],
  account: PaymentMethodAccount | undefined,
): BundledFigures {
  const fees = payments.flatMap((payment) => payment.fees);
  // Only lends its description to the card fee; the amount comes from the account.
  const priced = fees.find((fee) => fee.code === FeeCodes.PreferenceFee);
  // Stays undefined for a bank account or no account, which makes the convenience fee 0.
  const ofCard = isDebitOrCreditCard(account) ? account?.preference_fee : undefined;
  const others = groupItemsByCodeWithoutPreferenceFee(fees);
  const subTotal = payments.reduce((sum, payment) => sum + payment.payment_amount_in_cents, 0);
  const convenienceFee = ofCard?.amount_in_cents ?? 0;
  const otherFeesTotal = calculateTotalFeeAmount(Object.values(others).flat());
  const waivableFees = calculateTotalFeeAmount(fees.filter(isWaived));
  return {
    subTotal,
    convenienceFee,
    convenienceFeeName: getFeeDescriptionHelper(priced) || (ofCard ? nameCardFee(ofCard) : ''),
    otherFees: Object.values(others).map((group: PaymentFee[]) => ({
      name: getFeeDescriptionHelper(group[0]),
      cents: calculateTotalFeeAmount(group),
    })),
    otherFeesTotal,
    waivableFees,
    total: subTotal + otherFeesTotal + convenienceFee - waivableFees,
  };
}
