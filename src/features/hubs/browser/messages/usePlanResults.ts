/*
 * Turns a plan page's report into either a joined plan or an error to show. `tell` takes the
 * report: a success or a clear refusal is settled at once, and anything else goes to `lookUp`,
 * which asks for the shopper's subscriptions. The answer, or its failure, then sets the same two
 * states that PlanResults draws.
 */
import { useState } from 'react';
import { http } from '@/core/http/status';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { useChange } from '@/core/store/useChange';
import { planJoinedOnPage } from '@/features/paying/checkout/model/checkoutActions';
import { SubscriptionTypes } from '@/features/paying/checkout/model/checkoutConstants';
import * as ids from '@/features/paying/plans/model/planConstants';
import { getUserSubscriptions } from '@/features/paying/plans/model/subscriptionApi';

const PREMIUM: string[] = [ids.VORPLA_PREMIUM_PRODUCT_ID, ids.VORPLA_CA_PREMIUM_PRODUCT_ID];
const LUMIVO: string[] = [ids.VORPLA_LUMIVO_PRODUCT_ID, ids.VORPLA_LUMIVO_WITH_SERVICE_FEE_PRODUCT_ID];

/**
 * `reason` is an HTTP status, and may be missing.
 */
type PlanCheckout = { productName: string; status: string; reason?: number };

/** How joining a plan on one of the service's pages ended. */
export function usePlanResults() {
  const dispatch = useAppDispatch();
  const [joined, setJoined] = useState<string | null>(null);
  const [subscriptionError, setSubscriptionError] = useState<{ heading: string; subText: string } | null>(
    null,
  );
  const { mutate: lookUp } = useChange(({ productName }: PlanCheckout) => isMemberOf(productName), {
    onSuccess(isMember, { productName, reason }) {
      // Returns before the dispatch, so the store hears of a joined plan only when the lookup has
      // found one.
      if (!isMember) return setSubscriptionError(describeRefusal(productName, reason));
      dispatch(planJoinedOnPage());
      return setJoined(productName);
    },
    // A failed lookup proves neither outcome, so the shopper reads that it is unconfirmed, not
    // that it failed.
    onError: () =>
      setSubscriptionError({
        heading: i18n.t('webView.subscriptionUnconfirmed'),
        subText: i18n.t('webView.subscriptionUnconfirmedText'),
      }),
  });

  return {
    joined,
    setJoined,
    subscriptionError,
    setSubscriptionError,
    // For a failed report, 402 is a refusal and is shown directly. 404, 502 or no reason at all,
    // which counts as 0, leads to the lookup.
    tell(result: PlanCheckout) {
      if (result.status === 'success') setJoined(result.productName);
      // The page calls it a failure too when only its answer was lost.
      else if (isRefusal(result.reason))
        setSubscriptionError(describeRefusal(result.productName, result.reason));
      else void lookUp(result);
    },
  };
}

export type PlanResultsState = ReturnType<typeof usePlanResults>;

/**
 * Whether the status proves that joining failed. A 404 or 409 doesn't: the page may have repeated a request
 * that had worked.
 */
const isRefusal = (status = 0) =>
  status >= http.StatusBadRequest &&
  status < http.StatusInternalServerError &&
  status !== http.StatusNotFound &&
  status !== http.StatusConflict;

async function isMemberOf(productName: string): Promise<boolean> {
  // Any name but Lumivo's is looked up among the Premium products.
  const products = isLumivo(productName) ? LUMIVO : PREMIUM;
  return (await getUserSubscriptions('me')).some(
    ({ ProductID, Status }) => Status === 'active' && products.includes(ProductID),
  );
}

function describeRefusal(productName: string, reason?: number) {
  // Only 402 blames the payment. Other statuses, and a missing one after a lookup, get the general
  // text.
  return reason === 402
    ? {
        heading: i18n.t('webView.subscriptionPaymentError'),
        subText: i18n.t('webView.subscriptionPaymentErrorSubtext', { productName }),
      }
    : { heading: i18n.t('webView.error'), subText: i18n.t('webView.subscriptionGenericError') };
}

/**
 * An exact comparison with the product name from the page; null matches no plan.
 */
export const isPremium = (plan: string | null) => plan === SubscriptionTypes.PREMIUM;
export const isLumivo = (plan: string | null) => plan === SubscriptionTypes.LUMIVO;
