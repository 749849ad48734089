/*
 * Turns a benefit type into the handler for pressing it. Both possible targets are prepared up
 * front, since hooks can't run inside the returned function.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import { useLoadReferral } from '@/features/rewards/userReferral/model/useLoadReferral';
import { selectUserReferralAmount } from '@/features/rewards/userReferral/model/userReferralSelectors';
import { useOnSubscriptionPress } from '@/features/paying/vorplaPremium/model/usePlanPress';
import { isBenefitPressable } from './tierFunctions';

/** Where a benefit of that type leads; `undefined` for one that is only told. */
export function useBenefitPress(): (benefitType: string) => (() => void) | undefined {
  const navigation = useNavigation();
  const openPlans = useOnSubscriptionPress(navigation);
  const hasReward = useAppSelector(selectUserReferralAmount) > 0;
  // Asks for the referral data that `hasReward` depends on; until the amount is above 0, benefits
  // other than the subscription get no handler.
  useLoadReferral();
  return (benefitType) => {
    if (!isBenefitPressable(benefitType)) return undefined;
    if (benefitType === 'subscription') return openPlans;
    return hasReward ? () => navigation.navigate('UserReferral') : undefined;
  };
}
