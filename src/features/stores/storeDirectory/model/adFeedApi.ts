/*
 * Asks the ad partner's feed for sponsored tiles, text ads and product ads. The exported functions
 * only choose the parameters, and ask sends them with the user agent header and has the answer
 * read. The first function uses a path of its own; the others go through suggest, which adds the
 * path and partner name they share.
 */
import { ConfigMap } from '@/core/config/configMap';
import { answerOf, record, type Read } from '@/core/http/answer';
import { uninterceptedHttpClient } from '@/core/http/client';
import { getStoreUrl } from '@/core/utils/storeListing';
import type { AdMarketplaceAd } from './types';
import { userAgentHeader } from './userAgentHeader';

/** The partner's answers. No tokens go there: it isn't our service. */
type Ads = AdMarketplaceAd[];
/**
 * Any of the lists may be missing from an answer, so callers have to allow for undefined.
 */
type SuggestAnswer = { paid_suggestions?: Ads; text_ads?: Ads; product_ads?: Ads };

type Search = { qt?: string; sub1?: string; maxResults?: number };

type Params = Record<string, string | number | undefined>;

async function ask<T>(path: string, read: Read<T>, params: Params): Promise<T> {
  // The header is awaited before the request is made, so if it can't be had, ask rejects and
  // nothing is sent. The base address is read anew for each call.
  const call = uninterceptedHttpClient.get<unknown>(path, {
    baseURL: ConfigMap.getCurrent().urls.adFeedURL,
    params,
    headers: await userAgentHeader(),
    withCredentials: false,
  });
  return answerOf(call, read);
}

/**
 * The caller's parameters are spread last and would win over the partner name.
 */
const suggest = (params: Params) =>
  ask('/is', record<SuggestAnswer>(), { partner: 'vorplainstantsuggest', ...params });

/** The partner wants the referrer encoded once more than the query encodes it. */
const referrer = () => ({ rfr: encodeURIComponent(getStoreUrl()) });

/**
 * Takes no search text and sends no referrer; the number of results is fixed at 5.
 */
export const fetchAdMarketPlaceFindStoreTiles = ({
  sub1,
  sub2,
  apiVersion,
}: {
  sub1?: string;
  sub2?: string;
  apiVersion?: string;
}) =>
  ask('/tiles', record<{ tiles?: Ads }>(), {
    partner: 'vorplatilesapi',
    sub1,
    sub2,
    results: 5,
    v: apiVersion,
  });

export const fetchAdMarketPlaceFindStoreTilesV2 = ({ qt, sub1 }: Search) =>
  suggest({ sub1, sub2: 'tile', 'results-ta': 4, v: '1.4', qt, ...referrer() });

/**
 * Unlike V2 it lets the caller set the number of results. A maxResults of 0 counts as missing and
 * gives 5.
 */
export const fetchAdMarketPlaceFindStoreTilesV3 = ({ qt, sub1, maxResults }: Search) =>
  suggest({ sub1, sub2: 'tile', 'results-ta': maxResults || 5, v: '2.0', qt, ...referrer() });

/**
 * The only one of the suggest requests without sub2 and a referrer. It also asks for its count by
 * another parameter than the later versions do.
 */
export const fetchAdMarketPlaceSuggestTextAds = ({ qt, sub1 }: Search) =>
  suggest({ qt, sub1, 'results-ps': 3, v: '1.4' });

export const fetchAdMarketPlaceSuggestTextAdsV2 = ({ qt, sub1 }: Search) =>
  suggest({ qt, sub1, sub2: 'text', 'results-ta': 4, v: '1.4', ...referrer() });

export const fetchAdMarketPlaceSuggestTextAdsV3 = ({ qt, sub1, maxResults }: Search) =>
  suggest({ qt, sub1, sub2: 'text', 'results-ta': maxResults || 4, v: '2.0', ...referrer() });

/**
 * Product ads have a count parameter of their own, which is 12 if maxResults is missing or 0.
 */
export const fetchAdMarketPlaceSuggestProductAds = ({ qt, sub1, maxResults }: Search) =>
  suggest({ qt, sub1, sub2: 'shoppingads', 'results-pa': maxResults || 12, v: '2.0', ...referrer() });
