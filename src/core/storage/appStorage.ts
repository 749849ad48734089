import { uuidv4 } from '@/platform/crypto';
import { getItem, multiRemove, removeItem, setItem } from '@/platform/storage';
import { forgetTokens, readToken, writeToken } from './tokenVault';

/**
 * Everything the app remembers across restarts, apart from the cookie jar. Features ask by name and never spell a key.
 */

const TOKEN_KEYS = ['access_token', 'refresh_token'];

/** What belongs to a shopper, besides the session itself. */
const SHOPPER_KEYS = [
  'user_id',
  'ssn_verification_modal_reminder_time',
  'app_tour_reminder_time',
  'app_tour_shown',
  'users_payment_streak_tier',
  'complete_shopper_profile_success_modal_shown',
  'shake_to_feedback_info_modal_status',
  'is_first_time_adding_card',
  'is_guest_user_first_time_opening_app',
  'appsflyer_id_sent',
  'auth_v5_user_email',
  'REPORT_FRAUD/SELECT_A_PROBLEM',
  'REPORT_FRAUD/TELL_US_MORE',
  'REPORT_FRAUD/OTHER_ACCESS',
  'REPORT_FRAUD/VC_WRITTEN_DOWN',
  'REPORT_FRAUD/IN_STORE',
  'payment_streaks_summary',
];

/** What a sign-out removes. Everything else survives it. */
export async function clearSensitiveUserData(): Promise<void> {
  await Promise.all([multiRemove([...TOKEN_KEYS, 'cookies', ...SHOPPER_KEYS]), forgetTokens(TOKEN_KEYS)]);
}

/** For whoever signs in after a session that ended by itself, and so without a sign-out. */
export const forgetShopperBefore = () => multiRemove([...SHOPPER_KEYS, 'full_username']);

/** What outlasts a sign-out so that the same shopper comes back quickly. Nobody comes back to a closed account. */
const ACCOUNT_KEYS = ['username', 'full_username', 'default_country', 'app_language', 'is_system_locale'];

export async function clearClosedAccount(): Promise<void> {
  await Promise.all([multiRemove(ACCOUNT_KEYS), removeGuestAccount()]);
}

type Getter = () => Promise<string | null>;
type Setter = (value: string) => Promise<void>;

function entry(key: string): [Getter, Setter] {
  return [() => getItem(key), (value) => setItem(key, value)];
}

function tokenEntry(key: string): [Getter, Setter] {
  return [() => readToken(key), (value) => writeToken(key, value)];
}

/** An id that is made once per installation. Two first readers at the same time get the same one. */
function idEntry(key: string): [Getter, () => Promise<string>] {
  let pending: Promise<string> | undefined;
  const getOrSet = async () => {
    const stored = await getItem(key);
    if (stored) return stored;
    const id = uuidv4();
    await setItem(key, id);
    return id;
  };
  return [
    () => getItem(key),
    () => {
      pending ??= getOrSet().finally(() => {
        pending = undefined;
      });
      return pending;
    },
  ];
}

// Tokens and identity
export const [getAccessToken, setAccessToken] = tokenEntry('access_token');
export const [getRefreshToken, setRefreshToken] = tokenEntry('refresh_token');
export const [getGuestAccessToken, setGuestAccessToken] = tokenEntry('guest_access_token');
export const [getGuestShopperUUID, setGuestShopperUUID] = entry('guest_shopper_uuid');
export const [getUserID, setUserID] = entry('user_id');
export const [getUsername, setUsername] = entry('username');
export const [getFullUsername, setFullUsername] = entry('full_username');
/** The address that sign-in and sign-up send their codes to. */
export const [getAuthV5UserEmail, setAuthV5UserEmail] = entry('auth_v5_user_email');
export const [getTrackingID, getOrSetTrackingID] = idEntry('tracking_id');
export const [getFingerPrint, getOrSetFingerPrint] = idEntry('finger_print');
export const [getAppCheckToken, setAppCheckToken] = entry('app_check_token');
export const [getAccertifyToken, setAccertifyToken] = entry('accertify_token');

export async function getAccessAndRefreshToken(): Promise<[string, string | null][]> {
  const [access, refresh] = await Promise.all([getAccessToken(), getRefreshToken()]);
  return [
    ['access_token', access],
    ['refresh_token', refresh],
  ];
}

export async function removeGuestAccount(): Promise<void> {
  await Promise.all([
    multiRemove(['guest_access_token', 'guest_shopper_uuid']),
    forgetTokens(['guest_access_token']),
  ]);
}

