import core from './texts/fr-CA.json';
import components from '@/components/texts/fr-CA.json';
import navigation from '@/navigation/texts/fr-CA.json';
import auth from '@/features/auth/texts/fr-CA.json';
import browser from '@/features/browser/texts/fr-CA.json';
import education from '@/features/earn/education/texts/fr-CA.json';
import games from '@/features/earn/games/texts/fr-CA.json';
import giveaways from '@/features/earn/giveaways/texts/fr-CA.json';
import offersMap from '@/features/earn/map/texts/fr-CA.json';
import offerDetails from '@/features/earn/offerDetails/texts/fr-CA.json';
import earn from '@/features/earn/texts/fr-CA.json';
import giftCards from '@/features/giftCards/texts/fr-CA.json';
import inStore from '@/features/inStore/texts/fr-CA.json';
import login from '@/features/login/texts/fr-CA.json';
import loyalty from '@/features/loyalty/texts/fr-CA.json';
import menu from '@/features/menu/texts/fr-CA.json';
import notifications from '@/features/notifications/texts/fr-CA.json';
import onDemand from '@/features/onDemand/texts/fr-CA.json';
import orderManagementV2 from '@/features/orderManagementV2/texts/fr-CA.json';
import p2p from '@/features/p2p/texts/fr-CA.json';
import paymentMethodManagement from '@/features/paymentMethodManagement/texts/fr-CA.json';
import paymentStreakManagement from '@/features/paymentStreakManagement/texts/fr-CA.json';
import purchaseRequestCheckout from '@/features/purchaseRequestCheckout/texts/fr-CA.json';
import spendingPowerManagement from '@/features/spendingPowerManagement/texts/fr-CA.json';
import splash from '@/features/splash/texts/fr-CA.json';
import products from '@/features/storeDirectory/products/texts/fr-CA.json';
import search from '@/features/storeDirectory/search/texts/fr-CA.json';
import storeDirectory from '@/features/storeDirectory/texts/fr-CA.json';
import support from '@/features/support/texts/fr-CA.json';
import userReferral from '@/features/userReferral/texts/fr-CA.json';
import virtualCardManagement from '@/features/virtualCardManagement/texts/fr-CA.json';
import vorplaPremium from '@/features/vorplaPremium/texts/fr-CA.json';
import vorplaSpend from '@/features/vorplaSpend/texts/fr-CA.json';
import vorplaUp from '@/features/vorplaUp/texts/fr-CA.json';
import wishlist from '@/features/wishlist/texts/fr-CA.json';

import type { FlatTexts } from './nestedTexts';

export const french: FlatTexts = {
  ...core,
  ...components,
  ...navigation,
  ...auth,
  ...login,
  ...menu,
  ...orderManagementV2,
  ...paymentMethodManagement,
  ...spendingPowerManagement,
  ...splash,
  ...storeDirectory,
  ...virtualCardManagement,
  ...vorplaUp,
  ...browser,
  ...earn,
  ...offersMap,
  ...offerDetails,
  ...games,
  ...giveaways,
  ...education,
  ...giftCards,
  ...inStore,
  ...loyalty,
  ...notifications,
  ...onDemand,
  ...p2p,
  ...paymentStreakManagement,
  ...purchaseRequestCheckout,
  ...products,
  ...search,
  ...support,
  ...userReferral,
  ...vorplaPremium,
  ...vorplaSpend,
  ...wishlist,
};
