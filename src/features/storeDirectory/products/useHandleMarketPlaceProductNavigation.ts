/*
 * Turns a press on a product into a visit to a store, at once or after a fetch. The returned
 * handler looks the merchant up among the shop's stores; on a miss it asks for the store and
 * leaves the offer in a ref. A subscription to the Redux store tries the lookup again once that
 * fetch is no longer in progress.
 */
import { useEffect, useEffectEvent, useRef } from 'react';
import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { selectShopStores } from '../storeDirectorySelectors';
import { getProductStoreByMerchantRequest } from '../storeDirectorySlice';
import type { Store } from '../types';
import { storesOf } from './productHelpers';
import type { MarketPlaceProduct, ProductStore } from './productTypes';

type OpenStore = (store: Store, press: { productUrl: string }) => void;

/** Opens a product's page at its first store. A store that no list has brought yet is fetched first. */
export function useHandleMarketPlaceProductNavigation(handleStoreNavigation: OpenStore) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { getState, subscribe } = useStore<RootState>();
  const awaited = useRef<ProductStore>(undefined);

  const openIfKnown = (offer: ProductStore): boolean => {
    const store = Object.values(selectShopStores(getState())).find(
      (one) => one.merchant_uuid === offer.merchant_uuid,
    );
    if (store) handleStoreNavigation(store, { productUrl: offer.product_url });
    return !!store;
  };
  const apologise = () =>
    dispatch(setGlobalSnackBar({ text: i18n.t('products.storeFailed'), duration: 4000 }));

  const openAwaited = useEffectEvent(() => {
    const offer = awaited.current;
    if (!offer || getState().storeDirectorySlice.isFetchingProductStore === 'inProgress') return;
    // Emptied before the lookup: the apology is itself a dispatch, which calls this again and must
    // find nothing waiting.
    awaited.current = undefined;
    // A shopper who has moved to another screen gets neither the store nor the apology.
    if (navigation.isFocused() && !openIfKnown(offer)) apologise();
  });
  useEffect(() => subscribe(() => openAwaited()), [subscribe]);

  return (product: MarketPlaceProduct): void => {
    const [offer] = storesOf(product);
    if (!offer) return void apologise();
    // A second press for the same merchant doesn't fetch again, but its offer replaces the first,
    // so the later product's URL is the one opened.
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
    // Set after the dispatch, so that the state change made by the request itself finds no offer
    // waiting.
    awaited.current = offer;
  };
}
