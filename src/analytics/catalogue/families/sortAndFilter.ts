/*
 * Builds the loggers for the sheet that sorts and filters products. Opening, closing and resetting
 * send a bare name, while the changes and the results map one object twice: into general fields
 * such as stage, item and status, and into plainly named analytics fields. Small helpers turn
 * lists, numbers and missing values into text.
 */
import { toJson, toText } from '../../events/fields';
import { type Id, type Text, bare, event } from '../event';
import { SORT_AND_FILTER_PRODUCTS_EVENTS } from '../productEventNames';

interface ProductFilters {
  brands?: string[];
  genders?: string[];
  priceRange?: { min?: Id; max?: Id } | null;
  discount?: Id;
  categories?: string[];
}

/**
 * An empty list gives undefined, as a missing one does, so no empty text is sent; ['a', 'b'] gives
 * 'a,b'.
 */
const joined = (list?: string[]) => (list?.length ? list.join(',') : undefined);
/**
 * Zero and empty text count as not set, like undefined. A price range of 0 to 50 is therefore
 * logged as 'none-50'.
 */
const orNone = (value?: Id) => value || 'none';

/**
 * Without filters the six keys are still there, holding what the helpers give for undefined. A
 * discount of 0 is treated as no discount before toText sees it, while a minimum price of 0 is
 * handed on.
 */
const filterTexts = (filters?: ProductFilters) => ({
  brands: joined(filters?.brands),
  genders: joined(filters?.genders),
  price_min: toText(filters?.priceRange?.min),
  price_max: toText(filters?.priceRange?.max),
  discount: toText(filters?.discount || undefined),
  categories: joined(filters?.categories),
});

/** The sheet that sorts and filters products. */
export const sortAndFilterGroup = () => {
  const S = SORT_AND_FILTER_PRODUCTS_EVENTS;

  // A results count of 0 or undefined reports 'no_results', and a count of 3 reports 'success'.
  // The gender change joins its list directly, so an empty list there gives an empty text, unlike
  // in filterTexts.
  return {
    SortAndFilterModalShown: bare(S.SORT_FILTER_MODAL_SHOWN),
    SortAndFilterModalClosed: bare(S.SORT_FILTER_MODAL_CLOSED),
    SortAndFilterResetPressed: bare(S.SORT_FILTER_RESET_PRESSED),
    SortAndFilterResultsViewed: event(
      S.SORT_FILTER_RESULTS_VIEWED,
      (view: { sortOption?: Text; filters?: ProductFilters; resultsCount?: number }) => ({
        stage: view.sortOption,
        filter_categories: filterTexts(view.filters),
        int_value: view.resultsCount,
        status: view.resultsCount ? 'success' : 'no_results',
      }),
      {
        tag: false,
        // Analytics gets the filters packed whole by toJson, not as the separate texts of
        // filterTexts, and a boolean in place of the status word.
        analytics: (view) => ({
          sort_option: view.sortOption,
          filters: toJson(view.filters),
          results_count: view.resultsCount,
          has_results: Boolean(view.resultsCount),
        }),
      },
    ),
    SortAndFilterSortOptionChanged: event(
      S.SORT_FILTER_SORT_OPTION_CHANGED,
      (change: { sortOption?: Text }) => ({ stage: change.sortOption }),
      { tag: false, analytics: (change) => ({ sort_option: change.sortOption }) },
    ),
    SortAndFilterGenderChanged: event(
      S.SORT_FILTER_GENDER_CHANGED,
      (change: { genders?: string[]; action?: Text }) => ({
        group: change.genders?.join(','),
        status: change.action,
      }),
      { tag: false, analytics: (change) => ({ genders: change.genders?.join(','), action: change.action }) },
    ),
    SortAndFilterBrandChanged: event(
      S.SORT_FILTER_BRAND_CHANGED,
      (change: { brand?: Text; action?: Text }) => ({ item: change.brand, status: change.action }),
      { tag: false, analytics: (change) => ({ brand: change.brand, action: change.action }) },
    ),
    SortAndFilterDiscountChanged: event(
      S.SORT_FILTER_DISCOUNT_CHANGED,
      (change: { discount?: Id }) => ({ item: orNone(change.discount) }),
      { tag: false, analytics: (change) => ({ discount: orNone(change.discount) }) },
    ),
    SortAndFilterPriceRangeChanged: event(
      S.SORT_FILTER_PRICE_RANGE_CHANGED,
      (range: { min?: Id; max?: Id }) => ({ item: `${orNone(range.min)}-${orNone(range.max)}` }),
      { tag: false, analytics: (range) => ({ min: orNone(range.min), max: orNone(range.max) }) },
    ),
  };
};
