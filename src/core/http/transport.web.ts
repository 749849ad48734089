import type { AxiosResponse } from 'axios';

/** Scripts in a browser may neither set "cookie" nor read "set-cookie"; the back end repeats the latter for them. */
export const canSendCookieHeader = false;

export function readSetCookie(response: Pick<AxiosResponse, 'headers'>): unknown {
  const header = response.headers?.['x-set-cookie'];
  return header ? [header] : undefined;
}
