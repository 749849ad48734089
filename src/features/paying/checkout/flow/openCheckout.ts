/*
 * Takes a checkout from its id to its first step on the screen. `openCheckout` stores the
 * checkout, `inspect` learns the next steps, and `decideLoanTerms` fetches the offers unless the
 * inspection already ended in a return to the store. `takeLoanTerms` puts such an answer into the
 * store and then routes; `renewTerms` uses it again before another try. Store changes go through
 * the session's `dispatch`, which drops them once this checkout is no longer the current one.
 */
import { reportUnexpected } from '@/core/utils/errors';
import {
  getCohortGroupsRequest,
  getCohortGroupTagsRequest,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { captureMessage } from '@/platform/crashReporting';
import * as actions from '../model/checkoutActions';
import * as api from '../model/checkoutApi';
import { CheckoutSteps, Lenders } from '../model/checkoutConstants';
import { isInHouse, splitOffers } from '../plans/planOptionHelpers';
import type { LoanTermsAnswer } from '../model/types';
import type { CheckoutSession } from './checkoutSession';
import { getDeviceDataForCheckout } from './deviceData';

/** Answers whether the loan terms are to be decided. */
async function inspect({ uuid, dispatch, routeFromStep }: CheckoutSession): Promise<boolean> {
  const { next_steps, user_verification_options } = await api.inspectCheckout(uuid);
  dispatch(getCohortGroupsRequest());
  dispatch(getCohortGroupTagsRequest());
  if (user_verification_options.length > 0)
    dispatch(actions.updateUserVerificationOptions(user_verification_options));
  // For a hard decline the screen is routed twice: here without reasons, and again with them when
  // the loan terms arrive.
  routeFromStep(next_steps);
  // Also after a decline: the reasons come with the loan terms.
  return next_steps[0] !== CheckoutSteps.ReturnToStore;
}

function takeLoanTerms({ dispatch, routeFromStep }: CheckoutSession, answer: LoanTermsAnswer): void {
  const {
    available_installment_plans: offers,
    underwriting_response_metadata: metadata,
    next_steps,
  } = answer;
  if (metadata) dispatch(actions.updateLoanTermsMetadata(metadata));
  if (offers.length > 0) {
    const { vorplaOffers, nonVorplaOffers, trueZeroNonVorplaOffers } = splitOffers(offers);
    dispatch(actions.setOffers(vorplaOffers, nonVorplaOffers, trueZeroNonVorplaOffers));
    dispatch(actions.updateLoanTerms(offers));
    // Follows from the split above: on as soon as either of the last two groups has an offer.
    dispatch(
      actions.setShowMonthlyPaymentOption(nonVorplaOffers.length + trueZeroNonVorplaOffers.length > 0),
    );
  }
  // An unexpected lender is only reported; its offer has already been stored with the others.
  for (const offer of offers) {
    const lender = offer.underwriting_institution;
    if (!isInHouse(offer) && lender !== Lenders.Bread)
      captureMessage(`Invalid lender in the returned offers, lender name: ${lender}`);
    if (offer.metadata?.vorpla_back_percentage)
      dispatch(actions.setVorplaBackPercentage(offer.metadata.vorpla_back_percentage));
  }
  // A lone in-house offer is selected for the shopper, but not if other terms were declined.
  // Without metadata nothing counts as declined, so one in-house offer is selected and two leave
  // the choice open.
  const isOnlyOne = offers.length === 1 && !metadata?.declines.length && isInHouse(offers[0]);
  // A term that the back end names as selected goes before the lone offer.
  const selected = metadata?.selected_loan_term ?? (isOnlyOne ? offers[0] : undefined);
  if (selected) dispatch(actions.selectLoanTerm(selected));
  // Comes last, so that the offers and the selected term are dispatched before the screen's params
  // change.
  routeFromStep(next_steps, {
    declines: metadata?.declines,
    declineMetadata: metadata?.decline_reason_metadata,
  });
}

async function decideLoanTerms(session: CheckoutSession): Promise<void> {
  try {
    takeLoanTerms(session, await api.requestLoanTerms(await getDeviceDataForCheckout(), session.uuid));
  } catch (error) {
    reportUnexpected(error);
    // The text given here is shown in place of the back end's answer. A status 410 ignores it and
    // expires the checkout.
    session.fail(error, "Can't fetch offers.");
    // Has to follow `fail`, which is what expires the checkout. An expired one isn't sent on to
    // the failure screen as well.
    if (!session.read().isCheckoutExpired) session.routeFromStep([CheckoutSteps.ReturnToStore]);
  }
}

/** Before another try: the limit may have been used elsewhere since the terms were offered. Unanswered, they stay. */
export async function renewTerms(session: CheckoutSession): Promise<void> {
  try {
    takeLoanTerms(session, await api.requestLoanTerms(await getDeviceDataForCheckout(), session.uuid));
  } catch (error) {
    reportUnexpected(error);
  }
}

/** Reads the checkout, has it inspected and gets its offers. Answers false where that is worth another try. */
export async function openCheckout(session: CheckoutSession): Promise<boolean> {
  const { dispatch, read } = session;
  // Expired counts as finished, since another try wouldn't help.
  if (read().isCheckoutExpired) return true;
  dispatch(actions.cancelXhrError());
  try {
    dispatch(actions.setCheckout(await api.getCheckout(session.uuid)));
    // `decideLoanTerms` deals with its own failures, so missing offers still lead to true. False
    // means that reading or inspecting the checkout failed.
    if (await inspect(session)) await decideLoanTerms(session);
    return true;
  } catch (error) {
    reportUnexpected(error);
    session.fail(error);
    return false;
  }
}
