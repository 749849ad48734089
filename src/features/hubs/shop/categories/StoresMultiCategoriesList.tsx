/*
 * Builds the tiles that open lists of stores and lays them out as a sideways row of pairs or as a
 * grid of two columns. useTiles joins the shop's own lists with the loaded categories and gives
 * each tile its press; the list component then measures, arranges and draws them. Loading and
 * failure of the categories are shown under the grid only, while the row draws nothing as long as
 * it has no tiles.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { LinearGradient } from 'expo-linear-gradient';
import { Image } from '@/platform/webImage';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { phaseOf } from '@/core/store/requestStatus';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { RetryNote } from '@/components/messages/RetryNote';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { Skeleton } from '@/components/page/Skeleton';
import { ColorsV2 } from '@/components/styles/colors';
import { theme } from '@/components/styles/theme';
import { VorplaTextV2 } from '@/components/text/VorplaTextV2';
import { TileRow } from '@/components/tiles/TileRow';
import { clearStores } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import {
  type CategoryTile,
  useCategoryName,
  useGenerateFullCategories,
  useStoreCategoryList,
} from '@/features/stores/storeDirectory/model/categoryHooks';
import { useReloadShop } from '@/features/stores/storeDirectory/model/home/useReloadShop';
import {
  selectCategoryStores,
  selectHomeStatus,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { HorizontalStoresListHeader } from '@/features/stores/storeDirectory/lists/HorizontalStoresListHeader';
import { useStoreListOnPress } from '@/features/stores/storeDirectory/model/storeListHooks';
import type { PlanBrandFlags } from '@/features/stores/storeDirectory/model/types';

type Props = {
  /** Two rows that scroll sideways, or two columns that stand still. */
  orientation: 'horizontal' | 'vertical';
  /** Handed on to the lists that the tiles open. */
  brands: PlanBrandFlags;
  /** Only the categories, and of those only the gift cards. */
  giftCardsOnly?: boolean;
  /**
   * Used by the row only: the grid's header gets no handler for it.
   */
  onNavigateToShopByCategory?: () => void;
  onGoBackPressed?: () => void;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * The hooks run in both modes, and giftCardsOnly merely picks which result is returned. The deals
 * are left out by comparing shown names, so this relies on nameOf giving the same text as the tile
 * carries.
 */
function useTiles({ brands, giftCardsOnly }: Props): CategoryTile[] {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const nameOf = useCategoryName();
  const flags = { ...brands, isViewAll: true };
  const openList = useStoreListOnPress(flags);
  // The order of keys counts, as the later storeType wins: normally it stays undefined, and for
  // gift cards it becomes 'giftcard'.
  const categories = useStoreCategoryList((category) =>
    navigation.navigate('StoresSearch', {
      ...flags,
      name: nameOf(category),
      code: category.code,
      isSearching: false,
      // The screen may be open with another list, and keeps what isn't named here.
      storeType: undefined,
      ...(giftCardsOnly && { storeType: 'giftcard', navigateToWalletGC: true }),
    }),
  );
  const all = useGenerateFullCategories({
    categoryStoresList: categories,
    // The clear is dispatched before openList, so it has been sent by the time the list's screen
    // opens; long_term_lending goes without it. Favourites are opened without a name.
    onListPress: (storeType, name) => {
      if (storeType !== 'long_term_lending') dispatch(clearStores());
      openList(storeType, storeType === 'favorite' ? undefined : name);
    },
  });
  // The deals have their row in the shop.
  return giftCardsOnly
    ? categories
    : all.filter(({ categoryName }) => categoryName !== nameOf({ name: 'Deals' }));
}

