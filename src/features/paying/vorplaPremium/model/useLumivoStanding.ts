/*
 * Masks both halves of the cohort answer with a remote config switch, so that the shopper's
 * cohorts count for something only while the switch is on.
 */
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsInVorplaLumivo } from '@/core/flags/cohortRules';
import { selectCohorts } from './planSelectors';

/** Neither, while the plan is switched off. */
export function useLumivoStanding() {
  const isPlanOn = useAppSelector((state) => !!state.storeDirectory.remoteConfig?.mobile_1399_vorpla_lumivo);
  const [isMember, mayJoin] = checkIfUserIsInVorplaLumivo(useAppSelector(selectCohorts));
  return { isMember: isPlanOn && isMember, mayJoin: isPlanOn && mayJoin };
}
