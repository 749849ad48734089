/*
 * Declares the stored entries that several features share, and the operations that remove groups
 * of them. Ordinary entries come from `storedText` or `storedFlag`, and their owner decides
 * whether they survive a sign-out; tokens go through the vault instead. The removals combine three
 * means: plain entries by name, the vault's copies by name, and a sweep over whatever isn't the
 * phone's. A new entry without 'phone' is therefore swept at sign-out with no further work, while
 * a new token has to be added to the lists of names.
 */
import { uuidv4 } from '@/platform/crypto';
import { multiRemove } from '@/platform/storage';
import { removeShoppersEntries, storedFlag, storedText } from './storedText';
import { forgetTokens, readToken, writeToken } from './tokenVault';

/** What several features remember across restarts. A feature declares its own entries in its folder, with `storedText`. */

const SESSION_KEYS = ['access_token', 'refresh_token', 'cookies'];

/**
 * Tokens aren't declared with `storedText` and carry no mark of the phone, so the sweep would take
 * them for the shopper's. The session is spared because `forgetShopperBefore` runs when new tokens
 * may already be stored; the guest token is meant to outlast both callers.
 */
const forgetEntries = () => removeShoppersEntries({ except: [...SESSION_KEYS, 'guest_access_token'] });

/** What a sign-out removes: the session at once, and then every entry that isn't declared the phone's. */
export async function clearSensitiveUserData(): Promise<void> {
  // The three start together, so the session's entries don't wait for the sweep to list the keys.
  // `multiRemove` takes the plain entries and `forgetTokens` the copies in memory and in secure
  // storage. If one fails the promise rejects, though the others still run on.
  await Promise.all([multiRemove(SESSION_KEYS), forgetTokens(SESSION_KEYS), forgetEntries()]);
}

/** For whoever signs in after a session that ended by itself, and so without a sign-out. */
export async function forgetShopperBefore(): Promise<void> {
  // The full name is declared the phone's, so the sweep leaves it and it is removed by name. Save
  // the new shopper's own entries, such as `user_id`, after this call: the sweep can't tell them
  // from the old ones.
  await Promise.all([forgetEntries(), removeFullUsername()]);
}

/** What outlasts a sign-out so that the same shopper comes back quickly. Nobody comes back to a closed account. */
const ACCOUNT_KEYS = ['username', 'full_username', 'default_country', 'app_language', 'is_system_locale'];

export async function clearClosedAccount(): Promise<void> {
  // By name, since the sweep passes over entries of the phone. The session and the shopper's other
  // entries aren't touched here; `clearSensitiveUserData` removes those.
  await Promise.all([multiRemove(ACCOUNT_KEYS), removeGuestAccount()]);
}

type Getter = () => Promise<string | null>;
type Setter = (value: string) => Promise<void>;

/** That something has happened once on this phone. */
function markEntry(key: string): [Getter, () => Promise<void>] {
  // The getter answers 'yes' or null, and the setter takes no value. A sign-out doesn't reset it.
  const [get, set] = storedText(key, 'phone');
  return [get, () => set('yes')];
}

/**
 * Read a token only through this pair: on phones the plain entry holds a marker, so `getItem`
 * would return that in place of the token.
 */
function tokenEntry(key: string): [Getter, Setter] {
  return [() => readToken(key), (value) => writeToken(key, value)];
}

