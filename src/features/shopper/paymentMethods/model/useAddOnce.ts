/*
 * Fits the general add-once hook to payment methods, giving it the methods in the store, a way to
 * load them anew and the token to tell them apart.
 */
import { useAppSelector } from '@/core/store/hooks';
import { type AddRecordOnce, useAddRecordOnce } from '@/core/store/useAddRecordOnce';
import { allMethodsOf } from './paymentMethodHelpers';
import { getPaymentMethods } from './paymentMethodsApi';
import type { PaymentMethodAccount } from './types';

export type AddOnce = AddRecordOnce<PaymentMethodAccount>;

/** For a new payment method. */
export function useAddOnce(): AddOnce {
  return useAddRecordOnce({
    held: allMethodsOf(useAppSelector((state) => state.paymentMethodManagement)),
    // Flattened by the same helper as `held`, so both lists have one shape.
    load: async () => allMethodsOf(await getPaymentMethods()),
    idOf: ({ token }) => token,
  });
}
