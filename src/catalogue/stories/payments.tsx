/*
 * Shows the payment row and the failed-payment notices with sample data, as groups for the
 * catalogue. A builder makes a complete payment and each row story names only the fields that
 * differ from it. Buttons are wired to labelled log handlers, so pressing one makes no payment.
 * The notices need no payment record, just a count of failures.
 */
import { FailedPaymentCallout } from '@/features/paying/orders/failedPayments/FailedPaymentCallout';
import { FailedPaymentNotifierView } from '@/features/paying/orders/failedPayments/FailedPaymentNotifierView';
import { Payment } from '@/features/paying/orders/list/Payment';
import type { PaymentDetail } from '@/features/paying/orders/model/types';
import { FailedPaymentView } from '@/features/paying/cardTab/introduction/FailedPaymentView';

import { centred } from '../centred';
import { log } from '../log';
import type { Story, StoryGroup } from '../storyTypes';

/**
 * Used for both the account and the payment method, so the two token fields of a sample payment
 * agree.
 */
const TOKEN = '3e0b8c5a-2f4d-4f6b-9a57-1c8d2e7b6f90';

/**
 * The variant is spread last, so its fields win over the defaults. The merge is shallow: passing
 * an account replaces the whole nested object, token included. Because of the cast, the compiler
 * won't report a required field that is left out here.
 */
const payment = (variant: Partial<PaymentDetail>) =>
  ({
    payment_uuid: 'b7d1f3a6-5c2e-4d8b-8f14-6a9c0e3d5b72',
    order_uuid: 'c6j6g-2jhjb-ig00b-amvr0',
    merchant_name: 'Northfold Outfitters',
    installment_number: 2,
    due_date: '2022-02-13T18:06:05Z',
    original_due_date: '2021-12-14T18:06:05Z',
    previous_due_date: '',
    paid_date: '',
    payment_status_code: 300,
    payment_status: 'Scheduled',
    payment_amount_in_cents: 2500,
    fee_amount_in_cents: 0,
    currency_code: 'USD',
    fees: [],
    account: {
      account_short_id: '4242',
      account_type_code: 12,
      account_type_name: 'Debit Card',
      institution: 'Visa',
      token: TOKEN,
    },
    payment_method_token: TOKEN,
    payment_method_type_code: 2,
    can_be_paid_off_early: true,
    can_be_rescheduled: true,
    ...variant,
  }) as PaymentDetail;

const paymentStory = (name: string, variant: Partial<PaymentDetail>): Story => ({
  name,
  // The payment is built inside render, so each drawing gets a fresh object and stories cannot
  // alter one another's data.
  render: () => <Payment item={payment(variant)} makePayment={log(name)} />,
});

export const failedPaymentViewStories: StoryGroup = {
  title: 'FailedPaymentView Component',
  decorator: centred,
  stories: [
    {
      name: 'FailedPaymentView - single payment',
      render: () => <FailedPaymentView numberOfFailedPayments={1} onPress={log('single payment')} />,
    },
    {
      name: 'FailedPaymentView - multiple payments',
      render: () => <FailedPaymentView numberOfFailedPayments={3} onPress={log('multiple payments')} />,
    },
  ],
};

/**
 * Amounts are in cents: the failed story puts a fee of 300 (3.00) beside the default instalment of
 * 2500 (25.00), while the others keep the zero fee.
 */
export const paymentStories: StoryGroup[] = [
  {
    title: 'Failed Payment Callout Component',
    decorator: centred,
    stories: [{ name: 'Failed Payment Default', render: () => <FailedPaymentCallout /> }],
  },
  {
    title: 'Payment Component',
    decorator: centred,
    stories: [
      paymentStory('Payment - Failed', { fee_amount_in_cents: 300, payment_status: 'Failed' }),
      paymentStory('Payment - Scheduled', { order_uuid: 'c6j6g-2jhjb-ig00b-amvr1' }),
      paymentStory('Payment - Paid', {
        order_uuid: 'c6j6g-2jhjb-ig00b-amvr2',
        payment_status_code: 1,
        paid_date: '2021-12-08T18:06:05Z',
      }),
    ],
  },
];

export const failedPaymentNotifierStories: StoryGroup = {
  title: 'FailedPaymentNotifierView Component',
  decorator: centred,
  stories: [
    {
      name: 'FailedPaymentNotifierView - single payment',
      // Counts of one and three exercise the singular and the plural case.
      render: () => <FailedPaymentNotifierView numberOfFailedPayments={1} onPress={log('single payment')} />,
    },
    {
      name: 'FailedPaymentNotifierView - multiple payments',
      render: () => (
        <FailedPaymentNotifierView numberOfFailedPayments={3} onPress={log('multiple payments')} />
      ),
    },
  ],
};
