/*
 * Builds event loggers for subscription plans: onboarding modals, renewal offers, perks and the
 * join modal with its funnel. The simpler families bind one mapper to several event names. In the
 * join modal's family a single call fans out through inTurn to analytics, attribution, funnel and
 * engagement loggers, which share one positional argument list and pick their own values from it.
 * The order of those arguments is therefore a contract: moving one means changing the tuple type,
 * the mappers and the callers together.
 */
import { BRAZE_CUSTOM_EVENTS } from '../../events/brazeEvents';
import { FUNNEL_STEP } from '../../funnels/MobileFunnelClient';
import {
  type Amount,
  type Flag,
  type Funnel,
  type Id,
  type Text,
  attributionEvent,
  engagementEvent,
  event,
  funnelStep,
  inTurn,
} from '../event';
import { Events } from '../events';

export const vorplaLumivoFamily = () => {
  const ofStore = (storeName?: Text) => ({ store_name: storeName });
  // Showing the modal sends two events: the general modal view, restricted to analytics, and the
  // family's own name. The join modal below and the premium funnels send the same general name, so
  // views can be counted across them.
  return {
    LumivoModalShown: inTurn(
      event(Events.SUBSCRIPTION_MODAL_VIEWED, undefined, { only: 'analytics' }),
      event(Events.LUMIVO_ONBOARDING_MODAL_SHOWN),
    ),
    LumivoModalClosed: event(Events.LUMIVO_ONBOARDING_MODAL_CLOSED),
    LumivoContinueBtnPressed: event(Events.LUMIVO_CONTINUE_BTN_PRESSED),
    LumivoCheckoutCompleted: event(Events.LUMIVO_CHECKOUT_COMPLETED),
    LumivoBottomSheetSeen: event(Events.LUMIVO_STORE_BOTTOMSHEET_SEEN, ofStore),
    LumivoBottomSheetContinuePressed: event(Events.LUMIVO_STORE_BOTTOMSHEET_CONTINUE, ofStore),
  };
};

export const planOnboardingFamily = () => {
  // The plan's id goes out as planID, while ContinueBtnPressed reports a productID, so the two
  // kinds of id stay in separate fields.
  const ofPlan = (planId?: Id) => ({ planID: planId });
  return {
    SubscriptionModalShown: event(Events.SUBSCRIPTION_ONBOARDING_MODAL_SHOWN, ofPlan),
    SubscriptionModalClosed: event(Events.SUBSCRIPTION_ONBOARDING_MODAL_CLOSED, ofPlan),
    SubscriptionContinueBtnPressed: event(Events.SUBSCRIPTION_CONTINUE_BTN_PRESSED, ofPlan),
    SubscriptionCheckoutCompleted: event(Events.SUBSCRIPTION_CHECKOUT_COMPLETED, ofPlan),
    ContinueBtnPressed: event(Events.LUMIVO_PREMIUM_CONTINUE_BTN_PRESSED, (productId?: Id) => ({
      productID: productId,
    })),
  };
};

export const subscriptionOfferRenewFamily = () => {
  // Splits its arguments between two mappings: claimedOffer('lumivo', 5) gives { amount: 5 } in
  // the main one and { subscriptionType: 'lumivo' } in the analytics one.
  const offer = (name: string) =>
    event(name, (_planType?: Text, offerValue?: Id) => ({ amount: offerValue }), {
      analytics: (planType) => ({ subscriptionType: planType }),
    });
  return {
    modalShown: offer(Events.SUBSCRIPTION_RENEW_OFFER_MODAL_SEEN),
    modalClosed: offer(Events.SUBSCRIPTION_RENEW_OFFER_MODAL_CLOSED),
    claimedOffer: offer(Events.SUBSCRIPTION_RENEW_OFFER_CLAIMED),
    claimAndReactivateBtnClicked: offer(Events.SUBSCRIPTION_RENEW_OFFER_CLAIM_AND_REACTIVATE_BTN_CLICKED),
    bannerSeen: offer(Events.SUBSCRIPTION_RENEW_OFFER_BANNER_SEEN),
    notClaimed: offer(Events.SUBSCRIPTION_RENEW_OFFER_NOT_CLAIMED),
  };
};

