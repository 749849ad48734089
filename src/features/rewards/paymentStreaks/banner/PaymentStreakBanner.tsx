/*
 * Shows the home of two figures, spending power and payment streak, or a single wide streak row.
 * The spending power side is either a live figure or an invitation to add a payment method,
 * depending on the props. The streak side reads the store, falls back to a summary saved on the
 * device for its count, and chooses the screen to open when pressed. The tiles take the banner's
 * props unchanged, and each picks what it needs.
 */
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { trackConversion } from '@/platform/experiments';
import { useEnableAddCardBottomSheet, useIsStandardUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import {
  getPaymentStreakOnboardingModalSeen,
  getStoredPaymentStreaksSummary,
  setPaymentStreakOnboardingModalSeen,
} from '@/core/storage/appStorage';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { CircularProcessIndicatorIcon } from '@/components/icons/CircularProcessIndicatorIcon';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { caculateAvailableSpendingPowerLimitPercentageByTotal } from '@/features/paying/spendingPower/model/spendingPowerHelpers';
import type { VorplaUpStatus } from '@/features/shopper/creditBuilding/model/types';
import { GetSpendingPowerModal } from '@/features/paying/spendingPower/sheets/GetSpendingPowerModal';
import { selectIsDelinquent } from '@/features/shopper/profile/model/profileSelectors';
import { usePendingCount, useStreakSummary } from '../useStreak';
import { paymentStreaksCircularProgressbarValue, paymentStreaksCountString } from '../tierFunctions';
import type { PaymentStreakSummary } from '../model/types';
import { BannerTile } from './BannerTile';
import { PaymentStreakCircularIndicator } from './PaymentStreakCircularIndicator';

type Props = {
  paymentStreakCohort: string;
  /** One wide row in place of two tiles. */
  onlyPaymentStreak?: boolean;
  showGetStartSpendingPower?: boolean;
  vorplaUpCreditLimit?: VorplaUpStatus['credit_limit'];
  handleNavigateToVorplaSpendingPower?: () => void;
  displayAddCardBottomSheet: () => void;
  setShowSignInSignUpModal?: (isShown: boolean) => void;
};

/** The shopper's spending power beside their payment streak, or the streak alone. */
export function PaymentStreakBanner(props: Props) {
  const { onlyPaymentStreak, showGetStartSpendingPower } = props;
  // The empty dependency list reports the banner once per mount, not on each render.
  useEffect(() => {
    GAEventCatalog.PaymentStreaks.PaymentStreakBannerShown();
  }, []);
  return (
    <View style={styles.banner}>
      {onlyPaymentStreak ? null : (
        <>
          {showGetStartSpendingPower ? <GetStartedTile {...props} /> : <SpendingPowerTile {...props} />}
          <View style={styles.divider} />
        </>
      )}
      <StreakTile {...props} />
    </View>
  );
}

function SpendingPowerTile({ vorplaUpCreditLimit: limit, handleNavigateToVorplaSpendingPower }: Props) {
  // A missing or zero total gives an empty ring without calling the helper, so no share is ever
  // taken of nothing. The amount below falls back to 0 in the same way.
  const share = limit?.total_credit_limit_in_cents
    ? caculateAvailableSpendingPowerLimitPercentageByTotal(limit)
    : 0;
  return (
    <BannerTile
      testID="spending-power-tile"
      picture={<CircularProcessIndicatorIcon icon="bolt" iconSize="medium" clockwise={false} value={share} />}
      label={i18n.t('spendingPower')}
      onPress={handleNavigateToVorplaSpendingPower}
    >
      <VorplaTextV2 dynamicType="Headline">
        {i18n.formatCents(limit?.available_credit_limit_in_cents ?? 0)}
      </VorplaTextV2>
    </BannerTile>
  );
}

function GetStartedTile({ displayAddCardBottomSheet, setShowSignInSignUpModal }: Props) {
  const navigation = useNavigation();
  const isStandardUser = useIsStandardUser();
  const hasAddCardSheet = useEnableAddCardBottomSheet();
  const [isExplaining, setExplaining] = useState(false);

  // Pressing the tile only opens the explanation and records it; adding a payment method starts
  // from the sheet's own button.
  function explain() {
    setExplaining(true);
    GAEventCatalog.SpendingPower.GetAccurateSpendingPowerShown('spending_power');
    trackConversion('spendingPowerAddPaymentMethod');
  }

  // Closes the explanation first, so it doesn't stay open beside what comes next. Then the order
  // of the checks matters: someone who isn't a standard user is sent to sign in before any card
  // form, the card sheet comes next where its flag is on, and the payment methods screen is the
  // fallback. If no sign-in setter was passed, the sheet just closes.
  function addPaymentMethod() {
    setExplaining(false);
    if (!isStandardUser) setShowSignInSignUpModal?.(true);
    else if (hasAddCardSheet) displayAddCardBottomSheet();
    else
      navigation.navigate('PaymentMethods', {
        openSetupPaymentMethod: true,
        checkForCreditLimitBeforeRedirecting: true,
        redirectToPreviousScreenOnSuccess: true,
        successButtonText: i18n.t('seeMySpendingPower'),
      });
  }

  return (
    <>
      <BannerTile
        testID="get-started-tile"
        picture={<CircularProcessIndicatorIcon icon="lock" iconSize="medium" disabled />}
        label={i18n.t('spendingPower')}
        onPress={explain}
      >
        <VorplaTextV2 dynamicType="Caption1" color="secondary" style={styles.link}>
          {i18n.t('getStarted')}
        </VorplaTextV2>
      </BannerTile>
      <GetSpendingPowerModal
        isVisible={isExplaining}
        onModalClose={() => setExplaining(false)}
        onContinueAddingPM={addPaymentMethod}
      />
    </>
  );
}

/** What the last start knew. One that can't be read is none. */
function useStoredSummary() {
  const [stored, setStored] = useState<PaymentStreakSummary | null>(null);
  useEffect(() => {
    // Runs once per mount. Parsing happens inside `then`, so broken JSON ends up in the same
    // `catch` as a failed read, and both leave null. Missing text leaves the starting null
    // untouched.
    getStoredPaymentStreaksSummary()
      .then((text) => (text ? setStored(JSON.parse(text)) : undefined))
      .catch(() => setStored(null));
  }, []);
  return stored;
}

/** The first press leads through the introduction. */
function useOpenStreak(isStandardUser: boolean) {
  const navigation = useNavigation();
  return async () => {
    GAEventCatalog.PaymentStreaks.PaymentStreakBannerClicked();
    // Comes before the storage read, so these users are led to the welcome page without touching
    // the flag.
    if (!isStandardUser) return navigation.navigate('PaymentStreaksWelcome');
    // Read anew on each press, so a flag set by an earlier press counts without a render. Any
    // value other than "yes" leads to the introduction.
    if ((await getPaymentStreakOnboardingModalSeen()) === 'yes') {
      return navigation.navigate('PaymentStreakStack', { screen: 'PaymentStreakView' });
    }
    // Navigates before the flag is written, so a slow write doesn't hold up the screen. If the
    // write fails, the introduction has still been shown and simply comes again next time.
    navigation.navigate('PaymentStreakStack', { screen: 'OnBoardingView' });
    await setPaymentStreakOnboardingModalSeen('yes');
  };
}

function StreakTile({ paymentStreakCohort: tier, onlyPaymentStreak: isWide }: Props) {
  const isStandardUser = useIsStandardUser();
  const isDelinquent = useAppSelector(selectIsDelinquent);
  const summary = useStreakSummary();
  const stored = useStoredSummary();
  // The loaded summary wins; the stored one bridges the time until it arrives, so the count
  // needn't start out blank. With neither, the tile shows no figure.
  const known = summary ?? stored;
  const pending = usePendingCount();
  const open = useOpenStreak(isStandardUser);
  // The progress helper is called twice, differing only in its last flag: false feeds the main
  // arc, true the paler one beneath it, which the wide row leaves out. Anyone who isn't a standard
  // user sees a fixed "0 / 5", whatever summary is at hand.
  return (
    <BannerTile
      testID="payment-streak-tile"
      isWide={isWide}
      picture={
        <PaymentStreakCircularIndicator
          paymentStreakTier={tier}
          iconSize="medium"
          clockwise={false}
          error={isDelinquent}
          value={paymentStreaksCircularProgressbarValue(summary, tier, pending, false)}
          lowerLevelValue={paymentStreaksCircularProgressbarValue(summary, tier, pending, true)}
          enableLowerLevelIndicator={!isWide}
        />
      }
      label={i18n.t('paymentStreak')}
      onPress={open}
    >
      <VorplaTextV2 dynamicType={isWide ? 'Subhead' : 'Headline'} color={isDelinquent ? 'error' : undefined}>
        {isStandardUser ? known && paymentStreaksCountString(known, tier) : '0 / 5'}
      </VorplaTextV2>
    </BannerTile>
  );
}

/**
 * Built when the module loads, where hooks can't be called, so the colours come from the imported
 * `theme` and not from `useAppTheme`.
 */
const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    borderWidth: 1,
    borderRadius: 16,
    borderColor: theme.colors.borderLight,
    backgroundColor: theme.colors.backgrounds.white,
  },
  divider: { width: 1, backgroundColor: theme.colors.borderLight },
  link: { textDecorationLine: 'underline' },
});
