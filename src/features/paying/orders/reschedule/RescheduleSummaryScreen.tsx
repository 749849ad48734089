/*
 * Lets the shopper agree to a move that was picked on the calendar, sends it and shows what came
 * of it. The order and the terms come from the route's params, so the payment keeps its old due
 * date here even after the move, as the success page expects. `submit` turns the outcome into an
 * error above the button or into the success modal. When that modal has gone, the screen pops back
 * to the details of the order.
 */
import { useState } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { Card } from '@/components/containers/Card';
import { CheckBoxWithInput } from '@/components/inputs/CheckBoxWithInput';
import { Page } from '@/components/page/Page';
import { PageButton } from '@/components/page/PageButton';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { MoveAmounts } from './MoveAmounts';
import { MoveDates } from './MoveDates';
import { RescheduleRulesLink } from './RescheduleRulesLink';
import { RescheduleSuccessModal } from './RescheduleSuccessModal';
import { feeOfMove, hasLaterPayments } from './rescheduleFigures';
import { messageOf, useMovePayment } from './useMovePayment';

/** What a move means and costs, before the shopper agrees to it. */
export function RescheduleSummaryScreen() {
  // `terms` is whatever the params hold besides these three, among it the fee in cents and whether
  // this move is free.
  const { order, payUUID, newDate, ...terms } = useRouteParams<'PaymentRescheduleSummary'>();
  const { popTo } = useStackNavigation();
  const { isMoving, move } = useMovePayment({
    orderUUID: order.order_uuid,
    paymentUUID: payUUID,
    isRefusalLogged: true,
  });
  const [movesOthers, setMovesOthers] = useState(false);
  const [error, setError] = useState('');
  // Goes from 'none' to 'shown' to 'seen' and not back. Leaving 'none' disables the button and
  // mounts the success modal, which starts its timer. 'seen' hides the modal but keeps it mounted,
  // so that its hide callback can still run and leave the screen.
  const [result, setResult] = useState<'none' | 'shown' | 'seen'>('none');

  const payment = order.payment_details.find((one) => one.payment_uuid === payUUID);
  const isFree = terms.canBeRescheduledPastDueDateForFree;
  // With a fee of 500 cents a later day costs 500, while the same day, an earlier one or a free
  // move costs 0. If the order doesn't hold the payment there is no due date to compare with, and
  // the full fee is shown.
  const fee = payment
    ? feeOfMove(newDate, payment.due_date, { isFree, feeInCents: terms.rescheduleFeeInCents })
    : terms.rescheduleFeeInCents;

  const submit = async () => {
    setError('');
    // The day key is sent as midnight UTC: 2027-01-15 becomes 2027-01-15T00:00:00.000Z.
    const outcome = await move({
      new_due_date: `${newDate}T00:00:00.000Z`,
      reschedule_other_payments: movesOthers,
    });
    if (!outcome) return;
    // A move that was refused, unsent or lost leaves `result` at 'none', so the button can be
    // pressed again.
    if (outcome !== 'moved') {
      setError(messageOf(outcome));
      return;
    }
    setResult('shown');
  };

  return (
    <>
      <Page
        fsClass="fs-unmask"
        foot={
          <>
            {error ? (
              <VorplaTextV2 dynamicType="Footnote" accessibilityRole="alert" color="error">
                {error}
              </VorplaTextV2>
            ) : null}
            <PageButton
              title={i18n.t('rescheduleSummary.submit')}
              isLoading={isMoving}
              disabled={result !== 'none'}
              onPress={submit}

              testID="reschedule-submit"
            />
          </>
        }
      >
        {payment ? (
          <Card shadow="none">
            <MoveDates dueDate={payment.due_date} newDate={newDate} />
          </Card>
        ) : null}
        <Card shadow="none">
          <MoveAmounts payment={payment} newDate={newDate} fee={fee} />
        </Card>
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
      </Page>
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
    </>
  );
}
