import { ConfigMap } from '@/core/config/configMap';
import { DateTimeLib } from '@/core/i18n/dateTime';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { dateDiffInDays } from '../model/orderHelpers';
import type { Order, PaymentDetail } from '../model/types';

/** The calendar's name for a day, such as "2022-04-27", as the back end wrote it: the phone's time zone has no say. */
export const toDayKey = (date: string): string =>
  DateTimeLib.parseZone(date).locale('en').format(ConfigMap.getCurrent().meta.dateFormat[7]);

/** What a move costs, in cents. Only a later day costs anything. */
export const feeOfMove = (
  newDay: string,
  dueDate: string,
  { isFree, feeInCents }: { isFree: boolean; feeInCents: number },
): number => (isFree || dateDiffInDays(newDay, dueDate) <= 0 ? 0 : feeInCents);

type FeeNoteFacts = {
  canBeRescheduledPastDueDateForFree: boolean;
  availablePostDueDateReschedulesForPayment: number;
  newDueDate: string;
  currentDueDate: string;
  rescheduleFeeInCents: number;
};

/** What is said about the price of a new date. */
export function describeFee({
  canBeRescheduledPastDueDateForFree: isFree,
  availablePostDueDateReschedulesForPayment: movesLeft,
  newDueDate,
  currentDueDate,
  rescheduleFeeInCents,
}: FeeNoteFacts): string[] {
  if (!newDueDate) return [];
  const days = dateDiffInDays(newDueDate, currentDueDate);
  if (days < 0) return [i18n.t('rescheduleBodyContent1')];
  if (isFree) return [i18n.t('rescheduleBodyContent2Paragraph1')];
  if (days === 0) return [];
  const fee = { rescheduleFeeInCents: i18n.formatCents(rescheduleFeeInCents) };
  const texts: [TextKey, TextKey] =
    movesLeft > 1
      ? ['rescheduleBodyContent3Paragraph1', 'rescheduleBodyContent3Paragraph2']
      : ['rescheduleBodyContent4Paragraph1', 'rescheduleBodyContent4Paragraph2'];
  return texts.map((text) => i18n.t(text, fee));
}

/** The instalments that can go to another day. */
export function movablePayments(order: Order): PaymentDetail[] {
  const movable = new Set(
    order.rescheduling_status.filter((one) => one.can_be_rescheduled).map((one) => one.payment_uuid),
  );
  return order.payment_details.filter((payment) => movable.has(payment.payment_uuid));
}

/** Whether moving this instalment can take later ones along. */
export const hasLaterPayments = (order: Order, { installment_number }: PaymentDetail): boolean =>
  movablePayments(order).some((payment) => payment.installment_number > installment_number);
