import { useOnDemandFeature } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import * as cohortRules from '@/core/flags/cohortRules';
import type { Cohorts, Membership } from '@/core/flags/cohortRules';
import { selectRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { PlanBrandFlags } from '@/features/stores/storeDirectory/model/types';

/** The premium plan of either country. */
export function premiumOf(cohorts: Cohorts): Membership {
  const [us, ca] = [cohortRules.checkIfUserIsPremium(cohorts), cohortRules.checkIfUserIsCAPremium(cohorts)];
  return [us[0] || ca[0], us[1] || ca[1]];
}

/** Which of the plans' brands this shopper's lists show. A member of one plan isn't shown the other's. */
export function usePlanBrands() {
  const cohorts = useAppSelector((state) => state.storeDirectorySlice.userCohorts);
  const flags = useAppSelector(selectRemoteConfig);
  const hasExclusives = useAppSelector((state) => state.storeDirectory.inAppExclusiveStores.length > 0);
  const isOnDemand = useOnDemandFeature();
  const [isPremium, mayJoinPremium] = premiumOf(cohorts);
  const [isLumivo, mayJoinLumivo] = cohortRules.checkIfUserIsInVorplaLumivo(cohorts);

  const isShowPremium = !!flags?.mobile_shopper_subscription_v1 && !isLumivo && (isPremium || mayJoinPremium);
  const isShowLumivo = !!flags?.mobile_1399_vorpla_lumivo && (isLumivo || (mayJoinLumivo && !isPremium));
  const shouldShowInAppExclusiveBrands = !!flags?.mobile_show_inappexclusive && hasExclusives;
  const brands: Required<PlanBrandFlags> = {
    isShowPremium,
    isShowLumivo,
    shouldShowInAppExclusiveBrands,
    shouldShowPremiumBrands: shouldShowInAppExclusiveBrands && isShowPremium,
  };
  return { brands, hasPremiumPills: isShowPremium && !isShowLumivo && !isOnDemand };
}
