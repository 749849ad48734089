/*
 * Invites shoppers to a plan when their cohorts allow them to join at least one, and renders
 * nothing otherwise. The cohorts from the store decide which plans are named on the banner, and
 * the same cohorts go along to the press handler, which leads into joining.
 */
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
import { handleOnSubscriptionPress } from '@/features/vorplaPremium/entry/planEntryHelpers';
import { useWaitlistSwitches } from '@/features/vorplaPremium/entry/usePlanPress';
import type { JoinParams } from '@/features/vorplaPremium/joining/routes';
import { selectCohorts } from '@/features/vorplaPremium/planSelectors';

type Props = {
  flow: string;
  onLeave?: () => void;
  /** Where a new member goes on, and who doesn't join. */
  join?: JoinParams & { onContinueWithoutSubscription?: () => void };
};

/** For shoppers who may join a plan in place of asking for one card after the other. */
export function PlanInvitation({ flow, onLeave, join = {} }: Props) {
  const cohorts = useAppSelector(selectCohorts);
  const { currentTab, currentPage } = useCurrentTabAndPage();
  const navigation = useNavigation();
  const switches = useWaitlistSwitches();
  // Only the second item of the pair matters here: whether the shopper may join, not whether they
  // are a member.
  const [, mayJoinLumivo] = checkIfUserIsInVorplaLumivo(cohorts);
  const [, mayJoinPremium] = checkIfUserIsPremium(cohorts);
  // Plans that aren't open leave `false` behind, which the filter drops. Premium alone gives
  // "premium"; with both open, the two names are joined by an underscore in this fixed order; with
  // none, the result is empty and the banner is left out.
  const plans = [mayJoinLumivo && 'lumivo', mayJoinPremium && 'premium'].filter(Boolean).join('_');
  if (!plans) return null;

  const press = () => {
    GAEventCatalog.OnDemand.JoinSubscriptionBannerPress(
      currentTab,
      flow,
      currentPage,
      'join_subscript_banner',
    );
    // Runs before the plan flow opens, so that the caller can close or tidy up what it shows
    // first.
    onLeave?.();
    handleOnSubscriptionPress(navigation, cohorts, switches, join);
  };
  return <JoinSubscriptionBanner subscriptionType={plans} onPress={press} containerStyle={styles.banner} />;
}

const styles = StyleSheet.create({ banner: { marginBottom: 0 } });
