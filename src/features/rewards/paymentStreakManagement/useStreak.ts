import { useCallback } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getUsersPaymentStreakCohort } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { getPaymentStreakPendingsRequest, getPaymentStreakSummaryRequest } from './model/paymentStreakSlice';

/** The cohorts say which tier the shopper has, not the summary. */
export const useTier = () => useAppSelector((state) => getUsersPaymentStreakCohort(selectCohorts(state)));

export const useStreakSummary = () =>
  useAppSelector((state) => state.paymentStreakSlice.paymentStreakSummary);

export const usePendingCount = () =>
  useAppSelector((state) => state.paymentStreakSlice.paymentStreakPendings?.paid_payments?.length ?? 0);

/** Each time the screen comes into view: a payment may have been made meanwhile. */
export function useLoadStreak(isWanted = true): void {
  const dispatch = useAppDispatch();
  useFocusEffect(
    useCallback(() => {
      if (!isWanted) return;
      dispatch(getPaymentStreakSummaryRequest());
      dispatch(getPaymentStreakPendingsRequest());
    }, [dispatch, isWanted]),
  );
}
