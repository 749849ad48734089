import { get, post } from '@/core/http/client';
import type {
  GiveawaySubscriptionsStatus,
  GiveawayWinner,
  MarketingGiveaway,
} from '@/features/shopper/profile/model/accountTypes';

type GiveawayId = string | number;

const encode = encodeURIComponent;
const GIVEAWAYS = '/v3/tracking/marketing-giveaways';
const SUBSCRIPTIONS = `${GIVEAWAYS}/subscriptions`;
const pathOf = (id: GiveawayId) => `${GIVEAWAYS}/${encode(id)}`;
const optInOf = (slug: string, user_uuid: string) =>
  `${GIVEAWAYS}/slugs/${encode(slug)}/opt-ins/${encode(user_uuid)}`;

/** A 403 says that the giveaway isn't for this shopper. */
export async function getGiveaway(id: GiveawayId, abVariant?: string): Promise<MarketingGiveaway> {
  const headers = { 'Include-Slugs': 'current', ...(abVariant && { 'ab-variant': abVariant }) };
  return (await get<MarketingGiveaway>(pathOf(id), { headers })).data;
}

/** Whether the shopper has opted in. */
export const getGiveawayStatus = async (slug: string, user_uuid: string) =>
  (await get<{ exists: boolean }>(`${optInOf(slug, user_uuid)}/exists`)).data.exists;

export async function optInGiveaway(user_uuid: string, slug: string, id?: GiveawayId): Promise<void> {
  const path = id ? `${pathOf(id)}/opt-ins` : optInOf(slug, user_uuid);
  await post(path, { user_uuid, opt_in_time_utc: new Date().toISOString() });
}

export const getGiveawayWinners = async (id: GiveawayId) =>
  (await get<GiveawayWinner[]>(`${pathOf(id)}/winners`)).data;

export const getGiveawayEntries = async (id: GiveawayId) =>
  (await get<number>(`${pathOf(id)}/users/entries`)).data;

export const getGiveawaySubscriptionsStatus = async (id: GiveawayId) =>
  (await get<GiveawaySubscriptionsStatus>(`${SUBSCRIPTIONS}?giveaway_id=${encode(id)}`)).data;

/** `country_code` is the dialling code. */
export async function setSMSSubscription(country_code: string, number: string): Promise<void> {
  await post(SUBSCRIPTIONS, { country_code, number, subscribe_sms: true });
}

export async function setEmailSubscription(email: string): Promise<void> {
  await post(SUBSCRIPTIONS, { email, subscribe_email: true });
}
