import type { WishlistGroup } from '@/features/stores/products/model/productTypes';
import { useHandleMarketPlaceProductNavigation } from '@/features/stores/products/model/useHandleMarketPlaceProductNavigation';
import { useStoreNavigation } from '@/features/paying/storePress/useStoreNavigation';
import { useWishlistProductPress } from '../model/wishlistNavigation';

/** A product's press on the wishlist screens. `storeSheets` is drawn beside the list: the store may need one. */
export function useOpenWishlistProduct(wishListPassedFrom: string, wishlist?: WishlistGroup) {
  const { handleStoreNavigation, storeSheets } = useStoreNavigation();
  const handleMarketPlaceProductNavigation = useHandleMarketPlaceProductNavigation(handleStoreNavigation);
  const openProduct = useWishlistProductPress({
    handleMarketPlaceProductNavigation,
    wishlist,
    wishListPassedFrom,
  });
  return { openProduct, storeSheets };
}
