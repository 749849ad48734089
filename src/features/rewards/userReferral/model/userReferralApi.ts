/*
 * Fetches the shopper's referral link from either version of the service and hands on the body
 * alone, without status or headers.
 */
import { get } from '@/core/http/client';
import type { ReferralLinkResponse, ReferralLinkResponseV2 } from './types';

export const getUserReferraLink = async () =>
  (await get<ReferralLinkResponse>('/v1/shopper/referral-link')).data;

export const getUserReferraLinkV2 = async () =>
  (await get<ReferralLinkResponseV2>('/v2/shopper/referral-link')).data;
