/*
 * Carries an order through to one `Outcome` that the screen can act on. `placeOrder` runs the
 * steps in turn and stops at the first that fails; `finalize` sends the order and `checkOrder`
 * looks for one whose fate is unknown. Both rely on `findOrder`, where an absent completion means
 * not placed and a rejection means unknown. That difference decides between offering another try
 * and ending as unconfirmed, so it must survive any change.
 */
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { EVENT_STATUS } from '@/analytics/events/constants';
import { getUpsellSubscriptionFunnel } from '@/analytics/funnels/funnels';
import { lookUpInTime } from '@/core/http/lookUpInTime';
import { isConflict, sendOnce } from '@/core/http/sendOnce';
import { http } from '@/core/http/status';
import { reportUnexpected, statusOf } from '@/core/utils/errors';
import { joinOnce } from '@/features/paying/plans/model/joinOnce';
import { getPremiumPlansRequest, setUnconfirmedJoin } from '@/features/paying/plans/model/vorplaPremiumSlice';
import { captureMessage } from '@/platform/crashReporting';
import * as actions from '../model/checkoutActions';
import * as api from '../model/checkoutApi';
import { CheckoutSteps, DisclosureType, Lenders } from '../model/checkoutConstants';
import { DeclineReason, DeclineType } from '../declineConstants';
import type { FinalizeAnswer, UpsellProduct } from '../model/types';
import type { CheckoutSession } from './checkoutSession';
import { getDeviceDataForCheckout } from './deviceData';

/**
 * 'payment' stands for a status 402, 'unconfirmed' for a join whose result isn't known, 'refused'
 * for other failures.
 */
export type UpsellError = 'payment' | 'refused' | 'unconfirmed';

export type Outcome =
  | { kind: 'placed'; answer: FinalizeAnswer }
  /** The screen has been told why. After a lost answer the back end may still book the order. */
  | { kind: 'stopped'; mayComeLate?: boolean }
  | { kind: 'notJoined'; why: UpsellError }
  /** The order may have been placed: nothing is offered until the checkout could be read. */
  | { kind: 'unconfirmed' };

/**
 * Shared by several returns. Where `mayComeLate` is added, this is spread into a new object, so
 * the constant itself stays as it is.
 */
const STOPPED = { kind: 'stopped' } satisfies Outcome;
const events = () => GAEventCatalog.PurchaseRequestCheckout;

async function recordConsent({ read, dispatch }: CheckoutSession): Promise<void> {
  const { disclosures, selectedLoanTerm } = read();
  // Also true while no loan term is selected.
  const isOurs = selectedLoanTerm?.underwriting_institution !== Lenders.Bread;
  const agreed = disclosures.filter(
    (one) =>
      one.disclosure_status !== 'accepted' &&
      (one.accept_on_complete || (isOurs && one.disclosure_type === DisclosureType.AccountOpening)),
  );
  // Disclosures are sent side by side, but the events of one in order. A single failure rejects
  // the whole and stops the order, while the others already under way may still be recorded.
  await Promise.all(
    agreed.map(async (disclosure) => {
      const wasNotNoted =
        disclosure.disclosure_type === DisclosureType.TermsCanada && !disclosure.disclosure_status;
      // A disclosure of this type without any status is first noted as shown, so that its
      // acceptance doesn't come before its showing.
      if (wasNotNoted) await api.createDisclosureEvent(disclosure, 'shown');
      await api.createDisclosureEvent(disclosure, 'accepted');
      dispatch(actions.createDisclosureEventResponse(disclosure, 'accepted'));
    }),
  );
}

/** Answers why the plan wasn't joined, if it wasn't. */
async function joinPlan(
  { uuid, dispatch, isJoinOpen }: CheckoutSession,
  plan: UpsellProduct,
): Promise<UpsellError | undefined> {
  const { UpsellSubscription } = events();
  UpsellSubscription.Attempted(plan.Name);
  // The second argument says whether an earlier try to join this same plan was left without a
  // known result.
  const sent = await joinOnce(plan.ProductID, isJoinOpen(plan.ProductID), () =>
    api.joinUpsellSubscription({ productID: plan.ProductID, planID: plan.PlanID, checkoutUUID: uuid }),
  );
  // Remembers a plan whose join is in doubt, for `isJoinOpen` at the next try. Any clear result,
  // also a refusal, removes the mark.
  dispatch(setUnconfirmedJoin(sent.kind === 'unconfirmed' ? plan.ProductID : undefined));
  if (sent.kind === 'done') {
    // The order isn't placed yet. This mark makes a later try skip the join, and makes `notPlaced`
    // treat a failure differently.
    dispatch(actions.markPlanAsJoined(plan.Name));
    dispatch(getPremiumPlansRequest());
    UpsellSubscription.Success(plan.Name);
    UpsellSubscription.Join(getUpsellSubscriptionFunnel(), EVENT_STATUS.SUCCESS);
    return undefined;
  }
  UpsellSubscription.Failure(plan.Name);
  UpsellSubscription.Join(getUpsellSubscriptionFunnel(), EVENT_STATUS.FAILURE);
  events().Error(sent.error);
  events().CompleteOrderFailure(sent.error);
  captureMessage(`upsell join error: ${statusOf(sent.error) ?? 'no answer'}`);
  // Tested before the status, because 'refused' would say that the plan surely wasn't joined.
  if (sent.kind === 'unconfirmed') return 'unconfirmed';
  return statusOf(sent.error) === http.StatusPaymentRequired ? 'payment' : 'refused';
}

