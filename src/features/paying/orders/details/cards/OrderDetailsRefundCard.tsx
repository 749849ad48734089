/*
 * Shows one refund in a card: its date, the amount returned, the reason if there is one, and the
 * amount issued to the shopper. The two amounts come from separate fields of the refund and may
 * differ.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { AmountRow } from '@/components/page/AmountRow';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { RefundDetail } from '../../model/types';
import { formatOrderDate } from '../orderDate';

/**
 * index is the refund's place in the caller's list. Left out, it counts as 0, so a card shown
 * alone has the heading; with three refunds, those at 1 and 2 go without it.
 */
type OrderDetailsRefundCardProps = { item: RefundDetail; index?: number };

/** One refund. The first of several brings their heading. */
export function OrderDetailsRefundCard({ item, index = 0 }: OrderDetailsRefundCardProps) {
  // A missing or empty reason drops its whole row, so no label is left standing without a text.
  return (
    <Card containerStyle={styles.card} shadow="none">
      {index === 0 ? (
        <VorplaTextV2 dynamicType="Headline" accessibilityRole="header" style={styles.heading}>
          {i18n.t('refundsHeader')}
        </VorplaTextV2>
      ) : null}
      <VorplaTextV2 dynamicType="Subhead" style={styles.heading}>
        {formatOrderDate(item.date_created)}
      </VorplaTextV2>
      <AmountRow label={i18n.t('returnsText')} cents={item.refund_amount_in_cents} color="info" />
      {item.refund_reason ? (
        <View style={styles.row}>
          <VorplaTextV2 dynamicType="Subhead" color="info">
            {i18n.t('returnsReasonText')}
          </VorplaTextV2>
          <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.reason}>
            {item.refund_reason}
          </VorplaTextV2>
        </View>
      ) : null}
      <AmountRow label={i18n.t('refundsText')} cents={item.refund_amount_issued_to_user_in_cents} />
    </Card>
  );
}

/**
 * The reason may shrink, so a long one wraps within the row instead of running past its edge.
 */
const styles = StyleSheet.create({
  card: { marginTop: Spacing.EIGTH },
  heading: { marginBottom: Spacing.EIGTH },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Spacing.SIXTEEN,
    paddingVertical: Spacing.FOUR,
  },
  reason: { flexShrink: 1, textAlign: 'right' },
});
