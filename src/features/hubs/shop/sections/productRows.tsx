/*
 * Draws the shop's rows of products and its row of product collections. `ProductCarousel` looks up
 * its id in `rows` for a selector, a remote configuration and log names, while `CollectionsRow`
 * chooses between two designs and reports itself from an effect. Collections and view all lead to
 * the product search through `useOpenProducts`, whereas a press on a product goes through the
 * shop's store navigation.
 */
import { useEffect } from 'react';
import { ConfigMap } from '@/core/config/configMap';
import { selectHasSingleProductCategory, useProductPriceComparisionEnabled } from '@/core/flags/featureFlags';
import { selectShowsCollectionsAsCards } from '@/core/flags/questions';
import { i18n } from '@/core/i18n/i18n';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { HoriztonalMarketPlaceProductsList } from '@/features/stores/products/cards/HoriztonalMarketPlaceProductsList';
import { HorizontalProductCollectionBannersList } from '@/features/stores/products/collections/HorizontalProductCollectionBannersList';
import { HorizontalProductCollectionCardImagesList } from '@/features/stores/products/collections/HorizontalProductCollectionCardImagesList';
import { useMarketPlaceSingleCollectionName } from '@/features/stores/products/model/useMarketPlaceSingleCollectionName';
import {
  CollectionTilesDesign,
  configuredRowTitle,
  getProductCollectionNameByCollectionID,
} from '@/features/stores/products/model/productHelpers';
import type { MarketPlaceProduct } from '@/features/stores/products/model/productTypes';
import {
  selectCollectionProducts,
  selectMiddleCollectionProducts,
  selectProductCollections,
  selectRecentlyViewedProducts,
} from '@/features/stores/storeDirectory/model/state/productsSelectors';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useStackNavigation } from '@/navigation/routes/hooks';
import { useCurrentTabAndPage } from '@/navigation/routes/useCurrentTabAndPage';
import { useProductImpressions } from '../search/useProductImpressions';
import { useProductPress } from '../search/useProductPress';
import { useShop } from '../shopContext';
import type { ProductCarouselId } from '../shopSections';
import { sectionStyles } from './sectionStyles';

const currentPage = 'StoreDirectory';
/**
 * Caps what a row draws, not what is selected: of 25 products the first 10 appear, of 4 all 4.
 */
const MOST_PRODUCTS = 10;
const COLLECTION = 'single_mrkp_collection';
const RECENT = 'product_recently_viewed_carousel';

/** Where each row has its products and its configuration from, and what its presses and impressions are logged as. */
const rows = {
  'directory-products-single': {
    select: selectCollectionProducts,
    topic: 'singleProductCollectionRowOneInfo',
    pressedAt: COLLECTION,
    seenAt: COLLECTION,
  },
  'directory-products-recently-viewed': {
    select: selectRecentlyViewedProducts,
    topic: 'singleProductCollectionRowTwoInfo',
    pressedAt: RECENT,
    seenAt: RECENT,
  },
  'directory-products-middle-carousel': {
    select: selectMiddleCollectionProducts,
    topic: 'singleProductCollectionRowTwoInfo',
    pressedAt: COLLECTION,
    seenAt: 'directory-products-middle-carousel',
  },
} as const;

/**
 * The shared way into the product search. Its `onGoBack` pops the stack to its first screen, and a
 * call without `collectionID` names no collection to open.
 */
function useOpenProducts() {
  const navigation = useStackNavigation<'StoreDirectory'>();
  return (params: { collectionID?: number; isInitial?: boolean }) =>
    navigation.navigate('ProductsSearch', { ...params, onGoBack: () => navigation.popToTop() });
}

