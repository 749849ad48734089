import type { WishlistGroup } from '@/features/storeDirectory/products/productTypes';
import { useHandleMarketPlaceProductNavigation } from '@/features/storeDirectory/products/useHandleMarketPlaceProductNavigation';
import { useStoreNavigation } from '@/features/storeDirectory/storePress/useStoreNavigation';
import { useWishlistProductPress } from '../hooks/wishlistNavigation';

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
