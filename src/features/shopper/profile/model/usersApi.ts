import { get, post } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import type {
  AccrualCount,
  LessonPoints,
  LoyaltyRules,
  NotificationSettings,
  Redemption,
  RewardThreshold,
} from './accountTypes';

const ok = accept(http.StatusOK);

// Loyalty points

export const redeemRewardsPoints = async (points: number) =>
  (await post<Redemption>('/v1/loyalty/v1/redemptions/redeem', { points }, ok)).data;

export const getRewardThreshold = async () =>
  (await get<RewardThreshold>('/v1/loyalty/v1/redemptions/payout-rate', ok)).data;

export const getLoyaltyRules = async () => (await get<LoyaltyRules>('/v1/loyalty/v1/rules', ok)).data;

/** How often the shopper was rewarded for paying from a bank account. */
export const getNumAccrualsForAchEnabled = async (userId: string) =>
  (
    await get<AccrualCount>(
      `/v1/loyalty/v1/accruals/countByEventType/${encodeURIComponent(userId)}/ach_enabled`,
      ok,
    )
  ).data;

// Settings

export const getNotificationSettings = async () =>
  (await get<NotificationSettings>('/v1/customer/customer-dashboard/profiles/notification-settings', ok))
    .data;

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
  await post('/v4/users/change-pin', body, accept(http.StatusCreated));
}

// Consents

const CONSENT = '/v5/shopper/auth/consent';
const OPT_OUT = 'data_sharing_opt_out';
type ConsentAnswer = { is_consented: boolean };

export const getDataSharingConsent = async () =>
  (await get<ConsentAnswer>(`${CONSENT}/${OPT_OUT}`, ok)).data.is_consented;

export const optOutDataSharing = async (is_consented: boolean) =>
  (await post<ConsentAnswer>(CONSENT, { consent_type: OPT_OUT, is_consented }, ok)).data.is_consented;

/** With `acted` the choice is the shopper's own; without it an earlier one stands. Answers what holds. */
export const getCookieConsent = async (choice: { acted: boolean; all: boolean }) =>
  (await post<{ all?: boolean }>('/v5/shopper/cookie-consent', choice)).data;

// Money lessons

export const getZogoAuthToken = async () =>
  (await get<{ access_token: string }>('/v3/tracking/zogo/auth-token', ok)).data.access_token;

export const getZogoXP = async () => (await get<LessonPoints>('/v3/tracking/zogo/points', ok)).data;

export const redeemZogoXP = async () =>
  (await post<LessonPoints>('/v3/tracking/zogo/points/redeem', undefined, ok)).data;
