import { useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  selectMerchantLimit,
  selectMerchantLimitStatus,
} from '@/features/paying/spendingPowerManagement/model/spendingPowerSelectors';
import {
  clearMerchantSpendingPowerLimit,
  getMerchantSpendingPowerLimitRequest,
} from '@/features/paying/spendingPowerManagement/model/spendingPowerSlice';

/** What can be spent at one store, for as long as the caller is there. It is asked anew when `version` changes. */
export function useMerchantLimit(merchantUUID: string | undefined, version?: unknown) {
  const dispatch = useAppDispatch();
  useEffect(() => {
    if (!merchantUUID) return undefined;
    dispatch(getMerchantSpendingPowerLimitRequest(merchantUUID));
    return () => void dispatch(clearMerchantSpendingPowerLimit());
  }, [dispatch, merchantUUID, version]);
  return useAppSelector((state) =>
    merchantUUID && selectMerchantLimitStatus(state) === 'success' ? selectMerchantLimit(state) : null,
  );
}
