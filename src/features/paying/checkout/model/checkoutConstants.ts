/** The kinds of purchase. */
export const Namespace = {
  Default: 'default',
  MultiUseCard: 'multiuse-card',
  SingleUseCard: 'singleuse-card',
  OnDemand: 'on-demand-vc',
  VCSDK: 'vc-sdk',
  GiftCard: 'gift-card',
  SplitOrder: 'split-order',
} as const;

/**
 * The outer call fixes the list and returns the test for a single namespace. The default lets
 * callers pass one that may be undefined.
 */
const oneOf =
  (...namespaces: string[]) =>
  (namespace = '') =>
    namespaces.includes(namespace);

/**
 * The two groups overlap, but neither contains the other: 'multiuse-card' is only in this one,
 * 'default' and 'gift-card' only in SupportUpsell, and the other two kinds are in both.
 */
export const IsPurchaseRequest = oneOf(Namespace.MultiUseCard, Namespace.SingleUseCard, Namespace.OnDemand);
export const SupportUpsell = oneOf(
  Namespace.Default,
  Namespace.SingleUseCard,
  Namespace.OnDemand,
  Namespace.GiftCard,
);

/** The letter case is the back end's. */
export const Lenders = { Vorpla: 'Vorpla', Bread: 'bread', WebBank: 'WebBank' } as const;

export const AddonProviders = { Seel: 'seel' } as const;

export const VorplaDocumentsType = { TILA: 'tila' } as const;
/**
 * 'tila' is also a Vorpla document type, so the string alone doesn't tell whose document it is.
 * fetchDisclosures takes the lender as well.
 */
export const BreadDocumentsType = {
  TILA: 'tila',
  CreditScoreNotice: 'credit-score-notice',
  LoanAgreement: 'loan-agreement',
} as const;
export const WebBankDocumentsType = { InstallmentAgreement: 'installment-agreement' } as const;

export const DisclosureType = { AccountOpening: 'account_opening', TermsCanada: 'terms_canada' } as const;

/**
 * Applying and removing have separate codes, and so do ordinary and upsell promos, so a handler
 * can tell from the code alone which action failed.
 */
export const PromoErrorCode = {
  PROMO_CODE_APPLY_ERROR: 'PROMO_CODE_APPLY_ERROR',
  PROMO_CODE_REMOVE_ERROR: 'PROMO_CODE_REMOVE_ERROR',
  UPSELL_PROMO_APPLY_ERROR: 'UPSELL_PROMO_APPLY_ERROR',
  UPSELL_PROMO_REMOVE_ERROR: 'UPSELL_PROMO_REMOVE_ERROR',
} as const;

export const UserVerificationOptions = {
  VerificationOptionSIN: 'sin',
  VerificationOptionAddress: 'address',
  VerificationOptionIDPhoto: 'id_photo',
} as const;

export const CheckoutErrors = { ForbiddenOperation: 'forbidden_operation' } as const;
export const SubscriptionCheckoutNotSupported = 'subscription_checkout_not_supported';
/** Stands for the error of a request that got no answer. */
export const NO_ANSWER = 'no_answer';
export const GENERIC_API_ERROR = 'An error has occurred. Please try again later';

/** What the back end may ask for next. */
export const CheckoutSteps = {
  End: 'end',
  MerchantUserCountryCheck: 'merchant_user_country_check',
  NeedBillingAddress: 'need_billing_address',
  NeedConfirmPayment: 'need_confirm_payment',
  NeedPaymentMethod: 'need_payment_method',
  NeedScheduledPaymentMethod: 'need_scheduled_payment_method',
  NeedAnnualIncome: 'need_annual_income',
  NeedMonthlyIncome: 'need_monthly_income',
  NeedAcceptDisclosuresForLoanTerms: 'need_accept_disclosures_for_loan_terms',
  NeedAcceptDisclosuresForAuth: 'need_accept_disclosures_for_auth',
  ExceedMinAmount: 'minimum_amount_check',
  ExceedMaxAmount: 'maximum_amount_check',
  VorplaNotAvailable: 'vorpla_availability_check',
  HardDecline: 'hard_decline_check',
  Retry: 'retry',
  ReturnToStore: 'return_to_store',
  SwitchPaymentMethod: 'need_switch_payment_method_check',
  RedirectSuccessURL: 'need_success_redirect',
  SelectLendingProvider: 'need_loaner_selection',
  ForceUseCard: 'need_force_use_card',
  NeedToSelectPaymentOption: 'need_to_select_payment_option',
  NeedSSNConsent: 'need_ssn_consent',
  NeedSSNandConsent: 'need_ssn_and_consent',
  NeedPaymentAuthentication: 'need_payment_authentication',
  ShowOffers: 'show_offers',
  NeedSSNVerification: 'need_ssn_verification',
  NeedSSN: 'need_ssn',
  NeedUserVerification: 'need_user_verification',
  PasskeyRegistration: 'passkey_registration',
} as const;