function offerRetry(session: CheckoutSession, error: unknown) {
  events().CompleteOrderFailure(error);
  // Status 410 means the checkout is gone, so no other try is offered.
  if (statusOf(error) === http.StatusGone) session.dispatch(actions.expireCheckout());
  else session.routeFromStep([CheckoutSteps.Retry]);
  return STOPPED;
}

function placed(answer: FinalizeAnswer): Outcome {
  events().CompleteOrderSuccess();
  GAEventCatalog.VCOnDemand.Checkout.Successful();
  return { kind: 'placed', answer };
}

function notPlaced(session: CheckoutSession, error: unknown) {
  const { joinedPlan } = session.read();
  events().Error(error);
  GAEventCatalog.VCOnDemand.Checkout.Failed();
  // `offerRetry` sends the failure event itself; below, it is sent here. Either way it goes out
  // once.
  if (!joinedPlan) return offerRetry(session, error);
  events().CompleteOrderFailure(error);
  captureMessage('upsell passed, but checkout failed');
  // The plan has been joined but the order failed, so the shopper gets a decline with its own
  // reason, and the plan's name for the text, in place of a plain retry.
  session.routeFromStep([CheckoutSteps.HardDecline], {
    declines: [
      { type: DeclineType.UnprocessableType, reason: DeclineReason.PurchaseRequestFailedAfterUpsell },
    ],
    declineMetadata: { subscriptionType: joinedPlan },
  });
  return STOPPED;
}

async function findOrder({ uuid, dispatch }: CheckoutSession): Promise<FinalizeAnswer | undefined> {
  const checkout = await api.getCheckout(uuid);
  // An order that wasn't placed leaves a fresh checkout in the store, so another try starts from
  // current figures. With a completion the store is left alone.
  if (!checkout.completion) dispatch(actions.setCheckout(checkout));
  return checkout.completion;
}

/** After an order that ended unconfirmed. */
export async function checkOrder(
  session: CheckoutSession,
  failure: unknown = 'The order was not placed',
): Promise<Outcome> {
  try {
    const answer = await lookUpInTime(() => findOrder(session));
    // Finding no order now doesn't rule out that it is booked later, hence `mayComeLate`:
    // `useCompleteTransaction` reads it when the shopper leaves.
    return answer ? placed(answer) : { ...notPlaced(session, failure), mayComeLate: true };
  } catch (error) {
    // A failed reading says nothing about the order, so the outcome stays open and the check can
    // be asked for again.
    reportUnexpected(error);
    return { kind: 'unconfirmed' };
  }
}

async function finalize(session: CheckoutSession, order: api.OrderRequest): Promise<Outcome> {
  const sent = await sendOnce({
    send: () => api.finalizeCheckout(order),
    lookUp: () => findOrder(session),
    // Also a plain refusal is followed by a new reading: the balance may be another by now.
    mayBeRepeat: () => true,
  });
  if (sent.kind === 'done') {
    // Three sources in turn: an order found by the look-up, the answer to the request itself, or,
    // if that came empty, a new reading of the checkout.
    const answer =
      'found' in sent ? sent.found : (sent.answer ?? (await findOrder(session).catch(reportUnexpected)));
    // Taken, but the back end doesn't say as what: no text may call it failed, and invite to pay again.
    return answer ? placed(answer) : { kind: 'unconfirmed' };
  }
  // An unconfirmed order with `isMissing` goes on to the next line: it is treated as not placed,
  // but marked as one that may still come late.
  if (sent.kind === 'unconfirmed' && !sent.isMissing) return { kind: 'unconfirmed' };
  return { ...notPlaced(session, sent.error), mayComeLate: sent.kind === 'unconfirmed' };
}

/** Consent, the plan that is joined on the way, the authorisation, the order: each only after the one before. Never rejects. */
export async function placeOrder(
  session: CheckoutSession,
  order: api.OrderRequest,
  plan?: UpsellProduct,
): Promise<Outcome> {
  events().CompleteOrderAttempted();
  session.dispatch(actions.cancelXhrError());
  const device = await getDeviceDataForCheckout();
  try {
    // Settles choices whose arrival is unknown. If that fails, the order stops before any consent
    // is sent or plan joined.
    await session.choices.clearDoubts();
    await recordConsent(session);
  } catch (error) {
    reportUnexpected(error);
    session.fail(error);
    events().CompleteOrderFailure(error);
    return STOPPED;
  }
  // The shopper may have begun another checkout during the waits above; no plan may be joined for
  // this one then.
  if (!session.isCurrent()) return STOPPED;

  // After a join that worked and an authorisation that didn't, the next try finds `joinedPlan` set
  // and goes straight on to the authorisation.
  const why = plan && !session.read().joinedPlan ? await joinPlan(session, plan) : undefined;
  if (why) return { kind: 'notJoined', why };

  try {
    // A false answer is a refusal and offers another try. A thrown error goes to the catch below,
    // where a conflict is looked into first.
    if (!(await api.decideAuth(order, device))) return offerRetry(session, 'The order was not authorised');
  } catch (error) {
    reportUnexpected(error);
    // An earlier try, whose answer never came, has gone through after all.
    if (isConflict(error)) return checkOrder(session, error);
    events().Error(error);
    return offerRetry(session, error);
  }
  // Last look before the order itself is sent: a checkout that is no longer current isn't
  // finalized, though it was authorised.
  return session.isCurrent() ? finalize(session, order) : STOPPED;
}
