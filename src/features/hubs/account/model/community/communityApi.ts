import { answerOf, optional, record, text } from '@/core/http/answer';
import { get, put } from '@/core/http/client';
import type { CommunityProfile } from './types';

const profile = record<CommunityProfile>({ username: text, display_name: text, avatar_url: text });

/** How the shopper appears to others. A refused change names its reason by a code in `error`. */

export const getSocializationUserProfile = () => answerOf(get('/community/v1/profile'), profile);

export const putSocializationUsername = (username: string) =>
  answerOf(put('/community/v1/username', { username }), optional(profile));

export const putSocializationDisplayName = (display_name: string) =>
  answerOf(put('/community/v1/display-name', { display_name }), optional(profile));
