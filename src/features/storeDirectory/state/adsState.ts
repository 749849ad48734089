/*
 * Keeps the sponsored lists and the state of their requests. A request marks its status
 * 'inProgress', a success stores the new list and marks 'done', and a failure marks 'error'; the
 * list from before stays in place until a success replaces it. Most successes run the stores of
 * the payload through `withAds`, which hangs an ad on each store that has one. V2 and V3 actions
 * write to the same fields, so whichever answers last wins. The reducers assign to `state`
 * directly and so need Redux Toolkit's Immer around them.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { RequestStatus } from '../flagTypes';
import type { AdMarketplaceAd, Store, StoreAds } from '../types';
import { markFavorite } from './storesState';

/** Stores that a sponsored list shows, each with its ad. The later versions of a list share one place. */
export type AdsState = {
  /**
   * Matched by the ad's `id`; the other lists of stores are matched by `adv_id`.
   */
  ampFeaturedSearchesStores: Store[];
  ampFeaturedSearchesStoresStatus: RequestStatus;
  ampFeaturedSearchesStoresV2: Store[];
  ampFeaturedSearchesStoresStatusV2: RequestStatus;
  ampSuggestedSearchesTextAdsStores: Store[];
  ampSuggestedSearchesTextAdsStoresStatus: RequestStatus;
  ampSuggestedSearchesTextAdsStoresV2: Store[];
  ampSuggestedSearchesTextAdsStoresStatusV2: RequestStatus;
  /**
   * Holds ads rather than stores, and just those whose advertiser is among the stores.
   */
  ampSuggestedProducts: AdMarketplaceAd[];
  ampSuggestedProductsStatus: RequestStatus;
  /**
   * Includes the stores without an ad, since `withAds` drops none.
   */
  ampSuggestedProductAdsStores: Store[];
  /** By position in the list: the ad there was seen. */
  ampSuggestedProductImpressions: boolean[];
};

/**
 * 'initial' tells a list that was never asked for from one that was answered with nothing, which
 * is empty too but 'done'.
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
/**
 * With null or undefined `withAds` attaches nothing and returns the stores as they came.
 */
type Ads = AdMarketplaceAd[] | null | undefined;
/**
 * No reducer here reads these fields; they type what the dispatcher has to pass.
 */
type FeedRequest = { qt?: string; sub1?: string; maxResults?: number };

/** Every store, in the directory's order, with the first ad of the feed that was sold under one of its ids. */
function withAds(
  stores: Store[],
  ads: Ads,
  field: keyof StoreAds,
  idOf: 'id' | 'adv_id' = 'adv_id',
): Store[] {
  return stores.map((store) => {
    // The feed's order decides, not the store's: a store with ids [7, 9] and ads for 9, then 7,
    // gets the ad for 9. An ad without the id is passed over, so it can't match by accident.
    const ad = ads?.find(({ [idOf]: id }) => id !== undefined && store.ad_marketplace_ids?.includes(id));
    // A store with an ad becomes a copy, which leaves the payload's object untouched; the others
    // are passed on as the same objects.
    return ad ? { ...store, [field]: ad } : store;
  });
}

/**
 * The request reducers take an `_action` they don't read, because Redux Toolkit derives the action
 * creator's argument from its type.
 */
