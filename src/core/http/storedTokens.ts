import { getAccessToken, getGuestAccessToken, getRefreshToken } from '@/core/storage/appStorage';
import { Cookie, getTokensFromCookie } from './cookie';

/** Whether the app itself keeps anything that could be a session. */
export async function hasStoredTokens(): Promise<boolean> {
  const [tokens, cookies] = await Promise.all([
    Promise.all([getAccessToken(), getRefreshToken(), getGuestAccessToken()]),
    Cookie.getCookies(),
  ]);
  const { accessToken, refreshToken } = getTokensFromCookie(cookies);
  return [...tokens, accessToken, refreshToken].some(Boolean);
}
