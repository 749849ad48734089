/*
 * Plays shoppers who buy at a store's pages with their virtual cards, and checks what the purchase
 * does to orders, cards, approved amounts and the balance. `approve` takes an amount through
 * checkout, `cardsOf` fetches the card that comes of it, `buy` spends it at the store, and
 * `allOrders` or `newestOrder` shows the result. The expected cents rest on the shoppers' starting
 * balance and credits and on the store's own prices, so a change to either shows up here.
 */
import type { Order } from '@/features/paying/orders/model/types';
import { phones } from './data/phones';
import { stores } from './data/stores';
import { worthOf } from './orderBook';
import { serverForTests, type TestDevice } from './testClient';

const { signIn } = serverForTests();

type CardData = { pan: string; expiration_date: string; cvv: string };

/** Buys one thing at a store. Answers where that leads the shopper. */
async function buy(
  shopper: TestDevice,
  { pan, expiration_date, cvv }: CardData,
  code = '',
  item = 'own-3',
  purchase = '',
) {
  // The item ids and prices that the tests count on are this store's: `own-3` costs 6800 cents and
  // `own-4` 12400, plus 595 for delivery.
  const store = '/pages/stores/greenbriar-vitamins';
  // The cart lives in a cookie, so the one set here has to go along with the order. Its attributes
  // after the first semicolon are cut off, and the promo code is added as a cookie of its own,
  // without a visit to the page that takes codes.
  const cart = await shopper.get(`${store}/cart?add=${item}`);
  const Cookie = [...(cart.headers['set-cookie'] ?? []), `shop_code=${code}`]
    .map((line) => line.split(';')[0])
    .join('; ');
  // Its form has lists for the month and the year.
  const form = new URLSearchParams({
    email: 'ben@example.com',
    'last-name': 'Cole',
    'card-number': pan.replace(/(....)/g, '$1 '),
    'card-expiry': expiration_date.replace(/^../, '$&/'),
    'card-month': expiration_date.slice(0, 2),
    'card-year': `20${expiration_date.slice(2)}`,
    'card-cvc': cvv,
  });
  // The same value goes in under the bare name and four prefixed ones, so that one body fits forms
  // that name their fields differently. The entries are copied first because the loop adds to the
  // form that it reads.
  for (const [name, value] of [...form])
    for (const prefix of ['checkout_', 'billing-', 'order-', 'f-']) form.set(prefix + name, value);
  const headers = { 'Content-Type': 'application/x-www-form-urlencoded', Cookie };
  const answer = await shopper.call('POST', `${store}/orders${purchase}`, form.toString(), headers);
  // The outcome is read from the redirect, with the store's path taken off: `/done?order=…` for a
  // purchase, `/checkout?refused=…` for a refusal.
  return String(answer.headers.location).replace(store, '');
}

const cardsOf = async (shopper: TestDevice) =>
  (await shopper.get('/v2/virtualcard/cards?cardType=single_use&fetchCardHolderData=true')).data.data;

test('a store charges a single-use card once, and the purchase becomes an order', async () => {
  const ben = await signIn(phones.ben);
  const card: CardData = (await cardsOf(ben))[0].virtual_card.card_holder_data;
  // Each change spoils one detail and leaves the other two right, so number, security code and
  // expiry date are each shown to count.
  const wrong = [{ pan: '4000001234560000' }, { cvv: '999' }, { expiration_date: '0199' }];
  for (const change of wrong)
    expect(await buy(ben, { ...card, ...change })).toBe('/checkout?refused=wrongCard');

  expect(await buy(ben, card, 'GREEN5')).toMatch(/^\/done\?order=V-\d+$/);
  const { data } = await ben.get('/v2/users/me/orders?page=1&per_page=10&status=all');
  const order: Order = data.orders[0];
  expect(order.merchant_name).toBe('Greenbriar Vitamins');
  // $68.00 and the delivery, less the code's $5.
  expect(order.total_amount_in_cents).toBe(6895);
  // 6895 cents don't divide by four: three payments of 1724 make 5172, and the last takes the
  // remaining 1723.
  expect(order.payment_details.map((payment) => payment.payment_amount_in_cents)).toEqual([
    1724, 1724, 1724, 1723,
  ]);

  // A used single-use card leaves the list, and its details are then refused just as wrong ones
  // are.
  expect(await cardsOf(ben)).toEqual([]);
  expect(await buy(ben, card)).toBe('/checkout?refused=wrongCard');
});

