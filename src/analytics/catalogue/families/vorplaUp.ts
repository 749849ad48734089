/*
 * Builds two families for the same programme, which report in different ways. In the first, every
 * entry sends Events.VORPLA_UP, and the `step` in its fields says what happened. In the second,
 * each entry has its own event name from VORPLA_UP_V2 and needs no step. The first also attaches a
 * metric to each event, so its steps show up both as event fields and as metric labels.
 */
import { MOBILE_APP_NAME } from '../../events/constants';
import { type Amount, event } from '../event';
import { Events, VORPLA_UP_STEP, VORPLA_UP_V2 } from '../events';

/**
 * Apart from the three Plaid entries, which sit one level deeper, the steps are direct members of
 * the family. Keys don't always match their constants: VerifiedIdentity reports
 * ACCOUNT_VERIFICATION_COMPLETE, for instance, so look up the constant before searching for a step
 * in collected data.
 */
export const vorplaUpFamily = () => {
  const S = VORPLA_UP_STEP;
  // The step is fixed when the family is built, so callers pass nothing. It goes in twice, as the
  // event's `step` and as the metric's `step` label, and both come from the one argument so that
  // they can't drift apart. The metric name is the same for all steps; only the label separates
  // them. The `analytics` builder returns the step alone, which keeps the metrics array out of
  // those fields.
  const step = (reached: string) =>
    event(
      Events.VORPLA_UP,
      () => ({
        step: reached,
        metrics: [{ name: 'shopper_vorpla_up', labels: { source: MOBILE_APP_NAME, step: reached } }],
      }),
      { analytics: () => ({ step: reached }) },
    );

  return {
    ViewedJoinNowHero: step(S.JOIN_NOW_BANNER_VIEWED),
    PressedJoinNowHero: step(S.PRESSED_JOIN_NOW_HERO),
    PressedLinkYourBank: step(S.PRESSED_LINK_YOUR_BANK),
    PressedHowToJoin: step(S.PRESSED_HOW_TO_JOIN),
    ClosedIntro: step(S.CLOSED_INTRO),
    PressedJoinNowIntro: step(S.PRESSED_JOIN_NOW_INTRO),
    ClosedHowToJoin: step(S.CLOSED_HOW_TO_JOIN),
    PressedConfirmVorplaUpCreditReport: step(S.PRESSED_CONFIRM_VORPLA_UP_CREDIT_REPORT),
    PressedCancelVorplaUpCreditReport: step(S.PRESSED_CANCEL_VORPLA_UP_CREDIT_REPORT),
    PressedEnjoyBenefits: step(S.PRESSED_ENJOY_BENEFITS),
    CreditLimitBoostShown: step(S.CREDIT_LIMIT_BOOST_SHOWN),
    VerifiedIdentity: step(S.ACCOUNT_VERIFICATION_COMPLETE),
    EnteredInVorplaUp: step(S.ENTERED_INTO_VORPLA_UP),
    SSNVerificationPromptViewed: step(S.SSN_VERIFICATION_PROMPT_VIEWED),
    LegacySSNVerified: step(S.LEGACY_SSN_VERIFIED),
    NewSSNVerified: step(S.NEW_SSN_VERIFIED),
    FailedVerificationDialogViewed: step(S.SSN_VERIFICATION_FAILED_DIALOG_VIEWED),
    ContactUsPressed: step(S.SSN_VERIFICATION_FAILED_CONTACT_US_PRESSED),
    MaxDailyAttemptsDialogViewed: step(S.SSN_VERIFICATION_MAX_ATTEMPTS_VIEWED),
    MaxLifetimeAttemptsDialogViewed: step(S.SSN_VERIFICATION_FAILED_PERMANENT_VIEWED),
    LegacyPopUpViewed: step(S.LEGACY_POPUP_VIEWED),
    LegacyPopUpAcknowledged: step(S.LEGACY_POPUP_ACKNOWLEDGED),
    LegacyBannerViewed: step(S.LEGACY_BANNER_VIEWED),
    LegacyBannerPressedVerify: step(S.LEGACY_BANNER_PRESSED_VERIFY_BTN),
    AddBankManuallyPressed: step(S.ADD_BANK_MANUALLY_CLICKED),
    SelectBankOptionPressed: step(S.SELECT_BANK_CLICKED),
    PressedPayOffOneOrderStep: step(S.PRESSED_PAY_OFF_ONE_ORDER_TAB),
    PressedSetDefaultPaymentMethodStep: step(S.PRESSED_SET_DEFAULT_PAYMENT_METHOD_TAB),
    PressedConfirmYourIdentityStep: step(S.PRESSED_CONFIRM_YOUR_IDENTITY_TAB),
    SetDefaultPaymentMethodBankSuccess: step(S.DEFAULT_PAYMENT_METHOD_BANK_SUCCESS),
    SetDefaultPaymentMethodDebitCardSuccess: step(S.DEFAULT_PAYMENT_METHOD_DEBIT_CARD_SUCCESS),
    AddDebitCardSuccess: step(S.ADD_DEBIT_CARD_SUCCESS),
    SkipSSNVerification: step(S.SKIP_SSN_VERIFICATION),
    AddressVerified: step(S.VERIFIED_WITH_ADDERESS),
    AddressAdded: step(S.NEW_ADDRESS_ADDED),
    JoinVorplaUpWithSSN: step(S.PRESSED_JOIN_VORPLA_UP_WITH_SSN),
    JoinVorplaUpWithAddress: step(S.PRESSED_JOIN_VORPLA_UP_WITH_ADDRESS),
    Plaid: {
      BannerClicked: step(S.PLAID_BANNER_CLICKED),
      Success: step(S.PLAID_SUCCESS),
      Failure: step(S.PLAID_FAILURE),
    },
  };
};

/**
 * VorplaUpIntroSeen is the only entry with a value, sent as `int_value`; the others bind a name
 * and nothing else. A new entry here needs its own name in VORPLA_UP_V2.
 */
export const vorplaUpV2Family = () => ({
  VorplaUpIntroSeen: event(VORPLA_UP_V2.VORPLA_UP_INTRO_SEEN, (value?: Amount) => ({ int_value: value })),
  PayOffOneOrderPressed: event(VORPLA_UP_V2.PAY_OFF_ONE_ORDER_PRESSED),
  LinkCheckingPressed: event(VORPLA_UP_V2.LINK_CHECKING_PRESSED),
  LinkCheckingCompleted: event(VORPLA_UP_V2.LINK_CHECKING_COMPLETED),
  VerifySSNPressed: event(VORPLA_UP_V2.VERIFY_SSN_PRESSED),
  VerifySSNCompleted: event(VORPLA_UP_V2.VERIFY_SSN_COMPLETED),
  WelcomeToVorplaUpSeen: event(VORPLA_UP_V2.WELCOME_TO_VORPLA_UP_SEEN),
  StartBuildingCreditPressed: event(VORPLA_UP_V2.START_BUILDING_CREDIT_PRESSED),
  MonitorCreditPressed: event(VORPLA_UP_V2.MONITOR_CREDIT_PRESSED),
  EducateYourselfPressed: event(VORPLA_UP_V2.EDUCATE_YOURSELF_PRESSED),
  VorplaUpMembershipSeen: event(VORPLA_UP_V2.VORPLA_UP_MEMBERSHIP_SEEN),
  ReadFAQPressed: event(VORPLA_UP_V2.READ_FAQ_PRESSED),
});
