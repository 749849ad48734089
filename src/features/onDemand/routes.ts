import type { AdPlacementFlags, Store } from '@/features/storeDirectory/types';
import type { Inside, RouteRow } from '@/navigation/routes/types';

export type AppToAppParams = AdPlacementFlags & {
  store: Store;
  /** Given when the shopper came from a product. */
  storeProductUrl?: string;
  isTopBrandStore?: boolean;
  affiliateCategory?: string;
};

declare global {
  namespace ReactNavigation {
    interface RootParamList {
      // In `TabStack`
      Locations: undefined;

      // In `VorplaCard`
      VCPaymentPlans: undefined;
      /** `code` is a category's, or "1" for all stores. */
      VirtualCardStoreSearch: { code?: string; isSearching?: boolean } | undefined;
      SingleUseVirtualCardFAQ: undefined;
      VirtualCardFAQ: undefined;

      // In `ProtectedMainStack`
      OrderTotalSingleUseCard: { merchantUUID: string; usageType: 'in_store' | '' };
      /** Paying in a store's own app. Entered at `AppToApp`. */
      OpenStoreAppStack: Inside;

      // In `OpenStoreAppStack`
      AppToApp: AppToAppParams;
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

export const routes = [
  {
    name: 'OpenStoreAppStack',
    in: ['ProtectedMainStack'],
    stack: { borrows: ['PurchaseRequestCheckoutWebView', 'PurchaseRequestCheckoutFailureView'] },
  },
] satisfies RouteRow[];
