/** The vocabulary of signing in and up. The server names each next step; the app never decides the order itself. */

export enum FLOW {
  LOGIN = 'login',
  SIGNUP = 'signup',
  SIMPLE_SIGNUP = 'simple_signup',
}

/**
 * The values are compared with the server's text as it arrives, so changing one breaks the match.
 */
export enum GOTO {
  PHONE = 'phone',
  /**
   * Has no entry in the two maps below, so it opens neither a screen nor a view.
   */
  CONTINUE = 'continue',
  OTP = 'otp',
  EMAIL_OTP = 'email_otp',
  PIN = 'pin',
  SIGNUP_FORM = 'signup_form',
  /**
   * Has a screen but no view in the sheet, as is the case with the residency form.
   */
  BILLING_ADDRESS_FORM = 'billing_address_form',
  /**
   * Missing from both maps, like `LAYER` and `SNA`: looking it up gives undefined.
   */
  SHIPPING_ADDRESS_FORM = 'shipping_address_form',
  RESIDENCY_ADDRESS_FORM = 'residency_address_form',
  LAYER = 'layer',
  SNA = 'sna',
  /**
   * The three web steps share the screens of their app counterparts, but the sheet's map doesn't
   * know them.
   */
  WEB_SIMPLE_OTP = 'web_simple_otp',
  WEB_SIMPLE_EMAIL_OTP = 'web_simple_email_otp',
  WEB_SIMPLE_SIGNUP_FORM = 'web_simple_signup_form',
}

/**
 * `continue` and `pin` are spelled as in `GOTO`, so the maps' single entry for `GOTO.PIN` serves
 * both enums. The other values differ and need entries of their own.
 */
export enum GOTO_SIMPLE_SIGNUP {
  SIMPLE_PHONE = 'simple_phone',
  CONTINUE = 'continue',
  SIMPLE_OTP = 'simple_otp',
  SIMPLE_EMAIL_OTP = 'simple_email_otp',
  PIN = 'pin',
  SIMPLE_SIGNUP_FORM = 'simple_signup_form',
  SIMPLE_EMAIL = 'simple_email',
}

/** Views of the sign-in sheet that opens over the app. */
export enum LoginWithBottomSheetViews {
  LOGIN_INFO = 'loginInfo',
  PHONE_VERIFY_VIEW = 'phoneVerifyView',
  EMAIL_OTP_VIEW = 'emailOtpView',
  /**
   * The map for the sheet doesn't lead here: both signup form steps open `LOGIN_INFO` instead.
   */
  SIGNUP_VIEW = 'signupView',
  PHONE_OTP_VIEW = 'phoneOtpView',
  SUCCESS_VIEW = 'successView',
  BILLING_ADDRESS_VIEW = 'billingAddressView',
  PIN_VIEW = 'pinView',
  HOME_ADDRESS_VIEW = 'homeAddressView',
  CHANGE_EMAIL_VIEW = 'changeEmailView',
  ENTER_EMAIL_VIEW = 'enterEmailView',
  CLOSING_VIEW = 'closingView',
  LOADING_VIEW = 'loadingView',
  ADD_CARD_VIEW = 'addCardView',
}

/** Where that sheet was opened; its first view words itself accordingly. */
export enum LoginWithBottomSheetFrom {
  ACCOUNT = 'account',
  VC = 'vc',
  ORDERS = 'orders',
  SUBSCRIPTION = 'subscription',
  WEBVIEW = 'webview',
  VORPLA_SPEND = 'vorplaSpend',
  VORPLA_UP = 'vorplaUp',
  PAYMENT_STREAK_WELCOME = 'paymentStreakWelcome',
  PROFILE = 'profile',
  VORPLA_BALANCE = 'vorplaBalance',
  GET_START_SPENDING_POWER_BANNER = 'getStartSpendingPowerBanner',
  EARN_TAB = 'earnTab',
  APP_TO_APP = 'appToApp',
}

/**
 * Typing the map's values with these names lets the compiler catch a misspelt screen.
 */
type StepRoute =
  | 'VerifyPhone'
  | 'PhoneOTP'
  | 'EmailOTP'
  | 'Signup'
  | 'VerifyPin'
  | 'EnterEmail'
  | 'BillingAddress'
  | 'HomeAddress';

/** Step to screen of the signed-out stack. A step without one leaves the shopper where they are. */
export const authDestinations: Record<string, StepRoute | undefined> = {
  [GOTO.PHONE]: 'VerifyPhone',
  [GOTO_SIMPLE_SIGNUP.SIMPLE_PHONE]: 'VerifyPhone',
  [GOTO.OTP]: 'PhoneOTP',
  [GOTO_SIMPLE_SIGNUP.SIMPLE_OTP]: 'PhoneOTP',
  [GOTO.WEB_SIMPLE_OTP]: 'PhoneOTP',
  [GOTO.EMAIL_OTP]: 'EmailOTP',
  [GOTO_SIMPLE_SIGNUP.SIMPLE_EMAIL_OTP]: 'EmailOTP',
  [GOTO.WEB_SIMPLE_EMAIL_OTP]: 'EmailOTP',
  [GOTO.SIGNUP_FORM]: 'Signup',
  [GOTO_SIMPLE_SIGNUP.SIMPLE_SIGNUP_FORM]: 'Signup',
  [GOTO.WEB_SIMPLE_SIGNUP_FORM]: 'Signup',
  [GOTO.PIN]: 'VerifyPin',
  [GOTO_SIMPLE_SIGNUP.SIMPLE_EMAIL]: 'EnterEmail',
  [GOTO.BILLING_ADDRESS_FORM]: 'BillingAddress',
  [GOTO.RESIDENCY_ADDRESS_FORM]: 'HomeAddress',
};

/** Step to view of the sign-in sheet. */
export const bottomsheetAuthDestinations: Readonly<Record<string, LoginWithBottomSheetViews | undefined>> = {
  [GOTO.PHONE]: LoginWithBottomSheetViews.PHONE_VERIFY_VIEW,
  [GOTO_SIMPLE_SIGNUP.SIMPLE_PHONE]: LoginWithBottomSheetViews.PHONE_VERIFY_VIEW,
  [GOTO.OTP]: LoginWithBottomSheetViews.PHONE_OTP_VIEW,
  [GOTO_SIMPLE_SIGNUP.SIMPLE_OTP]: LoginWithBottomSheetViews.PHONE_OTP_VIEW,
  [GOTO.EMAIL_OTP]: LoginWithBottomSheetViews.EMAIL_OTP_VIEW,
  [GOTO_SIMPLE_SIGNUP.SIMPLE_EMAIL_OTP]: LoginWithBottomSheetViews.EMAIL_OTP_VIEW,
  [GOTO.SIGNUP_FORM]: LoginWithBottomSheetViews.LOGIN_INFO,
  [GOTO_SIMPLE_SIGNUP.SIMPLE_SIGNUP_FORM]: LoginWithBottomSheetViews.LOGIN_INFO,
  [GOTO.PIN]: LoginWithBottomSheetViews.PIN_VIEW,
  [GOTO_SIMPLE_SIGNUP.SIMPLE_EMAIL]: LoginWithBottomSheetViews.ENTER_EMAIL_VIEW,
};

/**
 * Accepts any text, since a step may be one that the map doesn't hold. 'simple_otp' finds
 * 'PhoneOTP' and navigates there; 'layer' finds undefined, and `navigate` isn't called. The caller
 * isn't told which of the two happened.
 */
export function navigateToPage(navigation: { navigate: (route: StepRoute) => void }, step: string): void {
  const route = authDestinations[step];
  if (route) navigation.navigate(route);
}
