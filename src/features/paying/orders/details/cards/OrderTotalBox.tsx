/*
 * Shows how fees and deductions lead from the purchase to the order's total. The figures come from
 * orderTotals; this component only turns them into rows, with fee groups first, then deductions,
 * then the total.
 */
import { StyleSheet } from 'react-native';
import { useLateSaverFeeUI } from '@/core/flags/featureFlags';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { Divider } from '@/components/modals/Divider';
import { AmountRow } from '@/components/page/AmountRow';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import type { Order } from '../../model/types';
import { describeFeeLine } from '../feeLine';
import { calculateTotalFeeAmount } from '../../model/paying/paymentSelectionCalculators';
import { orderTotals } from '../orderTotals';

/** What fees and credit make of the purchase. Without either there is nothing to tell. */
export function OrderTotalBox({ order }: { order: Order }) {
  const isLateSaverFeeOn = useLateSaverFeeUI();
  const totals = orderTotals(order);
  if (!totals.isAdjusted) return null;
  // The deductions are positive cents, and isNegative marks them as taken off. Zeros are filtered
  // out below: 500, 0 and 250 give two rows. The text key doubles as the React key, so it must not
  // occur twice.
  const takenOff: [TextKey, number][] = [
    ['orderPaymentDetails.feeRebate', totals.rebates],
    ['paymentDetails.vorplaSpendPromotionApplied', totals.promotions],
    ['paymentDetails.vorplaSpendApplied', totals.spends],
  ];
  // A group takes its label and key from its first fee and its amount from the whole group. It
  // therefore needs at least one fee, and no two groups may start with the same code.
  return (
    <Card containerStyle={styles.card} shadow="none" testID="order-total">
      <Section title={i18n.t('orderTotalBox.title')} />
      {totals.feeGroups.map((fees) => (
        <AmountRow
          key={fees[0].code}
          label={describeFeeLine(fees[0], false, isLateSaverFeeOn).label}
          cents={calculateTotalFeeAmount(fees)}
          color="info"
        />
      ))}
      {takenOff
        .filter(([, cents]) => cents > 0)
        .map(([label, cents]) => (
          <AmountRow key={label} label={i18n.t(label)} cents={cents} isNegative color="info" />
        ))}
      <Divider style={styles.divider} />
      <AmountRow isTotal label={i18n.t('orderTotal')} cents={totals.total} />
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: Spacing.EIGTH },
  divider: { marginVertical: Spacing.EIGTH },
});
