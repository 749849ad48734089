/*
 * Logs how shoppers sign up, log in, use biometrics and get an app check token. The sign-in flows
 * are mostly funnel steps made by `stepsOf`, which ties a funnel's name to the getter of its
 * client and adds a metric to each step. The simple signup has no funnel client: its progress is
 * an ordinary event with a `step` field. Several members send the analytics partner fewer or
 * differently shaped fields than the service, so a field added to one copy may not reach the
 * other.
 */
import { EVENT_STATUS, type EventStatus, MOBILE_APP_NAME } from '../../events/constants';
import { toJson, toText } from '../../events/fields';
import { FUNNEL_STEP, type MobileFunnelClient } from '../../funnels/MobileFunnelClient';
import {
  SHOPPER_LOGIN_V5,
  SHOPPER_PHONE_V5,
  SHOPPER_SIGNUP_V5,
  getPinLoginFunnel,
  getSignupFunnel,
  getVerifyPhoneAndOTPFunnel,
} from '../../funnels/funnels';
import { APP_CHECK_EVENTS } from '../constants';
import { type Flag, type Text, attributionEvent, event, funnelStep, inTurn, none } from '../event';
import { Events } from '../events';
import { names } from '../names';
import { ofStep } from './shared';

const { ZERO, ONE, THREE, FOUR, FIVE, SEVEN, EIGHT } = FUNNEL_STEP;

/**
 * `ofPlace` and `ofFlow` yield the same two fields but take them in opposite order: ('a', 'b') is
 * item 'a' and flow 'b' here, flow 'a' and item 'b' below. Both are texts, so exchanging the
 * functions would compile and mix up the data.
 */
const ofPlace = (item?: Text, flow?: Text) => ({ item, flow });
const ofFlow = (flow?: Text, item?: Text) => ({ flow, item });

/**
 * `ToggleBiometrics` needs its object, unlike the optional arguments elsewhere. The service gets
 * the status as text, the analytics partner the object's own value.
 */
export const biometricsFamily = () => ({
  ToggleBiometrics: event(
    Events.TOGGLE_BIOMETRICS_V5,
    (toggle: { status?: Flag; method?: Text; item?: Text; flow?: Text }) => ({
      ...toggle,
      status: toText(toggle.status),
    }),
    { analytics: (toggle) => toggle },
  ),
  EnterPIN: event(Events.ENTER_PIN_BIOMETRICS_V5, ofStep),
  LoginWithBiometrics: event(Events.LOGIN_BIOMETRICS_V5, (step?: Text, item?: Text, flow?: Text) => ({
    step,
    item,
    flow,
  })),
  BiometricsModalClosed: event(Events.BIOMETRICS_MODAL_CLOSED),
  EnableBiometricsPress: event(Events.ENABLE_BIOMETRICS_PRESS),
  BiometricsModalIgnorePress: event(Events.BIOMETRICS_MODAL_IGNORE_PRESS),
  WelcomeBackBiometrics: event(Events.WELCOME_BACK_BIOMETRICS_V5, ofStep),
});

export const accountLockedFamily = () => ({
  CollectionsModalSeen: event(Events.COLLECTIONS_MODAL_SEEN),
  CollectionsModalButtonPressed: event(Events.COLLECTIONS_MODAL_BUTTON_PRESSED),
  CollectionsModalEmailPressed: event(Events.COLLECTIONS_MODAL_EMAIL_PRESSED),
  CollectionsModalPhoneNumberPressed: event(Events.COLLECTIONS_MODAL_PHONE_NUMBER_PRESSED),
  MarkedAsFraudModalSeen: event(Events.MARKED_AS_FRAUD_MODAL_SEEN),
  MarkedAsFraudModalButtonPressed: event(Events.MARKED_AS_FRAUD_BUTTON_PRESSED),
});

