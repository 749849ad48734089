/*
 * Compares each new page address with the confirmation patterns from the remote configuration and
 * shows the placement when one matches.
 */
import { useEffect, useEffectEvent } from 'react';
import { captureException } from '@/platform/crashReporting';
import { useAppSelector } from '@/core/store/hooks';
import { RoktViewName } from '@/features/purchaseRequestCheckout/placements/placementViews';
import { usePlacement } from '@/features/purchaseRequestCheckout/placements/usePlacement';
import { selectAdminDashRemoteConfig } from '@/features/storeDirectory/storeDirectorySelectors';
import type { Store } from '@/features/storeDirectory/types';

/** A partner's offer once the page in front is a store's thanks for an order. */
export function usePostPurchaseOffer(url: string, merchant: Store | null): void {
  const patterns = useAppSelector(selectAdminDashRemoteConfig)?.roktConfirmUrls;
  const showOffer = usePlacement(RoktViewName.RoktExperience, merchant?.name ?? '');

  // An effect event reads the latest patterns and showOffer without making the effect depend on
  // them. Patterns that arrive after the page are therefore first used at the next address.
  const handleRoktInitialization = useEffectEvent((address: string) => {
    if (!Array.isArray(patterns)) return;
    // A pattern that isn't a valid expression makes RegExp throw: the error is reported and the
    // patterns after it are skipped.
    try {
      for (const pattern of patterns) if (new RegExp(pattern, 'g').test(address)) showOffer();
    } catch (error) {
      captureException(error);
    }
  });
  useEffect(() => {
    if (url) handleRoktInitialization(url);
  }, [url]);
}
