/*
 * Drives the server through signed-in test devices and checks that money adds up before and after
 * it moves. A typical test finds an order and a payment method, opens a pay-now intent, charges
 * it, then reads the order, the balance or the totals again. Answers already fetched are
 * snapshots, so the tests keep the old one as the baseline and fetch a new one to compare. Several
 * amounts and account digits are literals from the demo data and have to change along with it.
 */
import type { Order, PaymentDetail } from '@/features/paying/orders/model/types';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import { phones } from './data/phones';
import { worthOf } from './orderBook';
import { serverForTests, type TestDevice } from './testClient';

const { signIn } = serverForTests();

const sum = (amounts: number[]) => amounts.reduce((total, amount) => total + amount, 0);
const isPaid = (payment: PaymentDetail) => payment.payment_status_code < 100;

/**
 * Asks for page after page until one comes back empty, so the end of the loop depends on the
 * server answering an empty list past the last page. Twenty-four orders take four calls: 10, 10, 4
 * and none.
 */
async function allOrders(shopper: TestDevice): Promise<Order[]> {
  const orders: Order[] = [];
  for (let page = 1; ; page += 1) {
    const { data } = await shopper.get(`/v2/users/me/orders?page=${page}&per_page=10&status=all`);
    if (data.orders.length === 0) return orders;
    orders.push(...data.orders);
  }
}

/**
 * Digits are compared as text, which keeps the leading zeros of '0002'. The throw stops a test
 * here, with the digits named, instead of later at a missing token.
 */
async function accountEnding(shopper: TestDevice, digits: string): Promise<PaymentMethodAccount> {
  const { data } = await shopper.get('/v3/users/payment-methods?dashboard_settings=true');
  const all: PaymentMethodAccount[] = [...data.cards, ...data.bank_accounts, ...data.prepaid_cards];
  const found = all.find((one) => one.account_short_id === digits);
  if (!found) throw new Error(`no payment method ends in ${digits}`);
  return found;
}

/** The order with three payments open. */
const openOrder = async (shopper: TestDevice) => {
  // The total is the key by which the order is found, so no other order of this shopper may come
  // earlier in the list with 18460 cents.
  const order = (await allOrders(shopper)).find((one) => one.total_amount_in_cents === 18460);
  if (!order) throw new Error('the open order is missing');
  return order;
};
/**
 * Needs nothing but the order_uuid, so a balance movement that carries one can be passed as well.
 */
const orderNow = async (shopper: TestDevice, { order_uuid }: Order): Promise<Order> =>
  (await shopper.get(`/v2/users/me/orders/${order_uuid}`)).data;

test.each([phones.ava, phones.ben, phones.chloe, phones.eve])(
  'the figures of each order of %s add up',
  async (phone) => {
    const shopper = await signIn(phone);
    const orders = await allOrders(shopper);
    // Without this, a shopper with no orders would pass, since the loop below would check nothing.
    expect(orders.length).toBeGreaterThan(0);
    for (const order of orders.filter((one) => !one.long_term_lending_details)) {
      const { payment_details: payments } = order;
      // The raw payment amount wouldn't do here: it falls to 0 once the balance has paid an
      // instalment, as a later test shows, while the order's total stays.
      expect(sum(payments.map(worthOf))).toBe(order.total_amount_in_cents);
      expect(sum(payments.filter(isPaid).map(worthOf))).toBe(order.paid_amount_in_cents);
      // Orders with status 300 are exempt: for them, paid and unpaid need not make up the total.
      if (order.current_order_status_code !== 300)
        expect(order.paid_amount_in_cents + order.unpaid_amount_in_cents).toBe(order.total_amount_in_cents);
      for (const payment of payments) {
        // A waived fee stays in the list but must not count towards the payment's fee amount.
        const charged = payment.fees.filter((fee) => !fee.is_waived_for_shopper_tier);
        expect(sum(charged.map((fee) => fee.amount_in_cents))).toBe(payment.fee_amount_in_cents);
      }
    }
    const totals = (await shopper.get('/v2/users/me/order-totals')).data;
    const { weeks_0_to_2_in_cents, weeks_2_to_4_in_cents, weeks_4_to_6_plus_in_cents } = totals;
    expect(weeks_0_to_2_in_cents + weeks_2_to_4_in_cents + weeks_4_to_6_plus_in_cents).toBe(
      totals.total_in_cents,
    );
  },
);

