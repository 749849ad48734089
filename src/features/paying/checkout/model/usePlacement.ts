import { useEffect } from 'react';
import { placements, roktEventEmitter } from '@/platform/postPurchaseOffers';
import { useDisableEventsForCA } from '@/core/flags/featureFlags';
import { getUserLanguage } from '@/core/i18n/contentTexts';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useIsInFront } from '@/components/hooks/useIsInFront';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getHomeAddress } from '@/features/shopper/profile/model/profileActions';
import { selectHomeAddress, selectProfile } from '@/features/shopper/profile/model/profileSelectors';
import { useRoktEvents } from './useRoktEvents';

/**
 * A partner's offer on a page that tells of a success. Call what it answers once that page has appeared. Shoppers whose
 * events are held back get no offer, nor do those who have gone elsewhere, or whose address isn't there in time.
 */
export function usePlacement(viewName: string, merchant: string): () => void {
  const dispatch = useAppDispatch();
  const isHeldBack = useDisableEventsForCA();
  const isInFront = useIsInFront();
  const profile = useAppSelector(selectProfile);
  const homeAddress = useAppSelector(selectHomeAddress);
  useRoktEvents();

  useEffect(() => {
    if (isHeldBack) return undefined;
    const subscription = roktEventEmitter.addListener('RoktCallback', ({ callbackValue }) => {
      if (callbackValue === 'onLoad') GAEventCatalog.Rokt.adSeen(viewName);
    });
    return () => subscription.remove();
  }, [isHeldBack, viewName]);

  const isAddressDue = !!profile?.has_residency_address && !homeAddress;
  useEffect(() => {
    if (isAddressDue) dispatch(getHomeAddress());
  }, [dispatch, isAddressDue]);

  return () => {
    if (!profile || isHeldBack || !isInFront) return;
    GAEventCatalog.Rokt.adLoadAttempt(viewName);
    if (profile.has_residency_address && !homeAddress) return;
    placements.execute(viewName, {
      email: profile.email ?? '',
      firstname: profile.first_name ?? '',
      lastname: profile.last_name ?? '',
      mobile: profile.phone ?? '',
      country: profile.country_code ?? '',
      locale: i18n.locale,
      language: getUserLanguage(),
      billingzipcode: (profile.has_residency_address && homeAddress?.postal_code) || '',
      merchant,
    });
  };
}