export const adsReducers = {
  getAMPFindStoreTilesRequest(
    state: State,
    _action: PayloadAction<{ sub1?: string; sub2?: string; apiVersion?: string }>,
  ) {
    state.ampFeaturedSearchesStoresStatus = 'inProgress';
  },
  getAMPFindStoreTilesSuccess(state: State, { payload }: PayloadAction<{ tiles: Ads; stores: Store[] }>) {
    // Tiles name the advertiser in `id`, hence the explicit last argument.
    state.ampFeaturedSearchesStores = withAds(payload.stores, payload.tiles, 'ad_marketplace_tile', 'id');
    state.ampFeaturedSearchesStoresStatus = 'done';
  },
  getAMPFindStoreTilesFailure(state: State) {
    state.ampFeaturedSearchesStoresStatus = 'error';
  },

  getAMPFindStoreTilesV2Request(state: State, _action: PayloadAction<FeedRequest>) {
    state.ampFeaturedSearchesStoresStatusV2 = 'inProgress';
  },
  getAMPFindStoreTilesV2Success(
    state: State,
    { payload }: PayloadAction<{ paid_suggestions: Ads; stores: Store[] }>,
  ) {
    state.ampFeaturedSearchesStoresV2 = withAds(
      payload.stores,
      payload.paid_suggestions,
      'ad_marketplace_tile_v2',
    );
    state.ampFeaturedSearchesStoresStatusV2 = 'done';
  },
  getAMPFindStoreTilesV2Failure(state: State) {
    state.ampFeaturedSearchesStoresStatusV2 = 'error';
  },
  getAMPFindStoreTilesV3Request(state: State, _action: PayloadAction<FeedRequest>) {
    state.ampFeaturedSearchesStoresStatusV2 = 'inProgress';
  },
  getAMPFindStoreTilesV3Success(
    state: State,
    { payload }: PayloadAction<{ paid_suggestions: Ads; stores: Store[] }>,
  ) {
    // Overwrites the place that V2 fills, with the ad under the same field, so readers needn't
    // know which version answered.
    state.ampFeaturedSearchesStoresV2 = withAds(
      payload.stores,
      payload.paid_suggestions,
      'ad_marketplace_tile_v2',
    );
    state.ampFeaturedSearchesStoresStatusV2 = 'done';
  },
  getAMPFindStoreTilesV3Failure(state: State) {
    state.ampFeaturedSearchesStoresStatusV2 = 'error';
  },

  getAMPSuggestStoresTextAdsRequest(state: State, _action: PayloadAction<FeedRequest>) {
    state.ampSuggestedSearchesTextAdsStoresStatus = 'inProgress';
  },
  /** `text_ads` is the feed's whole answer. */
  getAMPSuggestStoresTextAdsSuccess(
    state: State,
    { payload }: PayloadAction<{ text_ads: { paid_suggestions?: Ads } | null; stores: Store[] }>,
  ) {
    // A null answer isn't a failure here: the stores are kept without ads and the status becomes
    // 'done'.
    state.ampSuggestedSearchesTextAdsStores = withAds(
      payload.stores,
      payload.text_ads?.paid_suggestions,
      'ad_marketplace_paid_suggestion',
    );
    state.ampSuggestedSearchesTextAdsStoresStatus = 'done';
  },
  getAMPSuggestStoresTextAdsFailure(state: State) {
    state.ampSuggestedSearchesTextAdsStoresStatus = 'error';
  },

  getAMPSuggestTextAdsV2Request(state: State, _action: PayloadAction<FeedRequest>) {
    state.ampSuggestedSearchesTextAdsStoresStatusV2 = 'inProgress';
  },
  getAMPSuggestTextAdsV2Success(
    state: State,
    { payload }: PayloadAction<{ paid_suggestions: Ads; stores: Store[] }>,
  ) {
    state.ampSuggestedSearchesTextAdsStoresV2 = withAds(
      payload.stores,
      payload.paid_suggestions,
      'ad_marketplace_paid_suggestion_v2',
    );
    state.ampSuggestedSearchesTextAdsStoresStatusV2 = 'done';
  },
  getAMPSuggestTextAdsV2Failure(state: State) {
    state.ampSuggestedSearchesTextAdsStoresStatusV2 = 'error';
  },
  getAMPSuggestTextAdsV3Request(state: State, _action: PayloadAction<FeedRequest>) {
    state.ampSuggestedSearchesTextAdsStoresStatusV2 = 'inProgress';
  },
  /** `text_ads` is the feed's whole answer. */
  getAMPSuggestTextAdsV3Success(
    state: State,
    { payload }: PayloadAction<{ text_ads: { text_ads?: Ads } | null; stores: Store[] }>,
  ) {
    // In this version the ads lie under `text_ads` inside the answer, not under `paid_suggestions`
    // as in the first.
    state.ampSuggestedSearchesTextAdsStoresV2 = withAds(
      payload.stores,
      payload.text_ads?.text_ads,
      'ad_marketplace_paid_suggestion_v2',
    );
    state.ampSuggestedSearchesTextAdsStoresStatusV2 = 'done';
  },
  getAMPSuggestTextAdsV3Failure(state: State) {
    state.ampSuggestedSearchesTextAdsStoresStatusV2 = 'error';
  },

  getAMPSuggestProductAdsRequest(state: State, _action: PayloadAction<FeedRequest>) {
    state.ampSuggestedProductsStatus = 'inProgress';
  },
  /** An ad whose advertiser isn't a store of the directory can't be opened, and is left out. */
  getAMPSuggestProductAdsSuccess(
    state: State,
    { payload }: PayloadAction<{ product_ads: AdMarketplaceAd[]; stores: Store[]; text_ads?: Ads }>,
  ) {
    const { product_ads: ads, stores } = payload;
    // Gathers the ids of all stores once, so that each ad below needs a single lookup instead of a
    // walk through the stores.
    const sold = new Set(stores.flatMap((store) => store.ad_marketplace_ids ?? []));
    // With ads for advertisers 5 and 8 and stores that own only 8, the ad for 8 alone remains.
    state.ampSuggestedProducts = ads.filter((ad) => ad.adv_id !== undefined && sold.has(ad.adv_id));
    // Made from the unfiltered ads, so it is at least as long as the list kept above. Each new
    // answer starts with all positions unseen.
    state.ampSuggestedProductImpressions = ads.map(() => false);
    // The unfiltered ads serve here as well: one that no store owns finds no match.
    state.ampSuggestedProductAdsStores = withAds(stores, ads, 'ad_marketplace_paid_product_suggestion');
    state.ampSuggestedProductsStatus = 'done';
  },
  getAMPSuggestProductAdsFailure(state: State) {
    state.ampSuggestedProductsStatus = 'error';
  },
  /** The payload is the ad's position. */
  setAMPSuggestProductAdImpressionTriggered(state: State, { payload }: PayloadAction<number>) {
    // Setting a position twice changes nothing, so repeated sightings do no harm.
    state.ampSuggestedProductImpressions[payload] = true;
  },

  setAMPFavoriteStore(state: State, { payload }: PayloadAction<{ id: number; is_favorite: boolean }>) {
    // Both featured lists are marked because a store may be a separate copy in each: `withAds`
    // spreads the ones that get an ad. The text and product lists keep their old mark.
    markFavorite(state.ampFeaturedSearchesStores, payload.id, payload.is_favorite);
    markFavorite(state.ampFeaturedSearchesStoresV2, payload.id, payload.is_favorite);
  },
};
