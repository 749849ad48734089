import { tierNameOf } from '../model/tierConstants';
import type { PaymentStreakActivity, PaymentStreakTier } from '../model/types';

/** In the shopper's language, by what the back end calls it. */
export type EventTexts = { tier_change?: Record<string, string>; payment_event?: Record<string, string> };

/** Why points came or went, or the tier changed. */
export function captionOf(
  texts: EventTexts | null | undefined,
  { tier_change_tier, type, result }: PaymentStreakActivity,
): string | undefined {
  if (!texts) return undefined;
  if (tier_change_tier && type) return texts.tier_change?.[type];
  if (!result) return undefined;
  return texts.payment_event?.[result] ?? texts.payment_event?.[`${result}|${type ?? ''}`];
}

const changes: Record<string, 'upgrade' | 'downgrade' | 'reset' | undefined> = {
  upgrade: 'upgrade',
  downgrade: 'downgrade',
  timeout: 'downgrade',
  reset: 'reset',
  reset_timer: 'reset',
};

export const tierChangeOf = (type = '') => (Object.hasOwn(changes, type) ? changes[type] : undefined);

/** "+1", "-2". */
export const signedPoints = (points: number) => (points < 0 ? `${points}` : `+${points}`);

/** How much of a tier's points the shopper has: "5/20". */
export function getTierPointsText(tier: PaymentStreakTier, points: number): string {
  const start = tier.min_points ?? 0;
  const end =
    tierNameOf(tier.cohort_tag) === 'onyx'
      ? start + (tier.maintain_points_setting ?? 0)
      : (tier.next_tier_points ?? 0);
  const span = end - start;
  return `${Math.min(Math.max(points - start, 0), span)}/${span}`;
}

/** Activities have no id of their own. */
export function activityKey(activity: PaymentStreakActivity, index: number): string {
  const { event_date, payment_id, tier_change_tier } = activity;
  if (!event_date) return `Activity-${index}`;
  return `Activity-${payment_id || tier_change_tier || 'event'}${event_date}${index}`;
}
