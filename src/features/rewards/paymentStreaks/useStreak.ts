import { useCallback, useEffect } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getUsersPaymentStreakCohort } from '@/core/flags/cohortRules';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { getCohortGroupsRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { getPaymentStreakPendingsRequest, getPaymentStreakSummaryRequest } from './model/paymentStreakSlice';

/** The tier by the shopper's cohorts, which can lag behind the summary. Tier screens take `useFreshTier`. */
export const useTier = () => useAppSelector((state) => getUsersPaymentStreakCohort(selectCohorts(state)));

export const useStreakSummary = () =>
  useAppSelector((state) => state.paymentStreakSlice.paymentStreakSummary);

/**
 * The summary's, which the figures belong to. Points may just have led to another tier, which the cohorts tell only when
 * they are asked again.
 */
export function useFreshTier(): string | null {
  const dispatch = useAppDispatch();
  const tier = useTier();
  const countedTier = useStreakSummary()?.current_tier?.cohort_tag;
  useEffect(() => {
    if (countedTier && countedTier !== tier) dispatch(getCohortGroupsRequest());
  }, [countedTier, dispatch, tier]);
  return countedTier ?? tier;
}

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
