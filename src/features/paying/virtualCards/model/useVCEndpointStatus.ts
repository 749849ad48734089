/*
 * Combines a config toggle, the on-demand feature and the shopper's cohorts into one of three
 * answers.
 */
import { ConfigMap } from '@/core/config/configMap';
import { useOnDemandFeature } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsInVorplaLumivo } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { selectAreCohortsKnown } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';

/** Which kind of cards the shopper has. "initial" until that is known. */
export function useVCEndpointStatus(): 'legacy' | 'initial' | 'onDemandV2' {
  // React needs the same hooks on each render, so all three run before the first return.
  const isOnDemand = useOnDemandFeature();
  const isKnown = useAppSelector(selectAreCohortsKnown);
  const isLumivoMember = useAppSelector((state) => checkIfUserIsInVorplaLumivo(selectCohorts(state))[0]);
  // This comes before the cohort check, so with the toggle off nobody waits in "initial".
  if (!ConfigMap.getCurrent().toggles.onDemandV2Enabled) return 'legacy';
  if (!isKnown) return 'initial';
  return isOnDemand && !isLumivoMember ? 'onDemandV2' : 'legacy';
}
