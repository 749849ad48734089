/*
 * Draws two sideways lists under a comparison, one of similar products and one of the same brand.
 * Both share the settings and the press handler in `row`, while each adds its own tracker, title
 * and products.
 */
import { i18n } from '@/core/i18n/i18n';
import { HoriztonalMarketPlaceProductsList } from '@/features/stores/products/cards/HoriztonalMarketPlaceProductsList';
import type { ProductTracker } from '@/features/stores/products/cards/ListedProductCard';
import type {
  MarketPlaceProduct,
  ProductStore,
  WishlistGroup,
} from '@/features/stores/products/model/productTypes';
import { useOpenComparison } from '../useProductPress';
import { usePush } from '../usePush';
import { useBrandProducts, useSimilarProducts } from '../../model/priceQueries';

type Props = {
  product: MarketPlaceProduct;
  wishlist?: WishlistGroup;
  trackers: Record<'similar' | 'brand', ProductTracker>;
  onStorePress: (store: ProductStore) => void;
};

/** Similar products, and more of the brand. A row without products isn't there. */
export function RelatedProducts({ product, wishlist, trackers, onStorePress }: Props) {
  const push = usePush();
  const compare = useOpenComparison(wishlist);
  const similar = useSimilarProducts(product);
  const ofBrand = useBrandProducts(product);
  const { brand } = product;
  const row = {
    wishlist,
    showProductStores: true,
    showProductsSalePill: true,
    // With exactly one store there is nothing to compare, so the press goes straight to that store
    // through onStorePress. Two or more stores open another comparison, and so does an empty list,
    // which keeps `stores[0]` from being read when it isn't there. The wishlist goes along because
    // `compare` was made with it.
    onProductPress(pressed: MarketPlaceProduct) {
      const stores = pressed.product_stores;
      if (stores.length === 1) onStorePress(stores[0]);
      else compare(pressed);
    },
  };
  return (
    <>
      <HoriztonalMarketPlaceProductsList
        {...row}
        {...trackers.similar}
        title={i18n.t('productMultiStores.productSuggestionTitle')}
        products={similar}
        shouldShowViewAll={false}
      />
      <HoriztonalMarketPlaceProductsList
        {...row}
        {...trackers.brand}
        title={i18n.t('productMultiStores.moreFrom', { brand })}
        products={ofBrand}
        viewAllPressed={() => push('ProductsSearch', { brand, wishlist })}
      />
    </>
  );
}