// Country, language and cached flags
export const [getDefaultCountry, setDefaultCountry] = entry('default_country');
export const [getAppLanguage, saveAppLanguage] = entry('app_language');
export const deleteAppLanguage = () => removeItem('app_language');
export const [getSimpleSignupFlagCachedValue, setSimpleSignupFlagCachedValue] = entry('simple_signup_flag');
export const [getShowPoorConnectionModalFFValue, setShowPoorConnectionModalFFValue] = entry(
  'show_poor_connection_modal',
);
export const [getLandingLocation, setLandingLocation] = entry('landing_location');
export const [getSessionLandingLocation, setSessionLandingLocation] = entry('session_landing_location');
export const [getSessionForRecommendations, setSessionForRecommendations] = entry('session_recommendations');
export const [getSessionForProductsSorting, setSessionForProductsSorting] = entry('session_products_sorting');
export const [getStoredPaymentStreaksSummary, setStoredPaymentStreaksSummary] =
  entry('payment_streaks_summary');
export const [getCachedIsShowEarnTabEnabled, setCachedIsShowEarnTabEnabled] = entry(
  'cachedIsShowEarnTabEnabled',
);

export async function getIsSystemLocale(): Promise<boolean> {
  return (await getItem('is_system_locale')) === 'true';
}
export const setIsSystemLocale = (isSystem: boolean) => setItem('is_system_locale', String(isSystem));

// Prompts, tooltips and onboarding
export const [getNotificationModalShown, setNotificationModalShown] = entry('notification_modal_shown');
export const getPushPermissionPromptShown = () => getItem('push_permission_prompt_shown');
export const setPushPermissionPromptShown = () => setItem('push_permission_prompt_shown', 'yes');
export const getLocationStep1Done = () => getItem('location_step_1_done');
export const setLocationStep1Done = () => setItem('location_step_1_done', 'yes');
export const [getAppTourShown, setAppTourShown] = entry('app_tour_shown');
export const [getAppTourReminderTime, setAppTourReminderTime] = entry('app_tour_reminder_time');
export const [getEarnTabNewPill, setEarnTabNewPill] = entry('earn_tab_new_pill');
export const [getWaitlistOnStoreRootShown, setWaitlistOnStoreRootShown] = entry(
  'waitlist_on_store_root_shown',
);
export const [getAppsflyerIDSent, setAppsflyerIDSent] = entry('appsflyer_id_sent');
export const [getEventAlertsStatus, setEventAlertsStatus] = entry('event_alerts');
export const [getEventAlertsV2Status, setEventAlertsV2Status] = entry('event_alerts_v2');
export const [getIsFirstTimeAddingCard, setIsFirstTimeAddingCard] = entry('is_first_time_adding_card');
export const [getIsFirstPurchaseRequestMade, setIsFirstPurchaseRequestMade] = entry(
  'is_first_purchase_request_made',
);
export const [getUserSelectedRateApp, setUserSelectedRateApp] = entry('user_selected_rate_app');
export const [getCurrentIconName, setCurrentIconName] = entry('current_icon_name');
export const removeCurrentIconName = () => removeItem('current_icon_name');
export const [getCompleteShopperProfileSuccessModalShown, setCompleteShopperProfileSuccessModalShown] = entry(
  'complete_shopper_profile_success_modal_shown',
);
export const [getPaymentStreakOnboardingModalSeen, setPaymentStreakOnboardingModalSeen] = entry(
  'payment_streak_onboarding_modal_seen',
);
export const [getOrdersScreenVorplaUpBannerShown, setOrdersScreenVorplaUpBannerShown] = entry(
  'orders_screen_vorpla_up_banner_shown',
);
export const [getCashPayOnboardingModalSeen, setCashPayOnboardingModalSeen] = entry(
  'cash_pay_onboarding_modal_seen',
);
export const [getSeenBackfillSSNModal, setSeenBackfillSSNModal] = entry('seen_backfill_ssn_modal');
export const [getSeenMerchantSpendingPowerTooltip, setSeenMerchantSpendingPowerTooltip] = entry(
  'seen_merchant_spending_power_tooltip',
);
export const [getSpendEarnedTooltipShown, setSpendEarnedTooltipShown] = entry('spend_earned_tooltip_shown');
export const [getAdjoeTosSeen, setAdjoeTosSeen] = entry('adjoe_tos_seen');
export const [getThanksShownAt, setThanksShownAt] = entry('thanks_shown_at');

export async function getSeenSpanishDisclaimer(): Promise<boolean> {
  return (await getItem('seen_spanish_disclaimer')) === 'true';
}
export const setSeenSpanishDisclaimer = (seen: boolean) => setItem('seen_spanish_disclaimer', String(seen));

export const getAffiliateUsed = (doingBusinessAs: string) => getItem(`affiliate_used_${doingBusinessAs}`);
export const setAffiliateUsed = (doingBusinessAs: string) =>
  setItem(`affiliate_used_${doingBusinessAs}`, 'used');

const THANKS_PAUSE_MS = 24 * 60 * 60 * 1000;

/** The partner's thank-you widget comes at most once a day. */
export async function shouldShowThanks(): Promise<boolean> {
  const shownAt = Number(await getThanksShownAt());
  return !shownAt || Date.now() - shownAt > THANKS_PAUSE_MS;
}