/** An id that is made once per installation. Two first readers at the same time get the same one. */
function idEntry(key: string): [Getter, () => Promise<string>] {
  const [get, set] = storedText(key, 'phone');
  // One per entry, so the tracking id and the fingerprint don't wait for each other.
  let pending: Promise<string> | undefined;
  const getOrSet = async () => {
    const stored = await get();
    // An empty text counts as no id and is replaced.
    if (stored) return stored;
    const id = uuidv4();
    // The id is handed out after it is stored. If the write fails the caller gets the error, not
    // an id that the next start wouldn't know.
    await set(id);
    return id;
  };
  return [
    get,
    () => {
      // Assigned before anything is awaited, so a second caller finds the promise of the first.
      // Without it both could read null and make an id each, and one would go on with an id that
      // the other's write has replaced. It is cleared also after a failure, so that the next call
      // tries again.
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
/**
 * Kept at sign-out like the guest token that belongs with it; `removeGuestAccount` removes the two
 * together.
 */
export const [getGuestShopperUUID, setGuestShopperUUID] = storedText('guest_shopper_uuid', 'phone');
export const [getUserID, setUserID] = storedText('user_id');
export const [getUsername, setUsername] = storedText('username', 'phone');
export const [getFullUsername, setFullUsername, removeFullUsername] = storedText('full_username', 'phone');
/** The address that sign-in and sign-up send their codes to. */
export const [getAuthV5UserEmail, setAuthV5UserEmail] = storedText('auth_v5_user_email');
export const [getTrackingID, getOrSetTrackingID] = idEntry('tracking_id');
export const [getFingerPrint, getOrSetFingerPrint] = idEntry('finger_print');
export const [getAppCheckToken, setAppCheckToken] = storedText('app_check_token', 'phone');
export const [getAccertifyToken, setAccertifyToken] = storedText('accertify_token', 'phone');

export async function getAccessAndRefreshToken(): Promise<[string, string | null][]> {
  // Null stands for a token that isn't there; the pairs keep their order either way.
  const [access, refresh] = await Promise.all([getAccessToken(), getRefreshToken()]);
  return [
    ['access_token', access],
    ['refresh_token', refresh],
  ];
}

export async function removeGuestAccount(): Promise<void> {
  // The guest token lies in two places on phones, the marker and the secure text, and both have to
  // go. The uuid is a plain entry only.
  await Promise.all([
    multiRemove(['guest_access_token', 'guest_shopper_uuid']),
    forgetTokens(['guest_access_token']),
  ]);
}

// Country, language and cached flags
export const [getDefaultCountry, setDefaultCountry] = storedText('default_country', 'phone');
export const [getAppLanguage, saveAppLanguage, deleteAppLanguage] = storedText('app_language', 'phone');
export const [getSimpleSignupFlagCachedValue, setSimpleSignupFlagCachedValue] = storedText(
  'simple_signup_flag',
  'phone',
);
export const [getShowPoorConnectionModalFFValue, setShowPoorConnectionModalFFValue] = storedText(
  'show_poor_connection_modal',
  'phone',
);
export const [getLandingLocation, setLandingLocation] = storedText('landing_location', 'phone');
export const [getSessionLandingLocation, setSessionLandingLocation] = storedText(
  'session_landing_location',
  'phone',
);
export const [getSessionForRecommendations, setSessionForRecommendations] = storedText(
  'session_recommendations',
  'phone',
);
export const [getSessionForProductsSorting, setSessionForProductsSorting] = storedText(
  'session_products_sorting',
  'phone',
);
export const [getStoredPaymentStreaksSummary, setStoredPaymentStreaksSummary] =
  storedText('payment_streaks_summary');
export const [getCachedIsShowEarnTabEnabled, setCachedIsShowEarnTabEnabled] = storedText(
  'cachedIsShowEarnTabEnabled',
  'phone',
);
/**
 * Stored as 'true' or 'false', but read as a boolean: false also when nothing is stored.
 */
export const [getIsSystemLocale, setIsSystemLocale] = storedFlag('is_system_locale', 'phone');

// Prompts, tooltips and onboarding
export const [getNotificationModalShown, setNotificationModalShown] = storedText(
  'notification_modal_shown',
  'phone',
);
export const [getPushPermissionPromptShown, setPushPermissionPromptShown] = markEntry(
  'push_permission_prompt_shown',
);
export const [getLocationStep1Done, setLocationStep1Done] = markEntry('location_step_1_done');
export const [getAppTourShown, setAppTourShown] = storedText('app_tour_shown');
export const [getAppTourReminderTime, setAppTourReminderTime] = storedText('app_tour_reminder_time');
export const [getIntroGuideShown, setIntroGuideShown] = storedText('intro_guide_shown', 'phone');
export const [getEarnTabNewPill, setEarnTabNewPill] = storedText('earn_tab_new_pill', 'phone');
export const [getWaitlistOnStoreRootShown, setWaitlistOnStoreRootShown] = storedText(
  'waitlist_on_store_root_shown',
  'phone',
);
export const [getAppsflyerIDSent, setAppsflyerIDSent] = storedText('appsflyer_id_sent');
/**
 * Declaring the key registers it as the phone's, so a sign-out keeps the entry although only its
 * getter is offered here.
 */
export const [getEventAlertsStatus] = storedText('event_alerts', 'phone');
export const [getEventAlertsV2Status, setEventAlertsV2Status] = storedText('event_alerts_v2', 'phone');
export const [getIsFirstTimeAddingCard, setIsFirstTimeAddingCard] = storedText('is_first_time_adding_card');
export const [, setIsFirstPurchaseRequestMade] = storedText('is_first_purchase_request_made', 'phone');
export const [getUserSelectedRateApp, setUserSelectedRateApp] = storedText('user_selected_rate_app', 'phone');
export const [getCurrentIconName, setCurrentIconName, removeCurrentIconName] = storedText(
  'current_icon_name',
  'phone',
);
export const [getCompleteShopperProfileSuccessModalShown, setCompleteShopperProfileSuccessModalShown] =
  storedText('complete_shopper_profile_success_modal_shown');
export const [getPaymentStreakOnboardingModalSeen, setPaymentStreakOnboardingModalSeen] = storedText(
  'payment_streak_onboarding_modal_seen',
  'phone',
);
export const [getOrdersScreenVorplaUpBannerShown, setOrdersScreenVorplaUpBannerShown] = storedText(
  'orders_screen_vorpla_up_banner_shown',
  'phone',
);
export const [getCashPayOnboardingModalSeen, setCashPayOnboardingModalSeen] = storedText(
  'cash_pay_onboarding_modal_seen',
  'phone',
);
export const [getSeenBackfillSSNModal, setSeenBackfillSSNModal] = storedText(
  'seen_backfill_ssn_modal',
  'phone',
);
export const [getSeenMerchantSpendingPowerTooltip, setSeenMerchantSpendingPowerTooltip] = storedText(
  'seen_merchant_spending_power_tooltip',
  'phone',
);
export const [getSpendEarnedTooltipShown, setSpendEarnedTooltipShown] = storedText(
  'spend_earned_tooltip_shown',
  'phone',
);
export const [getAdjoeTosSeen, setAdjoeTosSeen] = storedText('adjoe_tos_seen');
export const [getThanksShownAt, setThanksShownAt] = storedText('thanks_shown_at', 'phone');
export const [getSeenSpanishDisclaimer, setSeenSpanishDisclaimer] = storedFlag(
  'seen_spanish_disclaimer',
  'phone',
);

/**
 * Answers 'used' or null, for exactly this spelling of the name.
 */
export function getAffiliateUsed(doingBusinessAs: string) {
  const [get] = affiliateEntry(doingBusinessAs);
  return get();
}
export function setAffiliateUsed(doingBusinessAs: string) {
  const [, set] = affiliateEntry(doingBusinessAs);
  return set('used');
}
/**
 * The key is known only when somebody asks, so after a restart it isn't among the registered ones.
 * The mark that the setter stores beside it is what keeps it at a sign-out then.
 */
const affiliateEntry = (doingBusinessAs: string) => storedText(`affiliate_used_${doingBusinessAs}`, 'phone');

const THANKS_PAUSE_MS = 24 * 60 * 60 * 1000;

/** The partner's thank-you widget comes at most once a day. */
export async function shouldShowThanks(): Promise<boolean> {
  // Expects epoch milliseconds as text. Null becomes 0 and other text NaN, and both count as never
  // shown.
  const shownAt = Number(await getThanksShownAt());
  // After 23 hours, 82,800,000 ms, the answer is still no; it turns to yes once more than
  // 86,400,000 ms have passed. This only reads: the time must be saved with `setThanksShownAt`.
  return !shownAt || Date.now() - shownAt > THANKS_PAUSE_MS;
}
