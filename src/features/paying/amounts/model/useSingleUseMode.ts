import { useLumivoWithServiceFeeEnabled, useOnDemandFeature } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsInLumivoWithServiceFeeMemberCohort } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';

/** Each amount that this shopper asks for gets a card of its own. */
export function useSingleUseMode(): boolean {
  const isOnDemand = useOnDemandFeature();
  const hasServiceFeePlan = useLumivoWithServiceFeeEnabled();
  const isMember = useAppSelector((state) =>
    checkIfUserIsInLumivoWithServiceFeeMemberCohort(selectCohorts(state)),
  );
  return isOnDemand || (hasServiceFeePlan && isMember);
}
