/*
 * Maps the ways a payment can fail to the title and description shown for them.
 */
import type { TextKey } from '@/core/i18n/i18n';

export type FailureKind = 'refused' | 'changed' | 'unconfirmed';

/**
 * Typed as a full record, so a new FailureKind without its two texts doesn't compile.
 */
export const failureTexts: Record<FailureKind, [title: TextKey, description: TextKey]> = {
  refused: [
    'bundledPaymentsPaymentFailedModal.paymentFailed',
    'bundledPaymentsPaymentFailedModal.paymentFailedDescription',
  ],
  changed: [
    'bundledPaymentsPaymentFailedModal.paymentChanged',
    'bundledPaymentsPaymentFailedModal.paymentChangedDescription',
  ],
  unconfirmed: [
    'bundledPaymentsPaymentFailedModal.paymentUnconfirmed',
    'bundledPaymentsPaymentFailedModal.paymentUnconfirmedDescription',
  ],
};
