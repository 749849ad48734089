/*
 * Decides whether a benefit can be pressed and where it leads. The hook gathers navigation,
 * cohorts, waitlist switches and the referral amount once, then returns a plain function, which a
 * list can call for each benefit without breaking the rules of hooks.
 */
import { useNavigation } from '@react-navigation/native';
import { userNotEligbleForSubscription } from '@/core/flags/cohortRules';
import { useAppSelector } from '@/core/store/hooks';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { useLoadReferral } from '@/features/rewards/referrals/model/useLoadReferral';
import { selectUserReferralAmount } from '@/features/rewards/referrals/model/userReferralSelectors';
import { useOnSubscriptionPress, useWaitlistSwitches } from '@/features/paying/plans/model/usePlanPress';
import { isBenefitPressable } from './tierFunctions';

/** Where a benefit of that type leads; `undefined` for one that is only told. */
export function useBenefitPress(): (benefitType: string) => (() => void) | undefined {
  const navigation = useNavigation();
  const openPlans = useOnSubscriptionPress(navigation);
  // One switch that is on is enough.
  const hasWaitlist = Object.values(useWaitlistSwitches()).some(Boolean);
  const hasPlan = useAppSelector((state) => !userNotEligbleForSubscription(selectCohorts(state)));
  const hasReward = useAppSelector(selectUserReferralAmount) > 0;
  useLoadReferral();
  return (benefitType) => {
    if (!isBenefitPressable(benefitType)) return undefined;
    if (benefitType === 'subscription') return hasPlan || hasWaitlist ? openPlans : undefined;
    // While the amount is 0 a referral benefit has no handler, so it can't be pressed.
    return hasReward ? () => navigation.navigate('UserReferral') : undefined;
  };
}
