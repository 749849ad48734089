/*
 * Gives the referral feature the shared `nothingYet` as its reducer.
 */
import { nothingYet } from '@/core/store/nothingYet';

export const userReferralReducer = nothingYet;