/** A picture for each way into the lists of stores. */
export function StoresMultiCategoriesList(props: Props) {
  const tiles = useTiles(props);
  const isRow = props.orientation === 'horizontal';
  // A frame of 390 gives tiles of 167 in the row and 171 in the grid. In the grid, 48 has to cover
  // both side paddings and the gap between the columns, so a larger GUTTER needs a larger number
  // here, or the second tile wraps. Rounding down keeps two tiles from exceeding the space.
  const width = Math.floor((useFrameWidth() - (isRow ? 56 : 48)) / 2);
  // The name is the key, so two tiles in one list must not share it.
  const draw = (tile: CategoryTile) => <Tile key={tile.categoryName} {...tile} width={width} />;
  // This comes after the hooks, which have to run on each render. The grid goes on without tiles,
  // because its header and the note about loading or failure are still needed.
  if (isRow && tiles.length === 0) return null;
  // Each even index starts a pair and odd ones add nothing: five tiles become [0, 1], [2, 3] and
  // [4]. The order thus runs down a column first, and the last column may hold a single tile.
  const columns = tiles.flatMap((_, i) => (i % 2 ? [] : [tiles.slice(i, i + 2)]));
  return (
    <View style={props.containerStyle}>
      <HorizontalStoresListHeader
        title={i18n.t('storeDirectory.shopByCategory')}
        shouldShowViewAll
        viewAllPressed={isRow ? props.onNavigateToShopByCategory : undefined}
        onGoBackPressed={props.onGoBackPressed}
      />
      {isRow ? (
        <TileRow
          data={columns}
          renderItem={({ item }) => <View style={styles.column}>{item.map(draw)}</View>}
          initialNumToRender={3}
          windowSize={2}
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.row}
        />
      ) : (
        <>
          <View style={styles.grid}>{tiles.map(draw)}</View>
          <CategoriesToCome />
        </>
      )}
    </View>
  );
}

/** Under the shop's own lists, which may be there already. */
function CategoriesToCome() {
  const categories = useAppSelector(selectCategoryStores);
  const status = useAppSelector((state) => selectHomeStatus(state, 'categoryStores'));
  const reload = useReloadShop();
  // Only loading and failure draw something here, since loaded categories already appear as tiles
  // above.
  const phase = phaseOf(status, categories);
  if (phase === 'loading')
    return (
      <View style={styles.note}>
        <Skeleton />
      </View>
    );
  if (phase !== 'failed') return null;
  return <RetryNote text={i18n.t('storeDirectory.notLoaded')} onRetry={reload} style={styles.note} />;
}

function Tile({ categoryName, backgroundImage, onItemPress, width }: CategoryTile & { width: number }) {
  // The list is opened first; the event then carries the same name that the tile shows.
  const press = () => {
    onItemPress();
    GAEventCatalog.StoreDirectory.ShopMenuCategoryPressed(categoryName);
  };
  // A width of 167 gives a height of 97, rounded up from 96.86. The picture, the gradient and the
  // words are stacked in that order, so the words must stay last. The gradient appends two alpha
  // digits to the colour, C0 for about three quarters and 00 for clear, which works only while the
  // constant is a six-digit hex colour.
  return (
    <Pressable
      accessibilityRole="button"
      onPress={press}
      style={[styles.tile, { width, height: Math.ceil(width * 0.58) }]}
    >
      <Image source={backgroundImage} accessibilityLabel="" style={StyleSheet.absoluteFill} />
      {/* White words have to be readable on any store's picture. */}
      <LinearGradient
        colors={[`${ColorsV2.veryDarkPurple}C0`, `${ColorsV2.veryDarkPurple}00`]}
        style={StyleSheet.absoluteFill}
      />
      <VorplaTextV2
        dynamicType="Subhead"
        fontWeight="bold"
        color="contrast"
        numberOfLines={3}
        maxFontSizeMultiplier={1.3}
      >
        {categoryName}
      </VorplaTextV2>
    </Pressable>
  );
}

/**
 * Without the hidden overflow the absolutely placed picture would cover the tile's rounded
 * corners.
 */
const styles = StyleSheet.create({
  row: { paddingHorizontal: GUTTER, gap: 12 },
  column: { gap: 12 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: GUTTER, paddingHorizontal: GUTTER },
  note: { margin: GUTTER },
  tile: { padding: 12, borderRadius: 10, overflow: 'hidden', backgroundColor: theme.colors.primary },
});
