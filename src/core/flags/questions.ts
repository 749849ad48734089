import type { RootState } from '@/core/store/rootReducer';
import type { FlagName } from './flagNames';
import type { RemoteFlags } from './flagTypes';

/**
 * What the service's flags say: one question a flag, which knows in which of the two maps it lies. Those that hang on
 * more than a flag are in featureFlags.ts. What hasn't been answered yet counts as off.
 */

type Flags = RemoteFlags | null | undefined;

/** The older map, whole. */
export const selectRemoteConfig = (state: RootState): Flags => state.storeDirectory.remoteConfig;
/** The newer map, whole. */
export const selectRemoteConfigsV2 = (state: RootState): Flags => state.storeDirectorySlice.remoteConfigsV2;

const older =
  (name: FlagName) =>
  (state: RootState): boolean =>
    !!selectRemoteConfig(state)?.[name];
const newer =
  (name: FlagName) =>
  (state: RootState): boolean =>
    !!selectRemoteConfigsV2(state)?.[name];

// Asked of the older map by functions that are handed it

export const hasCardInCanada = (flags: Flags) => !!flags?.cadev_465_ca_vc;
export const hasAmountsOnDemand = (flags: Flags) => !!flags?.mobile_2697_od;
/**
 * Links to other sites, in a checkout or in the user agreement that it shows, open in a browser tab of the
 * phone and not in the checkout's web view.
 */
export const opensLinksOutside = (flags: Flags) => !!flags?.mobile_webview_allow_external_navigation;

// The card

export const selectCanLockCard = older('mobile_lock_unlock_vc');
export const selectHasCardHelp = older('mobile_1591_how_to_shop_virtual_card');
/** The lasting card can pay in full at once, not only in instalments. */
export const selectHasCardPaidInFull = older('mobile_1254_pay_in_full');
/** The limit for one single-use card. It may also be switched on among the dashboard's texts. */
export const selectHasSingleUseMaximum = (state: RootState): boolean =>
  [
    selectRemoteConfig(state),
    selectRemoteConfigsV2(state),
    state.storeDirectorySlice.adminDashRemoteConfig,
  ].some((map) => map?.mobile_3561_pr_max_od);
/** The first visit to a store that takes the card has it issued, without a question. */
export const selectActivatesCardAtStores = newer('mobile_4440_ac_vc_auto');
export const selectActivatesCardInBrowser = newer('mobile_5056_vc_edge_c_act');
/** The shopper agrees to each amount. */
export const selectNeedsConsentToAmounts = newer('vc_disclosure_consent_required');

// Plans and rewards

export const selectHasPremiumPlan = older('mobile_shopper_subscription_v1');
export const selectHasLumivoPlan = older('mobile_1399_vorpla_lumivo');
export const selectHasPlanWaitlist = older('mobile_1470_subscription_waitlist');
export const selectOffersPlanAtCheckout = older('shopc_1313_upsell_subscription');
export const selectHasPlanPromotions = older('shopc_4325_enable_upsell_promo');
/** Some stores open only to who has the pass, or a plan in its place. */
export const selectHasStorePass = newer('mobile_5214_on_pl_pas');
/** Orders show the credit that they have earned. */
export const selectShowsEarnedCredit = older('mobile_2289_s_award');
/** A promo code is sent exactly as typed. With the flag off, it gets dashes and capitals. */
export const selectTakesCodesAsTyped = older('shoph_111_spend_vouchers_remove_dashes');
/** The points from lessons that it takes to get a credit. */
export const selectLessonPointThreshold = (state: RootState): number | undefined =>
  (selectRemoteConfig(state)?.zogoPointRedemption as { pointThreshold?: number } | undefined)?.pointThreshold;

// Spending power and credit building

export const selectShowsSpendingPower = older('show_spending_power');
export const selectShowsSpendingPowerAtStores = older('mobile_show_spending_power_webview');
/** The same flag, but as the newer map has it. */
export const selectShowsSpendingPowerInBrowser = newer('mobile_show_spending_power_webview');
export const selectReloadsSpendingPowerOnReturn = older('refresh_spending_power_in_foreground');
/** The orders invite to credit building. */
export const selectOrdersInviteToCreditBuilding = older('mobile_3919_s_s_up_b');
/** Those who joined credit building without an SSN are asked for it. */
export const selectAsksForMissingSsn = older('collect_vorpla_up_legacy_ssn');
export const selectAsksForMiddleName = older('cadev_237_m_name');

// Payments and orders

