/*
 * Keeps the sponsored stores and products and fills them from the ad feed's answers. Each list has
 * a request, a success and a failure action: requestMarks supplies the reducers for the first and
 * last, and the success reducers write the list and set its status to 'done'. Most of the work is
 * in withAds, which joins the ads to the directory's stores by id. The reducers change the state
 * in place, so they have to run under Immer, as in a Redux Toolkit slice.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { RequestStatus } from '@/core/store/requestStatus';
import type { AdMarketplaceAd, Store, StoreAds } from '../types';
import { markFavorite } from './storesState';
import { requestMarks } from './requestMarks';

/** Stores that a sponsored list shows, each with its ad. The later versions of a list share one place. */
export type AdsState = {
  ampFeaturedSearchesStores: Store[];
  ampFeaturedSearchesStoresStatus: RequestStatus;
  /**
   * Versions 2 and 3 both write here and to the status below, so the answer that comes last
   * replaces the other's list.
   */
  ampFeaturedSearchesStoresV2: Store[];
  ampFeaturedSearchesStoresStatusV2: RequestStatus;
  ampSuggestedSearchesTextAdsStores: Store[];
  ampSuggestedSearchesTextAdsStoresStatus: RequestStatus;
  ampSuggestedSearchesTextAdsStoresV2: Store[];
  ampSuggestedSearchesTextAdsStoresStatusV2: RequestStatus;
  /**
   * Holds the ads themselves; the directory's stores for them are in ampSuggestedProductAdsStores.
   */
  ampSuggestedProducts: AdMarketplaceAd[];
  ampSuggestedProductsStatus: RequestStatus;
  ampSuggestedProductAdsStores: Store[];
  /** By position in the list: the ad there was seen. */
  ampSuggestedProductImpressions: boolean[];
};

/**
 * An empty list with 'initial' hasn't been filled yet; an empty list with 'done' is an answer
 * without stores.
 */
export const initialAds: AdsState = {
  ampFeaturedSearchesStores: [],
  ampFeaturedSearchesStoresStatus: 'initial',
  ampFeaturedSearchesStoresV2: [],
  ampFeaturedSearchesStoresStatusV2: 'initial',
  ampSuggestedSearchesTextAdsStores: [],
  ampSuggestedSearchesTextAdsStoresStatus: 'initial',
  ampSuggestedSearchesTextAdsStoresV2: [],
  ampSuggestedSearchesTextAdsStoresStatusV2: 'initial',
  ampSuggestedProducts: [],
  ampSuggestedProductsStatus: 'initial',
  ampSuggestedProductAdsStores: [],
  ampSuggestedProductImpressions: [],
};

type State = AdsState;
type Ads = AdMarketplaceAd[] | undefined;
type FeedRequest = { qt?: string; sub1?: string; maxResults?: number };

/** The feed and the directory send ids as numbers or as texts. */
const idsOf = (store: Store) => store.ad_marketplace_ids?.map(String) ?? [];

/** Every store, in the directory's order, with the first ad of the feed that was sold under one of its ids. */
function withAds(
  stores: Store[],
  ads: Ads,
  field: keyof StoreAds,
  idOf: 'id' | 'adv_id' = 'adv_id',
): Store[] {
  // A store without an ad stays in the list as the same object, and one with an ad is copied, so
  // the payload isn't changed. When the feed sent no ads at all, every store comes back plain.
  return stores.map((store) => {
    // Both sides are compared as text, so 42 matches '42'. An ad without an id is passed over
    // before it could become the text 'undefined'. If two ads fit a store, the earlier one wins;
    // one ad may also fit several stores.
    const ad = ads?.find(({ [idOf]: id }) => id !== undefined && idsOf(store).includes(String(id)));
    return ad ? { ...store, [field]: ad } : store;
  });
}

const { begins, fails } = requestMarks<State>();

function showTiles(
  state: State,
  { payload }: PayloadAction<{ paid_suggestions: Ads; stores: Store[] }>,
): void {
  // The list is replaced as a whole and not merged with the previous one.
  state.ampFeaturedSearchesStoresV2 = withAds(
    payload.stores,
    payload.paid_suggestions,
    'ad_marketplace_tile_v2',
  );
  state.ampFeaturedSearchesStoresStatusV2 = 'done';
}

