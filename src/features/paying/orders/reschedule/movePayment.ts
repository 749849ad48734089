import { sendOnce } from '@/core/http/sendOnce';
import { getOrderDetails, reschedulePayment } from '../model/ordersApi';
import { toDayKey } from './rescheduleFigures';

export type Move = { new_due_date: string; reschedule_other_payments: boolean };

/** Without an answer the payment may have stayed, as its order shows ("unsent"), or nobody can tell ("lost"). */
export type MoveOutcome = 'moved' | 'refused' | 'unsent' | 'lost';

/** Moves an instalment. Where that seems to fail, the order tells what became of it. */
export async function movePayment(orderUUID: string, paymentUUID: string, move: Move): Promise<MoveOutcome> {
  const sent = await sendOnce({
    send: () => reschedulePayment(move, paymentUUID),
    async lookUp() {
      const order = await getOrderDetails(orderUUID);
      const payment = order.payment_details.find((one) => one.payment_uuid === paymentUUID);
      return payment && toDayKey(payment.due_date) === toDayKey(move.new_due_date);
    },
    // Who tries again after a lost answer is refused the day, because the payment is due on it already.
    mayBeRepeat: () => true,
  });
  if (sent.kind === 'done') return 'moved';
  if (sent.kind === 'refused') return 'refused';
  // Trying again is safe: a payment can't move to the same day twice.
  return sent.isMissing ? 'unsent' : 'lost';
}
