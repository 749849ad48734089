import type { RootState } from '@/core/store/rootReducer';
import type { WishlistGroup } from '@/features/stores/products/model/productTypes';

/** What the heart shows, as long as the back end hasn't confirmed it. */
export const selectSavedItemWish = (state: RootState, productId: number): boolean | undefined =>
  state.storeDirectorySlice.savedItemWishes[productId];

/** What was pressed counts at once, until the back end refuses it. */
export const selectIsProductSaved = (state: RootState, productId: number): boolean =>
  selectSavedItemWish(state, productId) ?? !!state.storeDirectorySlice.savedItemIds[productId];

export const selectIsProductChanging = (state: RootState, productId: number): boolean =>
  selectSavedItemWish(state, productId) !== undefined;

export const selectSavedItems = (state: RootState) => state.storeDirectorySlice.savedItems;
export const selectSavedItemsStatus = (state: RootState) =>
  state.storeDirectorySlice.savedItemsFetchingStatus;
export const selectSavedItemIdsStatus = (state: RootState) =>
  state.storeDirectorySlice.savedItemIdsFetchingStatus;

export const selectWishlistsStatus = (state: RootState) => state.storeDirectorySlice.wishlistsFetchingStatus;
export const selectWishlists = (state: RootState) => state.storeDirectorySlice.wishlists;

export const selectWishlist = (state: RootState, uuid: string): WishlistGroup | undefined =>
  selectWishlists(state).wishlist_groups.find((list) => list.uuid === uuid);

/** A list of a later page may not be held any more: then the given record counts. */
export const selectIsProductInList = (state: RootState, productId: number, list: WishlistGroup): boolean =>
  !!(selectWishlist(state, list.uuid) ?? list).product_ids.includes(productId);
