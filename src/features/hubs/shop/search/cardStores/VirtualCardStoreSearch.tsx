/*
 * Lets a shopper find a store for a single-use card, or ask for a card without choosing one. The
 * typed term, the chosen pill and the route's `code` feed `useSingleUseStores`, whose pages fill
 * the list. A store press is logged and passed to `useStoreNavigation`, whose sheets are drawn
 * here; a banner press opens `AnyStoreCard`. Both wait for the shopper's cohorts: until these are
 * known or have failed, the list shows as loading and the amount modal stays shut.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { dismissedByDrag } from '@/platform/keyboard';
import { useIsStandardUser, useSingleUseWebSearch } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { Events } from '@/analytics/catalogue/events';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { useEventTracker } from '@/analytics/tracker/useEventTracker';
import { StyledSafeArea } from '@/components/containers/StyledSafeArea';
import { EmptySearch } from '@/components/illustrations/EmptySearch';
import { EmptyState } from '@/components/page/EmptyState';
import { ListPage } from '@/components/page/Page';
import { HeaderSearchBar } from '@/components/search/HeaderSearchBar';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { searchTheWeb } from '../searchTheWeb';
import { useSearchTerm } from '../useSearchTerm';
import { useStoreNavigation } from '@/features/paying/storePress/useStoreNavigation';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { useOnMount } from '@/components/hooks/useOnMount';
import {
  selectAreCohortsKnown,
  selectCohortsStatus,
  selectInitialDataStatus,
} from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useRouteParams } from '@/navigation/routes/hooks';
import { AnyStoreCard } from './AnyStoreCard';
import { CreateSingleUseCardBanner } from './CreateSingleUseCardBanner';
import { HorizontalVCStoreCategoryPillList } from './HorizontalVCStoreCategoryPillList';
import { SingleUseStoresListItem } from './SingleUseStoresListItem';
import { mapVCCategoryFilterToEventName, type Pill, pressOrigin } from './storeSearchHelpers';
import { useSingleUseStores } from './storeSearchQueries';

/** Where a new single-use card is to be spent. */
export function VirtualCardStoreSearch() {
  // Without a `code` in the route, '1' is used both for the query and as the `category` of
  // impressions.
  const { code = '1', isSearching } = useRouteParams<'VirtualCardStoreSearch'>();
  const navigation = useNavigation();
  const { currentTab, currentPage } = useCurrentTabAndPage();
  const events = GAEventCatalog.OnDemand;
  // The first four arguments of this page's events, in the order they expect. `as const` makes it
  // a tuple, which TypeScript needs to spread it into fixed parameters.
  const place = (item: string) => [currentTab, 'od_single_use_vc', currentPage, item] as const;
  const { handleStoreNavigation, handleActiveOfferPress, storeSheets } =
    useStoreNavigation('singleUseSearch');
  // `type` takes the search bar's text and `search` is the term the rest of the page works with.
  const { term: search, type } = useSearchTerm();
  const [pill, setPill] = useState<Pill>();
  // Records the wish to enter an amount, not that the modal is open. A banner press made while
  // cohorts are awaited is kept, and the modal opens when the wait ends.
  const [isAsking, setAsking] = useState(false);
  const stores = useSingleUseStores(code, search, pill);
  // Where a press leads, and to which checkout, hangs on the shopper's cohorts, which come late when the app starts on this page.
  const hasAccount = useIsStandardUser();
  // An error in either status ends the wait, since otherwise a failed load would leave the page
  // loading for good. Shoppers for whom `hasAccount` is false never wait.
  const areCohortsAwaited = useAppSelector(
    (state) =>
      hasAccount &&
      !selectAreCohortsKnown(state) &&
      selectCohortsStatus(state) !== 'error' &&
      selectInitialDataStatus(state) !== 'error',
  );
  const hasWebSearch = useSingleUseWebSearch();
  // For the term "shoe" and the pill 'deals' this gives the location 'search=shoe-vc_deals' and
  // the category 'vc_deals'. Without a pill the category is just 'vc_'.
  const origin = pressOrigin(search, pill);

  useOnMount(() => events.SearchSucStoreShown(...place('search_single_use_card_store_screen')));

  const { useListTracker } = useEventTracker({ currentPage: 'VirtualCardStoreSearch' });
  const { viewabilityConfig, onViewableItemsChanged } = useListTracker<Store>({
    event_name: Events.STORE_IMPRESSION,
    visibilityThreshold: 60,
    minimumViewTime: 1000,
    getIdentifier: ({ id }) => ({ id, name: 'store' }),
    getEventFields: ({ name, merchant_uuid }) => ({
      location: 'virtual_card_store_search',
      store_name: name,
      merchant_uuid,
      category: code,
    }),
    // True when either field speaks for an offer; a missing or empty `offers` counts as none.
    getEventData: ({ has_offers, offers }) => ({ offer_available: has_offers || !!offers?.length }),
  });

  // A second press on the chosen pill clears it. Pressing 'deals' twice sets it and logs once,
  // then unsets it and logs nothing.
  const choosePill = (pressed: Pill) => {
    setPill(pressed === pill ? undefined : pressed);
    // `pill` still holds the value from before the press here, because `setPill` takes effect at
    // the next render.
    if (pressed !== pill)
      events.SucStoreFilterPress(
        ...place('single_use_card_store_filter'),
        mapVCCategoryFilterToEventName(pressed),
      );
  };
  // The same `origin` goes to the event and to the navigation, so both name one place for the
  // press.
  const openStore = (store: Store) => {
    events.SucStorePress(...place('single_use_card_store'), store.store_type, search, origin.location);
    handleStoreNavigation(store, origin);
  };
  const askForAmount = () => {
    events.CreateSingleUseCardBannerPressed(...place('create_single_use_card_banner'));
    setAsking(true);
  };
  // Made once and placed in one of two spots: above the list while there is a term, and as the
  // list's `top` when there is none.
  const banner = <CreateSingleUseCardBanner onPress={askForAmount} />;

  return (
    <StyledSafeArea edges={['top']}>
      <HeaderSearchBar
        isTypeable
        placeholder={i18n.t('searchForStore')}
        autoCorrect={false}
        autoFocus={isSearching}
        onChangeText={type}
        onFocus={() => events.SucStoreSearchStarted(...place('single_use_card_store_search_bar'))}
        onBlur={() => events.SucStoreSearchFinished(...place('single_use_card_store_search_bar'))}
        onGoBack={() => {
          events.SearchSucStoreClosed(...place('search_single_use_card_store_screen'));
          navigation.goBack();
        }}
      />
      <View>
        <HorizontalVCStoreCategoryPillList selectedCategory={pill} onSelectedCategory={choosePill} />
      </View>
      {search ? banner : null}
      <ListPage
        isFlush
        fsClass="fs-unmask"
        data={areCohortsAwaited ? undefined : stores.data}
        keyExtractor={({ id }) => String(id)}
        renderItem={({ item }) => (
          <SingleUseStoresListItem
            item={item}
            onPress={openStore}
            onActiveOfferPress={(one) => handleActiveOfferPress(one, origin)}
          />
        )}
        top={search ? undefined : banner}
        isLoading={areCohortsAwaited || stores.isPending || stores.isFetchingNextPage}
        hasFailed={stores.isError}
        failedText={i18n.t('vcScreenSearch.failed')}
        onRetry={() => void (stores.isFetchNextPageError ? stores.fetchNextPage() : stores.refetch())}
        onEndReached={() => {
          // Asks for the next page only when none is being fetched, as a second call could cancel
          // the one under way. After an error scrolling does not ask again: the retry does,
          // fetching just the failed page if it was a later one and refetching otherwise.
          if (stores.hasNextPage && !stores.isFetching && !stores.isError) void stores.fetchNextPage();
        }}
        empty={
          <EmptyState
            picture={<EmptySearch width={160} />}
            title={i18n.t('vcScreenSearch.none')}
            text={i18n.t('vcScreenSearch.noneText')}
            action={
              hasWebSearch && search
                ? {
                    title: i18n.t('vcScreenSearch.searchWeb'),
                    // Offered only with a term, so the web search is not opened for nothing.
                    onPress: () => searchTheWeb(navigation, search),
                  }
                : undefined
            }
          />
        }
        listProps={{
          viewabilityConfig,
          onViewableItemsChanged,
          initialNumToRender: 10,
          keyboardDismissMode: dismissedByDrag,
          showsVerticalScrollIndicator: false,
        }}
      />
      {storeSheets}
      <AnyStoreCard isAsking={isAsking && !areCohortsAwaited} onClose={() => setAsking(false)} />
    </StyledSafeArea>
  );
}
