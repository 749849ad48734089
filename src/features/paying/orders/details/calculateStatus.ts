import type { TextKey } from '@/core/i18n/i18n';
import {
  PaymentStatus,
  PaymentStatusTypeCode as Code,
  PaymentStatusTypeDescription,
} from '../model/orderConstants';
import type { PaymentDetail } from '../model/types';

/** A bank takes its time with these, and nobody can change them meanwhile. */
const processingCodes: number[] = [
  Code.PaymentScheduledImmutable,
  Code.PaymentScheduledImmutableFirstPayment,
  Code.Processing,
];

/** How an instalment stands: the key of its text, or "" when the app has no word for it. */
export function calculateStatus(payment: PaymentDetail, isPaidByBank: boolean): TextKey | '' {
  if (isPaidByBank && processingCodes.includes(payment.payment_status_code)) return PaymentStatus.Processing;
  if (payment.is_late) return PaymentStatus.Late;
  if (payment.is_delinquent) return PaymentStatus.Failed;
  if (payment.is_rescheduled) return PaymentStatus.Rescheduled;
  if (payment.is_paid_late) return PaymentStatus.PaidLate;
  if (payment.is_paid) return PaymentStatus.Paid;
  if (payment.is_paused) return PaymentStatus.Paused;
  if (payment.is_cancelled) return PaymentStatus.Cancelled;
  if (payment.is_overdue || payment.is_sent_to_collections) return PaymentStatus.Overdue;
  if (payment.is_failed) return PaymentStatus.Failed;
  return PaymentStatusTypeDescription[payment.payment_status_code] ?? '';
}
