/*
 * Waits for a store name from a link, then opens that store through the same handler as a press. A
 * store that the shop already holds opens at once; another is fetched first, and a failed fetch
 * ends in a report and a snack bar.
 */
import { useEffect, useEffectEvent } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { reportUnexpected } from '@/core/utils/errors';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { getMerchant } from '../storeDirectoryApi';
import { selectShopStores } from '../storeDirectorySelectors';
import { clearDeeplinkStoreRedirect } from '../storeDirectorySlice';
import { findLinkedStore, storeAddress } from '../stores/storeHelpers';
import type { Store } from '../types';
import type { StorePressOptions } from './storePressRules';

/** For the shop's first screen: presses the store that a link named. */
export function useLinkedStore(
  handleStoreNavigation: (store: Store, options: StorePressOptions) => void,
): void {
  const dispatch = useAppDispatch();
  const name = useAppSelector((state) => state.storeDirectorySlice.deeplinkStoreRedirect);
  const isGiftCardFlow = useAppSelector((state) => state.storeDirectorySlice.deeplinkStoreRedirectIsGCFlow);
  const known = useAppSelector((state) =>
    name ? findLinkedStore(selectShopStores(state), String(name)) : undefined,
  );

  // As an effect event it reads the newest `known` and `isGiftCardFlow`, though the effect runs
  // only for a new name. Stores that load later therefore don't open the link again.
  const follow = useEffectEvent((linked: string) => {
    dispatch(clearDeeplinkStoreRedirect());
    const open = (store: Store) =>
      handleStoreNavigation(store, {
        // A link alone issues no card.
        skipIntro: true,
        productUrl: store.store_type === 'giftcard' && !isGiftCardFlow ? storeAddress(store) : undefined,
      });
    if (known) return open(known);
    // The failure handler is the second argument of `then`, so it answers for the fetch alone and
    // not for an error thrown in `open`.
    getMerchant(linked).then(open, (error: unknown) => {
      reportUnexpected(error);
      dispatch(setGlobalSnackBar({ text: i18n.t('stores.linkFailed'), duration: 4000 }));
    });
  });
  useEffect(() => {
    if (name) follow(String(name));
  }, [name]);
}
