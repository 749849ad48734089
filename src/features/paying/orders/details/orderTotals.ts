import { isWaived } from '../model/feeHelpers';
import type { Order, PaymentDetail, PaymentFee } from '../model/types';
import { amountsOfPayment, partsOfPayment } from './scheduleAmounts';

/** Fees of one kind together, in the order of their codes. What can still be waived, and what was free, isn't among them. */
function groupFees(payments: PaymentDetail[]): PaymentFee[][] {
  const groups = new Map<number, PaymentFee[]>();
  for (const fee of payments.flatMap((payment) => payment.fees)) {
    if (fee.amount_in_cents <= 0 || isWaived(fee)) continue;
    groups.set(fee.code, [...(groups.get(fee.code) ?? []), fee]);
  }
  return [...groups].sort(([a], [b]) => a - b).map(([, fees]) => fees);
}

/**
 * What was added to the purchase and taken off it, in cents. `total` is the sum of the instalments: the
 * purchase with its fees, less rebates and spent credit (`promotions` and `spends`).
 */
export function orderTotals(order: Order) {
  const payments = order.payment_details.filter((payment) => !payment.is_cancelled);
  const feeGroups = groupFees(payments);
  const sum = (cents: (payment: PaymentDetail) => number) =>
    payments.reduce((total, payment) => total + cents(payment), 0);
  const rebates = sum((payment) => partsOfPayment(payment).rebates);
  const spends = sum((payment) => partsOfPayment(payment).spends);
  const promotions = sum((payment) => partsOfPayment(payment).promotions);
  return {
    feeGroups,
    rebates,
    promotions,
    spends: spends - promotions,
    total: sum((payment) => amountsOfPayment(payment).due),
    /** Without any, the purchase alone says it all. */
    isAdjusted: feeGroups.length > 0 || rebates > 0 || spends > 0,
  };
}
