/*
 * Builds the rows of the gift-card shop from three parts of the store directory and loads them on
 * mount. All stores come first, then the favourites, then the categories in their sorted order,
 * and rows without stores are left out. The codes and the location texts are shared with the pages
 * that draw the rows and report presses on them.
 */
import { createSelector } from '@reduxjs/toolkit';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { useOnMount } from '@/components/hooks/useOnMount';
import { mapCategoryCodesToEventKeys } from '@/features/stores/storeDirectory/model/categoryHelpers';
import { getGiftCardMallCategoryStoresRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import {
  selectGiftCardStores,
  selectGiftCardStoresStatus,
  selectShopStores,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { getGiftCardStoresRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { useSortedCategories } from '@/features/stores/storeDirectory/model/categoryHooks';
import type { Store } from '@/features/stores/storeDirectory/model/types';

export const ALL_STORES = '1';
export const FAVORITES = '0';

export type ShopSection = { code: string; title: string; stores: Store[] };

const sellsCards = (store: Store) => store.store_type === 'giftcard';

/**
 * Memoized because the filter makes a new array: without it, each run of the selector would look
 * like a change and cause a redraw.
 */
const selectFavorites = createSelector([selectShopStores], (stores) =>
  Object.values(stores).filter((store) => sellsCards(store) && store.is_favorite),
);

/** Where a press or an impression came from. */
export const eventKeyOf = (code: string) => mapCategoryCodesToEventKeys(code) ?? '';
/**
 * A code without an event key leaves the end empty, as in 'carousel_gc_mall-category='.
 */
export const carouselLocation = (code: string) => `carousel_gc_mall-category=${eventKeyOf(code)}`;

/** The stores that sell gift cards: all, the shopper's favourites, and each category that has some. */
export function useShopSections() {
  const dispatch = useAppDispatch();
  const all = useAppSelector(selectGiftCardStores);
  const status = useAppSelector(selectGiftCardStoresStatus);
  const favorites = useAppSelector(selectFavorites);
  const categories = useSortedCategories();

  // Also serves as the retry, so both requests are repeated, whichever of them failed.
  const load = () => {
    dispatch(getGiftCardStoresRequest());
    dispatch(getGiftCardMallCategoryStoresRequest());
  };
  useOnMount(load);

  const sections: ShopSection[] = [
    { code: ALL_STORES, title: i18n.t('stores.allStores'), stores: all },
    { code: FAVORITES, title: i18n.t('storeDirectory.favoritesHeaderText'), stores: favorites },
    ...categories.map(({ Category: { code, name }, Stores: listed }) => ({
      code,
      title: name,
      stores: listed.filter(sellsCards),
    })),
  ];
  // Loading and failure count only while there are no stores at all, so a reload that is running
  // or has failed leaves the rows on screen. 'initial' counts as loading, since the first render
  // comes before the requests go out.
  return {
    sections: sections.filter(({ stores }) => stores.length > 0),
    isLoading: all.length === 0 && (status === 'initial' || status === 'inProgress'),
    hasFailed: all.length === 0 && status === 'error',
    retry: load,
  };
}
