/*
 * Turns the streak summary from the back end into what the screens show: a count as text, a
 * percentage for the progress bar, payments left, and the tier's title and gradient. The figures
 * are read through `countsOf`, so a missing summary or field arrives as `undefined` and each
 * function settles on its own default. The functions hold no state.
 */
import { i18n } from '@/core/i18n/i18n';
import type { AppTheme } from '@/components/styles/theme';
import { tierNameOf } from './model/tierConstants';
import type { PaymentStreakSummary } from './model/types';

type Summary = PaymentStreakSummary | null | undefined;
type TierId = string | null | undefined;

/**
 * `points`, `min` and `next` are running totals, not counts within the tier. Callers subtract
 * `min` to get what was earned in it.
 */
function countsOf(summary: Summary) {
  const tier = summary?.current_tier;
  return {
    points: summary?.user_details?.current_points,
    min: tier?.min_points,
    next: tier?.next_tier_points,
    toKeep: tier?.maintain_points,
    span: tier?.maintain_points_setting,
  };
}

/** It has no next tier: it is kept by earning a set number of points. */
const isTopTier = (tier: TierId) => tierNameOf(tier) === 'onyx';

/** Points earned within the tier, and how many it takes: "2 / 5". */
export function paymentStreaksCountString(summary: Summary, tier: TierId): string {
  // With 12 points, `min` 10 and `next` 15 this gives "2 / 5".
  const { points, min, next, toKeep, span } = countsOf(summary);
  if (points !== undefined && min !== undefined) {
    const earned = points - min;
    if (next !== undefined) {
      return isTopTier(tier) && span !== undefined
        ? `${Math.min(earned, span)} / ${span}`
        : `${earned} / ${next - min}`;
    }
    // With no `next`, the goal is what is earned plus what is left: 25 points, `min` 20 and
    // `toKeep` 3 give "5 / 8".
    if (isTopTier(tier) && toKeep !== undefined) return `${earned} / ${earned + toKeep}`;
  }
  return '0 / 20';
}

/**
 * A whole of 0 or less gives 0 instead of a division by zero.
 */
const percent = (part: number, whole: number) =>
  whole > 0 ? Math.min(Math.max((part / whole) * 100, 0), 100) : 0;

/** 0 to 100. */
export function paymentStreaksCircularProgressbarValue(
  summary: Summary,
  tier: TierId,
  pendingCount: number,
  includePending: boolean,
): number {
  // `Infinity` makes the `earned > span` test below fail when there is no setting, so the share is
  // worked out instead.
  const { points, min, next, toKeep, span = Infinity } = countsOf(summary);
  if (points === undefined || min === undefined) return 0;
  const earned = points - min + (includePending ? pendingCount : 0);
  if (next !== undefined && next > 0) return percent(earned, next - min);
  if (!isTopTier(tier) || toKeep === undefined) return 0;
  // Pending payments raise `earned` but not the whole: 25 points, `min` 20, `toKeep` 3 and one
  // pending give 6 of 8, or 75%.
  return earned > span ? 100 : percent(earned, points + toKeep - min);
}

/** One point is one payment. */
export function paymentsForUpgrade(summary: Summary): number {
  const { points, next } = countsOf(summary);
  return points === undefined || next === undefined ? 0 : Math.max(next - points, 0);
}

/** "13 on-time payments" */
export const onTimePayments = (payments: number): string =>
  i18n.t(`onTimePayments.${i18n.formOf(payments)}`, { payments });

const titles = {
  bronze: 'bronzeTierTitle',
  silver: 'silverTireTitle',
  gold: 'goldTearTitle',
  platinum: 'platinumTierTitle',
  diamond: 'diamondTierTitle',
  onyx: 'onyxTierTitle',
} as const;

/**
 * `fallback` counts only for an unknown tier, and an empty one gives way to the bronze title.
 */
export function getPaymentStreakTierTranslation(tier: TierId, fallback?: string): string {
  const name = tierNameOf(tier);
  return name ? i18n.t(titles[name]) : fallback || i18n.t(titles.bronze);
}

export const getTierGradient = (tier: TierId, { colors }: AppTheme) =>
  colors.paymentStreak[tierNameOf(tier) ?? 'bronze'].backgroundGradient;

export const isBenefitPressable = (type: string) => type === 'referral' || type === 'subscription';