/** The steps of one sign-in funnel. Each carries a metric that is named after the funnel. */
function stepsOf(funnelName: string, getFunnel: () => MobileFunnelClient) {
  // A list with a single metric. The funnel's name is the metric's name, and status and stage are
  // labels, so successes and failures of a stage are counted under the same metric.
  const metrics = (status: EventStatus, stage?: string) => [
    { name: funnelName, labels: { source: MOBILE_APP_NAME, status, stage } },
  ];
  // Each of these calls `getFunnel` when a member logs, not when the table is built, so a step
  // goes to the client that the getter returns at that moment. In `fixed`, leaving out the stage
  // labels the metric ATTEMPT, as for `signup_start`; the funnel step itself still has the default
  // status SUCCESS.
  return {
    // Step, level and stage are set in the table; the caller adds the next step, item and flow.
    // `PhoneVerified('otp', 'a', 'b')` logs phone_verified at level ONE with nextStep 'otp', and
    // its metric has status SUCCESS and stage 'phone'.
    reached: (curStep: string, stepLevel: FUNNEL_STEP, stage: string) =>
      funnelStep(curStep, (nextStep?: Text, item?: Text, flow?: Text) => ({
        funnel: getFunnel(),
        stepLevel,
        nextStep,
        extraPayload: { item, flow, metrics: metrics(EVENT_STATUS.SUCCESS, stage) },
      })),
    // Takes the error where `reached` takes the next step. The table gives a failure the same step
    // name and level as its success, so the status is what separates them; it must be set here,
    // because `funnelStep` would otherwise fill in SUCCESS.
    failed: (curStep: string, stepLevel: FUNNEL_STEP, stage: string) =>
      funnelStep(curStep, (error?: unknown, item?: Text, flow?: Text) => ({
        funnel: getFunnel(),
        stepLevel,
        status: EVENT_STATUS.FAILURE,
        extraPayload: {
          item,
          flow,
          failure_reason: toJson(error),
          metrics: metrics(EVENT_STATUS.FAILURE, stage),
        },
      })),
    /** A step that takes nothing from its caller. */
    fixed: (curStep: string, stepLevel: FUNNEL_STEP, stage?: string, nextStep?: string) =>
      funnelStep(curStep, () => ({
        funnel: getFunnel(),
        stepLevel,
        nextStep,
        extraPayload: { metrics: metrics(stage ? EVENT_STATUS.SUCCESS : EVENT_STATUS.ATTEMPT, stage) },
      })),
  };
}

/**
 * One group per funnel, plus loose events. Billing and home address share level SEVEN and are told
 * apart by step name and stage.
 */
