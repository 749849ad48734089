/*
 * Connects the menu's request actions to the calls behind them: signing out, language, rewards and
 * lesson points, consents and alert settings. Plain requests are declared in the list at the end,
 * each with its call and the actions for success and failure. Those that need several steps have a
 * generator of their own. Both redemptions remember the balance from the store before they send,
 * because a lower balance afterwards is what proves a redemption whose answer was lost.
 */
import { call, put, select } from 'typed-redux-saga';
import { restartApp } from '@/platform/app';
import { updateLocaleManually } from '@/core/i18n/applyLocale';
import { sendOnce } from '@/core/http/sendOnce';
import { i18n } from '@/core/i18n/i18n';
import {
  getEventAlertsStatus,
  getEventAlertsV2Status,
  setEventAlertsV2Status,
} from '@/core/storage/appStorage';
import { selectUserCountry } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { takeLatestRequest, takeOneRequest, watchRequest } from '@/core/store/watchRequest';
import { AlertHelper } from '@/core/utils/alertHelper';
import { reportUnexpected } from '@/core/utils/errors';
import { selectHasRefusedTracking } from '@/core/flags/consentSelectors';
import { updateUserLocaleRequest } from '@/core/i18n/localeActions';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { getLoyaltyUser } from '@/features/rewards/loyalty/model/loyaltyApi';
import { worthOf } from '@/features/rewards/loyalty/model/loyaltyHelpers';
import { getLoyaltyUserRequest } from '@/features/rewards/loyalty/model/loyaltySlice';
import { getVorplaSpendsEarningRequest } from '@/features/rewards/spends/model/vorplaSpendActions';
import { logout } from '@/features/shopper/auth/model/session/logoutApi';
import { getActiveRouteName, getCurrentState } from '@/navigation/routes/service';
import type { PlainRouteName } from '@/navigation/routes/types';
import { logoutSagas } from './logoutSagas';
import { menuActions as actions } from './menuSlice';
import { selectProfile } from './profileSelectors';
import * as api from './usersApi';

/**
 * Stores the language with the back end first and applies it on the phone only when that worked,
 * so a refused change leaves the app in its old language. An error in either step ends in the same
 * failure action.
 */
function* updateUserLocaleHandler({ payload }: ReturnType<typeof updateUserLocaleRequest>) {
  const { locale, consented, isSystemLocale, triggerRestart } = payload;
  try {
    yield* call(api.updateUserLocale, locale, !!consented);
    // The profile's country comes first; the one selected in the store stands in when there is no
    // profile or it names none.
    const country = (yield* select(selectProfile))?.country_code ?? (yield* select(selectUserCountry));
    yield* call(updateLocaleManually, country, locale, isSystemLocale);
  } catch (error) {
    reportUnexpected(error);
    yield* put(actions.updateUserLocaleFailure());
    return;
  }
  GAEventCatalog.Language.languageChanged(locale);
  yield* put(actions.updateUserLocaleSuccess({ locale, consented }));
  // Comes last, so that the event and the success action are out before the app restarts.
  if (triggerRestart) restartApp();
}

/**
 * Shown after a failed sign-out of the other sessions.
 */
function showGenericError() {
  AlertHelper.show('error', i18n.t('error'), i18n.t('genericErrorMsg'));
}

/** Whoever is still on the page on which points are redeemed reads there what became of them. */
const hasLeft = (page: PlainRouteName) => getActiveRouteName(getCurrentState()) !== page;

