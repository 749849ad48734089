/*
 * Answers the app's requests about subscription plans: what is on sale, joining, changing and
 * cancelling, and the offers made to members who might leave. Checkouts are created here under a
 * new uuid and used up by the plan pages, whose routes are mounted along with these. Handlers find
 * the shopper, product or membership through the small helpers first, then read or change what
 * plansOf and membershipsOf give them. The renewal offer and the perk are statuses shared between
 * handlers: their own routes move them on, and cancelling takes back accepted ones.
 */
import { Hono } from 'hono';

import { VORPLA_SUBSCRIPTION_WAITLIST } from '@/core/flags/cohortRules';
import type { SubscriptionPerk, SubscriptionRenewOffer } from '@/features/paying/plans/model/types';
import { downAccountOf } from '../lender/loans';
import { addSpend } from '../data/spends';
import { phones } from '../data/phones';
import { cancelReasons } from '../data/plans';
import {
  done,
  member,
  memberNamed,
  notFound,
  readBody,
  recordsOf,
  Refusal,
  send,
  textOf,
  type Body,
  type Call,
  type ServerEnv,
} from '../http';
import { newUuid } from '../ids';
import {
  frequenciesOf,
  joinPlan,
  membershipsOf,
  planIdOf,
  plansOf,
  planToJoin,
  productsOnSale,
  toSubscription,
} from '../plans';
import { shopCountry } from '../shopCaller';
import type { Shopper } from '../state';
import { planPageRoutes } from './planPages';

export const planRoutes = new Hono<ServerEnv>().route('/', planPageRoutes);

const base = '/v1/subscription/v1';
/**
 * The pattern wants exactly 27 letters or digits, so a shorter or longer ID doesn't reach the
 * product handlers at all.
 */
const product = `${base}/products/:product{[0-9A-Za-z]{27}}`;
const user = `${base}/users/:user`;

const RENEWAL_COHORT = 'renewal_offer_20';
/**
 * Sets both the "20%" in the offer's name and the amount worked out from the price. The cohort's
 * name above spells out 20 separately and doesn't follow a change here.
 */
const RENEWAL_DISCOUNT = 20;
/**
 * These 1000 cents are the $10 written out in the perk's header and description, so the three have
 * to change together.
 */
const PERK_CENTS = 1000;
const PERK_COHORT = 'retention_perk_30_days';

/**
 * The `!` holds because each route that gets here has `:user` in its path; a new caller needs it
 * as well.
 */
const named = (c: Call) => memberNamed(c, c.req.param('user')!);
const onSale = (c: Call) => productsOnSale(c.get('caller').shopper, shopCountry(c));

/**
 * Searches only what productsOnSale gives for this shopper and country, so a product that isn't on
 * that list gets the same 404 as an unknown one.
 */
function productOf(c: Call) {
  const found = onSale(c).find(({ ID }) => ID === c.req.param('product'));
  if (!found) throw notFound('product');
  return found;
}

/**
 * The handlers for changing and cancelling write straight to `held` and save nothing afterwards.
 * They rely on membershipsOf handing out the stored objects themselves.
 */
function membershipOf(c: Call) {
  const shopper = named(c);
  const held = membershipsOf(shopper).find(({ id }) => id === c.req.param('subscription'));
  if (!held) throw notFound('subscription');
  return { shopper, held };
}

planRoutes.get(`${base}/products`, (c) => send(c, onSale(c)));
planRoutes.get(product, (c) => send(c, productOf(c)));
planRoutes.get(`${product}/plans`, (c) => send(c, productOf(c).Plans));

planRoutes.get(`${product}/plans/:plan`, (c) => {
  const plan = productOf(c).Plans.find(({ ID }) => ID === c.req.param('plan'));
  if (!plan) throw notFound('plan');
  return send(c, plan);
});

planRoutes.get(`${product}/cancel-reasons`, (c) => {
  // Called just for its 404 on an unknown product; the list of reasons doesn't depend on which
  // product it is.
  productOf(c);
  return send(c, cancelReasons);
});

