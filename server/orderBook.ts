import type {
  Order,
  PaymentDetail,
  PaymentFee,
  RescheduleStatus,
} from '@/features/paying/orders/model/types';
import { addDays, daysUntil, dayText, dueInDays, timeText } from './time';

/** Codes below 100 are paid ones. */
export const PaymentStatus = {
  paid: 10,
  paidLate: 11,
  processing: 100,
  rescheduled: 200,
  scheduled: 201,
  cancelled: 300,
  failed: 400,
  collections: 500,
  pending: 600,
  pausedByDispute: 700,
} as const;

export const OrderStatus = { open: 100, paid: 200, cancelled: 300, refunded: 400 } as const;

export const FeeCode = {
  preference: 102,
  latePayment: 200,
  failedPayment: 201,
  rescheduled: 300,
  freeRescheduled: 301,
  service: 400,
  lateSaver: 500,
} as const;

const feeTexts: Record<number, string> = {
  [FeeCode.preference]: 'Convenience Fee',
  [FeeCode.latePayment]: 'Late Payment Fee',
  [FeeCode.failedPayment]: 'Failed Payment Fee',
  [FeeCode.rescheduled]: 'Payment Rescheduled',
  [FeeCode.freeRescheduled]: 'Payment Rescheduled',
  [FeeCode.service]: 'Service Fee',
  [FeeCode.lateSaver]: 'Late Saver Fee',
};

const RESCHEDULE_FEE = 500;
const DAYS_TO_MOVE = 14;

export const makeFee = (code: number, cents: number): PaymentFee => ({
  code,
  description: feeTexts[code],
  amount_in_cents: cents,
  created_at: timeText(Date.now()),
});

export const isPaid = (payment: PaymentDetail) => payment.payment_status_code < PaymentStatus.processing;

const isFailed = (payment: PaymentDetail) =>
  payment.payment_status_code >= PaymentStatus.failed && payment.payment_status_code < PaymentStatus.pending;

/** Still to be paid, and free to be paid or moved: not processing, cancelled, in collections or paused. */
export const isPayable = (payment: PaymentDetail) =>
  [PaymentStatus.rescheduled, PaymentStatus.scheduled, PaymentStatus.failed].some(
    (code) => code === payment.payment_status_code,
  );

/** What the shopper expects to pay next: payable, processing or paused ones are all still owed. */
export const isOwed = (payment: PaymentDetail) =>
  !isPaid(payment) && payment.payment_status_code !== PaymentStatus.cancelled;

export const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);

/** Splits a total into whole cents; the first instalments carry the odd ones. */
export function splitCents(total: number, parts: number): number[] {
  const base = Math.floor(total / parts);
  return Array.from({ length: parts }, (_, i) => base + (i < total - base * parts ? 1 : 0));
}

export function addFee(payment: PaymentDetail, fee: PaymentFee) {
  payment.fees.push(fee);
  payment.fee_amount_in_cents += fee.amount_in_cents;
  payment.total_fee_amount_in_cents += fee.amount_in_cents;
}

const withExtraMove = new WeakSet<Order>();

/** A plan's member may move one more payment of an order, and pays nothing for it. */
export function grantExtraMove(order: Order) {
  if (withExtraMove.has(order)) return;
  withExtraMove.add(order);
  order.post_due_date_reschedules += 1;
  refreshOrder(order);
}

export function rescheduleStatus(order: Order, payment: PaymentDetail): RescheduleStatus {
  const movesLeft = order.post_due_date_reschedules;
  const freeMovesUsed = order.payment_details
    .flatMap((other) => other.fees)
    .filter((fee) => fee.code === FeeCode.freeRescheduled).length;
  const latest = daysUntil(payment.due_date) + (movesLeft > 0 ? DAYS_TO_MOVE : -1);
  const canMove = isPayable(payment) && order.current_order_status_code === OrderStatus.open;
  const days = canMove ? Array.from({ length: Math.max(0, latest) }, (_, i) => dueInDays(i + 1)) : [];
  const dates = days.filter((day) => dayText(new Date(day)) !== dayText(new Date(payment.due_date)));
  const isFree = movesLeft > 0 && freeMovesUsed < (withExtraMove.has(order) ? 2 : 1);
  return {
    can_be_rescheduled: dates.length > 0,
    possible_reschedule_dates: dates,
    can_be_rescheduled_past_due_date_for_free: isFree,
    available_post_due_date_reschedules_for_payment: movesLeft,
    reschedule_fee_in_cents: isFree ? 0 : RESCHEDULE_FEE,
  };
}

