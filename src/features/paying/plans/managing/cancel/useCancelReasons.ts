/*
 * Loads the reasons for the subscribed product into the store and keeps the member's choice and
 * answer in local state. It returns everything the list needs, plus data, which is defined only
 * when there is something to submit.
 */
import { useMemo, useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { shuffleLumivoCancelReason, toCancelReasonData } from '../../model/planHelpers';
import { selectPlanState } from '../../model/planSelectors';
import { getCancelSubscriptionReasonRequest } from '../../model/vorplaPremiumSlice';
import type { Membership } from '../useMembership';

/** The plan's reasons for leaving, and what the member says to them. */
export function useCancelReasons({ kind, subscription }: Membership) {
  const dispatch = useAppDispatch();
  const { cancelReasons, cancelReasonsStatus: status } = useAppSelector(selectPlanState);
  const [chosenId, choose] = useState<string>();
  const [answer, setAnswer] = useState('');
  const load = () =>
    subscription && dispatch(getCancelSubscriptionReasonRequest({ productId: subscription.ProductID }));
  // The request needs a ProductID, so it waits for the subscription. The returned load does
  // nothing when called before then.
  useWhenTrue(!!subscription, load);
  // Shuffled once: the rows mustn't move under the finger.
  const reasons = useMemo(
    () => (kind === 'lumivo' ? shuffleLumivoCancelReason(cancelReasons) : cancelReasons) ?? [],
    [kind, cancelReasons],
  );
  // The index is the zero-based position as displayed, after any shuffle: the third row gives 2.
  // It is -1 while nothing is chosen or the chosen ID isn't in the list, and data is then
  // undefined.
  const index = reasons.findIndex(({ ID }) => ID === chosenId);
  return {
    reasons,
    status,
    load,
    chosenId,
    choose,
    answer,
    setAnswer,
    data: index < 0 ? undefined : toCancelReasonData(reasons[index], index, answer),
  };
}