export const authFamily = () => {
  const phone = stepsOf(SHOPPER_PHONE_V5, getVerifyPhoneAndOTPFunnel);
  const login = stepsOf(SHOPPER_LOGIN_V5, getPinLoginFunnel);
  const signup = stepsOf(SHOPPER_SIGNUP_V5, getSignupFunnel);

  // `SignupComplete` logs the analytics copy, the attribution event, the funnel step and the
  // service's copy, in that order. Its event is split by `only` so that the other two can go in
  // between, and `flow` reaches the service's copy alone. Each part is attempted separately, so
  // one that throws doesn't stop those after it. `PlaidLayerEmitter` uses `none` to keep the link
  // session from the analytics partner, which gets just the name and region.
  return {
    ShopperPhoneV5: {
      VerifyPhoneStart: event(Events.VERIFY_PHONE_START),
      PhoneVerified: phone.reached('phone_verified', ONE, 'phone'),
      PhoneVerifiedFailure: phone.failed('phone_verified', ONE, 'phone'),
      PhoneOTPVerified: phone.reached('phone_otp_verified', THREE, 'phone_otp'),
      OTPVerifiedFailure: phone.failed('phone_otp_verified', THREE, 'phone_otp'),
    },
    ShopperLoginV5: {
      PinLoginStart: login.fixed('pin_login_start', ZERO, 'pin_login_start'),
      PinLoginVerified: login.reached('pin_login_verified', ONE, 'pin_login_verified'),
      PinLoginVerifiedFailure: login.failed('pin_login_verified', ONE, 'pin_login_verified'),
      EmailOTPVerified: login.reached('email_otp_verified', THREE, 'email_otp'),
      EmailOTPVerifiedFailure: login.failed('email_otp_verified', THREE, 'email_otp'),
      PINLoginComplete: login.fixed('pin_login_complete', FOUR, 'pin_login_complete', 'continue'),
    },
    ShopperSignupV5: {
      SignupStart: signup.fixed('signup_start', ZERO),
      FormSubmitted: signup.reached('signup_form_submitted', ONE, 'signup_form'),
      FormSubmittedFailure: signup.failed('signup_form_submitted', ONE, 'signup_form'),
      EmailOTPVerified: signup.reached('email_otp_verified', THREE, 'email_otp'),
      EmailOTPVerifiedFailure: signup.failed('email_otp_verified', THREE, 'email_otp'),
      CreatedPIN: signup.reached('created_pin', FIVE, 'created_pin'),
      CreatedPINStartFailure: signup.failed('created_pin', FIVE, 'created_pin'),
      BillingAddressSubmitted: signup.reached('billing_address_submitted', SEVEN, 'billing_address'),
      BillingAddressSubmittedFailure: signup.failed('billing_address_submitted', SEVEN, 'billing_address'),
      HomeAddressSubmitted: signup.reached('residency_address_submitted', SEVEN, 'residency_address'),
      HomeAddressSubmittedFailure: signup.failed('residency_address_submitted', SEVEN, 'residency_address'),
      SetAsBillingAddressChecked: event(Events.SET_AS_BILLING_ADDRESS_CHECKED_IN_SIGNUP),
      SignupComplete: inTurn<[flow?: Text]>(
        event(Events.V5_SIGNUP_COMPLETE, undefined, { only: 'analytics' }),
        attributionEvent('af_complete_registration', () => ({ af_registration_method: MOBILE_APP_NAME })),
        signup.fixed('signup_complete', EIGHT, 'signup_complete'),
        event(Events.V5_SIGNUP_COMPLETE, (flow?: Text) => ({ flow }), { only: 'product' }),
      ),
    },
    PlaidLayerEmitter: event(
      Events.PLAID_LAYER_EMITTER,
      (eventName?: Text, linkSessionId?: Text) => ({ event_name: eventName, link_session_id: linkSessionId }),
      { analytics: none },
    ),
    LaunchedLoginDeepLink: event(Events.LAUNCHED_LOGIN_DEEP_LINK),
    LaunchedSignupDeepLink: event(Events.LAUNCHED_SIGNUP_DEEP_LINK),
    GoogleSignInOptionClicked: event(Events.GOOGLE_SIGN_IN_OPTION_CLICKED, ofFlow, { tag: false }),
    GoogleSignOutOptionClicked: event(Events.GOOGLE_SIGN_OUT_OPTION_CLICKED, ofFlow, { tag: false }),
    GoogleSignInSuccesful: event(Events.GOOGLE_SIGN_IN_SUCCESSFUL, ofFlow, { tag: false }),
    GoogleSignInFailed: event(Events.GOOGLE_SIGN_IN_FAILED, (item?: Text) => ({ item }), { tag: false }),
    OTPTextResent: event(Events.OTP_TEXT_RESENT),
    OTPVoiceResent: event(Events.OTP_VOICE_RESENT),
    SignupWithPlaid: event(Events.SIGNUP_WITH_PLAID, ofStep),
  };
};

/**
 * SIMPLE_SIGNUP is the one event behind all progress steps; the other entries are events of their
 * own.
 */
const SIMPLE_SIGNUP_EVENTS = names(
  'SIMPLE_SIGNUP',
  'GET_STARTED_PRESSED',
  'CONTINUE_AS_GUEST_PRESSED',
  'LEARN_MORE_PRESSED',
  'NOTIFICATION_MODAL_LANDED',
  'NOTIFICATION_MODAL_CONTINUE_PRESSED',
  'SIMPLE_SIGNUP_MODAL_SHOWN',
  'SIMPLE_SIGNUP_MODAL_CLOSED',
  'LOGIN_SIGNUP_CONTINUE_PRESSED',
);

/**
 * These are values of the `step` field, not event names, so adding one here needs a member made
 * with `step` below before anything is logged.
 */
const SIMPLE_SIGNUP_EVENTS_STEPS = names(
  'ENTER_EMAIL_ADDRESS_LANDED',
  'EMAIL_OTP_START',
  'EMAIL_OTP_VERIFIED',
  'EMAIL_OTP_ERROR',
  'PHONE_OTP_START',
  'PHONE_OTP_VERIFIED',
  'PHONE_OTP_ERROR',
  'SIGNUP_FORM_START',
  'SIGNUP_FORM_SUBMITTED',
  'SIGNUP_FORM_SUBMITTED_ERROR',
  'CREATE_PIN_START',
  'CREATED_PIN',
  'CREATED_PIN_FAILURE',
  'PAYMENT_METHOD_ADDED',
  'SIGNUP_COMPLETED',
);

