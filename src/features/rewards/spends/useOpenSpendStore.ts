/*
 * Finds a store by its merchant's id and hands it to the shared store navigation. Stores already
 * in the state are tried first, and only an unknown one is asked of the service. A failure on the
 * way is reported and, if the shopper is still on the page, told in a snack bar.
 */
import { useNavigation } from '@react-navigation/native';
import { useStore } from 'react-redux';
import { i18n } from '@/core/i18n/i18n';
import type { RootState } from '@/core/store/rootReducer';
import { useAppDispatch } from '@/core/store/hooks';
import { reportUnexpected } from '@/core/utils/errors';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { getMerchant } from '@/features/stores/storeDirectory/model/storeDirectoryApi';
import { selectShopStores } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useStoreNavigation } from '@/features/paying/storePress/useStoreNavigation';

/** From a spend to a store where it counts. The sheets of the way there are `storeSheets`. */
export function useOpenSpendStore() {
  const navigation = useNavigation();
  const { getState } = useStore<RootState>();
  const dispatch = useAppDispatch();
  const { handleStoreNavigation, storeSheets } = useStoreNavigation();

  async function onClickSpendStore(merchantUUID: string) {
    try {
      // Reads the state at the moment of the press. A selector would redraw the page whenever the
      // stores change, though they matter only here.
      const known = Object.values(selectShopStores(getState())).find(
        ({ merchant_uuid }) => merchant_uuid === merchantUUID,
      );
      const store = known ?? (await getMerchant(merchantUUID));
      // Whoever went on meanwhile isn't called back.
      if (!navigation.isFocused()) return;
      handleStoreNavigation(store, { location: 'vorpla-spend', category: 'vorpla-spend' });
    } catch (error) {
      // Reported even if the shopper has gone on; only the message is held back then.
      reportUnexpected(error);
      if (!navigation.isFocused()) return;
      dispatch(setGlobalSnackBar({ text: i18n.t('vorplaSpend.storeNotOpened'), duration: 4000 }));
    }
  }
  return { onClickSpendStore, storeSheets };
}
