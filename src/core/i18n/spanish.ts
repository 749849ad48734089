import core from './texts/es-US.json';
import components from '@/components/texts/es-US.json';
import navigation from '@/navigation/texts/es-US.json';
import auth from '@/features/auth/texts/es-US.json';
import browser from '@/features/browser/texts/es-US.json';
import education from '@/features/earn/education/texts/es-US.json';
import games from '@/features/earn/games/texts/es-US.json';
import giveaways from '@/features/earn/giveaways/texts/es-US.json';
import offersMap from '@/features/earn/map/texts/es-US.json';
import offerDetails from '@/features/earn/offerDetails/texts/es-US.json';
import earn from '@/features/earn/texts/es-US.json';
import giftCards from '@/features/giftCards/texts/es-US.json';
import inStore from '@/features/inStore/texts/es-US.json';
import login from '@/features/login/texts/es-US.json';
import loyalty from '@/features/loyalty/texts/es-US.json';
import menu from '@/features/menu/texts/es-US.json';
import notifications from '@/features/notifications/texts/es-US.json';
import onDemand from '@/features/onDemand/texts/es-US.json';
import orderManagementV2 from '@/features/orderManagementV2/texts/es-US.json';
import p2p from '@/features/p2p/texts/es-US.json';
import paymentMethodManagement from '@/features/paymentMethodManagement/texts/es-US.json';
import paymentStreakManagement from '@/features/paymentStreakManagement/texts/es-US.json';
import purchaseRequestCheckout from '@/features/purchaseRequestCheckout/texts/es-US.json';
import spendingPowerManagement from '@/features/spendingPowerManagement/texts/es-US.json';
import splash from '@/features/splash/texts/es-US.json';
import products from '@/features/storeDirectory/products/texts/es-US.json';
import search from '@/features/storeDirectory/search/texts/es-US.json';
import storeDirectory from '@/features/storeDirectory/texts/es-US.json';
import support from '@/features/support/texts/es-US.json';
import userReferral from '@/features/userReferral/texts/es-US.json';
import virtualCardManagement from '@/features/virtualCardManagement/texts/es-US.json';
import vorplaPremium from '@/features/vorplaPremium/texts/es-US.json';
import vorplaSpend from '@/features/vorplaSpend/texts/es-US.json';
import vorplaUp from '@/features/vorplaUp/texts/es-US.json';
import wishlist from '@/features/wishlist/texts/es-US.json';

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
