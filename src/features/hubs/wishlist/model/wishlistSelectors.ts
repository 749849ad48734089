import type { RootState } from '@/core/store/rootReducer';
import type { WishlistGroup } from '@/features/stores/products/model/productTypes';

/** What was pressed counts at once, until the back end refuses it. */
export const selectIsProductSaved = ({ storeDirectorySlice: held }: RootState, productId: number): boolean =>
  held.savedItemWishes[productId] ?? !!held.savedItemIds[productId];

export const selectIsProductChanging = (state: RootState, productId: number): boolean =>
  state.storeDirectorySlice.savedItemWishes[productId] !== undefined;

export const selectWishlists = (state: RootState) => state.storeDirectorySlice.wishlists;

export const selectWishlist = (state: RootState, uuid: string): WishlistGroup | undefined =>
  selectWishlists(state).wishlist_groups.find((list) => list.uuid === uuid);

/** A list of a later page may not be held any more: then the given record counts. */
export const selectIsProductInList = (state: RootState, productId: number, list: WishlistGroup): boolean =>
  !!(selectWishlist(state, list.uuid) ?? list).product_ids.includes(productId);
