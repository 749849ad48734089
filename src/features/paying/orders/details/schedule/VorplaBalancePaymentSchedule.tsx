/*
 * Draws one balance entry as a row with an icon and a fixed label on the left and the amount on
 * the right. It serves both the split list and the plain list of balances, so a change here shows
 * in both.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { PaymentDetail } from '../../model/types';
import { VorplaBalanceIcon } from '../cards/VorplaBalanceIcon';

/**
 * The entry type is taken from the payment's list, with its missing case stripped off, so it
 * follows the model.
 */
type VorplaBalancePaymentScheduleProps = { balance: NonNullable<PaymentDetail['vorpla_balance']>[number] };

/** What the shopper's balance paid of an instalment. */
export function VorplaBalancePaymentSchedule({ balance }: VorplaBalancePaymentScheduleProps) {
  // The amount is in cents and is formatted as such; it must not be divided beforehand.
  return (
    <View style={styles.row}>
      <View style={styles.name}>
        <VorplaBalanceIcon width={13} height={16} />
        <VorplaTextV2 dynamicType="Caption1" color="info" numberOfLines={1} style={styles.label}>
          {i18n.t('orderPaymentDetails.vorplaBalance')}
        </VorplaTextV2>
      </View>
      <VorplaTextV2 dynamicType="Caption1" color="info">
        {i18n.formatCents(balance.amount_in_cents)}
      </VorplaTextV2>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: Spacing.SIXTEEN },
  name: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
  label: { flexShrink: 1, marginLeft: Spacing.FOUR },
});