/**
 * Sent as `source` both in the underwriting metadata and when a plan is joined, so a change here
 * alters those requests together.
 */
export const SOURCE_CHECKOUT = 'checkout';

/**
 * The middle of a code, such as '4pay-biweekly', is what the priority lists below match on, so a
 * new code has to follow the pattern to be ranked. It also needs an entry in productCodeTerm: that
 * map is partial, so the compiler won't report a gap and the lookup gives undefined, as it does
 * for the pseudo codes.
 */
export const VorplaProducts = {
  Vorpla4PayBiweekly: 'vorpla-4pay-biweekly',
  Vorpla5PayBiweekly: 'vorpla-5pay-biweekly',
  Vorpla4PayMonthly: 'vorpla-4pay-monthly',
  Vorpla6PayMonthly: 'vorpla-6pay-monthly',
  Vorpla4PayBiweeklyCounteroffer: 'vorpla-4pay-biweekly-counteroffer',
  VorplaPayInFull: 'vorpla-payinfull',
  Vorpla2PayBiweekly: 'vorpla-2pay-biweekly',
} as const;

/**
 * There is no monthly code and no payment in full under this lender.
 */
export const WebBankProducts = {
  WebBank4PayBiweekly: 'webbank-4pay-biweekly',
  WebBank4PayBiweeklyCounteroffer: 'webbank-4pay-biweekly-counteroffer',
  WebBank2PayBiweekly: 'webbank-2pay-biweekly',
  WebBank5PayBiweekly: 'webbank-5pay-biweekly',
} as const;

/** The "pseudo" codes name states, not products. */
export const ProductCode = {
  ...VorplaProducts,
  ...WebBankProducts,
  PseudoNoProductAvailable: 'pseudo-no-product-available',
  PseudoMonthlyAvailable: 'pseudo-monthly-available',
  Pseudo4PaySubscriptionBlocked: 'pseudo-4pay-subscription-blocked',
} as const;

/** The number of payments of a product. */
export const productCodeTerm: Partial<Record<string, number>> = {
  [ProductCode.VorplaPayInFull]: 1,
  [ProductCode.Vorpla2PayBiweekly]: 2,
  [ProductCode.WebBank2PayBiweekly]: 2,
  [ProductCode.Vorpla4PayBiweekly]: 4,
  [ProductCode.Vorpla4PayMonthly]: 4,
  [ProductCode.Vorpla4PayBiweeklyCounteroffer]: 4,
  [ProductCode.WebBank4PayBiweekly]: 4,
  [ProductCode.WebBank4PayBiweeklyCounteroffer]: 4,
  [ProductCode.Vorpla5PayBiweekly]: 5,
  [ProductCode.Vorpla6PayMonthly]: 6,
};

/**
 * 'no-selection' and 'default' are separate values, so code that tests for one doesn't cover the
 * other.
 */
export const OfferSelectionPreference = {
  PI4: 'pi4',
  PI5: 'pi5',
  NoSelection: 'no-selection',
  Default: 'default',
} as const;

/** Which plan is proposed, best first. An entry is a part of a product code. */
export const ProductPrioritiesPrioritizeNoSelection = ['4pay-monthly', '6pay-monthly'];
/**
 * Shared so that both orders below end alike. These are whole codes and not parts, but a test for
 * containment still finds them, since a string contains itself.
 */
const lastResorts = [ProductCode.VorplaPayInFull, ProductCode.PseudoMonthlyAvailable];
/**
 * Because entries are parts, one of them covers several products: '4pay-biweekly' is in
 * 'vorpla-4pay-biweekly', 'webbank-4pay-biweekly' and both of their counteroffers, which therefore
 * rank the same. 'vorpla-4pay-monthly' matches the first entry and goes ahead of them all.
 */
export const ProductPriorities = [
  ...ProductPrioritiesPrioritizeNoSelection,
  '4pay-biweekly',
  '2pay-biweekly',
  '5pay-biweekly',
  ...lastResorts,
];
/**
 * Differs from ProductPriorities only in where '5pay-biweekly' stands: third instead of fifth.
 * With both a four-payment and a five-payment biweekly plan on offer, this list puts the five
 * first and the other the four; the monthly plans lead in both.
 */
export const ProductPrioritiesPrioritizePI5 = [
  ...ProductPrioritiesPrioritizeNoSelection,
  '5pay-biweekly',
  '4pay-biweekly',
  '2pay-biweekly',
  ...lastResorts,
];

/** The plans' names, as products and checkout pages give them. */
export const SubscriptionTypes = {
  PREMIUM: 'Vorpla Premium',
  LUMIVO: 'Vorpla Lumivo',
  CANADA: 'Vorpla Canada Premium',
  ORBIX: 'Orbix',
} as const;

/** Stands for an account in the choice for later payments: none yet. */
export const Token = { Later: 'later' } as const;
