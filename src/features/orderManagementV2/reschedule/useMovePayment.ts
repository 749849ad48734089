import { useIsMutating, useMutation, useQueryClient } from '@tanstack/react-query';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { AlertHelper } from '@/core/utils/alertHelper';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getProfile } from '@/features/menu/profile/profileActions';
import { reloadOrder } from '../orderActions';
import { type Move, movePayment, type MoveOutcome } from './movePayment';

export const messageOf = (outcome: Exclude<MoveOutcome, 'moved'>): string =>
  i18n.t(outcome === 'lost' ? 'paymentRescheduledLost' : 'paymentRescheduledError');

/** Sends an instalment to another day and tells the shopper how that went. */
export function useMovePayment(orderUUID: string, paymentUUID: string) {
  const dispatch = useAppDispatch();
  const client = useQueryClient();
  const mutationKey = ['movePayment', paymentUUID];
  const { mutateAsync } = useMutation({
    mutationKey,
    // A move isn't kept for later: who is offline is told so.
    networkMode: 'always',
    mutationFn: (move: Move) => movePayment(orderUUID, paymentUUID, move),
  });
  return {
    /** Also when another screen has sent it. */
    isMoving: useIsMutating({ mutationKey }) > 0,
    /** A press while the payment is on its way is dropped, and answers nothing. */
    async move(move: Move): Promise<MoveOutcome | undefined> {
      if (client.isMutating({ mutationKey }) > 0) return undefined;
      const { OrderMangement: events } = GAEventCatalog;
      events.OrderReschedulePressed(paymentUUID);
      events.Reschedule.ReschedulePaymentBtnPressed(paymentUUID);
      const outcome = await mutateAsync(move);
      if (outcome === 'moved') {
        events.ReschedulePaymentSuccess(paymentUUID);
        AlertHelper.show('success', i18n.t('rescheduledHeader'), i18n.t('paymentRescheduledSuccessAlert'));
        // It tells whether payments are late or have moved.
        dispatch(getProfile());
        dispatch(reloadOrder(orderUUID));
      } else {
        events.Reschedule.ReschedulePaymentFailure(paymentUUID);
        AlertHelper.show('error', i18n.t('rescheduleErrorHeader'), messageOf(outcome));
      }
      return outcome;
    },
  };
}
