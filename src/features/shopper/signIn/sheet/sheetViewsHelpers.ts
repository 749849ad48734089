import { LoginWithBottomSheetViews as View } from '@/features/shopper/auth/model/steps';

/** Where the arrow leads from a view; nowhere from the first one. */
export function previousView(
  view: View,
  { isSimpleSignupUser, canChangeEmail }: { isSimpleSignupUser: boolean; canChangeEmail: boolean },
): View | undefined {
  switch (view) {
    case View.PHONE_VERIFY_VIEW:
    case View.SIGNUP_VIEW:
      return View.LOGIN_INFO;
    case View.PIN_VIEW:
      return isSimpleSignupUser ? View.LOGIN_INFO : View.PHONE_VERIFY_VIEW;
    case View.PHONE_OTP_VIEW:
    case View.ENTER_EMAIL_VIEW:
      return View.PHONE_VERIFY_VIEW;
    case View.EMAIL_OTP_VIEW:
      return canChangeEmail ? View.ENTER_EMAIL_VIEW : View.PHONE_VERIFY_VIEW;
    case View.CHANGE_EMAIL_VIEW:
      return View.EMAIL_OTP_VIEW;
    default:
      return undefined;
  }
}

/** From when a number has been sent until the shopper is signed in, leaving loses something. */
export const isUnderWay = (view: View) =>
  ![View.LOGIN_INFO, View.PHONE_VERIFY_VIEW, View.LOADING_VIEW, View.ADD_CARD_VIEW].includes(view);
