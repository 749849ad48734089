import { useEffect } from 'react';
import { useIsFocused } from '@react-navigation/native';
import { useIsStandardUser } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getMissedPaymentsRequest } from '@/features/paying/orders/model/orderActions';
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
  const hasAccount = useIsStandardUser();
  // There is one record: a screen above this one may have had it filled for its own store, and leaves it empty.
  useEffect(() => {
    if (!merchantUUID || !isFocused) return undefined;
    dispatch(getMerchantSpendingPowerLimitRequest(merchantUUID));
    return () => void dispatch(clearMerchantSpendingPowerLimit());
  }, [dispatch, isFocused, merchantUUID, version]);
  // `useStanding` hides the limit until the missed payments are known. They are loaded here, because a link
  // can skip the screens that usually load them.
  const isShown = !!merchantUUID && isFocused && hasAccount;
  useEffect(() => {
    if (isShown) dispatch(getMissedPaymentsRequest(0, 0));
  }, [dispatch, isShown]);
  return useAppSelector((state) =>
    merchantUUID && selectMerchantLimitStatus(state) === 'success' ? selectMerchantLimit(state) : null,
  );
}
