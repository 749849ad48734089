import { StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import {
  checkIfUserIsInVorplaLumivo,
  checkIfUserIsPremium,
} from '@/features/storeDirectory/configuration/cohortRules';
import { useCurrentTabAndPage } from '@/features/storeDirectory/hooks/useCurrentTabAndPage';
import { JoinSubscriptionBanner } from '@/features/vorplaPremium/components/JoinSubscriptionBanner';
import { useOnSubscriptionPress } from '@/features/vorplaPremium/entry/usePlanPress';
import { selectCohorts } from '@/features/vorplaPremium/planSelectors';

/** For shoppers who may join a plan in place of asking for one card after the other. */
export function PlanInvitation({ flow, onLeave }: { flow: string; onLeave?: () => void }) {
  const cohorts = useAppSelector(selectCohorts);
  const { currentTab, currentPage } = useCurrentTabAndPage();
  const openPlans = useOnSubscriptionPress(useNavigation());
  const [, mayJoinLumivo] = checkIfUserIsInVorplaLumivo(cohorts);
  const [, mayJoinPremium] = checkIfUserIsPremium(cohorts);
  const plans = [mayJoinLumivo && 'lumivo', mayJoinPremium && 'premium'].filter(Boolean).join('_');
  if (!plans) return null;

  const join = () => {
    GAEventCatalog.OnDemand.JoinSubscriptionBannerPress(
      currentTab,
      flow,
      currentPage,
      'join_subscript_banner',
    );
    onLeave?.();
    openPlans();
  };
  return <JoinSubscriptionBanner subscriptionType={plans} onPress={join} containerStyle={styles.banner} />;
}

const styles = StyleSheet.create({ banner: { marginBottom: 0 } });
