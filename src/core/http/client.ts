import axios, { type AxiosRequestConfig, type AxiosResponse } from 'axios';
import type { Store } from '@reduxjs/toolkit';
import { getCookies as readPlatformCookies, setCookie as writePlatformCookie } from '@/platform/cookieJar';
import { captureException } from '@/platform/crashReporting';
import { getBatteryLevel, getUniqueId } from '@/platform/device';
import { isTabOutdated } from '@/platform/otherTabs';
import { ConfigMap } from '@/core/config/configMap';
import type { RootState } from '@/core/store/rootReducer';
import {
  getAccessToken,
  getAppCheckToken,
  getGuestAccessToken,
  getOrSetFingerPrint,
  getOrSetTrackingID,
  getRefreshToken,
  getSimpleSignupFlagCachedValue,
} from '@/core/storage/appStorage';
import { storedText } from '@/core/storage/storedText';
import { selectCopiesCookiesToPhone, selectHasRecaptchaV3 } from '@/core/flags/questions';
import { hasSimpleSignup, selectSimpleSignupAnswer } from '@/core/flags/simpleSignup';
import { withoutNulls } from './answer';
import { Cookie, getTokensFromCookie } from './cookie';
import { currentSession } from './session';
import { method } from './status';
import { canSendCookieHeader } from './transport';

declare module 'axios' {
  interface AxiosRequestConfig {
    /** The session in which the request was begun (see session.ts). */
    session?: number;
    /** Fields of the answer whose null isn't the same as a missing one. */
    nullSays?: readonly string[];
  }
}

const settings: AxiosRequestConfig = {
  timeout: 120_000,
  withCredentials: true,
  // The back end sets no such cookie, and each request in a browser would wait until it has been looked for.
  withXSRFToken: false,
  transformResponse: [
    axios.defaults.transformResponse ?? [],
    function (this: AxiosRequestConfig, body: unknown) {
      return body === '' ? undefined : withoutNulls(body, this.nullSays);
    },
  ].flat(),
};

/** For the service's back end. The response interceptor is installed on it. */
export const httpClient = axios.create(settings);
/** For outside hosts: no tokens, no interceptor. */
export const uninterceptedHttpClient = axios.create(settings);

const [getCookieCopied, setCookieCopied] = storedText('oneTimeCookie', 'phone');
const [getCookieProblemSent, setCookieProblemSent] = storedText('alreadySentCookieProblem', 'phone');

let store: Pick<Store<RootState>, 'getState'> | undefined;
let onCookieIssue: (() => void) | undefined;

export function injectStore(injected: Pick<Store<RootState>, 'getState'>): void {
  store = injected;
}

/** `callback` runs once per installation, when the cookie string holds a comma. */
export function injectCookieIssueFunction(callback: () => void): void {
  onCookieIssue = callback;
}

/** Once per installation, a session that an older version kept in the platform's jar moves into the app's own. */
export async function copyPlatformRefreshToken(): Promise<void> {
  if (await getCookieCopied()) return;
  const { refresh_token: refreshToken } = await readPlatformCookies(ConfigMap.getCurrent().urls.vorplaPayAPI);
  if (!refreshToken) return;
  await Cookie.setCookies(`refresh_token=${refreshToken.value};`);
  await setCookieCopied('true');
}

async function syncPlatformCookies(): Promise<void> {
  const url = ConfigMap.getCurrent().urls.vorplaPayAPI;
  try {
    await Promise.all((await Cookie.getCMCookies()).map((cookie) => writePlatformCookie(url, cookie)));
  } catch (error) {
    captureException(error);
  }
}

/**
 * Until the flag has been answered, the last start's answer counts: a guest must be known from the first request on. Where
 * there never was one, a guest's token goes out: without it the guest would be turned away.
 */
async function isSimpleSignupOn(state: RootState | undefined): Promise<boolean> {
  const answer = state && selectSimpleSignupAnswer(state);
  return hasSimpleSignup() && (answer ?? (await getSimpleSignupFlagCachedValue()) !== 'false');
}

async function reportCookieProblemOnce(): Promise<void> {
  if ((await getCookieProblemSent()) === 'true' || !onCookieIssue) return;
  onCookieIssue();
  await setCookieProblemSent('true');
}

const bearer = (token: string | null | undefined) => (token ? `Bearer ${token}` : '');
const text = (value: string | number | undefined) => (value === undefined ? undefined : String(value));

/**
 * The headers of every call, built anew each time, so that a token stored by the last answer is already used.
 * With `forceRefreshHeader` the shopper's own tokens go out even while a guest signs in from the bottom sheet.
 */
