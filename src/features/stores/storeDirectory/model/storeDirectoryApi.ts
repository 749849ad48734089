/*
 * Sends the requests for stores, flags, notifications and some matters of the account, and turns
 * the answers into typed data. A list of stores usually runs through `askStores` and `ask`: they
 * add the base address of the directory, send the query and hand the answer to a reader, which
 * treats every store alike. Calls that don't go through `onDirectory` leave the base address to
 * the HTTP client. Nothing is cached and no error is caught here, so a failed request rejects to
 * the caller, who also has to pass the fraud mark each time.
 */
import type { AxiosRequestConfig } from 'axios';
import { ConfigMap } from '@/core/config/configMap';
import {
  answerOf,
  inField,
  list,
  listOf,
  optional,
  record,
  text,
  type Read,
  orEmpty,
} from '@/core/http/answer';
import { del, get, post, put } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import { currentLocale } from '@/core/i18n/i18n';
import { userAgentHeader } from './userAgentHeader';
import { getVorplaUpStatus } from '@/features/shopper/creditBuilding/model/vorplaUpApi';
import type { VorplaUpStatus } from '@/features/shopper/creditBuilding/model/types';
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

/**
 * Undefined stands for a parameter that is left out: axios doesn't put such values into the
 * address.
 */
type Query = Record<string, string | number | boolean | undefined>;

/**
 * The given config is spread last, so a caller could replace even the base address.
 */
const onDirectory = (config: AxiosRequestConfig = {}): AxiosRequestConfig => ({
  baseURL: ConfigMap.getCurrent().urls.vorplaDirectoryAPI,
  ...config,
});

/**
 * A piece of request config. `ask` spreads it among its own settings, while calls outside the
 * directory pass it alone.
 */
const ok = accept(http.StatusOK);

/** What a store may lose. It comes as null then, while a list that merely tells less of the store leaves it out. */
const passing = ['affiliate_link', 'affiliate_link_by_type', 'cashback_program', 'offer', 'offers'] as const;

/**
 * A null becomes an explicit undefined: merging this record into the known store (`learn` in
 * `storeDirectoryReducer.ts`) then clears the old value.
 */
const storeRecord: Read<Store> = (sent) => {
  // The comparison below is with null alone. A field that is missing stays missing, so a merge
  // keeps what was known: `offer: null` clears the old offer, no `offer` at all leaves it.
  const store = record<Store>({ name: text })(sent);
  for (const field of passing) if (store[field] === null) store[field] = undefined;
  return store;
};
/**
 * Lists read stores through this one reader, so the clearing of nulls holds for them as for a
 * single merchant.
 */
const stores = listOf(storeRecord);

/**
 * The shared way for reads from the directory. `passing` goes along as `nullSays` on each of them,
 * because in these fields a null carries a meaning that `storeRecord` needs to see.
 */
const ask = <T>(path: string, read: Read<T>, params?: Query, headers?: Record<string, string>): Promise<T> =>
  answerOf(get(path, onDirectory({ params, headers, nullSays: passing, ...ok })), read);

/**
 * For answers that wrap their stores in `results`. An endpoint that names the field otherwise has
 * to call `ask` itself.
 */
const askStores = (path: string, params: Query): Promise<Store[]> =>
  ask(path, inField('results', stores), params);

const fraudMark = (isFraudOrBlockListed: boolean): Query => ({
  'is-fraud-or-blocklisted': isFraudOrBlockListed,
});

/** What most special lists ask for. */
const listed = (isFraudOrBlockListed: boolean, query: Query): Query => ({
  locale: currentLocale(),
  'is-active': true,
  'omit-terms': true,
  ...fraudMark(isFraudOrBlockListed),
  ...query,
});

/**
 * Takes the term before the category, the other way round from `getStoresRequest`; two strings in
 * the wrong order would still compile. Flags that aren't given are sent as false, whereas an empty
 * term, the number 0 as category and the type `deal` become undefined and drop out. For deals the
 * caller therefore has to set `offersOnly`, or the list comes unfiltered.
 */
export const fetchStores = (
  search: string | undefined,
  code: string | number | undefined,
  limit: number | undefined,
  page: number | undefined,
  isFraudOrBlockListed: boolean,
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
    ...fraudMark(isFraudOrBlockListed),
    'only-favorites': favoritesOnly,
    'only-featured': featuredOnly,
    'only-offers': offersOnly,
    'only-premium': premiumOnly,
    'only-lumivo': lumivoOnly,
    'online-is-vc-supported': onlineIsVCSupported,
    'only-cashback': cashbackOnly,
  });

/**
 * Asks for the first ten stores with offers. It builds its query by hand, so unlike `listed` it
 * sends neither `is-active` nor `omit-terms`.
 */
