/*
 * Requests ads of one kind for a term and returns them from the Redux state. The `kinds` table
 * ties each request to the state fields where its list and status are read, so the effect and the
 * selector can't drift apart.
 */
import { useEffect } from 'react';
import { useAMPSearchAdsFeature } from '@/core/flags/featureFlags';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { selectAds } from '@/features/stores/storeDirectory/model/state/adsSelectors';
import {
  getAMPFindStoreTilesV3Request,
  getAMPSuggestProductAdsRequest,
  getAMPSuggestTextAdsV3Request,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';

export const FEATURED_SEARCHES_INITIAL_STORES_SHOW = 4;

/** The placement, as the ad partner knows it. */
const sub1 = 'store_search';
/**
 * One shared array, so the selector returns the same reference each time and an absent list causes
 * no redraw.
 */
const NONE: never[] = [];

/**
 * A new kind needs all four entries; the type of `list` decides what the hook returns for it.
 */
const kinds = {
  tiles: {
    ask: getAMPFindStoreTilesV3Request,
    maxResults: FEATURED_SEARCHES_INITIAL_STORES_SHOW,
    list: 'ampFeaturedSearchesStoresV2',
    status: 'ampFeaturedSearchesStoresStatusV2',
  },
  texts: {
    ask: getAMPSuggestTextAdsV3Request,
    maxResults: 2,
    list: 'ampSuggestedSearchesTextAdsStoresV2',
    status: 'ampSuggestedSearchesTextAdsStoresStatusV2',
  },
  products: {
    ask: getAMPSuggestProductAdsRequest,
    maxResults: 12,
    list: 'ampSuggestedProducts',
    status: 'ampSuggestedProductsStatus',
  },
} as const;

/** The ads for a term. There are none until they have come, and none if the feed failed: a search does without. */
export function useSearchAds<Kind extends keyof typeof kinds>(kind: Kind, term: string) {
  const dispatch = useAppDispatch();
  const isOn = useAMPSearchAdsFeature();
  const { ask, maxResults, status } = kinds[kind];
  const list: (typeof kinds)[Kind]['list'] = kinds[kind].list;
  useEffect(() => {
    // With the feature off nothing is requested, and the selector below returns the empty list
    // even if ads are in the state.
    if (isOn) dispatch(ask({ qt: term, sub1, maxResults }));
  }, [ask, dispatch, isOn, maxResults, term]);
  return useAppSelector((state) => {
    const ads = selectAds(state);
    return isOn && ads[status] === 'done' ? ads[list] : NONE;
  });
}