export async function getDefaultHeaders(
  forceRefreshHeader = false,
): Promise<Record<string, string | undefined>> {
  const state = store?.getState();
  await copyPlatformRefreshToken();
  if (state && selectCopiesCookiesToPhone(state)) await syncPlatformCookies();

  const device = state?.splashSlice.deviceInfo;
  const [
    cookies,
    accessToken,
    refreshToken,
    guestToken,
    appCheckToken,
    trackingId,
    fingerPrint,
    battery,
    deviceId,
    simpleSignup,
  ] = await Promise.all([
    Cookie.getCookies(),
    getAccessToken(),
    getRefreshToken(),
    getGuestAccessToken(),
    getAppCheckToken(),
    getOrSetTrackingID(),
    getOrSetFingerPrint(),
    getBatteryLevel().catch(() => undefined),
    device?.uniqueDeviceId || getUniqueId().catch(() => ''),
    isSimpleSignupOn(state),
  ]);
  // These tokens may be another shopper's by now. The page is being replaced, and the request goes with it.
  if (isTabOutdated()) return new Promise(() => {});

  const jar = getTokensFromCookie(cookies);
  const sheetView = state?.loginWithBottomsheetSlice.currentBottomsheetLoginView;
  const isGuestMode =
    simpleSignup &&
    !state?.splashSlice.isSimpleSignupUser &&
    !!guestToken &&
    !forceRefreshHeader &&
    (sheetView === 'loginInfo' || sheetView === 'phoneVerifyView');
  const isRecaptchaV3 =
    ConfigMap.getCurrent().toggles.recaptchaV3Enabled && !!state && selectHasRecaptchaV3(state);

  if (cookies.includes(',')) reportCookieProblemOnce().catch(captureException);

  return {
    Accept: 'application/json',
    'Content-Type': 'application/json',
    'X-VorplaInc-Trk-ID': trackingId,
    'X-VorplaInc-FP': fingerPrint,
    'X-VorplaInc-Auth-Resource': 'mobile',
    'X-VorplaInc-Mobile-Brand': device?.brand,
    'X-VorplaInc-Mobile-Build-Number': device?.buildNumber,
    'X-VorplaInc-Mobile-Device': device?.deviceID,
    'X-VorplaInc-Mobile-Readable-Version': device?.readableAppVersion,
    'X-VorplaInc-Mobile-System-Version': device?.systemVersion,
    'X-VorplaInc-Mobile-App-Version': device?.appVersion,
    'X-VorplaInc-Mobile-Battery-Level': text(battery),
    'X-VorplaInc-Mobile-Carrier': device?.carrier,
    'X-VorplaInc-Mobile-Font-Scale': text(device?.fontScale),
    'X-VorplaInc-Mobile-Free-Disk-Storage': text(device?.freeDiskStorage),
    'X-VorplaInc-Mobile-First-Install-Time': text(device?.firstTimeInstall),
    'X-VorplaInc-Mobile-Last-Update-Time': text(device?.lastTimeUpdate),
    'X-VorplaInc-Refresh-Token': isGuestMode ? '' : refreshToken || jar.refreshToken || '',
    'X-VorplaInc-Auth-Version': isRecaptchaV3 ? '5.2' : '5.1',
    Authorization: bearer(isGuestMode ? guestToken : accessToken || jar.accessToken),
    'X-Firebase-AppCheck': appCheckToken ?? '',
    'X-VorplaInc-Device-UID': deviceId,
    cookie: canSendCookieHeader ? cookies : undefined,
  };
}

/** Without a type of its own the body is unknown: `answerOf` reads it (see answer.ts). */
async function request<T>(
  config: AxiosRequestConfig,
  forceRefreshHeader?: boolean,
): Promise<AxiosResponse<T>> {
  const session = currentSession();
  const headers = await getDefaultHeaders(forceRefreshHeader);
  return httpClient.request<T>({
    baseURL: ConfigMap.getCurrent().urls.vorplaPayAPI,
    session,
    ...config,
    headers: { ...headers, ...config.headers },
  });
}

export const get = <T = unknown>(url: string, config?: AxiosRequestConfig) =>
  request<T>({ ...config, url, method: 'GET' });

export const post = <T = unknown>(
  url: string,
  data?: unknown,
  config?: AxiosRequestConfig,
  forceRefreshHeader?: boolean,
) => request<T>({ ...config, url, data, method: 'POST' }, forceRefreshHeader);

export const put = <T = unknown>(
  url: string,
  data?: unknown,
  config?: AxiosRequestConfig,
  forceRefreshHeader?: boolean,
) => request<T>({ ...config, url, data, method: 'PUT' }, forceRefreshHeader);

export const patch = <T = unknown>(url: string, data?: unknown, config?: AxiosRequestConfig) =>
  request<T>({ ...config, url, data, method: 'PATCH' });

export const del = <T = unknown>(url: string, config?: AxiosRequestConfig) =>
  request<T>({ ...config, url, method: 'DELETE' });

export function makeRequest<T = unknown>(
  verb: method,
  url: string,
  query: Record<string, string | number | boolean>,
  body?: unknown,
  config?: AxiosRequestConfig,
): Promise<AxiosResponse<T>> {
  const pairs = Object.entries(query).map(([key, value]) => `${key}=${encodeURIComponent(value)}`);
  const separator = url.includes('?') ? '&' : '?';
  return uninterceptedHttpClient.request<T>({
    method: verb,
    url: pairs.length ? url + separator + pairs.join('&') : url,
    baseURL: ConfigMap.getCurrent().urls.vorplaPayAPI,
    data: verb === method.GET ? undefined : body,
    ...config,
  });
}

export const sendUserPushnotificationToken = (token: string) =>
  post('/v1/customer/customer-dashboard/notifications/push/token', { token }, {});
