/*
 * Splits the shopper's cohorts into membership and permission to join, and lets either be true
 * only while the plan's flag is on.
 */
import { selectHasLumivoPlan } from '@/core/flags/questions';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsInVorplaLumivo } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';

/** Neither, while the plan is switched off. */
export function useLumivoStanding() {
  const isPlanOn = useAppSelector(selectHasLumivoPlan);
  const [isMember, mayJoin] = checkIfUserIsInVorplaLumivo(useAppSelector(selectCohorts));
  return { isMember: isPlanOn && isMember, mayJoin: isPlanOn && mayJoin };
}
