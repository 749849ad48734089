/*
 * Holds the HTTP calls for orders, their payments and virtual cards. Most reads pair a request
 * with a shape for its answer and hand both to answerOf, while the plain writes await the request
 * and resolve to nothing, so their callers learn of failure only by a rejection. The shapes for a
 * payment and an order are built once and shared by the reads.
 */
import { answerOf, inField, list, listOf, optional, record, text } from '@/core/http/answer';
import { get, post, put } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import type {
  MissedPayments,
  NextPaymentsByDayRange,
  Order,
  OrdersFilter,
  OrderSummary,
  OrderTotals,
  PaymentDetail,
  RescheduleStatus,
  SplitOrderCheckoutResponse,
  VirtualCardDetails,
} from './types';

/**
 * Handed to the calls that name 200 as their status rule; the others leave the rule to the client.
 */
const ok = accept(http.StatusOK);
/**
 * Ids go into the path through this, so an id such as "a/b" becomes "a%2Fb" and can't add a path
 * segment.
 */
const encode = encodeURIComponent;

/**
 * Shared by orders, next, missed and upcoming payments, so a change here reaches all of those
 * reads.
 */
const payment = record<PaymentDetail>({ fees: list, merchant_name: text });
const rescheduleStatus = record<RescheduleStatus>({ possible_reschedule_dates: list });
const order = record<Order>({
  merchant_name: text,
  external_order_number: text,
  payment_details: listOf(payment),
  refund_details: list,
  rescheduling_status: listOf(
    record<Order['rescheduling_status'][number]>({ possible_reschedule_dates: list }),
  ),
});

/**
 * Sent as query parameters just as it is, so its keys must keep the names used in the request.
 */
export type OrdersQuery = { page: number; per_page: number; status: OrdersFilter };

export const getuserOrders = (params: OrdersQuery) =>
  answerOf(get('/v2/users/me/orders', { params }), inField('orders', listOf(order)));

export const getNextPayments = (count: number) =>
  answerOf(get(`/v2/users/me/next-payments/${count}`), listOf(payment));

export const getOrderDetails = (orderUuid: string) =>
  answerOf(get(`/v2/users/me/orders/${encode(orderUuid)}`), order);

export const getPaymentRescheduleStatus = (paymentUuid: string) =>
  answerOf(get(`/v2/users/me/payments/${encode(paymentUuid)}/reschedule-status`, ok), rescheduleStatus);

export async function reschedulePayment(
  body: { new_due_date: string; reschedule_other_payments: boolean },
  paymentUuid: string,
): Promise<void> {
  await put(`/v2/users/me/payments/${encode(paymentUuid)}/reschedule`, body, ok);
}

export async function payInstallmentEarly(paymentUuid: string, payment_method_token: string): Promise<void> {
  await post(`/v2/users/me/payments/${encode(paymentUuid)}/pay-now`, { payment_method_token });
}

/**
 * Unlike its neighbours this path carries the user's id in place of "me", and the order's id
 * stands after "loans".
 */
export async function makeBundledPayment(
  orderUuid: string,
  userId: string,
  installment_uuids: string[],
  payment_method_token: string,
): Promise<void> {
  const path = `/v2/users/${encode(userId)}/loans/${encode(orderUuid)}/payment`;
  await post(path, { installment_uuids, payment_method_token }, ok);
}

/**
 * A status other than 200 that still resolves gives an empty list, while a rejected request
 * rejects here too.
 */
async function getDayRange(from: number, to: number): Promise<PaymentDetail[]> {
  const { status, data } = await get(`/v2/users/me/next-payments-by-day-range/${from}/${to}/0`);
  return status === http.StatusOK ? listOf(payment)(data) : [];
}

/**
 * The four ranges are asked for at once, and one rejection rejects the whole result. Neighbours
 * share a number: 8 ends the first range and starts the second. The last one passes 0 as its end
 * and fills futurePayment.
 */
export async function getNextPaymentsByDayRange(): Promise<NextPaymentsByDayRange> {
  const [nextSeven, nextFourteen, nextThirty, futurePayment] = await Promise.all([
    getDayRange(0, 8),
    getDayRange(8, 15),
    getDayRange(15, 31),
    getDayRange(31, 0),
  ]);
  return { nextSeven, nextFourteen, nextThirty, futurePayment };
}

/** Nothing is answered where none is missed. */
export const getMissedPayments = (offset: number, limit: number) =>
  answerOf(
    get(`/v2/users/me/missed-payments?offset=${offset}&limit=${limit}`),
    optional(record<MissedPayments>({ payment_details: listOf(payment) })),
  );

/**
 * The answer holds the full card number and its security code, so it must stay out of logs and
 * reports.
 */
export const getVirtualCardDetails = (programToken: string, cardToken: string) =>
  answerOf(
    get(`/v3/card/user/programs/${encode(programToken)}/token/${encode(cardToken)}`),
    record<VirtualCardDetails>({
      pan: text,
      expiration_date: text,
      cvv_number: text,
      firstname: text,
      lastname: text,
    }),
  );

export async function changeOrderPaymentMethod(
  orderUuid: string,
  body: { vault_account_token: string },
): Promise<void> {
  await post(`/v2/users/me/orders/${encode(orderUuid)}/request-new-payment-method`, body, ok);
}

export const getOrderTotals = () => answerOf(get('/v2/users/me/order-totals'), record<OrderTotals>());

/**
 * Both numbers come as strings and go into the query unencoded, so callers must pass plain digits.
 */
export const getUpcomingPayments = (perPage: string, page: string) =>
  answerOf(
    get(`/v1/shopper/upcoming-payments?per_page=${perPage}&page=${page}`),
    inField('upcoming_payments', listOf(payment)),
  );

export const getOrderCountWithServiceFee = () =>
  answerOf(get('/v2/shopper/orders/summary'), record<OrderSummary>());

export type SplitOrder = { order_uuid: string; source: 'app' };

export const payLaterCreate = (split: SplitOrder) =>
  answerOf(post('/v3/api/checkout/split-order', split, ok), record<SplitOrderCheckoutResponse>());
