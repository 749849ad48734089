/*
 * Shows sponsored products in a sideways row under a heading. When tiles come into view, their
 * indexes are dispatched to the slice and return through `seen`, which tells each tile to count
 * its impression. The mark belongs to a place in the row and not to an ad.
 */
import { useState } from 'react';
import { FlatList, type StyleProp, StyleSheet, View, type ViewStyle, type ViewToken } from 'react-native';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import type { DynamicType } from '@/components/styles/typography';
import { setAMPSuggestProductAdImpressionTriggered } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { HorizontalStoresListHeader } from '@/features/stores/storeDirectory/lists/HorizontalStoresListHeader';
import { selectSeenProductAds } from '@/features/stores/storeDirectory/model/state/adsSelectors';
import type { AdMarketplaceAd } from '@/features/stores/storeDirectory/model/types';
import { AMPProductBadge } from './AMPProductBadge';

/**
 * Used both as the tile's margin and in `getItemLayout`; if the two differed, the computed offsets
 * would drift further with each tile.
 */
const GAP = 10;
const NARROWEST_TILE = 124;
/**
 * The share is of the list's visible area, not of the tile. In a list 320 wide a tile of 124 can't
 * cover half, so it counts only once it is wholly in view.
 */
const viewabilityConfig = { viewAreaCoveragePercentThreshold: 50 };

type Props = {
  products: AdMarketplaceAd[];
  title: string;
  onPress: (ad: AdMarketplaceAd, index: number) => void;
  ampProductImpressionLocation?: string;
  headerTextProps?: { dynamicType?: DynamicType };
  containerStyle?: StyleProp<ViewStyle>;
};

export function HorizontalAMPProductBadgeList({
  products,
  title,
  onPress,
  ampProductImpressionLocation,
  headerTextProps,
  containerStyle,
}: Props) {
  const dispatch = useAppDispatch();
  const seen = useAppSelector(selectSeenProductAds);
  // A frame of 480 gives (480 - 60) / 3 = 140; one of 390 gives 110, which is raised to 124.
  const width = Math.max(NARROWEST_TILE, Math.floor((useFrameWidth() - 60) / 3));
  // The initialiser runs once, so the handler stays the same function. `FlatList` throws if
  // `onViewableItemsChanged` changes after mounting.
  const [markSeen] = useState(() => ({ viewableItems }: { viewableItems: ViewToken[] }) => {
    // A token's index can be null, and such a row has no place to mark.
    for (const { index } of viewableItems)
      if (index !== null) dispatch(setAMPSuggestProductAdImpressionTriggered(index));
  });

  return (
    <View style={containerStyle}>
      <HorizontalStoresListHeader title={title} headerTextProps={headerTextProps} />
      <FlatList
        horizontal
        data={products}
        keyExtractor={(ad, index) => `${ad.adv_id}-${ad.term}-${index}`}
        renderItem={({ item, index }) => (
          <AMPProductBadge
            item={item}
            index={index}
            width={width}
            triggerImpression={!!seen[index]}
            ampProductImpressionLocation={ampProductImpressionLocation}
            onPress={(ad) => onPress(ad, index)}
            style={styles.tile}
          />
        )}
        getItemLayout={(_, index) => ({ index, length: width + GAP, offset: GUTTER + index * (width + GAP) })}
        initialNumToRender={3}
        windowSize={2}
        viewabilityConfig={viewabilityConfig}
        onViewableItemsChanged={markSeen}
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { paddingLeft: GUTTER, paddingBottom: 8 },
  tile: { marginRight: GAP },
});
