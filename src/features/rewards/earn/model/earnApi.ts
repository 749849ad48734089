/*
 * Talks to the offers partner's endpoints through the shared HTTP client and gives the answers
 * their types. The four searches come from one factory that fixes the path first and takes the
 * query later, so the sagas can choose between the full-account and the anonymous version. Lists
 * of offers go through one reader, while claiming, unclaiming and checking in hand back the
 * client's result as it is. Nothing here catches a failure: that is left to the caller.
 */
import type { Position } from '@/platform/location';
import { answerOf, list, listOf, type Read, record, text } from '@/core/http/answer';
import { del, get, post } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import type { EarnOfferMap, LinkedCard, OfferCategoryRecord, OffersQuery, UserCoordinates } from './types';

const PARTNER = '/rewards/v1/upside';
/**
 * Narrows success to a 200. Another 2xx then counts as a failure, which `errorCodeOf` in the sagas
 * reports by its status.
 */
const ok = accept(http.StatusOK);

/**
 * `discounts` has to be a list, since `gasSavings` calls `flatMap` on it without a check.
 */
const offer = record<EarnOfferMap>({ offer_category: text, discounts: list, redemption_methods: list });
/** What lacks an id can be neither shown nor claimed. */
const offers: Read<EarnOfferMap[]> = (sent) =>
  listOf(offer)(sent).filter(({ uuid, location }) => uuid && location);

/**
 * `searchOffers('/offers/top')` gives a function that posts its query to
 * `/rewards/v1/upside/offers/top`.
 */
const searchOffers = (path: string) => (query: OffersQuery) =>
  answerOf(post(`${PARTNER}${path}`, query, ok), offers);

export const getOffers = searchOffers('/offers');
export const getTopOffers = searchOffers('/offers/top');
/** The two for shoppers without a full account. */
export const getAnonymousOffers = searchOffers('/anonymous/offers');
export const getAnonymousTopOffers = searchOffers('/anonymous/offers/top');

/**
 * Has no anonymous twin: the saga answers other shoppers with an empty list and doesn't call this.
 */
export const getClaimedOffers = (body: { coordinates: Position }) =>
  answerOf(post(`${PARTNER}/offers/claimed`, body, ok), offers);

export const getOfferCategories = () =>
  answerOf(get(`${PARTNER}/offers/categories`, ok), listOf(record<OfferCategoryRecord>()));

/**
 * Waits for the answer and drops it, as the success action carries no payload.
 */
export async function onboardUserToUpside(): Promise<void> {
  await post(`${PARTNER}/onboard`, {}, ok);
}

export const claimOffer = (body: { offer_uuid: string; location_uuid: string }) =>
  post(`${PARTNER}/offers/claim`, body);

/**
 * Encoded so that an id stays one segment of the path: `a/b` becomes `a%2Fb`.
 */
export const unclaimOffer = (offerUuid: string) => del(`${PARTNER}/offers/${encodeURIComponent(offerUuid)}`);

export const offerCheckIn = (body: { offer_uuid: string; user_coordinates: UserCoordinates }) =>
  post(`${PARTNER}/offers/check-in`, body);

/** Its parts in this order: "offer_uuid", "image_format", "image". */
export const offerCheckInReceipt = (form: FormData) =>
  post(`${PARTNER}/offers/check-in/receipt`, form, { headers: { 'Content-Type': 'multipart/form-data' } });

export const getCardDetails = () =>
  answerOf(get(`${PARTNER}/cards`), listOf(record<LinkedCard>({ last_four: text })));

/** As the service names its fields; see `fromAPIToModelEarningsBreakdown`. */
export type SentEarningsBreakdown = {
  /**
   * A total may be missing, and the mapper then puts 0. `categories` may not, as the mapper goes
   * through it unchecked.
   */
  total_earnings?: number;
  total_earnings_last_30_days?: number;
  categories: { title: string; amount: number; percentage: number }[];
};

export const getEarningsBreakdown = () =>
  answerOf(get('/v5/spends/earnings'), record<SentEarningsBreakdown>({ categories: list }));
