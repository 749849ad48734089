import type { RootState } from '@/core/store/rootReducer';

/** What was pressed counts at once, until the back end refuses it. */
export const selectIsProductSaved = ({ storeDirectorySlice: held }: RootState, productId: number): boolean =>
  held.savedItemWishes[productId] ?? !!held.savedItemIds[productId];

export const selectIsProductChanging = (state: RootState, productId: number): boolean =>
  state.storeDirectorySlice.savedItemWishes[productId] !== undefined;

export const selectWishlists = (state: RootState) => state.storeDirectorySlice.wishlists;

/** A list that isn't loaded holds nothing. */
export const selectIsProductInList = (state: RootState, productId: number, uuid: string): boolean =>
  !!selectWishlists(state)
    .wishlist_groups.find((list) => list.uuid === uuid)
    ?.product_ids?.includes(productId);
