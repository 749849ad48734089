import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { clearRemovePaymentMethodFailureErrorMessage } from './model/paymentMethodActions';

/** Why the last removal failed, for as long as the view that asked for it is there. */
export function useRemovalRefusal(): string {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const clear = () => void dispatch(clearRemovePaymentMethodFailureErrorMessage());
    // A removal that failed in another view may have left its message in the state.
    clear();
    return clear;
  }, [dispatch]);
  return useAppSelector((state) => state.paymentMethodManagement.removeAccountFailureErrorMessage);
}
