/*
 * Shows the tiers from the streak summary in a row and opens the comparison sheet for the one
 * pressed. The points and the shopper's own tier come from separate sources and are joined here
 * for each icon.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { PaymentStreakIconWithInfo } from '@/components/tiers/PaymentStreakIconWithInfo';
import { useFreshTier } from '../useStreak';
import { getPaymentStreakTierTranslation, getTierGradient } from '../tierFunctions';
import { getTierPointsText } from './activityHelpers';
import { BenefitsModal } from './BenefitsModal';

/** Every tier with the shopper's progress in it. A press tells what it brings. */
export function TiersHeader() {
  const theme = useAppTheme();
  const ownTier = useFreshTier();
  const summary = useAppSelector((state) => state.paymentStreakSlice.paymentStreakSummary);
  const [isOpen, setOpen] = useState(false);
  // The own tier is only the starting value and doesn't follow later changes. That is enough, as a
  // press sets the tier before it opens the sheet, and closing leaves it alone so the content
  // doesn't switch on the way out.
  const [selectedTier, setSelectedTier] = useState(ownTier ?? '');
  // Counts as 0 until the summary has arrived.
  const points = summary?.user_details?.current_points ?? 0;

  function onPressTier(tier: string) {
    GAEventCatalog.PaymentStreaks.PaymentStreakActivityViewTierClicked(tier);
    setSelectedTier(tier);
    setOpen(true);
  }

  return (
    <>
      <View style={styles.tiers}>
        {summary?.tier_list?.map((tier) => {
          // With 12 points, a middle tier running from 5 to 20 is unlocked and reads "7/15", while
          // one starting at 20 is locked and its progress is held at 0.
          const cohortTag = tier.cohort_tag ?? '';
          return (
            <PaymentStreakIconWithInfo
              key={cohortTag}
              onPressTier={() => onPressTier(cohortTag)}
              tier={{
                cohortTag,
                name: getPaymentStreakTierTranslation(cohortTag),
                pointText: getTierPointsText(tier, points),
                isCurrentTier: cohortTag === ownTier,
                locked: points < (tier.min_points ?? 0),
                backgroundGradient: getTierGradient(cohortTag, theme),
              }}
            />
          );
        })}
      </View>
      <BenefitsModal isVisible={isOpen} selectedTier={selectedTier} onCloseModal={() => setOpen(false)} />
    </>
  );
}

const styles = StyleSheet.create({
  tiers: { flexDirection: 'row', justifyContent: 'space-evenly', gap: Spacing.TWO },
});
