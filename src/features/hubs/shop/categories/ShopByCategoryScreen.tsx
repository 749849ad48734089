/*
 * Stacks the search bar, the recently used stores and the grid of categories on one scrolling
 * page. The brand flags are settled once at the top and handed to each part that needs them.
 * Stores are pressed through useStoreNavigation, while the grid's tiles do their own navigating.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { useNavigation } from '@react-navigation/native';
import { currentLocale, i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { PageFrame } from '@/components/page/PageFrame';
import { Spacing } from '@/components/styles/spacing';
import { selectRecentOrdersStores } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useStoreNavigation } from '@/features/paying/storePress/useStoreNavigation';
import { calculateCategoryName } from '@/features/stores/storeDirectory/model/categoryHelpers';
import { useCategoryNames } from '@/features/stores/storeDirectory/model/categoryHooks';
import { HorizontalStoreBadgeList } from '@/features/stores/storeDirectory/lists/HorizontalStoreBadgeList';
import { useRouteParams } from '@/navigation/routes/hooks';
import { openSite } from '@/navigation/routes/openSite';
import { ShopSearchBar } from '../ShopSearchBar';
import { usePlanBrands } from '../model/usePlanBrands';
import { StoresMultiCategoriesList } from './StoresMultiCategoriesList';

/**
 * Shared by the store press and the badge press, so both report the same place; the index is added
 * for each press.
 */
const press = { location: 'carousel-shop_again', category: 'shop_again' };

/** Every way into the lists of stores on one page. It shows what the shop has loaded. */
export function ShopByCategoryScreen() {
  const navigation = useNavigation();
  // Whatever isn't picked out by name here lands in givenBrands, so a new route param that is no
  // brand flag has to be picked out too. Given flags win over the plan's: isShowLumivo false from
  // the route beats true from the plan.
  const { giftCardsOnly, categoryNames: givenNames, ...givenBrands } = useRouteParams<'ShopByCategory'>();
  // After a reload the address is all there is.
  const brands = { ...usePlanBrands().brands, ...givenBrands };
  const remoteNames = useCategoryNames();
  const recentStores = useAppSelector(selectRecentOrdersStores);
  const { handleStoreNavigation, handleOnPressBadge, storeSheets } = useStoreNavigation();
  // Names handed over by the opener go before the fetched ones. When this yields null or
  // undefined, the title below falls back on the app's own translation.
  const shopAgain = calculateCategoryName((givenNames ?? remoteNames)?.['Shop Again'], currentLocale());

  // For gift cards the search bar is gone, and with it its way back, so the list's header gets
  // goBack instead. The recent stores don't depend on that mode. The sheets stand outside the
  // ScrollView, so they don't scroll with the page.
  return (
    <>
      <PageFrame hasTopEdge fsClass="fs-unmask">
        {!giftCardsOnly && <ShopSearchBar brands={brands} onGoBack={navigation.goBack} />}
        <ScrollView contentContainerStyle={styles.page}>
          {recentStores.length > 0 && (
            <HorizontalStoreBadgeList
              stores={recentStores}
              title={shopAgain ?? i18n.t('storeDirectory.shopAgain')}
              showCircularStoreBadge
              pressedFrom="shop_by_category"
              StoreBadgeListTestID={press.location}
              isPremiumBrands={brands.isShowPremium && !brands.isShowLumivo}
              onPress={(store, index) => handleStoreNavigation(store, { ...press, index })}
              onPressBadge={(store, index) => handleOnPressBadge(store, { ...press, index })}
              onActiveOfferPress={({ website, id }) =>
                openSite(navigation, { website, storeId: id, displayCardButton: true })
              }
            />
          )}
          <StoresMultiCategoriesList
            orientation="vertical"
            brands={brands}
            giftCardsOnly={giftCardsOnly}
            onGoBackPressed={giftCardsOnly ? navigation.goBack : undefined}
          />
        </ScrollView>
      </PageFrame>
      {storeSheets}
    </>
  );
}

const styles = StyleSheet.create({ page: { gap: Spacing.EIGTH, paddingBottom: Spacing.FORTYEIGHT } });
