/*
 * Asks for products up to a price and shows them in a horizontal list. The effect sends the
 * request, the answer is read back from the store through a selector, and a press goes through the
 * store navigation hook, whose sheets are rendered beside the list. One condition, `isShown`,
 * governs both the request and what is listed.
 */
import { useEffect } from 'react';
import { useNavigation } from '@react-navigation/native';
import { ConfigMap } from '@/core/config/configMap';
import { useProductPriceComparisionEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { HoriztonalMarketPlaceProductsList } from '@/features/stores/products/cards/HoriztonalMarketPlaceProductsList';
import { useHandleMarketPlaceProductNavigation } from '@/features/stores/products/model/useHandleMarketPlaceProductNavigation';
import { getPaginatedMarketPlaceProductsRequestForSendingPower } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { useStoreNavigation } from '@/features/paying/storePress/useStoreNavigation';
import { useSpendingPowerProductPress } from '@/features/hubs/wishlist/model/wishlistNavigation';
import { selectProductsWithinPower } from '@/features/stores/storeDirectory/model/state/productsSelectors';

const MOST_PRODUCTS = 10;

/** Products that cost no more than the cents that are `available`. */
export function ProductsWithinPower({ available }: { available: number }) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const products = useAppSelector(selectProductsWithinPower);
  const comparesPrices = useProductPriceComparisionEnabled();
  const { handleStoreNavigation, storeSheets } = useStoreNavigation();
  const press = useSpendingPowerProductPress({
    handleMarketPlaceProductNavigation: useHandleMarketPlaceProductNavigation(handleStoreNavigation),
  });
  // Needs the marketplace switched on in the config and something left to spend: with `available`
  // at 0 no request is sent and the list gets no products.
  const isShown = ConfigMap.getCurrent().toggles.shopProductMarketPlace && available > 0;
  // Runs again whenever the amount changes, so the price cap follows it: 7500 cents left asks for
  // the first 10 products up to 7500.
  useEffect(() => {
    if (!isShown) return;
    dispatch(
      getPaginatedMarketPlaceProductsRequestForSendingPower({
        page: 1,
        limit: MOST_PRODUCTS,
        maxPrice: available,
      }),
    );
  }, [dispatch, available, isShown]);

  // The store may still hold products from an earlier amount, so they are passed on only while
  // `isShown`; a missing list becomes an empty one, too.
  return (
    <>
      <HoriztonalMarketPlaceProductsList
        title={i18n.t('vorplaSP.products')}
        products={(isShown && products) || []}
        onProductPress={press}
        shouldShowViewAll
        showProductStores={comparesPrices}
        showProductsSalePill={comparesPrices}
        viewAllPressed={() => navigation.navigate('ProductsSearch', { isInitial: true })}
      />
      {storeSheets}
    </>
  );
}
