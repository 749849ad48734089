/*
 * Declares the three gift card stacks, for the wallet, for buying and for sharing, together with
 * the parameters of the screens in them. The types go into React Navigation's global list, which
 * lets `navigate` and the route hooks check them, while `routes` says where each stack hangs and
 * which screens it borrows.
 */
import type { GiftCardMerchant } from '@/features/storeDirectory/stores/storeHelpers';
import type { Store } from '@/features/storeDirectory/types';
import { addMethodScreens } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';
import type { Denomination, GiftCardCheckoutMethod, SendGiftCardValues } from './types';

/** A card of the wallet by its `uuid`; the rest is for analytics. */
type OwnCard = { giftCardId: string; checkoutMethod?: GiftCardCheckoutMethod; currentPage?: string };

/**
 * The interface merges with the entries that other features declare. All names share one list, so
 * a screen name can't be declared again with different parameters.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      WalletGiftCardStack: Inside;
      CheckoutGiftCardStack: Inside;
      SharingGiftCardStack: Inside;

      // In `WalletGiftCardStack`
      /** `key` is the tab to open. */
      WalletGiftCard: { key?: 'shop' | 'used' } | undefined;
      /**
       * `giftCardId` holds the card's `uuid`, despite the name.
       */
      ViewGiftCard: OwnCard;
      SearchGiftCard: undefined;
      SearchGiftCardStores: { name?: string; code?: string; favoritesOnly?: boolean } | undefined;

      // In `CheckoutGiftCardStack`
      ShoppingGiftCardModal: undefined;
      GiftCardInstructions: {
        merchant: GiftCardMerchant;
        storeId: Store['id'];
        navigateToWalletGC?: boolean;
      };
      CheckoutInStorePurchaseGiftCard: { merchant: GiftCardMerchant; navigateToWalletGC?: boolean };
      /** `location` tells analytics where the store was pressed. */
      CheckoutGiftCardDetails: { merchant: GiftCardMerchant; location?: string };
      /**
       * The `undefined` lets callers open the screen without any parameters, so it has to cope
       * with their absence.
       */
      ReviewPurchaseGiftCardWebView:
        | {
            checkoutMethodTypeEvent?: GiftCardCheckoutMethod;
            /** Given when the card is a present. */
            formValues?: SendGiftCardValues;
            /** 0 when the merchant isn't in the directory. */
            storeId?: Store['id'];
          }
        | undefined;
      SendNewGiftCard: { merchant: GiftCardMerchant };
      ConfirmSendNewGiftCard: {
        merchant: GiftCardMerchant;
        /**
         * Singular here, while `ReviewPurchaseGiftCardWebView` takes the same values as
         * `formValues`; mind this when passing them on.
         */
        formValue: SendGiftCardValues;
        selectedDenomination?: Denomination;
      };

      // In `SharingGiftCardStack`
      SendPurchasedGiftCard: OwnCard;
      SharedGiftCardSuccess: { giftCardId: string; checkoutMethod?: GiftCardCheckoutMethod };
      SharedGiftCardFailure: undefined;
    }
  }
}

/**
 * `satisfies` checks the rows but keeps their exact type, which `RouteRow[]` as an annotation
 * would widen. The wallet sits under `Account`, the other two in `ProtectedMainStack`.
 */
export const routes = [
  {
    name: 'WalletGiftCardStack',
    in: ['Account'],
    stack: { first: 'WalletGiftCard', borrows: ['StoreOffers', 'ShopByCategory', 'StoresSearch'] },
  },
  { name: 'CheckoutGiftCardStack', in: ['ProtectedMainStack'], stack: { borrows: addMethodScreens } },
  { name: 'SharingGiftCardStack', in: ['ProtectedMainStack'], stack: {} },
] satisfies RouteRow[];
