/*
 * Connects the rewards screen to the store: reading the membership, loading what the screen shows,
 * and redeeming points. Requests go out as actions, and their results come back through selectors.
 */
import { useCallback } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectShopperId } from '@/core/store/shopperSelectors';
import * as menu from '@/features/shopper/profile/model/menuSlice';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectIsProfileMissing } from '@/features/shopper/profile/model/profileSelectors';
import { getVorplaSpendsEarningRequest } from '@/features/rewards/spends/model/vorplaSpendActions';
import {
  selectIsRedeemingPoints,
  selectLoyaltyMember,
  selectRedemptionFailure,
  selectRewardThreshold,
} from '@/features/shopper/profile/model/menuSelectors';
import { redeemableOf } from './model/loyaltyHelpers';
import { getLoyaltyUserRequest } from './model/loyaltySlice';

/** The shopper's membership: `undefined` while it isn't known. */
export function useMembership() {
  const member = useAppSelector(selectLoyaltyMember);
  const { hasNeverJoined, hasLoyaltyUserFailed } = useAppSelector((state) => state.loyalty);
  const isProfileMissing = useAppSelector(selectIsProfileMissing);
  // A member in the store outweighs the flags, so a failed reload doesn't replace the page with an
  // error. `isMember` is false both for an inactive member and for who never joined.
  return {
    member,
    isMember: member ? member.active : hasNeverJoined ? false : undefined,
    hasFailed: !member && (hasLoyaltyUserFailed || isProfileMissing),
    havePointsFailed: member?.points === undefined && hasLoyaltyUserFailed,
  };
}

/** Each time the screen comes into view: points may have been earned or redeemed meanwhile. */
export function useLoadRewards(): () => void {
  const dispatch = useAppDispatch();
  const user_uuid = useAppSelector(selectShopperId);
  const load = useCallback(() => {
    // The other requests need the id, so the profile comes first. Once the id is there, `load` is
    // a new function, and `useFocusEffect` runs it without a further press.
    if (!user_uuid) {
      dispatch(getProfile());
      return;
    }
    dispatch(getLoyaltyUserRequest({ user_uuid }));
    dispatch(menu.getRewardThresholdRequest());
    dispatch(menu.getLoyaltyRulesRequest());
    dispatch(menu.getNumAccrualsForAchEnabledRequest({ user_uuid }));
    dispatch(getVorplaSpendsEarningRequest());
  }, [dispatch, user_uuid]);
  useFocusEffect(load);
  return load;
}

/** Turning points into spend balance. A failure from before, which was told elsewhere, isn't shown again. */
export function useRedemption() {
  const dispatch = useAppDispatch();
  const member = useAppSelector(selectLoyaltyMember);
  const threshold = useAppSelector(selectRewardThreshold);
  const failure = useAppSelector(selectRedemptionFailure);
  const isRedeeming = useAppSelector(selectIsRedeemingPoints);
  const redeemable = redeemableOf(member?.points, threshold);

  useFocusEffect(
    useCallback(() => {
      // The callback stays the same between renders. Otherwise this would run after each one and
      // wipe a new failure as soon as it appeared.
      dispatch(menu.clearRedemption());
    }, [dispatch]),
  );

  return {
    redeemable,
    failure,
    isRedeeming,
    redeem: () => {
      // Sends whole steps only: of 1240 points at 500 a step, 1000.
      if (redeemable) dispatch(menu.redeemRewardsPointsRequest({ points: redeemable.points }));
    },
  };
}
