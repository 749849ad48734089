import { useEffect } from 'react';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { useAppDispatch } from '@/core/store/hooks';
import { getMissedPaymentsRequest } from '@/features/paying/orders/model/orderActions';
import { useFirstContent } from '@/features/shopper/splash/model/useFirstContent';

/**
 * For a screen with the banner that the app may open on without the shop ever being drawn. The cohorts come after the
 * first paint, and it is the shop that asks for overdue payments.
 */
export function useBannerFacts(): void {
  const dispatch = useAppDispatch();
  const isStandardUser = useIsStandardUser();
  useFirstContent(true);
  useEffect(() => {
    if (isStandardUser) dispatch(getMissedPaymentsRequest(0, 0));
  }, [dispatch, isStandardUser]);
}
