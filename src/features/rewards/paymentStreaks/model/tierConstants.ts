/*
 * Turns a tier's name into its id and back, as with 'gold' and 'payment_streak_tier_gold'.
 */
import type { PaymentStreakTierId, TierName } from './types';

/** From the lowest to the highest. */
export const TIER_NAMES: TierName[] = ['bronze', 'silver', 'gold', 'platinum', 'diamond', 'onyx'];

export const tierIdOf = (name: TierName): PaymentStreakTierId => `payment_streak_tier_${name}`;

/**
 * Gives undefined for null and for an id that no listed name produces.
 */
export const tierNameOf = (id: string | null | undefined) => TIER_NAMES.find((name) => tierIdOf(name) === id);
