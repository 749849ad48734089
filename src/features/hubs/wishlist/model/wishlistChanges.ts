/*
 * Changes wishlists on the back end: puts products in or takes them out, and creates, renames and
 * deletes lists. Requests run through `useChange`; on success the Redux store is brought up to
 * date first, then the analytics event is recorded, and the screen's callback comes last. Creating
 * and deleting are also given a way to look up what the back end holds, for when it is unclear
 * whether a request took effect.
 */
import { useIsWishlistsEnabled } from '@/core/flags/featureFlags';
import { isNotFound, sendOnce } from '@/core/http/sendOnce';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useAddRecordOnce } from '@/core/store/useAddRecordOnce';
import { useChange } from '@/core/store/useChange';
import type { NotDone } from '@/core/utils/failureAdvice';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import * as api from '@/features/stores/products/model/productsApi';
import type { WishlistGroup } from '@/features/stores/products/model/productTypes';
import {
  selectWishlists,
  selectWishlistsStatus,
} from '@/features/stores/storeDirectory/model/state/savedItemsSelectors';
import {
  deleteWishlistsSuccess,
  getSavedItemIdsRequest,
  getWishlistsRequest,
  updateWishlistsSuccess,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { useGetPlace } from './savedItems';

/** None of these shows a message, or touches the cached products of a list: that is the screen's. */
type Options<Input, List = WishlistGroup | undefined> = {
  /** Only once the back end has said so. `list` is what it made of it, if it tells. */
  onSuccess?: (input: Input, list: List) => void;
  onError?: (error: Error, input: Input) => void;
};

type Products = { productIds: number[]; wishlistId: WishlistGroup['id'] };

/**
 * Shared by adding and removing, which differ only in the request and the event name. The event
 * name also decides whether the saved ids are reloaded.
 */
function useProductsChange(
  send: (products: Products) => Promise<WishlistGroup | undefined>,
  event: 'WishlistProductAddedToGroup' | 'WishlistProductRemovedFromGroup',
  { onSuccess, onError }: Options<Products> = {},
) {
  const dispatch = useAppDispatch();
  const getPlace = useGetPlace();
  return useChange(send, {
    onError,
    // `useChange` gives the answer first and the input second; the screen's callback takes them
    // the other way round.
    onSuccess(list, products) {
      // An answer with the list replaces just that record. Without one, the lists are requested
      // again from page 1.
      dispatch(list ? updateWishlistsSuccess(list) : getWishlistsRequest());
      // What was put into a list is saved by that.
      if (event === 'WishlistProductAddedToGroup') dispatch(getSavedItemIdsRequest());
      GAEventCatalog.Wishlist[event]({ ...getPlace(), items: products.productIds });
      onSuccess?.(products, list);
    },
  });
}

export function useAddProductsToWishlist(options?: Options<Products>) {
  return useProductsChange(api.addProductsToWishlist, 'WishlistProductAddedToGroup', options);
}

export function useDeleteProductsFromWishlist(options?: Options<Products>) {
  return useProductsChange(api.deleteProductsFromWishlist, 'WishlistProductRemovedFromGroup', options);
}

export function useCreateWishlist({ onSuccess, onError }: Options<{ name: string }, WishlistGroup> = {}) {
  const dispatch = useAppDispatch();
  const getPlace = useGetPlace();
  // `held` is what the store knows now, `load` fetches the first page afresh, and `idOf` tells
  // records apart by `uuid`, since two lists may bear the same name.
  const addOnce = useAddRecordOnce({
    held: useAppSelector((state) => selectWishlists(state).wishlist_groups),
    load: async () => (await api.getPaginatedWishlists()).wishlist_groups,
    idOf: ({ uuid }) => uuid,
  });
  const create = async (input: { name: string }) => {
    // The trimmed name is both sent and compared: for " Gifts " a list called "Gifts" must match.
    // `onSuccess` still gets the input as it was typed.
    const name = input.name.trim();
    const made = await addOnce(
      () => api.createWishlist(name),
      (list) => list.name === name,
    );
    // Either the back end answered with the new list, or the list was found there. Callers get a
    // `WishlistGroup` in both cases.
    return 'answer' in made ? made.answer : made.found;
  };
  return useChange(create, {
    onError,
    onSuccess(list, input) {
      dispatch(getWishlistsRequest());
      GAEventCatalog.Wishlist.WishlistCreated(getPlace());
      onSuccess?.(input, list);
    },
  });
}

type Renamed = Pick<WishlistGroup, 'name' | 'uuid'>;

export function useUpdateWishlist({ onSuccess, onError }: Options<Renamed> = {}) {
  const dispatch = useAppDispatch();
  const getPlace = useGetPlace();
  return useChange(({ name, uuid }: Renamed) => api.updateWishlist({ name: name.trim(), uuid }), {
    onError,
    onSuccess(list, input) {
      dispatch(list ? updateWishlistsSuccess(list) : getWishlistsRequest());
      GAEventCatalog.Wishlist.WishlistUpdated(getPlace());
      onSuccess?.(input, list);
    },
  });
}

/**
 * Only a "not found" proves that the list is gone. Other errors are thrown on, so that a lost
 * connection isn't taken for a deletion.
 */
const isListGone = (uuid: string) =>
  api.getWishlistDetails({ uuid }).then(
    () => false,
    (error: unknown) => {
      if (isNotFound(error)) return true;
      throw error;
    },
  );

/**
 * A "not found" in answer to the deletion may mean that an earlier attempt already did it, hence
 * `mayBeRepeat`.
 */
const removeList = ({ uuid }: WishlistGroup) =>
  sendOnce({
    send: () => api.deleteWishlist(uuid),
    lookUp: () => isListGone(uuid),
    mayBeRepeat: isNotFound,
  });

type Removal = { onSuccess: () => void; onFailure: (sent: NotDone, list: WishlistGroup) => void };

export function useDeleteWishlist({ onSuccess, onFailure }: Removal) {
  const dispatch = useAppDispatch();
  const getPlace = useGetPlace();
  const isEnabled = useIsWishlistsEnabled();
  const hasMore = useAppSelector((state) => selectWishlists(state).page < selectWishlists(state).total_pages);
  const hasLoadFailed = useAppSelector((state) => selectWishlistsStatus(state) === 'error');
  const { mutate, isPending } = useChange(removeList, {
    onSuccess(sent, list) {
      // `removeList` can resolve without the list being deleted, so this handler also deals with
      // failures. The list leaves the store only when the kind is 'done'.
      if (sent.kind !== 'done') {
        // It may be gone all the same.
        if (sent.kind === 'unconfirmed') dispatch(getWishlistsRequest());
        onFailure(sent, list);
        return;
      }
      dispatch(deleteWishlistsSuccess(list));
      // The later lists have moved up by one: the next page would skip its first.
      if (hasMore || hasLoadFailed) dispatch(getWishlistsRequest());
      GAEventCatalog.Wishlist.WishlistDeleted(getPlace());
      onSuccess();
    },
  });
  return {
    deleteWishlist(list: WishlistGroup) {
      // With wishlists switched off nothing is sent, and neither callback runs.
      if (isEnabled) void mutate(list);
    },
    inProgress: isPending,
  };
}