/** Points only ever fall by being redeemed: fewer of them tell that an answer got lost. */
function* redeemPoints({ payload: { points } }: ReturnType<typeof actions.redeemRewardsPointsRequest>) {
  const { loyaltyUser, rewardThreshold } = yield* select((state: RootState) => state.menu);
  const id = (yield* select(selectProfile))?.id;
  const held = loyaltyUser?.points;
  // Nothing is sent without a shopper, a known balance and a threshold to work out the worth. A
  // balance of 0 is a known one and passes this check; only undefined stops here.
  if (!id || held === undefined || !rewardThreshold) {
    yield* put(actions.redeemRewardsPointsFailure('refused'));
    return;
  }
  const sent = yield* call(() =>
    sendOnce({
      send: () => api.redeemRewardsPoints(points),
      // Runs to find out whether a redemption went through unheard. With 500 held before, a
      // balance of 300 now gives { points: 300 }, while 500 gives false. A missing balance is read
      // as unchanged, so it never passes for a success.
      lookUp: async () => {
        const left = (await getLoyaltyUser(id))?.points ?? held;
        return left < held && { points: left };
      },
    }),
  );
  if (sent.kind === 'done') {
    // What the result should be by the store's figures: holding 500 and redeeming 200 leaves 300,
    // and the threshold gives the worth of the 200. Whatever the back end told overrides this. A
    // lookup brings only the points, so the amount then stays the calculated one.
    const expected = { points: held - points, amount_in_cents: worthOf(points, rewardThreshold) };
    const told = 'answer' in sent ? sent.answer : sent.found;
    const redemption = { ...expected, ...told };
    yield* put(actions.redeemRewardsPointsSuccess(redemption));
    const amount = i18n.formatCents(redemption.amount_in_cents, { strip_insignificant_zeros: true });
    yield* put(setGlobalSnackBar({ text: i18n.t('vorplaRewards.redeemed', { amount }) }));
  } else {
    // The kind serves twice, as the payload here and as the last part of the translation key
    // below. A new kind in sendOnce would need its own text under vorplaRewards and educationView.
    yield* put(actions.redeemRewardsPointsFailure(sent.kind));
    if (hasLeft('Rewards')) AlertHelper.show('error', i18n.t(`vorplaRewards.${sent.kind}`), '');
  }
  // After a refusal, too: another tab may have redeemed them.
  yield* put(getLoyaltyUserRequest({ user_uuid: id }));
  yield* put(getVorplaSpendsEarningRequest());
}

/**
 * Redeems all lesson points at once, so unlike redeemPoints it takes no number. The balance is
 * read before sending, as it is what the lookup compares with.
 */
function* redeemLessonPoints() {
  const held = (yield* select((state: RootState) => state.menu.zogoXP))?.points;
  const sent = yield* call(() =>
    sendOnce({
      send: api.redeemZogoXP,
      // Without a known earlier balance nothing can be concluded, and the result is false. With 40
      // held, a balance of 0 returns the fresh answer, which then serves as the redemption's
      // result; a missing balance counts as still 40.
      lookUp: async () => {
        const now = await api.getZogoXP();
        return held !== undefined && (now.points ?? held) < held && now;
      },
    }),
  );
  if (sent.kind === 'done') {
    // An answer without a body becomes an empty object, so the success action has one to carry in
    // either case.
    yield* put(actions.redeemZogoXPSuccess(('answer' in sent ? sent.answer : sent.found) ?? {}));
    // The alert is only for those who have moved on from the lesson page.
    if (hasLeft('EducationView'))
      AlertHelper.show('success', i18n.t('educationView.redeemedAll'), i18n.t('educationView.redeemedText'));
    return;
  }
  yield* put(actions.redeemZogoXPFailure(sent.kind));
  if (hasLeft('EducationView'))
    AlertHelper.show('error', i18n.t(`educationView.${sent.kind}`), i18n.t('educationView.lookFirst'));
  // Another tab may have redeemed them.
  if (sent.kind === 'refused') yield* put(actions.getZogoXPRequest());
}

/**
 * The settings are stored as text. Null, for one that was never stored, reads as off, as does any
 * text other than "true".
 */
const isOn = (stored: string | null) => stored === 'true';

/**
 * An entry of watchRequest names the request action, the call, and how result and error become
 * actions. Signing out the other sessions maps its result by hand, because an answer with a status
 * other than 204 has to end as a failure even though nothing was thrown.
 */
