/*
 * Turns the shopper's cohorts into the rows of a menu. Each rule answers a pair, membership first
 * and preview second; the memberships become rows that open a plan's account, and the previews
 * decide on one last row for joining. That row takes the fee plan's own route if it may be joined,
 * and otherwise the general one.
 */
import { useNavigation } from '@react-navigation/native';
import { useLumivoWithServiceFeeEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import * as rules from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { planNames } from './planConstants';
import type { PlanKind } from './types';
import { handleOnLumivoPress, openPlanAccount } from './planEntryHelpers';
import { useOnSubscriptionPress } from './usePlanPress';

/** For the account tab: a row for each plan that the shopper holds, and one for what they may join. */
export function usePlanMenuRows() {
  const navigation = useNavigation();
  const cohorts = useAppSelector(selectCohorts);
  const join = useOnSubscriptionPress(navigation);
  const hasFeePlan = useLumivoWithServiceFeeEnabled();
  const kinds = {
    premium: [rules.checkIfUserIsPremium(cohorts), rules.checkIfUserIsCAPremium(cohorts)],
    lumivo: [rules.checkIfUserIsInVorplaLumivo(cohorts), rules.checkIfUserIsInLumivoWithServiceFee(cohorts)],
    orbix: [rules.checkIfUserIsOrbix(cohorts)],
  };
  // The tuple sets the order of the rows. `some` joins a plan's variants, so a member of both
  // kinds of Lumivo still gets one row.
  const held = (['premium', 'lumivo', 'orbix'] as const)
    .filter((plan) => kinds[plan].some(([isMember]) => isMember))
    .map((plan) => ({
      plan,
      text: i18n.t('managePlan.menuRow', { plan: planNames[plan] }),
      onPress: () => openPlanAccount(navigation, plan),
    }));
  const [[, isLumivoPreview], [, isFeePreview]] = kinds.lumivo;
  // The fee plan's preview counts only with its flag on. That is why the next line adds it
  // separately instead of spreading all of `kinds.lumivo`.
  const mayJoinFeePlan = hasFeePlan && isFeePreview;
  const mayJoin = [...kinds.premium, kinds.lumivo[0]].some(([, isPreview]) => isPreview) || mayJoinFeePlan;
  // With previews of both premium and Lumivo, the row is named after Lumivo.
  const offered: PlanKind = isLumivoPreview || mayJoinFeePlan ? 'lumivo' : 'premium';
  const onPress = () =>
    mayJoinFeePlan
      ? handleOnLumivoPress({
          navigation,
          lumivoWithServiceFeeEnabled: true,
          isUserInLumivoWithServiceFeePreview: true,
          isUserInVorplaLumivoPreview: isLumivoPreview,
          isUserInPremiumPreview: kinds.premium[0][1],
        })
      : join();
  return mayJoin ? [...held, { plan: offered, text: i18n.t('managePlan.seePlans'), onPress }] : held;
}
