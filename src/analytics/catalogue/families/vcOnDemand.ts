/*
 * Builds the events of the on-demand purchase flow, grouped by the screen or modal that reports
 * them. Most entries bind a name to the shared ofFrom builder; the others map positional arguments
 * to fields themselves. Where one action must also reach the engagement or attribution side,
 * inTurn takes the separate events as one entry, and a caller makes a single call. Names come from
 * two tables, VC_ONDEMAND_EVENTS and ON_DEMAND_EVENTS, the latter serving the order total modal
 * and the `group` values.
 */
import { BRAZE_CUSTOM_EVENTS } from '../../events/brazeEvents';
import { toText } from '../../events/fields';
import {
  type Amount,
  type Flag,
  type Id,
  type Text,
  attributionEvent,
  engagementEvent,
  event,
  inTurn,
} from '../event';
import { ON_DEMAND_EVENTS, VC_ONDEMAND_EVENTS } from '../events';
import { ofFrom, placement } from './shared';

/**
 * False, null and a missing flag all give undefined, so `group` marks only amounts that were
 * autofilled and can't tell "not autofilled" from "not told". The two amount request entries share
 * it.
 */
const autofilledGroup = (isOn?: Flag) => (isOn ? ON_DEMAND_EVENTS.AUTOFILL_PR_FLAG_ON : undefined);
/**
 * Fills the same `group` field as autofilledGroup, but for the Shown event of the order total
 * modal, so the two values never compete within one event.
 */
const bannerGroup = (isHidden?: Flag) =>
  isHidden ? ON_DEMAND_EVENTS.SERVICE_FEE_AND_SUB_BANNER_HIDDEN : undefined;

/**
 * Arguments are positional and mostly optional text, so the compiler won't notice two swapped
 * ones. The order differs between entries: PRRequested takes the amount first, PRRequestAmount
 * takes it third, after `tab` and `from`, and AmountRequested takes it fifth, after the four
 * placement arguments. The amount's field differs too: PRRequested sends `checkoutAmount` through
 * toText, while the other two pass the amount unchanged as `checkout_amount`.
 */
