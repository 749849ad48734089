/*
 * Creates a list under a typed name and decides where the shopper goes next. If the sheet is still
 * open when the answer comes, it closes first, and the new list's screen opens once it has slid
 * out. If the shopper closed it earlier, nobody is moved, and any given products are added from
 * here instead. Two refs carry that decision from one callback to the next.
 */
import { useEffect, useRef } from 'react';
import type { WishlistGroup } from '@/features/stores/products/model/productTypes';
import { useAutoAddProducts } from '../addProducts/useAutoAddProducts';
import { useCreateWishlist } from '../model/wishlistChanges';
import { useNavigateToWishlistScreen } from '../model/wishlistNavigation';
import { ListNameSheet } from './ListNameSheet';
import type { WishlistSheetProps } from './WishlistModal';

export function CreateListStep({
  onDone,
  ...sheet
}: WishlistSheetProps & { onDone: (list: WishlistGroup) => void }) {
  const create = useCreateWishlist({ onSuccess: (_, list) => onDone(list) });
  return (
    <ListNameSheet {...sheet} purpose="create" change={create} onSubmit={(name) => create.mutate({ name })} />
  );
}

/** Ends on the new list's screen, which adds the products. Keep it mounted. */
export function CreateList({
  autoAddProductIds,
  onModalHide,
  ...sheet
}: WishlistSheetProps & { autoAddProductIds?: number[] }) {
  // Filled by the answer and used when the sheet has slid out. Nothing that is drawn depends on
  // it, so it needs no state.
  const toOpen = useRef<WishlistGroup>(undefined);
  const wasDismissed = useRef(false);
  const openList = useNavigateToWishlistScreen();
  const addProducts = useAutoAddProducts();
  // The component stays mounted between openings. Without this, one dismissal would keep every
  // later list from being opened.
  useEffect(() => {
    if (sheet.visible) wasDismissed.current = false;
  }, [sheet.visible]);

  return (
    <CreateListStep
      visible={sheet.visible}
      closeModal={() => {
        // Only a closing by the shopper passes here. After a success the outer closeModal is
        // called directly, so the flag stays false.
        wasDismissed.current = true;
        sheet.closeModal();
      }}
      onDone={(list) => {
        if (!wasDismissed.current) {
          toOpen.current = list;
          sheet.closeModal();
        }
        // Who didn't wait for the answer isn't taken anywhere.
        else if (autoAddProductIds?.length) void addProducts(list, autoAddProductIds);
      }}
      onModalHide={() => {
        if (toOpen.current)
          openList({ wishlist: toOpen.current, autoAddProductIds, showAddToListModal: true });
        // Emptied after use, or the next sheet that is merely cancelled would open this list
        // again.
        toOpen.current = undefined;
        onModalHide?.();
      }}
    />
  );
}
