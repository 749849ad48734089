/*
 * Declares the wishlist screens twice: their parameters for the type checker, and the rows from
 * which navigation loads them. The stack opens inside Shop or Account and starts at the overview.
 */
import type { MarketPlaceProduct, WishlistGroup } from '@/features/stores/products/model/productTypes';
import { ownHeader } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';

/**
 * Merged into React Navigation's global types, so navigate calls are checked against these
 * parameters throughout the app.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      WishlistStack: Inside;

      // In `WishlistStack`
      WishlistOverview: undefined;
      /**
       * Needs a whole list object, not an id; its row below has no path, unlike the overview and
       * the page of all lists.
       */
      WishlistScreen: {
        wishlist: WishlistGroup;
        showAddToListModal?: boolean;
        /** Added at once, to a list that was made from a product's heart. */
        autoAddProductIds?: MarketPlaceProduct['id'][];
      };
      AllWishlists: undefined;
    }
  }
}

export const routes = [
  {
    name: 'WishlistStack',
    in: ['Shop', 'Account'],
    stack: { first: 'WishlistOverview', borrows: ['ProductMultiStores', 'ProductsSearch', 'StoresSearch'] },
  },
  {
    name: 'WishlistOverview',
    in: ['WishlistStack'],
    // Imported on demand, so the screen's module is not pulled in by reading this table.
    load: () => import('./overview/WishlistOverview').then((m) => m.WishlistOverview),
    title: 'wishlistOverviewLabel',
    path: 'shop/saved',
    next: 'WishlistScreen',
  },
  {
    name: 'WishlistScreen',
    in: ['WishlistStack'],
    load: () => import('./list/WishlistScreen').then((m) => m.WishlistScreen),
    title: 'wishlistOverviewLabel',
    options: ownHeader,
  },
  {
    name: 'AllWishlists',
    in: ['WishlistStack'],
    load: () => import('./allLists/AllWishlists').then((m) => m.AllWishlists),
    title: 'allWishlistsLabel',
    path: 'shop/saved/lists',
  },
] satisfies RouteRow[];
