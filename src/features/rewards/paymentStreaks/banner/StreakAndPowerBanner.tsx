/*
 * Picks at most one banner from the user flag, the tier and the spending power state, and wraps it
 * in the caller's style. The choice has a fixed order: whoever isn't a standard user gets the gold
 * streak banner, then comes the shopper's own streak, then spending power, then the offer to get
 * it started. The hooks run before the choice on each render, and the host's two callbacks go to
 * the banners that can open a sheet.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { GetStartSpendingPowerBanner } from '@/features/paying/spendingPower/GetStartSpendingPowerBanner';
import { SpendingPowerBanner } from '@/features/paying/spendingPower/SpendingPowerBanner';
import { useShowPaymentStreaksBanner } from '@/features/paying/spendingPower/model/useShowPaymentStreaksBanner';
import { useShowSpendingPowerBanner } from '@/features/paying/spendingPower/model/useShowSpendingPowerBanner';
import { selectVorplaUp } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import { useLoadStreak, useTier } from '../useStreak';
import { tierIdOf } from '../model/tierConstants';
import { PaymentStreakBanner } from './PaymentStreakBanner';

type Props = {
  /** Both open a sheet that the host draws, because signing in or adding a card can remove this banner meanwhile. */
  onSignIn: () => void;
  onAddCard: () => void;
  style?: StyleProp<ViewStyle>;
};

/** Chooses the banner that fits the shopper, for the shop and the account tab. Without one it takes no room. */
export function StreakAndPowerBanner({ onSignIn, onAddCard, style }: Props) {
  const navigation = useNavigation();
  const isStandardUser = useIsStandardUser();
  const limit = useAppSelector(selectVorplaUp)?.credit_limit;
  const { showSpendingPower: hasPower, showSpendingPowerGetStarted } = useShowSpendingPowerBanner();
  const tier = useTier();
  // The hook stands first in the chain, so that && can't skip it and upset the order of hooks. The
  // tier has to be known too, as it becomes the banner's cohort.
  const hasStreak = useShowPaymentStreaksBanner() && isStandardUser && !!tier;
  useLoadStreak(hasStreak);

  // The comparison with 0 is strict: while no limit is known, undefined === 0 is false and the
  // offer waits. A total of 0 cents allows it, a total of 5000 doesn't.
  const canGetPower = !hasPower && showSpendingPowerGetStarted && limit?.total_credit_limit_in_cents === 0;
  const openPower = () => navigation.navigate('VorplaSpendingPower');
  const sheets = { displayAddCardBottomSheet: onAddCard, setShowSignInSignUpModal: onSignIn };

  function choose() {
    if (!isStandardUser) {
      return (
        <PaymentStreakBanner paymentStreakCohort={tierIdOf('gold')} showGetStartSpendingPower {...sheets} />
      );
    }
    // A streak wins over spending power, which then only shapes this banner: with neither power
    // nor the chance to get it, the streak stands alone.
    if (hasStreak) {
      return (
        <PaymentStreakBanner
          paymentStreakCohort={tier}
          onlyPaymentStreak={!hasPower && !canGetPower}
          showGetStartSpendingPower={canGetPower}
          vorplaUpCreditLimit={limit}
          handleNavigateToVorplaSpendingPower={openPower}
          {...sheets}
        />
      );
    }
    // The banner can't be drawn without a limit. If it is missing, nothing shows at all, because
    // canGetPower is false whenever hasPower is true.
    if (hasPower && limit) {
      const press = () => {
        GAEventCatalog.SpendingPower.SpendingPowerBannerPressed();
        openPower();
      };
      return <SpendingPowerBanner userLimit={limit} onPress={press} />;
    }
    return canGetPower ? (
      <GetStartSpendingPowerBanner displayAddCardBottomSheet={sheets.displayAddCardBottomSheet} />
    ) : null;
  }

  // Called as a function and not rendered as a component, so that null is visible here and the
  // styled View can be left out with it.
  const banner = choose();
  return banner ? <View style={style}>{banner}</View> : null;
}
