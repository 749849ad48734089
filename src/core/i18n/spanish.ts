/*
 * Merges the Spanish texts of the core, the components, the navigation and the features into one
 * flat table of dotted keys. Nothing imports it at the top of a module here: `otherLanguages`
 * requires it on phones when Spanish is first shown, and the web variant imports it in
 * `loadLanguage`. A static import from a module that runs at start-up would undo that saving,
 * because loading this module reads and copies all the tables at once.
 */
import core from './texts/es-US.json';
import components from '@/components/texts/es-US.json';
import navigation from '@/navigation/texts/es-US.json';
import auth from '@/features/shopper/auth/texts/es-US.json';
import browser from '@/features/hubs/browser/texts/es-US.json';
import education from '@/features/rewards/earn/education/texts/es-US.json';
import games from '@/features/rewards/earn/games/texts/es-US.json';
import giveaways from '@/features/rewards/earn/giveaways/texts/es-US.json';
import offersMap from '@/features/rewards/earn/map/texts/es-US.json';
import offerDetails from '@/features/rewards/earn/offerDetails/texts/es-US.json';
import earn from '@/features/rewards/earn/texts/es-US.json';
import giftCards from '@/features/paying/giftCards/texts/es-US.json';
import virtualCards from '@/features/paying/virtualCards/texts/es-US.json';
import signIn from '@/features/shopper/signIn/texts/es-US.json';
import loyalty from '@/features/rewards/loyalty/texts/es-US.json';
import account from '@/features/hubs/account/texts/es-US.json';
import notifications from '@/features/hubs/notifications/texts/es-US.json';
import amounts from '@/features/paying/amounts/texts/es-US.json';
import orders from '@/features/paying/orders/texts/es-US.json';
import p2p from '@/features/hubs/p2p/texts/es-US.json';
import paymentMethods from '@/features/shopper/paymentMethods/texts/es-US.json';
import paymentStreaks from '@/features/rewards/paymentStreaks/texts/es-US.json';
import checkout from '@/features/paying/checkout/texts/es-US.json';
import spendingPower from '@/features/paying/spendingPower/texts/es-US.json';
import splash from '@/features/shopper/splash/texts/es-US.json';
import products from '@/features/stores/products/texts/es-US.json';
import search from '@/features/hubs/shop/search/texts/es-US.json';
import storeDirectory from '@/features/stores/storeDirectory/texts/es-US.json';
import support from '@/features/shopper/support/texts/es-US.json';
import referrals from '@/features/rewards/referrals/texts/es-US.json';
import cardTab from '@/features/paying/cardTab/texts/es-US.json';
import plans from '@/features/paying/plans/texts/es-US.json';
import spends from '@/features/rewards/spends/texts/es-US.json';
import creditBuilding from '@/features/shopper/creditBuilding/texts/es-US.json';
import wishlist from '@/features/hubs/wishlist/texts/es-US.json';

import type { FlatTexts } from './nestedTexts';

/**
 * On a duplicate key the later spread wins without a warning: a key in both `core` and `wishlist`
 * would speak the text of `wishlist`. As long as a key stands in one table only, the order here is
 * free and needn't match the English list. `FlatTexts` accepts any string key, so the compiler
 * doesn't report a key that is in English and missing here, or the reverse.
 */
export const spanish: FlatTexts = {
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
