import { AxiosError, isAxiosError, type AxiosResponse } from 'axios';
import type { Store } from '@reduxjs/toolkit';
import { captureException } from '@/platform/crashReporting';
import { isTabOutdated, tellOtherTabs } from '@/platform/otherTabs';
import { getAccessToken, getRefreshToken, setAccessToken, setRefreshToken } from '@/core/storage/appStorage';
import { i18n } from '@/core/i18n/i18n';
import { endSession } from '@/core/store/signOut';
import type { RootState } from '@/core/store/rootReducer';
import { AlertHelper } from '@/core/utils/alertHelper';
import { LOGOUT_REASON } from '@/core/store/logoutReason';
import { setGoToBillingAfterSplash, setGoToOTPAfterSplash } from '@/core/store/splashReducer';
import { GOTO } from '@/core/http/goTo';
import { httpClient } from './client';
import { Cookie, parseCookie, type TokenPair } from './cookie';
import { noteFailure } from './failureCause';
import { beginSession, currentSession } from './session';
import { http } from './status';
import { readSetCookie } from './transport';

const STATUS_PATH = '/v5/shopper/auth/status';
/** Their tokens are a guest's and a partner's, not the shopper's. */
const FOREIGN_TOKEN_PATHS = ['/v5/shopper/auth/authenticate-guest', '/v3/tracking/zogo/auth-token'];

const SIGN_IN_PATHS = ['/v5/shopper/auth/', '/v4/users/'];

/** What they refuse is a PIN or the token of a link, not the session. */
const OWN_PROOF_PATHS = ['/v4/users/login', '/v3/users/pin-reset/new-pin'];

/** The first entry of the answer's cookies; several can arrive in it, parted by commas. */
export function getCookieFromResponse(response: Pick<AxiosResponse, 'headers'>): string {
  const header = readSetCookie(response);
  return Array.isArray(header) && header.length ? JSON.stringify(header[0]) : '';
}

/** The back end speaks JSON. A page comes from whatever stands in between: a hotel's Wi-Fi, a gateway. */
const isPage = ({ data }: AxiosResponse) => typeof data === 'string' && data.trimStart().startsWith('<');

async function storeTokens({ accessToken, refreshToken }: TokenPair): Promise<void> {
  await Promise.all([
    accessToken ? setAccessToken(accessToken) : undefined,
    refreshToken ? setRefreshToken(refreshToken) : undefined,
  ]);
}

/** A late answer must not bring back the session of a shopper who has left, here or in another tab. */
const isLate = ({ config }: AxiosResponse) => config.session !== currentSession() || isTabOutdated();

/** The status call renews a session's tokens; those of a sign-in's step begin another. */
const isSignInStep = ({ config: { url = '' } }: AxiosResponse) =>
  !url.startsWith(STATUS_PATH) && SIGN_IN_PATHS.some((path) => url.startsWith(path));

async function keepSession(response: AxiosResponse): Promise<void> {
  if (isLate(response)) return;
  const body = response.data as { access_token?: string; refresh_token?: string } | undefined;
  const isForeign = FOREIGN_TOKEN_PATHS.some((path) => response.config.url?.startsWith(path));
  if (!isForeign && (body?.access_token || body?.refresh_token)) {
    beginSession();
    if (isSignInStep(response)) tellOtherTabs();
    await Promise.all([
      storeTokens({ accessToken: body.access_token, refreshToken: body.refresh_token }),
      Cookie.clearAuthTokenCookies(),
    ]);
    return;
  }
  const cookies = getCookieFromResponse(response);
  if (!cookies) return;
  const tokens = parseCookie(cookies);
  if (isSignInStep(response) && (tokens.accessToken || tokens.refreshToken)) tellOtherTabs();
  if ((await getAccessToken()) || (await getRefreshToken())) await storeTokens(tokens);
  else await Cookie.setCookies(cookies);
}

/**
 * A 401 ends the session it belongs to, and no other: not one that began after the request, not a sign-in that is under
 * way, not while the status call is still finding out whether there is a session, and never for a step of signing in.
 */
function endsSession(error: AxiosError, state: RootState): boolean {
  if (error.config?.session !== currentSession()) return false;
  const path = error.config.url ?? '';
  if (path.startsWith(STATUS_PATH)) return true;
  // A simple account is completed by these steps while signed in: there a 401 does end the session.
  const isSigningIn = path.startsWith('/v5/shopper/auth/') && !state.splashSlice.isSimpleSignupUser;
  const hasOwnProof = OWN_PROOF_PATHS.some((own) => path.startsWith(own));
  return state.splash.isLoggedIn && !isSigningIn && !hasOwnProof;
}

async function handleFailure(error: AxiosError, store: Store<RootState>): Promise<void> {
  const { response } = error;
  if (!response) return;
  // Forms show an error's text as it is.
  if (isPage(response)) response.data = undefined;
  if (isLate(response)) return;
  await Cookie.setCookies(getCookieFromResponse(response)).catch(captureException);
  if (response.status !== http.StatusUnauthorized || !endsSession(error, store.getState())) return;

  const wasInside = store.getState().splash.isLoggedIn;
  if (wasInside) tellOtherTabs();
  endSession(store.dispatch, { reason: LOGOUT_REASON.SYSTEM, keepTokens: true });
  const goTo = (response.data as { go_to?: string } | undefined)?.go_to;
  // In the middle of something, perhaps a payment, the start of the app would explain nothing.
  if (wasInside && !goTo) AlertHelper.show('error', i18n.t('session.over'), i18n.t('session.overText'));
  if (goTo === GOTO.OTP) store.dispatch(setGoToOTPAfterSplash(true));
  if (goTo === GOTO.BILLING) store.dispatch(setGoToBillingAfterSplash(true));
}

/** Takes tokens and cookies out of every answer, and ends the session on a 401. */
export function interceptor(store: Store<RootState>): void {
  httpClient.interceptors.response.use(
    async (response) => {
      // Read as data it would pass for "nothing is due" or "paid". It is no answer at all.
      if (isPage(response)) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, response.config);
      // Waited for, so that the caller's next request already carries what this answer brought.
      await keepSession(response).catch((error) => {
        captureException(error);
        return Cookie.setCookies(getCookieFromResponse(response)).catch(captureException);
      });
      return response;
    },
    async (error: unknown) => {
      if (isAxiosError(error)) await handleFailure(error, store).catch(captureException);
      throw error;
    },
  );
  // On its own, so that it also hears of what the one above throws.
  httpClient.interceptors.response.use(undefined, (error: unknown) => {
    noteFailure(error);
    throw error;
  });
}
