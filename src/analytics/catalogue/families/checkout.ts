/*
 * Builds the events of checkout: paying later on a split order, the purchase request screen with
 * its subscription offer, cashback, and reCAPTCHA failures. Plain occurrences use event, while
 * ordered flows use funnelStep, whose mapper returns the caller's funnel along with details such
 * as the level, the status and the step expected next. Local factories fix the parts that belong
 * to a step, so a screen supplies only what varies at run time.
 */
import { EVENT_STATUS, type EventStatus } from '../../events/constants';
import type { Fields } from '../../events/fields';
import { FUNNEL_STEP, type FunnelStep } from '../../funnels/MobileFunnelClient';
import { RECAPTCHA_V3_EVENTS } from '../constants';
import { type Funnel, type Id, type Text, event, funnelStep, none } from '../event';
import {
  Events,
  SPLIT_ORDER_PAY_LATER_EVENTS_STEPS,
  UPSELL_SUBSCRIPTION_FUNNEL_EVENTS_STEPS,
} from '../events';

/**
 * A four-step flow: view, click, create, complete. Each step names its successor, so inserting or
 * renaming one means changing the entry before it as well.
 */
export const splitOrderPayLaterFamily = () => {
  const S = SPLIT_ORDER_PAY_LATER_EVENTS_STEPS;
  const { SUCCESS, FAILURE } = EVENT_STATUS;
  // The step's identity, successor, level and status are bound when the catalogue is built; the
  // funnel and any extra payload arrive when the screen calls it.
  const step = (curStep: string, nextStep: string | undefined, stepLevel: FUNNEL_STEP, status: EventStatus) =>
    funnelStep(curStep, (funnel?: Funnel, extraPayload?: Fields) => ({
      funnel,
      nextStep,
      stepLevel,
      status,
      extraPayload,
    }));
  // Creating and completing each have a success and a failure entry that differ only in status.
  // Both creation entries have level TWO and name completion as next, while both completion
  // entries have level THREE and no next step, because the flow ends there.
  return {
    SplitOrderPayLaterViewSeen: step(S.PAY_LATER_VIEW, S.PAY_LATER_CLICK, FUNNEL_STEP.ZERO, SUCCESS),
    SplitOrderPayLaterClicked: step(S.PAY_LATER_CLICK, S.PAY_LATER_CREATE, FUNNEL_STEP.ONE, SUCCESS),
    SplitOrderPayLaterCreateSuccess: step(S.PAY_LATER_CREATE, S.PAY_LATER_COMPLETE, FUNNEL_STEP.TWO, SUCCESS),
    SplitOrderPayLaterCreateFailure: step(S.PAY_LATER_CREATE, S.PAY_LATER_COMPLETE, FUNNEL_STEP.TWO, FAILURE),
    SplitOrderPayLaterCompleteSuccess: step(S.PAY_LATER_COMPLETE, undefined, FUNNEL_STEP.THREE, SUCCESS),
    SplitOrderPayLaterCompleteFailure: step(S.PAY_LATER_COMPLETE, undefined, FUNNEL_STEP.THREE, FAILURE),
  };
};

/** Callers pass whatever they caught; only its message goes into the event. */
const ofError = (error?: unknown) => ({
  error_message: error instanceof Error ? error.message : typeof error === 'string' ? error : undefined,
});

/**
 * Mixes funnel steps for the subscription offer with plain events for the rest of the screen. Both
 * error events use ofError: an Error or a string yields a message, while another value, even a
 * plain object with a message property, yields undefined.
 */
