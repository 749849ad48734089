import { memo, useDeferredValue, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { theme } from '@/components/styles/theme';
import type { ListTracker } from '@/analytics/tracker/trackerTypes';
import { useLatest } from '@/analytics/tracker/useLatest';
import type { MarketPlaceProduct } from '../model/productTypes';
import { ProductCard, type ProductCardProps } from './ProductCard';

export type ProductTracker = ListTracker<MarketPlaceProduct>;
type OnViewable = ProductTracker['onViewableItemsChanged'];
type OnPress = (product: MarketPlaceProduct, index: number) => void;

/** Callbacks that stay the same whatever the host passes, and the ids of the products whose videos are in sight. */
export function useProductList(onViewable: OnViewable | undefined, onPress: OnPress) {
  const [playing, setPlaying] = useState<number[]>([]);
  const latest = useLatest({ onViewable, onPress });
  const [callbacks] = useState(() => ({
    press: ((product, index) => latest.current.onPress(product, index)) as OnPress,
    onViewableItemsChanged: (change: Parameters<OnViewable>[0]) => {
      const ids = change.viewableItems.flatMap(({ item }) => (item.video_url ? item.id : []));
      setPlaying((before) => (String(before) === String(ids) ? before : ids));
      latest.current.onViewable?.(change);
    },
  }));
  return { playing, ...callbacks };
}

type Props = Omit<ProductCardProps, 'onProductPress'> & { index: number; onPress: OnPress };

/** So many are drawn with their list. */
const FIRST_CARDS = 8;

/** A list that grows or scrolls doesn't draw its cards anew. */
export const ListedProductCard = memo(function ListedProductCard({ index, onPress, ...card }: Props) {
  // A quick scroll brings a screenful at once: drawn in slices, they don't hold up the next frame.
  const isDrawn = useDeferredValue(true, index < FIRST_CARDS);
  if (!isDrawn)
    return (
      <View
        style={[styles.place, { width: card.containerWidth, height: card.containerHeight }, card.style]}
      />
    );
  return <ProductCard {...card} onProductPress={(product) => onPress(product, index)} />;
});

const styles = StyleSheet.create({
  place: { borderRadius: 12, backgroundColor: theme.colors.actionLightBackground },
});
