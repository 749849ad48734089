/*
 * Draws a payment as a card that can be pressed: the date on the left, the merchant and the state
 * in the middle, the amount on the right. Whether it was missed decides the card's colour and
 * which date is shown. A note about a fee that can be waived may follow below. The card doesn't
 * know what a press leads to; it hands the whole payment to `makePayment`.
 */
import { StyleSheet, View } from 'react-native';
import { selectHasNoLateMarks } from '@/core/flags/questions';
import { DateTimeLib } from '@/core/i18n/dateTime';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { Card } from '@/components/containers/Card';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { findEarliestWaivableFeePerPayment } from '../model/feeHelpers';
import { describeWaivableFee } from '../feeWaiveNote';
import { isMissed } from '../model/orderHelpers';
import type { PaymentDetail } from '../model/types';
import { PaymentDate } from './PaymentDate';
import { PaymentOrderStatusView } from './PaymentOrderStatusView';

type PaymentProps = {
  item: PaymentDetail;
  testID?: string;
  /**
   * Called with the full record, so the owner can take whichever id it needs from it.
   */
  makePayment: (payment: PaymentDetail) => void;
};

/** One payment that is owed: when, to whom, how much. */
export function Payment({ item, testID, makePayment }: PaymentProps) {
  const { colors } = useAppTheme();
  // Where late payments have their own marks, the note would say the same again.
  const isNoteShown = useAppSelector(selectHasNoLateMarks);
  // A missed payment shows `previous_due_date` if it has one, and otherwise `due_date` like the
  // rest. The same flag gives the card its error colour.
  const isOverdue = isMissed(item);
  // Each condition can end the chain early, so fees are searched only for a delinquent payment
  // while the note is allowed. The result is a fee or something falsy, and the note is drawn only
  // for a fee.
  const fee = isNoteShown && item.is_delinquent && findEarliestWaivableFeePerPayment(item.fees);
  // What is shown includes the fees: 2500 cents with 700 in fees appears as 3200. Missing or null
  // fees count as 0; without that fallback, undefined would turn the sum into NaN.
  const cents = item.payment_amount_in_cents + (item.total_fee_amount_in_cents || 0);

  return (
    <Card
      hasBorder
      shadow="none"
      color={isOverdue ? 'error' : undefined}
      containerStyle={styles.card}
      onPress={() => makePayment(item)}
      testID={testID}
    >
      <View style={styles.row}>
        <PaymentDate date={(isOverdue && item.previous_due_date) || item.due_date} />
        <View style={styles.texts}>
          <View style={styles.store}>
            <VorplaTextV2 dynamicType="Subhead" numberOfLines={2} style={styles.name}>
              {item.merchant_name}
            </VorplaTextV2>
            <VorplaTextV2 dynamicType="Caption1" color="info" numberOfLines={1}>
              {i18n.t('viewOrder', {
                paymentNumber: DateTimeLib.localeData().ordinal(item.installment_number),
              })}
            </VorplaTextV2>
            <PaymentOrderStatusView item={item} itemType="payment" />
          </View>
          <View style={styles.amount}>
            <VorplaTextV2 dynamicType="Subhead" numberOfLines={1}>
              {i18n.formatCents(cents)}
            </VorplaTextV2>
            <MaterialIcon name="chevron-right" size={21} color={colors.primary} />
          </View>
        </View>
      </View>
      {fee ? (
        <View style={[styles.note, { borderTopColor: colors.dividerV2 }]}>
          <VorplaTextV2 dynamicType="Footnote">{describeWaivableFee(fee)}</VorplaTextV2>
        </View>
      ) : null}
    </Card>
  );
}

/**
 * `texts` and `store` take the free width while the amount keeps its own, so a long merchant name
 * wraps, and is cut after two lines, before it can push the amount away.
 */
const styles = StyleSheet.create({
  card: { marginVertical: Spacing.FOUR },
  row: { flexDirection: 'row' },
  texts: { flex: 1, flexDirection: 'row', justifyContent: 'space-between', paddingTop: Spacing.EIGTH },
  store: { flex: 1, paddingLeft: Spacing.EIGTH },
  name: { marginBottom: Spacing.FOUR },
  amount: { flexDirection: 'row', alignItems: 'center', alignSelf: 'flex-start', paddingLeft: Spacing.EIGTH },
  note: { marginTop: Spacing.SIXTEEN, paddingTop: Spacing.EIGTH, borderTopWidth: 0.5 },
});
