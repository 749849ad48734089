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
import inStore from '@/features/paying/inStore/texts/fr-CA.json';
import login from '@/features/shopper/login/texts/fr-CA.json';
import loyalty from '@/features/rewards/loyalty/texts/fr-CA.json';
import menu from '@/features/hubs/menu/texts/fr-CA.json';
import notifications from '@/features/hubs/notifications/texts/fr-CA.json';
import onDemand from '@/features/paying/onDemand/texts/fr-CA.json';
import orderManagementV2 from '@/features/paying/orderManagementV2/texts/fr-CA.json';
import p2p from '@/features/hubs/p2p/texts/fr-CA.json';
import paymentMethodManagement from '@/features/shopper/paymentMethodManagement/texts/fr-CA.json';
import paymentStreakManagement from '@/features/rewards/paymentStreakManagement/texts/fr-CA.json';
import purchaseRequestCheckout from '@/features/paying/purchaseRequestCheckout/texts/fr-CA.json';
import spendingPowerManagement from '@/features/paying/spendingPowerManagement/texts/fr-CA.json';
import splash from '@/features/shopper/splash/texts/fr-CA.json';
import products from '@/features/stores/products/texts/fr-CA.json';
import search from '@/features/hubs/shop/search/texts/fr-CA.json';
import storeDirectory from '@/features/stores/storeDirectory/texts/fr-CA.json';
import support from '@/features/shopper/support/texts/fr-CA.json';
import userReferral from '@/features/rewards/userReferral/texts/fr-CA.json';
import virtualCardManagement from '@/features/paying/virtualCardManagement/texts/fr-CA.json';
import vorplaPremium from '@/features/paying/vorplaPremium/texts/fr-CA.json';
import vorplaSpend from '@/features/rewards/vorplaSpend/texts/fr-CA.json';
import vorplaUp from '@/features/shopper/vorplaUp/texts/fr-CA.json';
import wishlist from '@/features/hubs/wishlist/texts/fr-CA.json';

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
