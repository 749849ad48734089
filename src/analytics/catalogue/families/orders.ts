/*
 * Builds the loggers for managing orders and rescheduling payments, for Rokt ad placements and for
 * the thanks modal. Order loggers mostly take the order's uuid through one shared builder, and ad
 * loggers take a placement and a view name. Where one action must produce several events, inTurn
 * groups them behind a single logger that callers use like any other.
 */
import { BRAZE_CUSTOM_EVENTS } from '../../events/brazeEvents';
import { type Id, type Text, engagementEvent, event, inTurn } from '../event';
import { Events } from '../events';
import { names } from '../names';
import { ofUuid } from './shared';

// The misspelt names are known by that spelling elsewhere.
const RESCHEDULE_PAYMENT_STEP = {
  RESCHEULE_PAYMENT_BTN_CLICKED: 'rescheule_payment_btn_clicked',
  PAGE_VIEWED: 'reschedule_payment_page_viewed',
  RESCHEDULE_ALL_CHECKED: 'reschedule_payment_all_checked',
  NEW_DATE_CLICKED: 'reschedule_payment_new_date_clicked',
  SUCCESS: 'reschedule_payment_success',
  FAILED: 'reschedule_payment_failed',
  OPEN_MODAL_BTN_CLICKED: 'reschedule_payment_open_modal_btn_clicked',
  CLOSE_MODAL: 'reschedule_payment_close_modal',
  CANCEL_BTN_CLICKED: 'reschedule_payment_cancel_btn_clicked',
} as const;

/**
 * ReschedulePaymentSuccess lists one event name twice, once limited to analytics and once to
 * product, with the reschedule step's own success event between them. Merging the two limited
 * entries would change the order of the list. The failure logger is a single event and lives in
 * the Reschedule group.
 */
export const orderManagementFamily = () => ({
  ViewOrderDetailsPressed: event(Events.VIEW_ORDER_DETAILS_PRESSED, ofUuid),
  FilterOrderDetailsPressed: event(Events.FILTER_ORDER_DETAILS_PRESSED),
  PayEarlyPressed: event(Events.PAY_EARLY_PRESSED, ofUuid),
  PayEarlySuccess: event(Events.PAY_EARLY_SUCCESS, ofUuid),
  PayEarlyFailure: event(Events.PAY_EARLY_FAILURE, ofUuid),
  OrderReschedulePressed: event(Events.ORDER_RESCHEDULE_PRESSED, ofUuid),
  ReschedulePaymentSuccess: inTurn<[uuid?: Id]>(
    event(Events.RESHEDULE_PAYMENT_SUCCESS, ofUuid, { only: 'analytics' }),
    event(RESCHEDULE_PAYMENT_STEP.SUCCESS, ofUuid),
    event(Events.RESHEDULE_PAYMENT_SUCCESS, ofUuid, { only: 'product' }),
  ),
  RescheduleInstructionViewPressed: event(Events.RESCHEDULE_INSTRUCTION_VIEW_PRESSED),
  OrdersListStateSelected: event(Events.ORDERS_LIST_STATE_SELECTED, (state?: Text) => ({ state })),
  ViewAllUpcomingPaymentsPressed: event(Events.VIEW_ALL_UPCOMING_PAYMENTS_PRESSED),
  MakePaymentPressed: event(Events.MAKE_PAYMENT_PRESSED_ORDER_TAB),
  PaymentSuccessfulOrderTab: event(Events.PAYMENT_SUCCESSFUL_ORDER_TAB),
  BundledPaymentOrderTab: event(Events.BUNDLED_PAYMENT_ORDER_TAB),
  Reschedule: {
    ReschedulePaymentBtnPressed: event(RESCHEDULE_PAYMENT_STEP.RESCHEULE_PAYMENT_BTN_CLICKED, ofUuid),
    ReschedulePaymentPageViewed: event(RESCHEDULE_PAYMENT_STEP.PAGE_VIEWED, ofUuid),
    RescheduleAllPayment: event(RESCHEDULE_PAYMENT_STEP.RESCHEDULE_ALL_CHECKED),
    RescheduleNewDateClicked: event(RESCHEDULE_PAYMENT_STEP.NEW_DATE_CLICKED, (date?: Text) => ({ date })),
    ReschedulePaymentFailure: event(RESCHEDULE_PAYMENT_STEP.FAILED, ofUuid),
    InstructionModalOpened: event(RESCHEDULE_PAYMENT_STEP.OPEN_MODAL_BTN_CLICKED),
    InstructionModalClosed: event(RESCHEDULE_PAYMENT_STEP.CLOSE_MODAL),
    RescheduleCancelBtnPressed: event(RESCHEDULE_PAYMENT_STEP.CANCEL_BTN_CLICKED, ofUuid),
  },
});

