/*
 * Turns the paged searches for stores and for products into one Results shape. Each hook puts the
 * search and the shopper's state into the query key, asks for page after page from 1 on, and has
 * the pages joined into a single list of rows. resultsOf then reduces the query to a few flags and
 * two actions, so a screen needs to know nothing of the paging.
 */
import { useInfiniteQuery, type UseInfiniteQueryResult } from '@tanstack/react-query';
import { currentLocale } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { selectCohorts } from '@/core/store/shopperSelectors';
import { convertASCIICharacter } from '@/core/utils/general';
import { selectIsBof } from '@/features/shopper/profile/model/profileSelectors';
import { selectHasZeroSpendingPower } from '@/features/shopper/creditBuilding/model/vorplaUpSelectors';
import type { MarketPlaceProductsParams } from '@/features/stores/products/model/productQueries';
import { getPaginatedMarketPlaceProducts } from '@/features/stores/products/model/productsApi';
import { fetchStores } from '@/features/stores/storeDirectory/model/storeDirectoryApi';
import {
  PRODUCT_LIMIT_AT_ONCE,
  STORE_LIMIT_AT_ONCE,
} from '@/features/stores/storeDirectory/model/storeDirectoryConstants';
import { premiumOf } from './usePlanBrands';
import type { StoresSearchParams } from '../search/routes';
import { useLumivo } from './useLumivo';

/** Each search has its own entry in the cache: a late answer, or a second search screen, can't change what is shown. */

export type Results<Row> = {
  /**
   * Empty, never undefined, while there is no answer.
   */
  rows: Row[];
  /** The first page is on its way. */
  isLoading: boolean;
  isLoadingMore: boolean;
  /** With rows it was a later page that failed. */
  hasFailed: boolean;
  /** The answer came, and holds nothing. */
  isEmpty: boolean;
  loadMore: () => void;
  retry: () => void;
};

/** A row that moved to the next page in the meantime comes twice. */
const joinPages = <Row extends { id: number }>(pages: Row[][]): Row[] => [
  ...new Map(pages.flat().map((row) => [row.id, row])).values(),
];

/**
 * One shared array, so rows stays the same object between renders while there is no data.
 */
const NO_ROWS: never[] = [];

function resultsOf<Row>(query: UseInfiniteQueryResult<Row[]>): Results<Row> {
  // Without data a search counts as loading unless it has failed and nothing is under way, so a
  // disabled query reads as loading, not as empty. A failed refresh of rows already on screen
  // isn't reported; a failed first or later page is.
  const { data: rows = NO_ROWS, isFetching, isError, isFetchNextPageError } = query;
  return {
    rows,
    isLoading: !query.data && (isFetching || !isError),
    isLoadingMore: query.isFetchingNextPage,
    hasFailed: !isFetching && isError && (!query.data || isFetchNextPageError),
    isEmpty: query.data?.length === 0,
    // May be called again and again while scrolling: cancelRefetch false lets a request under way
    // finish instead of starting it anew. After a failed page it does nothing, so scrolling can't
    // repeat the failure and only retry goes on.
    loadMore() {
      if (query.hasNextPage && !isFetchNextPageError) void query.fetchNextPage({ cancelRefetch: false });
    },
    // After a failed later page only that page is asked for again; otherwise the whole query is.
    retry: () => void (isFetchNextPageError ? query.fetchNextPage() : query.refetch()),
  };
}

/**
 * Spread first in each query, so a hook can override it, as the favourites do with gcTime. A
 * search that no screen uses is dropped after 30 seconds.
 */
const paging = { initialPageParam: 1, refetchOnWindowFocus: false, gcTime: 30_000 };

type StoreSearch = Pick<StoresSearchParams, 'code' | 'storeType'> & {
  term?: string;
  cashbackOnly?: boolean;
};

/**
 * Pages with the ids [1, 2] and [2, 3] give 1, 2, 3, where 2 keeps its first place but holds the
 * later copy. Defined outside the hook, the function stays the same between renders, so the join
 * needn't run again for unchanged data.
 */
const storeRows = <Row extends { id: number }>({ pages }: { pages: Row[][] }) => joinPages(pages);

export function useStoreResults({ code, storeType, term = '', cashbackOnly = false }: StoreSearch) {
  const isFraudOrBlockListed = useAppSelector(selectIsBof);
  // A plan's stores come without their preview marks once the shopper has joined it.
  const isPremium = useAppSelector((state) => premiumOf(selectCohorts(state))[0]);
  // isMember and isPremium aren't sent with the request. They are in the key so that a change of
  // either starts a new entry and a new fetch.
  const { isMember } = useLumivo();
  const isFavorites = storeType === 'favorite';
  return resultsOf(
    useInfiniteQuery({
      ...paging,
      // Favourites can change on any screen, so their list isn't kept in the cache.
      ...(isFavorites && { gcTime: 0 }),
      queryKey: [
        'storeSearch',
        { code, storeType, term, cashbackOnly, isFraudOrBlockListed, isPremium, isMember },
        currentLocale(),
      ],
      // The arguments go by position, and many neighbours are plain booleans, so the type checker
      // wouldn't notice two of them swapped.
      queryFn: ({ pageParam }) =>
        fetchStores(
          convertASCIICharacter(term),
          code,
          STORE_LIMIT_AT_ONCE,
          pageParam,
          isFraudOrBlockListed,
          storeType,
          isFavorites,
          storeType === 'featured',
          storeType === 'deal',
          false,
          false,
          false,
          cashbackOnly,
        ),
      // The answer carries no total, so a page that isn't full marks the end. When the last page
      // happens to be exactly full, one more request follows and comes back empty.
      getNextPageParam: (last, pages) => (last.length < STORE_LIMIT_AT_ONCE ? undefined : pages.length + 1),
      select: storeRows,
    }),
  );
}

const productRows = <Row extends { id: number }>({ pages }: { pages: { rows: Row[] }[] }) =>
  joinPages(pages.map(({ rows }) => rows));

/**
 * The same object serves as key and as request, so a new filter can't be sent without also getting
 * its own cache entry.
 */
export function useProductResults(search: MarketPlaceProductsParams, enabled = true) {
  const asked = {
    ...search,
    limit: PRODUCT_LIMIT_AT_ONCE,
    searchTerm: convertASCIICharacter(search.searchTerm ?? ''),
    isFraudOrBlockListed: useAppSelector(selectIsBof),
    hasZeroSpendingPower: useAppSelector(selectHasZeroSpendingPower),
  };
  return resultsOf(
    useInfiniteQuery({
      ...paging,
      queryKey: ['mpProducts', asked, currentLocale()],
      // The page comes last, so it replaces any page that the caller's search may hold.
      queryFn: ({ pageParam }) => getPaginatedMarketPlaceProducts({ ...asked, page: pageParam }),
      // With three pages in total, two loaded ones lead to page 3; after the third, undefined ends
      // the list.
      getNextPageParam: (last, pages) => (pages.length < last.total_pages ? pages.length + 1 : undefined),
      select: productRows,
      enabled,
    }),
  );
}
