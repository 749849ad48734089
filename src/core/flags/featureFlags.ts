/*
 * Each answer is a rule, a function from the store's state to a boolean, and `gate` turns a rule
 * into a hook for components. Selectors and the functions that take cohorts or flags serve code
 * that has no component. Rules build on each other: the kind of account feeds the earn tab, and
 * the card selectors feed the question of single-use cards. Toggles and the country come from
 * `ConfigMap` and are read when a rule runs, but the hooks subscribe to the store alone. The last
 * hook reverses the usual default: while its answers are outstanding, it says true, which holds
 * events back.
 */
import { buildSettings } from '@/core/config/buildSettings';
import { ConfigMap } from '@/core/config/configMap';
import type { Toggles } from '@/core/config/types';
import { useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { isE2ETest, PlatformIsIOS } from '@/core/utils/general';
import { isQuebecCity } from '@/core/utils/quebec';
import {
  selectCookieConsentStatus,
  selectHasConsentedToAll,
  selectHasRefusedTracking,
  selectIpCity,
} from '@/core/flags/consentSelectors';
import * as cohortRules from '@/core/flags/cohortRules';
import type { Cohorts } from '@/core/flags/cohortRules';
import type { FlagName } from '@/core/flags/flagNames';
import type { RemoteFlags } from '@/core/flags/flagTypes';
import {
  hasAmountsOnDemand,
  hasCardInCanada,
  selectRemoteConfig as older,
  selectRemoteConfigsV2 as newer,
} from '@/core/flags/questions';
import { selectCohorts, selectIsGuestSession, selectIsSimpleAccount } from '@/core/store/shopperSelectors';

/**
 * Whether a feature is there for this shopper: build toggles, the service's flags (an older map and a newer one) and
 * cohorts together. What hasn't been answered yet counts as off.
 */

type Flags = RemoteFlags | null | undefined;
/**
 * Has to be free of side effects, since the store's hook may run it on any state change.
 */
type Rule = (state: RootState) => boolean;

/**
 * Takes the rule once, at module load, so the hook passes the same function on every render. A
 * component using it needs the store's provider, even for a rule that ignores the state.
 */
function gate(isOn: Rule) {
  return function useGate(): boolean {
    return useAppSelector(isOn);
  };
}

/**
 * Call this inside a rule. Read at module load, it would fix the answer to whichever country was
 * current then.
 */
const toggle = (name: keyof Toggles) => ConfigMap.getCurrent().toggles[name];
/**
 * Looks in the newer map alone; flags of the older map need a rule of their own. A missing map or
 * flag becomes false.
 */
const flagged = (name: FlagName) => gate((state) => !!newer(state)?.[name]);
/** Rolled out to everybody: nothing left to ask. */
const launched = gate(() => true);
const onAndroid = gate(() => !PlatformIsIOS);

// Who the shopper is

/** A session that began as a guest's stays one until the service says that there are no guests. */
const hasGuests = (flags: Flags) =>
  toggle('simpleSignupFlowEnabled') && flags?.mobile_4723_sim_sig_g_v3 !== false;

/**
 * Takes the newer map. With flags still null, `undefined !== false` holds and a guest session
 * stays one; an explicit false, or the toggle being off, ends it.
 */
export const isAGuestUser = (flags: Flags, isGuestUser: boolean) => isGuestUser && hasGuests(flags);
/**
 * Depends on the same flag as guests do, so both kinds of account end together.
 */
export const isASimpleSignupUser = (flags: Flags, isSimpleSignupUser: boolean) =>
  isSimpleSignupUser && hasGuests(flags);

const isGuest: Rule = (state) => isAGuestUser(newer(state), selectIsGuestSession(state));
const isSimpleSignup: Rule = (state) => isASimpleSignupUser(newer(state), selectIsSimpleAccount(state));

export const useIsAGuestUser = gate(isGuest);
export const useIsSimpleSignupUser = gate(isSimpleSignup);
/**
 * Once the service turns guests off, both checks fail and such a session counts as standard.
 */
export const useIsStandardUser = gate((state) => !isGuest(state) && !isSimpleSignup(state));

// The card

export const onDemandFeatureEnabled = (userCohorts: Cohorts, flags: Flags) =>
  toggle('onDemandV2Enabled') &&
  hasAmountsOnDemand(flags) &&
  cohortRules.checkIfUserIsInOnDemandCohort(userCohorts);
/**
 * Expects the older map. The toggle comes first: where it is off, neither flag nor cohort can
 * bring the card back.
 */
export const vcCanadaFeatureEnabled = (userCohorts: Cohorts, flags: Flags) =>
  toggle('vcCanadaEnabled') &&
  hasCardInCanada(flags) &&
  cohortRules.checkIfUserIsInCAVCEligibleCohort(userCohorts);
/**
 * Expects the newer map, unlike the two functions above.
 */
export const lumivoWithServiceFeeEnabled = (flags: Flags) => !!flags?.mobile_5697_asf;

export const selectIsOnDemand: Rule = (state) => onDemandFeatureEnabled(selectCohorts(state), older(state));
export const selectHasCanadianCard: Rule = (state) =>
  vcCanadaFeatureEnabled(selectCohorts(state), older(state));
/**
 * Says that the fee variant exists, not that this shopper has it; `selectIsSingleUseMode` adds the
 * membership.
 */
export const selectHasLumivoWithServiceFee: Rule = (state) => lumivoWithServiceFeeEnabled(newer(state));
/** Each amount that this shopper asks for gets a card of its own. */
export const selectIsSingleUseMode: Rule = (state) =>
  selectIsOnDemand(state) ||
  (selectHasLumivoWithServiceFee(state) &&
    cohortRules.checkIfUserIsInLumivoWithServiceFeeMemberCohort(selectCohorts(state)));
/** The next amount does. Members of Lumivo without a service fee have a lasting card, whatever the mode. */
export const selectGetsSingleUseCard: Rule = (state) =>
  selectHasCanadianCard(state) ||
  (selectIsSingleUseMode(state) && !cohortRules.checkIfUserIsInVorplaLumivo(selectCohorts(state))[0]);

export const useOnDemandFeature = gate(selectIsOnDemand);
export const useVCCanadaFeature = gate(selectHasCanadianCard);
/**
 * In the US, an on-demand shopper who is also in `vorpla_lumivo_member` gets false. Being in
 * `vorpla_lumivo_fee_member` doesn't have that effect, as it is a different cohort. A Canadian
 * card gives true before the plan is looked at.
 */
export const useGetsSingleUseCard = gate(selectGetsSingleUseCard);
export const useLumivoWithServiceFeeEnabled = gate(selectHasLumivoWithServiceFee);
/**
 * The flag and the test cohort are both required, so turning on the flag alone changes nothing for
 * other shoppers.
 */
export const useNativePurchaseRequestViewEnabled = gate(
  (state) =>
    !!older(state)?.shopc_5369_e_n_pr_v &&
    cohortRules.checkIfUserIsCheckoutNativePRTestCohort(selectCohorts(state)),
);
/**
 * Depends on the build toggle alone, hence the same for all shoppers of a country.
 */
export const useInstoreVCFeatureEnabled = gate(() => toggle('vorplaCardEnabled'));
export const useUnlockVcViewV2Enabled = launched;

// Plans and rewards

export const usePaymentStreakFeature = gate(
  (state) =>
    toggle('paymentStreakDesign') &&
    !!older(state)?.mobile_2255_pmt_stk &&
    !cohortRules.checkIfUserIsInQuebecCohort(selectCohorts(state)),
);

/**
 * Each country has its own flag and its own plan that makes waiting pointless: Lumivo in the US,
 * premium in Canada. Quebec is excluded in the Canadian branch.
 */
export const useSubscriptionWaitlistV2Feature = gate((state) => {
  const names = selectCohorts(state);
  if (ConfigMap.isUserUS()) {
    // An offer counts like a membership: ['vorpla_lumivo_preview'] gives [false, true], so the
    // waitlist is hidden.
    const hasLumivo = cohortRules.checkIfUserIsInVorplaLumivo(names).some(Boolean);
    return !!older(state)?.cadev_394_sub_wait_v2 && !hasLumivo;
  }
  if (!ConfigMap.isUserCA()) return false;
  // Takes the fourth entry, membership or offer. The skipped third says whether the shopper
  // already waits, which doesn't hide the feature.
  const [, , , hasPremiumAccess] = cohortRules.checkIfUserIsCAPremium(names);
  return (
    !!older(state)?.cadev_455_ca_sub_wait_v2 &&
    !hasPremiumAccess &&
    !cohortRules.checkIfUserIsInQuebecCohort(names)
  );
});

/**
 * The toggle outranks every flag, and regions.ts has it off for Canada. Guests and quick sign-ups
 * are judged by their own flag before the country is considered, so the country flags never apply
 * to them.
 */
export const useIsShowEarnTabEnabled = gate((state) => {
  if (!toggle('earnTabEnabled')) return false;
  const flags = newer(state);
  if (isGuest(state) || isSimpleSignup(state)) return !!flags?.shopx_5367_guest_et_v2;
  return !!(ConfigMap.isUserCA() ? flags?.shopx_5530_ca_et : flags?.shopx_4742_et_v2);
});

export const useIsVorplaSpendPendingTabEnabled = flagged('prodmarket_2019_sp_p_t');
export const useCashbackEnabled = flagged('prodmarket_2279_cb');
export const useShowThanks = launched;

// Payments, addresses and orders

export const useWebBankFeature = gate(
  (state) =>
    toggle('webBankEnable') &&
    ConfigMap.isUserUS() &&
    (cohortRules.checkIfUserIsInWebBankCohort(selectCohorts(state)) || !!newer(state)?.mobile_3092_w_b),
);
/**
 * Reads the older map, which `flagged` doesn't look at.
 */
export const useLateSaverFeeUI = gate((state) => !!older(state)?.mobile_2474_l_p_f);
export const useEnableAddCardBottomSheet = flagged('mobile_4444_a_ptm_m_v2');
export const useEditCardDetailsFeature = launched;
export const useWaivedFeesFeature = launched;
export const useVorplaBalance = launched;
/** The stores that take cash for an instalment are all in the US. */
export const useCashPayFeature = gate(() => ConfigMap.isUserUS());
export const useSplitOrderPayLaterFeature = launched;
export const useSeelGuaranteeFeatureFlag = launched;
export const useAddressManagementV3 = flagged('mobile_5122_ad_v3_form');
export const usePOBoxValidation = flagged('mobile_3419_po_val');

// Signing in and signing up

export const useSimpleSignupFlowEnabled = gate(
  (state) => !isE2ETest && toggle('simpleSignupFlowEnabled') && !!newer(state)?.mobile_4723_sim_sig_g_v3,
);
/**
 * Needs toggle, cohort and a flag from the older map. `usePlaidLayerFeature` shares the toggle but
 * asks no cohort and reads the newer map, so either can be on without the other.
 */
export const usePlaidIdentityFeature = gate(
  (state) =>
    toggle('plaidIdentityEnable') &&
    cohortRules.checkIfUserIsPlaidIdentityCohort(selectCohorts(state)) &&
    !!older(state)?.mobile_3085_p_i,
);
export const usePlaidLayerFeature = gate(
  (state) => toggle('plaidIdentityEnable') && !!newer(state)?.mobile_5215_l_a,
);
export const useGoogleOAuthFeature = launched;
export const useSNA = launched;
export const useAutoScrollLogin = flagged('mobile_5751_l_a_scrl');

// The shop

export const singleProductCategoryFeatureEnabled = (flags: Flags) =>
  toggle('shopProductMarketPlace') && !!flags;
/**
 * Asks only whether the older map has arrived: `{}` gives true, null gives false, whatever flags
 * are in it.
 */
export const selectHasSingleProductCategory: Rule = (state) =>
  singleProductCategoryFeatureEnabled(older(state));
/**
 * A function rather than a constant, so that the toggle is read for the current country each time.
 */
const isProductsTabOn = () => toggle('shopProductMarketPlace');

export const useProductTabInNavBarEnabled = gate(isProductsTabOn);
/**
 * The route test can't be on without the tab that it leads to.
 */
export const useProductsTabInitialRouteABTesting = gate(
  (state) => isProductsTabOn() && !!newer(state)?.prodmarket_1961_p_t,
);
/** The account opens from the name icon of the tabs' headers, and has no tab of its own. */
export const useAccountTabRelocationEnabled = flagged('mobile_4654_acc_t_prf');
export const useProductPriceComparisionEnabled = flagged('prodmarket_2341_p_c_d');
export const useSingleUseWebSearch = flagged('single_use_web_search');
export const useGoogleSearchBannerForPriceComparison = flagged('google_banner_for_every_product');
export const useDisplayProductVideos = launched;
export const useProductCategoryIconsEnabled = flagged('prodmarket_1587_ct_new');
export const useStandardizedCircularLogo = flagged('prodmarket_1978_c_l_d');
export const useAnimatedSearchBarPlaceholders = flagged('prodmarket_1466_s_b_ph');
export const useShowMultipleOffers = launched;
export const useIsOpenStoreAppEnabled = launched;
export const useIsWishlistsEnabled = launched;
export const useNoSpendingPowerFlow = flagged('prodmarket_644_p_to_sp');
export const useAmazonNavigationEnabled = launched;
export const useFastImageForBrazeAboveTheFold = flagged('mkteng_963_br_fi');
export const useAMPSearchAdsFeature = launched;
export const useAppVersionTrackingAMPUrl = flagged('prodmarket_3500_amp_a_ver');

// Gift cards

export const useGiftCardRedesignFeature = flagged('prodmarket_1188_g_c_rd');
export const useGiftCardRedesignTermsAcknowledgementFeature = launched;
export const useDisableGCContinueBtnValidation = launched;

// The in-app browser

export const useAmazonCardDetailAutofill = gate(
  (state) =>
    toggle('enableCardDetailAutofillOnAmazon') && PlatformIsIOS && !!newer(state)?.mobile_3620_a_f_ama_car,
);
/**
 * Without a key in the build the flag has no effect. The `!!` turns the key into a boolean, so the
 * key itself never becomes the result.
 */
export const useWebviewAffiliationEnabled = gate(
  (state) =>
    toggle('webviewAffiliationEnabled') &&
    !!newer(state)?.prodmarket_1670_m_u_wbvw &&
    !!buildSettings.SOVRN_PUBLIC_API_KEY,
);
export const useWebViewScraperFeatureEnabled = flagged('prodmarket_2221_wv_pr_scrp');
export const useAutofillCouponsFeatureEnabled = flagged('prodmarket_770_af_c');
export const useDocsDownloadFeature = launched;
export const useShowWebviewLoadingErrorEnabledForAndroid = onAndroid;
export const useOnWebviewLoadingErrorClearCacheEnabledForAndroid = onAndroid;

// Account, language and feedback

export const useIsSocializationFeaturesEnabled = launched;
/** Only in Canada do events wait for a consent. */
export const useTrackingSettingsEnabled = gate(
  (state) => ConfigMap.isUserCA() && !!newer(state)?.mobile_3856_tr_stts,
);
/**
 * Has no country check of its own; the toggle, which regions.ts turns off for Canada, does that
 * work.
 */
export const useIsUSSpanishEnabled = gate(
  (state) => toggle('spanishEnabledV2') && !!newer(state)?.cadev_238_es_v3,
);
/**
 * Shares its cohort with the payment streak, so a change to who is in `payment_streak_visible`
 * changes this too.
 */
export const useShakeToFeedbackFeature = gate(
  (state) =>
    toggle('shakeToFeedback') &&
    cohortRules.checkIfUserIsInPaymentStreakVisibleCohort(selectCohorts(state)) &&
    !!older(state)?.mobile_2589_s_to_f,
);

// What is recorded

export const useEventTrackerHookV2 = flagged('prodmarket_1737_et_v2');
export const useFullstory = launched;

/** Whether analytics events have to wait, or stay away: Canadian shoppers are asked first. */
export const useDisableEventsForCA = gate((state) => {
  // The order of the checks below matters: each relies on the earlier ones having settled the
  // country, the flag's request or the consent's request.
  const { didSetUserCountryOnce, userCountry } = state.appState;
  // State of the request for this one flag, undefined until it has been asked for. It tells a flag
  // that is off from one that isn't known yet.
  const trackingStatus = state.storeDirectorySlice.remoteConfigsV2FetchingStatus.mobile_3856_tr_stts;
  const isCanadian = userCountry === 'CA';
  const consentStatus = selectCookieConsentStatus(state);

  if (!didSetUserCountryOnce) return true;
  // Holds events for US shoppers as well, until the request has ended.
  if (!trackingStatus || trackingStatus === 'initial' || trackingStatus === 'inProgress') return true;
  // One return for two cases: shoppers outside Canada leave here with false, even after a failed
  // request, and Canadians whose request failed get true. From here on the shopper is Canadian.
  if (trackingStatus === 'error' || !isCanadian) return isCanadian;
  // A stored agreement doesn't shorten the wait: with status 'fetching' and `all: true` the answer
  // is still true.
  if (!consentStatus || consentStatus === 'initial' || consentStatus === 'fetching') return true;
  // Stands before the failure case, so that a refusal counts in any city. An unset choice isn't a
  // refusal.
  if (selectHasRefusedTracking(state)) return true;
  // The city decides only if the request failed and no answer is stored. A stored answer goes on
  // to the flags below.
  if (consentStatus === 'error' && !state.menu.cookieConsent) return isQuebecCity(selectIpCity(state));
  // With this flag on, nothing less than consent to all lets events through; a missing answer
  // counts as no.
  if (newer(state)?.mobile_3856_tr_stts) return !selectHasConsentedToAll(state);
  // Without the consent flag, this one keeps events away even from a shopper who has agreed; with
  // both off they flow.
  return !!newer(state)?.mobile_3786_di_ev_ca;
});
