/*
 * Lists the saved products it is given and asks for further pages near the end. The products come
 * from the parent, but the paging state comes from useSavedItems, so the parent has to pass the
 * items of that same source. status and isKnown decide between loading on, showing progress and
 * offering a retry. Presses go to useOpenWishlistProduct, whose sheets are rendered beside the
 * list.
 */
import type { ReactElement, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useProductPriceComparisionEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { RetryNote } from '@/components/messages/RetryNote';
import { GUTTER } from '@/components/page/frame';
import { useProductListTracker } from '@/features/stores/products/model/useProductListTracker';
import { VerticalProductsList } from '@/features/stores/products/cards/VerticalProductsList';
import type { MarketPlaceProduct } from '@/features/stores/products/model/productTypes';
import { HorizontalStoresListHeader } from '@/features/stores/storeDirectory/lists/HorizontalStoresListHeader';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { useSavedItems } from '../model/heldPages';
import { productLocationOf } from '../model/wishlistHelpers';
import { useOpenWishlistProduct } from './useOpenWishlistProduct';

type Props = {
  products: MarketPlaceProduct[];
  /**
   * Left out or empty, no header is drawn.
   */
  title?: string;
  /** What scrolls along above the title. */
  top?: ReactElement;
  /**
   * Comes last in the footer, below the retry note if there is one.
   */
  bottom?: ReactNode;
};

/** All saved products, page by page. */
export function SavedItemsList({ products, title, top, bottom }: Props) {
  // With status 'done' the end of the list may call loadMore. With 'error' it may not, and the
  // note's button calls it instead; isKnown then picks the text, true for a failure of further
  // items and false for one of the saved items themselves. Progress shows while isKnown is false
  // and there is no error.
  const { status, isKnown, loadMore } = useSavedItems();
  const comparesPrices = useProductPriceComparisionEnabled();
  const { currentPage } = useCurrentTabAndPage();
  const { openProduct, storeSheets } = useOpenWishlistProduct('all_saved');
  // getItemProps is taken out because the list expects it as getItemTrackingProps; the rest
  // already has the names the list uses and is spread.
  const { getItemProps, ...viewability } = useProductListTracker({
    currentPage,
    location: productLocationOf('all_saved'),
    tracksPresses: true,
  });

  return (
    <>
      <VerticalProductsList
        {...viewability}
        products={products}
        onProductPress={openProduct}
        // A failed page waits for its button: the note that says so moves the end, too.
        onProductsLoadMore={status === 'done' ? loadMore : undefined}
        isLoadingMore={!isKnown && status !== 'error'}
        getItemTrackingProps={getItemProps}
        showProductStores={comparesPrices}
        showSalePill={comparesPrices}
        fsClass="fs-unmask"
        listHeaderComponent={
          <>
            {top}
            {title ? <HorizontalStoresListHeader title={title} /> : null}
          </>
        }
        listFooterComponent={
          <>
            {status === 'error' && (
              <RetryNote
                text={i18n.t(isKnown ? 'wishlist.moreFailed' : 'wishlist.savedFailed')}
                onRetry={loadMore}
                style={styles.note}
              />
            )}
            {bottom}
          </>
        }
      />
      {storeSheets}
    </>
  );
}

const styles = StyleSheet.create({ note: { margin: GUTTER } });
