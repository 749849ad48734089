/*
 * Draws one product as a tile with its picture or video, price, chips and, if wanted, its stores,
 * and lays a wishlist heart beside the tile. The prices are worked out once here and handed to
 * both the tile and the chips, so the two agree. A press goes to the host first and is then posted
 * as a click. The host sets the outer size, and the tile fills it.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useDisplayProductVideos } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch } from '@/core/store/hooks';
import { WishlistFavoriteButton } from '@/features/hubs/wishlist/heart/WishlistFavoriteButton';
import { postProductClickRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { checkIfPriceShouldBeHidden, pricesOfCard } from '../model/productHelpers';
import type { MarketPlaceProduct, WishlistGroup } from '../model/productTypes';
import { ProductChips } from './ProductChips';
import { ProductImage, ProductVideo } from './ProductMedia';
import { ProductStoresList } from './ProductStoresList';
import { ProductTile } from './ProductTile';

export type ProductCardProps = {
  product: MarketPlaceProduct;
  /**
   * May be left out: a press then still posts the click.
   */
  onProductPress?: (product: MarketPlaceProduct) => void;
  containerWidth: number;
  containerHeight: number;
  showProductStores?: boolean;
  /** "Sale" in place of the percentage. */
  showSalePill?: boolean;
  /** The heart shows whether the product is in this list. */
  wishlist?: WishlistGroup;
  /**
   * Matters only where a video is drawn; a picture ignores it.
   */
  pauseProductVideo?: boolean;
  style?: StyleProp<ViewStyle>;
};

export function ProductCard({
  product,
  onProductPress,
  containerWidth,
  containerHeight,
  showProductStores = false,
  showSalePill = false,
  wishlist,
  pauseProductVideo,
  style,
}: ProductCardProps) {
  const dispatch = useAppDispatch();
  // The hook stands before the `&&` so that it runs on every render, also for a product without a
  // video. Both the flag and a video address are needed, otherwise the picture is shown.
  const hasVideo = useDisplayProductVideos() && !!product.video_url;
  // Amounts are in cents. With an original of 2000 and a price of 1500 the tile shows both; with
  // two equal amounts it shows the price alone.
  const { original, price } = pricesOfCard(showProductStores, product);
  // A hidden price puts a text in its place and drops the earlier price too, which would otherwise
  // stand there without the new one.
  const isPriceHidden = checkIfPriceShouldBeHidden(showProductStores, product);
  const imageSize = containerWidth - 2;

  return (
    <View testID="product-card" style={[{ width: containerWidth, height: containerHeight }, style]}>
      <ProductTile
        title={product.title}
        price={isPriceHidden ? i18n.t('storeProductBadge.hidePriceText') : i18n.formatCents(price)}
        priceBefore={!isPriceHidden && original > price ? i18n.formatCents(original) : undefined}
        opens={product.brand}
        onPress={() => {
          onProductPress?.(product);
          dispatch(postProductClickRequest(product.id));
        }}
        style={styles.tile}
      >
        {hasVideo ? (
          <ProductVideo product={product} imageSize={imageSize} pauseProductVideo={pauseProductVideo} />
        ) : (
          <ProductImage product={product} imageSize={imageSize} />
        )}
        <ProductChips product={product} original={original} price={price} showSalePill={showSalePill} />
        {showProductStores && <ProductStoresList productStores={product.product_stores} />}
      </ProductTile>
      <WishlistFavoriteButton product={product} wishlist={wishlist} />
    </View>
  );
}

const styles = StyleSheet.create({ tile: { flex: 1 } });
