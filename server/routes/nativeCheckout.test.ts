/*
 * Exercises the native checkout over its HTTP routes, from creating a checkout to cancelling the
 * resulting amount. A shared helper brings a checkout to the point where terms are decided and
 * returns the remaining steps as functions. Each test then chooses their order, because
 * authorising, consenting and finalising depend on one another. The expected amounts rest on the
 * sample shopper's balance and spends.
 */
import type { SpendTransaction } from '@/features/rewards/spends/model/types';
import { phones } from '../data/phones';
import { serverForTests } from '../testClient';
import { MINUTE } from '../time';

const server = serverForTests();
const CHECKOUT = '/v3/api/checkout';

async function begin() {
  const ava = await server.signIn(phones.ava);
  const { data: checkout } = await ava.post(`${CHECKOUT}/create-vc`, {
    total_original_currency_amount_in_cents: 10000,
    currency_code: 'USD',
  });
  // Terms have to be decided first, since this call stores the offers and the chosen one on the
  // loan.
  await ava.post(`${CHECKOUT}/decide-loan-terms/${checkout.uuid}`);
  const order = {
    checkout_uuid: checkout.uuid,
    payment_account_token: checkout.down_payment_account_uuid,
    scheduled_payment_account_token: checkout.scheduled_payment_account_uuid,
    use_balance: true,
    usable_vorpla_balance: 4820,
  };
  // `change` overrides single fields, so a test can finalise something other than what it
  // authorised.
  const finalize = (change = {}) => ava.post(`${CHECKOUT}/finalize`, { ...order, ...change });
  const authorise = () => ava.post(`${CHECKOUT}/decide-auth`, order);
  const consent = () => ava.post('/v1/disclosure/user/v2/account_opening/accepted');
  return { ava, uuid: checkout.uuid, finalize, authorise, consent };
}

test('the lender books only what was authorised and agreed to, and what fits', async () => {
  const { finalize, authorise, consent } = await begin();
  // Reads the error code from the body; a finalise that succeeded would have no such list and
  // would fail the test here.
  const refusal = async (change = {}) => (await finalize(change)).data.api_error_v1[0].code;
  // The steps are added one at a time, and each refusal shows which condition is still open: first
  // the authorisation, then the consent.
  expect(await refusal()).toBe('not_authorised');
  await authorise();
  expect(await refusal()).toBe('disclosures_not_accepted');
  await consent();
  // From here on everything is authorised and accepted, and each call departs from the authorised
  // order in one respect.
  expect(await refusal({ skip_applying_spends: true })).toBe('not_authorised');
  // One cent above the 4820 that was authorised is enough for a refusal.
  expect(await refusal({ usable_vorpla_balance: 4821 })).toBe('checkout_changed');
  expect(await refusal({ accepted_add_ons: [{ provider: 'seel', amount_in_cents: 1 }] })).toBe(
    'checkout_changed',
  );
  expect(await refusal({ scheduled_payment_account_token: '' })).toBe('payment_method_required');
  expect(await refusal({ subscription_added: true })).toBe('checkout_changed');
});

test('checkouts that were authorised together share one spending power', async () => {
  const ava = await server.signIn(phones.ava);
  const power = async () => (await ava.get('/v1/counteroffer/example')).data.current_spending_power_in_cents;
  // Each order takes 60 percent, so one fits and two do not: of a power of 100000, two orders of
  // 60000 would need 120000.
  const cents = Math.floor((await power()) * 0.6);
  await ava.post('/v1/disclosure/user/v2/account_opening/accepted');
  const orders = [];
  for (let i = 0; i < 2; i += 1) {
    const body = { total_original_currency_amount_in_cents: cents, currency_code: 'USD' };
    const { data } = await ava.post(`${CHECKOUT}/create-vc`, body);
    await ava.post(`${CHECKOUT}/decide-loan-terms/${data.uuid}`);
    const order = {
      checkout_uuid: data.uuid,
      payment_account_token: data.down_payment_account_uuid,
      scheduled_payment_account_token: data.scheduled_payment_account_uuid,
    };
    // Both are authorised before either is booked, so neither authorisation can know about the
    // other's use of the power.
    await ava.post(`${CHECKOUT}/decide-auth`, order);
    orders.push(order);
  }
  expect((await ava.post(`${CHECKOUT}/finalize`, orders[0])).status).toBe(200);
  // The first order has used the power by now, so finalising must check it again and not rely on
  // the earlier approval.
  expect((await ava.post(`${CHECKOUT}/finalize`, orders[1])).data.api_error_v1[0].code).toBe(
    'checkout_changed',
  );
});

