import type { AxiosResponse } from 'axios';

/** Phones send the app's own cookie jar and read the back end's cookies. */
export const canSendCookieHeader = true;

export function readSetCookie(response: Pick<AxiosResponse, 'headers'>): unknown {
  return response.headers?.['set-cookie'];
}
