/*
 * Draws the sums that `orderTotals` works out as one column: the purchase, then what was added or
 * taken off, then the total and its paid and unpaid shares. It does no arithmetic on the order
 * itself beyond adding up each fee group. The late fee flag only affects how a fee line is
 * labelled.
 */
import { StyleSheet } from 'react-native';
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { Divider } from '@/components/modals/Divider';
import { AmountRow } from '@/components/page/AmountRow';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import type { Order } from '../../model/types';
import { describeFeeLine } from '../feeLine';
import { calculateTotalFeeAmount } from '../../model/paying/paymentSelectionCalculators';
import { orderTotals } from '../orderTotals';

/** What fees and credit made of the purchase. Without either there is nothing to tell. */
export function OrderTotalBox({ order }: { order: Order }) {
  // Read before the early return, because hooks must run in the same order on each render.
  const isLateSaverFeeOn = useLateSaverFeeUI();
  const totals = orderTotals(order);
  // Fees of 700 and a rebate of 200 on a total of 10500 give a purchase of 10000, and the box
  // shows. With no fee groups, rebates or spends it renders nothing.
  if (!totals.isAdjusted) return null;
  return (
    <Card containerStyle={styles.card} shadow="none" testID="order-total">
      <Section title={i18n.t('orderTotal')} />
      <AmountRow label={i18n.t('purchaseTotalText')} cents={totals.purchase} />
      {totals.feeGroups.map((fees) => (
        <AmountRow
          key={fees[0].code}
          label={describeFeeLine(fees[0], false, isLateSaverFeeOn).label}
          cents={calculateTotalFeeAmount(fees)}
          color="info"
        />
      ))}
      {totals.rebates > 0 ? (
        <AmountRow
          label={i18n.t('orderPaymentDetails.feeRebate')}
          cents={totals.rebates}
          isNegative
          color="info"
        />
      ) : null}
      {totals.spends > 0 ? (
        <AmountRow
          label={i18n.t('paymentDetails.vorplaSpendApplied')}
          cents={totals.spends}
          isNegative
          color="info"
        />
      ) : null}
      <Divider style={styles.divider} />
      <AmountRow isTotal label={i18n.t('orderTotalBox.total')} cents={totals.total} />
      <AmountRow label={i18n.t('paidAmount')} cents={totals.paid} />
      <AmountRow isTotal label={i18n.t('unpaidAmount')} cents={totals.unpaid} />
    </Card>
  );
}

/**
 * The same spacing sets the card off from what is above it and the divider from the rows around
 * it.
 */
const styles = StyleSheet.create({
  card: { marginTop: Spacing.EIGTH },
  divider: { marginVertical: Spacing.EIGTH },
});
