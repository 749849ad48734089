/*
 * Shows a titled row of stores, as photo tiles or as round logos. Both kinds share the header, the
 * list with its viewability settings and one press handler, which tells the click tracker before
 * the caller. A row that mounts with a single store may also grow into place, which useScaleIn
 * decides on the first render.
 */
import { useEffect, useState } from 'react';
import {
  Animated,
  Easing,
  type FlatListProps,
  Platform,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { GUTTER } from '@/components/page/frame';
import { TileRow } from '@/components/tiles/TileRow';
import type { Store } from '../model/types';
import { roundLogoOf } from '../model/storeHelpers';
import { CircularBrandItem } from '../tiles/CircularBrandItem';
import { StoreBadge } from '../tiles/StoreBadge';
import {
  HorizontalStoresListHeader,
  type HorizontalStoresListHeaderProps,
} from './HorizontalStoresListHeader';

type HorizontalStoreBadgeListProps = Pick<
  HorizontalStoresListHeaderProps,
  'title' | 'viewAllPressed' | 'shouldShowViewAll' | 'headerLeftIcon' | 'headerTextProps'
> &
  Pick<FlatListProps<Store>, 'viewabilityConfig' | 'onViewableItemsChanged'> & {
    /** Those without any logo are left out, also of the indices. */
    stores: Store[];
    /**
     * The index is the place among the stores drawn: if the first of three has no logo, the second
     * is reported with 0.
     */
    onPress?: (store: Store, index: number) => void;
    /** For the click tracker, which hears of a press first. */
    getItemProps?: (store: Store, index: number) => { onItemPress?: () => void } | undefined;

    // Photo tiles
    pressedFrom?: string;
    onActiveOfferPress?: (store: Store) => void;
    isPremiumBrands?: boolean;

    // Round logos
    showCircularStoreBadge?: boolean;
    /**
     * Read for the round logos only; photo tiles aren't told of it.
     */
    hideStoreName?: boolean;
    overrideStoresPerRow?: number;
    onPressBadge?: (store: Store, index: number) => void;
    onSaveToFavorites?: (store: Store) => void;

    /**
     * Read when the row mounts; a later change has no effect on the animation.
     */
    disableScaleAnimation?: boolean;
    StoreBadgeListTestID?: string;
    containerStyle?: StyleProp<ViewStyle>;
    flatListStyle?: StyleProp<ViewStyle>;
    headerContainerStyle?: StyleProp<ViewStyle>;
  };

/** A row that appears with its first store, as the favourites do, grows into its place. */
export function useScaleIn(isWanted: boolean) {
  // The initialiser runs on the first render only, so a later change of isWanted neither starts
  // nor stops the animation. Starting from 0 keeps the row from flashing at full size before the
  // effect runs.
  const [scale] = useState(() => (isWanted ? new Animated.Value(0) : undefined));
  useEffect(() => {
    if (!scale) return;
    // Takes a quarter of a second. The native driver is left off on the web, where there is none.
    Animated.timing(scale, {
      toValue: 1,
      duration: 250,
      easing: Easing.out(Easing.ease),
      useNativeDriver: Platform.OS !== 'web',
    }).start();
  }, [scale]);
  // Undefined if no animation was wanted, which a style array ignores.
  return scale && { transform: [{ scale }] };
}

/** A titled row of stores. It reaches from edge to edge and brings its own gutter. */
export function HorizontalStoreBadgeList(props: HorizontalStoreBadgeListProps) {
  const { stores, showCircularStoreBadge, onPress, getItemProps, onPressBadge, onSaveToFavorites } = props;
  const { hideStoreName, overrideStoresPerRow, pressedFrom, onActiveOfferPress, isPremiumBrands } = props;
  // Counts the stores before those without a logo are dropped. A row that mounts with two or more
  // stays still, even if it shrinks to one later.
  const scaleIn = useScaleIn(stores.length === 1 && !props.disableScaleAnimation);

  const renderItem = ({ item: store, index }: { item: Store; index: number }) => {
    const press = () => {
      // The tracker's props are looked up at the moment of the press, so they are the current
      // ones. The function, its result and the handler in it may each be missing, and onPress is
      // called all the same.
      getItemProps?.(store, index)?.onItemPress?.();
      onPress?.(store, index);
    };
    // The badge and favourites handlers are wrapped only when given, so without them the item gets
    // undefined and not a function that does nothing.
    return showCircularStoreBadge ? (
      <CircularBrandItem
        store={store}
        category="stores_category"
        index={index}
        hasStoreName={!hideStoreName}
        hasOffers={store.has_offers}
        storesPerRow={overrideStoresPerRow}
        onPress={press}
        onPressBadge={onPressBadge && (() => onPressBadge(store, index))}
        onSaveToFavorites={onSaveToFavorites && (() => onSaveToFavorites(store))}
      />
    ) : (
      <StoreBadge
        item={store}
        category="1"
        pressedFrom={pressedFrom}
        isShowPremiumPill={isPremiumBrands}
        onPress={press}
        onActiveOfferPress={onActiveOfferPress}
      />
    );
  };

  // The header is given a viewAllPressed function even if the caller has none, which keeps it in
  // its list form, with the left icon and a title of one line. Whether the button appears thus
  // depends on shouldShowViewAll alone.
  return (
    <Animated.View style={[props.containerStyle, scaleIn]}>
      <HorizontalStoresListHeader
        title={props.title}
        viewAllPressed={() => props.viewAllPressed?.()}
        shouldShowViewAll={props.shouldShowViewAll}
        headerLeftIcon={props.headerLeftIcon}
        headerTextProps={props.headerTextProps}
        containerStyle={props.headerContainerStyle}
      />
      <TileRow
        data={stores.filter(roundLogoOf)}
        keyExtractor={({ name, website, id }) => `${name}${website}${id}`}
        renderItem={renderItem}
        // As many as are in sight.
        initialNumToRender={showCircularStoreBadge ? 5 : 3}
        windowSize={3}
        showsHorizontalScrollIndicator={false}
        viewabilityConfig={props.viewabilityConfig}
        onViewableItemsChanged={props.onViewableItemsChanged}
        testID={props.StoreBadgeListTestID}
        style={props.flatListStyle}
        contentContainerStyle={showCircularStoreBadge ? styles.logos : styles.tiles}
      />
    </Animated.View>
  );
}

/**
 * Only the photo tiles get a gap from the row; the round logos start at half the gutter and are
 * set side by side.
 */
const styles = StyleSheet.create({
  logos: { paddingHorizontal: GUTTER / 2 },
  tiles: { paddingHorizontal: GUTTER, gap: 12 },
});
