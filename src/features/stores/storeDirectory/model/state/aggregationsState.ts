/*
 * Holds the product counts for four filters and turns search answers, which come as buckets of key
 * and doc_count, into plain records. Each filter has a value, null at the start, and a status of
 * its own, so the four requests can run and end apart from each other. A success reducer replaces
 * the held counts whole and sets the status to 'done' in the same step. The reducers write to the
 * state in place, which relies on the Immer drafts of Redux Toolkit.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { RequestStatus } from '@/core/store/requestStatus';
import type { AggregationAnswer, Buckets, Counts } from '@/features/stores/products/model/productTypes';
import { requestMarks } from './requestMarks';

/** How many products each choice of a filter would leave. */
export type AggregationsState = {
  brandsSearchAggregations: { topBrands: Counts } | null;
  brandsSearchAggregationsFetchingStatus: RequestStatus;
  productBrandAggregations: { topBrands: Counts; forceBrands: Counts } | null;
  productBrandAggregationsFetchingStatus: RequestStatus;
  productDiscountAggregations: { discounts: Counts | undefined } | null;
  productDiscountAggregationsFetchingStatus: RequestStatus;
  productGenderAggregations: { genders: { women: number; men: number } | undefined } | null;
  productGenderAggregationsFetchingStatus: RequestStatus;
};

export const initialAggregations: AggregationsState = {
  brandsSearchAggregations: null,
  brandsSearchAggregationsFetchingStatus: 'initial',
  productBrandAggregations: null,
  productBrandAggregationsFetchingStatus: 'initial',
  productDiscountAggregations: null,
  productDiscountAggregationsFetchingStatus: 'initial',
  productGenderAggregations: null,
  productGenderAggregationsFetchingStatus: 'initial',
};

type State = AggregationsState;
type Answer = PayloadAction<AggregationAnswer>;

/** What is chosen so far, as it narrows the counts. */
export type AggregationRequest = {
  brands?: string[];
  genders?: string[];
  discounts?: string[];
  brandsToSearch?: string;
  queryParams?: { collection?: number | string; searchTerm?: string; category?: string };
};

/**
 * Buckets with { key: 'a', doc_count: 3 } and { key: 'b', doc_count: 5 } become { a: 3, b: 5 }. A
 * missing answer gives an empty record, and of two buckets with the same key the later one wins.
 */
const count = (answered: Buckets | undefined): Counts =>
  Object.fromEntries((answered?.buckets ?? []).map(({ key, doc_count }) => [key, doc_count]));

/**
 * Without a bucket list the result is undefined, while an empty list gives zero for both. A single
 * bucket of 4 for women gives { women: 4, men: 0 }; other keys are dropped.
 */
function countGenders(answered: Buckets | undefined): { women: number; men: number } | undefined {
  if (!answered?.buckets) return undefined;
  const { women = 0, men = 0 } = count(answered);
  return { women, men };
}

const { begins, fails } = requestMarks<State>();

export const aggregationsReducers = {
  getBrandsSearchAggregationsRequest: begins<Omit<AggregationRequest, 'brands'>>(
    'brandsSearchAggregationsFetchingStatus',
  ),
  getBrandsSearchAggregationsSuccess(state: State, { payload }: Answer) {
    // An answer without brands is stored as an empty topBrands, so null keeps its meaning that no
    // counts are held.
    state.brandsSearchAggregations = { topBrands: count(payload.aggregations?.top_brands) };
    state.brandsSearchAggregationsFetchingStatus = 'done';
  },
  getBrandsSearchAggregationsFailure: fails('brandsSearchAggregationsFetchingStatus'),

  getProductBrandAggregationsRequest: begins<AggregationRequest>('productBrandAggregationsFetchingStatus'),
  getProductBrandAggregationsSuccess(state: State, { payload }: Answer) {
    state.productBrandAggregations = {
      topBrands: count(payload.aggregations?.top_brands),
      forceBrands: count(payload.aggregations?.force_brands),
    };
    state.productBrandAggregationsFetchingStatus = 'done';
  },
  getProductBrandAggregationsFailure: fails('productBrandAggregationsFetchingStatus'),

  getProductDiscountAggregationsRequest: begins<AggregationRequest>(
    'productDiscountAggregationsFetchingStatus',
  ),
  getProductDiscountAggregationsSuccess(state: State, { payload }: Answer) {
    // Unlike for the brands, an empty bucket list ends as undefined and not as {}. A reader can
    // test the value alone to learn whether there are discounts to offer.
    const answered = payload.aggregations?.discount;
    state.productDiscountAggregations = {
      discounts: answered?.buckets?.length ? count(answered) : undefined,
    };
    state.productDiscountAggregationsFetchingStatus = 'done';
  },
  getProductDiscountAggregationsFailure: fails('productDiscountAggregationsFetchingStatus'),

  getProductGenderAggregationsRequest: begins<AggregationRequest>('productGenderAggregationsFetchingStatus'),
  getProductGenderAggregationsSuccess(state: State, { payload }: Answer) {
    state.productGenderAggregations = { genders: countGenders(payload.aggregations?.gender) };
    state.productGenderAggregationsFetchingStatus = 'done';
  },
  getProductGenderAggregationsFailure: fails('productGenderAggregationsFetchingStatus'),
};
