/*
 * Works out which plan brands a shopper's lists show. `premiumOf` folds the US and Canadian
 * premium checks into one pair of member and may-join; `usePlanBrands` weighs that pair against
 * the Lumivo pair and the feature questions from the store. Nothing is kept here: the flags are
 * worked out again on each render.
 */
import { useOnDemandFeature } from '@/core/flags/featureFlags';
import { selectHasExclusiveStores, selectHasLumivoPlan, selectHasPremiumPlan } from '@/core/flags/questions';
import { useAppSelector } from '@/core/store/hooks';
import * as cohortRules from '@/core/flags/cohortRules';
import type { Cohorts, Membership } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { selectInAppExclusiveStores } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import type { PlanBrandFlags } from '@/features/stores/storeDirectory/model/types';

/** The premium plan of either country. */
export function premiumOf(cohorts: Cohorts): Membership {
  const [us, ca] = [cohortRules.checkIfUserIsPremium(cohorts), cohortRules.checkIfUserIsCAPremium(cohorts)];
  // The pairs merge place by place: [false, true] for the US and [true, false] for Canada give
  // [true, true], so a member can also come out as someone who may join.
  return [us[0] || ca[0], us[1] || ca[1]];
}

/** Which of the plans' brands this shopper's lists show. A member of one plan isn't shown the other's. */
export function usePlanBrands() {
  const cohorts = useAppSelector(selectCohorts);
  const hasPremiumPlan = useAppSelector(selectHasPremiumPlan);
  const hasLumivoPlan = useAppSelector(selectHasLumivoPlan);
  const hasExclusiveStores = useAppSelector(selectHasExclusiveStores);
  const hasExclusives = useAppSelector((state) => selectInAppExclusiveStores(state).length > 0);
  const isOnDemand = useOnDemandFeature();
  const [isPremium, mayJoinPremium] = premiumOf(cohorts);
  const [isLumivo, mayJoinLumivo] = cohortRules.checkIfUserIsInVorplaLumivo(cohorts);

  // Being in Lumivo rules premium out even for a premium member, while premium membership only
  // takes away the invitation to Lumivo. Someone in both plans therefore sees Lumivo alone.
  const isShowPremium = hasPremiumPlan && !isLumivo && (isPremium || mayJoinPremium);
  const isShowLumivo = hasLumivoPlan && (isLumivo || (mayJoinLumivo && !isPremium));
  const shouldShowInAppExclusiveBrands = hasExclusiveStores && hasExclusives;
  const brands: Required<PlanBrandFlags> = {
    isShowPremium,
    isShowLumivo,
    shouldShowInAppExclusiveBrands,
    shouldShowPremiumBrands: shouldShowInAppExclusiveBrands && isShowPremium,
  };
  // A member of neither plan who may join both can get both brand flags as true, and then the
  // pills stay off.
  return { brands, hasPremiumPills: isShowPremium && !isShowLumivo && !isOnDemand };
}
