/*
 * Draws the card of a single instalment by handing the same payment to smaller parts for its
 * amount, status, account, fees and sources. It works out itself whether the instalment is still
 * open, and this governs the warning about a waivable fee, the link for a missing method and the
 * reschedule button. It holds no state: presses go up through the optional callbacks, and leaving
 * one out removes the reschedule button or the guarantee row.
 */
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BaseButton } from '@/components/buttons/BaseButton';
import { Alert } from '@/components/messages/Alert';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { findEarliestWaivableFeePerPayment } from '../../model/feeHelpers';
import { describeWaivableFee } from '../../feeWaiveNote';
import type { PaymentDetail } from '../../model/types';
import { formatOrderDate } from '../orderDate';
import { shareOfAccount } from '../scheduleAmounts';
import { AccountInfoPaymentSchedule } from './AccountInfoPaymentSchedule';
import { AmountInfoPaymentSchedule } from './AmountInfoPaymentSchedule';
import { FeesOfPayment } from './FeesOfPayment';
import { OrderDetailsPaymentStatus } from './OrderDetailsPaymentStatus';
import { PartsOfPayment } from './PartsOfPayment';
import { SeelShipment } from './SeelShipment';

type OrderDetailsPaymentScheduleContainerProps = {
  item: PaymentDetail;
  /**
   * Holds back the "no payment method" link, which is offered only once the order isn't pending.
   */
  isOrderPending: boolean;
  /**
   * Closes all instalments of the order, including those not marked as cancelled themselves.
   */
  isOrderCancelled: boolean;
  /**
   * Handed on for the "which of how many" text.
   */
  totalNumberOfPayments: number;
  /** Number of the order's last instalment, which also shows the delivery guarantee. */
  lastOrderElement?: number;
  /**
   * Handed on for the link shown when an open instalment has no payment method token.
   */
  handleSelectPaymentMethodModal?: () => void;
  /** Gets the instalment's uuid. Without it, none can be moved from here. */
  onReschedulePress?: (paymentUUID: string) => void;
  /** Only for orders with a delivery guarantee. */
  onOpenSeelModal?: () => void;
};

/** One instalment: when, how much, how it stands, and everything that made up its amount. */
export function OrderDetailsPaymentScheduleContainer({
  item,
  isOrderPending,
  isOrderCancelled,
  totalNumberOfPayments,
  lastOrderElement,
  handleSelectPaymentMethodModal,
  onReschedulePress,
  onOpenSeelModal,
}: OrderDetailsPaymentScheduleContainerProps) {
  const { colors } = useAppTheme();
  // Neither paid nor cancelled, on its own or with its order. Loosening this would offer payment
  // changes on instalments that are settled.
  const isOpen = !item.is_paid && !item.is_cancelled && !isOrderCancelled;
  // Not searched for in a closed instalment, so the warning can't show up there.
  const waivableFee = isOpen ? findEarliestWaivableFeePerPayment(item.fees) : undefined;
  // The date is the day of payment if paid and known, otherwise the due date. The account line
  // drops out when the instalment is paid and the account's share is 0. Rescheduling takes a
  // callback, an open instalment and the back end's `can_be_rescheduled`; its accessibility label
  // adds the due date, because several cards can hold the same button. The guarantee goes only on
  // the card whose number equals `lastOrderElement`, so leaving that out shows it on none.
  return (
    <View style={[styles.box, { borderColor: colors.borderLight }]} testID="order-payment">
      <View style={styles.ends}>
        <VorplaTextV2 dynamicType="Subhead" style={styles.date}>
          {formatOrderDate((item.is_paid && item.paid_date) || item.due_date)}
        </VorplaTextV2>
        <AmountInfoPaymentSchedule item={item} />
      </View>
      <View style={styles.ends}>
        <OrderDetailsPaymentStatus payment={item} />
        {item.is_paid && shareOfAccount(item) === 0 ? null : (
          <View style={styles.account}>
            <AccountInfoPaymentSchedule
              item={item}
              totalNumberOfPayments={totalNumberOfPayments}
              showNoPaymentMethod={isOpen && !isOrderPending && !item.payment_method_token}
              handleSelectPaymentMethodModal={handleSelectPaymentMethodModal}
              hasMultiplePaymentMethods={Boolean(item.vorpla_balance?.length)}
            />
          </View>
        )}
      </View>
      <FeesOfPayment payment={item} />
      <PartsOfPayment payment={item} />
      {waivableFee ? (
        <Alert color="warning" subTitle={describeWaivableFee(waivableFee)} containerStyle={styles.note} />
      ) : null}
      {onReschedulePress && isOpen && item.can_be_rescheduled ? (
        <BaseButton
          type="text"
          text={i18n.t('rescheduleButton')}
          textProps={{ dynamicType: 'Footnote' }}
          accessibilityLabel={`${i18n.t('rescheduleButton')}, ${formatOrderDate(item.due_date)}`}
          hitSlop={8}
          onPress={() => onReschedulePress(item.payment_uuid)}
          style={styles.reschedule}
          testID={`reschedule-payment-${item.installment_number}-button`}
        />
      ) : null}
      {onOpenSeelModal && item.installment_number === lastOrderElement ? (
        <SeelShipment onPress={onOpenSeelModal} />
      ) : null}
    </View>
  );
}

/**
 * The date and the account may shrink, so that long texts wrap instead of pushing the amount or
 * the status out of the card.
 */
const styles = StyleSheet.create({
  box: {
    padding: Spacing.SIXTEEN,
    marginHorizontal: GUTTER,
    marginBottom: Spacing.EIGTH,
    borderWidth: 1,
    borderRadius: 10,
    gap: Spacing.FOUR,
  },
  ends: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center', gap: Spacing.EIGTH },
  date: { flexShrink: 1 },
  account: { flexShrink: 1, alignItems: 'flex-end' },
  reschedule: { alignSelf: 'flex-start', marginTop: Spacing.FOUR },
  note: { marginTop: Spacing.EIGTH, padding: Spacing.EIGTH, borderRadius: 4 },
});
