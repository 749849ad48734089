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
import inStore from '@/features/paying/inStore/texts/es-US.json';
import login from '@/features/shopper/login/texts/es-US.json';
import loyalty from '@/features/rewards/loyalty/texts/es-US.json';
import menu from '@/features/hubs/menu/texts/es-US.json';
import notifications from '@/features/hubs/notifications/texts/es-US.json';
import onDemand from '@/features/paying/onDemand/texts/es-US.json';
import orderManagementV2 from '@/features/paying/orderManagementV2/texts/es-US.json';
import p2p from '@/features/hubs/p2p/texts/es-US.json';
import paymentMethodManagement from '@/features/shopper/paymentMethodManagement/texts/es-US.json';
import paymentStreakManagement from '@/features/rewards/paymentStreakManagement/texts/es-US.json';
import purchaseRequestCheckout from '@/features/paying/purchaseRequestCheckout/texts/es-US.json';
import spendingPowerManagement from '@/features/paying/spendingPowerManagement/texts/es-US.json';
import splash from '@/features/shopper/splash/texts/es-US.json';
import products from '@/features/stores/products/texts/es-US.json';
import search from '@/features/hubs/shop/search/texts/es-US.json';
import storeDirectory from '@/features/stores/storeDirectory/texts/es-US.json';
import support from '@/features/shopper/support/texts/es-US.json';
import userReferral from '@/features/rewards/userReferral/texts/es-US.json';
import virtualCardManagement from '@/features/paying/virtualCardManagement/texts/es-US.json';
import vorplaPremium from '@/features/paying/vorplaPremium/texts/es-US.json';
import vorplaSpend from '@/features/rewards/vorplaSpend/texts/es-US.json';
import vorplaUp from '@/features/shopper/vorplaUp/texts/es-US.json';
import wishlist from '@/features/hubs/wishlist/texts/es-US.json';

import type { FlatTexts } from './nestedTexts';

export const spanish: FlatTexts = {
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
