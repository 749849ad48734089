/*
 * Keeps the state behind the account menu: language, notifications, privacy choices, points,
 * lessons, signing out and a few switches. The reducers only record; they send nothing themselves.
 * A request action typically raises a flag and clears the failure of the last attempt, and the
 * success or failure action that follows stores the payload or marks the error. Language changes,
 * the loyalty record and signing out arrive as actions defined elsewhere. When the outcome of a
 * redemption is unknown, the balance is removed, so that nobody counts on points that may be
 * spent.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { setAppStateLocale, updateUserLocaleRequest } from '@/core/i18n/localeActions';
import type { RequestStatus } from '@/core/store/requestStatus';
import { getLoyaltyUserSuccess } from '@/features/rewards/loyalty/model/loyaltySlice';
import { LOGOUT_FAILURE, LOGOUT_REQUEST, LOGOUT_SUCCESS } from './menuActions';
import type {
  AccrualCount,
  CookieConsent,
  LessonPoints,
  LoyaltyRules,
  LoyaltyUser,
  NotificationSettings,
  Redemption,
  RewardThreshold,
} from './accountTypes';

/**
 * A new request goes from 'done' or 'error' back to 'fetching' while the value of the last answer
 * stays, so a value can be present in any of these states.
 */
type Status = 'initial' | 'fetching' | 'done' | 'error';

/**
 * Optional fields are absent until something fills them. Some reducers take them out again with
 * `delete`, which keeps "not known" apart from a real value such as zero points.
 */
type MenuState = {
  /** The language that the app is in; empty until it has applied one. */
  appLocale: string;
  sendingAppLocaleStatus: RequestStatus;

  notificationSettings?: NotificationSettings;
  isLoadingNotificationSettings: boolean;
  haveNotificationSettingsFailed: boolean;

  /** Whether the shopper agreed to being tracked; `all` left out means no. */
  cookieConsent?: CookieConsent;
  cookieConsentRequestStatus: Status;
  /** What the shopper last chose since the app started. A refusal holds whether or not the back end has it. */
  trackingChoice?: boolean;
  /** True: the shopper has opted out of data sharing. */
  isConsented: boolean;
  isFetchingConsentData: Status;

  isSigningOut: boolean;
  /**
   * The two have separate setters, and a new request clears both, so the result of an earlier
   * attempt isn't taken for that of the new one.
   */
  logoutOtherSuccess: boolean;
  logoutOtherFailure: boolean;

  loyaltyUser?: LoyaltyUser;
  loyaltyRules?: LoyaltyRules;
  rewardThreshold?: RewardThreshold;
  hasRewardThresholdFailed: boolean;
  bankBonusCount?: AccrualCount;
  /**
   * Set by a successful redemption and held until the next request or `clearRedemption`.
   */
  redemption?: Redemption;
  isRedeemingRewardsPoints: boolean;
  /** `unconfirmed`: the answer got lost, and the points may be gone. */
  redemptionFailure?: 'refused' | 'unconfirmed';

  zogoAuthToken?: string;
  zogoXP?: LessonPoints;
  /** The token or the points of the lessons. */
  haveLessonsFailed: boolean;
  isRedeemingZogoXP: boolean;
  lessonRedemptionFailure?: 'refused' | 'unconfirmed';

  /** Loading the stored balance: the method that pays, whether the amount is settled, and its last question. */
  sbPaymentMethodToken: string;
  isSbInputReady: boolean;
  isSbConfirmationBottomSheetVisible: boolean;

  /** For developers: an alert for every event, and the list of all events. */
  isEventAlertsEnabled: boolean;
  isEventAlertsV2Enabled: boolean;
};

/**
 * `isConsented: false` means "not opted out" here although nobody has asked yet. The 'initial'
 * status next to it is what keeps `selectMayShareData` false at the start.
 */
