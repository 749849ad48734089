/*
 * Passes the shared `nothingYet` on as the payment streak reducer.
 */
import { nothingYet } from '@/core/store/nothingYet';

export const paymentStreakReducer = nothingYet;
