/*
 * Shows the start of a product row that is held in the store, and leads on to a single product or
 * to the whole collection. The cards come from one selector, while the collection's id and title
 * come from the remote configuration. passedFrom goes to the opening hook and, as a location, to
 * the tracker. The hook also returns storeSheets, which must be rendered here for its sheets to
 * appear.
 */
import { useNavigation } from '@react-navigation/native';
import { useProductPriceComparisionEnabled } from '@/core/flags/featureFlags';
import { useAppSelector } from '@/core/store/hooks';
import { GAEventCatalog } from '@/analytics/catalogue/GAEventCatalog';
import { HoriztonalMarketPlaceProductsList } from '@/features/stores/products/cards/HoriztonalMarketPlaceProductsList';
import { useProductListTracker } from '@/features/stores/products/model/useProductListTracker';
import { configuredRowTitle } from '@/features/stores/products/model/productHelpers';
import type { WishlistGroup } from '@/features/stores/products/model/productTypes';
import { selectCollectionProducts } from '@/features/stores/storeDirectory/model/state/productsSelectors';
import { selectAdminDashRemoteConfig } from '@/features/stores/storeDirectory/model/storeDirectorySelectors';
import { useGetPlace } from '../model/savedItems';
import { productLocationOf } from '../model/wishlistHelpers';
import { useOpenWishlistProduct } from './useOpenWishlistProduct';

/**
 * An upper limit: of 25 products the first 10 are shown, of 4 all 4, and with no row in the store
 * the list gets an empty array.
 */
const SUGGESTIONS = 10;

type Props = { title: string; passedFrom: string; wishlist?: WishlistGroup };

/** Something to begin with, where nothing is saved yet: the shop's first row of products. Its screen loads that. */
export function HoriztonalMarketPlaceProductsListWrapper({ title, passedFrom, wishlist }: Props) {
  const navigation = useNavigation();
  const rows = useAppSelector(selectCollectionProducts);
  // May be missing. The view-all press then still navigates and is still counted, with an
  // undefined collection id.
  const row = useAppSelector((state) => selectAdminDashRemoteConfig(state).singleProductCollectionRowOneInfo);
  const comparesPrices = useProductPriceComparisionEnabled();
  const getPlace = useGetPlace();
  const { openProduct, storeSheets } = useOpenWishlistProduct(passedFrom, wishlist);
  const tracker = useProductListTracker({
    currentPage: 'WishlistScreen',
    location: productLocationOf(passedFrom),
  });

  const viewAll = () => {
    // Taken before navigating, so the event carries the page on which the press happened.
    const { currentPage } = getPlace();
    // Names the stack and the screen inside it, so the search can be reached from outside that
    // stack.
    navigation.navigate('WishlistStack', {
      screen: 'ProductsSearch',
      params: { collectionID: row?.collectionId },
    });
    GAEventCatalog.Products.SingleProductCarouselViewAllPressed({
      currentPage,
      location: 'wishlist',
      collectionId: row?.collectionId,
      collectionName: configuredRowTitle(row),
    });
  };

  return (
    <>
      <HoriztonalMarketPlaceProductsList
        {...tracker}
        title={title}
        products={rows?.slice(0, SUGGESTIONS) ?? []}
        onProductPress={openProduct}
        shouldShowViewAll
        viewAllPressed={viewAll}
        showProductStores={comparesPrices}
        showProductsSalePill={comparesPrices}
        wishlist={wishlist}
      />
      {storeSheets}
    </>
  );
}
