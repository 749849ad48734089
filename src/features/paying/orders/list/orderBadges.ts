/*
 * Turns the amounts and flags of an order into status labels, and a store's name into initials.
 * One function collects the states that hold side by side; the other stops at the first that fits,
 * so there the order of the tests is the ranking.
 */
import {
  isOrderCancelled,
  isOrderDisputed,
  isOrderFailedPayment,
  isOrderIncludingVorplaBackAward,
  isOrderLatePayment,
  isOrderPaid,
  isOrderPending,
  isOrderRefunded,
  orderFailedPayment,
} from '../model/orderHelpers';
import type { Order } from '../model/types';

export type BadgeStatus =
  | 'Paid'
  | 'Pending'
  | 'Late'
  | 'cancelled'
  | 'refunded'
  | 'disputed'
  | 'includes_vorpla_back_award'
  | 'processing'
  | 'waivable_fee'
  | 'requires_attension'
  | 'partially_refunded'
  | 'failed'
  | 'overdue';

/** Every state that the list shows of an order, in this order. */
export function badgesOf(order: Order, isAwardShown: boolean): BadgeStatus[] {
  // The helper has to come before the amount: `!` only quiets the type check and would not stop a
  // read from a missing award.
  const hasAward =
    isAwardShown &&
    isOrderIncludingVorplaBackAward(order) &&
    order.vorpla_back_award!.amount_awarded_in_cents > 0;
  const states: [BadgeStatus, boolean][] = [
    ['Late', isOrderLatePayment(order)],
    ['Paid', isOrderPaid(order)],
    ['Pending', isOrderPending(order)],
    ['cancelled', isOrderCancelled(order)],
    ['refunded', isOrderRefunded(order)],
    ['disputed', isOrderDisputed(order)],
    ['includes_vorpla_back_award', hasAward],
  ];
  return states.filter(([, holds]) => holds).map(([status]) => status);
}

/** The one state that says most about an order. */
export function mainStatusOf(order: Order): BadgeStatus | undefined {
  const { total_amount_in_cents: total, total_refund_in_cents: refund } = order;
  if (order.paid_amount_in_cents === total) return 'Paid';
  if (isOrderLatePayment(order)) return 'Late';
  if (isOrderPending(order)) return order.is_auth_only ? 'Pending' : 'processing';
  if (order.has_waivable_fees) return 'waivable_fee';
  if (order.requires_attention) return 'requires_attension';
  if (isOrderCancelled(order)) return 'cancelled';
  // Equality goes first because a full refund is above 0 too. With a total of 5000, a refund of
  // 5000 gives 'refunded' and one of 1200 'partially_refunded'.
  if (refund === total) return 'refunded';
  if (refund > 0) return 'partially_refunded';
  if (orderFailedPayment(order) || isOrderFailedPayment(order)) return 'failed';
  return undefined;
}

/** Two letters that stand for a store. */
export function abbreviateName(name: string): string {
  // 'Salt & Stone' loses its '&' and keeps two spaces, which split into an empty word. Without the
  // filter that word would be the second, and have no first letter.
  const words = name
    .replace(/[^a-z0-9 ]/gi, '')
    .toUpperCase()
    .split(' ')
    .filter(Boolean);
  return words.length > 1 ? words[0][0] + words[1][0] : (words[0] ?? '').slice(0, 2);
}
