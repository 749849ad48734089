/*
 * Shows found stores as a two-column grid of square tiles or as one column of banners, with a
 * footer that reports on the search. The caller owns the data: `stores` carries the rows, the
 * state flags and the functions to load more or retry. Reaching the end of the list calls
 * `loadMore`, and the footer then turns the flags into a skeleton, an error, the `empty` element,
 * a web search banner or nothing. Presses go back to the caller with the store they belong to.
 */
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { dismissedByDrag } from '@/platform/keyboard';
import { i18n } from '@/core/i18n/i18n';
import { GUTTER, useFrameWidth } from '@/components/page/frame';
import { Skeleton } from '@/components/page/Skeleton';
import { Spacing } from '@/components/styles/spacing';
import { GRID_GAP, gridCardWidth } from '@/features/stores/products/cards/ProductsSearchLoading';
import { STORE_LIMIT_AT_ONCE } from '@/features/stores/storeDirectory/model/storeDirectoryConstants';
import { StoreBadge, type StoreBadgeProps } from '@/features/stores/storeDirectory/tiles/StoreBadge';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { StoreLoadingSkeleton } from '@/features/stores/products/cards/StoreLoadingSkeleton';
import { SearchBanner } from '../SearchBanner';
import { SearchFailure } from '../SearchNotes';
import type { Results } from '../../model/searchQueries';
import { useLumivo } from '../../model/useLumivo';
import { storeKey } from './storeSearchHelpers';

type Props = Pick<StoreBadgeProps, 'storeType' | 'category' | 'onActiveOfferPress'> & {
  stores: Results<Store>;
  searchTerm: string;
  /** One column of banners in place of the grid. It can't change while the list is shown. */
  displayStoresAsBanners?: boolean;
  isPremiumBrands?: boolean;
  /**
   * Falls back to 'search-stores-list' when left out.
   */
  storeClickLocation?: string;
  /**
   * `index` is the store's position in `stores.rows`, not its row on the screen: the right-hand
   * tile of the second grid row has index 3.
   */
  onPress: (store: Store, index: number) => void;
  /**
   * Without this handler the badge gets `undefined` rather than a function that does nothing.
   */
  onOfferPress?: (store: Store, isFirstChip: boolean) => void;
  headerComponent?: ReactElement;
  /** When the answer holds no store. */
  empty: ReactElement;
};

/**
 * The order of the checks matters: loading hides an earlier failure, and a failure is reported
 * before emptiness, so a search that broke isn't presented as one that found nothing.
 */
function Footer({ stores, searchTerm, displayStoresAsBanners, empty }: Props) {
  const { isMember } = useLumivo();
  // Zero means the first page is still to come, which calls for a taller skeleton: 3 grid rows
  // instead of 2, or 6 banner rows instead of 2.
  const { length } = stores.rows;
  if (stores.isLoading || stores.isLoadingMore) {
    if (!displayStoresAsBanners) return <StoreLoadingSkeleton numRows={length ? 2 : 3} />;
    return (
      <View style={styles.gutter}>
        <Skeleton rows={length ? 2 : 6} />
      </View>
    );
  }
  if (stores.hasFailed) {
    // With rows already on screen, a failure concerns only the further ones, so it has its own
    // text and is drawn as a note.
    const text = i18n.t(length ? 'storesSearch.moreFailed' : 'storesSearch.failed');
    return <SearchFailure text={text} onRetry={stores.retry} isNote={length > 0} />;
  }
  if (stores.isEmpty) return empty;
  // Members get the web search only under a short list for a typed term; above
  // `STORE_LIMIT_AT_ONCE` rows the footer stays blank.
  const offersWeb = isMember && searchTerm !== '' && length <= STORE_LIMIT_AT_ONCE;
  return offersWeb ? <SearchBanner bannerType="google-search" searchTerm={searchTerm} /> : null;
}

/** The stores that were found, a page at a time. The rows bring their gutter; the header doesn't get one. */
export function VerticalStoreBadgeList(props: Props) {
  const { stores, displayStoresAsBanners, onPress, onOfferPress } = props;
  // Used as both width and height of a grid tile, which makes it square; banners ignore it.
  const width = gridCardWidth(useFrameWidth());
  return (
    <FlatList
      // A list can't change its columns: a search begun on the open page would end the app.
      key={displayStoresAsBanners ? 'banners' : 'tiles'}
      testID="stores-list"
      data={stores.rows}
      numColumns={displayStoresAsBanners ? 1 : 2}
      keyExtractor={storeKey}
      renderItem={({ item, index }) => (
        <StoreBadge
          item={item}
          displayAs={displayStoresAsBanners ? 'banner' : 'image'}
          category={props.category}
          pressedFrom={props.storeClickLocation ?? 'search-stores-list'}
          search={props.searchTerm}
          storeType={props.storeType}
          isShowPremiumPill={props.isPremiumBrands}
          onPress={() => onPress(item, index)}
          onActiveOfferPress={props.onActiveOfferPress}
          onOfferPress={onOfferPress && ((isFirstChip) => onOfferPress(item, isFirstChip))}
          style={displayStoresAsBanners ? styles.banner : { width, height: width }}
        />
      )}
      ListHeaderComponent={props.headerComponent}
      ListFooterComponent={<Footer {...props} />}
      onEndReached={stores.loadMore}
      onEndReachedThreshold={0.4}
      initialNumToRender={displayStoresAsBanners ? 10 : 5}
      maxToRenderPerBatch={displayStoresAsBanners ? 4 : 2}
      windowSize={5}
      keyboardDismissMode={dismissedByDrag}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      columnWrapperStyle={displayStoresAsBanners ? undefined : [styles.gutter, styles.pair]}
      contentContainerStyle={styles.list}
      fsClass="fs-unmask"
    />
  );
}

/**
 * FlatList accepts `columnWrapperStyle` only with several columns, so grid rows get their gutter
 * from the wrapper while each banner brings it as its own margin.
 */
const styles = StyleSheet.create({
  list: { paddingBottom: Spacing.SIXTEEN },
  gutter: { paddingHorizontal: GUTTER },
  pair: { gap: GRID_GAP, paddingBottom: GRID_GAP },
  banner: { marginHorizontal: GUTTER },
});
