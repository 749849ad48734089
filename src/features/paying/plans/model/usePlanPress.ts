/*
 * Gives screens ready callbacks for their ways into a plan. The hooks gather cohorts and waitlist
 * switches from the store while rendering, and the callbacks hand them to the helpers, which do
 * the navigating. A press therefore uses the values of the render that made its callback.
 */
import { ConfigMap } from '@/core/config/configMap';
import { useSubscriptionWaitlistV2Feature } from '@/core/flags/featureFlags';
import { selectHasPlanWaitlist } from '@/core/flags/questions';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsInVorplaLumivo } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import {
  handleOnLumivoPress,
  handleOnSubscriptionPress,
  type PlanNavigation,
  type WaitlistSwitches,
} from './planEntryHelpers';

export function useWaitlistSwitches(): WaitlistSwitches {
  const isFlagged = useAppSelector(selectHasPlanWaitlist);
  // The first waitlist needs both the configuration's toggle and the shopper's flag; the second
  // has a flag of its own. The hook below is called on every render, whatever the first switch
  // says, as React requires.
  return {
    showSubscriptionWaitlist: ConfigMap.getCurrent().toggles.subscriptionWaitlistEnabled && isFlagged,
    showSubscriptionWaitlistV2: useSubscriptionWaitlistV2Feature(),
  };
}

/** For a way into any plan. The callback takes a new member on from the join screen. */
export function useOnSubscriptionPress(
  navigation: PlanNavigation,
  onJoiningSuccessFromAppToAppFlow?: () => void,
) {
  const cohorts = useAppSelector(selectCohorts);
  const switches = useWaitlistSwitches();
  return () => handleOnSubscriptionPress(navigation, cohorts, switches, { onJoiningSuccessFromAppToAppFlow });
}

/** For a way into Lumivo alone, whatever else the shopper may join. */
export function useOnLumivoPress(navigation: PlanNavigation) {
  // The pair is membership first, then the preview that lets a shopper join.
  const [isUserInVorplaLumivo, isUserInVorplaLumivoPreview] = checkIfUserIsInVorplaLumivo(
    useAppSelector(selectCohorts),
  );
  const switches = useWaitlistSwitches();
  return () =>
    handleOnLumivoPress({ navigation, ...switches, isUserInVorplaLumivo, isUserInVorplaLumivoPreview });
}