export const getDealStores = (isFraudOrBlockListed: boolean) =>
  askStores('/v4/stores', {
    limit: 10,
    page: 1,
    'only-offers': true,
    locale: currentLocale(),
    ...fraudMark(isFraudOrBlockListed),
  });
/**
 * Like the deals, one page of ten, but restricted to active stores.
 */
export const getCashbackStores = (isFraudOrBlockListed: boolean) =>
  askStores('/v4/stores', {
    limit: 10,
    page: 1,
    'only-cashback': true,
    'is-active': true,
    locale: currentLocale(),
    ...fraudMark(isFraudOrBlockListed),
  });
/**
 * Sends no limit or page, so the service decides how many stores come. The same holds for the next
 * two lists.
 */
export const getDealsofTheWeekStores = (isFraudOrBlockListed: boolean) =>
  askStores('/v4/stores', listed(isFraudOrBlockListed, { 'store-type': 'deals_of_the_week' }));
export const getLongTermLendingStores = (isFraudOrBlockListed: boolean) =>
  askStores('/v4/stores', listed(isFraudOrBlockListed, { 'store-type': 'long_term_lending' }));
export const getInAppExclusiveStores = (isFraudOrBlockListed: boolean) =>
  askStores('/v4/stores', listed(isFraudOrBlockListed, { 'store-type': 'inappexclusive' }));
/**
 * The own query is spread last in `listed`, so what is given here would win over a shared
 * parameter of the same name.
 */
export const fetchPopularSearchesBrands = (isFraudOrBlockListed: boolean) =>
  askStores('/v4/stores', listed(isFraudOrBlockListed, { limit: 20, 'only-popular-searches': true }));
/** `ids`: advertiser ids of the ad feed, joined with commas. */
export const fetchStoresByAMPIDs = (ids: string, isFraudOrBlockListed: boolean) =>
  askStores('/v4/stores', listed(isFraudOrBlockListed, { 'ad-marketplace-ids': ids }));

export async function fetchShopOurTopBrands(isFraudOrBlockListed: boolean): Promise<TopBrands> {
  // The query is built before the wait for the header, so it carries the locale of the moment of
  // the call.
  const query = listed(isFraudOrBlockListed, { limit: 12, 'only-top-brands': true });
  // The stores inside the brands go through the same reader as the plain lists, so their nulls
  // clear old values too.
  const brands = orEmpty(record<TopBrands>({ stores }));
  return ask('/v4/stores/shop-top-brands', brands, query, await userAgentHeader());
}

/**
 * This list and the next three send the fraud mark and nothing else: no locale, no limit, no
 * filter for active stores.
 */
export const fetchFeaturedStoresV4 = (isFraudOrBlockListed: boolean) =>
  askStores('/v4/stores/featured', fraudMark(isFraudOrBlockListed));
export const fetchFavoriteStoresV4 = (isFraudOrBlockListed: boolean) =>
  askStores('/v4/stores/favorites', fraudMark(isFraudOrBlockListed));
export const fetchRecentOrdersStores = (isFraudOrBlockListed: boolean) =>
  askStores('/v4/stores/recent-orders', fraudMark(isFraudOrBlockListed));
export const getGiftCardStores = (isFraudOrBlockListed: boolean) =>
  askStores('/v4/stores/gift-cards', fraudMark(isFraudOrBlockListed));
/**
 * Its stores lie under `stores` instead of `results`, and no fraud mark is sent.
 */
export const getRecommendedStores = () => ask('/v4/stores/recommended', inField('stores', stores));
export const getStoreTypes = () => ask('/v4/store-types', list<StoreType>);
/**
 * The capital in `Stores` is the field's name in the answer. Written small, the reader would no
 * longer reach the nested stores.
 */
export const getCategoryStores = () =>
  ask('/v4/categories', listOf(record<CategoryStores>({ Stores: stores })));

/** Rejects with a 404 when the shopper may not use the store. */
export const getMerchant = (merchantUuid: string) =>
  ask(`/v4/merchants/${encodeURIComponent(merchantUuid)}`, storeRecord);

export async function setFavoriteStore(storeId: number | string, isFavorite: boolean): Promise<void> {
  // The id may be a string, so it is encoded: a slash in it would otherwise change the path.
  const path = `/v4/stores/${encodeURIComponent(storeId)}/favorite`;
  // The answer is dropped. The caller learns of success by the promise resolving and of failure by
  // its rejecting.
  await put(path, { is_favorite: isFavorite }, onDirectory());
}

/** Nothing: the store pays no commission now, so there is no session. */
export const fetchAffiliateSession = (merchantUuid: string, affiliateCategory?: string) =>
  answerOf(
    post(
      '/v1/affiliate-session',
      { merchant_uuid: merchantUuid, affiliate_category: affiliateCategory },
      onDirectory(),
    ),
    optional(record<AffiliateSession>()),
  );

