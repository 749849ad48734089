/*
 * Lists the amounts of a moved payment as rows that add up to the total: the payment, a fee it
 * already carried, and the fee of this move. The new day stands beside the total.
 */
import { StyleSheet, View } from 'react-native';
import { DateTimeLib } from '@/core/i18n/dateTime';
import { i18n } from '@/core/i18n/i18n';
import { Divider } from '@/components/modals/Divider';
import { AmountRow } from '@/components/page/AmountRow';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import type { PaymentDetail } from '../model/types';

type MoveAmountsProps = {
  /** As it was before the move. */
  payment?: PaymentDetail;
  /** A day key. */
  newDate: string;
  /** In cents. */
  fee: number;
};

/** What a payment comes to on its new day, and what of that is the price of the move. */
export function MoveAmounts({ payment, newDate, fee }: MoveAmountsProps) {
  // Without a payment both amounts count as 0, so the total is the fee of the move alone.
  const amount = payment?.payment_amount_in_cents ?? 0;
  const existingFee = payment?.fee_amount_in_cents ?? 0;
  // The two fees treat zero differently: an existing fee of 0 has no row, while a move that costs
  // 0 is shown as free. For 2500, 100 and 200 cents the total is 2800.
  return (
    <View fsClass="fs-mask" testID="move-amounts">
      <AmountRow label={i18n.t('paymentDue')} cents={amount} />
      {existingFee > 0 ? <AmountRow label={i18n.t('existingFee')} cents={existingFee} color="info" /> : null}
      {fee > 0 ? (
        <AmountRow label={i18n.t('rescheduleFee')} cents={fee} color="info" />
      ) : (
        <View style={styles.row}>
          <VorplaTextV2 dynamicType="Subhead">{i18n.t('rescheduleFee')}</VorplaTextV2>
          <VorplaTextV2 dynamicType="Subhead" color="success">
            {i18n.t('free')}
          </VorplaTextV2>
        </View>
      )}
      <Divider style={styles.divider} />
      <AmountRow label={i18n.t('totalDue')} cents={amount + existingFee + fee} isTotal>
        <VorplaTextV2 dynamicType="Subhead" color="info">
          {DateTimeLib(newDate).format('ll')}
        </VorplaTextV2>
      </AmountRow>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingVertical: Spacing.FOUR },
  divider: { marginVertical: Spacing.EIGTH },
});
