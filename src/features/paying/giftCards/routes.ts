/*
 * Describes the gift card screens in two halves: the types of their params, and the `routes` rows
 * that say where each screen sits, how it is loaded and which path opens it. A route's name links
 * the halves, so it must be spelled alike in both. Most screens sit in one of three stacks, for
 * the wallet, for checkout and for sharing.
 */
import type { GiftCardMerchant } from '@/features/stores/storeDirectory/model/storeHelpers';
import type { Store } from '@/features/stores/storeDirectory/model/types';
import { addMethodScreens, ownHeader } from '@/navigation/routes/routeConstants';
import type { Inside, RouteRow } from '@/navigation/routes/types';
import type { Denomination, GiftCardCheckoutMethod, NewGiftValues, SendGiftCardValues } from './model/types';

/** A card of the wallet by its `uuid`; the rest is for analytics. */
type OwnCard = { giftCardId: string; checkoutMethod?: GiftCardCheckoutMethod; currentPage?: string };

/**
 * TypeScript merges this with the other declarations of `RootParamList`, which is how React
 * Navigation knows the params of `navigate` throughout the app.
 */
declare global {
  namespace ReactNavigation {
    interface RootParamList {
      WalletGiftCardStack: Inside;
      CheckoutGiftCardStack: Inside;
      SharingGiftCardStack: Inside;
      /**
       * Listed beside the stacks because it sits directly in `ProtectedMainStack`.
       */
      NiftGiftCard: undefined;

      // In `WalletGiftCardStack`
      /** `key` is the tab to open. */
      WalletGiftCard: { key?: 'shop' | 'purchased' | 'used' } | undefined;
      ViewGiftCard: OwnCard;
      SearchGiftCard: undefined;
      /**
       * `favoritesOnly` can be a string because it is also a query value of the path, and those
       * arrive as text. `name` isn't in that query, so it comes only from code.
       */
      SearchGiftCardStores: { name?: string; code?: string; favoritesOnly?: boolean | string } | undefined;

      // In `CheckoutGiftCardStack`
      GiftCardInstructions: {
        merchant: GiftCardMerchant;
        storeId: Store['id'];
        navigateToWalletGC?: boolean;
      };
      CheckoutInStorePurchaseGiftCard: { merchant: GiftCardMerchant; navigateToWalletGC?: boolean };
      /** `location` tells analytics where the store was pressed. */
      CheckoutGiftCardDetails: { merchant: GiftCardMerchant; location?: string };
      /**
       * It can be opened without any params, so the screen can't count on `formValues` or
       * `storeId`.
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
         * Mind the likeness to `formValues` above: this one is `NewGiftValues`, that one
         * `SendGiftCardValues`.
         */
        formValue: NewGiftValues;
        selectedDenomination?: Denomination;
      };

      // In `SharingGiftCardStack`
      SendPurchasedGiftCard: OwnCard;
      /**
       * Takes the same card id as `OwnCard`, but no `currentPage`.
       */
      SharedGiftCardSuccess: { giftCardId: string; checkoutMethod?: GiftCardCheckoutMethod };
      SharedGiftCardFailure: undefined;
    }
  }
}

/**
 * `satisfies` checks the rows against `RouteRow` but keeps their exact names, which the samples
 * need for their `typeof routes`. A row has either `stack`, for a navigator, or `load`, for a
 * screen, and `in` names the parents.
 */
