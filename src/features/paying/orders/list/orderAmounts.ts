import {
  calculateFee,
  calculatePreferenceFeeFromOrder,
  calculateVorplaSpend,
  calculateWaivableFeesPerOrder,
} from '../model/feeHelpers';
import type { Order } from '../model/types';

/** What the list shows beside an order: the whole of a paid one, else what is still to pay. */
export const amountInList = (order: Order): number =>
  order.is_paid
    ? order.total_amount_in_cents + calculateFee(order)
    : order.unpaid_amount_in_cents + calculateFee(order, true);

/** What the order comes to. A fee that can still be waived isn't part of it. */
export function orderTotal(order: Order, withPreferenceFee: boolean): number {
  const preferenceFee = calculatePreferenceFeeFromOrder(order);
  const otherFees = calculateFee(order) - preferenceFee - calculateWaivableFeesPerOrder(order);
  return (
    order.total_amount_in_cents +
    otherFees +
    (withPreferenceFee ? preferenceFee : 0) -
    calculateVorplaSpend(order)
  );
}

/**
 * Like `orderTotal`, but with the fees that can still be waived. `OrderCard` shows it when it gets no
 * `buttonTitle`.
 */
export const totalWithFees = (order: Order): number =>
  order.total_amount_in_cents + calculateFee(order) - calculateVorplaSpend(order);