test('a lasting card pays up to what was approved', async () => {
  const ava = await signIn(phones.ava);
  const { data } = await ava.get('/v2/virtualcard/cards?cardType=multi_use&fetchCardHolderData=true');
  const card: CardData = data.data[0].virtual_card.card_holder_data;
  const left = async () =>
    (await ava.get('/api/v1/virtualcard/purchase-request')).data.purchase_requests.map(
      (one: { available_amount_in_cents: number }) => one.available_amount_in_cents,
    );
  // Taken before the purchases, since the amounts shrink with them.
  const before = await left();
  const ends = [];
  // One purchase after the other, as each must find what the last one left. Cutting at the equals
  // sign drops the order number and the reason of a refusal, which leaves ends that can be
  // compared.
  for (let i = 0; i < 6; i += 1) ends.push((await buy(ava, card)).split('=')[0]);
  expect(before).toEqual([15000, 21050]);
  // A purchase costs 6800 + 595 = 7395 cents. Each of the two amounts covers two of them, leaving
  // 210 and 6260, and neither is enough for a fifth.
  expect(ends).toEqual([...Array(4).fill('/done?order'), '/checkout?refused', '/checkout?refused']);
  expect(await left()).toEqual([15000 - 2 * 7395, 21050 - 2 * 7395]);
});

test('a second press on “Place order” is still the first order', async () => {
  const ava = await signIn(phones.ava);
  const { data } = await ava.get('/v2/virtualcard/cards?cardType=multi_use&fetchCardHolderData=true');
  const card: CardData = data.data[0].virtual_card.card_holder_data;
  const before = (await allOrders(ava)).length;
  // Both presses carry the same `purchase` value, which marks them as one purchase. They are sent
  // together, so the second doesn't wait for the first one's answer.
  const press = () => buy(ava, card, '', 'own-3', '?purchase=one');
  const ends = await Promise.all([press(), press()]);
  expect(ends[0]).toMatch(/^\/done/);
  // The second press gets the same order number, and the count below shows that just one order was
  // added.
  expect(ends[1]).toBe(ends[0]);
  expect(await allOrders(ava)).toHaveLength(before + 1);
});

const storeNamed = (wanted: string) => stores.find(({ name }) => name === wanted)?.merchant_uuid;
const amountOf = (cents: number) => ({
  total_original_currency_amount_in_cents: cents,
  currency_code: 'USD',
});

/** Has an amount approved. Answers its payments. */
async function approve(shopper: TestDevice, kind: 'create-vc' | 'create-pr', cents: number, choices = {}) {
  // The steps build on one another: the checkout's uuid comes from the first call, and the
  // payments are known from the last.
  const checkouts = '/v3/api/checkout';
  const { data: checkout } = await shopper.post(`${checkouts}/${kind}`, {
    ...amountOf(cents),
    associated_merchant_uuid: storeNamed('Greenbriar Vitamins'),
  });
  await shopper.post(`${checkouts}/decide-loan-terms/${checkout.uuid}`);
  await shopper.post(`${checkouts}/apply-promo`, { checkout_uuid: checkout.uuid, promo_code: 'SAVE10' });
  // The same choices go to `decide-auth` and `finalize`. `choices` is spread last, so a test can
  // also replace the payment accounts.
  const order = {
    checkout_uuid: checkout.uuid,
    payment_account_token: checkout.down_payment_account_uuid,
    scheduled_payment_account_token: checkout.scheduled_payment_account_uuid,
    ...choices,
  };
  await shopper.post(`${checkouts}/decide-auth`, order);
  await shopper.post('/v1/disclosure/user/v2/account_opening/accepted');
  return (await shopper.post(`${checkouts}/finalize`, order)).data.payments_in_cents;
}

const allOrders = async (shopper: TestDevice): Promise<Order[]> =>
  (await shopper.get('/v2/users/me/orders?page=1&per_page=100&status=all')).data.orders;
/**
 * Relies on the list having the newest order first.
 */
const newestOrder = async (shopper: TestDevice) => (await allOrders(shopper))[0];

const sum = (parts: { amount_in_cents: number }[]) =>
  parts.reduce((total, { amount_in_cents }) => total + amount_in_cents, 0);