export const simpleSignupFamily = () => {
  const E = SIMPLE_SIGNUP_EVENTS;
  const S = SIMPLE_SIGNUP_EVENTS_STEPS;
  // For events that carry just item and flow, with no region tag in the analytics copy.
  const named = (name: string) => event(name, ofPlace, { tag: false });
  // Callers pass item and flow first, then tab and page, so the first two arguments mean the same
  // as in `named`.
  const onPage = (name: string) =>
    event(
      name,
      (item?: Text, flow?: Text, tab?: Text, page?: Text) => ({
        current_tab: tab,
        current_page: page,
        item,
        flow,
      }),
      { tag: false },
    );
  // The analytics partner learns that somebody is signing up, the service's own event also how far they are.
  const step = (reached: string) =>
    event(E.SIMPLE_SIGNUP, (item?: Text, flow?: Text) => ({ step: reached, item, flow }), {
      tag: false,
      analytics: ofPlace,
    });

  // `EmailOtpVerified('a', 'b')` posts step EMAIL_OTP_VERIFIED, item 'a' and flow 'b' to the
  // service, while the analytics partner gets the same SIMPLE_SIGNUP event with item and flow
  // only.
  return {
    GetStartedPressed: named(E.GET_STARTED_PRESSED),
    ContinueAsGuestPressed: named(E.CONTINUE_AS_GUEST_PRESSED),
    LearnMorePressed: named(E.LEARN_MORE_PRESSED),
    NotificationModalLanded: named(E.NOTIFICATION_MODAL_LANDED),
    NotificationModalContinuePressed: named(E.NOTIFICATION_MODAL_CONTINUE_PRESSED),
    SimpleSignupModalShown: named(E.SIMPLE_SIGNUP_MODAL_SHOWN),
    SimpleSignupModalClosed: onPage(E.SIMPLE_SIGNUP_MODAL_CLOSED),
    LoginSignupContinuePressed: onPage(E.LOGIN_SIGNUP_CONTINUE_PRESSED),
    EnterEmailAddressLanded: step(S.ENTER_EMAIL_ADDRESS_LANDED),
    EmailOtpStart: step(S.EMAIL_OTP_START),
    EmailOtpVerified: step(S.EMAIL_OTP_VERIFIED),
    EmailOtpError: step(S.EMAIL_OTP_ERROR),
    PhoneOtpStart: step(S.PHONE_OTP_START),
    PhoneOtpVerified: step(S.PHONE_OTP_VERIFIED),
    PhoneOtpError: step(S.PHONE_OTP_ERROR),
    SignupFormStart: step(S.SIGNUP_FORM_START),
    SignupFormSubmitted: step(S.SIGNUP_FORM_SUBMITTED),
    SignupFormSubmittedError: step(S.SIGNUP_FORM_SUBMITTED_ERROR),
    CreatePinStart: step(S.CREATE_PIN_START),
    CreatedPin: step(S.CREATED_PIN),
    CreatedPinFailure: step(S.CREATED_PIN_FAILURE),
    PaymentMethodAdded: step(S.PAYMENT_METHOD_ADDED),
    SignupCompleted: step(S.SIGNUP_COMPLETED),
  };
};

/**
 * The error message goes to the service alone. The analytics function still has to name the unused
 * first parameter, because `location` is found by its position.
 */
export const appCheckFamily = () => ({
  TokenObtained: event(APP_CHECK_EVENTS.APP_CHECK_TOKEN_OBTAIN_SUCCESS, (location?: Text) => ({ location }), {
    tag: false,
  }),
  TokenObtainError: event(
    APP_CHECK_EVENTS.APP_CHECK_TOKEN_OBTAIN_ERROR,
    (error?: Text, location?: Text) => ({ error_message: error, location }),
    { tag: false, analytics: (_error, location) => ({ location }) },
  ),
});
