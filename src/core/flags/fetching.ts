/*
 * Names the flags that the app requests, in two lists, and tells from the store how far those
 * requests have come. The selectors read the status that storeDirectorySlice keeps for each flag,
 * not the flag's value. For the older flags the presence of their whole map is the test instead.
 * Here done means answered, error means failed, and a missing status means that no request is on
 * record.
 */
import type { RootState } from '@/core/store/rootReducer';
import type { FlagName } from './flagNames';

/** Which flags the app asks for at its start, and whether they have been answered. */

/** Flags with the same value for everybody. */
export const GENERAL_FLAGS: FlagName[] = [
  'mobile_1475_accertify',
  'mobile_1685_ssn_for_signup',
  'disable_mobile_cookie_manager',
  'mobile_2277_c_a_i',
  'cadev_238_es_v3',
  'mobile_2672_nc',
  'mobile_2273_c_pin',
  'mobile_3092_w_b',
  'mobile_3419_po_val',
  'mobile_3508_otp',
  'mobile_3786_di_ev_ca',
  'mobile_3856_tr_stts',
  'mobile_4415_check_mkt',
  'mkteng_963_br_fi',
  'mobile_4493_su_sc_adj',
  'mobile_4441_dob_n_p',
  'mobile_4483_a_c_n',
  'mobile_4654_acc_t_prf',
  'prodmarket_1978_c_l_d',
  'mobile_5215_l_a',
  'shopx_5530_ca_et',
  'mobile_5316_a_d_t',
  'mobile_5487_osc',
  'mobile_5497_rc_v3',
  'mobile_5751_l_a_scrl',
  'prodmarket_3500_amp_a_ver',
  'mobile_4723_sim_sig_g_v3',
  'mobile_show_spending_power_webview',
  'mobile_3561_pr_max_od',
];

/** Flags whose value is chosen for each shopper. */
export const USER_FLAGS: FlagName[] = [
  'prodmarket_644_p_to_sp',
  'prodmarket_2019_sp_p_t',
  'mobile_3721_js_af_pr_2',
  'mobile_3731_l_s_js_af',
  'prodmarket_253_s_f_ps',
  'prodmarket_770_af_c',
  'prodmarket_1737_et_v2',
  'prodmarket_1188_g_c_rd',
  'prodmarket_1466_s_b_ph',
  'mobile_4055_s_b_v2',
  'mobile_3620_a_f_ama_car',
  'mobile_4399_key_c_t',
  'prodmarket_1670_m_u_wbvw',
  'mobile_4444_a_ptm_m_v2',
  'mobile_5122_ad_v3_form',
  'mobile_4501_gc_mu_c_v2',
  'shopx_4742_et_v2',
  'mobile_4440_ac_vc_auto',
  'prodmarket_1961_p_t',
  'prodmarket_2221_wv_pr_scrp',
  'prodmarket_2341_p_c_d',
  'mobile_5056_vc_edge_c_act',
  'mobile_5058_not_el_str_mod',
  'prodmarket_2279_cb',
  'prodmarket_1587_ct_new',
  'mobile_5214_on_pl_pas',
  'shopx_4728_ss_st',
  'shopx_5367_guest_et_v2',
  'shopx_5631_cr_ad',
  'shopx_5584_urs',
  'shopx_5771_adj_tst_crs',
  'prodmarket_3341_s_l_cuid',
  'mobile_5697_asf',
  'applied_ai_411',
  'shopx_5777_uc',
  'single_use_web_search',
];

const statusOf = (state: RootState, name: FlagName) =>
  state.storeDirectorySlice.remoteConfigsV2FetchingStatus[name];
/**
 * A flag without a status falls back to an empty text, which matches neither word, so it counts as
 * unsettled, just like one in progress.
 */
const isSettled = (state: RootState, name: FlagName) =>
  ['done', 'error'].includes(statusOf(state, name) ?? '');

/** The older ones come together. */
export const selectAreOlderFlagsThere = (state: RootState): boolean => !!state.storeDirectory.remoteConfig;

/**
 * Looks through the whole map of statuses, so one failure among many answers is enough, whichever
 * list the flag is in.
 */
export const selectHaveFlagsFailed = (state: RootState): boolean =>
  Object.values(state.storeDirectorySlice.remoteConfigsV2FetchingStatus).includes('error');

/** The shopper's own have been asked for, and haven't failed. */
export function areUserFlagsAskedFor(state: RootState, id: string): boolean {
  // The first flag stands for the whole list, which holds only while the user flags are requested
  // together. Another shopper's id gives false, and so does an error; a request still in progress
  // gives true.
  const [flag] = USER_FLAGS;
  return state.storeDirectorySlice.remoteConfigsV2Owners[flag] === id && statusOf(state, flag) !== 'error';
}

export const selectAreLanguagesKnown = (state: RootState): boolean =>
  statusOf(state, 'cadev_238_es_v3') === 'done';

export const selectInitialTabTestStatus = (state: RootState) => statusOf(state, 'prodmarket_1961_p_t');

export const selectIsServiceFeeSettled = (state: RootState): boolean => isSettled(state, 'mobile_5697_asf');

/**
 * One of these is in GENERAL_FLAGS and two are in USER_FLAGS, so both selectors below stay false
 * until flags of both lists have come back.
 */
const EARN_TAB_FLAGS: FlagName[] = ['shopx_4742_et_v2', 'shopx_5530_ca_et', 'shopx_5367_guest_et_v2'];

/**
 * Two done and one failed give false here, but true in selectIsEarnTabSettled.
 */
export const selectIsEarnTabKnown = (state: RootState): boolean =>
  EARN_TAB_FLAGS.every((name) => statusOf(state, name) === 'done');
/** Answered or failed: nothing more will come. */
export const selectIsEarnTabSettled = (state: RootState): boolean =>
  EARN_TAB_FLAGS.every((name) => isSettled(state, name));
