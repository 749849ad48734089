/*
 * Puts a row of products on the page of an order. The products are read from the Redux store and
 * not requested here. A press is reported to analytics first and then handed to openAtStore, which
 * works through handleStoreNavigation; the sheets of that same hook are rendered next to the list.
 */
import { StyleSheet, View } from 'react-native';
import { captureException } from '@/platform/crashReporting';
import { useAppSelector } from '@/core/store/hooks';
import { Spacing } from '@/components/styles/spacing';
import { HoriztonalMarketPlaceProductsList } from '@/features/stores/products/cards/HoriztonalMarketPlaceProductsList';
import { useMarketPlaceSingleCollectionName } from '@/features/stores/products/model/useMarketPlaceSingleCollectionName';
import type { MarketPlaceProduct } from '@/features/stores/products/model/productTypes';
import { useHandleMarketPlaceProductNavigation } from '@/features/stores/products/model/useHandleMarketPlaceProductNavigation';
import { dispatchMarketPlaceProductClickEvent } from '@/features/stores/storeDirectory/model/pressEvents';
import { useStoreNavigation } from '@/features/paying/storePress/useStoreNavigation';
import { selectCollectionProducts } from '@/features/stores/storeDirectory/model/state/productsSelectors';

/** The shop's first row of products. A press opens the product's first store. */
export function OrderProducts() {
  const products = useAppSelector(selectCollectionProducts);
  const title = useMarketPlaceSingleCollectionName();
  const { handleStoreNavigation, storeSheets } = useStoreNavigation();
  const openAtStore = useHandleMarketPlaceProductNavigation(handleStoreNavigation);
  // Has to stay below the hooks: a return above them would change how many run once the products
  // arrive, which React doesn't allow.
  if (!products?.length) return null;

  function press(product: MarketPlaceProduct) {
    // A failing event must not keep the shopper from the store. What it throws is reported, and
    // openAtStore stands outside the try, so it runs either way.
    try {
      dispatchMarketPlaceProductClickEvent({ product, location: 'order_details_screen' });
    } catch (error) {
      captureException(error);
    }
    openAtStore(product);
  }

  return (
    <View testID="order-products" style={styles.row}>
      <HoriztonalMarketPlaceProductsList
        title={title}
        products={products}
        onProductPress={press}
        shouldShowViewAll={false}
      />
      {storeSheets}
    </View>
  );
}

const styles = StyleSheet.create({ row: { marginBottom: Spacing.THIRTYTWO } });
