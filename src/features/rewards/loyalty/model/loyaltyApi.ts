/*
 * Talks to the loyalty service: joins, rejoins and reads a member, and reads the percentage for
 * one merchant. Joining and rejoining return nothing, so callers learn of a refusal only from the
 * error that is thrown.
 */
import { answerOf, optional, record } from '@/core/http/answer';
import { get, post, put } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import type { LoyaltyUser } from '@/features/shopper/profile/model/accountTypes';
import type { MerchantPercentageBack } from './types';

const MEMBERS = '/v1/loyalty/v1/users';
const joined = accept(http.StatusOK, http.StatusCreated);

/**
 * The id is encoded so that a character such as `/` in it can't change the path.
 */
const pathOf = (user_uuid: string) => `${MEMBERS}/${encodeURIComponent(user_uuid)}`;

export async function joinRewards(user_uuid: string): Promise<void> {
  await post(MEMBERS, { user_uuid }, joined);
}

export async function rejoinRewards(user_uuid: string): Promise<void> {
  await put(`${pathOf(user_uuid)}/status/true`, undefined, joined);
}

/** For who never joined, nothing is answered, or a 404. */
export const getLoyaltyUser = (user_uuid: string) =>
  answerOf(get(pathOf(user_uuid), accept(http.StatusOK)), optional(record<LoyaltyUser>({ active: Boolean })));

export const getAffiliateMerchantLoyaltyPercentageBack = (merchant: string) =>
  answerOf(
    get(`/v1/vorplaback/percentage/${encodeURIComponent(merchant)}`),
    record<MerchantPercentageBack>(),
  );
