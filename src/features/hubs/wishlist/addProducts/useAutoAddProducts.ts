import { useRef } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import type { WishlistGroup } from '@/features/stores/products/model/productTypes';
import { getWishlistsRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { useSayListFailed } from '../common/useSayListFailed';
import { useAddProductsToWishlist } from '../model/wishlistChanges';

/** Fills a list that was just made from a product's heart, and says how that went. */
export function useAutoAddProducts() {
  const dispatch = useAppDispatch();
  const sayFailed = useSayListFailed();
  const listName = useRef('');
  const { mutate } = useAddProductsToWishlist({
    onSuccess() {
      // The lists that were asked for when it was made may still be on their way, with this one empty.
      dispatch(getWishlistsRequest());
      const text = i18n.t('createWishlistFlow.createSuccessAutoAddProductMsg', {
        wishlistName: listName.current,
      });
      dispatch(setGlobalSnackBar({ text }));
    },
    onError: (error) => sayFailed(listName.current, error),
  });
  return (list: WishlistGroup, productIds: number[]) => {
    listName.current = list.name;
    return mutate({ productIds, wishlistId: list.id });
  };
}
