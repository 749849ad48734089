/*
 * Builds the requests of the plans' service and turns their answers into this feature's types.
 * Reads go through `answerOf` with a reader such as `plan` or `subscriptionProduct`, and these
 * nest: a product reads its plans, a held subscription its one optional plan. Most writes return
 * the bare call, so what they send back isn't read here. The functions keep no state; the sagas
 * call them and put the results in the store.
 */
import { answerOf, inField, list, listOf, optional, type Read, record, text } from '@/core/http/answer';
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
 * Encodes each segment by itself, so a slash inside an id can't split the path: `path('products',
 * 'a/b')` gives `/v1/subscription/v1/products/a%2Fb`. A query has to be added after the call,
 * since a `?` passed as a segment would be encoded too.
 */
const path = (...segments: string[]) => `/v1/subscription/v1/${segments.map(encodeURIComponent).join('/')}`;
/** The plans' service speaks English and Spanish. */
const locale = () => `locale=${currentLocale() === 'es-US' ? 'es' : 'en'}`;
/**
 * Turns a choice into the body's field names. Both ways of joining share it.
 */
const chosen = ({ planId, productId }: PlanChoice) => ({ product_id: productId, plan_id: planId });

const plan = record<SubscriptionPlan>({ Promotions: list });
export const subscriptionProduct = record<SubscriptionProduct>({ Plans: listOf(plan), Entitlements: list });

const held = record<UserSubscription>({ Plan: optional(plan), Entitlements: list });
/** A plan that names no end lasts until it would have been renewed. */
const subscription: Read<UserSubscription> = (sent) => {
  // The plain reader runs first, so the fallback below works on a record whose shape is already
  // settled.
  const whole = held(sent);
  // `||` rather than `??`, so an empty `EndDate` falls back as a missing one does. Readers of the
  // date then need no fallback of their own.
  return { ...whole, EndDate: whole.EndDate || whole.RenewalDate };
};

export const getSubscriptionProducts = () =>
  answerOf(get(`${path('products')}?${locale()}`), listOf(subscriptionProduct));

export const getSubscriptionProduct = (id: string) =>
  answerOf(get(`${path('products', id)}?${locale()}`), subscriptionProduct);

export const getSubscriptionProductPlans = (id: string) =>
  answerOf(get(`${path('products', id, 'plans')}?${locale()}`), listOf(plan));

export const getSubscriptionProductPlan = ({ planId, productId }: PlanChoice) =>
  answerOf(get(`${path('products', productId, 'plans', planId)}?${locale()}`), plan);

/** Answers the address of a page on which the plan can be joined. */
export async function createSubscriptionCheckout(choice: PlanChoice): Promise<string> {
  // Written out because `path` always begins with the v1 prefix, and this checkout is under v2.
  const call = post('/v1/subscription/v2/checkouts', chosen(choice));
  const address = await answerOf(call, inField('checkout_url', text));
  // An empty address becomes a failure here, so a caller never gets a blank page to open.
  if (!address) throw new Error('A plan’s checkout came without its address');
  return address;
}

/** Joins, and charges the shopper's default card. */
export const createSubscriptionCheckoutV2 = ({ user_id, ...choice }: PlanChoice & { user_id: string }) =>
  post(path('users', user_id, 'subscription'), chosen(choice));

/** Whether the back end knows of the new plan. */
export const getWaitForSubscriptionCompletion = () =>
  answerOf(
    get(path('users', 'me', 'subscriptions', 'new-subscription', 'wait')),
    inField('ready', (sent) => sent === true),
  );

export const getUserSubscriptions = (user: string) =>
  answerOf(get(`${path('users', user, 'subscriptions')}?active=true&${locale()}`), listOf(subscription));

/**
 * The reason goes along as the request's `data`, and is undefined where the member gave none.
 */
export const cancelSubscription = ({ planId, userID, cancelReasonData }: Cancellation) =>
  del(path('users', userID, 'subscriptions', planId), { data: cancelReasonData });

type Held = { userId: string; subscriptionId: string };

export const reactivateSubscriptionPlan = ({ userId, subscriptionId }: Held) =>
  patch(`${path('users', userId, 'subscriptions', subscriptionId)}?${locale()}`, { status: 'active' });

/** Another price of the same product, from the next renewal on. Nothing is charged now. */
export const changeSubscriptionPlan = ({ userId, subscriptionId, planId }: Held & { planId: string }) =>
  patch(path('users', userId, 'subscriptions', subscriptionId), { plan_id: planId });

export const getCancelSubscriptionReason = ({ productID }: { productID: string }) =>
  answerOf(
    get(`${path('products', productID, 'cancel-reasons')}?${locale()}`),
    listOf(record<CancelReason>()),
  );

/** Despite its name, this sends why the shopper left. */
export const getSubscriptionCancelReason = (user: string, subscription: string, answer: CancelReasonData) =>
  post(path('users', user, 'subscriptions', subscription, 'cancel-reason'), answer);

const joinCohort = (user: string, cohort: string) => post(path('users', user, 'cohorts', cohort), {});

export const joinSubscriptionWaitlist = ({ userId, cohort }: { userId: string; cohort: string }) =>
  joinCohort(userId, cohort);

export const getSubscriptionRenewOffer = (user: string) =>
  answerOf(get(path('users', user, 'offer', 'renew')), listOf(record<SubscriptionRenewOffer>()));

/**
 * Claiming is the same request as joining a waitlist: the user's id first, then the offer's
 * `AcceptCohort`.
 */
export const claimSubscriptionRenewOffer = joinCohort;

export const getPerks = (user: string, type: string) =>
  answerOf(
    get(`${path('users', user, 'offer', 'perk')}?type=${encodeURIComponent(type)}`),
    listOf(record<SubscriptionPerk>()),
  );

export const updatePerk = (user: string, cohort: string, status: PerkStatus) =>
  patch(path('users', user, 'offer', 'perk', cohort), { status });

/**
 * The address lies outside the prefix that `path` adds, so the user's id is encoded by hand.
 */
export const getAvibraJoinBenefitsURL = (user: string) =>
  answerOf(get(`/subscription/users/${encodeURIComponent(user)}/benefits`), record<{ url?: string }>());
