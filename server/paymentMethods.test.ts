/*
 * Drives the payment method routes as a signed-in test device and checks what the shopper gets
 * back. `addCard` posts a card under a new creation token, while other tests work on the accounts
 * that a seeded phone already holds. Most outcomes are read from the answer itself; where the
 * wallet matters, the test fetches the payment methods again after the change. The tests reuse the
 * same phones, so each relies on starting from that phone's seeded wallet.
 */
import { phones } from './data/phones';
import { serverForTests, type TestDevice } from './testClient';

const { signIn } = serverForTests();

const cardForm = {
  pan: '4242424242424242',
  month: '09',
  year: '99',
  cvc: '123',
  name_on_card: 'Dan Fox',
  address_id: '',
  address_street: '1 Test Lane',
  address_city: 'Denver',
  address_state: 'CO',
  postal_code: '80202',
  address_country: 'US',
};

/**
 * Asks for a new token on each call, because one token serves a single card. `change` is spread
 * last, so it can override any field, even the token. The form comes back with the answer so that
 * a test can send exactly the same one again.
 */
async function addCard(shopper: TestDevice, change: object = {}) {
  const { data } = await shopper.get('/v2/users/me/account-creation-token');
  const form = { ...cardForm, account_creation_token_uuid: data.account_creation_token, ...change };
  return { answer: await shopper.post('/card/v1/card/', form), form };
}

test('the first card becomes the one for first payments; its ticket serves once', async () => {
  const shopper = await signIn(phones.dan);
  const { answer, form } = await addCard(shopper);
  expect([answer.status, answer.data.short_id]).toEqual([201, '4242']);
  const { data } = await shopper.get('/v3/users/payment-methods?dashboard_settings=true');
  expect(data.default_down_payment_method.token).toBe(answer.data.account_token);
  // The form still carries the token that the first post used up, so the repeat gets 400 though
  // the card itself was accepted before.
  expect((await shopper.post('/card/v1/card/', form)).status).toBe(400);
});

// The third number differs from the accepted one only in its last digit, which breaks the Luhn
// checksum. The fourth keeps a good number and fails on its date alone.
test.each([
  [{ cvc: '999' }, 400, 'card_refused'],
  [{ cvc: '998' }, 500, undefined],
  [{ pan: '4242424242424241' }, 400, 'invalid_card'],
  [{ month: '01', year: '20' }, 400, 'invalid_card'],
])('a card with %j is refused with %i', async (change, status, code) => {
  const shopper = await signIn(phones.dan);
  const { answer } = await addCard(shopper, change);
  // The 500 row expects no code, so the optional chain turns a missing error list into `undefined`
  // instead of throwing.
  expect([answer.status, answer.data.api_error_v1?.[0].code]).toEqual([status, code]);
  const { data } = await shopper.get('/v3/users/payment-methods?dashboard_settings=true');
  // Dan starts without cards, so an empty list shows that the refused one wasn't stored.
  expect(data.cards).toEqual([]);
});

// `undefined` stands for a default account without any `preference_fee`. `as const` keeps the
// names literal, so they can index `phones`.
test.each([
  ['ava', 150],
  ['chloe', undefined],
] as const)('the cards of %s name the fee that paying with them costs: %s', async (name, cents) => {
  const { data } = await (await signIn(phones[name])).get('/v3/users/payment-methods');
  expect(data.default_down_payment_method.preference_fee?.amount_in_cents).toBe(cents);
});

test('what pays an order or makes first payments can’t be removed', async () => {
  const shopper = await signIn(phones.ava);
  const { data } = await shopper.get('/v3/users/payment-methods?dashboard_settings=true');
  const remove = (token: string) =>
    shopper.put(`/v1/customer/customer-dashboard/accounts/${token}`, { deleted: true });
  const down = data.default_down_payment_method.token;
  expect((await remove(down)).data.code).toBe('card_as_downpayment_error');
  const credit = data.cards.find(
    (card: { account_short_id: string }) => card.account_short_id === '9021',
  ).token;
  expect((await shopper.put('/v1/shopper/payment-method/primary-down', { token: credit })).status).toBe(204);
  // The same card is refused again for another reason: it no longer makes first payments, but an
  // active order still depends on it. While both reasons hold, the first payment one is answered.
  expect((await remove(down)).data.code).toBe('card_is_first_installment_in_active_order');
  const bank = data.default_payment_method.token;
  expect((await shopper.put('/v2/users/me/disable-accounts', { account_tokens: [bank] })).status).toBe(400);
  expect(
    (await shopper.del('/v1/customer/customer-dashboard/profiles/primary-account?order_uuid=')).status,
  ).toBe(400);
});

test('a bank is verified by its two deposits, with three tries', async () => {
  const verify = async (shopper: TestDevice, digits: string, deposit_1: number, deposit_2: number) => {
    const { data } = await shopper.get('/v3/users/payment-methods?dashboard_settings=true');
    const bank = data.bank_accounts.find(
      (one: { account_short_id: string }) => one.account_short_id === digits,
    );
    const answer = await shopper.put('/v2/shopper/payment-method/verify/microdeposits', {
      token: bank.token,
      microdeposit: { deposit_1, deposit_2 },
    });
    // Gives the first error's code, or the HTTP status when there is none, so one value covers
    // both refusal and success.
    return answer.data?.errors?.[0].code ?? answer.status;
  };
  const shopper = await signIn(phones.ava);
  expect(await verify(shopper, '3145', 32, 45)).toBe('microdeposit_request_validation_failed');
  expect(await verify(shopper, '7720', 1, 2)).toBe('microdeposit_amounts_did_not_match');
  // The wrong amounts just before don't block the account, so the right pair still passes. Sending
  // that pair once more is then refused as already verified.
  expect(await verify(shopper, '7720', 45, 32)).toBe(204);
  expect(await verify(shopper, '7720', 45, 32)).toBe('microdeposit_already_verified');
});

// The last number fails the checksum and is also of the network refused in the row above. It hears
// about the number, so that check has to come before the one for the network.
test.each([
  [{ pan: '4242424242424241' }, 'check the card number'],
  [{ month: '01', year: '20' }, 'has expired'],
  [{ pan: '3530111333300000' }, 'this network'],
  [{ pan: '3530111333300001' }, 'check the card number'],
])('a card with %j hears "%s"', async (change, words) => {
  const { answer } = await addCard(await signIn(phones.dan), change);
  expect(answer.data.api_error_v1[0].frontend_message).toContain(words);
});
