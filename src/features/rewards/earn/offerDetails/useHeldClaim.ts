import { useState } from 'react';
import { useAppSelector } from '@/core/store/hooks';
import type { EarnOffer } from '../model/types';

/**
 * Whether the shopper holds the offer, and until when. The list of claimed offers is empty while it loads anew, and old
 * right after a change: what was done on this screen counts until the list has followed.
 */
export function useHeldClaim(offer: EarnOffer) {
  const listed = useAppSelector((state) =>
    state.earnSlice.claimedOffers.find(({ uuid }) => uuid === offer.uuid),
  )?.offer_accepted_expires_at;
  /** Empty: claimed, and the end isn't known yet. */
  const [expiresAt, setExpiresAt] = useState(offer.offerExpiresAt);
  const [ended, setEnded] = useState<string>();
  if (listed && listed !== expiresAt && listed !== ended) setExpiresAt(listed);

  return {
    isClaimed: expiresAt !== undefined,
    expiresAt,
    begin: () => setExpiresAt(''),
    end() {
      setEnded(expiresAt || listed);
      setExpiresAt(undefined);
    },
  };
}
