/*
 * Stacks the blocks above the product list: the collection's title, the category picker, content
 * cards, and collections as either banners or pills. Which of them appear depends on the shown
 * collection and on flags that the screen passes in. Pressing a collection opens it through push,
 * while pressing the selected pill calls back to the screen to leave it.
 */
import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Spacing } from '@/components/styles/spacing';
import { BrazeContentCards } from '@/features/shopper/contentCards/BrazeContentCards';
import {
  useHandleBrazeContentCardNavigation,
  usePlacement,
} from '@/features/shopper/contentCards/model/contentCardHooks';
import { HorizontalProductCollectionBannersList } from '@/features/stores/products/collections/HorizontalProductCollectionBannersList';
import { HorizontalProductCollectionCardWithTitleList } from '@/features/stores/products/collections/HorizontalProductCollectionCardWithTitleList';
import { collectionName, CollectionTilesDesign } from '@/features/stores/products/model/productHelpers';
import type { ProductCollection, WishlistGroup } from '@/features/stores/products/model/productTypes';
import { HorizontalStoresListHeader } from '@/features/stores/storeDirectory/lists/HorizontalStoresListHeader';
import { selectProductCollections } from '@/features/stores/storeDirectory/model/state/productsSelectors';
import { usePush } from '../usePush';
import type { useShownCollection } from './useShownCollection';

/**
 * The screen uses these names too, for its impressions and search events, so a change here changes
 * those as well.
 */
export const PRODUCTS_PLACE = { currentPage: 'ProductsSearch', location: 'product_search_screen' };

/**
 * The placement can hold cards for several collections; only those with this collection's slug are
 * shown. Without one it draws nothing, but only after both hooks have run, since hooks have to run
 * in the same order on each render.
 */
function CollectionCards({ size, slug }: { size: 'medium' | 'small'; slug: string }) {
  const { cards, autoScroll } = usePlacement(`collection_${size}_top`);
  const { handleBrazeContentCardNavigation } = useHandleBrazeContentCardNavigation();
  const own = cards.filter((card) => card.slug === slug);
  if (own.length === 0) return null;
  return (
    <BrazeContentCards
      contentCards={own}
      autoScroll={autoScroll}
      pressedFrom={`collection-${size}-top`}
      onPress={handleBrazeContentCardNavigation}
    />
  );
}

/**
 * The screen works these out and the header only reads them. A categoryPicker of false draws
 * nothing.
 */
type Props = {
  collection: ReturnType<typeof useShownCollection>;
  categoryPicker?: ReactElement | false;
  isFirstLook: boolean;
  hasCategory: boolean;
  /** By a term or a filter: the results come first. */
  isNarrowed: boolean;
  wishlist?: WishlistGroup;
  onLeaveCollection: () => void;
};

/** What stands above the products, and scrolls away with them. */
export function ProductsListHeader({ collection, isFirstLook, hasCategory, isNarrowed, ...props }: Props) {
  const push = usePush();
  const collections = useAppSelector(selectProductCollections);
  // The id and the record are checked separately: the title and the cards need the record, while
  // the pills mark their selection by id alone.
  const { id, record } = collection;
  const hasCollections = collections.length > 0;
  // True only for the plain marketplace. A collection, a category, a term or a filter each turns
  // it off, and with it the banners and the heading above the products.
  const showsEverything = hasCollections && id === undefined && !hasCategory && !isNarrowed;

  // isInitial is false so that the opened screen doesn't take itself for a first look and shows
  // pills instead of banners. The wishlist goes along so that products there can still be pressed
  // on its behalf.
  const open = (pressed: ProductCollection) =>
    push('ProductsSearch', { collectionID: pressed.id, isInitial: false, wishlist: props.wishlist });

  /** The banners log their presses themselves. */
  const pressPill = (pressed: ProductCollection) => {
    // A press on the selected pill undoes the selection. It returns early, so nothing is logged as
    // selected and no screen is opened.
    if (pressed.id === id) return props.onLeaveCollection();
    GAEventCatalog.Products.Collection.SelectedProductCollectionPressed({
      ...PRODUCTS_PLACE,
      collectionId: pressed.id,
      collectionName: pressed.slug,
      collectionsTilesDesign: CollectionTilesDesign.PRODUCT_CARDS,
    });
    open(pressed);
  };

  // Banners and pills exclude each other through isFirstLook. Pills stay while a term or a filter
  // narrows the results, whereas banners go.
  return (
    <View style={styles.blocks}>
      {record && <HorizontalStoresListHeader title={collectionName(record)} />}
      {props.categoryPicker}
      {record && <CollectionCards size="medium" slug={record.slug} />}
      {record && <CollectionCards size="small" slug={record.slug} />}
      {!isFirstLook && hasCollections && (
        <HorizontalProductCollectionCardWithTitleList
          productCollections={collections}
          selectedCollectionId={id}
          onProductCollectionPress={pressPill}
          onUnSelectedCollectionPress={props.onLeaveCollection}
          containerStyle={styles.pills}
        />
      )}
      {isFirstLook && showsEverything && (
        <HorizontalProductCollectionBannersList
          {...PRODUCTS_PLACE}
          productCollections={collections}
          onProductCollectionPress={open}
        />
      )}
      {showsEverything && <HorizontalStoresListHeader title={i18n.t('storeDirectory.itemsForYou')} />}
    </View>
  );
}

/**
 * The gap lies only between blocks that are drawn, so an absent one leaves no hole.
 */
const styles = StyleSheet.create({
  blocks: { gap: Spacing.FOUR },
  pills: { marginBottom: Spacing.EIGTH },
});
