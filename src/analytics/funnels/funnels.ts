/*
 * Keeps the list of funnels and the way their clients come about. funnel returns a getter with its
 * own hidden client: the first call makes it and later calls return the same one, so groups added
 * on one screen are still there when another dispatches a step. Loading the module makes getters
 * only, no clients.
 */
import { CURRENT_ENV } from '@/core/config/stage';
import { MobileFunnelClient } from './MobileFunnelClient';

/** One client per funnel, made when its first step is reached. */
export function funnel(name: string): () => MobileFunnelClient {
  // Belongs to one call of funnel. Two getters made with the same name would have separate clients
  // and separate groups.
  let client: MobileFunnelClient | undefined;
  return () => (client ??= new MobileFunnelClient(name, CURRENT_ENV));
}

/**
 * The value is what gets reported, not the constant's name: ACCOUNT_JOIN_PREMIUM goes out as
 * 'join_premium_from_account_2'.
 */
export const CMS_BANNER_JOIN_PREMIUM = 'join_premium_from_cms_banner';
export const STORE_JOIN_PREMIUM = 'join_premium_from_store';
export const ACCOUNT_JOIN_PREMIUM = 'join_premium_from_account_2';
export const SHOPPER_LOGIN_V5 = 'shopper_login_v5';
export const SHOPPER_SIGNUP_V5 = 'shopper_signup_v5';
export const SHOPPER_PHONE_V5 = 'shopper_phone_v5';

export const getLogoutAllOtherFunnel = funnel('logout_all_other');
export const getOnboardingModalFunnel = funnel('onboarding_modal');
export const getSSNVerificationFunnel = funnel('ssn_login_capture');
export const getCMSBannerJoinPremiumFunnel = funnel(CMS_BANNER_JOIN_PREMIUM);
export const getStoreJoinPremiumFunnel = funnel(STORE_JOIN_PREMIUM);
export const getAccountJoinPremiumFunnel = funnel(ACCOUNT_JOIN_PREMIUM);
export const getCancelPremiumFunnel = funnel('cancel_premium');
export const getReactivatePremiumFunnel = funnel('reactivate_premium');
/**
 * The reported name can't be read off the getter's name: this one reports
 * 'join_premium_from_gc_mall'.
 */
export const getGCJoinPremiumFunnel = funnel('join_premium_from_gc_mall');
export const getJoinPremiumV2ModalFunnel = funnel('join_premium_modal_v2');
export const getJoinLumivoV2ModalFunnel = funnel('join_lumivo_modal_v2');
export const getJoinPremiumAndLumivoV2ModalFunnel = funnel('join_premium_and_lumivo_modal_v2');
export const getBalancePageWithRewardAvailableFunnel = funnel('balance_page_with_reward_available');
export const getBalancePageWithoutRewardFunnel = funnel('balance_page_without_reward_available');
export const getHowToEarnFunnel = funnel('how_to_earn');
export const getJoinVorplaPremiumFunnel = funnel('join_vorpla_premium');
export const getEarnBonusPointsFunnel = funnel('earn_bonus_points');
export const getFailedPaymentNotifierFunnel = funnel('failed_payment_notifier');
export const getWebPageVisitedFunnel = funnel('webpage_visited');
/**
 * Reports under 'shopper_login_v5', taken from the exported constant, so a change there reaches
 * this funnel and other users of the constant alike.
 */
export const getPinLoginFunnel = funnel(SHOPPER_LOGIN_V5);
export const getSignupFunnel = funnel(SHOPPER_SIGNUP_V5);
export const getVerifyPhoneAndOTPFunnel = funnel(SHOPPER_PHONE_V5);
export const getUpsellSubscriptionFunnel = funnel('upsell_subscription');
export const getInstallmentPlanSelectionFunnel = funnel('checkout_installment_plan_selection');
export const getInstallmentPlanContinueFunnel = funnel('checkout_installment_plan_continue');
export const getInstallmentPlanPopupClosedFunnel = funnel('checkout_installment_plan_popup_closed');
