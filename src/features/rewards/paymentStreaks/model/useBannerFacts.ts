import { useEffect } from 'react';
import { useIsStandardUser, usePlaidIdentityFeature } from '@/core/flags/featureFlags';
import { useAppDispatch } from '@/core/store/hooks';
import { getMissedPaymentsRequest } from '@/features/paying/orders/model/orderActions';
import { useFirstContent } from '@/features/shopper/splash/model/useFirstContent';
import { getPlaidIdentityStatusRequest } from '@/features/shopper/creditBuilding/model/plaidIdentitySlice';

/**
 * For a screen with the banner that the app may open on without the shop ever being drawn. The cohorts come after the
 * first paint, and it is the shop that asks for overdue payments and the identity check.
 */
export function useBannerFacts(): void {
  const dispatch = useAppDispatch();
  const isStandardUser = useIsStandardUser();
  const checksIdentity = usePlaidIdentityFeature() && isStandardUser;
  useFirstContent(true);
  useEffect(() => {
    if (isStandardUser) dispatch(getMissedPaymentsRequest(0, 0));
  }, [dispatch, isStandardUser]);
  useEffect(() => {
    if (checksIdentity) dispatch(getPlaidIdentityStatusRequest());
  }, [checksIdentity, dispatch]);
}
