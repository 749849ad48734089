/*
 * Creates checkouts and describes them to the member who owns them, along with least amounts and
 * spending power. Both create routes share createCheckout, which refuses a bad body before it
 * stores anything in the state's webCheckouts. Its answer is built by checkoutAnswer, as is that
 * of a later look at the same uuid, so the two have the same form. Amounts are whole cents.
 */
import { Hono } from 'hono';

import { stores } from '../data/stores';
import {
  member,
  notFound,
  originOf,
  readBody,
  Refusal,
  send,
  textOf,
  type Call,
  type ServerEnv,
} from '../http';
import { newUuid } from '../ids';
import { accountsOf, addOnsOf, consentsOf, disclosureTypeOf, loanOf } from '../lender/loans';
import { needsPass, storeOf, STRETCH, stretchedPayments } from '../lender/offers';
import { availableLimit } from '../profile';
import type { WebCheckout } from '../state';

export const checkoutRoutes = new Hono<ServerEnv>();

/**
 * In cents, so 20.00 in general and 35.00 at a named store. The routes that announce the least
 * amounts and createCheckout use the same two constants, so they can't drift apart.
 */
const LEAST_AMOUNT = 2000;
const LEAST_AMOUNT_AT_STORE = 3500;

/**
 * Throws for an unknown uuid, so it also serves as a mere check where the result isn't used.
 */
const findStore = (uuid: string) => {
  const store = stores.find((one) => one.merchant_uuid === uuid);
  if (!store) throw notFound('store');
  return store;
};

checkoutRoutes.get('/v3/api/checkout/min-pr-amount', (c) => send(c, LEAST_AMOUNT));
checkoutRoutes.get('/v3/api/checkout/min-pr-amount/:uuid', (c) => {
  findStore(c.req.param('uuid'));
  return send(c, LEAST_AMOUNT_AT_STORE);
});

function checkoutAnswer(c: Call, checkout: WebCheckout) {
  const shopper = member(c);
  const loan = loanOf(shopper, checkout);
  // Can be undefined, as a checkout needn't name a store; the answer then has id 0 and an empty
  // name.
  const store = storeOf(checkout);
  const disclosure_type = disclosureTypeOf(shopper);
  // Consents are kept by type of disclosure; an empty status means that none is recorded for this
  // type.
  const disclosure_status = consentsOf(shopper).get(disclosure_type) ?? '';
  return {
    uuid: checkout.uuid,
    checkout_url: `${originOf(c)}/pages/checkout/purchase-request?checkout=${checkout.uuid}`,
    namespace: checkout.kind,
    classification: { requires_ob: needsPass(shopper, checkout) },
    merchant_id: store?.id ?? 0,
    merchant_name: store?.name ?? '',
    total_user_currency_amount_in_cents: checkout.amountInCents,
    ...accountsOf(loan),
    disclosures: [{ id: disclosure_type, disclosure_type, disclosure_status, accept_on_complete: false }],
    available_add_ons: addOnsOf(shopper, checkout),
    available_vorpla_balance_in_cents: shopper.wallet.balance.cents,
    potential_promo_available: true,
    expires_at: loan.expiresAt,
    completion: loan.booking ?? checkout.booked,
  };
}

async function createCheckout(c: Call, kind: 'multiuse-card' | 'on-demand-vc') {
  const shopper = member(c);
  const body = await readBody(c);
  // An empty text becomes undefined, so it counts as no store and the lower least amount applies.
  const merchantUuid = textOf(body.associated_merchant_uuid) || undefined;
  if (merchantUuid) findStore(merchantUuid);
  const amount = body.total_original_currency_amount_in_cents;
  const least = merchantUuid ? LEAST_AMOUNT_AT_STORE : LEAST_AMOUNT;
  // The typeof test is there for the types: Number.isInteger refuses a text too, but doesn't
  // narrow the value to a number for the comparison and the checkout below.
  if (typeof amount !== 'number' || !Number.isInteger(amount) || amount < least)
    throw new Refusal(400, { total_original_currency_amount_in_cents: ['amount_too_low'] });
  const currency = shopper.country === 'CA' ? 'CAD' : 'USD';
  if (textOf(body.currency_code) !== currency)
    throw new Refusal(400, { currency_code: ['not_your_currency'] });
  // An unknown usage isn't refused but becomes "any".
  const usage = (['in_store', 'online'] as const).find((one) => one === body.usage_type) ?? 'any';
  const checkout: WebCheckout = {
    uuid: newUuid(),
    shopperId: shopper.id,
    kind,
    amountInCents: amount,
    currency,
    usage,
    merchantUuid,
    done: false,
  };
  c.get('state').webCheckouts.set(checkout.uuid, checkout);
  return send(c, checkoutAnswer(c, checkout));
}
checkoutRoutes.post('/v3/api/checkout/create-vc', (c) => createCheckout(c, 'multiuse-card'));
checkoutRoutes.post('/v3/api/checkout/create-pr', (c) => createCheckout(c, 'on-demand-vc'));

// The pattern takes exactly 36 hex digits and hyphens, so other words at this place in the path
// aren't read as a uuid.
checkoutRoutes.get('/v3/api/checkout/:uuid{[0-9a-f-]{36}}', (c) => {
  const shopper = member(c);
  const checkout = c.get('state').webCheckouts.get(c.req.param('uuid'));
  if (checkout?.shopperId !== shopper.id) throw notFound('checkout');
  return send(c, checkoutAnswer(c, checkout));
});

/** Stores of the premium plan lend half of the limit. */
checkoutRoutes.get('/v1/get-merchant-spending-power/:uuid', (c) => {
  const shopper = member(c);
  const share = findStore(c.req.param('uuid')).is_premium ? 0.5 : 1;
  // Rounded down to stay in whole cents: half of 15001 is 7500.
  const available = Math.floor(availableLimit(shopper) * share);
  return send(c, {
    merchant_spending_power: Math.floor(shopper.creditLimitInCents * share),
    available_merchant_spending_power: available,
    decline_code: available > 0 ? '' : 'no_spending_power',
  });
});

checkoutRoutes.get('/v1/counteroffer/example', (c) => {
  const current = availableLimit(member(c));
  // With nothing left of the limit there is no increase either, and the list of plans stays empty.
  const increase = current > 0 ? STRETCH : 0;
  const payments = increase ? stretchedPayments(current + increase, current) : [];
  return send(c, {
    increased_spending_power_in_cents: increase,
    current_spending_power_in_cents: current,
    payment_plans: payments.map((cents) => ({ payment_amount_in_cents: cents })),
  });
});
