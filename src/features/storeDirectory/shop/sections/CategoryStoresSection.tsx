/*
 * Draws one category of the shop as a header over a horizontal row of stores. The section finds
 * the category by its code in the store and binds each press to the shop context, adding the
 * fields that events need. The list below it knows nothing of that context: it picks round logos
 * or badges and hands presses back through its callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { useAppSelector } from '@/core/store/hooks';
import { GUTTER } from '@/components/page/frame';
import { TileRow } from '../../components/TileRow';
import { selectCategoryStores } from '../../storeDirectorySelectors';
import { CategoryStoresListHeader } from '../../stores/lists/CategoryStoresListHeader';
import { useAllStoresOnPress } from '../../stores/lists/storeListHooks';
import { CircularBrandItem } from '../../stores/tiles/CircularBrandItem';
import { StoreBadge } from '../../stores/tiles/StoreBadge';
import type { Store } from '../../types';
import { useShop } from '../shopContext';
import { usePlanBrands } from '../usePlanBrands';
import { mapCategoryCodesToEventKeys } from '../../stores/categories/categoryHelpers';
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
  const find = (all: ReturnType<typeof selectCategoryStores>) =>
    all.find(({ Category }) => Category.code === code);
  const name = useAppSelector((state) => find(selectCategoryStores(state))?.Category.name);
  // The search runs anew on each state change; `shallowEqual` spares a drawing when a rebuilt
  // array still holds the same store objects.
  const stores = useAppSelector((state) => find(selectCategoryStores(state))?.Stores, shallowEqual);
  const openStores = useAllStoresOnPress({ ...usePlanBrands().brands, isViewAll: true });
  // An unknown code draws nothing. An empty array of stores is truthy, so such a category keeps
  // its header over an empty row.
  if (!name || !stores) return null;

  // A code without an event key gives an empty category, and the location is then just
  // `carousel-`.
  const category = mapCategoryCodesToEventKeys(code) ?? '';
  const location = `carousel-${category}`;
  // Shared by the presses on a store. The badge's press puts the raw code in place of the mapped
  // `category`.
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
 * All four callbacks are required, though each kind of tile uses only some: badges take the active
 * offer, round logos take the badge press and the favorite.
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
  // Built from the raw code, unlike the section's `location`, which holds the mapped event key.
  const origin = `carousel-${categoryCode}`;
  // `parseInt` drops leading zeros on the way to `StoreBadge`: a code of "007" arrives there as
  // "7", while the round logo gets "carousel-007".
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
  // Name, website and id together make the key. The first drawing asks for 5 round logos or 3
  // badges.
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

const styles = StyleSheet.create({
  logos: { paddingHorizontal: GUTTER / 2 },
  tiles: { paddingHorizontal: GUTTER, gap: 12 },
});
