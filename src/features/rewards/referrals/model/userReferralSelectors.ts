/*
 * Reads the link, empty until loaded, and the shopper's reward in cents.
 */
import type { RootState } from '@/core/store/rootReducer';

export const selectUserReferralLink = (state: RootState) => state.userReferral.userReferalLink;
export const selectUserReferralAmount = (state: RootState) => state.userReferral.referralAmountInCents;
