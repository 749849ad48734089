import { samples as auth } from '@/features/shopper/auth/routeSamples';
import { samples as browser } from '@/features/hubs/browser/routeSamples';
import { samples as earn } from '@/features/rewards/earn/routeSamples';
import { samples as games } from '@/features/rewards/earn/games/routeSamples';
import { samples as giftCards } from '@/features/paying/giftCards/routeSamples';
import { samples as login } from '@/features/shopper/login/routeSamples';
import { samples as menu } from '@/features/hubs/menu/routeSamples';
import { samples as notifications } from '@/features/hubs/notifications/routeSamples';
import { samples as onDemand } from '@/features/paying/onDemand/routeSamples';
import { samples as orders } from '@/features/paying/orderManagementV2/routeSamples';
import { samples as paymentMethods } from '@/features/shopper/paymentMethodManagement/routeSamples';
import { samples as paymentStreaks } from '@/features/rewards/paymentStreakManagement/routeSamples';
import { samples as purchaseRequestCheckout } from '@/features/paying/purchaseRequestCheckout/routeSamples';
import { samples as spendingPower } from '@/features/paying/spendingPowerManagement/routeSamples';
import { samples as shop } from '@/features/hubs/shop/routeSamples';
import { samples as search } from '@/features/hubs/shop/search/routeSamples';
import { samples as support } from '@/features/shopper/support/routeSamples';
import { samples as userReferral } from '@/features/rewards/userReferral/routeSamples';
import { samples as virtualCard } from '@/features/paying/virtualCardManagement/routeSamples';
import { samples as joiningPlans } from '@/features/paying/vorplaPremium/joining/routeSamples';
import { samples as managingPlans } from '@/features/paying/vorplaPremium/managing/routeSamples';
import { samples as spends } from '@/features/rewards/vorplaSpend/routeSamples';
import { samples as creditBuilding } from '@/features/shopper/vorplaUp/routeSamples';
import { samples as wishlist } from '@/features/hubs/wishlist/routeSamples';
import type { routeTable } from '@/navigation/routes/routeTable';
import type { ReadBackEnd, RouteName, RouteSamples, Sample } from '@/navigation/routes/types';

/** A property that is missing here is a screen that needs parameters and has no sample in its feature. */
const samples: RouteSamples<typeof routeTable> = {
  ...auth,
  ...browser,
  ...earn,
  ...games,
  ...giftCards,
  ...login,
  ...menu,
  ...notifications,
  ...onDemand,
  ...orders,
  ...paymentMethods,
  ...paymentStreaks,
  ...purchaseRequestCheckout,
  ...spendingPower,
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
};

/** What a check opens that route with. `read` asks the local back end as Ava. */
export async function sampleParams(name: RouteName, read: ReadBackEnd): Promise<object | undefined> {
  const sample = (samples as Partial<Record<RouteName, Sample<object>>>)[name];
  return typeof sample === 'function' ? sample(read) : sample;
}
