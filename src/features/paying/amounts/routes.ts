/*
 * Declares the payment routes twice: for the type checker, as params per route name, and for the
 * navigator, as a table of rows. A row gives the parents a route sits in and how its screen is
 * loaded, with a title, path or options where needed. `OpenStoreAppStack` is itself a row with a
 * `stack` in place of `load`, and the two rows that name it in `in` are nested under it. A name
 * has to be spelled the same in the param list and in the table.
 */
import type { AdPlacementFlags, Store } from '@/features/stores/storeDirectory/model/types';
import { addMethodScreens, ownHeader } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';

/**
 * `store` is the one field required here; the others are optional hints about how the shopper
 * arrived.
 */
export type AppToAppParams = AdPlacementFlags & {
  store: Store;
  /** Given when the shopper came from a product. */
  storeProductUrl?: string;
  isTopBrandStore?: boolean;
  affiliateCategory?: string;
};

/**
 * The block adds to React Navigation's global `RootParamList` by declaration merging, so it has no
 * effect at run time. `undefined` marks a route that takes no params.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      // In `TabStack`
      Locations: undefined;

      // In `VorplaCard`
      VCPaymentPlans: undefined;
      SingleUseVirtualCardFAQ: undefined;
      VirtualCardFAQ: undefined;

      // In `ProtectedMainStack`
      OrderTotalSingleUseCard: { merchantUUID: string; usageType: 'in_store' | '' };
      /** Paying in a store's own app. Entered at `AppToApp`. */
      OpenStoreAppStack: Inside;

      // In `OpenStoreAppStack`
      AppToApp: AppToAppParams;
      /**
       * A function can't be written into a URL, so this route has to be opened from code that
       * holds the callback; its row has no `path`.
       */
      PreAuthVirtualCardSpendingScreen: {
        store: Store;
        /** Only a single-use card comes with its token. */
        onCardSuccessfullyCreated: (
          kind: 'is_single_use_card' | 'is_multi_use_card',
          cardToken?: string,
        ) => void;
      };
    }
  }
}

/**
 * `satisfies` checks each row against `RouteRow` yet keeps the narrower inferred type, which
 * `RouteSamples<typeof routes>` in the samples depends on. A plain `RouteRow[]` annotation would
 * widen it.
 */
export const routes = [
  {
    name: 'OpenStoreAppStack',
    in: ['ProtectedMainStack'],
    stack: {
      borrows: ['PurchaseRequestCheckoutWebView', 'PurchaseRequestCheckoutFailureView', ...addMethodScreens],
    },
  },
  {
    name: 'AppToApp',
    in: ['OpenStoreAppStack'],
    // The import sits inside a function, so the screen's module is fetched when `load` is called
    // and not when this table is read. `then` picks the named export.
    load: () => import('./openStoreApp/AppToAppView').then((module) => module.AppToAppView),
    options: ownHeader,
  },
  {
    name: 'PreAuthVirtualCardSpendingScreen',
    in: ['OpenStoreAppStack'],
    load: () =>
      import('./openStoreApp/PreAuthVirtualCardSpendingScreen').then(
        (module) => module.PreAuthVirtualCardSpendingScreen,
      ),
    title: 'openStoreApp.amountTitle',
  },
  {
    name: 'OrderTotalSingleUseCard',
    in: ['ProtectedMainStack'],
    load: () =>
      import('./amountEntry/OrderTotalSingleUseCard').then((module) => module.OrderTotalSingleUseCard),
    options: ownHeader,
  },
  {
    name: 'Locations',
    in: ['TabStack'],
    load: () => import('./storeMap/MapLocationView').then((module) => module.MapLocationView),
    title: 'vcTab.shopInStore',
    path: 'virtual-card/stores-nearby',
  },
  {
    name: 'VCPaymentPlans',
    in: ['VorplaCard'],
    load: () => import('./paymentPlans/VCPaymentPlansScreen').then((module) => module.VCPaymentPlansScreen),
    title: 'card.vcPaymentPlanTitle',
    path: 'virtual-card/payment-plans',
  },
  {
    name: 'SingleUseVirtualCardFAQ',
    in: ['VorplaCard'],
    load: () => import('./questions/VcSucFaqView').then((module) => module.VcSucFaqView),
    title: 'vcFaqPage.heading',
    path: 'virtual-card/single-use-questions',
  },
  {
    name: 'VirtualCardFAQ',
    in: ['VorplaCard'],
    load: () => import('./questions/VirtualCardFaqView').then((module) => module.VirtualCardFaqView),
    title: 'vcFaqPage.heading',
    path: 'virtual-card/questions',
    options: { headerShadowVisible: false },
  },
] satisfies RouteRow[];
