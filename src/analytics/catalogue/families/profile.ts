/*
 * Builds the loggers for profile changes, signup and the poor connection screen. Signup is the
 * part with logic: its attempt, success and failure events carry a metric entry built by
 * signupMetrics, which differs in the status label. The other loggers mostly bind an event name
 * and nothing more.
 */
import { type AuthStage, EVENT_STATUS, type EventStatus, MOBILE_APP_NAME } from '../../events/constants';
import { type Text, bare, event, inTurn, none } from '../event';
import { Events } from '../events';

export const profileManagementFamily = () => ({
  EmailVerifySuccess: event(Events.VERIFY_UPDATE_SUCCESS),
  AccountClosed: event(Events.ACCOUNT_CLOSED),
  EmailEditSuccess: event(Events.EMAIL_EDIT_SUCCESS),
  EmailPressed: event(Events.PROFILE_EMAIL_PRESSED),
  PhonePressed: event(Events.PROFILE_PHONE_PRESSED),
});

/**
 * Returns a list with one entry. The metric name is the same for the three outcomes, so attempts,
 * successes and failures are told apart by the status label.
 */
const signupMetrics = (status: EventStatus, stage?: AuthStage) => [
  { name: 'shopper_signup', labels: { source: MOBILE_APP_NAME, status, stage } },
];

/**
 * The status defaults apply when the argument is undefined, so a caller may pass a different one.
 * A failure also sends its stage as a field of its own, outside the metric labels.
 */
export const signupFamily = () => ({
  SignupSuccess: event(
    Events.SIGNUP,
    (stage?: AuthStage, status: EventStatus = EVENT_STATUS.SUCCESS) => ({
      metrics: signupMetrics(status, stage),
    }),
    { analytics: none },
  ),
  SignupFailure: event(
    Events.SIGNUP_FAILED,
    (stage?: AuthStage, status: EventStatus = EVENT_STATUS.FAILURE) => ({
      stage,
      metrics: signupMetrics(status, stage),
    }),
    { analytics: none },
  ),
  // The analytics partner counts attempts under the name of the success.
  SignupPressed: inTurn<[stage?: AuthStage]>(
    event(Events.SIGNUP, undefined, { only: 'analytics' }),
    event(Events.SIGNUP_PRESSED, (stage) => ({ metrics: signupMetrics(EVENT_STATUS.ATTEMPT, stage) }), {
      only: 'product',
    }),
  ),
  SignupConsentBoxChecked: event(Events.SIGNUP_CONSENTBOX_CHECKED),
  SignupConsentMktSms: event(Events.SIGNUP_MKT_SMS_CHECKED),
  SignupWithDeepLink: event(Events.SIGNUP_WITH_DEEP_LINK, (url?: Text) => ({ method: url })),
});

export const splashFamily = () => ({
  PoorConnection: {
    RetryButtonClicked: bare(Events.POOR_CONNECTION_SCREEN_RETRY_BTN_CLICKED),
    ScreenSeen: event(Events.POOR_CONNECTION_SCREEN_SEEN),
  },
});
