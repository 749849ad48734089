/*
 * Turns the buckets of aggregation answers into counts by filter choice. Brand search, brands,
 * discounts and genders each have their own counts and status, and pass through request, success
 * and failure independently. Requests and failures leave the earlier counts in place; a success
 * replaces them, even when its payload is null.
 */
import type { PayloadAction } from '@reduxjs/toolkit';
import type { RequestStatus } from '../flagTypes';
import type { AggregationAnswer, Buckets, Counts } from '../productTypes';

/** How many products each choice of a filter would leave. */
export type AggregationsState = {
  /**
   * Null until the first success; after that an answer without brands shows as an empty
   * `topBrands`.
   */
  brandsSearchAggregations: { topBrands: Counts } | null;
  brandsSearchAggregationsFetchingStatus: RequestStatus;
  productBrandAggregations: { topBrands: Counts; forceBrands: Counts } | null;
  productBrandAggregationsFetchingStatus: RequestStatus;
  /**
   * The inner `discounts` is undefined after an answer without discount buckets, so null outside
   * and undefined inside mean different things.
   */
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
/**
 * A null payload passes through the optional chaining below: counts come out empty or undefined,
 * and the status is still 'done'.
 */
type Answer = PayloadAction<AggregationAnswer | null>;

/** What is chosen so far, as it narrows the counts. */
export type AggregationRequest = {
  brands?: string[];
  genders?: string[];
  discounts?: string[];
  brandsToSearch?: string;
  queryParams?: { collection?: number | string; searchTerm?: string; category?: string };
};

/**
 * Buckets of `{ key: 'a', doc_count: 4 }` and `{ key: 'b', doc_count: 1 }` become `{ a: 4, b: 1
 * }`. Missing buckets give an empty object; of two buckets with one key, the later counts.
 */
const count = (answered: Buckets | undefined): Counts =>
  Object.fromEntries((answered?.buckets ?? []).map(({ key, doc_count }) => [key, doc_count]));

function countGenders(answered: Buckets | undefined): { women: number; men: number } | undefined {
  // No bucket list means no counts at all, while an empty list goes on and gives zero for both.
  if (!answered?.buckets) return undefined;
  // A lone bucket of 12 for `women` gives `{ women: 12, men: 0 }`; other keys are dropped.
  const { women = 0, men = 0 } = count(answered);
  return { women, men };
}

export const aggregationsReducers = {
  // The one request whose type leaves out `brands`; the text to look for goes in `brandsToSearch`.
  getBrandsSearchAggregationsRequest(
    state: State,
    _action: PayloadAction<Omit<AggregationRequest, 'brands'>>,
  ) {
    state.brandsSearchAggregationsFetchingStatus = 'inProgress';
  },
  getBrandsSearchAggregationsSuccess(state: State, { payload }: Answer) {
    state.brandsSearchAggregations = { topBrands: count(payload?.aggregations?.top_brands) };
    state.brandsSearchAggregationsFetchingStatus = 'done';
  },
  getBrandsSearchAggregationsFailure(state: State) {
    state.brandsSearchAggregationsFetchingStatus = 'error';
  },

  getProductBrandAggregationsRequest(state: State, _action: PayloadAction<AggregationRequest>) {
    state.productBrandAggregationsFetchingStatus = 'inProgress';
  },
  getProductBrandAggregationsSuccess(state: State, { payload }: Answer) {
    // Both lists come from the same answer and are replaced together, so they can't stem from
    // different requests.
    state.productBrandAggregations = {
      topBrands: count(payload?.aggregations?.top_brands),
      forceBrands: count(payload?.aggregations?.force_brands),
    };
    state.productBrandAggregationsFetchingStatus = 'done';
  },
  getProductBrandAggregationsFailure(state: State) {
    state.productBrandAggregationsFetchingStatus = 'error';
  },

  getProductDiscountAggregationsRequest(state: State, _action: PayloadAction<AggregationRequest>) {
    state.productDiscountAggregationsFetchingStatus = 'inProgress';
  },
  getProductDiscountAggregationsSuccess(state: State, { payload }: Answer) {
    const answered = payload?.aggregations?.discount;
    // An empty bucket list counts as undefined too, unlike for genders, where it gives zeros.
    state.productDiscountAggregations = {
      discounts: answered?.buckets?.length ? count(answered) : undefined,
    };
    state.productDiscountAggregationsFetchingStatus = 'done';
  },
  getProductDiscountAggregationsFailure(state: State) {
    state.productDiscountAggregationsFetchingStatus = 'error';
  },

  getProductGenderAggregationsRequest(state: State, _action: PayloadAction<AggregationRequest>) {
    state.productGenderAggregationsFetchingStatus = 'inProgress';
  },
  getProductGenderAggregationsSuccess(state: State, { payload }: Answer) {
    // The wrapper object is set even when the counts are undefined, which tells an answer without
    // genders from no answer yet.
    state.productGenderAggregations = { genders: countGenders(payload?.aggregations?.gender) };
    state.productGenderAggregationsFetchingStatus = 'done';
  },
  getProductGenderAggregationsFailure(state: State) {
    state.productGenderAggregationsFetchingStatus = 'error';
  },
};
