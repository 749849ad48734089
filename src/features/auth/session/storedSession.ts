import { copyPlatformRefreshToken } from '@/core/http/client';
import { Cookie, getTokensFromCookie } from '@/core/http/cookie';
import { getAccessToken, getGuestAccessToken, getRefreshToken } from '@/core/storage/appStorage';

/** Whether the phone holds anything that could be a session. Without it nobody needs to ask the back end. */
export async function hasStoredSession(): Promise<boolean> {
  await copyPlatformRefreshToken();
  const [tokens, cookies] = await Promise.all([
    Promise.all([getAccessToken(), getRefreshToken(), getGuestAccessToken()]),
    Cookie.getCookies(),
  ]);
  const { accessToken, refreshToken } = getTokensFromCookie(cookies);
  return [...tokens, accessToken, refreshToken].some(Boolean);
}
