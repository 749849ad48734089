/*
 * Draws one row of the payment picker as a radio box, with the due day and the instalment's number
 * on one side and the money on the other. It keeps no state: the parent decides which row is
 * ticked.
 */
import { StyleSheet, View } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { DateTimeLib, localPattern } from '@/core/i18n/dateTime';
import { i18n } from '@/core/i18n/i18n';
import { RadioBox } from '@/components/inputs/RadioBox';
import { Spacing } from '@/components/styles/spacing';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';

type SelectReschedulePaymentListItemProps = {
  isChecked: boolean;
  currentPaymentDueDate: string;
  /** In cents, as are the fees. */
  amount: number;
  /**
   * Not included in `amount`: 4615 and 500 read as $46.15 + $5.00, and with 0 the second part is
   * left out.
   */
  fees: number;
  /**
   * Also part of the row's test id, by which the tests tell the rows apart.
   */
  installmentNumber: number;
  totalNumberOfPayments: number;
  onPress: () => void;
};

/** One instalment to choose: when it is due, and how much. */
export function SelectReschedulePaymentListItem({
  isChecked,
  currentPaymentDueDate,
  amount,
  fees,
  installmentNumber,
  totalNumberOfPayments,
  onPress,
}: SelectReschedulePaymentListItemProps) {
  // The pattern is applied in the offset that the due date carries, not in the phone's zone:
  // 2022-02-13T23:30:00-08:00 shows the 13th everywhere.
  const day = localPattern(ConfigMap.getCurrent().meta.dateFormat[3]);
  return (
    <RadioBox isSelected={isChecked} onPress={onPress} testID={`reschedule-payment-${installmentNumber}`}>
      <View style={styles.texts} fsClass="fs-mask">
        <VorplaTextV2 dynamicType="Subhead">
          {DateTimeLib.parseZone(currentPaymentDueDate).format(day)}
        </VorplaTextV2>
        <VorplaTextV2 dynamicType="Caption1" color="info">
          {i18n.t('paymentIndexDescription', { index: installmentNumber, totalNumberOfPayments })}
        </VorplaTextV2>
      </View>
      <VorplaTextV2 dynamicType="Subhead" fsClass="fs-mask">
        {i18n.formatCents(amount)}
        {fees > 0 ? (
          <VorplaTextV2 dynamicType="Subhead" color="info">
            {`\u00a0+\u00a0${i18n.formatCents(fees)}`}
          </VorplaTextV2>
        ) : null}
      </VorplaTextV2>
    </RadioBox>
  );
}

const styles = StyleSheet.create({ texts: { flex: 1, gap: Spacing.TWO } });
