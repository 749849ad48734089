import { routes as auth } from '@/features/shopper/auth/routes';
import { routes as browser } from '@/features/hubs/browser/routes';
import { routes as earn } from '@/features/rewards/earn/routes';
import { routes as games } from '@/features/rewards/earn/games/routes';
import { routes as giftCards } from '@/features/paying/giftCards/routes';
import { routes as login } from '@/features/shopper/login/routes';
import { routes as loyalty } from '@/features/rewards/loyalty/routes';
import { routes as menu } from '@/features/hubs/menu/routes';
import { routes as notifications } from '@/features/hubs/notifications/routes';
import { routes as onDemand } from '@/features/paying/onDemand/routes';
import { routes as orders } from '@/features/paying/orderManagementV2/routes';
import { routes as paymentMethods } from '@/features/shopper/paymentMethodManagement/routes';
import { routes as paymentStreaks } from '@/features/rewards/paymentStreakManagement/routes';
import { routes as purchaseRequestCheckout } from '@/features/paying/purchaseRequestCheckout/routes';
import { routes as spendingPower } from '@/features/paying/spendingPowerManagement/routes';
import { routes as splash } from '@/features/shopper/splash/routes';
import { routes as shop } from '@/features/hubs/shop/routes';
import { routes as search } from '@/features/hubs/shop/search/routes';
import { routes as support } from '@/features/shopper/support/routes';
import { routes as userReferral } from '@/features/rewards/userReferral/routes';
import { routes as virtualCard } from '@/features/paying/virtualCardManagement/routes';
import { routes as joiningPlans } from '@/features/paying/vorplaPremium/joining/routes';
import { routes as managingPlans } from '@/features/paying/vorplaPremium/managing/routes';
import { routes as spends } from '@/features/rewards/vorplaSpend/routes';
import { routes as creditBuilding } from '@/features/shopper/vorplaUp/routes';
import { routes as wishlist } from '@/features/hubs/wishlist/routes';
import { routes as frame } from '../stacks/routes';

/** The rows of every feature. Stacks, tabs, addresses and the checks that open each screen are made from them. */
export const routeTable = [
  ...frame,
  ...auth,
  ...browser,
  ...earn,
  ...games,
  ...giftCards,
  ...login,
  ...loyalty,
  ...menu,
  ...notifications,
  ...onDemand,
  ...orders,
  ...paymentMethods,
  ...paymentStreaks,
  ...purchaseRequestCheckout,
  ...spendingPower,
  ...splash,
  ...shop,
  ...search,
  ...support,
  ...userReferral,
  ...virtualCard,
  ...joiningPlans,
  ...managingPlans,
  ...spends,
  ...creditBuilding,
  ...wishlist,
];
