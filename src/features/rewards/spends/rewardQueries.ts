/*
 * Loads pending and disqualified cashback, page by page or one page at a time, and decides whether
 * the tab for pending cashback is shown. The queries share one condition, `useHasRewards`, and
 * differ by their keys and filters. The tab's hook takes rows that were already loaded and
 * combines them with a stored flag, so the tab stays once there has been something in it.
 */
import { useEffect, useState } from 'react';
import { useInfiniteQuery, useQuery } from '@tanstack/react-query';
import {
  useIsAGuestUser,
  useIsSimpleSignupUser,
  useIsVorplaSpendPendingTabEnabled,
} from '@/core/flags/featureFlags';
import { storedFlag } from '@/core/storage/storedText';
import { useChange } from '@/core/store/useChange';
import { reportUnexpected } from '@/core/utils/errors';
import { tell } from '@/core/utils/tell';
import type { PendingTotal, RewardEarning, RewardEarningsPage } from './model/types';
import { type EarningsQuery, getTotalPendingSpends, getVorplaSpend } from './model/vorplaSpendApi';

const [wasPendingTabShown, setPendingTabShown] = storedFlag('vorplaSpendPendingTabShown');

/** Guests and those who have only begun to sign up have no cashback to wait for. */
function useHasRewards(): boolean {
  // All three hooks are called before their results are combined: joined directly with `&&`, some
  // would be skipped and the order of hooks could change between renders.
  const isEnabled = useIsVorplaSpendPendingTabEnabled();
  const isGuest = useIsAGuestUser();
  const isSimpleSignup = useIsSimpleSignupUser();
  return isEnabled && !isGuest && !isSimpleSignup;
}

type OnePage = { page?: number; limit?: number; onSuccess?: (rows: RewardEarning[]) => void };

export function useGetDisqualifiedVorplaSpend({ page, limit, onSuccess }: OnePage = {}) {
  // `page` and `limit` are part of the key, so each combination is cached by itself. `onSuccess`
  // isn't: it is called after a fetch, not when rows come from the cache.
  return useQuery({
    queryKey: ['vorpla-spend-rewards', undefined, true, page, limit],
    queryFn: async () => {
      const { rows } = await getVorplaSpend({ page, limit, onlyDisqualified: true });
      tell(() => onSuccess?.(rows));
      return rows;
    },
    enabled: useHasRewards(),
  });
}

type AllPages = { limit?: number; onSuccess?: (page: RewardEarningsPage) => void };

function useInfiniteVorplaSpendQuery(
  { limit, onSuccess }: AllPages,
  { onlyPending, onlyDisqualified }: EarningsQuery,
) {
  return useInfiniteQuery({
    queryKey: ['vorpla-spend-rewards-infinite', onlyPending, onlyDisqualified, undefined, limit],
    queryFn: async ({ pageParam }) => {
      const page = await getVorplaSpend({ page: pageParam, limit, onlyPending, onlyDisqualified });
      tell(() => onSuccess?.(page));
      return page;
    },
    initialPageParam: 1,
    // After page 1 of 3 this gives 2; after page 3 of 3 it gives undefined, which ends the list.
    // Without `total_pages` the first page counts as the last, and a missing or 0 `page` counts as
    // 1.
    getNextPageParam: ({ page, total_pages = 1 }) => {
      const next = (page || 1) + 1;
      return next <= total_pages ? next : undefined;
    },
    // Callers get one flat list of rows. The cache keeps the pages, which `getNextPageParam`
    // needs.
    select: ({ pages }) => pages.flatMap(({ rows }) => rows),
    enabled: useHasRewards(),
  });
}

type PagedQuery = ReturnType<typeof useInfiniteVorplaSpendQuery>;

/** The next page, when the shopper comes to the end of a list. */
export function loadMore({ hasNextPage, isFetchingNextPage, fetchNextPage }: PagedQuery): void {
  // The end of a list can be reported several times while a page is still loading, so a running
  // fetch is left alone.
  if (hasNextPage && !isFetchingNextPage) void fetchNextPage();
}

export const useGetPendingVorplaSpendInfinite = (options: AllPages = {}) =>
  useInfiniteVorplaSpendQuery(options, { onlyPending: true });

export const useGetDisqualifiedVorplaSpendInfinite = (options: AllPages = {}) =>
  useInfiniteVorplaSpendQuery(options, { onlyDisqualified: true });

/** Once a shopper had pending cashback, they always find the place where it was. */
export function useShouldShowPendingTab(pending: RewardEarning[] | undefined): boolean {
  const isEnabled = useIsVorplaSpendPendingTabEnabled();
  const [isShown, setShown] = useState(false);
  // The count is the dependency rather than the list, so a new array of the same length doesn't
  // run the effect again.
  const count = pending?.length;
  useEffect(() => {
    // An undefined count means that the rows aren't loaded yet, which is different from having
    // none.
    if (!isEnabled || count === undefined) return;
    if (count > 0) setPendingTabShown(true).catch(reportUnexpected);
    // With rows there is no need to wait for the storage. With none, the stored flag decides, so a
    // shopper whose count went from 3 to 0 still gets the tab at a later start.
    const isDue = count > 0 ? Promise.resolve(true) : wasPendingTabShown();
    isDue.then((due) => {
      // Only ever set to true: a count that falls to 0 doesn't take the tab away while it is in
      // use.
      if (due) setShown(true);
    }, reportUnexpected);
  }, [isEnabled, count]);
  return isShown;
}

type TotalCallbacks = { onSuccess?: (total: PendingTotal) => void; onError?: (error: Error) => void };

/** Asks when `mutate` is called, and keeps nothing. */
export const useGetTotalPendingSpend = (callbacks: TotalCallbacks = {}) =>
  useChange(getTotalPendingSpends, callbacks);