test('a paid instalment is paid everywhere, and can’t be paid again', async () => {
  const shopper = await signIn(phones.ava);
  const order = await openOrder(shopper);
  // The first of the four payments is already paid, so index 1 is the earliest open one.
  const next = order.payment_details[1];
  const bank = await accountEnding(shopper, '6789');
  const before = (await shopper.get('/v2/users/me/order-totals')).data.total_in_cents;

  const intent = await shopper.post('/v1/pay-now/', { installment_uuids: [next.payment_uuid] });
  expect(intent.data.summary.amount_in_cents).toBe(next.payment_amount_in_cents);
  const charge = (uuid: string, cents: number) =>
    shopper.post(`/v1/pay-now/${uuid}/charge`, {
      payment_methods: [{ payment_method_token: bank.token, amount_in_cents: cents }],
    });
  // One cent too few is refused, and the refusal must leave the intent usable, because the next
  // charges go to the same one.
  expect((await charge(intent.data.uuid, next.payment_amount_in_cents - 1)).status).toBe(400);
  // Both charges are under way together and either may win, so the statuses are sorted before they
  // are compared. Two times 200 would mean that the instalment was paid twice.
  const answers = await Promise.all([1, 2].map(() => charge(intent.data.uuid, next.payment_amount_in_cents)));
  expect(answers.map(({ status }) => status).sort()).toEqual([200, 409]);

  const paid = await orderNow(shopper, order);
  expect(isPaid(paid.payment_details[1])).toBe(true);
  expect(paid.paid_amount_in_cents).toBe(order.paid_amount_in_cents + next.payment_amount_in_cents);
  // The large page size keeps the list on one page; otherwise the payment could be missing merely
  // because it sits on the next one.
  const upcoming = (await shopper.get('/v1/shopper/upcoming-payments?per_page=100&page=1')).data
    .upcoming_payments;
  expect(upcoming.map((one: PaymentDetail) => one.payment_uuid)).not.toContain(next.payment_uuid);
  expect((await shopper.get('/v2/users/me/order-totals')).data.total_in_cents).toBe(
    before - next.payment_amount_in_cents,
  );

  // A paid instalment is refused both when a new intent is opened and on the direct route that
  // needs no intent.
  expect((await shopper.post('/v1/pay-now/', { installment_uuids: [next.payment_uuid] })).status).toBe(409);
  const body = { payment_method_token: bank.token };
  expect((await shopper.post(`/v2/users/me/payments/${next.payment_uuid}/pay-now`, body)).status).toBe(409);
});

test('a card pays its fee, and the balance only what it holds', async () => {
  const shopper = await signIn(phones.ava);
  const order = await openOrder(shopper);
  const card = await accountEnding(shopper, '4417');
  const balance = (await shopper.get('/vorpla-balance/account')).data;
  const cents = sum(order.payment_details.slice(1).map((one) => one.payment_amount_in_cents));
  const intent = await shopper.post('/v1/pay-now/', {
    installment_uuids: order.payment_details.slice(1).map((one) => one.payment_uuid),
  });
  // The two parts add up to the same sum however much the balance gives, so a refusal can only
  // come from the balance's share and not from a wrong total.
  const charge = (fromBalance: number) =>
    shopper.post(`/v1/pay-now/${intent.data.uuid}/charge`, {
      payment_methods: [
        { payment_method_token: card.token, amount_in_cents: cents - fromBalance },
        { payment_method_token: balance.token, amount_in_cents: fromBalance },
      ],
    });
  // One cent more than the balance holds is refused as a whole, and the intent can still be
  // charged afterwards.
  expect((await charge(balance.available_balance_in_cents + 1)).status).toBe(400);
  expect((await charge(2000)).data).toEqual({ payment_status: 'success' });

  const after = (await shopper.get('/vorpla-balance/account?include_updates=true&page=0&page_size=10')).data;
  expect(after.available_balance_in_cents).toBe(balance.available_balance_in_cents - 2000);
  // Spending appears as a negative amount, and the newest movement comes first. This list counts
  // its pages from 0, while the orders count from 1.
  expect(after.updates[0]).toMatchObject({ display_amount_in_cents: -2000, order_uuid: order.order_uuid });
  const paid = await orderNow(shopper, order);
  expect(paid).toMatchObject({ is_paid: true, unpaid_amount_in_cents: 0 });
  // The card's fee of 150 cents comes on top of the charged amounts, which cover the instalments
  // alone. Exact equality also rules out a second fee on this payment.
  expect(paid.payment_details[1].fees).toEqual([
    expect.objectContaining({ code: 102, amount_in_cents: 150 }),
  ]);
});

