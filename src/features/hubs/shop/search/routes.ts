import type { MarketPlaceProduct, WishlistGroup } from '@/features/stores/products/model/productTypes';
import type { PlanBrandFlags } from '@/features/stores/storeDirectory/model/types';
import { ownHeader } from '@/navigation/routes/routeConstants';
import type { RouteRow } from '@/navigation/routes/types';

export type StoresSearchParams = PlanBrandFlags & {
  /** The list's title. */
  name?: string;
  /** A category's code: "1" for all stores, "0" for a list that is no category. */
  code?: string;
  /** None for a search or a category. */
  storeType?:
    | 'favorite'
    | 'featured'
    | 'deal'
    | 'deals_of_the_week'
    | 'long_term_lending'
    | 'inappexclusive'
    | 'giftcard';
  /** The search field takes the focus. */
  isSearching?: boolean;
  favoritesOnly?: boolean;
  featuredOnly?: boolean;
  offersOnly?: boolean;
  isViewAll?: boolean;
  initialStoreSearchValue?: string;
  hideSearchBar?: boolean;
  /** Handed on to the gift-card screens. */
  navigateToWalletGC?: boolean;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      // In the shop's two tabs. Other stacks borrow them.
      StoresSearch: StoresSearchParams | undefined;
      ProductsSearch:
        | {
            collectionID?: number;
            /** A link names a collection so. */
            collectionSlug?: string;
            /** Chosen among the filters from the start. */
            brand?: string;
            /** False on the page of a collection that was opened from here. */
            isInitial?: boolean;
            hideBackButton?: boolean;
            showNameIcon?: boolean;
            /** Takes the place of going back. */
            onGoBack?: (searchTerm: string) => void;
            /** Products are saved to this list. */
            wishlist?: WishlistGroup;
          }
        | undefined;
      /** A link, or a reload, knows only the product's id. */
      ProductMultiStores: { product?: MarketPlaceProduct; productId: string; wishlist?: WishlistGroup };
      /** `code` is a category's, or "1" for all stores. */
      VirtualCardStoreSearch: { code?: string; isSearching?: boolean } | undefined;
    }
  }
}

export const routes = [
  {
    name: 'StoresSearch',
    in: ['Shop'],
    load: () => import('./stores/StoresSearch').then((module) => module.StoresSearch),
    title: 'storeDirectory.stores',
    path: 'shop/stores',
    query: ['code', 'storeType', 'initialStoreSearchValue'],
    options: ownHeader,
  },
  {
    name: 'ProductsSearch',
    in: ['ProductsTab', 'Shop'],
    load: () => import('./products/ProductsSearchScreen').then((module) => module.ProductsSearchScreen),
    title: 'navigation.Products',
    path: 'products',
    query: ['collectionID', 'collectionSlug', 'brand'],
    options: ownHeader,
  },
  {
    name: 'ProductMultiStores',
    in: ['ProductsTab', 'Shop'],
    load: () =>
      import('./priceComparison/ProductMultiStoresScreen').then((module) => module.ProductMultiStoresScreen),
    title: 'pricingOverview',
    path: 'products/:productId',
  },
  {
    name: 'VirtualCardStoreSearch',
    in: ['VorplaCard'],
    load: () => import('./cardStores/VirtualCardStoreSearch').then((module) => module.VirtualCardStoreSearch),
    title: 'searchForStore',
    path: 'virtual-card/find-store',
    options: ownHeader,
  },
] satisfies RouteRow[];
