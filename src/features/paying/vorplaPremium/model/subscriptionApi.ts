/*
 * Wraps the requests of the subscription service, from listing plans to joining, changing and
 * leaving them. Small helpers build the address, add the language and unwrap the answer, so most
 * functions are one line that names a path and a type. Reads hand back the data itself, whereas
 * most writes hand back whatever the client answers. Nothing is cached or retried here, and a
 * request that rejects also rejects for the caller.
 */
import { del, get, patch, post } from '@/core/http/client';
import { currentLocale } from '@/core/i18n/i18n';
import type {
  CancelReason,
  CancelReasonData,
  PerkStatus,
  SubscriptionPerk,
  SubscriptionPlan,
  SubscriptionProduct,
  SubscriptionRenewOffer,
  UserSubscription,
} from './types';
import type { Cancellation, PlanChoice } from './vorplaPremiumSlice';

/**
 * Encodes each segment by itself, so an id holding a slash stays one segment: "a/b" under products
 * ends in "products/a%2Fb". A query has to be added outside, since its question mark would be
 * encoded too.
 */
const path = (...segments: string[]) => `/v1/subscription/v1/${segments.map(encodeURIComponent).join('/')}`;
/** The plans' service speaks English and Spanish. */
const locale = () => `locale=${currentLocale() === 'es-US' ? 'es' : 'en'}`;
/**
 * The type argument is a promise to the compiler; the answer is not checked against it at run
 * time.
 */
const read = async <Answer>(url: string) => (await get<Answer>(url)).data;
/**
 * Turns a null body into an empty list, so callers can loop without a check. A failed request
 * still rejects and does not pass for an empty list.
 */
const readList = async <Item>(url: string) => (await read<Item[] | null>(url)) || [];
/**
 * Translates the app's field names to those of the service. It copies just these two, so other
 * fields of the choice are not sent.
 */
const chosen = ({ planId, productId }: PlanChoice) => ({ product_id: productId, plan_id: planId });

export const getSubscriptionProducts = () => readList<SubscriptionProduct>(`${path('products')}?${locale()}`);

export const getSubscriptionProduct = (id: string) =>
  read<SubscriptionProduct>(`${path('products', id)}?${locale()}`);

export const getSubscriptionProductPlans = (id: string) =>
  readList<SubscriptionPlan>(`${path('products', id, 'plans')}?${locale()}`);

export const getSubscriptionProductPlan = ({ planId, productId }: PlanChoice) =>
  read<SubscriptionPlan>(`${path('products', productId, 'plans', planId)}?${locale()}`);

/** Answers the address of a page on which the plan can be joined. */
export async function createSubscriptionCheckout(choice: PlanChoice): Promise<string> {
  const { data } = await post<{ checkout_url?: string }>('/v1/subscription/v2/checkouts', chosen(choice));
  // Catches an empty address as well as a missing one, so the caller gets a usable string or an
  // error.
  if (!data.checkout_url) throw new Error('A plan’s checkout came without its address');
  return data.checkout_url;
}

/** Joins, and charges the shopper's default card. */
export const createSubscriptionCheckoutV2 = ({ user_id, ...choice }: PlanChoice & { user_id: string }) =>
  post(path('users', user_id, 'subscription'), chosen(choice));

/**
 * Asks for "me" and needs no user id. The ready field is optional, so callers have to cope with
 * undefined.
 */
export const getWaitForSubscriptionCompletion = () =>
  read<{ ready?: boolean }>(path('users', 'me', 'subscriptions', 'new-subscription', 'wait'));

export const getUserSubscriptions = (user: string) =>
  readList<UserSubscription>(`${path('users', user, 'subscriptions')}?active=true&${locale()}`);

/**
 * The reason travels as the data of the delete request, not in its address.
 */
export const cancelSubscription = ({ planId, userID, cancelReasonData }: Cancellation) =>
  del(path('users', userID, 'subscriptions', planId), { data: cancelReasonData });

type Held = { userId: string; subscriptionId: string };

/**
 * Patches the same address as changeSubscriptionPlan; the body decides which of the two happens.
 */
export const reactivateSubscriptionPlan = ({ userId, subscriptionId }: Held) =>
  patch(`${path('users', userId, 'subscriptions', subscriptionId)}?${locale()}`, { status: 'active' });

/** Another price of the same product, from the next renewal on. Nothing is charged now. */
export const changeSubscriptionPlan = ({ userId, subscriptionId, planId }: Held & { planId: string }) =>
  patch(path('users', userId, 'subscriptions', subscriptionId), { plan_id: planId });

export const getCancelSubscriptionReason = ({ productID }: { productID: string }) =>
  readList<CancelReason>(`${path('products', productID, 'cancel-reasons')}?${locale()}`);

/** Despite its name, this sends why the shopper left. */
export const getSubscriptionCancelReason = (user: string, subscription: string, answer: CancelReasonData) =>
  post(path('users', user, 'subscriptions', subscription, 'cancel-reason'), answer);

/**
 * The cohort stands in the address, so the body is empty. Waiting lists and renewal offers both
 * come down to this call.
 */
const joinCohort = (user: string, cohort: string) => post(path('users', user, 'cohorts', cohort), {});

export const joinSubscriptionWaitlist = ({ userId, cohort }: { userId: string; cohort: string }) =>
  joinCohort(userId, cohort);

export const getSubscriptionRenewOffer = (user: string) =>
  readList<SubscriptionRenewOffer>(path('users', user, 'offer', 'renew'));

/**
 * Takes user and cohort by position, unlike joinSubscriptionWaitlist, which takes an object. Two
 * strings in the wrong order would still compile.
 */
export const claimSubscriptionRenewOffer = joinCohort;

/**
 * The type stands in the query, which path does not cover, and so is encoded here.
 */
export const getPerks = (user: string, type: string) =>
  readList<SubscriptionPerk>(`${path('users', user, 'offer', 'perk')}?type=${encodeURIComponent(type)}`);

export const updatePerk = (user: string, cohort: string, status: PerkStatus) =>
  patch(path('users', user, 'offer', 'perk', cohort), { status });

/**
 * Does not go through path, so it has to encode the user id itself. The url may be missing and,
 * unlike at checkout, that raises no error.
 */
export const getAvibraJoinBenefitsURL = (user: string) =>
  read<{ url?: string }>(`/subscription/users/${encodeURIComponent(user)}/benefits`);
