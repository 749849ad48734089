/*
 * Reads the totals and the kind of user from the store and draws one large sum above three columns
 * for the coming weeks. All four figures share the same colour and the same formatter, so they
 * turn grey or become dashes together.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { selectIsStandardUser, useAppSelector } from '@/core/store/hooks';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

/** All that is owed, and how soon. An amount that isn't known is a dash: a zero would say that nothing is owed. */
export function OrderTotalsView() {
  const { colors } = useAppTheme();
  const totals = useAppSelector((state) => state.orderManagementSlice.orderTotals);
  const isStandardUser = useAppSelector(selectIsStandardUser);
  // The normal colour needs both a standard user and loaded totals; everything else is drawn as
  // disabled.
  const color = isStandardUser && totals ? 'default' : 'disabled';
  // A standard user without totals gets a dash. With totals, a missing figure falls back to 0
  // through the default, which replaces undefined but not null. Any other user without totals sees
  // a formatted zero, in the disabled colour.
  const amount = (cents = 0) => (isStandardUser && !totals ? '–' : i18n.formatCents(cents));
  // `number` is both the React key and the value put into the caption, so it has to differ between
  // the entries. `totals?.` leaves `cents` undefined until the totals are there, and `amount`
  // deals with that.
  const buckets = [
    { number: 2, cents: totals?.weeks_0_to_2_in_cents },
    { number: 4, cents: totals?.weeks_2_to_4_in_cents },
    { number: '6+', cents: totals?.weeks_4_to_6_plus_in_cents },
  ];
  return (
    <View>
      <View style={[styles.total, { borderBottomColor: colors.divider }]}>
        <VorplaTextV2
          dynamicType="LargeTitle"
          color={color}
          testID="total-amount-due-title"
          numberOfLines={1}
          adjustsFontSizeToFit
        >
          {amount(totals?.total_in_cents)}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Footnote" fontWeight="bold" color={color}>
          {i18n.t('paymentsView.totalAmountDue')}
        </VorplaTextV2>
      </View>
      <View style={[styles.buckets, { borderBottomColor: colors.divider }]}>
        {buckets.map(({ number, cents }) => (
          <View key={number} accessible style={styles.bucket}>
            <VorplaTextV2
              dynamicType="Title2"
              color={color}
              testID="total-amount-due-title"
              numberOfLines={1}
              adjustsFontSizeToFit
            >
              {amount(cents)}
            </VorplaTextV2>
            <VorplaTextV2 dynamicType="Footnote" color={color} style={styles.caption}>
              {i18n.t('paymentsView.dueInWeeks', { number })}
            </VorplaTextV2>
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  total: {
    alignItems: 'center',
    paddingHorizontal: Spacing.SIXTEEN,
    paddingVertical: Spacing.EIGTH + Spacing.FOUR,
    borderBottomWidth: 0.5,
  },
  buckets: { flexDirection: 'row', paddingVertical: Spacing.EIGTH + Spacing.FOUR, borderBottomWidth: 1 },
  bucket: { flex: 1, alignItems: 'center', paddingHorizontal: Spacing.FOUR },
  caption: { textAlign: 'center' },
});
