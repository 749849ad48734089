import { memo, useState } from 'react';
import type { ListTracker } from '@/analytics/tracker/trackerTypes';
import { useLatest } from '@/analytics/tracker/useLatest';
import type { MarketPlaceProduct } from '../productTypes';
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

/** A list that grows or scrolls doesn't draw its cards anew. */
export const ListedProductCard = memo(function ListedProductCard({ index, onPress, ...card }: Props) {
  return <ProductCard {...card} onProductPress={(product) => onPress(product, index)} />;
});
