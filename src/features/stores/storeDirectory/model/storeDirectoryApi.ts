import type { AxiosRequestConfig } from 'axios';
import { ConfigMap } from '@/core/config/configMap';
import { del, get, post, put } from '@/core/http/client';
import { http } from '@/core/http/status';
import { currentLocale } from '@/core/i18n/i18n';
import { userAgentHeader } from './userAgentHeader';
import { getVorplaUpStatus } from '@/features/shopper/vorplaUp/model/vorplaUpApi';
import type { VorplaUpStatus } from '@/features/shopper/vorplaUp/model/types';
import type { AdminDashConfig } from './configuration/adminDashTypes';
import type { RemoteConfigFlagRequest, RemoteFlags } from '@/core/flags/flagTypes';
import type {
  AffiliateSession,
  CategoryStores,
  Feedback,
  Store,
  StoreType,
  SubscriptionAlert,
  TopBrands,
  Underwriting,
  UserAsk,
} from './types';

type Query = Record<string, string | number | boolean | undefined>;

const onDirectory = (config: AxiosRequestConfig = {}): AxiosRequestConfig => ({
  baseURL: ConfigMap.getCurrent().urls.vorplaDirectoryAPI,
  ...config,
});

/** For answers that mean something only with this status; every other one rejects. */
const only = (status: http): AxiosRequestConfig => ({ validateStatus: (answered) => answered === status });

/** An empty body is a failure where a record is waited for. */
function notEmpty<T>(body: T | null | undefined | ''): T {
  if (!body) throw new Error('The answer has no body');
  return body;
}

async function ask<T>(path: string, params?: Query, headers?: Record<string, string>): Promise<T> {
  return (await get<T>(path, onDirectory({ params, headers, ...only(http.StatusOK) }))).data;
}

async function askStores(path: string, params: Query): Promise<Store[]> {
  return (await ask<{ results?: Store[] | null }>(path, params)).results ?? [];
}

const fraudMark = (isBof: boolean): Query => ({ 'is-fraud-or-blocklisted': isBof });

/** What most special lists ask for. */
const listed = (isBof: boolean, query: Query): Query => ({
  locale: currentLocale(),
  'is-active': true,
  'omit-terms': true,
  ...fraudMark(isBof),
  ...query,
});

export const fetchStores = (
  search: string | undefined,
  code: string | number | undefined,
  limit: number | undefined,
  page: number | undefined,
  isBof: boolean,
  storeType?: string,
  favoritesOnly = false,
  featuredOnly = false,
  offersOnly = false,
  premiumOnly = false,
  lumivoOnly = false,
  onlineIsVCSupported = false,
  cashbackOnly = false,
): Promise<Store[]> =>
  askStores('/v4/stores', {
    'search-term': search || undefined,
    'type-code': code === 0 ? undefined : code,
    limit,
    page,
    // Deals are asked for by their offers.
    'store-type': storeType === 'deal' ? undefined : storeType,
    locale: currentLocale(),
    'is-active': true,
    ...fraudMark(isBof),
    'only-favorites': favoritesOnly,
    'only-featured': featuredOnly,
    'only-offers': offersOnly,
    'only-premium': premiumOnly,
    'only-lumivo': lumivoOnly,
    'online-is-vc-supported': onlineIsVCSupported,
    'only-cashback': cashbackOnly,
  });

export const getDealStores = (isBof: boolean) =>
  askStores('/v4/stores', {
    limit: 10,
    page: 1,
    'only-offers': true,
    locale: currentLocale(),
    ...fraudMark(isBof),
  });
export const getCashbackStores = (isBof: boolean) =>
  askStores('/v4/stores', {
    limit: 10,
    page: 1,
    'only-cashback': true,
    'is-active': true,
    locale: currentLocale(),
    ...fraudMark(isBof),
  });
export const getDealsofTheWeekStores = (isBof: boolean) =>
  askStores('/v4/stores', listed(isBof, { 'store-type': 'deals_of_the_week' }));
export const getLongTermLendingStores = (isBof: boolean) =>
  askStores('/v4/stores', listed(isBof, { 'store-type': 'long_term_lending' }));
export const getInAppExclusiveStores = (isBof: boolean) =>
  askStores('/v4/stores', listed(isBof, { 'store-type': 'inappexclusive' }));
export const fetchPopularSearchesBrands = (isBof: boolean) =>
  askStores('/v4/stores', listed(isBof, { limit: 20, 'only-popular-searches': true }));
/** `ids`: advertiser ids of the ad feed, joined with commas. */
export const fetchStoresByAMPIDs = (ids: string, isBof: boolean) =>
  askStores('/v4/stores', listed(isBof, { 'ad-marketplace-ids': ids }));

export async function fetchShopOurTopBrands(isBof: boolean): Promise<TopBrands> {
  const query = listed(isBof, { limit: 12, 'only-top-brands': true });
  return ask('/v4/stores/shop-top-brands', query, await userAgentHeader());
}

export const fetchFeaturedStoresV4 = (isBof: boolean) => askStores('/v4/stores/featured', fraudMark(isBof));
export const fetchFavoriteStoresV4 = (isBof: boolean) => askStores('/v4/stores/favorites', fraudMark(isBof));
export const fetchRecentOrdersStores = (isBof: boolean) =>
  askStores('/v4/stores/recent-orders', fraudMark(isBof));
