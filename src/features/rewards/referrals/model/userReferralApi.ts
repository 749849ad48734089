/*
 * Fetches the referral link from the older or newer endpoint; the reply's description names just
 * the link, since amounts may be missing.
 */
import { answerOf, record, text } from '@/core/http/answer';
import { get } from '@/core/http/client';
import type { ReferralLinkResponse, ReferralLinkResponseV2 } from './types';

export const getUserReferraLink = () =>
  answerOf(get('/v1/shopper/referral-link'), record<ReferralLinkResponse>({ referral_link: text }));

export const getUserReferraLinkV2 = () =>
  answerOf(get('/v2/shopper/referral-link'), record<ReferralLinkResponseV2>({ referral_link: text }));
