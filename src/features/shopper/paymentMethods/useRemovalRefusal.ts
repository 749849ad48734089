import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { clearRemovePaymentMethodFailureErrorMessage } from './model/paymentMethodActions';

/** Why the last removal failed, for as long as the view that asked for it is there. */
export function useRemovalRefusal(): string {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const clear = () => void dispatch(clearRemovePaymentMethodFailureErrorMessage());
    // Others fail with the same message, and don't take it back.
    clear();
    return clear;
  }, [dispatch]);
  return useAppSelector((state) => state.paymentMethodManagement.removeAccountFailureErrorMessage);
}
