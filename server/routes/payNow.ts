/*
 * Takes payments on installments and loads money onto the balance. The two-step routes first store
 * an intent with fixed amounts, then charge or confirm it by its uuid; its used flag keeps it from
 * going through twice. The one-step routes skip the intent and go through payWith. Refusals come
 * before money moves, and settle or moveBalance does the actual booking.
 */
import { Hono } from 'hono';

import {
  member,
  memberNamed,
  notFound,
  numberInQuery,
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
import { newUuid } from '../ids';
import { heldCredits } from '../lender/loans';
import { sum } from '../orderBook';
import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import type { Shopper } from '../state';
import {
  arePayable,
  balanceMovement,
  canPay,
  findAccount,
  findPayments,
  moveBalance,
  openFees,
  owedFees,
  preferenceFeeOf,
  principal,
  settle,
  type OpenPayment,
} from '../wallet';
import { convenienceFee, isCard } from '../data/wallet';

export const payNowRoutes = new Hono<ServerEnv>();

/**
 * Gives all the named payments or none: an empty list is a 400, and a set that arePayable turns
 * down is a 409 for the whole request.
 */
async function readPayments(c: Call, shopper: Shopper): Promise<OpenPayment[]> {
  const uuids = textsOf((await readBody(c)).installment_uuids);
  if (uuids.length === 0) throw new Refusal(400, { installment_uuids: ['required'] });
  const payments = findPayments(shopper, uuids);
  if (!arePayable(payments)) throw new Refusal(409, { error: say(c, 'alreadyPaid') });
  return payments;
}

payNowRoutes.post('/v1/pay-now/', async (c) => {
  const shopper = member(c);
  const payments = await readPayments(c, shopper);
  // The amounts are fixed here, and the charge later checks the shares against them. The
  // preference fee is only quoted at this point, since the method of payment is not chosen yet.
  const intent = {
    uuid: newUuid(),
    shopperId: shopper.id,
    installmentUuids: payments.map(({ payment }) => payment.payment_uuid),
    amountInCents: principal(payments),
    feeInCents: openFees(payments),
    preferenceFeeInCents: shopper.country === 'US' ? convenienceFee.amount_in_cents : 0,
    used: false,
  };
  c.get('state').payNowIntents.set(intent.uuid, intent);
  return send(c, {
    uuid: intent.uuid,
    summary: {
      amount_in_cents: intent.amountInCents,
      fee_amount_in_cents: intent.feeInCents,
      preference_fee_amount_in_cents: intent.preferenceFeeInCents,
    },
    fees: owedFees(payments).map((fee) => ({ name: fee.description, amount_in_cents: fee.amount_in_cents })),
    preference_fee_enabled: intent.preferenceFeeInCents > 0,
    available_payment_methods: ['card', 'bank_account', 'vorpla_balance'],
  });
});

/** Reads the list of who pays how much: at most one card or bank account, and the balance. */
function readShares(c: Call, shopper: Shopper, value: unknown, totalInCents: number) {
  const { balance } = shopper.wallet;
  const entries = (Array.isArray(value) ? value : []) as Body[];
  // A missing or unreadable amount becomes NaN, which the integer check below turns down.
  const cents = entries.map((entry) => Number(entry.amount_in_cents));
  const tokens = entries.map((entry) => textOf(entry.payment_method_token));
  const others = tokens.filter((token) => token !== balance.token);
  // For a total of 5700, 2000 from the balance and 3700 from a card pass. The same shares for a
  // total of 5600 fail, as do two different cards, or one token listed twice. A value that is not
  // a list has become an empty one and is refused too.
  if (
    entries.length === 0 ||
    others.length > 1 ||
    new Set(tokens).size !== tokens.length ||
    cents.some((amount) => !Number.isInteger(amount) || amount <= 0) ||
    sum(cents) !== totalInCents
  )
    throw new Refusal(400, { error: 'amounts_do_not_match_the_intent' });
  // cents and tokens share their indexes, so the position of the balance's token finds its amount.
  const balanceCents = tokens.includes(balance.token) ? cents[tokens.indexOf(balance.token)] : 0;
  if (balanceCents > balance.cents) throw new Refusal(400, { error: 'balance_too_low' });
  const account = others[0] ? findAccount(shopper, others[0]) : undefined;
  if (account && !canPay(account)) throw new Refusal(400, { error: 'payment_method_not_payable' });
  return { account, balanceCents };
}

payNowRoutes.post('/v1/pay-now/:uuid/charge', async (c) => {
  const shopper = member(c);
  const intent = c.get('state').payNowIntents.get(c.req.param('uuid'));
  // Another shopper's intent gets the same answer as one that does not exist.
  if (!intent || intent.shopperId !== shopper.id) throw notFound('intent');
  const body = await readBody(c);
  // Nothing may be waited for from here on: two charges at once must not both get through.
  const payments = findPayments(shopper, intent.installmentUuids);
  // The payments are checked again because another route may have settled them since the intent
  // was made.
  if (intent.used || !arePayable(payments)) throw new Refusal(409, { error: say(c, 'alreadyPaid') });
  // The preference fee is not part of the total that the shares must add up to; it goes to settle
  // separately.
  const total = intent.amountInCents + intent.feeInCents;
  const { account, balanceCents } = readShares(c, shopper, body.payment_methods, total);
  // This answer comes before the intent is marked as used, so the shopper can try the same intent
  // again with another method.
  if (account && shopper.wallet.refusedTokens.has(account.token))
    return send(c, { payment_status: 'failed' });
  intent.used = true;
  if (balanceCents > 0) {
    // The balance gets a single movement for the whole charge, named after the order of the first
    // payment even when the intent covers several orders.
    const { order } = payments[0];
    moveBalance(shopper, -balanceCents, { destination: order.merchant_name, order_uuid: order.order_uuid });
  }
  // The quoted preference fee is passed on only when preferenceFeeOf finds one for the chosen
  // account. If the balance pays everything, it is asked with null.
  settle(payments, {
    account,
    balanceCents,
    preferenceFeeInCents: preferenceFeeOf(shopper, account ?? null) && intent.preferenceFeeInCents,
  });
  return send(c, { payment_status: 'success' });
});

/**
 * Shared by the two one-step routes, where a single account pays everything. It runs without
 * waiting, so no other request can come between the arePayable check and settle; callers must read
 * the body beforehand.
 */
function payWith(c: Call, shopper: Shopper, payments: OpenPayment[], account: PaymentMethodAccount) {
  if (!arePayable(payments)) throw new Refusal(409, { detail: say(c, 'alreadyPaid') });
  if (!canPay(account) || shopper.wallet.refusedTokens.has(account.token))
    throw new Refusal(400, { detail: say(c, 'paymentRefused') });
  settle(payments, { account, preferenceFeeInCents: preferenceFeeOf(shopper, account) });
}

payNowRoutes.post('/v2/users/me/payments/:uuid/pay-now', async (c) => {
  const shopper = member(c);
  const { payment_method_token } = await readBody(c);
  const payments = findPayments(shopper, [c.req.param('uuid')]);
  payWith(c, shopper, payments, findAccount(shopper, textOf(payment_method_token)));
  return c.body(null, 200);
});

payNowRoutes.post('/v2/users/:user/loans/:order/payment', async (c) => {
  const shopper = memberNamed(c, c.req.param('user'));
  const body = await readBody(c);
  const uuids = textsOf(body.installment_uuids);
  if (uuids.length === 0) throw new Refusal(400, { detail: say(c, 'required') });
  const payments = findPayments(shopper, uuids);
  // One installment from a different order refuses the whole request, so nothing is paid in part.
  if (payments.some(({ order }) => order.order_uuid !== c.req.param('order'))) throw notFound('installment');
  payWith(c, shopper, payments, findAccount(shopper, textOf(body.payment_method_token)));
  return send(c, { paid_installment_uuids: payments.map(({ payment }) => payment.payment_uuid) });
});

/**
 * Both limits are in cents and inclusive: 1000 is accepted and 999 is not. The config answer and
 * the load check share them, so the client is told the same range that is enforced.
 */
const LEAST_LOAD = 1000;
const MOST_LOAD = 50000;

payNowRoutes.get('/vorpla-balance/account', (c) => {
  const shopper = member(c);
  const { balance } = shopper.wallet;
  const answer = { token: balance.token, available_balance_in_cents: balance.cents };
  if (c.req.query('include_updates') !== 'true') return send(c, answer);
  const page = numberInQuery(c, 'page', 0, 0);
  const size = numberInQuery(c, 'page_size', 10);
  // Held credits become negative movements placed ahead of the real ones, and paging runs over the
  // joined list. Pages count from 0 here: with 2 held and a size of 10, page 0 shows those 2 and
  // the first 8 movements.
  const held = heldCredits(shopper, 'balance').map(({ cents, since }) =>
    balanceMovement(-cents, { post_date: since, destination: say(c, 'heldForPurchase') }),
  );
  const updates = [...held, ...balance.movements].slice(page * size, (page + 1) * size);
  return send(c, { ...answer, updates });
});

payNowRoutes.get('/vorpla-balance/config', (c) => {
  const { wallet } = member(c);
  // The method for scheduled payments comes first, then the one for down payments; with neither,
  // the answer leaves default_payment_method out.
  const token = wallet.scheduledDefault ?? wallet.downDefault;
  return send(c, {
    ...(token && { default_payment_method: { token } }),
    min_load_in_cents: LEAST_LOAD,
    max_load_in_cents: MOST_LOAD,
    accepted_account_type_codes: [1, 2, 12],
  });
});

payNowRoutes.post('/vorpla-balance/load/start', async (c) => {
  const shopper = member(c);
  const amount = (await readBody(c)).amount_in_cents;
  // The amount must be a JSON number, so the text '5000' is refused although it is in range.
  if (typeof amount !== 'number' || !Number.isInteger(amount) || amount < LEAST_LOAD || amount > MOST_LOAD)
    throw new Refusal(400, { amount_in_cents: ['out_of_range'] });
  const intent = {
    uuid: newUuid(),
    shopperId: shopper.id,
    amountInCents: amount,
    feeInCents: 0,
    used: false,
  };
  c.get('state').balanceLoads.set(intent.uuid, intent);
  return send(c, { uuid: intent.uuid, amount_in_cents: amount, fee_amount_in_cents: intent.feeInCents });
});

payNowRoutes.post('/vorpla-balance/load/confirm', async (c) => {
  const shopper = member(c);
  const body = await readBody(c);
  const intent = c.get('state').balanceLoads.get(textOf(body.balance_load_intent_uuid));
  if (!intent || intent.shopperId !== shopper.id) throw notFound('intent');
  // No await follows the reading of the body, so two confirms of one intent cannot both pass this
  // check.
  if (intent.used) throw new Refusal(409, { message: say(c, 'alreadyPaid') });
  const account = findAccount(shopper, textOf(body.payment_method_token));
  // These type codes repeat the list in the config answer; change both together, or the client
  // will offer accounts that are refused here.
  const isAccepted =
    canPay(account) && [1, 2, 12].includes(account.account_type.code) && !account.is_card_prepaid;
  if (!isAccepted || shopper.wallet.refusedTokens.has(account.token))
    throw new Refusal(400, { message: say(c, 'paymentRefused') });
  // The client must send back the fee it was shown. That fee is 0, and leaving the field out is
  // refused as well.
  if (body.fee_amount_in_cents !== intent.feeInCents)
    throw new Refusal(400, { fee_amount_in_cents: ['changed'] });
  // The flag is set after the last refusal, so a turned-down account or a wrong fee leaves the
  // intent usable.
  intent.used = true;
  moveBalance(shopper, intent.amountInCents, {
    source: `${account.display_name} •••• ${account.account_short_id}`,
    // A transfer from a bank takes days.
    status_description: isCard(account) ? 'settled' : 'pending',
  });
  return send(c, { available_balance_in_cents: shopper.wallet.balance.cents });
});