/** What the stored balance, credit or a rebate paid of an instalment. Its amount leaves that out. */
function creditOf({ vorpla_balance = [], vorpla_spends = [], fee_rebate = [] }: PaymentDetail): number {
  const parts = [...vorpla_balance, ...vorpla_spends.filter((spend) => !spend.is_refunded), ...fee_rebate];
  return sum(parts.map((part) => part.amount_in_cents));
}

export const worthOf = (payment: PaymentDetail) => payment.payment_amount_in_cents + creditOf(payment);

/** Cash has a code of its own beside the types of accounts. */
export function markPaidInStore(payment: PaymentDetail) {
  payment.payment_method_type_code = 4;
  payment.retailer_name = 'Corner Market';
}

/** Brings everything that follows from the instalments up to date: call it after each change to one. */
export function refreshOrder(order: Order): Order {
  for (const payment of order.payment_details) {
    const isLate = isPayable(payment) && daysUntil(payment.due_date) < 0;
    // One that failed says so, however long ago that was.
    payment.is_late = isLate && !isFailed(payment);
    payment.is_overdue = isLate;
    payment.is_delinquent = isFailed(payment);
    payment.requires_attention = isLate || isFailed(payment);
    payment.can_be_paid_off_early = isPayable(payment);
  }
  const payments = order.payment_details;
  if (payments.length > 0) {
    const owed = payments.filter(isOwed);
    order.paid_amount_in_cents = sum([...payments.filter(isPaid).map(worthOf), ...owed.map(creditOf)]);
    order.unpaid_amount_in_cents = sum(owed.map((payment) => payment.payment_amount_in_cents));
    order.is_paid = payments.every(isPaid);
    if (order.is_paid && order.current_order_status_code === OrderStatus.open) {
      order.current_order_status_code = OrderStatus.paid;
      order.status = 'Paid';
    }
  }
  order.has_late_unpaid_payment = payments.some((p) => p.is_late);
  order.has_delinquent_unpaid_payment = payments.some((p) => p.is_delinquent);
  order.is_delinquent = order.has_delinquent_unpaid_payment;
  order.requires_attention = payments.some((p) => p.requires_attention);
  order.is_rescheduled = payments.some((p) => p.is_rescheduled && !isPaid(p));
  order.should_display_pay_early = payments.some((p) => p.can_be_paid_off_early);
  order.rescheduling_status = payments.map((payment) => {
    const status = rescheduleStatus(order, payment);
    payment.can_be_rescheduled = status.can_be_rescheduled;
    return { ...status, payment_uuid: payment.payment_uuid };
  });
  return order;
}

/** Instalments that are still owed, the next one first. Late flags depend on the day, so they are made fresh. */
export const owedPayments = (orders: Order[]): PaymentDetail[] =>
  orders
    .map(refreshOrder)
    .flatMap((order) => order.payment_details.filter(isOwed))
    .sort((a, b) => a.due_date.localeCompare(b.due_date) || a.payment_uuid.localeCompare(b.payment_uuid));

export const isMissed = (payment: PaymentDetail) => payment.is_delinquent || payment.is_late;

export const withFees = (payment: PaymentDetail) =>
  payment.payment_amount_in_cents + payment.fee_amount_in_cents;

export function markPaid(payment: PaymentDetail) {
  const wasLate = daysUntil(payment.due_date) < 0;
  payment.payment_status_code = wasLate ? PaymentStatus.paidLate : PaymentStatus.paid;
  payment.payment_status = wasLate ? 'Paid Late' : 'Paid';
  payment.is_paid_late = wasLate;
  payment.is_rescheduled = false;
  payment.paid_date = timeText(Date.now());
}

/** Moves an instalment to another day, with the fee that a later day costs. */
export function movePayment(order: Order, payment: PaymentDetail, newDue: string, movesOthers: boolean) {
  const days = daysUntil(newDue) - daysUntil(payment.due_date);
  if (days > 0) {
    const status = rescheduleStatus(order, payment);
    const isFree = status.can_be_rescheduled_past_due_date_for_free;
    addFee(
      payment,
      makeFee(isFree ? FeeCode.freeRescheduled : FeeCode.rescheduled, status.reschedule_fee_in_cents),
    );
    order.post_due_date_reschedules -= 1;
  }
  const moved = order.payment_details.filter(
    (other) =>
      other === payment ||
      (movesOthers && isPayable(other) && other.installment_number > payment.installment_number),
  );
  for (const one of moved) {
    one.previous_due_date = one.due_date;
    one.due_date = addDays(one.due_date, days);
    one.payment_status_code = PaymentStatus.rescheduled;
    one.payment_status = 'Rescheduled';
    one.is_rescheduled = true;
  }
  refreshOrder(order);
}
