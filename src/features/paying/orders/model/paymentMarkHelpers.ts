/*
 * Works out what the app shows for each instalment from its status code, dates, fees and spends,
 * and picks the one that "pay now" begins with. Marking builds a new record for each payment and
 * leaves the given ones alone, while picking sorts and changes the very list it gets. The status
 * marks are ranges over the numeric codes, so they depend on the order of the values in
 * `PaymentStatusTypeCode`.
 */
import { FeeCodes, PaymentStatusTypeCode as Code } from './orderConstants';
import type { PaymentDetail, PaymentFee } from './types';

const instant = (date: string) => Date.parse(date);

/** Late fees only. Of equal dates the first one counts. */
function earliestWaiveDate(fees: PaymentFee[]): string {
  let earliest: PaymentFee | undefined;
  for (const fee of fees) {
    if (fee.code !== FeeCodes.LatePaymentFee) continue;
    // A held fee without a date gives way to the next late fee, so an undated one can't hide a
    // dated one: none, 9 May, 3 May ends with 3 May.
    if (!earliest?.fee_waive_date) earliest = fee;
    else if (fee.fee_waive_date && instant(earliest.fee_waive_date) > instant(fee.fee_waive_date))
      earliest = fee;
  }
  return earliest?.fee_waive_date ?? '';
}

function markPayment(payment: PaymentDetail): PaymentDetail {
  const code = payment.payment_status_code;
  const isWithin = (from: number, to: number) => code >= from && code < to;
  // Both ends belong to this range, unlike `isWithin`, which leaves out its upper end. Such a
  // payment counts as processing and never requires attention.
  const isImmutable =
    code >= Code.PaymentScheduledImmutable &&
    code <= Code.PaymentScheduledImmutableFirstPaymentGuaranteedToReceive;
  return {
    ...payment,
    was_rescheduled: payment.original_due_date !== payment.due_date,
    is_paid: code < Code.Processing,
    is_processing: isWithin(Code.Processing, Code.Rescheduled) || isImmutable,
    is_failed: isWithin(Code.Failed, Code.SentToCollections),
    is_sent_to_collections: isWithin(Code.SentToCollections, Code.SentToCollectionsDueToDispute),
    is_cancelled: isWithin(Code.Cancelled, Code.Failed),
    is_pending: isWithin(Code.Pending, Code.PaymentPausedForCollectionDueToOpenDispute),
    is_paused: code >= Code.PaymentPausedForCollectionDueToOpenDispute,
    requires_attention: !isImmutable && Boolean(payment.requires_attention),
    earliest_fee_waive_date: earliestWaiveDate(payment.fees),
    vorpla_spend_amount_in_cents: (payment.vorpla_spends ?? []).reduce(
      (sum, spend) => sum + spend.amount_in_cents,
      0,
    ),
  };
}

/** Copies of the instalments with what the app works out for each. */
export const modifyPayments = (payments: PaymentDetail[]): PaymentDetail[] => payments.map(markPayment);

/** Marks the instalment that "pay now" begins with. Changes the list that it is given, and answers it. */
export function markNextPaymentForPayNow(payments: PaymentDetail[]): PaymentDetail[] {
  // By due date first, so that `find` meets the earliest payable instalment: if number 3 was moved
  // ahead of number 2, number 3 is marked. The last sort restores the order by number.
  payments.sort((a, b) => instant(a.due_date) - instant(b.due_date));
  const next = payments.find((payment) => payment.can_be_paid_off_early);
  if (next) next.is_next_for_pay_now = true;
  return payments.sort((a, b) => a.installment_number - b.installment_number);
}
