import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { useChange } from '@/core/store/useChange';
import { AlertHelper } from '@/core/utils/alertHelper';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { getProfile } from '@/features/shopper/profile/model/profileActions';
import { reloadOrder } from '../model/orderActions';
import { type Move, movePayment, type MoveOutcome } from './movePayment';

export const messageOf = (outcome: Exclude<MoveOutcome, 'moved'>): string =>
  i18n.t(outcome === 'lost' ? 'paymentRescheduledLost' : 'paymentRescheduledError');

type Options = { orderUUID: string; paymentUUID: string; isRefusalLogged?: boolean };

/** Sends an instalment to another day and tells the shopper how that went. */
export function useMovePayment({ orderUUID, paymentUUID, isRefusalLogged = false }: Options) {
  const dispatch = useAppDispatch();
  const { OrderMangement: events } = GAEventCatalog;
  const send = (move: Move) => {
    events.OrderReschedulePressed(paymentUUID);
    events.Reschedule.ReschedulePaymentBtnPressed(paymentUUID);
    return movePayment(orderUUID, paymentUUID, move);
  };
  const { mutate, isPending } = useChange(send, {
    key: ['movePayment', paymentUUID],
    onSuccess(outcome) {
      if (outcome === 'moved') {
        events.ReschedulePaymentSuccess(paymentUUID);
        AlertHelper.show('success', i18n.t('rescheduledHeader'), i18n.t('paymentRescheduledSuccessAlert'));
        // It tells whether payments are late or have moved.
        dispatch(getProfile());
        dispatch(reloadOrder(orderUUID));
      } else {
        if (isRefusalLogged && outcome === 'refused') events.Reschedule.ReschedulePaymentFailure(paymentUUID);
        AlertHelper.show('error', i18n.t('rescheduleErrorHeader'), messageOf(outcome));
      }
    },
  });
  return {
    /** Also when another screen has sent it. */
    isMoving: isPending,
    /** A press while the payment is on its way is dropped, and answers nothing. */
    move: mutate,
  };
}