test('the order has the payments, the fee, the delivery cover and the credits of its checkout', async () => {
  const ava = await signIn(phones.ava);
  const cover = { provider: 'seel', amount_in_cents: 199 };
  // 7395 cents is just what `buy` spends on `own-3` with delivery, so the order takes up the whole
  // approved amount and its payments can be compared with the agreed ones.
  const agreed = await approve(ava, 'create-pr', 7395, { accepted_add_ons: [cover] });
  const [{ virtual_card }] = await cardsOf(ava);
  expect(await buy(ava, virtual_card.card_holder_data)).toMatch(/^\/done/);
  const bought = await newestOrder(ava);
  const payments = bought.payment_details;
  expect(payments.map((one) => one.payment_amount_in_cents + one.fee_amount_in_cents)).toEqual(agreed);
  expect(payments[0].fees.map(({ description }) => description)).toEqual(['Service Fee']);
  // The promo code, and her two credits that count anywhere.
  const credits = payments.flatMap(({ vorpla_spends = [] }) => vorpla_spends);
  expect(sum(credits.filter((one) => one.is_promotion))).toBe(1000);
  expect(sum(credits.filter((one) => !one.is_promotion))).toBe(1250);
  expect(bought.addons).toEqual([{ ...cover, total_refunded_in_cents: 0 }]);
  // The cover comes on top of the goods: 7395 + 199 = 7594. Credits pay a part of this total and
  // don't lower it.
  expect(bought.total_amount_in_cents).toBe(7395 + 199);
  expect(bought.paid_amount_in_cents + bought.unpaid_amount_in_cents).toBe(7395 + 199);
});

test.each([
  {
    what: 'an order that is split',
    // Splitting changes an order that is already there, so this case adds no new one.
    create: async (ava: TestDevice) => {
      const order = (await allOrders(ava)).find((one) => one.refinance_eligibility?.is_eligible);
      return ava.post('/v3/api/checkout/split-order', { order_uuid: order?.order_uuid });
    },
    count: 4,
  },
  {
    what: 'a small gift card',
    create: (ava: TestDevice) =>
      ava.post('/v3/api/checkout/create-gc', {
        ...amountOf(2000),
        gift_card_specific_data: { gift_card_merchant_uuid: storeNamed('Juniper Skin') },
      }),
    count: 2,
  },
  {
    what: 'an approved amount',
    create: (ava: TestDevice) => ava.post('/v3/api/checkout/create-pr', amountOf(7395)),
    // Approval alone makes no order here; it takes a purchase with the card, for the same 7395
    // cents.
    finish: async (ava: TestDevice) => buy(ava, (await cardsOf(ava))[0].virtual_card.card_holder_data),
    count: 4,
  },
])('the page that pays $what shows what is charged, when and to whom', async ({ create, finish, count }) => {
  const ava = await signIn(phones.ava);
  const address = new URL((await create(ava)).data.checkout_url);
  const page: string = (await ava.get(address.pathname + address.search)).data;
  // Orders are kept as text to compare later. An order that is new or whose content has changed
  // differs from its entry, which covers both a split order and a fresh purchase.
  const before = new Map((await allOrders(ava)).map((one) => [one.order_uuid, JSON.stringify(one)]));
  await ava.post(`/pages/checkout/${address.searchParams.get('checkout')}/pay`);
  await finish?.(ava);

  const [{ payment_details }] = (await allOrders(ava)).filter(
    (one) => before.get(one.order_uuid) !== JSON.stringify(one),
  );
  // The fixed time zone keeps the day from shifting with the machine that runs the test.
  const day = (time: string) =>
    new Date(time).toLocaleDateString('en-US', { month: 'short', day: 'numeric', timeZone: 'UTC' });
  // The first payment is due at once and reads "Today"; the later ones show their date. 1724 cents
  // would read "$17.24".
  const steps = payment_details.map(
    ({ payment_amount_in_cents, due_date }, i) =>
      `<li><b>$${(payment_amount_in_cents / 100).toFixed(2)}</b><span>${i ? day(due_date) : 'Today'}</span></li>`,
  );
  expect(page.match(/<li>.*?<\/li>/g)).toEqual(steps);
  expect(steps).toHaveLength(count);
  // Takes the four digits after the dots. The page is to show two accounts, those of the first and
  // the second payment.
  expect(page.match(/(?<=••••)\d{4}/g)).toEqual(
    payment_details.slice(0, 2).map(({ account }) => account.account_short_id),
  );
});

async function addMoney(shopper: TestDevice): Promise<void> {
  const [card] = (await shopper.get('/v3/users/payment-methods')).data.cards;
  // Starting a load moves no money into the balance by itself as far as this helper goes: it
  // confirms the intent by its uuid, with the shopper's first card.
  const { data: load } = await shopper.post('/vorpla-balance/load/start', { amount_in_cents: 2500 });
  const body = { balance_load_intent_uuid: load.uuid, payment_method_token: card.token };
  await shopper.post('/vorpla-balance/load/confirm', { ...body, fee_amount_in_cents: 0 });
}

