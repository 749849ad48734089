import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import {
  getSavedItemsRequest,
  getWishlistsRequest,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { nextPageOf } from './wishlistHelpers';

const requests = { savedItems: getSavedItemsRequest, wishlists: getWishlistsRequest };

function useHeldPages<Field extends keyof typeof requests>(field: Field) {
  const dispatch = useAppDispatch();
  const held = useAppSelector((state) => state.storeDirectorySlice[field]);
  const status = useAppSelector((state) => state.storeDirectorySlice[`${field}FetchingStatus`]);
  const load = (page = 1) => void dispatch(requests[field]({ page }));
  return {
    held,
    status,
    /** A first page has come. Until then, no rows don't mean that there are none. */
    isKnown: held.page > 0,
    hasMore: held.page < held.total_pages,
    load,
    /** The next page, or the one that failed. */
    loadMore() {
      const page = nextPageOf(held, status);
      if (page) load(page);
    },
  };
}

export function useSavedItems() {
  const { held, ...paging } = useHeldPages('savedItems');
  return { products: held.rows, ...paging };
}

export function useWishlists() {
  const { held, ...paging } = useHeldPages('wishlists');
  return { lists: held.wishlist_groups, ...paging };
}
