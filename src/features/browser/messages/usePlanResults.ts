/*
 * Keeps the outcome of joining a plan until the screen has shown it: the joined plan's name, or
 * the texts of an error. A checkout message goes into tell, which fills one of the two, and the
 * setters are handed out so that the user of the hook can clear them.
 */
import { useState } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { SubscriptionTypes } from '@/features/purchaseRequestCheckout/checkoutConstants';

type PlanCheckout = { productName: string; status: string; reason?: number };

/** How joining a plan on one of the service's pages ended. */
export function usePlanResults() {
  const [joined, setJoined] = useState<string | null>(null);
  const [subscriptionError, setSubscriptionError] = useState<{ heading: string; subText: string } | null>(
    null,
  );

  return {
    joined,
    setJoined,
    subscriptionError,
    setSubscriptionError,
    tell({ productName, status, reason }: PlanCheckout) {
      // Any status but 'success' counts as a refusal. Neither branch resets the other's state.
      if (status === 'success') setJoined(productName);
      else setSubscriptionError(describeRefusal(productName, reason));
    },
  };
}

export type PlanResultsState = ReturnType<typeof usePlanResults>;

function describeRefusal(productName: string, reason?: number) {
  // A failure with reason 402 gets the payment texts with the plan's name; another reason, or
  // none, gets the general ones.
  return reason === 402
    ? {
        heading: i18n.t('webView.subscriptionPaymentError'),
        subText: i18n.t('webView.subscriptionPaymentErrorSubtext', { productName }),
      }
    : { heading: i18n.t('webView.error'), subText: i18n.t('webView.subscriptionGenericError') };
}

export const isPremium = (plan: string | null) => plan === SubscriptionTypes.PREMIUM;
export const isLumivo = (plan: string | null) => plan === SubscriptionTypes.LUMIVO;
