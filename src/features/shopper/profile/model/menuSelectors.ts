/*
 * Reads single fields out of `state.menu`, so that callers depend on these functions and not on
 * the layout of the slice. Most return the stored value as it is, including undefined for a field
 * that nothing has filled yet. The push selector turns its value into a boolean, and the sharing
 * selector combines two others. None of them builds a new object, so a result keeps its reference
 * until a reducer replaces that part of the state.
 */
import type { RootState } from '@/core/store/rootReducer';

// Languages and notifications

export const selectAppLocale = (state: RootState) => state.menu.appLocale;
export const selectLocaleChangeStatus = (state: RootState) => state.menu.sendingAppLocaleStatus;
/**
 * Settings that are not loaded yet, or that lack `push_status`, also give false, so false alone
 * doesn't mean that the shopper turned pushes off.
 */
export const selectArePushesOn = (state: RootState) => !!state.menu.notificationSettings?.push_status;
export const selectAreNotificationSettingsLoading = (state: RootState) =>
  state.menu.isLoadingNotificationSettings;
export const selectHaveNotificationSettingsFailed = (state: RootState) =>
  state.menu.haveNotificationSettingsFailed;

// Privacy

export const selectCookieConsent = (state: RootState) => state.menu.cookieConsent;
export const selectTrackingChoice = (state: RootState) => state.menu.trackingChoice;
/**
 * Also false before an answer has come, so it says something only together with the status below.
 */
export const selectHasOptedOutOfSharing = (state: RootState) => state.menu.isConsented;
/**
 * Covers both reading the choice and saving a new one: it goes back to 'fetching' for either, and
 * `selectMayShareData` is false meanwhile.
 */
export const selectSharingChoiceStatus = (state: RootState) => state.menu.isFetchingConsentData;
/** Partners may be told about the shopper. */
export const selectMayShareData = (state: RootState): boolean =>
  selectSharingChoiceStatus(state) === 'done' && !selectHasOptedOutOfSharing(state);

// Points

export const selectLoyaltyMember = (state: RootState) => state.menu.loyaltyUser;
export const selectLoyaltyRules = (state: RootState) => state.menu.loyaltyRules;
export const selectRewardThreshold = (state: RootState) => state.menu.rewardThreshold;
export const selectHasRewardThresholdFailed = (state: RootState) => state.menu.hasRewardThresholdFailed;
export const selectBankBonusCount = (state: RootState) => state.menu.bankBonusCount;
export const selectRedemptionFailure = (state: RootState) => state.menu.redemptionFailure;
export const selectIsRedeemingPoints = (state: RootState) => state.menu.isRedeemingRewardsPoints;

// Lessons

export const selectLessonsToken = (state: RootState) => state.menu.zogoAuthToken;
/**
 * Undefined before the first load and again after an unconfirmed redemption, which is not the same
 * as having no points.
 */
export const selectLessonPoints = (state: RootState) => state.menu.zogoXP;
export const selectHaveLessonsFailed = (state: RootState) => state.menu.haveLessonsFailed;
export const selectIsRedeemingLessonPoints = (state: RootState) => state.menu.isRedeemingZogoXP;
export const selectLessonRedemptionFailure = (state: RootState) => state.menu.lessonRedemptionFailure;

// Loading the stored balance

export const selectBalanceSourceToken = (state: RootState) => state.menu.sbPaymentMethodToken;
export const selectIsBalanceEntryReady = (state: RootState) => state.menu.isSbInputReady;
export const selectIsBalanceLoadAsked = (state: RootState) => state.menu.isSbConfirmationBottomSheetVisible;

// The account screen

export const selectIsSigningOut = (state: RootState) => state.menu.isSigningOut;
export const selectIsEventInspectorOn = (state: RootState) => state.menu.isEventAlertsV2Enabled;