export const routes = [
  {
    name: 'WalletGiftCardStack',
    in: ['Account'],
    stack: { first: 'WalletGiftCard', borrows: ['StoreOffers', 'ShopByCategory', 'StoresSearch'] },
  },
  { name: 'CheckoutGiftCardStack', in: ['ProtectedMainStack'], stack: { borrows: addMethodScreens } },
  { name: 'SharingGiftCardStack', in: ['ProtectedMainStack'], stack: {} },
  {
    name: 'WalletGiftCard',
    in: ['WalletGiftCardStack'],
    // The import runs only when `load` is called, so a screen's code isn't fetched with this
    // table. `then` picks the screen out of its module, here and in the rows below.
    load: () => import('./wallet/WalletGiftCard').then((m) => m.WalletGiftCard),
    title: 'walletGC.giftCardsPageTitle',
    path: 'gift-cards',
    query: ['key'],
    options: ownHeader,
  },
  {
    name: 'ViewGiftCard',
    in: ['WalletGiftCardStack'],
    // The name after the colon in `path` has to match the `giftCardId` param, which is how a link
    // says which card to show.
    load: () => import('./wallet/ViewGiftCard').then((m) => m.ViewGiftCard),
    title: 'giftCards.card',
    path: 'gift-cards/card/:giftCardId',
    options: ownHeader,
  },
  {
    name: 'SearchGiftCard',
    in: ['WalletGiftCardStack'],
    load: () => import('./wallet/SearchGiftCard').then((m) => m.SearchGiftCard),
    title: 'walletGC.searchGC.SearchGCs',
    options: ownHeader,
  },
  {
    name: 'SearchGiftCardStores',
    in: ['WalletGiftCardStack'],
    load: () => import('./shop/SearchGiftCardStores').then((m) => m.SearchGiftCardStores),
    title: 'walletGC.searchShopGC',
    path: 'gift-cards/stores',
    query: ['code', 'favoritesOnly'],
    options: ownHeader,
  },
  {
    name: 'GiftCardInstructions',
    in: ['CheckoutGiftCardStack'],
    // The route's name differs from that of its component, so a search for one doesn't find the
    // other.
    load: () => import('./inStore/ViewGiftCardInstructions').then((m) => m.ViewGiftCardInstructions),
    title: 'checkoutGC.instructions.shopInStoreWithVorpla',
    next: 'CheckoutInStorePurchaseGiftCard',
    options: ownHeader,
  },
  {
    name: 'CheckoutInStorePurchaseGiftCard',
    in: ['CheckoutGiftCardStack'],
    load: () => import('./inStore/InStorePurchaseGiftCardFlow').then((m) => m.InStorePurchaseGiftCardFlow),
    title: 'giftCards.buy',
    options: ownHeader,
  },
  {
    name: 'CheckoutGiftCardDetails',
    in: ['CheckoutGiftCardStack'],
    // Has the same title as the route above but loads a different component, and only this one
    // takes a `location`.
    load: () =>
      import('./inStore/InStorePurchaseGiftCardFullScreen').then((m) => m.InStorePurchaseGiftCardFullScreen),
    title: 'giftCards.buy',
    options: ownHeader,
  },
  {
    name: 'SendNewGiftCard',
    in: ['CheckoutGiftCardStack'],
    // A present runs from here through `next`: to `ConfirmSendNewGiftCard`, then to
    // `ReviewPurchaseGiftCardWebView`.
    load: () => import('./sharing/SendNewGiftCard').then((m) => m.SendNewGiftCard),
    title: 'sharingGC.sendGC',
    next: 'ConfirmSendNewGiftCard',
    options: ownHeader,
  },
  {
    name: 'ConfirmSendNewGiftCard',
    in: ['CheckoutGiftCardStack'],
    load: () => import('./sharing/ConfirmSendNewGiftCard').then((m) => m.ConfirmSendNewGiftCard),
    title: 'sharingGC.confirmDetails',
    next: 'ReviewPurchaseGiftCardWebView',
    options: ownHeader,
  },
  {
    name: 'ReviewPurchaseGiftCardWebView',
    in: ['CheckoutGiftCardStack'],
    // Loads `PresentCheckout`, not the component that shares the route's name. The online flow
    // draws that component itself, without this route.
    load: () => import('./sharing/PresentCheckout').then((m) => m.PresentCheckout),
    title: 'giftCards.checkout',
    next: 'SharedGiftCardFailure',
    options: ownHeader,
  },
  {
    name: 'SendPurchasedGiftCard',
    in: ['SharingGiftCardStack'],
    // `SharedGiftCardFailure` is in this same stack, whereas the checkout row above names it from
    // another one.
    load: () => import('./sharing/SendPurchasedGiftCard').then((m) => m.SendPurchasedGiftCard),
    title: 'sharingGC.sendGC',
    next: 'SharedGiftCardFailure',
    options: ownHeader,
  },
  {
    name: 'SharedGiftCardSuccess',
    in: ['SharingGiftCardStack'],
    load: () => import('./sharing/SharedGiftCardSuccess').then((m) => m.SharedGiftCardSuccess),
    title: 'sharingGC.successSentGC.gcSent',
    options: ownHeader,
  },
  {
    name: 'SharedGiftCardFailure',
    in: ['SharingGiftCardStack'],
    load: () => import('./sharing/SharedGiftCardFailure').then((m) => m.SharedGiftCardFailure),
    title: 'sharingGC.failureSentGC.gcCouldntSent',
    options: ownHeader,
  },
  {
    name: 'NiftGiftCard',
    in: ['ProtectedMainStack'],
    // The one screen here that sits outside the three stacks. Its path needs no params, in line
    // with its `undefined` type.
    load: () => import('./partner/NiftGiftCard').then((m) => m.NiftGiftCard),
    title: 'giftCards.partnerGift',
    path: 'gift-cards/partner-gift',
    options: ownHeader,
  },
] satisfies RouteRow[];
