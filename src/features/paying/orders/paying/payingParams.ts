import type { PaymentMethodAccount } from '@/features/shopper/paymentMethods/model/types';
import type { PaymentDetail } from '../model/types';

/** Of the route "OrderPaymentDetails". */
export type PayingParams = {
  /** Chosen instalments of one order. */
  payments: PaymentDetail[];
  /** The method to start with. */
  account?: PaymentMethodAccount;
};
