/*
 * Gathers flags, cohorts, payment methods and standing from the store, and answers whether to show
 * the amount and whether to show how to get one. Both answers are false unless `useStanding` says
 * 'good'. They don't exclude each other: a cohort member with a limit of 0, the flow on and no
 * card gets both.
 */
import { ConfigMap } from '@/core/config/configMap';
import { useNoSpendingPowerFlow } from '@/core/flags/featureFlags';
import { selectShowsSpendingPower, selectShowsSpendingPowerAtStores } from '@/core/flags/questions';
import { useAppSelector } from '@/core/store/hooks';
import { isSpendingPowerShown } from '@/core/flags/cohortRules';
import {
  selectDefaultMethod,
  selectDownDefaultMethod,
  selectPaymentCards,
} from '@/features/shopper/paymentMethods/model/paymentMethodSelectors';
import {
  useCheckVorplaUp,
  useCheckVorplaUpEnabled,
} from '@/features/shopper/creditBuilding/model/membershipRules';
import { selectVorplaUp } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import { selectCohortTags } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useShowSpendingPowerFeature } from './useShowSpendingPowerFeature';
import { useStanding } from './useStanding';

/** Whether the shop tells the shopper what they can spend, or how they get something to spend. */
export function useShowSpendingPowerBanner() {
  const status = useAppSelector(selectVorplaUp);
  const isInCohort = useAppSelector((state) => isSpendingPowerShown(selectCohortTags(state)));
  const isInGoodStanding = useStanding() === 'good';
  const hasCard = useAppSelector((state) => selectPaymentCards(state).length > 0);
  const hasNoSpendingPowerFlow = useNoSpendingPowerFlow();

  const isFeatureOn = useAppSelector(selectShowsSpendingPower);
  const isMerchantFeatureOn = useAppSelector(selectShowsSpendingPowerAtStores);
  // Hooks are called inside this literal, in the order written, so none of its fields may become
  // conditional.
  const feature = useShowSpendingPowerFeature({
    downPaymentAccount: useAppSelector(selectDownDefaultMethod),
    scheduledPaymentAccount: useAppSelector(selectDefaultMethod),
    isVorplaUp: useCheckVorplaUp(status),
    vorplaUpEnabled: useCheckVorplaUpEnabled(status),
    merchantSpendingPowerFeatureEnable: isMerchantFeatureOn,
    spendingPowerFeatureEnable: isFeatureOn || (ConfigMap.isUserCA() && isMerchantFeatureOn),
  });

  // No record and a limit of 0 look the same from here on; only the `credit_limit` check in the
  // result tells them apart.
  const total = status?.credit_limit?.total_credit_limit_in_cents ?? 0;
  // With the flow on, a total of 5000 is enough by itself. A total of 0 needs the feature or the
  // cohort.
  const isShown = feature.showSpendingPowerFeature || isInCohort || (hasNoSpendingPowerFlow && total !== 0);
  return {
    showSpendingPower: isInGoodStanding && !!status?.credit_limit && isShown,
    showSpendingPowerGetStarted: isInGoodStanding && hasNoSpendingPowerFlow && total === 0 && !hasCard,
  };
}
