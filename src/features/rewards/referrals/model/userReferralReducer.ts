/*
 * Keeps the shopper's referral link, the rewards in cents and whether loading failed. A request
 * clears the failure, and a success or failure then settles it; other actions return the same
 * state object. An answer without a link counts as failed, even though the call itself succeeded.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import * as actions from './userReferralActions';

export const initialState = {
  /** Empty until it has loaded: nobody is invited before. */
  userReferalLink: '',
  /** What the shopper gets for a friend. */
  referralAmountInCents: 0,
  minimumPurchaseRequirementAmountInCents: 0,
  /** What the friend gets. Only the newer call tells. */
  referreeAmountInCents: 0,
  isFriendsRewardKnown: false,
  hasFailed: false,
};

type UserReferralState = typeof initialState;

export function userReferralPageReducer(state = initialState, action: UnknownAction): UserReferralState {
  // The older answer says nothing of the friend's reward, so `referreeAmountInCents` and
  // `isFriendsRewardKnown` keep what they had.
  if (actions.getUserReferralLinkSuccess.match(action)) {
    const { referral } = action;
    return {
      ...state,
      userReferalLink: referral.referral_link,
      hasFailed: !referral.referral_link,
      referralAmountInCents: referral.award_amount_cents ?? 0,
      minimumPurchaseRequirementAmountInCents: referral.minimum_purchase_requirement_amount_in_cents ?? 0,
    };
  }
  // The friend's reward counts as known even if the amount is missing and becomes 0. Otherwise
  // `useInvitation` would hold the link back for good while streaks are on.
  if (actions.getUserReferralLinkSuccessV2.match(action)) {
    const { referral } = action;
    return {
      ...state,
      userReferalLink: referral.referral_link,
      hasFailed: !referral.referral_link,
      referralAmountInCents: referral.referrer_amount_in_cents ?? 0,
      referreeAmountInCents: referral.referree_amount_in_cents ?? 0,
      isFriendsRewardKnown: true,
      minimumPurchaseRequirementAmountInCents: referral.minimum_purchase_requirement_amount_in_cents ?? 0,
    };
  }
  if (
    actions.getUserReferralLinkRequest.match(action) ||
    actions.getUserReferralLinkRequestV2.match(action)
  ) {
    // The old link and amounts stay during a reload, so an invitation on screen doesn't vanish.
    return { ...state, hasFailed: false };
  }
  if (actions.getUserReferralLinkFailure.match(action)) return { ...state, hasFailed: true };
  return state;
}
