import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { selectFocusedTab } from '@/features/shopper/splash/model/splashSelectors';
import { selectSavedItemIdsStatus } from '@/features/stores/storeDirectory/model/state/savedItemsSelectors';
import {
  getSavedItemIdsRequest,
  updateSavedItemsRequest,
} from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { getCurrentState } from '@/navigation/routes/service';
import { currentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';

/** Where the shopper is when something happens. Asked then, so that no heart is drawn anew for a change of tab. */
export function useGetPlace() {
  const { getState } = useStore<RootState>();
  return () => currentTabAndPage(selectFocusedTab(getState()));
}

/** Where the shopper was when it was last asked. */
let askedAt: ReturnType<typeof getCurrentState>;

/** The first heart on screen asks which products are saved; after a failure, the first one that appears elsewhere. */
export function useLoadSavedItemIds(isWanted: boolean): void {
  const store = useStore<RootState>();
  const isUnasked = useAppSelector((state) => selectSavedItemIdsStatus(state) === 'initial');
  useEffect(() => {
    const status = selectSavedItemIdsStatus(store.getState());
    const place = getCurrentState();
    if (!isWanted || (status !== 'initial' && (status !== 'error' || place === askedAt))) return;
    askedAt = place;
    store.dispatch(getSavedItemIdsRequest());
  }, [isWanted, isUnasked, store]);
}

export function useAddSavedItem() {
  const dispatch = useAppDispatch();
  const getPlace = useGetPlace();
  return {
    addSavedItem(productId: number) {
      dispatch(updateSavedItemsRequest({ product_id: productId, is_delete: false }));
      GAEventCatalog.Wishlist.WishlistProductAdded({ ...getPlace(), items: [productId] });
    },
  };
}

export function useDeleteSavedItem() {
  const dispatch = useAppDispatch();
  const getPlace = useGetPlace();
  return {
    deleteSavedItem(productId: number) {
      GAEventCatalog.Wishlist.WishlistProductRemoved({ ...getPlace(), items: [productId] });
      dispatch(updateSavedItemsRequest({ product_id: productId, is_delete: true }));
    },
  };
}
