/*
 * Searches the store directory for gift-card stores and draws the matches as a two-column list.
 * The route's category and favourites flag, together with the typed text after a pause, decide
 * what is asked for; a change in one of them empties the shared list and starts again at page 1.
 * Scrolling to the end asks for the following page, and a retry repeats the current one. Presses
 * on a tile go through `useShopPresses`, whose sheets are drawn beside the list.
 */
import { useState, useEffect, useEffectEvent } from 'react';
import { StyleSheet } from 'react-native';
import { useIsFocused } from '@react-navigation/native';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { Gift } from '@/components/illustrations/Gift';
import { EmptyState } from '@/components/page/EmptyState';
import { ListPage } from '@/components/page/Page';
import { PageFrame } from '@/components/page/PageFrame';
import { Section } from '@/components/page/Section';
import { Spacing } from '@/components/styles/spacing';
import { useWhenTrue } from '@/components/hooks/useOnMount';
import { useCategoryName, useSortedCategories } from '@/features/stores/storeDirectory/model/categoryHooks';
import { clearStores, getStoresRequest } from '@/features/stores/storeDirectory/model/storeDirectoryActions';
import {
  selectCanLoadMoreStores,
  selectLimit,
  selectOffset,
  selectStoreType,
  selectStores,
  selectStoresFailed,
  selectStoresLoading,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useLoadMoreStores } from '@/features/stores/storeDirectory/model/storeListHooks';
import { GiftCardStoreBadge } from '@/features/stores/storeDirectory/tiles/GiftCardStoreBadge';
import { useRouteParams } from '@/navigation/routes/hooks';
import { SearchHeader, usePausedText } from '../common/SearchHeader';
import { NothingFound } from '../wallet/emptyStates';
import { storeKey } from './ShopGiftCards';
import { useShopPresses } from './useShopPresses';
import { ALL_STORES, eventKeyOf } from './useShopSections';

const PAGE = 'SearchGiftCardStores';

/** The gift-card stores of a category, the favourite ones or all, two to a row and page by page. */
export function SearchGiftCardStores() {
  const dispatch = useAppDispatch();
  const { name, code = ALL_STORES, favoritesOnly } = useRouteParams<'SearchGiftCardStores'>();
  // The parameter can come as a boolean or as text: true and 'true' both count, while undefined
  // becomes 'undefined' and doesn't.
  const isFavorites = String(favoritesOnly) === 'true';
  const title = useListTitle(code, isFavorites);
  const [text, setText] = useState('');
  // Trimmed before the pause, so a space typed at the end doesn't start another search.
  const search = usePausedText(text.trim(), 300);
  const stores = useAppSelector(selectStores);
  const limit = useAppSelector(selectLimit);
  const page = useAppSelector(selectOffset);
  const isLoading = useAppSelector(selectStoresLoading);
  const hasFailed = useAppSelector(selectStoresFailed);
  const hasMore = useAppSelector(selectCanLoadMoreStores);
  // The list in the state is shared with the other searches: until this one has asked, it holds their stores.
  const isOwnList = useAppSelector(selectStoreType) === 'giftcard';
  const { pressStore, pressOffer, sheets } = useShopPresses(PAGE);

  const load = (number: number) =>
    void dispatch(getStoresRequest(code, search, limit, number, 'giftcard', isFavorites));
  // An effect event reads the latest limit, text and dispatch without being a dependency, so a new
  // limit alone doesn't throw the list away.
  const begin = useEffectEvent(() => {
    // Has to come before the request; otherwise the stores of the previous search would stay on
    // screen while the first page loads.
    dispatch(clearStores());
    load(1);
  });
  useEffect(() => begin(), [code, isFavorites, search]);
  // Covers the list being emptied or taken over by another kind of search while this page stays
  // mounted. The effect above wouldn't run then, because none of its dependencies has changed.
  // Waiting for focus keeps a covered page from taking the list back from the one on top.
  useWhenTrue(useIsFocused() && !isOwnList, () => load(1));
  // After a failure, scrolling doesn't ask again; that is left to the retry, which repeats `page`.
  // An empty list doesn't ask either, as its first page comes from `begin`. With page 2 loaded,
  // reaching the end asks for page 3.
  const loadMore = useLoadMoreStores(hasMore && !hasFailed && stores.length > 0, isLoading, () =>
    load(page + 1),
  );

  // Uses the text as typed, not the paused and trimmed one, so a press during the pause reports
  // what is in the field at that moment.
  const location = `search_gc_mall-category=${eventKeyOf(code)}-search-key=${text}`;
  const none = i18n.t(isFavorites ? 'walletGC.noFavorites' : 'walletGC.noStores');
  return (
    <PageFrame hasTopEdge>
      <SearchHeader
        autoFocus={name === 'All'}
        placeholder={i18n.t('walletGC.searchShopGC')}
        onChangeText={setText}
      />
      <ListPage
        fsClass="fs-unmask"
        data={isOwnList ? stores : []}
        isLoading={isLoading || !isOwnList}
        hasFailed={hasFailed}
        failedText={i18n.t('walletGC.storesNotLoaded')}
        onRetry={() => load(page)}
        onEndReached={loadMore}
        top={<Section title={title} />}
        empty={
          search ? (
            <NothingFound search={search} />
          ) : (
            <EmptyState picture={<Gift width={180} />} title={none} />
          )
        }
        keyExtractor={storeKey}
        renderItem={({ item }) => (
          <GiftCardStoreBadge
            gitcardStore={item}
            category={code}
            search={search}
            pressedFrom="search-gift-card-stores-list"
            shouldShowFavoriteSwitch
            onPress={(store) => pressStore(store, location)}
            onGCStoreActiveOfferPress={pressOffer}
          />
        )}
        listProps={{
          numColumns: 2,
          columnWrapperStyle: styles.pair,
          initialNumToRender: 5,
          onEndReachedThreshold: 0.5,
          keyboardDismissMode: 'on-drag',
          showsVerticalScrollIndicator: false,
        }}
      />
      {sheets}
    </PageFrame>
  );
}

/**
 * Both hooks run before the first return, because hooks have to be called in the same order on
 * each render. Favourites win over the category, and a code that matches no category falls back to
 * the title for all stores.
 */
function useListTitle(code: string, isFavorites: boolean): string {
  const nameOf = useCategoryName();
  const category = useSortedCategories().find(({ Category }) => Category.code === code);
  if (isFavorites) return i18n.t('storeDirectory.favoritesHeaderText');
  return category && code !== ALL_STORES ? nameOf(category.Category) : i18n.t('stores.allStores');
}

const styles = StyleSheet.create({
  pair: { justifyContent: 'space-between', paddingBottom: Spacing.SIXTEEN },
});
