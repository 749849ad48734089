/*
 * Asks before a product is removed, and closes by itself only once the removal has gone through.
 * With a wishlist, the mutation's callbacks report the result; without one, the result is read
 * from the store by an effect. Both ways end in finish, which shows the message and closes the
 * sheet.
 */
import { use, useEffect, useEffectEvent, useRef } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { BUTTON_TYPE } from '@/components/buttons/buttonTypes';
import { PageButton } from '@/components/page/PageButton';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import {
  selectIsProductChanging,
  selectIsProductSaved,
} from '@/features/stores/storeDirectory/model/state/savedItemsSelectors';
import { useSayListFailed } from '../common/useSayListFailed';
import { WishlistModal, type WishlistSheetProps } from '../common/WishlistModal';
import { WishlistScreenContext } from '../common/WishlistScreenContext';
import { useDeleteSavedItem } from '../model/savedItems';
import { useDeleteProductsFromWishlist } from '../model/wishlistChanges';
import type { HeartProps } from './WishlistFavoriteButton';

/** Takes a product out of the list it is shown in, or else out of everything. It stays open when that fails. */
export function RemoveProductModal({ product, wishlist, ...sheet }: HeartProps & WishlistSheetProps) {
  const dispatch = useAppDispatch();
  const { onWishlistProductsUpdated } = use(WishlistScreenContext);
  const isSaved = useAppSelector((state) => selectIsProductSaved(state, product.id));
  const isChanging = useAppSelector((state) => selectIsProductChanging(state, product.id));
  const { deleteSavedItem } = useDeleteSavedItem();
  const sayFailed = useSayListFailed();
  const listName = wishlist?.name ?? '';
  // The wishlist picks the set of texts: 'title' becomes removeProductModal.wishlist.title with a
  // list and removeProductModal.title without one, where listName is empty.
  const text = (name: 'title' | 'subtitle' | 'action' | 'successMsg') =>
    i18n.t(wishlist ? `removeProductModal.wishlist.${name}` : `removeProductModal.${name}`, { listName });

  const finish = () => {
    dispatch(setGlobalSnackBar({ text: text('successMsg') }));
    sheet.closeModal();
  };
  const fromList = useDeleteProductsFromWishlist({
    onSuccess() {
      onWishlistProductsUpdated();
      finish();
    },
    onError: (error) => sayFailed(listName, error),
  });

  // Set by a press on the remove button alone. A product that is already unsaved on mount, or
  // leaves the saved items for another reason, therefore doesn't close the sheet.
  const wasAsked = useRef(false);
  // Both parts count: an unsaved product whose change is still running is not gone yet.
  const isGone = !isSaved && !isChanging;
  const finishIfAsked = useEffectEvent(() => wasAsked.current && finish());
  // Runs when isGone changes, not on each render, so the message isn't repeated while the sheet
  // slides out.
  useEffect(() => {
    if (isGone) finishIfAsked();
  }, [isGone]);

  const remove = () => {
    if (wishlist) return void fromList.mutate({ productIds: [product.id], wishlistId: wishlist.id });
    // The product went before the press. isGone won't change any more and the effect won't run, so
    // finish has to be called here.
    if (isGone) return finish();
    // Comes before the deletion, so the effect finds it set however soon the store changes.
    wasAsked.current = true;
    deleteSavedItem(product.id);
  };

  return (
    <WishlistModal
      {...sheet}
      title={text('title')}
      foot={
        <>
          <PageButton
            buttonType={BUTTON_TYPE.OUTLINED_RED}
            title={text('action')}
            isLoading={isChanging || fromList.isPending}
            onPress={remove}
          />
          <PageButton kind="quiet" title={i18n.t('cancel')} onPress={sheet.closeModal} />
        </>
      }
    >
      <VorplaTextV2 dynamicType="Body">{text('subtitle')}</VorplaTextV2>
    </WishlistModal>
  );
}
