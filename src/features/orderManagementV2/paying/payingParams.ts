import type { PaymentMethodAccount } from '@/features/paymentMethodManagement/types';
import type { PaymentDetail } from '../types';

/** Of the route "OrderPaymentDetails". A browser that was reloaded has lost them. */
export type PayingParams = {
  /** Chosen instalments of one order. */
  payments: PaymentDetail[];
  numberOfPayments: number;
  /** The method to start with. */
  account?: PaymentMethodAccount;
};
