import { useEffect } from 'react';
import { usePaymentStreakFeature } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getUserReferralLinkRequest, getUserReferralLinkRequestV2 } from './userReferralActions';
import { selectUserReferralLink } from './userReferralSelectors';

/** For a screen that shows the invitation or its reward. The function asks once more. */
export function useLoadReferral(): () => void {
  const dispatch = useAppDispatch();
  // Only where streaks are on does a friend's reward differ from the shopper's, which the older call can't tell. The
  // flag may come after that call has been answered.
  const hasStreaks = usePaymentStreakFeature();
  const request = hasStreaks ? getUserReferralLinkRequestV2 : getUserReferralLinkRequest;
  const isLoaded = useAppSelector(
    (state) => !!selectUserReferralLink(state) && (!hasStreaks || state.userReferral.isFriendsRewardKnown),
  );
  useEffect(() => {
    if (!isLoaded) dispatch(request());
  }, [dispatch, isLoaded, request]);
  return () => void dispatch(request());
}
