import type { CategoryNames, PlanBrandFlags, Store } from '@/features/stores/storeDirectory/model/types';
import { addMethodScreens, bankScreens, ownHeader } from '@/navigation/routes/routeConstants';
import type { Inside, RouteName, RouteRow } from '@/navigation/routes/types';

/**
 * Each of the two tabs opens these on top of itself. The shop's first screen isn't one of them: ways back to the shop
 * would end in whichever tab was opened last.
 */
const shopScreens: RouteName[] = [
  'StoresSearch',
  'ProductsSearch',
  'ProductMultiStores',
  'ShopByCategory',
  'StoreOffers',
  'NotificationPage',
  'WishlistStack',
  'WalletGiftCardStack',
  'UserReferral',
  'PaymentMethods',
  'CashbackStack',
  ...bankScreens,
  ...addMethodScreens,
];

const allProducts: Inside = {
  screen: 'ProductsSearch',
  params: {
    collectionID: undefined,
    collectionSlug: undefined,
    isInitial: true,
    hideBackButton: true,
    showNameIcon: true,
  },
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      Shop: Inside;
      /** The shop's stack once more, opened on the products. */
      ProductsTab: Inside;

      // In `Shop`
      StoreDirectory:
        | {
            scrollUp?: boolean;
            /** Tell how the check of the SSN ended. */
            showVerificationModal?: boolean;
            showPlaidVerificationModal?: boolean;
            /** Act as if the identity banner had been pressed. */
            clickPlaidIdentityBanner?: boolean;
            showAppTour?: boolean;
            showAppTourAfterSsn?: boolean;
          }
        | undefined;
      ShopByCategory:
        (PlanBrandFlags & { categoryNames?: CategoryNames; giftCardsOnly?: boolean }) | undefined;
      StoreOffers: {
        storeId: Store['id'];
        /** Goes on into the store, once the page has closed. */
        onContinue?: (store: Store) => void;
      };
    }
  }
}

export const routes = [
  {
    name: 'Shop',
    in: ['Protected'],
    stack: { first: 'StoreDirectory', borrows: shopScreens },
    tab: { place: 10, label: 'navigation.Shop', icon: 'shopping-cart', testID: 'shopTab' },
  },
  {
    name: 'ProductsTab',
    in: ['Protected'],
    stack: { first: 'ProductsSearch', borrows: shopScreens },
    tab: {
      place: 30,
      label: 'navigation.Products',
      icon: 'shopping-bag',
      testID: 'productsTab',
      isShown: ({ showProducts }) => showProducts,
      pressedAgain: () => allProducts,
    },
  },
  {
    name: 'StoreOffers',
    in: ['Shop'],
    load: () => import('./StoreOfferScreen').then((m) => m.StoreOfferScreen),
    title: 'offerView.title',
    path: 'shop/offers/:storeId',
  },
  {
    name: 'StoreDirectory',
    in: ['Shop'],
    load: () => import('./StoreDirectory').then((module) => module.StoreDirectory),
    title: 'navigation.Shop',
    path: 'shop',
    options: ownHeader,
  },
  {
    name: 'ShopByCategory',
    in: ['Shop'],
    load: () => import('./categories/ShopByCategoryScreen').then((module) => module.ShopByCategoryScreen),
    title: 'storeDirectory.shopByCategory',
    path: 'shop/categories',
    options: ownHeader,
  },
] satisfies RouteRow[];
