import { captureException } from '@/platform/crashReporting';
import { isHttpClientError } from '@/core/utils/errors';
import { getOrderDetails, reschedulePayment } from '../ordersApi';
import { toDayKey } from './rescheduleFigures';

export type Move = { new_due_date: string; reschedule_other_payments: boolean };

/** "lost": the answer didn't come, and nobody can tell whether the payment moved. */
export type MoveOutcome = 'moved' | 'refused' | 'lost';

/**
 * Moves an instalment. Where that seems to fail, the order tells what became of it: an answer can get lost, and the day is
 * refused to whoever then tries again, because the payment is due on it already.
 */
export async function movePayment(orderUUID: string, paymentUUID: string, move: Move): Promise<MoveOutcome> {
  let isRefused: boolean;
  try {
    await reschedulePayment(move, paymentUUID);
    return 'moved';
  } catch (error) {
    const status = isHttpClientError(error) ? error.response?.status : undefined;
    isRefused = status !== undefined && status < 500;
    if (!isRefused) captureException(error);
  }
  try {
    const order = await getOrderDetails(orderUUID);
    const payment = order.payment_details.find((one) => one.payment_uuid === paymentUUID);
    return payment && toDayKey(payment.due_date) === toDayKey(move.new_due_date) ? 'moved' : 'refused';
  } catch {
    return isRefused ? 'refused' : 'lost';
  }
}
