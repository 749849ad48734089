import { routes as auth } from '@/features/shopper/auth/routes';
import { routes as browser } from '@/features/hubs/browser/routes';
import { routes as earn } from '@/features/rewards/earn/routes';
import { routes as games } from '@/features/rewards/earn/games/routes';
import { routes as giftCards } from '@/features/paying/giftCards/routes';
import { routes as signIn } from '@/features/shopper/signIn/routes';
import { routes as loyalty } from '@/features/rewards/loyalty/routes';
import { routes as account } from '@/features/hubs/account/routes';
import { routes as notifications } from '@/features/hubs/notifications/routes';
import { routes as amounts } from '@/features/paying/amounts/routes';
import { routes as orders } from '@/features/paying/orders/routes';
import { routes as paymentMethods } from '@/features/shopper/paymentMethods/routes';
import { routes as paymentStreaks } from '@/features/rewards/paymentStreaks/routes';
import { routes as checkout } from '@/features/paying/checkout/routes';
import { routes as spendingPower } from '@/features/paying/spendingPower/routes';
import { routes as splash } from '@/features/shopper/splash/routes';
import { routes as shop } from '@/features/hubs/shop/routes';
import { routes as search } from '@/features/hubs/shop/search/routes';
import { routes as support } from '@/features/shopper/support/routes';
import { routes as referrals } from '@/features/rewards/referrals/routes';
import { routes as cardTab } from '@/features/paying/cardTab/routes';
import { routes as joiningPlans } from '@/features/paying/plans/joining/routes';
import { routes as managingPlans } from '@/features/paying/plans/managing/routes';
import { routes as spends } from '@/features/rewards/spends/routes';
import { routes as creditBuilding } from '@/features/shopper/creditBuilding/routes';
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
  ...signIn,
  ...loyalty,
  ...account,
  ...notifications,
  ...amounts,
  ...orders,
  ...paymentMethods,
  ...paymentStreaks,
  ...checkout,
  ...spendingPower,
  ...splash,
  ...shop,
  ...search,
  ...support,
  ...referrals,
  ...cardTab,
  ...joiningPlans,
  ...managingPlans,
  ...spends,
  ...creditBuilding,
  ...wishlist,
];
