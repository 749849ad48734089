import { useEffect } from 'react';
import { usePaymentStreakFeature } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getUserReferralLinkRequest, getUserReferralLinkRequestV2 } from '../userReferralActions';
import { selectUserReferralLink } from '../userReferralSelectors';

/** For a screen that shows the invitation or its reward. The function asks once more. */
export function useLoadReferral(): () => void {
  const dispatch = useAppDispatch();
  const isLoaded = useAppSelector((state) => !!selectUserReferralLink(state));
  // Only where streaks are on does a friend's reward differ from the shopper's, which the older call can't tell.
  const request = usePaymentStreakFeature() ? getUserReferralLinkRequestV2 : getUserReferralLinkRequest;
  useEffect(() => {
    if (!isLoaded) dispatch(request());
  }, [dispatch, isLoaded, request]);
  return () => void dispatch(request());
}