const initialState: MenuState = {
  appLocale: '',
  sendingAppLocaleStatus: 'initial',
  isLoadingNotificationSettings: false,
  haveNotificationSettingsFailed: false,
  cookieConsentRequestStatus: 'initial',
  isConsented: false,
  isFetchingConsentData: 'initial',
  isSigningOut: false,
  logoutOtherSuccess: false,
  logoutOtherFailure: false,
  hasRewardThresholdFailed: false,
  isRedeemingRewardsPoints: false,
  haveLessonsFailed: false,
  isRedeemingZogoXP: false,
  sbPaymentMethodToken: '',
  isSbInputReady: false,
  isSbConfirmationBottomSheetVisible: false,
  isEventAlertsEnabled: false,
  isEventAlertsV2Enabled: false,
};

/**
 * The reducers may assign to `state` and delete from it, because `createSlice` runs them through
 * Immer, which turns the changes into a new state.
 */
const slice = createSlice({
  name: 'menu',
  initialState,
  reducers: {
    getNotificationSettingsRequest(state) {
      state.isLoadingNotificationSettings = true;
      state.haveNotificationSettingsFailed = false;
    },
    getNotificationSettingsSuccess(state, { payload }: PayloadAction<NotificationSettings>) {
      state.notificationSettings = payload;
      state.isLoadingNotificationSettings = false;
    },
    // Settings loaded earlier stay in place, so a failed reload leaves the last known values
    // readable.
    getNotificationSettingsFailure(state) {
      state.haveNotificationSettingsFailed = true;
      state.isLoadingNotificationSettings = false;
    },
    // Changes this one setting and keeps the others. It also works before the settings are loaded:
    // spreading undefined adds nothing, so true gives just `{ push_status: true }`.
    setNotificationSettingPush(state, { payload }: PayloadAction<boolean>) {
      state.notificationSettings = { ...state.notificationSettings, push_status: payload };
    },

    // `acted` tells a choice made by the shopper from a default that the app worked out. With `{
    // acted: false, all: true }` only the status changes; with `{ acted: true, all: true }` the
    // choice is recorded too, but the consent itself waits for the success action.
    getCookieConsentRequest(state, { payload }: PayloadAction<{ acted: boolean; all: boolean }>) {
      state.cookieConsentRequestStatus = 'fetching';
      if (!payload.acted) return;
      state.trackingChoice = payload.all;
      // A refusal counts at once, before any answer. It also outlasts a failed request, because
      // the failure reducer changes only the status.
      if (!payload.all) state.cookieConsent = { all: false };
    },
    // `trackingChoice` is left alone, so what the shopper chose can still be told from what was
    // answered.
    getCookieConsentSuccess(state, { payload }: PayloadAction<CookieConsent>) {
      state.cookieConsent = payload;
      state.cookieConsentRequestStatus = 'done';
    },
    getCookieConsentFailure(state) {
      state.cookieConsentRequestStatus = 'error';
    },
    getDataSharingConsentRequest(state) {
      state.isFetchingConsentData = 'fetching';
    },
    getDataSharingConsentSuccess(state, { payload }: PayloadAction<boolean>) {
      state.isConsented = payload;
      state.isFetchingConsentData = 'done';
    },
    // `isConsented` keeps its last value, but with the status at 'error' `selectMayShareData`
    // gives false whatever that value is.
    getDataSharingConsentFailure(state) {
      state.isFetchingConsentData = 'error';
    },
    // The new choice isn't stored yet: `isConsented` holds the old one until the success action.
    // The parameter is there to give the action creator its boolean argument.
    setDataSharingConsentRequest(state, _action: PayloadAction<boolean>) {
      state.isFetchingConsentData = 'fetching';
    },
    setDataSharingConsentSuccess(state, { payload }: PayloadAction<boolean>) {
      state.isConsented = payload;
      state.isFetchingConsentData = 'done';
    },
    setDataSharingConsentFailure(state) {
      state.isFetchingConsentData = 'error';
    },

    // The profile reducer handles this action as well, and it is the one that uses `consented`;
    // only the locale matters here.
    updateUserLocaleSuccess(state, { payload }: PayloadAction<{ locale: string; consented?: boolean }>) {
      state.appLocale = payload.locale;
      state.sendingAppLocaleStatus = 'done';
    },
    // `appLocale` needs no undoing, since the request changed only the status.
    updateUserLocaleFailure(state) {
      state.sendingAppLocaleStatus = 'error';
    },

    logoutAllOtherRequest(state, _action: PayloadAction<{ logout_all_other: true }>) {
      state.logoutOtherSuccess = false;
      state.logoutOtherFailure = false;
    },
    setLogoutOtherSuccess(state, { payload }: PayloadAction<boolean>) {
      state.logoutOtherSuccess = payload;
    },
    setLogoutOtherFailure(state, { payload }: PayloadAction<boolean>) {
      state.logoutOtherFailure = payload;
    },

    // Both leftovers of the last attempt go before the new one starts, so an old success or
    // failure can't be shown as its result.
    redeemRewardsPointsRequest(state, _action: PayloadAction<{ points: number }>) {
      state.isRedeemingRewardsPoints = true;
      delete state.redemption;
      delete state.redemptionFailure;
    },
    // `payload.points` is taken as the balance that remains, not as the amount spent: a member
    // with 500 points and a payload with 200 has 200 afterwards.
    redeemRewardsPointsSuccess(state, { payload }: PayloadAction<Redemption>) {
      state.redemption = payload;
      state.isRedeemingRewardsPoints = false;
      // Until the record is loaded anew, the points that are gone can't be redeemed again.
      if (state.loyaltyUser) state.loyaltyUser.points = payload.points;
    },
    // After 'refused' the balance stays as it was, say 500, and the shopper can try again. After
    // 'unconfirmed' it becomes undefined.
    redeemRewardsPointsFailure(state, { payload }: PayloadAction<'refused' | 'unconfirmed'>) {
      state.redemptionFailure = payload;
      state.isRedeemingRewardsPoints = false;
      // The next `getLoyaltyUserSuccess` brings the points back. Without a loyalty record the
      // optional chaining makes the delete do nothing.
      if (payload === 'unconfirmed') delete state.loyaltyUser?.points;
    },
    // Drops the outcome only; the balance that it led to stays.
    clearRedemption(state) {
      delete state.redemption;
      delete state.redemptionFailure;
    },
    // The threshold of the last answer remains readable while the new one is loading and if it
    // fails.
    getRewardThresholdRequest(state) {
      state.hasRewardThresholdFailed = false;
    },
    getRewardThresholdSuccess(state, { payload }: PayloadAction<RewardThreshold>) {
      state.rewardThreshold = payload;
    },
    getRewardThresholdFailure(state) {
      state.hasRewardThresholdFailed = true;
    },
    // An empty reducer changes no state. It is here so that `createSlice` makes the action and its
    // creator, to which other code can react.
    getLoyaltyRulesRequest() {},
    getLoyaltyRulesSuccess(state, { payload }: PayloadAction<LoyaltyRules>) {
      state.loyaltyRules = payload;
    },
    getLoyaltyRulesFailure() {},
    getNumAccrualsForAchEnabledRequest(_state, _action: PayloadAction<{ user_uuid: string }>) {},
    // An undefined payload clears the count of an earlier answer.
    getNumAccrualsForAchEnabledSuccess(state, { payload }: PayloadAction<AccrualCount | undefined>) {
      state.bankBonusCount = payload;
    },
    getNumAccrualsForAchEnabledFailure() {},

    // The old token is removed at the start, so whoever waits for a token can't pick up the
    // previous one, and a failure leaves none behind.
    getAuthTokenForZogoRequest(state) {
      state.haveLessonsFailed = false;
      delete state.zogoAuthToken;
    },
    getAuthTokenForZogoSuccess(state, { payload }: PayloadAction<string>) {
      state.zogoAuthToken = payload;
    },
    getAuthTokenForZogoFailure(state) {
      state.haveLessonsFailed = true;
    },
    // Shares its failure flag with the token request: either start clears it and either failure
    // sets it. The points held stay while new ones load.
    getZogoXPRequest(state) {
      state.haveLessonsFailed = false;
    },
    getZogoXPSuccess(state, { payload }: PayloadAction<LessonPoints>) {
      state.zogoXP = payload;
    },
    getZogoXPFailure(state) {
      state.haveLessonsFailed = true;
    },
    redeemZogoXPRequest(state) {
      state.isRedeemingZogoXP = true;
      delete state.lessonRedemptionFailure;
    },
    // The payload replaces the whole record of lesson points, so no separate reload is needed to
    // show what is left.
    redeemZogoXPSuccess(state, { payload }: PayloadAction<LessonPoints>) {
      state.zogoXP = payload;
      state.isRedeemingZogoXP = false;
    },
    // Follows the same rule as the rewards points: 'refused' keeps the points, 'unconfirmed'
    // removes them.
    redeemZogoXPFailure(state, { payload }: PayloadAction<'refused' | 'unconfirmed'>) {
      state.lessonRedemptionFailure = payload;
      state.isRedeemingZogoXP = false;
      // Until they are known again, none can be redeemed.
      if (payload === 'unconfirmed') delete state.zogoXP;
    },

    // This setter and the next two are independent: none resets or checks the others, so the
    // caller sees to it that they agree.
    setSbPaymentMethodToken(state, { payload }: PayloadAction<string>) {
      state.sbPaymentMethodToken = payload;
    },
    setSbInputReady(state, { payload }: PayloadAction<boolean>) {
      state.isSbInputReady = payload;
    },
    setSbConfirmationBottomSheetVisible(state, { payload }: PayloadAction<boolean>) {
      state.isSbConfirmationBottomSheetVisible = payload;
    },

    getEventAlertsStatusRequest() {},
    getEventAlertsStatusSuccess(state, { payload }: PayloadAction<boolean>) {
      state.isEventAlertsEnabled = payload;
    },
    getEventAlertsStatusFailure() {},
    getEventAlertsV2StatusRequest() {},
    getEventAlertsV2StatusSuccess(state, { payload }: PayloadAction<boolean>) {
      state.isEventAlertsV2Enabled = payload;
    },
    getEventAlertsV2StatusFailure() {},
    // The switch doesn't move yet; it follows the payload of the success action, so after a
    // failure it still shows the former setting.
    setEventAlertsV2StatusRequest(_state, _action: PayloadAction<boolean>) {},
    setEventAlertsV2StatusSuccess(state, { payload }: PayloadAction<boolean>) {
      state.isEventAlertsV2Enabled = payload;
    },
    setEventAlertsV2StatusFailure() {},
  },
  // Actions that belong to other modules. They get no creator in `menuActions`.
  extraReducers: (builder) =>
    builder
      .addCase(setAppStateLocale, (state, { payload }) => {
        // Sets the language without touching the sending status, which only tracks saving it for
        // the shopper.
        state.appLocale = payload;
      })
      .addCase(getLoyaltyUserSuccess, (state, { payload }) => {
        // Replaces the record as a whole, which also restores points that an unconfirmed
        // redemption took out.
        state.loyaltyUser = payload;
      })
      .addCase(updateUserLocaleRequest, (state) => {
        state.sendingAppLocaleStatus = 'inProgress';
      })
      .addCase(LOGOUT_REQUEST, (state) => {
        state.isSigningOut = true;
      })
      .addCase(LOGOUT_SUCCESS, (state) => {
        state.isSigningOut = false;
      })
      .addCase(LOGOUT_FAILURE, (state) => {
        // Without this case a failed sign-out would leave `isSigningOut` true.
        state.isSigningOut = false;
      }),
});

/**
 * The full set, including the success and failure actions that are not exported by name below; the
 * profile reducer matches one of them.
 */
export const menuActions = slice.actions;
export const {
  getNotificationSettingsRequest,
  setNotificationSettingPush,
  getCookieConsentRequest,
  getDataSharingConsentRequest,
  setDataSharingConsentRequest,
  logoutAllOtherRequest,
  redeemRewardsPointsRequest,
  clearRedemption,
  getRewardThresholdRequest,
  getLoyaltyRulesRequest,
  getNumAccrualsForAchEnabledRequest,
  getAuthTokenForZogoRequest,
  getZogoXPRequest,
  redeemZogoXPRequest,
  setSbPaymentMethodToken,
  setSbInputReady,
  setSbConfirmationBottomSheetVisible,
  getEventAlertsStatusRequest,
  getEventAlertsV2StatusRequest,
  setEventAlertsV2StatusRequest,
} = slice.actions;
export const menuReducer = slice.reducer;