/** Paying by card costs a fee. */
export const selectHasCardFee = older('mobile_691_card_fee');
/** What a method costs is disclosed anew whenever the method changes. */
export const selectDisclosesFees = older('mobile_use_fddr_for_conv_fees');
/** One method pays first instalments, another one the later ones. */
export const selectHasTwoDefaultMethods = older('require_down_payment_method');
/** The first instalment needs a card, whatever pays the later ones. */
export const selectNeedsCardAtCheckout = older('checkout_require_down_payment_method');
/** The service itself says why it didn't take a card, in the shopper's language. */
export const selectExplainsRefusedCards = older('mobile_3552_vc_e');
export const selectHasOfferAfterNewCard = older('mkteng_831_rkt_pmt');
/** Where one partner has no offer to show after a checkout, another one's is shown. */
export const selectHasSecondOfferAfterCheckout = older('mkteng_975_t_r');
export const selectMarksFailedPayments = older('mobile_881_failed_payment_redesign');
/** Known, and off: late payments have no marks of their own. */
export const selectHasNoLateMarks = (state: RootState): boolean => {
  const flags = selectRemoteConfig(state);
  return !!flags && !flags.mobile_2474_l_p_f;
};
/** Instalments can be paid in any order. */
export const selectCanPayInAnyOrder = older('shopx_2813_pn');
/** On Android. */
export const selectIsCheckoutCacheOff = older('shopc_5984_o_w_i');

// Signing in and signing up

export const selectAsksForSsnAtSignup = newer('mobile_1685_ssn_for_signup');
export const selectAsksToVerifySsn = older('mobile_1688_show_ssn_verification_modal');
/** A new PIN is typed twice. */
export const selectConfirmsNewPin = newer('mobile_2273_c_pin');
export const selectCanPinChangeSignOutOthers = older('shop_8195_change_pin_logout');
export const selectHasRecaptchaV3 = newer('mobile_5497_rc_v3');
/** Which of two partners' checks for fraud are made. */
export const selectHasAccertifyCheck = newer('mobile_1475_accertify');
export const selectHasOscilarCheck = newer('mobile_5487_osc');

// The shop

export const selectHasChatbot = newer('applied_ai_411');
export const selectHasExclusiveStores = older('mobile_show_inappexclusive');
export const selectShowsSponsorLogos = older('mobile_1615_amp_logo');
export const selectShowsCollectionsAsCards = older('shop_collections_as_product_cards');
export const selectShowsSimilarProducts = older('price_comparison_similar_products');
export const selectShowsProductsOfBrand = older('price_comparison_brand_products');
export const selectCanSortPrices = older('price_comparison_sorting');
/** In fields for money dollars are typed first. Else digits move in from the right, as at a till. */
export const selectTakesDollarsFirst = older('mobile_2769_new_pr_fmt');
/** A store that was looked up joins the shop's list. */
export const selectKeepsStoresLookedUp = older('mobile_3349_shp_n');
export const selectOpensSitesSignedIn = older('mobile_1308_seamless_login_rollout');

// Gift cards

export const selectHasGiftCardsPaidInFull = older('mobile_1911_giftcard_pif');
/** A gift card is sold in the currency of its store's country, not by the shopper's language. */
export const selectSellsInStoreCurrency = older('mrkt_1905_merchant_currency_fix');

// The in-app browser

export const selectOpensLinksOutside = (state: RootState) => opensLinksOutside(selectRemoteConfig(state));
/** The card's details stay in sight above the keyboard. */
export const selectLiftsCardAboveKeyboard = newer('mobile_4399_key_c_t');
export const selectShowsLastingCardInBrowser = newer('mobile_4501_gc_mu_c_v2');
/** Forms to sign in or up on a store's site. */
export const selectFillsInSignupForms = newer('mobile_3731_l_s_js_af');
export const selectTellsOfRefusingStores = newer('mobile_5058_not_el_str_mod');

// Account, language and notices

export const selectHasSpanish = newer('cadev_238_es_v3');
export const selectHasPrivacyPage = older('mkteng_462_mps');
export const selectHasSupportChat = older('cdash_is_zendesk_chat_enabled');
export const selectCanChangeAppIcon = newer('mobile_2277_c_a_i');
export const selectCanDeleteNotices = older('mkteng_593_muan');
/** With the marketing service. */
export const selectSharesLocation = older('mkteng_990_b_l');

// The connection

/** Undefined until it is known. */
export const selectHasPoorConnectionScreen = (state: RootState): boolean | undefined => {
  const value = selectRemoteConfigsV2(state)?.mobile_2672_nc;
  return value === undefined ? undefined : !!value;
};
/** The phone's own cookie jar gets what the app's holds. */
export const selectCopiesCookiesToPhone = older('mobile_622_sync_cookie_storage');
