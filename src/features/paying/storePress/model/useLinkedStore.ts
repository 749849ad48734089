/*
 * Turns a store's name waiting in the Redux state into a press on that store, through the handler
 * the caller passes in. Both hooks clear the name before they press, so that one name leads to one
 * press. They differ in when they act and where they look: the first acts as soon as there is a
 * name and asks the back end for a store the shop doesn't hold, while the second waits for focus
 * and loading and looks only among the shop's stores.
 */
import { useCallback, useEffect, useEffectEvent } from 'react';
import { useFocusEffect } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import type { RootState } from '@/core/store/rootReducer';
import { reportUnexpected } from '@/core/utils/errors';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { updateMerchantNavigation } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { getMerchant } from '@/features/stores/storeDirectory/model/storeDirectoryApi';
import {
  selectInitialDataStatus,
  selectIsLinkToGiftCard,
  selectShopStores,
  selectStoreNamedByLink,
  selectStoreOfLink,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { clearDeeplinkStoreRedirect } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { findLinkedStore, storeAddress } from '@/features/stores/storeDirectory/model/storeHelpers';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import type { StorePressOptions } from './storePressRules';

type OpenStore = (store: Store, options: StorePressOptions) => void;

/** For the shop's first screen: presses the store that a link named. */
export function useLinkedStore(handleStoreNavigation: OpenStore): void {
  const dispatch = useAppDispatch();
  const name = useAppSelector(selectStoreOfLink);
  const isGiftCardFlow = useAppSelector(selectIsLinkToGiftCard);
  const known = useAppSelector((state) =>
    name ? findLinkedStore(selectShopStores(state), String(name)) : undefined,
  );

  // As an effect event this reads the latest stores, flow and handler without being a dependency,
  // so the effect below runs again only for a new name. `known` and `isGiftCardFlow` keep the
  // values of their render, so clearing the link first doesn't take them away.
  const follow = useEffectEvent((linked: string) => {
    dispatch(clearDeeplinkStoreRedirect());
    // A gift-card store from an ordinary link gets its own address as `productUrl`. That makes
    // `giftCardRoad` go to the browser; without it the gift-card choice would open.
    const open = (store: Store) =>
      handleStoreNavigation(store, {
        // A link alone issues no card.
        skipIntro: true,
        productUrl: store.store_type === 'giftcard' && !isGiftCardFlow ? storeAddress(store) : undefined,
      });
    if (known) return open(known);
    // The second argument of `then` hears only a failed request, not an error thrown by `open`.
    getMerchant(linked).then(open, (error: unknown) => {
      reportUnexpected(error);
      dispatch(setGlobalSnackBar({ text: i18n.t('stores.linkFailed'), duration: 4000 }));
    });
  });
  useEffect(() => {
    if (name) follow(String(name));
  }, [name]);
}

/** Presses the store that a screen elsewhere sent the shopper to, as soon as the shop is in front and has its stores. */
export function useMerchantNavigation(handleStoreNavigation: OpenStore): void {
  const dispatch = useAppDispatch();
  // The stores are read when they are needed, not subscribed to, so a change in the list doesn't
  // run the focus effect again.
  const { getState } = useStore<RootState>();
  const name = useAppSelector(selectStoreNamedByLink);
  const isLoading = useAppSelector((state) =>
    ['initial', 'inProgress'].includes(selectInitialDataStatus(state)),
  );
  useFocusEffect(
    useCallback(() => {
      // The name is left in place while the stores load. `isLoading` is a dependency, so the end
      // of loading runs this again if the screen is still in front.
      if (!name || isLoading) return;
      // Cleared before the search, so a name that matches no store is dropped too and isn't tried
      // at each return to the screen.
      dispatch(updateMerchantNavigation(''));
      const store = Object.values(selectShopStores(getState())).find((one) => one.name === name);
      if (store) handleStoreNavigation(store, {});
    }, [dispatch, getState, handleStoreNavigation, isLoading, name]),
  );
}
