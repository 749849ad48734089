/*
 * Lays out products in a sideways row under a header, with cards sized from the frame so that
 * about two fit and the next one peeks in. `useProductList` supplies the press and viewability
 * callbacks and the ids of products whose videos may play; the other cards get theirs paused. Card
 * width, pitch and inset have to agree with the styles at the end, because the list computes
 * positions from them instead of measuring.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { dismissedByDrag } from '@/platform/keyboard';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { TileRow } from '@/components/tiles/TileRow';
import { PRODUCT_CARD_HEIGHT_TO_WIDTH_RATIO } from '@/features/stores/storeDirectory/model/storeDirectoryConstants';
import { HorizontalStoresListHeader } from '@/features/stores/storeDirectory/lists/HorizontalStoresListHeader';
import { productKey } from '../model/productHelpers';
import type { MarketPlaceProduct, WishlistGroup } from '../model/productTypes';
import { ListedProductCard, type ProductTracker, useProductList } from './ListedProductCard';

/** A narrower card has no room for a lowered price beside the old one. */
const NARROWEST_CARD = 140;

type Props = Partial<ProductTracker> & {
  title: string;
  products: MarketPlaceProduct[];
  onProductPress: (product: MarketPlaceProduct) => void;
  onProductsLoadMore?: () => void;
  viewAllPressed?: () => void;
  shouldShowViewAll?: boolean;
  showProductStores?: boolean;
  showProductsSalePill?: boolean;
  wishlist?: WishlistGroup;
  backgroundColor?: string;
  headerContainerStyle?: StyleProp<ViewStyle>;
  containerStyle?: StyleProp<ViewStyle>;
  /**
   * Applied after the row's own style. Another left padding given here would no longer match the
   * `INSET` that `getItemLayout` counts with.
   */
  contentContainerStyle?: StyleProp<ViewStyle>;
  fsClass?: string;
};

/** A titled row of products, as wide as the frame. Without products it shows nothing. */
export function HoriztonalMarketPlaceProductsList({
  title,
  products,
  onProductPress,
  onProductsLoadMore,
  viewAllPressed,
  shouldShowViewAll = true,
  showProductStores,
  showProductsSalePill,
  wishlist,
  viewabilityConfig,
  onViewableItemsChanged,
  getItemProps,
  backgroundColor = theme.colors.background,
  headerContainerStyle,
  containerStyle,
  contentContainerStyle,
  fsClass,
}: Props) {
  // A frame of 390 gives (390 - 96) / 2 = 147. A frame of 320 would give 112, so the minimum of
  // 140 holds there.
  const width = Math.max(NARROWEST_CARD, Math.floor((useFrameWidth() - 96) / 2));
  // The distance from one card's start to the next: the card and its margins on both sides. It
  // must change together with `styles.card`, or the list draws and scrolls to the wrong places.
  const pitch = width + Spacing.EIGTH;
  // The tracker hears of the press before the host acts on it. Without `getItemProps` the whole
  // chain is skipped and only the host is called.
  const list = useProductList(onViewableItemsChanged, (product, index) => {
    getItemProps?.(product, index).onItemPress();
    onProductPress(product);
  });
  // Stands after the hooks, since React needs the same hooks in the same order when the products
  // arrive later.
  if (products.length === 0) return null;

  return (
    <View style={[styles.section, { backgroundColor }]}>
      <HorizontalStoresListHeader
        title={title}
        shouldShowViewAll={shouldShowViewAll}
        viewAllPressed={() => viewAllPressed?.()}
        containerStyle={headerContainerStyle}
      />
      <TileRow
        data={products}
        keyExtractor={productKey}
        renderItem={({ item, index }) => (
          <ListedProductCard
            product={item}
            index={index}
            onPress={list.press}
            containerWidth={width}
            containerHeight={Math.round(width * PRODUCT_CARD_HEIGHT_TO_WIDTH_RATIO)}
            showProductStores={showProductStores}
            showSalePill={showProductsSalePill}
            wishlist={wishlist}
            pauseProductVideo={!list.playing.includes(item.id)}
            style={styles.card}
          />
        )}
        getItemLayout={(_, index) => ({ index, length: pitch, offset: INSET + index * pitch })}
        initialNumToRender={3}
        windowSize={3}
        viewabilityConfig={viewabilityConfig}
        onViewableItemsChanged={list.onViewableItemsChanged}
        onEndReached={() => onProductsLoadMore?.()}
        onEndReachedThreshold={0.5}
        keyboardDismissMode={dismissedByDrag}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        fsClass={fsClass}
        style={containerStyle}
        contentContainerStyle={[styles.row, contentContainerStyle]}
      />
    </View>
  );
}

/**
 * The gutter less the card's own left margin, so that the edge of the first card, not its margin,
 * lies on the gutter. Declared below the component, which is fine because it is read only when
 * rendering.
 */
const INSET = GUTTER - Spacing.FOUR;

const styles = StyleSheet.create({
  section: { paddingTop: Spacing.EIGTH },
  row: { paddingHorizontal: INSET },
  card: { marginHorizontal: Spacing.FOUR, marginBottom: Spacing.EIGTH },
});
