import type { RewardThreshold } from '@/features/shopper/profile/model/accountTypes';

type Rate = RewardThreshold | undefined;

/** Without a rate that makes sense nothing can be redeemed. */
const isUsable = (rate: Rate): rate is RewardThreshold =>
  !!rate && rate.points > 0 && rate.amount_in_cents > 0;

export const worthOf = (points: number, { points: step, amount_in_cents }: RewardThreshold) =>
  Math.floor(points / step) * amount_in_cents;

/** What can be redeemed now: as many whole steps as the points hold. Nothing while one of the two isn't known. */
export function redeemableOf(
  points: number | undefined,
  rate: Rate,
): { points: number; cents: number } | undefined {
  if (points === undefined || !isUsable(rate) || points < rate.points) return undefined;
  const whole = Math.floor(points / rate.points) * rate.points;
  return { points: whole, cents: worthOf(whole, rate) };
}

/** 0 to 1: how far the points are on the way to what can be redeemed. */
export function progressOf(points: number | undefined, rate: Rate): number {
  if (!points || !isUsable(rate)) return 0;
  return Math.min(Math.max(points / rate.points, 0), 1);
}