export const vcOnDemandFamily = () => {
  // RequestAmountModal.ModalViewed and EnterOrderTotalModal.Shown both include the Braze event
  // PURCHASE_REQUEST_STARTED, so a path that shows both modals would report the start twice.
  const V = VC_ONDEMAND_EVENTS;
  // Gives an entry its name now and leaves the arguments of ofFrom to the caller.
  const from = (name: string) => event(name, ofFrom);
  // The parameter `from` hides the helper of the same name inside this arrow; here it is the
  // caller's text.
  const fromStore = (from?: Text, storeId?: Id) => ({ from, store_id: storeId });

  return {
    VCScreen: {
      PaymentPlansBtnPress: from(V.VC_PAYMENT_PLAN_BTN_CLICKED),
      LockCardBtnPress: from(V.VC_LOCK_CARD_BTN_CLICKED),
      ReportProblemBtnPress: from(V.VC_REPORT_PROBLEM_BTN_CLICKED),
      CopyCardNumberBtnPress: from(V.VC_COPY_CARD_NUMBER_CLICKED),
      RequestAmountBtnPress: from(V.VC_REQUEST_AMOUNT_BTN_CLICKED),
      OnActiveAmountPress: from(V.VC_ACTIVE_AMOUNT_CLICKED),
      OpenCheckout: from(V.OPEN_CHECKOUT),
    },
    PaymentPlanModal: {
      ModalViwed: from(V.PAYMENT_PLAN_MODAL_VIWED),
      LearnMoreClicked: from(V.PAYMENT_PLAN_LEARN_MORE_CLICKED),
      PaymentPlanConfirmPress: from(V.PAYMENT_PLAN_CONFIRM_CLICKED),
      PayIn4Selected: from(V.PAY_IN_4_SELECTED),
      PayIn1Selected: from(V.PAY_IN_1_SELECTED),
      ModalClosed: from(V.PAYMENT_PLAN_MODAL_CLOSED),
      PayInOneAcknowledgementSeen: from(V.PAY_IN_ONE_ACK_VIWED),
      PayInOneAcknowledgementAgreed: from(V.PAY_IN_ONE_ACK_AGREED),
      PayInOneAcknowledgementCancelled: from(V.PAY_IN_ONE_ACK_CANCELLED),
    },
    LockCardModal: {
      ModalViwed: from(V.LOCK_CARD_MODAL_VIWED),
      ModalClosed: from(V.LOCK_CARD_MODAL_CLOSED),
      LockCardPressed: from(V.LOCK_CARD_CONTINUE_PRESSED),
    },
    RequestAmountModal: {
      ModalViewed: inTurn<[from?: Text, storeId?: Id]>(
        event(V.REQUEST_AMOUNT_MODAL_VIEWED, fromStore),
        engagementEvent(BRAZE_CUSTOM_EVENTS.PURCHASE_REQUEST_STARTED),
      ),
      ModalClosed: from(V.REQUEST_AMOUNT_MODAL_CLOSED),
      ContinueBtnPress: from(V.REQUEST_AMOUNT_CONTINUE_PRESSED),
      HelpIconPressed: event(V.REQUEST_AMOUNT_HELP_PRESSED, fromStore),
      PRRequested: event(V.PURCHASE_REQUEST_REQUESTED, (amount?: Amount, from?: Text) => ({
        checkoutAmount: toText(amount),
        from,
      })),
      PRRequestAmount: event(
        V.PURCHASE_REQUEST_REQUESTED_AMOUNT,
        (tab?: Text, from?: Text, amount?: Amount, isAutofilled?: Flag, method?: Text) => ({
          tab,
          from,
          checkout_amount: amount,
          group: autofilledGroup(isAutofilled),
          method,
        }),
      ),
    },
    AmountRequestSuccessModal: {
      ModalViwed: from(V.AMOUNT_REQUEST_SUCCESS_MODAL_VIWED),
      HowToUseClicked: from(V.AMOUNT_REQUEST_SUCCESS_HTU_CLICKED),
      ModalClosed: from(V.AMOUNT_REQUEST_SUCCESS_MODAL_CLOSED),
    },
    EstimatePaymentPlanModal: {
      ModalViwed: from(V.ESTIMATE_PAYMENT_PLAN_MODAL_VIWED),
      ModalClosed: from(V.ESTIMATE_PAYMENT_PLAN_MODAL_CLOSED),
    },
    CancelAmountModal: {
      ModalViwed: from(V.CANCEL_AMOUNT_MODAL_VIWED),
      ModalClosed: from(V.CANCEL_AMOUNT_MODAL_CLOSED),
      YesCancelAmountPress: from(V.CANCEL_AMOUNT_MODAL_YES_CLICKED),
    },
    UseVCOnCheckoutModal: {
      ModalViwed: from(V.USE_VC_CHECKOUT_MODAL_VIWED),
      ModalClosed: from(V.USE_VC_CHECKOUT_MODAL_CLOSED),
      HowToUseClicked: from(V.USE_VC_CHECKOUT_MODAL_HTU_CLICKED),
      CopyCardNumberBtnPress: from(V.USE_VC_CHECKOUT_CARD_NUMBER_COPIED),
      MakeNewRequestPressed: from(V.USE_VC_CHECKOUT_NEW_REQ_CLICKED),
    },
    SplitPaymentModal: {
      ModalViwed: from(V.SPLIT_PAYMENT_MODAL_VIWED),
      ModalClosed: from(V.SPLIT_PAYMENT_MODAL_CLOSED),
      HowToUseClicked: from(V.SPLIT_PAYMENT_MODAL_HTU_CLICKED),
      MakeNewRequestPressed: from(V.SPLIT_PAYMENT_REQUEST_PAYMENT_CLICKED),
    },
    Checkout: {
      Seen: event(V.CHECKOUT_SEEN, (flow?: Text, screen?: Text, item?: Text) => ({ flow, screen, item })),
      InProgress: event(V.CHECKOUT_IN_PROGRESS),
      Successful: inTurn(
        event(V.CHECKOUT_SUCCESSFUL),
        engagementEvent(BRAZE_CUSTOM_EVENTS.PURCHASE_REQUEST_CREATED),
      ),
      Closed: event(V.CHECKOUT_CLOSED),
      Failed: event(V.CHECKOUT_FAILED),
    },
    DeepLink: {
      Launched: event(
        V.DEEP_LINK_LAUNCHED,
        (amount?: Amount, _openCheckout?: Flag) => ({ checkoutAmount: String(amount || -1) }),
        {
          // Only this builder uses the second argument; the main one takes it as `_openCheckout`
          // so that both have the same signature. A true flag gives the method 'checkout', and
          // false or a missing one gives 'bottomsheet'. In both builders `amount || -1` turns a
          // missing amount, and also 0, into the text "-1", while 25 becomes "25".
          analytics: (amount, openCheckout) => ({
            checkoutAmount: String(amount || -1),
            method: openCheckout ? 'checkout' : 'bottomsheet',
          }),
        },
      ),
    },
    EnterOrderTotalModal: {
      Shown: inTurn<[tab?: Text, flow?: Text, screen?: Text, item?: Text, isBannerHidden?: Flag]>(
        event(ON_DEMAND_EVENTS.ENTER_ORDER_TOTAL_MODAL_SHOWN, (tab, flow, screen, item, isBannerHidden) => ({
          ...placement(tab, flow, screen, item),
          group: bannerGroup(isBannerHidden),
        })),
        attributionEvent('af_ondemand_purchase_request'),
        engagementEvent(BRAZE_CUSTOM_EVENTS.PURCHASE_REQUEST_STARTED),
      ),
      Closed: event(ON_DEMAND_EVENTS.ENTER_ORDER_TOTAL_MODAL_CLOSED, placement),
      AmountRequested: event(
        ON_DEMAND_EVENTS.ENTER_ORDER_TOTAL_MODAL_AMOUNT,
        (
          tab?: Text,
          flow?: Text,
          screen?: Text,
          item?: Text,
          amount?: Amount,
          isAutofilled?: Flag,
          method?: Text,
        ) => ({
          ...placement(tab, flow, screen, item),
          checkout_amount: amount,
          group: autofilledGroup(isAutofilled),
          method,
        }),
      ),
      ContinueButtonClicked: event(ON_DEMAND_EVENTS.ENTER_ORDER_TOTAL_MODAL_CONTINUE_PRESS, placement),
    },
  };
};
