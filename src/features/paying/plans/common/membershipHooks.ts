/*
 * Gives screens ready-made actions for a membership: claiming a renewal offer, reactivating a plan
 * and sending the cancellation survey. The first two dispatch a request to the store and return
 * nothing, so their outcome has to be read there. The survey calls the API itself and reports
 * through callbacks.
 */
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectShopperId } from '@/core/store/shopperSelectors';
import { useChange } from '@/core/store/useChange';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectRenewOffer, selectSubscription } from '../model/planSelectors';
import { getSubscriptionCancelReason } from '../model/subscriptionApi';
import type { CancelReasonData } from '../model/types';
import { claimSubscriptionRenewOfferRequest, reactivatePlanRequest } from '../model/vorplaPremiumSlice';

export function useClaimRenewalOffer(userId: string | undefined): () => void {
  const dispatch = useAppDispatch();
  // Without an offer in the store there is no cohort, and the returned function does nothing.
  const offerCohort = useAppSelector(selectRenewOffer)?.AcceptCohort;
  return () => {
    if (userId && offerCohort) dispatch(claimSubscriptionRenewOfferRequest({ userId, offerCohort }));
  };
}

export function useReactivateSubscription(
  subscriptionId: string | undefined,
  userId: string | undefined,
): () => void {
  const dispatch = useAppDispatch();
  return () => {
    // Stands before the event, so a press without both ids is neither counted nor sent.
    if (!subscriptionId || !userId) return;
    // This one event counts the presses of every plan.
    GAEventCatalog.Subscriptions.Lumivo.ReactivateSubscriptionClicked();
    dispatch(reactivatePlanRequest({ subscriptionId, userId }));
  };
}

type SurveyOptions = { subscriptionType?: string; onSuccess?: () => void; onError?: (error: Error) => void };

export function useSubmitCancellationSurvey({ subscriptionType, ...callbacks }: SurveyOptions) {
  const userId = useAppSelector(selectShopperId);
  // Any type other than "lumivo", a missing one included, reads the Premium subscription.
  const subscription = useAppSelector((state) =>
    selectSubscription(state, subscriptionType === 'lumivo' ? 'lumivo' : 'premium'),
  );
  // The function is async, so missing data ends in a rejected promise, just as a failed request
  // does, and `useChange` meets both in the same way.
  return useChange(async (answer: CancelReasonData | undefined) => {
    if (!subscription || !userId || !answer) throw new Error('Missing required data for survey submission');
    await getSubscriptionCancelReason(userId, subscription.ID, answer);
  }, callbacks);
}
