import type { ReactElement } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { useProductPriceComparisionEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { RetryNote } from '@/components/messages/RetryNote';
import { GUTTER } from '@/components/page/frame';
import { useCurrentTabAndPage } from '@/features/storeDirectory/hooks/useCurrentTabAndPage';
import { useProductListTracker } from '@/features/storeDirectory/products/cards/useProductListTracker';
import { VerticalProductsList } from '@/features/storeDirectory/products/cards/VerticalProductsList';
import type { MarketPlaceProduct } from '@/features/storeDirectory/products/productTypes';
import { getSavedItemsRequest } from '@/features/storeDirectory/storeDirectorySlice';
import { HorizontalStoresListHeader } from '@/features/storeDirectory/stores/lists/HorizontalStoresListHeader';
import { nextPageOf, productLocationOf } from '../wishlistHelpers';
import { useOpenWishlistProduct } from './useOpenWishlistProduct';

type Props = {
  products: MarketPlaceProduct[];
  title?: string;
  headerContainerStyle?: StyleProp<ViewStyle>;
  /** What scrolls along above the title. */
  top?: ReactElement;
};

/** All saved products, page by page. */
export function SavedItemsList({ products, title, headerContainerStyle, top }: Props) {
  const dispatch = useAppDispatch();
  const status = useAppSelector((state) => state.storeDirectorySlice.savedItemsFetchingStatus);
  const page = useAppSelector((state) => nextPageOf(state.storeDirectorySlice.savedItems, status));
  const comparesPrices = useProductPriceComparisionEnabled();
  const { currentPage } = useCurrentTabAndPage();
  const { openProduct, storeSheets } = useOpenWishlistProduct('all_saved');
  const { getItemProps, ...viewability } = useProductListTracker({
    currentPage,
    location: productLocationOf('all_saved'),
    tracksPresses: true,
  });
  const loadMore = () => {
    if (page) dispatch(getSavedItemsRequest({ page }));
  };

  return (
    <>
      <VerticalProductsList
        {...viewability}
        products={products}
        onProductPress={openProduct}
        onProductsLoadMore={loadMore}
        getItemTrackingProps={getItemProps}
        showProductStores={comparesPrices}
        showSalePill={comparesPrices}
        fsClass="fs-unmask"
        listHeaderComponent={
          <>
            {top}
            {title ? (
              <HorizontalStoresListHeader title={title} containerStyle={headerContainerStyle} />
            ) : null}
          </>
        }
        listFooterComponent={
          status === 'error' ? (
            <RetryNote text={i18n.t('wishlist.moreFailed')} onRetry={loadMore} style={styles.note} />
          ) : null
        }
      />
      {storeSheets}
    </>
  );
}

const styles = StyleSheet.create({ note: { margin: GUTTER } });
