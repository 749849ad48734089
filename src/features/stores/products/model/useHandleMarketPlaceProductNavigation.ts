/*
 * Finds the directory's store behind a product's offer and hands both to a callback, at once if
 * the store is known and otherwise after a look-up. The look-up answers through the Redux state:
 * the offer waits in a ref, and a subscription tries again when the request is no longer in
 * progress. Only the latest press waits, so a newer one replaces it.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { selectProductStoreStatus } from '@/features/stores/storeDirectory/model/state/productsSelectors';
import { selectShopStores } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { getProductStoreByMerchantRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { findMarketplaceStore } from './findMarketplaceStore';
import type { MarketPlaceProduct, ProductStore } from './productTypes';

const apology = () => setGlobalSnackBar({ text: i18n.t('products.storeFailed'), duration: 4000 });

/** Goes on with the directory's store behind an offer. A store that no list has brought yet is fetched first. */
export function useProductStore(goOn: (store: Store, offer: ProductStore) => void) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { getState, subscribe } = useStore<RootState>();
  // A ref, because the press handler and the subscription must both see a change at once and
  // nothing is drawn from it.
  const awaited = useRef<ProductStore>(undefined);

  const openIfKnown = (offer: ProductStore): boolean => {
    const store = findMarketplaceStore(offer.merchant_uuid, selectShopStores(getState()));
    if (store) goOn(store, offer);
    return !!store;
  };

  const openAwaited = useEffectEvent(() => {
    const offer = awaited.current;
    if (!offer || selectProductStoreStatus(getState()) === 'inProgress') return;
    // Cleared before going on: `goOn` or the apology may change the state, which runs this again
    // and would open the offer twice.
    awaited.current = undefined;
    // If the shopper has left the screen, the offer is dropped without an apology.
    if (navigation.isFocused() && !openIfKnown(offer)) dispatch(apology());
  });
  useEffect(() => subscribe(() => openAwaited()), [subscribe]);

  return (offer: ProductStore): void => {
    // Read before the ref is cleared. A repeated press for the same merchant sends no second
    // request.
    const isAsked = awaited.current?.merchant_uuid === offer.merchant_uuid;
    awaited.current = undefined;
    if (openIfKnown(offer)) return;
    if (!isAsked)
      dispatch(
        getProductStoreByMerchantRequest({
          merchantUUID: offer.merchant_uuid,
          productUrl: offer.product_url,
        }),
      );
    // Set after the dispatch, so the notification that the dispatch causes finds nothing waiting.
    awaited.current = offer;
  };
}

type OpenStore = (store: Store, press: { productUrl: string }) => void;

/** Opens a product's page at its first store. */
export function useHandleMarketPlaceProductNavigation(handleStoreNavigation: OpenStore) {
  const dispatch = useAppDispatch();
  const open = useProductStore((store, offer) =>
    handleStoreNavigation(store, { productUrl: offer.product_url }),
  );
  return (product: MarketPlaceProduct): void => {
    const [offer] = product.product_stores;
    if (offer) open(offer);
    else dispatch(apology());
  };
}
