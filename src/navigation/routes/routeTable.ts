import { routes as auth } from '@/features/auth/routes';
import { routes as browser } from '@/features/browser/routes';
import { routes as earn } from '@/features/earn/routes';
import { routes as games } from '@/features/earn/games/routes';
import { routes as giftCards } from '@/features/giftCards/routes';
import { routes as login } from '@/features/login/routes';
import { routes as loyalty } from '@/features/loyalty/routes';
import { routes as menu } from '@/features/menu/routes';
import { routes as notifications } from '@/features/notifications/routes';
import { routes as onDemand } from '@/features/onDemand/routes';
import { routes as orders } from '@/features/orderManagementV2/routes';
import { routes as paymentMethods } from '@/features/paymentMethodManagement/routes';
import { routes as paymentStreaks } from '@/features/paymentStreakManagement/routes';
import { routes as purchaseRequestCheckout } from '@/features/purchaseRequestCheckout/routes';
import { routes as spendingPower } from '@/features/spendingPowerManagement/routes';
import { routes as splash } from '@/features/splash/routes';
import { routes as shop } from '@/features/storeDirectory/routes';
import { routes as search } from '@/features/storeDirectory/search/routes';
import { routes as support } from '@/features/support/routes';
import { routes as userReferral } from '@/features/userReferral/routes';
import { routes as virtualCard } from '@/features/virtualCardManagement/routes';
import { routes as joiningPlans } from '@/features/vorplaPremium/joining/routes';
import { routes as managingPlans } from '@/features/vorplaPremium/managing/routes';
import { routes as spends } from '@/features/vorplaSpend/routes';
import { routes as creditBuilding } from '@/features/vorplaUp/routes';
import { routes as wishlist } from '@/features/wishlist/routes';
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
