/*
 * Lets the shopper pick one of the offered dates, shows what the move costs and submits it. The
 * date and the fee are worked out anew on each render from the choice and the current status. A
 * move with a fee is first confirmed in an alert, a free one is sent at once, and success leads
 * back to the order's details.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { Card } from '@/components/containers/Card';
import { MaterialIcon } from '@/components/icons/MaterialIcon';
import { CheckBoxWithInput } from '@/components/inputs/CheckBoxWithInput';
import { Select } from '@/components/select/Select';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useStackNavigation } from '@/navigation/routes/hooks';
import { RescheduleFeeAlert } from '../details/cards/RescheduleFeeAlert';
import type { Order, PaymentDetail } from '../model/types';
import { feeOfMove, hasLaterPayments } from './rescheduleFigures';
import { useMovePayment } from './useMovePayment';
import type { useRescheduleStatus } from './useRescheduleStatus';
import { RescheduleFeeTextView } from './RescheduleFeeTextView';
import { RescheduleRulesLink } from './RescheduleRulesLink';

type PaymentRescheduleFormProps = {
  /**
   * The order supplies the id for the request and the route, the count for the rules link, and the
   * answer to whether later payments exist.
   */
  order: Order;
  payment: PaymentDetail;
  /** At least one date. */
  status: ReturnType<typeof useRescheduleStatus>;
};

/** Another day for one payment, chosen from those that are offered for it. */
export function PaymentRescheduleForm({ order, payment, status }: PaymentRescheduleFormProps) {
  const { colors } = useAppTheme();
  const { isFocused, popTo } = useStackNavigation();
  const { isMoving, move } = useMovePayment({
    orderUUID: order.order_uuid,
    paymentUUID: payment.payment_uuid,
  });
  // Empty until the shopper picks; the first offered date stands in meanwhile, so the form can be
  // submitted untouched.
  const [chosen, setChosen] = useState('');
  const [movesOthers, setMovesOthers] = useState(false);
  const [isAskingForFee, setIsAskingForFee] = useState(false);

  // The fallback to the first date needs a list that isn't empty: with none, reading its value
  // would throw.
  const { possibleRescheduleDates: dates, canBeRescheduledPastDueDateForFree: isFree } = status;
  // What was chosen may no longer be offered.
  const newDate = (dates.find(({ value }) => value === chosen) ?? dates[0]).value;
  // Follows the date in use, not the one last picked, so a choice that is no longer offered can't
  // leave its fee behind.
  const fee = feeOfMove(newDate, payment.due_date, { isFree, feeInCents: status.rescheduleFeeInCents });

  // Reached directly for a free move, or through the alert's OK. Any outcome but a move leaves the
  // shopper on the form with the choices intact.
  const send = async () => {
    const outcome = await move({ new_due_date: newDate, reschedule_other_payments: movesOthers });
    // Who went elsewhere meanwhile stays there.
    if (outcome !== 'moved' || !isFocused()) return;
    // Merged into the params of the details screen, which keeps the others it already has.
    const params = { orderUUID: order.order_uuid, rescheduleSuccess: true, showRating: isFree };
    popTo('OrderDetails', params, { merge: true });
  };

  // The key on the select remounts it when the date in use changes, so that its initial value is
  // taken up again, also when the date fell back to the first one.
  return (
    <Card shadow="none">
      <View style={styles.fields}>
        <View style={styles.title}>
          <MaterialIcon name="event" size={20} color={colors.primary} />
          <VorplaTextV2 dynamicType="Headline">{i18n.t('selectNewDate')}</VorplaTextV2>
        </View>
        <Select
          key={newDate}
          items={dates}
          initialValue={newDate}
          onValueChange={(value) => {
            GAEventCatalog.OrderMangement.Reschedule.RescheduleNewDateClicked(value);
            setChosen(value);
          }}
          isOverlay
          disabled={isMoving}
          accessibilityLabel={i18n.t('selectNewDate')}
          testID="reschedule-date"
        />
        <RescheduleFeeTextView {...status} newDueDate={newDate} currentDueDate={payment.due_date} />
        <RescheduleRulesLink postDueDateReschedules={order.post_due_date_reschedules} />
        {hasLaterPayments(order, payment) ? (
          <CheckBoxWithInput
            value={movesOthers}
            onChange={setMovesOthers}
            contentText={i18n.t('rescheduleOtherPaymentsText')}
            disabled={isMoving}
          />
        ) : null}
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
          title={i18n.t('submitButtonTitle')}
          isLoading={isMoving}
          onPress={() => (fee > 0 ? setIsAskingForFee(true) : void send())}
          containerStyle={styles.submit}
          testID="reschedule-submit"
        />
      </View>
      {isAskingForFee ? (
        <RescheduleFeeAlert
          reschedulingFee={fee}
          callback={(answer) => {
            // Any answer closes the alert, but only OK sends the move.
            setIsAskingForFee(false);
            if (answer === 'OK') void send();
          }}
        />
      ) : null}
    </Card>
  );
}

const styles = StyleSheet.create({
  fields: { gap: Spacing.SIXTEEN },
  submit: { alignSelf: 'stretch' },
  title: { flexDirection: 'row', alignItems: 'center', gap: Spacing.EIGTH },
});
