import type { MarketPlaceProduct, WishlistGroup } from '@/features/storeDirectory/products/productTypes';
import type { Inside, RouteRow } from '@/navigation/routes/types';

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      WishlistStack: Inside;

      // In `WishlistStack`
      WishlistOverview: undefined;
      WishlistScreen: {
        wishlist: WishlistGroup;
        showAddToListModal?: boolean;
        /** Added at once, to a list that was made from a product's heart. */
        autoAddProductIds?: MarketPlaceProduct['id'][];
        /** Each change loads the products again. */
        shouldRefreshData?: boolean;
      };
      AllWishlists: undefined;
    }
  }
}

export const routes = [
  {
    name: 'WishlistStack',
    in: ['Account'],
    stack: { first: 'WishlistOverview', borrows: ['ProductMultiStores', 'ProductsSearch', 'StoresSearch'] },
  },
] satisfies RouteRow[];
