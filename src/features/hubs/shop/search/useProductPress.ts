import {
  useGoogleSearchBannerForPriceComparison,
  useProductPriceComparisionEnabled,
} from '@/core/flags/featureFlags';
import type { MarketPlaceProduct, WishlistGroup } from '@/features/stores/products/model/productTypes';
import { useHandleMarketPlaceProductNavigation } from '@/features/stores/products/model/useHandleMarketPlaceProductNavigation';
import {
  dispatchMarketPlaceProductClickEvent,
  type ProductPressEvent,
} from '@/features/stores/storeDirectory/model/pressEvents';
import { usePush } from './usePush';

export function useOpenComparison(wishlist?: WishlistGroup) {
  const push = usePush();
  return (product: MarketPlaceProduct) =>
    push('ProductMultiStores', { product, productId: String(product.id), wishlist });
}

/** A press on a product of a list: logged, and on to its prices if there are any to compare, else to its store. */
export function useProductPress(
  handleStoreNavigation: Parameters<typeof useHandleMarketPlaceProductNavigation>[0],
  wishlist?: WishlistGroup,
) {
  const comparesPrices = useProductPriceComparisionEnabled();
  const comparesAll = useGoogleSearchBannerForPriceComparison();
  const openAtStore = useHandleMarketPlaceProductNavigation(handleStoreNavigation);
  const compare = useOpenComparison(wishlist);

  /** Without a place the list's tracker logs the press. */
  return (product: MarketPlaceProduct, place?: Omit<ProductPressEvent, 'product'>) => {
    const isCompared = comparesAll || (comparesPrices && product.product_stores.length > 1);
    if (place)
      dispatchMarketPlaceProductClickEvent({
        ...place,
        product,
        sendStoreId: !isCompared,
        sendStoreName: !isCompared,
      });
    (isCompared ? compare : openAtStore)(product);
  };
}
