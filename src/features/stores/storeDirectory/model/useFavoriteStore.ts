import { useCallback } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { useIsAGuestUser } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import {
  addStoresFromExternalSource,
  removeUnfavoriteStoresFromFavoriteList,
  setFavoriteLocally,
  setFavoriteStoreRequest,
} from './storeDirectoryActions';
import { selectShopStores } from './storeDirectorySelectors';
import type { Store } from './types';
import { withoutAds } from './storeHelpers';

/** Some lists hold copies of their stores: the directory's own record has the last word. */
const isFavorite = (state: RootState, store: Store) =>
  !!(selectShopStores(state)[store.id] ?? store).is_favorite;

export const useIsFavorite = (store: Store | undefined): boolean =>
  useAppSelector((state) => !!store && isFavorite(state, store));

/** A store that lost its heart keeps its place among the favourites until a screen that lists them is entered again. */
export function useDropFormerFavorites(): void {
  const dispatch = useAppDispatch();
  useFocusEffect(useCallback(() => void dispatch(removeUnfavoriteStoresFromFavoriteList()), [dispatch]));
}

/** Turns a store's heart in every list, and has it saved. `location` is for analytics. */
export function useToggleFavorite({ saysSo = false } = {}) {
  const dispatch = useAppDispatch();
  const { getState } = useStore<RootState>();
  const isGuest = useIsAGuestUser();

  return (store: Store, location?: string) => {
    if (isGuest) {
      dispatch(setGlobalSnackBar({ text: i18n.t('stores.signInForFavorites'), duration: 4000 }));
      return;
    }
    const isWanted = !isFavorite(getState(), store);
    const { StoreFavorite, StoreUnFavorite } = GAEventCatalog.StoreDirectory;
    (isWanted ? StoreFavorite : StoreUnFavorite)(store.id, location);
    if (!selectShopStores(getState())[store.id]) dispatch(addStoresFromExternalSource([withoutAds(store)]));
    dispatch(setFavoriteLocally(store.id, isWanted));
    // Where no heart is in sight, a word takes its place.
    if (saysSo) {
      const text = i18n.t(isWanted ? 'stores.favoriteAdded' : 'stores.favoriteRemoved', { name: store.name });
      dispatch(setGlobalSnackBar({ text }));
    }
    dispatch(setFavoriteStoreRequest(store.id, isWanted));
  };
}
