/*
 * Answers questions about a shopper's orders and the payments still owed on them, moves a due
 * date, shows an order's one-time card and starts a split-order checkout. Handlers begin with
 * member(c) and search only that shopper's orders, so another shopper's order is simply not found.
 * Lists of payments start from owedPayments, which is then filtered or cut into pages.
 */
import { Hono } from 'hono';

import { ONE_TIME_CARD_NUMBER } from '../data/cards';
import {
  member,
  notFound,
  numberInQuery,
  readBody,
  Refusal,
  send,
  originOf,
  textOf,
  type ServerEnv,
} from '../http';
import { newUuid } from '../ids';
import {
  FeeCode,
  isMissed,
  movePayment,
  OrderStatus,
  owedPayments,
  refreshOrder,
  rescheduleStatus,
  sum,
  withFees,
} from '../orderBook';
import type { Order } from '@/features/paying/orders/model/types';
import type { Shopper } from '../state';
import { dayText, daysUntil } from '../time';
import { findPayments } from '../wallet';

export const orderRoutes = new Hono<ServerEnv>();

function findOrder(shopper: Shopper, uuid: string): Order {
  const order = shopper.orders.find((one) => one.order_uuid === uuid);
  if (!order) throw notFound('order');
  return order;
}

/**
 * Both conditions are needed: an order whose status is still open but which is paid no longer
 * counts as active.
 */
const isActive = (order: Order) => order.current_order_status_code === OrderStatus.open && !order.is_paid;

orderRoutes.get('/v2/users/me/orders', (c) => {
  const { orders } = member(c);
  const status = c.req.query('status') ?? 'all';
  if (!['all', 'active', 'upcoming-payments'].includes(status))
    throw new Refusal(400, { status: ['unknown'] });
  // Orders go through refreshOrder before the filter, so isActive judges their refreshed state.
  // 'active' and 'upcoming-payments' select the same orders.
  const wanted = orders.map(refreshOrder).filter((order) => status === 'all' || isActive(order));
  const page = numberInQuery(c, 'page', 1);
  const size = numberInQuery(c, 'per_page', 10);
  // Pages count from 1: page 2 with 10 per page takes indexes 10 to 19, and a page past the end is
  // an empty list.
  return send(c, { orders: wanted.slice((page - 1) * size, page * size) });
});

orderRoutes.get('/v2/users/me/order-totals', (c) => {
  const owed = owedPayments(member(c).orders).map((payment) => ({
    days: daysUntil(payment.due_date),
    cents: withFees(payment),
  }));
  // A purchase's second payment is due in two weeks to the day.
  const within = (after: number, until: number) =>
    sum(owed.filter(({ days }) => days > after && days <= until).map(({ cents }) => cents));
  // Each range leaves out its lower bound and includes its upper one, so a payment due in 14 days
  // falls in the first and one due in 15 in the second. Overdue payments also land in the first,
  // and the three ranges add up to the total.
  return send(c, {
    total_in_cents: within(-Infinity, Infinity),
    weeks_0_to_2_in_cents: within(-Infinity, 14),
    weeks_2_to_4_in_cents: within(14, 28),
    weeks_4_to_6_plus_in_cents: within(28, Infinity),
  });
});

orderRoutes.get('/v2/users/me/orders/:uuid', (c) => {
  return send(c, refreshOrder(findOrder(member(c), c.req.param('uuid'))));
});

orderRoutes.get('/v1/shopper/upcoming-payments', (c) => {
  const page = numberInQuery(c, 'page', 1);
  const size = numberInQuery(c, 'per_page', 9);
  return send(c, { upcoming_payments: owedPayments(member(c).orders).slice((page - 1) * size, page * size) });
});

orderRoutes.get('/v2/users/me/next-payments/:count{[0-9]+}', (c) =>
  send(c, owedPayments(member(c).orders).slice(0, Number(c.req.param('count')))),
);

