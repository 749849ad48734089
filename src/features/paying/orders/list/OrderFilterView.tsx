/*
 * Draws a sideways-scrolling row of tabs, one for each entry of a fixed table, and highlights the
 * one whose value equals `status`. It keeps no state of its own: a press hands the tab's value to
 * `onStatusChange`, and the highlight moves only once the owner passes the new `status` back in.
 */
import { Pressable, ScrollView, StyleSheet } from 'react-native';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { Chip } from '@/components/messages/Chip';
import { CHIP_TYPE } from '@/components/messages/chipTypes';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import type { OrdersFilter } from '../model/types';

type OrderFilterViewProps = { status: OrdersFilter; onStatusChange: (status: OrdersFilter) => void };

/**
 * The order here is the order on the screen. The texts are keys, looked up when the row is drawn.
 */
const filters: { value: OrdersFilter; text: TextKey }[] = [
  { value: 'upcoming-payments', text: 'OrderFilterView.upcomingPayments' },
  { value: 'active', text: 'OrderFilterView.activeOrders' },
  { value: 'all', text: 'OrderFilterView.all' },
];

/** Chooses what the list shows. */
export function OrderFilterView({ status, onStatusChange }: OrderFilterViewProps) {
  const { colors } = useAppTheme();
  return (
    <ScrollView
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {filters.map(({ value, text }) => {
        // Decides the look only. The Pressable stays active for the chosen tab too, so pressing it
        // reports the same value again.
        const isChosen = value === status;
        return (
          <Pressable
            key={value}
            role="tab"
            aria-selected={isChosen}
            testID={`orders-filter-${value}`}
            onPress={() => onStatusChange(value)}
            style={styles.chip}
          >
            <Chip
              content={i18n.t(text)}
              chipType={isChosen ? CHIP_TYPE.FILTER_LABEL_PRIMARY : CHIP_TYPE.FILTER_LABEL_SECONDARY_GRAYTEXT}
              chipTextSize="large"
              textTransform="none"
              disabled={!isChosen}
              containerStyle={[styles.border, { borderColor: colors.borderLight }]}
            />
          </Pressable>
        );
      })}
    </ScrollView>
  );
}

/**
 * The row's side padding is one `Spacing.FOUR` short of GUTTER because each chip brings that much
 * margin itself; together they put the first chip exactly at GUTTER.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: GUTTER - Spacing.FOUR, paddingVertical: Spacing.EIGTH + Spacing.FOUR },
  chip: { marginHorizontal: Spacing.FOUR },
  border: { borderWidth: 1, shadowOpacity: 0, elevation: 0 },
});
