import { captureException } from '@/platform/crashReporting';
import { ConfigMap } from '@/core/config/configMap';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { FeeCodes, FeeDescriptions, PaymentStatusTypeCode } from './orderConstants';
import type { Order, PaymentDetail, PaymentFee } from './types';

type WithPayments = Pick<Order, 'payment_details'>;

const sumOf = <T>(items: T[] | undefined, cents: (item: T) => number | undefined): number =>
  (items ?? []).reduce((sum, item) => sum + (cents(item) ?? 0), 0);

const isPreferenceFee = (fee: PaymentFee) => fee.code === FeeCodes.PreferenceFee;

/** All fees of the order, or only those of instalments that can be paid now. */
export const calculateFee = (order: WithPayments, isEarlyOnly = false): number =>
  sumOf(order.payment_details, (payment) =>
    !isEarlyOnly || payment.can_be_paid_off_early ? payment.fee_amount_in_cents : 0,
  );

export const calculatePreferenceFeeFromOrder = (order: WithPayments): number =>
  sumOf(order.payment_details, (payment) => payment.fees.find(isPreferenceFee)?.amount_in_cents);

export const getPreferenceFeeFromOrder = (order: WithPayments): PaymentFee | undefined =>
  order.payment_details.flatMap((payment) => payment.fees).find(isPreferenceFee);

export const calculateFeeRebateFromOrder = (order: WithPayments): number =>
  sumOf(order.payment_details, ({ fee_rebate }) => sumOf(fee_rebate, (rebate) => rebate.amount_in_cents));

/** A credit that was refunded pays nothing any more. */
export const calculateVorplaSpend = (order: WithPayments): number =>
  sumOf(order.payment_details, ({ vorpla_spends }) =>
    sumOf(vorpla_spends, (spend) => (spend.is_refunded ? 0 : spend.amount_in_cents)),
  );

const hasPaidCode = ({ payment_status_code: code }: PaymentDetail) =>
  code >= 1 && code < PaymentStatusTypeCode.Processing;

export const calculateUnpaidFeeForOrder = (order: WithPayments): number =>
  sumOf(order.payment_details, (payment) =>
    hasPaidCode(payment) ? 0 : Math.max(0, payment.fee_amount_in_cents),
  );

/** Once its day is past, a fee is owed like any other. */
const isWaivable = (fee: PaymentFee) =>
  Boolean(fee.fee_waive_date) && Date.parse(fee.fee_waive_date!) > Date.now();

/** Not charged to whoever pays now: its day hasn't come, or the shopper's tier is free of it. */
export const isWaived = (fee: PaymentFee): boolean =>
  isWaivable(fee) || Boolean(fee.is_waived_for_shopper_tier);

export const calculateWaivableFeesPerOrder = (order: WithPayments): number =>
  sumOf(
    order.payment_details.flatMap((payment) => payment.fees).filter(isWaivable),
    (fee) => fee.amount_in_cents,
  );

export const doesOrderHaveWaivableFee = (order: WithPayments): boolean =>
  order.payment_details.some((payment) => payment.fees.some(isWaivable));

/** The fee that the shopper has to act on first. */
export function findEarliestWaivableFeePerPayment(fees: PaymentFee[]): PaymentFee | undefined {
  const dateOf = (fee: PaymentFee) => Date.parse(fee.fee_waive_date!);
  return fees
    .filter(isWaivable)
    .reduce<PaymentFee | undefined>(
      (earliest, fee) => (earliest && dateOf(earliest) <= dateOf(fee) ? earliest : fee),
      undefined,
    );
}

const areAllPreferenceFees = (fees: PaymentFee[]) => fees.length > 0 && fees.every(isPreferenceFee);

export function checkIfOnlyPreferenceFeeApplied(order: WithPayments): boolean {
  const fees: PaymentFee[] = [];
  try {
    for (const payment of order.payment_details) fees.push(...payment.fees);
  } catch (error) {
    captureException(error);
  }
  return areAllPreferenceFees(fees);
}

/** Fees that can still be waived, and fees of nothing, don't count. */
export const hasOnlyConvFees = (fees: PaymentFee[]): boolean =>
  areAllPreferenceFees(fees.filter((fee) => !fee.fee_waive_date && fee.amount_in_cents > 0));

/** Where a fee comes with its standard description, the app has a translated one. */
const standardTexts: Partial<Record<number, [description: string, key: TextKey]>> = {
  [FeeCodes.LatePaymentFee]: [FeeDescriptions.PAYMENT_LATE, 'latePaymentFee'],
  [FeeCodes.FailedPaymentFee]: [FeeDescriptions.PAYMENT_FAILED, 'failedPaymentFee'],
  [FeeCodes.PreferenceFee]: [FeeDescriptions.CONVENIENCE_FEE, 'convenienceFee'],
  [FeeCodes.RescheduledFee]: [FeeDescriptions.PAYMENT_RESCHEDULED, 'rescheduleFee'],
  [FeeCodes.FreeRescheduledFee]: [FeeDescriptions.PAYMENT_RESCHEDULED, 'rescheduleFee'],
};

export function getFeeDescriptionHelper(fee: PaymentFee | null | undefined): string {
  if (!fee) return '';
  const [description, key] = standardTexts[fee.code] ?? [];
  if (!key || fee.description !== description) return fee.description;
  return i18n.t(key === 'latePaymentFee' && ConfigMap.isUserCA() ? 'latePaymentFeeCA' : key);
}
