import { useNavigationState, useRoute } from '@react-navigation/native';
import { useDeferredValue, useEffect, useEffectEvent, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  useAccountTabRelocationEnabled,
  useProductCategoryIconsEnabled,
  useProductPriceComparisionEnabled,
  useProductTabInNavBarEnabled,
} from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppDispatch, useAppSelector } from '@/core/store/hooks';
import { convertASCIICharacter } from '@/core/utils/general';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { PageFrame } from '@/components/page/PageFrame';
import { Spacing } from '@/components/styles/spacing';
import { HeaderSearchBar } from '@/components/search/HeaderSearchBar';
import { useLoadedWhen } from '@/components/hooks/useLoadedWhen';
import { AccountNameIcon } from '@/features/shopper/profile/NameIcon';
import { VerticalProductsList } from '@/features/stores/products/cards/VerticalProductsList';
import { ProductSearchWithCategories } from '@/features/stores/products/collections/ProductSearchWithCategories';
import { collectionName, productCategoryName } from '@/features/stores/products/model/productHelpers';
import { useGetSortParams } from '@/features/stores/products/model/productHooks';
import type { ProductCategory } from '@/features/stores/products/model/productTypes';
import { getProductCategoriesRequest } from '@/features/stores/storeDirectory/model/storeDirectorySlice';
import { useStoreNavigation } from '@/features/paying/storePress/useStoreNavigation';
import {
  selectProductCategories,
  selectProductCategoriesStatus,
  selectProductCollectionsStatus,
} from '@/features/stores/storeDirectory/model/state/productsSelectors';
import { useRouteParams, useStackNavigation } from '@/navigation/routes/hooks';
import { countChoices } from '../filters/filterHelpers';
import { useChoices } from '../filters/useChoices';
import { useProductResults } from '../../model/searchQueries';
import { useProductImpressions } from '../useProductImpressions';
import { useProductPress } from '../useProductPress';
import { useSearchTerm } from '../useSearchTerm';
import { PRODUCTS_PLACE, ProductsListHeader } from './ProductsListHeader';
import { ProductsStandIn } from './ProductsStandIn';
import { useShownCollection } from './useShownCollection';

/**
 * The import runs only when the sheet is first needed. It stands outside the component so that it
 * stays the same function from one render to the next.
 */
const loadSheet = () => import('../filters/SortAndFilterSheet');

/** They are asked for again when the products come after a failure. */
function useCategories(hasProducts: boolean) {
  const dispatch = useAppDispatch();
  const status = useAppSelector(selectProductCategoriesStatus);
  // An effect event reads the newest status without making the effect depend on it. As a
  // dependency, a status that turns to 'error' would start the next request at once, and a lasting
  // failure would repeat without end. A request in progress or already done is left alone.
  const load = useEffectEvent(() => {
    if (status === 'initial' || status === 'error') dispatch(getProductCategoriesRequest());
  });
  // Runs on mount and whenever the list goes from empty to filled or back.
  useEffect(() => {
    load();
  }, [hasProducts]);
  return useAppSelector(selectProductCategories);
}

