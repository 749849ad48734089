/*
 * Joins three conditions that must all hold: the cohort, the feature flag and no identity check
 * outstanding.
 */
import { usePaymentStreakFeature } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsInPaymentStreakVisibleCohort } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { useIsPlaidFlowRequired } from '@/features/shopper/creditBuilding/model/plaidIdentityHooks';

/** Not while the shopper still has to show who they are. */
export function useShowPaymentStreaksBanner(): boolean {
  const isInCohort = useAppSelector((state) =>
    checkIfUserIsInPaymentStreakVisibleCohort(selectCohorts(state)),
  );
  const isFeatureOn = usePaymentStreakFeature();
  const isIdentityDue = useIsPlaidFlowRequired();
  // Joined only after the hooks have run: inside the `&&` chain, a false cohort would skip the
  // others and change the order of hooks between renders.
  return isInCohort && isFeatureOn && !isIdentityDue;
}