planRoutes.post(`${user}/subscription`, async (c) => {
  const shopper = named(c);
  // Metadata may be missing, and the empty object then leaves checkout_uuid undefined instead of
  // failing. The cast proves nothing about the value, so it still goes through textOf.
  const body = await readBody(c);
  // Joined in a checkout, it is billed to the card that pays that order today.
  const { checkout_uuid } = (body.metadata ?? {}) as { checkout_uuid?: unknown };
  joinPlan(
    shopper,
    textOf(body.product_id),
    textOf(body.plan_id),
    downAccountOf(shopper, textOf(checkout_uuid)),
  );
  return send(c, {});
});

// Despite its path this answers at once and doesn't hold the request open: whoever gets `ready:
// false` has to ask again.
planRoutes.get(`${user}/subscriptions/new-subscription/wait`, (c) =>
  send(c, { ready: membershipsOf(named(c)).length > 0 }),
);

planRoutes.post('/v1/subscription/v2/checkouts', async (c) => {
  const shopper = member(c);
  const body = await readBody(c);
  const { plan } = planToJoin(shopper, textOf(body.product_id), textOf(body.plan_id));
  const uuid = newUuid();
  // The IDs are taken from the plan that planToJoin returned, not from the request. The plan page
  // reads them back by uuid, and the entry stays until its join route deletes it.
  plansOf(shopper).checkouts.set(uuid, { productId: plan.ProductID, planId: plan.ID });
  return send(c, { checkout_url: `/pages/checkout/plan?checkout=${uuid}` });
});

planRoutes.get(`${user}/subscriptions`, (c) => {
  const shopper = named(c);
  return send(
    c,
    membershipsOf(shopper).map((held) => toSubscription(shopper, held)),
  );
});

/**
 * Serves both cancelling and the separate cancel-reason route. The ID is checked before anything
 * is stored, so an unknown one leaves no trace. Reasons are appended, and sending one twice keeps
 * both.
 */
function keepReason(shopper: Shopper, body: Body) {
  const ID = textOf(body.ID);
  if (!cancelReasons.some((reason) => reason.ID === ID)) throw new Refusal(400, { ID: ['unknown_reason'] });
  plansOf(shopper).leavingReasons.push({
    ID,
    SelectedIndex: Number(body.SelectedIndex),
    Questions: recordsOf(body.Questions).map((one) => ({ ID: textOf(one.ID), Answer: textOf(one.Answer) })),
  });
}

planRoutes.delete(`${user}/subscriptions/:subscription`, async (c) => {
  const { shopper, held } = membershipOf(c);
  const body = await readBody(c);
  if (held.isCancelled) throw new Refusal(409, { error: 'already_cancelled' });
  // A reason is optional and recognised by the ID key. This has to run before isCancelled is set:
  // keepReason throws on an unknown ID, and the membership then goes on as before.
  if ('ID' in body) keepReason(shopper, body);
  held.isCancelled = true;
  // Who leaves gives up what they were given for staying.
  const plans = plansOf(shopper);
  // An offer that is open but not accepted stays open.
  if (plans.renewalOffer === 'accepted') plans.renewalOffer = null;
  // A perk that was already achieved keeps its status, so cancelling doesn't take away what was
  // earned.
  if (plans.perk === 'accepted') plans.perk = 'failed';
  return done(c);
});

planRoutes.patch(`${user}/subscriptions/:subscription`, async (c) => {
  const { held } = membershipOf(c);
  const body = await readBody(c);
  // A plan's ID is derived from the product and a frequency, so the way back is to work out the ID
  // for each frequency and compare.
  const frequency = frequenciesOf(held.product).find((one) => planIdOf(held.product, one) === body.plan_id);
  // Status "active" goes first: sent along with a plan_id it revives the membership and leaves the
  // frequency alone. A change of frequency needs a known plan and a membership that isn't
  // cancelled.
  if (body.status === 'active') held.isCancelled = false;
  else if (!frequency) throw new Refusal(400, { error: 'status_or_plan_required' });
  else if (held.isCancelled) throw new Refusal(400, { error: 'subscription_is_cancelled' });
  else held.frequency = frequency;
  return done(c);
});

