/*
 * Builds the tables of logging calls for account features, from the app icon to social events.
 * Most members come from `event`, which hands one copy to the analytics partner, if consent
 * allows, and posts one to the service; here they differ in the event name and in how arguments
 * become fields. Members that belong to a funnel come from `funnelStep` and write to a funnel that
 * the caller passes in. Building a table sends nothing, because names and fields are read when a
 * member is called.
 */
import type { LOGOUT_REASON } from '@/core/store/logoutReason';
import { type Fields, toJson, toText } from '../../events/fields';
import { MPESetCountryCode } from '../../events/productEvents';
import { FUNNEL_STEP } from '../../funnels/MobileFunnelClient';
import { type Flag, type Funnel, type Text, event, funnelStep } from '../event';
import { Events } from '../events';

export const appIconFamily = () => {
  const ofIcon = (icon?: Text) => ({ item: icon });
  return {
    ChangeAppIconClicked: event(Events.CHANGE_APP_ICON_CLICKED),
    ChangeAppIconPage: event(Events.CHANGE_APP_ICON_PAGE, ofIcon),
    AppIconChanged: event(Events.APP_ICON_CHANGED, ofIcon),
  };
};

export const balancePageWithoutRewardFunnelFamily = () => ({
  VorplaSpendBalanceClicked: event(Events.BALANCE_PAGE_VORPLA_SPEND_CLICKED),
});

export const errorBoundaryFamily = () => ({
  Triggered: event(Events.ERROR_BOUNDARY_TRIGGERED, (message?: Text) => ({ error_message: message })),
  ReloadPressed: event(Events.ERROR_BOUNDARY_RELOAD_PRESSED),
});

export const failedPaymentNotifierFamily = () => ({
  Displayed: event(Events.FAILED_PAYMENT_NOTIFIER_DISPLAYED),
  PayNowPressed: event(Events.FAILED_PAYMENT_NOTIFIER_PAY_NOW_PRESSED),
});

/**
 * The caller owns the funnel. With a null or absent one the step is silently dropped, and since no
 * status is given here it counts as SUCCESS.
 */
export const generalFunnelFamily = () => ({
  DoneBtnClicked: funnelStep('done_btn_clicked', (funnel?: Funnel, stepLevel?: FUNNEL_STEP) => ({
    funnel,
    stepLevel,
  })),
});

export const giftCardCheckoutFamily = () => ({
  GCLoadingError: event(Events.GC_LOADING_ERROR),
  GCLoadingErrorCacheCleared: event(Events.GC_LOADING_ERROR_CACHE_CLEARED),
});

export const logoutFamily = () => {
  const ofReason = (reason?: LOGOUT_REASON) => ({ reason });
  return {
    Logout: event(Events.LOGOUT, ofReason),
    DebugLogout: event(Events.DEBUG_LOGOUT, ofReason),
  };
};

/**
 * This is the function from productEvents as it stands, so `event` adds no region tag, second copy
 * or error catching here.
 */
export const mpeUtilsFamily = () => ({ SetCountryCode: MPESetCountryCode });

export const onboardingModalFunnelFamily = () => ({
  OnboardingModalSeen: event(Events.ONBOARDING_MODAL_SEEN),
  JoinForFreeClicked: event(Events.ONBOARDING_MODAL_JOIN_FOR_FREE_CLICKED),
  TermsClicked: event(Events.ONBOARDING_MODAL_TERMS_CLICKED),
  OnboardingModalClosed: event(Events.ONBOARDING_MODAL_CLOSED),
});

/**
 * `toJson` runs inside the field function. If it throws, the error is captured and the failure
 * event still goes out, without the reason.
 */
export const ssnVerificationFamily = () => ({
  Success: event(Events.SSN_VERIFICATION_SUCCESS),
  Failure: event(Events.SSN_VERIFICATION_FAILURE, (error?: unknown) => ({ failure_reason: toJson(error) })),
});

export const scanCardFamily = () => ({
  ScanCardPressed: event(Events.SCAN_CARD_PRESSED),
  DisallowedCameraPermission: event(Events.SCAN_CARD_CAMERA_PERMISSION_DISALLOWED),
  CameraAccessShown: event(Events.SCAN_CARD_CAMERA_ACCESS_SHOWN),
  AllowedCameraPermission: event(Events.SCAN_CARD_CAMERA_PERMISSION_ALLOWED),
  ScanCardScreenShown: event(Events.SCAN_CARD_SCREEN_SHOWN),
  CameraAccessDismissed: event(Events.SCAN_CARD_CAMERA_ACCESS_DISMISSED),
  CameraAccessOpenSettings: event(Events.SCAN_CARD_CAMERA_ACCESS_OPEN_SETTINGS),
});

export const shopifyFamily = () => ({
  ShopifyModalExists: event(Events.SHOPIFY_MODAL_EXISTS),
  ShopifyModalBlocked: event(Events.SHOPIFY_MODAL_BLOCKED),
  ShopifyModalShown: event(Events.SHOPIFY_MODAL_SHOWN),
});

export const trackingSettingsFamily = () => ({
  OptionPressed: event(Events.TRACKING_SETTINGS_OPTION_PRESSED),
  AllowTrackingToggle: event(Events.TRACKING_SETTINGS_ALLOW_TOGGLE, (isAllowed?: Flag) => ({
    state: toText(isAllowed),
  })),
});

export const upsideReceiptScanningFamily = () => {
  // Step name and level are fixed when the table is built, while funnel and extra payload come
  // with each call.
  const step = (curStep: string, stepLevel: FUNNEL_STEP) =>
    funnelStep(curStep, (funnel?: Funnel, extraPayload?: Fields) => ({
      funnel,
      stepLevel,
      extraPayload,
    }));
  return {
    UpsideUploadReceiptPressed: step('upside_upload_receipt_pressed', FUNNEL_STEP.ZERO),
    UpsideReceiptPhotoTaken: step('upside_receipt_photo_taken', FUNNEL_STEP.ONE),
  };
};

export const zogoFamily = () => ({
  RedeemCTAPurplePressed: event(Events.ZOGO_REDEEM_CTA_PRESSED, (item?: string | number | null) => ({
    item,
  })),
});

export const shakeToFeedbackFamily = () => ({
  ModalClosed: event(Events.SHAKE_TO_FEEDBACK_MODAL_CLOSED),
  FeedbackSubmitted: event(Events.SHAKE_TO_FEEDBACK_SUBMITTED),
});

interface SocialOccurrence {
  eventName?: Text;
  item?: Text;
  current_page?: Text;
  current_tab?: Text;
  flow?: Text;
}

/**
 * The occurrence names its own event: { eventName: 'x', item: 'a' } is posted as { item: 'a',
 * name: 'x' }. `eventName` is taken out of the fields so that it isn't sent twice. Without a name
 * nothing is logged at all.
 */
export const socializationFamily = () => ({
  SocializationEvent: event(
    (occurrence) => occurrence.eventName,
    ({ eventName: _name, ...fields }: SocialOccurrence) => fields,
  ),
});
