/*
 * Requests product counts through the app's store and reads the answers back with selectors. Each
 * exported hook builds a request from the choices and the scope and hands it to useAsked, which
 * asks on mount and after each change, and whose answer serves as the retry.
 */
import { useEffect, useEffectEvent } from 'react';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  selectDiscountCounts,
  selectGenderCounts,
  selectProductBrandCounts,
  selectProductBrandCountsStatus,
  selectStoreBrandCounts,
  selectStoreBrandCountsStatus,
} from '@/features/stores/storeDirectory/model/state/aggregationsSelectors';
import type { AggregationRequest } from '@/features/stores/storeDirectory/model/state/aggregationsState';
import * as slice from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { type Choices, rowsOf } from './filterHelpers';

export type Scope = NonNullable<AggregationRequest['queryParams']>;

/**
 * Sort order, stores and price are left out, so changing them asks for nothing new. A discount of
 * 20 becomes ["20"].
 */
const narrowedBy = ({ brands, genders, discount }: Choices, queryParams: Scope) => ({
  brands,
  genders,
  discounts: discount ? [String(discount)] : [],
  queryParams,
});

/** Asks again whenever what narrows the counts changes. Answers the retry. */
function useAsked(request: object, ask: () => void): () => void {
  // Lets the effect run the latest ask although it depends on the key alone.
  const askNow = useEffectEvent(ask);
  // The request is a new object on each render. Comparing its text keeps the effect from asking
  // every time.
  const key = JSON.stringify(request);
  useEffect(() => {
    askNow();
  }, [key]);
  return ask;
}

/** How many products each brand, gender and discount has, given the other choices. */
export function useFilterCounts(choices: Choices, scope: Scope) {
  const dispatch = useAppDispatch();
  const request = narrowedBy(choices, scope);
  const retry = useAsked(request, () => {
    dispatch(slice.getProductBrandAggregationsRequest(request));
    dispatch(slice.getProductGenderAggregationsRequest(request));
    dispatch(slice.getProductDiscountAggregationsRequest(request));
  });
  return {
    brands: useAppSelector(selectProductBrandCounts),
    brandsStatus: useAppSelector(selectProductBrandCountsStatus),
    genders: useAppSelector(selectGenderCounts),
    discounts: useAppSelector(selectDiscountCounts),
    retry,
  };
}

export function useBrandSearch(brandsToSearch: string, choices: Choices, scope: Scope) {
  const dispatch = useAppDispatch();
  // Must override the brands after the spread: the search then also finds brands beyond the chosen
  // ones, and choosing one in the list does not start it again.
  const request = { ...narrowedBy(choices, scope), brands: undefined, brandsToSearch };
  const retry = useAsked(request, () => void dispatch(slice.getBrandsSearchAggregationsRequest(request)));
  const found = useAppSelector(selectStoreBrandCounts);
  const status = useAppSelector(selectStoreBrandCountsStatus);
  return { rows: rowsOf(found?.topBrands), status, retry };
}