test('terms that were offered just before midnight hold after it', async () => {
  // Hour 24 rolls over to the next UTC midnight, and `setUTCHours` returns it as a number of
  // milliseconds.
  const midnight = new Date().setUTCHours(24, 0, 0, 0);
  // `Date.now` is replaced for the server as well, as it runs in the same process. The clock
  // stands still at 23:55 until it is set to 00:05.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(midnight - 5 * MINUTE);
  const { finalize, authorise, consent } = await begin();
  clock.mockReturnValue(midnight + 5 * MINUTE);
  await consent();
  expect((await authorise()).data.underwriting_result.is_approved).toBe(true);
  expect((await finalize()).status).toBe(200);
  clock.mockRestore();
});

test('an order uses up spends, balance and spending power, once', async () => {
  const { ava, uuid, finalize, authorise, consent } = await begin();
  const power = async () => (await ava.get('/v1/counteroffer/example')).data.current_spending_power_in_cents;
  const before = await power();
  await Promise.all([authorise(), consent()]);
  // Four payments of 2500 make 10000. The balance of 4820 and spends of 500 and 750 give 6070 in
  // credit, taken from the end: the last two payments fall to 0, and the remaining 1070 turns the
  // second into 1430.
  expect((await finalize()).data.payments_in_cents).toEqual([2500, 1430, 0, 0]);
  // The checkout is marked as done, so repeating the call is a conflict and books nothing more.
  expect((await finalize()).status).toBe(409);
  // The power falls by the whole 10000, not by the 3930 that is left to pay.
  expect(await power()).toBe(before - 10000);
  expect((await ava.get(`${CHECKOUT}/${uuid}`)).data.available_vorpla_balance_in_cents).toBe(0);
  const { applied_spends } = (await ava.get(`${CHECKOUT}/${uuid}/spends`)).data;
  // Spends locked to certain merchants may remain; those usable anywhere must be gone.
  expect(applied_spends).not.toContainEqual(expect.objectContaining({ is_merchant_locked: false }));

  // Until a store charges it, all of that is only held.
  const { updates } = (await ava.get('/vorpla-balance/account?include_updates=true')).data;
  expect(updates[0]).toMatchObject({ destination: 'Held for a purchase', display_amount_in_cents: -4820 });
  const history: SpendTransaction[] = (await ava.get('/v5/spends/unavailable')).data;
  // Leaves out held spends that name a merchant, so what remains is the two amounts of the
  // calculation above.
  const held = history.filter((one) => one.is_pending_for_purchase_request && !one.merchant_name);
  expect(held.map((one) => one.amount_in_cents)).toEqual([500, 750]);
});

test('a cancelled amount gives spends and balance back', async () => {
  const { ava, uuid, finalize, authorise, consent } = await begin();
  // Balance and spends are compared as a whole, so that returning a wrong amount or losing an
  // expiry date would show.
  const credits = async () => [
    (await ava.get(`${CHECKOUT}/${uuid}`)).data.available_vorpla_balance_in_cents,
    (await ava.get(`${CHECKOUT}/${uuid}/spends`)).data,
  ];
  const before = await credits();
  await Promise.all([authorise(), consent()]);
  await finalize();
  // Makes sure finalising really took something; otherwise the last comparison would prove
  // nothing.
  expect(await credits()).not.toEqual(before);
  const amounts = '/api/v1/virtualcard/purchase-request';
  const [newest] = (await ava.get(amounts)).data.purchase_requests;
  await ava.del(`${amounts}/${newest.uuid}`);
  expect(await credits()).toEqual(before);
});

test('nobody works on another shopper’s checkout', async () => {
  const { uuid } = await begin();
  const ben = await server.signIn(phones.ben);
  // The answer is 404, the same as for a checkout that does not exist, so it does not reveal that
  // the uuid is in use.
  expect(
    (await ben.post(`${CHECKOUT}/apply-promo`, { checkout_uuid: uuid, promo_code: 'SAVE10' })).status,
  ).toBe(404);
});