export const subscriptionPerkFamily = () => {
  // Works like offer, but a term sits between plan type and value, so the amount is the third
  // argument here and the second there.
  const perk = (name: string) =>
    event(name, (_planType?: Text, term?: Text, value?: Id) => ({ term, amount: value }), {
      analytics: (planType) => ({ subscriptionType: planType }),
    });
  return {
    modalShown: perk(Events.SUBSCRIPTION_PERK_MODAL_SHOWN),
    bannerShown: perk(Events.SUBSCRIPTION_PERK_BANNER_SHOWN),
    claimAndReactivateBtnClicked: perk(Events.SUBSCRIPTION_PERK_CLAIM_AND_REACTIVATE_BTN_CLICKED),
    claimAndReactivateSuccess: perk(Events.SUBSCRIPTION_PERK_CLAIM_AND_REACTIVATE_SUCCESS),
    claimAndReactivateFailed: perk(Events.SUBSCRIPTION_PERK_CLAIM_AND_REACTIVATE_FAILED),
    claimRewardSuccess: perk(Events.SUBSCRIPTION_PERK_CLAIM_REWARD_SUCCESS),
    claimRewardFailed: perk(Events.SUBSCRIPTION_PERK_CLAIM_REWARD_FAILED),
    claimRewardBtnClicked: perk(Events.SUBSCRIPTION_PERK_CLAIM_REWARD_BTN_CLICKED),
  };
};

/** The attribution partner wants a revenue for free months too: then it is the plan's list price. */
const revenueOf = (planType?: Text, cents?: Amount) =>
  cents ? cents / 100 : planType === 'lumivo' ? 17.99 : 12.99;

export const subscriptionModalV2FunnelFamily = () => {
  // Binds a step name to its level. The plan type travels inside extraPayload, since it is not one
  // of the funnel's own fields.
  const step = (curStep: string, stepLevel: FUNNEL_STEP) =>
    funnelStep(curStep, (funnel?: Funnel, planType?: Text) => ({
      funnel,
      stepLevel,
      extraPayload: { subscriptionType: planType },
    }));

  // The argument order of a successful join. The mappers read by position, with unused leading
  // values marked by an underscore, so a new value belongs at the end.
  type Joined = [funnel?: Funnel, planType?: Text, cents?: Amount, isFreeTrial?: Flag, brazeEvent?: Text];
  // Amounts arrive in cents and leave in whole units: 1299 becomes 12.99. With 0 or no cents,
  // revenueOf falls back to 17.99 for 'lumivo' and 12.99 for other plan types.
  const paid = (planType?: Text, cents?: Amount) => ({
    subscription_type: planType,
    af_revenue: revenueOf(planType, cents),
  });
  const logTrial = attributionEvent('af_subscribe_free_trial', paid);
  const logPaid = attributionEvent('af_subscribe', paid);
  // Goes out next to logPaid for the same purchase. Its revenue is 0 because logPaid has already
  // reported the amount, which would otherwise be counted twice.
  const logConversion = attributionEvent('af_mods_conversion', (planType?: Text) => ({
    subscription_type: planType,
    af_revenue: 0,
  }));

  // The funnel runs from opened at ZERO through the legal box at ONE and the join click at TWO to
  // joined at THREE; checking and unchecking share a level. On success, revenue differs by
  // receiver: for 'lumivo' with 0 cents, analytics gets 0 while attribution gets 17.99.
  return {
    JoinSubscriptionModalV2Showed: inTurn<[funnel?: Funnel, planType?: Text, brazeEvent?: Text]>(
      event(Events.SUBSCRIPTION_MODAL_VIEWED, undefined, { only: 'analytics' }),
      attributionEvent(Events.SUBSCRIPTION_MODAL_VIEWED, (_funnel, planType) => ({
        subscription_type: planType,
      })),
      step('modal_opened', FUNNEL_STEP.ZERO),
      engagementEvent(BRAZE_CUSTOM_EVENTS.SUBSCRIPTION_MODAL_VIEWED, (_funnel, _planType, brazeEvent) => ({
        event_name: brazeEvent,
      })),
    ),
    JoinSubscriptionModalV2Success: inTurn<Joined>(
      event(
        Events.SUBSCRIPTION_JOIN_SUCCESS,
        (_funnel, _planType, cents) => ({ revenue: (cents || 0) / 100 }),
        {
          only: 'analytics',
        },
      ),
      (_funnel, planType, cents, isFreeTrial) => {
        // A trial sends one attribution event and stops here; a paid join sends the two below. The
        // return ends just this function, as the funnel step and the engagement event are separate
        // arguments of inTurn.
        if (isFreeTrial) return logTrial(planType, cents);
        logPaid(planType, cents);
        logConversion(planType);
      },
      step('subscription_joined', FUNNEL_STEP.THREE),
      engagementEvent(
        BRAZE_CUSTOM_EVENTS.SUBSCRIPTION_JOIN_SUCCESS,
        (_funnel, _planType, _cents, _isFreeTrial, brazeEvent) => ({ event_name: brazeEvent }),
      ),
    ),
    JoinSubscriptionModalV2JoinClicked: step('join_clicked', FUNNEL_STEP.TWO),
    JoinSubscriptionModalV2LegalChecked: step('legal_checked', FUNNEL_STEP.ONE),
    JoinSubscriptionModalV2LegalUnchecked: step('legal_unchecked', FUNNEL_STEP.ONE),
  };
};
