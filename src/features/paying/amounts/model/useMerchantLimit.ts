import { useEffect } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  selectMerchantLimit,
  selectMerchantLimitStatus,
} from '@/features/paying/spendingPower/model/spendingPowerSelectors';
import {
  clearMerchantSpendingPowerLimit,
  getMerchantSpendingPowerLimitRequest,
} from '@/features/paying/spendingPower/model/spendingPowerSlice';

/** What can be spent at one store. It is asked anew when `version` changes, and when the caller's screen is back in front. */
export function useMerchantLimit(merchantUUID: string | undefined, version?: unknown) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  // There is one record: a screen above this one may have had it filled for its own store, and leaves it empty.
  useEffect(() => {
    if (!merchantUUID || !isFocused) return undefined;
    dispatch(getMerchantSpendingPowerLimitRequest(merchantUUID));
    return () => void dispatch(clearMerchantSpendingPowerLimit());
  }, [dispatch, isFocused, merchantUUID, version]);
  return useAppSelector((state) =>
    merchantUUID && selectMerchantLimitStatus(state) === 'success' ? selectMerchantLimit(state) : null,
  );
}
