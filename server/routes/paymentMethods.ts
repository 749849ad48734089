import { Hono } from 'hono';

import { isCard, newBank, seedCard } from '../data/wallet';
import {
  done,
  member,
  notFound,
  readBody,
  Refusal,
  say,
  send,
  textOf,
  textsOf,
  type Body,
  type Call,
  type ServerEnv,
} from '../http';
import { newToken, newUuid } from '../ids';
import { isOwed } from '../orderBook';
import type { PaymentMethodAccount } from '../records/paymentMethods';
import type { Shopper } from '../state';
import { timeText } from '../time';
import { MINUTE } from '../time';
import type { TextKey } from '../texts';
import { payingAccount } from '../data/orders';
import { readAddress } from '../validation';
import { canPay, findAccount, refreshMicrodeposits } from '../wallet';

export const paymentMethodRoutes = new Hono<ServerEnv>();

/** A first card opens a first, small limit. */
const FIRST_LIMIT = 30000;

paymentMethodRoutes.get('/v3/users/payment-methods', (c) => {
  const shopper = member(c);
  refreshMicrodeposits(shopper.wallet);
  const { accounts, hasDisabledAccounts } = shopper.wallet;
  const orderUuid = c.req.query('order_uuid');
  const order = orderUuid ? shopper.orders.find((one) => one.order_uuid === orderUuid) : undefined;
  if (orderUuid && !order) throw notFound('order');
  const byToken = (token?: string | null) => accounts.find((one) => one.token === token) ?? null;
  const cards = accounts.filter(isCard);
  const next = order?.payment_details.find(isOwed);
  return send(c, {
    cards: cards.filter((card) => !card.is_card_prepaid),
    bank_accounts: accounts.filter((one) => !isCard(one)),
    prepaid_cards: cards.filter((card) => card.is_card_prepaid),
    default_payment_method: byToken(next ? next.payment_method_token : shopper.wallet.scheduledDefault),
    default_down_payment_method: byToken(shopper.wallet.downDefault),
    available_accounts_for_down_payment: cards.filter((card) => canPay(card) && !card.is_card_prepaid),
    available_accounts_for_scheduled_payment: accounts.filter((one) => canPay(one) && !one.is_card_prepaid),
    can_remove_saved_payment_methods: true,
    can_remove_last_payment_method: !shopper.orders.some((one) => one.payment_details.some(isOwed)),
    has_outstanding_payments: shopper.orders.some((one) => one.payment_details.some(isOwed)),
    has_disabled_accounts: hasDisabledAccounts,
  });
});

const primary = '/v1/customer/customer-dashboard/profiles/primary-account';

paymentMethodRoutes.put(`${primary}/:token`, (c) => {
  const shopper = member(c);
  const account = findAccount(shopper, c.req.param('token'));
  if (!canPay(account)) throw new Refusal(400, { error: 'payment_method_not_payable' });
  shopper.wallet.scheduledDefault = account.token;
  return done(c);
});

paymentMethodRoutes.delete(primary, (c) => {
  const shopper = member(c);
  const orderUuid = c.req.query('order_uuid');
  if (orderUuid === undefined) {
    shopper.wallet.scheduledDefault = null;
    return done(c);
  }
  if (orderUuid === '') throw new Refusal(400, { order_uuid: ['required'] });
  const order = shopper.orders.find((one) => one.order_uuid === orderUuid);
  if (!order) throw notFound('order');
  // Without a method of its own the order goes back to the card that made its first payment.
  const first = order.payment_details[0];
  for (const payment of order.payment_details.filter(isOwed)) {
    payment.payment_method_token = first.payment_method_token;
    payment.account = first.account;
  }
  return done(c);
});

paymentMethodRoutes.put('/v1/shopper/payment-method/primary-down', async (c) => {
  const shopper = member(c);
  const account = findAccount(shopper, textOf((await readBody(c)).token));
  if (!isCard(account) || account.is_card_prepaid || !canPay(account))
    throw new Refusal(400, { error: 'not_for_first_payments' });
  shopper.wallet.downDefault = account.token;
  return done(c);
});

