/*
 * Fetches the streak summary, the pending payments and the two activity lists, and posts the
 * streak login. Each read passes its answer through a declared shape before the caller gets it;
 * the sagas call these functions and put the outcome into the store.
 */
import { answerOf, listOf, optional, record, text, orEmpty } from '@/core/http/answer';
import { get, post } from '@/core/http/client';
import type {
  PaymentStreakActivity,
  PaymentStreakActivityPage,
  PaymentStreakPendings,
  PaymentStreakSummary,
  PaymentStreakTier,
} from './types';

const base = '/v1/paymentstreaks/user';

/** In these fields null means 0. A missing field doesn't: `tierFunctions` then computes the progress from others. */
const COUNTS = [
  'current_points',
  'min_points',
  'next_tier_points',
  'maintain_points',
  'maintain_points_setting',
] as const;
/**
 * Number turns a count sent as '120' into 120. A missing count has to stay missing, as
 * Number(undefined) would be NaN.
 */
const count = optional(Number);

const tier = record<PaymentStreakTier>({
  min_points: count,
  next_tier_points: count,
  maintain_points: count,
  maintain_points_setting: count,
});

export const getPaymentStreakSummary = () =>
  answerOf(
    get(`${base}/summary`, { nullSays: COUNTS }),
    record<PaymentStreakSummary>({
      user_details: optional(record<{ current_points?: number }>({ current_points: count })),
      current_tier: optional(tier),
      tier_list: optional(listOf(tier)),
    }),
  );

/**
 * The answer as a whole may be missing, and the slice then stores undefined.
 */
export const getPaymentStreakPendings = () =>
  answerOf(get(`${base}/pending`), optional(record<PaymentStreakPendings>()));

const activities = listOf(record<PaymentStreakActivity>());
const page = record<PaymentStreakActivityPage>({ activities, next_cursor: text });

export const getPaymentStreakPendingActivity = () => answerOf(get(`${base}/pending-activity`), activities);

/** Nothing is answered where nothing has counted yet. */
export const getPaymentStreakCompletedActivity = (limit: number, cursor: string) =>
  answerOf(get(`${base}/activity`, { params: { limit, cursor } }), orEmpty(page));

/**
 * The answer isn't used: the slice only records that the login has ended.
 */
export async function paymentStreakLogin(): Promise<void> {
  await post(`${base}/login`, {});
}
