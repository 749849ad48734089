/*
 * Reports a shopper's payment streak: points, tier and the payments behind them. The summary also
 * changes state, since it first promotes the shopper if the points allow it and then reads the
 * tier back; the other routes here write nothing themselves.
 */
import { Hono } from 'hono';

import type { PaymentStreakSummary } from '@/features/rewards/paymentStreaks/model/types';
import { daysLeftOf, paymentsOf, POINTS_TO_KEEP, pointsOf, tierOf, tiers } from '../data/streaks';
import { member, numberInQuery, send, type ServerEnv } from '../http';
import { newUuid } from '../ids';
import type { Shopper } from '../state';
import { dueInDays } from '../time';

export const streakRoutes = new Hono<ServerEnv>();

const base = '/v1/paymentstreaks/user';

/** Moves the shopper up to the tier that their points have reached, and leaves them an alert. */
function promote(shopper: Shopper, points: number): void {
  const held = tierOf(shopper);
  // Takes the highest tier reached, which needs `tiers` sorted by rising `min_points`.
  const reached = tiers.findLast((tier) => tier.min_points <= points);
  // Moves go upwards only, so a repeated call at the same points leaves no second alert.
  if (!reached || reached.id <= held.id) return;
  shopper.cohorts.delete(held.cohort_tag);
  shopper.cohorts.add(reached.cohort_tag);
  // Four alerts a tier, from the top tier down; the second of each is the upgrade.
  shopper.unseenAlerts.push({ alert_id: (tiers.length - reached.id) * 4 + 2, shopper_alert_id: newUuid() });
}

streakRoutes.get(`${base}/summary`, (c) => {
  const shopper = member(c);
  const points = pointsOf(shopper);
  // Has to come before `tierOf`, or the answer would show the old tier.
  promote(shopper, points);
  const tier = tierOf(shopper);
  const daysLeft = daysLeftOf(shopper);
  // `maintain_points` stops at 0. The timer spans 90 days: with 30 days left, it started 60 days
  // ago.
  return send(c, {
    user_details: { current_points: points },
    current_tier: {
      ...tier,
      maintain_points: Math.max(tier.min_points + POINTS_TO_KEEP - points, 0),
      tier_change_type: 'upgrade',
    },
    tier_expiration: {
      days_remaining: daysLeft,
      expiration_date: dueInDays(daysLeft),
      timer_start_date: dueInDays(daysLeft - 90),
    },
    tier_list: tiers,
  } satisfies PaymentStreakSummary);
});

streakRoutes.get(`${base}/pending`, (c) => send(c, { paid_payments: paymentsOf(member(c), 'pending') }));

streakRoutes.get(`${base}/pending-activity`, (c) => send(c, paymentsOf(member(c), 'pending')));

streakRoutes.get(`${base}/activity`, (c) => {
  const all = paymentsOf(member(c), 'counted');
  const from = Number(c.req.query('cursor')) || 0;
  const to = from + numberInQuery(c, 'limit', 10);
  // The cursor is a position as text: 25 payments with a limit of 10 give "10", then "20", then
  // none.
  return send(c, { activities: all.slice(from, to), next_cursor: to < all.length ? String(to) : undefined });
});

streakRoutes.post(`${base}/login`, (c) => {
  member(c);
  return c.body(null, 204);
});
