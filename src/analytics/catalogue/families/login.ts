/*
 * Builds the loggers for signing in, the landing tab, the help page and language changes. Login
 * events carry a metrics list beside their ordinary fields, and an analytics option gives a
 * separate, smaller payload or none.
 */
import {
  AUTH_STAGE_METHOD,
  type AuthStage,
  EVENT_STATUS,
  type EventStatus,
  type LoginMethod,
  MOBILE_APP_NAME,
} from '../../events/constants';
import { type Text, event, none } from '../event';
import { Events } from '../events';
import { names } from '../names';

/**
 * Returns a list with one entry. The order is status, stage, type, and the last two may be
 * undefined: a login success called with just a method gives status SUCCESS, stage undefined and
 * the method as type.
 */
const loginMetrics = (status: EventStatus, stage?: Text, type?: Text) => [
  { name: 'shopper_login', labels: { source: MOBILE_APP_NAME, status, stage, type } },
];

/**
 * The status defaults apply when the argument is omitted or undefined, so a caller can pass
 * another status to override them. Failure puts stage in the payload as well as in the metric
 * labels; success puts it in the labels alone.
 */
export const loginFamily = () => ({
  LoginPressed: event(
    Events.LOGIN_PRESSED,
    (type?: LoginMethod) => ({ metrics: loginMetrics(EVENT_STATUS.ATTEMPT, AUTH_STAGE_METHOD.LOGIN, type) }),
    { analytics: none },
  ),
  LoginSuccess: event(
    Events.LOGIN,
    (method?: LoginMethod, stage?: AuthStage, status: EventStatus = EVENT_STATUS.SUCCESS) => ({
      method,
      metrics: loginMetrics(status, stage, method),
    }),
    { analytics: (method) => ({ method }) },
  ),
  LoginFailure: event(
    Events.LOGIN_FAILURE,
    (method?: LoginMethod, stage?: AuthStage, status: EventStatus = EVENT_STATUS.FAILURE) => ({
      method,
      stage,
      metrics: loginMetrics(status, stage, method),
    }),
    { analytics: (method) => ({ method }) },
  ),
  OTPLoginPressed: event(Events.OTP_LOGIN_PRESSED),
  OTPInputError: event(Events.OTP_INPUT_ERROR),
  OTPTextSent: event(Events.OTP_TEXT_SENT),
  OTPVoiceSent: event(Events.OTP_VOICE_SENT),
  OTPEmailEditPressed: event(Events.OTP_EMAIL_EDIT_PRESSED),
  OTPEmailEditModalPressed: event(Events.OTP_EMAIL_EDIT_MODAL_PRESSED),
  CountrySelect: event(Events.LOGIN_COUNTRY_SELECT, (step?: Text) => ({ step })),
});

export const landingPageFamily = () => ({
  OnLoad: {
    InitialRoute: event(Events.AB_TESTING_INITIAL_TAB_LANDING, (tab?: Text) => ({ current_tab: tab }), {
      tag: false,
      // The same tab goes under another key here: 'shop' becomes initial_tab: 'shop' instead of
      // current_tab: 'shop'.
      analytics: (tab) => ({ initial_tab: tab }),
    }),
  },
});

const HELP_PAGE_STEPS = names(
  'HELP_PAGE_MENU_PRESSED',
  'CALL_OPTION_PRESSED',
  'CHAT_OPTION_PRESSED',
  'FAQ_OPTION_PRESSED',
  'MESSAGE_OPTION_PRESSED',
);

export const helpPageFamily = () => {
  // The five help page loggers share one event name, so the bound step is what separates a call
  // from a chat.
  const step = (taken: string) => event(Events.HELP_PAGE_EVENT, () => ({ step: taken }), { tag: false });
  return {
    tapHelpPage: step(HELP_PAGE_STEPS.HELP_PAGE_MENU_PRESSED),
    callPressed: step(HELP_PAGE_STEPS.CALL_OPTION_PRESSED),
    chatPressed: step(HELP_PAGE_STEPS.CHAT_OPTION_PRESSED),
    faqsPressed: step(HELP_PAGE_STEPS.FAQ_OPTION_PRESSED),
    messagePressed: step(HELP_PAGE_STEPS.MESSAGE_OPTION_PRESSED),
  };
};

export const languageFamily = () => ({
  languageChanged: event(Events.LANGUAGE_CHANGED, (locale?: Text) => ({ category: locale }), {
    analytics: none,
  }),
  spanishDisclaimerModalSeen: event(Events.SPANISH_DISCLAIMER_MODAL_SEEN),
});
