/*
 * Maps each order and payment call to its HTTP request and hands back the body without its
 * envelope. Most reads go through `read`, and calls that change something use `post` or `put`
 * directly. Nothing is caught here, so a failed request rejects for the caller to handle. Calls
 * given `onlyOK` also reject on other success codes, such as 204.
 */
import type { AxiosRequestConfig } from 'axios';
import { get, post, put } from '@/core/http/client';
import { http } from '@/core/http/status';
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

/** For calls whose success has this one status. */
const onlyOK: AxiosRequestConfig = { validateStatus: (status) => status === http.StatusOK };

/**
 * Keeps an id within its own path segment or query value: "a/b" becomes "a%2Fb".
 */
const seg = encodeURIComponent;

/**
 * Drops the status and headers. A call that has to look at the status uses `get` itself, as
 * `getDayRange` does.
 */
async function read<T>(path: string, config?: AxiosRequestConfig): Promise<T> {
  return (await get<T>(path, config)).data;
}

export type OrdersQuery = { page: number; per_page: number; status: OrdersFilter };

export const getuserOrders = async (params: OrdersQuery): Promise<Order[]> =>
  (await read<{ orders: Order[] }>('/v2/users/me/orders', { params })).orders;

export const getNextPayments = (count: number): Promise<PaymentDetail[]> =>
  read(`/v2/users/me/next-payments/${count}`);

/** With a payment method or chosen instalments the order comes priced for them. */
export function getOrderDetails(
  orderUuid: string,
  bundledPaymentMethod?: string,
  bundledPayments: string[] = [],
): Promise<Order> {
  // Parts that don't apply become false, undefined or an empty string and are filtered out. The
  // ids "a" and "b" alone give `?bundled_payments=a,b`: each is encoded before joining, so the
  // commas remain separators. With no parts the question mark goes too.
  const query = [
    bundledPaymentMethod && `bundled_payment_method=${seg(bundledPaymentMethod)}`,
    bundledPayments.length > 0 && `bundled_payments=${bundledPayments.map(seg).join(',')}`,
  ].filter(Boolean);
  return read(`/v2/users/me/orders/${seg(orderUuid)}${query.length ? `?${query.join('&')}` : ''}`);
}

export const getPaymentRescheduleStatus = (paymentUuid: string): Promise<RescheduleStatus> =>
  read(`/v2/users/me/payments/${seg(paymentUuid)}/reschedule-status`, onlyOK);

export async function reschedulePayment(
  body: { new_due_date: string; reschedule_other_payments: boolean },
  paymentUuid: string,
): Promise<void> {
  await put(`/v2/users/me/payments/${seg(paymentUuid)}/reschedule`, body, onlyOK);
}

export async function payInstallmentEarly(paymentUuid: string, payment_method_token: string): Promise<void> {
  await post(`/v2/users/me/payments/${seg(paymentUuid)}/pay-now`, { payment_method_token });
}

export async function makeBundledPayment(
  orderUuid: string,
  userId: string,
  installment_uuids: string[],
  payment_method_token: string,
): Promise<void> {
  // The path names the user first and the order second, the reverse of the arguments. Both are
  // strings, so the compiler won't notice a swap.
  const path = `/v2/users/${seg(userId)}/loans/${seg(orderUuid)}/payment`;
  await post(path, { installment_uuids, payment_method_token }, onlyOK);
}

/**
 * An accepted status other than 200 counts as no payments, so its body is never taken for a list.
 * A rejected request still rejects.
 */
async function getDayRange(from: number, to: number): Promise<PaymentDetail[]> {
  const path = `/v2/users/me/next-payments-by-day-range/${from}/${to}/0`;
  const { status, data } = await get<PaymentDetail[]>(path);
  return status === http.StatusOK ? data : [];
}

export async function getNextPaymentsByDayRange(): Promise<NextPaymentsByDayRange> {
  // The ranges are fetched in parallel, and each starts at the number where the one before it
  // ended. If one request fails, the whole result fails. The names must stay in the order of the
  // calls, as the results are matched by position.
  const [nextSeven, nextFourteen, nextThirty, futurePayment] = await Promise.all([
    getDayRange(0, 8),
    getDayRange(8, 15),
    getDayRange(15, 31),
    getDayRange(31, 0),
  ]);
  return { nextSeven, nextFourteen, nextThirty, futurePayment };
}

/**
 * The type admits undefined, so callers have to allow for a missing body.
 */
export const getMissedPayments = (offset: number, limit: number): Promise<MissedPayments | undefined> =>
  read(`/v2/users/me/missed-payments?offset=${offset}&limit=${limit}`);

export const getVirtualCardDetails = (programToken: string, cardToken: string): Promise<VirtualCardDetails> =>
  read(`/v3/card/user/programs/${seg(programToken)}/token/${seg(cardToken)}`);

export async function changeOrderPaymentMethod(
  orderUuid: string,
  body: { vault_account_token: string },
): Promise<void> {
  await post(`/v2/users/me/orders/${seg(orderUuid)}/request-new-payment-method`, body, onlyOK);
}

export const getOrderTotals = (): Promise<OrderTotals> => read('/v2/users/me/order-totals');

export const getUpcomingPayments = async (perPage: string, page: string): Promise<PaymentDetail[]> =>
  (
    await read<{ upcoming_payments: PaymentDetail[] }>(
      `/v1/shopper/upcoming-payments?per_page=${perPage}&page=${page}`,
    )
  ).upcoming_payments;

export const getOrderCountWithServiceFee = (): Promise<OrderSummary> => read('/v2/shopper/orders/summary');

export type SplitOrder = { order_uuid: string; source: 'app' };

export async function payLaterCreate(order: SplitOrder): Promise<SplitOrderCheckoutResponse> {
  return (await post<SplitOrderCheckoutResponse>('/v3/api/checkout/split-order', order, onlyOK)).data;
}
