/*
 * Shows a banner for the plans that the shopper may join, and nothing if there are none. The
 * shopper's cohorts decide both which plans the banner names and, on a press, where
 * `handleOnSubscriptionPress` leads. A press is recorded first, then the host is told to leave,
 * and only then does joining begin.
 */
import { StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsInVorplaLumivo, checkIfUserIsPremium } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { JoinSubscriptionBanner } from '@/features/paying/plans/common/JoinSubscriptionBanner';
import { handleOnSubscriptionPress } from '@/features/paying/plans/model/planEntryHelpers';
import { useWaitlistSwitches } from '@/features/paying/plans/model/usePlanPress';
import type { JoinParams } from '@/features/paying/plans/joining/routes';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';

type Props = {
  flow: string;
  onLeave?: () => void;
  /** What comes after joining a plan, and what is called if the shopper decides against it. */
  join?: JoinParams & { onContinueWithoutSubscription?: () => void };
};

/** For shoppers who may join a plan in place of asking for one card after the other. */
export function PlanInvitation({ flow, onLeave, join = {} }: Props) {
  const cohorts = useAppSelector(selectCohorts);
  const { currentTab, currentPage } = useCurrentTabAndPage();
  const navigation = useNavigation();
  const switches = useWaitlistSwitches();
  const [, mayJoinLumivo] = checkIfUserIsInVorplaLumivo(cohorts);
  const [, mayJoinPremium] = checkIfUserIsPremium(cohorts);
  // A plan that can't be joined leaves false in the list and is filtered out. Both plans give
  // 'lumivo_premium', one gives its own name, and none gives an empty string, which ends the
  // rendering below.
  const plans = [mayJoinLumivo && 'lumivo', mayJoinPremium && 'premium'].filter(Boolean).join('_');
  if (!plans) return null;

  const press = () => {
    GAEventCatalog.OnDemand.JoinSubscriptionBannerPress(
      currentTab,
      flow,
      currentPage,
      'join_subscript_banner',
    );
    // Comes before the plan's entry, so that a host such as a sheet can begin to close before
    // anything else is opened.
    onLeave?.();
    handleOnSubscriptionPress(navigation, cohorts, switches, join);
  };
  return <JoinSubscriptionBanner subscriptionType={plans} onPress={press} containerStyle={styles.banner} />;
}

const styles = StyleSheet.create({ banner: { marginBottom: 0 } });
