/*
 * Shows a list of stores, or the stores and products that match a term. The route's parameters
 * choose the list, a pill can narrow it to a category, and the typed term filters it; together
 * they form the query for the stores. That one result feeds either the mixed page of stores and
 * products or the plain store list. Header, pills and empty message are worked out from the same
 * few flags, so a change to one flag touches several parts of the page.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ConfigMap } from '@/core/config/configMap';
import { i18n, type TextKey } from '@/core/i18n/i18n';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { PageFrame } from '@/components/page/PageFrame';
import { Spacing } from '@/components/styles/spacing';
import { SubCategoriesList } from '@/features/stores/products/collections/SubCategoriesList';
import { mapCategoryCodesToEventKeys } from '@/features/stores/storeDirectory/model/categoryHelpers';
import { useCategoryName, useSortedCategories } from '@/features/stores/storeDirectory/model/categoryHooks';
import { HorizontalStoresListHeader } from '@/features/stores/storeDirectory/lists/HorizontalStoresListHeader';
import type { StoreType } from '@/features/stores/storeDirectory/model/types';
import { useRouteParams } from '@/navigation/routes/hooks';
import { usePlanBrands } from '../../model/usePlanBrands';
import type { StoresSearchParams } from '../routes';
import { NothingFound, NothingFoundFor } from '../SearchNotes';
import { useStoreResults } from '../../model/searchQueries';
import { usePush } from '../usePush';
import { useSearchTerm } from '../useSearchTerm';
import { StoresAndProducts } from './StoresAndProducts';
import { ALL_STORES } from './storeSearchHelpers';
import { StoresSearchBrazeAndMarketing } from './StoresSearchBrazeAndMarketing';
import { StoresSearchHeader } from './StoresSearchHeader';
import { SponsoredStores, SuggestStoresSearches } from './SuggestStoresSearches';
import { useSearchPresses } from './useSearchPresses';
import { VerticalStoreBadgeList } from './VerticalStoreBadgeList';

/** For a list that is opened by its address, which has no title. */
const listTitles: Record<NonNullable<StoresSearchParams['storeType']>, TextKey> = {
  favorite: 'storeDirectory.favoritesHeaderText',
  featured: 'storeDirectory.featuredHeaderText',
  deal: 'storeDirectory.dealsHeaderText',
  deals_of_the_week: 'storeDirectory.dealsofTheWeek',
  long_term_lending: 'storeDirectory.payMonthly',
  inappexclusive: 'storeDirectory.inAppExclusive',
  giftcard: 'storeDirectory.giftCards',
};

