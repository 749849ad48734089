/*
 * Talks to the account endpoints for loyalty points, settings, consents and lesson points.
 * Requests go out through `get` or `post`, mostly with `ok` as the accepted status, and `answerOf`
 * pairs the pending response with a reader for the expected shape. Functions that promise nothing
 * just await the post and drop its answer. No state is kept here beyond the shared readers and
 * paths.
 */
import { answerOf, list, optional, record, orEmpty } from '@/core/http/answer';
import { get, post } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import type {
  CookieConsent,
  LessonPoints,
  LoyaltyRules,
  NotificationSettings,
  Redemption,
  RewardThreshold,
} from './accountTypes';

const ok = accept(http.StatusOK);

// Loyalty points

export const redeemRewardsPoints = (points: number) =>
  answerOf(
    post('/v1/loyalty/v1/redemptions/redeem', { points }, ok),
    optional(record<Partial<Redemption>>()),
  );

export const getRewardThreshold = () =>
  answerOf(get('/v1/loyalty/v1/redemptions/payout-rate', ok), record<RewardThreshold>());

/**
 * `list<…>` is handed over uncalled, while `record<…>()` has to be called to make its reader. It
 * takes the type of one rule, hence `[number]`.
 */
export const getLoyaltyRules = () => answerOf(get('/v1/loyalty/v1/rules', ok), list<LoyaltyRules[number]>);

/** How often the shopper was rewarded for paying from a bank account. */
export const getNumAccrualsForAchEnabled = (userId: string) =>
  answerOf(
    get(`/v1/loyalty/v1/accruals/countByEventType/${encodeURIComponent(userId)}/ach_enabled`, ok),
    optional(Number),
  );

// Settings

export const getNotificationSettings = () =>
  answerOf(
    get('/v1/customer/customer-dashboard/profiles/notification-settings', ok),
    record<NotificationSettings>(),
  );

/** `consented`: the shopper has read that legal texts come in English. */
export async function updateUserLocale(locale: string, consented: boolean): Promise<void> {
  await post('/v3/users/locale', { locale, consented }, ok);
}

type PinChange = {
  current_pin: string;
  new_pin: string;
  confirm_new_pin: string;
  logout_all_other: boolean;
};

export async function changePIN(body: PinChange): Promise<void> {
  // Accepts 201 Created in place of the shared `ok`.
  await post('/v4/users/change-pin', body, accept(http.StatusCreated));
}

// Consents

const CONSENT = '/v5/shopper/auth/consent';
const OPT_OUT = 'data_sharing_opt_out';
const consent = record<{ is_consented?: boolean }>();

/**
 * A missing `is_consented` counts as false, so callers get a real boolean.
 */
export const getDataSharingConsent = async () =>
  !!(await answerOf(get(`${CONSENT}/${OPT_OUT}`, ok), consent)).is_consented;

export async function optOutDataSharing(is_consented: boolean): Promise<boolean> {
  const choice = { consent_type: OPT_OUT, is_consented };
  // The server's word wins, even an explicit false after true was sent. With an empty answer or no
  // such field, the choice just sent is returned.
  return (await answerOf(post(CONSENT, choice, ok), optional(consent)))?.is_consented ?? is_consented;
}

/** With `acted` the choice is the shopper's own; without it an earlier one stands. Answers what holds. */
export const getCookieConsent = (choice: { acted: boolean; all: boolean }) =>
  answerOf(post('/v5/shopper/cookie-consent', choice), orEmpty(record<CookieConsent>()));

// Money lessons

export async function getZogoAuthToken(): Promise<string> {
  const path = '/v3/tracking/zogo/auth-token';
  const { access_token } = await answerOf(get(path, ok), record<{ access_token?: string }>());
  // An empty token is refused like a missing one, so callers never receive ''.
  if (!access_token) throw new Error('The lessons came without a token');
  return access_token;
}

const lessonPoints = record<LessonPoints>();

export const getZogoXP = () => answerOf(get('/v3/tracking/zogo/points', ok), lessonPoints);

export const redeemZogoXP = () =>
  answerOf(post('/v3/tracking/zogo/points/redeem', undefined, ok), optional(lessonPoints));
