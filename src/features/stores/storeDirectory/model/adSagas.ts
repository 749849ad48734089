/*
 * Answers each request for marketplace ads with the ads and the directory's stores that belong to
 * them. A worker first asks the feed, then passes the ads' ids to the directory, and returns both
 * in the shape its success action takes. The first versions ask the directory even with an empty
 * list, the later ones skip that call. V2 and V3 of one search name each other's request in
 * `takeUntilReset`, since they write to the same list.
 */
import { call, select } from 'typed-redux-saga';
import { takeUntilReset, watchRequest } from '@/core/store/watchRequest';
import { selectIsBof } from '@/features/shopper/profile/model/profileSelectors';
import { fetchStoresByAMPIDs } from './storeDirectoryApi';
import * as slice from './storeDirectorySlice';
import type { AdMarketplaceAd } from './types';
import * as feed from './adFeedApi';

type Ads = AdMarketplaceAd[] | undefined;

/** The feed knows advertisers. These are the directory's stores behind them. */
function* storesBehind(ads: Ads, idField: 'id' | 'adv_id' = 'adv_id') {
  // A missing list becomes an empty string of ids, and the directory is still called. Two ads with
  // `adv_id` 7 and 9 give "7,9"; an advertiser with two ads is named twice.
  const ids = (ads ?? []).map((ad) => ad[idField]).join(',');
  return yield* call(fetchStoresByAMPIDs, ids, yield* select(selectIsBof));
}

/** The later versions don't ask the directory about nobody. */
function* storesIfAny(ads: Ads) {
  // An empty and a missing list end alike: no request, and `stores` is [].
  return ads?.length ? yield* storesBehind(ads) : [];
}

function required(ads: Ads): AdMarketplaceAd[] {
  // An empty list passes, since [] is truthy; what throws is an answer without the field.
  if (!ads) throw new Error('The ad feed answered without its list');
  return ads;
}

/** Versions that share a list drop each other's requests: it answers what was typed last. */
export const adSagas = [
  watchRequest(
    slice.getAMPFindStoreTilesRequest,
    function* (asked) {
      // The check comes before the directory is asked, so a broken answer costs no second request.
      // Tiles are matched by `id`, not by `adv_id`.
      const tiles = required((yield* call(feed.fetchAdMarketPlaceFindStoreTiles, asked)).tiles);
      return { tiles, stores: yield* storesBehind(tiles, 'id') };
    },
    slice.getAMPFindStoreTilesSuccess,
    slice.getAMPFindStoreTilesFailure,
  ),
  watchRequest(
    slice.getAMPFindStoreTilesV2Request,
    function* (asked) {
      const { paid_suggestions } = yield* call(feed.fetchAdMarketPlaceFindStoreTilesV2, asked);
      return { paid_suggestions, stores: yield* storesIfAny(paid_suggestions) };
    },
    slice.getAMPFindStoreTilesV2Success,
    slice.getAMPFindStoreTilesV2Failure,
    takeUntilReset(slice.getAMPFindStoreTilesV3Request),
  ),
  watchRequest(
    slice.getAMPFindStoreTilesV3Request,
    function* (asked) {
      // V3 calls the list `text_ads`; it is handed on as `paid_suggestions`, so that both versions
      // fill the same field.
      const { text_ads } = yield* call(feed.fetchAdMarketPlaceFindStoreTilesV3, asked);
      return { paid_suggestions: text_ads, stores: yield* storesIfAny(text_ads) };
    },
    slice.getAMPFindStoreTilesV3Success,
    slice.getAMPFindStoreTilesV3Failure,
    takeUntilReset(slice.getAMPFindStoreTilesV2Request),
  ),
  watchRequest(
    slice.getAMPSuggestStoresTextAdsRequest,
    function* (asked) {
      // `text_ads` carries the whole answer here, while the stores come from the
      // `paid_suggestions` inside it.
      const answer = yield* call(feed.fetchAdMarketPlaceSuggestTextAds, asked);
      return { text_ads: answer, stores: yield* storesBehind(answer.paid_suggestions) };
    },
    slice.getAMPSuggestStoresTextAdsSuccess,
    slice.getAMPSuggestStoresTextAdsFailure,
  ),
  watchRequest(
    slice.getAMPSuggestTextAdsV2Request,
    function* (asked) {
      const { paid_suggestions } = yield* call(feed.fetchAdMarketPlaceSuggestTextAdsV2, asked);
      return { paid_suggestions, stores: yield* storesIfAny(paid_suggestions) };
    },
    slice.getAMPSuggestTextAdsV2Success,
    slice.getAMPSuggestTextAdsV2Failure,
    takeUntilReset(slice.getAMPSuggestTextAdsV3Request),
  ),
  watchRequest(
    slice.getAMPSuggestTextAdsV3Request,
    function* (asked) {
      const answer = yield* call(feed.fetchAdMarketPlaceSuggestTextAdsV3, asked);
      return { text_ads: answer, stores: yield* storesIfAny(answer.text_ads) };
    },
    slice.getAMPSuggestTextAdsV3Success,
    slice.getAMPSuggestTextAdsV3Failure,
    takeUntilReset(slice.getAMPSuggestTextAdsV2Request),
  ),
  watchRequest(
    slice.getAMPSuggestProductAdsRequest,
    function* (asked) {
      // Properties are evaluated in order, so `required` throws before `storesBehind` runs.
      // `text_ads` may be missing and is passed on as it came.
      const { product_ads: ads, text_ads } = yield* call(feed.fetchAdMarketPlaceSuggestProductAds, asked);
      return { product_ads: required(ads), text_ads, stores: yield* storesBehind(ads) };
    },
    slice.getAMPSuggestProductAdsSuccess,
    slice.getAMPSuggestProductAdsFailure,
    takeUntilReset(slice.clearAllProductData),
  ),
];
