/*
 * Offers two ways to put products into a list, chosen by whether product ids were handed in. With
 * ids, a step that draws nothing sends them when it becomes visible, then has the list's details
 * fetched again and closes. Without ids, a sheet offers the shopper's saved products. There each
 * confirmed press is noted locally and refreshes the details, and closing the sheet reports the
 * result in the snack bar unless the caller suppresses that.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { PageButton } from '@/components/page/PageButton';
import { setGlobalSnackBar } from '@/components/snackBar/snackBarGlobalSlice';
import type { WishlistGroup } from '@/features/stores/products/model/productTypes';
import { WishlistModal, type WishlistSheetProps } from '../common/WishlistModal';
import { useSavedItems } from '../model/heldPages';
import { useInvalidateGetWishlistDetailsQuery } from '../model/wishlistQueries';
import { SuggestedProductAddList } from './SuggestedProductAddList';
import { useAutoAddProducts } from './useAutoAddProducts';

type Props = WishlistSheetProps & { wishlist: WishlistGroup; suppressSuccessMessage?: boolean };

/** Fills a list: with the given products at once, else with those that the shopper picks from their saved ones. */
export function AddToList({ autoAddProductIds, ...props }: Props & { autoAddProductIds?: number[] }) {
  // An empty array counts as no ids: its length of 0 is falsy, so the shopper gets the sheet to
  // pick from.
  return autoAddProductIds?.length ? (
    <AutoAddProductsStep {...props} autoAddProductIds={autoAddProductIds} />
  ) : (
    <AddProductsStep {...props} />
  );
}

function AutoAddProductsStep({
  autoAddProductIds,
  wishlist,
  visible,
  closeModal,
}: Props & { autoAddProductIds: number[] }) {
  const addProducts = useAutoAddProducts();
  const reload = useInvalidateGetWishlistDetailsQuery(wishlist);
  // Never set back, so one mount sends the products once, even if visible goes to false and to
  // true again.
  const hasBegun = useRef(false);
  const begin = useEffectEvent(async () => {
    if (hasBegun.current) return;
    hasBegun.current = true;
    // The order matters: the details are fetched again only after the add has been waited for, and
    // the step closes after both.
    await addProducts(wishlist, autoAddProductIds);
    await reload();
    closeModal();
  });
  // Only visible may start this. The effect event reads the current list and ids without making
  // them dependencies.
  useEffect(() => {
    if (visible) void begin();
  }, [visible]);
  return null;
}

function AddProductsStep({ wishlist, suppressSuccessMessage, closeModal, ...sheet }: Props) {
  const dispatch = useAppDispatch();
  const reload = useInvalidateGetWishlistDetailsQuery(wishlist);
  const { loadMore } = useSavedItems();
  // Answers to quick presses may overtake each other: each counts for its own product only.
  const [changed, setChanged] = useState<Record<number, boolean>>({});
  // The list's own ids, corrected by what was pressed since. With product_ids [1, 2] and changed {
  // 2: false, 5: true }, the joined [1, 2, 2, 5] becomes [1, 5]; 1 has no entry and counts as
  // true. Once the refreshed list holds 5 as well, it stands here twice, which matters neither to
  // a lookup nor to the check for an empty list.
  const ids = [...wishlist.product_ids, ...Object.keys(changed).map(Number)].filter(
    (id) => changed[id] ?? true,
  );

  const dismiss = () => {
    // The button and the sheet's own closing both end here. A second call while the sheet slides
    // out would repeat the message.
    if (!sheet.visible) return;
    const said = ids.length > 0 ? 'createSuccessManualAddProductsMsg' : 'createSuccessMsg';
    if (!suppressSuccessMessage) dispatch(setGlobalSnackBar({ text: i18n.t(`createWishlistFlow.${said}`) }));
    closeModal();
  };

  return (
    <WishlistModal
      {...sheet}
      title={i18n.t('createWishlistFlow.addProductsToNewList')}
      closeModal={dismiss}
      onEndReached={loadMore}
      foot={<PageButton title={i18n.t('done')} onPress={dismiss} />}
    >
      <SuggestedProductAddList
        wishlist={wishlist}
        wishlistSavedProductIds={ids}
        onMarked={(id, isMarked) => {
          // The updater form builds on the latest record, so two answers that arrive close
          // together both stay in it.
          setChanged((others) => ({ ...others, [id]: isMarked }));
          void reload();
        }}
      />
    </WishlistModal>
  );
}