function StoreList({ params }: { params: StoresSearchParams }) {
  const { code = ALL_STORES, storeType, isSearching, initialStoreSearchValue } = params;
  const push = usePush();
  const { brands, hasPremiumPills } = usePlanBrands();
  const nameOf = useCategoryName();
  const categories = useSortedCategories().map(({ Category }) => ({
    code: Category.code,
    name: nameOf(Category).trim(),
  }));
  // Kept in state, not in the route, so it is lost when the key below changes and the list is
  // mounted anew.
  const [pill, setPill] = useState<StoreType>();
  const { term, type } = useSearchTerm(initialStoreSearchValue, GAEventCatalog.StoreDirectory.Search);

  // A chosen pill replaces the code for the query and the events. `isAllStores` and the title
  // still go by the code the screen was opened with.
  const listCode = pill?.code ?? code;
  const stores = useStoreResults({ code: listCode, storeType, term });
  // A code without an event key gives an empty text, so the users of `listKey` always get a
  // string.
  const listKey = mapCategoryCodesToEventKeys(listCode) ?? '';
  const presses = useSearchPresses(term, listKey, params.navigateToWalletGC);

  // A special list such as the favorites may come with the code for all stores, so the code alone
  // doesn't settle it.
  const isAllStores = code === ALL_STORES && !storeType;
  const hasProducts = ConfigMap.getCurrent().toggles.shopProductMarketPlace;
  // With products switched on, a term given by the route is fixed: the screen then lists the
  // stores for it, without header, pills or products. With products switched off it is merely the
  // first term of an ordinary search.
  const fixedTerm = hasProducts ? initialStoreSearchValue : undefined;
  const searchesEverything = isAllStores && !pill && !fixedTerm;
  // The category's own name goes first, then the name from the route, then the title for the kind
  // of list. `||` lets an empty name fall through as well. `storeType` can come from a link, so it
  // is looked up just when the table itself has that key.
  const title =
    categories.find((category) => category.code === code)?.name ||
    params.name ||
    i18n.t(storeType && Object.hasOwn(listTitles, storeType) ? listTitles[storeType] : 'stores.allStores');
  const placeholder = searchesEverything
    ? i18n.t(hasProducts ? 'storesSearch.placeholder' : 'storesSearch.placeholderStores')
    : i18n.t('storesSearch.placeholderIn', { name: pill?.name ?? title });

  // Pressing the chosen pill again clears it: with "4" chosen, another press on "4" returns to the
  // opened list. Just choosing is counted, not clearing.
  function choosePill(pressed: StoreType) {
    const isNew = pressed.code !== pill?.code;
    setPill(isNew ? pressed : undefined);
    if (isNew) GAEventCatalog.ShopSearch.SubCategoriesPillPressed(title, pressed.name);
  }

  // Opens this same screen with the term as its initial value. When products are on, that fixes
  // the term, so the new page shows stores alone and not the mixed page again.
  const viewAllStores = () =>
    push('StoresSearch', {
      ...brands,
      name: 'All',
      code: ALL_STORES,
      isSearching: true,
      isViewAll: false,
      initialStoreSearchValue: term,
      navigateToWalletGC: params.navigateToWalletGC,
    });

  // Goes to the plain store list alone. Its sponsored stores therefore show when products are
  // switched off; the mixed page brings its own. The suggestions need an open search without a
  // term, and the title is left out when the list is empty.
  const header = fixedTerm ? undefined : (
    <>
      {searchesEverything && !term && isSearching && (
        <SuggestStoresSearches searchTerm="" presses={presses} />
      )}
      {searchesEverything && term ? <SponsoredStores searchTerm={term} presses={presses} /> : null}
      {storeType !== 'long_term_lending' && !stores.isEmpty && (
        <HorizontalStoresListHeader
          title={term ? i18n.t('storesSearch.allResults') : (pill?.name ?? title)}
        />
      )}
      {!term && <StoresSearchBrazeAndMarketing code={listCode} storeType={storeType} />}
    </>
  );
  // With a term the message quotes it and suggests other searches. Without one the list itself is
  // empty, and favorites get their own words.
  const empty = term ? (
    <>
      <NothingFoundFor term={term} />
      <SuggestStoresSearches searchTerm={term} presses={presses} />
    </>
  ) : (
    <NothingFound
      title={i18n.t(storeType === 'favorite' ? 'storesSearch.noFavorites' : 'storesSearch.noStores')}
      text={i18n.t(storeType === 'favorite' ? 'storesSearch.noFavoritesText' : 'storesSearch.noStoresText')}
    />
  );

  // A typed term hides the pills unless one is chosen: the chosen one has to stay in reach to be
  // cleared. The mixed page is keyed by its term, so each new term starts with fresh state. The
  // sheets stand beside the page frame, so they are there whichever list is shown.
  return (
    <>
      <PageFrame hasTopEdge fsClass="fs-unmask">
        <StoresSearchHeader
          params={params}
          brands={brands}
          title={title}
          placeholder={placeholder}
          fixedTerm={fixedTerm}
          onChangeText={type}
        />
        {isAllStores && !isSearching && !fixedTerm && (pill || !term) ? (
          <View style={styles.pills}>
            <SubCategoriesList
              subCategoryNameData={categories}
              selectedSubCategory={pill}
              onSubCategoryPillPress={choosePill}
            />
          </View>
        ) : null}
        {searchesEverything && hasProducts && term ? (
          <StoresAndProducts
            key={term}
            term={term}
            stores={stores}
            presses={presses}
            onViewAllStores={viewAllStores}
          />
        ) : (
          <VerticalStoreBadgeList
            // Another search begins at the top.
            key={`${listCode}-${term}`}
            stores={stores}
            searchTerm={term}
            storeType={storeType}
            category={listKey}
            displayStoresAsBanners={isSearching || !!fixedTerm}
            isPremiumBrands={hasPremiumPills}
            onPress={presses.onPress}
            onActiveOfferPress={presses.pressOffer}
            onOfferPress={presses.pressCoupon}
            headerComponent={header}
            empty={empty}
          />
        )}
      </PageFrame>
      {presses.storeSheets}
    </>
  );
}

/** Searches the stores and their products, or shows one list of stores. */
export function StoresSearch() {
  const params = useRouteParams<'StoresSearch'>();
  // These three make up the key. Going from code "1" to "4" drops the pill and the typed term,
  // while a change of `name` or `isSearching` alone keeps them.
  const { code, storeType, initialStoreSearchValue } = params;
  // A press elsewhere or a link can turn the open screen into another list or search.
  return <StoreList key={`${code}-${storeType}-${initialStoreSearchValue}`} params={params} />;
}

const styles = StyleSheet.create({ pills: { paddingBottom: Spacing.FOUR } });
