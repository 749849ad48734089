import { CheckoutSteps } from '../model/checkoutConstants';
import { DeclineType, RETRY_REASON } from '../declineConstants';
import type { NativeCheckoutParams } from '../routes';

export type StepDetails = Pick<NativeCheckoutParams, 'declines' | 'declineMetadata'>;

/** What a step changes on the checkout's screen. Most steps are for the web checkout, and change nothing. */
export function paramsOfStep(
  step: string | undefined,
  { declines, declineMetadata }: StepDetails = {},
): NativeCheckoutParams | undefined {
  switch (step) {
    case CheckoutSteps.NeedToSelectPaymentOption:
      return { show_payment_plan_popup: true };
    case CheckoutSteps.NeedConfirmPayment:
      return { show_payment_plan_popup: false, need_scheduled_payment: false };
    case CheckoutSteps.NeedScheduledPaymentMethod:
      return { need_scheduled_payment: true };
    case CheckoutSteps.HardDecline:
      return { declines, declineMetadata };
    case CheckoutSteps.ExceedMaxAmount:
    case CheckoutSteps.Retry:
      return { declines: [{ type: DeclineType.UnprocessableType, reason: RETRY_REASON }] };
    case CheckoutSteps.NeedSSN:
    case CheckoutSteps.NeedSSNVerification:
    case CheckoutSteps.NeedSSNandConsent:
      return { need_ssn: true };
    default:
      return undefined;
  }
}

/** Leaves out the steps about offers and the SSN, except those that are `kept`. */
export const byInterpretedSteps = (kept: string[]) => (step: string) =>
  kept.includes(step) ||
  !['ssn', 'offer', CheckoutSteps.NeedToSelectPaymentOption].some((word) => step.includes(word));
