import { TIER_NAMES, tierIdOf } from './tierConstants';
import type { PaymentStreakTierId } from './types';

/** The badge of a tier that is known by its name only. */
export function usePaymentStreakIcon(tierName: string | null | undefined): PaymentStreakTierId | null {
  const tier = TIER_NAMES.find((name) => name === tierName?.toLowerCase());
  return tier ? tierIdOf(tier) : null;
}
