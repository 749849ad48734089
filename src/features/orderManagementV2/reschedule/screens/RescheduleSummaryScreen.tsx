/*
 * Shows the dates, amounts and fee of moving one instalment, and sends the move when the shopper
 * agrees. The route supplies the order and the new day; the instalment is looked up in that order
 * by its id. `submit` passes the move to `useMovePayment`, then either shows an error on the page
 * or opens the success modal. Leaving for the order's details waits until that modal has hidden.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { VorplaButtonsV2 } from '@/components/buttons/VorplaButtonsV2';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { useInsets } from '@/components/containers/useInsets';
import { CheckBoxWithInput } from '@/components/inputs/CheckBoxWithInput';
import { Spacing } from '@/components/styles/spacing';
import { useAppTheme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { SummaryBox } from '../../paying/components/SummaryBox';
import { MoveAmounts } from '../components/MoveAmounts';
import { MoveDates } from '../components/MoveDates';
import { RescheduleRulesLink } from '../components/RescheduleRulesLink';
import { RescheduleSuccessModal } from '../components/RescheduleSuccessModal';
import { feeOfMove, hasLaterPayments } from '../rescheduleFigures';
import { messageOf, useMovePayment } from '../useMovePayment';

/** What a move means and costs, before the shopper agrees to it. */
export function RescheduleSummaryScreen() {
  // `terms` keeps the remaining route parameters, of which only the free-move flag and the fee in
  // cents are read here.
  const { order, payUUID, newDate, ...terms } = useRouteParams<'PaymentRescheduleSummary'>();
  const { colors } = useAppTheme();
  const insets = useInsets();
  const { popTo } = useStackNavigation();
  const { isMoving, move } = useMovePayment(order.order_uuid, payUUID);
  const [movesOthers, setMovesOthers] = useState(false);
  const [error, setError] = useState('');
  // Runs one way: "none" until the move succeeds, "shown" while the modal is open, "seen" once it
  // is being closed. Anything but "none" disables the submit button, so a moved payment isn't sent
  // again.
  const [result, setResult] = useState<'none' | 'shown' | 'seen'>('none');

  const payment = order.payment_details.find((one) => one.payment_uuid === payUUID);
  const isFree = terms.canBeRescheduledPastDueDateForFree;
  // The fee depends on both days, so it needs the instalment's due date. If the id isn't in the
  // order, the route's fee is used as it stands.
  const fee = payment
    ? feeOfMove(newDate, payment.due_date, { isFree, feeInCents: terms.rescheduleFeeInCents })
    : terms.rescheduleFeeInCents;

  const submit = async () => {
    setError('');
    // `newDate` is a day key without a time; midnight UTC is appended to make a full timestamp,
    // whatever the device's time zone.
    const outcome = await move({
      new_due_date: `${newDate}T00:00:00.000Z`,
      reschedule_other_payments: movesOthers,
    });
    // Undefined means that a move of this payment was already under way and the press was dropped,
    // so there is neither an error nor a success to show.
    if (!outcome) return;
    // Both "refused" and "lost" keep the shopper here with the button enabled, so another try is
    // possible; `submit` clears the old message first.
    if (outcome !== 'moved') {
      setError(messageOf(outcome));
      return;
    }
    // The modal stays mounted in "seen" with `isVisible` false. Going back to "none" would remove
    // it before `onModalHide` could run, and that callback does the navigating.
    setResult('shown');
  };

  return (
    <StyledSafeArea edges={['left', 'right']}>
      <ScrollView
        fsClass="fs-unmask"
        contentContainerStyle={[styles.page, { paddingBottom: Spacing.TWENTYFOUR + insets.bottom }]}
      >
        {payment ? (
          <SummaryBox>
            <MoveDates dueDate={payment.due_date} newDate={newDate} />
          </SummaryBox>
        ) : null}
        <SummaryBox>
          <MoveAmounts payment={payment} newDate={newDate} fee={fee} />
        </SummaryBox>
        {payment && hasLaterPayments(order, payment) ? (
          <CheckBoxWithInput
            value={movesOthers}
            onChange={setMovesOthers}
            contentText={i18n.t('rescheduleOtherPaymentsText')}
            disabled={isMoving}
          />
        ) : null}
        <RescheduleRulesLink postDueDateReschedules={order.post_due_date_reschedules} />
        {fee > 0 ? (
          <VorplaTextV2 dynamicType="Caption1" color="info">
            {i18n.t('rescheduleSummary.disclaimer', { fee: i18n.formatCents(fee) })}
          </VorplaTextV2>
        ) : null}
        {error ? (
          <VorplaTextV2
            dynamicType="Footnote"
            accessibilityRole="alert"
            style={{ color: colors.errorAction }}
          >
            {error}
          </VorplaTextV2>
        ) : null}
        <VorplaButtonsV2
          buttonType={BUTTON_TYPE.CONTAINED_DARKPURPLE}
          title={i18n.t('rescheduleSummary.submit')}
          isLoading={isMoving}
          disabled={result !== 'none'}
          onPress={submit}
          containerStyle={styles.submit}
          testID="reschedule-submit"
        />
      </ScrollView>
      {result === 'none' ? null : (
        <RescheduleSuccessModal
          isVisible={result === 'shown'}
          newDate={newDate}
          payment={payment}
          rescheduleFeeInCents={fee}
          extraFee={fee === 0}
          onClose={() => setResult('seen')}
          onModalHide={() =>
            popTo(
              'OrderDetails',
              { orderUUID: order.order_uuid, rescheduleSuccess: true, showRating: isFree },
              { merge: true },
            )
          }
        />
      )}
    </StyledSafeArea>
  );
}

const styles = StyleSheet.create({
  page: { gap: Spacing.EIGTH, padding: Spacing.SIXTEEN },
  submit: { alignSelf: 'stretch', marginTop: Spacing.SIXTEEN },
});
