/*
 * Reads a shopper's payment streak data over HTTP and unwraps each reply to its body; the login
 * call posts an empty body and hands back what `post` gives.
 */
import { get, post } from '@/core/http/client';
import type {
  PaymentStreakActivity,
  PaymentStreakActivityPage,
  PaymentStreakPendings,
  PaymentStreakSummary,
} from './types';

const base = '/v1/paymentstreaks/user';

export const getPaymentStreakSummary = async () => (await get<PaymentStreakSummary>(`${base}/summary`)).data;

export const getPaymentStreakPendings = async () =>
  (await get<PaymentStreakPendings>(`${base}/pending`)).data;

export const getPaymentStreakPendingActivity = async () =>
  (await get<PaymentStreakActivity[] | undefined>(`${base}/pending-activity`)).data;

/**
 * Pages are walked by cursor: pass the one held from the previous page.
 */
export const getPaymentStreakCompletedActivity = async (limit: number, cursor: string) =>
  (await get<PaymentStreakActivityPage>(`${base}/activity`, { params: { limit, cursor } })).data;

export const paymentStreakLogin = () => post(`${base}/login`, {});
