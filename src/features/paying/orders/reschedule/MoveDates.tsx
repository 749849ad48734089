/*
 * Shows the current and the new due date side by side, with an arrow between them that is only
 * decoration.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { formatOrderDate } from '../details/orderDate';

/** From which day to which. */
export function MoveDates({ dueDate, newDate }: { dueDate: string; newDate: string }) {
  const { colors } = useAppTheme();
  // The order counts: the first entry stands on the left, and the second, at index 1, gets the
  // highlighted colour.
  const days = [
    { label: i18n.t('rescheduleSummary.currentDate'), date: dueDate },
    { label: i18n.t('rescheduleSummary.newDate'), date: newDate },
  ];
  // Each label and its date are read out as one element, while the arrow is hidden from screen
  // readers.
  return (
    <View style={styles.row} testID="move-dates">
      {days.map(({ label, date }, i) => (
        <View key={label} style={styles.day} accessible>
          <VorplaTextV2 dynamicType="Caption1" color="info">
            {label}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Headline" color={i ? 'secondary' : undefined}>
            {formatOrderDate(date)}
          </VorplaTextV2>
        </View>
      ))}
      <View style={styles.arrow} aria-hidden>
        <MaterialIcon name="arrow-forward" size={20} color={colors.grayIcon} />
      </View>
    </View>
  );
}

/**
 * The arrow's layer covers the whole row and centres the icon, so the gap between the days keeps
 * room for it.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: Spacing.FORTY },
  day: { flex: 1, gap: Spacing.FOUR },
  arrow: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
