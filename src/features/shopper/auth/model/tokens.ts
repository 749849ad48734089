/*
 * Moves the access and refresh token from the cookie text of a sign-in answer into storage. A
 * token that the cookie lacks leaves its stored value alone, while an empty cookie text rejects
 * before anything is written.
 */
import type { AxiosResponse } from 'axios';
import { parseCookie } from '@/core/http/cookie';
import { getCookieFromResponse } from '@/core/http/interceptor';
import { setAccessToken, setRefreshToken } from '@/core/storage/appStorage';

/** Keeps the tokens of a step's answer in the phone's secure storage. */
export async function storeTokensEncryptedStorage(setCookie: string): Promise<void> {
  if (!setCookie) throw new Error('The answer of a sign-in step brought no tokens');
  const { accessToken, refreshToken } = parseCookie(setCookie);
  await Promise.all([
    accessToken ? setAccessToken(accessToken) : undefined,
    refreshToken ? setRefreshToken(refreshToken) : undefined,
  ]);
}

export const storeTokensOf = (response: AxiosResponse) =>
  storeTokensEncryptedStorage(getCookieFromResponse(response));