const paysActiveOrder = (shopper: Shopper, token: string) =>
  shopper.orders.some((order) =>
    order.payment_details.some((one) => isOwed(one) && one.payment_method_token === token),
  );

function removeAccount(shopper: Shopper, token: string) {
  const { wallet } = shopper;
  wallet.accounts = wallet.accounts.filter((one) => one.token !== token);
  if (wallet.scheduledDefault === token) wallet.scheduledDefault = null;
  if (wallet.downDefault === token) wallet.downDefault = null;
}

paymentMethodRoutes.put('/v2/users/me/disable-accounts', async (c) => {
  const shopper = member(c);
  const tokens = textsOf((await readBody(c)).account_tokens);
  if (tokens.length === 0) throw new Refusal(400, { error: 'account_tokens_required' });
  const accounts = tokens.map((token) => findAccount(shopper, token));
  if (accounts.some(isCard)) throw new Refusal(400, { error: 'not_a_bank_account' });
  if (tokens.some((token) => token === shopper.wallet.scheduledDefault || paysActiveOrder(shopper, token)))
    throw new Refusal(400, { error: say(c, 'bankInUse') });
  for (const token of tokens) removeAccount(shopper, token);
  return c.body(null, 200);
});

paymentMethodRoutes.put('/v1/customer/customer-dashboard/accounts/:token', async (c) => {
  const shopper = member(c);
  const card = findAccount(shopper, c.req.param('token'));
  if ((await readBody(c)).deleted !== true) throw new Refusal(400, { deleted: ['required'] });
  const refuse = (code: string, text: TextKey) => new Refusal(400, { code, error: say(c, text) });
  if (card.token === shopper.wallet.downDefault)
    throw refuse('card_as_downpayment_error', 'cardIsDownPayment');
  const paidFirst = shopper.orders.some(
    (order) =>
      order.payment_details.some(isOwed) && order.payment_details[0].payment_method_token === card.token,
  );
  if (paidFirst || paysActiveOrder(shopper, card.token))
    throw refuse('card_is_first_installment_in_active_order', 'cardInUse');
  removeAccount(shopper, card.token);
  return c.body(null, 200);
});

paymentMethodRoutes.get('/v2/users/me/account-creation-token', (c) => {
  const ticket = newUuid();
  member(c).wallet.cardTickets.add(ticket);
  return send(c, { account_creation_token: ticket });
});

const schemes: [start: RegExp, scheme: 'visa' | 'mastercard' | 'amex' | 'discover', length: number][] = [
  [/^4/, 'visa', 16],
  [/^(5[1-5]|2[2-7])/, 'mastercard', 16],
  [/^3[47]/, 'amex', 15],
  [/^6(011|5)/, 'discover', 16],
];
const schemeOf = (pan: string) => schemes.find(([start]) => start.test(pan));

/** Check digit of a card number. */
function hasValidCheckDigit(pan: string): boolean {
  const digits = [...pan].reverse().map(Number);
  const total = digits.reduce((sum, digit, i) => {
    const doubled = i % 2 === 1 ? digit * 2 : digit;
    return sum + (doubled > 9 ? doubled - 9 : doubled);
  }, 0);
  return total % 10 === 0;
}

const cardError = (c: Call, code: string, text: TextKey) =>
  new Refusal(400, { api_error_v1: [{ code, frontend_message: say(c, text) }] });

