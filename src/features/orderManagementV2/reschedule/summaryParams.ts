import type { DateChoice } from '../orderHelpers';
import type { Order } from '../types';

/** Of the route "PaymentRescheduleSummary". */
export type SummaryParams = {
  order: Order;
  possibleRescheduleDates: DateChoice[];
  canBeRescheduledPastDueDateForFree: boolean;
  payUUID: string;
  /** A day key. */
  newDate: string;
  rescheduleFeeInCents: number;
};
