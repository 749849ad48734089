/*
 * Reads giveaways and records opt-ins and subscriptions for them. The path helpers build addresses
 * by giveaway id or by slug and shopper, and encode each value put into them, so that a slash or
 * question mark can't change the path. Reads are shaped by the answer readers; writes wait for the
 * call and return nothing.
 */
import { answerOf, list, listOf, optional, record } from '@/core/http/answer';
import { get, post } from '@/core/http/client';
import type { GiveawaySubscriptionsStatus, GiveawayWinner, MarketingGiveaway } from './giveawayTypes';

type GiveawayId = string | number;

const encode = encodeURIComponent;
const GIVEAWAYS = '/v3/tracking/marketing-giveaways';
const SUBSCRIPTIONS = `${GIVEAWAYS}/subscriptions`;
const pathOf = (id: GiveawayId) => `${GIVEAWAYS}/${encode(id)}`;
const optInOf = (slug: string, user_uuid: string) =>
  `${GIVEAWAYS}/slugs/${encode(slug)}/opt-ins/${encode(user_uuid)}`;

/** A 403 says that the giveaway isn't for this shopper. */
export function getGiveaway(id: GiveawayId, abVariant?: string): Promise<MarketingGiveaway> {
  // A missing or empty variant leaves its header out.
  const headers = { 'Include-Slugs': 'current', ...(abVariant && { 'ab-variant': abVariant }) };
  return answerOf(get(pathOf(id), { headers }), record<MarketingGiveaway>({ giveaway_slugs: list }));
}

/** Whether the shopper has opted in. */
export async function getGiveawayStatus(slug: string, user_uuid: string): Promise<boolean> {
  const call = get(`${optInOf(slug, user_uuid)}/exists`);
  // An answer without `exists` counts as not opted in.
  return !!(await answerOf(call, record<{ exists?: boolean }>())).exists;
}

export async function optInGiveaway(user_uuid: string, slug: string, id?: GiveawayId): Promise<void> {
  // The id wins when there is one; an id of 0 or an empty text counts as none and leads to the
  // slug's path.
  const path = id ? `${pathOf(id)}/opt-ins` : optInOf(slug, user_uuid);
  await post(path, { user_uuid, opt_in_time_utc: new Date().toISOString() });
}

export const getGiveawayWinners = (id: GiveawayId) =>
  answerOf(get(`${pathOf(id)}/winners`), listOf(record<GiveawayWinner>()));

/**
 * Gives 0 when the answer holds no number of entries.
 */
export const getGiveawayEntries = async (id: GiveawayId) =>
  (await answerOf(get(`${pathOf(id)}/users/entries`), optional(Number))) ?? 0;

export const getGiveawaySubscriptionsStatus = (id: GiveawayId) =>
  answerOf(get(`${SUBSCRIPTIONS}?giveaway_id=${encode(id)}`), record<GiveawaySubscriptionsStatus>());

/** `country_code` is the dialling code. */
export async function setSMSSubscription(country_code: string, number: string): Promise<void> {
  // Posts to the same path as the email subscription; the body's fields tell the two apart.
  await post(SUBSCRIPTIONS, { country_code, number, subscribe_sms: true });
}

export async function setEmailSubscription(email: string): Promise<void> {
  await post(SUBSCRIPTIONS, { email, subscribe_email: true });
}
