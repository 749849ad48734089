import { TIER_NAMES, tierIdOf } from '../model/tierConstants';
import type { PaymentStreakTierId } from '../model/types';

type Shown = {
  /** The shopper's own. */
  tier: string | null;
  /** The one to look at, if not their own. */
  tierOverride?: string;
  /** When given, nothing is open before it turns true. */
  enableCollapsibleAutoOpen?: boolean;
};

export type TierSection = { id: PaymentStreakTierId; isOwn: boolean; isLocked: boolean; isOpen: boolean };

export function tierSectionsOf({
  tier,
  tierOverride,
  enableCollapsibleAutoOpen = true,
}: Shown): TierSection[] {
  const ids = TIER_NAMES.map(tierIdOf);
  const reached = ids.findIndex((id) => id === tier);
  const looked = tierOverride || tier;
  return ids.map((id, position) => ({
    id,
    isOwn: id === tier,
    isLocked: position > reached,
    isOpen: enableCollapsibleAutoOpen && id === looked,
  }));
}
