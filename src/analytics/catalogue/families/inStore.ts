/*
 * Builds a nested object of event loggers for adding a card to Google Pay or Apple Pay, for the
 * virtual card screens, for CPM and for paying with cash. Small local factories bind an event name
 * and a fixed step up front, so the loggers they make need nothing from the caller. Other loggers
 * take a value and place it under a payload key, or have a name and no payload builder at all.
 * Where several loggers share one event name, the payload is what tells them apart.
 */
import { type Text, event } from '../event';
import {
  ADD_APPLE_PAY_STEP,
  ADD_GOOGLE_PAY_STEP,
  Events,
  SECURITY_VC_STEPS,
  VIRTUAL_CARD_EVENT_TYPE,
} from '../events';
import { ofFrom } from './shared';

/**
 * The constant tables are read when this function runs, not when the module is imported, so the
 * events module must have finished loading before the first call.
 */
export const inStoreFamily = () => {
  // The step is held in a closure: PendingDecisionShown yields { step:
  // ADD_GOOGLE_PAY_STEP.SHOW_PENDING } whatever the caller does.
  const googlePay = (step: string) => event(Events.ADD_GOOGLE_PAY, () => ({ step }));
  // Same shape as googlePay under its own event name. The step tables differ, though:
  // ButtonPressedToAddToWallet binds INIT here and PRESSED for Google Pay.
  const applePay = (step: string) => event(Events.ADD_APPLE_PAY, () => ({ step }));
  // GetVirtualCard below logs under this same event name but fills type instead of step, so
  // anything reading these events has to expect either key.
  const getCard = (step: string) => event(Events.GET_VIRTUAL_CARD, () => ({ step }));
  // Keeps tag: false in one place for the lock, unlock, fraud report and help loggers; a new
  // security step built through here gets the same option.
  const security = (step: string) => event(Events.SECURITY_VC, () => ({ step }), { tag: false });
  // An omitted state still gives an object with the key present, { state: undefined }. The three
  // toggle loggers share this builder, so renaming the key changes all of them.
  const ofState = (state?: Text) => ({ state });

  // Options are set per logger, not per group: the two click loggers of the denial card pass tag:
  // false, while DenialMessageCardSeen uses the same ofFrom builder without it.
  return {
    GooglePay: {
      ButtonPressedToAddToWallet: googlePay(ADD_GOOGLE_PAY_STEP.PRESSED),
      WalletExists: googlePay(ADD_GOOGLE_PAY_STEP.WALLET_EXISTS),
      PendingDecisionShown: googlePay(ADD_GOOGLE_PAY_STEP.SHOW_PENDING),
      AddedToWalletShown: googlePay(ADD_GOOGLE_PAY_STEP.SHOW_ADDED_TO_WALLET_BUTTON),
      AddToGooglePayShown: googlePay(ADD_GOOGLE_PAY_STEP.SHOW_ADD_TO_WALLET_BUTTON),
    },
    ApplePay: {
      ButtonPressedToAddToWallet: applePay(ADD_APPLE_PAY_STEP.INIT),
      AddToWalletButtonShown: applePay(ADD_APPLE_PAY_STEP.SHOW_ADD_TO_WALLET_BUTTON),
      LinkToCardInWalletShown: applePay(ADD_APPLE_PAY_STEP.SHOW_LINK_TO_CARD_WALLET_BUTTON),
      CertificatesReceived: applePay(ADD_APPLE_PAY_STEP.CERTIFICATE_DATA_RECEIVED),
      PassCreated: applePay(ADD_APPLE_PAY_STEP.PASS_CREATED),
      OpeningAppleWallet: applePay(ADD_APPLE_PAY_STEP.OPENING_APPLE_WALLET_LINK),
    },
    VirtualCard: {
      SSNSuccess: getCard(VIRTUAL_CARD_EVENT_TYPE.SSN_SUCCESS),
      SSNPageVisit: getCard(VIRTUAL_CARD_EVENT_TYPE.SSN_PAGE_VISIT),
      PaymentPageVisit: getCard(VIRTUAL_CARD_EVENT_TYPE.PAYMENT_METHOD_PAGE_VISIT),
      PaymentMethodAdded: getCard(VIRTUAL_CARD_EVENT_TYPE.PAYMENT_METHOD_SUCCESS),
      Denied: getCard(VIRTUAL_CARD_EVENT_TYPE.DENIED),
      GetVirtualCard: event(Events.GET_VIRTUAL_CARD, (type?: Text) => ({ type })),
      OnEnableApprovalAssistClickFromDenialCard: event(Events.VC_DENIAL_CARD_ENABLE_APPROVAL_ASSIST, ofFrom, {
        tag: false,
      }),
      OnManageOrderClickFromDenialCard: event(Events.VC_DENIAL_CARD_MANAGE_ORDER_PRESSED, ofFrom, {
        tag: false,
      }),
      LockClick: security(SECURITY_VC_STEPS.SECURITY_VC_LOCK),
      LockFail: security(SECURITY_VC_STEPS.SECURITY_VC_LOCK_FAIL),
      LockSuccess: security(SECURITY_VC_STEPS.SECURITY_VC_LOCK_SUCCESS),
      UnLockClick: security(SECURITY_VC_STEPS.SECURITY_VC_UNLOCK),
      UnLockFail: security(SECURITY_VC_STEPS.SECURITY_VC_UNLOCK_FAIL),
      UnLockSuccess: security(SECURITY_VC_STEPS.SECURITY_VC_UNLOCK_SUCCESS),
      ReportFraudClick: security(SECURITY_VC_STEPS.SECURITY_VC_FRAUD_REPORT),
      ReportFraudFail: security(SECURITY_VC_STEPS.SECURITY_VC_FRAUD_REPORT_FAIL),
      ReportFraudSuccess: security(SECURITY_VC_STEPS.SECURITY_VC_FRAUD_REPORT_SUCCESS),
      GetHelpClick: security(SECURITY_VC_STEPS.SECURITY_VC_GET_HELP),
      PayInFullUIShown: event(Events.VC_PAY_IN_FULL_UI_SHOWN),
      PaymentPlansClicked: event(Events.VC_PAYMENT_PLANS_CLICKED),
      PaymentPlansShown: event(Events.VC_PAYMENT_PLANS_SHOWN),
      CardSettingsShown: event(Events.VC_CARD_SETTINGS_SHOWN),
      CardSettingsClicked: event(Events.VC_CARD_SETTINGS_CLICKED),
      PayInFourToggled: event(Events.VC_PAY_IN_FOUR_TOGGLED, ofState),
      PayInOneToggled: event(Events.VC_PAY_IN_ONE_TOGGLED, ofState),
      ApprovalAssistToggled: event(Events.VC_APPROVAL_ASSIST_TOGGLED, ofState),
      ApprovalAssistLearnMoreClicked: event(Events.VC_APPROVAL_ASSIST_LEARN_MORE_CLICKED),
      ApprovalAssistAgreePressed: event(Events.VC_APPROVAL_ASSIST_AGREE_PRESSED),
      DenialMessageCardSeen: event(Events.VC_DENIAL_MESSAGE_CARD_SEEN, ofFrom),
      ShowMeHowClicked: event(Events.VC_SHOW_ME_HOW_CLICKED),
    },
    CPM: {
      UserAddedCPM: event(Events.USER_ADDED_CPM, (tag?: Text) => ({ cpm_tag: tag })),
    },
    PayWithCash: {
      PayWithCashPaymentMethodSelected: event(Events.CASH_PAY_METHOD_SELECTED),
      PaymentMethodSelectStoresClicked: event(Events.CASH_PAY_SELECT_STORES_CLICKED),
      ChangePaymentMethodButtonClicked: event(Events.CASH_PAY_CHANGE_METHOD_CLICKED),
      BarcodeExpiredModalClosed: event(Events.CASH_PAY_BARCODE_EXPIRED_MODAL_CLOSED),
      MaximizeHowToPayButtonClicked: event(Events.CASH_PAY_HOW_TO_PAY_MAXIMIZED),
      MinimizeHowToPayButtonClicked: event(Events.CASH_PAY_HOW_TO_PAY_MINIMIZED),
      FindAStoreButtonClicked: event(Events.CASH_PAY_FIND_A_STORE_CLICKED),
      LearnMoreButtonClicked: event(Events.CASH_PAY_LEARN_MORE_CLICKED),
      OnboardingModalShown: event(Events.CASH_PAY_ONBOARDING_SHOWN),
      OnboardingNextButtonClicked: event(Events.CASH_PAY_ONBOARDING_NEXT_CLICKED),
      OnboardingGotItButtonClicked: event(Events.CASH_PAY_ONBOARDING_GOT_IT_CLICKED),
      OnboardingModalClosed: event(Events.CASH_PAY_ONBOARDING_CLOSED),
    },
  };
};
