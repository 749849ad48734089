/*
 * Lays out the states of an order in a row with thin lines between them. badgesOf decides which
 * states there are, and this component drops what is already said elsewhere and chooses how the
 * award is shown.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { selectShowsEarnedCredit } from '@/core/flags/questions';
import { useAppSelector } from '@/core/store/hooks';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { badgesOf } from './orderBadges';
import type { Order } from '../model/types';
import { Badge } from './Badge';
import { SpendEarnedTooltip } from './SpendEarnedTooltip';

/** The states of an order, side by side. */
export function OrderBadges({ order }: { order: Order }) {
  const { colors } = useAppTheme();
  const isAwardShown = useAppSelector(selectShowsEarnedCredit);
  // Then the line above says it.
  const isLateSaid = useLateSaverFeeUI();
  // Filtering comes before any count of the badges. If 'Late' and the award are all there is and
  // 'Late' is dropped, one badge remains: it gets no dividing line and no tooltip.
  const badges = badgesOf(order, isAwardShown).filter((status) => !isLateSaid || status !== 'Late');
  // An empty row would still add its top margin to the card.
  if (badges.length === 0) return null;
  return (
    <View style={styles.row}>
      {badges.map((status, index) => (
        <Fragment key={status}>
          {index > 0 ? <View style={[styles.divider, { backgroundColor: colors.subTextV2 }]} /> : null}
          {status === 'includes_vorpla_back_award' && badges.length > 1 ? (
            <SpendEarnedTooltip badge={<Badge status={status} />} />
          ) : (
            <Badge status={status} />
          )}
        </Fragment>
      ))}
    </View>
  );
}

/**
 * The row wraps, and a line stretches to the height of the badges beside it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: Spacing.EIGTH, marginTop: Spacing.FOUR },
  divider: { width: 1, alignSelf: 'stretch' },
});