/** What both card forms send: expiry, security code, ticket and billing address. */
function readCardForm(c: Call, body: Body, shopper: Shopper) {
  const month = Number(textOf(body.month));
  const year = 2000 + Number(textOf(body.year).slice(-2));
  const now = new Date();
  const isExpired = year * 12 + month < now.getUTCFullYear() * 12 + now.getUTCMonth() + 1;
  if (!(month >= 1 && month <= 12) || !year || isExpired || !/^\d{3,4}$/.test(textOf(body.cvc)))
    throw cardError(c, 'invalid_card', 'cardInvalid');
  readAddress(
    c,
    {
      street: body.address_street,
      city: body.address_city,
      state: body.address_state,
      postal_code: body.postal_code,
      country_code: body.address_country,
    },
    shopper.country,
  );
  if (!shopper.wallet.cardTickets.delete(textOf(body.account_creation_token_uuid)))
    throw cardError(c, 'invalid_account_creation_token', 'cardTicket');
  if (body.cvc === '998') throw new Refusal(500, { error: 'card_network_unavailable' });
  if (body.cvc === '999') throw cardError(c, 'card_refused', 'cardRefused');
  return { month, year };
}

const cardAnswer = (card: PaymentMethodAccount, scheme: string) => ({
  account_token: card.token,
  is_prepaid_card: card.is_card_prepaid,
  card_scheme: scheme,
  short_id: card.account_short_id,
});

paymentMethodRoutes.post('/card/v1/card/', async (c) => {
  const shopper = member(c);
  const body = await readBody(c);
  const pan = textOf(body.pan).replace(/\D/g, '');
  const [, scheme, length] = schemeOf(pan) ?? [];
  if (!scheme || pan.length !== length || !hasValidCheckDigit(pan))
    throw cardError(c, 'invalid_card', 'cardInvalid');
  const { month, year } = readCardForm(c, body, shopper);
  const { wallet } = shopper;
  const card: PaymentMethodAccount = {
    ...seedCard(shopper.id, {
      name: `${scheme[0].toUpperCase()}${scheme.slice(1)}`,
      digits: pan.slice(-4),
      type: scheme === 'visa' ? 'debitCard' : 'creditCard',
      institution: 'Card issuer',
      scheme,
    }),
    token: newUuid(),
    expiration_month: month,
    expiration_year: year,
    created_at: timeText(Date.now()),
  };
  wallet.accounts.push(card);
  wallet.downDefault ??= card.token;
  if (shopper.creditLimitInCents === 0 && !shopper.inCollections) shopper.creditLimitInCents = FIRST_LIMIT;
  return send(c, cardAnswer(card, scheme), 201);
});

paymentMethodRoutes.post('/card/v1/card/verification/new-expiration', async (c) => {
  const shopper = member(c);
  const body = await readBody(c);
  const card = findAccount(shopper, textOf(body.account_token));
  const { month, year } = readCardForm(c, body, shopper);
  card.expiration_month = month;
  card.expiration_year = year;
  return send(c, cardAnswer(card, card.card_logo_url.replace(/^.*\/|\.svg$/g, '')), 201);
});

paymentMethodRoutes.post('/card/v1/card/bin-info', async (c) => {
  member(c);
  const pan = textOf((await readBody(c)).pan).replace(/\D/g, '');
  const [, scheme] = schemeOf(pan) ?? [];
  if (!scheme || pan.length < 6) throw cardError(c, 'invalid_card', 'cardInvalid');
  return send(c, {
    card_scheme: scheme,
    card_type: scheme === 'visa' ? 'debit' : 'credit',
    issuer_name: 'Card issuer',
  });
});

const bankNumbers = {
  US: [
    { description: 'Account Number', descriptor: 'accountNumber' },
    { description: 'Routing Number', descriptor: 'routingNumber' },
  ],
  CA: [
    { description: 'Account Number', descriptor: 'accountNumber' },
    { description: 'Institution Number', descriptor: 'institutionNumber' },
    { description: 'Transit Number', descriptor: 'transitNumber' },
  ],
};
const numberForms: Record<string, RegExp> = {
  accountNumber: /^\d{4,17}$/,
  routingNumber: /^\d{9}$/,
  institutionNumber: /^\d{3}$/,
  transitNumber: /^\d{5}$/,
};

