/*
 * Shows collections as a row of collages, each made from the pictures of up to five products. The
 * sizes are worked out from the frame's width, so that one large picture is exactly as high as two
 * small ones and the gap between them. The list adds a heading to the shared row and leaves the
 * presses to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { Image } from '@/platform/webImage';
import { useFrameWidth } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { collectionName } from '../model/productHelpers';
import type { MarketPlaceProduct } from '../model/productTypes';
import {
  type CollectionCardProps,
  type CollectionListProps,
  CollectionRow,
  CollectionTile,
} from './CollectionRow';

const GAP = Spacing.EIGTH;

/** A collage: the first product large, the next four small beside it. */
export function ProductCollectionCardImages({
  productCollection,
  onProductCollectionPress,
}: CollectionCardProps) {
  const width = useFrameWidth() - 48;
  // Four small pictures and five gaps fill the width: two gaps inside the pictures' halves, one
  // between the halves and one at each side. With a GAP of 8 and a frame of 390, width is 342,
  // small is floor(302 / 4) = 75 and large is 2 * 75 + 8 = 158.
  const small = Math.floor((width - 5 * GAP) / 4);
  const large = 2 * small + GAP;
  // With no products, first is undefined and the collage is an empty card of the same height.
  const [first, ...others] = productCollection.Products?.slice(0, 5) ?? [];
  const picture = (product: MarketPlaceProduct, side: number) => (
    <Image
      key={product.id}
      source={product.image_url}
      accessibilityLabel=""
      contentFit="contain"
      style={[styles.picture, { width: side, height: side }]}
    />
  );
  // The grid is as wide as the large picture, so two small ones fit side by side and the third
  // wraps to a second line.
  return (
    <CollectionTile
      name={collectionName(productCollection)}
      width={width}
      onPress={() => onProductCollectionPress(productCollection)}
    >
      <View style={[styles.card, { height: large + 2 * GAP }]}>
        {first && picture(first, large)}
        <View style={[styles.grid, { width: large }]}>
          {others.map((product) => picture(product, small))}
        </View>
      </View>
    </CollectionTile>
  );
}

export function HorizontalProductCollectionCardImagesList({
  onProductCollectionPress,
  onViewAllProductCollectionsPress,
  ...row
}: CollectionListProps) {
  // The heading is there whether or not a handler was given; without one its link does nothing.
  return (
    <CollectionRow
      {...row}
      onViewAll={() => onViewAllProductCollectionsPress?.()}
      renderCard={(collection) => (
        <ProductCollectionCardImages
          productCollection={collection}
          onProductCollectionPress={onProductCollectionPress}
        />
      )}
    />
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: GAP,
    paddingVertical: GAP,
    borderRadius: 10,
    backgroundColor: theme.colors.backgroundSecondary,
  },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  picture: { borderRadius: 10, backgroundColor: theme.colors.background },
});
