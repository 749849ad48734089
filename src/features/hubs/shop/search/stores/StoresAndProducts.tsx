/*
 * Shows what one term finds: matching stores in the header, products in the grid, and loading,
 * failure or emptiness in the footer. The stores' results come from the parent, while the products
 * are fetched here. Sponsored products get a row of their own or lead the grid, depending on how
 * many there are. Nothing is shown in header or grid until the stores have settled, so the page
 * fills from top to bottom. Presses on ads go to their seller, other products to the ordinary
 * product press.
 */
import { StyleSheet } from 'react-native';
import { useProductPriceComparisionEnabled } from '@/core/flags/featureFlags';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { GUTTER } from '@/components/page/frame';
import { Spacing } from '@/components/styles/spacing';
import { ProductsSearchLoading } from '@/features/stores/products/cards/ProductsSearchLoading';
import { VerticalProductsList } from '@/features/stores/products/cards/VerticalProductsList';
import { adOfEntry } from '@/features/stores/products/model/productHelpers';
import { HorizontalAMPProductBadgeList } from '@/features/stores/products/sponsored/HorizontalAMPProductBadgeList';
import { HorizontalStoreBadgeList } from '@/features/stores/storeDirectory/lists/HorizontalStoreBadgeList';
import { HorizontalStoresListHeader } from '@/features/stores/storeDirectory/lists/HorizontalStoresListHeader';
import { selectProductAdStores } from '@/features/stores/storeDirectory/model/state/adsSelectors';
import { mapToMarketPlaceProduct } from '@/features/stores/storeDirectory/model/storeListHelpers';
import type { AdMarketplaceAd, Store } from '@/features/stores/storeDirectory/model/types';
import { SearchBanner } from '../SearchBanner';
import { NothingFoundFor, SearchFailure } from '../SearchNotes';
import { type Results, useProductResults } from '../../model/searchQueries';
import { useLumivo } from '../../model/useLumivo';
import { useProductImpressions } from '../useProductImpressions';
import { useProductPress } from '../useProductPress';
import { searchPlace } from './storeSearchHelpers';
import { SponsoredStores, SuggestStoresSearches } from './SuggestStoresSearches';
import { useSearchAds } from './useSearchAds';
import type { SearchPresses } from './useSearchPresses';

const AMP_OVERRIDE_STORES_PER_ROW = 4;
/** Fewer ads don't fill a row of their own: they lead the grid. */
const SHORTEST_AD_ROW = 3;
const PRODUCTS_LOCATION = 'store_search_screen';

type Props = { term: string; stores: Results<Store>; presses: SearchPresses; onViewAllStores: () => void };

function useSponsoredProducts(term: string, { handleStoreNavigation }: SearchPresses) {
  const ads = useSearchAds('products', term);
  const sellers = useAppSelector(selectProductAdStores);
  const { location } = searchPlace(term, 'amp_suggested_products');

  function press(ad: AdMarketplaceAd, index = 0) {
    // Ids are compared as text, so 42 matches "42". If several sellers carry the id, the first is
    // taken; if none does, `store` is undefined.
    const store = sellers.find((one) => one.ad_marketplace_ids?.map(String).includes(String(ad.adv_id)));
    const { AMPProductPressed, AMPProductStoreNotFound } = GAEventCatalog.Products;
    // The press is counted in both cases, but under another event when the seller is unknown. The
    // amount is in cents and rounded, since 19.99 * 100 gives 1998.9999999999998 and should be
    // sent as "1999". The sale price goes before the price, and an ad with neither sends "0".
    (store ? AMPProductPressed : AMPProductStoreNotFound)({
      storeID: store?.id,
      storeName: ad.adv_name,
      productTitle: ad.term,
      website: ad.click_url,
      checkoutAmount: String(Math.round((ad.sale_price ?? ad.price ?? 0) * 100)),
      searchTerm: term,
      location,
    });
    // Without a known seller there is no store to open, so the press ends with its event.
    if (store) handleStoreNavigation(store, { productUrl: ad.click_url, index });
  }

  // Three or more ads make a row and leave `entries` empty; one or two become grid entries
  // instead. An ad is thus never shown in both places.
  const hasRow = ads.length >= SHORTEST_AD_ROW;
  const entries = hasRow ? [] : ads.map((ad) => mapToMarketPlaceProduct(ad, sellers));
  return { ads, hasRow, entries, location, press };
}

