import type { PaymentMethodAccount } from '@/features/paymentMethodManagement/types';
import type { PaymentDetail } from '../types';

/** Of the route "OrderPaymentDetails". */
export type PayingParams = {
  /** Chosen instalments of one order. */
  payments: PaymentDetail[];
  /** The method to start with. */
  account?: PaymentMethodAccount;
};
