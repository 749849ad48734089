import type { TextKey } from '@/core/i18n/i18n';

export const LIMIT_ORDERS_PER_PAGE = 10;
export const UPCOMING_PAYMENTS_PER_PAGE = '9';

export const OrderStatusCode = { Open: 100, Paid: 200, Cancelled: 300, Refunded: 400 } as const;

/** Each status begins at its code and ends before the next one; below `Processing` an instalment is paid. */
export const PaymentStatusTypeCode = {
  Processing: 100,
  Rescheduled: 200,
  Scheduled: 201,
  /** Scheduled, and too close to its day to be changed. */
  PaymentScheduledImmutable: 210,
  PaymentScheduledImmutableFirstPayment: 211,
  PaymentScheduledImmutableFirstPaymentGuaranteedToReceive: 212,
  Cancelled: 300,
  Failed: 400,
  SentToCollections: 500,
  SentToCollectionsDueToDispute: 550,
  Pending: 600,
  PaymentPausedForCollectionDueToOpenDispute: 700,
} as const;

/** What is shown as an instalment's status: the keys of its texts. */
export const PaymentStatus = {
  Paid: 'paymentStatus.paid',
  PaidLate: 'paymentStatus.paidLate',
  Processing: 'paymentStatus.processing',
  Scheduled: 'paymentStatus.scheduled',
  Pending: 'paymentStatus.pending',
  Rescheduled: 'paymentStatus.rescheduled',
  Paused: 'paymentStatus.paused',
  Overdue: 'paymentStatus.overdue',
  Cancelled: 'paymentStatus.cancelled',
  Failed: 'paymentStatus.failed',
  Late: 'paymentStatus.late',
} as const satisfies Record<string, TextKey>;
export type PaymentStatusText = (typeof PaymentStatus)[keyof typeof PaymentStatus];

/** For an instalment that none of the statuses above fits. */
export const PaymentStatusTypeDescription: Partial<Record<number, TextKey>> = {
  // A card's payment: the explanation behind `PaymentStatus.Processing` is about banks.
  [PaymentStatusTypeCode.Processing]: 'paymentStatus.onItsWay',
  [PaymentStatusTypeCode.Rescheduled]: PaymentStatus.Rescheduled,
  [PaymentStatusTypeCode.Scheduled]: PaymentStatus.Scheduled,
  [PaymentStatusTypeCode.PaymentScheduledImmutable]: PaymentStatus.Scheduled,
  [PaymentStatusTypeCode.PaymentScheduledImmutableFirstPayment]: PaymentStatus.Scheduled,
  [PaymentStatusTypeCode.PaymentScheduledImmutableFirstPaymentGuaranteedToReceive]: PaymentStatus.Scheduled,
  [PaymentStatusTypeCode.Cancelled]: PaymentStatus.Cancelled,
  [PaymentStatusTypeCode.Failed]: PaymentStatus.Failed,
  [PaymentStatusTypeCode.SentToCollections]: 'paymentStatus.sentToCollections',
  [PaymentStatusTypeCode.SentToCollectionsDueToDispute]: 'paymentStatus.sentToCollections',
  [PaymentStatusTypeCode.Pending]: PaymentStatus.Pending,
  [PaymentStatusTypeCode.PaymentPausedForCollectionDueToOpenDispute]: PaymentStatus.Paused,
};

/** In place of the back end's reason, where its answer to a payment was lost or is a conflict. */
export const BundledPaymentError = {
  /** The order says that the instalments are paid. */
  AlreadyPaid: 'already_paid',
  /** Some of them were paid elsewhere meanwhile. Nothing was taken. */
  Changed: 'changed',
  /** Nobody knows whether the money was taken. */
  Unconfirmed: 'unconfirmed',
} as const;

export const FeeCodes = {
  /** For paying with a card. */
  PreferenceFee: 102,
  LatePaymentFee: 200,
  FailedPaymentFee: 201,
  RescheduledFee: 300,
  /** A move that cost nothing. */
  FreeRescheduledFee: 301,
  ServiceFee: 400,
  LateSaverFee: 500,
} as const;

/** The back end's standard descriptions. Where a fee has its own one, the app shows a translated label. */
export const FeeDescriptions = {
  PAYMENT_LATE: 'Late Payment Fee',
  PAYMENT_FAILED: 'Failed Payment Fee',
  CONVENIENCE_FEE: 'Convenience Fee',
  PAYMENT_RESCHEDULED: 'Payment Rescheduled',
  SERVICE_FEE: 'Service Fee',
  SERVICE_FEE_REBATE: 'Service Fee Rebate',
  LATE_SAVER_FEE: 'Late Saver Fee',
} as const;

/** The other values of `payment_method_type_code` are account types. */
export const PaymentMethodTypeCode = { InStore: 4 } as const;