/** Everything that a term finds: a row of its stores above the grid of its products. */
export function StoresAndProducts({ term, stores, presses, onViewAllStores }: Props) {
  const products = useProductResults({ searchTerm: term });
  const sponsored = useSponsoredProducts(term, presses);
  const comparesPrices = useProductPriceComparisionEnabled();
  const { isMember } = useLumivo();
  const place = { location: PRODUCTS_LOCATION, searchTerm: term };
  const impressions = useProductImpressions('StoresSearch', place);
  const pressProduct = useProductPress(presses.handleStoreNavigation);

  // The stores stand above: products that came first would jump.
  const isLoading = stores.isLoading || products.isLoading;
  // Stays false while the stores load, even if product rows have already arrived. Header, grid and
  // footer all rely on this.
  const hasProducts = !stores.isLoading && products.rows.length > 0;
  // Two failures with nothing to show become one message with one retry. If product rows exist, a
  // failed further page doesn't count here and each side keeps its own note.
  const haveBothFailed = stores.hasFailed && products.hasFailed && !hasProducts;

  // This is `false` while the stores load, and it is turned into `null` where the list takes it.
  const header = !stores.isLoading && (
    <>
      {stores.rows.length > 0 && (
        <HorizontalStoreBadgeList
          stores={stores.rows}
          title={i18n.t('storeDirectory.stores')}
          showCircularStoreBadge
          overrideStoresPerRow={AMP_OVERRIDE_STORES_PER_ROW}
          pressedFrom="stores_search"
          StoreBadgeListTestID="matching-stores"
          shouldShowViewAll
          viewAllPressed={onViewAllStores}
          onPress={presses.onPress}
          onPressBadge={presses.onPressBadge}
          onSaveToFavorites={presses.onSaveToFavorites}
          containerStyle={styles.section}
        />
      )}
      {stores.hasFailed && !haveBothFailed && (
        <SearchFailure isNote text={i18n.t('storesSearch.failed')} onRetry={stores.retry} />
      )}
      <SponsoredStores searchTerm={term} presses={presses} />
      {hasProducts && sponsored.hasRow && (
        <HorizontalAMPProductBadgeList
          products={sponsored.ads}
          title={i18n.t('storesSearch.sponsoredProducts')}
          onPress={sponsored.press}
          ampProductImpressionLocation={sponsored.location}
        />
      )}
      {hasProducts && <HorizontalStoresListHeader title={i18n.t('navigation.Products')} />}
    </>
  );

  // The order of these checks matters: loading hides any verdict, and failures come before
  // "nothing found", so a broken search is never reported as an empty one.
  function footer() {
    if (isLoading) return <ProductsSearchLoading containerPadding={GUTTER} />;
    if (haveBothFailed) {
      const retry = () => [stores, products].forEach((results) => results.retry());
      return <SearchFailure isNote={false} text={i18n.t('storesSearch.searchFailed')} onRetry={retry} />;
    }
    // Reached when at least the stores didn't fail or rows are there, so the page has other
    // content and a note is enough.
    if (products.hasFailed) {
      const text = i18n.t(hasProducts ? 'productsSearch.moreFailed' : 'productsSearch.failed');
      return <SearchFailure isNote text={text} onRetry={products.retry} />;
    }
    // Both sides have to be empty. Stores without products, or products without stores, are still
    // a result.
    if (stores.isEmpty && products.isEmpty) {
      return (
        <>
          <NothingFoundFor term={term} />
          <SuggestStoresSearches searchTerm={term} presses={presses} />
        </>
      );
    }
    // What remains is a search that found something or had just its stores fail. A member who sees
    // no products is offered the web.
    return isMember && !hasProducts ? <SearchBanner bannerType="google-search" searchTerm={term} /> : null;
  }

  // Sponsored entries are added just when there are products, so an ad never fills the grid alone.
  return (
    <VerticalProductsList
      {...impressions}
      products={hasProducts ? [...sponsored.entries, ...products.rows] : []}
      onProductPress={(product, index) => {
        // Sponsored entries look like ordinary products in the grid, so the ad behind one is
        // looked up again. They come first, which makes the grid's index the ad's own position
        // too.
        const ad = adOfEntry(sponsored.ads, product);
        if (ad) sponsored.press(ad, index);
        else pressProduct(product, place);
      }}
      onProductsLoadMore={products.loadMore}
      isLoadingMore={products.isLoadingMore}
      showProductStores={comparesPrices}
      showSalePill={comparesPrices}
      ampProductImpressionLocation={sponsored.location}
      listHeaderComponent={header || null}
      listFooterComponent={footer()}
      fsClass="fs-unmask"
    />
  );
}

const styles = StyleSheet.create({ section: { marginBottom: Spacing.EIGTH } });