test('the balance can pay a part of a payment when buying, and the rest of it later', async () => {
  const ava = await signIn(phones.ava);
  await addMoney(ava);
  // The balance holds 4820 + 2500 = 7320 cents, less than the 12400 + 595 = 12995 of the purchase
  // even after the promo code, so it runs out part of the way.
  await approve(ava, 'create-pr', 12995, { use_balance: true, usable_vorpla_balance: 4820 + 2500 });
  const [{ virtual_card }] = await cardsOf(ava);
  expect(await buy(ava, virtual_card.card_holder_data, '', 'own-4')).toMatch(/^\/done/);
  // The payment that the balance has begun: some of it came from there, yet an amount is still
  // left to pay.
  const begun = (await newestOrder(ava)).payment_details.find(
    ({ payment_amount_in_cents, vorpla_balance }) => payment_amount_in_cents > 0 && vorpla_balance,
  );

  // The first load is spent by now, so the rest needs new money.
  await addMoney(ava);
  const { token } = (await ava.get('/vorpla-balance/account')).data;
  const { data: intent } = await ava.post('/v1/pay-now/', { installment_uuids: [begun?.payment_uuid] });
  const { amount_in_cents } = intent.summary;
  const payment_methods = [{ payment_method_token: token, amount_in_cents }];
  expect((await ava.post(`/v1/pay-now/${intent.uuid}/charge`, { payment_methods })).status).toBe(200);

  const paid = await newestOrder(ava);
  // What the balance paid, at the purchase and later, must still count towards the payments'
  // worth.
  expect(paid.payment_details.reduce((total, payment) => total + worthOf(payment), 0)).toBe(12995);
  expect(paid).toMatchObject({ is_paid: true, paid_amount_in_cents: 12995 });
});

// One case below moves the clock; without this the tests after it would run six days ahead.
afterEach(() => jest.restoreAllMocks());

const amounts = '/api/v1/virtualcard/purchase-request';
test.each([
  {
    end: 'is cancelled',
    kind: 'create-vc' as const,
    finish: async (ava: TestDevice) => {
      const { data } = await ava.get(amounts);
      await ava.del(`${amounts}/${data.purchase_requests[0].uuid}`);
    },
  },
  {
    end: 'runs out',
    kind: 'create-vc' as const,
    finish: async (ava: TestDevice) => {
      // The real function is taken out first, because the replacement calls it and would otherwise
      // call itself.
      const { now } = Date;
      jest.spyOn(Date, 'now').mockImplementation(() => now() + 6 * 24 * 60 * 60 * 1000);
      // Signs in anew, so that the calls that follow use tokens made under the moved clock.
      await ava.signIn(phones.ava);
    },
  },
  { end: 'goes with its single-use card', kind: 'create-pr' as const, finish: async () => {} },
])('when the rest of an amount $end, only unspent credit comes back', async ({ kind, finish }) => {
  const ava = await signIn(phones.ava);
  // The purchase takes 6895 of these 8000 cents, which leaves 1105 for `finish` to end.
  await approve(ava, kind, 8000, { use_balance: true, usable_vorpla_balance: 4820 });
  const type = kind === 'create-vc' ? 'multi_use' : 'single_use';
  const { data } = await ava.get(`/v2/virtualcard/cards?cardType=${type}&fetchCardHolderData=true`);
  // $68.95, of which the promo code pays $10 and her credits $12.50.
  expect(await buy(ava, data.data[0].virtual_card.card_holder_data, 'GREEN5')).toMatch(/^\/done/);
  await finish(ava);

  expect(await newestOrder(ava)).toMatchObject({ paid_amount_in_cents: 6895, is_paid: true });
  const balance = (await ava.get('/vorpla-balance/account?include_updates=true&page=0&page_size=1')).data;
  // The promo code and the credits pay 2250 of the 6895 cents and the balance the other 4645, so
  // 175 of its 4820 remain.
  expect(balance.available_balance_in_cents).toBe(4820 - (6895 - 1000 - 1250));
  expect(balance.updates[0].display_amount_in_cents).toBe(-(6895 - 1000 - 1250));
  const spends: { merchants: unknown }[] = (await ava.get('/v5/spends/available')).data;
  // Credits without `merchants` count at any store. Both were spent on the purchase, so neither
  // may return with the unspent rest.
  expect(spends.filter(({ merchants }) => !merchants)).toEqual([]);
});