planRoutes.post(`${user}/subscriptions/:subscription/cancel-reason`, async (c) => {
  keepReason(membershipOf(c).shopper, await readBody(c));
  return done(c);
});

planRoutes.post(`${user}/cohorts/:cohort`, (c) => {
  const shopper = named(c);
  const cohort = c.req.param('cohort');
  // The renewal cohort can be joined only while there is an offer; without one it gets the same
  // 404 as an unknown cohort. Accepting twice changes nothing further.
  if (cohort === VORPLA_SUBSCRIPTION_WAITLIST) shopper.cohorts.add(cohort);
  else if (cohort === RENEWAL_COHORT && plansOf(shopper).renewalOffer)
    plansOf(shopper).renewalOffer = 'accepted';
  else throw notFound('cohort');
  return done(c);
});

planRoutes.get(`${user}/offer/renew`, (c) => {
  const shopper = named(c);
  const { renewalOffer } = plansOf(shopper);
  // With several memberships, the offer is for the product of the highest rank. toSorted works on
  // a copy, so the shopper's list keeps its order.
  const held = membershipsOf(shopper).toSorted((one, other) => other.product.rank - one.product.rank)[0];
  if (!held || !renewalOffer) return send(c, []);
  // A price of 999 gives 999 * 80 / 100 = 799.2, and Math.floor makes the renewal amount 799.
  const offer: SubscriptionRenewOffer = {
    Accepted: renewalOffer === 'accepted',
    AcceptCohort: RENEWAL_COHORT,
    Offer: { Name: `${RENEWAL_DISCOUNT}%` },
    RenewAmount: Math.floor((held.product.prices[held.frequency]! * (100 - RENEWAL_DISCOUNT)) / 100),
  };
  return send(c, [offer]);
});

/**
 * Decides for both perk routes: without a perk, reading gives an empty list and changing gives a
 * 404. One fixed phone number qualifies whatever plan it holds.
 */
const hasPerk = (shopper: Shopper) =>
  shopper.phone === phones.ben ||
  membershipsOf(shopper).some((held) => held.product.cohort.includes('lumivo'));

planRoutes.get(`${user}/offer/perk`, (c) => {
  const shopper = named(c);
  if (c.req.query('type') !== 'retention' || !hasPerk(shopper)) return send(c, []);
  const status = plansOf(shopper).perk;
  // No days are counted here; the number shown follows from the status alone.
  const days = status === 'achieved' ? 30 : 6;
  const perk: SubscriptionPerk = {
    cohort: PERK_COHORT,
    type: 'retention',
    status,
    value: PERK_CENTS,
    duration_amount: 30,
    duration_unit: 'days',
    header: 'Stay 30 days, get $10',
    description: 'Keep your plan for 30 days and we’ll add $10 in Vorpla Spend.',
    days_reached_text: `${days} days\nreached`,
    days_needed_text: '30 days\nneeded',
  };
  return send(c, [perk]);
});

planRoutes.patch(`${user}/offer/perk/:cohort`, async (c) => {
  const shopper = named(c);
  const { status } = await readBody(c);
  const plans = plansOf(shopper);
  if (c.req.param('cohort') !== PERK_COHORT || !hasPerk(shopper)) throw notFound('perk');
  // Two moves are possible: to "accepted" from "available" or from "accepted" itself, so a
  // repeated request succeeds, and to "claimed" from "achieved".
  const isTaken = status === 'accepted' && ['available', 'accepted'].includes(plans.perk);
  const isCollected = status === 'claimed' && plans.perk === 'achieved';
  if (!isTaken && !isCollected) throw new Refusal(400, { status: ['not_possible'] });
  plans.perk = status;
  // isCollected was worked out before the status changed, so it still holds here. A second claim
  // finds "claimed" instead of "achieved" and is refused above, which keeps the money from being
  // added twice.
  if (isCollected) addSpend(shopper, { cents: PERK_CENTS, days: 90, kind: 'planPerk' });
  return done(c);
});

planRoutes.get('/subscription/users/:user/benefits', (c) => {
  named(c);
  return send(c, { url: '/pages/care-benefits' });
});