paymentMethodRoutes.get('/v1/shopper/accounts/international/login-form', (c) => {
  const country = (c.req.query('countryCode') || member(c).country) === 'CA' ? 'CA' : 'US';
  return send(c, {
    fields: bankNumbers[country],
    account_types: [
      { code: 2, name: 'Checking' },
      { code: 1, name: 'Savings' },
    ],
    currencies: [country === 'CA' ? 'CAD' : 'USD'],
    country_code: country,
    require_pad: country === 'CA',
  });
});

paymentMethodRoutes.post('/v1/shopper/accounts/account/create', async (c) => {
  const { wallet } = member(c);
  const { fields, account_types } = await readBody(c);
  const given = (Array.isArray(fields) ? fields : []) as Body[];
  const values = new Map(given.map((field) => [textOf(field.descriptor), textOf(field.value)]));
  const wanted =
    values.has('transitNumber') || values.has('institutionNumber') ? bankNumbers.CA : bankNumbers.US;
  const wrong = wanted.filter(
    ({ descriptor }) => !numberForms[descriptor].test(values.get(descriptor) ?? ''),
  );
  if (wrong.length > 0)
    throw new Refusal(
      400,
      Object.fromEntries(wrong.map(({ descriptor }) => [descriptor, [say(c, 'required')]])),
    );
  const routing = values.get('routingNumber');
  if (routing === '000000000') throw new Refusal(400, { code: 'bank_not_supported' });
  if (routing === '111111111') throw new Refusal(400, { code: 'plaid_identity_required' });
  const types = (Array.isArray(account_types) ? account_types : []) as Body[];
  const account = newBank(
    'Bank account',
    (values.get('accountNumber') ?? '').slice(-4),
    newUuid(),
    types[0]?.code === 1 ? 'savings' : 'checking',
  );
  wallet.accounts.push({ ...account, microdeposit_state: 1, status: 'verification_pending' });
  wallet.microdeposits.set(account.token, { wrongTries: 0, readyAt: Date.now() + MINUTE });
  return done(c);
});

const DEPOSITS = [32, 45];
const MOST_DEPOSIT_TRIES = 3;

paymentMethodRoutes.put('/v2/shopper/payment-method/verify/microdeposits', async (c) => {
  const { wallet } = member(c);
  refreshMicrodeposits(wallet);
  const { token, microdeposit } = await readBody(c);
  const refuse = (code: string) => new Refusal(400, { errors: [{ code: `microdeposit_${code}` }] });
  const { deposit_1, deposit_2 } = (microdeposit ?? {}) as Body;
  if (!textOf(token) || !Number.isInteger(deposit_1) || !Number.isInteger(deposit_2))
    throw new Refusal(400, { errors: [{ code: 'bad_request' }] });
  const account = wallet.accounts.find((one) => one.token === token);
  if (!account) throw refuse('not_found');
  if (account.microdeposit_state === undefined) throw refuse('already_verified');
  const check = wallet.microdeposits.get(account.token);
  if (account.microdeposit_state !== 2 || !check) throw refuse('request_validation_failed');
  if (check.wrongTries >= MOST_DEPOSIT_TRIES) throw refuse('out_of_attempts');
  const amounts = [Number(deposit_1), Number(deposit_2)].sort((a, b) => a - b);
  if (amounts.some((amount, i) => amount !== DEPOSITS[i])) {
    check.wrongTries += 1;
    throw refuse(check.wrongTries >= MOST_DEPOSIT_TRIES ? 'out_of_attempts' : 'amounts_did_not_match');
  }
  delete account.microdeposit_state;
  account.status = 'payable';
  return done(c);
});

paymentMethodRoutes.get('/v4/bank-provider/config', (c) => {
  member(c);
  return send(c, { token: `link-local-${newToken()}` });
});

