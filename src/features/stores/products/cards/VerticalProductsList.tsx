/*
 * Shows products in two columns, mixing in sponsored entries, and asks for more near the end. Each
 * entry is looked up among the ads in the store: a match is drawn as a sponsored badge, anything
 * else as an ordinary card. Views and presses pass through useProductList, whose callbacks add the
 * ad handling before they reach the caller. Card height, row padding and getItemLayout depend on
 * each other and have to be changed together.
 */
import { type ReactElement, useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { dismissedByDrag } from '@/platform/keyboard';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import {
  selectProductAds,
  selectSeenProductAds,
} from '@/features/stores/storeDirectory/model/state/adsSelectors';
import { PRODUCT_CARD_HEIGHT_TO_WIDTH_RATIO } from '@/features/stores/storeDirectory/model/storeDirectoryConstants';
import { setAMPSuggestProductAdImpressionTriggered } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { adOfEntry, productKey } from '../model/productHelpers';
import type { MarketPlaceProduct } from '../model/productTypes';
import { AMPProductBadge } from '../sponsored/AMPProductBadge';
import { ListedProductCard, type ProductTracker, useProductList } from './ListedProductCard';
import type { ProductCardProps } from './ProductCard';
import { GRID_GAP, gridCardWidth, ProductsSearchLoading } from './ProductsSearchLoading';

type Props = Pick<ProductCardProps, 'showProductStores' | 'showSalePill' | 'wishlist'> &
  Partial<Pick<ProductTracker, 'viewabilityConfig' | 'onViewableItemsChanged'>> & {
    /** Sponsored entries may be mixed in. */
    products: MarketPlaceProduct[];
    /** Only a sponsored entry comes with its position. */
    onProductPress: (product: MarketPlaceProduct, index?: number) => void;
    /**
     * May be called more than once for the same end, since both onEndReached and onScroll lead to
     * it.
     */
    onProductsLoadMore?: () => void;
    /**
     * Holds back the call from onScroll and puts a skeleton in place of the footer.
     */
    isLoadingMore?: boolean;
    ampProductImpressionLocation?: string;
    getItemTrackingProps?: ProductTracker['getItemProps'];
    listHeaderComponent?: ReactElement | null;
    listHeaderComponentStyle?: StyleProp<ViewStyle>;
    /** While nothing more is loading: the place for a failed page's retry. */
    listFooterComponent?: ReactElement | null;
    /**
     * Goes on the list itself, while contentContainerStyle goes on what scrolls inside it.
     */
    containerStyle?: StyleProp<ViewStyle>;
    contentContainerStyle?: StyleProp<ViewStyle>;
    /**
     * Applied after the row's own style, so it can override the gutter and the gaps. A changed
     * vertical padding would no longer match the computed row pitch.
     */
    columnWrapperStyle?: StyleProp<ViewStyle>;
    fsClass?: string;
  };

/** Two columns, as wide as the frame. The rows bring their gutter; the header doesn't get one. */
export function VerticalProductsList({
  products,
  onProductPress,
  onProductsLoadMore,
  isLoadingMore = false,
  showProductStores,
  showSalePill,
  wishlist,
  ampProductImpressionLocation,
  getItemTrackingProps,
  viewabilityConfig,
  onViewableItemsChanged,
  listHeaderComponent,
  listHeaderComponentStyle,
  listFooterComponent,
  containerStyle,
  contentContainerStyle,
  columnWrapperStyle,
  fsClass,
}: Props) {
  const dispatch = useAppDispatch();
  const ads = useAppSelector(selectProductAds);
  const seenAds = useAppSelector(selectSeenProductAds);
  // Stays 0 until the header is first laid out. The wrapper around the header is drawn even
  // without one, so its height is reported again when the header comes, goes or changes.
  const [headerHeight, setHeaderHeight] = useState(0);
  const width = gridCardWidth(useFrameWidth());
  const height = Math.round(width * PRODUCT_CARD_HEIGHT_TO_WIDTH_RATIO);
  // What one row takes up, including the padding below it. With a width of 173 and a ratio of 1.5
  // the height rounds to 260 and the pitch is 272; under a header of 100, row 2, which holds items
  // 4 and 5, starts at 100 + 2 * 272 = 644. FlatList passes getItemLayout a row number here, not
  // an item's index, because there are several columns.
  const pitch = height + GRID_GAP;

  const list = useProductList(
    (change) => {
      // A viewable item's index can be null, hence the type check. The impression is recorded by
      // position, the same key by which renderItem reads seenAds.
      for (const { item, index } of change.viewableItems)
        if (typeof index === 'number' && adOfEntry(ads, item))
          dispatch(setAMPSuggestProductAdImpressionTriggered(index));
      // The caller hears of every change, sponsored or not, after the impressions are dispatched.
      onViewableItemsChanged?.(change);
    },
    (product, index) => {
      // The position is left out for ordinary products, so a caller can tell the two kinds apart
      // by whether index is there.
      if (adOfEntry(ads, product)) onProductPress(product, index);
      else onProductPress(product);
      // Runs after the caller's own handler. Without getItemTrackingProps the whole chain is
      // skipped, onItemPress included.
      getItemTrackingProps?.(product, index).onItemPress();
    },
  );

  const renderItem = ({ item, index }: { item: MarketPlaceProduct; index: number }) => {
    // Looked up on each render, so an entry turns into a badge as soon as its ad is in the store.
    const ad = adOfEntry(ads, item);
    return ad ? (
      <AMPProductBadge
        item={ad}
        index={index}
        width={width}
        heightOverride={height}
        triggerImpression={!!seenAds[index]}
        ampProductImpressionLocation={ampProductImpressionLocation}
        showProductStores={showProductStores}
        marketPlaceProduct={item}
        onPress={() => list.press(item, index)}
      />
    ) : (
      <ListedProductCard
        product={item}
        index={index}
        onPress={list.press}
        containerWidth={width}
        containerHeight={height}
        showProductStores={showProductStores}
        showSalePill={showSalePill}
        wishlist={wishlist}
        pauseProductVideo={!list.playing.includes(item.id)}
      />
    );
  };

  return (
    <FlatList
      testID="products-list"
      data={products}
      numColumns={2}
      renderItem={renderItem}
      keyExtractor={productKey}
      getItemLayout={(_, row) => ({ index: row, length: pitch, offset: headerHeight + row * pitch })}
      initialNumToRender={4}
      maxToRenderPerBatch={1}
      windowSize={4}
      viewabilityConfig={viewabilityConfig}
      onViewableItemsChanged={list.onViewableItemsChanged}
      onEndReached={() => onProductsLoadMore?.()}
      onEndReachedThreshold={0.4}
      // A flick can get to the end before the last row is drawn, and then the list never reports it.
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        // The 2 pixels allow for fractional sizes: an offset of 1200 and a viewport of 800 count
        // as the end of 2001.5 pixels of content.
        const isAtEnd = contentOffset.y + layoutMeasurement.height >= contentSize.height - 2;
        // Scroll events keep coming while the list rests near its end; without the isLoadingMore
        // check each would ask for another page.
        if (isAtEnd && !isLoadingMore) onProductsLoadMore?.();
      }}
      ListHeaderComponent={
        <View onLayout={(event) => setHeaderHeight(event.nativeEvent.layout.height)}>
          {listHeaderComponent ? <View style={listHeaderComponentStyle}>{listHeaderComponent}</View> : null}
        </View>
      }
      ListFooterComponent={
        isLoadingMore ? <ProductsSearchLoading numRows={2} containerPadding={GUTTER} /> : listFooterComponent
      }
      keyboardDismissMode={dismissedByDrag}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      fsClass={fsClass}
      style={containerStyle}
      contentContainerStyle={contentContainerStyle}
      columnWrapperStyle={[styles.row, columnWrapperStyle]}
    />
  );
}

/**
 * The bottom padding is the gap between rows and is already counted in the pitch.
 */
const styles = StyleSheet.create({
  row: { gap: GRID_GAP, paddingHorizontal: GUTTER, paddingBottom: GRID_GAP },
});
