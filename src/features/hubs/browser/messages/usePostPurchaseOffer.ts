/*
 * Tests each new address of the page against the patterns from the remote config. When one
 * matches, it shows the placement, asks for the purchase requests again and reloads the spending
 * power. The effect runs on the address alone, and the set of seen addresses lets each non-empty
 * one through once while the component is mounted.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { captureException } from '@/platform/crashReporting';
import { useGetsSingleUseCard } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useReloadSpendingPower } from '@/features/paying/amounts/model/useReloadSpendingPower';
import {
  getOnDemandPurchaseRequestsRequest,
  getPurchaseRequestsRequest,
} from '@/features/paying/virtualCards/model/inStoreSlice';
import { RoktViewName } from '@/features/paying/checkout/model/placementViews';
import { usePlacement } from '@/features/paying/checkout/model/usePlacement';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { Store } from '@/features/stores/storeDirectory/model/types';

/** On a store's thank-you page, shows a partner's offer, and loads the cards and the spending power anew. */
export function usePostPurchaseOffer(url: string, merchant: Store | null): void {
  const patterns = useAppSelector(selectAdminDashRemoteConfig)?.roktConfirmUrls;
  const dispatch = useAppDispatch();
  const getsSingleUseCard = useGetsSingleUseCard();
  const reloadSpendingPower = useReloadSpendingPower();
  const showOffer = usePlacement(RoktViewName.RoktExperience, merchant?.name ?? '');

  // As an effect event it reads the latest patterns, flag and callbacks, so a change in any of
  // them doesn't run the effect again.
  const handleRoktInitialization = useEffectEvent((address: string) => {
    if (!Array.isArray(patterns)) return;
    try {
      // A pattern that is no valid expression throws here, so the catch reports it and neither
      // offer nor reload follows.
      const matching = patterns.filter((pattern) => new RegExp(pattern, 'g').test(address));
      matching.forEach(showOffer);
      if (matching.length === 0) return;
      dispatch(getsSingleUseCard ? getOnDemandPurchaseRequestsRequest() : getPurchaseRequestsRequest());
      reloadSpendingPower();
    } catch (error) {
      captureException(error);
    }
  });
  // Who comes back to the page from another one has had the offer.
  const seen = useRef(new Set<string>());
  useEffect(() => {
    if (!url || seen.current.has(url)) return;
    // Noted before the check, whether or not a pattern matches.
    seen.current.add(url);
    handleRoktInitialization(url);
  }, [url]);
}
