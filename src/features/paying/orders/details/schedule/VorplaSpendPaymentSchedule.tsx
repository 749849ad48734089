/*
 * Draws one spend as a row: its short date, a label that tells a promotion from ordinary credit,
 * and the amount as a deduction. A refunded spend keeps its row and is only struck through,
 * although partsOfPayment no longer counts it in the sums.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { PaymentDetail } from '../../model/types';
import { formatOrderDate } from '../orderDate';

type VorplaSpendPaymentScheduleProps = { spend: NonNullable<PaymentDetail['vorpla_spends']>[number] };

/** Credit that was spent on an instalment; struck through once it was given back. */
export function VorplaSpendPaymentSchedule({ spend }: VorplaSpendPaymentScheduleProps) {
  // The minus sign is put in front of the formatted text, so 500 cents reads as minus the price of
  // 500; the amount is expected to be positive.
  return (
    <View style={styles.row}>
      <VorplaTextV2 dynamicType="Footnote" color="info">
        {formatOrderDate(spend.date_created, 'short')}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Footnote" color="info" numberOfLines={2} style={styles.label}>
        {i18n.t(
          spend.is_promotion
            ? 'paymentDetails.vorplaSpendPromotionApplied'
            : 'paymentDetails.vorplaSpendApplied',
        )}
      </VorplaTextV2>
      <VorplaTextV2 dynamicType="Footnote" color="info" style={spend.is_refunded && styles.struck}>
        {`-${i18n.formatCents(spend.amount_in_cents)}`}
      </VorplaTextV2>
    </View>
  );
}

/**
 * The label takes all the space left between date and amount, which keeps the amounts at the right
 * edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: Spacing.SIXTEEN },
  label: { flex: 1, marginLeft: Spacing.FOUR, marginRight: Spacing.EIGTH },
  struck: { textDecorationLine: 'line-through' },
});
