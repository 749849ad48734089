/*
 * Merges the French texts of the core, the shared components, the navigation and the features into
 * one flat table of dotted keys. Each JSON file sits beside the code it serves, so a new feature's
 * texts join this table only once its file is both imported and spread here. The order of the
 * imports has no effect on the result, but that of the spreads does. For a key that the French
 * tables lack, the lookup in `i18n.ts` goes on to English.
 */
import core from './texts/fr-CA.json';
import components from '@/components/texts/fr-CA.json';
import navigation from '@/navigation/texts/fr-CA.json';
import auth from '@/features/shopper/auth/texts/fr-CA.json';
import browser from '@/features/hubs/browser/texts/fr-CA.json';
import education from '@/features/rewards/earn/education/texts/fr-CA.json';
import games from '@/features/rewards/earn/games/texts/fr-CA.json';
import giveaways from '@/features/rewards/earn/giveaways/texts/fr-CA.json';
import offersMap from '@/features/rewards/earn/map/texts/fr-CA.json';
import offerDetails from '@/features/rewards/earn/offerDetails/texts/fr-CA.json';
import earn from '@/features/rewards/earn/texts/fr-CA.json';
import giftCards from '@/features/paying/giftCards/texts/fr-CA.json';
import virtualCards from '@/features/paying/virtualCards/texts/fr-CA.json';
import signIn from '@/features/shopper/signIn/texts/fr-CA.json';
import loyalty from '@/features/rewards/loyalty/texts/fr-CA.json';
import account from '@/features/hubs/account/texts/fr-CA.json';
import notifications from '@/features/hubs/notifications/texts/fr-CA.json';
import amounts from '@/features/paying/amounts/texts/fr-CA.json';
import orders from '@/features/paying/orders/texts/fr-CA.json';
import p2p from '@/features/hubs/p2p/texts/fr-CA.json';
import paymentMethods from '@/features/shopper/paymentMethods/texts/fr-CA.json';
import paymentStreaks from '@/features/rewards/paymentStreaks/texts/fr-CA.json';
import checkout from '@/features/paying/checkout/texts/fr-CA.json';
import spendingPower from '@/features/paying/spendingPower/texts/fr-CA.json';
import splash from '@/features/shopper/splash/texts/fr-CA.json';
import products from '@/features/stores/products/texts/fr-CA.json';
import search from '@/features/hubs/shop/search/texts/fr-CA.json';
import storeDirectory from '@/features/stores/storeDirectory/texts/fr-CA.json';
import support from '@/features/shopper/support/texts/fr-CA.json';
import referrals from '@/features/rewards/referrals/texts/fr-CA.json';
import cardTab from '@/features/paying/cardTab/texts/fr-CA.json';
import plans from '@/features/paying/plans/texts/fr-CA.json';
import spends from '@/features/rewards/spends/texts/fr-CA.json';
import creditBuilding from '@/features/shopper/creditBuilding/texts/fr-CA.json';
import wishlist from '@/features/hubs/wishlist/texts/fr-CA.json';

import type { FlatTexts } from './nestedTexts';

/**
 * When two files share a key, the later spread gives the value: a key in both `core` and
 * `wishlist` has the text of `wishlist`. It still keeps the place of its first spread, and place
 * matters too: of `a.b` and `a.b.c`, `createNestedJson` keeps the one that comes later.
 */
export const french: FlatTexts = {
  ...core,
  ...components,
  ...navigation,
  ...auth,
  ...signIn,
  ...account,
  ...orders,
  ...paymentMethods,
  ...spendingPower,
  ...splash,
  ...storeDirectory,
  ...cardTab,
  ...creditBuilding,
  ...browser,
  ...earn,
  ...offersMap,
  ...offerDetails,
  ...games,
  ...giveaways,
  ...education,
  ...giftCards,
  ...virtualCards,
  ...loyalty,
  ...notifications,
  ...amounts,
  ...p2p,
  ...paymentStreaks,
  ...checkout,
  ...products,
  ...search,
  ...support,
  ...referrals,
  ...plans,
  ...spends,
  ...wishlist,
};
