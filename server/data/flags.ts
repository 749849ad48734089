/*
 * Holds the feature flags of the demo as two lists of names, one switched on and one switched off,
 * and turns them into a single record when the module loads. One flag carries an object instead of
 * a boolean, which is why the record's values are unknown. A second table, keyed by phone number,
 * lists the flags that differ for a single shopper.
 */
import type { RemoteFlags } from '@/core/flags/flagTypes';
import { phones } from './phones';

/**
 * Names are parted by any white space, so line breaks and blank lines only group them. Nothing
 * else may stand between the backticks: a comma or a remark would become part of a flag's name or
 * a flag of its own.
 */
const on = `
  mobile_1475_accertify mobile_1685_ssn_for_signup mobile_2277_c_a_i cadev_238_es_v3 mobile_2672_nc
  mobile_2273_c_pin mobile_3092_w_b mobile_3419_po_val mobile_3508_otp mobile_3856_tr_stts
  mobile_4415_check_mkt mkteng_963_br_fi mobile_4493_su_sc_adj mobile_4441_dob_n_p mobile_4483_a_c_n
  mobile_3786_di_ev_ca prodmarket_1978_c_l_d mobile_5215_l_a shopx_5530_ca_et mobile_5316_a_d_t
  mobile_5487_osc mobile_5751_l_a_scrl prodmarket_3500_amp_a_ver

  prodmarket_644_p_to_sp prodmarket_2019_sp_p_t mobile_3721_js_af_pr_2 mobile_3731_l_s_js_af
  prodmarket_253_s_f_ps prodmarket_770_af_c prodmarket_1737_et_v2 prodmarket_1188_g_c_rd
  prodmarket_1466_s_b_ph mobile_4055_s_b_v2 mobile_3620_a_f_ama_car mobile_4399_key_c_t
  prodmarket_1670_m_u_wbvw mobile_4444_a_ptm_m_v2 mobile_5122_ad_v3_form mobile_4501_gc_mu_c_v2
  shopx_4742_et_v2 mobile_4440_ac_vc_auto prodmarket_2221_wv_pr_scrp prodmarket_2341_p_c_d
  mobile_5056_vc_edge_c_act mobile_5058_not_el_str_mod prodmarket_2279_cb prodmarket_1587_ct_new
  mobile_5214_on_pl_pas shopx_4728_ss_st shopx_5367_guest_et_v2 shopx_5631_cr_ad shopx_5584_urs
  shopx_5771_adj_tst_crs prodmarket_3341_s_l_cuid mobile_5697_asf single_use_web_search applied_ai_411 shopx_5777_uc

  mobile_4723_sim_sig_g_v3

  cadev_237_m_name cadev_465_ca_vc cdash_is_zendesk_chat_enabled checkout_require_down_payment_method
  collect_vorpla_up_legacy_ssn mkteng_462_mps mkteng_593_muan mkteng_831_rkt_pmt mkteng_975_t_r mkteng_990_b_l
  mobile_1254_pay_in_full mobile_1308_seamless_login_rollout mobile_1399_vorpla_lumivo
  mobile_1591_how_to_shop_virtual_card mobile_1615_amp_logo mobile_1688_show_ssn_verification_modal
  mobile_1911_giftcard_pif mobile_2255_pmt_stk mobile_2289_s_award mobile_2474_l_p_f mobile_2589_s_to_f
  mobile_2697_od mobile_2769_new_pr_fmt mobile_3085_p_i mobile_3349_shp_n mobile_3552_vc_e mobile_3561_pr_max_od
  mobile_3919_s_s_up_b mobile_691_card_fee mobile_881_failed_payment_redesign mobile_lock_unlock_vc
  mobile_shopper_subscription_v1 mobile_show_inappexclusive mobile_show_spending_power_webview
  mobile_use_fddr_for_conv_fees mobile_webview_allow_external_navigation mrkt_1905_merchant_currency_fix
  price_comparison_brand_products price_comparison_similar_products price_comparison_sorting
  refresh_spending_power_in_foreground require_down_payment_method shop_8195_change_pin_logout
  shopc_1313_upsell_subscription shopc_4325_enable_upsell_promo shopc_5369_e_n_pr_v
  shoph_111_spend_vouchers_remove_dashes shopx_2813_pn show_spending_power vc_disclosure_consent_required`;

/**
 * These are sent as an explicit false, whereas a name in neither list is missing from the record
 * altogether.
 */
const off = `
  mobile_5497_rc_v3 mobile_4654_acc_t_prf disable_mobile_cookie_manager mobile_622_sync_cookie_storage
  prodmarket_1961_p_t mobile_1470_subscription_waitlist cadev_394_sub_wait_v2 cadev_455_ca_sub_wait_v2
  shopc_5984_o_w_i shop_collections_as_product_cards`;

/**
 * Trimming comes first because the lists begin with a line break, which would otherwise yield an
 * empty name. The pairs are typed as tuples, the form that Object.fromEntries takes: "a b" with
 * true becomes [a, true] and [b, true].
 */
const named = (names: string, value: boolean) =>
  names
    .trim()
    .split(/\s+/)
    .map((name) => [name, value] as const);

/**
 * For a name that occurs twice the later entry wins, so the off list overrules the on list, and
 * whatever is written below the spread overrules both.
 */
export const flags: Record<string, unknown> = {
  ...Object.fromEntries([...named(on, true), ...named(off, false)]),
  zogoPointRedemption: { pointThreshold: 500 },
};

/** Exceptions, so that the demo shows both sides of a flag. */
export const flagsByPhone: Record<string, RemoteFlags | undefined> = {
  [phones.ava]: { mobile_5697_asf: false },
};
