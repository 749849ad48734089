import { useLumivoWithServiceFeeEnabled, useOnDemandFeature } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsInLumivoWithServiceFeeMemberCohort } from '@/core/flags/cohortRules';

/** Each amount that this shopper asks for gets a card of its own. */
export function useSingleUseMode(): boolean {
  const isOnDemand = useOnDemandFeature();
  const hasServiceFeePlan = useLumivoWithServiceFeeEnabled();
  const isMember = useAppSelector((state) =>
    checkIfUserIsInLumivoWithServiceFeeMemberCohort(state.storeDirectorySlice.userCohorts),
  );
  return isOnDemand || (hasServiceFeePlan && isMember);
}
