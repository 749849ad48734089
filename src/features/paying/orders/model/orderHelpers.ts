import type { MomentInput } from 'moment';
import { DateTimeLib } from '@/core/i18n/dateTime';
import { i18n } from '@/core/i18n/i18n';
import { theme } from '@/components/styles/theme';
import {
  isBankAccount,
  isDebitOrCreditCard,
} from '@/features/shopper/paymentMethods/model/accountTypeHelpers';
import {
  OrderStatusCode,
  PaymentMethodTypeCode,
  PaymentStatus,
  type PaymentStatusText,
} from './orderConstants';
import type { GroupedOrders, NextPaymentsByDayRange, Order, PayingAccount, PaymentDetail } from './types';

// The states of an order

/** Something is still to be paid. */
export const isOrderActive = (statusCode: number, isPaid: boolean): boolean =>
  statusCode === OrderStatusCode.Open && !isPaid;

const isActive = (order: Order) => isOrderActive(order.current_order_status_code, Boolean(order.is_paid));

/**
 * What is still to be paid first: its account pays the others, too. A payment that is on its way keeps the account that it
 * was sent from, so such a one only speaks for the others where nothing else is owed.
 */
export function nextPaymentOf(payments: PaymentDetail[]): PaymentDetail | undefined {
  const owed = payments.filter((payment) => !payment.is_paid && !payment.is_cancelled);
  return owed.find((payment) => !payment.is_processing) ?? owed[0];
}

/** Refused or late: it doesn't pay itself any more. */
export const isMissed = (payment: PaymentDetail): boolean => payment.is_delinquent || payment.is_late;

export const isOrderPaid = (order: Order): boolean => Boolean(order.is_paid);

/** Nothing has been taken yet: the store hasn't confirmed the purchase, or the first payment is on its way. */
export const isOrderPending = (order: Order): boolean =>
  isActive(order) &&
  (order.is_auth_only ||
    (order.paid_amount_in_cents === 0 &&
      order.payment_details.some((payment) => payment.is_processing || payment.is_pending)));

export const isOrderCancelled = (order: Order): boolean =>
  order.current_order_status_code === OrderStatusCode.Cancelled;

/** In full. */
export const isOrderRefunded = (order: Order): boolean =>
  order.current_order_status_code === OrderStatusCode.Refunded ||
  (order.total_refund_in_cents > 0 && order.total_refund_in_cents >= order.total_amount_in_cents);

export const isOrderDisputed = (order: Order): boolean => order.dispute_status_code !== 0;

export const isOrderLatePayment = (order: Order): boolean =>
  isActive(order) && Boolean(order.has_late_unpaid_payment);

export const isOrderFailedPayment = (order: Order): boolean =>
  isActive(order) && Boolean(order.has_delinquent_unpaid_payment);

/** Like `isOrderFailedPayment`, but by the instalments' `is_failed` and not by the order's own flag. */
export const orderFailedPayment = (order: Order): boolean =>
  isActive(order) && order.payment_details.some((payment) => payment.is_failed);

export const isOrderIncludingVorplaBackAward = (order: Order): boolean => Boolean(order.vorpla_back_award);

// Loans of partners

export const isAllyOrder = (lenderId: string | undefined): boolean => lenderId === 'ally';

/** The lenders whose loans are only shown here; those of "ally" have a screen of their own. */
export const isLongTermOrder = (lenderId: string | undefined): boolean =>
  lenderId === 'bread' || lenderId === 'oportun';

// How an instalment is paid

const typed = (code: number) => ({ account_type: { code, name: '' } });

export const isCardAccount = (account: Pick<PayingAccount, 'account_type_code'>): boolean =>
  isDebitOrCreditCard(typed(account.account_type_code));

export const accountHasPreferenceFee = isCardAccount;

export function getInstitutionIcon(paymentMethodTypeCode: number): string {
  if (paymentMethodTypeCode === PaymentMethodTypeCode.InStore) return 'storefront';
  return isBankAccount(typed(paymentMethodTypeCode)) ? 'account-balance' : 'credit-card';
}

// Lists