export const adsReducers = {
  getAMPFindStoreTilesRequest: begins<{ sub1?: string; sub2?: string; apiVersion?: string }>(
    'ampFeaturedSearchesStoresStatus',
  ),
  getAMPFindStoreTilesSuccess(state: State, { payload }: PayloadAction<{ tiles: Ads; stores: Store[] }>) {
    // These tiles are matched by the ad's id; the other lists use the default, adv_id.
    state.ampFeaturedSearchesStores = withAds(payload.stores, payload.tiles, 'ad_marketplace_tile', 'id');
    state.ampFeaturedSearchesStoresStatus = 'done';
  },
  getAMPFindStoreTilesFailure: fails('ampFeaturedSearchesStoresStatus'),

  getAMPFindStoreTilesV2Request: begins<FeedRequest>('ampFeaturedSearchesStoresStatusV2'),
  getAMPFindStoreTilesV2Success: showTiles,
  getAMPFindStoreTilesV2Failure: fails('ampFeaturedSearchesStoresStatusV2'),
  getAMPFindStoreTilesV3Request: begins<FeedRequest>('ampFeaturedSearchesStoresStatusV2'),
  getAMPFindStoreTilesV3Success: showTiles,
  getAMPFindStoreTilesV3Failure: fails('ampFeaturedSearchesStoresStatusV2'),

  getAMPSuggestStoresTextAdsRequest: begins<FeedRequest>('ampSuggestedSearchesTextAdsStoresStatus'),
  /** `text_ads` is the feed's whole answer. */
  getAMPSuggestStoresTextAdsSuccess(
    state: State,
    { payload }: PayloadAction<{ text_ads: { paid_suggestions?: Ads }; stores: Store[] }>,
  ) {
    // The ads lie one level down in the answer. If they are absent, the stores are still listed,
    // without ads.
    state.ampSuggestedSearchesTextAdsStores = withAds(
      payload.stores,
      payload.text_ads.paid_suggestions,
      'ad_marketplace_paid_suggestion',
    );
    state.ampSuggestedSearchesTextAdsStoresStatus = 'done';
  },
  getAMPSuggestStoresTextAdsFailure: fails('ampSuggestedSearchesTextAdsStoresStatus'),

  getAMPSuggestTextAdsV2Request: begins<FeedRequest>('ampSuggestedSearchesTextAdsStoresStatusV2'),
  getAMPSuggestTextAdsV2Success(
    state: State,
    { payload }: PayloadAction<{ paid_suggestions: Ads; stores: Store[] }>,
  ) {
    // Here the ads come directly in the payload, unlike in the first version and the third.
    state.ampSuggestedSearchesTextAdsStoresV2 = withAds(
      payload.stores,
      payload.paid_suggestions,
      'ad_marketplace_paid_suggestion_v2',
    );
    state.ampSuggestedSearchesTextAdsStoresStatusV2 = 'done';
  },
  getAMPSuggestTextAdsV2Failure: fails('ampSuggestedSearchesTextAdsStoresStatusV2'),
  getAMPSuggestTextAdsV3Request: begins<FeedRequest>('ampSuggestedSearchesTextAdsStoresStatusV2'),
  /** `text_ads` is the feed's whole answer. */
  getAMPSuggestTextAdsV3Success(
    state: State,
    { payload }: PayloadAction<{ text_ads: { text_ads?: Ads }; stores: Store[] }>,
  ) {
    // The inner text_ads is the list of ads within the answer of the same name.
    state.ampSuggestedSearchesTextAdsStoresV2 = withAds(
      payload.stores,
      payload.text_ads.text_ads,
      'ad_marketplace_paid_suggestion_v2',
    );
    state.ampSuggestedSearchesTextAdsStoresStatusV2 = 'done';
  },
  getAMPSuggestTextAdsV3Failure: fails('ampSuggestedSearchesTextAdsStoresStatusV2'),

  getAMPSuggestProductAdsRequest: begins<FeedRequest>('ampSuggestedProductsStatus'),
  /** An ad whose advertiser isn't a store of the directory can't be opened, and is left out. */
  getAMPSuggestProductAdsSuccess(
    state: State,
    { payload }: PayloadAction<{ product_ads: AdMarketplaceAd[]; stores: Store[]; text_ads?: Ads }>,
  ) {
    const { product_ads: ads, stores } = payload;
    // Gathers the ad ids of all stores as text. With stores under 7 and '9', an ad for 9 is kept
    // and an ad for 5 is dropped.
    const sold = new Set(stores.flatMap(idsOf));
    state.ampSuggestedProducts = ads.filter((ad) => ad.adv_id !== undefined && sold.has(String(ad.adv_id)));
    // New ads start unseen, so marks of the previous answer can't carry over. There is one flag
    // for each ad received, which is at least as many as were kept.
    state.ampSuggestedProductImpressions = ads.map(() => false);
    // The unfiltered ads give the same result here, since an ad that was left out matches no
    // store. Stores without an ad are kept too.
    state.ampSuggestedProductAdsStores = withAds(stores, ads, 'ad_marketplace_paid_product_suggestion');
    state.ampSuggestedProductsStatus = 'done';
  },
  getAMPSuggestProductAdsFailure: fails('ampSuggestedProductsStatus'),
  /** The payload is the ad's position. */
  setAMPSuggestProductAdImpressionTriggered(state: State, { payload }: PayloadAction<number>) {
    // The mark stays until the next successful answer replaces the array.
    state.ampSuggestedProductImpressions[payload] = true;
  },

  // A store may be in both tile lists as separate objects, so each list is marked by itself. The
  // lists for text ads and products aren't touched here.
  setAMPFavoriteStore(state: State, { payload }: PayloadAction<{ id: number; is_favorite: boolean }>) {
    markFavorite(state.ampFeaturedSearchesStores, payload.id, payload.is_favorite);
    markFavorite(state.ampFeaturedSearchesStoresV2, payload.id, payload.is_favorite);
  },
};
