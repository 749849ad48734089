const tiers = ['bronze', 'silver', 'gold', 'platinum', 'diamond', 'onyx'] as const;

export type PaymentStreakTierId = `payment_streak_tier_${(typeof tiers)[number]}`;

/** The badge of a tier that is known by its name only. */
export function usePaymentStreakIcon(tierName: string | null | undefined): PaymentStreakTierId | null {
  const tier = tiers.find((name) => name === tierName?.toLowerCase());
  return tier ? `payment_streak_tier_${tier}` : null;
}
