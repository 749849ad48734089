/*
 * Draws a payment history as a grid, with the months across the top, a row for each year and a
 * legend below. The names of the months give both the header and the spoken label of each mark,
 * matched by position. The header and the legend are hidden from screen readers, as each mark
 * already says its month, year and meaning.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { type Mark, marksOf, type YearRow } from './historyHelpers';

/**
 * A further kind of mark needs an entry here and a text under its own name, since wordOf builds
 * the key from it.
 */
const looks = {
  paid: { name: 'check', color: theme.colors.successAction },
  missed: { name: 'close', color: theme.colors.lowIndicatorAction },
} as const;
const wordOf = (mark: Mark) => i18n.t(`vorplaUpMembershipView.${mark}`);

/** One row a year and one column a month, with what its marks mean. */
export function HistoryGrid({ years }: { years: YearRow[] }) {
  // One translated text holds all the names, separated by single spaces. A double space would give
  // an empty name, and taking its first letter would throw. Whole names serve as keys because
  // initials repeat, as in June and July.
  const months = i18n.t('vorplaUpMembershipView.months').split(' ');
  return (
    <View>
      <View style={styles.row} aria-hidden>
        <View style={styles.year} />
        {months.map((month) => (
          <View key={month} style={styles.cell}>
            <VorplaTextV2 dynamicType="Caption1" color="info">
              {month[0].toUpperCase()}
            </VorplaTextV2>
          </View>
        ))}
      </View>
      {years.map((row, index) => (
        <View key={index} style={[styles.row, index > 0 && styles.line]}>
          <VorplaTextV2 dynamicType="Caption1" style={styles.year}>
            {row.year}
          </VorplaTextV2>
          {marksOf(row).map((mark, column) =>
            mark ? (
              <View
                key={column}
                accessible
                role="img"
                aria-label={`${months[column]} ${row.year}, ${wordOf(mark)}`}
                style={styles.cell}
              >
                <MaterialIcon {...looks[mark]} size={16} />
              </View>
            ) : (
              <View key={column} style={styles.cell} />
            ),
          )}
        </View>
      ))}
      <View style={[styles.row, styles.line, styles.legend]} aria-hidden>
        {(['paid', 'missed'] as const).map((mark) => (
          <View key={mark} style={styles.meaning}>
            <MaterialIcon {...looks[mark]} size={16} />
            <VorplaTextV2 dynamicType="Caption1" color="info">
              {wordOf(mark)}
            </VorplaTextV2>
          </View>
        ))}
      </View>
    </View>
  );
}

/**
 * The fixed year width, also used for the blank corner of the header, and the equal shares of the
 * cells keep the columns in line. Months without a mark still get an empty cell for that reason.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: Spacing.FORTY },
  line: { borderTopWidth: 1, borderColor: theme.colors.divider },
  year: { width: 50 },
  cell: { flex: 1, alignItems: 'center' },
  legend: { justifyContent: 'center', gap: Spacing.SIXTEEN },
  meaning: { flexDirection: 'row', alignItems: 'center', gap: Spacing.FOUR },
});
