/*
 * Draws the shop as a vertical list of sections, each with a header and a horizontal row of store
 * tiles. The sections and their loading state come in as props, so the caller owns the loading and
 * this code only shows it. Presses on a tile or an offer go to `useShopPresses`, while the search
 * bar and the headers log an event and then open the full store list. Each time the page gains
 * focus, it also asks the shared store list for the favourites.
 */
import { useEffect } from 'react';
import { View, StyleSheet } from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { Gift } from '@/components/illustrations/Gift';
import { EmptyState } from '@/components/page/EmptyState';
import { GUTTER } from '@/components/page/frame';
import { ListPage } from '@/components/page/Page';
import { SearchBar } from '@/components/search/SearchBar';
import { Spacing } from '@/components/styles/spacing';
import { theme } from '@/components/styles/theme';
import { TileRow } from '@/components/tiles/TileRow';
import { useRowImpressions } from '@/features/stores/storeDirectory/model/useStoreImpressions';
import { clearStores, getStoresRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import { selectLimit } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { CategoryStoresListHeader } from '@/features/stores/storeDirectory/lists/CategoryStoresListHeader';
import { GiftCardStoreBadge } from '@/features/stores/storeDirectory/tiles/GiftCardStoreBadge';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { useFavoriteGiftCardStoresPress, useViewAllGiftCardStoresPress } from '../common/storeHooks';
import { useShopPresses } from './useShopPresses';
import {
  ALL_STORES,
  FAVORITES,
  type ShopSection,
  carouselLocation,
  useShopSections,
} from './useShopSections';

const PAGE = 'WalletGiftCard';

/**
 * Joins three fields, so stores that share a name still get different keys as long as the website
 * or the id differs. The search page uses the same key.
 */
export const storeKey = ({ name, website, id }: Store) => `${name}${website}${id}`;

type RowProps = {
  categoryCode: string;
  stores: Store[];
  onPress: (store: Store) => void;
  onGCStoreActiveOfferPress: (store: Store) => void;
};

/**
 * `presses` gathers the two handlers of RowProps and hands them unchanged to each tile, so a
 * handler added to the type reaches the tiles without a change here.
 */
function CategoryGiftCardStoresList({ categoryCode, stores, ...presses }: RowProps) {
  // Impressions are reported under the same location text as the presses in this row, which lets
  // the two be matched.
  const { viewabilityConfig, onViewableItemsChanged } = useRowImpressions(
    PAGE,
    carouselLocation(categoryCode),
    {
      category_code: categoryCode,
    },
  );
  // Drops leading zeros, so '07' becomes '7', while '1' stays '1'. The impressions above keep the
  // code as it came.
  const category = String(parseInt(categoryCode, 10));
  return (
    <TileRow
      data={stores}
      keyExtractor={storeKey}
      renderItem={({ item }) => (
        <GiftCardStoreBadge
          gitcardStore={item}
          category={category}
          pressedFrom="search-giftcard-stores-list"
          {...presses}
        />
      )}
      initialNumToRender={3}
      windowSize={2}
      showsHorizontalScrollIndicator={false}
      viewabilityConfig={viewabilityConfig}
      onViewableItemsChanged={onViewableItemsChanged}
      contentContainerStyle={styles.row}
    />
  );
}

/** The wallet's first tab. */
export function ShopGiftCards({ sections, isLoading, hasFailed, retry }: ReturnType<typeof useShopSections>) {
  const dispatch = useAppDispatch();
  const limit = useAppSelector(selectLimit);
  const { pressStore, pressOffer, sheets } = useShopPresses(PAGE);
  const viewAll = useViewAllGiftCardStoresPress();
  const viewFavorites = useFavoriteGiftCardStoresPress();

  const isFocused = useIsFocused();
  // Runs on each return to the page and not just on mount, since the search page writes to the
  // same list and may have left its own results there. Losing focus does nothing. The list is
  // cleared first, so that page 1 of the favourites doesn't join what was there before.
  useEffect(() => {
    if (!isFocused) return;
    dispatch(clearStores());
    dispatch(getStoresRequest(FAVORITES, '', limit, 1, 'giftcard', true));
  }, [dispatch, isFocused, limit]);

  // No category is involved here: the location is built from an empty code, and `viewAll` is
  // called without a target.
  const search = () => {
    GAEventCatalog.GiftCards.WalletSearchGiftCardStoresPressed({
      current_page: PAGE,
      location: carouselLocation(''),
    });
    viewAll();
  };
  // The event is logged before navigating and carries the section's code. `title` is renamed
  // because `viewAll` takes it as `name`.
  const viewSection = ({ code, title: name }: ShopSection) => {
    GAEventCatalog.GiftCards.GiftCardStoresViewAllPressed({
      current_page: PAGE,
      location: carouselLocation(code),
    });
    // Favourites are a flag on a store and not a category, so they have an opener of their own;
    // the other sections, all stores included, are opened by code.
    if (code === FAVORITES) viewFavorites();
    else viewAll({ code, name });
  };

  // The sheets are a sibling of the list and not part of a row, so scrolling a row out of the
  // rendered window can't unmount an open sheet. The divider is left off the all-stores section,
  // which comes first in the list and has just the search bar above it.
  return (
    <>
      <ListPage
        isFlush
        fsClass="fs-unmask"
        data={sections}
        isLoading={isLoading}
        hasFailed={hasFailed}
        failedText={i18n.t('walletGC.storesNotLoaded')}
        onRetry={retry}
        top={
          <View style={styles.search}>
            <SearchBar placeholder={i18n.t('walletGC.searchShopGC')} onSearchBarPress={search} />
          </View>
        }
        empty={<EmptyState picture={<Gift width={180} />} title={i18n.t('walletGC.noStores')} />}
        keyExtractor={({ code }) => code}
        renderItem={({ item }) => (
          <View style={[styles.section, item.code !== ALL_STORES && styles.ruled]}>
            <CategoryStoresListHeader
              section={{ name: item.title, code: item.code }}
              onViewCategoryStoresPress={() => viewSection(item)}
            />
            <CategoryGiftCardStoresList
              categoryCode={item.code}
              stores={item.stores}
              onPress={(store) => pressStore(store, carouselLocation(item.code))}
              onGCStoreActiveOfferPress={pressOffer}
            />
          </View>
        )}
        listProps={{ initialNumToRender: 4, showsVerticalScrollIndicator: false }}
      />
      {sheets}
    </>
  );
}

/**
 * The gutter is padding inside the row's scroll content, so tiles line up with the search bar at
 * rest but can scroll to the edge of the row.
 */
const styles = StyleSheet.create({
  search: { paddingHorizontal: GUTTER, paddingTop: Spacing.SIXTEEN },
  section: { paddingTop: Spacing.EIGTH, paddingBottom: Spacing.SIXTEEN },
  ruled: { borderTopWidth: 1, borderColor: theme.colors.divider },
  row: { paddingHorizontal: GUTTER, gap: 12 },
});
