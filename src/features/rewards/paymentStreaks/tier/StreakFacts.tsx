/*
 * Shows up to three numbers about the streak as cards: points, pending payments and days left.
 * Each is taken from the summary or the pending count, and a fact without a usable number gets no
 * card, so the others share the width.
 */
import { StyleSheet, View } from 'react-native';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { usePendingCount, useStreakSummary } from '../useStreak';

type Props = { backgroundColor: string; /** The tier can be lost, by a certain day. */ hasDeadline: boolean };

/** Small cards side by side. What there is none of is left out. */
export function StreakFacts({ backgroundColor, hasDeadline }: Props) {
  const summary = useStreakSummary();
  // A pending count of 0 is turned into undefined and gets no card, while 0 points or 0 days left
  // are still shown. Days below 0 are dropped by the check further down, and days are passed on
  // only for a tier that can be lost.
  const facts: [TextKey, number | undefined][] = [
    ['paymentStreakView.points', summary?.user_details?.current_points],
    ['paymentStreakView.pending', usePendingCount() || undefined],
    ['paymentStreakView.daysLeft', hasDeadline ? summary?.tier_expiration?.days_remaining : undefined],
  ];
  return (
    <View style={styles.row}>
      {facts.map(([label, value]) =>
        typeof value === 'number' && value >= 0 ? (
          <View key={label} accessible style={[styles.card, { backgroundColor }]}>
            <VorplaTextV2 dynamicType="Title2">{String(value)}</VorplaTextV2>
            <VorplaTextV2 dynamicType="Caption1" color="info" style={styles.label}>
              {i18n.t(label)}
            </VorplaTextV2>
          </View>
        ) : null,
      )}
    </View>
  );
}

/**
 * With flex 1 the cards are equally wide, whether one, two or three are shown.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: Spacing.EIGTH },
  card: {
    flex: 1,
    alignItems: 'center',
    paddingVertical: Spacing.EIGTH + Spacing.FOUR,
    paddingHorizontal: Spacing.FOUR,
    borderRadius: 16,
  },
  label: { textAlign: 'center' },
});