/** The marketplace: all products, or those of a collection, a category or a search. */
export function ProductsSearchScreen() {
  const params = useRouteParams<'ProductsSearch'>();
  const navigation = useStackNavigation<'ProductsSearch'>();
  const { key } = useRoute();
  // Compares keys and not names, because several screens of this same route can lie in one stack.
  const isLowest = useNavigationState((state) => state.routes[0].key === key);
  // The lowest screen of a stack that isn't a tab still has somewhere to go back to.
  const isRoot = isLowest && navigation.getParent()?.getState().type === 'tab';
  const hasTab = useProductTabInNavBarEnabled();
  const hasIcons = useProductCategoryIconsEnabled();
  const comparesPrices = useProductPriceComparisionEnabled();
  // The flag has to be on in any case. After that a given showNameIcon decides, even when it is
  // false; only if it is missing does the icon depend on being the root.
  const showsNameIcon = useAccountTabRelocationEnabled() && (params.showNameIcon ?? isRoot);
  const getSortParams = useGetSortParams();

  const collection = useShownCollection(params.collectionID, params.collectionSlug);
  // Undefined outside a collection, or until its record is known. Searches and product presses are
  // both reported with these names.
  const named = {
    collectionName: collection.record && collectionName(collection.record),
    collectionSlug: collection.record?.slug,
  };
  // The search bar reports what is typed but isn't given a text to show, so it can't be emptied by
  // changing `term` alone. It is mounted anew when fieldKey changes.
  const { term, type, clear, fieldKey } = useSearchTerm('', (searchTerm) =>
    GAEventCatalog.Products.ProductSearched({ feature: PRODUCTS_PLACE.location, searchTerm, ...named }),
  );
  const [category, setCategory] = useState<ProductCategory>();
  const controls = useChoices(params.brand);
  // The sheet answers a press before the list behind it does.
  const choices = useDeferredValue(controls.choices);
  // Counted from the deferred choices, so the badge agrees with the search that the list is
  // showing. The picked category isn't among them and doesn't add to the count.
  const choiceCount = countChoices(choices);
  const [isFiltering, setFiltering] = useState(false);
  // Opening has two conditions: the module has to be loaded before the sheet can be drawn, and
  // isFiltering then makes it visible.
  const sheet = useLoadedWhen(isFiltering, loadSheet);

  const categoryPaths = category ? [category.category_path] : [];
  // Whatever is added here also restarts the list, since the list's key is the JSON text of this
  // object. A new object with equal contents gives the same text, so an ordinary redraw keeps the
  // scroll position, while going from 'shoe' to 'shoes' starts at the top.
  const search = {
    collection: collection.id,
    searchTerm: term,
    categories: categoryPaths,
    ...getSortParams(choices.sortOption),
    brands: choices.brands,
    genders: choices.genders,
    storeNames: choices.stores,
    minPrice: Number(choices.priceRange.min),
    maxPrice: Number(choices.priceRange.max),
    discount: choices.discount,
  };
  const products = useProductResults(search, !collection.isAwaited);
  // Turning true when the first rows arrive is what gives failed categories another try.
  const categories = useCategories(products.rows.length > 0);
  // 'initial' counts as well, because a request that hasn't started yet has still to bring the
  // collections.
  const areCollectionsComing = useAppSelector((state) =>
    ['initial', 'inProgress'].includes(selectProductCollectionsStatus(state)),
  );

  const place = { location: PRODUCTS_PLACE.location, searchTerm: term, hasFilters: choiceCount > 0 };
  const impressions = useProductImpressions(PRODUCTS_PLACE.currentPage, {
    ...place,
    selectedCollectionId: collection.id,
  });
  const { handleStoreNavigation, storeSheets } = useStoreNavigation('productSearch');
  const pressProduct = useProductPress(handleStoreNavigation, params.wishlist);

  // A collection that was opened by its address lies on nothing: its row of pills is the way out.
  const isFirstLook = isRoot ? collection.id === undefined : !!params.isInitial;
  const isNarrowed = term !== '' || choiceCount > 0;
  const clearsCategory = hasIcons && !!category;
  // Without the product tab there is always a way back. With it, the root has none, and other
  // screens have one unless hideBackButton is set.
  const hasBack = !hasTab || (!params.hideBackButton && !isRoot);
  // setParams merges into the present parameters, so both keys have to be set to undefined;
  // leaving them out would keep the collection. The wishlist and the rest stay as they are.
  const leaveCollection = () => navigation.setParams({ collectionID: undefined, collectionSlug: undefined });

  // The order matters. With category icons on, the first press only drops the category, and the
  // next one leaves. Without an onGoBack parameter that is a normal step back. With one, this
  // screen resets its collection and term and leaves the rest to the callback. The callback still
  // gets the old term, say 'boots', because `term` keeps the value of this render after clear().
  function goBack() {
    if (clearsCategory) return setCategory(undefined);
    if (!params.onGoBack) return navigation.goBack();
    leaveCollection();
    clear();
    params.onGoBack(term);
  }

  // Reads the choices directly from the controls, not the deferred copy, so the event tells what
  // the sheet shows at the press. resultsCount is the number of rows loaded so far.
  function viewResults() {
    const { sortOption, brands, genders, priceRange, discount } = controls.choices;
    GAEventCatalog.Products.SortAndFilter.SortAndFilterResultsViewed({
      sortOption,
      filters: { brands, genders, priceRange, discount, categories: categoryPaths },
      resultsCount: products.rows.length,
    });
    setFiltering(false);
  }

  // Inside a collection this is false and no picker is drawn. Otherwise the same element goes to
  // one of two places: into the list's header with category icons on, where it scrolls away, or
  // under the search bar with them off, where it stays.
  const categoryPicker = collection.id === undefined && (
    <ProductSearchWithCategories
      categoriesList={categories}
      selectedCategoryID={category?.id}
      selectedCategoryName={category && productCategoryName(category)}
      onCategorySelected={(id) => {
        // An id that isn't in the list leaves no category selected. Picking a category also clears
        // the term, so it begins with all of its products; a term typed afterwards searches within
        // it.
        setCategory(categories.find((one) => one.id === id));
        clear();
      }}
      onCategoryClosed={() => setCategory(undefined)}
    />
  );

  return (
    <>
      <PageFrame hasTopEdge fsClass="fs-unmask">
        <HeaderSearchBar
          key={fieldKey}
          isTypeable
          autoCorrect={false}
          autoCapitalize="none"
          placeholder={i18n.t('productsSearch.placeholder')}
          onChangeText={type}
          onGoBack={hasBack ? goBack : undefined}
          renderLeftElement={
            showsNameIcon ? () => <AccountNameIcon containerStyle={styles.name} /> : undefined
          }
          showFilterMenu
          filterBadgeCount={choiceCount}
          onFilterMenuPress={() => {
            GAEventCatalog.Products.SortAndFilter.SortAndFilterModalShown();
            setFiltering(true);
          }}
          containerStyle={styles.below}
        />
        {!hasIcons && categoryPicker && <View style={styles.below}>{categoryPicker}</View>}
        <VerticalProductsList
          // Another search begins at the top.
          key={JSON.stringify(search)}
          {...impressions}
          products={products.rows}
          onProductPress={(product) => pressProduct(product, { ...place, ...named })}
          onProductsLoadMore={products.loadMore}
          isLoadingMore={products.isLoadingMore}
          showProductStores={comparesPrices}
          showSalePill={comparesPrices && !isFirstLook}
          wishlist={params.wishlist}
          listHeaderComponent={
            <ProductsListHeader
              collection={collection}
              categoryPicker={hasIcons && categoryPicker}
              isFirstLook={isFirstLook}
              hasCategory={!!category}
              isNarrowed={isNarrowed}
              wishlist={params.wishlist}
              onLeaveCollection={leaveCollection}
            />
          }
          listFooterComponent={
            <ProductsStandIn
              products={products}
              term={term}
              hasChoices={choiceCount > 0}
              awaitsCollections={areCollectionsComing && isFirstLook && !isNarrowed && !category}
              onReset={controls.handleResetSortAndFilter}
            />
          }
        />
      </PageFrame>
      {sheet && (
        <sheet.SortAndFilterSheet
          isVisible={isFiltering}
          controls={controls}
          scope={{
            collection: collection.id,
            searchTerm: convertASCIICharacter(term),
            category: category?.category_path,
          }}
          onViewResults={viewResults}
          onClose={() => {
            // Closing logs its own event, apart from the one for viewing results. Neither way
            // touches the choices: they live in this screen and stay applied until they are reset.
            GAEventCatalog.Products.SortAndFilter.SortAndFilterModalClosed();
            setFiltering(false);
          }}
        />
      )}
      {storeSheets}
    </>
  );
}

const styles = StyleSheet.create({ below: { paddingBottom: Spacing.EIGTH }, name: { marginRight: 12 } });