paymentMethodRoutes.post('/v1/bank-provider/item', async (c) => {
  const { wallet } = member(c);
  const body = await readBody(c);
  const publicToken = textOf(body.token);
  const ids = textsOf(body.account_ids);
  if (!publicToken || ids.length === 0) throw new Refusal(400, { error: 'token_and_accounts_required' });
  if (publicToken.endsWith('-refused')) throw new Refusal(400, { code: 'bank_not_supported' });
  const linked = ids.map((id) => ({
    id,
    known: wallet.accounts.find((one) => one.token === wallet.linkedBanks.get(id)),
  }));
  const accounts = linked.map(({ id, known }) => {
    if (known) return known;
    const account = newBank('Harborline Bank', id.replace(/\D/g, '').slice(-4).padStart(4, '4'));
    wallet.accounts.push(account);
    wallet.linkedBanks.set(id, account.token);
    return account;
  });
  const account = accounts.map((one) => ({
    token: one.token,
    account_short_id: one.account_short_id,
    account_type_name: one.account_type.name,
    institution_name: one.institution_name,
  }));
  return send(c, { account }, linked.every(({ known }) => known) ? 409 : 200);
});

paymentMethodRoutes.post('/v1/bank-provider/events', async (c) => {
  if (!textOf((await readBody(c)).event_name)) throw new Refusal(400, { event_name: ['required'] });
  return done(c);
});

const agreements = {
  en: 'I authorize Vorpla to debit my bank account for each payment on its due date. I can withdraw this agreement at any time.',
  es: 'Autorizo a Vorpla a debitar cada pago de mi cuenta bancaria en su fecha de vencimiento. Puedo retirar este acuerdo en cualquier momento.',
  fr: 'J’autorise Vorpla à débiter mon compte bancaire de chaque paiement à sa date d’échéance. Je peux révoquer cet accord en tout temps.',
};
for (const path of ['/v1/accounts', '/v1/shopper/accounts']) {
  paymentMethodRoutes.get(`${path}/agreement`, (c) => {
    const language = (c.req.query('language') ?? '').slice(0, 2);
    const text = language === 'fr' || language === 'es' ? agreements[language] : agreements.en;
    return send(c, { agreement: `<p>${text}</p>` });
  });
  paymentMethodRoutes.post(`${path}/account/pad`, async (c) => {
    const account = findAccount(member(c), textOf((await readBody(c)).account_token));
    if (isCard(account)) throw new Refusal(400, { error: 'not_a_bank_account' });
    return done(c);
  });
}

paymentMethodRoutes.post('/method-gateway/v1/opal-token', (c) => {
  member(c);
  return send(c, { token: `opal-local-${newToken()}` }, 201);
});

paymentMethodRoutes.post('/method-gateway/v1/onboard-card', async (c) => {
  const { id, wallet } = member(c);
  const body = await readBody(c);
  const accountId = textOf(body.account_id);
  if (!accountId || !wallet.cardTickets.delete(textOf(body.account_creation_token)))
    throw cardError(c, 'invalid_account_creation_token', 'cardTicket');
  const card = seedCard(id, {
    name: 'Linked card',
    digits: accountId.replace(/\D/g, '').slice(-4).padStart(4, '7'),
    type: 'creditCard',
    institution: 'Card issuer',
    scheme: 'mastercard',
  });
  wallet.accounts.push({ ...card, token: newUuid(), created_at: timeText(Date.now()) });
  wallet.downDefault ??= wallet.accounts[wallet.accounts.length - 1].token;
  return send(c, {}, 201);
});

/** Changes the method of an order's open payments. */
paymentMethodRoutes.post('/v2/users/me/orders/:uuid/request-new-payment-method', async (c) => {
  const shopper = member(c);
  const order = shopper.orders.find((one) => one.order_uuid === c.req.param('uuid'));
  if (!order) throw notFound('order');
  const account = findAccount(shopper, textOf((await readBody(c)).vault_account_token));
  if (!canPay(account)) throw new Refusal(400, { error: 'payment_method_not_payable' });
  for (const payment of order.payment_details.filter(isOwed)) {
    payment.account = payingAccount(account);
    payment.payment_method_token = account.token;
  }
  return c.body(null, 200);
});