export const getGiftCardStores = (isBof: boolean) => askStores('/v4/stores/gift-cards', fraudMark(isBof));
export const getRecommendedStores = async () =>
  (await ask<{ stores?: Store[] | null }>('/v4/stores/recommended')).stores ?? [];
export const getStoreTypes = async () => (await ask<StoreType[] | null>('/v4/store-types')) ?? [];
export const getCategoryStores = async () => (await ask<CategoryStores[] | null>('/v4/categories')) ?? [];

/** Rejects with a 404 when the shopper may not use the store. */
export const getMerchant = async (merchantUuid: string) =>
  notEmpty(await ask<Store | ''>(`/v4/merchants/${encodeURIComponent(merchantUuid)}`));

export async function setFavoriteStore(storeId: number | string, isFavorite: boolean): Promise<void> {
  const path = `/v4/stores/${encodeURIComponent(storeId)}/favorite`;
  await put(path, { is_favorite: isFavorite }, onDirectory());
}

/** `null`: the store pays no commission now, so there is no session. */
export async function fetchAffiliateSession(
  merchantUuid: string,
  affiliateCategory?: string,
): Promise<AffiliateSession | null> {
  const { status, data } = await post<AffiliateSession>(
    '/v1/affiliate-session',
    { merchant_uuid: merchantUuid, affiliate_category: affiliateCategory },
    onDirectory(),
  );
  return status === http.StatusNoContent ? null : data;
}

/** For the hand-over of the session to a web page: see `getClientTokenUrl`. */
export async function postAuthorizationCodeRequest(codeChallenge: string): Promise<string> {
  const { data } = await post<{ authorization_code?: string }>(
    '/v4/users/authorization-code',
    { code_challenge: codeChallenge },
    only(http.StatusOK),
  );
  return notEmpty(data.authorization_code);
}

// Flags, texts and groups by which the service steers the app.

export async function getRemoteConfigV2(request: {
  feature_flags: RemoteConfigFlagRequest[];
}): Promise<RemoteFlags> {
  const { data } = await post<{ feature_flag_list?: RemoteFlags | null }>(
    '/v1/feature-flags',
    request,
    onDirectory(),
  );
  return notEmpty(data?.feature_flag_list);
}

export async function getRemoteConfigFromAdminDash(keys: string[]): Promise<Partial<AdminDashConfig>> {
  const { data } = await post<{ data?: Partial<AdminDashConfig> | null } | null>(
    '/v1/admin-dash-config',
    { include_keys: keys },
    onDirectory(only(http.StatusOK)),
  );
  return notEmpty(data?.data);
}

/** The older flags. */
export const getRemoteConfig = async () => (await ask<RemoteFlags | null>('/v1/remote-config')) ?? {};
export const getCohortGroups = async () => (await ask<string[] | null>('/v1/cohorts')) ?? [];
export const getCohortGroupTags = async () => (await ask<string[] | null>('/v1/cohort-tags')) ?? [];

export async function postForceUpdate(request: {
  version: string;
  user_mobile_os: 'ios' | 'android';
}): Promise<{ status?: string }> {
  return (await post<{ status?: string }>('/v1/force-update', request, onDirectory())).data ?? {};
}

// Calls about the account.

export const fetchUnderwriting = async () =>
  notEmpty((await get<Underwriting | ''>('/v1/virtualcard/underwriting')).data);

export async function loadNonEUAdditionalFeaturesData(): Promise<{ vorplaUpStatus: VorplaUpStatus }> {
  return { vorplaUpStatus: await getVorplaUpStatus() };
}

export const getSubscriptionAlertId = async () =>
  notEmpty((await get<SubscriptionAlert[] | ''>('/v1/subscription/alerts', only(http.StatusOK))).data);

export async function postSubscriptionAlertSeen(shopperAlertId: string): Promise<void> {
  const request = { shopper_alert_id: shopperAlertId };
  notEmpty((await post('/v1/subscription/alerts/seen', request, only(http.StatusOK))).data);
}

export async function submitFeedback(feedback: Feedback[]): Promise<void> {
  await post('/v1/feedback', feedback, only(http.StatusOK));
}

export const getIsUserRequireOrbix = async (id = ''): Promise<boolean> =>
  !!(
    await get<{ is_orbix_required?: boolean }>('/v1/orbix-required', {
      params: { id },
    })
  ).data.is_orbix_required;

/** Script templates for the in-app browser, by name. */
export const getAutofillScripts = async (names: string[]) =>
  (await ask<{ scripts: Record<string, string> }>('/v1/autofill-scripts', { names: names.join(',') }))
    .scripts;

export const getNotifications = async () => (await ask<UserAsk[] | null>('/v1/notifications')) ?? [];

export async function clickNotification(askId: number): Promise<void> {
  await post(`/v1/notifications/${encodeURIComponent(askId)}/click`, {}, onDirectory());
}

export async function deleteNotification(askId: number): Promise<void> {
  await del(`/v1/notifications/${encodeURIComponent(askId)}`, onDirectory());
}
