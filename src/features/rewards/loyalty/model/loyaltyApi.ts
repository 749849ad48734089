import { get, post, put } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import type { LoyaltyUser } from '@/features/shopper/profile/model/accountTypes';
import type { MerchantPercentageBack } from './types';

const MEMBERS = '/v1/loyalty/v1/users';
const joined = accept(http.StatusOK, http.StatusCreated);

const pathOf = (user_uuid: string) => `${MEMBERS}/${encodeURIComponent(user_uuid)}`;

export const joinRewards = (user_uuid: string) => post(MEMBERS, { user_uuid }, joined);

export const rejoinRewards = (user_uuid: string) =>
  put(`${pathOf(user_uuid)}/status/true`, undefined, joined);

export const getLoyaltyUser = async (user_uuid: string) =>
  (await get<LoyaltyUser>(pathOf(user_uuid), accept(http.StatusOK))).data;

export const getAffiliateMerchantLoyaltyPercentageBack = async (merchant: string) =>
  (await get<MerchantPercentageBack>(`/v1/vorplaback/percentage/${encodeURIComponent(merchant)}`)).data;