orderRoutes.get('/v2/users/me/next-payments-by-day-range/:from{[0-9]+}/:to{[0-9]+}/0', (c) => {
  const from = Number(c.req.param('from'));
  // An upper bound of 0 means no bound, because 0 is falsy and becomes Infinity. Otherwise the
  // bound is left out: from 0 to 7 covers days 0 to 6.
  const to = Number(c.req.param('to')) || Infinity;
  const inRange = owedPayments(member(c).orders).filter(({ due_date }) => {
    const days = daysUntil(due_date);
    return days >= from && days < to;
  });
  return send(c, inRange);
});

orderRoutes.get('/v2/users/me/missed-payments', (c) => {
  const missed = owedPayments(member(c).orders).filter(isMissed);
  const offset = numberInQuery(c, 'offset', 0, 0);
  const limit = numberInQuery(c, 'limit', 0, 0);
  // total_record counts the missed payments before the cut, so a limit of 0 gives an empty list
  // but still the full number.
  return send(c, { payment_details: missed.slice(offset, offset + limit), total_record: missed.length });
});

orderRoutes.get('/v2/users/me/payments/:uuid/reschedule-status', (c) => {
  const [{ order, payment }] = findPayments(member(c), [c.req.param('uuid')]);
  return send(c, rescheduleStatus(order, payment));
});

orderRoutes.put('/v2/users/me/payments/:uuid/reschedule', async (c) => {
  const shopper = member(c);
  const { new_due_date, reschedule_other_payments } = await readBody(c);
  const [{ order, payment }] = findPayments(shopper, [c.req.param('uuid')]);
  // The calendar sends a day, the form the whole time that was offered.
  const wanted = textOf(new_due_date).slice(0, 10);
  // Matching by day finds the offered date, and that entry, not the client's text, is what
  // movePayment receives. A day that was not offered is refused before anything changes.
  const offered = rescheduleStatus(order, payment).possible_reschedule_dates.find(
    (date) => dayText(new Date(date)) === wanted,
  );
  if (!offered) throw new Refusal(400, { new_due_date: ['not_offered'] });
  movePayment(order, payment, offered, reschedule_other_payments === true);
  return c.body(null, 200);
});

orderRoutes.get('/v2/shopper/orders/summary', (c) => {
  // An order counts once, however many of its payments carry a service fee.
  const charged = member(c).orders.filter((order) =>
    order.payment_details.some((payment) => payment.fees.some((fee) => fee.code === FeeCode.service)),
  );
  return send(c, { orders_with_service_fee_count: charged.length });
});

orderRoutes.get('/v3/card/user/programs/:program/token/:token', (c) => {
  const shopper = member(c);
  const order = shopper.orders.find((one) =>
    one.one_time_virtual_card_tokens?.includes(c.req.param('token')),
  );
  if (!order) throw notFound('card');
  // A paid order still answers here, but with is_alive false.
  return send(c, {
    is_user_blacklisted: false,
    pan: ONE_TIME_CARD_NUMBER,
    expiration_date: '09/29',
    cvv_number: '123',
    firstname: shopper.firstName,
    lastname: shopper.lastName,
    is_alive: isActive(order),
  });
});

orderRoutes.post('/v3/api/checkout/split-order', async (c) => {
  const shopper = member(c);
  const order = findOrder(shopper, textOf((await readBody(c)).order_uuid));
  // An order without refinance_eligibility is treated as not eligible, and the client gets a
  // normal answer with a reason instead of a Refusal.
  if (!order.refinance_eligibility?.is_eligible)
    return send(c, { checkout_url: '', is_eligible: false, ineligible_reason: 'order_not_eligible' });
  const uuid = newUuid();
  const { webCheckouts } = c.get('state');
  // The checkout is stored under the uuid that the address below carries. Its amount is the unpaid
  // sum at this moment and does not follow later payments on the order.
  webCheckouts.set(uuid, {
    uuid,
    shopperId: shopper.id,
    kind: 'split-order',
    orderUuid: order.order_uuid,
    amountInCents: order.unpaid_amount_in_cents,
    currency: order.currency_code,
    done: false,
  });
  return send(c, {
    checkout_url: `${originOf(c)}/pages/checkout/split-order?checkout=${uuid}`,
    is_eligible: true,
    ineligible_reason: '',
  });
});