test('an order knows what the balance has paid of it', async () => {
  const shopper = await signIn(phones.ava);
  const { updates } = (await shopper.get('/vorpla-balance/account?include_updates=true&page=0&page_size=10'))
    .data;
  const spent = updates.filter((one: { order_uuid?: string }) => one.order_uuid);
  expect(spent.length).toBeGreaterThan(0);
  for (const movement of spent) {
    const { payment_details } = await orderNow(shopper, movement);
    const parts = payment_details.flatMap((payment) => payment.vorpla_balance ?? []);
    // The same payment is seen from two sides: a movement of -2000 has to appear in the order as a
    // part of 2000, with the movement's post date.
    expect(parts).toContainEqual({
      amount_in_cents: -movement.display_amount_in_cents,
      date_created: movement.post_date,
    });
  }
});

test('a balance that pays a fee, too, leaves nothing to an account', async () => {
  const shopper = await signIn(phones.ava);
  const order = (await allOrders(shopper)).find((one) => one.is_delinquent)!;
  const { token } = (await shopper.get('/vorpla-balance/account')).data;
  const installment_uuids = [order.payment_details[2].payment_uuid];
  const intent = await shopper.post('/v1/pay-now/', { installment_uuids });
  // The 4300 cents cover the instalment together with the fee it already carries, so both amounts
  // must be down to nothing afterwards.
  await shopper.post(`/v1/pay-now/${intent.data.uuid}/charge`, {
    payment_methods: [{ payment_method_token: token, amount_in_cents: 4300 }],
  });
  const paid = (await orderNow(shopper, order)).payment_details[2];
  expect(paid.vorpla_balance).toMatchObject([{ amount_in_cents: 4300 }]);
  expect(paid.payment_amount_in_cents + paid.fee_amount_in_cents).toBe(0);
});

test('a refused card pays nothing, on either road', async () => {
  const shopper = await signIn(phones.ava);
  const order = await openOrder(shopper);
  const [, next] = order.payment_details;
  const { token } = await accountEnding(shopper, '0002');
  const intent = await shopper.post('/v1/pay-now/', { installment_uuids: [next.payment_uuid] });
  const charged = await shopper.post(`/v1/pay-now/${intent.data.uuid}/charge`, {
    payment_methods: [{ payment_method_token: token, amount_in_cents: next.payment_amount_in_cents }],
  });
  // A refusal by the card is no failed call on this route: the status is 200 and only the body
  // tells. The bundled route below answers 400 for the same card.
  expect([charged.status, charged.data]).toEqual([200, { payment_status: 'failed' }]);
  const { id } = (await shopper.get('/v2/shopper/profile')).data;
  const bundled = await shopper.post(`/v2/users/${id}/loans/${order.order_uuid}/payment`, {
    installment_uuids: [next.payment_uuid],
    payment_method_token: token,
  });
  expect([bundled.status, bundled.data]).toEqual([400, { detail: expect.any(String) }]);
  expect((await orderNow(shopper, order)).paid_amount_in_cents).toBe(order.paid_amount_in_cents);
});

test('nobody reads, pays or moves what belongs to another shopper', async () => {
  const ava = await signIn(phones.ava);
  const order = await openOrder(ava);
  const [, next] = order.payment_details;
  // The owner opens a real intent first, so the 404 for the other shopper can't come from an
  // intent that doesn't exist.
  const intent = await ava.post('/v1/pay-now/', { installment_uuids: [next.payment_uuid] });
  const bank = await accountEnding(ava, '6789');
  const { id } = (await ava.get('/v2/shopper/profile')).data;

  const ben = await signIn(phones.ben);
  const payment = { installment_uuids: [next.payment_uuid], payment_method_token: bank.token };
  const tries = [
    ben.get(`/v2/users/me/orders/${order.order_uuid}`),
    ben.post('/v1/pay-now/', payment),
    ben.post(`/v1/pay-now/${intent.data.uuid}/charge`, { payment_methods: [] }),
    ben.post(`/v2/users/me/payments/${next.payment_uuid}/pay-now`, payment),
    ben.get(`/v2/users/me/payments/${next.payment_uuid}/reschedule-status`),
    ben.put(`/v1/customer/customer-dashboard/accounts/${bank.token}`, { deleted: true }),
    ben.post('/v1/cash-pay/', payment),
  ];
  // The expected list is built from the calls themselves, so a further call joins the check
  // without another edit.
  expect((await Promise.all(tries)).map(({ status }) => status)).toEqual(tries.map(() => 404));
  // Here the path itself names the other user, which is answered with 403 instead of 404.
  expect((await ben.post(`/v2/users/${id}/loans/${order.order_uuid}/payment`, payment)).status).toBe(403);
});

