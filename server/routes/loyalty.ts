/*
 * Runs the loyalty programme: joining, reactivating, reading points, and exchanging points for a
 * spend. All routes work on the one membership record that `loyaltyOf` gives for a shopper and
 * change it in place. Its `hasJoined` flag separates people who never joined from members whose
 * `active` is false.
 */
import { Hono } from 'hono';

import type { LoyaltyRules, LoyaltyUser, Redemption } from '@/features/shopper/profile/model/accountTypes';
import { loyaltyOf, loyaltyRules, PAYOUT } from '../data/loyalty';
import { addSpend, wordingIn } from '../data/spends';
import { member, memberNamed, notFound, readBody, Refusal, send, textOf, type ServerEnv } from '../http';

export const loyaltyRoutes = new Hono<ServerEnv>();

const base = '/v1/loyalty/v1';

loyaltyRoutes.post(`${base}/users`, async (c) => {
  const { user_uuid } = await readBody(c);
  const membership = loyaltyOf(memberNamed(c, textOf(user_uuid)));
  // Joining works once. A member who is inactive also gets 409 here and comes back through the
  // status route instead.
  if (membership.hasJoined) throw new Refusal(409, { error: 'already_a_member' });
  Object.assign(membership, { hasJoined: true, active: true });
  return send(c, {}, 201);
});

loyaltyRoutes.put(`${base}/users/:id/status/true`, (c) => {
  const membership = loyaltyOf(memberNamed(c, c.req.param('id')));
  // Someone who never joined gets 404, and only an inactive member passes both checks.
  if (!membership.hasJoined) throw notFound('membership');
  if (membership.active) throw new Refusal(409, { error: 'already_a_member' });
  membership.active = true;
  return send(c, {});
});

loyaltyRoutes.get(`${base}/users/:id`, (c) => {
  const { hasJoined, active, points } = loyaltyOf(memberNamed(c, c.req.param('id')));
  if (!hasJoined) throw notFound('membership');
  return send(c, { active, points } satisfies LoyaltyUser);
});

loyaltyRoutes.get(`${base}/redemptions/payout-rate`, (c) => send(c, PAYOUT));

loyaltyRoutes.post(`${base}/redemptions/redeem`, async (c) => {
  const shopper = member(c);
  const membership = loyaltyOf(shopper);
  const { points } = await readBody(c);
  // Points must be a positive multiple of one payout, which keeps the division below whole. Were a
  // payout 1000 points for 100 cents, 2000 would give 2 × 100 = 200 cents, and 1500 would be
  // refused.
  if (typeof points !== 'number' || points <= 0 || points % PAYOUT.points !== 0)
    throw new Refusal(400, { error: 'not_a_whole_payout' });
  // Checked before anything changes, so a refusal leaves both the points and the spends as they
  // were.
  if (!membership.active || membership.points < points)
    throw new Refusal(422, { error: 'not_enough_points' });
  membership.points -= points;
  const amount_in_cents = (points / PAYOUT.points) * PAYOUT.amount_in_cents;
  addSpend(shopper, { cents: amount_in_cents, days: 90, kind: 'points' });
  return send(c, { points: membership.points, amount_in_cents } satisfies Redemption);
});

loyaltyRoutes.get(`${base}/rules`, (c) => {
  const { locale } = member(c);
  // `says` is taken out of each rule and replaced by a description in the shopper's language.
  return send(
    c,
    loyaltyRules.map(({ says, ...rule }) => ({
      ...rule,
      description: wordingIn(locale, says),
    })) satisfies LoyaltyRules,
  );
});

loyaltyRoutes.get(`${base}/accruals/countByEventType/:id/ach_enabled`, (c) =>
  send(c, loyaltyOf(memberNamed(c, c.req.param('id'))).bankBonuses),
);

loyaltyRoutes.get('/v1/vorplaback/percentage/:merchant', (c) => {
  // The result is not needed, and the merchant plays no part: the percentage is 2 for every one.
  member(c);
  return send(c, { percentage: 2 });
});
