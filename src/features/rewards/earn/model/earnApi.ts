import type { Position } from '@/platform/location';
import { del, get, post } from '@/core/http/client';
import { accept, http } from '@/core/http/status';
import type { EarnOfferMap, LinkedCard, OfferCategoryRecord, OffersQuery, UserCoordinates } from './types';

const PARTNER = '/rewards/v1/upside';
const ok = accept(http.StatusOK);

type Sent<T> = { [Field in keyof T]?: T[Field] | null };

/** What lacks an id can be neither shown nor claimed. Whatever else is missing, the lists of an offer are there. */
function readOffers(answer: Sent<EarnOfferMap>[] | null | undefined): EarnOfferMap[] {
  if (!Array.isArray(answer)) return [];
  return answer.flatMap((offer) =>
    offer?.uuid && offer.location
      ? [
          {
            ...(offer as EarnOfferMap),
            offer_category: offer.offer_category ?? '',
            discounts: offer.discounts ?? [],
            redemption_methods: offer.redemption_methods ?? [],
          },
        ]
      : [],
  );
}

const searchOffers = (path: string) => async (query: OffersQuery) =>
  readOffers((await post<EarnOfferMap[]>(`${PARTNER}${path}`, query, ok)).data);

export const getOffers = searchOffers('/offers');
export const getTopOffers = searchOffers('/offers/top');
/** The two for shoppers without a full account. */
export const getAnonymousOffers = searchOffers('/anonymous/offers');
export const getAnonymousTopOffers = searchOffers('/anonymous/offers/top');

export const getClaimedOffers = async (body: { coordinates: Position }) =>
  readOffers((await post<EarnOfferMap[]>(`${PARTNER}/offers/claimed`, body, ok)).data);

export const getOfferCategories = async () =>
  (await get<OfferCategoryRecord[] | null>(`${PARTNER}/offers/categories`, ok)).data ?? [];

export async function onboardUserToUpside(): Promise<void> {
  await post(`${PARTNER}/onboard`, {}, ok);
}

export const claimOffer = (body: { offer_uuid: string; location_uuid: string }) =>
  post(`${PARTNER}/offers/claim`, body);

export const unclaimOffer = (offerUuid: string) => del(`${PARTNER}/offers/${encodeURIComponent(offerUuid)}`);

export const offerCheckIn = (body: { offer_uuid: string; user_coordinates: UserCoordinates }) =>
  post(`${PARTNER}/offers/check-in`, body);

/** Its parts in this order: "offer_uuid", "image_format", "image". */
export const offerCheckInReceipt = (form: FormData) =>
  post(`${PARTNER}/offers/check-in/receipt`, form, { headers: { 'Content-Type': 'multipart/form-data' } });

export const getCardDetails = async () => (await get<LinkedCard[] | null>(`${PARTNER}/cards`)).data ?? [];

/** As the service names its fields; see `fromAPIToModelEarningsBreakdown`. */
export type SentEarningsBreakdown = {
  total_earnings: number;
  total_earnings_last_30_days: number;
  categories: { title: string; amount: number; percentage: number }[];
};

export const getEarningsBreakdown = async () =>
  (await get<SentEarningsBreakdown>('/v5/spends/earnings')).data;