/** For the hand-over of the session to a web page: see `getClientTokenUrl`. */
export async function postAuthorizationCodeRequest(codeChallenge: string): Promise<string> {
  const request = { code_challenge: codeChallenge };
  const code = await answerOf(
    post('/v4/users/authorization-code', request, ok),
    inField('authorization_code', text),
  );
  // An answer without a usable code becomes a rejection here, so callers can rely on a string that
  // isn't empty.
  if (!code) throw new Error('The answer has no code');
  return code;
}

// Flags, texts and groups by which the service steers the app.

const flags = record<RemoteFlags>();

/** A flag that is answered with null is off. One that isn't answered keeps its value. */
export async function getRemoteConfigV2(request: {
  feature_flags: RemoteConfigFlagRequest[];
}): Promise<RemoteFlags> {
  // The names asked for are passed on as `nullSays`, so that a null for one of them can be told
  // from a flag that wasn't answered.
  const nullSays = request.feature_flags.map(({ name }) => name);
  const answered = await answerOf(
    post('/v1/feature-flags', request, onDirectory({ nullSays })),
    inField('feature_flag_list', flags),
  );
  // An answer of `{ a: null, b: 0 }` becomes `{ a: false, b: 0 }`: `??` replaces null but keeps 0
  // and false. A flag that wasn't answered gets no entry, so merging the result leaves its old
  // value alone.
  return Object.fromEntries(Object.entries(answered).map(([name, value]) => [name, value ?? false]));
}

/**
 * The result is typed as partial, so callers have to reckon with a key they asked for being
 * absent.
 */
export const getRemoteConfigFromAdminDash = (keys: string[]) =>
  answerOf(
    post('/v1/admin-dash-config', { include_keys: keys }, onDirectory(ok)),
    inField('data', record<Partial<AdminDashConfig>>()),
  );

/** The older flags. */
export const getRemoteConfig = () => ask('/v1/remote-config', orEmpty(flags));
export const getCohortGroups = () => ask('/v1/cohorts', list<string>);
export const getCohortGroupTags = () => ask('/v1/cohort-tags', list<string>);

/**
 * `status` may be missing from the answer, which callers have to allow for.
 */
export const postForceUpdate = (request: { version: string; user_mobile_os: 'ios' | 'android' }) =>
  answerOf(post('/v1/force-update', request, onDirectory()), record<{ status?: string }>());

// Calls about the account.

export const fetchUnderwriting = () => answerOf(get('/v1/virtualcard/underwriting'), record<Underwriting>());

/**
 * Wraps the one result in an object under its name. A failure of the inner call rejects this one
 * as well.
 */
export async function loadNonEUAdditionalFeaturesData(): Promise<{ vorplaUpStatus: VorplaUpStatus }> {
  return { vorplaUpStatus: await getVorplaUpStatus() };
}

export const getSubscriptionAlertId = () =>
  answerOf(get('/v1/subscription/alerts', ok), list<SubscriptionAlert>);

/**
 * Marks a single alert by its `shopper_alert_id`. The held alerts are not touched by this call.
 */
export async function postSubscriptionAlertSeen(shopperAlertId: string): Promise<void> {
  await post('/v1/subscription/alerts/seen', { shopper_alert_id: shopperAlertId }, ok);
}

/**
 * The entries go in one request with the bare array as body, so they succeed or fail together.
 */
export async function submitFeedback(feedback: Feedback[]): Promise<void> {
  await post('/v1/feedback', feedback, ok);
}

/**
 * The double negation covers a missing field as well: the shopper then counts as not required. A
 * failed request still rejects and doesn't become false.
 */
export const getIsUserRequireOrbix = async (id = ''): Promise<boolean> =>
  !!(await answerOf(get('/v1/orbix-required', { params: { id } }), record<{ is_orbix_required?: boolean }>()))
    .is_orbix_required;

/** Script templates for the in-app browser, by name. */
export const getAutofillScripts = (names: string[]) =>
  ask('/v1/autofill-scripts', inField('scripts', record<Record<string, string>>()), {
    names: names.join(','),
  });

export const getNotifications = () => ask('/v1/notifications', list<UserAsk>);

/**
 * The body is empty because the path already says which notification was clicked.
 */
export async function clickNotification(askId: number): Promise<void> {
  await post(`/v1/notifications/${encodeURIComponent(askId)}/click`, {}, onDirectory());
}

/**
 * Resolves without a value, so a caller that holds the list has to take the entry out itself.
 */
export async function deleteNotification(askId: number): Promise<void> {
  await del(`/v1/notifications/${encodeURIComponent(askId)}`, onDirectory());
}
