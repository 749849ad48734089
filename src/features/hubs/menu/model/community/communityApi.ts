import { get, put } from '@/core/http/client';
import type { CommunityProfile } from '@/features/shopper/profile/model/accountTypes';

/** How the shopper appears to others. A refused change names its reason by a code in `error`. */

export const getSocializationUserProfile = async () =>
  (await get<CommunityProfile>('/community/v1/profile')).data;

export const putSocializationUsername = async (username: string) =>
  (await put<CommunityProfile>('/community/v1/username', { username })).data;

export const putSocializationDisplayName = async (display_name: string) =>
  (await put<CommunityProfile>('/community/v1/display-name', { display_name })).data;
