import type { DateChoice } from '../model/orderHelpers';
import type { Order } from '../model/types';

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