export function ProductCarousel({ id }: { id: ProductCarouselId }) {
  const { select, topic, pressedAt, seenAt } = rows[id];
  const products = useAppSelector(select);
  // The recently viewed row and the middle row share a topic, so they read the same configuration
  // although their products come from different selectors.
  const info = useAppSelector((state) => selectAdminDashRemoteConfig(state)[topic]);
  const hasFirstRow = useAppSelector(selectHasSingleProductCategory);
  const comparesPrices = useProductPriceComparisionEnabled();
  const pressProduct = useProductPress(useShop().handleStoreNavigation);
  const openProducts = useOpenProducts();

  const isFirst = id === 'directory-products-single';
  const isRecent = id === 'directory-products-recently-viewed';
  const firstTitle = useMarketPlaceSingleCollectionName();
  // The recently viewed row ignores the configured title. For the others `||` lets an empty title,
  // not only a missing one, give way to the default.
  const ownTitle = isRecent
    ? i18n.t('storeDirectory.recentlyViewed')
    : configuredRowTitle(info) || 'Pay Your Way';
  const title = isFirst ? firstTitle : ownTitle;
  // Impressions of the recently viewed row carry a fixed English name, while its visible title
  // follows the language. Presses on its products are logged with the visible title.
  const tracker = useProductImpressions(currentPage, {
    location: seenAt,
    collectionName: isRecent ? 'Recently Viewed' : title,
  });
  // Covers products that are undefined as well as an empty list. The flag holds back the first row
  // alone, and the hooks above run in either case.
  if (!products?.length || (isFirst && !hasFirstRow)) return null;

  // The slug belongs to the configured collection. Without a configuration the id is undefined,
  // and a lookup that finds nothing leaves the slug undefined rather than throwing.
  const press = (product: MarketPlaceProduct) =>
    pressProduct(product, {
      location: pressedAt,
      collectionName: title,
      collectionSlug: getProductCollectionNameByCollectionID(product, info?.collectionId)?.slug,
    });
  const viewAll = () => {
    const collectionId = info?.collectionId;
    // Spreading `false` adds no key, so the first row opens the search with no `isInitial` at all,
    // while the others send it as true.
    openProducts({ collectionID: collectionId, ...(!isFirst && { isInitial: true }) });
    // The fixed location fits the two rows that offer view all, as both have COLLECTION for
    // `pressedAt`. The recently viewed row has its view all switched off.
    const place = {
      currentPage,
      location: COLLECTION,
      collectionId,
      collectionName: configuredRowTitle(info),
    };
    GAEventCatalog.Products.SingleProductCarouselViewAllPressed(place);
  };

  return (
    <HoriztonalMarketPlaceProductsList
      title={title}
      products={products.slice(0, MOST_PRODUCTS)}
      onProductPress={press}
      viewAllPressed={viewAll}
      shouldShowViewAll={!isRecent}
      showProductStores={comparesPrices}
      showProductsSalePill={comparesPrices}
      {...tracker}
    />
  );
}

/** `wasSeen`: it has been scrolled into sight, not only drawn. */
export function CollectionsRow({ wasSeen }: { wasSeen: boolean }) {
  const { reportOnce } = useShop();
  const { currentTab } = useCurrentTabAndPage();
  const collections = useAppSelector(selectProductCollections);
  const hasCollages = useAppSelector(selectShowsCollectionsAsCards);
  const openProducts = useOpenProducts();
  // Needs both the toggle and at least one collection, and governs the drawing as well as the
  // report.
  const isShown = ConfigMap.getCurrent().toggles.shopProductMarketPlace && collections.length > 0;
  const location = 'product_collection_carousel';

  // All three have to hold at once, in whatever order they come about. If the row is in sight
  // before its collections have loaded, the report falls due when they arrive.
  const isReportDue = wasSeen && isShown && currentTab === 'Shop';
  // Runs again if the design changes after the report is due, but `reportOnce` goes by `location`
  // and lets a single report through. The design logged is thus the one in use when the report
  // first fell due.
  useEffect(() => {
    if (!isReportDue) return;
    const collectionsTilesDesign = CollectionTilesDesign[hasCollages ? 'PRODUCT_CARDS' : 'BANNERS'];
    reportOnce(location, () =>
      GAEventCatalog.Products.Collection.ProductCollectionCarouselShown({
        currentPage,
        location,
        collectionsTilesDesign,
      }),
    );
  }, [hasCollages, isReportDue, reportOnce]);
  if (!isShown) return null;

  const openAll = () => openProducts({ isInitial: true });
  // What both designs take. The banners also get `openAll` under a second name, for their view all
  // button.
  const list = {
    productCollections: collections,
    onProductCollectionPress: ({ id }: { id: number }) => openProducts({ collectionID: id }),
    onViewAllProductCollectionsPress: openAll,
    containerStyle: sectionStyles.row,
  };
  return hasCollages ? (
    <HorizontalProductCollectionCardImagesList {...list} />
  ) : (
    <HorizontalProductCollectionBannersList
      {...list}
      isViewAllEnabled
      onViewAllButtonPressed={openAll}
      currentPage={currentPage}
      location={location}
    />
  );
}