/**
 * The strings listed here are read back as properties of the result, so a name must be added to
 * this list before roktFamily can refer to it.
 */
const ROKT_EVENT_TYPE = names(
  'ROKT_AD_SHOW_LOADING_INDICATOR',
  'ROKT_AD_HIDE_LOADING_INDICATOR',
  'ROKT_AD_OFFER_ENGAGEMENT',
  'ROKT_AD_POSITIVE_ENGAGEMENT',
  'ROKT_AD_FIRST_POSITIVE_ENGAGEMENT',
  'ROKT_AD_PLACEMENT_INTERACTIVE',
  'ROKT_AD_PLACEMENT_READY',
  'ROKT_AD_PLACEMENT_CLOSED',
  'ROKT_AD_PLACEMENT_COMPLETED',
  'ROKT_AD_PLACEMENT_FAILURE',
  'ROKT_AD_LOAD_ATTEMPT',
  'ROKT_AD_SEEN',
);

/**
 * Every logger here passes tag: false, through one of the two factories below.
 */
export const roktFamily = () => {
  // The placement id goes under location and the view name under item: ('p1', 'Home') gives {
  // location: 'p1', item: 'Home' }.
  const placement = (name: string) =>
    event(name, (placementId?: Text, viewName?: Text) => ({ location: placementId, item: viewName }), {
      tag: false,
    });
  // Used for the load attempt and the ad being seen, which carry no placement. The view name is
  // the first argument here but the second in placement; since both are Text, a placement id
  // passed by mistake would compile and be recorded as the item.
  const view = (name: string) => event(name, (viewName?: Text) => ({ item: viewName }), { tag: false });
  return {
    showLoadingIndicator: placement(ROKT_EVENT_TYPE.ROKT_AD_SHOW_LOADING_INDICATOR),
    hideLoadingIndicator: placement(ROKT_EVENT_TYPE.ROKT_AD_HIDE_LOADING_INDICATOR),
    offerEngagement: placement(ROKT_EVENT_TYPE.ROKT_AD_OFFER_ENGAGEMENT),
    positiveEngagement: placement(ROKT_EVENT_TYPE.ROKT_AD_POSITIVE_ENGAGEMENT),
    firstPositiveEngagement: placement(ROKT_EVENT_TYPE.ROKT_AD_FIRST_POSITIVE_ENGAGEMENT),
    placementInteractive: placement(ROKT_EVENT_TYPE.ROKT_AD_PLACEMENT_INTERACTIVE),
    placementReady: placement(ROKT_EVENT_TYPE.ROKT_AD_PLACEMENT_READY),
    placementClosed: placement(ROKT_EVENT_TYPE.ROKT_AD_PLACEMENT_CLOSED),
    placementCompleted: placement(ROKT_EVENT_TYPE.ROKT_AD_PLACEMENT_COMPLETED),
    placementFailure: placement(ROKT_EVENT_TYPE.ROKT_AD_PLACEMENT_FAILURE),
    adLoadAttempt: view(ROKT_EVENT_TYPE.ROKT_AD_LOAD_ATTEMPT),
    adSeen: view(ROKT_EVENT_TYPE.ROKT_AD_SEEN),
  };
};

export const thanksFamily = () => {
  // Shared by both events of the modal, so the partner id appears under category in each; a change
  // here affects the two together. Just the first event passes tag: false.
  const ofPartner = (partnerId?: Text) => ({ category: partnerId });
  return {
    ThanksModalShown: inTurn<[partnerId?: Text]>(
      event(Events.THANKS_MODAL_SHOWN, ofPartner, { tag: false }),
      engagementEvent(BRAZE_CUSTOM_EVENTS.THANKS_MODAL_SHOWN, ofPartner),
    ),
  };
};
