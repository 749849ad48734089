/*
 * Shows what is due for an instalment and, where amountsOfPayment gives an earlier amount, that
 * amount struck through in front of it. With 500 cents of credit on 2500 it reads $30.00 struck,
 * then $25.00.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { PaymentDetail } from '../../model/types';
import { amountsOfPayment } from '../scheduleAmounts';

/** What an instalment comes to, after what it would have been. */
export function AmountInfoPaymentSchedule({ item }: { item: PaymentDetail }) {
  // `before` is undefined when nothing was taken off. It is compared with undefined, not tested
  // for truth, so a 0 would still be shown.
  const { due, before } = amountsOfPayment(item);
  return (
    <View style={styles.row}>
      {before === undefined ? null : (
        <VorplaTextV2 dynamicType="Subhead" color="info" style={styles.struck}>
          {i18n.formatCents(before)}
        </VorplaTextV2>
      )}
      <VorplaTextV2 dynamicType="Subhead">
        {'\u00a0'}
        {i18n.formatCents(due)}
      </VorplaTextV2>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  struck: { textDecorationLine: 'line-through' },
});
