/*
 * Defines the actions that carry a referral request through the store. A request of either version
 * is answered by the success action of the same version, whose `referral` holds the answer as it
 * came, or by the one shared failure. The sagas pair them up, and the reducer recognises them with
 * `match`.
 */
import { defineAction } from '@/core/utils/defineAction';
import type { ReferralLinkResponse, ReferralLinkResponseV2 } from './types';

/**
 * These strings tell the actions apart, so each must be unique.
 */
export const GET_REFERRAL_LINK_REQUEST = 'USER_REFERRAL/GET_REFERRAL_LINK_REQUEST';
export const GET_REFERRAL_LINK_FAILURE = 'USER_REFERRAL/GET_REFERRAL_LINK_FAILURE';
export const GET_REFERRAL_LINK_SUCCESS = 'USER_REFERRAL/GET_REFERRAL_LINK_SUCCESS';
export const GET_REFERRAL_LINK_REQUEST_V2 = 'USER_REFERRAL/GET_REFERRAL_LINK_REQUEST_V2';
export const GET_REFERRAL_LINK_SUCCESS_V2 = 'USER_REFERRAL/GET_REFERRAL_LINK_SUCCESS_V2';

export const getUserReferralLinkRequest = defineAction(GET_REFERRAL_LINK_REQUEST);
export const getUserReferralLinkRequestV2 = defineAction(GET_REFERRAL_LINK_REQUEST_V2);
/**
 * Two success actions, because the versions name the shopper's reward differently and the reducer
 * has to know which field to read.
 */
export const getUserReferralLinkSuccess = defineAction(
  GET_REFERRAL_LINK_SUCCESS,
  (referral: ReferralLinkResponse) => ({ referral }),
);
export const getUserReferralLinkSuccessV2 = defineAction(
  GET_REFERRAL_LINK_SUCCESS_V2,
  (referral: ReferralLinkResponseV2) => ({ referral }),
);
/** Of both versions. */
export const getUserReferralLinkFailure = defineAction(GET_REFERRAL_LINK_FAILURE);
