/*
 * Builds loggers for push permission prompts, giveaways, failed payment callouts, user asks, the
 * preference fee modal and adding Vorpla balance. Payload builders map positional arguments onto
 * shared generic keys such as int_value and step_level, so the order of arguments at the call site
 * decides what is recorded.
 */
import { BRAZE_CUSTOM_EVENTS } from '../../events/brazeEvents';
import { GIVEAWAY_EVENTS } from '../constants';
import { type Amount, type Id, type Text, engagementEvent, event, inTurn } from '../event';
import { Events, USER_ASKS_STEPS, VORPLA_BALANCE_EVENTS } from '../events';
import { ofStep } from './shared';

export const permissionsFamily = () => {
  // Pairs the named event with an engagement event built from the same step. The second one is the
  // same for both prompts, with 'allow' sent as access_level: 'allow', so it does not show which
  // prompt was answered.
  const push = (name: string) =>
    inTurn<[step?: 'allow' | 'dont_allow']>(
      event(name, ofStep, { tag: false }),
      engagementEvent(BRAZE_CUSTOM_EVENTS.PUSH_PERMISSIONS, (step) => ({ access_level: step })),
    );
  return {
    Push: {
      PushPermissions: push(Events.PUSH_PERMISSIONS),
      PushPermissionsCustom: push(Events.PUSH_PERMISSIONS_CUSTOM),
    },
  };
};

/**
 * Argument order differs between members: pageViewed takes the giveaway id first, stepClicked
 * takes the step first. For giveaway 7 with 3 entries, pageViewed(7, 3) gives int_value 7 and
 * step_level 3; stepClicked needs (3, 7) to give the same numbers for step 3.
 */
export const giveawaysFamily = () => ({
  pageViewed: event(
    GIVEAWAY_EVENTS.GIVEAWAY_PAGE_VIEWED,
    (giveawayId?: Id, entries?: Amount, variant?: Text) => ({
      int_value: giveawayId,
      step_level: entries,
      state: variant,
    }),
    { tag: false },
  ),
  stepClicked: event(
    GIVEAWAY_EVENTS.GIVEAWAY_STEP_CLICKED,
    (step?: Amount, giveawayId?: Id) => ({ step_level: step, int_value: giveawayId }),
    { tag: false },
  ),
  /** The giveaway's page names the event after the button. */
  ctaClicked: event<[name?: Text, giveawayId?: Id, entries?: Amount]>(
    (name) => name,
    (_name, giveawayId, entries) => ({ int_value: giveawayId, step_level: entries }),
    { tag: false },
  ),
});

export const failedPaymentCalloutFamily = () => ({
  Displayed: event(Events.FAILED_PAYMENT_CALLOUT_DISPLAYED),
  Pressed: event(Events.FAILED_PAYMENT_CALLOUT_PRESSED),
});

export const userAsksFamily = () => {
  const S = USER_ASKS_STEPS;
  const page = (step: string) => event(Events.USER_ASKS, () => ({ step }));
  // The category comes first and the ask id second, and the id lands in int_value. The page
  // loggers above share the event name but carry just a step.
  const ask = (step: string) =>
    event(Events.USER_ASKS, (category?: Text, askId?: Id) => ({ step, int_value: askId, category }));
  return {
    AskViewed: ask(S.USER_ASKS_VIEWED),
    AskClicked: ask(S.USER_ASKS_CLICKED),
    AskDeleted: ask(S.USER_ASKS_DELETED),
    AsksPageOpened: page(S.USER_ASKS_PAGE_OPENED),
    AsksPageClosed: page(S.USER_ASKS_PAGE_CLOSED),
  };
};

export const preferenceFeeFamily = () => ({
  ModalSeen: event(Events.PREFERENCE_FEE_MODAL_SEEN),
  ModalClosed: event(Events.PREFERENCE_FEE_MODAL_CLOSED),
  ModalPressed: event(Events.PREFERENCE_FEE_MODAL_PRESSED),
});

export const addVorplaBalanceFamily = () => {
  const B = VORPLA_BALANCE_EVENTS;
  // The amount is passed through without conversion, so 2500 is recorded as checkoutAmount: 2500.
  // The three confirm transaction loggers share it.
  const ofAmount = (cents?: Id) => ({ checkoutAmount: cents });
  return {
    ScreenShown: event(B.ADD_VORPLA_BALANCE_SCREEN_SHOWN),
    BankAccountSelected: event(B.ADD_VORPLA_BALANCE_BANK_ACCOUNT_SELECTED),
    CardSelected: event(B.ADD_VORPLA_BALANCE_CARD_SELECTED),
    PaymentMethodButtonPressed: event(B.ADD_VORPLA_BALANCE_SELECT_PAYMENT_METHOD_BUTTON_PRESS),
    ConfirmTransactionButtonPressed: event(B.ADD_VORPLA_BALANCE_CONFIRM_TRANSACTION_BUTTON_PRESS, ofAmount),
    ConfirmTransactionSuccess: event(B.ADD_VORPLA_BALANCE_CONFIRM_TRANSACTION_SUCCESS, ofAmount),
    ConfirmTransactionFailed: event(B.ADD_VORPLA_BALANCE_CONFIRM_TRANSACTION_FAILED, ofAmount),
  };
};
