/*
 * Works out from the shopper's cohorts which larger plan is on offer, and supplies the action that
 * logs the press and opens the matching join screen. The compare modal uses the offer alone; the
 * upgrade card uses both.
 */
import { useNavigation } from '@react-navigation/native';
import { useAppSelector } from '@/core/store/hooks';
import { checkIfUserIsInVorplaLumivo, checkIfUserIsPremium } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { openCardTab, openShop } from '../model/planDestinations';
import { openJoinScreen } from '../model/planEntryHelpers';

/** Which larger plan the shopper may join. */
export function useOfferedUpgrade(): 'lumivo_premium' | 'lumivo' | 'premium' | undefined {
  const cohorts = useAppSelector(selectCohorts);
  // The second entry of each result tells whether the plan may be joined; the first isn't needed
  // here.
  const [, mayJoinPremium] = checkIfUserIsPremium(cohorts);
  const [, mayJoinLumivo] = checkIfUserIsInVorplaLumivo(cohorts);
  if (mayJoinLumivo) return mayJoinPremium ? 'lumivo_premium' : 'lumivo';
  return mayJoinPremium ? 'premium' : undefined;
}

/** The way from Orbix's own pages into a larger plan. */
export function useOrbixUpgrade() {
  const navigation = useNavigation();
  const offered = useOfferedUpgrade();
  const join = () => {
    // Keeps a press without an offer from logging or navigating.
    if (!offered) return;
    if (offered === 'lumivo') {
      GAEventCatalog.Orbix.OrbixJoinLumivoButtonPressedFromMembership();
      openJoinScreen(navigation, 'lumivo');
      return;
    }
    // Covers both remaining offers, 'premium' and 'lumivo_premium'.
    GAEventCatalog.Orbix.OrbixJoinPremiumButtonPressedFromMembership();
    if (offered === 'premium')
      openJoinScreen(navigation, 'premium', {
        // A premium offer ends in the shop, a joint one on the card tab.
        onJoiningSubscriptionSuccess: () => openShop(navigation, true),
      });
    else openJoinScreen(navigation, 'either', { onJoiningSuccessFromOrbix: () => openCardTab(navigation) });
  };
  return { offered, join };
}
