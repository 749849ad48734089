/*
 * Starts a cancellation in the store and tells the component that asked how it ended. The store's
 * status doesn't say whose request it belongs to, so `isOwn` marks this hook's own from
 * `cancelAmount` until `end`.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { latestFailureCause } from '@/core/http/failureCause';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { AlertHelper } from '@/core/utils/alertHelper';
import { adviceFor } from '@/core/utils/failureAdvice';
import { selectCancellationStatus } from '@/features/paying/virtualCards/model/inStoreSelectors';
import { deletePurchaseRequestRequest } from '@/features/paying/virtualCards/model/inStoreSlice';

/** Cancels an approved amount, with its card if it has one. `onEnded` hears only of what was asked for here. */
export function useCancelAmount(onEnded?: (isCancelled: boolean) => void) {
  const dispatch = useAppDispatch();
  const status = useAppSelector(selectCancellationStatus);
  const isOwn = useRef(false);

  const end = useEffectEvent((isCancelled: boolean) => {
    // Cleared before `onEnded`, or a new cancellation started from that callback would be ignored.
    isOwn.current = false;
    if (!isCancelled)
      AlertHelper.show('error', i18n.t('vcCancelAmountModal.failed'), adviceFor(latestFailureCause()));
    onEnded?.(isCancelled);
  });
  useEffect(() => {
    // A 'success' left from an earlier request is skipped on mount, as the mark is still false.
    if (isOwn.current && (status === 'success' || status === 'failure')) end(status === 'success');
  }, [status]);

  return {
    isCancelling: status === 'inProgress',
    cancelAmount: (uuid: string) => {
      if (isOwn.current) return;
      isOwn.current = true;
      dispatch(deletePurchaseRequestRequest(uuid));
    },
  };
}
