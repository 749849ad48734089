/*
 * Joins a paged list held in the Redux store to the action that loads it, once for the saved
 * products and once for the wishlists. Loading only dispatches a request: the page and its status
 * come back through the selectors, and what is known and whether more follows are worked out from
 * those. Nothing is requested on mounting, so a screen has to call `load` itself.
 */
import type { UnknownAction } from '@reduxjs/toolkit';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RequestStatus } from '@/core/store/requestStatus';
import type { RootState } from '@/core/store/rootReducer';
import {
  selectSavedItems,
  selectSavedItemsStatus,
  selectWishlists,
  selectWishlistsStatus,
} from '@/features/stores/storeDirectory/model/state/savedItemsSelectors';
import {
  getSavedItemsRequest,
  getWishlistsRequest,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { nextPageOf } from './wishlistHelpers';

type Held = { page: number; total_pages: number };
type Pages<H extends Held> = {
  ask: (asked: { page: number }) => UnknownAction;
  selectHeld: (state: RootState) => H;
  selectStatus: (state: RootState) => RequestStatus;
};

function useHeldPages<H extends Held>({ ask, selectHeld, selectStatus }: Pages<H>) {
  const dispatch = useAppDispatch();
  const held = useAppSelector(selectHeld);
  const status = useAppSelector(selectStatus);
  // Without a page it starts again from page 1.
  const load = (page = 1) => void dispatch(ask({ page }));
  return {
    held,
    status,
    /** A first page has come. Until then, no rows don't mean that there are none. */
    isKnown: held.page > 0,
    hasMore: held.page < held.total_pages,
    load,
    /** The next page, or the one that failed. */
    loadMore() {
      // With page 2 of 5 held this is 3, and 3 again if that load failed. With page 0 held after a
      // failed first load it is 1. While a request runs there is none, so reaching the end
      // repeatedly sends nothing more.
      const page = nextPageOf(held, status);
      if (page) load(page);
    },
  };
}

const savedItems = {
  ask: getSavedItemsRequest,
  selectHeld: selectSavedItems,
  selectStatus: selectSavedItemsStatus,
};
const wishlists = {
  ask: getWishlistsRequest,
  selectHeld: selectWishlists,
  selectStatus: selectWishlistsStatus,
};

export function useSavedItems() {
  const { held, ...paging } = useHeldPages(savedItems);
  return { products: held.rows, ...paging };
}

export function useWishlists() {
  const { held, ...paging } = useHeldPages(wishlists);
  return { lists: held.wishlist_groups, ...paging };
}