test('the first later day is free, the second costs $5, and then there is none', async () => {
  const shopper = await signIn(phones.ava);
  const order = await openOrder(shopper);
  // Moves one payment to the last date the server offers and reports the outcome. The order from
  // before the moves serves as the baseline, and the fee depends on the moves already made, so the
  // calls below must stay in sequence.
  const move = async (index: number) => {
    const path = `/v2/users/me/payments/${order.payment_details[index].payment_uuid}`;
    const { data: status } = await shopper.get(`${path}/reschedule-status`);
    const last = status.possible_reschedule_dates.at(-1);
    // The route takes a plain day, while offered dates are full times: '2026-01-14T18:00:00Z' is
    // sent as '2026-01-14'. The payment must then carry the full time again.
    const answer = await shopper.put(`${path}/reschedule`, {
      new_due_date: last.slice(0, 10),
      reschedule_other_payments: false,
    });
    expect(answer.status).toBe(200);
    const moved = (await orderNow(shopper, order)).payment_details[index];
    return {
      wasLater: last > order.payment_details[index].due_date,
      due: moved.due_date === last,
      fee: moved.fee_amount_in_cents,
    };
  };
  expect(await move(1)).toEqual({ wasLater: true, due: true, fee: 0 });
  expect(await move(2)).toEqual({ wasLater: true, due: true, fee: 500 });
  // With the later days used up, the last date on offer is no later than the present one; choosing
  // it is accepted and costs nothing.
  expect(await move(3)).toEqual({ wasLater: false, due: true, fee: 0 });
  const path = `/v2/users/me/payments/${order.payment_details[1].payment_uuid}/reschedule`;
  expect(
    (await shopper.put(path, { new_due_date: '2199-01-01', reschedule_other_payments: false })).status,
  ).toBe(400);
});

test('an order paid at once is split in four through the web checkout, once', async () => {
  const shopper = await signIn(phones.ava);
  const order = (await allOrders(shopper)).find((one) => one.refinance_eligibility?.is_eligible);
  const created = await shopper.post('/v3/api/checkout/split-order', {
    order_uuid: order?.order_uuid,
    source: 'app',
  });
  // The checkout address is absolute, so only its path and query go through the test device.
  const url = new URL(created.data.checkout_url);
  expect((await shopper.get(url.pathname + url.search)).data).toContain('id="pay"');
  const pay = `/pages/checkout/${url.searchParams.get('checkout')}/pay`;
  const other = await signIn(phones.ben);
  // The stranger tries before the owner pays, while the checkout is still open, so the refusal is
  // about whose it is.
  expect((await other.post(pay)).status).toBe(404);
  expect((await shopper.post(pay)).data).toEqual({ messages: ['checkout_purchase_complete'] });
  expect((await shopper.post(pay)).status).toBe(409);
  const { payment_details: payments, total_amount_in_cents } = await orderNow(shopper, order as Order);
  expect(payments).toHaveLength(4);
  // Splitting must not lose or add a cent, even where the total can't be divided by four.
  expect(sum(payments.map((one) => one.payment_amount_in_cents))).toBe(total_amount_in_cents);
});

test('money goes onto the balance once', async () => {
  const shopper = await signIn(phones.ava);
  const card = await accountEnding(shopper, '4417');
  const { data: intent } = await shopper.post('/vorpla-balance/load/start', { amount_in_cents: 2500 });
  const body = {
    balance_load_intent_uuid: intent.uuid,
    payment_method_token: card.token,
    fee_amount_in_cents: 0,
  };
  const answers = await Promise.all([1, 2].map(() => shopper.post('/vorpla-balance/load/confirm', body)));
  expect(answers.map(({ status }) => status).sort()).toEqual([200, 409]);
  // The balance starts at 4820, so one load makes 7320; a load counted twice would make 9820.
  expect((await shopper.get('/vorpla-balance/account')).data.available_balance_in_cents).toBe(4820 + 2500);
});

test('the balance pays in Canada, too', async () => {
  const shopper = await signIn(phones.chloe);
  const payments = (await allOrders(shopper)).flatMap((order) => order.payment_details);
  // Open instalments of all orders go into one intent, so it may span several orders.
  const installment_uuids = payments.filter((one) => !isPaid(one)).map((one) => one.payment_uuid);
  const { data } = await shopper.post('/v1/pay-now/', { installment_uuids });
  expect(data.available_payment_methods).toContain('vorpla_balance');
});