/** Orders that need the shopper come first, unless the list is to stay as it is. */
export function groupOrders(orders: Order[], withAttentionFirst: boolean): GroupedOrders {
  const needsAttention = (order: Order) => withAttentionFirst && order.requires_attention;
  return {
    requiresAttention: orders.filter(needsAttention),
    ok: orders.filter((order) => !needsAttention(order)),
    number_of_orders: orders.length,
  };
}

/** The instalment of each order that is due first, by order. */
export function computePayNowPaymentUUID(ranges: NextPaymentsByDayRange): Record<string, string> {
  const { nextSeven, nextFourteen, nextThirty, futurePayment } = ranges;
  const first: Record<string, string> = {};
  for (const payment of [...nextSeven, ...nextFourteen, ...nextThirty, ...futurePayment])
    first[payment.order_uuid] ??= payment.payment_uuid;
  return first;
}

// Amounts and days

function amountDue(
  order: Order | null | undefined,
  payments: PaymentDetail[],
  isDue: (time: number) => boolean,
) {
  const cents = [...payments, ...(order?.payment_details ?? [])]
    .filter((payment) => isDue(DateTimeLib.parseZone(payment.due_date).valueOf()))
    .reduce((sum, payment) => sum + payment.payment_amount_in_cents + payment.fee_amount_in_cents, 0);
  return cents / 100;
}

const inDays = (days: number) => DateTimeLib().add(days, 'days').valueOf();

/** In currency units. */
export function calculateAmountBefore(
  order: Order | null | undefined,
  payments: PaymentDetail[],
  days: number,
): number {
  const end = inDays(days);
  return amountDue(order, payments, (time) => time < end);
}

/** In currency units; neither end counts. */
export function calculateAmountBetween(
  order: Order | null | undefined,
  payments: PaymentDetail[],
  fromDays: number,
  toDays: number,
): number {
  const [start, end] = [inDays(fromDays), inDays(toDays)];
  return amountDue(order, payments, (time) => time > start && time < end);
}

/** The calendar day as it is written, counted from some fixed day. */
function dayNumber(date: MomentInput): number {
  const day = DateTimeLib.parseZone(date);
  return Date.UTC(day.year(), day.month(), day.date()) / 86_400_000;
}

/** Whole days from the second date to the first. */
export const dateDiffInDays = (date: MomentInput, from: MomentInput): number =>
  dayNumber(date) - dayNumber(from);

export const dateEqual = (a: MomentInput, b: MomentInput): boolean => dateDiffInDays(a, b) === 0;

export interface DateChoice {
  label: string;
  /** What is sent when the shopper takes this day. */
  value: string;
}

export const customizePossibleRescheduleDates = (dates: string[]): DateChoice[] =>
  dates.map((value) => ({ label: DateTimeLib.parseZone(value).format('ll'), value }));

// Texts and looks

export function getPaymentStatusColor(status: PaymentStatusText | undefined): string | undefined {
  const { colors } = theme;
  switch (status) {
    case PaymentStatus.Paid:
    case PaymentStatus.PaidLate:
      return colors.successAction;
    case PaymentStatus.Overdue:
    case PaymentStatus.Cancelled:
    case PaymentStatus.Failed:
    case PaymentStatus.Late:
      return colors.errorAction;
    case PaymentStatus.Processing:
      return colors.warningAction;
    case PaymentStatus.Scheduled:
    case PaymentStatus.Pending:
    case PaymentStatus.Rescheduled:
    case PaymentStatus.Paused:
      return colors.subTextV2;
    default:
      return undefined;
  }
}

export function getPaymentStatusIcon(status: PaymentStatusText | undefined): string {
  switch (status) {
    case PaymentStatus.Paid:
    case PaymentStatus.PaidLate:
      return 'check-circle-outline';
    case PaymentStatus.Overdue:
    case PaymentStatus.Failed:
    case PaymentStatus.Late:
      return 'error-outline';
    default:
      return 'schedule';
  }
}

export function computeReschedulesRemainingText(count: number | null | undefined): string {
  if (!count || count < 0) return i18n.t('reschedulesAvailableLabel.zero');
  return i18n.t(`reschedulesAvailableLabel.${i18n.formOf(count)}`, { post_due_date_reschedules: count });
}
