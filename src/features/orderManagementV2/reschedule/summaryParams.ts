import type { DateChoice } from '../orderHelpers';
import type { Order } from '../types';

/** Of the route "PaymentRescheduleSummary". */
export type SummaryParams = {
  /** A browser that was reloaded has lost it. */
  order?: Order;
  possibleRescheduleDates: DateChoice[];
  canBeRescheduledPastDueDateForFree: boolean;
  payUUID: string;
  /** A day key. */
  newDate: string;
  rescheduleFeeInCents: number;
};
