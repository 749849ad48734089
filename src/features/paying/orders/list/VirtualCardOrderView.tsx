/*
 * Shows the merchant, the date and a box of amounts for an order, with a link to the transaction
 * details. The figures come from `virtualCardAmounts`, and the partner loan, if there is one,
 * decides how many of them are shown. Everything derives from `item`; nothing is loaded or kept
 * here.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { DateTimeLib } from '@/core/i18n/dateTime';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Divider } from '@/components/modals/Divider';
import { GUTTER } from '@/components/page/frame';
import { ColorsV2 } from '@/components/styles/colors';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { Order } from '../model/types';
import { partnerLoanOf, virtualCardAmounts } from './virtualCardAmounts';

/** The head of an order that a one-time card paid: what is paid, what isn't, and the way to the card. */
export function VirtualCardOrderView({ item }: { item: Order }) {
  const { colors } = useAppTheme();
  // The details screen is handed the whole order as a parameter, not just its id.
  const { navigate } = useNavigation();
  const { total, paid, unpaid } = virtualCardAmounts(item);
  const loan = partnerLoanOf(item);
  // Pairs of text key and cents, drawn from top to bottom. The text key is also the React key, so
  // each may appear only once.
  const rows: [TextKey, number][] = [['orderTotal', total]];
  // A loan without an `account_open_date` leaves just the total. Without a loan, or once it has
  // that date, paid and unpaid follow: an order of 10000 cents with 4000 paid and 6000 unpaid then
  // has three rows instead of one.
  if (!loan || loan.account_open_date) rows.push(['paidAmount', paid], ['unpaidAmount', unpaid]);

  return (
    <View style={styles.block}>
      <VorplaTextV2
        dynamicType="Title2"
        numberOfLines={2}
        fsClass="fs-exclude"
        style={[styles.centred, { color: colors.textV2 }]}
      >
        {item.merchant_name}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Footnote" style={[styles.centred, { color: colors.subTextV2 }]}>
        {DateTimeLib.parseZone(item.date_created).format('ll')}
      </VorplaTextV2>
      <View style={[styles.box, { borderColor: colors.borderLight }]}>
        {rows.map(([label, cents]) => (
          <View key={label} style={styles.row}>
            <VorplaTextV2 dynamicType="Subhead">{i18n.t(label)}</VorplaTextV2>
            <VorplaTextV2 dynamicType="Subhead">{i18n.formatCents(cents)}</VorplaTextV2>
          </View>
        ))}
        <Divider style={styles.line} />
        <Pressable
          accessibilityRole="button"
          onPress={() => navigate('TransactionDetails', { order: item })}
          style={styles.row}
        >
          <VorplaTextV2 dynamicType="Subhead" fontWeight="bold" style={styles.link}>
            {i18n.t('transactionDetails')}
          </VorplaTextV2>
          <MaterialIcon name="chevron-right" size={20} color={colors.primary} />
        </Pressable>
      </View>
      <Divider style={styles.end} />
    </View>
  );
}

/**
 * The block has no side padding of its own. The texts and the box each bring GUTTER themselves, so
 * the divider that closes the block isn't pushed in with them. `end` takes away that divider's
 * vertical margin, which leaves only the block's gap and the box's margin above it.
 */
const styles = StyleSheet.create({
  block: { alignSelf: 'stretch', gap: Spacing.FOUR },
  centred: { textAlign: 'center', paddingHorizontal: GUTTER },
  box: {
    marginVertical: Spacing.SIXTEEN,
    marginHorizontal: GUTTER,
    padding: Spacing.SIXTEEN,
    borderWidth: 1,
    borderRadius: 10,
  },
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: Spacing.FOUR },
  end: { marginVertical: 0 },
  line: { marginVertical: Spacing.EIGTH },
  link: { color: ColorsV2.violet100 },
});
