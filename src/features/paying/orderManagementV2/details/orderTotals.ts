import { isWaived } from '../model/feeHelpers';
import type { Order, PaymentDetail, PaymentFee } from '../model/types';
import { amountsOfPayment, partsOfPayment } from './scheduleAmounts';

const sum = (payments: PaymentDetail[], cents: (payment: PaymentDetail) => number): number =>
  payments.reduce((total, payment) => total + cents(payment), 0);

/** Fees of one kind together, in the order of their codes. What can still be waived, and what was free, isn't among them. */
function groupFees(payments: PaymentDetail[]): PaymentFee[][] {
  const groups = new Map<number, PaymentFee[]>();
  for (const fee of payments.flatMap((payment) => payment.fees)) {
    if (fee.amount_in_cents <= 0 || isWaived(fee)) continue;
    groups.set(fee.code, [...(groups.get(fee.code) ?? []), fee]);
  }
  return [...groups].sort(([a], [b]) => a - b).map(([, fees]) => fees);
}

/** How the purchase became what the instalments add up to. In cents; `paid` and `unpaid` make up `total`. */
export function orderTotals(order: Order) {
  const payments = order.payment_details.filter((payment) => !payment.is_cancelled);
  const feeGroups = groupFees(payments);
  const rebates = sum(payments, (payment) => partsOfPayment(payment).rebates);
  const spends = sum(payments, (payment) => partsOfPayment(payment).spends);
  const due = (payment: PaymentDetail) => amountsOfPayment(payment).due;
  const total = sum(payments, due);
  return {
    purchase: total - sum(payments, (payment) => partsOfPayment(payment).fees) + rebates + spends,
    feeGroups,
    rebates,
    spends,
    total,
    paid: sum(
      payments.filter((payment) => payment.is_paid),
      due,
    ),
    unpaid: sum(
      payments.filter((payment) => !payment.is_paid),
      due,
    ),
    /** Without any, the purchase alone says it all. */
    isAdjusted: feeGroups.length > 0 || rebates > 0 || spends > 0,
  };
}
