/*
 * Asks the back end for one instalment's reschedule options when it mounts or the instalment
 * changes, then reads the answer from the store. The store holds one answer at a time together
 * with the id it belongs to, which is compared with the requested id.
 */
import { useCallback, useEffect } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { getPaymentRescheduleStatus } from '../model/orderActions';
import type { DateChoice } from '../model/orderHelpers';
import * as select from '../model/orderSelectors';

/**
 * Shared by all renders, so the fallback keeps one identity and doesn't set off effects that
 * depend on the dates.
 */
const noDates: DateChoice[] = [];

/** To which days an instalment can go now, and what that costs. Never what was offered for another one. */
export function useRescheduleStatus(paymentUUID: string) {
  const dispatch = useAppDispatch();
  const load = useCallback(() => {
    // While no payment is chosen the id is empty, and nothing is requested.
    if (paymentUUID) dispatch(getPaymentRescheduleStatus(paymentUUID));
  }, [dispatch, paymentUUID]);
  useEffect(load, [load]);

  const isAbout = useAppSelector(select.selectReschedulePaymentUUID) === paymentUUID;
  const dates = useAppSelector(select.selectPossibleRescheduleDates);
  const failure = useAppSelector(select.selectRescheduleStatusFailure);
  // The selector stands before "&& isAbout" so that its hook runs on every render, as React
  // requires.
  return {
    possibleRescheduleDates: isAbout ? dates : noDates,
    canBeRescheduledPastDueDateForFree:
      useAppSelector(select.selectCanBeRescheduledPastDueDateForFree) && isAbout,
    availablePostDueDateReschedulesForPayment: useAppSelector(
      select.selectAvailablePostDueDateReschedulesForPayment,
    ),
    rescheduleFeeInCents: useAppSelector(select.selectRescheduleFeeInCents),
    failure: isAbout ? failure : '',
    load,
  };
}
