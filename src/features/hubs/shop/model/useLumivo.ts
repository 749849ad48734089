import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsInVorplaLumivo } from '@/core/flags/cohortRules';

export function useLumivo() {
  const cohorts = useAppSelector((state) => state.storeDirectorySlice.userCohorts);
  const [isMember, isPreview] = checkIfUserIsInVorplaLumivo(cohorts);
  return { isMember, isPreview };
}

export function useOpenLumivo(): () => void {
  const navigation = useNavigation();
  return () => navigation.navigate('VorplaPremium', { screen: 'VorplaLumivoOnboardingPageV2' });
}
