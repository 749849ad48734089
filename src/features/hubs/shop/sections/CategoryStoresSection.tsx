/*
 * Draws one store category as a heading with a horizontally scrolling row of stores.
 * `CategoryStoresSection` looks the category up in the Redux state by its code and binds the
 * presses to the shop's shared handlers together with their analytics place. `CategoryStoresList`
 * holds no state: it draws the stores it is given as round logos or as larger badges and reports
 * presses through its props.
 */
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/core/store/hooks';
import { GUTTER } from '@/components/page/frame';
import { TileRow } from '@/components/tiles/TileRow';
import { selectCategoryStores } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { CategoryStoresListHeader } from '@/features/stores/storeDirectory/lists/CategoryStoresListHeader';
import { useAllStoresOnPress } from '@/features/stores/storeDirectory/model/storeListHooks';
import { CircularBrandItem } from '@/features/stores/storeDirectory/tiles/CircularBrandItem';
import { StoreBadge } from '@/features/stores/storeDirectory/tiles/StoreBadge';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { mapCategoryCodesToEventKeys } from '@/features/stores/storeDirectory/model/categoryHelpers';
import { useShop } from '../shopContext';
import { usePlanBrands } from '../model/usePlanBrands';
import { sectionStyles } from './sectionStyles';

/** A category's name, and the row of its stores. */
export function CategoryStoresSection({
  code,
  circularStoreBadge,
}: {
  code: string;
  circularStoreBadge: boolean;
}) {
  const shop = useShop();
  // Gives `undefined` for an unknown code, which both selectors below pass on through `?.`.
  const find = (all: ReturnType<typeof selectCategoryStores>) =>
    all.find(({ Category }) => Category.code === code);
  const name = useAppSelector((state) => find(selectCategoryStores(state))?.Category.name);
  // Compared store by store, so a new array holding the same store objects in the same order
  // doesn't redraw the row.
  const stores = useAppSelector((state) => find(selectCategoryStores(state))?.Stores, shallowEqual);
  const openStores = useAllStoresOnPress({ ...usePlanBrands().brands, isViewAll: true });
  // Has to come after the hooks above. An empty `Stores` array passes this check, so the heading
  // then stands over an empty row.
  if (!name || !stores) return null;

  // A code without an event key becomes an empty string, and the location is then just
  // `carousel-`.
  const category = mapCategoryCodesToEventKeys(code) ?? '';
  const location = `carousel-${category}`;
  // `category` is the analytics key here while the raw code travels as `affiliateCategory`. Badge
  // presses replace `category` with the raw code, which works because it is written after the
  // spread.
  const press = { location, category, affiliateCategory: code };
  return (
    <View style={sectionStyles.row}>
      <CategoryStoresListHeader
        section={{ name, code }}
        onViewCategoryStoresPress={(chosen) => openStores(false, chosen)}
      />
      <CategoryStoresList
        categoryCode={code}
        stores={stores}
        circularStoreBadge={circularStoreBadge}
        onPress={(store) => shop.handleStoreNavigation(store, press)}
        onActiveOfferPress={(store) => shop.handleActiveOfferPress(store, press)}
        onPressBadge={(store) => shop.handleOnPressBadge(store, { ...press, category: code })}
        onSaveFavoriteStore={(store) => shop.onToggleFavoriteStore(store, location)}
      />
    </View>
  );
}

/**
 * All four handlers take just the store; the place of the press is already bound by the caller.
 */
type ListProps = { categoryCode: string; stores: Store[]; circularStoreBadge: boolean } & Record<
  'onPress' | 'onActiveOfferPress' | 'onPressBadge' | 'onSaveFavoriteStore',
  (store: Store) => void
>;

export function CategoryStoresList({
  categoryCode,
  stores,
  circularStoreBadge,
  onPress,
  onActiveOfferPress,
  onPressBadge,
  onSaveFavoriteStore,
}: ListProps) {
  // Built from the raw code, unlike the section's `location`, which uses the mapped event key; the
  // two strings can differ for the same row.
  const origin = `carousel-${categoryCode}`;
  // The badge's category goes through `parseInt`, which drops leading zeros: "012" is passed as
  // "12".
  const renderItem = ({ item: store }: { item: Store }) =>
    circularStoreBadge ? (
      <CircularBrandItem
        store={store}
        category={origin}
        storesPerRow={4}
        hasStoreName
        hasOffers={store.has_offers}
        onPress={onPress}
        onPressBadge={onPressBadge}
        onSaveToFavorites={() => onSaveFavoriteStore(store)}
      />
    ) : (
      <StoreBadge
        item={store}
        category={String(parseInt(categoryCode, 10))}
        pressedFrom={origin}
        onPress={() => onPress(store)}
        onActiveOfferPress={onActiveOfferPress}
      />
    );
  // The round logos are smaller, so five are drawn at first against three badges. The key joins
  // name, website and id, so stores that share a name still get separate keys as long as one of
  // the others differs.
  return (
    <TileRow
      testID={origin}
      data={stores}
      keyExtractor={({ name, website, id }) => `${name}${website}${id}`}
      renderItem={renderItem}
      initialNumToRender={circularStoreBadge ? 5 : 3}
      windowSize={2}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={circularStoreBadge ? styles.logos : styles.tiles}
    />
  );
}

/**
 * The badges are spaced by `gap`, while the logo row sets none and starts at half the gutter.
 */
const styles = StyleSheet.create({
  logos: { paddingHorizontal: GUTTER / 2 },
  tiles: { paddingHorizontal: GUTTER, gap: 12 },
});