export const menuSagas = [
  ...logoutSagas,
  watchRequest(
    actions.logoutAllOtherRequest,
    logout,
    ({ status }) =>
      status === 204 ? actions.setLogoutOtherSuccess(true) : actions.setLogoutOtherFailure(true),
    () => actions.setLogoutOtherFailure(true),
  ),
  takeLatestRequest(actions.setLogoutOtherFailure, function* () {
    // An unexpected status and a thrown error both arrive as this one action, so the message is
    // shown from a single place.
    yield* call(showGenericError);
  }),

  takeOneRequest(actions.redeemRewardsPointsRequest, redeemPoints),
  watchRequest(
    actions.getRewardThresholdRequest,
    api.getRewardThreshold,
    actions.getRewardThresholdSuccess,
    actions.getRewardThresholdFailure,
  ),
  watchRequest(
    actions.getLoyaltyRulesRequest,
    api.getLoyaltyRules,
    actions.getLoyaltyRulesSuccess,
    actions.getLoyaltyRulesFailure,
  ),
  watchRequest(
    actions.getNumAccrualsForAchEnabledRequest,
    (payload) => api.getNumAccrualsForAchEnabled(payload.user_uuid),
    actions.getNumAccrualsForAchEnabledSuccess,
    actions.getNumAccrualsForAchEnabledFailure,
  ),

  watchRequest(
    actions.getNotificationSettingsRequest,
    api.getNotificationSettings,
    actions.getNotificationSettingsSuccess,
    actions.getNotificationSettingsFailure,
  ),
  takeLatestRequest(updateUserLocaleRequest, updateUserLocaleHandler),
  watchRequest(
    actions.getDataSharingConsentRequest,
    api.getDataSharingConsent,
    actions.getDataSharingConsentSuccess,
    actions.getDataSharingConsentFailure,
  ),
  watchRequest(
    actions.setDataSharingConsentRequest,
    api.optOutDataSharing,
    actions.setDataSharingConsentSuccess,
    actions.setDataSharingConsentFailure,
  ),
  watchRequest(
    actions.getCookieConsentRequest,
    function* (asked) {
      // The region's default (`acted: false`) could override a refusal that hasn't reached the back end. If
      // the shopper has refused since the app started, that refusal is sent instead.
      const hasRefused = yield* select(selectHasRefusedTracking);
      return yield* call(api.getCookieConsent, hasRefused ? { acted: true, all: false } : asked);
    },
    actions.getCookieConsentSuccess,
    actions.getCookieConsentFailure,
  ),

  watchRequest(
    actions.getAuthTokenForZogoRequest,
    api.getZogoAuthToken,
    actions.getAuthTokenForZogoSuccess,
    actions.getAuthTokenForZogoFailure,
  ),
  watchRequest(actions.getZogoXPRequest, api.getZogoXP, actions.getZogoXPSuccess, actions.getZogoXPFailure),
  takeOneRequest(actions.redeemZogoXPRequest, redeemLessonPoints),
  takeLatestRequest(actions.redeemZogoXPSuccess, function* () {
    // Redeeming changes more than the points: a new token for the lessons and the earnings are
    // requested after each success, including one that only the lookup confirmed.
    yield* put(actions.getAuthTokenForZogoRequest());
    yield* put(getVorplaSpendsEarningRequest());
  }),

  watchRequest(
    actions.getEventAlertsStatusRequest,
    getEventAlertsStatus,
    (stored) => actions.getEventAlertsStatusSuccess(isOn(stored)),
    actions.getEventAlertsStatusFailure,
  ),
  watchRequest(
    actions.getEventAlertsV2StatusRequest,
    getEventAlertsV2Status,
    (stored) => actions.getEventAlertsV2StatusSuccess(isOn(stored)),
    actions.getEventAlertsV2StatusFailure,
  ),
  watchRequest(
    actions.setEventAlertsV2StatusRequest,
    async (isEnabled) => {
      // Writes "true" or "false", the form that isOn reads back; a missing value is stored as
      // "false". The success action carries the value as it was given, not the stored text.
      await setEventAlertsV2Status(String(!!isEnabled));
      return isEnabled;
    },
    actions.setEventAlertsV2StatusSuccess,
    actions.setEventAlertsV2StatusFailure,
  ),
];
