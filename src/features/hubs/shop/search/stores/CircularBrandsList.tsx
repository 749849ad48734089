/*
 * Draws a titled grid of stores and reports when those with an ad of the list's category come into
 * view. The hook sets up the tracker and returns the two viewability props, which are spread onto
 * the `FlatList`. The list reports what is visible, a filter drops the stores without such an ad,
 * and the rest reaches the tracker. Presses go back to the parent with the store and its index.
 */
import { useState } from 'react';
import { Animated, FlatList, StyleSheet } from 'react-native';
import { Events } from '@/analytics/catalogue/events';
import { useEventTracker } from '@/analytics/tracker/useEventTracker';
import { useLatest } from '@/analytics/tracker/useLatest';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { useScaleIn } from '@/features/stores/storeDirectory/lists/HorizontalStoreBadgeList';
import { HorizontalStoresListHeader } from '@/features/stores/storeDirectory/lists/HorizontalStoresListHeader';
import { CircularBrandItem } from '@/features/stores/storeDirectory/tiles/CircularBrandItem';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { carriesAdOf, storeKey } from './storeSearchHelpers';

type Props = {
  stores: Store[];
  title: string;
  /** The kind of list: it decides which ad a store is shown and counted with. */
  category: string;
  /**
   * Becomes `numColumns`, which a `FlatList` can't change while it is mounted. A parent that needs
   * another number has to give this component a new key.
   */
  storesPerRow: number;
  /** Logo and name side by side. */
  isItemHorizontal?: boolean;
  /** With it the stores that carry an ad count their impressions. */
  ampStoreImpressionLocation?: string;
  onPress: (store: Store, index: number) => void;
  onPressBadge: (store: Store, index: number) => void;
  onSaveToFavorites: (store: Store) => void;
};

function useAdImpressions(category: string, location?: string) {
  // The tracker's hook is made anew with each drawing, which the compiler can't follow.
  'use no memo';
  // Without a location tracking is switched off, but the hook still runs, because hooks can't be
  // called conditionally.
  const { useListTracker } = useEventTracker({ currentPage: 'StoresSearch', enabled: !!location });
  const tracker = useListTracker<Store>({
    event_name: Events.AMP_STORE_IMPRESSION,
    visibilityThreshold: 60,
    minimumViewTime: 1000,
    getIdentifier: ({ id }) => ({ id, name: 'store' }),
    // Positions are counted from 1: the store at index 0 is sent as 1.
    getItemPosition: (_, index) => ({ index: index + 1 }),
    getEventFields: () => ({ location, category }),
    // Either sign of an offer is enough: a store with `has_offers` false but two entries in
    // `offers` is sent as true. A missing or empty list counts as none.
    getEventData: (store) => ({
      cashback: !!store.cashback_program,
      offer_available: store.has_offers || !!store.offers?.length,
    }),
  });
  const latest = useLatest({ tracker, category });
  // A `FlatList` throws if this callback changes between drawings. State keeps the first function
  // for the component's life, and `latest` lets it reach the current tracker and category; reading
  // them directly would freeze the first ones.
  const [onViewableItemsChanged] = useState((): typeof tracker.onViewableItemsChanged => (change) => {
    const isAd = ({ item }: { item: Store }) => carriesAdOf(item, latest.current.category);
    // Both lists are filtered alike, so the tracker never sees a store in one that was dropped
    // from the other.
    latest.current.tracker.onViewableItemsChanged({
      changed: change.changed.filter(isAd),
      viewableItems: change.viewableItems.filter(isAd),
    });
  });
  return { viewabilityConfig: tracker.viewabilityConfig, onViewableItemsChanged };
}

/** A titled grid of round logos inside a page that scrolls. */
export function CircularBrandsList({ stores, category, storesPerRow, isItemHorizontal, ...props }: Props) {
  const scaleIn = useScaleIn(stores.length === 1);
  const impressions = useAdImpressions(category, props.ampStoreImpressionLocation);
  return (
    <Animated.View testID={category} style={scaleIn}>
      <HorizontalStoresListHeader title={props.title} />
      <FlatList
        data={stores}
        numColumns={storesPerRow}
        keyExtractor={storeKey}
        renderItem={({ item: store, index }) => (
          <CircularBrandItem
            store={store}
            category={category}
            index={index}
            storesPerRow={storesPerRow}
            hasStoreName
            hasOffers={store.has_offers}
            isItemHorizontal={isItemHorizontal}
            onPress={() => props.onPress(store, index)}
            onPressBadge={() => props.onPressBadge(store, index)}
            onSaveToFavorites={() => props.onSaveToFavorites(store)}
            itemStyle={styles.item}
          />
        )}
        scrollEnabled={false}
        keyboardShouldPersistTaps="handled"
        style={styles.logos}
        {...impressions}
      />
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  logos: { paddingHorizontal: GUTTER },
  item: { marginBottom: Spacing.EIGTH + Spacing.FOUR },
});
