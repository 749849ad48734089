import { useEffect } from 'react';
import { useAppDispatch } from '@/core/store/hooks';
import {
  resetConfirmCashPaymentStatus,
  resetPaymentBarcodeData,
} from '@/features/paying/virtualCards/model/inStoreSlice';
import { clearPayNow } from '@/features/shopper/paymentMethods/model/paymentMethodActions';
import { clearBundledPaymentsError, clearBundledPaymentSuccessFlag } from '../model/orderActions';
import { hideRoktAd } from '../model/orderManagementSlice';

/**
 * Results of a payment belong to the screen that made it: they are forgotten when it opens and when it goes. Call it
 * before everything that asks for something: it would forget that, too.
 */
export function usePaymentReset(): void {
  const dispatch = useAppDispatch();
  useEffect(() => {
    const reset = () => {
      dispatch(clearPayNow());
      dispatch(clearBundledPaymentSuccessFlag());
      dispatch(clearBundledPaymentsError());
      dispatch(resetPaymentBarcodeData());
      dispatch(resetConfirmCashPaymentStatus());
      dispatch(hideRoktAd());
    };
    reset();
    return reset;
  }, [dispatch]);
}
