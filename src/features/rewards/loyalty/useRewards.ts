import { useCallback, useEffect, useEffectEvent } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectShopperId } from '@/core/store/shopperSelectors';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import * as menu from '@/features/shopper/profile/model/menuSlice';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { selectIsProfileMissing } from '@/features/shopper/profile/model/profileSelectors';
import { getVorplaSpendsEarningRequest } from '@/features/rewards/spends/model/vorplaSpendActions';
import {
  selectIsRedeemingPoints,
  selectLoyaltyMember,
  selectRedemption,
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

/** Turning points into spend balance. What came of it is said once, and forgotten with the screen. */
export function useRedemption() {
  const dispatch = useAppDispatch();
  const member = useAppSelector(selectLoyaltyMember);
  const threshold = useAppSelector(selectRewardThreshold);
  const redemption = useAppSelector(selectRedemption);
  const failure = useAppSelector(selectRedemptionFailure);
  const isRedeeming = useAppSelector(selectIsRedeemingPoints);
  const redeemable = redeemableOf(member?.points, threshold);

  const tell = useEffectEvent(() => {
    if (!redemption) return;
    const amount = i18n.formatCents(redemption.amount_in_cents, { strip_insignificant_zeros: true });
    dispatch(setGlobalSnackBar({ text: i18n.t('vorplaRewards.redeemed', { amount }) }));
    dispatch(menu.clearRedemption());
  });
  useEffect(() => tell(), [redemption]);
  useEffect(
    () => () => {
      dispatch(menu.clearRedemption());
    },
    [dispatch],
  );

  return {
    redeemable,
    failure,
    isRedeeming,
    redeem: () => {
      if (redeemable) dispatch(menu.redeemRewardsPointsRequest({ points: redeemable.points }));
    },
  };
}
