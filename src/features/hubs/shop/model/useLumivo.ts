/*
 * Reads from the stored cohorts whether the shopper is a Lumivo member or a preview, and
 * separately hands out a function that opens the plan's onboarding page, nested in
 * `VorplaPremium`.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsInVorplaLumivo } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';

export function useLumivo() {
  const cohorts = useAppSelector(selectCohorts);
  const [isMember, isPreview] = checkIfUserIsInVorplaLumivo(cohorts);
  return { isMember, isPreview };
}

export function useOpenLumivo(): () => void {
  const navigation = useNavigation();
  return () => navigation.navigate('VorplaPremium', { screen: 'VorplaLumivoOnboardingPageV2' });
}