export const purchaseRequestCheckoutFamily = () => {
  const U = UPSELL_SUBSCRIPTION_FUNNEL_EVENTS_STEPS;
  // The outer item is the factory and the inner one is the caller's text, which shadows it inside
  // the mapper.
  const item = (name: string) => event(name, (item?: Text) => ({ item }));
  // Switching on and off are the same funnel step at level TWO with status CLICK, differing in the
  // step names alone.
  const toggle = (curStep: string, nextStep: string) =>
    funnelStep(curStep, (funnel?: Funnel) => ({
      funnel,
      nextStep,
      stepLevel: FUNNEL_STEP.TWO,
      status: EVENT_STATUS.CLICK,
    }));

  // Fetching the offer leads to VIEW_UPSELL only when the status is SUCCESS; another status, or
  // none, gives an empty next step. The levels used for the offer are ZERO for fetching, TWO for
  // toggling and THREE for joining. The instalment plan entry instead takes its step and level
  // from the caller, and a missing plan adds nothing.
  return {
    UpsellSubscription: {
      GetUpsell: funnelStep(U.GET_UPSELL, (funnel?: Funnel, status?: EventStatus) => ({
        funnel,
        nextStep: status === EVENT_STATUS.SUCCESS ? U.VIEW_UPSELL : '',
        stepLevel: FUNNEL_STEP.ZERO,
        status,
      })),
      ToggleOn: toggle(U.TOGGLE_ON_UPSELL, U.TOGGLE_ON_UPSELL_RECORDED),
      ToggleOff: toggle(U.TOGGLE_OFF_UPSELL, U.TOGGLE_OFF_UPSELL_RECORDED),
      Attempted: item(Events.UPSELL_SUBSCRIPTION_ATTEMPTED),
      Success: item(Events.UPSELL_SUBSCRIPTION_SUCCESS),
      Failure: item(Events.UPSELL_SUBSCRIPTION_FAILURE),
      Join: funnelStep(U.JOIN_UPSELL, (funnel?: Funnel, status?: EventStatus) => ({
        funnel,
        stepLevel: FUNNEL_STEP.THREE,
        status,
      })),
    },
    ButtonClick: item(Events.PR_CHECKOUT_BUTTON_CLICK),
    SectionClick: item(Events.PR_CHECKOUT_SECTION_CLICK),
    LinkClick: item(Events.PR_CHECKOUT_LINK_CLICK),
    PaymentMethods: item(Events.PR_CHECKOUT_PAYMENT_METHODS),
    VorplaSpend: item(Events.PR_CHECKOUT_VORPLA_SPEND),
    UserSpendsStatus: item(Events.PR_CHECKOUT_USER_SPENDS_STATUS),
    CompleteOrderAttempted: event(Events.PR_CHECKOUT_COMPLETE_ORDER_ATTEMPTED),
    CompleteOrderSuccess: event(Events.PR_CHECKOUT_COMPLETE_ORDER_SUCCESS),
    CompleteOrderFailure: event(Events.PR_CHECKOUT_COMPLETE_ORDER_FAILURE, ofError),
    Error: event(Events.PR_CHECKOUT_ERROR, ofError),
    InstallmentPlanContinue: funnelStep(
      'installment_plan_continue',
      (funnel?: Funnel, plan?: Pick<FunnelStep, 'curStep' | 'stepLevel'>) => ({ funnel, ...plan }),
    ),
    PRLoadingError: event(Events.PR_LOADING_ERROR),
    PRLoadingErrorCacheCleared: event(Events.PR_LOADING_ERROR_CACHE_CLEARED),
  };
};

/**
 * Where a cashback element was shown and what it belonged to. Screens fill in the parts they know.
 */
interface CashbackPlace {
  storeId?: Id;
  storeName?: Text;
  location?: Text;
  productId?: Id;
  productName?: Text;
  item?: Text;
}

export const cashbackFamily = () => {
  // The whole place may be missing: optional chaining then leaves each field undefined instead of
  // throwing. The product's id and name travel as identifier_id and identifier_name.
  const whole = (place?: CashbackPlace) => ({
    store_id: place?.storeId,
    store_name: place?.storeName,
    location: place?.location,
    identifier_id: place?.productId,
    identifier_name: place?.productName,
    item: place?.item,
  });
  // Full detail in the base mapping, but only the location in the analytics one. A place with
  // storeId 7 and location 'home' gives the latter just { location: 'home' }.
  const located = (name: string) =>
    event(name, whole, { tag: false, analytics: (place) => ({ location: place?.location }) });
  // Same full detail, with the analytics mapping set to none. Choosing between this factory and
  // the previous one decides what analytics is given.
  const modal = (name: string) => event(name, whole, { tag: false, analytics: none });
  // The parameter type is narrowed to item, so a screen passing an object literal with a store or
  // product is stopped by the compiler.
  const intro = (name: string) =>
    event(name, (place?: Pick<CashbackPlace, 'item'>) => ({ item: place?.item }), { tag: false });

  return {
    CashbackLogoPressed: located(Events.CASHBACK_LOGO_PRESSED),
    CashbackModalSeen: modal(Events.CASHBACK_MODAL_SEEN),
    CashbackModalClosed: modal(Events.CASHBACK_MODAL_CLOSED),
    CashbackIntroStartShoppingPressed: modal(Events.CASHBACK_INTRO_START_SHOPPING_PRESSED),
    CashbackSpendPressed: located(Events.CASHBACK_SPEND_PRESSED),
    CashbackSpendModalSeen: located(Events.CASHBACK_SPEND_MODAL_SEEN),
    CashbackSpendModalClosed: located(Events.CASHBACK_SPEND_MODAL_CLOSED),
    CashbackInfoPageSeen: event(Events.CASHBACK_INFO_PAGE_SEEN),
    CashbackTermsPressed: event(Events.CASHBACK_TERMS_PRESSED),
    CashbackIntroPageLanded: intro(Events.CASHBACK_INTRO_PAGE_LANDED),
    CashbackIntroPageClosed: intro(Events.CASHBACK_INTRO_PAGE_CLOSED),
    CashbackIntroNextPressed: intro(Events.CASHBACK_INTRO_NEXT_PRESSED),
  };
};

export const recaptchaFamily = () => {
  // Takes a message that is already text, unlike ofError above, so callers holding a caught value
  // have to extract the text first.
  const failure = (name: string) =>
    event(name, (message?: Text) => ({ error_message: message }), { tag: false });
  return {
    TokenObtainError: failure(RECAPTCHA_V3_EVENTS.RECAPTCHA_V3_TOKEN_OBTAIN_ERROR),
    Error: failure(RECAPTCHA_V3_EVENTS.RECAPTCHA_V3_ERROR),
  };
};
