/*
 * Shows a titled row of gift card stores: a header above a horizontal list that mounts only a few
 * tiles at first. The caller owns the stores and the handlers, while the row adds impression
 * tracking, a scale animation and a second report for view all. It draws its header even when
 * `stores` is empty, so the caller decides whether the row appears.
 */
import { Animated, StyleSheet } from 'react-native';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { GUTTER } from '@/components/page/frame';
import { TileRow } from '@/components/tiles/TileRow';
import { useScaleIn } from '@/features/stores/storeDirectory/lists/HorizontalStoreBadgeList';
import { HorizontalStoresListHeader } from '@/features/stores/storeDirectory/lists/HorizontalStoresListHeader';
import { GiftCardStoreBadge } from '@/features/stores/storeDirectory/tiles/GiftCardStoreBadge';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { useStoreImpressions } from '@/features/stores/storeDirectory/model/useStoreImpressions';
import { sectionStyles } from './sectionStyles';

type Props = {
  stores: Store[];
  title: string;
  pressedFrom: string;
  onPress?: (store: Store) => void;
  onGCStoreActiveOfferPress?: (store: Store) => void;
  viewAllPressed?: () => void;
  shouldShowViewAll?: boolean;
  shouldShowFavoriteSwitch?: boolean;
};

/**
 * `...tile` holds whatever isn't named here, so the title, `pressedFrom`, both press handlers and
 * the favorite switch reach each badge. A prop added to `Props` goes to the badges too, unless it
 * is taken out here.
 */
export function HorizontalGiftCardStoresList({ stores, viewAllPressed, shouldShowViewAll, ...tile }: Props) {
  const { title, pressedFrom } = tile;
  const { viewabilityConfig, onViewableItemsChanged } = useStoreImpressions(pressedFrom, title);
  const scaleIn = useScaleIn(stores.length === 1);
  // Without a handler this neither logs nor opens anything. With one, the report goes out before
  // the caller's handler runs.
  const viewAll = () => {
    if (!viewAllPressed) return;
    // The header has logged the press already. Reports on this row are used to both.
    GAEventCatalog.StoreDirectory.ViewAllPressed(title);
    viewAllPressed();
  };
  return (
    <Animated.View style={[sectionStyles.row, scaleIn]}>
      <HorizontalStoresListHeader
        title={title}
        shouldShowViewAll={shouldShowViewAll}
        viewAllPressed={viewAll}
      />
      <TileRow
        testID={pressedFrom}
        data={stores}
        keyExtractor={({ name, website, id }) => `${name}${website}${id}`}
        renderItem={({ item }) => <GiftCardStoreBadge gitcardStore={item} category="1" {...tile} />}
        initialNumToRender={3}
        windowSize={2}
        showsHorizontalScrollIndicator={false}
        viewabilityConfig={viewabilityConfig}
        onViewableItemsChanged={onViewableItemsChanged}
        contentContainerStyle={styles.row}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ row: { paddingHorizontal: GUTTER, gap: 12 } });
